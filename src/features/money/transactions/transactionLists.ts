import { endOfMonth, startOfMonth, subMonths } from 'date-fns';
import { getCurrentDate } from '@/utils/clock';
import {
  type DateArgument,
  formatDate,
  formatISODate,
  groupItemsByDate,
  readDate,
  TITLE_FORMAT,
  TRANSACTION_DATE_FORMAT,
} from '@/utils/dates';
import { EXCLUDED_CATEGORY_ID } from './categoryTables';
import { isOnlyMoved, isRefundTransaction } from './transactionCodes';
import type { InternalCategory, Merchant, Transaction, TransactionType } from './transactionRecords';

// Choosing

export type TransactionFilter = {
  /** Whole days, both included. They count only together. */
  from?: DateArgument;
  to?: DateArgument;
  /** Leaves what was earned or spent. */
  hideExcluded?: boolean;
  transactionType?: TransactionType;
  categoryId?: string;
  categoryIds?: readonly string[];
  merchantId?: string;
  accountId?: string;
};

const noExcludedTransactions = ({ category, internalCategory }: Transaction) =>
  Boolean(category && category.id !== EXCLUDED_CATEGORY_ID) && !isOnlyMoved(internalCategory);

/** Days written "YYYY-MM-DD" are in order as texts: thousands are compared without reading one as a date. */
export function filterTransactionData<T extends Transaction>(
  transactions: readonly T[],
  filter: TransactionFilter,
): T[] {
  const { hideExcluded, transactionType, categoryId, categoryIds, merchantId, accountId } = filter;
  const [first = '', last = ''] =
    filter.from && filter.to ? [formatISODate(filter.from), formatISODate(filter.to)].sort() : [];

  return transactions.filter(
    transaction =>
      (!last || (transaction.date >= first && transaction.date <= last)) &&
      (!hideExcluded || noExcludedTransactions(transaction)) &&
      (!transactionType || transaction.type === transactionType) &&
      (!categoryId || transaction.category?.id === categoryId) &&
      (!categoryIds || categoryIds.includes(transaction.category?.id ?? '')) &&
      (!merchantId || transaction.merchant?.id === merchantId) &&
      (!accountId || transaction.accountId === accountId),
  );
}

/** A sorted copy; those of one day keep their order. */
export const newestFirst = <T extends { date: string }>(list: readonly T[]): T[] =>
  [...list].sort((a, b) => (a.date === b.date ? 0 : a.date < b.date ? 1 : -1));

/** The last twelve months. */
export const buildTransactionFilter = <Overrides extends TransactionFilter>(overrides?: Overrides) => {
  const to = new Date();
  return { from: subMonths(to, 12), to, ...overrides };
};

const aMerchant: Merchant = { id: 'merchant-1', icon: '', name: 'A Merchant', isArtificial: false };

/** Stands in where a rule needs a merchant and none is chosen. */
export const buildMerchant = <Overrides extends Partial<Merchant>>(overrides?: Overrides) => ({
  ...aMerchant,
  ...overrides,
});

// Sums

type WithAmount = {
  amount?: string | number | null;
  declineCode?: string | null;
  internalCategory?: InternalCategory | null;
  pending?: boolean;
};

/**
 * What was declined, or only moved to the card, stands in lists without being earned or spent. As long as it is pending,
 * the bank's half of a transfer is like any other payment, and the card's half makes up for it.
 */
export const isEarnedOrSpent = ({ declineCode, internalCategory, pending }: WithAmount) =>
  (!declineCode || isRefundTransaction(declineCode)) && (pending || !isOnlyMoved(internalCategory));

/** As many as the sum beside it is made of. */
export const countPayments = (items: readonly WithAmount[]) => items.filter(isEarnedOrSpent).length;

/** Without the dust that binary fractions leave: what adds up to nothing is 0, and has no sign. */
export function sumList(items: readonly WithAmount[]): number {
  const sum = items
    .filter(isEarnedOrSpent)
    .reduce((total, { amount }) => total + (Number.parseFloat(String(amount)) || 0), 0);
  return Number(sum.toFixed(4)) || 0;
}

export const getTotal = (items: readonly WithAmount[]) => Math.abs(sumList(items));

export const percentageDisplay = (percentage: number) => `${Math.round(percentage)}%`;

// Days

export type DateSection<T> = {
  id: string;
  sectionIdx: number;
  date: string;
  title: string;
  total: number;
  data: T[];
};

/** By day, in the order in which the days first occur. Within a day the order is turned round. */
export function parseDateSectionedTransactionList<T extends WithAmount>(
  items: readonly T[],
  titleFormat = TITLE_FORMAT,
  dateKey = 'date' as keyof T,
): DateSection<T>[] {
  return Object.entries(groupItemsByDate(items, dateKey)).map(([date, group], sectionIdx) => ({
    id: date,
    sectionIdx,
    date,
    title: formatDate(date, titleFormat),
    total: sumList(group),
    data: group.reverse(),
  }));
}

export const RowTypes = { HEADER: 'header', ITEM: 'item' } as const;

type SectionRow<T> =
  | { id: string; rowType: 'header'; payload: { date: string; total: number; title: string } }
  | { id: string; rowType: 'item'; payload: T };

export const flattenDateSectionedListTransactions = <T extends { id: string }>(
  sections: readonly DateSection<T>[],
): SectionRow<T>[] =>
  sections.flatMap(({ date, total, title, data }) => [
    { id: `${date}header`, rowType: RowTypes.HEADER, payload: { date, total, title } },
    ...data.map(payload => ({ id: payload.id, rowType: RowTypes.ITEM, payload })),
  ]);

export const getHeaderIndices = (rows: readonly Pick<SectionRow<unknown>, 'rowType'>[]) =>
  rows.flatMap(({ rowType }, index) => (rowType === RowTypes.HEADER ? [index] : []));

export type TitledSection<T = Transaction> = { title: string; data: T[] };

/** By day, with the items in the order in which they come. */
export function generateSectionedTransactions<T extends { date: string }>(
  transactions: readonly T[],
): TitledSection<T>[] {
  const sections = new Map<string, T[]>();
  for (const [date, data] of Object.entries(groupItemsByDate(transactions))) {
    const title = formatDate(date, TRANSACTION_DATE_FORMAT);
    sections.set(title, [...(sections.get(title) ?? []), ...data]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}

/** "Jan 1st - Jan 31st" */
export const getDateLabel = (filter?: TransactionFilter) =>
  filter?.from && filter.to ? `${formatDate(filter.from)} - ${formatDate(filter.to)}` : undefined;

// What is asked of the backend

export const getTransactionsFilterObject = ({ from, to }: { from: DateArgument; to: DateArgument }) => ({
  from: formatISODate(from),
  to: formatISODate(to),
});

export const getMonthlyTransactionsFilterObject = ({ from }: { from: DateArgument }) =>
  getTransactionsFilterObject({ from, to: endOfMonth(readDate(from)) });

/** This month and the two before it. */
export const getInitialTransactionObject = (now = getCurrentDate()) =>
  getTransactionsFilterObject({ from: startOfMonth(subMonths(now, 2)), to: endOfMonth(now) });

/** The last months, for a picker, the current one at the end. */
export const generateMonthSwipeItems = (count: number, now = getCurrentDate()) =>
  Array.from({ length: count }, (_, index) => {
    const month = subMonths(now, count - 1 - index);
    return { label: formatDate(month, 'MMMM'), from: startOfMonth(month), to: endOfMonth(month) };
  });
