import { addDays, getDay, set } from 'date-fns';

export type StashtipKind = 'auto' | 'roundup' | 'merchant_save' | 'fixed_amount';

/** A rule that puts money aside by itself. */
export type Stashtip = {
  id: string;
  kind: StashtipKind;
  /** How boldly a smart save helps itself. */
  factor: number;
  /** Of a fine, or of what is saved each week. */
  cents?: number;
  merchantId?: string;
  isPaused: boolean;
};

type Purchase = { id: string; cents: number; merchantId?: string };

export type Collection = { kind: StashtipKind; cents: number; purchases: string[] };

export const stashtipNames: Record<StashtipKind, string> = {
  auto: 'Smart save',
  roundup: 'Round up',
  merchant_save: 'Swear jar',
  fixed_amount: 'Set & Forget',
};

/** As the app and the backend count weekdays, Thursday is 3; as the language does, 4. */
export const COLLECTED_ON = 3;
const THURSDAY = 4;
const HOUR = 10;
/** Whoever has less in the bank keeps it. */
export const LEAST_IN_BANK = 5_000;

/** The next time that stashtips are collected after a moment. */
export function nextCollection(after: Date) {
  const atHour = set(after, { hours: HOUR, minutes: 0, seconds: 0, milliseconds: 0 });
  const next = addDays(atHour, (THURSDAY - getDay(atHour) + 7) % 7);
  return next > after ? next : addDays(next, 7);
}

const roundedUp = (cents: number) => (100 - (-cents % 100)) % 100;

const smartSave = (bankCents: number, factor: number) =>
  Math.round(Math.min(1_200, Math.max(200, bankCents / 100)) * factor);

/** What each kind of stashtip makes of a week's purchases, and of what is in the bank. */
export function collectionsOf(stashtips: Stashtip[], purchases: Purchase[], bankCents: number): Collection[] {
  if (bankCents < LEAST_IN_BANK) return [];
  const collect = ({ kind, factor, cents = 0, merchantId }: Stashtip): Collection => {
    if (kind === 'auto') return { kind, cents: smartSave(bankCents, factor), purchases: [] };
    if (kind === 'fixed_amount') return { kind, cents, purchases: [] };
    const isRoundUp = kind === 'roundup';
    const meant = purchases.filter(each =>
      isRoundUp ? roundedUp(each.cents) > 0 : each.merchantId === merchantId,
    );
    return {
      kind,
      cents: isRoundUp
        ? meant.reduce((total, each) => total + roundedUp(each.cents), 0)
        : meant.length * cents,
      purchases: meant.map(({ id }) => id),
    };
  };
  const collections = new Map<StashtipKind, Collection>();
  for (const stashtip of stashtips.filter(({ isPaused }) => !isPaused)) {
    const { kind, cents, purchases } = collect(stashtip);
    const former = collections.get(kind);
    if (cents > 0) {
      collections.set(kind, {
        kind,
        cents: cents + (former?.cents ?? 0),
        purchases: [...(former?.purchases ?? []), ...purchases],
      });
    }
  }
  // Nobody's account is overdrawn for their savings.
  let rest = bankCents;
  return [...collections.values()].filter(({ cents }) => {
    const isCovered = cents <= rest;
    if (isCovered) rest -= cents;
    return isCovered;
  });
}
