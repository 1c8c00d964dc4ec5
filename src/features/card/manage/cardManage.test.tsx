/*
 * Runs the whole app against a backend in the same process and follows card management through it:
 * passcodes, activation, replacement, payments and statements. Tests change the backend's side
 * with control or force, act through the screen or by opening routes, and then compare the open
 * page, the messages and the backend's own book. Waiting is explicit, so the length of each wait
 * is part of the test.
 */
import { bookOf } from '@backend/card/book';
import { people } from '@backend/people';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import {
  openCreditBuilderCardPasscodeChange,
  setCreditBuilderCardCancellationState,
} from '@/features/card/state/cardActions';
import { creditBuilderUrls as urls } from '@/features/card/state/cardApi';
import { findOpenRoute, navigatorGoBack } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { getEnvironmentVariables } from '@/state/shared/actions';

const { CreditBuilderCardActionWithPasscodeScreen: PASSCODE } = Routes;
const open = (at: RouteName, params?: object) => openApp({ signedInAs: 'builder', at, params });
/**
 * Speaks to the backend directly, past the app. The app learns nothing of the change until it asks
 * again, and some tests depend on that gap.
 */
const control = ({ backend }: TestApp, path: string, body: object) =>
  backend.handle({ method: 'post', path: `_backend/${path}`, query: {}, headers: {}, body });
/**
 * Reads the messages that are in the state at this moment, snackbars before toasts, so it has to
 * be called after the wait.
 */
const told = (app: TestApp) => [...app.state().snackbars, ...app.state().toasts].map(({ text }) => text);
const page = (app: TestApp) => app.route()?.name;
/**
 * The backend's record and not the app's idea of it. It is looked up anew on each call, so call it
 * again after each step.
 */
const book = ({ backend }: TestApp) => bookOf(backend, people(backend).find('builder')!.id)!;

/**
 * Types a passcode into the page on top and gives the app time to act on it. The longer waits
 * below are for codes that set off more than one step.
 */
async function enter(app: TestApp, code: string, wait = 1500) {
  const cells = await screen.findAllByLabelText(/^Digit 1 /);
  // Pages beneath may still be mounted with boxes of their own, so the last match is taken. The
  // whole code goes into the first box as a single change.
  fireEvent.changeText(cells.at(-1)!, code);
  await app.wait(wait);
}

/** Whether a second card soon after the first costs a fee. */
async function setFeeFlag(app: TestApp, isOn: boolean) {
  // The flag travels as the text "true" or "false", not as a boolean.
  const flag = { cbc_reissuance_flow_with_changeable_address_and_fee: String(isOn) };
  await control(app, 'configuration', { app_feature_flags: flag });
  // The backend has the new flag already; the app has to fetch its configuration before it goes by
  // it.
  app.dispatch(getEnvironmentVariables.request());
  await app.wait(3000);
}

it('shows the card’s number for the right code, and the way to another code after three wrong ones', async () => {
  // A page that needs the passcode is asked for, and the passcode page comes up in its place.
  const app = await open(Routes.CreditBuilderCardCardNumberScreen);
  expect(page(app)).toBe(PASSCODE);
  await enter(app, '9999');
  expect(screen.queryByRole('alert')).toHaveTextContent('That didn’t work. Try again');
  // The second wrong code still leaves the holder on the page; the third, 9997, leads to the
  // reset.
  await enter(app, '9998');
  expect(page(app)).toBe(PASSCODE);
  await enter(app, '9997');
  expect(page(app)).toBe(Routes.CreditBuilderCardPasscodeResetScreen);
  // None of the three wrong codes may have opened the window with the card's details.
  expect(app.device.calls.cardKit.displayCardDetails).toHaveLength(0);

  // Whoever remembers it all the same goes back to empty boxes.
  act(() => navigatorGoBack());
  // Having been sent to the reset doesn't lock anybody out: the right code still works after going
  // back.
  await enter(app, '1234');
  expect(app.device.calls.cardKit.displayCardDetails).toHaveLength(1);
  expect(page(app)).toBe(Routes.SpendScreen);
});

