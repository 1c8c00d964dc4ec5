/*
 * Tells up to three receivers what happens in the app: the backend's interactions log, the outside
 * analytics and attribution. The event loggers hand a name and its details to the backend, and
 * pass them on through `logOutside` only where `thirdParties` is set; page views go out without
 * that flag and also leave a breadcrumb. Each receiver is called in a `quietly` of its own. Flow
 * logs go another way, through `flowLogsApi`, and give back a promise.
 */
import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { attribution } from '@/platform/attribution';
import { outsideAnalytics } from '@/platform/outsideAnalytics';
import { quietly } from '@/utils/quietly';
import { toCamelCase } from '@/utils/text';
import type { AnalyticsEventAction, AnalyticsStatusType, RenderEvents } from './analyticsEnums';
import { type FlowLogName, generatePageViewEvent } from './analyticsEventNames';
import { BreadcrumbName, leaveBreadcrumb } from './errorLogger';
import { flowLogsApi } from './flowLogs';
import { interactionsApi } from './interactionsApi';
import { screenFocused } from './renderProfiler';

export { AnalyticEvents } from './analyticsEventNames';

type Details = Record<string, unknown>;

export type LogEventPayload = {
  route?: string;
  component: string;
  action?: AnalyticsEventAction;
  /**
   * Reaches the backend as part of the payload, but is no part of the event's name.
   */
  renderEvent?: RenderEvents;
  extra?: Details;
  thirdParties?: boolean;
};

export type ApiResponseEventPayload = {
  name: string;
  statusType: AnalyticsStatusType;
  extra?: Details;
  thirdParties?: boolean;
};

const LONGEST_OUTSIDE_NAME = 40;
/**
 * Shorter names pass unchanged; names that differ only after their 40th character become one.
 */
export const validateFirebaseNameLength = (name: string) => name.slice(0, LONGEST_OUTSIDE_NAME);

/**
 * Missing or empty parts leave no stray underscore: undefined, 'card' and 'press' give
 * 'card_press'.
 */
const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join('_');

/**
 * Only the outside analytics gets the shortened name; attribution gets it whole. Their details may
 * differ too: `logEvent` gives the first its payload and the second just `extra`, where a missing
 * one becomes an empty object.
 */
const logOutside = (name: string, parameters?: Details, values: Details = {}) => {
  quietly(() => outsideAnalytics.logEvent(validateFirebaseNameLength(name), parameters));
  logToAttribution(name, values);
};

const logToAttribution = (name: string, values: Details) => {
  // Local builds tell attribution nothing, while the outside analytics is still called in them.
  if (getCurrentEnvironment() !== ENVIRONMENT.LOCAL) quietly(() => attribution.logEvent(name, values));
};

/**
 * Logs an event by its own name, for those that the backend's reports know by one. What a user does on a page is told
 * with `logEvent`: which component, on which route.
 */
export const logEventDeprecated = (name: string, extra: Details = {}, thirdParties = false) => {
  quietly(() => interactionsApi.logInteraction(name, extra));
  if (thirdParties) logOutside(name, extra, extra);
};

/** Logs what the user did, or what was drawn, where. */
export const logEvent = (payload: LogEventPayload) => {
  const { route, component, action, extra, thirdParties } = payload;
  const name = joined(route, component, action);
  // The component is set after the spread, so the backend's details hold it in camel case, while
  // the name and the third parties' payload keep it as given.
  quietly(() => interactionsApi.logInteraction(name, { ...payload, component: toCamelCase(component) }));
  if (thirdParties) logOutside(name, { payload }, extra);
};

/** For a screen that logs one kind of action on several of its parts. */
export const logActionEvent =
  (action: AnalyticsEventAction, route?: string) => (component: string, extra?: Details) =>
    logEvent({ route, component, action, extra });

export const logEventApiResponse = (payload: ApiResponseEventPayload) => {
  const name = joined(payload.name, payload.statusType);
  quietly(() => interactionsApi.logInteraction(name, payload));
  if (payload.thirdParties) logOutside(name, payload, payload.extra);
};

export const logPageEvent = (screenName: string, previousRoute?: string) => {
  screenFocused(screenName);
  const name = generatePageViewEvent(screenName);
  quietly(() => outsideAnalytics.logEvent(validateFirebaseNameLength(name)));
  quietly(() => outsideAnalytics.logScreenView({ screen_name: screenName, screen_class: screenName }));
  quietly(() => interactionsApi.logInteraction(name, { previousRoute }));
  leaveBreadcrumb(BreadcrumbName.NAVIGATION_CHANGE, { routeName: screenName });
  logToAttribution(name, {});
};

export const logFenuAction = (category: string, extra?: Details, thirdParties = false) => {
  quietly(() => interactionsApi.logFenuAction(category, extra));
  if (thirdParties) logOutside(category, extra, extra);
};

/** Tells the backend that a step of a flow has happened; `onSuccess` runs once it knows. */
export const recordFlowLog = async ({
  name,
  finishedAt,
  onSuccess,
}: {
  name: FlowLogName;
  finishedAt?: Date;
  onSuccess?: () => void;
}) => {
  // A failed write comes back as an answer without success, so `onSuccess` is then left out.
  const { success } = await flowLogsApi.create(name, finishedAt);
  if (success) onSuccess?.();
};

/**
 * The default is taken anew at each call, so it is the moment of the call; `recordFlowLog` has no
 * default and may send no time.
 */
export const finishFlowLog = (name: FlowLogName, finishedAt = new Date()) =>
  flowLogsApi.finish(name, finishedAt);
