/*
 * Tests the verification pages through the whole app: each test opens it, presses and types as a
 * user would, and lets time pass with app.wait before it looks at the route, the store or what was
 * sent. The test backend keeps its messages in an outbox, from which codes and links are read.
 * Several tests also guard privacy, by searching the logged requests for numbers and codes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { SocureDocVErrorCodes } from '@/config/enumerations';
import { identityKit } from '@/platform/identityKit';
import { sendDeviceRiskData } from '@/state/shared/actions';

/**
 * The newest message counts, so call this after the wait that follows a request; earlier it would
 * give the previous code.
 */
const codeOf = (app: TestApp) => app.backend.outbox.at(-1)!.code!;

/**
 * Each digit has its own box, wrap-0 onwards, and the last one completes the code. The wait leaves
 * time for the answer and for what the page does with it.
 */
async function enterCode(app: TestApp, code: string) {
  for (const [index, digit] of [...code].entries()) {
    fireEvent.changeText(screen.getByTestId(`wrap-${index}`), digit);
  }
  await app.wait(4000);
}

it('changes the cell number only with the code that was sent to it', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'EditUserScreen' });
  await app.press('Change');
  await app.wait(2000);
  await app.type('Cell number', '(202) 555-0199');
  await app.press(/^Fenu may use my mobile carrier/);
  await app.press('Send me the code');
  await app.wait(3000);
  expect(screen.getByText('It was sent to (202) 555-0199')).toBeTruthy();

  // Picks a code that is sure to be wrong: 0000, unless that happens to be the real one, in which
  // case 1111.
  await enterCode(app, codeOf(app) === '0000' ? '1111' : '0000');
  expect(app.state().toasts).toMatchObject([{ text: "That code didn't work, try again" }]);

  // A new code for the same number opens its entry again.
  await app.press('I need a new code');
  await app.press('Send me the code');
  await app.wait(3000);
  // Kept in a variable, because the search through the logs below needs the same code again.
  const code = codeOf(app);
  await enterCode(app, code);
  expect(app.route()?.name).toBe('EditUserScreen');
  expect(app.state().user.userData.bestPhoneNumber).toBe('2025550199');
  const logs = app.sent.filter(({ url }) => /interactions|tracking/.test(url)).map(({ body }) => body);
  // The code is looked for in its quotes, as a JSON string. Four bare digits could turn up by
  // chance inside a timestamp or an id and fail the test for nothing.
  expect(JSON.stringify(logs)).not.toMatch(new RegExp(`2025550199|"${code}"`));
});

it('notices that the link in the e-mail was followed, also after a lost answer', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open('VerifyEmailAddressScreen', { onSuccessGoToRoute: 'KYCVerificationChecklistScreen' });
  await app.press(/^Fenu may use my email/);
  await app.press("Yeah, that's my email");
  await app.wait(4000);
  expect(app.route()?.name).toBe('VerifyEmailAddressSentScreen');

  // Another e-mail is waited for like the first.
  await app.press('Can you send it again?');
  await app.wait(1000);
  await app.press("Yeah, that's my email");
  await app.wait(4000);
  // Still on the waiting page: sending the e-mail again must not count as having followed the
  // link.
  expect(app.route()?.name).toBe('VerifyEmailAddressSentScreen');
  // Follows the link by handing its path and query straight to the backend. The slice drops the
  // leading slash, so /a/b becomes a/b.
  const link = new URL(app.backend.outbox.at(-1)!.link!);
  await app.backend.handle({
    method: 'get',
    path: link.pathname.slice(1),
    query: Object.fromEntries(link.searchParams),
    headers: {},
    body: {},
  });
  await app.wait(5000);
  expect(app.route()?.name).toBe('VerifyEmailAddressSuccessScreen');
});

