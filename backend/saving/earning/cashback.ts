import { addDays, parseISO, set } from 'date-fns';
import { type Shop, shops } from './offers';

/** A shop that somebody has chosen, for as long as they have. */
export type Claim = { id: string; shop: Shop; from: string; until?: string };

type Purchase = { id: string; day: string; hour: number; cents: number };

/** In the mornings, cashback is paid. */
export const PAID_AT = 8;
/** What the wallet calls it, and what challenges earn. */
export const DAILY_CASH = 'Daily Cash';

/** What is paid for a purchase at a chosen shop: a part of it, in whole cents, the morning after. */
export function cashbackFor(purchase: Purchase, shop: string | undefined, claims: readonly Claim[]) {
  const { id, day, hour, cents } = purchase;
  const at = set(parseISO(day), { hours: hour });
  const isMeant = ({ from, until, ...claim }: Claim) =>
    claim.shop === shop && at >= new Date(from) && (!until || at < new Date(until));
  const claim = claims.find(isMeant);
  const earned = claim ? Math.round((-cents * shops[claim.shop]) / 100) : 0;
  if (!claim || earned <= 0) return [];
  return [
    {
      at: set(addDays(parseISO(day), 1), { hours: PAID_AT }).toISOString(),
      cents: earned,
      name: DAILY_CASH,
      kind: 'payment' as const,
      account: undefined,
      shop: claim.shop,
      order: `cashback-${id}`,
    },
  ];
}
