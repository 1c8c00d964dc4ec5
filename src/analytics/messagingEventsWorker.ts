import { messagingEvents } from '@/platform/messagingEvents';
import { trackEventInCustomerIO } from '@/state/shared/actions';
import { takeEvery } from '@/state/workers';
import { quietly } from '@/utils/quietly';

/** Tells the service that sends campaigns what the user does, so that it can answer with one. */
export function* messagingEventsWorker() {
  yield* takeEvery(trackEventInCustomerIO, ({ payload: { name, data = {} } }) =>
    quietly(() => messagingEvents.track(name, data)),
  );
}
