/*
 * Runs the manual direct deposit screens inside a whole test app and its backend, from the options
 * through the form or the numbers to the success screen. A test seeds a deposit, presses and types
 * by test id, lets the app's time pass with `app.wait`, then compares the route, the store and
 * what the backend holds. Failures are set up with `app.backend.force`, which has to come before
 * the press or dispatch that meets them. `open` seeds a deposit; tests that need a saver without
 * one call `openApp` directly.
 */
import { depositOf } from '@backend/directDeposits/deposits';
import type { Behaviour } from '@backend/switches';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import * as actions from '@/features/directDeposits/state/directDepositsActions';
import { directDepositsUrls as urls } from '@/features/directDeposits/state/directDepositsApi';
import { type RouteName, Routes } from '@/navigation/routes';
import type { PayrollSession } from '@/platform/payrollKit';
import { TEST_IDS as form } from './form/AuthorizationFormScreen';
import { TEST_IDS as options } from './ManualFallbackOptionsScreen';
import { TEST_IDS as numbers } from './numbers/CopyPasteScreen';

const OPTIONS = Routes.DirectDepositManualFallbackOptionsScreen;
const FORM = Routes.DirectDepositAuthorizationFormManualFallbackScreen;
const SHARE = Routes.DirectDepositShareAuthorizationFormScreen;
const NUMBERS = Routes.DirectDepositCopyPasteManualFallbackScreen;
const DRAWER = Routes.DirectDepositCopyPasteManualFallbackConfirmationDrawer;

/** Maya, whose account is open, and who has told no employer of it. */
async function open(at: RouteName, params?: object, state = 'cancelled') {
  const app = await openApp({ signedInAs: 'saver' });
  const body = { who: 'saver', state };
  // The deposit is posted before the route opens, so that what the screen fetches on opening
  // already finds it.
  await app.backend.handle({
    method: 'post',
    path: '_backend/direct_deposits',
    query: {},
    headers: {},
    body,
  });
  await app.open(at, params);
  await app.wait(1000);
  return app;
}
const deposits = (app: TestApp) => app.state().directDeposits;
/**
 * Takes the last match, because one test id can be on the screen more than once and `getByTestId`
 * would throw then. The 500 ms count towards any timing that follows: a press and then
 * `wait(1000)` make 1.5 s.
 */
const tap = async (app: TestApp, testID: string) => {
  fireEvent.press(screen.getAllByTestId(testID).at(-1)!);
  await app.wait(500);
};
const type = (text: string) => fireEvent.changeText(screen.getByTestId(form.input), text);

it('mails a form with what was chosen, which the employer can open', async () => {
  const app = await open(OPTIONS);
  // No `hasAccessToAtomic` was passed, so the options leave out the way back to the kit. A later
  // test passes it and finds the button.
  expect(screen.queryByTestId(options.atomicButton)).toBeNull();
  await tap(app, options.generateFormOption);
  expect(screen.getByTestId(form.generateFormButton)).toBeDisabled();
  await tap(app, form.percentageChip);
  // 101 per cent is over the limit of 100 and brings up the message; the 10 typed next is within
  // it and must take the message away.
  type('101');
  await app.wait();
  expect(screen.getByText('Enter a valid percentage value (0 to 100)')).toBeOnTheScreen();
  type('10');
  await app.wait(500);
  expect(screen.queryByText('Enter a valid percentage value (0 to 100)')).toBeNull();
  await tap(app, form.fixedChip);
  type('25');
  await tap(app, form.generateFormButton);
  await app.wait(10_000);
  expect(app.route()?.name).toBe(SHARE);
  expect(screen.getByText('maya@fenu.test')).toBeOnTheScreen();
  expect(deposits(app).status).toBe('pending_manually');

  const { account, distribution } = depositOf(app.backend, '1001');
  // The backend keeps cents, so the 25 typed above arrives as 2500.
  expect(distribution).toEqual({ type: 'fixed', amount: 2500 });
  const { text, link } = app.backend.outbox.at(-1)!;
  // The leading slash is cut off, since the backend's `handle` is given paths without one, as in
  // `_backend/direct_deposits`.
  const path = new URL(link!).pathname.slice(1);
  const file = await app.backend.handle({ method: 'get', path, query: {}, headers: {}, body: {} });
  for (const word of [account!.number, account!.routing, '$25']) {
    expect(text).toContain(word);
    expect(file.body).toContain(word);
  }
  await app.press('Finish');
  expect(app.route()?.name).toBe(Routes.DirectDepositSuccessScreen);
});

// Each row names the path that misbehaves, how it does so, and how long to wait for the message.
// The first two fail within a second; a silent submission log gives no answer to react to, so that
// row lets 137 seconds pass.
it.each<[string, Behaviour, number]>([
  [urls.details, 'refuse', 1000],
  [urls.completeSetup('manual_authorization_form'), 'error', 1000],
  ['api/v1/async_submission_logs', 'silent', 137_000],
])('says that the form could not be made, and tries again: %s %s', async (path, mood, time) => {
  const app = await open(FORM);
  type('25');
  app.backend.force(path, mood);
  await tap(app, form.generateFormButton);
  await app.wait(time);
  expect(screen.getByText('Something went wrong! Try again')).toBeOnTheScreen();
  // Emptying the array in place lifts the forced behaviour, so the second press meets a backend
  // that answers normally.
  app.backend.switches.length = 0;
  await tap(app, form.generateFormButton);
  expect(screen.queryByText('Something went wrong! Try again')).toBeNull();
  await app.wait(10_000);
  expect(app.route()?.name).toBe(SHARE);
});

