/*
 * Answers the sign-up's request actions by calling signUpApi, records how the requests stand
 * through setRequest, and moves on to another page once a step has succeeded. The affordability
 * and passcode workers note the page in front, mark the request as processing and call; they end
 * with a success action and goOn, or with a failure action and a notice. Tracking takes two hops:
 * track puts cbcFlowTrackingEvent, which onTrack turns into flowTrackingEvent.request. signUpSaga
 * binds the workers to their actions and starts the details and order sagas.
 */
import { call, delay, put } from 'typed-redux-saga';
import { flowTrackingEvent } from '@/analytics/flowTrackingEvents';
import { FlowIntent, FlowType, RequestState } from '@/config/enumerations';
import { addAddress } from '@/features/profile/addresses/addressesSlice';
import { moveOnFrom, pageInFront } from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import { on, onEach, startAll } from '@/state/workers';
import { AnimationDurations } from '@/ui/tokens/durations';
import * as actions from '../cardActions';
import { CreditBuilderCardRequest } from '../cardState';
import { OnboardingEvent } from '../onboardingEvents';
import { signUpApi } from '../signUpApi';
import { detailsSaga } from './detailsWorkers';
import { orderSaga } from './orderWorkers';
import { setRequest } from './requests';
import { track } from './signUpTracking';

const { PROCESSING, SUCCESSFUL, FAILURE } = RequestState;
const { AFFORDABILITY, PASSCODE, TOPUP_LIMITS } = CreditBuilderCardRequest;
const { CBC_PASSCODE_SUBMIT, CBC_ADD_ADDRESS_SUBMIT } = OnboardingEvent;

/** To the step that the page named, or else to the list of all of them. Nobody comes back to a page that is done. */
function goOn(page: string | undefined, route?: RouteName) {
  if (route) moveOnFrom(page, route, sideways);
  else moveOnFrom(page, Routes.CreditBuilderCardOnboardingChecklistScreen);
}

function* onAffordability({ payload }: ReturnType<typeof actions.setAffordability.request>) {
  // Read before the first yield: another page may come to the front while the call runs, and goOn
  // has to name the one that the step was sent from.
  const page = pageInFront();
  yield* setRequest(AFFORDABILITY, PROCESSING);
  const { success } = yield* call(signUpApi.setAffordability, payload);
  if (!success) {
    // The failure action carries the key of the request, and no setRequest follows it on this
    // path; onPasscode sets FAILURE itself and puts a failure action without a key.
    yield* put(actions.setAffordability.failure({ request: AFFORDABILITY }));
    yield* sayThatItFailed();
    return;
  }
  const { onSuccessGoToRoute } = payload;
  yield* put(actions.setAffordability.success({ onSuccessGoToRoute }));
  yield* setRequest(AFFORDABILITY, SUCCESSFUL);
  goOn(page, onSuccessGoToRoute);
}

function* onPasscode({ payload }: ReturnType<typeof actions.setPasscode.request>) {
  const page = pageInFront();
  yield* setRequest(PASSCODE, PROCESSING);
  const { success } = yield* call(signUpApi.setPasscode, payload);
  // Tracked before the branch, so that a passcode that was not accepted is noted too, as FAIL.
  yield* track(CBC_PASSCODE_SUBMIT, success ? FlowType.SUCCESS : FlowType.FAIL);
  yield* setRequest(PASSCODE, success ? SUCCESSFUL : FAILURE);
  if (!success) {
    yield* put(actions.setPasscode.failure());
    yield* sayThatItFailed();
    return;
  }
  const { onSuccessGoToRoute } = payload;
  yield* put(actions.setPasscode.success({ onSuccessGoToRoute }));
  // The success action is already out when this pause starts; only the change of page waits for
  // it.
  yield* delay(AnimationDurations.delayed);
  goOn(page, onSuccessGoToRoute);
}

function* onGetTopupLimits() {
  yield* setRequest(TOPUP_LIMITS, PROCESSING);
  const { data } = yield* call(signUpApi.getTopupLimits);
  if (data) {
    yield* put(actions.getTopupLimits.success(data));
    yield* setRequest(TOPUP_LIMITS, SUCCESSFUL);
  } else yield* put(actions.getTopupLimits.failure({ request: TOPUP_LIMITS }));
  // True only if data came; untilFetched wraps this worker and gets the answer from it.
  return Boolean(data);
}

function* onTrack({ payload }: ReturnType<typeof actions.cbcFlowTrackingEvent>) {
  const { event, type, data } = payload;
  yield* put(
    flowTrackingEvent.request({
      prefix: '',
      intent: FlowIntent.CREDIT_BUILDER_CARD,
      event,
      type: type as FlowType,
      data: data as Record<string, unknown>,
    }),
  );
}

export function* signUpSaga() {
  yield* on(actions.setAffordability.request, onAffordability);
  yield* on(actions.setPasscode.request, onPasscode);
  yield* on(actions.getTopupLimits.request, untilFetched(onGetTopupLimits));
  yield* onEach(actions.cbcFlowTrackingEvent, onTrack);
  yield* onEach(actions.cbcIndicatedGetCardIntent, () => signUpApi.indicatedGetCardIntent());
  // Listens to the slice of the profile's addresses, so an address counts wherever the adding was
  // started. What track puts here comes back through the cbcFlowTrackingEvent line above and
  // reaches onTrack.
  yield* onEach(addAddress.success, () => track(CBC_ADD_ADDRESS_SUBMIT, FlowType.SUCCESS));
  yield* onEach(addAddress.failure, () => track(CBC_ADD_ADDRESS_SUBMIT, FlowType.FAIL));
  yield* startAll([detailsSaga, orderSaga]);
}
