/*
 * Tests the budget feature through the whole app, started by openApp with a simulated backend. A
 * typical test dispatches an action, lets time pass with app.wait, then looks at the state, the
 * route, the toasts or the requests that were sent. app.backend.force makes a path answer slowly,
 * wrongly or with an error. Tests that provoke faults on purpose collect them with takeFaults, and
 * some count them. A few tests call the selectors or transformRawBudgets directly, without an app.
 */
import { openApp, type TestApp } from '@/app/testing/openApp';
import { IncomeFlow } from '@/features/money/income/incomeEnums';
import {
  classifyCategory,
  markTransactionAsDuplicate,
  setTransactionCategory,
} from '@/features/money/transactions/state/actions';
import { selectRawTransactions } from '@/features/money/transactions/state/selectors';
import { takeFaults } from '@/state/testing/faults';
import {
  declineIncomeSetup,
  getBudgets,
  getLimitSetup,
  type LimitSubmission,
  logThenRequestUpsellDrawerStatus,
  openNextChecklistFlow,
  resetBudget,
  sendWeekendSpendingCategoryTargets,
  setHasClosedUnmatchedIncome,
  submitCategoryLimits,
} from './budgetActions';
import { transformRawBudgets } from './budgetRecords';
import {
  selectCurrentBudget,
  selectCurrentBudgetWithDefault,
  selectDateRange,
  selectLimitSetup,
  selectNextChecklistItem,
  selectOwnLimitSetup,
  selectShouldDisplayChecklist,
} from './budgetSelectors';
import { deleteSmartBudget, selectCategoryBudgetsByAmount } from './smartBudgetSlice';

/**
 * Matches any part of the URL, so a path should be long enough not to catch the requests of
 * another endpoint.
 */
const sentTo = (app: TestApp, path: string) => app.sent.filter(({ url }) => url.includes(path));
const flowLogs = (app: TestApp) =>
  sentTo(app, 'api/v1/flow_logs').map(({ body }) => JSON.parse(body!).data.attributes.name);
const toasts = (app: TestApp) => app.state().toasts.map(({ text }) => text);

it('has the budget from the start, and keeps what it had when the backend fails', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const budget = selectCurrentBudget(app.state());
  expect(budget).toMatchObject({ cycleType: 'paycheck', targetAmount: 2000, kind: 'current' });
  expect(app.state().budget).toMatchObject({
    status: 'success',
    loading: false,
    limitSetup: { frequency: 'monthly' },
  });

  for (const behaviour of ['error', 'nonsense', 'empty'] as const) {
    app.backend.force('api/v2/beta_budgets', behaviour);
    app.dispatch(getBudgets.request());
    await app.wait(100);
    // toBe compares references: the budget must be the very same object, not merely an equal one.
    expect(selectCurrentBudget(app.state())).toBe(budget);
    expect(app.state().budget.loading).toBe(false);
  }
  takeFaults();
  const errors = () => app.events().filter(name => name === 'budget_data_error').length;
  // One event for each of the three bad replies.
  expect(errors()).toBe(3);
  // What is repeated in silence is the same request.
  await app.wait(20_000);
  expect(errors()).toBe(3);
  takeFaults();

  const setup = selectLimitSetup(app.state());
  app.dispatch(getLimitSetup.request({ frequency: 'monthly', source: 'upsell_drawer' }));
  // Empties the list of forced behaviours in place, so that later requests get ordinary replies
  // again.
  app.backend.switches.length = 0;
  await app.wait(100);
  expect(selectLimitSetup(app.state())).toBe(setup);

  app.dispatch(resetBudget());
  // Without a budget the selector with a default still returns one, so its callers need no check
  // for undefined.
  expect(selectCurrentBudgetWithDefault(app.state())).toMatchObject({ id: '', cycleType: 'paycheck' });
  expect(app.state().budget.status).toBe('no_income_setup');
});

