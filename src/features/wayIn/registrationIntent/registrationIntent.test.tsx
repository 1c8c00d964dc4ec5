/*
 * Walks a signed-in newcomer from choosing a cash advance, through the notifications prompt, to
 * connecting a bank.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { setIsNotificationsEnabled } from '@/state/shared/actions';

it('asks for notifications with reasons that fit, and goes on without waiting for the answer', async () => {
  const app = await openApp({ signedInAs: 'newcomer' });
  app.dispatch(setIsNotificationsEnabled(false));
  await app.open('RegistrationIntentScreen');
  await app.press('Get a cash advance');
  expect(await screen.findByText('Never miss an advance')).toBeOnTheScreen();
  await app.press('Turn on notifications');
  // The test supplies no answer to the permission request, so reaching BankConnect shows that the
  // way on doesn't hang on one.
  expect(app.actions.map(({ type }) => type)).toContain('NOTIFICATION_PERMISSION_REQUEST');
  expect(app.route()).toMatchObject({ name: 'BankConnect', params: { isRegistrationFlow: true } });
});
