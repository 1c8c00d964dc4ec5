/*
 * Checks how accounts behave from a dispatched action to what selectors give back, and the plain
 * helpers for sorting and sums. Most tests open a whole app signed in as a sample user, dispatch
 * requests, let time pass with app.wait and read app.state(). An expectation right after a
 * dispatch covers what the store does at once; one after a wait covers what the backend's answer
 * made of it. Failures are staged with app.backend.force, which names an address and a behaviour.
 * The last three tests call helpers directly and need no app.
 */
import { act } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { selectHasBills } from '@/features/money/bills/billsSlice';
import { selectCurrentBudget } from '@/features/money/budget/budgetSelectors';
import { selectHasScheduledIncomeMain } from '@/features/money/income/incomeSelectors';
import { USER_CHANGED } from '@/state/reducer';
import { calculateTotalBalance, getAccountsByLinkability, sortByTransactionCount } from './accountHelpers';
import {
  selectAccount,
  selectAccounts,
  selectConnectingBanks,
  selectMainAccount,
  selectMostRecentlyDisconnectedBank,
  selectVisibleAccounts,
} from './accountSelectors';
import {
  checkForTransactions,
  deleteAccount,
  deleteLogin,
  getAccounts,
  identifyMainAccount,
  setConnectingBank,
  setUserSelectedMainAccountId,
  showAccountVisibility,
  updateMainAccount,
} from './accountsSlice';
import { AccountConnectionStatus, type BankAccount, transformRawAccount } from './bankRecords';

/**
 * A full account made from an empty raw record, so that a test names just the fields it is about.
 */
const account = (fields: Partial<BankAccount>): BankAccount => ({
  ...transformRawAccount({} as never),
  ...fields,
});
const ids = (accounts: { id: string }[]) => accounts.map(({ id }) => id);
/**
 * Without the query that the real request adds, since it is matched as a part of the address as
 * well.
 */
const logins = 'api/v1/logins';

// Each step is checked twice, before the wait for the immediate change and after it for the
// request or the state that remains.
it('hides, shows and removes at once, and the backend follows', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  expect(ids(selectVisibleAccounts(app.state()))).toEqual(['1001-checking', '1001-savings']);

  app.dispatch(showAccountVisibility.request({ id: '1001-savings', disconnected: true }));
  expect(selectAccount(app.state(), '1001-savings')).toBeUndefined();
  await app.wait(100);
  // The request says `disconnected` where the app's own record says `hidden`. findLast picks the
  // newest patch, whatever else was sent.
  expect(app.sent.findLast(({ method }) => method === 'patch')?.body).toBe(
    '{"data":{"attributes":{"id":"1001-savings","disconnected":true}}}',
  );
  // A hidden account is gone from the visible ones but stays in the list of all, from where it can
  // be shown again.
  expect(selectAccounts(app.state()).find(({ id }) => id === '1001-savings')?.hidden).toBe(true);

  // Read before the removal, as the bank is no longer in the state afterwards.
  const [cascade] = app.state().accounts.banks;
  app.dispatch(deleteLogin.request({ id: cascade!.id }));
  app.dispatch(deleteAccount.request({ id: '1001-savings' }));
  expect(selectAccounts(app.state())).toEqual([]);
  await app.wait(100);
  // Fetching anew shows that the removals have reached the backend; a purely local one would bring
  // the accounts back here.
  app.dispatch(getAccounts.request());
  await app.wait(100);
  expect(selectAccounts(app.state())).toEqual([]);
});

// The error makes the hidden account visible again. For the list of banks a failure, an unreadable
// answer and an empty one all count as no news, so the two accounts known before stay.
it('takes a refused change back, and keeps the banks when no new ones come', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.backend.force('api/v1/accounts', 'error');
  app.dispatch(showAccountVisibility.request({ id: '1001-savings', disconnected: true }));
  expect(selectAccount(app.state(), '1001-savings')).toBeUndefined();
  await app.wait(100);
  expect(selectAccount(app.state(), '1001-savings')).toBeDefined();

  for (const behaviour of ['error', 'nonsense', 'empty'] as const) {
    app.backend.force(logins, behaviour);
    app.dispatch(getAccounts.request());
    await app.wait(100);
    expect(selectAccounts(app.state())).toHaveLength(2);
  }
});

// Budget, bills and income have state of their own. The longer wait leaves time for them to follow
// the removal of the login.
it('has the budget, bills and pay of a removed bank forgotten, too', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  expect(selectHasScheduledIncomeMain(app.state())).toBe(true);
  app.dispatch(deleteLogin.request({ id: app.state().accounts.banks[0]!.id }));
  await app.wait(500);
  expect(selectHasScheduledIncomeMain(app.state())).toBe(false);
  expect(selectHasBills(app.state())).toBe(false);
  expect(selectCurrentBudget(app.state())).toBeUndefined();
});

