/*
 * Drives the card sign-up through the running app against a backend inside the test. A case
 * usually puts a person at a stage, may make one address of the backend misbehave, then opens
 * routes, presses buttons and lets time pass. It checks the route and the texts on the app's side,
 * and payments, orders and addresses on the backend's side, since a page alone can't show that
 * money was taken twice.
 */
import { paymentsOf } from '@backend/advances/cards';
import type { Backend } from '@backend/backend';
import { openBookOf } from '@backend/card/book';
import { people } from '@backend/people';
import { proofsOf } from '@backend/profile/proofs';
import type { Behaviour } from '@backend/switches';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { type PersonalDetails, updatePersonalDetailsKYC } from '@/features/card/state/cardActions';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { selectIsSubscribing } from '@/features/card/state/cardSelectors';
import { signUpUrls } from '@/features/card/state/signUpApi';
import { findOpenRoute, navigatorGoBack } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { setMultivariateTest } from '@/state/shared/actions';
import { sharedStrings } from '@/utils/copy';

const CHECKLIST = Routes.CreditBuilderCardOnboardingChecklistScreen;
const SUBSCRIBE = Routes.CreditBuilderCardOnboardingSubscribeScreen;
const DETAILS = Routes.CreditBuilderCardOnboardingPersonalDetailsSSNScreen;
const LEGALS = Routes.CreditBuilderCardOnboardingLegalsScreen;
const ORDERED = Routes.CreditBuilderCardOnboardingSetupCardSuccessScreenV2;
const UNKNOWN = 'We lost the connection. Check whether your payment went through before you try again';

/**
 * Calls the backend directly, past the app, and doesn't wait for an answer. The app isn't told of
 * the change.
 */
const tell = (backend: Backend, what: string, body: object) =>
  void backend.handle({ method: 'post', path: `_backend/${what}`, query: {}, headers: {}, body });
/** Somebody who has done all that comes before a step. */
const before = (stage: string, who = 'saver') =>
  openApp({ signedInAs: who, given: backend => tell(backend, 'builder', { who, stage }) });
/**
 * getAllByRole throws when there is no checkbox, so callers let the page load first.
 */
const tickAll = () => {
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
};
/**
 * Counts the payments the backend has booked for one purpose; 0 means that nothing was taken.
 */
const paid = ({ backend }: TestApp, what: string) =>
  paymentsOf(backend).filter(each => each.for === what).length;
const personId = ({ backend }: TestApp, who: string) => people(backend).find(who)!.id;
/**
 * Snackbars and toasts are read together, so a case needn't know which of them carries a message.
 */
const told = (app: TestApp) => [...app.state().snackbars, ...app.state().toasts].map(({ text }) => text);

/**
 * Takes either a route name or the exact text of a message as the end. It looks before it waits,
 * so it returns at once if the end is already there, then goes on in steps of 2000 ms, at most
 * 220,000 / 2000 = 110 of them by default. Running out of time gives false and doesn't throw, so
 * the caller has to check the result or what follows.
 */
async function waitFor(app: TestApp, end: string, longest = 220_000) {
  const isThere = () => app.route()?.name === end || told(app).includes(end);
  for (let waited = 0; waited < longest && !isThere(); waited += 2000) await app.wait(2000);
  return isThere();
}

