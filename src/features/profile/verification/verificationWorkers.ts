/*
 * Carries out the verification requests: calls the backend, puts success or failure for the slice,
 * and then tells the user through toasts, haptics or a change of page. Handlers that may navigate
 * note the page in front before their request, because the answer can come after the user has
 * moved on. Events for the record take a detour: track puts an action, and onTrack adds the prefix
 * and the user's intent before passing it on. rootSaga ties the handlers to their actions, and
 * nothing here runs without it.
 */
import { call, delay, put } from 'typed-redux-saga';
import { flowTrackingEvent } from '@/analytics/flowTrackingEvents';
import { FlowType } from '@/config/enumerations';
import { getUserData } from '@/features/profile/user/userSlice';
import { navigateFrom, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { send } from '@/notices/toasts';
import { getEnvironmentVariables, triggerHapticFeedback } from '@/state/shared/actions';
import { on, onEach, select } from '@/state/workers';
import { AnimationDurations } from '@/ui/tokens/durations';
import { captureWorker } from './capture/captureWorker';
import * as actions from './verificationActions';
import { verificationApi } from './verificationApi';
import { verificationCopy } from './verificationCopy';
import { KYC_LOGGER_PREFIX, VerificationEvent } from './verificationEvents';
import { selectVerificationFlowIntent } from './verificationSlice';
import { VerificationStatus, VerificationType } from './verificationStatus';

const { PHONE_FAILED, CODE_FAILED } = verificationCopy.VerifyPhoneNumberScreen;
/**
 * Milliseconds between two questions about the email's status.
 */
const POLL_PAUSE = 2000;

/**
 * Puts the feature's own action instead of flowTrackingEvent, so that the prefix and the intent
 * are added in one place, onTrack.
 */
function* track(event: VerificationEvent, type: FlowType, data?: Record<string, unknown>) {
  yield* put(actions.verificationFlowTrackingEvent({ event, type, data }));
}

/**
 * Tells the user of a failure by toast and by touch. The state isn't changed here, so callers put
 * their failure action first.
 */
function* refuse(text: string) {
  yield* put(send({ text }));
  yield* put(triggerHapticFeedback('notificationError'));
}

/**
 * A finished step can change what the backend says of the user, so both are asked for anew. The
 * two puts only start the requests; the caller goes on without their answers.
 */
function* refreshUser() {
  yield* put(getEnvironmentVariables.request());
  yield* put(getUserData.request());
}

/**
 * Asks for a code to be sent. A status in the answer means success, and its absence failure,
 * whatever else came back.
 */
function* onSubmitPhone({ payload }: ReturnType<typeof actions.submitPhoneForVerification.request>) {
  const { phoneNumber, twoFa, sourceRegistrationFlow } = payload;
  const { data: verificationStatus } = yield* call(
    verificationApi.submitPhoneForVerification,
    phoneNumber,
    twoFa,
    sourceRegistrationFlow,
  );
  // Holds the outcome back for a moment, so the loading state lasts at least this long even if the
  // answer is quick.
  yield* delay(AnimationDurations.delayed);
  if (verificationStatus) {
    yield* put(actions.submitPhoneForVerification.success({ verificationStatus, twoFa }));
    yield* refreshUser();
  } else {
    // Carries no payload: the slice then lowers its flag and leaves the phone's status alone.
    yield* put(actions.submitPhoneForVerification.failure());
    yield* refuse(PHONE_FAILED);
  }
}

/**
 * Checks the typed code. Unlike the submission above, it goes by the answer's success flag, and a
 * wrong code marks the check as failed.
 */
function* onVerifyCode({ payload }: ReturnType<typeof actions.verifyPhoneCode.request>) {
  const { phoneNumber, code, twoFa, onSuccessGoToRoute } = payload;
  // Read before the call, while the page that asked is still in front.
  const page = pageInFront();
  const { success } = yield* call(verificationApi.verifyPhoneCode, phoneNumber, code);
  yield* delay(AnimationDurations.delayed);
  if (!success) {
    yield* put(actions.verifyPhoneCode.failure({ twoFa }));
    yield* refuse(CODE_FAILED);
    return;
  }
  yield* put(actions.verifyPhoneCode.success({ onSuccessGoToRoute, twoFa }));
  yield* refreshUser();
  yield* put(triggerHapticFeedback('notificationSuccess'));
  // The route is optional; without one the user stays on the page and only the state changes.
  if (onSuccessGoToRoute) navigateFrom(page, onSuccessGoToRoute, sideways);
}

/**
 * Submits the address and, on success, opens the page that waits for the confirmation. That page
 * receives onSuccessGoToRoute, since the address isn't necessarily confirmed yet.
 */
function* onSubmitEmail({ payload }: ReturnType<typeof actions.submitEmailForVerification.request>) {
  const { email, sourceRegistrationFlow, onSuccessGoToRoute } = payload;
  const page = pageInFront();
  const { data: verificationStatus, errors } = yield* call(
    verificationApi.submitEmailForVerification,
    email,
    sourceRegistrationFlow,
  );
  yield* delay(AnimationDurations.delayed);
  if (verificationStatus) {
    yield* put(actions.submitEmailForVerification.success({ verificationStatus, onSuccessGoToRoute }));
    yield* track(VerificationEvent.VERIFY_EMAIL_SUBMIT, FlowType.SUCCESS);
    // A first e-mail is waited for since it was asked for, another one from now on.
    navigateFrom(page, Routes.VerifyEmailAddressSentScreen, { ...sideways, onSuccessGoToRoute });
  } else {
    // Marks the email check as failed in the slice, while the event after it takes the backend's
    // errors along.
    yield* put(actions.submitEmailForVerification.failure());
    yield* track(VerificationEvent.VERIFY_EMAIL_SUBMIT, FlowType.FAIL, { error: errors });
    yield* refuse(verificationCopy.VerifyEmailAddressScreen.EMAIL_FAILED);
  }
}

/** Asks until the backend knows that the link in the e-mail has been followed, or that it won't be. */
function* onCheckEmail() {
  // Ends only by one of the two returns. Answers of 'processing', 'processing', 'verified' mean
  // three calls with two pauses of 2000 ms between them, then success.
  for (;;) {
    const { data: state } = yield* call(verificationApi.getStatus, VerificationType.EMAIL);
    if (state === VerificationStatus.VERIFIED) {
      yield* put(actions.checkForEmailVerificationStatus.success({ verificationStatus: state }));
      return;
    }
    // Only these two statuses are worth waiting on. 'failed' ends the loop, and so does an answer
    // without a status, so a call that brings no data isn't repeated.
    if (state !== VerificationStatus.UNVERIFIED && state !== VerificationStatus.PROCESSING) {
      yield* put(actions.checkForEmailVerificationStatus.failure());
      return;
    }
    yield* delay(POLL_PAUSE);
  }
}

/**
 * Unlike the phone and email handlers, accepts no status but 'verified'. Every other answer,
 * 'processing' included, takes the failure path.
 */
function* onSubmitSSN({ payload }: ReturnType<typeof actions.submitSSNForVerification.request>) {
  const { ssn, onSuccessGoToRoute, onFailureGoToRoute } = payload;
  const page = pageInFront();
  const result = yield* call(verificationApi.submitSSNForVerification, ssn);
  const event = VerificationEvent.VERIFY_I2C_SUBMIT;
  if (result.data === VerificationStatus.VERIFIED) {
    const verificationStatus = result.data;
    yield* put(actions.submitSSNForVerification.success({ verificationStatus, onSuccessGoToRoute }));
    yield* track(event, FlowType.SUCCESS);
    if (onSuccessGoToRoute) navigateFrom(page, onSuccessGoToRoute, sideways);
    return;
  }
  // An answer that is neither verified nor has errors leaves an empty list, so that the slice and
  // the search below can rely on an array.
  const errors = result.errors ?? [];
  yield* put(actions.submitSSNForVerification.failure({ errors, onFailureGoToRoute }));
  yield* track(event, FlowType.FAIL, { response: result });
  // A request for documents is a way on rather than an end, so it goes before onFailureGoToRoute,
  // which is then ignored. The documents page gets its own route for success instead of the
  // caller's.
  if (errors.some(({ code }: { code?: string }) => code === 'submit_documents')) {
    navigateFrom(page, Routes.VerifyDocumentsIntroScreen, {
      onSuccessGoToRoute: Routes.CreditBuilderCardOnboardingChecklistScreen,
    });
  } else if (onFailureGoToRoute) navigateFrom(page, onFailureGoToRoute, sideways);
}

/**
 * Fetches one flow and files it under its id. On failure the slice keeps the copy it had, if there
 * was one.
 */
function* onGetFlow({ payload: { flowId } }: ReturnType<typeof actions.getVerificationFlow.request>) {
  const response = yield* call(verificationApi.getFlowStatus, flowId);
  const event = VerificationEvent.CHECKLIST_ITEMS_API_RESPONSE;
  if (response.success) {
    yield* put(actions.getVerificationFlow.success({ flowId, data: response.data }));
    yield* track(event, FlowType.SUCCESS, { flowId, response });
  } else {
    yield* put(actions.getVerificationFlow.failure());
    yield* track(event, FlowType.FAIL, { flowId, exception: response.errors });
  }
}

/**
 * The intent is read when the event is recorded, not when the flow began. The payload is spread
 * last, so a field of the same name in it would win over prefix or intent.
 */
function* onTrack({ payload }: ReturnType<typeof actions.verificationFlowTrackingEvent>) {
  const intent = yield* select(selectVerificationFlowIntent);
  yield* put(flowTrackingEvent.request({ prefix: KYC_LOGGER_PREFIX, intent, ...payload }));
}

export function* rootSaga() {
  yield* onEach(actions.submitPhoneForVerification.request, onSubmitPhone);
  yield* onEach(actions.verifyPhoneCode.request, onVerifyCode);
  yield* onEach(actions.submitEmailForVerification.request, onSubmitEmail);
  yield* on(actions.checkForEmailVerificationStatus.request, onCheckEmail);
  yield* onEach(actions.submitSSNForVerification.request, onSubmitSSN);
  yield* on(actions.getVerificationFlow.request, onGetFlow);
  // Every call of track depends on this line: without it the events would be put and go no
  // further.
  yield* onEach(actions.verificationFlowTrackingEvent, onTrack);
  yield* captureWorker();
}
