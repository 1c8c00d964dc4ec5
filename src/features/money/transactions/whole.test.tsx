/*
 * Runs the whole app through cases where the stored money could end up incomplete, doubled or
 * wrongly empty: a long pause between starts, failing or unreadable answers, answers that get lost
 * or come late. Failures are forced on the simulated backend, by path and sometimes by method or
 * number of times. The tests then compare the store, the screen and the route with what should be
 * left, in some cases after a restart, which shows what was kept on the device.
 */
import { moneyOf } from '@backend/money/ledger/money';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigatorPop } from '@/navigation/navigationService';
import { takeFaults } from '@/state/testing/faults';
import { deleteAccount, getAccounts } from '../accounts/accountsSlice';
import {
  createTransactionCategory,
  getPendingTransactions,
  markTransactionAsDuplicate,
} from './state/actions';
import { selectPendingTransactions } from './state/selectors';
import { buildTransactionFilter } from './transactionLists';

/**
 * Reads the store at each call, so it can be used before and after a step.
 */
const here = (app: TestApp) => app.state().transactions.data;

// The app is first opened in March and started again in May, so what it kept from the first run
// doesn't reach to the present day.
it('has the whole year on an account’s page, however long ago the app was first opened', async () => {
  const app = await openApp({ signedInAs: 'londoner', now: '2027-03-10T10:00:00Z' });
  app.close();
  jest.setSystemTime(new Date('2027-05-05T10:00:00Z'));
  await app.start();

  // The page draws one account, and asks for all.
  const filter = buildTransactionFilter({ accountId: '1004-savings' });
  await app.open('AccountScreen', { filter });
  await app.wait(500);
  // The clock stands at 5 May 2027, so the expected payments are those of the twelve months before
  // it.
  const expected = moneyOf(app.backend, '1004').transactions.filter(({ day }) => day >= '2026-05-05');
  // More than the backend gives at once.
  expect(expected.length).toBeGreaterThan(600);
  // At 300 records a page, more than 600 take at least three requests. Equal counts show that the
  // pages were followed to the end and none was stored twice.
  expect(here(app).filter(({ date }) => date >= '2026-05-05')).toHaveLength(expected.length);

  const asked = app.requests().length;
  await app.open('SpendScreen');
  await app.open('AccountScreen', { filter });
  // Only requests sent after the first visit are looked at. The year is known by then, so the
  // second visit must not fetch it again.
  expect(app.requests().slice(asked)).not.toContain('get api/v1/transactions');
});

it('lets payments go with their account, but not because of an answer that could not be read', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  const all = here(app).length;
  expect(all).toBeGreaterThan(0);
  // No list at all, a list with an empty record, and a login without its attributes. Taken for "no
  // accounts", any of these would wipe the payments.
  for (const body of [{}, { data: [null] }, { data: [{ id: 'x', type: 'plaid-login', attributes: {} }] }]) {
    app.backend.force('api/v1/logins', 'empty', { times: 1, body });
    app.dispatch(getAccounts.request());
    await app.wait(100);
  }
  takeFaults();
  expect(here(app)).toHaveLength(all);

  // One failing call about the logins must not keep the payments of the deleted account in the
  // store.
  app.backend.force('api/v1/logins', 'error', { times: 1 });
  app.dispatch(deleteAccount.request({ id: '1002-checking' }));
  await app.wait(500);
  // Settled and pending payments are stored apart, and both have to go.
  expect([here(app), selectPendingTransactions(app.state())]).toEqual([[], []]);
  app.close();
  // Starting again shows that the payments were removed from the device as well, and not just from
  // memory.
  await app.start();
  await app.open('SpendScreen');
  // The first time, he is told of the credit-builder card.
  await app.open('SpendScreen');
  expect(here(app)).toEqual([]);
  expect(screen.getByText('Connect bank account')).toBeOnTheScreen();
});

