/*
 * Connects actions about transactions, categories and merchants with calls to the backend, and
 * puts what comes back into the store as further actions. transactionsWorker registers the
 * handlers; the generators above it do the work for which the imported helpers alone are not
 * enough. Those that fetch return whether data arrived, and untilFetched wraps them on
 * registration. Two values in the store tie the fetches together: the day of the last update and
 * the day from which nothing is missing. Several outcomes come back here as actions of their own
 * and raise toasts.
 */
import { subMonths } from 'date-fns';
import { call, put } from 'typed-redux-saga';
import { EventVerb, SubjectType } from '@/analytics/eventPublishing';
import { changing, fetching, insisting, settle } from '@/api/settle';
import { EventableTypeNames } from '@/config/eventableTypes';
import { getAccounts } from '@/features/money/accounts/accountsSlice';
import { navigatorPopToTop, navigatorRemove, onceInFront, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { send, ToastType } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import { navigatorRouteChange, sendEvent } from '@/state/shared/actions';
import { on, onEach, select, takeLatest, whileLoading } from '@/state/workers';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate } from '@/utils/dates';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { getInitialTransactionObject, getTransactionsFilterObject } from '../transactionLists';
import { type TransactionsQuery, transactionsApi } from '../transactionsApi';
import { followAccounts, getPastOfAccounts } from './accountChanges';
import * as actions from './actions';
import { fetchTransactions } from './fetchTransactions';
import { selectCategories, selectKnownFrom, selectTransactionsLastUpdated } from './selectors';

/** Notes how far back nothing is missing, where what has come joins what was there. */
function* noteKnown({ from, to }: TransactionsQuery) {
  const knownFrom = yield* select(selectKnownFrom);
  const hasLatest = yield* select(selectTransactionsLastUpdated);
  // With knownFrom 2027-01-01, a fetch from 2026-10-01 to 2027-01-15 moves it to 2026-10-01. One
  // that ends on 2026-12-10 would leave a gap, so the day stays. A query by updatedSince has
  // neither from nor to and changes nothing here.
  if (hasLatest && from && to && from <= knownFrom && to >= knownFrom) yield* put(actions.setKnownFrom(from));
}

function* getTransactions({ payload: query }: ReturnType<typeof actions.getTransactions.request>) {
  const transactions = yield* fetchTransactions(query);
  // Without transactions nothing is put, so the store keeps what it had and the wrapper is told
  // false.
  if (!transactions) return false;
  yield* put(actions.getTransactions.success(transactions));
  if (query) yield* noteKnown(query);
  return true;
}

/**
 * The day is stored when its transactions are: an update that fails, is overtaken by the next one or dies with the app
 * leaves no gap.
 */
function* getTransactionsSinceLastUpdated() {
  const updatedSince = yield* select(selectTransactionsLastUpdated);
  // Read before the fetch: one that runs past midnight stores the earlier day, and the next update
  // asks from there again.
  const today = formatISODate(getCurrentDate());
  const query = updatedSince ? { updatedSince } : getInitialTransactionObject();
  const transactions = yield* fetchTransactions(query);
  if (!transactions) return false;
  yield* put(actions.getTransactions.success(transactions));
  yield* put(actions.setTransactionsLastUpdatedAt(today));
  // Has to follow setTransactionsLastUpdatedAt: noteKnown does nothing while no last update is
  // stored, so the other way round it would pass over the very first period.
  yield* noteKnown(query);
  return true;
}

const lastTwelveMonths = () => {
  const to = getCurrentDate();
  return getTransactionsFilterObject({ from: subMonths(to, 12), to });
};

/** An empty list is no answer: everybody has categories. */
function* getCategories() {
  const { data } = yield* call(transactionsApi.getCategories);
  if (data?.length) yield* put(actions.getCategories.success(data));
  return Boolean(data?.length);
}

/**
 * Returns a generator function, not a running saga, so that a new one can be started for each
 * action. The action itself is ignored.
 */
const toasting = (text: string, type: ToastType = ToastType.error) =>
  function* () {
    yield* put(send({ text, type }));
  };

function* hideDuplicate({ payload }: ReturnType<typeof actions.markTransactionAsDuplicate.request>) {
  // Taken before the call, because another page may be in front by the time the answer comes.
  const page = pageInFront();
  const answer = yield* call(insisting(transactionsApi.markTransactionAsDuplicate), payload);
  // The backend lacks it once an attempt whose answer was lost has hidden it: nobody would ever take it away here.
  if (!answer.success && !answer.errors?.isGone) {
    yield* put(actions.markTransactionAsDuplicate.failure());
    return;
  }
  // The payload of the request goes on, not data from the answer: after isGone there may be none.
  yield* put(actions.markTransactionAsDuplicate.success(payload));
  onceInFront(page, navigatorPopToTop);
}

