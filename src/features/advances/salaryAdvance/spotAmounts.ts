import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import { EligibleReason } from './salaryAdvanceEnums';

export const spotAmountLabels = {
  SPOT_AVAILABLE: 'borrow 💰',
  SPOT_AVAILABLE_EMOJI: '💸',
  SPOT_UNLOCK: 'unlock 🔓',
  SPOT_LOCKED: 'locked 🔓',
  SPOT_LEVEL_UP: 'Level up',
  SPOT_LEVEL_UP_EMOJI: '🎖',
  CURRENCY: '<user_currency>',
} as const;

/** One of the amounts that the product offers, as it stands for this user. */
export type SpotAmountItem = {
  /** Whole units. */
  amount: number;
  label: string;
  locked: boolean;
  /** Pressing it leads to what unlocks it. */
  canUnlock: boolean;
  progress?: { current: number; total: number };
  emoji: string;
  unlockType?: 'levelUp' | 'badges';
};

/** The amounts of somebody who can have an advance, or could if their subscription didn't lock them all. */
export function buildSpotAmounts(
  possible: readonly number[],
  eligible: readonly number[],
  unlockable: number | undefined,
  levelUpChallenges: readonly AwardBadgeRecord[],
  eligibleReason: string | undefined,
  areAllLocked = false,
): SpotAmountItem[] {
  const challenge = levelUpChallenges[0]?.challenge;
  return possible.map(amount => {
    const isLevelUp = amount === unlockable;
    const isAvailable =
      eligible.includes(amount) || (isLevelUp && eligibleReason === EligibleReason.LEVEL_UP_CHALLENGE);
    const locked = areAllLocked || !isAvailable;
    const labelOfOthers = areAllLocked ? spotAmountLabels.SPOT_LOCKED : spotAmountLabels.SPOT_UNLOCK;
    const emojiOfOthers = locked ? '' : spotAmountLabels.SPOT_AVAILABLE_EMOJI;
    const unlocks = locked && isLevelUp;
    return {
      amount,
      label: isLevelUp
        ? spotAmountLabels.SPOT_LEVEL_UP
        : locked
          ? labelOfOthers
          : spotAmountLabels.SPOT_AVAILABLE,
      locked,
      canUnlock: unlocks && Boolean(challenge) && !areAllLocked,
      progress: unlocks ? challenge?.progress : undefined,
      emoji: isLevelUp ? spotAmountLabels.SPOT_LEVEL_UP_EMOJI : emojiOfOthers,
      unlockType: unlocks ? 'levelUp' : undefined,
    };
  });
}

/** The amounts of somebody who can have none: collecting badges unlocks one of them. */
export function buildIneligibleSpotAmounts(
  possible: readonly number[],
  badgeUnlockable: number | undefined,
  badges: readonly AwardBadgeRecord[],
  challenges: readonly AwardBadgeRecord[],
): SpotAmountItem[] {
  const all = [...badges, ...challenges];
  const progress = { current: all.filter(({ achieved }) => achieved).length, total: all.length };
  return possible.map(amount => {
    const canUnlock = amount === badgeUnlockable;
    return {
      amount,
      label: canUnlock ? 'Unlock 🔓' : 'Locked 🔓',
      locked: true,
      canUnlock,
      progress: canUnlock ? progress : undefined,
      emoji: '',
      unlockType: canUnlock ? 'badges' : undefined,
    };
  });
}
