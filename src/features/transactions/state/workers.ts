import { subMonths } from 'date-fns';
import { call, put } from 'typed-redux-saga';
import { EventVerb, SubjectType } from '@/analytics/eventPublishing';
import type { ApiResponse } from '@/api/endpoint';
import { settle } from '@/api/settle';
import { EventableTypeNames } from '@/config/eventableTypes';
import { navigatorPop, navigatorPopToTop } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { AnyAction } from '@/state/reducer';
import { navigatorRouteChange, sendEvent } from '@/state/shared/actions';
import { guarded, select, takeLatest } from '@/state/workers';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate } from '@/utils/dates';
import { forOneUser } from '../../chat/workers/forOneUser';
import { send, ToastType } from '../../notifications/toasts';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { getInitialTransactionObject, getTransactionsFilterObject } from '../transactionLists';
import { transactionsApi } from '../transactionsApi';
import * as actions from './actions';
import { selectTransactionsLastUpdated } from './selectors';

type Handler = (action: any) => any;

/** One flag for all: a run that is cancelled leaves it to the one that takes its place. */
const whileLoading = (handler: Handler) =>
  function* (action: AnyAction) {
    yield* put(actions.setTransactionsLoading(true));
    yield* guarded(handler)(action);
    yield* put(actions.setTransactionsLoading(false));
  };

/** Stores what was fetched. A failure is silent: what is stored stays on the screen. */
const fetching = <Request, Data>(
  ask: (payload: Request) => Promise<ApiResponse<Data>>,
  store: (data: Data) => AnyAction,
) =>
  function* ({ payload }: { payload: Request }) {
    const { data } = yield* call(ask, payload);
    if (data) yield* put(store(data));
  };

/**
 * The day is stored when its transactions are: an update that fails, is overtaken by the next one or dies with the app
 * leaves no gap.
 */
function* getTransactionsSinceLastUpdated() {
  const updatedSince = yield* select(selectTransactionsLastUpdated);
  const today = formatISODate(getCurrentDate());
  const query = updatedSince ? { updatedSince } : getInitialTransactionObject();
  const { data } = yield* call(transactionsApi.getTransactions, query);
  if (!data) return;
  yield* put(actions.getTransactions.success(data));
  yield* put(actions.setTransactionsLastUpdatedAt(today));
}

const lastTwelveMonths = () => {
  const to = getCurrentDate();
  return getTransactionsFilterObject({ from: subMonths(to, 12), to });
};

/** An empty list is no answer: everybody has categories. */
function* getCategories() {
  const { data } = yield* call(transactionsApi.getCategories);
  if (data?.length) yield* put(actions.getCategories.success(data));
}

/** A change that the backend only accepts or refuses: the request itself tells what has changed. */
const changing = <Request>(
  { success, failure }: { success: (payload: Request) => AnyAction; failure: () => AnyAction },
  ask: (payload: Request) => Promise<ApiResponse<unknown>>,
) =>
  function* ({ payload }: { payload: Request }) {
    const answer = yield* call(ask, payload);
    yield* put(answer.success ? success(payload) : failure());
  };

const toasting = (text: string, type: ToastType = ToastType.error) =>
  function* () {
    yield* put(send({ text, type }));
  };

function* onDuplicateHidden() {
  yield* toasting(copy.DUPLICATE_HIDDEN, ToastType.success)();
  navigatorPopToTop();
}

/** Closes the drawer in which the category was made. */
const onCategorySaved = () => navigatorPop();

type RouteChange = ReturnType<typeof navigatorRouteChange>;

function* followRoutes({ payload }: RouteChange) {
  const { routeName, previousRouteName, params } = payload;
  const { merchantId } = (params ?? {}) as { merchantId?: string };
  if (routeName === Routes.TransactionScreen && merchantId) {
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
  const { getTransactions, getPendingTransactions, getRunningBalance, getMerchantTransactions } = actions;
  const { markTransactionAsDuplicate, setTransactionCategory, classifyCategory } = actions;
  const { createTransactionCategory, editTransactionCategory } = actions;
  const api = transactionsApi;
  const startedIn = lastTwelveMonths();

  const handlers: [type: string, handler: Handler][] = [
    [getTransactions.request.type, whileLoading(fetching(api.getTransactions, getTransactions.success))],
    [actions.getTransactionsSinceLastUpdated.type, whileLoading(getTransactionsSinceLastUpdated)],
    [
      getPendingTransactions.request.type,
      fetching(api.getPendingTransactions, getPendingTransactions.success),
    ],
    [
      getRunningBalance.request.type,
      fetching(
        (period?: typeof startedIn) => api.getRunningBalance(period ?? startedIn),
        getRunningBalance.success,
      ),
    ],
    [
      getMerchantTransactions.request.type,
      whileLoading(fetching(api.getMerchantTransactions, getMerchantTransactions.success)),
    ],

    [
      markTransactionAsDuplicate.request.type,
      whileLoading(changing(markTransactionAsDuplicate, api.markTransactionAsDuplicate)),
    ],
    [markTransactionAsDuplicate.success.type, onDuplicateHidden],
    [markTransactionAsDuplicate.failure.type, toasting(copy.DUPLICATE_ERROR)],

    [actions.getCategories.request.type, whileLoading(getCategories)],
    [
      setTransactionCategory.request.type,
      whileLoading(changing(setTransactionCategory, api.setTransactionCategory)),
    ],
    [setTransactionCategory.failure.type, toasting(copy.SET_CATEGORY_ERROR)],
    [
      createTransactionCategory.request.type,
      whileLoading(settle(createTransactionCategory, api.createTransactionCategory)),
    ],
    [createTransactionCategory.success.type, onCategorySaved],
    [createTransactionCategory.failure.type, toasting(copy.CREATE_CATEGORY_ERROR)],
    [
      editTransactionCategory.request.type,
      whileLoading(settle(editTransactionCategory, api.editTransactionCategory)),
    ],
    [editTransactionCategory.success.type, onCategorySaved],
    [editTransactionCategory.failure.type, toasting(copy.EDIT_CATEGORY_ERROR)],
    [classifyCategory.request.type, settle(classifyCategory, api.categoriesClassification)],
    [classifyCategory.success.type, whileLoading(getCategories)],
  ];
  for (const [type, handler] of handlers) yield* takeLatest(type, forOneUser(handler));
  yield* takeLatest(navigatorRouteChange, followRoutes);
}
