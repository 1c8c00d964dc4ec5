/*
 * Takes the main account page through its modes in the running app: the button's states, the
 * manual choice with its drawer, and the search by the backend. Banks are put into a connecting or
 * disconnected state by dispatching to the store, while refusals and slow answers are forced on
 * the backend. Requests, actions and the route in front then show what happened.
 */
import type { Backend } from '@backend/backend';
import { experimentSides } from '@backend/shell/environment';
import { screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import {
  getAccounts,
  setConnectingBank,
  setUserSelectedMainAccountId,
} from '@/features/money/accounts/accountsSlice';
import { AccountConnectionStatus } from '@/features/money/accounts/bankRecords';
import { navigationRef } from '@/navigation/navigationRefs';

const PAGE = 'PlusOnboardingSelectMainAccountScreen';
const bank = { id: 'ins_777', name: 'Nearly Bank' };
const identify = 'post api/v1/accounts/identify_main_account';
/**
 * Passed as `given`, so that the app opens with this side of the experiment.
 */
const automatically = (backend: Backend) => {
  experimentSides(backend).AUTO_DEFINE_MAIN_ACCOUNT = 'b_side';
};
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/**
 * Takes the last button with the label. A missing label throws, so each call also proves that the
 * button is there, and a button without a disabled state counts as usable.
 */
const isUsable = (label: string) =>
  screen.getAllByRole('button', { name: label }).at(-1)!.props.accessibilityState?.disabled !== true;

/**
 * Puts the accounts back as they were, with every bank marked disconnected, the way a fresh answer
 * would bring them.
 */
function loseBanks(app: TestApp) {
  const { banks, ...summary } = app.state().accounts;
  const displayStatus = AccountConnectionStatus.DISCONNECTED;
  app.dispatch(getAccounts.success({ ...summary, banks: banks.map(each => ({ ...each, displayStatus })) }));
}

it('offers what can be done with the accounts that there are', async () => {
  const app = await openApp({ signedInAs: 'newcomer', at: PAGE });
  expect(isUsable('Connect a bank')).toBe(true);
  app.dispatch(setConnectingBank(bank));
  expect(isUsable('Link this account')).toBe(false);

  const other = await openApp({ signedInAs: 'spender', at: PAGE });
  expect(isUsable('Link this account')).toBe(true);
  loseBanks(other);
  // The label stays because the accounts are still linkable, but the selected one no longer counts
  // as such.
  expect(isUsable('Link this account')).toBe(false);
  // Leaves the page first, so that it is then opened with its parameter.
  await other.open('SplashScreen');
  await other.open(PAGE, { isLinkNewAccountPurpose: true });
  expect(isUsable('Connect another bank')).toBe(true);
});

it('makes the account the main one, and holds nobody up where the backend refuses', async () => {
  const app = await openApp({ signedInAs: 'spender', at: PAGE });
  app.backend.force('api/v1/accounts/1002-checking', 'error');
  await app.press('Link this account');
  await app.wait(1000);
  await app.press('All (or most) of your income goes here');
  await app.press('Next 👉');
  // One tick of two is not enough, so the first press on the button must leave the drawer open.
  expect(app.route()?.name).toBe('PlusOnboardingSelectMainAccountConfirmationDrawer');
  await app.press('The account is in your name');
  await app.press('Next 👉');
  expect(app.actions.map(({ type }) => type)).toContain(setUserSelectedMainAccountId.type);
  await app.wait(1000);
  // The drawer is gone from the stack although the update was refused.
  expect(stack()).toEqual(['ScreenTabNavigator', PAGE, 'CheckingEligibilityScreen']);
});

it('has the account found by the backend, but asks first whether to wait for a bank', async () => {
  const app = await openApp({ signedInAs: 'spender', given: automatically });
  await app.open(PAGE);
  app.dispatch(setConnectingBank(bank));
  await app.press('Check my eligibility');
  await app.press('I’ll wait');
  expect(app.requests()).not.toContain(identify);
  await app.press('Check my eligibility');
  // A pattern, because the label in the copy ends with a space.
  await app.press(/^Check my eligibility anyway/);
  await app.wait(1000);
  expect(app.requests()).toContain(identify);
  expect(app.route()).toMatchObject({
    name: 'CheckingEligibilityScreen',
    params: { userIsComingFromPlusOnboarding: true },
  });
});

it('moves nobody who has left the page before the account was found', async () => {
  const app = await openApp({ signedInAs: 'spender', given: automatically });
  await app.open(PAGE);
  // The answer comes after two seconds, well inside the four waited below, so the late result has
  // its chance to move the user.
  app.backend.force('api/v1/accounts/identify_main_account', 'slow', { delayMs: 2000 });
  await app.press('Check my eligibility');
  await app.open('AccountsScreen');
  await app.wait(4000);
  expect(app.route()?.name).toBe('AccountsScreen');
});
