/*
 * Carries sign-up and sign-in requests to the chat API as sagas that start on the registration
 * slice's actions. Both flows note the page in front before any request, so that the later
 * navigation starts from there, and both mark whether the user is new. Sign-up then goes to the
 * e-mail page or, given a token, straight into the log-in; sign-in goes to the requested route
 * whatever the answer. Resending a mail and submitting a code are single calls beside them.
 */
import { call, delay, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getCurrentEnvironment } from '@/config/buildConfig';
import { AdFeature, DeviceRiskContext, ENVIRONMENT } from '@/config/enumerations';
import { authenticateStagingUser } from '@/devmenu/pawGateActions';
import { selectPawGateUSUserOverride } from '@/devmenu/pawGateSlice';
import { selectUserReferralCode, setUserLocalAttributionData } from '@/features/profile/user/userSlice';
import { selectHasSeenAd } from '@/features/shell/device/deviceSlice';
import { navigateFrom, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { sendDeviceRiskData } from '@/state/shared/actions';
import { selectDeviceId } from '@/state/shared/selectors';
import { select, takeEvery } from '@/state/workers';
import { setVerifiedPhoneNumber } from '../authentication/authenticationSlice';
import { VALIDATION_ERRORS } from './copy/registrationCopy';
import { localChatApi } from './localChatApi';
import { logInFromLink } from './logInFromLink';
import { logInOnceOnline } from './logInWorker';
import {
  registrationLoading,
  resendRegistrationEmail,
  selectSignUpDetails,
  setIsNewUser,
  setRegistrationEmail,
  setRegistrationError,
  signIn,
  signUp,
  submitFallbackCode,
} from './registrationSlice';
import { registrationTimings } from './registrationTimings';
import { SignInType } from './signInEnums';

const { UI_DELAY } = registrationTimings;

/**
 * Derived from the action, so the payload is described in one place. If no member carried the
 * literal, `Extract` would give `never` and the destructuring in the validators below would not
 * compile.
 */
type SignInRequest = ReturnType<typeof signIn.request>['payload'];
type EmailSignIn = Extract<SignInRequest, { type: 'email' }>;
type PhoneSignIn = Extract<SignInRequest, { type: 'phone' }>;

/** The page that waits for the answer. A drawer that has asked is gone a moment later. */
function* waitingPage() {
  yield* delay(0);
  return pageInFront();
}

/**
 * Details, device and referral code are read once, before the request. What is typed while it runs
 * changes neither the account being created nor the address stored afterwards.
 */
function* signUpUser({ payload: { authToken } }: ReturnType<typeof signUp.request>) {
  const page = yield* waitingPage();
  const details = yield* select(selectSignUpDetails);
  const deviceId = yield* select(selectDeviceId);
  const referralCode = yield* select(selectUserReferralCode);
  yield* put(setIsNewUser(true));
  // Whoever signs up is found by the new address, not by a number that was tried before.
  yield* put(setVerifiedPhoneNumber(''));
  logEventDeprecated(AnalyticEvents.PRE_SIGN_UP_REFERRAL_CODE, {
    referral_code: referralCode || 'no_referral_code_present',
  });

  const { success: isCreated } = yield* call(localChatApi.createUser, {
    details,
    deviceId,
    isUSUser: yield* select(selectPawGateUSUserOverride),
    hasSeenCardAd: yield* select(selectHasSeenAd, AdFeature.CREDIT_BUILDER_CARD),
    referralCode,
    authToken,
  });
  // The form stays busy through the pause, since loading ends only with the failure action. That
  // action also starts `createUserFailure`, which sets the message. The referral code is still in
  // the state, so another attempt sends it again.
  if (!isCreated) {
    yield* delay(UI_DELAY);
    yield* put(signUp.failure());
    return;
  }

  yield* put(sendDeviceRiskData.request({ context: DeviceRiskContext.SIGNUP }));
  yield* put(setRegistrationEmail(details.email));
  // Cleared only once the account exists, so the code is not sent with a later sign-up. The
  // request above used the copy read at the start.
  yield* put(setUserLocalAttributionData({ referral_code: undefined }));
  yield* delay(UI_DELAY);
  yield* askForTestLink(details.email, deviceId);
  const event = { page_name: 'signup_form', is_milestone_event: true, flow: 'registration' };
  logEventDeprecated(AnalyticEvents.SIGNUP_SUCCESS, event, true);

  // Without a token the user must first open the mail, so success is reported with that page as
  // its route. With a token `signUp.success` is never put, which is why loading has to be ended by
  // hand below.
  if (!authToken) {
    yield* put(signUp.success(Routes.CheckEmailScreen));
    navigateFrom(page, Routes.CheckEmailScreen);
    return;
  }
  yield* call(logInFromLink, {
    authenticationToken: authToken,
    isNewUser: true,
    isEmailPreviouslyVerified: true,
  });
  // If the log-in has failed, the user comes back to the form, whose button must work again.
  yield* put(registrationLoading(false));
}

/**
 * Runs after the reducer has handled `signUp.failure`. The message stays until the next sign-in or
 * sign-up request clears it, or another error is set.
 */
function* createUserFailure() {
  yield* put(setRegistrationError(VALIDATION_ERRORS.FAILED_CREATE_USER));
}

function* signInUser({ payload }: ReturnType<typeof signIn.request>) {
  const page = yield* waitingPage();
  yield* put(setIsNewUser(false));
  // `yield*` binds more loosely than the conditional, so it delegates to whichever generator was
  // picked and receives its boolean.
  const hasSent = yield* payload.type === SignInType.EMAIL ? validateEmail(payload) : validatePhone(payload);
  yield* put((hasSent ? signIn.success : signIn.failure)(payload.goToRoute));
  navigateFrom(page, payload.goToRoute);
}

function* validateEmail({ email }: EmailSignIn) {
  yield* put(setVerifiedPhoneNumber(''));
  // Also when the request fails: the next page offers to send the e-mail again.
  yield* put(setRegistrationEmail(email));
  const deviceId = yield* select(selectDeviceId);
  const { success } = yield* call(localChatApi.verifyEmailUser, { email, deviceId });
  // A refusal ends here, before the test link, the success event and the pause.
  if (!success) return false;
  yield* askForTestLink(email, deviceId);
  logEventDeprecated(AnalyticEvents.LOGIN_SUCCESS, { flow: 'login', signInType: SignInType.EMAIL });
  yield* delay(UI_DELAY);
  return true;
}

function* validatePhone({ phoneNumber, maskedEmail }: PhoneSignIn) {
  // The user typed only a number, so the masked address is what the next page can show. Like the
  // e-mail path, this is stored before the request and so survives a failure.
  yield* put(setRegistrationEmail(maskedEmail));
  const deviceId = yield* select(selectDeviceId);
  const { success } = yield* call(localChatApi.verifyPhoneUser, { phoneNumber, deviceId });
  if (!success) return false;
  logEventDeprecated(AnalyticEvents.LOGIN_SUCCESS, { flow: 'login', signInType: SignInType.PHONE });
  yield* delay(UI_DELAY);
  return true;
}

/** The developer menu offers a link for the address, so that testers need no mailbox. */
function* askForTestLink(email: string, deviceToken: string) {
  if (getCurrentEnvironment() === ENVIRONMENT.PRODUCTION) return;
  yield* put(authenticateStagingUser.request({ email, deviceToken }));
}

/**
 * Repeats the request that sign-in made for the same type, but leaves the stored address, the
 * loading flag and the current page alone.
 */
function* triggerResendRegistrationEmail({ payload }: ReturnType<typeof resendRegistrationEmail.request>) {
  const deviceId = yield* select(selectDeviceId);
  if (payload.type === SignInType.EMAIL) {
    yield* call(localChatApi.verifyEmailUser, { email: payload.email, deviceId });
  } else {
    yield* call(localChatApi.verifyPhoneUser, { phoneNumber: payload.phoneNumber, deviceId });
  }
}

function* submitCode({ payload }: ReturnType<typeof submitFallbackCode>) {
  logEventDeprecated(AnalyticEvents.AUTH_WITH_CODE);
  yield* call(logInOnceOnline, payload);
}

/**
 * `signUp.failure` is both put and listened for in these sagas: `signUpUser` ends with it, and the
 * listener here turns it into the form's error.
 */
export function* rootSaga() {
  yield* takeEvery(resendRegistrationEmail.request, triggerResendRegistrationEmail);
  yield* takeEvery(signIn.request, signInUser);
  yield* takeEvery(signUp.request, signUpUser);
  yield* takeEvery(signUp.failure, createUserFailure);
  yield* takeEvery(submitFallbackCode, submitCode);
}
