/*
 * Walks through the request for an advance in the whole app, against a simulated backend and
 * clock. The helpers bring a user from the choice of an amount to the confirmation page and tick
 * the agreements; the tests then press on, make the backend fail or refuse, or move the clock.
 * Results are checked in two places: the page the user ends up on, and the loans the backend
 * holds. Backend switches stay in force until a test empties them.
 */
import { loansOf } from '@backend/advances/loans';
import { lendTo } from '@backend/advances/states';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import {
  checkSalaryAdvanceEligibility,
  setLoanFailureReason,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { sharedStrings } from '@/utils/copy';
import { TestIds } from '@/utils/testIds';
import { requestCopy } from './requestCopy';

/**
 * The id under which the backend keeps the loans of the user who signs in as 'saver'.
 */
const SAVER = '1001';
const { ANOTHER_DAY } = requestCopy.SalaryAdvancePaymentOptionsScreen.TOASTS;
/**
 * Time granted to a page that speaks before it moves on; with the 8000 added at its uses, the
 * tests wait 16 seconds.
 */
const TIME_TO_READ = 8000;

/**
 * Counts only loans asked for from the given moment on, so older ones in the backend don't disturb
 * the tests. The times are compared as text, which works because ISO timestamps sort by time.
 */
const lentSince = (app: TestApp, now: string) =>
  loansOf(app.backend, SAVER).filter(({ askedAt }) => askedAt >= now);

/**
 * Serves both as the app's starting clock and as the lower bound for lentSince, so a loan made in
 * a test falls within it.
 */
const NOW = '2027-03-10T10:00:00Z';

/**
 * Leaves the app on the confirmation page with $50 chosen and express payout, but nothing agreed
 * to yet. The route checks on the way make a broken step fail here and not later in the test.
 */
async function reachConfirmation() {
  const app = await openApp({
    signedInAs: 'saver',
    at: 'BorrowScreen',
    now: NOW,
    // Starts the user without a loan, so that an open one doesn't stand in the way of asking.
    given: backend => lendTo(backend, 'saver', 'none'),
  });
  await app.press('50');
  await app.wait(TIME_TO_READ + 8000);
  expect(app.route()?.name).toBe('SalaryAdvancePaymentOptionsScreen');
  await app.press(/^Today with express/);
  await app.press('Review details');
  await app.wait(4000);
  expect(app.route()?.name).toBe('SalaryAdvanceConfirmRepaymentScreen');
  return app;
}

/**
 * Both agreements are needed before the money can be asked for. A test that comes back to the
 * confirmation page calls this again.
 */
async function agree(app: TestApp) {
  await app.press(/^I agree to Fenu’s/);
  await app.press(/^If my primary card fails/);
}

it('leads from an amount to the money; the cost stands there before the last press', async () => {
  const app = await reachConfirmation();
  // The 50.00 advance plus the express fee of 3.99, the same 5000 and 399 cents that the loan is
  // checked for at the end.
  expect(screen.getByText('$53.99')).toBeTruthy();
  await app.press('Get your cash');
  // Pressing without having agreed must not create a loan.
  expect(lentSince(app, NOW)).toEqual([]);
  await agree(app);
  await app.press('Get your cash');
  // A second press right after the first. The button may be gone by then, so a failure to press is
  // ignored; what counts is that a single loan results.
  await app.press('Get your cash').catch(() => {});
  await app.wait(10_000);
  expect(app.route()?.name).toMatch(/^SalaryAdvanceSuccess/);
  // toMatchObject also compares the length of the array, so a second loan would fail here.
  expect(lentSince(app, NOW)).toMatchObject([{ cents: 5000, feeCents: 399, payout: 'express' }]);
});

it('lends once, though the answer was lost on the way', async () => {
  const app = await reachConfirmation();
  await agree(app);
  app.backend.force('api/v2/fenu_plus/loans', 'lost');
  await app.press('Get your cash');
  await app.wait(12_000);
  // Emptying the array lifts the forced loss, so the app's later calls get their answers. The long
  // wait gives it time to find out that the loan exists.
  app.backend.switches.length = 0;
  await app.wait(90_000);
  expect(app.route()?.name).toMatch(/^SalaryAdvanceSuccess/);
  expect(lentSince(app, NOW)).toHaveLength(1);
});

it('asks for another day when that of the agreement comes before the money has been asked for', async () => {
  const app = await reachConfirmation();
  await agree(app);
  // The clock jumps while the app is in the background, as when a phone is put aside for weeks;
  // coming back is what lets the app notice that the day has passed.
  act(() => app.device.moveTo('background'));
  jest.setSystemTime(new Date('2027-04-20T10:00:00Z'));
  act(() => app.device.moveTo('active'));
  await app.wait(4000);
  expect(app.route()?.name).toBe('SalaryAdvancePaymentOptionsScreen');
  expect(screen.getByText(ANOTHER_DAY)).toBeTruthy();
  await app.press('Review details');
  await app.wait(4000);
  await agree(app);
  await app.press('Get your cash');
  await app.wait(10_000);
  const [loan] = lentSince(app, NOW);
  // ISO dates compare correctly as text. The new due day has to lie after the moved clock, not
  // merely after NOW.
  expect(loan!.dueOn > '2027-04-20').toBe(true);
});

// Each row pairs a reason given by the backend with the page that must explain it.
it.each([
  ['user_has_active_loan', 'SalaryAdvanceFailureScreen'],
  ['disbursement_failed', 'SalaryAdvanceRetriableFailureScreen'],
  ['user_is_not_eligible', 'EligibilityFailureScreen'],
])('explains the refusal "%s"', async (reason, page) => {
  const app = await reachConfirmation();
  // Set only once the confirmation page is reached, so the steps before it run undisturbed.
  app.backend.keep('loanRefusals', () => ({}) as Record<string, string>)[SAVER] = reason;
  await agree(app);
  await app.press('Get your cash');
  await app.wait(8000);
  expect(app.route()?.name).toBe(page);
  expect(lentSince(app, NOW)).toEqual([]);
});

it('asks again for the ways of payout when the answer holds none', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    at: 'BorrowScreen',
    now: NOW,
    // The empty answer has to be in force before the app opens, as the payout options are asked
    // for on the way.
    given: backend => {
      lendTo(backend, 'saver', 'none');
      backend.force('api/v2/fenu_plus/onboarding/loan_repayment_options', 'empty');
    },
  });
  await app.press('50');
  await app.wait(TIME_TO_READ + 8000);
  expect(screen.getByText(sharedStrings.NOT_FETCHED)).toBeTruthy();
  // The switch is lifted before the notice is pressed; otherwise the second attempt would come
  // back empty too.
  app.backend.switches.length = 0;
  await app.press(sharedStrings.NOT_FETCHED);
  await app.wait(1000);
  expect(screen.getByText(/^Today with express/)).toBeTruthy();
});

