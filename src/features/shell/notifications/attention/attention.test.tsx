import { lendTo } from '@backend/advances/states';
import { act, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { getActiveSubscriptionState } from '@/features/plus/subscription/subscriptionActions';
import { navigatorGoBack } from '@/navigation/navigationService';
import { setAbTest, updateEnvironmentVariables } from '@/state/shared/actions';

const lapsing = getActiveSubscriptionState.success({ state: 'pending_lapse' });
const failed = /Repayment failed/;
const unpaid = "Your Fenu Plus subscription payment didn't go through";

it('tells of the most urgent problem, and leads to the page that solves it', async () => {
  const app = await openApp({ signedInAs: 'juggler' });
  // A page over the tabs says the same.
  await app.open('ScreenTabNavigator');
  app.dispatch(lapsing);
  expect(screen.getByText(failed)).toBeOnTheScreen();
  expect(screen.queryByText(unpaid)).toBeNull();
  expect(app.events()).toContain('advance_repay_bar_seen');

  // The tabs stay where they are.
  expect(screen.getByRole('button', { name: failed })).toHaveStyle({ position: 'absolute', top: 0 });
  await app.press(failed);
  expect(app.state().webview.url).toContain('/profile/salary-advance?ref=app_advance.repayment.bar');
});

it.each([
  ['the page over the tabs', 'AdvanceRepaymentModal', 'Update card details'],
  ['the bar above them', 'ScreenTabNavigator', failed],
] as const)('asks for nothing that has been paid on the web page: %s', async (_, page, button) => {
  const app = await openApp({ signedInAs: 'juggler' });
  await app.open(page);
  await app.press(button);
  await app.wait(500);
  expect(app.route()?.name).toBe('WebViewModal');
  lendTo(app.backend, 'juggler', 'none');
  // By the phone's own back.
  act(() => navigatorGoBack());
  await app.wait(1000);
  expect(app.route()?.name).toBe('ChatScreen');
  expect(screen.queryByText(failed)).toBeNull();
});

it('goes when the advance was collected while the app was closed; opened by its name, it stays', async () => {
  const app = await openApp({ signedInAs: 'juggler' });
  app.close();
  lendTo(app.backend, 'juggler', 'none');
  await app.start();
  await app.wait(3000);
  expect(app.route()?.name).toBe('ChatScreen');
  await app.open('AdvanceRepaymentModal');
  await app.wait(2000);
  expect(app.route()?.name).toBe('AdvanceRepaymentModal');
});

it('can be told to wait', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(lapsing);
  await app.press('Ignore');
  expect(screen.queryByText(unpaid)).toBeNull();
});

it.each([
  ['abroad', updateEnvironmentVariables({ appFeatureFlags: {} })],
  ['in the test without it', setAbTest({ app_attention_sub_payment: true })],
])('spares those %s', async (_, action) => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(action);
  app.dispatch(lapsing);
  expect(screen.queryByText(unpaid)).toBeNull();
  expect(app.events()).not.toContain('lapsed_payment_bar_seen');
});