it('tells money that could not be fetched from none, and asks for it again', async () => {
  const failing = ['api/v1/logins', 'api/v1/transactions'];
  const app = await openApp({
    signedInAs: 'saver',
    at: 'SpendScreen',
    // Set up as the app is opened, so that its very first requests already fail.
    given: backend => failing.forEach(path => void backend.force(path, 'error')),
  });
  const failure = 'That didn’t load. Tap to try again';
  expect(screen.getByText(failure)).toBeOnTheScreen();
  // What is pending comes by itself.
  const gap = 'Some of this didn’t load. Tap to try again';
  expect(screen.getByText(gap)).toBeOnTheScreen();
  // These texts speak of a user without accounts or payments, which nobody can know while the
  // requests fail.
  for (const text of ['Connect bank account', 'No transactions to show']) {
    expect(screen.queryByText(text)).toBeNull();
  }
  await app.open('AccountsScreen');
  expect(screen.getByText(failure)).toBeOnTheScreen();
  // Pages opened earlier may still be mounted and show the same text. Counting first makes sure
  // that the new page adds exactly one.
  const gaps = screen.queryAllByText(gap).length;
  await app.open('TransactionsScreen');
  expect(screen.queryAllByText(gap)).toHaveLength(gaps + 1);
  navigatorPop();

  // Emptying the list lifts all forced failures at once.
  app.backend.switches.length = 0;
  // Nothing is pressed in the meantime: the app has to ask again by itself.
  await app.wait(16_000);
  expect(screen.getByText('Rainy Day Savings')).toBeOnTheScreen();
  await app.open('SpendScreen');
  expect(screen.queryByText(/didn’t load/)).toBeNull();
  // The offer of a card lies on top of the accounts.
  fireEvent.press(screen.getByLabelText('Dismiss'));
  await app.wait(500);
  expect(screen.getAllByTestId('transaction-list-item')).toHaveLength(3);
});

it.each(['TransactionsScreen', 'TransactionsModal'] as const)(
  'says on %s that what is pending is missing, until it is there',
  async page => {
    const app = await openApp({
      signedInAs: 'saver',
      at: page,
      // Only the pending payments fail here. The settled ones arrive, so the page has something to
      // show and must still say that a part is missing.
      given: backend => void backend.force('api/v1/pending_transactions', 'error'),
    });
    const gap = 'Some of this didn’t load. Tap to try again';
    expect(screen.getAllByText(gap)).not.toHaveLength(0);
    app.backend.switches.length = 0;
    await app.wait(16_000);
    expect(selectPendingTransactions(app.state())).not.toHaveLength(0);
    expect(screen.queryByText(gap)).toBeNull();
  },
);

it('holds a payment once: the bank has settled it, or it is pending', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const [settled] = here(app);
  // Has the id of a settled payment and the shape of a pending one, which carries neither category
  // nor merchant.
  const pending = { ...settled!, pending: true, category: undefined, merchant: undefined } as never;
  app.dispatch(getPendingTransactions.success([pending]));
  // The settled payment wins, and its pending twin isn't shown next to it.
  expect(selectPendingTransactions(app.state())).toEqual([]);
});

it('hides a duplicate also when the backend’s answer is lost', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const transactionId = here(app)[0]!.id;
  // Limited to the patch, so that requests for the list of transactions are still answered.
  app.backend.force('api/v1/transactions', 'lost', { method: 'patch', times: 1 });
  app.dispatch(markTransactionAsDuplicate.request({ transactionId }));
  await app.wait(1000);
  expect(here(app).some(({ id }) => id === transactionId)).toBe(false);
});

it('makes a category once, and closes its drawer, when the backend’s answer is lost', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'CreateCategoryDrawer' });
  app.backend.force('api/v1/transaction_categories', 'lost', { method: 'post', times: 1 });
  app.dispatch(createTransactionCategory.request({ name: 'Late', emoji: '🍕', color: '#FFFFFF' }));
  await app.wait(1000);
  // Asking again after the lost answer must not leave a second category of the same name.
  expect(app.state().transactions.categories.filter(({ name }) => name === 'Late')).toHaveLength(1);
  expect(app.route()?.name).toBe('ChatScreen');
});

it('closes the drawer that a category was made in, and nothing else when that has gone', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'TransactionsScreen' });
  await app.open('CreateCategoryDrawer');
  app.backend.force('api/v1/transaction_categories', 'slow', { delayMs: 3000 });
  app.dispatch(createTransactionCategory.request({ name: 'Late', emoji: '🍕', color: '#FFFFFF' }));
  // The drawer is closed by hand while the answer is still three seconds away.
  navigatorPop();
  await app.wait(4000);
  expect(app.state().transactions.categories.at(-1)?.name).toBe('Late');
  // If the late answer closed a screen regardless, it would now take away the page below the
  // drawer.
  expect(app.route()?.name).toBe('TransactionsScreen');
});

it('reads an expected amount with a decimal comma, and refuses a sign', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // The page is opened by merchant, so a bill that has one is needed.
  const bill = app.state().bills.bills.find(({ merchant }) => merchant)!;
  const merchantId = bill.merchant!.id;
  await app.open('MerchantScreen', { filter: { merchantId } });
  await app.press('Next expected amount');
  await app.type('Expected amount', '-5');
  await app.press('Update');
  expect(screen.getByText('Only digits make an amount')).toBeOnTheScreen();
  await app.type('Expected amount', '61,50');
  fireEvent.press(screen.getByText('Update'));
  await app.wait(500);
  // The comma is read as a decimal point, and the amount goes out as a number: "61,50" becomes
  // 61.5.
  expect(app.sent.findLast(({ method }) => method === 'patch')!.body).toContain('"amount":61.5');
});
