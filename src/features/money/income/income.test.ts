/*
 * Tests how incomes and the billing date behave, mostly by opening the whole app against a test
 * backend. A test signs somebody in, dispatches the actions that a screen would, waits, and then
 * looks at the page in front, the store and the requests that were sent. Failures are forced per
 * path, often for a limited number of calls, to see that the user isn't stranded. The waits
 * matter: an expectation placed before them would see the state from before the answer. Two tests
 * need no app and call a transform and a selector directly.
 */
import { act } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { accountsCopy } from '@/features/money/accounts/accountsCopy';
import { selectCurrentBudget } from '@/features/money/budget/budgetSelectors';
import { navigatorGoBack } from '@/navigation/navigationService';
import type { RootState } from '@/state/rootState';
import { takeFaults } from '@/state/testing/faults';
import {
  createIncome,
  deleteExistingIncome,
  deleteIncome,
  getBillingCyclePredictionsAndSubscription,
  getCandidate,
  getIncomes,
  getLast30DaysIncomeByAccount,
  getRecurringIncomeCandidate,
  getSimilarCreditTransactions,
  openIncome,
  openRecentIncomes,
  saveBillingCycle,
  selectBillingCycle,
  updateIncome,
} from './incomeActions';
import { transformRawIncomeCandidate } from './incomeRecords';
import {
  selectIncomes,
  selectIsLoading,
  selectNextScheduledIncome,
  selectRecurringIncomeCandidate,
  selectScheduledIncomeMain,
  selectSelectedBillingCycle,
} from './incomeSelectors';

/**
 * Takes the last request whose URL contains the path, so that earlier ones to the same place don't
 * count. It throws if there was none, which fails the test.
 */
const bodyOf = (app: TestApp, path: string) =>
  JSON.parse(app.sent.findLast(({ url }) => url.includes(path))!.body!);
const pageOf = (app: TestApp) => app.route()?.name;
const goBack = (app: TestApp) => {
  act(() => navigatorGoBack());
  return app.wait(500);
};

it('reads a candidate from its texts', () => {
  // The afternoon of 7 March 2027, since months count from 0.
  jest.useFakeTimers({ now: new Date(2027, 2, 7, 15) });
  // Out of order on purpose: 1 March is the latest but stands second, so taking the first or the
  // last would give the wrong day.
  const transactions = ['2027-02-01', '2027-03-01', '2027-01-15'].map((day, id) => ({
    id: String(id),
    corrected_made_on: day,
  }));
  // Amounts come as text and must turn into numbers. The classification is empty, and the next
  // date is then expected to be today, 7 March.
  const attributes = { amount_min: '1200.50', amount_max: '1350', transactions, schedule_classification: {} };
  expect(transformRawIncomeCandidate({ id: '7', type: 'candidate', attributes })).toMatchObject({
    amountMin: 1200.5,
    amountMax: 1350,
    nextTransactionDate: '2027-03-07',
    mostRecentTransactionDate: '2027-03-01',
    transactionIds: ['0', '1', '2'],
  });
  expect(transformRawIncomeCandidate(null)).toBeUndefined();
});

it('counts the days to the next pay day', () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 15) });
  // Builds just the part of the state that the selector reads, hence the cast, and returns the
  // text that the user would see.
  const nextOf = (...days: string[]) => {
    const income = days.map(nextPaymentExpected => ({ nextPaymentExpected }));
    const day = selectNextScheduledIncome({ income: { income } } as unknown as RootState);
    return day && accountsCopy.PAYDAY_IN(day);
  };
  // The 9th is past and the 17th is later, so the 10th wins although it stands in the middle. It
  // still counts as today at three in the afternoon.
  expect(nextOf('2027-03-17', '2027-03-10', '2027-03-09')).toBe('Payday today');
  expect(nextOf('2027-03-11')).toBe('Payday in 1 day');
  expect(nextOf('2027-03-12', '2027-04-12')).toBe('Payday in 2 days');
  // With nothing but past days there is no next pay day, and so no text.
  expect(nextOf('2027-03-09')).toBeUndefined();
});

