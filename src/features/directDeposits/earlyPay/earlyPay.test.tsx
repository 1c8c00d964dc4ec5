/*
 * Runs the whole app against a backend in the same process and follows a payout from the card to
 * the books. The helpers put a payment on offer, open the page, and tap or drag the card; payouts
 * counts what the app asked for, received what the backend paid. Since time passes through
 * app.wait, each wait has to outlast the step that it stands for.
 */
import { depositOf } from '@backend/directDeposits/deposits';
import type { Behaviour } from '@backend/switches';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getAdvanceablePayments } from '@/features/directDeposits/state/directDepositsActions';
import { navigatorGoBack } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

const PAGE = Routes.DirectDepositGetPaidEarlyScreen;
const FAILED = 'Hmm, that didn’t work – try again later';

/**
 * Goes straight to the backend, so the app doesn't know of the offer until it fetches the list
 * again. Amounts are in cents.
 */
const offer = (app: TestApp, cents: number, repaid = 0) =>
  app.backend.handle({
    method: 'post',
    path: '_backend/direct_deposits',
    query: {},
    headers: {},
    body: {
      who: 'builder',
      payment: { top_up_amount_cents: cents, loan_repayment_amount_cents: repaid },
    },
  });

/**
 * Each test that uses this starts with $123.45 on offer, $25.50 of it kept back as repayment.
 */
async function open() {
  const app = await openApp({ signedInAs: 'builder' });
  await offer(app, 12_345, 2550);
  await app.open(PAGE);
  await app.wait(1000);
  // Nothing is laid out under test, so both heights are supplied by hand. The box then begins 300
  // below the card's start.
  for (const area of ['drag', 'drop']) {
    fireEvent(screen.getByTestId(`get-paid-early-${area}-area`), 'layout', {
      nativeEvent: { layout: { height: 300 } },
    });
  }
  return app;
}
const tap = () => fireEvent.press(screen.getByTestId('get-paid-early-card'));
/**
 * Plays a whole gesture with one distance for moving and release: 20 falls short of the box, 200
 * reaches it.
 */
const drag = (translationY: number) =>
  act(() =>
    fireGestureHandler(getByGestureTestId('get-paid-early-drag'), [
      { state: State.BEGAN, translationY: 0 },
      { state: State.ACTIVE, translationY },
      { state: State.END, translationY },
    ]),
  );
const payouts = (app: TestApp) => app.requests().filter(request => request.endsWith('/advance'));
/**
 * Only payments with a value in at count as received; one merely announced doesn't.
 */
const received = (app: TestApp) => depositOf(app.backend, '1006').payments.filter(({ at }) => at).length;

it('pays what is dropped into the hand once, and congratulates on that amount', async () => {
  const app = await open();
  const before = received(app);
  expect(screen.getByTestId('deduction-snackbar')).toHaveTextContent(/\$25\.50 is deducted/);
  drag(20);
  await app.wait(500);
  expect(payouts(app)).toHaveLength(0);
  drag(200);
  await app.wait(500);
  // The 500 ms before this outlast the 300 in which a tap is ignored after a drag, so it is the
  // lock that has to prevent a second payout.
  tap();
  await app.wait(10_000);
  expect(payouts(app)).toHaveLength(1);
  expect(received(app)).toBe(before + 1);

  // The list moves on meanwhile.
  await offer(app, 99_900);
  app.dispatch(getAdvanceablePayments.request());
  await app.wait(1000);
  // By now $999 is the latest payment, yet the card has to name the one that was dropped.
  expect(screen.getByTestId('success-card')).toHaveTextContent(/paid \$123\.45/);
  // Leaving clears the success, so the page opened next offers the new payment.
  act(() => navigatorGoBack());
  await app.wait(1000);
  await app.open(PAGE);
  expect(screen.getByText('Get paid early')).toBeOnTheScreen();
  expect(screen.getByText('$999')).toBeOnTheScreen();
});

it('says when it could not be paid, and tries again', async () => {
  const app = await open();
  // Refuses one request only, so the second tap gets through.
  app.backend.force('api/v1/direct_deposits/received_payments/', 'refuse', { times: 1 });
  tap();
  await app.wait(2000);
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
  // The card stayed in the box after the failure, where dragging is off, so the second try is a
  // tap.
  tap();
  await app.wait(10_000);
  expect(screen.getByTestId('success-card')).toBeOnTheScreen();
});

// Without a mood the backend is merely slow, by 2000 ms, which keeps the payout running while the
// page is left. The message then has to appear elsewhere in the app, and the request has to be
// back at 'none'.
it.each<[Behaviour | undefined, string]>([
  [undefined, "You've just been paid early"],
  ['refuse', FAILED],
])('tells whoever has left how it went, and begins anew: %s', async (mood, text) => {
  const app = await open();
  const path = 'api/v1/direct_deposits/received_payments/';
  app.backend.force(path, mood ?? 'slow', { delayMs: 2000, times: 1 });
  tap();
  act(() => navigatorGoBack());
  await app.wait(mood ? 2000 : 10_000);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(app.state().directDeposits.requests.get_paid_early).toBe('none');
});

it('is busy for whoever comes back before it is over', async () => {
  const app = await open();
  tap();
  await app.wait(100);
  act(() => navigatorGoBack());
  await app.wait(500);
  await app.open(PAGE);
  // The page was mounted anew while the payout ran, so the lock can't come from state that the
  // first visit held.
  expect(screen.getByTestId('get-paid-early-card')).toBeDisabled();
  await app.wait(10_000);
  expect(payouts(app)).toHaveLength(1);
  expect(screen.getByTestId('success-card')).toHaveTextContent(/paid \$123\.45/);
});

// The payments are emptied before the app opens. No layout is supplied, because nothing is dragged
// or dropped here.
it('says so where nothing is on offer, and offers what comes meanwhile', async () => {
  const given = (backend: TestApp['backend']) => {
    depositOf(backend, '1006').payments = [];
  };
  const app = await openApp({ signedInAs: 'builder', at: PAGE, given });
  await app.wait(1000);
  expect(screen.getByText(/^No pay is on its way/)).toBeOnTheScreen();
  expect(screen.queryByTestId('get-paid-early-card')).toBeNull();
  await offer(app, 5000);
  app.dispatch(getAdvanceablePayments.request());
  await app.wait(1000);
  expect(screen.getByText('$50')).toBeOnTheScreen();
});
