/*
 * Carries out the requests that the user slice declares: it calls the backend, puts the success or
 * failure action and then does what follows from it, such as identifying the user to other
 * services, navigating or showing a notice. Where a page change follows, the page in front is
 * noted before the call, because the user may have moved on by the time the answer comes. Results
 * are put into the store before navigating, so that the next page finds them there.
 */
import { call, delay, put, race } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse, logEventDeprecated } from '@/analytics/analyticsLogging';
import { assignUserIdentifier } from '@/analytics/errorLogger';
import { fetching } from '@/api/settle';
import { buildConfig } from '@/config/buildConfig';
import { setMatchedEmailDetails } from '@/features/wayIn/authentication/authenticationSlice';
import { navigateFrom, navigatorRemoveWhere, pageInFront } from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { attribution } from '@/platform/attribution';
import { messagingEvents } from '@/platform/messagingEvents';
import { outsideAnalytics } from '@/platform/outsideAnalytics';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { supportChat } from '@/platform/supportChat';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { guarded, on, onEach, select } from '@/state/workers';
import { deletionWorker } from './deletion/deletionWorker';
import { userApi } from './userApi';
import type { UserData } from './userData';
import { type FieldError, UserDetailsUpdateFlow, updateUserDetails } from './userDetailsUpdate';
import {
  getAttributions,
  getNotificationTemplate,
  getUserByPhoneNumber,
  getUserData,
  selectIsUserIntercomLoggedIn,
  selectNotificationTemplate,
  selectUserData,
  setUserIsIntercomLoggedIn,
} from './userSlice';

function* onGetUserData() {
  const { data: user } = yield* call(userApi.me);
  if (!user) {
    // Ends the loading state; the services are not told anything, as there is no user to name.
    yield* put(getUserData.failure());
    return;
  }
  yield* put(getUserData.success(user));
  // Each service is told on its own: one that fails must not keep the others from knowing the user.
  for (const identify of [identifyInSupportChat, identifyElsewhere]) yield* guarded(identify)(user);
}

/**
 * Does nothing without a chat id or when already logged in, so it can run after each fetch of the
 * user.
 */
function* identifyInSupportChat({ intercomUserId }: UserData) {
  if (!intercomUserId || (yield* select(selectIsUserIntercomLoggedIn))) return;
  const isIn = yield* call(supportChat.loginIdentified, String(intercomUserId));
  // The mark is set only after a successful login, so after a refusal the next fetch tries again.
  if (isIn) yield* put(setUserIsIntercomLoggedIn(true));
}

function* identifyElsewhere({ id, chosenName, email }: UserData) {
  assignUserIdentifier(id);
  // Wrapped in functions so that each call runs inside its own guard in the loop below, and not
  // while the list is being built. The config values are compared with the text 'false', which as
  // a non-empty string would pass a plain truth test. Spreading a missing or empty `chosenName`
  // adds no field.
  const services = [
    () => attribution.setCustomerUserId(id),
    () => outsideAnalytics.setUserId(id),
    () => buildConfig.SMART_LOOK_KEY !== 'false' && sessionRecorder.setUser(id),
    () =>
      buildConfig.CUSTOMER_IO_SITE_ID !== 'false' &&
      messagingEvents.identify(id, { ...(chosenName && { first_name: chosenName }), email }),
  ];
  for (const tell of services) yield* guarded(tell)();
}

const FAILED = 'Something went wrong, try again';

function* onUpdate({ payload }: ReturnType<typeof updateUserDetails.request>) {
  const { flow, intent, onSuccessGoToRoute } = payload;
  const page = pageInFront();
  // Read before the call, while the store still holds the old details: `onlyTyped` needs them to
  // see whether an emptied field had anything in it.
  const stored = yield* select(selectUserData);
  const { data: userData, errors = [] } = yield* call(userApi.update, payload.userData, stored);
  if (userData) {
    yield* put(updateUserDetails.success({ userData, onSuccessGoToRoute, flow, intent }));
    if (flow === UserDetailsUpdateFlow.PLUS_ONBOARDING_ADDRESS) yield* put(getEnvironmentVariables.request());
    if (onSuccessGoToRoute) {
      navigateFrom(page, onSuccessGoToRoute as RouteName, sideways);
    }
    return;
  }
  // The flow goes along so that whoever listens can tell whether the failure concerns them.
  yield* put(updateUserDetails.failure({ errors, flow }));
  for (const error of errors) logEventDeprecated('plus_onboarding_kyc_error', error);
  // The form shows what is wrong with its fields, and the wallet has words of its own.
  const isToldByForm = errors.some(({ fieldName }: FieldError) => fieldName !== 'base');
  // With an error on 'ssn' the form speaks and no toast appears. With an empty list, or errors on
  // 'base' alone, no field can show it, so the toast does, except in the wallet setup.
  if (!isToldByForm && flow !== UserDetailsUpdateFlow.WALLET_SETUP) yield* sayThatItFailed(FAILED);
}

/** The prompt lies over the page that the user has come for: without a design it gives way. */
const LONGEST_WAIT_FOR_PROMPT = 4000;

function* onGetNotificationTemplate() {
  // The loser of a race is cancelled, so an answer that takes longer than 4000 ms is dropped and
  // `answer` is undefined. That case and a failed call then take the same path below.
  const { answer } = yield* race({
    answer: call(userApi.notificationTemplate),
    tooLate: delay(LONGEST_WAIT_FOR_PROMPT),
  });
  if (answer?.success) {
    yield* put(getNotificationTemplate.success(answer.data));
    return;
  }
  // One in the last known design stays until it is answered.
  if (yield* select(selectNotificationTemplate)) return;
  // Whoever has answered the prompt by now is on another page.
  navigatorRemoveWhere(({ name }) => name === Routes.NotificationsModal);
}

/** Someone who signs in by phone: the account found is offered, nobody found leads to sign-up. */
function* onGetUserByPhoneNumber({ payload }: ReturnType<typeof getUserByPhoneNumber.request>) {
  const event = 'login_find_user_by_phone_api_response';
  const page = pageInFront();
  const { data } = yield* call(userApi.getUserByPhoneNumber, payload.phoneNumber);
  if (data) {
    logEventApiResponse({ name: event, statusType: AnalyticsStatusType.SUCCESS, extra: { data } });
    // Stored before the drawer opens, so that the account to be offered is already there when it
    // renders.
    yield* put(setMatchedEmailDetails(data));
    yield* put(getUserByPhoneNumber.success());
    navigateFrom(page, Routes.LoginDrawer, { stageKey: 'is_this_you' });
  } else {
    logEventApiResponse({ name: event, statusType: AnalyticsStatusType.FAILED });
    yield* put(getUserByPhoneNumber.failure());
    navigateFrom(page, Routes.SignUpScreen);
  }
}

/**
 * Ties each request action to its worker. Every line has to return before the next one runs, so a
 * call that blocks here would leave the workers below it unregistered. The attributions need no
 * worker of their own, because nothing follows once they are stored.
 */
export function* rootSaga() {
  yield* on(getUserData.request, onGetUserData);
  yield* onEach(updateUserDetails.request, onUpdate);
  yield* deletionWorker();
  yield* on(getAttributions.request, fetching(userApi.attributions, getAttributions.success));
  yield* on(getNotificationTemplate.request, onGetNotificationTemplate);
  yield* on(getUserByPhoneNumber.request, onGetUserByPhoneNumber);
}