it('leads somebody through all steps to an ordered card, for one payment', async () => {
  const app = await before('affordability_details');
  await app.open(CHECKLIST);
  await app.press('Type some numbers');
  await app.type('Average monthly income', '4,200');
  // She leaves with only the income typed. On her return she types only the debts, so the income
  // in the request below must have outlived the page.
  act(navigatorGoBack);
  await app.wait(1000);
  await app.press('Type some numbers');
  await app.type('Monthly debt repayments', '400');
  await app.press('Verify');
  // The last request to that address counts. The income was typed as '4,200' and has to go out as
  // '4200', without the comma.
  const { body } = app.sent.findLast(({ url }) => url.endsWith(signUpUrls.affordability))!;
  expect(JSON.parse(body!).affordability_detail).toMatchObject({ income: '4200', current_debt: '400' });
  await waitFor(app, CHECKLIST);
  await app.press('Add your details');
  await app.type('Cell number', '5035550199');
  await app.press("I'm good here");
  await app.wait(4000);
  expect(app.route()?.name).toBe(CHECKLIST);
  expect(app.state().user.userData.bestPhoneNumber).toContain('5035550199');

  // On another phone she proves who she is, and links a card.
  tell(app.backend, 'builder', { who: 'saver', stage: 'subscription' });
  // The stage was changed behind the app's back, so the list is left and opened anew before the
  // next step is sought in it.
  await app.open('SpendScreen');
  await app.open(CHECKLIST);
  await app.press('Your subscription');
  await app.wait(1000);
  tickAll();
  await app.press('Continue');
  await app.wait(20_000);
  expect(app.route()?.name).toBe(CHECKLIST);
  await app.press('Set a passcode');
  await app.wait(1000);
  // The code is entered twice, first to choose and then to confirm, and only the button differs.
  // All four digits go into the first field at once.
  for (const button of ['I choose this code', 'This is 100% correct']) {
    fireEvent.changeText(screen.getByLabelText('Digit 1 of 4'), '2580');
    await app.wait(500);
    await app.press(button);
    await app.wait(3000);
  }
  await app.press('Add cash and order your card');
  await app.wait(3000);
  await app.press(/Let's do this/);
  await app.press(/Onward/);
  await app.wait(3000);
  await app.press('Add cash');
  await app.wait(1000);
  tickAll();
  await app.press('Confirm and add $30');
  await app.wait(20_000);

  expect(app.route()?.name).toBe(ORDERED);
  // toMatchObject wants arrays of equal length, so a third payment would fail here. Amounts are in
  // cents: the $30 confirmed above is 3000.
  expect(paymentsOf(app.backend)).toMatchObject([
    { for: 'subscription', cents: 999 },
    { for: 'card_top_up', cents: 3000 },
  ]);
  // One entry and one order, which shows that the money reached the card's book as well as the
  // list of payments.
  expect(openBookOf(app.backend, personId(app, 'saver'))).toMatchObject({
    entries: [{ deposit: 3000 }],
    order: { address: { line1: '18 Juniper Street' } },
  });
});

/**
 * The amount travels as text in dollars, while the backend books cents: '30' here is 3000 in the
 * expectations below.
 */
const legals = { topupAmount: '30', topupFrequency: TopUpFrequency.ONE_OFF };
/**
 * Somebody who has no book yet counts as having no deposits, so a case can expect [] whether or
 * not one was opened.
 */
const orders = (app: TestApp, who = 'saver') =>
  openBookOf(app.backend, personId(app, who))?.entries.map(({ deposit }) => deposit) ?? [];

/**
 * Presses the same button twice with no time between, so a case that expects one order also proves
 * that the second press does nothing. It doesn't wait for the outcome; that is left to the caller.
 */
async function confirm(app: TestApp) {
  await app.open(LEGALS, legals);
  await app.wait(1000);
  tickAll();
  const button = screen.getByTestId('cta');
  fireEvent.press(button);
  fireEvent.press(button);
}

// Each row holds how the backend answers, the route or message that must follow, and the number of
// payments booked. With 'lost' the payment is booked and the app still has to reach the list; with
// 'silent' nothing is booked and the user is told to check.
it.each<[Behaviour | undefined, string, number]>([
  [undefined, CHECKLIST, 1],
  ['lost', CHECKLIST, 1],
  ['refuse', Routes.CreditBuilderCardOnboardingPaymentFailureScreen, 0],
  // It isn't sent again: nobody knows whether the backend would take it for the same.
  ['silent', UNKNOWN, 0],
  ['offline', UNKNOWN, 0],
])('takes the first payment once, pressed twice, with an answer that is %s', async (mood, end, times) => {
  const app = await before('subscription');
  await app.open(SUBSCRIBE);
  await app.wait(1000);
  tickAll();
  // Apart from 'offline', the mood holds for one request. If the app sent a 'silent' payment
  // again, the second would be answered normally and the count would be 1 where 0 is expected.
  if (mood) app.backend.force(signUpUrls.subscribe, mood, mood === 'offline' ? {} : { times: 1 });
  const button = screen.getByTestId('subscribe_screen_cta');
  fireEvent.press(button);
  fireEvent.press(button);
  expect(await waitFor(app, end)).toBe(true);
  expect(paid(app, 'subscription')).toBe(times);
  // The page on which it was paid is gone.
  if (times) expect(findOpenRoute(({ name }) => name === SUBSCRIBE)).toBeUndefined();
});

it('says that the price is missing, and takes nothing without one', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      tell(backend, 'builder', { who: 'saver', stage: 'subscription' });
      // Forced before the app starts, so that no price can have been loaded earlier.
      backend.force('api/v1/subscription_plans', 'empty');
    },
  });
  await app.open(SUBSCRIBE);
  await app.wait(3000);
  tickAll();
  fireEvent.press(screen.getByTestId('subscribe_screen_cta'));
  expect(screen.getByText(sharedStrings.NOT_FETCHED)).toBeTruthy();
  // The message is there at once, but a payment might come late, so time passes before the count.
  await app.wait(20_000);
  expect(paid(app, 'subscription')).toBe(0);
});

