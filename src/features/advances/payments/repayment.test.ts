/*
 * Checks against the test backend that an advance is repaid once at most and that the user hears
 * how it went. Each test opens the app, dispatches the request without going through a page, lets
 * time pass, and compares the notices shown, the state behind the selectors and the repayments
 * booked by the backend. Faults are forced before the request goes out. The last test closes the
 * app in between and starts it again.
 */
import { paymentsOf } from '@backend/advances/cards';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { repayAdvance } from './paymentActions';
import { selectIsAdvanceRepaid, selectRepaymentProcessing } from './paymentsSlice';

const REPAY = 'api/v2/fenu_plus/loans/trigger_repayment';
const STATUS = 'api/v1/async_submission_logs';
const request = () => repayAdvance.request({ source: 'manage_salary_advance_ui' });

/**
 * Snackbars and toasts make one list, so the tests do not depend on which of the two a text turns
 * up in.
 */
const told = (app: TestApp) => [...app.state().snackbars, ...app.state().toasts].map(({ text }) => text);
/**
 * Filtered by purpose, so that payments for anything else do not spoil the count.
 */
const paid = ({ backend }: TestApp) => paymentsOf(backend).filter(each => each.for === 'repayment').length;
const open = () => openApp({ signedInAs: 'juggler', at: 'AccountsScreen' });

it.each([
  ['answered as it should be', () => {}],
  ['whose answer gets lost', (app: TestApp) => app.backend.force(REPAY, 'lost')],
  ['that is followed over a bad line', (app: TestApp) => app.backend.force(STATUS, 'offline', { times: 8 })],
])('takes one repayment %s, however often it is asked for', async (_, given) => {
  const app = await open();
  given(app);
  // Three requests with no time between them, then a fourth two seconds later while the first is
  // still processing: four requests, one payment.
  for (let i = 0; i < 3; i++) app.dispatch(request());
  await app.wait(2000);
  app.dispatch(request());
  expect(selectRepaymentProcessing(app.state())).toBe(true);
  expect(told(app)).not.toContain('Payment complete');

  // Looks every 3 seconds and stops once the notice is there, after 12 rounds or 36 seconds at the
  // latest, as the three cases need not take equally long.
  for (let i = 0; i < 12 && !told(app).includes('Payment complete'); i++) await app.wait(3000);
  expect(told(app)).toContain('Payment complete');
  expect(told(app)).not.toContain('Payment failed');
  expect([selectRepaymentProcessing(app.state()), selectIsAdvanceRepaid(app.state())]).toEqual([false, true]);
  expect(app.state().salaryAdvance.repaymentStatus.status).toBe('no_active_loan');
  expect(paid(app)).toBe(1);
});

it.each([
  ['Payment failed', '2001', undefined, 15_000],
  [
    'We lost the connection. Check whether your payment went through before you try again',
    '4242',
    'offline',
    // Nobody gives up before the books have answered, and nobody waits for them for ever.
    603_000,
  ],
] as const)('says "%s" and lets the user try again', async (text, last4, behaviour, after) => {
  const app = await open();
  const body = { who: 'juggler', for: 'advance', last4 };
  // The card has to be in before the line is cut below, as this post goes to the same backend.
  await app.backend.handle({ method: 'post', path: '_backend/cards', query: {}, headers: {}, body });
  if (behaviour) app.backend.force('', behaviour);
  app.dispatch(request());
  await app.wait(after);
  expect(told(app)).toContain(text);
  expect(selectRepaymentProcessing(app.state())).toBe(false);
  expect(paid(app)).toBe(0);
});

it('is paid once, and seen as paid, when the app dies on the way', async () => {
  const app = await open();
  app.dispatch(request());
  // After 100 ms the request is on its way but not yet settled for the user. The second request,
  // after the restart, must not become a second payment.
  await app.wait(100);
  app.close();
  await app.start();
  await app.wait(6000);
  app.dispatch(request());
  await app.wait(12_000);
  expect(paid(app)).toBe(1);
  expect(app.state().salaryAdvance.repaymentStatus.status).toBe('no_active_loan');
});
