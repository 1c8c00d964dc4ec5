/*
 * Opens the root routes that pass hasScreen one after another above the tabs, with empty
 * parameters, and presses up to three buttons on each. The routes are dealt out over six tests,
 * each with an app of its own. A screen that throws, logs an error boundary or leaves a fault is
 * noted under its key, and the run goes on, so one failing test names all the bad screens of its
 * share.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { hasScreen } from '@/navigation/joinedFeatures';
import { navigatorReset } from '@/navigation/navigationService';
import { rootRoutes } from '@/navigation/rootRoutes';
import { type RouteKey, Routes } from '@/navigation/routes';
import { takeFaults } from '@/state/testing/faults';
import { openApp, type TestApp } from './testing/openApp';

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
    // The same key means that the press led nowhere else. Otherwise the page is opened anew and
    // its new key read, or the next comparison would fail.
    if (app.route()?.key === page) continue;
    await open();
    page = app.route()?.key;
  }
}

const screens = (Object.keys(rootRoutes) as RouteKey[]).filter(hasScreen);
const SHARES = 6;

// Links and the backend open routes by name alone.
it.each(Array.from({ length: SHARES }, (_, share) => share))(
  'opens every screen without parameters, and survives presses (%i)',
  async share => {
    const app = await openApp({ signedInAs: 'saver' });
    const failed: string[] = [];

    for (const key of screens.filter((_, index) => index % SHARES === share)) {
      // The event log spans the whole session: what lies beyond this length came from this screen.
      const logged = app.events().length;
      const routes = [{ name: Routes.ScreenTabNavigator }, { name: Routes[key], params: {} }];
      try {
        await press(3, app, async () => {
          act(() => navigatorReset({ index: 1, routes }));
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
  },
  180_000,
);
