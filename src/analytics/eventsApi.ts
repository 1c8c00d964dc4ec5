/*
 * Fetches one token for all the kinds of events in `EventableTypeNames` and reduces the answer to
 * the two fields that `eventStreamWorker` needs.
 */
import { endpoint } from '@/api/endpoint';
import { needed, numberOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { toRecord } from '@/api/records';
import { EventableTypeNames } from '@/config/eventableTypes';

/**
 * The life is a span counted from the answer, not a moment; the worker adds it to the current
 * time.
 */
type EventsToken = { token: string /** In seconds. */; expiresIn: number };

export const eventsApi = {
  /** What the event stream lets the app in with. */
  getToken: () =>
    endpoint(
      http.post('api/v1/events/tokens', { eventable_type_names: Object.values(EventableTypeNames) }),
      (answer): EventsToken => {
        const { token, expiresIn } = toRecord(answer);
        return { token: needed(textOf(token), 'token'), expiresIn: needed(numberOf(expiresIn), 'end') };
      },
    ),
};
