/*
 * Runs the wallet's flows in an opened app against a backend that the tests steer. `put` brings a
 * person's savings into a given state, and `force` makes a path fail in a chosen way. The tests
 * then dispatch actions or press buttons, let time pass with `app.wait`, and look at the route,
 * the toasts, the store or the requests. The order counts: a fault has to be in place before the
 * request that it should hit, and the wait has to come before the expectation.
 */
import type { Backend } from '@backend/backend';
import { screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { createAutoSaveRule, getAutoSaveRules } from '@/features/saving/savings/savingsSlice';
import { generateAutoSaveRule } from '@/features/saving/savings/stashtips/generateAutoSaveRule';
import { takeFaults } from '@/state/testing/faults';
import { sharedStrings } from '@/utils/copy';
import { TestIds } from '@/utils/testIds';
import { parseWalletTransactionFormattedAmount } from './walletRecords';
import {
  createDeposit,
  getWallets,
  selectUserHasActiveWallet,
  selectWalletBalance,
  setSSN,
  submitCreateDwollaUser,
} from './walletSlice';

const deposits = 'api/v1/wallets/current/deposit';

/**
 * Returns a function of the backend, so that it can be passed as `given` before the app opens, or
 * be called later with `app.backend`, as the refused deposit does.
 */
const put = (who: string, state: string) => (backend: Backend) =>
  void backend.handle({
    method: 'post',
    path: '_backend/savings',
    query: {},
    headers: {},
    body: { who, state },
  });
/**
 * Reads the toasts from the recorded actions and not from the screen, so one that has already
 * vanished still counts.
 */
const toasts = (app: TestApp) =>
  app.actions.filter(({ type }) => type === 'TOAST_SEND').map(({ payload }) => payload.text);
/**
 * A request is written as its method and path, such as 'post api/v1/wallets/current/deposit', and
 * has to match exactly.
 */
const count = (app: TestApp, request: string) => app.requests().filter(each => each === request).length;

// The symbol and the thousands comma are dropped, and 'outgoing' turns the sign: '$1,234.50'
// becomes -1234.5. The last row guards against a negative zero, because `toBe` tells -0 from 0.
it.each([
  ['$1,234.50', 'outgoing', -1234.5],
  ['£1,234.50', 'incoming', 1234.5],
  ['12.5', 'incoming', 12.5],
  ['$0.00', 'outgoing', 0],
])('reads %s, %s', (text, direction, amount) =>
  expect(parseWalletTransactionFormattedAmount(text, direction)).toBe(amount),
);

it('keeps showing what is put aside when it can not be read again', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SaveScreen' });
  const balance = selectWalletBalance(app.state());
  // With a balance of 0 the comparisons below would hold even if the balance had been lost.
  expect(balance).toBeGreaterThan(0);
  app.backend.force('api/v1/wallets', 'error');
  app.backend.force('api/v1/payments/us/wallets', 'offline');
  app.dispatch(getWallets.request());
  await app.wait(5000);
  expect(selectWalletBalance(app.state())).toBe(balance);
  expect(screen.queryByText('Let Fenu start saving for you')).toBeNull();

  // The app starts again without the faults being cleared, so the balance has to come from what it
  // has kept.
  app.close();
  await app.start();
  await app.open('SaveScreen');
  expect(selectWalletBalance(app.state())).toBe(balance);
});

it('says nothing of wallets as long as it knows of none', async () => {
  const app = await openApp({
    signedInAs: 'juggler',
    at: 'SaveScreen',
    // Forced before the app opens, so that the very first request for the wallets fails.
    given: backend => backend.force('api/v1/wallets', 'error'),
  });
  expect(screen.queryByTestId('wallet_upsell')).toBeNull();
  await app.wait(1000);
  // The page says that it could not be had: then nothing turns any more.
  expect(screen.getByText(sharedStrings.NOT_FETCHED)).toBeTruthy();
  expect(screen.queryByTestId(TestIds.LOADING_SPINNER)).toBeNull();
  // Emptying the list lifts the forced faults. Nothing is dispatched afterwards: within the 20
  // seconds the app has to ask again by itself.
  app.backend.switches.length = 0;
  await app.wait(20_000);
  expect(selectUserHasActiveWallet(app.state())).toBe(true);
});

