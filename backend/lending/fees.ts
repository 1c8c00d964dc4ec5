import type { Payout } from './loans';

/** What it costs to have the money at once, from which amount on, in dollars. */
export const expressFees: Record<string, number> = { 20: 1.99, 50: 3.99, 75: 4.99, 100: 5.99, 200: 7.99 };

/** In cents, for an amount in dollars. */
export function feeFor(amount: number, payout: Payout) {
  const step = Object.keys(expressFees).findLast(from => Number(from) <= amount);
  return payout === 'standard' || !step ? 0 : Math.round(expressFees[step]! * 100);
}