it('leaves whoever has turned to something else where they are', async () => {
  const app = await open(FORM);
  type('25');
  await tap(app, form.generateFormButton);
  // The screen is closed half a second after the form was asked for. The work still finishes, as
  // the status below proves, but its success must not pull the user from the spend screen to the
  // share screen.
  await tap(app, form.closeButton);
  await app.wait(10_000);
  expect(app.route()?.name).toBe('SpendScreen');
  expect(deposits(app).status).toBe('pending_manually');
});

it('leaves a deposit active whose amount is changed by form', async () => {
  const app = await open(FORM, undefined, 'active');
  // Fails reads of the details alone, so the share screen has to appear even though the details
  // can't be fetched anew.
  app.backend.force(urls.details, 'error', { method: 'get' });
  // A comma followed by two digits is a decimal separator: 12,50 is stored as 1250 cents.
  type('12,50');
  await tap(app, form.generateFormButton);
  await app.wait(10_000);
  expect(app.route()?.name).toBe(SHARE);
  expect(deposits(app)).toMatchObject({ status: 'active', distributionAmountInCents: 1250 });
});

it('notes that somebody has left, and offers to go on', async () => {
  const app = await openApp({ signedInAs: 'saver', at: OPTIONS });
  await tap(app, options.closeButton);
  expect(app.route()?.name).toBe('SpendScreen');
  await app.wait(1000);
  expect(deposits(app).lastOnboardingFlowLog).toBe('direct_deposit_manual_fallback');
  await app.open(OPTIONS, { hasAccessToAtomic: true });
  await tap(app, options.atomicButton);
  await app.wait(10_000);
  const [session] = app.device.calls.payrollKit.transact.at(-1) as [PayrollSession];
  // Plays the kit's part by calling the callback that the app handed to it. `act` is needed
  // because this state change doesn't come through `fireEvent`.
  act(() => session.onClose({ reason: 'manual-fallback' }));
  await app.wait(500);
  expect(app.route()?.name).toBe(OPTIONS);
  await tap(app, options.copyPasteOption);
  fireEvent.press(screen.getAllByLabelText('Back').at(-1)!);
  await app.wait(500);
  expect(app.route()?.name).toBe(OPTIONS);
  // The button depends on the parameter given when the options were first opened, so finding it
  // proves that the parameter outlived the trips to the kit and to the numbers.
  expect(screen.getByTestId(options.atomicButton)).toBeOnTheScreen();
});

it('gives the numbers to paste, and keeps them in sight while the app refreshes them', async () => {
  const app = await open(NUMBERS, { onBackRoute: OPTIONS });
  const { number, routing } = depositOf(app.backend, '1001').account!;
  const copies = screen.getAllByTestId(numbers.copyCTA);
  for (const copy of copies) fireEvent.press(copy);
  await app.wait();
  // The order is that of the boxes on the screen, routing number first. Each inner array holds the
  // arguments of one write.
  expect(app.device.calls.clipboard.write).toEqual([[routing], [number]]);
  expect(screen.getByText('Account number copied!')).toBeOnTheScreen();

  app.backend.force(urls.details, 'error');
  app.dispatch(actions.getDirectDepositsDetails.request());
  // Looks five times, 300 ms apart, so that a spinner or an error sign replacing the numbers for a
  // moment during the failing refresh is caught as well.
  for (let i = 0; i < 5; i++) {
    await app.wait(300);
    expect(screen.getAllByTestId(numbers.copyCTA)).toHaveLength(2);
  }
  await tap(app, numbers.primaryCTA);
  await app.press('I shared my details 👉');
  await app.wait(1000);
  expect(app.route()).toMatchObject({
    name: Routes.DirectDepositSuccessScreen,
    params: { isManualSetup: true },
  });
  expect(deposits(app).status).toBe('pending_manually');
});

it('says that there are no numbers, and asks again', async () => {
  const app = await openApp({ signedInAs: 'saver', at: NUMBERS });
  await app.wait(1000);
  expect(screen.queryByTestId(numbers.copyCTA)).toBeNull();
  // The deposit comes into being after the first look has found no numbers, so the boxes can fill
  // only through the new request.
  const body = { who: 'saver', state: 'pending' };
  await app.backend.handle({
    method: 'post',
    path: '_backend/direct_deposits',
    query: {},
    headers: {},
    body,
  });
  await app.press('Try again');
  await app.wait(1000);
  expect(screen.getAllByTestId(numbers.copyCTA)).toHaveLength(2);
  expect(screen.queryByText('Something went wrong!')).toBeNull();
});

it('keeps its buttons free while a lost end of the payroll’s set-up is told again', async () => {
  const app = await open(DRAWER);
  // Loses one answer to the completion, so that the app has to send it again while the drawer
  // stays open.
  app.backend.force(urls.completeSetup(), 'lost', { times: 1 });
  app.dispatch(actions.completeDirectDepositsSetup.request('atomic'));
  await app.wait(1000);
  expect(screen.queryByText('Something went wrong! Try again')).toBeNull();
  await app.press('I shared my details 👉');
  await app.wait(1000);
  expect(app.route()?.name).toBe(Routes.DirectDepositSuccessScreen);
  // The completions sent so far are kept and compared after another minute: an equal list means
  // that no repetition is still running once the drawer's own completion has gone through.
  const told = app.requests().filter(request => request.endsWith('set_up/complete'));
  await app.wait(60_000);
  expect(app.requests().filter(request => request.endsWith('set_up/complete'))).toEqual(told);
});

it('has nothing to share for whom no form was made', async () => {
  // No deposit is seeded, so neither the status nor the completion method speaks of a form, and
  // the screen has to leave by itself.
  const app = await openApp({ signedInAs: 'saver', at: SHARE });
  await app.wait(500);
  expect(app.route()?.name).not.toBe(SHARE);
});
