/*
 * Runs the app as a signed-in test user and checks where it leads and what its state and the test
 * backend hold afterwards.
 */
import { paymentsOf } from '@backend/advances/cards';
import { openApp } from '@/app/testing/openApp';
import { subscribeToPlus } from '@/features/plus/subscription/subscriptionActions';

// Covers the fallback in `withFetchedUser`: a fetched user without a tracking status must not wipe
// the one already in the store.
it('keeps what the phone says about tracking when the backend knows nothing of it', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  expect(app.state().user.userData).toMatchObject({ firstName: 'Maya', trackingStatus: 'authorized' });
});

it('leads nobody to a plan where none is sold, and takes no payment for one', async () => {
  const app = await openApp({ signedInAs: 'londoner', at: 'ProfileSettingsModal' });
  await app.press('Subscriptions');
  await app.wait(1000);
  expect(app.route()?.name).toBe('ChatScreen');
  // The onboarding page is opened directly as well, since a route can be reached without the
  // button.
  await app.open('PlusOnboardingChecklistScreen');
  await app.wait(1000);
  expect(app.route()?.name).toBe('ChatScreen');

  // The card is added first, so that a missing card is not the reason for the refusal.
  const body = { who: 'londoner', for: 'subscription', last4: '4242' };
  await app.backend.handle({ method: 'post', path: '_backend/cards', query: {}, headers: {}, body });
  app.dispatch(
    subscribeToPlus.request({
      subscriptionPlanName: 'monthly',
      userHasAgreedToMassACH: true,
      userHasAcceptedPrivacyNotice: true,
      onSuccessGoToRoute: 'PlusOnboardingSubscriptionSuccessScreen',
    }),
  );
  await app.wait(12_000);
  expect(app.route()?.name).toBe('PlusOnboardingSubscriptionFailureScreen');
  expect(paymentsOf(app.backend)).toEqual([]);
});