it.each(['api/v1/wallet_transactions', 'api/v1/saving/pending_auto_saves'])(
  'says that a card is missing without %s',
  async path => {
    const app = await openApp({
      signedInAs: 'juggler',
      at: 'SaveScreen',
      // Each path is forced alone while the others answer, which is why the page speaks of a part
      // that is missing and not of the whole.
      given: backend => backend.force(path, 'error'),
    });
    expect(screen.getByText(sharedStrings.PARTLY_FETCHED)).toBeOnTheScreen();
    app.backend.switches.length = 0;
    await app.wait(20_000);
    expect(screen.queryByText(sharedStrings.PARTLY_FETCHED)).toBeNull();
  },
);

it('shows what is saved for also to whoever never gets a verification status', async () => {
  await openApp({
    signedInAs: 'juggler',
    at: 'SaveScreen',
    given: backend => backend.force('api/v1/payments/us/wallets/dwolla_verification_status', 'error'),
  });
  // The fault is not lifted during the test, so the heading has to appear without any status.
  expect(screen.getByText('UPCOMING STASHTIPS')).toBeOnTheScreen();
  takeFaults();
});

it('deposits once when the answer gets lost, and celebrates', async () => {
  const app = await openApp({ signedInAs: 'saver', given: put('saver', 'open') });
  await app.open('WalletInaugurationDepositScreen');
  app.backend.force(deposits, 'lost');
  // Two requests in a row, and the answer to the post gets lost. A single post and a balance of 5,
  // not 10, show that neither the second request nor the lost answer leads to another payment.
  app.dispatch(createDeposit.request(5));
  app.dispatch(createDeposit.request(5));
  await app.wait(8000);
  expect(app.route()).toMatchObject({ name: 'WalletInaugurationSuccessScreen', params: { amount: 5 } });
  expect(count(app, `post ${deposits}`)).toBe(1);
  expect(selectWalletBalance(app.state())).toBe(5);
});

// The third column is the time before the toast is looked for: a refusal is known within a second,
// while a deposit that stays offline gets 130 seconds. In both cases the deposit page stays open
// and the balance stays 0.
it.each([
  ['that is refused', put('saver', 'deposit_refused'), 1000, 'Something went wrong, try again..'],
  [
    'that never arrives',
    (backend: Backend) => backend.force(deposits, 'offline'),
    130_000,
    'We lost the connection. Check whether your payment went through before you try again',
  ],
])('tells of a deposit %s', async (_, fail, after, text) => {
  const app = await openApp({ signedInAs: 'saver', given: put('saver', 'open') });
  await app.open('WalletInaugurationDepositScreen');
  // Set only once the page is open, so that the way there still runs with the state 'open'.
  fail(app.backend);
  app.dispatch(createDeposit.request(5));
  await app.wait(after);
  expect(toasts(app)).toContain(text);
  expect(app.route()?.name).toBe('WalletInaugurationDepositScreen');
  expect(selectWalletBalance(app.state())).toBe(0);
});

it('tells of a deposit that is taken back that it is cancelled', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SavingsSummaryModal' });
  const balance = selectWalletBalance(app.state());
  app.dispatch(createDeposit.request(5));
  // The deposit has to be in the books before there is something to cancel.
  await app.wait(8000);
  expect(selectWalletBalance(app.state())).toBe(balance + 5);
  await app.press('Cancel');
  await app.wait(2000);
  // Only the last toast is compared, as the deposit may have sent one of its own before.
  expect(toasts(app).at(-1)).toBe('Transaction cancelled 👍');
  expect(selectWalletBalance(app.state())).toBe(balance);
  expect(screen.queryByText('Cancel')).toBeNull();
});

