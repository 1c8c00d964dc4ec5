/*
 * Takes a prepaid card through linking in the running app until the warning screen stands in the
 * way, and checks how each answer goes on. A helper brings the app that far and hands back the app
 * together with a spy for the second callback. The table test then answers by one button or the
 * other, after trying to get away by going back. The last test opens the same screen with no
 * linking under way, where a button just has to close it.
 */
import { walletOf } from '@backend/advances/cards';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { MultivariateTests } from '@/config/experiments';
import { navigatorGoBack, navigatorNavigate } from '@/navigation/navigationService';
import { linkCard } from './paymentActions';

const WARNING = 'PaymentMethodsSubscriptionCardTypeWarningScreen';

/** A prepaid card is typed into the drawer, and linked by a page that shows the warning. */
async function linkPrepaidCard() {
  const app = await openApp({
    signedInAs: 'spender',
    at: 'AccountsScreen',
    // Object.assign writes into the very object that keep returns, so the variant lands in the
    // backend's own data; void drops the result.
    given: ({ keep }) =>
      void Object.assign(
        keep('experiments', () => ({})),
        { [MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_PREPAID_CARD_WARNING]: 'c_side' },
      ),
  });
  await app.open('CardLinkDrawer', { cardLinkPurpose: ['subscription'], cardLinkingIntent: 'add_new' });
  const fields = { 'Card number': '4000000000091001', 'Expiry date': '0930' };
  for (const [label, text] of Object.entries(fields)) await app.type(label, text);
  await app.type('Security code', '123');
  await app.type('ZIP code', '78704');
  const openOther = jest.fn();
  // Dispatched by hand so that the test can bring its own callbacks: the first really navigates to
  // the warning, the second is a spy that goes nowhere.
  app.dispatch(
    linkCard.request({
      cardLinkPurpose: ['subscription'],
      cardData: { complete: true, number: '4000000000091001', postalCode: '78704' },
      presentCardTypeWarning: {
        onWarningCallback: { interstitial: () => navigatorNavigate(WARNING) },
        onWarningResolutionButtonPress: { interstitial: openOther },
      },
      onSuccessGoToRoute: 'PaymentMethodsScreen',
    }),
  );
  await app.wait(15_000);
  expect(app.route()?.name).toBe(WARNING);
  return { app, openOther };
}

it.each([
  ['Continue with my prepaid card', 0, 'PaymentMethodsScreen'],
  ['Switch to a debit card', 1, WARNING],
])('waits for “%s”, and goes on from there', async (label, others, route) => {
  // Continuing leaves the spy at 0 calls and ends on the route given as onSuccessGoToRoute.
  // Switching calls it once, and as the spy does not navigate, the warning is still the current
  // route.
  const { app, openOther } = await linkPrepaidCard();
  // Back is no answer.
  act(() => navigatorGoBack());
  await app.wait(500);
  expect(app.route()?.name).toBe(WARNING);
  fireEvent.press(screen.getByText(label));
  await app.wait(4000);
  expect(openOther).toHaveBeenCalledTimes(others);
  expect(app.route()?.name).toBe(route);
  // Either answer has to clear both flags, or the linking would still count as under way.
  expect(app.state().paymentMethods).toMatchObject({ isLinkingCard: false, awaitsWarningAnswer: false });
  expect(walletOf(app.backend, '1002').subscription).toBeDefined();
});

it('closes by its buttons where nobody waits for an answer', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AccountsScreen' });
  await app.open(WARNING);
  await app.wait(10_000);
  await app.press("I don't have a debit card");
  await app.wait(500);
  expect(app.route()?.name).toBe('AccountsScreen');
});