it('finds the pay, makes it an income, and leaves no way back to make it twice', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'SpendScreen' });
  // The first time, he is told of the credit-builder card.
  await app.open('SpendScreen');
  // The first call finds no incomes in the store and opens the intro. After they have been
  // fetched, the same action goes straight to the list.
  app.dispatch(openIncome());
  await app.wait(500);
  expect(pageOf(app)).toBe('IncomeIntroScreenNew');
  app.dispatch(getIncomes.request());
  await app.wait(100);
  app.dispatch(openIncome());
  await app.wait(500);
  expect(pageOf(app)).toBe('RecentIncomeScreen');

  const [latest] = selectIncomes(app.state());
  app.dispatch(getSimilarCreditTransactions.request(latest!.id));
  await app.wait(500);
  expect(app.route()).toMatchObject({ name: 'ConfirmPastIncomeScreen', params: { selectedId: latest!.id } });

  // The chosen credits are read from the route, as the page itself would get them.
  app.dispatch(getCandidate.request((app.route()!.params as any).incomes));
  await app.wait(500);
  expect(pageOf(app)).toBe('IncomeConfirmPaycheckScreen');

  const { incomeCandidate, transactionIds } = app.route()!.params as any;
  // The budget fails once, and the answer to the creation is lost once. The flow must still end on
  // the success page with the income in the store.
  app.backend.force('api/v2/beta_budgets', 'error', { times: 1 });
  app.backend.force('api/v1/recurring_incomes', 'lost', { method: 'post', times: 1 });
  app.dispatch(createIncome.request({ incomeCandidate, transactionIds, source: 'new_income_flow' }));
  await app.wait(500);
  expect(bodyOf(app, 'recurring_incomes')).toMatchObject({
    ids: transactionIds,
    frequency: 'fortnightly',
    nextTransactionDate: incomeCandidate.nextTransactionDate,
    amount: incomeCandidate.amountMax,
    params: { incomeCandidate: { id: incomeCandidate.id } },
  });
  expect(pageOf(app)).toBe('IncomeSuccessfulScreen');
  expect(selectScheduledIncomeMain(app.state())).toMatchObject({ schedule: 'fortnightly' });
  // One step back passes over all the pages of the flow, so the form can't be sent again.
  await goBack(app);
  expect(pageOf(app)).toBe('SpendScreen');
});

it('keeps the form busy until it goes', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  app.dispatch(getRecurringIncomeCandidate.request());
  await app.wait(100);
  const incomeCandidate = selectRecurringIncomeCandidate(app.state())!;
  await app.open('IncomeConfirmPaycheckScreen', { incomeCandidate });
  // The budget takes 2000 ms. After 1500 the form must still be there and busy, and after 2500 in
  // all it must have made way for the success page.
  app.backend.force('api/v2/beta_budgets', 'slow', { delayMs: 2000 });
  app.dispatch(
    createIncome.request({
      incomeCandidate,
      transactionIds: incomeCandidate.transactionIds,
      source: 'new_income_flow',
    }),
  );
  await app.wait(1500);
  expect([pageOf(app), selectIsLoading(app.state())]).toEqual(['IncomeConfirmPaycheckScreen', true]);
  await app.wait(1000);
  expect(pageOf(app)).toBe('IncomeSuccessfulScreen');
});

// The last two columns are the pages after a first and a second `openIncome`. They differ where
// the first call shows the intro, and are the same where there is nothing further to lead to.
it.each([
  ['with a bank', 'spender', 'IncomeIntroScreenNew', 'RecentIncomeScreen'],
  ['with a bank but no pay', 'spender', 'IncomeIntroScreenNew', 'IncomeNotFoundScreen'],
  ['with an income', 'saver', 'IncomeConfirmExisting', 'IncomeConfirmExisting'],
  ['without a bank', 'newcomer', 'IncomeNotFoundScreen', 'IncomeNotFoundScreen'],
])('begins where somebody %s stands', async (somebody, who, first, second) => {
  const app = await openApp({ signedInAs: who });
  // The name of the case switches on the empty list of candidates, so its ending must stay "no
  // pay".
  if (somebody.endsWith('no pay')) {
    app.backend.force('api/v1/recurring_income_candidates', 'empty', { body: { data: [] } });
  }
  for (const page of [first, second]) {
    app.dispatch(openIncome());
    await app.wait(500);
    expect(pageOf(app)).toBe(page);
  }
});

