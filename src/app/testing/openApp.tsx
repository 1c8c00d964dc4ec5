import { type Backend, createBackend } from '@backend/backend';
import { modules } from '@backend/modules';
import { inProcess } from '@backend/transport';
import { act, cleanupAsync, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorNavigate } from '@/navigation/navigationService';
import type { RouteName } from '@/navigation/routes';
import type { HttpRequest } from '@/platform/httpTransport';
import { device } from '@/platform/testing/device';
import type { AnyAction } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { bindStore } from '@/state/store';
import { App } from '../App';
import { createAppStore } from '../store';
import { signIn } from './signIn';

type Options = {
  /** A seeded person by short name ("saver"); without it the app opens for a visitor. */
  signedInAs?: string;
  /** The screen to stand on once the app is open. */
  at?: RouteName;
  params?: object;
  /** What the clock says. */
  now?: string;
  os?: 'ios' | 'android';
  /** Prepares the backend, before anybody asks it: `backend => backend.force('api/v1/chat', 'error')`. */
  given?: (backend: Backend) => void;
  /** Kills the app during its start, after so many things that it asks of the device. */
  dieAfter?: number;
  /** How long to let the start run. */
  settleFor?: number;
};

const MOST_ACTIONS = 20_000;
/** No call of the app's holds up others for longer. */
const LONGEST_CALL = 30_000;

const seeded = () => {
  let state = 7;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
};

let running: ReturnType<typeof createAppStore> | undefined;

/**
 * Opens the real app (store, workers, navigator, screens) on a recorded device, against the local backend in the same
 * process. Time stands still until the test moves it.
 */
export async function openApp({ now = '2027-03-10T10:00:00Z', os = 'ios', ...options }: Options = {}) {
  if (running) {
    await cleanupAsync();
    running.stop();
    await endProcess();
  }
  jest.useFakeTimers({ now: new Date(now) });
  device.reset();
  if (os === 'android') device.become({ os, osVersion: 34 });

  const backend = createBackend(modules, { random: seeded(), print: () => {} });
  const requests: HttpRequest[] = [];
  device.answer = request => {
    requests.push(request);
    return inProcess(backend)(request);
  };
  // The staff's menu asks for pushes every second: in an hour of a test, that is all there would be.
  device.storage.set('pawGate', JSON.stringify({ shouldGetNotificationsForTesting: 'false' }));
  if (options.signedInAs) await signIn(backend, options.signedInAs);
  options.given?.(backend);

  const actions: { type: string; payload?: any }[] = [];
  let wantsToRestart = false;

  const app = {
    backend,
    device,
    /** Every action since the app was last opened. */
    actions,
    /** Every request since the test began, as "post mobile_sessions". */
    requests: () => requests.map(({ method, url }) => `${method} ${new URL(url).pathname.slice(1)}`),
    sent: requests,
    state: () => running!.store.getState() as RootState,
    dispatch: (action: AnyAction) => act(() => void running!.store.dispatch(action)),
    route: () => navigationRef.current?.getCurrentRoute(),
    /** The names of what was logged, without the prefix that the backend knows them by. */
    events: () =>
      requests
        .filter(({ url }) => url.endsWith('api/v1/interactions'))
        .map(({ body }) => JSON.parse(body!).data.attributes.category.replace('app_', '') as string),

    /** Lets time pass, and everything happen that happens in it. */
    async wait(ms = 0) {
      // In steps: what the app awaits in between takes no time, but needs its turns.
      const steps = 10;
      for (let i = 0; i < steps; i++) {
        if (actions.length >= MOST_ACTIONS) {
          throw new Error(`It goes round in circles: ${actions.slice(-12).map(({ type }) => type)}`);
        }
        await act(async () => {
          await jest.advanceTimersByTimeAsync(ms / steps);
        });
        if (wantsToRestart) {
          app.close();
          await app.start();
        }
      }
    },
    async press(text: string | RegExp) {
      fireEvent.press(await screen.findByText(text));
      await app.wait();
    },
    async type(label: string | RegExp, text: string) {
      fireEvent.changeText(await screen.findByLabelText(label), text);
      await app.wait();
    },
    async open(route: RouteName, params?: object) {
      act(() => navigatorNavigate(route, params));
      await app.wait(500);
    },

    /**
     * Starts the app, again after a `close`, on what the device kept. It may die on the way, after so many things that
     * it asks of the device.
     */
    async start({ dieAfter = Number.POSITIVE_INFINITY } = {}) {
      await endProcess();
      bindStore(undefined);
      device.die(dieAfter);
      wantsToRestart = false;
      actions.length = 0;
      running = createAppStore(action => {
        // An app that goes round in circles would take the machine with it.
        if (actions.push(action) === MOST_ACTIONS) running?.stop();
      });
      device.onRestart = () => {
        wantsToRestart = true;
        device.die();
      };
      render(<App store={running.store} persistor={running.persistor} />);
      await app.wait(options.settleFor ?? 2000);
    },
    /** Kills the app: nothing gets the chance to finish. */
    close() {
      device.die();
      screen.unmount();
      running?.stop();
      device.restart();
    },
  };

  await app.start(options);
  if (options.at) await app.open(options.at, options.params);
  return app;
}

/** Lets what a killed app was waiting for come to nothing, before the device is switched on again. */
async function endProcess() {
  const now = Date.now();
  device.die();
  await jest.advanceTimersByTimeAsync(LONGEST_CALL);
  jest.clearAllTimers();
  jest.setSystemTime(now);
}

export type TestApp = Awaited<ReturnType<typeof openApp>>;
