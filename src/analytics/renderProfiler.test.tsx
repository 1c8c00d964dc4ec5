/*
 * Measures screens in a small tree of its own and checks the metrics that arrive at the fake
 * backend. launch sets the clock and draws the wrapper without screens; each show then moves the
 * time on, draws another set of screens and lets effects and posts finish. Times are exact because
 * they come from fake timers. Except in the local build, the first screen that can be used ends
 * the start-up flow, so tests about presses show one before they press.
 */
import { logOf } from '@backend/shell/logs';
import { act, render } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { device } from '@/platform/testing/device';
import { logPageEvent } from './analyticsLogging';
import { ProfilerWrapper } from './ProfilerWrapper';
import { MeasureView, useStartRenderFlow } from './renderProfiler';

beforeEach(() => void Object.assign(buildConfig, { ENV: ENVIRONMENT.STAGING }));
afterEach(() => void Object.assign(buildConfig, { ENV: ENVIRONMENT.LOCAL }));

type Screens = Record<string, boolean>;
/**
 * Set again at each drawing of Screens, so tests can press only after launch has drawn the tree.
 */
let press: (screen: string) => void;

/** The screens that are open, each with whether it can be used. */
function Screens({ open }: { open: Screens }) {
  const start = useStartRenderFlow();
  press = source => start({ source });
  return Object.entries(open).map(([name, interactive]) => (
    <MeasureView key={name} screenName={name} interactive={interactive}>
      {null}
    </MeasureView>
  ));
}

/** An app whose scripts ran 800 ms after its start. */
async function launch() {
  // It gives the store and the backend; what it measures itself is left aside.
  const app = await openApp();
  const before = logOf(app.backend).length;
  // The restart and the 800 ms must come before the drawing, since the profiler reads the time
  // since the start when it is created.
  device.restart();
  jest.advanceTimersByTime(800);
  const tree = (open: Screens) => (
    <ProfilerWrapper>
      <Screens open={open} />
    </ProfilerWrapper>
  );
  const { rerender } = render(tree({}));
  return {
    async show(open: Screens, afterMs: number) {
      jest.advanceTimersByTime(afterMs);
      rerender(tree(open));
      // Lets the effects in which MeasureView reports run to their end, before the wait that lets
      // the metric arrive.
      await act(async () => {});
      await app.wait();
    },
    sent: app.sent,
    metrics: () =>
      logOf(app.backend)
        .slice(before)
        .filter(({ kind }) => kind === 'metric')
        .map(({ record }) => record),
  };
}

it('reports how long the app took to start, once its first screen can be used', async () => {
  const app = await launch();
  const startedAt = Date.now() - 800;
  await app.show({ Introduction: false }, 500);
  expect(app.metrics()).toEqual([]);
  await app.show({ Introduction: true }, 700);
  await app.show({ Introduction: true, Later: true }, 100);

  // The interval is 800 ms of boot plus 500 and 700 ms until Introduction can be used, 2000 in
  // all. The earlier drawing at 500 ms could not be used yet and sends nothing, and Later comes
  // when the flow has ended.
  expect(app.metrics()).toEqual([
    {
      name: 'performance.startup',
      type: 'count',
      value: 1,
      timestamp: startedAt,
      'interval.ms': 2000,
      attributes: {
        destinationScreen: 'Introduction',
        appName: 'Fenu',
        versionNumber: '1.207.0',
        deviceIsEmulator: false,
        deviceModel: 'iPhone 14 Pro',
        deviceBrand: 'Apple',
        deviceOS: 'ios',
        osVersion: 17,
        environment: 'staging',
      },
    },
  ]);
  const { headers } = app.sent.find(({ url }) => url === buildConfig.METRICS_URL)!;
  expect(headers).toEqual({ 'Content-Type': 'application/json', 'Api-Key': buildConfig.NEW_RELIC_API_KEY });
});

it('reports how long a screen took from the press, and not the screen where it was pressed', async () => {
  const app = await launch();
  await app.show({ Home: true }, 0);
  press('Home');
  await app.show({ Home: false }, 100);
  // Home is drawn again after the press, but it still holds the flow from when it was mounted and
  // is ignored. Goals is mounted during the new flow and reports 100 + 200 = 300 ms. The other
  // metric is the start-up, ended by Home.
  await app.show({ Home: true, Goals: true }, 200);

  expect(app.metrics()).toHaveLength(2);
  expect(app.metrics()[1]).toMatchObject({
    name: 'performance.app',
    'interval.ms': 300,
    attributes: { sourceScreen: 'Home', destinationScreen: 'Goals', renderPassName: 'interactive' },
  });
});

it('does not count the time that a user spends on a screen that is not measured', async () => {
  const app = await launch();
  await app.show({ Home: true }, 0);
  press('Home');
  // Form takes the focus first, so the flow leads there. When Goals is drawn 9 seconds later its
  // route differs, and the flow is dropped without a report.
  logPageEvent('Form');
  await app.show({ Home: true, Goals: true }, 9000);
  expect(app.metrics()).toHaveLength(1);
  press('Goals');
  logPageEvent('Home');
  // The same holds when the focus goes back to a screen that is already open: the flow leads to
  // Home, so Savings does not count although it is new.
  await app.show({ Goals: true, Home: true, Savings: true }, 100);
  expect(app.metrics()).toHaveLength(1);
});

it('gives up a screen after 15 seconds', async () => {
  const app = await launch();
  await app.show({ Home: false }, 0);
  // The limit counts from when the scripts ran, without the 800 ms of boot. A time equal to the
  // limit would still be reported, hence the one millisecond more.
  await app.show({ Home: true }, 15_001);
  expect(app.metrics()).toEqual([]);
});

it('measures nothing in a local build', async () => {
  // Has to be set before launch, because the profiler is made, or left out, once at the first
  // drawing. Without one, presses and drawings do nothing.
  buildConfig.ENV = ENVIRONMENT.LOCAL;
  const app = await launch();
  await app.show({ Home: true }, 0);
  press('Home');
  await app.show({ Home: true, Goals: true }, 0);
  expect(app.metrics()).toEqual([]);
});
