/*
 * Tests several workers through the whole app: the simulated device or a dispatched action sets
 * them off, and the results are read from the recorded actions, the analytics events, the store
 * and the calls that reached the device. Where only later effects matter, the recorded actions are
 * emptied first or the earlier events are cut off. The holiday test alone calls its function
 * directly.
 */
import { act, screen } from '@testing-library/react-native';
import { addDays, startOfDay } from 'date-fns';
import { CopyToClipboardNotificationType } from '@/config/enumerations';
import {
  copyToClipboard,
  openIntercomWithInitialMessage,
  openShareSheet,
  rateApp,
} from '@/state/shared/actions';
import { openApp, type TestApp } from '../testing/openApp';
import { extractHolidaysData } from './holidays';

/**
 * Keeps order and repeats, so the length of the result tells how often something was dispatched.
 */
const types = ({ actions }: TestApp, ...wanted: string[]) =>
  actions.map(({ type }) => type).filter(type => wanted.includes(type));
/**
 * Reads the events from the requests that were sent. The quotes around the name make it match in
 * full, not as the beginning of a longer one.
 */
const logged = (app: TestApp, category: string) =>
  app.sent
    .filter(({ url, body }) => url.endsWith('api/v1/interactions') && body?.includes(`"app_${category}"`))
    .map(({ body }) => JSON.parse(body!).data.attributes.extra);

it('tells once that the connection is gone, and takes it back when it returns', async () => {
  const app = await openApp();
  act(() => app.device.goOffline());
  // The second loss reports what the store already holds, so it must not lead to another change
  // action.
  act(() => app.device.goOffline());
  await app.wait(100);
  expect(types(app, 'CONNECTION_CHANGE')).toHaveLength(1);
  expect(app.state().toasts).toMatchObject([{ id: 'nointernet' }]);
  act(() => app.device.goOnline());
  await app.wait(1000);
  expect(app.state().toasts).toEqual([]);
});

it('follows the app into the background and back, also while it is busy', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.actions.length = 0;
  const before = app.events().length;
  // The moves follow each other without a wait, so later ones arrive while earlier ones may still
  // be handled.
  for (const state of ['inactive', 'active', 'background', 'active', 'background'] as const) {
    act(() => app.device.moveTo(state));
  }
  await app.wait(100);
  const events = app
    .events()
    .slice(before)
    .filter(name => /opened|closed/.test(name));
  expect(events).toEqual(['closed_app', 'closed_app', 'opened_app', 'closed_app']);
  // Counts both names together: two requests in all, not two of each.
  expect(types(app, 'GET_ENVIRONMENT_VARS_REQUEST', 'GET_NOTIFICATIONS_REQUEST')).toHaveLength(2);
  expect(app.state().shared.appState).toBe('background');
});

it('counts returns also while nobody answers', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // The session request never gets an answer, and the second return must be counted all the same.
  app.backend.force('mobile_sessions', 'silent');
  const before = app.events().length;
  for (const state of ['background', 'active', 'background', 'active'] as const) {
    act(() => app.device.moveTo(state));
    await app.wait(100);
  }
  const events = app.events().slice(before);
  expect(events.filter(name => name === 'opened_app')).toHaveLength(2);
  expect(app.state().shared.appState).toBe('active');
});

it('asks for everything anew when a day begins with the app in front', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // Stops one second before local midnight. The 3 seconds below then reach from there to about two
  // seconds into the new day, and requests from before are cleared away.
  await app.wait(startOfDay(addDays(new Date(), 1)).getTime() - Date.now() - 1000);
  app.actions.length = 0;
  await app.wait(3000);
  expect(types(app, 'GET_ENVIRONMENT_VARS_REQUEST', 'GET_BUDGETS_REQUEST')).toHaveLength(2);
});

it('notices on return that the session has ended at the backend', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  act(() => app.device.moveTo('background'));
  const headers = { 'device-id': 'device-1' };
  // Ends the session at the backend directly, so the app still takes itself for signed in until it
  // comes back to the front.
  await app.backend.handle({ method: 'delete', path: 'mobile_sessions', query: {}, headers, body: {} });
  act(() => app.device.moveTo('active'));
  await app.wait(3000);
  expect(app.state().shared.authenticated).toBe(false);
  expect(app.route()?.name).toBe('IntroductionScreen');
});

