/*
 * Runs the app against a backend that can be told to lose, refuse or never give an answer, and
 * checks that app and backend still agree on money, card and schedule. Each test opens the app as
 * the same user, dispatches actions, lets time pass with app.wait, and then reads the state, the
 * route, the messages or the backend's own payments. A mood has to be forced before the action it
 * should hit. A restart is app.close followed by app.start on the same app, so the backend's
 * records and what the device stored carry over.
 */
import { paymentsOf } from '@backend/advances/cards';
import { openBookOf } from '@backend/card/book';
import type { Behaviour } from '@backend/switches';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { type RouteName, Routes } from '@/navigation/routes';
import { logOut } from '@/state/shared/actions';
import * as actions from './cardActions';
import { creditBuilderUrls as urls } from './cardApi';
import { CreditBuilderCardTopupSource } from './cardEnums';
import {
  selectHasBuilderCardSubscriptionWithNoCard,
  selectHasCreditBuilderCard,
  selectHasNoBuilderCardNoSubscription,
  selectIsToppingUp,
} from './cardSelectors';

/**
 * A message, whereas SUCCESS and FAILURE are names of routes. The first test takes either kind as
 * its end.
 */
const UNKNOWN = 'We lost the connection. Check whether your payment went through before you try again';
const SUCCESS = Routes.CreditBuilderCardAddMoneySuccessScreen;
const FAILURE = Routes.CreditBuilderCardAddMoneyScreen;

const open = (at: RouteName = Routes.AccountsScreen) => openApp({ signedInAs: 'builder', at });
const told = (app: TestApp) => [...app.state().snackbars, ...app.state().toasts].map(({ text }) => text);
/**
 * Counts what the backend has recorded and not what the app believes, so a payment made twice
 * shows even when the app reports one.
 */
const added = ({ backend }: TestApp) => paymentsOf(backend).filter(each => each.for === 'card_top_up').length;
/**
 * Goes to the backend directly, past the app. The app learns of the change only when it next asks,
 * which is why the tests request the card's details afterwards.
 */
const control = ({ backend }: TestApp, path: string, body: object) =>
  backend.handle({ method: 'post', path: `_backend/${path}`, query: {}, headers: {}, body });
const card = (app: TestApp) => app.state().creditBuilderCard;
const topup = actions.topupCreditBuilderCard.request({
  amount: 40,
  source: CreditBuilderCardTopupSource.CARD,
  successRoute: SUCCESS,
});

/**
 * Looks before each wait of 5000 and once more after the last, at most 44 waits with the default.
 * It returns false when time runs out, so the caller has to check the result.
 */
async function waitFor(app: TestApp, isThere: () => boolean, longest = 220_000) {
  for (let waited = 0; waited < longest && !isThere(); waited += 5000) await app.wait(5000);
  return isThere();
}

// With 'lost' the payment is recorded though its answer never arrives, so the app has to end at
// success with a count of 1. With 'silent' nothing is recorded and the app can't know, so it tells
// the user to check.
it.each<[Behaviour | undefined, string, string, number]>([
  [undefined, urls.topup, SUCCESS, 1],
  ['lost', urls.topup, SUCCESS, 1],
  ['offline', 'api/v1/async_submission_logs', SUCCESS, 1],
  ['refuse', urls.topup, FAILURE, 0],
  ['silent', urls.topup, UNKNOWN, 0],
])('adds money once, pressed twice, with an answer that is %s (%s): %s', async (mood, path, end, times) => {
  const app = await open();
  app.dispatch(actions.getCreditBuilderCardTopupSources.request());
  await app.wait(1000);
  if (mood) app.backend.force(path, mood, { times: mood === 'offline' ? 4 : 1 });
  app.dispatch(topup);
  // Sent before any time has passed, while the first is still under way. The count below would be
  // 2 if it started a payment of its own.
  app.dispatch(topup);
  expect(selectIsToppingUp(app.state())).toBe(true);
  expect(await waitFor(app, () => app.route()?.name === end || told(app).includes(end))).toBe(true);
  expect([added(app), selectIsToppingUp(app.state())]).toEqual([times, false]);
});