describe('what the backend sends', () => {
  // The ids are numbers and the amounts text, and one amount is absent. The tests below expect ids
  // as text and amounts as numbers: '12.50' becomes 12.5, and the absent one 0.
  const attributes = {
    'start-date': '2027-03-01',
    'end-date': '2027-03-31',
    'money-in': [],
    'money-out': [],
    'upcoming-bills': [],
    'spending-breakdown': [{ title: 'Savings', 'category-list': [{ id: 9, amount: '12.50' }, { id: 4 }] }],
  };
  const resource = (id: string, fields: object = attributes) => ({
    id,
    type: 'beta_budget',
    attributes: fields,
  });

  it('loses one period when that makes no sense, and all without their summary', () => {
    // The period 'b' has no attributes at all. It is left out and recorded as one fault, while its
    // neighbours survive in their order.
    const { budgets } = transformRawBudgets({
      data: [resource('a'), resource('b', {}), resource('c')],
      meta: {},
    });
    expect(budgets.map(({ id }) => id)).toEqual(['a', 'c']);
    expect(budgets[0]).toMatchObject({
      hasCategoryLimits: false,
      spendingBreakdown: [
        {
          categoryList: [
            { id: '9', amount: 12.5 },
            { id: '4', amount: 0 },
          ],
        },
      ],
    });
    expect(takeFaults()).toHaveLength(1);
    // Without meta the whole reply is refused, although its one period is fine.
    expect(() => transformRawBudgets({ data: [resource('a')] })).toThrow();
  });

  it('keeps the summary of an empty list, and of no list only the status', () => {
    const meta = { status: 'no_income_setup', checklist: { income: true, bills: false, limit: false } };
    expect(transformRawBudgets({ data: [], meta })).toEqual({ ...meta, budgets: [] });
    // With null in place of a list the checklist is not taken from the reply: income was true
    // there and comes out false.
    expect(transformRawBudgets({ data: null, meta }).checklist).toEqual({
      bills: false,
      limit: false,
      income: false,
    });
  });
});

// Each row holds the finished steps, where the user is, and the step expected next. The current
// step is never offered again, even when it is unfinished, as the third row shows. In the second
// row the different order leads from income to limit although bills is open too.
it.each([
  [{ income: true, bills: false, limit: false }, { checklistStep: 'bills' }, 'limit'],
  [
    { bills: false, income: false, limit: false },
    { checklistStep: 'income', isDifferentOnboardingOrder: true },
    'limit',
  ],
  [{ income: false, bills: true, limit: true }, { checklistStep: 'income' }, undefined],
  [{ income: true, bills: true, limit: true }, {}, undefined],
] as const)('after %j and %j comes %s', (checklist, position, next) => {
  // The state holds nothing but the checklist, so this works only as long as both selectors read
  // no other part of it.
  const state = { budget: { checklist } } as never;
  expect(selectNextChecklistItem(state, position)).toBe(next);
  expect(selectShouldDisplayChecklist(state)).toBe(Object.values(checklist).includes(false));
});

/**
 * The fields come last, so each test names only what differs from a plain monthly limit of 900.
 */
const limit = (fields: Partial<LimitSubmission> = {}): LimitSubmission => ({
  amount: 900,
  budgetType: 'monthly',
  hasCategoryLimits: false,
  categoryLimits: [{ categoryId: '9', limit: 100 }],
  ...fields,
});

// Each row gives the origin of the limit, the screen expected afterwards and the checklist step
// recorded as completed. The app starts at SpendScreen, so for the roundup the user ends up where
// they already were.
it.each([
  [
    'in place of an income',
    { flow: IncomeFlow.NONE, source: 'upsell_drawer' },
    'BudgetAllSetScreen',
    'limit',
  ],
  ['from a drawer', { flow: IncomeFlow.SINGLE, source: 'upsell_drawer' }, 'UpsellSuccessfulScreen', 'limit'],
  ['in the set-up', { source: 'onboarding' }, 'BudgetSetLimitSuccessfulScreen', undefined],
  ['in the story of the month', { source: 'roundup' }, 'SpendScreen', 'limit'],
  ['later', {}, 'BudgetBreakdownScreen', undefined],
] as const)('stores a limit that is set %s, and goes on from there', async (_, fields, route, completed) => {
  const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
  app.dispatch(submitCategoryLimits.request(limit(fields)));
  await app.wait(100);
  // The limits are renamed on their way out: categoryId becomes transaction_category_id, and limit
  // becomes amount.
  expect(JSON.parse(sentTo(app, 'beta_budget_targets')[0]!.body!)).toEqual({
    data: {
      attributes: {
        amount: 900,
        budget_type: 'monthly',
        category_target_limits: false,
        category_targets: [{ transaction_category_id: '9', amount: 100 }],
      },
    },
  });
  expect(app.route()?.name).toBe(route);
  expect(app.state().budget.lastCompletedChecklistItem).toBe(completed);
  // The saver's target was 2000 at the start, so 900 shows that the new limit has reached the
  // budget too.
  expect(selectCurrentBudget(app.state())?.targetAmount).toBe(900);
  expect(app.state().budget.limitSetup?.limit).toBe(900);
  // The log is expected for the first row alone. The check with 'in' is needed because some rows
  // have no flow.
  expect(flowLogs(app).includes('no_income_source')).toBe('flow' in fields && fields.flow === 'none');
});