it('doesn’t take cards that didn’t load for none', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      tell(backend, 'builder', { who: 'saver', stage: 'subscription' });
      backend.force('api/v1/payment_methods', 'error');
    },
  });
  await app.open(Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen);
  await app.wait(3000);
  const isListed = () => Boolean(screen.queryByText(/4242/));
  // Checked as a pair, so a failure shows both halves: no card is listed, and the page says that
  // loading failed where it might have looked like an empty list.
  expect([isListed(), Boolean(screen.queryByText(sharedStrings.NOT_FETCHED))]).toEqual([false, true]);
  // Emptying the switches lifts the forced error, so pressing the notice can load the cards.
  app.backend.switches.length = 0;
  await app.press(sharedStrings.NOT_FETCHED);
  await app.wait(3000);
  expect([isListed(), Boolean(screen.queryByText(sharedStrings.NOT_FETCHED))]).toEqual([true, false]);
});

// The columns are who it is, the route they leave for, how long the test waits, and where they
// end. Without a route they stay on the page until the app gives up, which has to happen within
// 130 seconds.
it.each([
  ['leaves meanwhile', 'SpendScreen', 10_000, 'SpendScreen'],
  ['waits', undefined, 130_000, Routes.CreditBuilderCardOnboardingPaymentFailureScreen],
])('takes nothing while a bank is being imported, from whoever %s', async (_, way, wait, end) => {
  const app = await before('subscription');
  await app.open(SUBSCRIBE);
  await app.wait(1000);
  tickAll();
  const body = { data: [{ attributes: { 'display-status': 'importing' } }] };
  // For whoever leaves, only the first two answers say 'importing', so the import is over while
  // they are away and still nothing may be paid. For whoever waits, it goes on without end.
  app.backend.force('api/v1/logins', 'empty', { body, ...(way && { times: 2 }) });
  fireEvent.press(screen.getByTestId('subscribe_screen_cta'));
  // Gives the press a moment to take effect, so that leaving interrupts something already begun.
  await app.wait(100);
  if (way) await app.open(way as 'SpendScreen');
  await app.wait(wait);
  expect([app.route()?.name, paid(app, 'subscription')]).toEqual([end, 0]);
  // Neither leaving nor giving up may leave the state saying that a subscription is under way.
  expect(selectIsSubscribing(app.state())).toBe(false);
});

// The last column lists the deposits in cents, so [3000] stands for one order of $30 and [] for
// none.
it.each<[Behaviour | undefined, string, number[]]>([
  [undefined, ORDERED, [3000]],
  ['lost', ORDERED, [3000]],
  ['refuse', LEGALS, []],
  ['silent', UNKNOWN, []],
  ['offline', UNKNOWN, []],
])('orders one card, pressed twice, with an answer that is %s', async (mood, end, money) => {
  const app = await before('credit_builder_card');
  if (mood) app.backend.force(signUpUrls.createAccount, mood, mood === 'offline' ? {} : { times: 1 });
  await confirm(app);
  // A refusal ends on the page where the button was pressed, so waitFor would be content at once.
  // This wait gives the answer time to arrive first.
  await app.wait(5000);
  expect(await waitFor(app, end)).toBe(true);
  expect(orders(app)).toEqual(money);
  if (mood === 'refuse') expect(screen.getByText(/Yeah, something went wrong here/)).toBeTruthy();
  // After an order its page must be out of the stack, or going back would lead to a button for
  // what is already done.
  if (money.length) expect(findOpenRoute(({ name }) => name === LEGALS)).toBeUndefined();
});

