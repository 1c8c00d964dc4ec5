/*
 * Sets the device's status bar on each route change: hidden, light or dark, by the two lists of
 * routes. A status bar action can override that choice, but nothing here remembers it, so the next
 * route change decides anew.
 */
import { type RouteName, Routes } from '@/navigation/routes';
import { statusBar } from '@/platform/statusBar';
import { navigatorRouteChange, setStatusBarType } from '@/state/shared/actions';
import { takeEvery } from '@/state/workers';
import { setStatusToDark, setStatusToLight, statusBarColors } from '@/ui/statusBar';

const setStatusToVisible = () => statusBar.setHidden(false);
const setStatusToHidden = () => statusBar.setHidden(true);

const hiddenOn = new Set<RouteName>([
  Routes.NotificationsModal,
  Routes.FenuStoriesModal,
  Routes.WebViewModal,
  Routes.DirectDepositGetPaidEarlyScreen,
  Routes.GrocerySpendChallengeExplainerScreen,
]);

/**
 * A route in neither list gets the dark style.
 */
const lightOn = new Set<RouteName>([
  Routes.ChatScreen,
  Routes.DashboardScreen,
  Routes.BorrowInstallmentLoanScreen,
  Routes.DisconnectedPlusResubscribeUpsell,
  Routes.PlusResubscribeUpsell,
  Routes.PlusOnboardingSubscriptionSuccessScreen,
  Routes.PlusOnboardingSubscriptionWelcomeScreen,
  Routes.PDFModal,
  Routes.PlusEditBillingDateSuccessScreen,
  Routes.CheckingEligibilityScreen,
  Routes.EligibilitySuccessScreen,
  Routes.NotificationsCenterScreen,
  Routes.CreditBuilderCardOnboardingPaymentFailureScreen,
  Routes.DirectDepositPerksScreen,
]);

function setStatusBarColor({ payload: { routeName } }: ReturnType<typeof navigatorRouteChange>) {
  // Checked first, so hiding wins over the light list. The style is left as it was.
  if (hiddenOn.has(routeName)) return setStatusToHidden();
  // Needed when coming from a route that hid the bar, since setting a style alone does not ask for
  // it to be shown.
  setStatusToVisible();
  return lightOn.has(routeName) ? setStatusToLight() : setStatusToDark();
}

function forceSetStatusBarColor({ payload: type }: ReturnType<typeof setStatusBarType>) {
  setStatusToVisible();
  // Here anything but DARK gives light, while a route change falls back to dark.
  return type === statusBarColors.DARK ? setStatusToDark() : setStatusToLight();
}

export function* statusBarWorker() {
  yield* takeEvery(navigatorRouteChange, setStatusBarColor);
  yield* takeEvery(setStatusBarType, forceSetStatusBarColor);
}
