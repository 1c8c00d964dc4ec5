import isDeepEqual from 'fast-deep-equal';
import { createSelector, createSelectorCreator, lruMemoize } from 'reselect';
import type { RootState } from '@/state/rootState';
import { groupItems, sortByAbsoluteAmount } from '@/utils/lists';
import { EXCLUDED_CATEGORY_ID, INCOME_CATEGORIES } from '../categoryTables';
import {
  type BreakdownListItem,
  getUniqueMerchants,
  mapGroupToCategoryListItem,
  mapGroupToMerchantListItem,
} from '../transactionGroups';
import {
  filterTransactionData,
  flattenDateSectionedListTransactions,
  generateSectionedTransactions,
  getInitialTransactionObject,
  isEarnedOrSpent,
  newestFirst,
  parseDateSectionedTransactionList,
  sumList,
  type TitledSection,
  type TransactionFilter,
} from '../transactionLists';
import { type PostedTransaction, type Transaction, TransactionType } from '../transactionRecords';

/**
 * For what several screens ask with arguments of their own, one lying over the other: each finds its own last result,
 * and the identical one as long as it is equal.
 */
const createAnsweringSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { equalityCheck: isDeepEqual, resultEqualityCheck: isDeepEqual, maxSize: 8 },
  argsMemoize: lruMemoize,
  devModeChecks: { identityFunctionCheck: 'never', inputStabilityCheck: 'never' },
});

const slice = (state: RootState) => state.transactions;
/** What a selector is asked with, after the state. */
const argument = <Argument>(_: RootState, asked: Argument) => asked;

export const selectRawTransactionsWithExcluded = (state: RootState) => slice(state).data;
export const selectPendingTransactions = (state: RootState) => slice(state).pendingData;
export const selectCategories = (state: RootState) => slice(state).categories;
export const selectTransactionsFilter = (state: RootState) => slice(state).filter;
export const selectTransactionsLoading = (state: RootState) => slice(state).isLoading;
export const selectTransactionsLastUpdated = (state: RootState) => slice(state).lastUpdatedAt;
/** The first of the days that are all here, or on their way from the start of the app on. */
export const selectKnownFrom = (state: RootState) =>
  slice(state).knownFrom ?? getInitialTransactionObject().from;
export const selectKnownAccountIds = (state: RootState) => slice(state).accountIds;
export const selectSelectedAccountId = (state: RootState) => slice(state)?.selectedAccountId;

const none: PostedTransaction[] = [];
export const selectMerchantTransactions = (state: RootState, merchantId?: string) =>
  slice(state).merchants[merchantId ?? ''] ?? none;

const isExcluded = ({ category }: PostedTransaction) => category?.id === EXCLUDED_CATEGORY_ID;

/** All but the excluded ones. Every ordinary list, sum and search starts from here. */
export const selectRawTransactions = createSelector([selectRawTransactionsWithExcluded], transactions =>
  transactions.filter(transaction => !isExcluded(transaction)),
);
export const selectExcludedTransactions = createSelector([selectRawTransactionsWithExcluded], transactions =>
  transactions.filter(isExcluded),
);

const selectById = createSelector(
  [selectRawTransactionsWithExcluded],
  transactions => new Map(transactions.map(transaction => [transaction.id, transaction])),
);
export const selectTransactionWithExcludedById = (state: RootState, id: string) => selectById(state).get(id);
export function selectTransactionById(state: RootState, id: string) {
  const transaction = selectTransactionWithExcludedById(state, id);
  return transaction && !isExcluded(transaction) ? transaction : undefined;
}

const filtered = <T extends Transaction>(selectList: (state: RootState) => T[]) =>
  createAnsweringSelector([selectList, argument<TransactionFilter>], (list, filter): T[] =>
    filterTransactionData(list, filter),
  );

export const selectFilteredTransactions = filtered(selectRawTransactions);
export const selectFilteredPendingTransactions = filtered(selectPendingTransactions);
export const selectFilteredExcludedTransactions = filtered(selectExcludedTransactions);
export const selectFilteredExcludedTransactionsTotal = (state: RootState, filter: TransactionFilter) =>
  sumList(selectFilteredExcludedTransactions(state, filter));

