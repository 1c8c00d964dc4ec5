/*
 * Carries out an `updateUser` request from the API call to the notice or the next page. A failure
 * puts the errors in the state and shows a snackbar. A success first fetches the user again, then
 * reports the success and, if the request named a route, goes there. Both ways are logged as
 * events with the same name and a different status.
 */
import { call, put, take } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse } from '@/analytics/analyticsLogging';
import { interactionsApi } from '@/analytics/interactionsApi';
import { navigateFrom, pageInFront } from '@/navigation/navigationService';
import { sideways } from '@/navigation/routes';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { onEach, select } from '@/state/workers';
import { UserDetailsUpdateFlow } from '../user/userDetailsUpdate';
import { getUserData, selectUserData } from '../user/userSlice';
import { kycApi } from './kycApi';
import { updateUser } from './kycSlice';

const EVENT = 'kyc_update_user';
const SNACKBAR_TIME = 10_000;

/**
 * Words the snackbar by the number of field errors: two or more give the plural text, one gives
 * the text about one thing, and none means that the failure can't be tied to a field.
 */
export function generateUpdateUserErrorMessage(errors: readonly unknown[]) {
  if (errors.length > 1) return "Some of your details aren't valid";
  return errors.length ? "You'll need to fix one thing" : 'Something went wrong, try again';
}

function* onUpdateUser({ payload }: ReturnType<typeof updateUser.request>) {
  const { product, stage, userData, flow, onSuccessGoToRoute, onSuccessParams } = payload;
  // Taken before the first wait, because another page may be in front by the time the answer
  // comes. `navigateFrom` is given the page on which the request began.
  const page = pageInFront();
  logEventApiResponse({ name: EVENT, statusType: AnalyticsStatusType.REQUEST });
  interactionsApi.logInteraction('generateUpdateUserPayload', {});
  const stored = yield* select(selectUserData);
  const { success, errors = [] } = yield* call(kycApi.updateUser, product, stage, userData, stored);
  if (!success) {
    yield* put(updateUser.failure(errors));
    const extra = { errors, totalErrors: errors.length };
    logEventApiResponse({ name: EVENT, statusType: AnalyticsStatusType.FAILED, extra });
    const text = generateUpdateUserErrorMessage(errors);
    yield* put(snackbarShow({ text, type: SnackbarType.ERROR, autoDismissAfter: SNACKBAR_TIME }));
    return;
  }

  yield* put(getUserData.request());
  // Either outcome will do: the details are already saved, so a failed reload doesn't turn the
  // update into a failure. `isLoading` stays true during this wait, as the success is put only
  // afterwards.
  yield* take([getUserData.success.type, getUserData.failure.type]);
  yield* put(updateUser.success({ userData, onSuccessGoToRoute, onSuccessParams, flow }));
  logEventApiResponse({ name: EVENT, statusType: AnalyticsStatusType.SUCCESS });
  if (flow === UserDetailsUpdateFlow.PLUS_ONBOARDING_ADDRESS) yield* put(getEnvironmentVariables.request());
  if (onSuccessGoToRoute) {
    // The order of the spreads matters: a key in `onSuccessParams` replaces the same key of
    // `sideways`. Without params, `sideways` goes alone.
    navigateFrom(page, onSuccessGoToRoute, { ...sideways, ...onSuccessParams });
  }
}

export function* rootSaga() {
  yield* onEach(updateUser.request, onUpdateUser);
}
