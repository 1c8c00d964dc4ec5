/*
 * Checks how fetched transactions are stored and shown, at two levels. The reducer is first called
 * directly, with records built by the real transformer. After that the whole app runs against a
 * simulated backend, where a test dispatches actions or presses what is on the screen, waits for
 * the answer, and reads the result through selectors, the route or the requests sent. Failures are
 * forced on a backend path just before the step that should meet them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { selectFirstBillWithMerchant } from '@/features/money/bills/billsSlice';
import { takeFaults } from '@/state/testing/faults';
import {
  getTransactions,
  getTransactionsSinceLastUpdated,
  setTransactionsSelectedAccountId,
} from './state/actions';
import { initialState, reducer } from './state/reducer';
import {
  selectRawTransactions,
  selectSectionedTransactionsWithLimit,
  selectTransactionById,
} from './state/selectors';
import { newestFirst } from './transactionLists';
import { type PostedTransaction, transformRawTransaction } from './transactionRecords';

/**
 * Goes through transformRawTransaction, so a fixture has the same shape as a stored record. It
 * names no merchant, so one is made up from the description, which differs by id. `fields` is
 * spread last and wins over what the transformer gave.
 */
const transaction = (
  id: string,
  date: string,
  fields: Partial<PostedTransaction> = {},
): PostedTransaction => ({
  ...transformRawTransaction({
    id,
    correctedMadeOn: date,
    fullDescription: `Payment ${id}`,
    amount: '-5.00',
    transactionCategory: { id: '9', name: 'Groceries' },
    account: { id: 'checking' },
  }),
  ...fields,
});
const ids = (list: { id: string }[]) => list.map(({ id }) => id);
/**
 * The question mark keeps only queries of the list. A change to a single transaction has its id in
 * the path and doesn't match, nor do the pending ones.
 */
const asked = (app: TestApp) =>
  app.sent
    .filter(({ url }) => url.includes('api/v1/transactions?'))
    .map(({ url }) => new URL(url).searchParams);
const rows = () => screen.findAllByTestId('transaction-list-item');

describe('what is stored', () => {
  // Each call stands for one answer of the backend. An undefined state falls back to the initial
  // one, and a call without records is an empty answer.
  const receive = (state = initialState, ...fetched: PostedTransaction[]) =>
    reducer(state, getTransactions.success(fetched));

  it('keeps everything, replaces what has changed, and leaves alone what has not', () => {
    const [a, b, c] = ['a', 'b', 'c'].map(id => transaction(id, '2027-03-01'));
    const first = receive(undefined, a!, b!, c!);
    const changed = { ...a!, amount: '-6.00' };
    // The clone of `c` is equal but another object. That lets the identity check below tell a
    // record that was kept from one that was replaced by its equal.
    const second = receive(first, changed, structuredClone(c!));
    // Records that were not in the answer come first, then those that were, in the order of the
    // answer: `b` stays in front, `a` and `c` follow.
    expect(ids(second.data)).toEqual(['b', 'a', 'c']);
    expect(second.data).toEqual([b, changed, c]);
    expect(second.data[2]).toBe(c);

    // An answer that brings nothing new has to give back the very same array, so that whoever
    // compares by identity sees no change.
    expect(receive(second, structuredClone(c!)).data).toBe(second.data);
    expect(receive(second).data).toBe(second.data);
  });

  // The filter starts on March 2027. In the second case March has nothing and April lies after it,
  // so January is the latest earlier month with a payment. In the third case there is no earlier
  // month to go to, and March stays.
  it.each([
    ['stays on a month that has some', ['2027-03-31', '2027-01-05'], '2027-03'],
    ['goes back to the latest month that has some', ['2026-11-02', '2027-01-31', '2027-04-01'], '2027-01'],
    ['stays when all are later', ['2027-04-01'], '2027-03'],
  ])('the month shown %s', (_, dates, month) => {
    // Months of a Date count from zero, so 2 is March. For the same reason one is taken off the
    // month cut from "2027-01" below, which gives 0.
    const march = { from: new Date(2027, 2, 1), to: new Date(2027, 2, 31, 23, 59) };
    const state = receive({ ...initialState, filter: march }, ...dates.map(date => transaction(date, date)));
    const { from, to } = state.filter as { from: Date; to: Date };
    expect([from.getMonth(), to.getMonth()]).toEqual([
      Number(month.slice(5)) - 1,
      Number(month.slice(5)) - 1,
    ]);
    // Equal months alone would also fit a period that is empty or runs backwards.
    expect(to.getTime()).toBeGreaterThan(from.getTime());
  });
});

it('asks for three months first, then for what has changed since, and again when that failed', async () => {
  const app = await openApp({ signedInAs: 'saver', now: '2027-03-10T10:00:00Z' });
  const [first] = asked(app);
  // On 10 March the first request covers the current month to its last day and the two months
  // before it.
  expect([first!.get('from'), first!.get('to'), first!.get('page[size]')]).toEqual([
    '2027-01-01',
    '2027-03-31',
    '300',
  ]);
  expect(app.state().transactions.lastUpdatedAt).toBe('2027-03-10');
  const known = selectRawTransactions(app.state()).length;

  // Two days pass, so that the date of a successful update can be told from the old one.
  jest.setSystemTime(new Date('2027-03-12T10:00:00Z'));
  app.backend.force('api/v1/transactions', 'error', { times: 1 });
  app.dispatch(getTransactionsSinceLastUpdated());
  await app.wait(100);
  // The date must not move when the update failed. Otherwise the next request would start from the
  // 12th, and what changed since the 10th would be missed.
  expect(app.state().transactions).toMatchObject({ lastUpdatedAt: '2027-03-10', isLoading: false });

  app.dispatch(getTransactionsSinceLastUpdated());
  await app.wait(100);
  expect(asked(app).at(-1)!.get('updated_since')).toBe('2027-03-10');
  expect(app.state().transactions.lastUpdatedAt).toBe('2027-03-12');
  expect(selectRawTransactions(app.state()).length).toBeGreaterThan(known);
});

