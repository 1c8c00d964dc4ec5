/*
 * Lists the places that money goes to or comes from, under short keys that the plans in `lives.ts`
 * use for bills, pay and habits. The type of those keys is derived from the table itself, so a
 * plan can't name a merchant that isn't here. `money.ts` makes a `Place` of each entry, with
 * `merchant-` and the key as its id, so changing a key changes that id too.
 */
import type { CategoryKey } from './categories';

export type Merchant = {
  /**
   * Also the name under which a bill or pay from this merchant is listed.
   */
  name: string;
  /**
   * Doesn't decide what counts as a bill: the student loan is in `loans`, yet it is a bill because
   * the juggler's plan lists it as one.
   */
  category: CategoryKey;
  color: string;
  /** What people call such places when they ask about them. */
  words: string;
  /** Its category's picture stands in. */
  hasNoLogo?: true;
};

/**
 * Fills in `words` when none are given, so that the field is always a string. It can't set
 * `hasNoLogo`, which is why `storage` spreads the result and adds it.
 */
const merchant = (name: string, category: CategoryKey, color: string, words = ''): Merchant => ({
  name,
  category,
  color,
  words,
});

/**
 * With `satisfies` the entries are checked and the exact keys kept; annotated as a `Record<string,
 * Merchant>`, the table would make `MerchantKey` any string. Words may be shared, so one can point
 * to several merchants: `gas` stands under both `energy` and `fillAndGo`.
 */
export const merchants = {
  greenBarrow: merchant('Green Barrow Market', 'groceries', '#2f8f4e'),
  basketful: merchant('Basketful', 'groceries', '#d9622b'),
  cornerAndCo: merchant('Corner & Co', 'groceries', '#7a4fd0', 'corner'),
  dripDrop: merchant('Drip Drop Coffee', 'eatingOut', '#6b4226', 'coffee cafe latte'),
  crumbs: merchant('Crumbs Bakery', 'eatingOut', '#c78a2c', 'coffee cafe latte bakery'),
  tacoParade: merchant('Taco Parade', 'eatingOut', '#e0482f', 'takeaway takeout tacos'),
  noodleTheory: merchant('Noodle Theory', 'eatingOut', '#b3263f', 'takeaway takeout noodles'),
  slicePlease: merchant('Slice Please Pizza', 'eatingOut', '#c9302c', 'takeaway takeout pizza'),
  velvetOtter: merchant(
    'The Velvet Otter',
    'entertainment',
    '#40254f',
    'pubs bars drinking bar pub drinks beer',
  ),
  lumen: merchant('Lumen Cinemas', 'entertainment', '#27408b', 'lumen movie cinema movies films'),
  pixelPalace: merchant('Pixel Palace', 'entertainment', '#0f8b8d', 'games gaming'),
  cityTransit: merchant('City Transit', 'transport', '#1f5fa8', 'transit buses bus train subway tube'),
  hopalong: merchant('Hopalong Rides', 'transport', '#222222', 'hopalong taxi cab ride rides'),
  fillAndGo: merchant('Fill & Go', 'transport', '#d4a017', 'gasoline gas petrol fuel'),
  threadbare: merchant('Threadbare', 'shopping', '#8c3b5a', 'clothes fashion'),
  everythingBazaar: merchant('Everything Bazaar', 'shopping', '#e07b00', 'online'),
  gadgetGrove: merchant('Gadget Grove', 'shopping', '#33658a', 'electronics tech'),
  paperPlane: merchant('Paper Plane Travel', 'holidays', '#3fa7d6', 'flight flights trip'),
  piggyPot: merchant('Piggy Pot', 'savings', '#ff7a84', 'piggy'),

  homeRent: merchant('Hearth & Key Rentals', 'bills', '#5b4b8a', 'rent'),
  energy: merchant('Brightside Energy', 'bills', '#f0a202', 'brightside electricity energy gas'),
  broadband: merchant('Loopline Broadband', 'bills', '#00798c', 'loopline internet wifi broadband'),
  mobile: merchant('Pebble Mobile', 'bills', '#5c677d', 'pebble phone mobile cell'),
  streaming: merchant('Streamlet', 'bills', '#b5179e', 'streaming subscription subscriptions'),
  music: merchant('Humdinger Music', 'bills', '#2a9d8f', 'humdinger music subscription subscriptions'),
  gym: merchant('Iron Otter Gym', 'bills', '#343a40', 'workout gym fitness'),
  insurance: merchant('Umbrella & Daughters', 'bills', '#1d3557', 'insurance'),
  council: merchant('Borough Council Tax', 'bills', '#6a994e', 'council tax'),
  storage: { ...merchant('Attic Upon Attic', 'bills', '#8d6e63', 'attic storage'), hasNoLogo: true },
  studentLoan: merchant('Ladder Student Loans', 'loans', '#9a031e', 'student loan'),

  clinic: merchant('Willow Street Clinic', 'salary', '#118ab2', 'willow clinic'),
  recordShop: merchant('Side B Records', 'salary', '#ef476f'),
  studio: merchant('Northlight Studio', 'salary', '#073b4c', 'northlight'),
  warehouse: merchant('Portside Logistics', 'salary', '#4f772d', 'portside'),
  parcelPals: merchant('Parcel Pals', 'recurringIncome', '#f3722c'),
} as const satisfies Record<string, Merchant>;

export type MerchantKey = keyof typeof merchants;
