/*
 * Takes a user through setting up direct deposits, from the token for the payroll kit to the
 * completion reported to the server. `onSetup` shows the waiting page and races the token against
 * leaving and a time limit, then opens the kit or leads to a page that explains the outcome. The
 * kit's callbacks run outside the sagas and come back in through `dispatch`; its success requests
 * a completion, just as the manual ways do. `onComplete` then handles the methods differently, and
 * a settings update may request a completion as well.
 */
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { isPlainNo } from '@/api/exchange';
import { RequestState } from '@/config/enumerations';
import { RegistrationFlowId } from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import {
  findOpenRoute,
  leadOnFrom,
  navigatorNavigate,
  navigatorRemove,
  routeInFront,
} from '@/navigation/navigationService';
import { type ParamsOf, type RouteName, Routes } from '@/navigation/routes';
import { payrollKit } from '@/platform/payrollKit';
import { type AnyAction, USER_CHANGED } from '@/state/reducer';
import { logOut } from '@/state/shared/actions';
import { dispatch } from '@/state/store';
import { currentVisit } from '@/state/visits';
import { on, onFirst, takeEvery } from '@/state/workers';
import { selectDirectDepositDetails } from '../directDepositSelectors';
import * as actions from '../directDepositsActions';
import { directDepositsApi as api, LONGEST_SETUP } from '../directDepositsApi';
import { DirectDepositCompletionMethod, DirectDepositsStatus } from '../directDepositsEnums';
import { DirectDepositsRequest } from '../directDepositsState';
import { initialiseAtomicSdk } from '../payrollConnection';
import { failureOf, logging, untilAnswered } from './requests';

const { ATOMIC, MANUAL_COPY_PASTE, MANUAL_AUTHORIZATION_FORM } = DirectDepositCompletionMethod;
const { ACTIVE, PENDING_MANUALLY } = DirectDepositsStatus;
const { COMPLETE_DIRECT_DEPOSITS_SETUP, UPDATE_DIRECT_DEPOSIT_SETTINGS } = DirectDepositsRequest;

const isOpen = (route: RouteName) => findOpenRoute(({ name }) => name === route);
/** The page that waits for the payroll kit, and lies under it. */
const waitingPage = () => isOpen(Routes.DirectDepositLoadingModal)?.key;

/** What follows takes the place of the page that waits: nobody comes back to that one. */
const leadOn = <Name extends RouteName>(route: Name, params?: ParamsOf<Name>) =>
  leadOnFrom(waitingPage())(route, params);

/** Whoever has set out from the ways to do it by hand returns to them. */
function leadToManualOptions() {
  const options = Routes.DirectDepositManualFallbackOptionsScreen;
  if (isOpen(options)) navigatorNavigate(options);
  else leadOn(options);
}

function stopWaiting() {
  const page = waitingPage();
  navigatorRemove(page);
}

function openPayrollKit(publicToken: string) {
  // Noted when the kit opens and compared again whenever a callback runs. If the visit has changed
  // by then, the callback does nothing, so one user's result can't move the pages or change the
  // state of the next.
  const visit = currentVisit();
  // What the kit reports was done by whoever opened it.
  const unlessGone =
    <Args extends unknown[]>(act: (...args: Args) => void) =>
    (...args: Args) => {
      if (visit === currentVisit()) act(...args);
    };
  initialiseAtomicSdk({
    publicToken,
    onSuccess: unlessGone(() => {
      // The success page opens without waiting for the server. The status is set to PROCESSING
      // meanwhile, and the request at the end starts `onComplete` with ATOMIC.
      leadOn(Routes.DirectDepositSuccessScreen, { isManualSetup: false });
      dispatch(actions.setDirectDepositStatus(DirectDepositsStatus.PROCESSING));
      dispatch(actions.completeDirectDepositsSetup.request(ATOMIC));
    }),
    onClose: unlessGone(stopWaiting),
    onTrackInteraction: unlessGone((key, value) => dispatch(actions.updateAtomicUserInput({ key, value }))),
    onManualFallback: unlessGone(leadToManualOptions),
  });
}

/** The bank wants to see documents. Which of them, the flow tells. */
function* askForDocuments() {
  yield* put(getRegistrationFlow.request({ registrationFlowId: RegistrationFlowId.DIRECT_DEPOSITS_KYC }));
  // This wait has no limit of its own; the race in `onSetup` cancels it when the time for the
  // whole set-up is over or the user leaves.
  const { type } = yield* take<AnyAction>([
    getRegistrationFlow.success.type,
    getRegistrationFlow.failure.type,
  ]);
  return type === getRegistrationFlow.success.type
    ? Routes.DirectDepositConfirmIdentityChecklistScreen
    : Routes.DirectDepositErrorScreen;
}