it('leads from a new card back to the order, with what was chosen there', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      tell(backend, 'builder', { who: 'saver', stage: 'credit_builder_card' });
      // The flag has to be set before the app opens, so that it is in the first configuration the
      // app receives.
      tell(backend, 'configuration', { app_feature_flags: { cbc_link_tabapay_card: true } });
    },
  });
  // An amount other than the usual 30 shows that the choice survives the detour: '100' must come
  // out as 10,000 cents.
  await app.open(LEGALS, { ...legals, topupAmount: '100' });
  await app.wait(1000);
  tickAll();
  await app.press('Add subscription card');
  await app.wait(1000);
  await app.type('Card number', '4242424242424242');
  await app.type('Expiry date', '0930');
  await app.type('Security code', '123');
  await app.type('ZIP code', '78704');
  await app.press('Add Card');
  expect(await waitFor(app, LEGALS)).toBe(true);
  await app.wait(1000);
  // The boxes aren't ticked again, so the ticks from before the detour must still count.
  fireEvent.press(screen.getByTestId('cta'));
  await waitFor(app, ORDERED);
  expect(orders(app)).toEqual([10_000]);
  expect(app.sent.findLast(({ url }) => url.endsWith(signUpUrls.createAccount))?.body).toContain(
    '"enabled":true',
  );
});

it('sends the card to a new address, once that has been chosen', async () => {
  const app = await before('credit_builder_card');
  await app.open(Routes.CreditBuilderCardOnboardingCardHomeScreen);
  await app.wait(1000);
  await app.press('Add a new address');
  await app.press('Enter address manually');
  for (const [label, text] of [
    ['Address line 1', '7 Elm Street'],
    ['Address line 2 (optional)', 'Flat 3'],
    ['City', 'Salem'],
    ['State', 'OR'],
    ['Zip', '97301'],
  ] as const) {
    await app.type(label, text);
  }
  await app.press(/To the next screen/);
  await app.wait(3000);
  expect(app.route()?.name).toBe(Routes.CreditBuilderCardOnboardingCardHomeScreen);
  // Saving an address only brings her back to the list; it must be pressed to be the chosen one.
  fireEvent.press(screen.getByText(/7 Elm Street, Flat 3/));
  await app.press(/Onward/);
  await app.wait(3000);
  // The page is opened with amount and frequency alone, so the address has to come from what the
  // app remembers.
  await confirm(app);
  await waitFor(app, ORDERED);
  expect(openBookOf(app.backend, personId(app, 'saver'))?.order?.address).toMatchObject({
    line1: '7 Elm Street',
    line2: 'Flat 3',
  });
});

it('tells of a card that was ordered as the app died', async () => {
  const app = await before('credit_builder_card');
  await confirm(app);
  await app.wait(100);
  // The app is closed 100 ms after the press, before it could report the outcome. After the
  // restart the test opens no page, so the app must find the order and lead there by itself, and
  // without ordering again.
  app.close();
  await app.start();
  expect(await waitFor(app, ORDERED)).toBe(true);
  expect(orders(app)).toEqual([3000]);
});

// A person without a stage is taken as the backend has them: `stage && tell(...)` then does
// nothing.
it.each([
  ['spender', 'credit_builder_card', 'CreditBuilderCardInsufficientFundsErrorDrawer'],
  ['juggler', undefined, SUBSCRIBE],
])('tells %s once what stands between them and the card', async (who, stage, mend) => {
  const app = await openApp({
    signedInAs: who,
    given: backend => stage && tell(backend, 'builder', { who, stage }),
  });
  await confirm(app);
  expect(await waitFor(app, mend)).toBe(true);
  expect(orders(app, who)).toEqual([]);
  await app.open('SpendScreen');
  // The second visit must stay on the page. Being led away again would keep them from ever reading
  // it.
  await app.open(LEGALS, legals);
  await app.wait(1000);
  expect(app.route()?.name).toBe(LEGALS);
});

it('proposes the day of the pay, also when it learns of it on the page', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open('CreditBuilderCardOnboardingScheduleTopupScreen');
  await app.wait(1000);
  // No day is picked, so the date in the route can only be the proposed one. Its value depends on
  // the day of the run, so any string will do.
  await app.press('I’ve made my choice 👉');
  expect(app.route()).toMatchObject({ name: LEGALS, params: { scheduledTopupDate: expect.any(String) } });
});

it('gives way to the amount where there is none, or its day has passed', async () => {
  const app = await before('credit_builder_card');
  // The first set of parameters has no amount; the second has one, but a day that has passed. Both
  // must lead to the page for the amount.
  for (const params of [{}, { ...legals, scheduledTopupDate: '2020-01-31' }]) {
    await app.open(LEGALS, params);
    expect(app.route()?.name).toBe(Routes.CreditBuilderCardOnboardingTopupAmountScreen);
    await app.open('SpendScreen');
  }
});

