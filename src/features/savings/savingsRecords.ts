/*
 * Translates between the backend's savings data and the app's records for stashtips, goals, goal
 * templates, pending collections and cover photos. The exported transforms unpack an answer and
 * convert its entries one by one, which is where texts become numbers, names change case and gaps
 * get their fallback. Only stashtips also go the other way, through `buildAutoSaveRulePayload`.
 * Both directions share `categoryWords`, so a kind is read and written with the same word.
 */
import {
  type Document,
  deserializeJsonList,
  deserializeJsonObject,
  hyphenatedObjectPropsToCamelCase,
  readEach,
  UnfitAnswer,
} from '@/api/records';
import {
  type Merchant,
  type RawTransaction,
  type Transaction,
  transformRawTransaction,
} from '@/features/transactions/transactionRecords';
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
   * Active unless the backend says 'paused': a missing or unknown state counts as active too.
   */
  state: AutoSaveState;
} & (
  | { category: typeof AutoSaveCategory.AUTO | typeof AutoSaveCategory.ROUND_UP }
  | {
      /**
       * `category` tells the variants apart: check it before reading `amount` or `merchant`, which
       * the other kinds don't all have.
       */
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
   * Passed on as it came, so it may be text, a number or null. A goal's own amount, by contrast,
   * is parsed.
   */
  amount?: string | number | null;
  endAt?: string | null;
  imageUrl: string;
};

export type SavingsGoalRecord = {
  id: string;
  name: string;
  /**
   * Undefined when the goal has no target. A target of "0" stays 0, because a non-empty text
   * counts as present.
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
  date: string;
  transactions?: { transaction: Transaction }[];
};

/** A photo to choose from, for the cover of a goal. */
export type GoalImageRecord = {
  id: string;
  width: number;
  height: number;
  color: string;
  description: string;
  imageUrl: string;
  thumbnailUrl: string;
  userName: string;
  userLink: string;
};

/**
 * The backend's word for each kind. `satisfies` makes a new category without a word a compile
 * error.
 */
const categoryWords = {
  [AutoSaveCategory.AUTO]: 'auto',
  [AutoSaveCategory.ROUND_UP]: 'roundup',
  [AutoSaveCategory.MERCHANT_SAVE]: 'merchant_save',
  [AutoSaveCategory.SET_AND_FORGET]: 'fixed_amount',
} satisfies Record<AutoSaveCategory, string>;

/**
 * Looks the table up backwards: 'roundup' gives ROUND_UP, while a missing or unknown word gives
 * AUTO.
 */
const toCategory = (word?: string) =>
  Object.values(AutoSaveCategory).find(category => categoryWords[category] === word) ?? AutoSaveCategory.AUTO;

type RawAutoSaveRule = {
  id: string;
  category?: string;
  dayOfWeek: number;
  adjustmentFactor: number;
  state?: string;
  amount: string;
  amountFormatted: string;
  merchant?: Merchant | null;
};

/** Answers to an update know nothing of the merchant: then it is the one that was sent. */
const transformRawAutoSaveRule =
  (sent?: FinedMerchant) =>
  (raw: RawAutoSaveRule): AutoSaveRuleRecord => {
    // The fields that every kind has. The variants below add their own to it.
    const common = {
      id: raw.id,
      dayOfWeek: raw.dayOfWeek,
      adjustmentFactor: raw.adjustmentFactor,
      state: raw.state === 'paused' ? AutoSaveState.PAUSED : AutoSaveState.ACTIVE,
    };
    const category = toCategory(raw.category);
    // Parsed for every kind but used for two only, so the NaN that a missing amount gives never
    // reaches an automatic or round-up rule.
    const amount = Number.parseFloat(raw.amount);
    if (category === AutoSaveCategory.MERCHANT_SAVE) {
      // The answer's merchant comes first, then the one that was sent, then an empty object. So
      // `merchant` is always there, though its fields may be undefined, and no more than these
      // three fields are kept.
      const { id, name, icon } = raw.merchant ?? sent ?? {};
      const { amountFormatted } = raw;
      return { ...common, category, amount, amountFormatted, merchant: { id, name, icon } };
    }
    return category === AutoSaveCategory.SET_AND_FORGET
      ? { ...common, category, amount }
      : { ...common, category };
  };

/**
 * A list has no sent rule to fall back on, so a merchant rule that comes without its merchant gets
 * one with undefined fields.
 */
export const transformRawAutoSaveRules = (document: Document) =>
  readEach(deserializeJsonList<RawAutoSaveRule>(document, true), transformRawAutoSaveRule());

/**
 * Takes the rule that was sent first and returns the transform for the answer. Only a merchant
 * rule has a merchant to lend.
 */
export const transformSingleRawAutoSaveRule = (sent: AutoSaveRuleRecord) => (document: Document) =>
  transformRawAutoSaveRule(sent.category === AutoSaveCategory.MERCHANT_SAVE ? sent.merchant : undefined)(
    deserializeJsonObject(document, true),
  );

/** What a write says of a stashtip. Its day and its state are the backend's affair. */
export function buildAutoSaveRulePayload(rule: AutoSaveRuleRecord) {
  const category = categoryWords[rule.category];
  switch (rule.category) {
    case AutoSaveCategory.AUTO:
      return { category, adjustment_factor: rule.adjustmentFactor };
    case AutoSaveCategory.MERCHANT_SAVE:
      return { category, amount: rule.amount, merchant_id: rule.merchant.id };
    case AutoSaveCategory.SET_AND_FORGET:
      return { category, amount: rule.amount };
    // Round-ups end up here, as they have nothing to set but their category.
    default:
      return { category };
  }
}

/**
 * Copied field by field, so whatever else the answer holds stays out of the record.
 */
const transformRawGoalTemplate = (raw: SavingsGoalTemplateRecord): SavingsGoalTemplateRecord => ({
  id: raw.id,
  name: raw.name,
  description: raw.description,
  category: raw.category,
  humanCategory: raw.humanCategory,
  amount: raw.amount,
  endAt: raw.endAt,
  imageUrl: raw.imageUrl,
});

export const transformRawGoalTemplates = (document: Document) =>
  readEach(deserializeJsonList<SavingsGoalTemplateRecord>(document, true), transformRawGoalTemplate);

type RawGoal = {
  id: string;
  name: string;
  amount?: string | null;
  endAt?: string | null;
  imageUrl: string;
  goalTemplate?: SavingsGoalTemplateRecord | null;
};

/**
 * "250.00" becomes 250, while null or an empty text becomes undefined. An end date that formats to
 * an empty text is dropped as well, so `endAt` is either a real text or absent.
 */
const transformRawGoal = (raw: RawGoal): SavingsGoalRecord => ({
  id: raw.id,
  name: raw.name,
  amount: raw.amount ? Number.parseFloat(raw.amount) : undefined,
  endAt: raw.endAt ? formatISODate(raw.endAt) || undefined : undefined,
  imageUrl: raw.imageUrl,
  goalTemplate: raw.goalTemplate ? transformRawGoalTemplate(raw.goalTemplate) : undefined,
});

export const transformRawGoals = (document: Document) =>
  readEach(deserializeJsonList<RawGoal>(document, true), transformRawGoal);

export const transformSingleRawGoal = (document: Document) =>
  transformRawGoal(deserializeJsonObject(document, true));

/**
 * `category` is left out because the answer doesn't hold it as a field: it comes from the key that
 * the entry stands under.
 */
type RawPendingAutoSave = Omit<PendingAutoSaveRecord, 'category' | 'transactions'> & {
  transactions?: { transaction: RawTransaction }[] | null;
};

/**
 * The keys as they are after the change to camel case, so 'merchant-save' is found as
 * `merchantSave`. A key that isn't listed counts as AUTO.
 */
const pendingKeys: Record<string, AutoSaveCategory> = {
  roundup: AutoSaveCategory.ROUND_UP,
  merchantSave: AutoSaveCategory.MERCHANT_SAVE,
  fixedAmount: AutoSaveCategory.SET_AND_FORGET,
};

/**
 * The answer is an object with one entry per kind, not a list. Each key and its entry together
 * become one record.
 */
export const transformRawPendingAutoSaves = (answer: object): PendingAutoSaveRecord[] => {
  const byKey: Record<string, RawPendingAutoSave> = hyphenatedObjectPropsToCamelCase(answer);
  return readEach(Object.entries(byKey), ([key, { transactions, ...entry }]): PendingAutoSaveRecord => {
    // The record promises a date, so an entry without one is refused here and not passed on half
    // filled.
    if (!entry.date) throw new UnfitAnswer('A collection without a day');
    return {
      category: pendingKeys[key] ?? AutoSaveCategory.AUTO,
      ...entry,
      transactions: transactions
        ? readEach(transactions, each => ({
            ...each,
            transaction: transformRawTransaction(each.transaction),
          }))
        : undefined,
    };
  });
};

/**
 * This answer keeps its snake case, so the four renamed fields are spelled out here as they
 * arrive.
 */
type RawImage = Pick<GoalImageRecord, 'id' | 'width' | 'height' | 'color' | 'description'> & {
  image_url: string;
  thumbnail_url: string;
  user_name: string;
  user_link: string;
};

export const transformRawImages = (images: RawImage[]) => {
  // The parameter's type holds at compile time only. An answer of another shape, such as an error
  // object, is turned away here before anything is read from it.
  if (!Array.isArray(images)) throw new UnfitAnswer('The answer holds no list');
  return readEach(
    images,
    ({ image_url, thumbnail_url, user_name, user_link, ...image }): GoalImageRecord => ({
      ...image,
      imageUrl: image_url,
      thumbnailUrl: thumbnail_url,
      userName: user_name,
      userLink: user_link,
    }),
  );
};
