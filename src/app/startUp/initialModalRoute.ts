/*
 * Chooses the screen that opens over the tabs, for users who are signed in and past onboarding.
 * The steps are joined by ??, so once one has a screen the later ones don't run. That matters,
 * because a step also clears what it used, counts a reminder or logs an event. Nothing is opened
 * here: the caller gets a route with its params, or an empty object.
 */
import { addDays, isAfter, isSameDay } from 'date-fns';
import { put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { selectRepaymentStatus } from '@/features/advances/salaryAdvance/salaryAdvanceSlice';
import { selectActiveSubscriptionState } from '@/features/plus/subscription/subscriptionSlice';
import { selectDeferredDeepLinkRoute, setUserLocalAttributionData } from '@/features/profile/user/userSlice';
import { hasAdvanceToRepay, hasSubscriptionToPay } from '@/features/shell/notifications/attention/attention';
import {
  extractAppRoutePayload,
  extractServiceNotificationPayload,
} from '@/features/shell/notifications/launchPayload';
import {
  handleInitialNotification,
  hasPushNotificatonPermission,
  type LaunchNotification,
} from '@/features/shell/notifications/pushWorkers';
import { selectisOnboarding } from '@/features/wayIn/registration/registrationSlice';
import { isRouteKey, type RouteName, Routes } from '@/navigation/routes';
import {
  bumpNotificationModalCount,
  setPartialFeaturePromoData,
  updateEnvironmentVariables,
} from '@/state/shared/actions';
import {
  isAuthenticatedUser,
  selectFeaturePromoForLocation,
  selectHasFeatureFlag,
  selectInitialModalToRender,
  selectIsInMultivariateTest,
  selectLastNotificationReminder,
  selectNotificationReminderCount,
} from '@/state/shared/selectors';
import { select } from '@/state/workers';

export type InitialModal = { route?: RouteName; params?: object };

const INITIAL_APP_OPEN = 'initial_app_open';

/** The prompts come closer together at first: on the next day, after three days, and then every week. */
export const isPromptDue = (lastReminder: string | null, count: number, now = new Date()) => {
  if (!lastReminder) return true;
  // The text is month/day/year: 03/01/2027 becomes 3, 1, 2027. Date counts months from 0, hence
  // the month less one, and gives local midnight.
  const [month = 0, day, year = 0] = lastReminder.split('/').map(Number);
  const lastDay = new Date(year, month - 1, day);
  // The count includes the prompts shown so far. With the last one on 03/02, a count of 1 allows
  // the next on 03/03, a count of 2 from just after midnight on 03/05, and a higher one on 03/09.
  return (
    (count < 2 && !isSameDay(lastDay, now)) ||
    (count < 3 && isAfter(now, addDays(lastDay, 3))) ||
    isAfter(now, addDays(lastDay, 7))
  );
};

/** At most one screen to lay over the tabs when the app opens; the first step that has one decides. */
export function* getInitialModalRoute(): Generator<any, InitialModal, any> {
  // Read for everyone: it also logs that a push message opened the app.
  const notification = yield* handleInitialNotification();
  // Leaves before the other steps, so a promotion or a remembered link stays in the state for a
  // later start.
  if (!(yield* select(isAuthenticatedUser)) || (yield* select(selectisOnboarding))) return {};

  return (
    (yield* promotedScreen()) ??
    (yield* pushPrompt()) ??
    fromNotification(notification) ??
    (yield* deferredDeepLink()) ??
    (yield* attentionModal()) ??
    {}
  );
}

/** What the configuration names, for when it comes late: the rest of the choice has been made by then. */
export function* getNamedModalRoute(): Generator<any, InitialModal, any> {
  return (yield* promotedScreen()) ?? (yield* namedScreen()) ?? {};
}

function* promotedScreen() {
  const promo = yield* select(selectFeaturePromoForLocation, INITIAL_APP_OPEN);
  // A promotion for a route that the app doesn't know is passed over and stays in the state.
  if (!isRouteKey(promo?.route)) return undefined;
  // Cleared as soon as it is chosen, or getNamedModalRoute could find it a second time.
  yield* put(setPartialFeaturePromoData({ [INITIAL_APP_OPEN]: undefined }));
  return { route: Routes[promo.route], params: { screenTemplateData: promo } };
}

function* pushPrompt() {
  if (yield* hasPushNotificatonPermission()) return undefined;
  const lastReminder = yield* select(selectLastNotificationReminder);
  if (!isPromptDue(lastReminder, yield* select(selectNotificationReminderCount))) return undefined;
  // Counts the choice of the screen, which puts the next prompts further apart.
  yield* put(bumpNotificationModalCount());
  return { route: Routes.NotificationsModal };
}

function fromNotification(notification?: LaunchNotification): InitialModal | undefined {
  if (!notification) return undefined;
  const { key, payload, route, params } = notification;
  // The service payload is tried only under its own key; when it names nothing, the app route in
  // the same payload gets its turn.
  const named =
    (key === 'service_notification_payload' && extractServiceNotificationPayload(payload)) ||
    extractAppRoutePayload(payload);
  // A screen named in the payload goes before the notification's own route, and opens without
  // params.
  if (named) return { route: Routes[named] };
  return isRouteKey(route) ? { route: Routes[route], params } : undefined;
}

function* deferredDeepLink() {
  const route = yield* select(selectDeferredDeepLinkRoute);
  if (!isRouteKey(route)) return undefined;
  logEventDeprecated(AnalyticEvents.DEFERRED_DEEP_LINK_NAVIGATION, { route });
  // A link that led to the installation counts once; left in place, it would open its screen at
  // the next start as well.
  yield* put(setUserLocalAttributionData({ app_route: undefined }));
  return { route: Routes[route] };
}

function* attentionModal() {
  const isToldByNotification = yield* select(
    selectIsInMultivariateTest,
    MultivariateTests.SEND_ACTIVE_PENDING_LAPSE_SERVICE_NOTIFICATIONS,
    MultivariateTestBucket.B_SIDE,
  );
  if (!(yield* select(selectHasFeatureFlag, FeatureFlag.US_USER))) return undefined;

  if (hasAdvanceToRepay(yield* select(selectRepaymentStatus))) {
    logEventDeprecated(AnalyticEvents.ADVANCE_REPAY_MODAL_SEEN);
    return { route: Routes.AdvanceRepaymentModal };
  }
  // This side of the experiment holds back the subscription modal alone: a repayment has been
  // dealt with above, and the screen named by the backend can still follow.
  if (hasSubscriptionToPay(yield* select(selectActiveSubscriptionState)) && !isToldByNotification) {
    logEventDeprecated(AnalyticEvents.LAPSED_PAYMENT_MODAL_SEEN);
    return { route: Routes.SubscriptionPaymentModal };
  }
  return yield* namedScreen();
}

function* namedScreen() {
  const named = yield* select(selectInitialModalToRender);
  // The flag is checked here again because getNamedModalRoute comes without passing
  // attentionModal. Outside the US the name stays in the state.
  if (!isRouteKey(named) || !(yield* select(selectHasFeatureFlag, FeatureFlag.US_USER))) return undefined;
  yield* put(updateEnvironmentVariables({ initialModalToRender: undefined }));
  return { route: Routes[named] };
}