it('leads from the drawer to the latest credits, and closes nothing else', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'AccountsScreen' });
  await app.open('BudgetPreviewUpsellDrawer');
  // Dispatched twice, like a double press. The single step back further down must still reach the
  // accounts, so only one page may have been opened and the drawer must be gone.
  app.dispatch(openRecentIncomes());
  app.dispatch(openRecentIncomes());
  await app.wait(500);
  expect(pageOf(app)).toBe('RecentIncomeScreen');
  await goBack(app);
  expect(pageOf(app)).toBe('AccountsScreen');
  expect(app.state().budget.upsellDrawer).toBeUndefined();
});

it.each([
  ['createIncome', true, 'IncomeDoneScreen'],
  ['createIncome', false, 'UpsellSuccessfulScreen'],
] as const)('celebrates what was confirmed in the drawer (%s, %s)', async (_, isTestSide, page) => {
  const app = await openApp({ signedInAs: 'spender', at: 'BudgetBreakdownScreen' });
  app.dispatch(getRecurringIncomeCandidate.request());
  await app.wait(100);
  const incomeCandidate = selectRecurringIncomeCandidate(app.state())!;
  const { transactionIds } = incomeCandidate;
  // The source and `isTestSide` together decide which page celebrates. The checklist entry is the
  // same in both cases.
  app.dispatch(
    createIncome.request({ incomeCandidate, transactionIds, source: 'budget_upsell_flow', isTestSide }),
  );
  await app.wait(500);
  expect(pageOf(app)).toBe(page);
  expect(app.state().budget.lastCompletedChecklistItem).toBe('income');
});

it('deletes an income, with its pages and its budget', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
  const income = selectScheduledIncomeMain(app.state())!;
  const { id } = income;
  // Three pages are stacked on the tab, and all of them show the income that is about to go.
  await app.open('IncomeConfirmExisting');
  await app.open('IncomeUpdateScreen', { income });
  await app.open('DeleteIncomeDrawer', { income });
  app.dispatch(deleteIncome.request({ id, redirect: true }));
  await app.wait(1000);
  expect(pageOf(app)).toBe('IncomeIntroScreenNew');
  expect(app.state().income).toMatchObject({ income: [], loading: [] });
  // Budget and income are gone, but the bills stay ticked off in the checklist.
  expect(app.state().budget).toMatchObject({
    status: 'no_income_setup',
    budgets: [],
    checklist: { income: false, bills: true, limit: false },
  });
  // A single step back reaches the tab, so none of the three pages was left on the stack.
  await goBack(app);
  expect(pageOf(app)).toBe('SpendScreen');
});

it('goes on to other pay when the linked one is not the main one', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { id } = selectScheduledIncomeMain(app.state())!;
  app.dispatch(getIncomes.request());
  await app.open('IncomeConfirmExisting');
  // The first deletion fails: the page must stay and stop loading, or the second attempt could not
  // be made.
  app.backend.force('api/v1/recurring_incomes', 'error', { times: 1 });
  app.dispatch(deleteExistingIncome.request({ id }));
  await app.wait(500);
  expect(pageOf(app)).toBe('IncomeConfirmExisting');
  expect(selectIsLoading(app.state())).toBe(false);
  app.dispatch(deleteExistingIncome.request({ id }));
  await app.wait(1000);
  expect(pageOf(app)).toBe('RecentIncomeScreen');
});

it('stores a changed income, and goes back to the drawer that it came from', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BudgetBreakdownScreen' });
  const income = {
    ...selectScheduledIncomeMain(app.state())!,
    amount: '2500',
    nextPaymentExpected: '2027-03-15',
  };
  await app.open('IncomeUpdateScreen', { income });
  app.dispatch(updateIncome.request({ income, origin: 'BudgetSettingsDrawer' }));
  await app.wait(500);
  // `toEqual` allows no further fields, so the rest of the income must not be sent. The schedule
  // goes out under the name `frequency`.
  expect(bodyOf(app, income.id)).toEqual({
    recurring_income: { amount: '2500', next_payment_expected: '2027-03-15', frequency: 'fortnightly' },
    budget_type: 'paycheck',
  });
  expect(pageOf(app)).toBe('BudgetBreakdownScreen');
  // The period ends the day before the next pay: with pay on 15 March, on the 14th.
  expect(selectCurrentBudget(app.state())!.endDate).toBe('2027-03-14');

  // The same update without an origin ends on the success page instead.
  await app.open('IncomeUpdateScreen', { income });
  app.dispatch(updateIncome.request({ income }));
  await app.wait(500);
  expect(pageOf(app)).toBe('IncomeSuccessfulScreen');
});

