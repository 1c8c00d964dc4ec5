import type { Payout } from './loans';

/** What it costs to have the money at once, from which amount on, in dollars. It is cheaper on a card of ours. */
const fees: Partial<Record<Payout, Record<string, number>>> = {
  express: { 20: 1.99, 50: 3.99, 75: 4.99, 100: 5.99, 200: 7.99 },
  credit_builder_card_express: { 20: 0.99, 50: 1.99, 75: 2.49, 100: 2.99, 200: 3.99 },
};

/** As the app is told them: the first one stands for all smaller amounts. */
export const feesOf = (payout: Payout) => {
  const steps = fees[payout];
  return steps ? { amount: Object.values(steps)[0], threshold_amounts: steps } : { amount: 0 };
};

/** In cents, for an amount in dollars. */
export function feeFor(amount: number, payout: Payout) {
  const steps = fees[payout] ?? {};
  const step = Object.keys(steps).findLast(from => Number(from) <= amount);
  return step ? Math.round(steps[step]! * 100) : 0;
}
