/*
 * Checks the category limit at two levels. The first test runs the whole app, sets a limit through
 * the store and follows the panel on the category page to the request it sends. The second renders
 * the content alone, with a store that holds just the shared reducer, and compares the text and
 * the bar's percentage for several amounts.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { openApp } from '@/app/testing/openApp';
import { submitCategoryLimits } from '@/features/money/budget/budgetActions';
import { selectCurrentBudget } from '@/features/money/budget/budgetSelectors';
import { sharedReducer } from '@/state/shared/reducer';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { bindUserCurrency } from '@/ui/text/userCurrency';
import { CategoryListLimitItemContent } from './CategoryBreakdownListitem';

it('shows how much of its limit a category has used, and leads to where it is set', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { startDate: from, endDate: to, cycleType } = selectCurrentBudget(app.state())!;
  const filter = { from, to, categoryId: '9' };
  await app.open('CategoryScreen', { filter });
  // Without this check, the later find could be text that was on the page before any limit was
  // set.
  expect(screen.queryByText('Spending limit')).toBeNull();

  // The limit has to be above zero, as the panel draws nothing for a target of 0.
  const categoryLimits = [{ categoryId: '9', limit: 1 }];
  app.dispatch(
    submitCategoryLimits.request({
      amount: 1,
      budgetType: cycleType,
      hasCategoryLimits: true,
      categoryLimits,
    }),
  );
  await app.wait(500);
  await app.open('CategoryScreen', { filter });
  expect(screen.getByText('Spending limit')).toBeOnTheScreen();
  await app.press('Edit');
  expect(app.actions.findLast(({ type }) => type === 'GET_LIMIT_SETUP_REQUEST')?.payload).toEqual({
    frequency: cycleType,
    categoryId: '9',
  });
});

it.each([
  [0.5, 100, '$0.50 / $100', 0.5],
  [150, 100, '$150 / $100', 150],
  [12.6, undefined, '$13', 0],
  [12.6, null, '$13 / $0', 0],
])('writes %s of %s as "%s"', (amount, target, text, percentage) => {
  // The cast lets the null row past the type, which knows no null target.
  const category = { id: '9', name: 'Groceries', amount, target: target as number };
  bindUserCurrency(() => '$');
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <CategoryListLimitItemContent category={category} />
    </Provider>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.UNSAFE_getByType(ProgressBar).props.percentageCompleted).toBe(percentage);
});
