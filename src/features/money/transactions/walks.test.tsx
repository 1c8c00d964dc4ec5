/*
 * Walks through several screens in a row, as a user would, and holds what they show against the
 * simulated backend's own ledger. Expected sums and counts are worked out from the ledger's
 * records, while the actual ones come from the screen, the props of the list or the app's store. A
 * wait follows the steps that send a request, since the answers come later.
 */
import { sum } from '@backend/money/ledger/amounts';
import { moneyOf } from '@backend/money/ledger/money';
import type { Transaction } from '@backend/money/ledger/records';
import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, View } from 'react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { money } from '@/utils/money';
import { selectRawTransactions } from './state/selectors';

// Without a real screen it would never come to an end.
jest.mock('@shopify/flash-list', () => ({
  // Draws the first twenty rows and no more. The element still carries all of `data` in its props,
  // so tests that count rows read them there and not on the screen.
  FlashList: ({ data, renderItem }: any) => {
    // Jest lifts the mock above the imports, so React has to be required inside it.
    const { createElement, Fragment } = require('react');
    const rows = data.slice(0, 20).map((item: any) => renderItem({ item }));
    return createElement(Fragment, null, ...rows);
  },
}));

/** The conversation lies below. */
const topList = () => screen.UNSAFE_getAllByType(FlashList).at(-1)!;

/** What the backend knows of Maya's money: every page is held against it. */
const known = (app: TestApp) => moneyOf(app.backend, '1001').transactions;
/**
 * The ledger counts in hundredths, and the sign is dropped: payments of -1250 and -250 are shown
 * as 15 dollars.
 */
const amount = (list: Transaction[]) => money('$', Math.abs(sum(list)) / 100);
const GROCERIES = '9';

it('shows the same sums from the category down to the merchant’s history, also of last year', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const [from, to] = ['2026-06-01', '2026-08-31'];
  // Days written "YYYY-MM-DD" sort as text in the order of time, so plain comparison is enough.
  const groceries = known(app).filter(
    ({ category, day }) => category.id === GROCERIES && day >= from && day <= to,
  );
  await app.open('CategoryScreen', { filter: { from, to, categoryId: GROCERIES } });
  await app.wait(500);
  expect(groceries.length).toBeGreaterThan(10);
  expect(screen.getByLabelText(amount(groceries))).toBeOnTheScreen();

  const [latest] = groceries;
  // Not limited to the summer: the merchant's count, average and sum cover all payments to it.
  const ofMerchant = known(app).filter(({ merchant }) => merchant?.id === latest!.merchant!.id);
  fireEvent.press(screen.getAllByText(latest!.description)[0]!);
  await app.wait(1000);
  expect(app.route()?.name).toBe('TransactionScreen');
  // Three payments that come to -4500 in the ledger make an average of 15 dollars.
  const average = money('$', Math.abs(sum(ofMerchant)) / ofMerchant.length / 100);
  for (const text of [String(ofMerchant.length), average, amount(ofMerchant)]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }

  await app.press('History');
  await app.wait(500);
  expect(app.route()?.name).toBe('TransactionHistoryScreen');
  expect(screen.getAllByText(String(ofMerchant.length))).not.toHaveLength(0);
  // The list also holds rows that are no payments, so only those of the kind "item" are counted.
  const rows: { kind: string }[] = topList().props.data;
  expect(rows.filter(({ kind }) => kind === 'item')).toHaveLength(ofMerchant.length);
});

it('adds up each day of the long list, which goes on as long as there is more', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'TransactionsModal' });
  // Nothing is laid out in a test, so the event that a device would send is fired by hand.
  fireEvent(screen.UNSAFE_getAllByType(View).findLast(({ props }) => props.onLayout)!, 'layout');
  // Read anew at each call, because the list grows.
  const dates = (): string[] => topList().props.data.map(({ payload }: any) => payload.date);
  const ofDay = known(app).filter(({ day }) => day === dates()[0]);
  expect(screen.getByLabelText(amount(ofDay))).toBeOnTheScreen();

  let [month] = dates();
  for (let months = 0; months < 4; months++) {
    act(() => topList().props.onEndReached());
    await app.wait(500);
    const oldest = dates().at(-1)!;
    // The first seven characters are year and month. Each time the end is reached, the list must
    // go on into an earlier month, four times in a row.
    expect(oldest.slice(0, 7) < month!.slice(0, 7)).toBe(true);
    month = oldest;
  }
});

it('makes a category, sorts a payment into it, tells the assistant, and hides a duplicate', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const transaction = selectRawTransactions(app.state()).find(({ type }) => type === 'debit')!;
  const { id, category, merchant } = transaction;
  // Looks the payment up in the store each time, so it follows every change and is undefined once
  // the payment is hidden.
  const current = () => selectRawTransactions(app.state()).find(each => each.id === id);

  await app.open('TransactionScreen', { id, merchantId: merchant.id });
  await app.open('CategoryDrawer', { transaction, sendUserAnnotationPostbackOnClose: true });
  await app.press('Add new');
  await app.wait(500);
  await app.type('Choose a name', 'Sneakers');
  fireEvent.press(screen.getByLabelText('🍕'));
  await app.press('Save');
  await app.wait(500);
  expect(app.route()?.name).toBe('CategoryDrawer');
  // The match also fixes the length of the list: exactly one category was made.
  expect(moneyOf(app.backend, '1001').changes.customCategories).toMatchObject([{ name: 'Sneakers' }]);

  await app.press('Sneakers');
  // The answer to the change gets lost once. The payment must end up in the new category all the
  // same.
  app.backend.force(`api/v1/transactions/${id}`, 'lost', { times: 1 });
  await app.press('Just this one');
  await app.wait(500);
  expect(current()?.category.name).toBe('Sneakers');
  const told = app.sent.filter(({ url }) => url.endsWith('api/v1/chat')).at(-1)!.body;
  expect(told).toContain(`#new_category_id=100#old_category_id=${category.id}#transaction_uuid=${id}`);

  // What it is called, and looks like, is the same everywhere.
  await app.open('CreateCategoryDrawer', { category: current()!.category });
  await app.type('Choose a name', 'Shoes');
  await app.press('Edit');
  await app.wait(500);
  expect(current()?.category.name).toBe('Shoes');

  // The alert is answered at once by pressing its last button.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons!.at(-1)!.onPress!());
  await app.press('Mark as duplicate');
  await app.wait(1000);
  expect(current()).toBeUndefined();
  expect(app.route()?.name).not.toBe('TransactionScreen');
  // The payment has to be gone from the ledger too, not just from the app.
  expect(known(app).some(each => each.id === id)).toBe(false);
});