it('leads from the card’s introduction to the steps before it, and back past it', async () => {
  const app = await before('affordability_details');
  await app.open('AccountsScreen');
  await app.open(Routes.CreditBuilderCardOnboardingSetupCardIntroScreen);
  await app.wait(2000);
  // The introduction gives way to the list. It mustn't stay underneath, or going back would open
  // it and lead forward again.
  expect(app.route()?.name).toBe(CHECKLIST);
  act(navigatorGoBack);
  await app.wait(2000);
  expect(app.route()?.name).toBe('AccountsScreen');
});

it.each([Routes.CreditBuilderCardOnboardingAffordabilityScreen, SUBSCRIBE, DETAILS])(
  'leads back from %s to where somebody came from, and not in circles',
  async step => {
    const app = await before('subscription');
    // The variant is set once the app runs and before a step is opened, so the step is entered
    // with it in force.
    app.dispatch(setMultivariateTest({ cbc_affordability_passcode_after_subscription: 'b_side' }));
    await app.open('AccountsScreen');
    await app.open(step);
    // A single step back has to be enough, whichever of the three pages was opened.
    act(navigatorGoBack);
    await app.wait(1000);
    expect(app.route()?.name).toBe('AccountsScreen');
  },
);

it('leads whoever came from a link to the list, and back past what is done', async () => {
  const app = await before('user_details');
  // Waits for the list and lets it settle, then goes back once. Arriving at the accounts shows
  // that the finished form no longer lies between the two.
  const goBack = async () => {
    expect(await waitFor(app, CHECKLIST)).toBe(true);
    await app.wait(2000);
    act(navigatorGoBack);
    await app.wait(2000);
    expect(app.route()?.name).toBe('AccountsScreen');
  };
  await app.open('AccountsScreen');
  await app.open(Routes.CreditBuilderCardOnboardingPersonalDetailsScreen);
  await app.wait(2000);
  await app.press("I'm good here");
  await goBack();

  // Moves her on while she is on the accounts page, so the same way back can be tried with the
  // passcode in the same app.
  tell(app.backend, 'builder', { who: 'saver', stage: 'passcode' });
  await app.open(Routes.CreditBuilderCardOnboardingPasscodeScreen);
  for (const button of ['I choose this code', 'This is 100% correct']) {
    fireEvent.changeText(screen.getByLabelText('Digit 1 of 4'), '2580');
    await app.wait(500);
    await app.press(button);
  }
  await goBack();
});

it('lets somebody whose passcode was refused choose another', async () => {
  const app = await before('passcode');
  app.backend.force(signUpUrls.passcode, 'refuse', { times: 1 });
  await app.open(Routes.CreditBuilderCardOnboardingPasscodeScreen);
  for (const button of ['I choose this code', 'This is 100% correct']) {
    fireEvent.changeText(screen.getByLabelText('Digit 1 of 4'), '2580');
    await app.wait(500);
    await app.press(button);
  }
  await app.wait(5000);
  expect(screen.getByText('Set a passcode')).toBeTruthy();
  // State and storage calls are searched as one text, so the code is found wherever it might be
  // nested. It may be in neither, even after a refusal.
  expect(JSON.stringify([app.state(), app.device.calls.storage])).not.toContain('2580');
});

