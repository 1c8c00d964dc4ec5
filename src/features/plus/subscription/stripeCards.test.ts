/*
 * Dispatches the card actions to a running app and compares messages, page, loading flag and the
 * backend's wallet. A card must first be typed on the drawer's page, because the link requests
 * carry no card number. Messages are read from the recorded actions, so one that has already
 * vanished from the screen still counts.
 */
import { walletOf } from '@backend/advances/cards';
import { ErrorCodes } from '@/analytics/errorCodes';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import {
  changeDefaultStripeCard,
  confirmAndLinkRecurringStripeCard,
  linkRecurringStripeCard,
  linkStripeCard,
} from './subscriptionActions';

/**
 * The last four digits, 1001, are what the confirmed link below asks the backend about.
 */
const PREPAID = '4000000000091001';
const NO_PREPAID = 'Prepaid cards don’t work here. Try a debit card';
const addressPostalCode = '78704';
const onSuccessGoToRoute = 'PaymentMethodsScreen';

/**
 * Keeps the action's type in the text, since the plain link speaks by toast and the confirmed one
 * by snackbar.
 */
const told = (app: TestApp) =>
  app.actions
    .filter(({ type }) => type === 'TOAST_SEND' || type === 'SNACKBAR_SHOW')
    .map(({ type, payload }) => `${type} ${payload.text}`);

/** A page on which a card has been typed. */
async function withCard(number?: string) {
  const app = await openApp({ signedInAs: 'spender', at: 'AccountsScreen' });
  await app.open('CardLinkDrawer', { cardLinkPurpose: ['subscription'], cardLinkingIntent: 'add_new' });
  // Without a number the field stays empty, which is the case of no card at all.
  if (number) await app.type('Card number', number);
  // September 2030, the same expiry that `confirm` sends as 9 and 2030.
  await app.type('Expiry date', '0930');
  await app.type('Security code', '123');
  await app.type('ZIP code', addressPostalCode);
  return app;
}
const confirm = (last4Digits: string) =>
  confirmAndLinkRecurringStripeCard.request({
    ...{ last4Digits, expiryMonth: 9, expiryYear: 2030, addressPostalCode, onSuccessGoToRoute },
  });

// Only the confirmed link says something on success; the other two lead on without a word.
it.each([
  ['a single card', linkStripeCard.request({ addressPostalCode, onSuccessGoToRoute }), []],
  ['the recurring card', linkRecurringStripeCard.request({ addressPostalCode, onSuccessGoToRoute }), []],
  ['a card that may pay', confirm('4242'), ['SNACKBAR_SHOW Card confirmed']],
])('links %s, and leads on', async (_, request, messages) => {
  const app = await withCard('4242424242424242');
  app.dispatch(request);
  await app.wait(16_000);
  expect(told(app)).toEqual(messages);
  expect([app.route()?.name, app.state().subscription.isLoading]).toEqual([onSuccessGoToRoute, false]);
  const { cards, subscription } = walletOf(app.backend, '1002');
  // The wallet's `subscription` is the id of the card that pays, so this proves that the one
  // linked card is also the paying one.
  expect(cards).toMatchObject([{ last4: '4242', id: subscription }]);
});

// The prepaid card is refused in the same words both ways, once by the link itself and once by the
// desirability check before it.
it.each([
  ['a prepaid card', PREPAID, linkStripeCard.request({ addressPostalCode }), `TOAST_SEND ${NO_PREPAID}`],
  ['a card that may not pay', PREPAID, confirm('1001'), `SNACKBAR_SHOW ${NO_PREPAID}`],
  [
    'no card at all',
    undefined,
    linkStripeCard.request({ addressPostalCode }),
    'TOAST_SEND Something went wrong with that request. Please try again',
  ],
])('refuses %s with one message', async (_, number, request, message) => {
  const app = await withCard(number);
  app.dispatch(request);
  await app.wait(12_000);
  // A list of exactly one, so a second message about the same failure would be caught.
  expect(told(app)).toEqual([message]);
  expect([app.route()?.name, app.state().subscription.isLoading]).toEqual(['CardLinkDrawer', false]);
  expect(walletOf(app.backend, '1002').subscription).toBeUndefined();
});

it('lets another card pay, by way of the good news', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AccountsScreen' });
  const [card] = walletOf(app.backend, '1001').cards;
  app.dispatch(changeDefaultStripeCard.request({ id: card!.id, onSuccessGoToRoute }));
  await app.wait(8000);
  // The request does not skip the success screen, so the wanted page arrives as its param and is
  // not opened yet.
  expect(app.route()).toMatchObject({
    name: 'CreditBuilderCardOnboardingSubscriptionCardSuccessScreen',
    params: { onSuccessGoToRoute },
  });
  expect(app.state().subscription.stripeLinkedCard).toMatchObject({ last4Digits: '4242' });
});

it('reports a card that could not be linked, and nothing of the card', async () => {
  jest.replaceProperty(buildConfig, 'ENV', 'staging');
  const app = await withCard('4242424242424242');
  app.backend.force('api/v2/payment_methods/link_stripe_card', 'error');
  app.dispatch(linkStripeCard.request({ addressPostalCode }));
  await app.wait(12_000);
  // The error is turned into text, which lets it be compared together with its details.
  const reports = app.device.calls.crashReporter.notify.map(([error, details]) => [`${error}`, details]);
  // `toEqual` accepts no further key that has a value, so card data added to a report would fail
  // the test.
  expect(reports).toEqual([
    [
      'Error: API Error',
      {
        statusCode: ErrorCodes.API_ERROR,
        message: 'API Error',
        url: '/api/v2/payment_methods/link_stripe_card',
        kind: 'out_of_order',
      },
    ],
  ]);
});