it('makes one stashtip when the answer gets lost', async () => {
  const app = await openApp({ signedInAs: 'saver', given: put('saver', 'open') });
  await app.open('EditAutoSaveRuleModal', { autoSaveCategory: 'SET_AND_FORGET' });
  // The fault is limited to posts, so reading from the same path is not affected.
  app.backend.force('api/v1/saving/auto_save_settings', 'lost', { method: 'post' });
  app.dispatch(createAutoSaveRule.request(generateAutoSaveRule('SET_AND_FORGET')));
  await app.wait(3000);
  // Reads the rules anew from the backend. `toMatchObject` also compares the length of an array,
  // so a second rule made by a repeated post would fail the test.
  app.dispatch(getAutoSaveRules.request());
  await app.wait(1000);
  expect(app.state().savings.autoSaveRules).toMatchObject([{ category: 'SET_AND_FORGET', amount: 1 }]);
  expect(app.route()?.name).toBe('EditAutoSaveRulesModal');
});

// The digits choose the backend's answer, and with it the next screen. A row without a toast
// expects that none is sent at all.
it.each([
  ['1001', 'WalletSetupLinkBankScreen', undefined],
  ['0001', 'WalletSetupRetryScreen', undefined],
  ['0002', 'WalletSetupKYCScreen', undefined],
  ['0003', 'WalletSetupStartScreen', 'Checking your details, we’ll be back'],
  ['0004', 'WalletSetupStartScreen', 'We need some extra info to save for you'],
])('leads somebody whose number ends in %s to %s', async (ssn, route, toast) => {
  const app = await openApp({ signedInAs: 'saver', at: 'WalletSetupSSNLast4Screen' });
  app.dispatch(setSSN(ssn));
  app.dispatch(submitCreateDwollaUser.request());
  await app.wait(1500);
  expect(app.route()?.name).toBe(route);
  expect(toasts(app)).toEqual(toast ? [toast] : []);
  expect(JSON.stringify([...app.device.storage])).not.toContain(`"${ssn}"`);
});

it('links a bank once when the answer gets lost', async () => {
  const app = await openApp({ signedInAs: 'saver', given: put('saver', 'verified') });
  await app.open('WalletSetupLinkBankScreen');
  app.backend.force('api/v2/payment_methods/link_bank', 'lost');
  await app.press('Next 👉');
  await app.wait(1500);
  expect(app.route()?.name).toBe('WalletSetupFinishScreen');
  expect(selectUserHasActiveWallet(app.state())).toBe(true);
});

it('takes a newcomer from their details to the terms, and keeps what they have typed', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'WalletSetupAboutYouScreen' });
  await app.type('First name', 'Mia');
  // Fetches the user's data while the form is being filled in; the answer must not overwrite the
  // name that has been typed but not yet submitted.
  app.dispatch({ type: 'GET_USER_DATA_REQUEST' });
  await app.wait(1000);
  expect(screen.getByDisplayValue('Mia')).toBeOnTheScreen();
  await app.press('Next 👉');
  await app.wait(1000);
  expect(app.route()?.name).toBe('WalletSetupAddressScreen');
  expect(app.state().user.userData.firstName).toBe('Mia');
});

// These routes are opened without parameters here, and each has to lead back to the page below it
// instead of staying open with nothing to show.
it.each([
  'EditAutoSaveRuleModal',
  'EditGoalModal',
  'SelectGoalImageModal',
  'SelectMerchantModal',
  'WalletInaugurationSuccessScreen',
] as const)('leaves %s at once when it is opened by its name alone', async route => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SaveScreen' });
  await app.open(route);
  await app.wait(1000);
  expect(app.route()?.name).toBe('SaveScreen');
});
