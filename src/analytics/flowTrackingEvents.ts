/*
 * Tells the backend how far a user got in a flow, in two places: the flow tracking log and then
 * the interactions log. A dispatched `flowTrackingEvent` reaches `track`, which waits for the
 * first write and puts its outcome before it logs the second. Details are redacted on both ways.
 */
import { call, put } from 'typed-redux-saga';
import { buildApiPayload } from '@/api/endpoint';
import type { FlowType } from '@/config/enumerations';
import { asyncAction } from '@/state/actions';
import { takeEvery } from '@/state/workers';
import { writeLog } from './backendLog';
import { interactionsApi } from './interactionsApi';
import { redactSensitiveParams } from './redaction';

type Details = Record<string, unknown>;

type FlowTrackingEventPayload = {
  /** The family of flows; it may be empty. */
  prefix: string;
  intent?: string;
  event: string;
  type: FlowType;
  data?: Details;
};

/**
 * Prefix 'card' and event 'address' give a stage that starts with 'card_address_' and ends with
 * the type; an empty prefix adds no underscore. Without data there is no `extra` at all.
 */
export const createPayload = (
  prefix: string,
  intent: string | undefined,
  event: string,
  type: FlowType,
  data?: Details,
) =>
  buildApiPayload({
    stage: `${prefix && `${prefix}_`}${event}_${type}`,
    intent,
    flow: 'subscription_flow_tracking',
    ...(data && { extra: { data: redactSensitiveParams(data) } }),
  });

export const flowTrackingEventsApi = {
  // `uxType` comes after the data and so replaces one given there; it also means that `extra` is
  // present in each tracked event.
  track: ({ prefix, intent, event, type, data }: FlowTrackingEventPayload) =>
    writeLog('post', 'api/v1/flow_tracking_events', () =>
      createPayload(prefix, intent, event, type, { ...data, uxType: 'native' }),
    ),
};

/** A step of the card's sign-up or of the identity check: how far users get, and where they stop. */
export const flowTrackingEvent = asyncAction<FlowTrackingEventPayload>()(
  'FLOW_TRACKING_EVENT_REQUEST',
  'FLOW_TRACKING_EVENT_SUCCESS',
  'FLOW_TRACKING_EVENT_FAILURE',
);

function* track({ payload }: { payload: FlowTrackingEventPayload }) {
  const { success } = yield* call(flowTrackingEventsApi.track, payload);
  yield* put(success ? flowTrackingEvent.success() : flowTrackingEvent.failure());
  // Runs whether or not the first write succeeded. The payload still holds the raw data, so it has
  // to be redacted here again.
  interactionsApi.logInteraction(payload.event, redactSensitiveParams(payload.data ?? {}));
}

export function* flowTrackingEventsWorker() {
  // Steps may follow each other quickly, and each is handled to its end rather than replaced by
  // the next.
  yield* takeEvery(flowTrackingEvent.request, track);
}