it('tells how the processor’s window has ended, also where the tab beneath it had never been opened', async () => {
  // Opened without a starting route, unlike in open, so that no tab has been visited before the
  // passcode page comes up.
  const app = await openApp({ signedInAs: 'builder' });
  await app.open(PASSCODE, { action: 'activate_card' });
  await enter(app, '1234');
  expect(page(app)).toBe(Routes.CreditBuilderCardActivateCardSuccessScreen);
  await app.press('Add cash 🎉');
  expect(page(app)).toBe(Routes.CreditBuilderCardAddMoneyOptionsScreen);
});

it('opens no window for whoever has left, and leaves the next page’s digits alone', async () => {
  const app = await open(PASSCODE, { action: 'card_details' });
  // The answer to the first code takes 4000 ms, long enough to leave the page before it arrives.
  // With times at 1, the code entered later is answered at the usual pace.
  app.backend.force(urls.authToken, 'slow', { delayMs: 4000, times: 1 });
  await enter(app, '1234', 500);
  act(() => navigatorGoBack());
  await app.wait(500);
  await app.open(PASSCODE, { action: 'set_pin' });
  // Together with the two waits of 500 before it, this goes well past the 4000 ms, so the late
  // answer has come while the second page is open.
  await app.wait(6000);
  expect(app.device.calls.cardKit.displayCardDetails).toHaveLength(0);
  // The abandoned request must not stay pending or count as the new page's answer, or the code
  // entered next would be mistaken for one already dealt with.
  expect(app.state().creditBuilderCard.requests.passcodeAuth).toBe('none');
  await enter(app, '1234');
  expect(page(app)).toBe(Routes.CreditBuilderCardSetPinSuccessScreen);
});

it('has room for another code where the last one was answered behind the user’s back', async () => {
  const app = await open(PASSCODE, { action: 'card_details' });
  app.backend.force(urls.authToken, 'slow', { delayMs: 4000, times: 1 });
  await enter(app, '1234', 500);
  // Goes forward and not back, so the passcode page stays mounted beneath while its answer arrives
  // unseen.
  await app.press('I think I forgot the code');
  await app.wait(6000);
  act(() => navigatorGoBack());
  await app.wait(500);
  // The old digits must be gone, as a box that is still full would leave no room for another code.
  expect(screen.getByTestId('wrap-0').props.value).toBe('');
  await enter(app, '1234');
  expect(page(app)).toBe(Routes.SpendScreen);
});

it('blocks a stolen card as stolen, and orders another one once', async () => {
  const app = await open(Routes.SpendScreen);
  // Without the fee the way is shorter: no page for confirming a payment comes before the
  // passcode.
  await setFeeFlag(app, false);
  await app.open(Routes.CreditBuilderCardReasonForReplacementCardScreen);
  // No reason is picked first, so the one the page starts with is used, and the book shows below
  // that it is stolen.
  await app.press('Onward 👉');
  await app.press('Got it 🎯');
  await enter(app, '1234', 3000);
  expect(page(app)).toBe(Routes.CreditBuilderCardBlocked);
  // The way back doesn't lead to a page that has done its work.
  expect(findOpenRoute(({ name }) => name === PASSCODE)).toBeUndefined();
  // The replacement is on order as soon as the passcode is accepted, before the holder presses
  // anything about a new card.
  expect(book(app)).toMatchObject({ state: 'stolen', order: { isReplacement: true } });
  // Noted before the last two presses. If those placed a second order, the card would get another
  // id and the comparison at the end would fail.
  const { externalId } = book(app);
  await app.press('Give me a new one 💳');
  await app.press('Birth my card 🎂');
  expect(page(app)).toBe(Routes.CreditBuilderCardOrderNewCardSuccess);
  expect(book(app).externalId).toBe(externalId);
});

// A card with 80 on it becomes active again, while one at -20 is blocked for its balance. Both are
// no longer frozen, so both must count as success.
it.each([
  [80, 'active'],
  [-20, 'negative_balance_blocked'],
])('knows that a card with $%d on it is unfrozen, though the answer got lost', async (balance, state) => {
  const app = await open(Routes.SpendScreen);
  await control(app, 'builder', { who: 'builder', state: 'frozen', balance });
  // The backend does thaw the card, as its book shows, but the app doesn't hear of it and has to
  // find out by itself.
  app.backend.force(urls.defrostCard, 'lost', { times: 1 });
  await app.open(Routes.CreditBuilderCardUnfreezeScreen);
  await enter(app, '1234');
  expect([book(app).state, page(app)]).toEqual([state, Routes.SpendScreen]);
  // Since the card is thawed, the lost answer must not show up as an error.
  expect(told(app)).toEqual([]);
});

