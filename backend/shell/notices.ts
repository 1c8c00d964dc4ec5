/*
 * Keeps two things for each person: a list of notices, newest first, and the prompts to show at
 * places in the app. The app reads both, marks notices as triggered and uses up prompts, while the
 * _backend routes and notify add to them. Both live in the backend's kept state and are changed in
 * place, so the helpers hand out the stored objects themselves, not copies. A change to the list
 * made by addNotice or the DELETE route is followed by a push that has the app fetch it again.
 */
import { subDays } from 'date-fns';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { pastNameOf, people } from '../people';
import { sendNotification, sendPush } from './pushes';

type Notice = {
  id: string;
  level: 'urgent' | 'info' | 'info_with_action' | 'success';
  text: string;
  createdAt: string;
  triggeredAt?: string;
  action?: { does: string; text?: string; value?: string; type?: string; key?: string };
};

/**
 * Keyed by the name of a person's past, not by user id. Dates are reckoned back from the backend's
 * clock.
 */
const seeded = (now: Date): Record<string, Notice[]> => ({
  saver: [
    {
      id: 'notice-advances',
      level: 'info_with_action',
      text: 'Advances can come by themselves now, when your balance runs low. Fancy that?',
      createdAt: subDays(now, 1).toISOString(),
      action: { does: 'app_route', text: 'Show me', value: 'BorrowScreen' },
    },
    {
      id: 'notice-bank',
      level: 'success',
      text: 'Your bank is connected, and I’ve read a year of your life. No judgement.',
      createdAt: subDays(now, 6).toISOString(),
    },
  ],
});

const noticesOf = (backend: Backend, userId: string): Notice[] => {
  const all = backend.keep('notices', () => ({}) as Record<string, Notice[]>);
  // Seeds only where there is no list yet. Somebody whose past has no notices gets an empty list,
  // which is then kept like any other.
  all[userId] ??= seeded(backend.now())[pastNameOf(people(backend).find(userId))] ?? [];
  return all[userId];
};

function addNotice(backend: Backend, userId: string, notice: Omit<Notice, 'id' | 'createdAt'>) {
  const list = noticesOf(backend, userId);
  // The length tells apart notices made in the same millisecond: with two in the list the id ends
  // in -2, and the next one in -3.
  const id = `notice-${userId}-${backend.now().getTime()}-${list.length}`;
  list.unshift({ ...notice, id, createdAt: backend.now().toISOString() });
  sendPush(backend, userId, 'refresh_service_notifications');
  return list;
}

type News = { text: string; button: string; route: string };

/** Tells somebody what a page of the app is about: in the list of notices, and on their phones. */
export function notify(backend: Backend, userId: string, { text, button, route }: News) {
  const action = { does: 'app_route', text: button, value: route };
  addNotice(backend, userId, { level: 'info_with_action', text, action });
  // This comes on top of the silent push from addNotice. For somebody who wants quiet, send strips
  // the title, but the data still goes out.
  sendNotification(backend, userId, text, route);
}

/** What is to be said at which place in the app, by person. */
const promptsOf = (backend: Backend, userId: string) => {
  const all = backend.keep('prompts', () => ({}) as Record<string, Record<string, { decision_id?: string }>>);
  // The empty record is stored before it is returned, so that what callers write into it is kept.
  all[userId] ??= {};
  return all[userId];
};

/** What Fenu tells people outside the conversation. */
export const notices: BackendModule = backend => ({
  'GET api/v1/service_notifications': ({ userId }) => {
    const list = noticesOf(backend, userId);
    // A notice shows as unread until it has a triggeredAt; one of level "success" never does.
    const resources = list.map(({ id, level, text, createdAt, triggeredAt, action }) =>
      resource('service-notification', id, {
        displayText: text,
        level,
        triggeredAt: triggeredAt ?? null,
        showUnreadState: !triggeredAt && level !== 'success',
        createdAt,
        primaryCtaTypeKey: action?.does ?? 'no_cta',
        primaryCtaTypeData: action
          ? { text: action.text, value: action.value, type: action.type, key: action.key }
          : null,
      }),
    );
    // Notices already triggered count here too; only an empty list hides the centre.
    return { ...document(resources), meta: { 'show-notification-center': list.length > 0 } };
  },
  'PATCH api/v1/service_notifications/:id': ({ userId, params, body }) => {
    // Looks only through the caller's own list, so the id of somebody else's notice gives 404.
    const notice = noticesOf(backend, userId).find(({ id }) => id === params.id);
    if (!notice) throw refuse(404, { error: 'not_found' });
    notice.triggeredAt = String(body.data?.attributes?.triggered_at);
  },

  'GET api/v1/user_prompts/content_for_locations': ({ userId, query }) => {
    const location = query.locations ?? '';
    const prompt = promptsOf(backend, userId)[location];
    return prompt ? { [location]: prompt } : {};
  },
  /** A prompt that has been seen has had its time. */
  'POST api/v1/user_prompts/decisions/:id/events': ({ userId, params }) => {
    const prompts = promptsOf(backend, userId);
    for (const [location, { decision_id }] of Object.entries(prompts)) {
      // Compared as text, since the id in the path is text: a decision_id of 7 matches "7".
      // Deleting is fine while looping, as Object.entries has made its own list.
      if (String(decision_id) === params.id) delete prompts[location];
    }
  },

  /** Tells somebody something: `{"who": "saver", "level": "urgent", "text": "…", "action": {"does": "app_route", …}}`. */
  'POST _backend/notices': open(({ body }) => {
    const person = people(backend).find(String(body.who));
    // The refusal carries an example of a body that would do.
    if (!person || !body.text)
      throw refuse(422, { who: 'saver', level: 'urgent', text: 'Oh no', action: {} });
    const { level = 'info', text, action } = body;
    return addNotice(backend, person.id, { level, text, action });
  }),
  /** Takes back what somebody was told: `?who=saver`. */
  'DELETE _backend/notices': open(({ query }) => {
    const person = people(backend).find(query.who ?? '');
    if (!person) throw refuse(422, { error: 'It takes who' });
    // Emptied, not removed: without a list, noticesOf would seed the old notices again on the next
    // read.
    noticesOf(backend, person.id).length = 0;
    sendPush(backend, person.id, 'refresh_service_notifications');
  }),
  /** Has a place in the app show a prompt: `{"who": "saver", "location": "…", "prompt": {"route": "…", …}}`. */
  'POST _backend/prompts': open(({ body }) => {
    const person = people(backend).find(String(body.who));
    if (!person) throw refuse(422, { who: 'saver', location: 'post_cash_advance_success', prompt: {} });
    // A place holds one prompt per person, so a later one replaces the earlier.
    promptsOf(backend, person.id)[String(body.location)] = body.prompt;
  }),
});
