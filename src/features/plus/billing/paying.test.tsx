import { paymentsOf } from '@backend/advances/cards';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack } from '@/navigation/navigationService';
import { achCheckBoxTestId, privacyCheckBoxTestId } from './confirmation/ConsentPanel';
import { mainButtonTestId } from './confirmation/PlusOnboardingConfirmSubscriptionScreen';

const CONFIRMATION = 'PlusOnboardingConfirmSubscriptionScreen';
const CARD_STEP = 'PlusOnboardingAddRecurringSubCardScreen';
const stack = () => navigationRef.current!.getRootState()!.routes.map(({ name }) => name);
const tell = (app: TestApp, path: string, body: object) =>
  app.backend.handle({
    method: 'post',
    path: `_backend/${path}`,
    query: {},
    headers: {},
    body: body as never,
  });
const press = async (app: TestApp, testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await app.wait(100);
};
const button = () => screen.getByTestId(mainButtonTestId);

async function openConfirmation(last4: string, sides = {}) {
  const app = await openApp({ signedInAs: 'spender' });
  await tell(app, 'cards', { who: 'spender', for: 'subscription', last4 });
  await tell(app, 'experiments', sides);
  await app.open(CONFIRMATION);
  await app.wait(2000);
  return app;
}

async function subscribe(app: TestApp) {
  await press(app, privacyCheckBoxTestId);
  expect(button()).toBeDisabled();
  await press(app, achCheckBoxTestId);
  // Faster than the button can turn.
  for (let i = 0; i < 2; i++) fireEvent.press(button());
  await app.wait(8000);
}

it('takes one payment for two taps, leads on from it, and never back', async () => {
  const app = await openConfirmation('4242');
  expect(screen.getByText('Subscribe for $5.99')).toBeOnTheScreen();
  await subscribe(app);
  expect(app.route()?.name).toBe('PlusOnboardingSubscriptionSuccessScreen');
  await app.wait(10_000);
  expect(stack().slice(1)).toEqual(['PlusOnboardingSubscriptionWelcomeScreen']);
  expect(await screen.findByText(/Apr 10/)).toBeOnTheScreen();
  expect(paymentsOf(app.backend)).toMatchObject([{ cents: 599, card: '4242' }]);
});

it('takes nobody’s money before the price is known', async () => {
  const app = await openApp({
    signedInAs: 'spender',
    given: backend => backend.force('api/v1/subscription_plans', 'error'),
  });
  await app.open(CONFIRMATION);
  await press(app, privacyCheckBoxTestId);
  await press(app, achCheckBoxTestId);
  expect(button()).toBeDisabled();
  await app.backend.handle({ method: 'delete', path: '_backend/switches', query: {}, headers: {}, body: {} });
  await app.wait(20_000);
  expect(button()).toBeEnabled();
});

it('takes no price on trust that the phone has kept', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  await app.wait(1000);
  app.close();
  app.backend.force('api/v1/subscription_plans', 'error');
  await app.start();
  await app.open(CONFIRMATION);
  await press(app, privacyCheckBoxTestId);
  await press(app, achCheckBoxTestId);
  expect(screen.getByText('Subscribe for $5.99')).toBeOnTheScreen();
  expect(button()).toBeDisabled();
});

const test = 'payment_methods_subscription_failure_insufficient_funds';
it.each([
  ['retry', 'Retry this card 🔄', [CONFIRMATION]],
  ['take another card', 'Try a different card 💳', [CARD_STEP]],
])('lets somebody whose payment was refused %s', async (_, label, expected) => {
  const app = await openConfirmation('2001', { [test]: 'b_side' });
  await subscribe(app);
  await app.wait(12_000);
  expect(stack().slice(1)).toEqual([CONFIRMATION, 'PlusOnboardingSubscriptionFailureScreen']);
  await app.press(label);
  await app.wait(1000);
  expect(stack().slice(1)).toEqual(expected);
  expect(paymentsOf(app.backend)).toEqual([]);
});

it('shows how the payment went to whoever has left, and offers no second one', async () => {
  const app = await openConfirmation('4242');
  await press(app, privacyCheckBoxTestId);
  await press(app, achCheckBoxTestId);
  await press(app, mainButtonTestId);
  navigatorGoBack();
  // Looking for it, they open the page once more.
  await app.open(CONFIRMATION);
  await app.wait(18_000);
  expect(stack().slice(1)).toEqual(['PlusOnboardingSubscriptionWelcomeScreen']);
  expect(paymentsOf(app.backend)).toHaveLength(1);
});

it('finds the card step without the page on which the user agreed to pay', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'PlusOnboardingSubscriptionFailureScreen' });
  await app.wait(8000);
  await app.press('Try again');
  await app.wait(1000);
  expect(stack()).toEqual(['ScreenTabNavigator', CARD_STEP]);
});
