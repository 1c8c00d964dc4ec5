import { act } from '@testing-library/react-native';
import { hasScreen } from '@/navigation/joinedFeatures';
import { navigatorReset } from '@/navigation/navigationService';
import { rootRoutes } from '@/navigation/rootRoutes';
import { type RouteKey, Routes } from '@/navigation/routes';
import { openApp } from './testing/openApp';

// Links and the backend open routes by name alone.
it('opens every screen without parameters', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const failed: string[] = [];

  for (const key of (Object.keys(rootRoutes) as RouteKey[]).filter(hasScreen)) {
    const logged = app.events().length;
    const routes = [{ name: Routes.ScreenTabNavigator }, { name: Routes[key], params: {} }];
    act(() => navigatorReset({ index: 1, routes }));
    await app.wait(500);
    if (app.events().slice(logged).includes('error_boundary')) failed.push(key);
  }
  expect(failed).toEqual([]);
}, 60_000);