it.each([
  ['900451001', 'verified', 'CreditBuilderCardOnboardingChecklistScreen'],
  ['900459991', 'failed', 'VerifySSNScreen'],
  ['900459993', 'failed', 'VerifyDocumentsIntroScreen'],
])('leads on from the number %s, which no log learns', async (ssn, status, route) => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open('VerifySSNScreen', { onSuccessGoToRoute: 'CreditBuilderCardOnboardingChecklistScreen' });
  // All nine digits go into the first of the three parts at once, as when a number is pasted.
  fireEvent.changeText(screen.getByLabelText(/part 1 of 3/), ssn);
  await app.press('Next 👉');
  await app.wait(2000);
  expect(app.state().verification['vorda-kyc'].status).toBe(status);
  if (status !== 'verified') expect(app.route()?.name).toBe(route);
  // The request that submits the number has to contain it, so its address is left out. Every other
  // request body, and the calls to the crash reporter, must be without it.
  const elsewhere = app.sent.filter(({ url }) => !url.includes('vorda-kyc')).map(({ body }) => body);
  expect(JSON.stringify([elsewhere, app.device.calls.crashReporter])).not.toContain(ssn);
});

it('knows the device by one id, whoever asks', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(sendDeviceRiskData.request({ context: 'signup' }));
  await app.wait(500);
  app.dispatch(sendDeviceRiskData.request({ context: 'signup' }));
  await app.wait(500);
  // Two requests for the same context, yet the device is fingerprinted once: the second has to
  // reuse the id in the store.
  expect(app.device.calls.identityKit.fingerprint).toHaveLength(1);
  expect(app.state().shared.socureDeviceSessionId).toBe('device-1');
});

// Somebody who cancels knows why there is no photo and gets no toast; a camera error is explained
// with one.
it.each([
  [SocureDocVErrorCodes.CANCELED_BY_USER, 0],
  [SocureDocVErrorCodes.CAMERA_ERROR, 1],
])('lets whoever comes back without a photo (%d) try again where they are', async (statusCode, toasts) => {
  const app = await openApp({ signedInAs: 'saver', at: 'VerifyDocumentsIntroScreen' });
  await app.wait(20_000);
  // Replaces the capture with one that ends at once with the given status code and no document.
  const capture = jest.spyOn(identityKit, 'captureDocuments').mockResolvedValue({ statusCode });
  await app.press('Continue');
  await app.wait(1000);
  expect(app.route()?.name).toBe('VerifyDocumentsIntroScreen');
  expect(app.state().toasts).toHaveLength(toasts);
  // A second call proves that the button works again and is not stuck in its loading state.
  await app.press('Continue');
  expect(capture).toHaveBeenCalledTimes(2);
  // Gives the real method back, since the next test needs a capture that succeeds.
  capture.mockRestore();
});

// The page is opened without params, so there is no success screen to go to, and it has to be left
// all the same.
it('leaves the page about photos once they were good, also when it leads nowhere', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'VerifyDocumentsIntroScreen' });
  await app.wait(20_000);
  await app.press('Continue');
  await app.wait(2000);
  expect(app.state().verification['vorda-kyc'].status).toBe('verified');
  expect(app.route()?.name).not.toBe('VerifyDocumentsIntroScreen');
});

it('lists what is to be proved also for whoever comes by a link, and keeps nobody for whom there is nothing', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'KYCVerificationChecklistScreen' });
  await app.wait(1000);
  expect(screen.getByText('Social security number')).toBeOnTheScreen();
  // A stage that does not exist must not leave the user on an empty list.
  await app.open('KYCVerificationChecklistScreen', { stage: 'gone' });
  await app.wait(1000);
  expect(app.route()?.params).not.toEqual({ stage: 'gone' });
});

it('shows the whole number of somebody from the UK', async () => {
  await openApp({ signedInAs: 'londoner', at: 'VerifyPhoneNumberScreen' });
  // Eleven digits, one more than a US number has: neither cut to ten nor put into the US mask.
  expect(screen.getByDisplayValue('07700900104')).toBeOnTheScreen();
});
