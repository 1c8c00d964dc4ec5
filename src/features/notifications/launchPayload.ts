/*
 * Turns the JSON text of a push payload into a route key; text that does not parse, or a name that
 * isRouteKey refuses, gives undefined instead of an error.
 */
import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import { isRouteKey, type RouteKey } from '@/navigation/routes';

const parse = (payload: unknown): any => {
  // A missing payload ends in the catch as well: String(undefined) is 'undefined', which
  // JSON.parse refuses.
  try {
    return hyphenatedObjectPropsToCamelCase(JSON.parse(String(payload)));
  } catch {
    return undefined;
  }
};

const routeOrNothing = (name: unknown): RouteKey | undefined => (isRouteKey(name) ? name : undefined);

export const extractAppRoutePayload = (payload: unknown) => routeOrNothing(parse(payload)?.appRoute);

export const extractServiceNotificationPayload = (payload: unknown) => {
  const notification = parse(payload);
  return notification?.primaryCtaTypeKey === 'app_route'
    ? routeOrNothing(notification.primaryCtaTypeData?.value)
    : undefined;
};
