import { race, take } from 'typed-redux-saga';
import { selectInitialTab } from '@/features/shell/tabs/initialTab';
import { navigationRef } from '@/navigation/navigationRefs';
import { findRoutesAbove, navigatorNavigate } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { getEnvironmentVariables, navigatorRouteChange } from '@/state/shared/actions';
import { select } from '@/state/workers';
import { getNamedModalRoute } from './initialModalRoute';

/** The stack refuses a state whole that names a route which it lacks. */
export const nameOrUnknown = (name: RouteName) =>
  navigationRef.getRootState()?.routeNames.includes(name) ? name : Routes.Unknown;

/**
 * The tabs are open, and the configuration is still on its way. The screen that it names for the app's opening comes
 * over them after all, unless the user has gone anywhere by then.
 */
export function* openOnceNamed() {
  const firstTab = yield* select(selectInitialTab);
  const { arrived } = yield* race({
    arrived: take(getEnvironmentVariables.success.type),
    failed: take(getEnvironmentVariables.failure.type),
    left: take(
      ({ type, payload }: any) => type === navigatorRouteChange.type && payload.routeName !== firstTab,
    ),
  });
  if (!arrived || findRoutesAbove(({ name }) => name === Routes.ScreenTabNavigator).length) return;
  const { route, params } = yield* getNamedModalRoute();
  if (route) navigatorNavigate(nameOrUnknown(route), { transition: 'fade', ...params } as object);
}
