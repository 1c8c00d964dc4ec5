import type { MerchantKey } from '../../money/ledger/merchants';

/** What comes back of a purchase, in percent. */
export const shops = {
  basketful: 2,
  greenBarrow: 2,
  cornerAndCo: 3,
  dripDrop: 5,
  crumbs: 4,
  tacoParade: 4,
  noodleTheory: 4,
  slicePlease: 3,
  lumen: 5,
  pixelPalace: 2,
  hopalong: 3,
  fillAndGo: 1,
  threadbare: 4,
  everythingBazaar: 2,
  gadgetGrove: 1.5,
} as const satisfies Partial<Record<MerchantKey, number>>;
export type Shop = keyof typeof shops;
export const isShop = (key: unknown): key is Shop => typeof key === 'string' && Object.hasOwn(shops, key);

export const MOST_SHOPS = 5;

/** What is paid for once, in cents. */
export const challenges = {
  budget: { cents: 100, text: 'Set up your budget' },
  add_bills: { cents: 100, text: 'Add a bill' },
  add_second_login: { cents: 200, text: 'Link a second bank' },
  using_full_week: { cents: 200, text: 'Chat with Fenu every day for a week' },
  using_full_month: { cents: 500, text: 'Chat with Fenu every day for a month' },
} as const;
export type Challenge = keyof typeof challenges;

/** What the seeded people had chosen when their story begins, by short name. */
export const shopsOfThePast: Record<string, Shop[] | undefined> = {
  juggler: ['basketful', 'fillAndGo', 'tacoParade'],
};
/** And what they had already been paid for. */
export const challengesOfThePast: Challenge[] = ['add_bills', 'add_second_login', 'using_full_week'];
