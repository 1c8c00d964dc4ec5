/*
 * Checks what reaches the services around the app: crash reports, campaign events, app opens,
 * pushes and session recordings. The fake device notes the calls made to each platform service and
 * can be told to fail, so a test can see both that a call was made and that its failure went no
 * further. Device and build settings are shared by all tests, hence the reset before and the
 * restoring after each one.
 */
import { logOf } from '@backend/shell/logs';
import { openApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { device } from '@/platform/testing/device';
import { trackEventInCustomerIO } from '@/state/shared/actions';
import { devLog, logError } from './errorLogger';
import { firebaseApi } from './firebaseApi';
import {
  getCustomerIOPushNotificationDeepLink as getDeepLink,
  getCustomerIOPushNotificationRouteParams as getRouteParams,
  isCustomerIOPushNotification as isCampaign,
} from './messagingPushes';
import { addMetadata, getSessionUrl } from './sessionRecording';

/**
 * A copy of the settings as they were at load. Restoring assigns into the same buildConfig object,
 * because the code under test holds a reference to it.
 */
const build = { ...buildConfig };
beforeEach(() => device.reset());
afterEach(() => void Object.assign(buildConfig, build));

it('reports failures with their code, except from a local build', () => {
  const reports = () => device.calls.crashReporter.notify;
  const failure = new Error('No signal');
  logError(2, 'Error when opening email client', failure);
  expect(reports()).toEqual([]);

  // Up to here the build is local and nothing was reported. Of the four calls that follow, two
  // must report nothing even in staging: the one without an error, and devLog.
  buildConfig.ENV = ENVIRONMENT.STAGING;
  logError(2, 'Nothing happened', undefined);
  devLog(2, 'Seen while developing', failure);
  logError(5, 'Error when sending a message', failure, { message: 'Hi', type: 'text' });
  logError(28, 'Empty', {});
  // A real error is passed on as it is, with the code and the details beside it. The empty object
  // is no error, so a new one is made from the message "Empty".
  expect(reports()).toEqual([
    [failure, { statusCode: 5, message: 'Hi', type: 'text' }],
    [expect.objectContaining({ message: 'Empty' }), { statusCode: 28, message: 'Empty' }],
  ]);
});

it('passes events on to the campaign service, once the app has opened', async () => {
  const app = await openApp();
  // The tracker fails, yet both events must reach it: a failure may not end the worker that
  // listens for them. The first event has no data and is sent with an empty record.
  app.device.fail('messagingEvents.track');
  app.dispatch(trackEventInCustomerIO({ name: 'ENABLED_PUSH_NOTIFICATIONS' }));
  app.dispatch(trackEventInCustomerIO({ name: 'VIEWED', data: { page: 1 } }));
  expect(app.device.calls.messagingEvents.track).toEqual([
    ['ENABLED_PUSH_NOTIFICATIONS', {}],
    ['VIEWED', { page: 1 }],
  ]);
});

it('tells the backend that a push opened the app', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: () => {
      device.launchMessage = { data: { 'CIO-Delivery-Token': 't' } };
    },
  });
  expect(logOf(app.backend).find(({ kind }) => kind === 'app_open')?.record).toEqual({ source: 'from_push' });

  app.backend.force('api/v1/app_opens', 'offline');
  // Without a connection the call still resolves, so whoever awaits it needs no catch.
  expect(await firebaseApi.logAppOpen('from_push')).toBeUndefined();
});

it('reads the pushes of the campaign service', () => {
  expect(isCampaign({})).toBe(false);
  expect(isCampaign({ data: { 'CIO-Delivery-Token': '' } })).toBe(false);
  expect(isCampaign({ data: { 'CIO-Delivery-Token': 't' } })).toBe(true);

  // One push with a link in both places shows which one is read: CIO.push.link on iOS, the plain
  // link on Android. A push with only the plain link therefore gives undefined on iOS.
  const data = { link: 'android', CIO: { push: { link: 'ios' } } } as never;
  expect(getDeepLink(data)).toBe('ios');
  expect(getDeepLink({ link: 'android' })).toBeUndefined();
  device.become({ os: 'android' });
  expect(getDeepLink(data)).toBe('android');
});

it.each([
  ['{"id":1}', { id: 1 }],
  ['null', null],
  ['{', false],
  ['', undefined],
  [undefined, undefined],
])('reads the route parameters %s as %j', (routeParams, read) => {
  // Three outcomes have to stay apart: undefined when there is no text, false when the text is not
  // JSON, as with "{", and otherwise the parsed value, which for the text "null" is null.
  expect(getRouteParams({ routeParams } as never)).toEqual(read);
});

it('marks moments in a recording, when there is one', async () => {
  // This list is taken once and read again further down, so it has to stay the same list while
  // calls are added to it.
  const { trackEvent } = device.calls.sessionRecorder;
  addMetadata('insight_tile_pressed');
  expect(trackEvent).toEqual([]);
  expect(await getSessionUrl()).toBe('');

  // Recording is off only while the key is the text "false"; any other value turns it on.
  buildConfig.SMART_LOOK_KEY = 'key';
  device.fail('sessionRecorder');
  addMetadata('sa_payout_type_selection', { payoutType: 'instant' });
  expect(trackEvent).toEqual([['sa_payout_type_selection', { payoutType: 'instant' }]]);
  expect(await getSessionUrl()).toBe('');
});
