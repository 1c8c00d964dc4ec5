import { call, put } from 'typed-redux-saga';
import { authApi } from '@/features/wayIn/authentication/authApi';
import { navigateFrom, navigatorReset, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { send, ToastType } from '@/notices/toasts';
import {
  logOut,
  setAPIAuthToken,
  setAuthenticated,
  setBaseURL,
  setCSRFToken,
  userChanged,
} from '@/state/shared/actions';
import { apiAuthTokenSelector, isAuthenticatedUser, selectDeviceId } from '@/state/shared/selectors';
import { startUpSteps } from '@/state/startUpSteps';
import { select, takeEvery, takeLatest, whileLoading } from '@/state/workers';
import * as actions from '../pawGateActions';
import { pawGateApi } from '../pawGateApi';
import { menuApi } from './menuApi';
import { testingNotifications } from './notificationWorkers';
import { pawGateCopy as copy } from './pawGateCopy';
import { endAsVisitor, handleCreateCustomPersona, handleCreatePersona, restartApp } from './personaWorkers';

const { setLoadingPersona } = actions;

/** The last outcome takes the place of the one before. */
const REGISTRATION = 'admin_device';

function* handleRegisterAdminDevice({ payload }: ReturnType<typeof actions.registerAdminDevice.request>) {
  const page = pageInFront();
  const { redirectTo, ...device } = payload;
  const { success } = yield* call(menuApi.registerAdminDevice, device);
  if (!success) {
    const text = copy.REGISTER_ADMIN_DEVICE_FAILED;
    yield* put(snackbarShow({ id: REGISTRATION, type: SnackbarType.ERROR, text }));
    return;
  }
  if (device.adminEmail) {
    yield* put(actions.setAdminUserEmail(device.adminEmail));
    const text = copy.REGISTER_ADMIN_DEVICE_SUCCESS(device.adminEmail);
    yield* put(snackbarShow({ id: REGISTRATION, type: SnackbarType.SUCCESS, text }));
  }
  navigateFrom(page, redirectTo, sideways);
}

function* handlePawGateAppConfiguration({
  payload: { baseURL, apiAuthToken, localServerSubdomain },
}: ReturnType<typeof actions.setPawgateAppConfiguration>) {
  yield* put(setLoadingPersona(true));
  // The field begins with the token that is there, which visitors have, too.
  if (apiAuthToken && apiAuthToken !== (yield* select(apiAuthTokenSelector))) {
    yield* put(userChanged());
    yield* put(setAuthenticated(true));
    yield* put(actions.setPawGateisLoggedIn(true));
    yield* put(setAPIAuthToken(apiAuthToken));
  }
  if (localServerSubdomain) yield* put(actions.setLocalServerSubdomain(localServerSubdomain));
  yield* put(setBaseURL(baseURL));
  yield* put(setCSRFToken(null));
  yield* put(setLoadingPersona(false));
  yield* restartApp();
}

const FAILED = 'Something went wrong';
const toast = (text: string, type: ToastType = ToastType.error) =>
  send({ text, type, autoDismissAfter: 3000 });

function* handleSignInAsTestingUser({
  payload: { email, userId },
}: ReturnType<typeof actions.signInAsTestingUser>) {
  const page = pageInFront();
  if (yield* select(isAuthenticatedUser)) yield* put(logOut.request({ restartApp: false }));
  const deviceToken = yield* select(selectDeviceId);
  const { data: way } = yield* call(pawGateApi.authenticateStagingUser, { email, deviceToken });
  const { data: session } = way?.token
    ? yield* call(authApi.login, { deviceToken, authToken: way.token, fallbackCode: '' })
    : {};
  if (!session?.authenticated) {
    yield* endAsVisitor();
    yield* put(toast(FAILED));
    navigateFrom(page, Routes.PawGateCustomPersonaModal);
    return;
  }
  yield* put(setCSRFToken(session.csrfToken ?? null));
  yield* put(setAuthenticated(true));
  yield* put(toast(`Successfully signed in as user ${userId}!`, ToastType.success));
  yield* call(startUpSteps.initialize);
  navigatorReset({ index: 0, routes: [{ name: Routes.ScreenTabNavigator, params: {} }] });
}

function* getAbTests() {
  yield* put(actions.getAbTests.success(yield* call(menuApi.getAbTests)));
}

function* getTestingUsers({ payload: { email } }: ReturnType<typeof actions.getTestingUsers.request>) {
  yield* put(actions.getTestingUsers.success(yield* call(menuApi.getTestingUsers, email)));
}

/** They outlive the users whom they sign in and out: none of them is anybody's in particular. */
export function* rootSaga() {
  yield* takeEvery(actions.setPawgateAppConfiguration, handlePawGateAppConfiguration);
  yield* takeEvery(actions.createPersona, handleCreatePersona);
  yield* takeEvery(actions.createCustomPersona, handleCreateCustomPersona);
  yield* takeEvery(
    actions.registerAdminDevice.request,
    whileLoading(setLoadingPersona, handleRegisterAdminDevice),
  );
  yield* takeEvery(actions.signInAsTestingUser, whileLoading(setLoadingPersona, handleSignInAsTestingUser));
  yield* takeEvery(actions.getAbTests.request, getAbTests);
  // Of two admins, the one whose device this is now.
  yield* takeLatest(actions.getTestingUsers.request, getTestingUsers);
  yield* testingNotifications();
}
