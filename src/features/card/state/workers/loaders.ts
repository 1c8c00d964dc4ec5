import { call, fork, put } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { on } from '@/state/workers';
import * as actions from '../cardActions';
import { creditBuilderCardApi as api, type CardFailure, topupBooks } from '../cardApi';
import { CardEvents } from '../cardEvents';
import { CreditBuilderCardRequest } from '../cardState';
import { setRequest } from './requests';

const { PROCESSING, SUCCESSFUL, FAILURE } = RequestState;
const { CARD_DETAILS, CARD_SHIPPING_DETAILS, TOPUP_SOURCES, STATEMENT } = CreditBuilderCardRequest;

export function* loadDetails() {
  yield* setRequest(CARD_DETAILS, PROCESSING);
  const { data, errors } = yield* call(api.getCreditBuilderCardDetails);
  if (data) {
    yield* put(actions.getCreditBuilderCardDetails.success(data));
    yield* setRequest(CARD_DETAILS, SUCCESSFUL);
  } else {
    const { isNone } = errors as CardFailure;
    const error = 'Failed to get card details';
    yield* put(actions.getCreditBuilderCardDetails.failure({ request: CARD_DETAILS, error, isNone }));
  }
  return data;
}

/** The log learns how far the card is, and not where its holder lives. */
function* loadShippingDetails() {
  const log = (statusType: AnalyticsStatusType, extra?: Record<string, unknown>) =>
    logEventApiResponse({ name: CardEvents.BUILDER_CARD_SHIPPING_DETAILS, statusType, extra });
  log(AnalyticsStatusType.REQUEST);
  yield* setRequest(CARD_SHIPPING_DETAILS, PROCESSING);
  const { data } = yield* call(api.getCreditBuilderCardShippingDetails);
  if (data) {
    const { address1, address2, address3, city, state, zipcode, ...progress } = data;
    log(AnalyticsStatusType.SUCCESS, progress);
    yield* put(actions.getCreditBuilderCardShippingDetails.success(data));
    yield* setRequest(CARD_SHIPPING_DETAILS, SUCCESSFUL);
  } else {
    log(AnalyticsStatusType.FAILED);
    yield* setRequest(CARD_SHIPPING_DETAILS, FAILURE);
    const error = 'Failed to get card shipping details';
    yield* put(
      actions.getCreditBuilderCardShippingDetails.failure({ request: CARD_SHIPPING_DETAILS, error }),
    );
  }
}

function* loadTopupSources() {
  // What has been added so far tells later whether money without an answer has come.
  yield* fork(topupBooks.ask);
  yield* setRequest(TOPUP_SOURCES, PROCESSING);
  const { data } = yield* call(api.getTopupSources);
  if (data) {
    yield* put(actions.getCreditBuilderCardTopupSources.success(data));
    yield* setRequest(TOPUP_SOURCES, SUCCESSFUL);
  } else {
    const error = 'Failed to get topup sources';
    yield* put(actions.getCreditBuilderCardTopupSources.failure({ request: TOPUP_SOURCES, error }));
  }
}

function* loadStatement() {
  yield* setRequest(STATEMENT, PROCESSING);
  const { data: statement } = yield* call(api.getCurrentStatement);
  yield* put(
    statement
      ? actions.getCreditBuilderCardCurrentStatement.success({ statement })
      : actions.getCreditBuilderCardCurrentStatement.failure('Failed to get current statement'),
  );
  yield* setRequest(STATEMENT, statement ? SUCCESSFUL : FAILURE);
}

/** Of several runs the last one counts: an answer from before a change must not come after it. */
export function* loadersSaga() {
  yield* on(actions.getCreditBuilderCardDetails.request, loadDetails);
  yield* on(actions.getCreditBuilderCardShippingDetails.request, loadShippingDetails);
  yield* on(actions.getCreditBuilderCardTopupSources.request, loadTopupSources);
  yield* on(actions.getCreditBuilderCardCurrentStatement.request, loadStatement);
}
