import { endOfMonth, startOfMonth } from 'date-fns';
import isDeepEqual from 'fast-deep-equal';
import { createReducer } from '@/state/reducer';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate, readDate } from '@/utils/dates';
import { filterTransactionData, type TransactionFilter } from '../transactionLists';
import type { PendingTransaction, PostedTransaction, TransactionCategory } from '../transactionRecords';
import type { RunningBalanceEntry } from '../transactionsApi';
import * as actions from './actions';

type Period = Required<Pick<TransactionFilter, 'from' | 'to'>>;

export type TransactionsState = {
  /** Of all accounts, excluded and declined ones too, in the order in which they arrived. */
  data: PostedTransaction[];
  pendingData: PendingTransaction[];
  /** What the accounts held together, by day. */
  runningBalance: RunningBalanceEntry[];
  /** Something that the user has changed is on its way to the backend. */
  isLoading: boolean;
  /** All payments to a merchant, by its id, as last fetched. */
  merchants: Record<string, PostedTransaction[]>;
  categories: TransactionCategory[];
  /** The month that lists show. */
  filter: Period;
  runningBalanceFilter: Period;
  /** The day at the top of the long list, and whether that is the list's own top. */
  activeDate?: string;
  isTop: boolean;
  /** The day from which changes are to be asked for. */
  lastUpdatedAt?: string;
  /** The day from which nothing is missing. */
  knownFrom?: string;
  /** The accounts that this holds for; none are named before the first list of them. */
  accountIds?: string[];
  selectedAccountId?: string;
};

declare module '@/state/rootState' {
  interface RootState {
    transactions: TransactionsState;
  }
}

const monthOf = (date: Date): Period => ({ from: startOfMonth(date), to: endOfMonth(date) });
const currentMonth = monthOf(getCurrentDate());

export const initialState: TransactionsState = {
  data: [],
  pendingData: [],
  runningBalance: [],
  isLoading: false,
  merchants: {},
  categories: [],
  filter: currentMonth,
  runningBalanceFilter: currentMonth,
  activeDate: undefined,
  isTop: true,
  lastUpdatedAt: undefined,
  knownFrom: undefined,
  accountIds: undefined,
  selectedAccountId: undefined,
};

/** What the device has kept lacks the fields that were empty. */
const isSame = (a: PostedTransaction, b: PostedTransaction) =>
  isDeepEqual(a, b) || JSON.stringify(a) === JSON.stringify(b);

/**
 * Nothing that is stored gets lost: what arrives anew stands at the end. A record that has not changed stays the same
 * object, and a list without changes the same list, so that nothing is redrawn or written for it.
 */
function mergeTransactionData(stored: PostedTransaction[], fetched: PostedTransaction[]) {
  const arriving = new Set(fetched.map(({ id }) => id));
  const known = new Map<string, PostedTransaction>();
  const staying: PostedTransaction[] = [];
  for (const transaction of stored) {
    if (arriving.has(transaction.id)) known.set(transaction.id, transaction);
    else staying.push(transaction);
  }
  const newest = fetched.map(transaction => {
    const old = known.get(transaction.id);
    return old && isSame(old, transaction) ? old : transaction;
  });
  const isUnchanged = newest.every(transaction => transaction === known.get(transaction.id));
  return isUnchanged ? stored : staying.concat(newest);
}

/** Where the month shown has no transactions, the latest one before it that has some is shown. */
function updateFilterIfNoData(transactions: PostedTransaction[], filter: Period): Period {
  if (filterTransactionData(transactions, filter).length > 0) return filter;
  const firstDay = formatISODate(filter.from);
  let latest = '';
  for (const { date } of transactions) if (date < firstDay && date > latest) latest = date;
  return latest ? monthOf(readDate(latest)) : filter;
}

/** Wherever transactions are held. */
const changeAll = (
  state: TransactionsState,
  change: (list: PostedTransaction[]) => PostedTransaction[],
): TransactionsState => ({
  ...state,
  data: change(state.data),
  merchants: Object.fromEntries(Object.entries(state.merchants).map(([id, list]) => [id, change(list)])),
});

/** Those whose category does not change stay the same objects. */
const recategorise = (
  state: TransactionsState,
  toCategory: (transaction: PostedTransaction) => TransactionCategory | undefined,
) =>
  changeAll(state, list =>
    list.map(transaction => {
      const category = toCategory(transaction);
      return !category || isDeepEqual(category, transaction.category)
        ? transaction
        : { ...transaction, category };
    }),
  );

