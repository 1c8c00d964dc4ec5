/*
 * Checks that the figures of a budget agree with the transactions behind them. For each past and
 * current period it requests the transactions, filters them through the same selector with the
 * period's bounds, and compares incomes, groups and single categories with the totals in the
 * budget.
 */
import { moneyOf } from '@backend/money/ledger/money';
import { people } from '@backend/people';
import { openApp } from '@/app/testing/openApp';
import { getTransactions } from '@/features/money/transactions/state/actions';
import { selectFilteredTransactions } from '@/features/money/transactions/state/selectors';
import { getTotal, sumList } from '@/features/money/transactions/transactionLists';
import { TransactionType } from '@/features/money/transactions/transactionRecords';
import { getPeriod } from './budgetHelpers';
import { selectBudgets } from './budgetSelectors';

// The first and last day of a month, a payday, clocks that change, a year that ends.
it.each([
  ['saver', '2027-03-01T08:00:00Z'],
  ['saver', '2027-03-14T23:30:00Z'],
  ['londoner', '2027-03-28T00:30:00Z'],
  ['londoner', '2027-01-31T23:59:00Z'],
  ['saver', '2026-12-31T23:59:00Z'],
  // Her card has declined some payments.
  ['builder', '2027-03-10T10:00:00Z'],
  ['saver', '2027-03-10T10:00:00Z', 'all accounts hidden'],
])('says the same as the pages that it leads to: %s on %s %s', async (signedInAs, now, areHidden = '') => {
  const app = await openApp({
    signedInAs,
    now,
    given(backend) {
      const { accounts, changes } = moneyOf(backend, people(backend).find(signedInAs)!.id);
      // The third column is a text that also reads well in the test's name. Any text there hides
      // all the person's accounts; without one the default is empty and nothing is hidden.
      if (areHidden) changes.hiddenAccounts = accounts.map(({ id }) => id);
    },
  });
  const budgets = selectBudgets(app.state()).filter(({ kind }) => kind !== 'future');
  // Guards the loop below, which would pass without checking anything if no budget were left.
  expect(budgets.length).toBeGreaterThan(1);
  for (const budget of budgets) {
    const { startDate: from, endDate: to, spendingBreakdown, moneyInTotal } = budget;
    app.dispatch(getTransactions.request({ from, to }));
    // The selector reads from the store, so the transactions of this period have to arrive first.
    await app.wait(100);
    const find = (filter: object) =>
      selectFilteredTransactions(app.state(), { ...getPeriod(budget), hideExcluded: true, ...filter });

    expect(sumList(find({ transactionType: TransactionType.INCOME }))).toBeCloseTo(moneyInTotal, 2);
    for (const { total, categoryList } of spendingBreakdown) {
      expect(sumList(categoryList)).toBeCloseTo(total, 2);
      for (const { id, amount } of categoryList) {
        // The start date and id stand on both sides so that a failure names the period and the
        // category. Unlike the sums above, this total must match exactly.
        expect([from, id, getTotal(find({ categoryId: id }))]).toEqual([from, id, amount]);
      }
    }
  }
});