const UNTIL_NEXT_TRY = 3000;

/** One answer on the way may get lost: a second set-up changes nothing. */
function* askForToken() {
  const answer = yield* call(api.setupDirectDeposit);
  // Only a lost answer is worth a second try, 3000 ms later. A refusal is returned at once, and
  // the second answer counts whatever it is.
  if (answer.kind !== 'no_answer') return answer;
  yield* delay(UNTIL_NEXT_TRY);
  return yield* call(api.setupDirectDeposit);
}

const log = logging('direct_deposits_atomic_token');

/**
 * Ends in one of two shapes: the data with a token for the kit, or the page to show instead.
 * `onSetup` tells them apart by the presence of `publicToken`. The success or failure action has
 * been put before either is returned.
 */
function* setUp(): Generator<any, { publicToken: string } | { page: RouteName }, any> {
  const { data, errors } = yield* askForToken();
  if (data) {
    log.success();
    yield* put(actions.setupDirectDeposit.success(data.publicToken));
    return data;
  }
  const failure: actions.JobFailure | undefined = errors;
  log.failed(failure ?? {});
  yield* put(actions.setupDirectDeposit.failure(failure));
  // Two reasons have outcomes of their own: missing verification asks for documents, a failed
  // check leads to its own page. Other reasons, or none at all, end on the error page.
  if (failure?.failureReason === 'kyc_requires_verification') return { page: yield* askForDocuments() };
  const isRefused = failure?.failureReason === 'direct_deposit_kyc_failure';
  return { page: isRefused ? Routes.DirectDepositKYCFailedScreen : Routes.DirectDepositErrorScreen };
}

/**
 * Matches the loading flag being switched off, not on: an action with payload true passes by, one
 * with false ends the race.
 */
const isGivenUp = ({ type, payload }: AnyAction) =>
  type === actions.setDirectDepositSetupLoading.type && !payload;

function* onSetup() {
  log.request();
  navigatorNavigate(Routes.DirectDepositLoadingModal);
  // Exactly one of the three wins and the others are cancelled. Leaving stops `setUp` wherever it
  // stands, be it in the pause before the second try or in the wait for the registration flow.
  const { next, hasLeft } = yield* race({
    next: call(setUp),
    hasLeft: take(isGivenUp),
    tooLate: delay(LONGEST_SETUP),
  });
  // Whoever has left is not led anywhere, and no kit opens for them.
  if (hasLeft) return;
  if (next && 'publicToken' in next) {
    openPayrollKit(next.publicToken);
    return;
  }
  // An undefined `next` means that time ran out, so `setUp` has put no failure. The flag is
  // switched off only after the race, where `isGivenUp` can no longer take it for the user's
  // leaving.
  if (!next) yield* put(actions.setDirectDepositSetupLoading(false));
  leadOn(next?.page ?? Routes.DirectDepositErrorScreen);
}

/** Nobody waits for it, in milliseconds. */
const LONGEST_COMPLETION = 300_000;

/**
 * Only builds the call; `onComplete` yields it. The form has an endpoint of its own, copy and
 * paste is sent by name, and ATOMIC is sent as null.
 */
const complete = (method: DirectDepositCompletionMethod) =>
  method === MANUAL_AUTHORIZATION_FORM
    ? call(api.completeDirectDepositSetupWithAuthorizationForm)
    : call(api.completeDirectDepositSetup, method === ATOMIC ? null : method);

/**
 * The employer has been told already, only we don't know it yet: that goes on by itself, until somebody completes the
 * set-up by hand, and keeps no button busy.
 */
function* completeQuietly() {
  // The first try has failed just before, hence the pause. After that it is repeated for up to
  // five minutes, and if still no data comes, the details are requested to learn how things stand.
  yield* delay(UNTIL_NEXT_TRY);
  const { data } = yield* untilAnswered(() => api.completeDirectDepositSetup(null), LONGEST_COMPLETION);
  yield* put(
    data ? actions.getDirectDepositsDetails.success(data) : actions.getDirectDepositsDetails.request(),
  );
}