/** Each transaction carries its category's name and look. */
function redrawCategories(state: TransactionsState, categories: TransactionCategory[]) {
  const byId = new Map(categories.map(category => [category.id, category]));
  return recategorise(state, ({ category }) => byId.get(category.id));
}

/** What the bank has settled is pending no more, whichever list tells of it first. */
function withoutPosted(pending: PendingTransaction[], posted: PostedTransaction[]) {
  if (pending.length === 0) return pending;
  const ids = new Set(posted.map(({ id }) => id));
  const left = pending.filter(({ id }) => !ids.has(id));
  return left.length === pending.length ? pending : left;
}

export const reducer = createReducer(initialState, on => {
  on.addCase(actions.getTransactions.success, (state, { payload }) => {
    const data = mergeTransactionData(state.data, payload);
    return {
      ...state,
      data,
      pendingData: withoutPosted(state.pendingData, payload),
      filter: updateFilterIfNoData(data, state.filter),
    };
  });
  on.addCase(actions.getPendingTransactions.success, (state, { payload }) => {
    const pendingData = withoutPosted(payload, state.data);
    return isDeepEqual(state.pendingData, pendingData) ? state : { ...state, pendingData };
  });
  on.addCase(actions.getRunningBalance.success, (state, { payload }) => {
    const days = new Set(payload.map(({ date }) => date));
    const others = state.runningBalance.filter(({ date }) => !days.has(date));
    return { ...state, runningBalance: [...others, ...payload] };
  });
  on.addCase(actions.getMerchantTransactions.success, (state, { payload }) => {
    const merchantId = payload[0]?.merchant?.id;
    return merchantId ? { ...state, merchants: { ...state.merchants, [merchantId]: payload } } : state;
  });
  on.addCase(actions.markTransactionAsDuplicate.success, (state, { payload }) => ({
    ...state,
    data: state.data.filter(({ id }) => id !== payload.transactionId),
  }));

  on.addCase(actions.getCategories.success, (state, { payload }) =>
    isDeepEqual(state.categories, payload)
      ? state
      : { ...redrawCategories(state, payload), categories: payload },
  );
  on.addCase(actions.setTransactionCategory.success, (state, { payload }) => {
    const { transactionId, categoryId, applyToAll } = payload;
    const category = state.categories.find(({ id }) => id === categoryId);
    const chosen = state.data.find(({ id }) => id === transactionId);
    if (!category || !chosen) return state;
    const isMeant = ({ id, description }: PostedTransaction) =>
      applyToAll ? description === chosen.description : id === transactionId;
    return recategorise(state, transaction => (isMeant(transaction) ? category : undefined));
  });
  on.addCase(actions.createTransactionCategory.success, (state, { payload }) => ({
    ...state,
    categories: [...state.categories, payload],
  }));
  on.addCase(actions.editTransactionCategory.success, (state, { payload }) => ({
    ...redrawCategories(state, [payload]),
    categories: state.categories.map(category => (category.id === payload.id ? payload : category)),
  }));

  on.addCase(actions.setTransactionsLoading, (state, { payload }) =>
    state.isLoading === payload ? state : { ...state, isLoading: payload },
  );
  on.addCase(actions.setTransactionFilter, (state, { payload }) => ({ ...state, filter: payload }));
  on.addCase(actions.setRunningBalanceFilter, (state, { payload }) => ({
    ...state,
    runningBalanceFilter: payload,
  }));
  on.addCase(actions.resetFilters, state => ({
    ...state,
    filter: initialState.filter,
    runningBalanceFilter: initialState.runningBalanceFilter,
  }));
  on.addCase(actions.setTransactionsSelectedAccountId, (state, { payload }) => ({
    ...state,
    selectedAccountId: payload,
  }));
  on.addCase(actions.setActiveDate, (state, { payload }) => ({ ...state, ...payload }));
  on.addCase(actions.setTransactionsLastUpdatedAt, (state, { payload }) => ({
    ...state,
    lastUpdatedAt: payload,
  }));

  on.set(actions.setKnownFrom, 'knownFrom');
  on.addCase(actions.addAccounts, (state, { payload }) => ({
    ...state,
    accountIds: [...new Set([...(state.accountIds ?? []), ...payload])],
  }));
  on.addCase(actions.forgetAccounts, (state, { payload: gone }) => {
    const stays = ({ accountId = '' }: { accountId?: string }) => !gone.includes(accountId);
    return {
      ...changeAll(state, list => list.filter(stays)),
      pendingData: state.pendingData.filter(stays),
      accountIds: state.accountIds?.filter(id => !gone.includes(id)),
    };
  });
});
