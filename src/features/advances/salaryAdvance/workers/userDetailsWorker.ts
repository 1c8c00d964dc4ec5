/*
 * Follows up on saved user details, depending on the flow in which they were changed. After the
 * Plus onboarding address they are passed on to the salary advance backend, and the next page
 * opens only if that succeeds. After an address correction for a card, the drawers of that flow
 * are closed. Other flows, or none, need nothing here.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents, AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import { selectUserData } from '@/features/profile/user/userSlice';
import { findOpenRoute, navigateFrom, navigatorRemoveWhere } from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { onEach, select, whileLoading } from '@/state/workers';
import { setSalaryAdvanceIsLoading } from '../salaryAdvanceActions';
import { salaryAdvanceApi } from '../salaryAdvanceApi';

/** The drawers in which somebody has put right the address that a card belongs to. */
const addressDrawers: Partial<Record<UserDetailsUpdateFlow, RouteName[]>> = {
  [UserDetailsUpdateFlow.AVS_SELF_RESOLVE_ADDRESS_ONLY]: [
    Routes.SalaryAdvanceUpdateAddressDrawer,
    Routes.AddressMismatchDrawer,
  ],
  [UserDetailsUpdateFlow.AVS_SELF_RESOLVE_CARD_AND_ADDRESS]: [Routes.SalaryAdvanceUpdateAddressDrawer],
};

/** Whoever lends must know the details, too. */
function* onDetailsSaved({ payload: { flow } }: ReturnType<typeof updateUserDetails.success>) {
  if (flow === UserDetailsUpdateFlow.PLUS_ONBOARDING_ADDRESS) {
    // Looked up before the call, since the user may have left the page by the time the answer
    // comes. It is undefined if the page isn't open.
    const page = findOpenRoute(({ name }) => name === Routes.PlusOnboardingAddressScreen)?.key;
    const { success } = yield* call(salaryAdvanceApi.updateUserDetails, yield* select(selectUserData));
    if (success) {
      navigateFrom(page, Routes.VerifyPhoneNumberScreen, {
        ...sideways,
        onSuccessGoToRoute: Routes.PlusOnboardingChecklistScreen,
      });
    } else {
      logEventDeprecated(AnalyticEvents.UPDATE_USER_DETAILS_FAILED, { flow: AnalyticFlow.PLUS_SIGN_UP });
      yield* put(snackbarShow({ text: 'Something went wrong, try again', type: SnackbarType.ERROR }));
    }
  }
  // A flow without an entry closes nothing. AVS_SELF_RESOLVE_CARD_AND_ADDRESS closes only the
  // update drawer, so an open AddressMismatchDrawer stays.
  const drawers = flow && addressDrawers[flow];
  if (drawers) navigatorRemoveWhere(({ name }) => drawers.includes(name));
}

export function* userDetailsWorker() {
  yield* onEach(updateUserDetails.success, whileLoading(setSalaryAdvanceIsLoading, onDetailsSaved));
}