// The number is how many of the two accounts are left at the end. A refusal brings the removed one
// back with one toast, so 2 left go with 1 toast. A lost answer leaves it removed without a toast,
// so 1 goes with 0.
it.each([
  ['was refused', 'refuse', 2],
  ['was made, though the answer is lost', 'lost', 1],
] as const)('says what became of a removal that %s', async (_, behaviour, left) => {
  const app = await openApp({ signedInAs: 'saver' });
  app.backend.force('api/v1/accounts/1001-savings', behaviour);
  app.dispatch(deleteAccount.request({ id: '1001-savings' }));
  // In both cases the account goes at once, before anything is known of the answer.
  expect(selectAccounts(app.state())).toHaveLength(1);
  await app.wait(500);
  expect(selectAccounts(app.state())).toHaveLength(left);
  expect(app.state().toasts).toHaveLength(left - 1);
});

// Three changes in a row: one whose answer is lost, one that succeeds and one made offline. After
// each, the main account has to be the one that the backend holds.
it('names the account that holds at the backend, whatever was chosen here before', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(setUserSelectedMainAccountId({ accountId: '1001-savings' }));
  // The change is made at the backend although no answer arrives, so 'savings' has to stay the
  // main account.
  app.backend.force('api/v1/accounts/1001-savings', 'lost');
  app.dispatch(updateMainAccount.request({ id: '1001-savings' }));
  await app.wait(500);
  expect(selectMainAccount(app.state())?.id).toBe('1001-savings');

  app.dispatch(updateMainAccount.request({ id: '1001-checking' }));
  await app.wait(500);
  // The user's earlier choice of 'savings' would go before the stored id in selectMainAccount, so
  // it must not outlive this successful update.
  expect(selectMainAccount(app.state())?.id).toBe('1001-checking');

  // Going offline and online can make mounted components draw anew, hence `act`.
  act(app.device.goOffline);
  app.dispatch(setUserSelectedMainAccountId({ accountId: '1001-savings' }));
  app.dispatch(updateMainAccount.request({ id: '1001-savings' }));
  await app.wait(500);
  act(app.device.goOnline);
  await app.wait(4000);
  // The offline change never reached the backend, so the local choice of 'savings' has to give way
  // to 'checking' once the connection is back.
  expect(selectMainAccount(app.state())?.id).toBe('1001-checking');
});

// The answer takes 1000 ms and the user changes right after the request, so it arrives in the
// state of somebody else. The wait of 3000 is long enough for it to do harm if it were kept.
it('drops what comes for a user who has left', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.backend.force(logins, 'slow', { delayMs: 1000 });
  app.dispatch(getAccounts.request());
  app.dispatch({ type: USER_CHANGED });
  await app.wait(3000);
  expect(selectAccounts(app.state())).toEqual([]);
});

// The saver's logins include the first bank but not the second, so the fetch takes just 'ins_901'
// off the list.
it('counts a bank as connecting until its login comes', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(setConnectingBank({ id: 'ins_901', name: 'Cascade Credit Union' }));
  app.dispatch(setConnectingBank({ id: 'ins_5', name: 'Another' }));
  app.dispatch(getAccounts.request());
  await app.wait(100);
  expect(ids(selectConnectingBanks(app.state()))).toEqual(['ins_5']);
});

// First the choice is kept in the app alone, then it is sent and becomes the stored main account.
// The backend's own pick is kept apart in a third field and can differ from both.
it('takes the main account that the user chose before the one that the backend has', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  expect(selectMainAccount(app.state())?.id).toBe('1001-checking');
  app.dispatch(setUserSelectedMainAccountId({ accountId: '1001-savings' }));
  expect(selectMainAccount(app.state())?.id).toBe('1001-savings');
  app.dispatch(updateMainAccount.request({ id: '1001-savings' }));
  await app.wait(100);
  expect(app.state().accounts.mainAccountId).toBe('1001-savings');

  const onSuccessCallback = jest.fn();
  app.dispatch(identifyMainAccount.request({ onSuccessCallback }));
  await app.wait(100);
  expect(app.state().accounts.automaticallyIdentifiedMainAccountId).toBe('1001-checking');
  expect(onSuccessCallback).toHaveBeenCalledTimes(1);

  app.backend.force('api/v1/accounts', 'error');
  app.dispatch(identifyMainAccount.request({ onSuccessCallback }));
  await app.wait(100);
  expect(app.state().toasts.map(({ text }) => text)).toEqual(['Something went wrong, try again..']);
  // Still one call, the one of the earlier success: a failed request shows a toast, ends the
  // loading and leaves the callback alone.
  expect(onSuccessCallback).toHaveBeenCalledTimes(1);
  expect(app.state().accounts.isLoading).toBe(false);
});

