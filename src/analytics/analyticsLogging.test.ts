import { logOf } from '@backend/shell/logs';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import type { FacilityName } from '@/platform/testing/facility';
import { takeFaults } from '@/state/testing/faults';
import * as logging from './analyticsLogging';

const build = { ...buildConfig };
afterEach(() => void Object.assign(buildConfig, build));

/** Everything that a call makes the app tell, to whom, in its order. */
async function told(app: TestApp, log: () => void) {
  app.device.forgetCalls();
  const before = logOf(app.backend).length;
  log();
  const { outsideAnalytics, attribution, crashReporter } = app.device.calls;
  const order = app.device.order.slice();
  await app.wait();
  return {
    order,
    records: logOf(app.backend)
      .slice(before)
      .map(({ record }) => record),
    outside: outsideAnalytics.logEvent,
    screens: outsideAnalytics.logScreenView,
    attribution: attribution.logEvent,
    breadcrumbs: crashReporter.leaveBreadcrumb,
  };
}

const extra = { amount: 5 };
const tap = {
  route: 'GoalsScreen',
  component: 'repay_close_button',
  action: 'closed',
  extra,
  thirdParties: true,
} as const;
const answer = { name: 'get_settings', statusType: 'failed', extra, thirdParties: true } as const;
const LONG = 'PlusOnboardingAddRecurringSubCardScreen';

it.each<[string, () => void, category: string, record: object, outside: unknown[], attribution: unknown[]]>([
  [
    'an event by its name',
    () => logging.logEventDeprecated('opened_app', extra, true),
    'app_opened_app',
    extra,
    ['opened_app', extra],
    ['opened_app', extra],
  ],
  [
    'what a user did to a component',
    () => logging.logEvent(tap),
    'app_GoalsScreen_repay_close_button_closed',
    { component: 'repayCloseButton', action: 'closed', route: 'GoalsScreen', extra },
    ['GoalsScreen_repay_close_button_closed', { payload: tap }],
    ['GoalsScreen_repay_close_button_closed', extra],
  ],
  [
    'the stage of a call',
    () => logging.logEventApiResponse(answer),
    'app_get_settings_failed',
    { name: 'get_settings', statusType: 'failed', extra },
    ['get_settings_failed', answer],
    ['get_settings_failed', extra],
  ],
  [
    'the assistant’s own action',
    () => logging.logFenuAction('insights_displayed', extra, true),
    'app_insights_displayed',
    extra,
    ['insights_displayed', extra],
    ['insights_displayed', extra],
  ],
])('tells the backend, and on request the outside services, of %s', async (...row) => {
  const [, log, category, record, outside, attribution] = row;
  buildConfig.ENV = ENVIRONMENT.STAGING;
  const app = await openApp();
  const heard = await told(app, log);
  expect(heard.records).toEqual([
    expect.objectContaining({ category, extra: expect.objectContaining(record) }),
  ]);
  expect(heard.outside).toEqual([outside]);
  expect(heard.attribution).toEqual([attribution]);
  expect(heard.order.at(-2)).toBe('outsideAnalytics.logEvent');
});

it('tells everybody of a screen, in order, cutting its name only where that is needed', async () => {
  buildConfig.ENV = ENVIRONMENT.STAGING;
  const app = await openApp();
  const heard = await told(app, () => logging.logPageEvent(LONG, 'ChatScreen'));
  expect(heard.order.filter(name => name !== 'httpTransport.send')).toEqual([
    'outsideAnalytics.logEvent',
    'outsideAnalytics.logScreenView',
    'crashReporter.leaveBreadcrumb',
    'attribution.logEvent',
  ]);
  expect(heard.outside[0]).toEqual(['page_view_PlusOnboardingAddRecurringSubC', undefined]);
  expect(heard.screens).toEqual([[expect.objectContaining({ screen_name: LONG })]]);
  expect(heard.records[0]).toMatchObject({
    category: `app_page_view_${LONG}`,
    extra: { previousRoute: 'ChatScreen' },
  });
  expect(heard.breadcrumbs).toEqual([['Navigation change', { routeName: LONG }]]);
  expect(heard.attribution).toEqual([[`page_view_${LONG}`, {}]]);
});

it('keeps a local build out of the attribution service, and other events out of both services', async () => {
  const app = await openApp();
  const pageView = await told(app, () => logging.logPageEvent('ChatScreen'));
  expect(pageView.attribution).toEqual([]);
  expect(pageView.outside).toHaveLength(1);

  const press = logging.logActionEvent('tapped', 'ChatScreen');
  const pressed = await told(app, () => press('send', extra));
  expect(pressed.records).toHaveLength(1);
  expect([...pressed.outside, ...pressed.attribution]).toEqual([]);
});

it('merges what the app knows of itself around the details of the caller', async () => {
  buildConfig.PAW_GATE = true;
  const app = await openApp();
  const mine = { OS: 'mine', timeStamp: 1, nativeAppTrackingStatus: 'mine', pawGateLoggedIn: 'mine' };
  const { records } = await told(app, () => {
    logging.logEventDeprecated('a', mine);
    logging.logFenuAction('b', mine);
  });
  expect(records[0]).toMatchObject({
    device_id: 'device-1',
    extra: {
      OS: 'mine',
      appVersion: '1.207.0',
      deviceModel: 'iPhone 14 Pro',
      isEmulator: false,
      nativeAppTrackingStatus: 'authorized',
      pawGateEnabledDevice: true,
      pawGateLoggedIn: false,
      timeStamp: Date.now(),
    },
  });
  expect(records[1]).toEqual({
    category: 'app_b',
    extra: expect.objectContaining({ ...mine, OS: 'ios' }),
  });
});

it('fails nobody, whatever fails', async () => {
  buildConfig.ENV = ENVIRONMENT.STAGING;
  const app = await openApp();
  const facilities: FacilityName[] = ['httpTransport', 'outsideAnalytics', 'attribution', 'crashReporter'];
  // What a button hands over when its press is logged without more ado: it can't be written as text.
  const pressEvent: Record<string, unknown> = {};
  pressEvent.target = pressEvent;

  for (const failing of [[], facilities]) {
    for (const name of failing) app.device.fail(name);
    await told(app, () => {
      logging.logEventDeprecated('a', pressEvent, true);
      logging.logFenuAction('a', pressEvent, true);
      logging.logEvent({ ...tap, extra: pressEvent });
      logging.logEventApiResponse({ ...answer, extra: pressEvent });
      logging.logPageEvent('ChatScreen');
    });
  }
  app.device.forgetCalls();
  for (const name of facilities) app.device.mend(name);
  await app.wait(60_000);
  // What could not be sent is not sent later.
  const sentLater = app.device.calls.httpTransport.send.map(([{ body }]) => body);
  expect(sentLater.filter(body => /"app_(a|ChatScreen|page_view_ChatScreen)"/.test(body ?? ''))).toEqual([]);
  takeFaults();
});
