/*
 * Drives the income screens inside the whole app, signed in as a prepared user, and checks the
 * page reached, the requests sent and the state left behind. Buttons are pressed twice where a
 * repeated request or page would do harm. The waits let answers and page changes settle before the
 * next step.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { selectHasClosedUnmatchedIncome } from '@/features/money/budget/budgetSelectors';
import { navigatorGoBack } from '@/navigation/navigationService';
import { selectIncomes, selectScheduledIncomeMain } from './incomeSelectors';

/**
 * Compares the end of the path without its query, so "recurring_incomes" doesn't match a request
 * for one income by id. Bodies are parsed; a request without one yields its empty value.
 */
const sent = (app: TestApp, method: string, path: string) =>
  app.sent
    .filter(request => request.method === method && new URL(request.url).pathname.endsWith(path))
    .map(({ body }) => body && JSON.parse(body));
const pageOf = (app: TestApp) => app.route()?.name;
/**
 * Takes the last match because an earlier page that is still mounted can hold a button with the
 * same words.
 */
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
/** Both taps of a double tap meet the page as it was. */
const pressTwice = async (app: TestApp, name: string) => {
  // Looked up once, before either tap; a second lookup could find a button on the next page.
  const pressed = button(name);
  const touch = { nativeEvent: { pageX: 10, pageY: 10 } };
  fireEvent.press(pressed, touch);
  fireEvent.press(pressed, touch);
  await app.wait(1000);
};
const goBack = async (app: TestApp) => {
  // The call comes from outside any press, so `act` is needed to apply the resulting updates.
  act(() => navigatorGoBack());
  await app.wait(500);
};

it('makes an income of the paychecks that are left, once', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'IncomeIntroScreenNew' });
  await app.press('Add my income');
  await app.wait(500);
  const [latest] = selectIncomes(app.state());
  fireEvent.press(screen.getAllByText(latest!.description)[0]!);
  // The first row shows that it can be swiped.
  await app.wait(3000);

  const { incomes } = app.route()!.params as { incomes: { id: string }[] };
  // The row is found by its props, and its handler is called directly in place of a swipe gesture.
  const [swipeable] = screen.root.findAll(
    ({ props }) => props.onSwipeableWillOpen && props.renderRightActions,
  );
  act(() => swipeable!.props.onSwipeableWillOpen());
  await app.press('This looks right');
  await app.wait(1000);
  // The first swipeable row is the second paycheck, so ids a, b, c leave a and c.
  const kept = incomes.map(({ id }) => id).filter((_, index) => index !== 1);
  expect(sent(app, 'post', 'candidate_for_transactions')).toEqual([{ transaction_ids: kept }]);

  await app.type('Amount', '');
  expect(button('This looks right').props.accessibilityState.disabled).toBe(true);
  await app.type('Amount', '1234.5');
  await pressTwice(app, 'This looks right');
  // The expected list has one entry, so a second request from the double tap would fail here.
  expect(sent(app, 'post', 'recurring_incomes')).toMatchObject([
    { ids: kept, amount: '1234.5', frequency: 'fortnightly' },
  ]);
  expect(pageOf(app)).toBe('IncomeSuccessfulScreen');
  expect(Number(selectScheduledIncomeMain(app.state())!.amount)).toBe(1234.5);
});

it('looks for pay when nobody has, and says where there is none', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  // Only the first load fails, so the retry can succeed.
  app.backend.force('api/v1/recurring_income_candidates', 'error', { times: 1 });
  await app.open('RecentIncomeScreen');
  await app.press('That didn’t load. Tap to try again');
  await app.wait(500);
  expect(screen.getAllByText(selectIncomes(app.state())[0]!.description).length).toBeGreaterThan(0);

  const other = await openApp({ signedInAs: 'newcomer', at: 'SpendScreen' });
  await other.open('RecentIncomeScreen');
  await other.wait(500);
  expect(pageOf(other)).toBe('IncomeNotFoundScreen');
  await pressTwice(other, 'Set up a new bank account');
  expect(pageOf(other)).toBe('BankConnect');
  // Two steps back reach the starting page only if the double tap opened one bank page and the
  // search page was not kept in the history.
  await goBack(other);
  await goBack(other);
  expect(pageOf(other)).toBe('SpendScreen');
});

it('deletes an income once, and leads on to another', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'IncomeConfirmExisting' });
  await app.press('This looks right');
  await app.wait(500);
  await app.press('Delete');
  await app.wait(1000);
  await app.press('Change my paycheck');
  await app.wait(500);
  // The first attempt fails and must leave the drawer open for another try.
  app.backend.force('api/v1/recurring_incomes', 'error', { times: 1 });
  await pressTwice(app, 'Yes, change my income');
  expect(pageOf(app)).toBe('DeleteIncomeDrawer');
  await pressTwice(app, 'Yes, change my income');
  // Four taps make two requests: one that failed and one that succeeded.
  expect(app.requests().filter(each => each.startsWith('delete api/v1/recurring_incomes'))).toHaveLength(2);
  expect(pageOf(app)).toBe('IncomeIntroScreenNew');
});

it('asks no more about pay that did not come, however the page was left', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // By a link, without a question.
  await app.open('IncomeUnmatchedScreen');
  await app.wait(1000);
  expect(pageOf(app)).toBe('BudgetBreakdownScreen');
  expect(selectHasClosedUnmatchedIncome(app.state())).toBe(false);

  // Here the question was asked, so merely going back counts as closing it.
  await app.open('IncomeUnmatchedScreen', { isAsked: true });
  await goBack(app);
  expect(selectHasClosedUnmatchedIncome(app.state())).toBe(true);
});
