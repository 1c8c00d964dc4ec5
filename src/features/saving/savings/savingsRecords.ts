/*
 * Describes stashtips, goals, templates, pending collections and photos, and turns the backend's
 * answers into these records. The transformers go through an answer field by field and put a
 * default where something is missing, so that the rest of the app need not check again; fields
 * marked as optional may stay undefined. One function for a single item serves both lists and
 * single answers. In the other direction, buildAutoSaveRulePayload writes a stashtip with the
 * backend's words, using the same table by which categories are read.
 */
import { dateOf, decimalOf, listOf, needed, numberOf, recordOf, textOf } from '@/api/fields';
import { type Document, deserializeJsonObject, type Raw, readEach, readList, toRecord } from '@/api/records';
import {
  type Merchant,
  type Transaction,
  transformRawTransaction,
} from '@/features/money/transactions/transactionRecords';
import { formatISODate } from '@/utils/dates';
import { AutoSaveCategory, AutoSaveState } from './savingsEnums';

/** Nothing of it is known as long as nobody has chosen one. */
export type FinedMerchant = Partial<Pick<Merchant, 'id' | 'name' | 'icon'>>;

/** A stashtip: a rule that puts money aside by itself. */
export type AutoSaveRuleRecord = {
  id: string;
  /** 3 is Thursday. */
  dayOfWeek: number;
  /** How boldly a smart save helps itself. */
  adjustmentFactor: number;
  /**
   * Which further fields there are depends on the category, so it has to be tested before an
   * amount or a merchant is read.
   */
  state: AutoSaveState;
} & (
  | { category: typeof AutoSaveCategory.AUTO | typeof AutoSaveCategory.ROUND_UP }
  | {
      category: typeof AutoSaveCategory.MERCHANT_SAVE;
      /** For each spend at the merchant. */
      amount: number;
      amountFormatted: string;
      merchant: FinedMerchant;
    }
  | { category: typeof AutoSaveCategory.SET_AND_FORGET; amount: number }
);

export type SavingsGoalTemplateRecord = {
  id: string;
  name: string;
  description: string;
  category: string;
  /** The heading under which it is offered. */
  humanCategory: string;
  /**
   * A decimal number in a string, unlike the amount of a goal.
   */
  amount?: string;
  /**
   * Not yet in the form "YYYY-MM-DD": createGoal formats it before it is sent.
   */
  endAt?: string;
  imageUrl: string;
};

export type SavingsGoalRecord = {
  id: string;
  name: string;
  /**
   * Stays undefined when there is none; no 0 takes its place.
   */
  amount?: number;
  /** "YYYY-MM-DD" */
  endAt?: string;
  goalTemplate?: SavingsGoalTemplateRecord;
  imageUrl: string;
};

/** What one kind of stashtip is going to collect next. */
export type PendingAutoSaveRecord = {
  category: AutoSaveCategory;
  /** A decimal number. */
  total: string;
  /**
   * selectDaysTilSave counts from this, so an entry without it is of no use.
   */
  date: string;
  transactions?: { transaction: Transaction }[];
};

/** A photo to choose from, for the cover of a goal. */
export type GoalImageRecord = {
  id: string;
  width: number;
  height: number;
  color?: string;
  description: string;
  imageUrl: string;
  thumbnailUrl: string;
  userName: string;
  userLink: string;
};

/**
 * Read in both directions. Through satisfies, a new category does not compile until it has a word
 * here.
 */
const categoryWords = {
  [AutoSaveCategory.AUTO]: 'auto',
  [AutoSaveCategory.ROUND_UP]: 'roundup',
  [AutoSaveCategory.MERCHANT_SAVE]: 'merchant_save',
  [AutoSaveCategory.SET_AND_FORGET]: 'fixed_amount',
} satisfies Record<AutoSaveCategory, string>;

/**
 * Searches the table backwards. A word that is not in it gives AUTO, so the stashtip is kept.
 */
const toCategory = (word: unknown) =>
  Object.values(AutoSaveCategory).find(category => categoryWords[category] === word) ?? AutoSaveCategory.AUTO;

/** Answers to an update know nothing of the merchant: then it is the one that was sent. */
const transformRawAutoSaveRule =
  (sent?: FinedMerchant) =>
  (raw: Raw): AutoSaveRuleRecord => {
    // Only the exact word "paused" makes a stashtip paused; a missing or different state counts as
    // active.
    const common = {
      id: textOf(raw.id) ?? '',
      dayOfWeek: numberOf(raw.dayOfWeek) ?? 3,
      adjustmentFactor: numberOf(raw.adjustmentFactor) ?? 1,
      state: raw.state === 'paused' ? AutoSaveState.PAUSED : AutoSaveState.ACTIVE,
    };
    const category = toCategory(raw.category);
    const amount = numberOf(raw.amount) ?? 0;
    if (category === AutoSaveCategory.MERCHANT_SAVE) {
      // A merchant in the answer is taken whole, even where its name or icon is missing: it is not
      // mixed with the one that was sent.
      const known = recordOf(raw.merchant);
      const merchant = known
        ? { id: textOf(known.id), name: textOf(known.name), icon: textOf(known.icon) }
        : { id: sent?.id, name: sent?.name, icon: sent?.icon };
      return { ...common, category, amount, amountFormatted: textOf(raw.amountFormatted) ?? '', merchant };
    }
    return category === AutoSaveCategory.SET_AND_FORGET
      ? { ...common, category, amount }
      : { ...common, category };
  };

