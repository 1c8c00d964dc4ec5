/*
 * Holds, as plain data, the banks, accounts, pay, bills and habits of five sample lives. `moneyOf`
 * picks a plan by the life of a person's bank, puts the person's id before its keys to make the
 * ids of accounts, logins and regular payments, and adds the posted movements to the opening
 * balances. The parts refer to one another by key, as plain strings, so the compiler catches a
 * wrong merchant but not a wrong bank or account. What a user changes is kept apart and laid over
 * the plan by id, so renaming a key cuts it off from what was saved under the old one.
 */
import type { Life } from '../../people';
import type { MerchantKey } from './merchants';
import type { Schedule } from './schedule';

/**
 * A bank turns into a login in `moneyOf`, but only while at least one of its accounts is still
 * linked.
 */
export type Bank = {
  key: string;
  name: string;
  code: string;
  color: string;
  /**
   * The status to start with. `moneyOf` reports `importing` for six seconds after the user links
   * the bank, then `active`, unless the bank is among the lost ones. So the juggler's Zephyr Card
   * stays on `needs_reconnect` until it is linked again.
   */
  status: 'active' | 'needs_reconnect';
};

export type AccountPlan = {
  key: string;
  /**
   * The `key` of a bank in the same life. With any other value the account would still count in
   * the total but appear under no login.
   */
  bank: string;
  name: string;
  nature: 'checking' | 'current' | 'savings' | 'credit card';
  /**
   * What the account held before its first movement; the balance is this plus what has posted.
   * Debt is negative: the juggler's card opens at -118_000, so 1,180.00 is owed, and together with
   * the 98_730 in checking the total starts at -19_270.
   */
  openingCents: number;
};

/** A payment that comes back: a bill or pay. Amounts are in cents, the lowest and the highest. */
export type Recurring = {
  /**
   * Must differ between the pay and the bills of one life. `moneyOf` tells income from bills by
   * looking this key up among the pay, so a bill that shared a key with pay would be listed as
   * income.
   */
  key: string;
  merchant: MerchantKey;
  /**
   * Positive for bills as well as pay; the sign appears on the transaction, where a bill is below
   * zero. A regular payment shows the amount of its newest posted transaction, or the lowest
   * amount here if there is none, unless the user has given another. Energy at [7_200, 13_900]
   * thus shows 72.00 before its first payment.
   */
  cents: [number, number];
  /**
   * The rhythm to go by until the user states another, which then wins.
   */
  schedule: Schedule;
  /** Day of the month, for those that follow months. The others follow the payday. */
  day?: number;
  /** For yearly ones: 1 to 12. */
  month?: number;
  /** Of the day; the night without one. */
  hour?: number;
  /** What the bank detected, and the user has not said yes to. */
  unconfirmed?: true;
};

export type Habit = {
  /**
   * A list and not a set, as a merchant may stand in it twice: in the saver's `dripDrop`,
   * `dripDrop`, `crumbs`, two entries of three are the same place.
   */
  merchants: MerchantKey[];
  /**
   * May be a fraction, for what happens less than weekly: 0.06 comes to about three times in 52
   * weeks, and 7 to once a day.
   */
  perWeek: number;
  cents: [number, number];
  /**
   * A whole hour on the 24-hour clock. Movements carry an hour too, and `moneyOf` sorts by day and
   * then hour when it mixes in the ones we make ourselves.
   */
  hour: number;
  /**
   * The `key` of an account in the same life, such as the juggler's `card`, which is how shopping
   * there adds to what is owed.
   */
  account?: string;
  /** Mostly on Fridays and at weekends. */
  weekend?: true;
};

/**
 * Needs at least one account, since `moneyOf` reads the first without checking, to book cash
 * advances on it. The bills and the pay hang on that account too: once it is removed, or while its
 * bank is being read, none of them are known. So putting another account first changes more than
 * which one is the main account by default.
 */
type LifePlan = {
  banks: Bank[];
  /** The first one is the main account. */
  accounts: AccountPlan[];
  /**
   * The order matters. Unless the user has chosen a main income, a budget follows the first entry
   * if it is confirmed, and otherwise the confirmed income that is due soonest. Both of the
   * juggler's are unconfirmed, so there is no main income until the user says yes to one.
   */
  pay: Recurring[];
  /**
   * The order doesn't matter, as `moneyOf` sorts by the next day due. An unconfirmed one starts as
   * a candidate, and its transactions carry no bill id until it is confirmed.
   */
  bills: Recurring[];
  /** The first one happens every day, however empty the account is. */
  habits: Habit[];
  /** What is put aside on payday: all that the main account holds above `keepCents`. */
  saves?: { into: string; keepCents: number };
  /** Paid down on the same day each month, by a tenth of what is owed. */
  creditCard?: { account: string; day: number };
  /** What the bank takes when a bill finds nothing. */
  overdraftFeeCents?: number;
  /** Spends without a thought for the next bill. */
  careless?: true;
  /** What they mean to spend from payday to payday, bills included. */
  limitCents?: number;
  /** They have a budget of the older kind, for some categories. */
  hasSmartBudget?: true;
};

