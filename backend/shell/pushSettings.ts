/*
 * Remembers who has turned notifications off, and serves the page with the buttons for it. Each
 * button posts a form, the choice is stored by user id, and a redirect leads back to the page,
 * which then shows the new state. The sending of pushes asks isQuiet and drops the title for quiet
 * people.
 */
import { type Backend, type BackendModule, open, reply } from '../backend';
import { appButton, page, withUser } from '../pages';
import { isAllowedToNotify } from './devices';

/** Who wants to be left in peace. */
const quietPeople = (backend: Backend) =>
  backend.keep('quietPeople', () => ({}) as Record<string, boolean | undefined>);

/**
 * Somebody who never chose has no entry, and so is not quiet.
 */
export const isQuiet = (backend: Backend, userId: string) => quietPeople(backend)[userId] === true;

/** The web app's page on which notifications are turned off, and on again. */
export const pushSettings: BackendModule = backend => {
  const turning = (quiet: boolean) =>
    open(call =>
      withUser(backend, call, ({ id }) => {
        quietPeople(backend)[id] = quiet;
        // A 303 makes the browser fetch the page with GET, so reloading it does not send the form
        // again.
        return reply('', { status: 303, headers: { location: '/profile/notifications' } });
      }),
    );
  const form = (to: string, label: string, look = '') =>
    `<form method="post" action="/profile/notifications/${to}"><button class="${look}">${label}</button></form>`;

  return {
    'GET profile/notifications': open(call =>
      withUser(backend, call, ({ id }) => {
        const off = { title: 'Notifications', emoji: '🤐', heading: 'Notifications are off' };
        // The person's own choice is looked at before the phone's permission: where both stand in
        // the way, turning it on here comes first.
        if (isQuiet(backend, id)) {
          return page({
            ...off,
            content: `<p>Not a peep. The codes that let you in still reach you.</p>${form('on', 'Turn them on')}${appButton('Done', {}, 'quiet')}`,
          });
        }
        if (!isAllowedToNotify(backend, id)) {
          const prompt = { appRoute: 'NotificationsModal', replaceRoute: true };
          return page({
            ...off,
            content: `<p>Your phone doesn’t let me nudge you yet.</p>${appButton('Turn them on', prompt)}${appButton('Done', {}, 'quiet')}`,
          });
        }
        return page({
          title: 'Notifications',
          emoji: '🔔',
          heading: 'Notifications are on',
          content: `<p>A nudge when something about your money can’t wait until you open the app.</p>${form('off', 'Turn them off', 'quiet')}${appButton('Done')}`,
        });
      }),
    ),
    'POST profile/notifications/off': turning(true),
    'POST profile/notifications/on': turning(false),
  };
};
