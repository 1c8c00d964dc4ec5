/*
 * Checks the wallet selectors against hand-made states that hold nothing but transactions.
 * `movement` builds one transaction and `holding` wraps them in just enough of the root state for
 * the selectors to read.
 */
import type { RootState } from '@/state/rootState';
import {
  selectRecentWalletTransactions,
  selectTotalCashbackEarned,
  selectWalletTransactionsWithDateHeaders,
} from './walletSelectors';

/**
 * `fields` is spread last, so a test can override the default amount of 1.
 */
const movement = (id: string, createdAt: string, fields: object = {}) => ({
  id,
  createdAt,
  amount: 1,
  ...fields,
});
const holding = (...walletTransactions: object[]) =>
  ({ wallet: { transactions: walletTransactions } }) as unknown as RootState;
/**
 * Newest first, with two on the same day, so the expected ids show that the given order is kept.
 */
const three = holding(movement('c', '2027-03-03'), movement('b', '2027-03-02'), movement('a', '2027-03-02'));

it.each([
  [2, ['c', 'b']],
  [5, ['c', 'b', 'a']],
  [0, []],
])('shows the latest %d, as the backend orders them', (count, ids) =>
  expect(selectRecentWalletTransactions(three, count).map(({ id }) => id)).toEqual(ids),
);

it('counts cashback only', () => {
  const state = holding(
    movement('a', '2027-03-01', { amount: 0.5, description: 'Daily Cash' }),
    movement('b', '2027-03-01', { amount: 20, description: 'Deposit' }),
  );
  expect(selectTotalCashbackEarned(state)).toBe(0.5);
});

it('puts the latest day first, with its movements under it', () => {
  // Given oldest first, so the test fails if the selector stops sorting.
  const rows = selectWalletTransactionsWithDateHeaders(
    holding(movement('a', '2027-03-01'), movement('b', '2027-03-02')),
  );
  expect(rows.map(({ id }) => id)).toEqual(['2027-03-02header', 'b', '2027-03-01header', 'a']);
});
