/*
 * Describes the core as a feature like the others, so that the composition can join its screens,
 * workers and endpoints with theirs. There it stands first in the list, so a later feature that
 * used the same key would replace its entry. The two workers have no slice; the composition looks
 * them up by these keys to give them their places.
 */
import { eventsApi } from '@/analytics/eventsApi';
import { firebaseApi } from '@/analytics/firebaseApi';
import { flowLogsApi, flowLogsWorker } from '@/analytics/flowLogs';
import { flowTrackingEventsApi, flowTrackingEventsWorker } from '@/analytics/flowTrackingEvents';
import { interactionsApi } from '@/analytics/interactionsApi';
import { asyncJobsApi } from '@/api/serverJobs';
import type { Feature } from '@/navigation/feature';
import { multivariateTestApi } from './experiments';
import { holidaysApi } from './workers/holidays';

/** What belongs to no single feature: the screens of the start, and the endpoints of the layers below. */
export const core: Feature = {
  screens: {
    SplashScreen: () => import('./screens/SplashScreen'),
    OfflineScreen: () => import('./screens/OfflineScreen'),
    ErrorScreen: () => import('./screens/ErrorScreen'),
    ReconnectModal: () => import('./screens/ReconnectModal'),
    AdvanceRepaymentModal: () => import('./screens/AdvanceRepaymentModal'),
    SubscriptionPaymentModal: () => import('./screens/SubscriptionPaymentModal'),
    // A screen's loader must resolve to a module with a default export. The drawer is exported by
    // name, so it is wrapped.
    ConfirmDrawer: () =>
      import('@/ui/drawers/ConfirmDrawer').then(({ ConfirmDrawer }) => ({ default: ConfirmDrawer })),
  },
  workers: { flowLogs: flowLogsWorker, flowTrackingEvents: flowTrackingEventsWorker },
  api: {
    interactions: interactionsApi,
    firebase: firebaseApi,
    events: eventsApi,
    flowLogs: flowLogsApi,
    flowTrackingEvents: flowTrackingEventsApi,
    asyncJobs: asyncJobsApi,
    multivariateTest: multivariateTestApi,
    holidays: holidaysApi,
  },
};
