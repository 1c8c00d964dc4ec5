/*
 * Opens the app with a backend for tests and follows events from the dispatched `sendEvent` to
 * what that backend logged or the crash reporter was told. The tests share `buildConfig`, which is
 * changed before each and set back after. `open` gives each test an app with emptied logs, `send`
 * dispatches and waits, and `published`, `reports` and `count` read the outcome.
 */
import { logOf } from '@backend/shell/logs';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { sendEvent, setEventsToken, updateEnvironmentVariables } from '@/state/shared/actions';
import { ErrorMessage } from './errorCodes';
import { getFixedEventObject } from './eventPublishing';

// Nothing is reported in a local build.
beforeEach(() => void Object.assign(buildConfig, { ENV: ENVIRONMENT.STAGING }));
// The config is one object shared by its importers, so the change would otherwise outlast the
// test.
afterEach(() => void Object.assign(buildConfig, { ENV: ENVIRONMENT.LOCAL }));

/**
 * These words decide the names expected below: 'fenu', 'navigated' and 'user' become
 * 'fenu.navigated.user', and 'user.navigated' in short.
 */
const navigation = (custom?: object) =>
  sendEvent.request({
    fixedEventAttributes: {
      topic: 'app_navigation',
      verb: 'navigated',
      subject_type: 'fenu',
      object_type: 'user',
    },
    customEventAttributes: { from_route: 'ChatScreen', to_route: 'GoalsScreen', ...custom },
  });

/**
 * The worker goes through several asynchronous steps after the dispatch; the wait lets them end
 * before a test looks.
 */
const send = async (app: TestApp, action = navigation()) => {
  app.dispatch(action);
  await app.wait(10);
};
/** The app tells by itself where its user goes: what it told while it opened is forgotten. */
async function open() {
  const app = await openApp({ signedInAs: 'saver' });
  const { token, expiresAt } = app.state().shared.events;
  // Setting the same token again is what makes the chain start anew: the first event of a test is
  // expected to name no earlier one.
  app.dispatch(setEventsToken({ token: token!, expiresAt: expiresAt! }));
  // The lists are emptied in place, since those who write to them hold the same arrays.
  logOf(app.backend).length = 0;
  app.sent.length = 0;
  return app;
}
const published = (app: TestApp) =>
  logOf(app.backend)
    .filter(({ kind }) => kind === 'event')
    .map(({ record }) => record);
/**
 * The reporter's second argument carries the code and the message that `logError` was given.
 */
const reports = (app: TestApp) => app.device.calls.crashReporter.notify.map(([, meta]) => meta);
const count = (app: TestApp, request: string) => app.requests().filter(each => each === request).length;

it('publishes an event that the stream can read, and chains the next one to it', async () => {
  const app = await open();
  await send(app);
  await send(
    app,
    sendEvent.request({
      fixedEventAttributes: getFixedEventObject.quick_reply({ complement_id: 'flow-1' }),
      customEventAttributes: { quick_reply_text: 'Sure 👍', finish: true, screen_name: 'Elsewhere' },
    }),
  );

  const [first, second] = published(app);
  expect(first).toMatchObject({
    topic: 'fenu.app_navigation',
    key: { subject_id: '1001', subject_type: 'fenu', object_type: 'user' },
    value: {
      full_name: 'fenu.navigated.user',
      abbreviated_name: 'user.navigated',
      device_os: 'ios',
      device_os_version: '17',
      ip_address: '10.0.0.2',
      trace_event_id: null,
      to_route: 'GoalsScreen',
    },
  });
  // The custom attributes are spread last, so 'Elsewhere' replaces the active screen. The traced
  // id is that of the first event, which ties the two together.
  expect(second.value).toMatchObject({
    full_name: 'user.pressed.quick_reply.for.rich_chat_flow',
    complement_id: 'flow-1',
    trace_event_id: first.value.id,
    screen_name: 'Elsewhere',
    finish: true,
  });
  expect(reports(app)).toEqual([]);

  const { headers } = app.sent.find(({ url }) => url.endsWith('/_events/topics/fenu.app_navigation'))!;
  // The comparison is exact: the stream gets these two headers and no others.
  expect(headers).toEqual({
    Authorization: `Bearer ${app.state().shared.events.token}`,
    'content-type': 'application/vnd.kafka.avro.v2+json',
  });
});

