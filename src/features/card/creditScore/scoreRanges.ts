/*
 * Holds the bounds and colours of the credit score ranges and sorts numbers into them: a score
 * into its range, a change into its effect. The bounds here are what the lookup uses, so a changed
 * low bound moves the scores at that edge to another range.
 */
import { rebrandColors } from '@/ui/tokens/colors';
import { CreditScoreFactorEffect, CreditScoreRange } from './creditScoreEnums';

export const MIN_POSSIBLE_CREDIT_SCORE = 300;
export const MAX_POSSIBLE_CREDIT_SCORE = 850;

/** Both bounds belong to the range. */
export const scoreRanges: Record<CreditScoreRange, { low: number; high: number }> = {
  [CreditScoreRange.POOR]: { low: 300, high: 579 },
  [CreditScoreRange.FAIR]: { low: 580, high: 669 },
  [CreditScoreRange.GOOD]: { low: 670, high: 739 },
  [CreditScoreRange.VERY_GOOD]: { low: 740, high: 799 },
  [CreditScoreRange.EXCELLENT]: { low: 800, high: 850 },
};

export const creditScoreRangeColors: Record<CreditScoreRange, string> = {
  [CreditScoreRange.POOR]: rebrandColors.strawberry,
  [CreditScoreRange.FAIR]: rebrandColors.purpleTint1,
  [CreditScoreRange.GOOD]: rebrandColors.litLavendar,
  [CreditScoreRange.VERY_GOOD]: rebrandColors.skyBlue,
  [CreditScoreRange.EXCELLENT]: rebrandColors.dirtyDollar,
};

/**
 * Highest range first, which relies on the enum listing its members from poor to excellent. The
 * lookup stops at the first low bound that the score reaches: 700 misses 800 and 740, meets 670
 * and is GOOD. High bounds are not checked, so 900 would be EXCELLENT.
 */
const fromTheTop = Object.values(CreditScoreRange).reverse();

/** What is below every range, or no number at all, counts as poor. */
export const getCreditScoreCategory = (score: number): CreditScoreRange =>
  fromTheTop.find(range => score >= scoreRanges[range].low) ?? CreditScoreRange.POOR;

export function getCreditScoreFactorEffect(change: number | null = 0): CreditScoreFactorEffect {
  // Catches null and zero, and undefined by way of the default.
  if (!change) return CreditScoreFactorEffect.NONE;
  return change > 0 ? CreditScoreFactorEffect.HELPING : CreditScoreFactorEffect.HURTING;
}