/** The employer has what it takes. Whoever has turned to something else by now isn't moved. */
function leadToSuccess() {
  const params = { isManualSetup: true };
  const drawer = isOpen(Routes.DirectDepositCopyPasteManualFallbackConfirmationDrawer);
  const inFront = routeInFront();
  // From the drawer the success page opens by way of the drawer's key; from the copy-and-paste
  // page it is navigated to directly. With another page in front nothing happens.
  if (drawer && inFront === drawer.name) leadOnFrom(drawer.key)(Routes.DirectDepositSuccessScreen, params);
  else if (inFront === Routes.DirectDepositCopyPasteManualFallbackScreen) {
    navigatorNavigate(Routes.DirectDepositSuccessScreen, params);
  }
}

function* onComplete({
  payload: method,
}: ReturnType<typeof actions.completeDirectDepositsSetup.request>): Generator<any, void, any> {
  const logCompletion = logging('direct_deposits_complete_setup');
  logCompletion.request();
  const { success, data, kind } = yield complete(method);
  logCompletion[success ? 'success' : 'failed']({ completionMethod: method });
  if (!success && method === ATOMIC) {
    // No page waits for it: a failure would be told on the next that completes a set-up by hand.
    const over = { key: COMPLETE_DIRECT_DEPOSITS_SETUP, value: RequestState.NONE };
    // Has to come before the details are requested: `readDetails` waits as long as a completion is
    // PROCESSING.
    yield* put(actions.setDirectDepositsRequestState(over));
    // After a plain no, asking again would bring the same, so only the details are fetched. Any
    // other failure may be a lost answer and is worth repeating.
    if (isPlainNo(kind)) yield* put(actions.getDirectDepositsDetails.request());
    else yield* completeQuietly();
    return;
  }
  if (!success) {
    const failure = failureOf(COMPLETE_DIRECT_DEPOSITS_SETUP, 'Failed to complete direct deposit setup');
    yield* put(actions.completeDirectDepositsSetup.failure(failure));
    return;
  }
  if (method === MANUAL_AUTHORIZATION_FORM) {
    // The answer holds no details. A deposit that is active already stays so.
    const details = yield* select(selectDirectDepositDetails);
    // An ACTIVE deposit keeps its status, and any other becomes PENDING_MANUALLY. The remaining
    // details are carried over from the store.
    const status = details.status === ACTIVE ? ACTIVE : PENDING_MANUALLY;
    yield* put(actions.completeDirectDepositsSetup.success({ ...details, status, completionMethod: method }));
    // The answer may come late, so only a user who is still on the form's page is taken on to
    // sharing it.
    if (routeInFront() === Routes.DirectDepositAuthorizationFormManualFallbackScreen) {
      navigatorNavigate(Routes.DirectDepositShareAuthorizationFormScreen);
    }
    return;
  }
  // For copy and paste and for ATOMIC the answer does hold the details. After ATOMIC no page opens
  // here, because the kit's success callback has opened it.
  yield* put(actions.completeDirectDepositsSetup.success(data));
  if (method === MANUAL_COPY_PASTE) leadToSuccess();
}

/**
 * The completion method is split off and not sent with the settings; it only decides whether a
 * completion follows.
 */
function* onUpdateSettings({
  payload: { completionMethod, ...update },
}: ReturnType<typeof actions.updateDirectDepositSettings.request>) {
  const logUpdate = logging('update_direct_deposit_settings');
  logUpdate.request(update);
  const { data } = yield* call(api.updateDirectDepositSettings, update);
  logUpdate[data ? 'success' : 'failed'](update);
  if (!data) {
    const failure = failureOf(UPDATE_DIRECT_DEPOSIT_SETTINGS, 'Failed to update direct deposit settings');
    yield* put(actions.updateDirectDepositSettings.failure(failure));
    return;
  }
  yield* put(actions.updateDirectDepositSettings.success(data));
  // Reached only after a successful update, whose result is put first: a failed one returns above
  // and completes nothing.
  if (completionMethod) yield* put(actions.completeDirectDepositsSetup.request(completionMethod));
}

export function* setUpSaga() {
  yield* onFirst(actions.setupDirectDeposit.request, onSetup);
  yield* on(actions.completeDirectDepositsSetup.request, onComplete);
  yield* on(actions.updateDirectDepositSettings.request, onUpdateSettings);
  // Once the kit is open `onSetup` has ended, so no saga there could close the window when the
  // user signs out or changes.
  yield* takeEvery([logOut.request, USER_CHANGED], () => payrollKit.closeWindow());
}