it('takes money that was added before for no proof of money that is lost on its way', async () => {
  const app = await open();
  app.dispatch(actions.getCreditBuilderCardTopupSources.request());
  await app.wait(1000);
  app.dispatch(topup);
  await app.wait(8000);
  expect(added(app)).toBe(1);
  app.backend.force(urls.topup, 'offline', { times: 1 });
  // Same amount and source as the first top-up, so the backend already holds a payment that looks
  // just like it. The app must still be at work after 12 000, with the count at 1: taking the old
  // payment for the new one would end it too early.
  app.dispatch(topup);
  await app.wait(12_000);
  expect([added(app), selectIsToppingUp(app.state())]).toEqual([1, true]);
});

it('adds money once when the app dies on the way, and says so after the restart', async () => {
  const app = await open();
  const before = card(app).balance!;
  app.dispatch(actions.getCreditBuilderCardTopupSources.request());
  await app.wait(1000);
  app.dispatch(topup);
  // Long enough for the top-up to set out, and short enough that the app closes before it is done.
  await app.wait(100);
  app.close();
  await app.start();
  await app.wait(500);
  // The user presses again after the restart. The top-up from before has to be taken up again and
  // not joined by a second one.
  app.dispatch(topup);
  await app.wait(20_000);
  expect(added(app)).toBe(1);
  // One top-up raises the balance by 39.3 in all, and a second would raise it further. The
  // comparison is a close one because sums of fractions are not exact.
  expect(card(app).balance).toBeCloseTo(before + 40 - 0.7, 5);
});

it.each([
  ['has succeeded', CreditBuilderCardTopupSource.CARD, SUCCESS, { amount: 40 }],
  ['has failed', CreditBuilderCardTopupSource.ACH, FAILURE, { error: true, isBankTransfer: true }],
])(
  'tells after a restart that a top-up %s, as if the app had stayed open',
  async (_, source, end, params) => {
    const app = await open();
    // Set before the dispatch and only in the failing case, so the other row runs with the backend
    // as it is.
    if (end === FAILURE) openBookOf(app.backend, '1006')!.topUpRefusal = 'limit_reached';
    // Copies the shared action with another source, since the other tests use the same object.
    app.dispatch({ ...topup, payload: { ...topup.payload, source } });
    await app.wait(500);
    app.close();
    await app.start();
    await app.wait(10_000);
    expect(app.route()).toMatchObject({ name: end, params });
  },
);

it.each<[Behaviour, boolean]>([
  ['lost', true],
  ['offline', false],
])(
  'takes a card for replaced only once another is on its way, with an answer that is %s',
  async (mood, isReplaced) => {
    const app = await open();
    // Makes the card active at the backend, and the request below lets the app see it, so that
    // 'active' at the end means unchanged.
    await control(app, 'builder', { who: 'builder', state: 'active' });
    app.dispatch(actions.getCreditBuilderCardDetails.request());
    await app.wait(1000);
    app.backend.force(urls.replace, mood, { times: 1 });
    app.dispatch(actions.creditBuilderCardReplace.request({ passcode: '1234', reason: 'damaged' }));
    await app.wait(12_000);
    expect(app.route()?.name === Routes.CreditBuilderCardOrderNewCardSuccess).toBe(isReplaced);
    // A lost answer still means that the backend did replace the card, and it then bears the
    // reason given, 'damaged'. With 'offline' the order is not taken for placed, and the card
    // stays active.
    expect(card(app).cardState).toBe(isReplaced ? 'damaged' : 'active');
  },
);

it.each<[Behaviour, boolean]>([
  ['lost', true],
  ['refuse', false],
])('tells a freeze whose answer is %s by the card itself', async (mood, isFrozen) => {
  const app = await open();
  app.backend.force(urls.freezeCard, mood, { times: 1 });
  app.dispatch(actions.freezeCreditBuilderCard.request());
  await app.wait(25_000);
  // Card and request have to agree: inactive goes with successful, active with failure. The
  // missing answer alone must not count as a failed freeze.
  expect(card(app).cardState).toBe(isFrozen ? 'inactive' : 'active');
  expect(card(app).requests.freeze_defrost).toBe(isFrozen ? 'successful' : 'failure');
});

it('knows the regular top-up also when nobody answers after a restart', async () => {
  const app = await open();
  app.dispatch(actions.fetchRecurringPaymentSchedule.request());
  await app.wait(2000);
  app.close();
  // No times here, unlike in the other tests, so that a fetch after the restart fails too. The
  // schedule expected below can then come only from what the device stored.
  app.backend.force(urls.recurringPaymentSchedule, 'error');
  await app.start();
  await app.wait(2000);
  expect(card(app).recurringPaymentSchedule).toMatchObject({ amount: '75', frequency: 'monthly' });
});

