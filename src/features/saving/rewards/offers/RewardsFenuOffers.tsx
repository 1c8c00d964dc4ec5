/*
 * Lists the activities the user is paid for, with the amount and, for challenges that last a week
 * or a month, the progress so far. Offers and day counts come separately from the store; they are
 * joined into one record per row before the list is drawn, because a row sees nothing but its own
 * item.
 */
import { getDaysInMonth } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { HeadedList } from '@/ui/lists/HeadedList';
import { ListItem } from '@/ui/lists/ListItem';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { getCurrentDate } from '@/utils/clock';
import { FENU_ACTIVITY_CATEGORIES, type RewardOfferRecord, type RewardStreaks } from '../rewardRecords';
import { selectFenuOffers, selectRewardsStreaks } from '../rewardsSlice';
import { rewardsStrings } from '../rewardsStrings';

/**
 * How many rows the list shows at first.
 */
const ROWS = 3;

/** What the assistant pays for, once each. */
export function RewardsFenuOffers() {
  const offers = useAppSelector(selectFenuOffers);
  const streaks = useAppSelector(selectRewardsStreaks);
  // Has to stay below the hooks, which must run in the same order on each render. Without offers
  // not even the header is drawn.
  if (offers.length === 0) return null;
  return (
    <HeadedList
      data={offers.map(offer => ({ ...offer, streak: getStreakForOffer(offer, streaks) }))}
      initialVisibleItems={ROWS}
      HeaderTemplate={<GenericListHeader title={rewardsStrings.FENU_OFFER_HEADER} />}
      ItemTemplate={OfferItem}
      constainerStyles={styles.list}
    />
  );
}

type Streak = { streak: number; outOf: number };

/** How far the user has come with a challenge that takes days. */
export function getStreakForOffer(
  { fenuCategory }: Pick<RewardOfferRecord, 'fenuCategory'>,
  { userWeekInteractionCount = 0, userMonthInteractionCount = 0 }: RewardStreaks,
): Streak | undefined {
  const { USED_FULL_MONTH, USED_FULL_WEEK } = FENU_ACTIVITY_CATEGORIES;
  // The counts default to 0 when the store has none. A count of 3 gives `{ streak: 3, outOf: 7 }`,
  // which the row shows as "3/7".
  if (fenuCategory === USED_FULL_WEEK) return { streak: userWeekInteractionCount, outOf: 7 };
  // Other categories have no streak, and their rows leave the right side empty.
  if (fenuCategory !== USED_FULL_MONTH) return undefined;
  // The goal is the length of the current month, so the same count of 12 reads "12/30" in April
  // and "12/31" in May.
  return { streak: userMonthInteractionCount, outOf: getDaysInMonth(getCurrentDate()) };
}

type OfferItemProps = Pick<RewardOfferRecord, 'description' | 'amountFormatted'> & { streak?: Streak };

/**
 * The test is on the streak object and not on its number, so a challenge not yet begun still shows
 * "0/7". The view is one accessible element, so a screen reader says "3 of 7 days" in place of the
 * separate pieces of text.
 */
const OfferItem = ({ description, amountFormatted, streak }: OfferItemProps) => (
  <ListItem
    Avatar={
      <View style={styles.amount}>
        <Text numberOfLines={1} adjustsFontSizeToFit weight={TextWeight.BOLD} color={colors.white}>
          {amountFormatted}
        </Text>
      </View>
    }
    Left={<Text lineHeight={19}>{description}</Text>}
    Right={
      streak && (
        <View accessible accessibilityLabel={`${streak.streak} of ${streak.outOf} days`}>
          <Text weight={TextWeight.MEDIUM} color={rebrandColors.grey} style={styles.count}>
            <Text weight={TextWeight.BOLD} color={colors.blue} style={styles.count}>
              {streak.streak}
            </Text>
            {`/${streak.outOf}`}
          </Text>
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            day streak
          </Text>
        </View>
      )
    }
  />
);

/**
 * A radius of 22 on a box of 44 makes a circle. The padding leaves 36 for the amount, which stays
 * on one line and shrinks to fit.
 */
const styles = StyleSheet.create({
  list: { borderRadius: 6, backgroundColor: colors.white, overflow: 'hidden' },
  amount: {
    width: 44,
    height: 44,
    padding: 4,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.positiveGreen,
  },
  count: { textAlign: 'right', letterSpacing: 2 },
});
