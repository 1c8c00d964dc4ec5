/*
 * Cancels a plan in the chat, then checks that the profile, the advance page and the chat agree
 * about it. This goes in two stages: the plan first runs on until a date, then the backend is told
 * that it has ended. After each stage the backend's pushes are handed to the device before a page
 * is looked at.
 */
import { act, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import type { PushMessage } from '@/platform/pushMessaging';

/** The backend's pushes about it arrive. */
async function hearOfChange(app: TestApp) {
  // `splice(0)` empties the kept list in place, so a later call delivers just what has come since.
  const sent = app.backend.keep('pushes', () => ({ list: [] as Pick<PushMessage, 'data'>[] }));
  for (const { data } of sent.list.splice(0)) act(() => app.device.receivePush({ data }));
  await app.wait(2000);
}

it('shows everywhere that a plan was cancelled, and until when it lasts', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(sendMessage.request({ text: 'cancel fenu plus' }));
  await app.wait(3000);
  await app.press('Cancel Fenu Plus');
  await app.wait(5000);
  expect(screen.getByText(/^Done\. Fenu Plus is yours until/)).toBeOnTheScreen();

  await hearOfChange(app);
  await app.open('ProfileSettingsModal');
  expect(screen.getByText('Fenu Plus')).toBeOnTheScreen();
  expect(screen.getByText(/^until \w+ \d+$/)).toBeOnTheScreen();
  await app.open('PlusSalaryAdvanceScreen');
  await app.press('Advances are locked');
  await app.wait(3000);
  expect(app.route()?.name).toBe('ChatScreen');
  expect(screen.getByText(/^Really\? You’d keep Fenu Plus/)).toBeOnTheScreen();

  // Ends the plan at once, without waiting for the date shown above.
  const body = { who: 'saver', state: 'cancelled' };
  await app.backend.handle({ method: 'post', path: '_backend/subscription', query: {}, headers: {}, body });
  await hearOfChange(app);
  await app.open('ProfileSettingsModal');
  expect(screen.getByText('Fenu Free')).toBeOnTheScreen();
});
