/*
 * Hands out tokens that last an hour and takes events published with them, one topic per request.
 * The key and value schemas are built from shared field lists and kept as JSON text in
 * eventTopics, against which the publishing route checks what it gets. A caller first asks for a
 * token, then posts records together with the topic's two schema ids. Each record is decoded from
 * Avro's JSON encoding and put in the shared log as an entry of kind "event".
 */
import avro, { type Schema } from 'avsc';
import isDeepEqual from 'fast-deep-equal';
import { type BackendModule, open, refuse } from '../backend';
import { addToLog } from './logs';

/**
 * Null stands first in the union because Avro matches a field's default against the first branch,
 * and the default here is null.
 */
const optional = (name: string, type: Schema = 'string') => ({ name, type: ['null', type], default: null });
const participant = (who: string) => [
  optional(`${who}_id`),
  optional(`${who}_type`),
  optional(`${who}_source`),
];

const keySchema = (name: string) => ({
  type: 'record',
  name: `${name}Key`,
  namespace: 'fenu.events',
  fields: [...participant('subject'), ...participant('object'), ...participant('complement')],
});

const valueSchema = (name: string, ownFields: object[]) => ({
  type: 'record',
  name,
  namespace: 'fenu.events',
  fields: [
    { name: 'full_name', type: 'string' },
    { name: 'abbreviated_name', type: 'string' },
    ...participant('object'),
    ...participant('subject'),
    ...participant('complement'),
    optional('complement_state'),
    optional('flow_entry_point'),
    { name: 'verb', type: { type: 'enum', name: 'Verb', symbols: ['pressed', 'navigated'] } },
    { name: 'id', type: { type: 'string', logicalType: 'uuid' } },
    { name: 'triggered_at_utc', type: { type: 'long', logicalType: 'timestamp-millis' } },
    { name: 'device_tz_offset', type: 'int' },
    { name: 'user_id', type: ['null', 'long', 'string'], default: null },
    optional('user_uuid'),
    optional('ip_address'),
    { name: 'device_os', type: 'string' },
    { name: 'device_os_version', type: 'string' },
    optional('device_brand'),
    optional('device_model'),
    { name: 'device_app_version', type: 'string' },
    { name: 'device_is_emulator', type: 'boolean', default: false },
    { name: 'device_id', type: 'string' },
    optional('trace_event_id'),
    optional('screen_name'),
    ...ownFields,
  ],
});

/**
 * The value's id is the key's plus one: 101 makes 102, and 201 makes 202.
 */
const topic = (name: string, schemaId: number, recordName: string, ownFields: object[]) => ({
  topic: name,
  key_schema: JSON.stringify(keySchema(recordName)),
  key_schema_id: schemaId,
  value_schema: JSON.stringify(valueSchema(recordName, ownFields)),
  value_schema_id: schemaId + 1,
});

/** Where each kind of event is published, and in what form. The app is told with its configuration. */
export const eventTopics = {
  app_navigation: topic('fenu.app_navigation', 101, 'AppNavigation', [
    optional('from_route'),
    optional('to_route'),
  ]),
  smart_insights: topic('fenu.smart_insights', 201, 'SmartInsights', [
    optional('quick_reply_text'),
    optional('finish', 'boolean'),
    optional('quick_reply_to_node'),
    optional('tile_type'),
  ]),
};

const TOKEN_LIFETIME = 3600;
const CONTENT_TYPE = 'application/vnd.kafka.avro.v2+json';

/** Reads what stands in Avro's JSON encoding. Reading alone is lenient: written again, it must be the same. */
function decode(schema: string, encoded: unknown): object {
  // Unions are held bare in memory: {"string": "home"} is read as "home", and toString wraps it
  // again for the comparison.
  const type = avro.Type.forSchema(JSON.parse(schema), { wrapUnions: 'never' });
  const decoded = type.fromString(JSON.stringify(encoded));
  // A field that the schema lacks is dropped on reading, and an optional one left out comes back
  // as null, so either makes the two differ. Optional fields must therefore be sent, as null when
  // empty.
  if (!isDeepEqual(JSON.parse(type.toString(decoded)), encoded)) throw new Error('Not as its schema says');
  // The copy is a plain object, no longer an instance of avsc's record class.
  return { ...decoded };
}

/** The event stream, as its proxy shows it to the app, and the tokens that let the app in. */
export const eventStream: BackendModule = backend => {
  /** When each token ends, in milliseconds. */
  const tokens = backend.keep('eventTokens', () => ({}) as Record<string, number>);

  return {
    'POST api/v1/events/tokens': open(({ body }) => {
      const names: unknown = body?.eventable_type_names;
      if (!Array.isArray(names) || !names.every(name => name in eventTopics)) {
        throw refuse(422, { error: 'unknown_event_type' });
      }
      const now = backend.now().getTime();
      // Ended tokens are cleared out only when a new one is asked for, so the publishing route has
      // to compare the end itself.
      for (const [token, end] of Object.entries(tokens)) if (end < now) delete tokens[token];
      const token = `events-${backend.random().toString(36).slice(2)}`;
      tokens[token] = now + TOKEN_LIFETIME * 1000;
      return { token, expires_in: TOKEN_LIFETIME };
    }),

    'POST _events/topics/:topic': open(call => {
      const { headers, params, body } = call;
      const token = /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? '';
      // An unknown token counts as ended at 0, and is refused like one whose hour is over.
      if (!((tokens[token] ?? 0) > backend.now().getTime())) {
        throw refuse(401, { error_code: 40101, message: 'Unauthorized' });
      }
      if (headers['content-type'] !== CONTENT_TYPE) {
        throw refuse(415, { error_code: 415, message: `${CONTENT_TYPE} expected` });
      }
      const found = Object.values(eventTopics).find(each => each.topic === params.topic);
      if (!found) throw refuse(404, { error_code: 40401, message: 'Topic not found' });
      const hasItsSchemas =
        body.key_schema_id === found.key_schema_id && body.value_schema_id === found.value_schema_id;
      if (!hasItsSchemas) throw refuse(422, { error_code: 42204, message: 'Not the schemas of this topic' });

      let records: { key: object; value: object }[];
      try {
        // Everything is decoded before anything is logged, so one bad record refuses the whole
        // batch. A body without a list of records fails in here too, with the same 422.
        records = body.records.map(({ key, value }: { key: unknown; value: unknown }) => ({
          key: decode(found.key_schema, key),
          value: decode(found.value_schema, value),
        }));
      } catch (error) {
        throw refuse(422, { error_code: 42203, message: `Conversion of JSON to Avro failed: ${error}` });
      }
      for (const record of records) addToLog(backend, 'event', { topic: found.topic, ...record }, call);
      // Offsets count within this request, not over the topic: three records get 0, 1 and 2 each
      // time.
      return {
        offsets: records.map((_, offset) => ({ partition: 0, offset, error_code: null, error: null })),
      };
    }),
  };
};