/**
 * Typed by `Life`, so a new life doesn't compile until it has a plan here. The amounts within a
 * plan lean on one another, so weigh them together before changing one. The juggler, for instance,
 * opens with 98_730 in checking and pays 115_000 in rent on the 3rd, while two weeks' wages bring
 * 109_600 at most; that is the life with the higher overdraft fee. Underscores set off thousands
 * of cents, not the decimals: 98_730 is 987.30.
 */
export const lives: Record<Life, LifePlan> = {
  saver: {
    banks: [
      { key: 'cascade', name: 'Cascade Credit Union', code: 'ins_901', color: '#00665e', status: 'active' },
      { key: 'nestling', name: 'Nestling Savings', code: 'ins_902', color: '#e76f51', status: 'active' },
    ],
    accounts: [
      {
        key: 'checking',
        bank: 'cascade',
        name: 'Everyday Checking',
        nature: 'checking',
        openingCents: 246_420,
      },
      {
        key: 'savings',
        bank: 'nestling',
        name: 'Rainy Day Savings',
        nature: 'savings',
        openingCents: 412_000,
      },
    ],
    pay: [{ key: 'pay', merchant: 'clinic', cents: [214_000, 214_000], schedule: 'fortnightly' }],
    bills: [
      { key: 'rent', merchant: 'homeRent', cents: [145_000, 145_000], schedule: 'monthly', day: 1 },
      { key: 'energy', merchant: 'energy', cents: [7_200, 13_900], schedule: 'monthly', day: 9 },
      { key: 'broadband', merchant: 'broadband', cents: [5_999, 5_999], schedule: 'monthly', day: 14 },
      { key: 'mobile', merchant: 'mobile', cents: [4_500, 4_500], schedule: 'monthly', day: 18 },
      { key: 'gym', merchant: 'gym', cents: [3_900, 3_900], schedule: 'monthly', day: 21 },
      {
        key: 'streaming',
        merchant: 'streaming',
        cents: [1_599, 1_599],
        schedule: 'monthly',
        day: 24,
        unconfirmed: true,
      },
      {
        key: 'music',
        merchant: 'music',
        cents: [1_099, 1_099],
        schedule: 'monthly',
        day: 27,
        hour: 20,
        unconfirmed: true,
      },
      {
        key: 'insurance',
        merchant: 'insurance',
        cents: [21_600, 21_600],
        schedule: 'quarterly',
        day: 12,
        month: 2,
      },
    ],
    habits: [
      { merchants: ['cityTransit'], perWeek: 7, cents: [275, 275], hour: 8 },
      { merchants: ['dripDrop', 'dripDrop', 'crumbs'], perWeek: 3.5, cents: [395, 720], hour: 9 },
      {
        merchants: ['greenBarrow', 'greenBarrow', 'cornerAndCo'],
        perWeek: 2,
        cents: [2_400, 9_800],
        hour: 18,
      },
      {
        merchants: ['noodleTheory', 'tacoParade', 'slicePlease'],
        perWeek: 1.3,
        cents: [1_600, 5_200],
        hour: 19,
        weekend: true,
      },
      {
        merchants: ['threadbare', 'everythingBazaar', 'gadgetGrove'],
        perWeek: 0.8,
        cents: [1_800, 8_900],
        hour: 15,
      },
      { merchants: ['lumen', 'velvetOtter'], perWeek: 0.6, cents: [1_400, 4_800], hour: 21, weekend: true },
      { merchants: ['paperPlane'], perWeek: 0.06, cents: [18_000, 46_000], hour: 20 },
      { merchants: ['piggyPot'], perWeek: 1.2, cents: [1_500, 4_000], hour: 7 },
    ],
    saves: { into: 'savings', keepCents: 190_000 },
    limitCents: 200_000,
  },

  spender: {
    banks: [
      { key: 'lonestar', name: 'Bluebonnet Bank', code: 'ins_903', color: '#3a0ca3', status: 'active' },
    ],
    accounts: [
      { key: 'checking', bank: 'lonestar', name: 'Easy Checking', nature: 'checking', openingCents: 61_055 },
    ],
    pay: [
      {
        key: 'pay',
        merchant: 'recordShop',
        cents: [101_800, 106_400],
        schedule: 'fortnightly',
        unconfirmed: true,
      },
    ],
    bills: [
      { key: 'rent', merchant: 'homeRent', cents: [39_000, 39_000], schedule: 'fortnightly' },
      { key: 'mobile', merchant: 'mobile', cents: [4_200, 4_200], schedule: 'monthly', day: 6 },
      { key: 'streaming', merchant: 'streaming', cents: [1_599, 1_599], schedule: 'monthly', day: 11 },
      { key: 'gym', merchant: 'gym', cents: [2_499, 2_499], schedule: 'monthly', day: 17, unconfirmed: true },
      {
        key: 'music',
        merchant: 'music',
        cents: [1_099, 1_099],
        schedule: 'monthly',
        day: 22,
        unconfirmed: true,
      },
    ],
    habits: [
      { merchants: ['cityTransit'], perWeek: 7, cents: [125, 250], hour: 8 },
      { merchants: ['dripDrop', 'crumbs'], perWeek: 4, cents: [425, 890], hour: 10 },
      {
        merchants: ['tacoParade', 'slicePlease', 'noodleTheory'],
        perWeek: 3.6,
        cents: [1_300, 4_100],
        hour: 13,
      },
      { merchants: ['cornerAndCo', 'basketful'], perWeek: 2, cents: [900, 4_600], hour: 18 },
      {
        merchants: ['threadbare', 'everythingBazaar', 'gadgetGrove'],
        perWeek: 3,
        cents: [2_500, 14_000],
        hour: 16,
      },
      {
        merchants: ['velvetOtter', 'pixelPalace'],
        perWeek: 3,
        cents: [1_800, 6_900],
        hour: 22,
        weekend: true,
      },
      { merchants: ['hopalong'], perWeek: 1.8, cents: [800, 2_900], hour: 23, weekend: true },
    ],
    overdraftFeeCents: 1_500,
    careless: true,
    hasSmartBudget: true,
  },

  londoner: {
    banks: [{ key: 'larkspur', name: 'Larkspur', code: 'ins_904', color: '#ff006e', status: 'active' }],
    accounts: [
      { key: 'current', bank: 'larkspur', name: 'Current Account', nature: 'current', openingCents: 174_210 },
      { key: 'savings', bank: 'larkspur', name: 'Holiday Pot', nature: 'savings', openingCents: 61_000 },
    ],
    pay: [
      { key: 'pay', merchant: 'studio', cents: [264_300, 264_300], schedule: 'last_working_day_of_month' },
    ],
    bills: [
      { key: 'rent', merchant: 'homeRent', cents: [98_000, 98_000], schedule: 'monthly', day: 2 },
      { key: 'council', merchant: 'council', cents: [9_650, 9_650], schedule: 'monthly', day: 5 },
      { key: 'energy', merchant: 'energy', cents: [5_400, 9_900], schedule: 'monthly', day: 10 },
      { key: 'mobile', merchant: 'mobile', cents: [1_800, 1_800], schedule: 'monthly', day: 15 },
      { key: 'gym', merchant: 'gym', cents: [2_999, 2_999], schedule: 'monthly', day: 19 },
      {
        key: 'music',
        merchant: 'music',
        cents: [1_199, 1_199],
        schedule: 'monthly',
        day: 26,
        unconfirmed: true,
      },
    ],
    habits: [
      { merchants: ['cityTransit'], perWeek: 7, cents: [175, 560], hour: 8 },
      { merchants: ['dripDrop', 'crumbs'], perWeek: 3.5, cents: [310, 590], hour: 9 },
      { merchants: ['basketful', 'greenBarrow'], perWeek: 2.2, cents: [1_100, 5_200], hour: 19 },
      { merchants: ['noodleTheory', 'crumbs'], perWeek: 2, cents: [650, 1_450], hour: 13 },
      { merchants: ['velvetOtter', 'lumen'], perWeek: 1.6, cents: [900, 4_600], hour: 21, weekend: true },
      { merchants: ['threadbare', 'everythingBazaar'], perWeek: 0.8, cents: [1_400, 7_900], hour: 15 },
      { merchants: ['paperPlane'], perWeek: 0.08, cents: [8_900, 31_000], hour: 20 },
      { merchants: ['piggyPot'], perWeek: 0.8, cents: [1_000, 2_500], hour: 7 },
    ],
    saves: { into: 'savings', keepCents: 35_000 },
  },

  builder: {
    banks: [
      { key: 'saguaro', name: 'Saguaro Community Bank', code: 'ins_907', color: '#b5651d', status: 'active' },
    ],
    accounts: [
      { key: 'checking', bank: 'saguaro', name: 'Simple Checking', nature: 'checking', openingCents: 94_310 },
    ],
    pay: [{ key: 'pay', merchant: 'warehouse', cents: [134_500, 134_500], schedule: 'fortnightly' }],
    bills: [
      { key: 'rent', merchant: 'homeRent', cents: [98_500, 98_500], schedule: 'monthly', day: 3 },
      { key: 'energy', merchant: 'energy', cents: [6_100, 12_400], schedule: 'monthly', day: 11 },
      { key: 'mobile', merchant: 'mobile', cents: [3_800, 3_800], schedule: 'monthly', day: 16 },
      { key: 'streaming', merchant: 'streaming', cents: [1_599, 1_599], schedule: 'monthly', day: 23 },
    ],
    habits: [
      { merchants: ['dripDrop', 'cityTransit'], perWeek: 7, cents: [175, 520], hour: 8 },
      { merchants: ['basketful', 'cornerAndCo'], perWeek: 2.2, cents: [1_900, 8_400], hour: 17 },
      {
        merchants: ['tacoParade', 'slicePlease'],
        perWeek: 1.2,
        cents: [1_400, 3_900],
        hour: 19,
        weekend: true,
      },
      { merchants: ['threadbare', 'everythingBazaar'], perWeek: 0.7, cents: [1_500, 9_500], hour: 15 },
      { merchants: ['fillAndGo'], perWeek: 0.9, cents: [2_800, 5_200], hour: 18 },
    ],
    limitCents: 190_000,
  },

  juggler: {
    banks: [
      { key: 'gulf', name: 'Gulfside Bank', code: 'ins_905', color: '#0077b6', status: 'active' },
      { key: 'zephyr', name: 'Zephyr Card', code: 'ins_906', color: '#444444', status: 'needs_reconnect' },
    ],
    accounts: [
      { key: 'checking', bank: 'gulf', name: 'Simple Checking', nature: 'checking', openingCents: 98_730 },
      { key: 'card', bank: 'zephyr', name: 'Zephyr Rewards', nature: 'credit card', openingCents: -118_000 },
    ],
    pay: [
      { key: 'pay', merchant: 'warehouse', cents: [50_500, 54_800], schedule: 'weekly', unconfirmed: true },
      {
        key: 'gig',
        merchant: 'parcelPals',
        cents: [4_000, 16_500],
        schedule: 'fortnightly',
        unconfirmed: true,
      },
    ],
    bills: [
      { key: 'rent', merchant: 'homeRent', cents: [115_000, 115_000], schedule: 'monthly', day: 3 },
      { key: 'energy', merchant: 'energy', cents: [8_100, 17_400], schedule: 'monthly', day: 8 },
      { key: 'loan', merchant: 'studentLoan', cents: [16_200, 16_200], schedule: 'monthly', day: 13 },
      { key: 'mobile', merchant: 'mobile', cents: [6_400, 6_400], schedule: 'monthly', day: 16 },
      { key: 'insurance', merchant: 'insurance', cents: [11_800, 11_800], schedule: 'monthly', day: 20 },
      {
        key: 'streaming',
        merchant: 'streaming',
        cents: [1_599, 1_599],
        schedule: 'monthly',
        day: 25,
        unconfirmed: true,
      },
      {
        key: 'storage',
        merchant: 'storage',
        cents: [1_900, 1_900],
        schedule: 'four_weekly',
        unconfirmed: true,
      },
    ],
    habits: [
      { merchants: ['dripDrop'], perWeek: 7, cents: [225, 350], hour: 6 },
      { merchants: ['fillAndGo'], perWeek: 1.2, cents: [2_800, 4_900], hour: 17 },
      { merchants: ['basketful', 'cornerAndCo'], perWeek: 2.2, cents: [2_200, 7_600], hour: 18 },
      {
        merchants: ['tacoParade', 'slicePlease'],
        perWeek: 1.4,
        cents: [1_100, 3_100],
        hour: 19,
        weekend: true,
      },
      {
        merchants: ['everythingBazaar', 'threadbare'],
        perWeek: 0.9,
        cents: [1_200, 6_900],
        hour: 14,
        account: 'card',
      },
      { merchants: ['pixelPalace'], perWeek: 0.4, cents: [999, 2_999], hour: 20, account: 'card' },
    ],
    creditCard: { account: 'card', day: 22 },
    overdraftFeeCents: 3_000,
  },
};
