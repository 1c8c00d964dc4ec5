/*
 * Turns the stored badge and the side of the test into what the challenge card shows, and puts the
 * time left into words. Days are local calendar days.
 */
import { differenceInCalendarDays, differenceInDays, endOfDay, isValid } from 'date-fns';
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import {
  GrocerySpendChallengeReward,
  GrocerySpendChallengeStatus as Status,
} from '@/features/card/state/cardEnums';
import { type DateArgument, readDate } from '@/utils/dates';
import { groceryChallengeCopy as copy } from './groceryChallengeCopy';

/** What the sides of the test earn. On others there is no challenge. */
const TEST_BUCKET_TO_REWARD_MAPPING = {
  b_side: GrocerySpendChallengeReward.BADGE,
  c_side: GrocerySpendChallengeReward.BOOST_AND_BADGE,
};
type Side = keyof typeof TEST_BUCKET_TO_REWARD_MAPPING;
/**
 * Looks at own keys only, so a side named like an inherited member doesn't pass. Passing also
 * narrows the type, which the lookups by side need.
 */
const hasReward = (side: string): side is Side => Object.hasOwn(TEST_BUCKET_TO_REWARD_MAPPING, side);

/** An earned badge stays earned; otherwise the last day is a whole one. */
export function getChallengeStatus(achieved: boolean, end: DateArgument): Status {
  if (achieved) return Status.COMPLETED;
  // An end on 4 March fails from the first moment of the 5th.
  return endOfDay(readDate(end)) < new Date() ? Status.FAILED : Status.ONGOING;
}

/** How the challenge stands. None without an end, or on a side that earns nothing. */
export function readChallenge(badge: AwardBadgeRecord | undefined, side: string, firstName?: string | null) {
  const { endTime, targetTransactionCount = 0, transactionCount = 0 } = badge?.params ?? {};
  if (!badge || !endTime || !isValid(readDate(endTime)) || !hasReward(side)) return undefined;

  const status = getChallengeStatus(badge.achieved, endTime);
  // All three texts are built before one is picked. The running one may be undefined, when no
  // stage is written for that count.
  const texts = {
    [Status.ONGOING]: copy[side].STAGE[transactionCount],
    [Status.COMPLETED]: copy.SUCCESS,
    [Status.FAILED]: {
      HEADER: copy.FAIL.HEADER,
      SUB_HEADER: copy.FAIL.SUB_HEADER(firstName ?? copy.MISSING_NAME),
    },
  }[status];
  // With a target of 3 and 2 purchases, the first two stamps are collected.
  return {
    status,
    endTime,
    header: texts?.HEADER,
    body: texts?.SUB_HEADER,
    reward: TEST_BUCKET_TO_REWARD_MAPPING[side],
    rewardLabel: copy[side].REWARD_CTA,
    stamps: Array.from({ length: targetTransactionCount }, (_, index) => ({
      label: copy.STAMPS[index],
      isCollected: index < transactionCount,
    })),
  };
}

export function getDaysLeftPillsText(date: DateArgument): string {
  const now = new Date();
  const end = endOfDay(readDate(date));
  // Calendar days, so tomorrow counts as 1 even when it is less than 24 hours away.
  const days = differenceInCalendarDays(end, now);
  if (days <= 0) return copy.LAST_DAY;
  return days === 1 ? copy.ENDS_TOMORROW : copy.DAYS_LEFT(differenceInDays(end, now) + 1);
}
