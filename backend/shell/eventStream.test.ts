/*
 * Sends navigation events through a whole backend and checks both the answer and what the log has
 * kept. `publish` fetches a token, posts one record and returns status and events; each case
 * spoils a single thing in an otherwise valid request.
 */
import { createBackend } from '../backend';
import { eventStream, eventTopics } from './eventStream';
import { logOf, logs } from './logs';
import { metrics } from './metrics';

const topic = eventTopics.app_navigation;
/**
 * In Avro's JSON a union's value is wrapped in the name of its branch, as in `{ string: '1001' }`,
 * while null stands bare.
 */
const key = {
  subject_id: { string: '1001' },
  subject_type: { string: 'fenu' },
  subject_source: null,
  object_id: null,
  object_type: { string: 'user' },
  object_source: null,
  complement_id: null,
  complement_type: null,
  complement_source: null,
};
/**
 * The value repeats the key's fields. A change to the key in a test doesn't reach this copy.
 */
const value = {
  full_name: 'fenu.navigated.user',
  abbreviated_name: 'user.navigated',
  ...key,
  complement_state: null,
  flow_entry_point: null,
  verb: 'navigated',
  id: 'e1',
  triggered_at_utc: 1,
  device_tz_offset: -60,
  user_id: { long: 1001 },
  user_uuid: null,
  ip_address: null,
  device_os: 'ios',
  device_os_version: '17',
  device_brand: null,
  device_model: null,
  device_app_version: '1',
  device_is_emulator: false,
  device_id: 'd1',
  trace_event_id: null,
  screen_name: null,
  from_route: null,
  to_route: { string: 'GoalsScreen' },
};

/**
 * Each call makes a new backend, so no event of an earlier case is left in the log.
 */
async function publish(change: { key?: object; value?: object; token?: string; contentType?: string }) {
  const backend = createBackend([logs, eventStream, metrics], { print: console.error });
  const post = (path: string, headers: Record<string, string>, body: any) =>
    backend.handle({ method: 'post', path, query: {}, headers, body });
  const { body } = await post('api/v1/events/tokens', {}, { eventable_type_names: ['app_navigation'] });
  // The issued token and the right content type are used unless a case brings its own.
  const headers = {
    authorization: `Bearer ${change.token ?? (body as { token: string }).token}`,
    'content-type': change.contentType ?? 'application/vnd.kafka.avro.v2+json',
  };
  // Changes are spread last, so they replace single fields; `undefined` stands for a missing one.
  const { status } = await post(`_events/topics/${topic.topic}`, headers, {
    key_schema_id: topic.key_schema_id,
    value_schema_id: topic.value_schema_id,
    records: [{ key: { ...key, ...change.key }, value: { ...value, ...change.value } }],
  });
  return { status, events: logOf(backend).map(({ record }) => record) };
}

it('takes a rightly encoded event, and keeps it as people read it', async () => {
  const { status, events } = await publish({});
  expect(status).toBe(200);
  // The wrapping is gone in the log: `{ long: 1001 }` is kept as 1001.
  expect(events).toEqual([
    {
      topic: topic.topic,
      key: expect.objectContaining({ subject_id: '1001' }),
      value: expect.objectContaining({ user_id: 1001, to_route: 'GoalsScreen' }),
    },
  ]);
});

it.each<[string, Parameters<typeof publish>[0], number]>([
  ['a value of a union without its branch', { key: { subject_id: '1001' } }, 422],
  ['a value of a union under a wrong branch', { value: { to_route: { text: 'GoalsScreen' } } }, 422],
  ['a missing field', { value: { trace_event_id: undefined } }, 422],
  ['a field that no schema knows', { value: { stranger: 1 } }, 422],
  ['an unknown verb', { value: { verb: 'sung' } }, 422],
  ['a stranger’s token', { token: 'mine' }, 401],
  ['plain JSON', { contentType: 'application/json' }, 415],
])('refuses %s', async (_, change, status) => {
  // The empty list matters as much as the status: a refused event must leave no trace in the log.
  expect(await publish(change)).toEqual({ status, events: [] });
});