/** Where the answer is lost the backend knows whether there is a new category: nobody is to make it twice. */
function* createCategory({ payload }: ReturnType<typeof actions.createTransactionCategory.request>) {
  // Read before the call. Afterwards the list could already hold the new category, which would
  // then count as an old one.
  const known = (yield* select(selectCategories)).map(({ id }) => id);
  // Called without insisting, unlike hideDuplicate: a second attempt could make a second category.
  let { data: made, kind } = yield* call(transactionsApi.createTransactionCategory, payload);
  if (kind === 'no_answer') {
    const { data: all } = yield* call(transactionsApi.getCategories);
    // The name alone is not enough, as an older category may share it. If 7 was known and the list
    // now holds 7 and 9 under the requested name, 9 is the new one. If this fetch fails too, made
    // stays undefined and the failure is reported.
    made = all?.find(({ id, name }) => name === payload.name && !known.includes(id));
  }
  yield* put(
    made ? actions.createTransactionCategory.success(made) : actions.createTransactionCategory.failure(),
  );
  return Boolean(made);
}

/** Closes the drawer in which a category was made, unless the user has: then it stays where they are. */
const closing = <Action>(save: (action: Action) => any) =>
  function* (action: Action) {
    const drawer = pageInFront();
    const isSaved = yield* save(action);
    // A save that returns something falsy leaves the drawer open. Any handler wrapped in closing
    // therefore has to return its result.
    if (isSaved && drawer) navigatorRemove(drawer);
  };

type RouteChange = ReturnType<typeof navigatorRouteChange>;

/**
 * Typed as plain strings so that includes accepts any route name, not just these two.
 */
const pagesAboutMerchants: string[] = [Routes.TransactionScreen, Routes.TransactionHistoryScreen];

function* followRoutes({ payload }: RouteChange) {
  const { routeName, previousRouteName, params } = payload;
  // A route may come without params; the empty object keeps the destructuring from throwing.
  const { merchantId } = (params ?? {}) as { merchantId?: string };
  if (pagesAboutMerchants.includes(routeName) && merchantId) {
    yield* put(actions.getMerchantTransactions.request({ merchantId }));
  }
  yield* put(
    sendEvent.request({
      fixedEventAttributes: {
        topic: EventableTypeNames.APP_NAVIGATION,
        verb: EventVerb.NAVIGATED,
        subject_type: SubjectType.FENU,
        object_type: SubjectType.USER,
      },
      customEventAttributes: { from_route: previousRouteName, to_route: routeName },
    }),
  );
}

export function* transactionsWorker() {
  const { getPendingTransactions, getRunningBalance, getMerchantTransactions } = actions;
  const { markTransactionAsDuplicate, setTransactionCategory, classifyCategory } = actions;
  const { createTransactionCategory, editTransactionCategory } = actions;
  const api = transactionsApi;
  // The handlers wrapped in this report to the same setTransactionsLoading.
  const saving = <Action>(handler: (action: Action) => any) =>
    whileLoading(actions.setTransactionsLoading, handler);
  // Worked out once, when the worker starts. It serves as the period for running balance requests
  // that name none.
  const startedIn = lastTwelveMonths();

  // One period does not stand in for another.
  yield* onEach(actions.getTransactions.request, untilFetched(getTransactions));
  yield* on(actions.getTransactionsSinceLastUpdated, untilFetched(getTransactionsSinceLastUpdated));
  yield* on(
    getPendingTransactions.request,
    untilFetched(fetching(api.getPendingTransactions, getPendingTransactions.success)),
  );
  yield* on(
    getRunningBalance.request,
    fetching(
      (period?: typeof startedIn) => api.getRunningBalance(period ?? startedIn),
      getRunningBalance.success,
    ),
  );
  yield* on(
    getMerchantTransactions.request,
    untilFetched(fetching(api.getMerchantTransactions, getMerchantTransactions.success)),
  );
  yield* on(getAccounts.success, followAccounts);
  yield* on(actions.getPastOfAccounts, untilFetched(getPastOfAccounts));

  yield* onEach(markTransactionAsDuplicate.request, saving(hideDuplicate));
  yield* on(markTransactionAsDuplicate.success, toasting(copy.DUPLICATE_HIDDEN, ToastType.success));
  yield* on(markTransactionAsDuplicate.failure, toasting(copy.DUPLICATE_ERROR));

  yield* on(actions.getCategories.request, untilFetched(getCategories));
  yield* onEach(
    setTransactionCategory.request,
    saving(changing(setTransactionCategory, insisting(api.setTransactionCategory))),
  );
  yield* on(setTransactionCategory.failure, toasting(copy.SET_CATEGORY_ERROR));
  // closing is on the outside so that it notes the drawer before saving begins and acts only once
  // saving has ended.
  yield* on(createTransactionCategory.request, closing(saving(createCategory)));
  yield* on(createTransactionCategory.failure, toasting(copy.CREATE_CATEGORY_ERROR));
  yield* on(
    editTransactionCategory.request,
    closing(saving(settle(editTransactionCategory, api.editTransactionCategory))),
  );
  yield* on(editTransactionCategory.failure, toasting(copy.EDIT_CATEGORY_ERROR));
  yield* on(classifyCategory.request, settle(classifyCategory, api.categoriesClassification));
  // Fetches directly instead of putting getCategories.request, so this refresh does not go through
  // untilFetched.
  yield* on(classifyCategory.success, getCategories);

  yield* takeLatest(navigatorRouteChange, followRoutes);
}
