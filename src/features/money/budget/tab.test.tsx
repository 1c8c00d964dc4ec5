/*
 * Runs the app as different people against a test backend and follows them through the budget tab,
 * its drawers and the pages that set a limit. Steps are made by pressing, typing, dragging or
 * dispatching. Results are read from the screen, the route, the store, the dispatched actions or
 * the requests sent. Waits let animations, timers and answers finish before the next check. Some
 * tests force an endpoint to fail and later empty the backend's switches to let it work again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getRecurringIncomeCandidate } from '@/features/money/income/incomeActions';
import { selectRecurringIncomeCandidate } from '@/features/money/income/incomeSelectors';
import { navigatorGoBack } from '@/navigation/navigationService';
import { sharedStrings } from '@/utils/copy';
import { formatDate } from '@/utils/dates';
import { getBudgets, getLimitSetup } from './budgetActions';
import { budgetCopy } from './budgetCopy';
import { BudgetStage } from './budgetEnums';
import { selectBudgets, selectCurrentBudget, selectLimitSetup } from './budgetSelectors';

// What the window of the test's phone measures.
const WIDTH = 750;

/**
 * Plays a whole gesture on the strip of periods. A positive distance leads to the earlier period,
 * a negative one to the later. The end state can be changed to imitate a gesture that the system
 * takes away.
 */
async function drag(app: TestApp, distance: number, end: State = State.END) {
  fireGestureHandler(getByGestureTestId('budget_periods'), [
    { state: State.BEGAN },
    { state: State.ACTIVE, translationX: 0 },
    { state: State.ACTIVE, translationX: distance },
    { state: end, translationX: distance },
  ]);
  await app.wait(1000);
}

/**
 * Throws when the text is missing, so a call is a check in itself.
 */
const days = (text: string | RegExp) => screen.getByText(text);
/**
 * Covers all requests since the app opened. Tests therefore note the length beforehand and compare
 * just what came after it.
 */
const asked = (app: TestApp) =>
  app.actions.filter(({ type }) => type === 'GET_TRANSACTIONS_REQUEST').map(({ payload }) => payload);

it('follows a finger and the arrows from period to period, and asks once for what each is made of', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BudgetBreakdownScreen' });
  const budgets = selectBudgets(app.state());
  const current = budgets.findIndex(({ kind }) => kind === 'current');
  const before = asked(app).length;
  expect(days('Paycheck Breakdown')).toBeOnTheScreen();

  // Less than half way springs back, and counts as a choice of the same one.
  await drag(app, WIDTH / 2 - 1);
  expect(days(/days? left$/)).toBeOnTheScreen();
  // One point past the middle, 376 of 750, is enough to turn the page, even though the gesture is
  // cancelled and not ended.
  await drag(app, WIDTH / 2 + 1, State.CANCELLED);
  expect(days('RIP budget')).toBeOnTheScreen();
  // Beyond the last one there is nothing.
  await drag(app, -10 * WIDTH);
  expect(days(/until payday$/)).toBeOnTheScreen();
  const dates = (index: number) => ({ from: budgets[index]!.startDate, to: budgets[index]!.endDate });
  // Three drags make three requests: the current period again, the one before it, and the last
  // one. The drag across ten widths asks for nothing on its way.
  expect(asked(app).slice(before)).toEqual([dates(current), dates(current - 1), dates(budgets.length - 1)]);
});

it('goes on from where a quick press on an arrow leads, and reports only where it ends', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BudgetBreakdownScreen' });
  const before = asked(app).length;
  const back = screen.getByLabelText('Previous budget');
  fireEvent.press(back);
  // Short enough that the second press comes while the first is still being carried out.
  await app.wait(100);
  fireEvent.press(back);
  await app.wait(1000);
  const budgets = selectBudgets(app.state());
  // Two presses end two periods back. The one in between must not be asked for, so exactly one
  // request is expected.
  const { startDate, endDate } = budgets[budgets.findIndex(({ kind }) => kind === 'current') - 2]!;
  expect(asked(app).slice(before)).toEqual([{ from: startDate, to: endDate }]);

  // New budgets lead back to the current one.
  app.dispatch(getBudgets.request());
  await app.wait(500);
  expect(screen.getByText(/days? left$/)).toBeOnTheScreen();
});

