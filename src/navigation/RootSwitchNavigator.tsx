import type { NavigationAction, Router } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { getScreen } from './joinedFeatures';
import { developerRoutes, rootRoutes } from './rootRoutes';
import { type RouteKey, type RouteName, Routes } from './routes';
import { optionsFromParameters, type ScreenOptions } from './screenOptions';
import { toNestedRoute } from './tabPages';

const Stack = createStackNavigator<Record<string, object | undefined>>();

const group: ScreenOptions = {
  headerShown: false,
  // In a browser there would be no transitions, and a page that grows past the window would take its bars along.
  animation: 'default',
  cardStyle: { flex: 1 },
};

const allRoutes = Object.entries(rootRoutes) as [RouteKey, ScreenOptions | (() => ScreenOptions)][];
const drawers = new Set<string>(
  allRoutes.flatMap(([key, options]) =>
    'presentation' in options && options.presentation === 'transparentModal' ? [Routes[key]] : [],
  ),
);

function registerRoutes() {
  const isProduction = getCurrentEnvironment() === ENVIRONMENT.PRODUCTION;
  const routes = allRoutes.filter(([key]) => !(isProduction && developerRoutes.includes(key)));
  return (
    <Stack.Group screenOptions={group}>
      {routes.map(([key, options]) => (
        <Stack.Screen key={key} name={Routes[key]} getComponent={() => getScreen(key)} options={options} />
      ))}
    </Stack.Group>
  );
}

/**
 * Whoever navigates, by whichever means: a route that is open already is gone back to and takes its new parameters
 * along, and a page of the tabs is reached by its bare name, also before the tabs exist.
 */
const asCallersExpect = <Action extends NavigationAction>(original: Router<any, Action>) =>
  ({
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const { name, params } = action.payload as { name: RouteName; params?: object };
      const target = toNestedRoute(name, params);
      // Merged into those of the tabs, an earlier page's name would lead back to that page.
      const merge = target.name !== Routes.ScreenTabNavigator;
      const payload = { ...action.payload, ...target, pop: true, merge };
      return original.getStateForAction(state, { ...action, payload }, options);
    },
  }) satisfies Partial<Router<any, Action>>;

/** The root stack: every screen, modal and drawer of the app. */
export function RootSwitchNavigator() {
  // The navigator reads its list of routes again only when it is another list.
  const [registrations] = useState(registerRoutes);
  return (
    <Stack.Navigator
      initialRouteName={Routes.SplashScreen}
      screenOptions={({ route }) => optionsFromParameters(route, drawers.has(route.name))}
      UNSTABLE_router={asCallersExpect}
    >
      {registrations}
    </Stack.Navigator>
  );
}
