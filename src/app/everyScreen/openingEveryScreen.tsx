import { act, fireEvent, screen } from '@testing-library/react-native';
import { hasScreen } from '@/navigation/joinedFeatures';
import { findOpenRoute, navigatorReset } from '@/navigation/navigationService';
import { rootRoutes } from '@/navigation/rootRoutes';
import { type RouteKey, type RouteName, Routes } from '@/navigation/routes';
import { takeFaults } from '@/state/testing/faults';
import { openApp, type TestApp } from '../testing/openApp';

const settle = () => act(() => jest.advanceTimersByTimeAsync(400));

/** The first things that can be pressed on a page, each once; whoever is led away comes back for the next. */
async function press(count: number, app: TestApp, open: () => Promise<void>) {
  await open();
  let page = app.route()?.key;
  for (let i = 0; i < count; i++) {
    const button = screen.queryAllByRole('button')[i];
    if (!button) return;
    fireEvent.press(button);
    await settle();
    if (app.route()?.key === page) continue;
    await open();
    page = app.route()?.key;
  }
}

const screens = (Object.keys(rootRoutes) as RouteKey[]).filter(hasScreen);
const SHARES = 6;

/**
 * Links and the backend open routes by name alone: tests that every screen opens so, and survives presses. Each share of
 * the screens is a test file of its own, so that they run side by side.
 */
export const openEveryScreen = (share: number) =>
  it(`opens every screen without parameters, and survives presses (share ${share} of ${SHARES})`, async () => {
    const app = await openApp({ signedInAs: 'saver' });
    const failed: string[] = [];

    for (const key of screens.filter((_, index) => index % SHARES === share - 1)) {
      const logged = app.events().length;
      try {
        await press(3, app, async () => {
          act(() => showOverTabs(Routes[key]));
          await settle();
        });
      } catch (error) {
        failed.push(`${key}: ${error}`);
      }
      const faults = takeFaults();
      if (app.events().slice(logged).includes('error_boundary')) failed.push(key);
      if (faults.length) failed.push(`${key}: ${faults[0]}`);
    }
    expect(failed).toEqual([]);
  }, 180_000);

/** The tabs that lie beneath are the same for all of them: they are drawn once. */
function showOverTabs(name: RouteName) {
  const tabs = findOpenRoute(route => route.name === Routes.ScreenTabNavigator);
  const beneath = tabs ? { key: tabs.key, name: tabs.name } : { name: Routes.ScreenTabNavigator };
  navigatorReset({ index: 1, routes: [beneath, { name, params: {} }] });
}
