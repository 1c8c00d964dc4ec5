import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { Alert } from 'react-native';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { sharedStrings } from '@/utils/copy';
import { navigationIsReadyRef, navigationRef } from './navigationRefs';
import { type ParamsOf, type RouteName, Routes, sideways } from './routes';

const RETRY_PAUSE = 1000;

/** Tries once more after a pause when the navigator can't take commands yet; then the action is dropped. */
function dispatchWithRetry(action: NavigationAction, extraLoggingInfo: string, numberOfRetries = 1) {
  if (navigationIsReadyRef.current && navigationRef.current) {
    navigationRef.current.dispatch(action);
    return;
  }
  const message = ErrorMessage.DISPATCH_NAVIGATION;
  logError(ErrorCodes.DISPATCH_NAVIGATION, message, new Error(message), {
    numberOfRetries,
    extraLoggingInfo,
  });
  if (numberOfRetries > 0) {
    setTimeout(() => dispatchWithRetry(action, extraLoggingInfo, numberOfRetries - 1), RETRY_PAUSE);
  }
}

export const navigatorNavigate = <Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) =>
  dispatchWithRetry(CommonActions.navigate(routeName, params ?? {}), `navigate ${routeName}`);

export const navigatorPush = <Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) =>
  dispatchWithRetry(StackActions.push(routeName, params ?? {}), `push ${routeName}`);

export const navigatorReplace = <Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) =>
  dispatchWithRetry(StackActions.replace(routeName, params ?? {}), `replace ${routeName}`);

export type NavigatorState = { index: number; routes: { key?: string; name: RouteName; params?: object }[] };

export const navigatorReset = (state: NavigatorState) =>
  dispatchWithRetry(CommonActions.reset(state), 'reset stack');

export const navigatorPop = (count?: number) => dispatchWithRetry(StackActions.pop(count), 'pop');

export const navigatorPopToTop = () => dispatchWithRetry(StackActions.popToTop(), 'popToTop');

export const navigatorGoBack = () => dispatchWithRetry(CommonActions.goBack(), 'go back');

type OpenRoute = { key: string; name: RouteName; params?: any };
const openRoutes = (): OpenRoute[] =>
  (navigationRef.current?.getRootState()?.routes as OpenRoute[] | undefined) ?? [];

/** The key of the page that the user looks at. */
export const pageInFront = () => navigationRef.current?.getCurrentRoute()?.key;

/** What the user looks at. */
export const routeInFront = () => navigationRef.current?.getCurrentRoute()?.name as RouteName | undefined;

/** The route of the root stack that a test holds for, if one is open. */
export const findOpenRoute = (matches: (route: OpenRoute) => boolean) => openRoutes().find(matches);

/** What lies over a route of the root stack, as it is. */
export const findRoutesAbove = (matches: (route: OpenRoute) => boolean) => {
  const routes = openRoutes();
  const position = routes.findIndex(matches);
  return position < 0 ? [] : routes.slice(position + 1);
};

/** Takes routes out of the root stack, wherever they lie, and leaves the others as they are. */
export const navigatorRemoveWhere = (isToGo: (route: OpenRoute) => boolean) => {
  const routes = openRoutes().filter(route => !isToGo(route));
  if (!routes.length || routes.length === openRoutes().length) return;
  dispatchWithRetry(
    CommonActions.reset({
      ...navigationRef.current!.getRootState(),
      routes,
      index: routes.length - 1,
    } as never),
    'remove route',
  );
};

/** Nothing happens where there was no page. */
export const navigatorRemove = (key?: string) => navigatorRemoveWhere(route => route.key === key);

/** What pages that lie beneath others are to do once they are in front again; nothing, where they have led on. */
const next = new Map<string, (() => void) | undefined>();

function keepUp() {
  const inFront = pageInFront();
  for (const page of next.keys()) {
    if (page !== inFront && !findOpenRoute(({ key }) => key === page)) next.delete(page);
  }
  const go = inFront && next.get(inFront);
  if (inFront) next.delete(inFront);
  if (go) onceInFront(inFront, go);
}
navigationRef.addListener('state', keepUp);

/**
 * Does what the page that asked for something leads to. Whoever has opened another page over it comes back first;
 * whoever has left it, or the tab on which it lies, stays where they are.
 */
export function onceInFront(page: string | undefined, go: () => void) {
  const isInFront = pageInFront() === page;
  if (isInFront) go();
  // Of several that lead on from one page the first does.
  if (!page || pageInFront() === page || next.has(page)) return;
  if (findOpenRoute(({ key }) => key === page)) next.set(page, isInFront ? undefined : go);
}

/** Leads on from the page that asked for something, unless it has opened that route itself. */
export const navigateFrom = <Name extends RouteName>(
  page: string | undefined,
  routeName: Name,
  params?: ParamsOf<Name>,
) => {
  const hasLedThere = findRoutesAbove(({ key }) => key === page).some(({ name }) => name === routeName);
  if (!hasLedThere) onceInFront(page, () => navigatorNavigate(routeName, params));
};

/** The same from a page that has done its work: nobody comes back to it. */
export const moveOnFrom = <Name extends RouteName>(
  page: string | undefined,
  routeName: Name,
  params?: ParamsOf<Name>,
) =>
  onceInFront(page, () => {
    navigatorNavigate(routeName, params);
    navigatorRemove(page);
  });

/** Puts a route in the place of another one of the root stack, even when something lies over it. */
export const navigatorReplaceByKey = <Name extends RouteName>(
  key: string,
  name: Name,
  params?: ParamsOf<Name>,
) =>
  dispatchWithRetry(
    {
      ...StackActions.replace(name, params ?? {}),
      source: key,
      // The stack heeds the source only when it is itself named as the target.
      target: navigationRef.current?.getRootState()?.key,
    } as NavigationAction,
    `replace ${name}`,
  );

/**
 * For what a page waits for: its outcome takes the page's place. Whoever has left that page is moved nowhere; where no
 * page waited, the outcome opens over what is there.
 */
export const leadOnFrom =
  (waitingPage?: string) =>
  <Name extends RouteName>(route: Name, extra?: ParamsOf<Name>) => {
    const params = { ...sideways, ...extra } as ParamsOf<Name>;
    if (!waitingPage) navigatorNavigate(route, params);
    else if (findOpenRoute(({ key }) => key === waitingPage))
      navigatorReplaceByKey(waitingPage, route, params);
  };

/** Leads back to a page with all that was chosen there. Where it isn't open, it takes the place of the one in front. */
export const returnTo = <Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) => {
  const go = findOpenRoute(({ name }) => name === routeName) ? navigatorNavigate : navigatorReplace;
  go(routeName, params);
};

/** A second set of tabs never lies over the first. */
export const returnToTabs = () => returnTo(Routes.ScreenTabNavigator, sideways);

export const onNoNetworkPress = () => Alert.alert(sharedStrings.NO_INTERNET_DISCOVER);