// The first column is the number sent, or a word for a special case. Both words use the number
// from the first row, which passes by itself, so only the backend's condition makes the
// difference.
it.each([
  ['900450000', CHECKLIST],
  ['900459994', DETAILS],
  ['900459991', DETAILS],
  ['900459993', Routes.VerifyDocumentsIntroScreen],
  ['too often', Routes.VerificationFailureScreen],
  ['silent', DETAILS],
])(
  'checks who somebody is by their number (%s), and leads to %s, where back leads to the form',
  async (ssn, end) => {
    const app = await before('user_details');
    await app.open(CHECKLIST);
    await app.open(DETAILS);
    // Acts as if three numbers had been refused before, so even a good one leads to the failure
    // page.
    if (ssn === 'too often') proofsOf(app.backend, personId(app, 'saver')).refusedNumbers = 3;
    if (ssn === 'silent') app.backend.force(signUpUrls.userDetails, 'silent');
    const { firstName, lastName, email, phoneNumber } = app.state().user.userData;
    const address = { line1: '1 Main Street', line2: '', city: 'Portland', state: 'OR', zip: '97205' };
    // Dispatches what the form would send. The replacement turns a word into a number: 'too often'
    // has no digits, so all of it is matched and becomes '900450000', while a real number has
    // nothing to match and stays as it is.
    app.dispatch(
      updatePersonalDetailsKYC.request({
        ...{ firstName, lastName, email, phoneNumber, address },
        dateOfBirth: '1991-04-12',
        ssn: ssn.replace(/\D+/, '900450000').slice(0, 9),
      } as PersonalDetails),
    );
    await app.wait(100);
    expect(app.route()?.name).toBe(Routes.CreditBuilderCardOnboardingPersonalDetailsVerifyingModal);
    expect(await waitFor(app, end)).toBe(true);
    // Waits on after arriving, to see that nothing leads away from the page again.
    await app.wait(5000);
    expect(app.route()?.name).toBe(end);
    // Going back to the form is checked only from the pages for documents and for failure; the
    // other two ends are the form itself and the list it was opened from.
    if (end === CHECKLIST || end === DETAILS) return;
    act(navigatorGoBack);
    await app.wait(1000);
    expect(app.route()?.name).toBe(DETAILS);
  },
);

it('knows the user on the page with the number, also when a link has opened it in another sign-up', async () => {
  await openApp({ signedInAs: 'saver', at: DETAILS });
  // The name comes with data that loads after the page is drawn, so this waits for it; the date is
  // then read directly.
  expect(await screen.findByDisplayValue('Maya')).toBeOnTheScreen();
  expect(screen.getByText(/1991/)).toBeOnTheScreen();
});

const details = {
  first_name: 'Maya',
  last_name: 'Okafor',
  date_of_birth: '1991-04-12',
  email: 'maya@fenu.test',
};
/**
 * Has no second line, so a flow built on it says nothing about a flat.
 */
const address = { line1: '18 Juniper Street', city: 'Portland', postcode: '97205', us_state: 'OR' };
const withoutFlat = {
  name: 'user_details',
  inputs: { user_details: { ...details, phone_number: '5035550118', address } },
};
// Without a body the backend answers as usual and the form shows the flat. With one, the form
// can't know of it, and sending the address must not wipe it from the backend.
it.each([
  ['known', undefined],
  ['not known', { data: { id: 'x', type: 'registration-flow', attributes: { stages: [withoutFlat] } } }],
])('keeps the number of a flat that is %s when the address is sent as it is', async (_, body) => {
  const app = await openApp({
    signedInAs: 'saver',
    at: Routes.CreditBuilderCardOnboardingPersonalDetailsScreen,
    given: backend => body && backend.force('api/v1/registration_flows', 'empty', { body }),
  });
  await app.wait(1000);
  expect(screen.getByDisplayValue('18 Juniper Street')).toBeOnTheScreen();
  expect(screen.queryAllByDisplayValue('Apt 4')).toHaveLength(body ? 0 : 1);
  await app.press("I'm good here");
  await app.wait(4000);
  // Without this, an unchanged address would prove nothing, as it would look the same had the form
  // never been sent.
  expect(app.requests().some(request => request.endsWith('user_details'))).toBe(true);
  expect(people(app.backend).find('saver')!.address.line2).toBe('Apt 4');
});

it('takes typing where the user’s details are known', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    at: Routes.CreditBuilderCardOnboardingPersonalDetailsScreen,
  });
  await app.wait(1000);
  // Reads the field anew on each call, since the props of an element found earlier would be out of
  // date.
  const name = () => screen.getByLabelText('First name').props.value;
  expect(name()).toBe('Maya');
  // 'May' is the beginning of the known name, so a form that filled itself again from the profile
  // would show 'Maya' and fail.
  await app.type('First name', 'May');
  expect(name()).toBe('May');
});

it('shows the list of another sign-up as soon as the user turns out to be in it', async () => {
  const app = await openApp({ signedInAs: 'saver', at: CHECKLIST });
  // The list is already open when the variant arrives, so it has to follow the state and not only
  // what it found on opening.
  app.dispatch(setMultivariateTest({ cbc_merge_user_details_and_kyc: 'b_side' }));
  expect(await screen.findByText('Type some numbers')).toBeOnTheScreen();
});