describe('the billing cycle', () => {
  it('is proposed, chosen and stored', async () => {
    const app = await openApp({ signedInAs: 'saver', at: 'PlusEditBillingDateScreen' });
    app.dispatch(getBillingCyclePredictionsAndSubscription.request());
    await app.wait(500);
    const { billingCycleState } = app.state().income;
    expect(billingCycleState.predictedBillingCycles?.[0]?.date).toBe('2027-04-23');
    // The first prediction counts as chosen until the user picks a day. `toBe` asks for the very
    // same object, not a copy.
    expect(selectSelectedBillingCycle(app.state())).toBe(billingCycleState.predictedBillingCycles![0]);

    await app.open('PlusEditBillingCalendarDrawer');
    app.dispatch(selectBillingCycle.request('2027-04-20'));
    await app.wait(500);
    expect(pageOf(app)).toBe('PlusEditBillingDateScreen');
    const { id } = selectSelectedBillingCycle(app.state())!;
    expect(id).toBe('from-2027-04-20');

    // A refusal is a definite no, so it brings the message about the billing date and not the one
    // for a missing answer.
    app.backend.force('api/v1/billing_cycle', 'refuse', { times: 1 });
    app.dispatch(saveBillingCycle.request({ dateSequenceId: id }));
    await app.wait(500);
    expect(app.state().toasts.map(({ text }) => text)).toEqual([
      'That didn’t work — try updating your billing date later',
    ]);
    // The next bill tells that it has been moved.
    app.backend.force('api/v1/billing_cycle', 'lost', { times: 2 });
    // With an exit route that page is shown. The save after it has none, and must start the chat
    // and leave the page instead.
    app.dispatch(
      saveBillingCycle.request({ dateSequenceId: id, exitRoute: 'PlusEditBillingDateSuccessScreen' }),
    );
    await app.wait(500);
    expect(pageOf(app)).toBe('PlusEditBillingDateSuccessScreen');
    app.dispatch(saveBillingCycle.request({ dateSequenceId: id }));
    await app.wait(500);
    expect(bodyOf(app, 'chat_flow/start').message_type).toBe('new_user_income_alignment_success');
    expect(pageOf(app)).not.toBe('PlusEditBillingDateSuccessScreen');
  });

  it('can’t be changed while a payment is overdue, and not without an answer', async () => {
    const app = await openApp({ signedInAs: 'saver', at: 'PlusEditBillingDateScreen' });
    const subscription = 'api/v2/fenu_plus/subscriptions/active';
    const isActive = () => app.state().subscription.activeState?.state === 'active';
    // One failed answer must neither choose a cycle nor overwrite the active subscription.
    app.backend.force(subscription, 'error', { times: 1 });
    app.dispatch(getBillingCyclePredictionsAndSubscription.request());
    await app.wait(500);
    expect(selectSelectedBillingCycle(app.state())).toBeUndefined();
    expect(isActive()).toBe(true);

    // This state is neither paid nor without a bill, so it counts as overdue. The days are stored
    // all the same, which is why a cycle is selected at the end.
    const overdue = { data: { id: '1', type: 'subscription', attributes: { state: 'pending_lapse' } } };
    app.backend.force(subscription, 'empty', { body: overdue });
    app.dispatch(getBillingCyclePredictionsAndSubscription.request());
    await app.wait(500);
    expect(pageOf(app)).toBe('PlusMissingSubscriptionPaymentScreen');
    expect(selectSelectedBillingCycle(app.state())).toBeDefined();
  });
});

it('knows whether income came in lately', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(getLast30DaysIncomeByAccount.request());
  await app.wait(100);
  expect(app.state().income.last30DaysIncomeByAccount).toMatchObject({ incomeDetected: true });
  // The test also fails if a fault was recorded along the way, even when the state looks right.
  expect(takeFaults()).toEqual([]);
});