it('closes the refusal with the page on which a bank is chosen', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // Puts the reason into the store directly, so the page can be opened without going through a
  // refused request.
  app.dispatch(setLoanFailureReason('no_account'));
  await app.open('SalaryAdvanceFailureScreen');
  // The buttons come once everything has been said.
  await app.wait(20_000);
  await app.press("Let's fix it 👉");
  expect(app.route()?.name).toBe('WebViewModal');
  // Several elements may carry this label at once; the last in the tree is the one pressed.
  fireEvent.press(screen.getAllByLabelText('Close').at(-1)!);
  await app.wait(1000);
  expect(app.events()).toContain('salary_advance_loan_craetion_error_close_x_press');
  expect(app.route()?.name).not.toBe('SalaryAdvanceFailureScreen');
});

// The user counts as eligible but has an empty list of amounts, the case in which a page could
// fall back to showing $0.
it.each(['LockedAmountPressScreen', 'EligibilityChecklistScreen', 'IDontHaveAnotherAccountFailure'] as const)(
  'offers no advance of nothing: %s',
  async route => {
    const app = await openApp({ signedInAs: 'newcomer' });
    app.dispatch(checkSalaryAdvanceEligibility.success({ eligible: true, eligibleAmounts: [] }));
    await app.open(route, { selectedAmount: 100 });
    expect(screen.queryByText(/\$0/)).toBeNull();
  },
);

it('shows a locked ticket to whoever gets no advance', async () => {
  const app = await openApp({ signedInAs: 'newcomer' });
  await app.open('EligibilityChecklistScreen');
  // Nobody is told that it didn't work before it has been looked into.
  expect(screen.queryByTestId(TestIds.AMOUNT_CARD)).toBeNull();
  expect(await screen.findByTestId(TestIds.AMOUNT_CARD)).toBeTruthy();
});

it('tells nobody that they get no advance where that could not be looked into, and looks again', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  app.backend.force('api/v2/fenu_plus/cover_eligibility_snapshot', 'error');
  await app.open('EligibilityChecklistScreen');
  const notice = await screen.findByText(sharedStrings.NOT_FETCHED);
  // A failed check must not look like a refusal, so the locked ticket stays away until a check has
  // succeeded.
  expect(screen.queryByTestId(TestIds.AMOUNT_CARD)).toBeNull();
  app.backend.switches.length = 0;
  fireEvent.press(notice);
  expect(await screen.findByTestId(TestIds.AMOUNT_CARD)).toBeTruthy();
});

// Opening the page directly skips the pages before it, so what it shows must be fetched without
// their help.
it('knows also after a link what is done for a higher advance', async () => {
  await openApp({ signedInAs: 'builder', at: 'EligibilityChecklistScreen' });
  expect(await screen.findByText('Income detected')).toBeTruthy();
});

// With the backend silent the check stays open: the carousel is there, but its loading card has a
// spinner in place of the pill.
it('shows that the amounts are on their way', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    at: 'ChatScreen',
    given: backend => backend.force('api/v2/fenu_plus/cover_eligibility', 'silent'),
  });
  await app.open('SalaryAdvanceAmountScreen');
  await app.wait(1000);
  expect(screen.getByTestId('amount_carousel')).toBeTruthy();
  expect(screen.queryByText('available')).toBeNull();
});
