/*
 * Keeps two views of the user's subscription, each with its own request, endpoint and field. A
 * request action reaches settle through takeEvery, settle gets the matching API call, and the
 * reducer stores a success or clears that one field on a failure. The selectors then read the
 * record or just its status.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { deserializeJsonObject, hyphenatedObjectPropsToCamelCase } from '@/api/records';
import { settle } from '@/api/settle';
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { takeEvery } from '@/state/workers';

export const SubscriptionStatesUnterminated = {
  ACTIVE: 'active',
  ACTIVE_PENDING_INITIAL_PAYMENT: 'active_pending_initial_payment',
  ACTIVE_PENDING_LAPSE: 'active_pending_lapse',
  PENDING_LAPSE: 'pending_lapse',
  ACTIVE_PENDING_CANCELLATION: 'active_pending_cancellation',
} as const;

/**
 * Attributes beyond the two named ones are unknown, so their type has to be checked before use.
 */
type SubscriptionData = { state?: string; terminated?: boolean; [attribute: string]: unknown };

declare module '@/state/rootState' {
  interface RootState {
    subscription: {
      activeState: SubscriptionData | null;
      /** The subscription that still runs, or else the last one. */
      state: SubscriptionData | null;
    };
  }
}

export const getActiveSubscriptionState = asyncAction<undefined, SubscriptionData>()(
  'GET_ACTIVE_SUBSCRIPTION_STATE_REQUEST',
  'GET_ACTIVE_SUBSCRIPTION_STATE_SUCCESS',
  'GET_ACTIVE_SUBSCRIPTION_STATE_FAILURE',
);

export const getSubscriptionState = asyncAction<undefined, SubscriptionData>()(
  'GET_SUBSCRIPTION_STATE_REQUEST',
  'GET_SUBSCRIPTION_STATE_SUCCESS',
  'GET_SUBSCRIPTION_STATE_FAILURE',
);

export const subscriptionApi = {
  // The two endpoints are read differently: this answer goes through deserializeJsonObject, while
  // the other only gets its keys in camel case.
  getActiveState: () =>
    endpoint(
      http.get<any>('api/v2/fenu_plus/subscriptions/active', { givesUp: true }),
      (answer): SubscriptionData => deserializeJsonObject(answer, true),
    ),
  getState: () =>
    endpoint(
      http.get<any>('api/v2/fenu_plus/subscriptions/unterminated_or_latest'),
      (answer): SubscriptionData => hyphenatedObjectPropsToCamelCase(answer),
    ),
};

/**
 * null means that nothing is known, be it before the first answer or after a failure.
 */
const initialState: RootState['subscription'] = { activeState: null, state: null };

const reducer = createReducer(initialState, on => {
  on.set(getActiveSubscriptionState.success, 'activeState');
  // Drops the earlier answer instead of keeping it, so null here doesn't prove that there is no
  // active subscription.
  on.addCase(getActiveSubscriptionState.failure, state => ({ ...state, activeState: null }));
  on.set(getSubscriptionState.success, 'state');
  on.addCase(getSubscriptionState.failure, state => ({ ...state, state: null }));
});

export const selectActiveSubscriptionState = (state: RootState) => state.subscription.activeState?.state;
/** The subscription that still runs, or else the last one. */
export const selectSubscriptionData = (state: RootState) => state.subscription.state;
/**
 * The first state after subscription is the record, the second its status, such as 'active'.
 * Without a record the result is undefined.
 */
export const selectSubscriptionState = (state: RootState) => state.subscription.state?.state;

/**
 * Only the state field is listed for persistence; activeState has to be fetched again after a
 * restart.
 */
export const subscriptionSlice = {
  reducer,
  *sagas() {
    yield* takeEvery(
      getActiveSubscriptionState.request,
      settle(getActiveSubscriptionState, subscriptionApi.getActiveState),
    );
    yield* takeEvery(getSubscriptionState.request, settle(getSubscriptionState, subscriptionApi.getState));
  },
  initialState,
  persist: { whitelist: ['state'] },
} satisfies SliceModule;
