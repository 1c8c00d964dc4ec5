/*
 * Loads the card's details, its shipping, the sources for top-ups and the current statement into
 * the state. Each loader makes one try, stores the result and says whether the question is
 * answered. `asking` wraps it with `untilFetched`, which tries again while the answer is no. A
 * failure can therefore count as answered, for instance when there is no card at all.
 */
import { call, fork, put } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse } from '@/analytics/analyticsLogging';
import type { ApiResponse } from '@/api/endpoint';
import { isPlainNo } from '@/api/exchange';
import { RequestState } from '@/config/enumerations';
import { untilFetched } from '@/state/fetches';
import { on } from '@/state/workers';
import * as actions from '../cardActions';
import { creditBuilderCardApi as api, type CardFailure, topupBooks } from '../cardApi';
import { CardEvents } from '../cardEvents';
import { CreditBuilderCardRequest } from '../cardState';
import { setRequest } from './requests';

const { PROCESSING, SUCCESSFUL, FAILURE } = RequestState;
const { CARD_DETAILS, CARD_SHIPPING_DETAILS, TOPUP_SOURCES, STATEMENT } = CreditBuilderCardRequest;

/** Who has no card is told so, and needn't ask again. */
const isAnswered = ({ success, errors }: ApiResponse<unknown>) =>
  success || (errors as CardFailure | undefined)?.isNone === true;

/**
 * Hands back the whole answer and not a yes or no, so that a caller can look at the data or the
 * failure itself; `loadersSaga` reduces it with `isAnswered`.
 */
export function* loadDetails() {
  const answer = yield* call(api.getCreditBuilderCardDetails);
  if (answer.success) {
    yield* put(actions.getCreditBuilderCardDetails.success(answer.data));
    yield* setRequest(CARD_DETAILS, SUCCESSFUL);
  } else {
    // `isNone` goes into the state with the failure, which keeps "has no card" apart from
    // "couldn't be loaded".
    const { isNone } = answer.errors as CardFailure;
    const error = 'Failed to get card details';
    yield* put(actions.getCreditBuilderCardDetails.failure({ request: CARD_DETAILS, error, isNone }));
  }
  return answer;
}

/** The log learns how far the card is, and not where its holder lives. */
function* loadShippingDetails() {
  const log = (statusType: AnalyticsStatusType, extra?: Record<string, unknown>) =>
    logEventApiResponse({ name: CardEvents.BUILDER_CARD_SHIPPING_DETAILS, statusType, extra });
  log(AnalyticsStatusType.REQUEST);
  const answer = yield* call(api.getCreditBuilderCardShippingDetails);
  if (answer.success) {
    // Whatever isn't named here ends up in `progress` and is logged. A new field that tells where
    // the holder lives must be added to this list. The state still gets the full record.
    const { address1, address2, address3, city, state, zipcode, ...progress } = answer.data;
    log(AnalyticsStatusType.SUCCESS, progress);
    yield* put(actions.getCreditBuilderCardShippingDetails.success(answer.data));
    yield* setRequest(CARD_SHIPPING_DETAILS, SUCCESSFUL);
  } else {
    log(AnalyticsStatusType.FAILED);
    yield* setRequest(CARD_SHIPPING_DETAILS, FAILURE);
    const error = 'Failed to get card shipping details';
    yield* put(
      actions.getCreditBuilderCardShippingDetails.failure({ request: CARD_SHIPPING_DETAILS, error }),
    );
  }
  // For somebody without a card the request stands at FAILURE, and yet this is true, so no further
  // try is made.
  return isAnswered(answer);
}

function* loadTopupSources() {
  // What has been added so far tells later whether money without an answer has come.
  yield* fork(topupBooks.ask);
  // The fork above runs alongside, so the sources are asked for without waiting for the books.
  const { data } = yield* call(api.getTopupSources);
  if (data) {
    yield* put(actions.getCreditBuilderCardTopupSources.success(data));
    yield* setRequest(TOPUP_SOURCES, SUCCESSFUL);
  } else {
    const error = 'Failed to get topup sources';
    yield* put(actions.getCreditBuilderCardTopupSources.failure({ request: TOPUP_SOURCES, error }));
  }
  // There is no exception for a missing card here: without data the answer is false, whatever the
  // reason.
  return Boolean(data);
}

function* loadStatement() {
  const { data: statement, kind } = yield* call(api.getCurrentStatement);
  yield* put(
    statement
      ? actions.getCreditBuilderCardCurrentStatement.success({ statement })
      : actions.getCreditBuilderCardCurrentStatement.failure('Failed to get current statement'),
  );
  // A plain no stands as FAILURE in the state, though the return value below counts it as
  // answered. Other failures, such as silence, are tried again.
  yield* setRequest(STATEMENT, statement ? SUCCESSFUL : FAILURE);
  // A new card has none.
  return Boolean(statement) || isPlainNo(kind);
}

/** Pages are told that it is being asked for, and not of every further try. */
function asking(key: CreditBuilderCardRequest, load: () => Generator<any, boolean, any>) {
  // Made once for each kind of request and reused by all its runs.
  const loadUntilThere = untilFetched(load);
  return function* (request: { payload?: unknown }) {
    // Stands outside the repeated part; inside it, each further try would set a request that has
    // already failed back to PROCESSING.
    yield* setRequest(key, PROCESSING);
    yield* loadUntilThere(request);
  };
}

/** Of several runs the last one counts: an answer from before a change must not come after it. */
export function* loadersSaga() {
  yield* on(
    actions.getCreditBuilderCardDetails.request,
    asking(CARD_DETAILS, function* () {
      // The wrapper is needed because `asking` expects a boolean, and the answer object itself
      // would be truthy even after a failure.
      return isAnswered(yield* loadDetails());
    }),
  );
  yield* on(
    actions.getCreditBuilderCardShippingDetails.request,
    asking(CARD_SHIPPING_DETAILS, loadShippingDetails),
  );
  yield* on(actions.getCreditBuilderCardTopupSources.request, asking(TOPUP_SOURCES, loadTopupSources));
  yield* on(actions.getCreditBuilderCardCurrentStatement.request, asking(STATEMENT, loadStatement));
}
