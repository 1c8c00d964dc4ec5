import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import { EventableTypeNames } from '@/config/eventableTypes';

type EventsToken = { token: string /** In seconds. */; expiresIn: number };

export const eventsApi = {
  /** What the event stream lets the app in with. */
  getToken: () =>
    endpoint<unknown, EventsToken>(
      http.post('api/v1/events/tokens', { eventable_type_names: Object.values(EventableTypeNames) }),
      hyphenatedObjectPropsToCamelCase,
    ),
};
