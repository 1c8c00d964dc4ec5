/*
 * Sends the personal details of the sign-up, in one worker without and one with a check of the
 * social security number. Both mark their request as PROCESSING, cover the form and call the
 * backend, then store the outcome that the form reads. The second goes on to the verification
 * feature and waits for its verdict, which may be success, a wrong number, a demand for papers or
 * too many tries.
 */
import { call, delay, put, take } from 'typed-redux-saga';
import { isPlainNo } from '@/api/exchange';
import { AsyncJobErrorCodes, AsyncJobErrorType, AsyncJobFormErrorField } from '@/api/jobEnumerations';
import { FlowType, RequestState } from '@/config/enumerations';
import { FeatureFlag } from '@/config/features';
import { salaryAdvanceApi } from '@/features/advances/salaryAdvance/salaryAdvanceApi';
import { getUserData } from '@/features/profile/user/userSlice';
import { submitSSNForVerification } from '@/features/profile/verification/verificationActions';
import type { VerificationError } from '@/features/profile/verification/verificationApi';
import { navigateFrom, navigatorNavigate, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { sayThatItFailed } from '@/notices/toasts';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { onFirst, select } from '@/state/workers';
import * as actions from '../cardActions';
import { CreditBuilderCardRequest, type RequestError } from '../cardState';
import { OnboardingEvent } from '../onboardingEvents';
import { signUpApi, toRequestErrors } from '../signUpApi';
import { mapAsyncJobNormalErrorToMessage } from '../signUpErrors';
import { setRequest } from './requests';
import { track } from './signUpTracking';

const { NONE, PROCESSING, SUCCESSFUL } = RequestState;
const { PERSONAL_DETAILS, PERSONAL_DETAILS_KYC } = CreditBuilderCardRequest;
const { CBC_DETAILS_FORM } = OnboardingEvent;

/** Covers the form until its request has ended. */
const cover = (request: CreditBuilderCardRequest) =>
  navigatorNavigate(Routes.CreditBuilderCardOnboardingPersonalDetailsVerifyingModal, { request });

function* onDetails({ payload }: ReturnType<typeof actions.updatePersonalDetails.request>) {
  // Set before the cover opens, so that the cover finds a request under way.
  yield* setRequest(PERSONAL_DETAILS, PROCESSING);
  cover(PERSONAL_DETAILS);
  // The flag only chooses the backend. Both calls take the same payload, and their answers are
  // handled alike below.
  const isForCard = yield* select(selectHasFeatureFlag, FeatureFlag.VORDA_DETAILS_UPDATE);
  const response = yield* call(
    isForCard ? signUpApi.updateUserDetailsKYC : salaryAdvanceApi.updateUserDetails,
    payload,
  );
  if (response.success) {
    yield* put(actions.updatePersonalDetails.success());
    yield* setRequest(PERSONAL_DETAILS, SUCCESSFUL);
    yield* track(CBC_DETAILS_FORM, FlowType.SUCCESS);
    // The next steps fill in what was typed here: the phone number, for one.
    yield* put(getUserData.request());
    yield* put(getEnvironmentVariables.request());
    return;
  }
  // Form errors are left to the fields, so one of them is enough to silence the toast.
  const errors = toRequestErrors(response);
  yield* put(actions.updatePersonalDetails.failure({ request: PERSONAL_DETAILS, errors }));
  // The form shows what is wrong with its fields.
  if (!errors.some(({ type }) => type === AsyncJobErrorType.FORM_ERROR)) {
    // Only a plain no from the backend gets a text by its reason, taken from the first error. Any
    // other failure passes `undefined` and so names no reason.
    yield* sayThatItFailed(isPlainNo(response.kind) ? mapAsyncJobNormalErrorToMessage(errors[0]) : undefined);
  }
  yield* track(CBC_DETAILS_FORM, FlowType.FAIL, { response });
}

/**
 * The errors go to the form and the reason to the snackbar, and the two may differ. By default the
 * first error is the reason; with an empty list it is undefined, and the general text is shown.
 */
function* refuse(errors: RequestError[], reason: RequestError | undefined = errors[0]) {
  yield* put(actions.updatePersonalDetailsKYC.failure({ request: PERSONAL_DETAILS_KYC, errors }));
  yield* put(snackbarShow({ text: mapAsyncJobNormalErrorToMessage(reason), type: SnackbarType.ERROR }));
}

const wrongNumber: RequestError = {
  type: AsyncJobErrorType.FORM_ERROR,
  field: AsyncJobFormErrorField.SSN,
  message: AsyncJobErrorCodes.INVALID_SSN,
};

/**
 * Works in two stages: the details are saved first, and only then is the number checked. A refusal
 * in the first stage ends the work before any check is asked for.
 */
function* onDetailsWithNumber({ payload }: ReturnType<typeof actions.updatePersonalDetailsKYC.request>) {
  yield* setRequest(PERSONAL_DETAILS_KYC, PROCESSING);
  cover(PERSONAL_DETAILS_KYC);
  // Remembered before the first wait, since other pages may be in front by the time `navigateFrom`
  // needs it.
  const page = pageInFront();
  const response = yield* call(signUpApi.updateUserDetailsKYC, payload);
  if (!response.success) {
    yield* refuse(toRequestErrors(response));
    yield* track(CBC_DETAILS_FORM, FlowType.FAIL, { response });
    return;
  }
  // The details are saved by now, so the user is loaded again whatever the check will say.
  yield* put(getUserData.request());

  // Travels with the request for the check; the success branch below opens no page itself.
  const onSuccessGoToRoute = Routes.CreditBuilderCardOnboardingChecklistScreen;
  yield* put(submitSSNForVerification.request({ ssn: payload.ssn, onSuccessGoToRoute }));
  // Holds this worker until the check has ended either way, as the cover's request must not end
  // sooner.
  const { type, payload: outcome } = yield* take<{
    type: string;
    payload: { errors?: VerificationError[] };
  }>([submitSSNForVerification.success.type, submitSSNForVerification.failure.type]);
  if (type === submitSSNForVerification.success.type) {
    // The action carries the request's name, and no `setRequest` follows as it does in
    // `onDetails`.
    yield* put(actions.updatePersonalDetailsKYC.success(PERSONAL_DETAILS_KYC));
    yield* track(CBC_DETAILS_FORM, FlowType.SUCCESS);
    return;
  }
  // A failure may come without errors; the empty list then leads to the wrong-number branch.
  const { errors = [] } = outcome;
  // Papers are recognised by an error's `code`, too many tries by its `reason`.
  const isAskedForPapers = errors.some(({ code }) => code === AsyncJobErrorCodes.SUBMIT_DOCUMENTS);
  const hasTriedTooOften = errors.some(({ reason }) => reason === AsyncJobErrorCodes.RATE_LIMIT);
  if (!isAskedForPapers && !hasTriedTooOften) {
    const reason = AsyncJobErrorCodes.INVALID_SSN;
    // `wrongNumber` marks the field, but as a form error it would get only the general text in the
    // snackbar. The NORMAL reason beside it is what lets the mapper look up a text.
    yield* refuse([wrongNumber], { type: AsyncJobErrorType.NORMAL, reason });
    return;
  }
  // The check itself opens the page for the papers, from this one: it must be there until then.
  yield* delay(0);
  if (hasTriedTooOften) navigateFrom(page, Routes.VerificationFailureScreen);
  // Neither success nor failure: the request simply ends, and no error is put on the form.
  yield* setRequest(PERSONAL_DETAILS_KYC, NONE);
}

export function* detailsSaga() {
  yield* onFirst(actions.updatePersonalDetails.request, onDetails);
  yield* onFirst(actions.updatePersonalDetailsKYC.request, onDetailsWithNumber);
}
