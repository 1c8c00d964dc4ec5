/*
 * Answers two questions about the paid tier from the person's plan alone; no subscription is
 * stored. Without one, the first route refuses with 404, while the second answers normally with
 * the state "no_subscription".
 */
import { addMonths, format } from 'date-fns';
import { type BackendModule, refuse } from './backend';
import { document, resource } from './jsonApi';
import { people } from './people';

/** The paid tier, as far as the app asks about it. */
export const subscription: BackendModule = backend => {
  const isSubscribed = (userId: string) => people(backend).find(userId)?.plan === 'subscribed';

  return {
    'GET api/v2/fenu_plus/subscriptions/active': ({ userId }) => {
      if (!isSubscribed(userId)) throw refuse(404, { error: 'no_subscription' });
      // Reckoned anew on each call, so it stays a month ahead of the backend's clock. From 31
      // January it falls on the last day of February.
      const nextBillingAt = format(addMonths(backend.now(), 1), 'yyyy-MM-dd');
      return document(
        resource('subscription', userId, {
          state: 'active',
          nextBillingAt,
          endAt: nextBillingAt,
          billingCycle: 'monthly',
          hasBillingCycle: true,
        }),
      );
    },
    'GET api/v2/fenu_plus/subscriptions/unterminated_or_latest': ({ userId }) =>
      isSubscribed(userId)
        ? { state: 'active', user_friendly_name: 'Fenu Plus', considered_active: true, terminated: false }
        : { state: 'no_subscription', considered_active: false, terminated: true },
  };
};
