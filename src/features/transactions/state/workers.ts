/*
 * Connects the transaction actions to the API and to what the user sees of the result.
 * transactionsWorker registers the handlers: requests load or change data, mostly under a shared
 * loading flag, and their success or failure actions then bring toasts, close drawers or load the
 * categories again. Route changes are followed too, for analytics and to load a merchant's
 * transactions. The updates since the last visit depend on a stored day, which moves on only after
 * the transactions are in the store.
 */
import { subMonths } from 'date-fns';
import { call, put } from 'typed-redux-saga';
import { EventVerb, SubjectType } from '@/analytics/eventPublishing';
import { changing, fetching, settle } from '@/api/settle';
import { EventableTypeNames } from '@/config/eventableTypes';
import { navigatorPop, navigatorPopToTop } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { navigatorRouteChange, sendEvent } from '@/state/shared/actions';
import { on, select, takeLatest, whileLoading } from '@/state/workers';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate } from '@/utils/dates';
import { send, ToastType } from '../../notifications/toasts';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { getInitialTransactionObject, getTransactionsFilterObject } from '../transactionLists';
import { transactionsApi } from '../transactionsApi';
import * as actions from './actions';
import { selectTransactionsLastUpdated } from './selectors';

/**
 * Binds whileLoading to this feature's loading action, so that the wrapped handlers report to one
 * and the same flag.
 */
const whileTransactionsLoad = <Action>(handler: (action: Action) => any) =>
  whileLoading(actions.setTransactionsLoading, handler);

/**
 * The day is stored when its transactions are: an update that fails, is overtaken by the next one or dies with the app
 * leaves no gap.
 */
function* getTransactionsSinceLastUpdated() {
  const updatedSince = yield* select(selectTransactionsLastUpdated);
  // Fixed before the call. An update that starts on 3 March at 23:59 and is answered on 4 March
  // stores 3 March, so the next one overlaps a little instead of missing a day.
  const today = formatISODate(getCurrentDate());
  // With no stored day, as on a first start, the initial period is asked for instead.
  const query = updatedSince ? { updatedSince } : getInitialTransactionObject();
  const { data } = yield* call(transactionsApi.getTransactions, query);
  if (!data) return;
  yield* put(actions.getTransactions.success(data));
  yield* put(actions.setTransactionsLastUpdatedAt(today));
}

/**
 * On 15 March 2025 the period starts on 15 March 2024. From 29 February it starts on 28 February
 * of the year before, as subMonths stays within the month.
 */
const lastTwelveMonths = () => {
  const to = getCurrentDate();
  return getTransactionsFilterObject({ from: subMonths(to, 12), to });
};

/** An empty list is no answer: everybody has categories. */
function* getCategories() {
  const { data } = yield* call(transactionsApi.getCategories);
  if (data?.length) yield* put(actions.getCategories.success(data));
}

/**
 * Returns a saga instead of running one, so it can be registered directly with a fixed text;
 * called from another saga it needs a second pair of brackets.
 */
const toasting = (text: string, type: ToastType = ToastType.error) =>
  function* () {
    yield* put(send({ text, type }));
  };

/**
 * Leaves for the top of the stack, since the pages above it may be about the transaction that was
 * just hidden.
 */
function* onDuplicateHidden() {
  yield* toasting(copy.DUPLICATE_HIDDEN, ToastType.success)();
  navigatorPopToTop();
}

/** Closes the drawer in which the category was made. */
const onCategorySaved = () => navigatorPop();

type RouteChange = ReturnType<typeof navigatorRouteChange>;

function* followRoutes({ payload }: RouteChange) {
  const { routeName, previousRouteName, params } = payload;
  // Routes may come without parameters. The cast checks nothing, so the condition below tests
  // merchantId before it is used.
  const { merchantId } = (params ?? {}) as { merchantId?: string };
  if (routeName === Routes.TransactionScreen && merchantId) {
    yield* put(actions.getMerchantTransactions.request({ merchantId }));
  }
  // Sent for each route change handled here, whether or not merchant transactions were requested.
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
  const { getTransactions, getPendingTransactions, getRunningBalance, getMerchantTransactions } = actions;
  const { markTransactionAsDuplicate, setTransactionCategory, classifyCategory } = actions;
  const { createTransactionCategory, editTransactionCategory } = actions;
  const api = transactionsApi;
  const loading = whileTransactionsLoad;
  // Worked out once, when the worker starts, so balance requests without a period of their own
  // share the same one.
  const startedIn = lastTwelveMonths();

  yield* on(getTransactions.request, loading(fetching(api.getTransactions, getTransactions.success)));
  yield* on(actions.getTransactionsSinceLastUpdated, loading(getTransactionsSinceLastUpdated));
  // Not wrapped in loading, and neither is the running balance: these requests leave the shared
  // flag alone.
  yield* on(
    getPendingTransactions.request,
    fetching(api.getPendingTransactions, getPendingTransactions.success),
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
    loading(fetching(api.getMerchantTransactions, getMerchantTransactions.success)),
  );

  yield* on(
    markTransactionAsDuplicate.request,
    loading(changing(markTransactionAsDuplicate, api.markTransactionAsDuplicate)),
  );
  yield* on(markTransactionAsDuplicate.success, onDuplicateHidden);
  yield* on(markTransactionAsDuplicate.failure, toasting(copy.DUPLICATE_ERROR));

  yield* on(actions.getCategories.request, loading(getCategories));
  yield* on(
    setTransactionCategory.request,
    loading(changing(setTransactionCategory, api.setTransactionCategory)),
  );
  yield* on(setTransactionCategory.failure, toasting(copy.SET_CATEGORY_ERROR));
  yield* on(
    createTransactionCategory.request,
    loading(settle(createTransactionCategory, api.createTransactionCategory)),
  );
  // Creating and editing end alike: a success pops the drawer, while a failure just shows a toast
  // here, so the user can try again.
  yield* on(createTransactionCategory.success, onCategorySaved);
  yield* on(createTransactionCategory.failure, toasting(copy.CREATE_CATEGORY_ERROR));
  yield* on(
    editTransactionCategory.request,
    loading(settle(editTransactionCategory, api.editTransactionCategory)),
  );
  yield* on(editTransactionCategory.success, onCategorySaved);
  yield* on(editTransactionCategory.failure, toasting(copy.EDIT_CATEGORY_ERROR));
  yield* on(classifyCategory.request, settle(classifyCategory, api.categoriesClassification));
  // Loads the categories again after a classification, through the saga directly rather than a new
  // request action.
  yield* on(classifyCategory.success, loading(getCategories));

  yield* takeLatest(navigatorRouteChange, followRoutes);
}