// A transaction that is fetched again moves to the end of what is stored: only the dates tell which are the latest.
const selectNewestFirst = createSelector([selectRawTransactions], newestFirst);
const selectPendingNewestFirst = createSelector([selectPendingTransactions], newestFirst);

export const selectLatestMerchantTransaction = (state: RootState, merchantId: string) =>
  selectNewestFirst(state).find(({ merchant }) => merchant?.id === merchantId);

/** The latest transactions by day, those that are still pending before the others. */
export const selectSectionedTransactionsWithLimit = createAnsweringSelector(
  [
    selectPendingNewestFirst,
    selectNewestFirst,
    argument<TransactionFilter>,
    (_: RootState, _filter: TransactionFilter, limit: number) => Math.abs(limit),
  ],
  (pending, posted, filter, limit): TitledSection[] => {
    const shownPending = filterTransactionData(pending, filter).slice(0, limit);
    const shownPosted = filterTransactionData(posted, filter).slice(0, limit - shownPending.length);
    return [
      ...generateSectionedTransactions<Transaction>(shownPending),
      ...generateSectionedTransactions<Transaction>(shownPosted),
    ];
  },
);
export const selectSectionedTransactions = (state: RootState, filter: TransactionFilter) =>
  selectSectionedTransactionsWithLimit(state, filter, Number.POSITIVE_INFINITY);

/** The rows of the long list: a header for each day, then what happened on it. */
export const selectTransactionsWithDateHeaders = createAnsweringSelector(
  [selectPendingTransactions, selectRawTransactions, selectTransactionsFilter],
  (pending, posted, filter) =>
    flattenDateSectionedListTransactions(
      parseDateSectionedTransactionList(
        newestFirst(filterTransactionData<Transaction>([...pending, ...posted], filter)),
      ),
    ),
);

export const selectMerchants = createSelector([selectRawTransactions], getUniqueMerchants);

export const selectCategory = (state: RootState, { categoryId }: { categoryId?: string }) =>
  selectCategories(state).find(({ id }) => id === categoryId);

/** What a transaction can be sorted into; the excluded category comes last. */
export const selectCategoriesWithTransactionType = createAnsweringSelector(
  [selectCategories, argument<TransactionType>],
  (categories, type) => {
    const isIncome = type === TransactionType.INCOME;
    return [
      ...categories.filter(
        ({ id }) => id !== EXCLUDED_CATEGORY_ID && INCOME_CATEGORIES.includes(id) === isIncome,
      ),
      ...categories.filter(({ id }) => id === EXCLUDED_CATEGORY_ID),
    ];
  },
);

export const SpendingBreakdownType = { CATEGORY: 'CATEGORY', MERCHANT: 'MERCHANT' } as const;
export type SpendingBreakdownType = (typeof SpendingBreakdownType)[keyof typeof SpendingBreakdownType];

function mapGroupedTransactions(
  groups: Record<string, PostedTransaction[]>,
  type: SpendingBreakdownType,
): BreakdownListItem[] {
  const toItem =
    type === SpendingBreakdownType.CATEGORY ? mapGroupToCategoryListItem : mapGroupToMerchantListItem;
  return Object.values(groups).map(group => toItem(group as [PostedTransaction, ...PostedTransaction[]]));
}

/** What went where, the most first. */
export const selectSpendingBreakdown = createAnsweringSelector(
  [
    selectFilteredTransactions,
    (_: RootState, _filter: TransactionFilter, type: SpendingBreakdownType) => type,
  ],
  (transactions, type) => {
    const isByCategory = type === SpendingBreakdownType.CATEGORY;
    const groups = groupItems(
      transactions.filter(isEarnedOrSpent),
      ({ category, merchant }) => (isByCategory ? category : merchant)?.id,
    );
    return sortByAbsoluteAmount(mapGroupedTransactions(groups, type));
  },
);

/** The three categories with the most spending. */
export const selectSpendingOverviewTransactionData = createAnsweringSelector(
  [
    (state: RootState, filter: TransactionFilter) =>
      selectSpendingBreakdown(state, filter, SpendingBreakdownType.CATEGORY),
  ],
  breakdown => breakdown.slice(0, 3),
);
