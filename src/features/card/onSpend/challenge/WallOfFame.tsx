/*
 * Lists the badges from spending with the card in rows of three, as icon and name, under a section
 * title. A badge without an icon of its own gets the general one, and with no badges the section
 * is still rendered around an empty wall.
 */
import { StyleSheet, View } from 'react-native';
import { selectCbcSpendBetterBadges } from '@/features/advances/awards/awardSelectors';
import { badgeIcons } from '@/features/advances/salaryAdvance/badges/awardLooks';
import { SpendScreenSection } from '@/features/money/spend/SpendScreenSection';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { groceryChallengeCopy } from './groceryChallengeCopy';

/** The badges that spending with the card brings. */
export default function WallOfFame() {
  const badges = useAppSelector(selectCbcSpendBetterBadges);
  return (
    <SpendScreenSection title={groceryChallengeCopy.WALL_OF_FAME}>
      <View style={styles.wall}>
        {badges.map(({ badgeId, name }) => (
          <View key={badgeId} style={styles.badge}>
            <SVGComponent name={badgeIcons[badgeId] ?? SVGName.BADGES} width={48} height={48} />
            <Text centered size={TextSize.FOOTNOTE}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </SpendScreenSection>
  );
}

/**
 * Three times 33.3 percent stays just below the full width, so a third badge fits in the row.
 * Space between columns comes from padding inside each badge; a column gap would push the third
 * one onto the next line.
 */
const styles = StyleSheet.create({
  wall: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.S },
  badge: { width: '33.3%', alignItems: 'center', gap: Spacing.XXS, paddingHorizontal: Spacing.XS },
});
