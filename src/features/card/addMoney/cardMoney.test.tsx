/*
 * Plays whole journeys through the app as one signed-in user: single top-ups, regular payments and
 * the cases in which they are refused. Each test presses and types by label, waits, then checks
 * the open route, the requests sent or the backend's own book. Where a test changes the backend
 * behind the app's back, the app generally has to be refreshed or restarted before it can show the
 * change.
 */
import { balanceOf, bookOf } from '@backend/card/book';
import { people } from '@backend/people';
import { screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { creditBuilderUrls as urls } from '@/features/card/state/cardApi';
import { findOpenRoute } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { formatDate } from '@/utils/dates';

const { CreditBuilderCardAddMoneyScreen: TOPUP, CreditBuilderCardRecurringPaymentSetupScreen: SETUP } =
  Routes;
const open = (at: RouteName, params?: object) => openApp({ signedInAs: 'builder', at, params });
/**
 * Calls the backend's handler directly instead of going through the app, to set up a state that
 * the user couldn't bring about on screen.
 */
const control = ({ backend }: TestApp, path: string, body: object) =>
  backend.handle({ method: 'post', path: `_backend/${path}`, query: {}, headers: {}, body });
const page = (app: TestApp) => app.route()?.name;
/**
 * Looked up again at each call, so that a check made after a payment doesn't rest on a book
 * fetched before it.
 */
const book = ({ backend }: TestApp) => bookOf(backend, people(backend).find('builder')!.id)!;
/**
 * Takes the latest matching post, as a test may send several. If there was none, this throws and
 * the test fails.
 */
const sentTo = (app: TestApp, url: string) => {
  const request = app.sent.findLast(each => each.method.toLowerCase() === 'post' && each.url.endsWith(url));
  return JSON.parse(request!.body!);
};

// By card, the fee of $0.80 leaves 4,920 cents. By bank there is no fee, but nothing has arrived
// by the time of the check. The request names the full 50 both times.
it.each([
  [{}, 'Add $49.20 to card', { amount: 50, source: 'card' }, 4920],
  [{ isBankTransfer: true }, 'Add $50.00 to card', { amount: 50, source: 'ach' }, 0],
])('names what arrives of an amount, and takes it once: %j', async (params, label, sent, arrived) => {
  const app = await open(TOPUP, params);
  await app.wait(1000);
  // Read before paying, since the check is on the difference and not on what the book held
  // already.
  const before = balanceOf(book(app), app.backend.now());
  await app.type('Amount', '50');
  await app.press(label);
  await app.wait(8000);
  expect(page(app)).toBe(Routes.CreditBuilderCardAddMoneySuccessScreen);
  // The page with the amount must have left the stack, or going back would offer the same payment
  // again.
  expect(findOpenRoute(({ name }) => name === TOPUP)).toBeUndefined();
  expect(sentTo(app, urls.topup).top_up).toEqual(sent);
  expect(balanceOf(book(app), app.backend.now()) - before).toBe(arrived);
});

// The debt of $20 and a fee of $0.50 make $20.50. That has to come out the same whether the
// suggested amount is kept or the bare debt is typed in.
it.each([undefined, '20'])('brings a card with a debt of $20 back to life, with %s typed', async typed => {
  const app = await open(Routes.SpendScreen);
  await control(app, 'builder', { who: 'builder', state: 'negative' });
  // The app fetched its details before the card changed, so it has to ask again before the page
  // opens.
  app.dispatch(getEnvironmentVariables.request());
  await app.wait(3000);
  await app.open(TOPUP);
  await app.wait(1000);
  expect(screen.getByLabelText('Amount').props.value).toBe('20.50');
  if (typed) await app.type('Amount', typed);
  await app.press('Add $20.50 ⚡');
  await app.wait(8000);
  expect(sentTo(app, urls.topup).top_up.amount).toBe(20.5);
  expect(book(app).state).toBe('active');
});

it('says why an amount can’t be added, before and after the try', async () => {
  const app = await open(TOPUP);
  await app.wait(1000);
  // So small an amount still gets the question that asks for one.
  await app.type('Amount', '0.3');
  expect(screen.getByText('How much are we adding?')).toBeTruthy();
  await app.type('Amount', '501');
  expect(screen.getByText(/try a smaller amount/)).toBeTruthy();
  // Changed while the page is open and with no refresh after it, so the app learns of the refusal
  // only by trying.
  await control(app, 'cards', { who: 'builder', for: 'subscription', last4: '2001' });
  await app.type('Amount', '10');
  // The fee on $10 is $0.40, which leaves $9.60.
  await app.press('Add $9.60 to card');
  await app.wait(8000);
  expect(page(app)).toBe(TOPUP);
  expect(screen.getByText(/accidently type your car reg/)).toBeTruthy();
  // A refused payment must leave the amount in place for another try.
  expect(screen.getByLabelText('Amount').props.value).toBe('10');
});

it.each(['lost', 'closed'])('takes no money for a card that is %s, from where a link leads', async state => {
  const app = await open(Routes.SpendScreen);
  await control(app, 'builder', { who: 'builder', state });
  app.dispatch(getEnvironmentVariables.request());
  await app.wait(3000);
  // Both pages can be reached by a link, so each has to send the user back by itself.
  for (const route of [Routes.CreditBuilderCardAddMoneyOptionsScreen, TOPUP]) {
    await app.open(route);
    await app.wait(1000);
    expect(page(app)).toBe(Routes.SpendScreen);
  }
  expect(app.state().toasts.map(({ text }) => text)).toContain('Your card can’t take any money right now');
});

// An existing payment must still be cancellable when the card can't take money.
it('takes a regular payment back for a card that is lost, and sets up none', async () => {
  const app = await open(Routes.SpendScreen);
  await control(app, 'builder', { who: 'builder', state: 'lost' });
  app.dispatch(getEnvironmentVariables.request());
  await app.wait(3000);
  await app.open(SETUP);
  await app.press('$150');
  expect(screen.getByText('Your card can’t take any money right now')).toBeTruthy();
  await app.press('Update my payment 🎯');
  await app.wait(2000);
  // Checked before the cancellation, so that it speaks only of the press on the update button.
  expect(app.requests()).not.toContain(`post ${urls.recurringPaymentSchedule}`);
  await app.press('Cancel recurring payment');
  await app.press('Yep, I’d like to cancel');
  await app.wait(3000);
  expect(page(app)).toBe(Routes.CreditBuilderCardRecurringPaymentCancelledScreen);
  expect(book(app).schedule).toBeUndefined();
});

it('claims no limit as long as it knows of none, and lets her ask again', async () => {
  const app = await open(Routes.SpendScreen);
  // Set before the restart, so that the app comes up without the card's details.
  app.backend.force(urls.details, 'offline');
  app.close();
  await app.start();
  await app.open(TOPUP);
  await app.wait(1000);
  // Details that haven't come must not be taken for a limit that is used up.
  expect(screen.queryByText(/hit the limit/)).toBeNull();
  // Emptying the list lifts the forced failure, which lets the next try succeed.
  app.backend.switches.length = 0;
  await app.press('That didn’t load. Tap to try again');
  await app.wait(1000);
  await app.type('Amount', '50');
  await app.press('Add $49.20 to card');
  await app.wait(8000);
  expect(page(app)).toBe(Routes.CreditBuilderCardAddMoneySuccessScreen);
});

it('asks for a bank first where none is linked, or the linked one is lost', async () => {
  const app = await open(Routes.CreditBuilderCardAddMoneyOptionsScreen);
  await app.press('Free bank transfer');
  expect(page(app)).toBe(TOPUP);
  await control(app, 'builder', { who: 'builder', bank: 'none' });
  // The first half ran with a bank linked. Starting again makes the app load the account without
  // one.
  app.close();
  await app.start();
  await app.open(Routes.CreditBuilderCardAddMoneyOptionsScreen);
  await app.press('Free bank transfer');
  expect(page(app)).toBe(Routes.WalletSetupLinkBankScreen);
});

it('keeps what is entered of a regular amount through refreshes and another source, and saves it', async () => {
  const app = await open(SETUP);
  expect(screen.getByText(formatDate(book(app).schedule?.nextOn ?? '', 'dddd, MMM D'))).toBeTruthy();
  await app.press('$150');
  // Fresh details arrive after $150 was picked and must not put the saved amount back in the
  // field.
  app.dispatch(getEnvironmentVariables.request());
  await app.wait(5000);
  await app.press('Switch payment method');
  await app.wait(1000);
  await app.press(/Visa ending/);
  await app.press("I've made my choice 👉");
  await app.wait(2000);
  // The choice of source comes back as a route parameter, while the amount typed earlier stays in
  // the field.
  expect(app.route()).toMatchObject({ name: SETUP, params: { topupSource: 'card' } });
  expect(screen.getByLabelText('Amount').props.value).toBe('150');

  // Refuses a single time: the first press shows the error and the second one saves.
  app.backend.force(urls.recurringPaymentSchedule, 'refuse', { times: 1 });
  await app.press('Update my payment 🎯');
  await app.wait(2000);
  expect(screen.getByText("This didn't work")).toBeTruthy();
  await app.press('Update my payment 🎯');
  await app.wait(2000);
  expect(page(app)).toBe(Routes.CreditBuilderCardRecurringPaymentSuccessScreen);
  // The book counts in cents, so $150 is 15,000.
  expect(book(app).schedule).toMatchObject({ cents: 15_000, source: 'card' });
  // Holds if the page has left the stack, and also if it is still there with its error cleared.
  expect(findOpenRoute(({ name }) => name === SETUP)?.params.error).toBeUndefined();

  await app.open(SETUP);
  await app.press('Cancel recurring payment');
  await app.press('Yep, I’d like to cancel');
  await app.wait(3000);
  expect(page(app)).toBe(Routes.CreditBuilderCardRecurringPaymentCancelledScreen);
  expect(book(app).schedule).toBeUndefined();
});
