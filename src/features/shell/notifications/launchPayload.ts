/*
 * Reads what a launch payload asks for, and lets a route through only if the app knows it.
 */
import { recordOf } from '@/api/fields';
import { toRecord } from '@/api/records';
import { isRouteKey, type RouteKey, type RouteName, Routes } from '@/navigation/routes';

/**
 * Whatever is not JSON gives undefined. A missing payload becomes the text 'undefined' and a plain
 * object '[object Object]'; neither parses, so callers need no check of their own.
 */
const parse = (payload: unknown) => {
  try {
    return toRecord(JSON.parse(String(payload)));
  } catch {
    return undefined;
  }
};

const routeOrNothing = (name: unknown): RouteKey | undefined => (isRouteKey(name) ? name : undefined);

export const extractAppRoutePayload = (payload: unknown) => routeOrNothing(parse(payload)?.appRoute);

export const extractRunInBackgroundPayload = (payload: unknown) => Boolean(parse(payload)?.runInBackground);

export const extractServiceNotificationPayload = (payload: unknown) => {
  const notification = parse(payload);
  return notification?.primaryCtaTypeKey === 'app_route'
    ? routeOrNothing(recordOf(notification.primaryCtaTypeData)?.value)
    : undefined;
};

/** The route that somebody outside the app names. One that this version lacks leads to the advice to update. */
export const toRouteName = (name: string) => (isRouteKey(name) ? Routes[name] : (name as RouteName));