/**
 * Counts the log requests that really went out and mention the name, not the actions dispatched.
 */
const logged = (app: TestApp, name: string) =>
  app.sent.filter(({ url, body }) => url.endsWith('flow_logs') && body?.includes(name)).length;

it('opens the drawer that is due, and no more once the user has gone back', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'BudgetBreakdownScreen' });
  await app.wait(1000);
  expect(app.route()?.name).toBe('BudgetPreviewUpsellDrawer');
  act(() => navigatorGoBack());
  await app.wait(1000);
  expect(app.route()?.name).toBe('BudgetBreakdownScreen');
  expect(logged(app, 'budget_upsell_drawer_closed')).toBe(1);

  // Starts the app afresh, to show that the closed drawer is remembered beyond a single run.
  app.close();
  await app.start();
  await app.open('BudgetBreakdownScreen');
  await app.wait(1000);
  expect(app.route()?.name).toBe('BudgetBreakdownScreen');
});

it('shows pay without a rhythm, and brings no drawer back that it couldn’t draw', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'BudgetBreakdownScreen' });
  await app.wait(1000);
  const found = selectRecurringIncomeCandidate(app.state())!;
  // An income without a frequency still has to give a drawer with a button to agree.
  app.dispatch(getRecurringIncomeCandidate.success({ ...found, frequency: null }));
  await app.press('Show me');
  expect(screen.getByText(/^Yup/)).toBeOnTheScreen();

  jest.spyOn(console, 'error').mockImplementation(() => {});
  // React can't render a Date as a child, so this description makes the drawer throw while it is
  // drawn. Muting console.error above keeps the expected report out of the output.
  const unreadable = new Date() as unknown as string;
  app.dispatch(getRecurringIncomeCandidate.success({ ...found, description: unreadable }));
  await app.wait(1000);
  expect(screen.queryByText(/^Yup/)).toBeNull();
  // Going back from the failed drawer must not open it again, so the route is checked after
  // another wait.
  act(() => navigatorGoBack());
  await app.wait(1000);
  expect(app.route()?.name).toBe('BudgetBreakdownScreen');
});

// Walks the whole way: agree to the income found, see the updated budget, open the limit step from
// the list, and set an amount. Each wait leaves time for a page that moves on or appears by
// itself.
it('leads from no budget to one with a limit', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'BudgetBreakdownScreen' });
  await app.wait(1000);
  await app.press('Show me');
  await app.press(/^Yup/);
  await app.wait(5000);
  await app.press(/^See updated budget/);
  await app.wait(1000);
  expect(screen.getByText('2 of 3 complete')).toBeOnTheScreen();
  expect(screen.getByText("Payday's coming")).toBeOnTheScreen();
  // The drawer was left by going on, not by going back, and that too is logged exactly once.
  expect(logged(app, 'budget_upsell_drawer_closed')).toBe(1);

  await app.press('Spend Limit');
  await app.wait(1000);
  await app.press('Set spending limit');
  await app.wait(1000);
  await app.type('Target', '0');
  // A limit of 0 can't be submitted; 900 makes the button work again.
  expect(screen.getByText(/^Alright/)).toBeDisabled();
  await app.type('Target', '900');
  await app.press(/^Alright/);
  await app.wait(6000);
  await app.press(/^Take a look/);
  await app.wait(1000);
  expect(app.route()?.name).toBe('BudgetBreakdownScreen');
  expect(selectCurrentBudget(app.state())).toMatchObject({ targetAmount: 900, cycleType: 'paycheck' });
  // The limit was the last of three steps, so the list of steps goes away with it.
  expect(screen.queryByText('Next steps')).toBeNull();
});

it('has no heading over the months of somebody of whom none is known', async () => {
  const app = await openApp({ signedInAs: 'newcomer', at: 'BudgetSetLimitScreen' });
  await app.wait(1000);
  // Proves that the page has been drawn. Otherwise the missing heading below would prove nothing.
  expect(screen.getByLabelText('Target')).toBeOnTheScreen();
  expect(screen.queryByText(/monthly spends/i)).toBeNull();
});

