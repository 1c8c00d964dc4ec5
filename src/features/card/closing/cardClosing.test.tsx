/*
 * Plays the closing of the card through the whole app against a test backend. openReview walks the
 * steps up to the review screen; most tests then force the answer to the close request to be lost,
 * refused or silent. The checks look at the route, the store, the requests sent and the backend's
 * book, so they cover the screens together with what lies behind them.
 */
import { bookOf } from '@backend/card/book';
import { moneyOf } from '@backend/money/ledger/money';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { setOffboardingPlaidAccountId } from '@/features/card/state/cardActions';
import { setVerificationStatus } from '@/features/profile/verification/verificationSlice';
import { navigatorGoBack } from '@/navigation/navigationService';

/**
 * Serves both to force the backend's answer and to find the request among those sent, so it has to
 * match the path the app posts to.
 */
const endpoint = 'api/v1/direct_deposits/close_account';
const list = 'CreditBuilderCardOffboardingChecklistScreen';
/**
 * The statuses alone, in the key order of the stored checklist. After openReview the last one, the
 * closure terms, is still incomplete.
 */
const steps = (app: TestApp) => Object.values(app.state().creditBuilderCard.offboarding.checklist);
const goBack = async (app: TestApp) => {
  act(() => navigatorGoBack());
  await app.wait(500);
};

/** As if the code had been typed in. */
const prove = (app: TestApp) =>
  app.dispatch(
    setVerificationStatus({ type: 'phone-number-two-factor-authentication', status: 'verified' } as never),
  );

async function openReview(app: TestApp) {
  await app.open('CreditBuilderCardManageScreen');
  await app.open(list);
  prove(app);
  // Proving the phone only sets its status; the checklist's effect needs this moment to turn it
  // into a completed step.
  await app.wait(100);
  await app.press('Transfer balance');
  // Next stays disabled until an account is picked, so the first one on offer is taken.
  fireEvent.press(screen.getAllByRole('radio')[0]!);
  await app.press('Next 👉');
  await app.press('Acknowledge the closure terms');
  await app.wait(500);
}

it('closes the card once, though the answer got lost, and the money arrives as it was named', async () => {
  const app = await openApp({ signedInAs: 'builder', at: 'SpendScreen' });
  await openReview(app);
  const { id } = moneyOf(app.backend, '1006').person;
  // Read before the closing, so that the amount on screen and the later refund are held against
  // the same number.
  const { balance } = app.state().creditBuilderCard;
  expect(screen.getByText(`$${balance}`)).toBeOnTheScreen();

  // Only one answer is lost, so a further request can still get through within the minute. The
  // single refund at the end shows that the money didn't go out twice.
  app.backend.force(endpoint, 'lost', { method: 'post', times: 1 });
  await app.press('Close my account');
  await app.wait(60_000);
  expect(app.route()?.name).toBe('CreditBuilderCardOffboardingClosureSuccessScreen');
  // What lies beneath could be pressed again.
  await goBack(app);
  expect(app.route()?.name).toBe('SpendScreen');
  expect(screen.getByTestId('cancelled_cbc_card')).toBeOnTheScreen();
  expect(screen.queryByText('Add cash to start building')).toBeNull();
  await app.open('CreditBuilderCardAddMoneyScreen');
  // With the cancellation under way the add-money screen can't be reached any more, and the app
  // stays on the Spend tab.
  expect(app.route()?.name).toBe('SpendScreen');

  // Moves the clock seven days on, 7 × 86,400,000 = 604,800,000 milliseconds, before the book is
  // read for the refund.
  jest.setSystemTime(Date.now() + 7 * 86_400_000);
  await app.open('AccountsScreen');
  const refunds = bookOf(app.backend, id)!.entries.filter(({ kind }) => kind === 'closing');
  // The book counts in cents, the app in dollars. Rounding is needed because 19.99 * 100 gives
  // 1998.9999999999998 and not 1999. Comparing the whole list also proves that there is exactly
  // one refund.
  expect(refunds.map(({ bank }) => bank)).toEqual([
    { account: 'checking', cents: Math.round(Number(balance) * 100) },
  ]);
});

