import type { CreditBuilderCardAdvanceModifier as Offer } from '@/features/card/state/cardRecords';

/** Whether so many dollars, added within the counting period, bring the offer. */
export const wouldBeUnlocked = ({ requirements }: Offer, total: number) =>
  total >= (requirements?.minTotalTopUpAmount ?? Number.POSITIVE_INFINITY);

/** The furthest offer that is active or would be; the first one where there is none. */
export function getGreatestUnlockedIndex(offers: readonly Offer[], total: number): number {
  const last = offers.findLast(offer => offer.active || wouldBeUnlocked(offer, total));
  return last ? offers.findIndex(({ value }) => value === last.value) : 0;
}

/** The advance, in dollars, that adding money would bring now; false where it brings nothing new. */
export function getPotentialUnlock(offers: readonly Offer[], total: number): number | false {
  const offer = offers[getGreatestUnlockedIndex(offers, total)];
  if (!offer || offer.active || !wouldBeUnlocked(offer, total)) return false;
  return offer.modifiedAmount ?? false;
}

/** How far the row of offers moves to the left, so that the furthest one shows, in points. */
export function getShift(index: number, count: number, width: number, step: number): number {
  const hidden = Math.max(0, count - Math.floor(width / step));
  return Math.min(index, hidden) * step;
}
