import { type Backend, type BackendModule, open, reply } from '../backend';
import { appButton, page, withUser } from '../pages';

/** Who wants to be left in peace. */
const quietPeople = (backend: Backend) =>
  backend.keep('quietPeople', () => ({}) as Record<string, boolean | undefined>);

export const isQuiet = (backend: Backend, userId: string) => quietPeople(backend)[userId] === true;

/** The web app's page on which notifications are turned off, and on again. */
export const pushSettings: BackendModule = backend => {
  const turning = (quiet: boolean) =>
    open(call =>
      withUser(backend, call, ({ id }) => {
        quietPeople(backend)[id] = quiet;
        return reply('', { status: 303, headers: { location: '/profile/notifications' } });
      }),
    );
  const form = (to: string, label: string, look = '') =>
    `<form method="post" action="/profile/notifications/${to}"><button class="${look}">${label}</button></form>`;

  return {
    'GET profile/notifications': open(call =>
      withUser(backend, call, ({ id }) => {
        const title = 'Notifications';
        return isQuiet(backend, id)
          ? page({
              title,
              emoji: '🤐',
              heading: 'Notifications are off',
              content: `<p>Not a peep. The codes that let you in still reach you.</p>${form('on', 'Turn them on')}${appButton('Done', {}, 'quiet')}`,
            })
          : page({
              title,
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
