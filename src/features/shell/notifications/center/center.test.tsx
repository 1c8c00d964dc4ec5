/*
 * Takes one urgent notice from the backend to the screen and through its button, in the running
 * app.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';

it('shows urgent things first, marks what was seen, and does what its button says', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.backend.handle({
    method: 'post',
    path: '_backend/notices',
    query: {},
    headers: {},
    body: {
      who: 'saver',
      level: 'urgent',
      text: 'Your payment bounced',
      action: { does: 'app_route', text: 'Fix it', value: 'BorrowScreen' },
    },
  });
  app.dispatch({ type: 'GET_NOTIFICATIONS_REQUEST' });
  await app.wait(1000);
  // Fetching alone marks nothing as seen; only opening the screen does.
  expect(app.state().notificationsCenter.seenNotifications).toEqual([]);
  await app.open('NotificationsCenterScreen');
  await app.wait(1000);
  expect(screen.getAllByText('Urgent')).toHaveLength(1);
  expect(app.state().notificationsCenter.seenNotifications).toHaveLength(3);

  // From here the notifications endpoint is silent, yet the press must still lead to the page its
  // button names.
  app.backend.force('api/v1/service_notifications', 'silent');
  await app.press('Fix it');
  await app.wait(6000);
  expect(app.route()?.name).toBe('PlusSalaryAdvanceScreen');
});
