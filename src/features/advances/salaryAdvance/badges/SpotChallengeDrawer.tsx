/*
 * Offers the level-up challenges in a drawer and starts the one that is pressed. The list goes
 * from the selector straight to the row, in the selector's order; blanks fill it up when it is
 * short. A press is logged first and then dispatched as a badge interaction.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import { selectSalaryAdvanceLevelUpChallenges } from '@/features/advances/awards/awardSelectors';
import { handleBadgeInteraction } from '@/features/advances/awards/awardsSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { advanceBadgesCopy as copy } from './advanceBadgesCopy';
import { ChallengeRow } from './ChallengeRow';

/** What would bring a higher advance. */
export default function SpotChallengeDrawer() {
  const dispatch = useAppDispatch();
  // May be empty: the drawer still opens and then shows two blank tiles.
  const challenges = useAppSelector(selectSalaryAdvanceLevelUpChallenges);
  const onPress = (badge: AwardBadgeRecord) => {
    const { badgeId: id, type, achieved } = badge;
    logEventDeprecated(AnalyticEvents.SALARY_ADVANCE_LEVEL_UP_CHALLENGE_CLICKED, { id, type, achieved });
    // No callback for the closing of a webview goes along, so this drawer itself asks for no new
    // awards afterwards.
    dispatch(handleBadgeInteraction({ badge }));
  };
  // The hook may be called inside the markup only because nothing returns before it; an early
  // return above would change the order of hooks between renders.
  return (
    <DrawerWrapper maxHeight={375} onClose={useFinishDrawer()}>
      <Text centered weight={TextWeight.BOLD} size={TextSize.HEADLINE}>
        {copy.BORROW_MORE}
      </Text>
      <Text centered lineHeight={20} style={styles.explanation}>
        {copy.UNLOCK_HIGHER}
      </Text>
      <View style={styles.wide}>
        <ChallengeRow hasBlanks challenges={challenges} onPress={onPress} />
      </View>
    </DrawerWrapper>
  );
}

/**
 * Offsets the side padding inside the row, so that tiles can scroll to the edge.
 */
const styles = StyleSheet.create({
  explanation: { marginTop: Spacing.XXS, marginBottom: Spacing.XS },
  wide: { marginHorizontal: -Spacing.S },
});
