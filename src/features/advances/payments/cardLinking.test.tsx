/*
 * Links cards through the running app against a test backend. The tests open the drawer for a
 * signed-in user, type a card, press the button and wait, then look at the messages, the route and
 * the wallet that the backend keeps. Some force an endpoint to lose its answer, stay silent or be
 * slow, to see that a link is settled properly all the same. The waits are part of the setup: a
 * short one catches a link halfway, a long one lets it end.
 */
import { addCard, walletOf } from '@backend/advances/cards';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { MultivariateTests } from '@/config/experiments';
import { navigatorGoBack } from '@/navigation/navigationService';

/**
 * Its last four digits are what the wallet checks below look for.
 */
const NUMBER = '4242424242424242';
const ADVANCE = ['cash_advance'];
const BOTH = ['cash_advance', 'subscription'];

/**
 * Puts snackbars and toasts together, snackbars first, so that a test needn't know in which of the
 * two a message appears.
 */
const told = (app: TestApp) => [...app.state().snackbars, ...app.state().toasts].map(({ text }) => text);

/**
 * Options and params are spread last: a test can sign in somebody else, start on another screen or
 * replace the add_new intent.
 */
async function openDrawer(params: object, options: object = {}) {
  const app = await openApp({ signedInAs: 'spender', at: 'AccountsScreen', ...options });
  await app.open('CardLinkDrawer', { cardLinkingIntent: 'add_new', ...params });
  await app.wait(1000);
  return app;
}

/**
 * The expiry "0930" is September 2030, which the wallet shows as month 9 and year 2030.
 */
async function typeCard(app: TestApp, number = NUMBER, code = '123') {
  await app.type('Card number', number);
  await app.type('Expiry date', '0930');
  await app.type('Security code', code);
  await app.type('ZIP code', '78704');
}

it('links one card for both, and nobody but its provider learns the number', async () => {
  const app = await openDrawer({ cardLinkPurpose: BOTH, onSuccessGoToRoute: 'PaymentMethodsScreen' });
  await typeCard(app);
  await app.press('Add card');
  await app.wait(20_000);
  expect(told(app)).toEqual(['Card added']);
  await app.wait(3000);
  expect(app.route()?.name).toBe('PaymentMethodsScreen');

  const { cards, subscription, advance, account } = walletOf(app.backend, '1002');
  expect(cards).toMatchObject([{ last4: '4242', month: 9, year: 2030 }]);
  // Both purposes point at the same id, so one card was stored and not one for each.
  expect([subscription, advance]).toEqual([cards[0]!.id, cards[0]!.id]);
  expect(account).toBe(app.state().accounts.mainAccountId);

  // Gathers what was sent, what both storages hold, the calls to the device and the whole state.
  const traces = JSON.stringify([
    app.sent.map(({ url, headers, body }) => [url, headers, body]),
    [...app.device.storage],
    [...app.device.secureStorage],
    app.device.calls,
    app.state(),
  ]);
  // Finds eight digits of the number in a row, with or without a space in the middle. The last
  // four alone are allowed. The code is sought with its quotes, so that a 123 inside a longer
  // number doesn't count.
  expect(traces).not.toMatch(/4242[ ]?4242|"123"/);
});

it('recognises a renewed card by its expiry date when the answer is lost', async () => {
  const app = await openDrawer({ cardLinkPurpose: BOTH });
  // Gives the user a card with the same last four digits for each purpose before the new one is
  // typed.
  const body = { who: 'spender', for: 'subscription', last4: '4242' };
  await app.backend.handle({ method: 'post', path: '_backend/cards', query: {}, headers: {}, body });
  await app.backend.handle({
    method: 'post',
    path: '_backend/cards',
    query: {},
    headers: {},
    body: { ...body, for: 'advance' },
  });
  // Only the first call loses its answer.
  app.backend.force('api/v2/payment_methods/link_card', 'lost', { times: 1 });
  await typeCard(app);
  await app.press('Add card');
  await app.wait(20_000);
  expect(told(app)).toEqual(['Card added']);
  // The old card has month 8 and the typed one month 9. With the same last four digits, the expiry
  // is what tells them apart.
  expect(walletOf(app.backend, '1002').cards.map(({ month }) => month)).toEqual([8, 9]);
});

it('goes on after a restart, and until then the device knows nothing of the card', async () => {
  const app = await openDrawer({ cardLinkPurpose: BOTH });
  await typeCard(app);
  await app.press('Add card');
  await app.wait(5000);
  // Makes sure that the link was asked for before the app closes, or the restart would have
  // nothing to go on with.
  expect(app.requests()).toContain('post api/v2/payment_methods/link_card');
  app.close();
  app.backend.force('api/v1/accounts/main_account', 'slow', { delayMs: 9000 });
  // Exactly one stored entry may speak of unsettled payments, and it must hold neither the digits
  // nor the expiry.
  const stored = [...app.device.storage].filter(([, text]) => text.includes('unsettledPayments'));
  expect(stored).toHaveLength(1);
  expect(JSON.stringify(stored)).not.toMatch(/4242|expiry|2030/);

  await app.start({});
  await app.wait(20_000);
  // Takes the texts of all recorded actions, so a success that is told twice would fail here.
  expect(app.actions.flatMap(({ payload }) => payload?.text ?? [])).toEqual(['Card added']);
  expect(walletOf(app.backend, '1002').account).toBe(app.state().accounts.mainAccountId);
});

