import type { CreditBuilderCardTopupLimits } from '@/features/card/state/cardRecords';
import {
  BONUS_QUALIFYING_TOPUP_AMOUNT,
  TOPUP_MAXIMUM_VALUE,
} from '@/features/card/state/creditBuilderCardConstants';
import { formatISODate, getRangeOfWeekDays } from '@/utils/dates';
import { readAmount, trimmedNumber } from '@/utils/money';
import { topupCopy } from './topupCopy';

const tips = topupCopy.TOPUP_AMOUNT_TIP;

/** What is no amount counts as nothing. */
export const toDollars = (amount: string) => readAmount(amount) ?? 0;

/** The limit is in cents. */
export const isAboveLimit = (amount: string, limits?: CreditBuilderCardTopupLimits) =>
  toDollars(amount) * 100 > (limits?.dailyRegularCentsLimit || TOPUP_MAXIMUM_VALUE);

export const earnsBoost = (amount: string) => toDollars(amount) >= BONUS_QUALIFYING_TOPUP_AMOUNT;

export function tipFor(amount: string): string {
  const dollars = toDollars(amount);
  if (!dollars) return tips.AMOUNT_TIP_EMPTY;
  if (dollars > 50) return tips.AMOUNT_TIP_HIGH_AMOUNT;
  return dollars >= 10 ? tips.AMOUNT_TIP_NORMAL_AMOUNT : tips.AMOUNT_TIP_LOW_AMOUNT(trimmedNumber(dollars));
}

/** Days as "YYYY-MM-DD", as the backend proposes them. */
export type TopUpSchedule = { minDate?: string; maxDate?: string; suggestedDate?: string };

/** The first and the last day that can be chosen. A stored range may have passed: then any day from today is good. */
export function daysOnOffer({ minDate = '', maxDate }: TopUpSchedule = {}, now = new Date()) {
  const today = formatISODate(now);
  const hasPassed = maxDate !== undefined && maxDate < today;
  return { first: minDate > today && !hasPassed ? minDate : today, last: hasPassed ? undefined : maxDate };
}

/** The day, if it can still be chosen. */
export function ifOnOffer(day = '', schedule?: TopUpSchedule, now?: Date) {
  const { first, last = day } = daysOnOffer(schedule, now);
  return day && day >= first && day <= last ? day : undefined;
}

/** Banks move regular money from Monday to Friday. */
export function startDays(schedule?: TopUpSchedule, now?: Date) {
  const { first, last } = daysOnOffer(schedule, now);
  return getRangeOfWeekDays({ initialDate: first, endDate: last, labelDateFormat: 'dddd, MMM D' });
}
