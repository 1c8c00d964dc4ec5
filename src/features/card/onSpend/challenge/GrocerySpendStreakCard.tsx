/*
 * Shows how far a holder is in the grocery challenge, as a card with words, a row of stamps, a
 * button and a corner. The badge, the side of the test and the first name come from the store, and
 * readChallenge turns them into one description or into nothing, in which case no card is drawn.
 * The resulting status then decides the rest: a running challenge has its rules button and the
 * time left, a completed one its reward button, a failed one only a cross. Pressing is left to the
 * callbacks of the screen.
 */
import { StyleSheet, View } from 'react-native';
import { MultivariateTests } from '@/config/experiments';
import { GrocerySpendChallengeReward, GrocerySpendChallengeStatus } from '@/features/card/state/cardEnums';
import { selectGrocerySpendChallengeBadge } from '@/features/card/state/cardSelectors';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import type { TabSections } from '@/navigation/tabSections';
import { useAppSelector } from '@/state/hooks';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { useToday } from '@/state/useToday';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { getDaysLeftPillsText, readChallenge } from './groceryChallenge';
import { groceryChallengeCopy as copy } from './groceryChallengeCopy';

/**
 * Built once outside the component, so that every render hands the store hook the same selector.
 */
const selectSide = selectMultivariateTest(MultivariateTests.GROCERY_SPEND_CHALLENGE);
/**
 * Taken out of the enum because they serve as keys just below as well as in the conditions. A new
 * status would need a width there too.
 */
const { ONGOING, COMPLETED, FAILED } = GrocerySpendChallengeStatus;

/** What the header leaves to the corner, in points. */
const cornerWidths = { [ONGOING]: 104, [COMPLETED]: 0, [FAILED]: 32 };

/** Buying groceries three times with the card earns something: how far its holder is. */
export default function GrocerySpendStreakCard({
  onRulesCtaPress,
  onRewardCtaPress,
  onCloseCtaPress,
}: TabSections['GrocerySpendStreakCard']) {
  useToday();
  const side = useAppSelector(selectSide);
  const badge = useAppSelector(selectGrocerySpendChallengeBadge);
  // The name's hook is called inside the argument list, yet still in every render and before the
  // early return, as hooks must be.
  const challenge = readChallenge(badge, side, useAppSelector(selectUserFirstName));
  if (!challenge) return null;

  // The header and body can be undefined while the challenge exists, for instance when all
  // purchases are made but the badge hasn't come. The words are then left out and the stamps stay.
  const { status, endTime, header, body, reward, rewardLabel, stamps } = challenge;
  return (
    <View testID="grocerySpendStreakCard" style={styles.card}>
      <View style={styles.words}>
        {header && (
          <Header
            size={TextSize.HEADLINE}
            lineHeight={20}
            weight={HeaderWeight.BOLD}
            style={{ marginRight: cornerWidths[status] }}
          >
            {header}
          </Header>
        )}
        {body && (
          <Text size={TextSize.BODY} lineHeight={20}>
            {body}
          </Text>
        )}
      </View>
      <View style={styles.stamps}>
        {stamps.map((stamp, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a stamp is its place
          <GrocerySpendStamp key={index} {...stamp} />
        ))}
        {reward === GrocerySpendChallengeReward.BOOST_AND_BADGE && (
          <View style={styles.boost}>
            <Image name={ImageName.BOOST_STAMP_10} width={52} height={52} />
          </View>
        )}
      </View>
      {status === ONGOING && <CtaButton label={copy.RULES_CTA} onCtaPress={() => onRulesCtaPress(endTime)} />}
      {status === COMPLETED && <CtaButton label={rewardLabel} onCtaPress={() => onRewardCtaPress(reward)} />}
      <View style={styles.corner}>
        {status === ONGOING && <TimeLeftPill date={endTime} />}
        {status === FAILED && (
          <Touchable
            testID="closeCard"
            accessibilityRole="button"
            accessibilityLabel="Close"
            reach={9}
            onPress={onCloseCtaPress}
            style={styles.close}
          >
            <LineIcon name={LineIconName.CROSS} size={18} margin={LineIconMargin.NONE} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Only the bag fades while a stamp is still to be earned; the circle around it stays solid and
 * turns from white to its collected colour. The label is optional, since there may be more stamps
 * than labels written for them.
 */
const GrocerySpendStamp = ({ label, isCollected }: { label?: string; isCollected: boolean }) => (
  <View style={styles.stamp}>
    <View testID="spendStamp" style={[styles.circle, isCollected && styles.collected]}>
      <View style={!isCollected && styles.faint}>
        <Image name={ImageName.SHOPPING_BAG} width={24} height={24} />
      </View>
    </View>
    <Text
      centered
      size={TextSize.FOOTNOTE}
      lineHeight={14}
      color={isCollected ? rebrandColors.black : rebrandColors.mehGrey}
    >
      {label}
    </Text>
  </View>
);

/**
 * Serves both the rules and the reward, which are never shown together because each belongs to a
 * different status.
 */
const CtaButton = ({ label, onCtaPress }: { label: string; onCtaPress: () => void }) => (
  <Touchable accessibilityRole="button" reach={6} onPress={onCtaPress} style={styles.button}>
    <Text size={TextSize.BODY} lineHeight={24} weight={TextWeight.BOLD} color={rebrandColors.white}>
      {label}
    </Text>
  </Touchable>
);

/**
 * Works out its text from the clock when it renders, so it changes on a new day only if the card
 * is rendered again.
 */
const TimeLeftPill = ({ date }: { date: string }) => (
  <View style={styles.pill}>
    <Text size={TextSize.FOOTNOTE} lineHeight={16} weight={TextWeight.MEDIUM}>
      {getDaysLeftPillsText(date)}
    </Text>
  </View>
);

/**
 * The corner lies outside the flow and takes no room of its own, which is why the header keeps a
 * margin for it. The cross, for example, is 18 wide with 4 of padding on both sides, 26 in all,
 * and the header leaves it 32. A longer text in the pill would need a larger width in that table.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.greenTint3,
  },
  words: { gap: Spacing.XS },
  corner: { position: 'absolute', top: Spacing.XS, right: Spacing.XS },
  stamps: { flexDirection: 'row', justifyContent: 'center' },
  stamp: { flexShrink: 1, alignItems: 'center', gap: 4, marginHorizontal: Spacing.XS },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: rebrandColors.white,
  },
  collected: { backgroundColor: rebrandColors.hummus },
  faint: { opacity: 0.2 },
  boost: { marginTop: -12 },
  button: {
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: Spacing.XS,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.blue,
  },
  pill: {
    paddingVertical: 4,
    paddingHorizontal: Spacing.XS,
    borderRadius: 20,
    backgroundColor: rebrandColors.green,
  },
  close: { padding: 4, borderRadius: 24, backgroundColor: rebrandColors.white },
});
