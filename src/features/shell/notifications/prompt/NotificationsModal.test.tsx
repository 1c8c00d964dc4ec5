/*
 * Runs the prompt inside the whole app, against a device and a backend that the tests steer.
 * Covered are the two answers, the choice of design, a design that never arrives, and the delays
 * of staged items. Route, analytics events and device calls are what tell whether an answer
 * counted once.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { getNotificationTemplate } from '@/features/profile/user/userSlice';
import { TestIds } from '@/utils/testIds';
import { calculateDelay } from './StagedItem';

/**
 * The options are spread last, so a test can start on another screen than the prompt.
 */
const openPrompt = (options?: Parameters<typeof openApp>[0]) =>
  openApp({ signedInAs: 'saver', at: 'NotificationsModal', ...options });

it.each([
  ['Go on then', 'notifications_request_allowed', 1],
  ['Not now', 'notifications_request_skipped', 0],
])('takes "%s" for an answer, once', async (label, event, requests) => {
  // Starting from a screen below the prompt gives a second tap something to close by mistake,
  // which the route would then show.
  const app = await openPrompt({ at: 'SecurityScreen' });
  await app.open('NotificationsModal');
  app.device.pushPermission = false;
  app.device.forgetCalls();
  const button = await screen.findByText(label);
  fireEvent.press(button);
  fireEvent.press(button);
  await app.wait(1000);
  expect(app.route()?.name).toBe('SecurityScreen');
  expect(app.events()).toEqual(expect.arrayContaining(['notifications_modal_rendered', event]));
  expect(app.device.calls.pushMessaging.requestPermission).toHaveLength(requests);
});

it('draws the design that the backend names, and its own for a name that it does not know', async () => {
  const app = await openPrompt();
  // Puts a design into the store directly, without a request to the backend.
  const show = (templateName: string, templateVars?: object) =>
    app.dispatch(getNotificationTemplate.success({ templateName, templateVars }));
  expect(screen.getByText(/^Say, rent’s due/)).toBeOnTheScreen();
  show('chat_messages_template');
  expect(screen.getByTestId(TestIds.NOTIFICATIONS_NO_BUTTON)).toBeOnTheScreen();
  show('knock_knock_template', { notificationCopy: 'Knock' });
  expect(screen.getByText('Knock')).toBeOnTheScreen();
  show('next_years_template');
  expect(screen.getByText(/how on fire February was 🔥$/)).toBeOnTheScreen();
});

it.each(['error', 'silent'] as const)('goes away, alone, when there is no design to show: %s', async how => {
  const app = await openApp({
    signedInAs: 'saver',
    at: 'AccountsScreen',
    given: backend => backend.force('api/v1/notification_acceptance_screen_template', how),
  });
  await app.open('NotificationsModal');
  await app.wait(31_000);
  expect(app.route()?.name).toBe('AccountsScreen');
});

it('leaves the page alone to which the user has gone on when its design comes to nothing', async () => {
  // The first visit leaves a design in the store, so the second can be answered although the
  // backend is silent. Its request is still open when the user moves on.
  const app = await openPrompt({ at: 'AccountsScreen' });
  await app.open('NotificationsModal');
  await app.press('Not now');
  app.backend.force('api/v1/notification_acceptance_screen_template', 'silent');
  await app.open('NotificationsModal');
  await app.press('Not now');
  await app.open('BankConnect');
  await app.wait(21_000);
  expect(app.route()?.name).toBe('BankConnect');
});

// The last two rows fix the timings: 1200 / 3 = 400 ms for each index, and 2300 - 1200 = 1100 ms
// before the first.
it.each([
  [{ active: false, index: 3 }, 0],
  [{ active: true, index: 3 }, 2300],
  [{ active: true, index: 3, noDelay: true }, 1200],
])('stages %p after %p ms', (stage, delay) => {
  expect(calculateDelay(stage)).toBe(delay);
});