it('sets limits by category: their sum is the limit, also once they are switched off again', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const setup = {
    ...app.state().budget.limitSetup!,
    limit: 1234.56,
    categoryLimits: [
      { categoryId: '9', limit: 100.1 },
      { categoryId: '5', limit: 201.2 },
      { categoryId: '13', limit: 201.2 },
      { categoryId: '6', limit: 198.7 },
    ],
  };
  await app.open('BudgetSetLimitScreen', { budgetLimitSetup: setup, categoryId: '9' });
  const limit = () => screen.getByLabelText('Target').props.value;
  // The field shows whole units and cuts the rest off: rounding 1234.56 would give 1235.
  expect(limit()).toBe('1234');
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  // 701.2: the dust of binary fractions takes nothing off.
  expect(limit()).toBe('701');

  await app.type('Eating out', '1.250');
  // What was typed stays as it is, although it is no valid amount, and the button is disabled
  // until it is corrected.
  expect(screen.getByLabelText('Eating out').props.value).toBe('1.250');
  expect(screen.getByText(/^Alright/)).toBeDisabled();
  await app.type('Eating out', '300');
  // Eating out is category 5, so 300 takes the place of its 201.2: 100.1 + 300 + 201.2 + 198.7 =
  // 800.
  expect(limit()).toBe('800');
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  expect(limit()).toBe('800');
  await app.press(/^Alright/);
  // With the switch off the limits by category still go along, marked by hasCategoryLimits. Arrays
  // are compared by position, so the order 13, 5, 6, 9 is part of what is checked, and it differs
  // from the order given above.
  expect(app.actions.find(({ type }) => type === 'SUBMIT_CATEGORY_LIMITS_REQUEST')?.payload).toMatchObject({
    amount: 800,
    hasCategoryLimits: false,
    categoryLimits: [
      { categoryId: '13', limit: 201.2 },
      { categoryId: '5', limit: 300 },
      { categoryId: '6', limit: 198.7 },
      { categoryId: '9', limit: 100.1 },
    ],
  });
});

it('thanks for feedback once it has arrived, and keeps it until then', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BudgetBreakdownScreen' });
  await app.press('Something not right?');
  await app.wait(1000);
  app.backend.force('api/v1/interactions', 'error');
  const field = () => screen.getByPlaceholderText('Be as specific as you can');
  fireEvent.changeText(field(), '  My rent is missing ');
  fireEvent(field(), 'submitEditing');
  await app.wait(500);
  // After the failure the field keeps even the spaces around the text. They are trimmed off when
  // it is sent, as the check of the request below shows.
  expect(field().props.value).toBe('  My rent is missing ');
  expect(screen.getByText(/^Whoops/)).toBeOnTheScreen();

  app.backend.switches.length = 0;
  fireEvent(field(), 'submitEditing');
  await app.wait(500);
  // Takes the latest match, which is the second attempt.
  const feedback = app.sent.findLast(({ body }) => body?.includes('beta_budget_feedback_tray'));
  expect(JSON.parse(feedback!.body!).data.attributes.extra.feedback).toBe('My rent is missing');
  expect(screen.getByText('Thanks for your feedback!')).toBeOnTheScreen();
  await app.wait(3000);
  expect(app.route()?.name).toBe('BudgetBreakdownScreen');
});

it('leaves a moment of celebration, whatever becomes of the budgets', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
  // Even when the budgets can't be fetched, the page must not hold the user, since it has no
  // button of its own to leave by.
  app.backend.force('api/v2/beta_budgets', 'error');
  await app.open('UpsellSuccessfulScreen', { header: 'Boom.' });
  await app.wait(2000);
  expect(app.route()?.name).toBe('BudgetBreakdownScreen');
});

it('sets a limit for somebody with several incomes, and keeps what they chose when a proposal comes late', async () => {
  // The failure is set before the app opens, so no proposal can arrive before the user has typed.
  const given = (backend: TestApp['backend']) => backend.force('api/v2/beta_budgets/setup_details', 'error');
  const app = await openApp({ signedInAs: 'juggler', at: 'SpendScreen', given });
  await app.open('BudgetPreviewReducedFrictionUpsellDrawer');
  await app.wait(1000);
  await app.press(/^Yes, multiple incomes/);
  await app.wait(500);
  expect(logged(app, 'multiple_income_sources')).toBe(1);
  await app.type('Target', '777');
  app.backend.switches.length = 0;
  await app.wait(10_000);
  // Shows that the late proposal did arrive during the wait. Without this check, the 777 could
  // have survived simply because nothing came.
  expect(selectLimitSetup(app.state())?.frequency).toBe('monthly');
  await app.press(/^Limit set/);
  await app.wait(1000);
  expect(app.route()?.name).toBe('BudgetAllSetScreen');
  expect(selectCurrentBudget(app.state())).toMatchObject({ targetAmount: 777, cycleType: 'monthly' });
  expect(logged(app, 'budget_upsell_drawer_closed')).toBe(1);
});

