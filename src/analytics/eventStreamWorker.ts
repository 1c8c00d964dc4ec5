/*
 * Turns each `sendEvent` request into one Avro record and posts it to the stream. The flag and the
 * topic are checked first, then a token is taken from the state or fetched, and the value is built
 * from the event, the user and the device. The id of each event is stored so that the next can
 * name it, which chains them. Failures while building or sending are reported once and the event
 * is dropped.
 */
import { call, put } from 'typed-redux-saga';
import { FeatureFlag } from '@/config/features';
import { network } from '@/platform/network';
import { randomness } from '@/platform/randomness';
import { getEventsToken, sendEvent, setEventId, setEventsToken } from '@/state/shared/actions';
import {
  selectActiveScreen,
  selectDeviceId,
  selectDevicePlatform,
  selectEventPublishing,
  selectEventsParameters,
  selectHasFeatureFlag,
} from '@/state/shared/selectors';
import { select, takeEvery } from '@/state/workers';
import { avro } from './avro';
import { ErrorCodes, ErrorMessage } from './errorCodes';
import { logError } from './errorLogger';
import type { EventStreamRequest, FixedEventAttributes } from './eventPublishing';
import { eventsApi } from './eventsApi';
import { outsidePost } from './outsidePost';

/**
 * Any part may be missing: without a token there is nothing to sign in with, and without an event
 * id the next event starts a new chain.
 */
type EventDetails = { token?: string | null; expiresAt?: number | null; eventId?: string | null };

const inSeconds = () => Date.now() / 1000;
/** A token this close to its end might not live until the event arrives. */
const SHORTEST_LIFE = 60;

/**
 * Gives back empty details when no token came. The new details hold no event id, so the event that
 * caused the request names no predecessor.
 */
function* onRequestEventsToken(): Generator<any, EventDetails, any> {
  const { data } = yield* call(eventsApi.getToken);
  if (!data?.token) return {};
  // The answer tells a span, the state keeps a moment: 3600 received at 1000 is stored as 4600.
  const details = { token: data.token, expiresAt: inSeconds() + data.expiresIn };
  yield* put(setEventsToken(details));
  return details;
}

function* getEventDetails() {
  const details: EventDetails = yield* select(selectEventsParameters);
  const { token, expiresAt } = details;
  // A token that ends at 4600 is used up to 4540. An empty token or an end of 0 counts as stale.
  const isFresh = token && expiresAt && inSeconds() <= expiresAt - SHORTEST_LIFE;
  return isFresh ? details : yield* onRequestEventsToken();
}

/**
 * For user, pressed, quick_reply and rich_chat_flow the full name is
 * 'user.pressed.quick_reply.for.rich_chat_flow' and the short one 'quick_reply.pressed'. Without a
 * complement the 'for' goes too.
 */
const toNames = ({ subject_type, verb, object_type, complement_type }: Partial<FixedEventAttributes>) => ({
  full_name: [subject_type, verb, object_type, ...(complement_type ? ['for', complement_type] : [])].join(
    '.',
  ),
  abbreviated_name: `${object_type}.${verb}`,
});

function* onSendEvent({ payload }: ReturnType<typeof sendEvent.request>) {
  if (!(yield* select(selectHasFeatureFlag, FeatureFlag.KAFKA_EVENTS))) return;
  const { fixedEventAttributes, customEventAttributes: custom } = payload as EventStreamRequest;
  // The topic only chooses where to publish, so it is kept out of the key and the value.
  const { topic: kind, ...fixed } = fixedEventAttributes;
  const screen = yield* select(selectActiveScreen);
  const { endpoint, eventable_type_attributes: topics } = yield* select(selectEventPublishing);
  const topic = topics?.[kind];
  if (!topic) {
    // The empty object stands in for an error, since `logError` reports nothing when it is given
    // none.
    logError(ErrorCodes.KAFKA_MISSING_TOPIC, ErrorMessage.KAFKA_MISSING_TOPIC, {});
    return;
  }

  const { token, eventId } = yield* getEventDetails();
  if (!token) logError(ErrorCodes.KAFKA_ERROR, ErrorMessage.KAFKA_MISSING_TOKEN, {});

  try {
    const now = new Date();
    const { ipAddress } = yield* call(network.current);
    const deviceId = yield* select(selectDeviceId);
    const device = yield* select(selectDevicePlatform);
    const user = yield* select(state => state.user?.userData);
    const id = randomness.uuid();
    // Both schemas are parsed before the id is stored, so an unreadable one leaves the chain as it
    // was.
    const keyType = avro.parse(topic.key_schema);
    const valueType = avro.parse(topic.value_schema);
    // Before the event is sent: the next one names it, whatever becomes of it.
    yield* put(setEventId(id));

    // The encoder takes only real texts for a string field, so a number such as 1001 has to become
    // '1001'.
    const subjectId = String(user?.intercomUserId ?? null);
    // Order matters: later entries win, and the custom ones come last. Entries that are undefined
    // take the schema's default, and those it doesn't declare are left out by the encoder.
    const value = {
      ...fixed,
      ...toNames(fixed),
      subject_id: subjectId,
      id,
      triggered_at_utc: now.getTime(),
      device_tz_offset: now.getTimezoneOffset(),
      user_id: user?.intercomUserId ?? null,
      user_uuid: user?.id,
      ip_address: ipAddress,
      device_os: device.deviceOS,
      device_os_version: String(device.osVersion),
      device_brand: device.deviceBrand,
      device_model: device.deviceModel,
      device_app_version: device.versionNumber,
      device_is_emulator: device.deviceIsEmulator,
      device_id: deviceId,
      trace_event_id: eventId ?? undefined,
      screen_name: screen,
      ...custom,
    };
    // The records are encoded while the arguments are built, so a value that doesn't fit ends in
    // the catch before anything is sent.
    yield* call(
      outsidePost,
      `${endpoint}/topics/${topic.topic}`,
      { Authorization: `Bearer ${token ?? ''}`, 'content-type': 'application/vnd.kafka.avro.v2+json' },
      {
        key_schema_id: topic.key_schema_id,
        value_schema_id: topic.value_schema_id,
        records: [
          { key: keyType.encode({ ...fixed, subject_id: subjectId }), value: valueType.encode(value) },
        ],
      },
    );
  } catch (error) {
    logError(ErrorCodes.KAFKA_ERROR, ErrorMessage.KAFKA_ERROR, error);
  }
}

/** Publishes what the app does to the event stream, besides what the backend's own logs are told. */
export function* eventStreamWorker() {
  yield* takeEvery(getEventsToken.request, onRequestEventsToken);
  yield* takeEvery(sendEvent.request, onSendEvent);
}
