/*
 * Fetches deposit details, advanceable payments, statements and user details when their request
 * actions come, and puts the data or a failure into the store. Details go through `readDetails`,
 * which waits for running changes and starts over when a new one overtakes it. The plainer fetches
 * are built with `loading`, while a statement's PDF opens in a modal. Once the environment
 * variables have arrived, `refresh` brings details and payments up to date without reporting a
 * failure.
 */
import { call, put, race, take } from 'typed-redux-saga';
import { RequestState } from '@/config/enumerations';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { untilFetched } from '@/state/fetches';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { on, select } from '@/state/workers';
import {
  selectCanUseDirectDepositsFeature,
  selectCompleteDirectDepositRequestStatus,
  selectDirectDepositsDetailsRequestStatus,
  selectGetPaidEarlyRequestStatus,
  selectUpdateDirectDepositSettingsRequestStatus,
} from '../directDepositSelectors';
import * as actions from '../directDepositsActions';
import { directDepositsApi as api } from '../directDepositsApi';
import { DirectDepositsRequest } from '../directDepositsState';
import { failureOf, loading, logging } from './requests';

const {
  DIRECT_DEPOSIT_DETAILS,
  DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS,
  GET_STATEMENTS,
  GET_STATEMENT_PDF,
  GET_USER_DETAILS,
} = DirectDepositsRequest;
const { NONE, PROCESSING } = RequestState;

const changes = [actions.completeDirectDepositsSetup, actions.updateDirectDepositSettings];

/**
 * Returns at once if neither the completion nor the update is PROCESSING. Otherwise it sleeps
 * until some action comes and looks again; a saga receives an action after the reducers have, so
 * the selectors already see its effect.
 */
function* untilNothingChanges() {
  for (;;) {
    const states = [
      yield* select(selectCompleteDirectDepositRequestStatus),
      yield* select(selectUpdateDirectDepositSettingsRequestStatus),
    ];
    if (!states.includes(PROCESSING)) return;
    yield* take('*');
  }
}

/** What was asked for before a change says how it stood then: it never comes after the change. */
function* readDetails() {
  // If a change is requested while the call is under way, `take` wins the race, `answer` stays
  // undefined, and the next round first waits for that change to end. An answer without data is
  // still an answer and is returned, so only a change leads to another round.
  for (;;) {
    yield* untilNothingChanges();
    const { answer } = yield* race({
      answer: call(api.getDirectDepositsDetails),
      isOvertaken: take(changes.map(({ request }) => request.type)),
    });
    if (answer) return answer;
  }
}

function* loadDetails() {
  // Start-up asks for everybody.
  if (!(yield* select(isAuthenticatedUser))) {
    // Nobody being signed in isn't an error: the status goes to NONE, no failure is put and the
    // server isn't asked.
    yield* put(actions.setDirectDepositsRequestState({ key: DIRECT_DEPOSIT_DETAILS, value: NONE }));
    return;
  }
  const log = logging('getDirectDepositsDetails');
  const { data, errors } = yield* readDetails();
  log.request();
  if (data) {
    yield* put(actions.getDirectDepositsDetails.success(data));
    log.success({ data });
  } else {
    const failure = failureOf(DIRECT_DEPOSIT_DETAILS, 'Failed to get direct deposits details');
    yield* put(actions.getDirectDepositsDetails.failure(failure));
    log.failed({ errors });
  }
}

const askForPayments = loading({
  name: 'get_advanceable_payments',
  ask: api.getAdvanceablePayments,
  store: actions.getAdvanceablePayments.success,
  fail: actions.getAdvanceablePayments.failure,
  failure: failureOf(DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS, 'Failed to get advanceable payments'),
});

/** The list rests while one of it is being paid out. */
function* loadPayments() {
  // A running payout and a missing sign-in both end in `cancel`, so neither a new list nor a
  // failure is put.
  const isPayingOut = (yield* select(selectGetPaidEarlyRequestStatus)) === PROCESSING;
  if (isPayingOut || !(yield* select(isAuthenticatedUser))) {
    yield* put(actions.getAdvanceablePayments.cancel());
  } else yield* askForPayments();
}

const loadStatements = loading({
  name: 'get_statements',
  ask: api.getStatements,
  store: actions.getStatements.success,
  fail: actions.getStatements.failure,
  failure: failureOf(GET_STATEMENTS, 'Failed to get statements'),
});
const loadUserDetails = loading({
  name: 'get_user_details',
  ask: api.getUserDetails,
  store: actions.getUserDetails.success,
  fail: actions.getUserDetails.failure,
  failure: failureOf(GET_USER_DETAILS, 'Failed to get user details'),
});

/**
 * The address of the PDF goes to the modal as a route parameter, and the success action carries
 * nothing. Without an address no page opens and the failure is put.
 */
function* showStatement({ payload: id }: ReturnType<typeof actions.getStatementPdf.request>) {
  const log = logging('get_statement_pdf');
  log.request();
  const { data: uri } = yield* call(api.getStatementPdf, id);
  if (uri) {
    log.success();
    yield* put(actions.getStatementPdf.success());
    navigatorNavigate(Routes.PDFModal, { uri });
  } else {
    log.failed();
    const failure = failureOf(GET_STATEMENT_PDF, 'Failed to get statements');
    yield* put(actions.getStatementPdf.failure(failure));
  }
}

/**
 * Whoever signs in on a new phone, or returns after days, may have been paid in the meantime. Nobody has asked for it, so
 * no page waits for it, or learns that it has failed.
 */
function* refresh() {
  if (!(yield* select(selectCanUseDirectDepositsFeature))) return;
  // The start asks for the details itself, at the same moment.
  if ((yield* select(selectDirectDepositsDetailsRequestStatus)) !== PROCESSING) {
    // Uses `readDetails` too, so that a refresh can't bring back details from before a change. If
    // no data comes, the payments below are fetched all the same.
    const { data: details } = yield* readDetails();
    if (details) yield* put(actions.getDirectDepositsDetails.success(details));
  }
  const { data: payments } = yield* call(api.getAdvanceablePayments);
  // Looked up after the call, not before it: a payout may have begun while the list was on its
  // way, and that list would then replace the one being paid out from.
  const isPayingOut = (yield* select(selectGetPaidEarlyRequestStatus)) === PROCESSING;
  if (payments && !isPayingOut) yield* put(actions.getAdvanceablePayments.success(payments));
}

export function* loadersSaga() {
  yield* on(actions.getDirectDepositsDetails.request, loadDetails);
  yield* on(actions.getAdvanceablePayments.request, loadPayments);
  // Statements and user details are loaded by generators from `loading`, whose true or false is
  // returned to the wrapper.
  yield* on(actions.getStatements.request, untilFetched(loadStatements));
  yield* on(actions.getUserDetails.request, untilFetched(loadUserDetails));
  // Of several statements the one that was asked for last opens.
  yield* on(actions.getStatementPdf.request, showStatement);
  yield* on(getEnvironmentVariables.success, refresh);
}