it.each([
  ['saver', ['Tip: below $2140 helps you save']],
  ['newcomer', []],
])(
  'advises a %s only where their bills leave something, and then on all that comes in',
  async (signedInAs, tips) => {
    const app = await openApp({ signedInAs });
    // A chat of a single node, so the limit setter comes up without any conversation before it.
    const nodes = { '0': [{ type: 'spending_limit' }] };
    await app.open('RichChatModal', { richChatData: { chatFlow: { entryNode: '0', nodes } } });
    await app.wait(3000);
    expect(screen.getByText('Left to spend')).toBeOnTheScreen();
    // The query returns an empty list where nothing matches, so one comparison covers both the
    // person with a tip and the one without.
    expect(screen.queryAllByText(/helps you save/).flatMap(({ props }) => props.children)).toEqual(tips);
  },
);

it('closes a drawer whose question nobody can tell', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SpendScreen' });
  // With the request for candidates failing, there is no income to ask about, and the drawer gives
  // way to the page below it.
  app.backend.force('api/v1/recurring_income_candidates', 'error');
  await app.open('BudgetPreviewReducedFrictionUpsellDrawer');
  await app.wait(1000);
  expect(app.route()?.name).toBe('SpendScreen');
});

it('proposes and sets a limit for the user’s own cycle, whatever was proposed before', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BudgetBreakdownScreen' });
  const { startDate, endDate } = selectCurrentBudget(app.state())!;
  const dates = `${formatDate(startDate)} - ${formatDate(endDate)}`;
  // Collects the kind of budget from each target sent, in the order of sending.
  const setLimits = () =>
    app.sent
      .filter(({ url }) => url.endsWith('beta_budget_targets'))
      .map(({ body }) => JSON.parse(body!).data.attributes.budget_type);

  await app.open('BudgetSetLimitScreen');
  await app.wait(500);
  expect(days(dates)).toBeOnTheScreen();
  await app.press(budgetCopy[BudgetStage.TARGET_SETTING].BUTTON);
  await app.wait(500);

  // Puts a monthly proposal into play between the two settings. The chat must still show the dates
  // of the user's own paycheck cycle and submit for it, which is why 'paycheck' is expected twice.
  app.dispatch(getLimitSetup.request({ frequency: 'monthly', source: 'upsell_drawer' }));
  await app.wait(500);
  const nodes = { '0': [{ type: 'spending_limit' }] };
  await app.open('RichChatModal', { richChatData: { chatFlow: { entryNode: '0', nodes } } });
  await app.wait(3000);
  expect(days(dates)).toBeOnTheScreen();
  await app.press('Set my limit 💪');
  await app.wait(500);
  expect(setLimits()).toEqual(['paycheck', 'paycheck']);
});

it.each([
  ['BudgetIncomeOverviewScreen', budgetCopy.RECEIVED_THIS_BUDGET],
  ['BudgetBillsOverviewScreen', budgetCopy[BudgetStage.BREAKDOWN].BILLS_THIS_BUDGET],
] as const)('has whoever follows a link to %s wait until the budget is there', async (at, heading) => {
  // Fails from the very start, so that the linked page opens with no budget in the store.
  const given = (backend: TestApp['backend']) => backend.force('api/v2/beta_budgets', 'error');
  const app = await openApp({ signedInAs: 'londoner', at, given });
  await app.wait(1000);
  expect(screen.queryByText(budgetCopy[BudgetStage.BREAKDOWN].FUTURE_BILLS)).toBeNull();
  app.backend.switches.length = 0;
  // Presses the offer to try again, now that the backend answers. The page then fills in place,
  // with no need to follow the link anew.
  await app.press(sharedStrings.NOT_FETCHED);
  await app.wait(1000);
  expect(screen.getByText(heading)).toBeOnTheScreen();
});
