/*
 * Turns the backend's answers about incomes, income candidates and billing cycles into the records
 * that the app works with. Keys of candidates, their meta and the selected billing cycle are put
 * into camel case first, while incomes and predicted cycles are read as they come. Unusable input
 * is met in two ways: a candidate without an id becomes undefined, but a missing meta or a billing
 * cycle without a date or description throws.
 */
import { hyphenatedObjectPropsToCamelCase, UnfitAnswer } from '@/api/records';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate, readDate } from '@/utils/dates';
import type { IncomeFlow } from './incomeEnums';

/** Pay that comes back, as the user has confirmed it. Days are written "YYYY-MM-DD". */
export type Income = {
  id: string;
  description: string;
  amount: number | string;
  nextPaymentExpected: string;
  icon?: string;
  schedule: string;
  transactions?: { id: string }[];
  merchant?: { id: string; name?: string };
  /** The one that the budget follows. */
  main: boolean;
  mostRecentTransactionDate?: string;
};

export type RawIncome = Omit<Income, 'schedule' | 'merchant'> & {
  frequency: string;
  merchant?: Income['merchant'] | null;
};

/**
 * The backend's `frequency` becomes `schedule`. A merchant of null leaves no `merchant` key at
 * all, which is how the null allowed in `RawIncome` is kept out of `Income`.
 */
export const transformRawIncome = (raw: RawIncome): Income => ({
  id: raw.id,
  description: raw.description,
  amount: raw.amount,
  nextPaymentExpected: raw.nextPaymentExpected,
  icon: raw.icon,
  schedule: raw.frequency,
  transactions: raw.transactions,
  ...(raw.merchant && { merchant: raw.merchant }),
  main: raw.main,
  mostRecentTransactionDate: raw.mostRecentTransactionDate,
});

/** Pay that the backend has found among the transactions. */
export type IncomeCandidate = {
  id: string;
  type: string;
  description: string;
  amountRange?: unknown;
  amountMin: number;
  /** The amount that an income is created with. */
  amountMax: number;
  frequency?: string | null;
  nextTransactionDate: string;
  scheduleClassification?: { nextTransactionDate?: string | null } | null;
  icon?: string | null;
  merchantIconUrl?: string | null;
  transactionIds?: string[];
  mostRecentTransactionDate?: string;
};

export type IncomeCandidateMeta = {
  flow: IncomeFlow;
  /** In a test of what follows once the income is confirmed. */
  singleIncomeV2?: boolean | null;
};

/** Where no candidate was found, there is only the `meta`. */
export type MainIncomeCandidate = Partial<IncomeCandidate> & { meta: IncomeCandidateMeta };

export type RawResource = { id?: string; type: string; attributes?: object };

/**
 * The amounts are still text here and the transactions still whole; `transformRawIncomeCandidate`
 * parses the former and reduces the latter to their ids and the latest day.
 */
type RawCandidate = {
  id?: string;
  type: string;
  attributes: Omit<IncomeCandidate, 'id' | 'type' | 'amountMin' | 'amountMax' | 'transactionIds'> & {
    amountMin: string;
    amountMax: string;
    transactions?: { id: string; correctedMadeOn: string }[] | null;
  };
};

/**
 * A null or missing list gives undefined, so it stays distinct from an empty list, which gives an
 * empty one.
 */
export const getTransactionIds = (transactions?: readonly { id: string }[] | null) =>
  transactions?.map(({ id }) => id);

/**
 * Sorts a copy, because `sort` works in place and the list is read-only. The days are compared as
 * dates, earliest first, so the last one is the latest; an empty list gives undefined.
 */
const latestOf = (days: readonly string[]) =>
  [...days].sort((a, b) => Number(readDate(a)) - Number(readDate(b))).at(-1);

/**
 * A missing resource, or one without an id, counts as no candidate and gives undefined. The
 * amounts are parsed from text, "1250.50" to 1250.5, and text that doesn't start with a number
 * gives NaN. The next transaction date comes from the schedule classification; where that is
 * missing, null or empty, today's date takes its place, so the field is always filled.
 */
export function transformRawIncomeCandidate(resource?: RawResource | null): IncomeCandidate | undefined {
  const raw: RawCandidate | undefined = hyphenatedObjectPropsToCamelCase(resource ?? undefined);
  if (!raw?.id) return undefined;
  const { attributes, type, id } = raw;
  // The empty list is only for finding the latest day, which is then undefined. `transactionIds`
  // is made from the attribute itself and so stays undefined when there are no transactions to
  // read.
  const transactions = attributes.transactions ?? [];
  return {
    id,
    type,
    description: attributes.description,
    amountRange: attributes.amountRange,
    amountMin: Number.parseFloat(attributes.amountMin),
    amountMax: Number.parseFloat(attributes.amountMax),
    frequency: attributes.frequency,
    nextTransactionDate:
      attributes.scheduleClassification?.nextTransactionDate || formatISODate(getCurrentDate()),
    scheduleClassification: attributes.scheduleClassification,
    icon: attributes.icon,
    merchantIconUrl: attributes.merchantIconUrl,
    transactionIds: getTransactionIds(attributes.transactions),
    mostRecentTransactionDate: latestOf(transactions.map(({ correctedMadeOn }) => correctedMadeOn)),
  };
}

/**
 * Unlike a missing candidate, a missing meta is an error, since `MainIncomeCandidate` requires the
 * meta even where nothing was found. Other fields of the meta are dropped.
 */
export function transformRawMetaIncomeCandidate(meta?: object): IncomeCandidateMeta {
  if (!meta) throw new Error('The income candidate comes without its flow');
  const { flow, singleIncomeV2 }: IncomeCandidateMeta = hyphenatedObjectPropsToCamelCase(meta);
  return { flow, singleIncomeV2 };
}

/** The day on which the paid tier is charged, again and again. */
export type BillingCycle = {
  id: string;
  date: string;
  weekday?: unknown;
  position?: unknown;
  recurrence?: unknown;
  /** In words. */
  description: string;
};

export type BillingCyclePredictions = {
  /** The suggested one first. */
  predictedBillingCycles: BillingCycle[];
  availableDates: string[];
};

/**
 * The attributes need no change of case, as the five names read here are single words without a
 * hyphen. A date or description that is missing or empty throws.
 */
export const transformRawBillingCycle = ({ id, attributes }: RawResource): BillingCycle => {
  const { date, weekday, position, recurrence, description } = attributes as BillingCycle;
  // Nobody can agree to what isn't said.
  if (!date || !description) throw new UnfitAnswer(`The billing cycle ${id} has no day or no words`);
  return { id: id!, date, weekday, position, recurrence, description };
};

export type SelectedBillingCycle = { id: string; [attribute: string]: unknown };

/**
 * Keeps whatever attributes the backend sends, in camel case. They are spread after the id, so an
 * attribute called `id` would replace the resource's own.
 */
export function transformRawSelectedBillingCycle(resource: RawResource): SelectedBillingCycle {
  const { id, attributes } = hyphenatedObjectPropsToCamelCase(resource);
  return { id, ...attributes };
}

export type Last30DaysIncome = {
  /** Whether any income reached the user's accounts. */
  incomeDetected: boolean;
  last30DaysFormatted: string | null;
  incomeByAccounts: unknown[] | null;
};