it('shows the latest transactions of the chosen account, and finds them again after a restart', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
  const accountId = '1001-checking';
  app.dispatch(setTransactionsSelectedAccountId(accountId));
  expect(await rows()).toHaveLength(3);

  // What arrives last stands last in the store, and first on the page.
  const today = transaction('new', '2027-03-10', { accountId, description: 'Brand new' });
  app.dispatch(getTransactions.success([today]));
  const sections = selectSectionedTransactionsWithLimit(app.state(), { accountId }, 100);
  // Only settled payments are compared, because the sections may hold pending ones as well.
  const posted = sections.flatMap(({ data }) => data).filter(({ pending }) => !pending);
  expect(ids(posted)).toContain('new');
  expect(posted).toEqual(newestFirst(posted));
  // The store is written to the device with a delay, so the app is not closed at once.
  await app.wait(1000);

  const stored = app.state().transactions.data;
  app.close();
  // With the backend out of reach, what is found after the restart can only come from the device.
  app.backend.force('api/v1/transactions', 'offline');
  await app.start();
  // They lie on the device by the month.
  const found = newestFirst(app.state().transactions.data);
  // Both sides are sorted, as the order in the store may differ after a restart. The trip through
  // JSON drops undefined fields.
  expect(found).toEqual(JSON.parse(JSON.stringify(newestFirst(stored))));
});

it('gives a transaction another category, alone or with all that are like it', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const [latest] = selectRawTransactions(app.state());
  const { id, description, merchant } = latest!;
  const alike = () => selectRawTransactions(app.state()).filter(each => each.description === description);
  // Picks a category and its reach on the screen, and returns how many payments with the same
  // description are in that category afterwards.
  const change = async (category: string, which: string) => {
    await app.press('Category');
    await app.wait(1000);
    await app.press(category);
    await app.press(which);
    await app.wait(1000);
    expect(app.route()?.name).toBe('TransactionScreen');
    expect(selectTransactionById(app.state(), id)?.category.name).toBe(category);
    return alike().filter(each => each.category.name === category).length;
  };

  await app.open('TransactionScreen', { id, merchantId: merchant.id });
  // With a single payment of this description, both choices would give the same count and the test
  // would prove nothing.
  expect(alike().length).toBeGreaterThan(1);
  expect(await change('Holidays', 'Just this one')).toBe(1);
  expect(await change('Shopping', 'All transactions')).toBe(alike().length);
});

it('keeps a payment as it was when its switch goes on and off again at once', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // The payment must be outgoing and without a bill, and its merchant must be one that the backend
  // knows, not one made up in the app.
  const { id, merchant } = selectRawTransactions(app.state()).find(
    ({ billId, type, merchant }) => !billId && type === 'debit' && !merchant.isArtificial,
  )!;
  await app.open('TransactionScreen', { id, merchantId: merchant.id });
  // There is no wait between the two events, so the switch goes off before the first request can
  // have been answered.
  for (const isBill of [true, false]) {
    fireEvent(screen.getByLabelText('Recurring payment'), 'valueChange', isBill);
  }
  await app.wait(2000);
  expect(selectFirstBillWithMerchant(app.state(), merchant.id)).toBeUndefined();
});

it('doesn’t say what was paid before it is known', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { merchant } = selectRawTransactions(app.state())[0]!;
  app.backend.force('api/v1/transactions', 'error');
  const filter = { merchantId: merchant.id, from: '2026-06-01', to: '2026-06-02' };
  await app.open('MerchantScreen', { filter });
  await app.wait(500);
  // A sum of $0 would claim that nothing was paid, while in truth the request failed.
  expect(screen.queryByText('$0')).toBeNull();
  takeFaults();
});

it('makes a bill of what is paid to a merchant, changes it, and forgets it again', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { id, merchant } = selectRawTransactions(app.state()).find(
    ({ billId, type, merchant }) => !billId && type === 'debit' && !merchant.isArtificial,
  )!;
  const bill = () => selectFirstBillWithMerchant(app.state(), merchant.id);
  const flip = async (isBill: boolean) => {
    fireEvent(screen.getByLabelText('Recurring payment'), 'valueChange', isBill);
    await app.wait(1000);
  };
  const open = () => app.open('TransactionScreen', { id, merchantId: merchant.id });

  await open();
  // Only the first attempt fails. The switch has to fall back to off then, and the second attempt
  // goes through.
  app.backend.force('api/v1/bills', 'error', { times: 1 });
  await flip(true);
  expect(bill()).toBeUndefined();
  expect(screen.getByLabelText('Recurring payment').props.value).toBe(false);

  await flip(true);
  expect(bill()).toMatchObject({ schedule: 'monthly' });
  await app.press('Monthly');
  await app.press('Yearly');
  await app.wait(1000);
  expect(bill()).toMatchObject({ schedule: 'yearly' });
  // Choosing another schedule leaves the screen, which is why it is opened again before the switch
  // goes off.
  expect(app.route()?.name).not.toBe('TransactionScreen');

  await open();
  await flip(false);
  expect(bill()).toBeUndefined();
});