it('takes no other card for the one that was typed', async () => {
  const app = await openDrawer({ cardLinkPurpose: ADVANCE });
  // The link call gets no answer, so success could only be concluded from the wallet.
  app.backend.force('api/v2/payment_methods/link_card', 'silent');
  await typeCard(app);
  await app.press('Add card');
  await app.wait(5000);
  // Has the expiry of the typed card but other last digits, 4444 against 4242, and becomes the
  // card for advances. It must not pass for the typed one.
  addCard(app.backend, '1002', { last4: '4444', month: 9, year: 2030, brand: 'visa' });
  walletOf(app.backend, '1002').advance = walletOf(app.backend, '1002').cards[0]!.id;
  await app.wait(200_000);
  expect(told(app)).not.toContain('Card added');
});

// Number, code and expected message. The last row takes the number that links elsewhere, so there
// the code alone brings the refusal.
it.each([
  ['4000000000081002', '123', /doesn't match your registered address/],
  ['4000000000071003', '123', /don't accept cards from this bank/],
  ['4000000000061004', '123', /Your bank has blocked this card/],
  [NUMBER, '902', /doesn't match your registered address/],
])('says why the card %s with the code %s can’t be linked, and keeps it', async (number, code, text) => {
  const app = await openDrawer({ cardLinkPurpose: ADVANCE });
  await typeCard(app, number, code);
  await app.press('Add card');
  await app.wait(10_000);
  expect(told(app)).toEqual([expect.stringMatching(text)]);
  // The field still holds the number after the refusal, so the user can correct it instead of
  // starting over.
  expect(screen.getByLabelText('Card number').props.value).toContain(number.slice(-4));
  expect(walletOf(app.backend, '1002').cards).toEqual([]);
});

it('tells a wrong security code, and a card that is not the one to confirm', async () => {
  const app = await openDrawer({
    cardLinkPurpose: ['subscription'],
    cardLinkingIntent: 'confirm_existing',
    last4Digits: '4444',
  });
  await typeCard(app, NUMBER, '000');
  await app.press('Link card');
  expect(told(app)).toEqual(['This doesn’t look like the right card']);
  // The digits are compared on the device: 4242 is not 4444, and no setup intent is requested.
  expect(app.requests().filter(request => request.includes('setup_intent'))).toEqual([]);
  // Now the last four digits match, while the code 000 is still in its field, so the next refusal
  // is about the code.
  await app.type('Card number', '5555555550014444');
  await app.press('Link card');
  await app.wait(8000);
  expect(told(app)).toContain("Your card's security code is incorrect");
});

it('lets whoever’s address doesn’t fit mend it, or take another card, and then goes on', async () => {
  const app = await openDrawer(
    { cardLinkPurpose: ADVANCE, onSuccessGoToRoute: 'PaymentMethodsScreen' },
    {
      // Puts the user into the group of the experiment in which a mismatch opens a drawer of its
      // own. The void drops what Object.assign returns.
      given: ({ keep }: TestApp['backend']) =>
        void Object.assign(
          keep('experiments', () => ({})),
          {
            [MultivariateTests.TABAPAY_AVS_ERROR_SELF_RESOLVE_FLOW]: 'b_side',
          },
        ),
    },
  );
  await typeCard(app, '4000000000081002');
  await app.press('Add card');
  await app.wait(10_000);
  expect(app.route()?.name).toBe('AddressMismatchDrawer');
  // The drawer stands in for the message, so none is shown beside it.
  expect(told(app)).toEqual([]);

  await app.press('Change card');
  await app.wait(1000);
  // The first drawer is still mounted beneath the new one and each label is found twice. The last
  // match belongs to the drawer on top.
  const latest = (label: string) => screen.getAllByLabelText(label).at(-1)!;
  fireEvent.changeText(latest('Card number'), NUMBER);
  fireEvent.changeText(latest('Expiry date'), '0930');
  fireEvent.changeText(latest('Security code'), '123');
  fireEvent.changeText(latest('ZIP code'), '78704');
  await app.wait();
  // The two steps of the address variant: Next leaves the card, and Confirm links it with the
  // existing address, which is chosen from the start.
  await app.press('Next');
  await app.press('Confirm');
  await app.wait(20_000);
  expect(app.route()?.name).toBe('PaymentMethodsScreen');
});

it('goes on when the drawer is closed, and leads nobody away from where they are by then', async () => {
  const app = await openDrawer({ cardLinkPurpose: ADVANCE, onSuccessGoToRoute: 'PaymentMethodsScreen' });
  await typeCard(app);
  await app.press('Add card');
  // Short enough for the link to be still under way when the drawer goes.
  await app.wait(500);
  act(() => navigatorGoBack());
  await app.wait(20_000);
  expect(app.route()?.name).toBe('AccountsScreen');
  // The success is still told, but onSuccessGoToRoute is not followed, as the route above shows.
  expect(app.actions).toContainEqual(
    expect.objectContaining({ type: 'TOAST_SEND', payload: expect.objectContaining({ text: 'Card added' }) }),
  );
  expect(walletOf(app.backend, '1002').advance).toBeDefined();
});