it('uses a token until a minute before its end', async () => {
  const app = await open();
  const { token, expiresAt } = app.state().shared.events;
  const tokens = () => count(app, 'post api/v1/events/tokens');
  const before = tokens();
  // The end is kept in seconds and the clock is set in milliseconds, hence the factor.
  const waitUntil = (secondsLeft: number) => jest.setSystemTime((expiresAt! - secondsLeft) * 1000);

  // With 61 seconds left the token is still used; with 59 it is under the limit of 60 and a new
  // one is fetched.
  waitUntil(61);
  await send(app);
  expect(tokens()).toBe(before);

  waitUntil(59);
  await send(app);
  expect(tokens()).toBe(before + 1);
  expect(app.state().shared.events.token).not.toBe(token);
  // The second event names no earlier one either, because details that come with a new token hold
  // no event id.
  expect(published(app).map(({ value }) => value.trace_event_id)).toEqual([null, null]);
});

const environment = (change: object) => updateEnvironmentVariables(change);
/**
 * Changes single attributes of one topic and copies the rest, because the whole `eventPublishing`
 * value is handed over.
 */
const withTopic = (change: object) => (app: TestApp) => {
  const { eventPublishing } = app.state().shared.environment;
  const { app_navigation } = eventPublishing.eventable_type_attributes;
  const topics = { app_navigation: { ...app_navigation, ...change } };
  app.dispatch(environment({ eventPublishing: { ...eventPublishing, eventable_type_attributes: topics } }));
};

// The messages are listed in the order of reporting. The last number counts posts to the stream: 0
// means the event was given up before sending, 1 that it was sent and not accepted.
it.each<[string, (app: TestApp) => void, messages: string[], requests: number]>([
  ['the flag is off', app => app.dispatch(environment({ appFeatureFlags: {} })), [], 0],
  [
    'the topic is unknown',
    app => app.dispatch(environment({ eventPublishing: { endpoint: '', eventable_type_attributes: null } })),
    [ErrorMessage.KAFKA_MISSING_TOPIC],
    0,
  ],
  ['the schema can not be read', withTopic({ value_schema: '{' }), [ErrorMessage.KAFKA_ERROR], 0],
  ['the event does not fit its schema', withTopic({ key_schema: 'long' }), [ErrorMessage.KAFKA_ERROR], 0],
  ['the stream refuses it', withTopic({ key_schema_id: 9 }), [ErrorMessage.KAFKA_ERROR], 1],
  ['nobody answers', app => app.backend.force('_events', 'offline'), [ErrorMessage.KAFKA_ERROR], 1],
  [
    'no token can be had',
    app => {
      // Both steps are needed: the empty token forces a request, and the forced answer makes that
      // fail. The event is still posted without a token, which gives the second message.
      app.backend.force('api/v1/events/tokens', 'nonsense');
      app.dispatch(setEventsToken({ token: '', expiresAt: 0 }));
    },
    [ErrorMessage.KAFKA_MISSING_TOKEN, ErrorMessage.KAFKA_ERROR],
    1,
  ],
])('reports what is wrong, once and without a retry, when %s', async (_, given, messages, requests) => {
  const app = await open();
  given(app);
  await send(app);
  // A minute is long enough for a retry to show up in the count.
  await app.wait(60_000);

  expect(reports(app).map(({ message }) => message)).toEqual(messages);
  expect(count(app, 'post _events/topics/fenu.app_navigation')).toBe(requests);
  expect(published(app)).toEqual([]);
});