it('moves nobody who has gone elsewhere while a limit was fetched or stored', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BudgetBreakdownScreen' });
  // The reply takes 1000, so the user is on another screen before it arrives. It must still be
  // stored, but must not navigate.
  app.backend.force('api/v2/beta_budgets/setup_details', 'slow', { delayMs: 1000 });
  app.dispatch(getLimitSetup.request({ frequency: 'paycheck' }));
  await app.open('SpendScreen');
  await app.wait(2000);
  expect(app.route()?.name).toBe('SpendScreen');
  expect(app.state().budget.limitSetup?.frequency).toBe('paycheck');

  // What is fetched for a drawer in the background doesn't cancel what somebody waits for.
  app.dispatch(getLimitSetup.request({ frequency: 'paycheck', categoryId: '9' }));
  app.dispatch(getLimitSetup.request({ frequency: 'monthly', source: 'upsell_drawer' }));
  await app.wait(2000);
  // Both the category and the paycheck cycle belong to the first request, so the later one for the
  // drawer has not taken its place.
  expect(app.route()).toMatchObject({
    name: 'BudgetSetLimitScreen',
    params: { categoryId: '9', budgetLimitSetup: { frequency: 'paycheck' } },
  });
});

it('says so when a proposal or a limit from a drawer is lost', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // Only one request for a proposal fails, while storing a limit keeps failing until the end of
  // the test.
  app.backend.force('api/v2/beta_budgets/setup_details', 'error', { times: 1 });
  app.backend.force('api/v1/beta_budget_targets', 'error');
  app.dispatch(getLimitSetup.request({ frequency: 'monthly' }));
  await app.wait(100);
  app.dispatch(submitCategoryLimits.request(limit()));
  await app.wait(100);
  // Two requests have failed by now, but there is one toast. The same failed limit sent from a
  // drawer then adds the second.
  expect(toasts(app)).toEqual(["Whoops that didn't work, try again please?"]);
  app.dispatch(submitCategoryLimits.request(limit({ source: 'upsell_drawer' })));
  await app.wait(100);
  expect(toasts(app)).toHaveLength(2);
});

it('takes no other cycle’s proposal for the user’s own before their budget has come', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    // Forced before the app starts, so that its very first requests are affected. The proposal
    // comes at once and the budgets only after 3000, which opens the gap that this test is about.
    given: backend => {
      backend.force('api/v2/beta_budgets/setup_details', 'slow', { delayMs: 0 });
      backend.force('api/v2/beta_budgets', 'slow', { delayMs: 3000 });
    },
  });
  app.dispatch(getLimitSetup.request({ frequency: 'monthly', source: 'upsell_drawer' }));
  await app.wait(500);
  expect(app.state().budget.limitSetup?.frequency).toBe('monthly');
  // The proposal is in the state, but without budgets the user's own cycle is unknown, so the
  // selector holds it back.
  expect(selectOwnLimitSetup(app.state())).toBeUndefined();
  await app.wait(4000);
  expect(app.state().budget.budgets).not.toHaveLength(0);
  expect(selectOwnLimitSetup(app.state())?.frequency).not.toBe('monthly');
});

it('asks which drawer is due no more often than the backend wants', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  // Returns the number of status requests since the start, not those of this one call.
  const look = async () => {
    app.dispatch(logThenRequestUpsellDrawerStatus());
    await app.wait(100);
    return sentTo(app, 'upsell_drawer').length;
  };
  const before = flowLogs(app).length;
  expect(await look()).toBe(1);
  expect(app.state().budget.upsellDrawer).toBe('preview');
  // setSystemTime moves the clock without running timers. After 3 500 000 ms no new request goes
  // out; another 200 000 ms later one does, so the interval lies between the two.
  jest.setSystemTime(Date.now() + 3_500_000);
  expect(await look()).toBe(1);
  jest.setSystemTime(Date.now() + 200_000);
  expect(await look()).toBe(2);
  // Each look is logged, including the one that sent no status request.
  expect(flowLogs(app).slice(before)).toEqual(Array(3).fill('navigated_to_budget_breakdown'));

  app.backend.force('api/v1/flow_logs', 'error');
  jest.setSystemTime(Date.now() + 4_000_000);
  // Enough time has passed, but the log failed, and the status is asked for only after a
  // successful log.
  expect(await look()).toBe(2);
});

it('carries a badge while the banner asks about missing pay, until that page was closed', async () => {
  const banner = { inline_chat: true, copy: 'Hm' };
  const app = await openApp({
    signedInAs: 'saver',
    // The reply has a body of its own: no budgets, but a banner in the summary.
    given: backend =>
      void backend.force('api/v2/beta_budgets', 'empty', { body: { data: [], meta: { banner } } as never }),
  });
  // What stands in for the budgets is no proposal for a limit.
  takeFaults();
  const badge = () => app.state().shared.tabBadges.BudgetBreakdownScreen;
  expect(badge()).toBe(1);
  app.dispatch(setHasClosedUnmatchedIncome());
  expect(badge()).toBeUndefined();
  // The same banner comes again with this reply, and the badge must stay away all the same.
  app.dispatch(getBudgets.request());
  await app.wait(100);
  expect(badge()).toBeUndefined();
});

