import { addMonths, parseISO } from 'date-fns';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { rebrandColors } from '@/ui/tokens/colors';
import { CreditScoreRange } from '../creditScoreEnums';
import type { CreditScoreHistoryEntry } from '../creditScoreRecords';
import { getCreditScoreCategory, MIN_POSSIBLE_CREDIT_SCORE, scoreRanges } from '../scoreRanges';

export const CHART_HEIGHT = 253;
export const MOST_MONTHS = 12;

type Bar = {
  /** The height at the range's lowest score, and how many points of score make one more. */
  height: number;
  scorePerPoint: number;
  gradient: GRADIENT;
  /** Readable on the range's colour. */
  textColor: string;
};

/** The bars of each range climb to just under those of the next. */
export const bars: Record<CreditScoreRange, Bar> = {
  [CreditScoreRange.POOR]: {
    height: 10,
    scorePerPoint: 11.5,
    gradient: GRADIENT.CREDIT_SCORE_POOR_TO_FAIR,
    textColor: rebrandColors.white,
  },
  [CreditScoreRange.FAIR]: {
    height: 35,
    scorePerPoint: 3,
    gradient: GRADIENT.CREDIT_SCORE_POOR_TO_FAIR,
    textColor: rebrandColors.black,
  },
  [CreditScoreRange.GOOD]: {
    height: 65,
    scorePerPoint: 2.4,
    gradient: GRADIENT.CREDIT_SCORE_POOR_TO_GOOD,
    textColor: rebrandColors.white,
  },
  [CreditScoreRange.VERY_GOOD]: {
    height: 95,
    scorePerPoint: 2,
    gradient: GRADIENT.CREDIT_SCORE_POOR_TO_VERY_GOOD,
    textColor: rebrandColors.black,
  },
  [CreditScoreRange.EXCELLENT]: {
    height: 125,
    scorePerPoint: 3,
    gradient: GRADIENT.CREDIT_SCORE_POOR_TO_EXCELLENT,
    textColor: rebrandColors.black,
  },
};

export function getBarHeight(score: number, range = getCreditScoreCategory(score)): number {
  if (score < MIN_POSSIBLE_CREDIT_SCORE) return 0;
  const { height, scorePerPoint } = bars[range];
  return height + (score - scoreRanges[range].low) / scorePerPoint;
}

/** The months after a day. */
export const addMonthsFromDate = (count: number, from?: Date): Date[] =>
  from && count >= 1 && count <= MOST_MONTHS
    ? Array.from({ length: count }, (_, month) => addMonths(from, month + 1))
    : [];

/** The newest months, and those to come that fill the row. */
export function getMonths(history: readonly CreditScoreHistoryEntry[]) {
  const shown = history.slice(-MOST_MONTHS);
  const newest = shown.at(-1);
  const from = newest ? parseISO(newest.generatedAt) : new Date();
  return { shown, toCome: addMonthsFromDate(MOST_MONTHS - shown.length, from) };
}
