/*
 * Checks that subscribing takes no second payment and claims no outcome before it is known. The
 * backend is made to lose, refuse or garble its answers, and then the loading flag, toasts, page
 * and recorded payments are compared. While the outcome is open, loading has to go on; what
 * settles it is the answer about the active subscription, or giving up after a long wait.
 */
import { paymentsOf } from '@backend/advances/cards';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getActiveSubscriptionState, subscribeToPlus } from './subscriptionActions';
import { selectActiveSubscriptionState, selectIsSubscriptionsLoading } from './subscriptionSlice';

const SUBSCRIBE = 'api/v2/fenu_plus/subscriptions';
const request = () =>
  subscribeToPlus.request({
    subscriptionPlanName: 'monthly',
    userHasAgreedToMassACH: true,
    userHasAcceptedPrivacyNotice: true,
    onSuccessGoToRoute: 'PlusOnboardingSubscriptionSuccessScreen',
  });
/**
 * Reads the toasts that the state holds at this moment, so a check has to fall while its toast is
 * there.
 */
const told = (app: TestApp) => app.state().toasts.map(({ text }) => text);

/**
 * The last four digits decide how paying goes: 4242 is accepted, 2001 is refused for insufficient
 * funds.
 */
async function openWithCard(last4: string) {
  const app = await openApp({ signedInAs: 'spender', at: 'AccountsScreen' });
  const body = { who: 'spender', for: 'subscription', last4 };
  await app.backend.handle({ method: 'post', path: '_backend/cards', query: {}, headers: {}, body });
  return app;
}

it.each([
  ['answered as it should be', () => {}],
  [
    'whose answer gets lost',
    (app: TestApp) => app.backend.force(SUBSCRIBE, 'lost', { method: 'post', times: 1 }),
  ],
])('takes one payment %s, and leads on', async (_, given) => {
  const app = await openWithCard('4242');
  given(app);
  // Three requests at once, as from quick taps, must end in one payment.
  for (let i = 0; i < 3; i++) app.dispatch(request());
  await app.wait(2000);
  expect(selectIsSubscriptionsLoading(app.state())).toBe(true);
  await app.wait(6000);
  // Not even that its fate was unknown for a while.
  expect(told(app)).toEqual([]);
  expect(selectIsSubscriptionsLoading(app.state())).toBe(false);
  expect(selectActiveSubscriptionState(app.state())).toBe('active');
  await app.wait(9000);
  // The request named the success screen; by now, 17 seconds in, the app has moved on to the
  // welcome screen.
  expect(app.route()?.name).toBe('PlusOnboardingSubscriptionWelcomeScreen');
  expect(paymentsOf(app.backend)).toHaveLength(1);
});

it('says on a page of its own why a payment was refused', async () => {
  const app = await openWithCard('2001');
  app.dispatch(request());
  await app.wait(12_000);
  expect(app.route()).toMatchObject({
    name: 'PlusOnboardingSubscriptionFailureScreen',
    params: { failureReason: 'insufficient_funds' },
  });
  // The reason is part of the test's name, so it has to reach this request as well as the page.
  expect(app.requests()).toContain(
    'post api/v1/ab_tests/enter/payment_methods_subscription_failure_insufficient_funds',
  );
});

it('calls nothing failed that may have gone through', async () => {
  const app = await openWithCard('4242');
  app.backend.force('', 'offline');
  app.dispatch(request());
  await app.wait(5000);
  expect(told(app)).toContainEqual(expect.stringMatching(/find out whether your payment went through/));
  await app.wait(55_000);
  // After a full minute offline the app is still loading and on the same page: silence is taken
  // neither for success nor for failure.
  expect([app.route()?.name, selectIsSubscriptionsLoading(app.state())]).toEqual(['AccountsScreen', true]);

  // Takes the switches away, so the backend answers again.
  await app.backend.handle({ method: 'delete', path: '_backend/switches', query: {}, headers: {}, body: {} });
  await app.wait(63_000);
  expect(told(app)).toContainEqual(expect.stringMatching(/^We lost the connection. Check whether/));
  expect([app.route()?.name, selectIsSubscriptionsLoading(app.state())]).toEqual(['AccountsScreen', false]);
  // The request never got through, so the toast that asks the user to check is right not to speak
  // of a payment.
  expect(paymentsOf(app.backend)).toEqual([]);
});

it('waits for books that can be read', async () => {
  const app = await openWithCard('4242');
  app.backend.force(SUBSCRIBE, 'lost', { method: 'post', times: 1 });
  app.dispatch(request());
  await app.wait(500);
  // By now the post has gone out and its answer is lost. From here the question about the active
  // subscription gets an empty answer, which must not pass for "no subscription", even after 148
  // seconds.
  app.backend.force(`${SUBSCRIBE}/active`, 'empty');
  await app.wait(148_000);
  expect([app.route()?.name, selectIsSubscriptionsLoading(app.state())]).toEqual(['AccountsScreen', true]);
  // Emptying the list in place lifts the forced answers, and the next readable one settles the
  // matter within 5 seconds.
  app.backend.switches.length = 0;
  await app.wait(5000);
  expect(app.route()?.name).toBe('PlusOnboardingSubscriptionWelcomeScreen');
});

it('keeps a subscription that it can’t ask about, and drops one that has ended', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AccountsScreen' });
  for (const mood of ['offline', 'nonsense', 'empty'] as const) {
    // `times: 1` uses each mood up on its own request, so the next round starts with a backend
    // that answers normally.
    app.backend.force(`${SUBSCRIBE}/active`, mood, { times: 1 });
    app.dispatch(getActiveSubscriptionState.request());
    await app.wait(1000);
    expect(selectActiveSubscriptionState(app.state())).toBe('active');
  }

  // Now the answer can be read and says that the plan has ended, so it does replace the active
  // state.
  const body = { who: 'saver', state: 'cancelled' };
  await app.backend.handle({ method: 'post', path: '_backend/subscription', query: {}, headers: {}, body });
  app.dispatch(getActiveSubscriptionState.request());
  await app.wait(1000);
  expect(selectActiveSubscriptionState(app.state())).toBe('cancelled');
});
