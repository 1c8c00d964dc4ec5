import { dateOf, flagOf, listOf, needed, numberOf, recordOf, textOf } from '@/api/fields';
import { type Raw, toRecord, UnfitAnswer } from '@/api/records';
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

const toIds = (transactions: unknown) => listOf(transactions, ({ id }) => ({ id: textOf(id) ?? '' }));

export const transformRawIncome = (raw: Raw): Income => {
  const merchant = recordOf(raw.merchant);
  return {
    id: textOf(raw.id) ?? '',
    description: textOf(raw.description) ?? '',
    amount: numberOf(raw.amount) ?? 0,
    nextPaymentExpected: dateOf(raw.nextPaymentExpected) ?? '',
    icon: textOf(raw.icon),
    schedule: textOf(raw.frequency) ?? '',
    transactions: toIds(raw.transactions),
    ...(merchant && { merchant: { id: textOf(merchant.id) ?? '', name: textOf(merchant.name) } }),
    main: flagOf(raw.main) ?? false,
    mostRecentTransactionDate: dateOf(raw.mostRecentTransactionDate),
  };
};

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
  /** Goes back as it came. */
  scheduleClassification?: Raw;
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

export const getTransactionIds = (transactions?: readonly { id: string }[] | null) =>
  transactions?.map(({ id }) => id);

const latestOf = (days: readonly string[]) =>
  [...days].sort((a, b) => Number(readDate(a)) - Number(readDate(b))).at(-1);

/** Takes the resource as it is sent. */
export function transformRawIncomeCandidate(resource: unknown): IncomeCandidate | undefined {
  const { id, type, attributes } = toRecord(resource);
  const raw = recordOf(attributes);
  if (!id || !raw) return undefined;
  const days = listOf(raw.transactions, ({ correctedMadeOn }) => dateOf(correctedMadeOn) ?? '') ?? [];
  const classification = recordOf(raw.scheduleClassification);
  return {
    id: String(id),
    type: textOf(type) ?? '',
    description: textOf(raw.description) ?? '',
    amountRange: raw.amountRange,
    amountMin: numberOf(raw.amountMin) ?? 0,
    amountMax: numberOf(raw.amountMax) ?? 0,
    frequency: textOf(raw.frequency),
    nextTransactionDate: dateOf(classification?.nextTransactionDate) ?? formatISODate(getCurrentDate()),
    scheduleClassification: classification,
    icon: textOf(raw.icon),
    merchantIconUrl: textOf(raw.merchantIconUrl),
    transactionIds: getTransactionIds(toIds(raw.transactions)),
    mostRecentTransactionDate: latestOf(days.filter(Boolean)),
  };
}

export function transformRawMetaIncomeCandidate(meta: unknown): IncomeCandidateMeta {
  const { flow, singleIncomeV2 } = toRecord(meta);
  return { flow: needed(textOf<IncomeFlow>(flow), 'flow'), singleIncomeV2: flagOf(singleIncomeV2) };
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

export const transformRawBillingCycle = (resource: Raw): BillingCycle => {
  const { date, weekday, position, recurrence, description } = recordOf(resource.attributes) ?? {};
  const day = dateOf(date);
  const words = textOf(description);
  // Nobody can agree to what isn't said.
  if (!day || !words) throw new UnfitAnswer(`The billing cycle ${resource.id} has no day or no words`);
  return { id: textOf(resource.id) ?? '', date: day, weekday, position, recurrence, description: words };
};

export type SelectedBillingCycle = { id: string; [attribute: string]: unknown };

export function transformRawSelectedBillingCycle(resource: unknown): SelectedBillingCycle {
  const { id, attributes } = toRecord(resource);
  return { id: textOf(id) ?? '', ...recordOf(attributes) };
}

export type Last30DaysIncome = {
  /** Whether any income reached the user's accounts. */
  incomeDetected: boolean;
  last30DaysFormatted?: string;
  incomeByAccounts?: unknown;
};
export function transformRawLast30DaysIncome(body: unknown): Last30DaysIncome {
  const { incomeDetected, last30DaysFormatted, incomeByAccounts } = toRecord(body);
  return {
    incomeDetected: flagOf(incomeDetected) ?? false,
    last30DaysFormatted: textOf(last30DaysFormatted),
    incomeByAccounts,
  };
}
