/*
 * Drives the whole app against a test backend and judges it from outside, by the words on the
 * screen, the names on the navigation stack and the store. Forced answers put the subscription
 * into a given state or make a request fail. The waits belong to the scenarios, as they let
 * drawers slide, answers arrive and retries run. The calendar's bounds are checked by calling
 * their function directly, and the last tests turn to the page for those who have left.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { selectBillingCycle } from '@/features/money/income/incomeActions';
import { navigationRef } from '@/navigation/navigationRefs';
import { findOpenRoute, navigatorRemove } from '@/navigation/navigationService';
import { device } from '@/platform/testing/device';
import { sharedStrings } from '@/utils/copy';
import { billingCalendarProps } from './billingDate/billingCalendarProps';

/**
 * Gives the names of the root routes from the bottom up. It throws when the navigation isn't
 * mounted, which fails the test at once.
 */
const stack = () => navigationRef.current!.getRootState()!.routes.map(({ name }) => name);
const BILLING_DATE = 'PlusEditBillingDateScreen';

// Follows one user from the suggestion through the calendar to the saved day. The success page
// replaces the billing page, so two names remain on the stack and not three. The second visit
// passes no changeLaterRoute, which is why leaving it ends at the tabs.
it('moves the next bill to a day from the calendar, on the way that a new subscriber takes', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open(BILLING_DATE, {
    exitRoute: 'PlusEditBillingDateSuccessScreen',
    changeLaterRoute: 'PlusOnboardingChecklistScreen',
  });
  await app.wait(1000);
  expect(screen.getByText('suggested setup')).toBeOnTheScreen();
  await app.press('Change');
  await app.wait(1000);
  expect(screen.getByTestId('income_date_hint')).toBeOnTheScreen();
  await app.press('20');
  await app.press('Choose this day');
  // Much shorter than the other waits, so that the repeated request below falls into the closing
  // of the drawer. The page must still be there afterwards, with the chosen day.
  await app.wait(50);
  // A second tap, while the calendar slides away.
  app.dispatch(selectBillingCycle.request('2027-04-20'));
  await app.wait(1000);
  expect(screen.getByText('Tue Apr 20, 2027')).toBeOnTheScreen();

  await app.press('Confirm my new billing day');
  await app.wait(3000);
  expect(stack()).toEqual(['ScreenTabNavigator', 'PlusEditBillingDateSuccessScreen']);
  await app.open(BILLING_DATE);
  await app.wait(1000);
  expect(screen.getByText('This is based on the last billing day you chose')).toBeOnTheScreen();
  expect(screen.getByText('Tue Apr 20, 2027')).toBeOnTheScreen();
  await app.press('Change it later');
  await app.wait(1000);
  expect(stack()).toEqual(['ScreenTabNavigator']);
});

// The first two states lead away from the billing page although it was the one opened; the other
// three stay on it and show their message. A row without words checks the route alone.
it.each([
  // The list of steps, which leads on where all are done.
  ['lapsed', 'CheckingEligibilityScreen', undefined],
  ['pending_lapse', 'PlusMissingSubscriptionPaymentScreen', 'Retry payment 💸'],
  ['active_pending_cancellation', BILLING_DATE, /is paid until 5th April/],
  ['active_pending_initial_payment', BILLING_DATE, /payment is on its way/],
  ['reactivation_payment_pending', BILLING_DATE, /payment is on its way/],
])('asks for a payment only where one is missing: %s', async (state, page, words) => {
  const app = await openApp({ signedInAs: 'saver' });
  // The end date is the same for each state, but only the pending cancellation puts it into words:
  // the format 'Do MMMM' turns 2027-04-05 into 5th April.
  const attributes = { state, 'end-at': '2027-04-05' };
  const body = { data: { id: '1', type: 'subscription', attributes } };
  app.backend.force('api/v2/fenu_plus/subscriptions/active', 'empty', { body });
  await app.open(BILLING_DATE);
  await app.wait(1000);
  expect(app.route()?.name).toBe(page);
  if (words) expect(screen.getByText(words)).toBeOnTheScreen();
});

// The page needs both answers, so the failure of either one must be enough to bring up the error.
it.each(['api/v2/fenu_plus/subscriptions/active', 'api/v1/incomes/billing_cycle_predictions'])(
  'says when the billing day can’t be had, asks again by itself, and forgets no subscription: %s',
  async path => {
    const app = await openApp({ signedInAs: 'saver' });
    // Only the first answer fails, which lets the next attempt succeed.
    app.backend.force(path, 'error', { times: 1 });
    await app.open(BILLING_DATE);
    await app.wait(1000);
    expect(screen.getByText(sharedStrings.NOT_FETCHED)).toBeOnTheScreen();
    // A failed request must leave the subscription in the store as it was, whichever of the two
    // paths has failed.
    expect(app.state().subscription.activeState?.state).toBe('active');
    // Nothing is pressed in between: the cards can appear only if the request is repeated without
    // the user.
    await app.wait(4000);
    expect(screen.getByText('current setup')).toBeOnTheScreen();
  },
);