it('opens the next step of the set-up', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'BudgetBreakdownScreen' });
  for (const [step, route] of [
    ['bills', 'BillCandidatesScreen'],
    ['income', 'IncomeIntroScreenNew'],
    ['limit', 'BudgetSetLimitScreen'],
  ] as const) {
    app.dispatch(openNextChecklistFlow(step));
    await app.wait(1000);
    expect(app.route()?.name).toBe(route);
  }
  // Declining counts as finishing: the income step is ticked off although no income was set up.
  app.dispatch(declineIncomeSetup.request({ source: 'onboarding' }));
  await app.wait(1000);
  expect(app.state().budget.checklist?.income).toBe(true);
});

// Two ways for a transaction to drop out of the spending, both checked with the same steps.
it.each([
  [
    'gets another category',
    (transactionId: string) => setTransactionCategory.request({ transactionId, categoryId: '2' }),
  ],
  ['is hidden', (transactionId: string) => markTransactionAsDuplicate.request({ transactionId })],
])('follows a transaction that %s', async (_, change) => {
  const app = await openApp({ signedInAs: 'saver' });
  const spent = () => selectCurrentBudget(app.state())!.moneyOutTotal;
  const before = spent();
  const { from, to } = selectDateRange(app.state());
  // Looks for a debit within the current period that isn't in category 2 yet, as any other would
  // leave the total as it was. If none is found, the test fails right here.
  const { id, amount } = selectRawTransactions(app.state()).find(
    ({ date, type, category }) =>
      type === 'debit' && category.id !== '2' && new Date(date) >= from && new Date(date) <= to,
  )!;
  app.dispatch(change(id));
  await app.wait(1000);
  // The amount carries its sign: with -20, a total of 100 is expected to become 80. Closeness to
  // two decimals allows for rounding in floating-point sums.
  expect(spent()).toBeCloseTo(before + Number(amount), 2);
});

it('sorts its spending anew when no category is essential any more', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const essential = () => selectCurrentBudget(app.state())!.spendingBreakdown[0]!.total;
  // Makes sure that there is something to lose; otherwise the 0 at the end would prove nothing.
  expect(essential()).toBeGreaterThan(0);
  app.dispatch(classifyCategory.request([]));
  await app.wait(1000);
  expect(essential()).toBe(0);
});

it('locks a weekend message once its targets are accepted, also after a restart', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const send = async (messageUuid: string, mode: string) => {
    // Keys that look like integers are enumerated in ascending order, so 7 comes before 12 in the
    // request below, although it is written second here.
    const categoryValues = { 12: 40, 7: 25 };
    app.dispatch(
      sendWeekendSpendingCategoryTargets.request({ categoryValues, messageUuid, mode: mode as 'new' }),
    );
    await app.wait(100);
    return app.state().budget.weekendSpendingCategorySetupMessageStates[messageUuid];
  };
  expect(await send('one', 'edit')).toEqual({ categoryValues: { 12: 40, 7: 25 }, isDisabled: true });
  const [sent] = sentTo(app, 'weekend_spending');
  expect([sent!.method, JSON.parse(sent!.body!).data.attributes.category_targets]).toEqual([
    'patch',
    [
      { transaction_category_id: '7', amount: 25 },
      { transaction_category_id: '12', amount: 40 },
    ],
  ]);
  // The cast lets a mode through that the types forbid. Its message must stay open for another
  // try, and one fault is recorded.
  expect((await send('two', 'unknown'))!.isDisabled).toBe(false);
  expect(takeFaults()).toHaveLength(1);

  // Closing and starting again shows that the lock is kept beyond the running app.
  app.close();
  await app.start();
  expect(app.state().budget.weekendSpendingCategorySetupMessageStates.one!.isDisabled).toBe(true);
});

it('gives up a budget of the older kind', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  const amounts = selectCategoryBudgetsByAmount(app.state()).map(({ amount }) => amount!);
  expect(amounts.length).toBeGreaterThan(1);
  // sort works in place, so a copy is sorted; otherwise the list would be compared with itself and
  // always match. The check for more than one amount keeps the order from being trivially right.
  expect(amounts).toEqual([...amounts].sort((a, b) => b - a));
  app.dispatch(deleteSmartBudget.request());
  await app.wait(100);
  expect(app.state().smartBudget).toMatchObject({ smartBudgets: [], loading: false });
  expect(toasts(app)).toEqual(['Successfully removed your budget']);
});