it('orders nothing while the fee can’t be paid, says so, and charges it once when it can', async () => {
  const app = await open(Routes.SpendScreen);
  await control(app, 'builder', { who: 'builder', state: 'replaced' });
  // The payment card ending in 2001 can't pay the fee here; the one ending in 4242, set further
  // down, can.
  await control(app, 'cards', { who: 'builder', for: 'subscription', last4: '2001' });
  await setFeeFlag(app, true);
  await app.open(Routes.CreditBuilderCardBlockCard, { cardState: 'damaged' });
  await app.press('New card, please 💳');
  fireEvent.press((await screen.findAllByRole('checkbox'))[0]!);
  await app.press('Confirm and pay $5.00');
  await enter(app, '1234', 8000);
  // The order matters: the old card must still be active after a failed payment, or the holder
  // would be left with no card at all.
  expect([page(app), book(app).state]).toEqual([PASSCODE, 'active']);
  expect(told(app)).toContain('Something went wrong, try again..');

  await control(app, 'cards', { who: 'builder', for: 'subscription', last4: '4242' });
  // The same passcode page takes the second try, without going through the reason and the fee
  // again.
  await enter(app, '1234', 8000);
  // The old card is now blocked with the reason given when the flow was opened.
  expect([page(app), book(app).state]).toEqual([Routes.CreditBuilderCardOrderNewCardSuccess, 'damaged']);
});

it('orders no card for an account that is being closed, here or on another phone', async () => {
  const app = await open(Routes.SpendScreen);
  // Changed on the backend alone, as if the closing had been asked for on another phone, so it is
  // the backend that has to refuse.
  await control(app, 'builder', { who: 'builder', state: 'closing' });
  await setFeeFlag(app, true);
  // Opens the last step with all its params, past the pages that lead to it.
  await app.open(PASSCODE, { action: 'replace', cardState: 'damaged', shippingAddressId: 'home' });
  await enter(app, '1234', 8000);
  expect(page(app)).toBe(PASSCODE);
  expect(told(app)).toContain('Something went wrong. Please reach out to our customer service team');
  // There may be no order at all or one that is no replacement; both will do.
  expect(book(app).order?.isReplacement).toBeUndefined();

  // This phone knows of it only where it has asked for it.
  app.dispatch(setCreditBuilderCardCancellationState('started'));
  await app.open(Routes.SpendScreen);
  await app.open(Routes.CreditBuilderCardReasonForReplacementCardScreen);
  await app.wait(1000);
  expect(page(app)).toBe(Routes.SpendScreen);
  expect(told(app)).toContain('Your card can’t be replaced');
});

it('tells a lost connection from a wrong passcode', async () => {
  const app = await open(PASSCODE, { action: 'card_details' });
  // A wrong code is told on the page itself, so no snackbar or toast may appear.
  await enter(app, '9999');
  expect(told(app)).toEqual([]);
  // The code that follows is right, so the message can come from the lost connection alone.
  app.backend.force(urls.authToken, 'offline', { times: 1 });
  await enter(app, '1234', 500);
  expect(told(app)).toContain('Something went wrong, try again..');
});

it('tells nobody by a link alone that their card is blocked, or that money moves', async () => {
  const app = await open(Routes.AccountsScreen);
  for (const result of [
    Routes.CreditBuilderCardBlocked,
    Routes.CreditBuilderCardRecurringPaymentSuccessScreen,
    Routes.CreditBuilderCardAddMoneyIncentiveUnlockedSuccessScreen,
  ]) {
    // Each result is refused and the page stays the same, so the next turn of the loop starts from
    // the same place.
    await app.open(result);
    expect(page(app)).toBe(Routes.AccountsScreen);
  }
});