export const transformRawAutoSaveRules = (document: Document) =>
  readList(document, transformRawAutoSaveRule());

/**
 * Only a stashtip of the merchant kind has a merchant to pass on, and the test for the category is
 * what lets the compiler read it.
 */
export const transformSingleRawAutoSaveRule = (sent: AutoSaveRuleRecord) => (document: Document) =>
  transformRawAutoSaveRule(sent.category === AutoSaveCategory.MERCHANT_SAVE ? sent.merchant : undefined)(
    deserializeJsonObject(document),
  );

/** What a write says of a stashtip. Its day and its state are the backend's affair. */
export function buildAutoSaveRulePayload(rule: AutoSaveRuleRecord) {
  const category = categoryWords[rule.category];
  switch (rule.category) {
    case AutoSaveCategory.AUTO:
      return { category, adjustment_factor: rule.adjustmentFactor };
    case AutoSaveCategory.MERCHANT_SAVE:
      // The id is undefined as long as no merchant has been chosen.
      return { category, amount: rule.amount, merchant_id: rule.merchant.id };
    case AutoSaveCategory.SET_AND_FORGET:
      return { category, amount: rule.amount };
    // Round-ups end up here: they have no setting of their own to send.
    default:
      return { category };
  }
}

const transformRawGoalTemplate = (raw: Raw): SavingsGoalTemplateRecord => ({
  id: textOf(raw.id) ?? '',
  name: textOf(raw.name) ?? '',
  description: textOf(raw.description) ?? '',
  category: textOf(raw.category) ?? '',
  humanCategory: textOf(raw.humanCategory) ?? '',
  amount: decimalOf(raw.amount),
  endAt: dateOf(raw.endAt),
  imageUrl: textOf(raw.imageUrl) ?? '',
});

export const transformRawGoalTemplates = (document: Document) => readList(document, transformRawGoalTemplate);

function transformRawGoal(raw: Raw): SavingsGoalRecord {
  // May be undefined, which is why it is checked before it is formatted below.
  const endAt = dateOf(raw.endAt);
  const template = recordOf(raw.goalTemplate);
  return {
    id: textOf(raw.id) ?? '',
    name: textOf(raw.name) ?? '',
    amount: numberOf(raw.amount),
    endAt: endAt && formatISODate(endAt),
    imageUrl: textOf(raw.imageUrl) ?? '',
    goalTemplate: template && transformRawGoalTemplate(template),
  };
}

export const transformRawGoals = (document: Document) => readList(document, transformRawGoal);

export const transformSingleRawGoal = (document: Document) =>
  transformRawGoal(deserializeJsonObject(document));

/**
 * In camel case, because toRecord has already changed the backend's keys: fixed_amount arrives
 * here as fixedAmount. AUTO has no entry, as it is the fallback for other keys.
 */
const pendingKeys: Record<string, AutoSaveCategory> = {
  roundup: AutoSaveCategory.ROUND_UP,
  merchantSave: AutoSaveCategory.MERCHANT_SAVE,
  fixedAmount: AutoSaveCategory.SET_AND_FORGET,
};

/**
 * An entry without a readable date is left out by itself, and the others are kept. A missing total
 * is no reason for that and becomes "0".
 */
export const transformRawPendingAutoSaves = (answer: unknown): PendingAutoSaveRecord[] =>
  readEach(Object.entries(toRecord(answer)), ([key, value]): PendingAutoSaveRecord => {
    const entry = recordOf(value);
    return {
      category: pendingKeys[key] ?? AutoSaveCategory.AUTO,
      total: decimalOf(entry?.total) ?? '0',
      date: needed(dateOf(entry?.date), 'day'),
      transactions: listOf(entry?.transactions, ({ transaction }) => ({
        transaction: transformRawTransaction(recordOf(transaction) ?? {}),
      })),
    };
  });

/**
 * The fields are read in snake case, since photos do not pass through toRecord. An answer that is
 * no list is refused as a whole. A missing width or height becomes 1 and not 0, so that a ratio of
 * the two stays finite.
 */
export const transformRawImages = (images: unknown) =>
  needed(
    listOf(
      images,
      (raw): GoalImageRecord => ({
        id: textOf(raw.id) ?? '',
        width: numberOf(raw.width) ?? 1,
        height: numberOf(raw.height) ?? 1,
        color: textOf(raw.color),
        description: textOf(raw.description) ?? '',
        imageUrl: textOf(raw.image_url) ?? '',
        thumbnailUrl: textOf(raw.thumbnail_url) ?? '',
        userName: textOf(raw.user_name) ?? '',
        userLink: textOf(raw.user_link) ?? '',
      }),
    ),
    'photos',
  );