// A pending_lapse subscription leads to the payment page when the billing page is open, as the
// table above shows. Here the predictions fail at first, so the full answer comes with a later
// attempt, when the page has already gone. The stack must then stay as the user left it.
it('leads on from its own page only, however late the answer comes', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.backend.force('api/v1/incomes/billing_cycle_predictions', 'error', { times: 1 });
  const body = { data: { id: '1', type: 'subscription', attributes: { state: 'pending_lapse' } } };
  app.backend.force('api/v2/fenu_plus/subscriptions/active', 'empty', { body });
  await app.open(BILLING_DATE);
  await app.wait(500);
  await app.open('AccountsScreen');
  // The page lies beneath another one by now, so it is taken out by its key rather than by going
  // back.
  act(() => navigatorRemove(findOpenRoute(({ name }) => name === BILLING_DATE)?.key));
  await app.wait(5000);
  expect(stack()).toEqual(['ScreenTabNavigator', 'AccountsScreen']);
});

// In the first row the outer dates count, and neither the middle one nor endAt matters. In the
// second the list is empty, so both ends are reckoned from 2025-03-03: 20 days earlier is
// 2025-02-11, and one day earlier is 2025-03-02.
it.each([
  ['by what the backend offers', ['2025-03-02', '2025-03-05', '2025-03-09'], '2025-03-02', '2025-03-09'],
  ['by the end of what is paid for', [], '2025-02-11', '2025-03-02'],
])('bounds the calendar %s', (_, availableDates, minDate, maxDate) => {
  // With no selected day the default equals the maximum, and without predictions the marked dates
  // are an empty object.
  const known = { predicted: [], availableDates, endAt: '2025-03-03' };
  expect(billingCalendarProps(known)).toEqual({ minDate, maxDate, defaultDate: maxDate, dates: {} });
});

it.each([false, true])(
  'brings back whoever has left, over their bank (via the page about security: %s)',
  async isCareful => {
    const app = await openApp({ signedInAs: 'newcomer', at: 'DisconnectedPlusResubscribeUpsell' });
    await app.wait(1000);
    await app.press('Get started 👉');
    await app.wait(1000);
    if (isCareful) await app.press('I need more info on security');
    await app.wait(500);
    // The same label can be found on more than one page of the stack, so the last match is
    // pressed.
    fireEvent.press(screen.getAllByText('Connect me ⚡️').at(-1)!);
    await app.wait();
    // The device double records each opening of the bank link. The latest call holds the token and
    // the callback through which success is reported.
    const { token, onSuccess } = device.calls.bankLink.open.at(-1)![0];
    const body = { bank: 'ins_905', accounts: ['checking'] };
    const path = `_backend/bank_link/${token}`;
    // Plays the bank's part: the backend is asked directly for the public token that the success
    // callback has to carry.
    const answer = await app.backend.handle({ method: 'post', path, query: {}, headers: {}, body });
    const publicToken = (answer.body as { public_token: string }).public_token;
    const institution = { id: 'ins_905', name: 'Gulfside Bank' };
    const metadataJson = JSON.stringify({ public_token: publicToken, institution });
    act(() => onSuccess({ publicToken, metadata: { institution, metadataJson } }));
    await app.wait(4000);
    // Checked between two waits, while the page that started the link is still in front. Three
    // seconds later the bank pages must be gone, with the checklist directly above the offer.
    expect(app.route()?.name).toBe(isCareful ? 'BankConnectPrivacyScreen' : 'BankConnect');
    await app.wait(3000);
    expect(stack()).toEqual([
      'ScreenTabNavigator',
      'DisconnectedPlusResubscribeUpsell',
      'PlusOnboardingChecklistScreen',
    ]);
  },
);

it('says that the amount of an offer could not be had, and asks for it again', async () => {
  // Handed to openApp so that the failure is in force before the page sends its first request.
  const given = (backend: TestApp['backend']) => backend.force('api/v1/odc_ranges', 'error');
  const app = await openApp({ signedInAs: 'newcomer', at: 'DisconnectedPlusResubscribeUpsell', given });
  await app.wait(1000);
  expect(screen.getByText(sharedStrings.NOT_FETCHED)).toBeOnTheScreen();
  // Emptying the list lifts the forced failure, so that the press on the error block is met with a
  // normal answer.
  app.backend.switches.length = 0;
  await app.press(sharedStrings.NOT_FETCHED);
  await app.wait(1000);
  expect(screen.getByText('Get started 👉')).toBeOnTheScreen();
});