it('loads everything anew once, however often the connection comes and goes', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // Lets the loading at the start finish, so that it is not taken for the reload under test.
  await app.wait(3000);
  app.actions.length = 0;
  // Each round takes 300 ms, so the ten last about 3 seconds. A reload for every return would give
  // ten actions instead of one.
  for (let losses = 0; losses < 10; losses++) {
    act(() => app.device.goOffline());
    await app.wait(150);
    act(() => app.device.goOnline());
    await app.wait(150);
  }
  await app.wait(3000);
  expect(types(app, 'GET_TRANSACTIONS_SINCE_LAST_UPDATED')).toHaveLength(1);
});

// iOS gets text and link apart, while Android gets the link inside the text too. The logged event
// holds the plain text on both.
it.each([
  ['ios', 'Look', 'https://fenu.test'],
  ['android', 'Look https://fenu.test', 'https://fenu.test'],
] as const)('shares a text and its link on %s', async (os, message, url) => {
  const app = await openApp({ os });
  app.dispatch(openShareSheet({ message: 'Look', url, source: 'ChatScreen' }));
  await app.wait();
  // The outer list holds the calls and the inner one the arguments of a call, so this also proves
  // that the sheet opened once.
  expect(app.device.calls.shareSheet.open).toEqual([[{ message, url }]]);
  expect(logged(app, 'share_success')).toMatchObject([{ message: 'Look', url, source: 'ChatScreen' }]);

  app.device.fail('shareSheet');
  app.dispatch(openShareSheet({ message: 'Look' }));
  await app.wait();
  expect(logged(app, 'share_error')).toHaveLength(1);
});

it('copies a text and says so', async () => {
  const app = await openApp();
  // No text is passed, so the shared default must appear.
  app.dispatch(copyToClipboard({ value: '1234', notificationType: CopyToClipboardNotificationType.Toast }));
  await app.wait();
  expect(app.device.clipboardText).toBe('1234');
  expect(await screen.findByText('Copied!')).toBeOnTheScreen();
});

it('sees a holiday coming a week ahead', () => {
  // Months count from zero, so this is 10 March 2027 at 15:00.
  const today = new Date(2027, 2, 10, 15);
  const isNear = (days: number) =>
    extractHolidaysData({ us: [addDays(today, days).toISOString()], uk: [] }, today, 7);
  // Yesterday is out, today and the seventh day are in, and the eighth is out again.
  expect([-1, 0, 7, 8].map(days => isNear(days).us?.holidayInNextSevenDays)).toEqual([
    false,
    true,
    true,
    false,
  ]);
  // A region with an empty list is left out altogether, not kept with a false flag.
  expect(isNear(0)).not.toHaveProperty('uk');
});

it.each([
  ['shows the sheet', true, 'triggered_app_store_review'],
  ['refuses it', false, 'failed_app_store_review'],
])('asks for a rating: the system %s', async (_, canReviewInApp, event) => {
  const app = await openApp({ signedInAs: 'saver' });
  // Set after the app has opened, so the answer is asked for when the rating is requested, not at
  // the start.
  app.device.canReviewInApp = canReviewInApp;
  app.dispatch(rateApp());
  await app.wait();
  expect(app.events()).toContain(event);
});

it('opens the support chat with a first message, for a visitor too', async () => {
  const app = await openApp();
  app.dispatch(openIntercomWithInitialMessage({ initialMessage: 'Help', popRoute: true }));
  // The message is not composed after 400 ms but is after 600, so the pause before it must lie
  // between the two.
  await app.wait(400);
  expect(app.device.calls.supportChat.compose).toEqual([]);
  await app.wait(200);
  expect(app.device.calls.supportChat.compose).toEqual([['Help']]);
  // Nobody is signed in here, so the chat needs one login without an identity.
  expect(app.device.calls.supportChat.loginUnidentified).toHaveLength(1);
});