// Banks without a time of failure stand before, between and after those with one, so that a sort
// which stumbles over a missing time would show. The later time belongs to index 3, hence the id
// '3'.
it('offers to repair the bank that was lost last, whatever the others lack', async () => {
  const app = await openApp({ signedInAs: 'juggler' });
  const [bank] = app.state().accounts.banks;
  const banks = [undefined, '2027-03-01T10:00:00Z', undefined, '2027-03-08T10:00:00Z', undefined].map(
    (lastFailAt, index) => ({
      ...bank!,
      id: `${index}`,
      displayStatus: AccountConnectionStatus.DISCONNECTED,
      lastFailAt,
    }),
  );
  // The selector needs nothing but a state, so the banks are put into a copy instead of being
  // dispatched.
  const state = { ...app.state(), accounts: { ...app.state().accounts, banks } };
  expect(selectMostRecentlyDisconnectedBank(state)?.id).toBe('3');
});

// The answers run from none at all, through one bank still importing, to all banks active. Only
// the last may end the check.
it('waits until no bank is importing', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const login = (status: string) => ({ attributes: { 'display-status': status } });
  const answers: object[] = [
    {},
    { data: [login('active'), login('importing')] },
    { data: [login('active')] },
  ];
  // Kept so that requests for anything but logins still get their usual answer.
  const answer = app.device.answer;
  app.device.answer = request =>
    request.url.includes(logins)
      ? Promise.resolve({ status: 200, headers: {}, url: request.url, body: JSON.stringify(answers.shift()) })
      : answer(request);
  const isDone = () => app.actions.some(({ type }) => type === checkForTransactions.success.type);

  app.dispatch(checkForTransactions.request());
  // The count of answers left tells how often the app has asked. At 5900 two of three are used and
  // the check goes on; by 6100 the third has been fetched and ends it.
  await app.wait(5900);
  expect([isDone(), answers.length]).toEqual([false, 1]);
  await app.wait(200);
  expect([isDone(), answers.length]).toEqual([true, 0]);
});

it('sorts by use, of equal accounts the later first', () => {
  // A and C share a count of 5. Sorted upwards the order is A, C, B, and reversed it is B, C, A.
  const accounts = [5, 9, 5].map((transactionCount, index) => ({ id: 'ABC'[index]!, transactionCount }));
  expect(ids(sortByTransactionCount(accounts))).toEqual(['B', 'C', 'A']);
});

it('offers the preferred account for the wallet first, then fresh ones, then those with more money', () => {
  const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
  const linkable = { isWalletLinkable: true };
  const [active, disabled] = getAccountsByLinkability(
    [
      account({ id: 'old', ...linkable, lastSuccessAt: hoursAgo(50), balance: 900 }),
      account({ id: 'poor', ...linkable, lastSuccessAt: hoursAgo(3), balance: 10 }),
      account({ id: 'savings', balance: 5000 }),
      account({ id: 'rich', ...linkable, lastSuccessAt: hoursAgo(20), balance: 20 }),
      account({ id: 'preferred', ...linkable, lastSuccessAt: hoursAgo(500), balance: -5 }),
    ],
    'preferred',
  );
  // 'preferred' leads in spite of the oldest success and a negative balance. 'rich' at 20 hours
  // and 'poor' at 3 are both 0 whole days old, so the balance of 20 beats 10. 'old' is two days
  // behind, and its 900 no longer counts. 'savings' can't be linked and lands in the second list.
  expect(ids(active)).toEqual(['preferred', 'rich', 'poor', 'old']);
  expect(ids(disabled)).toEqual(['savings']);
});

// Each row holds accounts, an extra sum and the expected total. In the last one the null balance
// and the NaN both count as 0, which leaves 1; added as it is, NaN would spoil the whole sum.
it.each([
  ['all accounts', [{ balance: 100 }, { balance: -30 }], undefined, 70],
  [
    'those that are not hidden',
    [
      { balance: 100, hidden: true },
      { balance: 20, hidden: false },
    ],
    undefined,
    20,
  ],
  ['what comes on top', [{ balance: 100 }], 5, 105],
  ['nothing that is unknown', [{ balance: null as never }, { balance: 1 }], Number.NaN, 1],
])('adds up %s', (_, accounts, extra, total) =>
  expect(calculateTotalBalance(accounts as Parameters<typeof calculateTotalBalance>[0], extra)).toBe(total),
);
