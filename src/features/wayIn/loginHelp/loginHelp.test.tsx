/*
 * Runs the login drawer inside the whole app against a test backend. The tests fill the store with
 * a phone number and a matched account, open the drawer at a given stage, and follow the user's
 * choices to the route or request they end in.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { setMatchedEmailDetails, setVerifiedPhoneNumber } from '../authentication/authenticationSlice';
import { setRegistrationEmail } from '../registration/registrationSlice';

const found = { maskedEmail: 'm***@fenu.test', lastUsed: '2027-03-08T22:00:00Z' };

it('offers the account that was found, or people', async () => {
  const app = await openApp();
  app.dispatch(setVerifiedPhoneNumber('2025550101'));
  app.dispatch(setMatchedEmailDetails(found));
  await app.open('LoginDrawer', { stageKey: 'is_this_you' });
  expect(screen.getByText('Last used 1 days ago')).toBeOnTheScreen();

  // This text is no date: the address has to stay while the line about its last use goes.
  app.dispatch(setMatchedEmailDetails({ ...found, lastUsed: 'lately' }));
  expect(screen.getByText(found.maskedEmail)).toBeOnTheScreen();
  expect(screen.queryByText(/Last used/)).toBeNull();

  await app.press('Nope, talk to a human');
  // Leaves time for the switch to the support stage, whose button is pressed next.
  await app.wait(500);
  await app.press('To the humans 👉');
  await app.wait(1000);
  // Asking for support closes the drawer too, which leaves the first screen.
  expect(app.route()?.name).toBe('IntroductionScreen');
});

it('signs in whoever knows the account, by phone number', async () => {
  const app = await openApp();
  app.dispatch(setVerifiedPhoneNumber('2025550101'));
  app.dispatch(setMatchedEmailDetails(found));
  await app.open('LoginDrawer', { stageKey: 'is_this_you' });
  await app.press('Yep, it’s me 🖐');
  await app.wait(2000);
  expect(app.route()?.name).toBe('CheckEmailScreen');
  // The app holds just the number and the masked address; the full address is found by the
  // backend.
  expect(app.backend.outbox.at(-1)).toMatchObject({ kind: 'email', to: 'maya@fenu.test' });
});

// Columns are the name, the verified number, the address shown and the expected body. The typed
// address is set in both rows, so the first also proves that the number goes before it.
it.each([
  ['by phone', '2025550101', found.maskedEmail, { phone_number: '2025550101' }],
  ['by e-mail', '', 'maya@fenu.test', { email: 'maya@fenu.test' }],
])('writes again to who came %s, after ten seconds', async (_, phoneNumber, address, sent) => {
  const app = await openApp();
  app.dispatch(setVerifiedPhoneNumber(phoneNumber));
  app.dispatch(setMatchedEmailDetails(found));
  app.dispatch(setRegistrationEmail('maya@fenu.test'));
  await app.open('LoginDrawer', { stageKey: 'troubleshooting_tips' });
  expect(screen.getByText(address)).toBeOnTheScreen();

  // The digits in the label mean that the countdown still runs, so this press must send nothing.
  await app.press(/^Re-send the code 🎬 \(\d+\)$/);
  expect(app.requests()).not.toContain('post api/v1/email_authentications');
  await app.wait(10_000);
  await app.press('Re-send the code 🎬');
  await app.wait(500);
  expect(app.route()?.name).toBe('IntroductionScreen');
  const request = app.sent.findLast(({ url }) => url.endsWith('email_authentications'))!;
  expect(JSON.parse(request.body!)).toMatchObject(sent);
});
