import { createStackNavigator } from '@react-navigation/stack';
import type { Feature } from './feature';
import { lazyScreen } from './lazyScreen';
import { type RouteKey, Routes } from './routes';

const Stack = createStackNavigator<Record<string, object | undefined>>();

/** The root stack: every screen that a feature has handed in, under its route. */
export function RootSwitchNavigator({ screens }: { screens: NonNullable<Feature['screens']> }) {
  return (
    <Stack.Navigator initialRouteName={Routes.SplashScreen} screenOptions={{ headerShown: false }}>
      {(Object.keys(Routes) as RouteKey[]).map(key => {
        const load = screens[key];
        return load && <Stack.Screen key={key} name={Routes[key]} component={lazyScreen(load)} />;
      })}
    </Stack.Navigator>
  );
}