// Each of these is a later step that needs a reason first. Opened without params, they lead back
// to where it is asked.
it.each([
  Routes.CreditBuilderCardBlockCard,
  Routes.CreditBuilderCardConfirmAndPayScreen,
  Routes.CreditBuilderCardConfirmShippingAddress,
])('asks why there is to be a new card where a link opens %s', async route => {
  const app = await open(route);
  expect(page(app)).toBe(Routes.CreditBuilderCardReasonForReplacementCardScreen);
});

// A lost answer has to end like a normal one, since the new passcode was taken; a refusal alone
// ends in failure.
it.each([
  ['normal', Routes.CreditBuilderCardPasscodeChangeSuccessScreen],
  ['lost', Routes.CreditBuilderCardPasscodeChangeSuccessScreen],
  ['refuse', Routes.CreditBuilderCardPasscodeChangeFailureScreen],
] as const)('takes another passcode by an e-mailed link, with an answer that is %s', async (mood, end) => {
  const app = await open(Routes.CreditBuilderCardPasscodeResetScreen);
  await app.press('Send me the link');
  await app.wait(2000);
  expect(page(app)).toBe(Routes.CreditBuilderCardPasscodeResetSentScreen);
  // The latest mail in the backend's outbox holds the link. Its token is handed to the app by an
  // action, which stands for opening the link.
  const link = app.backend.outbox.at(-1)!.link!;
  app.dispatch(openCreditBuilderCardPasscodeChange({ token: new URL(link).searchParams.get('token')! }));
  await app.wait(1000);
  await enter(app, '2580');
  // The repeat 2581 doesn't match 2580 and is followed by the right one, so a slip must not force
  // the holder to choose anew.
  await app.press('I choose this code');
  await enter(app, '2581');
  await enter(app, '2580');
  // Set just before the last request, so the steps up to here run alike in all three cases.
  if (mood !== 'normal') app.backend.force(urls.passcodeChange, mood, { times: 1 });
  await app.press('This is 100% correct');
  await app.wait(25_000);
  expect(page(app)).toBe(end);
});

it('turns carefree payments off with a reason, and shows the setting as it is when a change fails', async () => {
  const app = await open(Routes.CreditBuilderCardAutopaymentsScreen);
  // A function, because the switch has to be read afresh after each change.
  const isOn = () => screen.getByRole('switch').props.value;
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  await app.wait(1000);
  await app.press('Other');
  fireEvent.changeText(screen.getByLabelText('Description'), 'I count beans');
  await app.press('Turn off carefree payments');
  await app.wait(2000);
  expect([page(app), isOn()]).toEqual([Routes.CreditBuilderCardAutopaymentsScreen, false]);
  // The last request to the settings, in case there were others before. Its reason must be the
  // typed words and not the label "Other".
  const sent = app.sent.findLast(({ url }) => url.endsWith(urls.settings))!;
  expect(JSON.parse(sent.body!).user_settings.automated_statement_payments.reason).toBe('I count beans');

  // The switch was off, so after the refused change it has to show off again and not the position
  // it was flicked to.
  app.backend.force(urls.settings, 'refuse', { times: 1 });
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  await app.wait(2000);
  expect(isOn()).toBe(false);
  expect(told(app)).toContain('Something went wrong, try again..');
});

it('finds out that a statement has been paid before it lets anybody pay it again', async () => {
  const app = await open(Routes.SpendScreen);
  // The book counts in cents: the $60.00 on the button appears there as -6000.
  await control(app, 'builder', { who: 'builder', state: 'statement_due' });
  app.dispatch(getEnvironmentVariables.request());
  await app.wait(3000);
  await app.open(Routes.CreditBuilderCardCurrentStatementScreen);
  await app.press('Make payment of $60.00');
  await app.wait(8000);
  // It comes from the deposit, as long as nobody chooses the debit card.
  expect(book(app).entries.at(-1)).toMatchObject({ kind: 'settled', deposit: -6000 });
  expect(page(app)).toBe(Routes.CreditBuilderCardStatementPaidScreen);
  // The statement's page must be gone from the stack too, or going back would offer the same
  // payment once more.
  expect(
    findOpenRoute(({ name }) => name === Routes.CreditBuilderCardCurrentStatementScreen),
  ).toBeUndefined();
});