it('says at once when the card can’t be closed, and lets her try again', async () => {
  const app = await openApp({ signedInAs: 'builder', at: 'SpendScreen' });
  await openReview(app);
  // Refused once only, so the second press below meets a backend that answers normally.
  app.backend.force(endpoint, 'refuse', { method: 'post', times: 1 });
  await app.press('Close my account');
  await app.wait(500);
  expect(screen.getByText('Hmm, that didn’t work – try again later')).toBeOnTheScreen();
  expect(app.route()?.name).toBe('CreditBuilderCardOffboardingReviewScreen');
  await app.press('Close my account');
  await app.wait(2000);
  expect(app.route()?.name).toBe('CreditBuilderCardOffboardingClosureSuccessScreen');
});

it('doesn’t tell as failed what nobody has answered, and keeps no button busy for ever', async () => {
  const app = await openApp({ signedInAs: 'builder', at: 'SpendScreen' });
  await openReview(app);
  // No times is given, so the silence isn't limited to the first request as it is in the next
  // test.
  app.backend.force(endpoint, 'silent', { method: 'post' });
  await app.press('Close my account');
  await app.wait(120_000);
  // The status has to fall back from processing, or the button would go on loading.
  expect(app.state().directDeposits.requests.close_account).toBe('none');
  const told = app.actions.filter(({ type }) => type === 'SNACKBAR_SHOW').map(({ payload }) => payload.text);
  // The whole list is compared: one snackbar and no other, and it has to call the outcome unknown,
  // not failed.
  expect(told).toEqual([expect.stringMatching(/we don’t know yet if your account is closed/)]);
});

it('sends the money where she wants it by now, though an earlier try is still unanswered', async () => {
  const app = await openApp({ signedInAs: 'builder', at: 'SpendScreen' });
  await openReview(app);
  app.backend.force(endpoint, 'silent', { method: 'post', times: 1 });
  await app.press('Close my account');
  await goBack(app);
  // An id that matches no account plays the part of one hidden after it was chosen.
  app.dispatch(setOffboardingPlaidAccountId('hidden since'));
  await app.press('Acknowledge the closure terms');
  await app.wait(500);
  await app.press('Close my account');
  await app.wait(2000);
  expect(app.route()?.name).toBe('CreditBuilderCardOffboardingClosureSuccessScreen');
  // The unanswered first try went to the same path, so the last request is the one that shows
  // where the money is sent now.
  const sent = app.sent.findLast(({ url }) => url.endsWith(endpoint))!;
  expect(JSON.parse(sent.body!)).toEqual({ plaid_account_id: '' });
});

it('keeps the steps on the way back, and takes them back with the cross', async () => {
  const app = await openApp({ signedInAs: 'builder', at: 'SpendScreen' });
  await openReview(app);
  // The first step back goes from the review to the checklist, the second leaves the checklist.
  // Neither may undo a step; only the cross further down does.
  await goBack(app);
  await goBack(app);
  expect(steps(app)).toEqual(['complete', 'complete', 'incomplete']);
  await app.open(list);
  fireEvent.press(screen.getByTestId('checklist_screen_close_button'));
  await app.wait(500);
  expect(app.route()?.name).toBe('CreditBuilderCardManageScreen');
  expect(steps(app)).toEqual(['incomplete', 'incomplete', 'incomplete']);
  expect(app.state().creditBuilderCard.offboarding.plaidAccountId).toBeUndefined();
});

it.each([
  ['CreditBuilderCardOffboardingReviewScreen', list],
  ['CreditBuilderCardOffboardingClosureSuccessScreen', 'AccountsScreen'],
] as const)('%s, opened by a link, gives way to %s', async (route, next) => {
  const app = await openApp({ signedInAs: 'builder', at: 'AccountsScreen' });
  await app.open(route);
  expect(app.route()?.name).toBe(next);
  // Going back must not bring the refused screen up again, so it can't have stayed in the stack.
  await goBack(app);
  expect(app.route()?.name).not.toBe(route);
  // Merely opening a link must not send the request that closes the account.
  expect(app.requests()).not.toContain(`post ${endpoint}`);
});