it('takes a deleted schedule for deleted, though the answer got lost', async () => {
  const app = await open();
  app.dispatch(actions.fetchRecurringPaymentSchedule.request());
  await app.wait(1000);
  expect(card(app).recurringPaymentSchedule).toMatchObject({ amount: '75', frequency: 'monthly' });
  // Fetching and deleting share one address, so the method limits the mood to the deletion and a
  // fetch is still answered.
  app.backend.force(urls.recurringPaymentSchedule, 'lost', { method: 'delete', times: 1 });
  app.dispatch(actions.deleteRecurringPaymentSchedule.request());
  await app.wait(5000);
  expect(card(app).recurringPaymentSchedule).toBeUndefined();
  expect(app.route()?.name).toBe(Routes.CreditBuilderCardRecurringPaymentCancelledScreen);
});

it('says nothing of a card’s number or passcode but to the processor', async () => {
  const app = await open(Routes.SpendScreen);
  const { cardKit } = app.device.calls;
  app.dispatch(actions.getCreditBuilderCardNumber.request({ passcode: '4321' }));
  await app.wait(1000);
  // The wrong passcode must not open the processor's window. The right one below does, and its
  // first call yields the token to search for.
  expect(cardKit.displayCardDetails).toHaveLength(0);
  app.dispatch(actions.getCreditBuilderCardNumber.request({ passcode: '1234' }));
  await app.wait(1000);
  const [{ authToken }] = cardKit.displayCardDetails[0]!;
  await app.wait(5000);
  const said = JSON.stringify([
    app.state(),
    app.device.calls.storage,
    app.device.calls.crashReporter,
    app.events(),
  ]);
  // The quotes find a passcode that stands as a whole string, and not the same digits inside a
  // longer number such as 12345.
  for (const secret of [authToken, '"1234"', '"4321"']) expect(said).not.toContain(secret);
});

it('closes the processor’s window as its user logs out', async () => {
  const app = await open(Routes.SpendScreen);
  // Leaves the processor's window without an answer, so that it is still open when the user logs
  // out.
  app.device.silence('cardKit.setPin');
  app.dispatch(actions.creditBuilderCardSetPin.request({ passcode: '1234' }));
  await app.wait(1000);
  app.dispatch(logOut.request());
  await app.wait(15_000);
  expect(app.device.calls.cardKit.closeWindow.length).toBeGreaterThan(0);
  expect(selectHasCreditBuilderCard(app.state())).toBe(false);
});

it('knows after a restart that the card is being closed', async () => {
  const app = await open();
  app.dispatch(actions.setCreditBuilderCardCancellationState('started'));
  // Gives the device time to store the cancellation before the app closes.
  await app.wait(1000);
  app.close();
  await app.start();
  await app.wait(10_000);
  // The card has to be there as well: a cancellation under way does not mean that the card is
  // gone.
  expect([selectHasCreditBuilderCard(app.state()), card(app).cancellation]).toEqual([
    true,
    { state: 'started' },
  ]);
});

it.each(['closed', 'subscribed', 'none'])(
  'forgets a card that is no more when the phone is on again (%s), and that it was being closed',
  async state => {
    const app = await open();
    app.dispatch(actions.setCreditBuilderCardCancellationState('started'));
    expect(selectHasCreditBuilderCard(app.state())).toBe(true);
    await control(app, 'builder', { who: 'builder', state });
    app.dispatch(actions.getCreditBuilderCardDetails.request());
    await app.wait(1000);
    // Checked before the restart as well as after it, so that neither the running app nor the
    // stored state brings the old card back.
    expect(card(app).cancellation).toBeUndefined();
    app.close();
    await app.start();
    await app.wait(10_000);
    expect([selectHasCreditBuilderCard(app.state()), card(app).cardState]).toEqual([false, undefined]);
    // Nobody gets another one after that.
    const isOffered =
      selectHasNoBuilderCardNoSubscription(app.state()) ||
      selectHasBuilderCardSubscriptionWithNoCard(app.state());
    // Either selector is enough for an offer: 'subscribed' and 'none' give true, 'closed' gives
    // false.
    expect(isOffered).toBe(state !== 'closed');
  },
);
