/*
 * Keeps what the app knows of the user's subscription, the plans on offer and the card last
 * linked, along with one busy flag. The workers put the outcome of each request as an action, the
 * reducer merges, replaces or clears the matching part, and the selectors read it back. Fetching
 * leaves the busy flag alone; only subscribing and the card operations raise and lower it.
 */
import type { StripeLinkedCard } from '@/features/advances/payments/paymentRecords';
import type { SliceModule } from '@/navigation/feature';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { selectIsPaying } from '@/state/shared/selectors';
import * as actions from './subscriptionActions';
import { SubscriptionPlanName } from './subscriptionEnums';
import type { SubscriptionData, SubscriptionPlans } from './subscriptionRecords';

type SubscriptionSliceState = {
  activeState?: SubscriptionData;
  /** The subscription that still runs, or else the last one. */
  state?: SubscriptionData;
  subscriptionPlans: SubscriptionPlans;
  /** The user subscribes, or a card is being linked. */
  isLoading: boolean;
  /** The card that was last linked, or made the one that pays. */
  stripeLinkedCard?: StripeLinkedCard;
};

/**
 * Declaration merging adds the `subscription` key to RootState, which is what the selectors below
 * are typed by.
 */
declare module '@/state/rootState' {
  interface RootState {
    subscription: SubscriptionSliceState;
  }
}

const initialState: SubscriptionSliceState = { subscriptionPlans: {}, isLoading: false };

const reducer = createReducer(initialState, on => {
  // Attributes that the new answer leaves out keep their old value. The fields that toSubscription
  // names are the exception: they are present even when undefined, so an answer without `endAt`
  // clears the earlier one.
  on.addCase(actions.getActiveSubscriptionState.success, (state, { payload }) => ({
    ...state,
    activeState: { ...state.activeState, ...payload },
  }));
  on.addCase(actions.getActiveSubscriptionState.failure, state => ({ ...state, activeState: undefined }));
  on.addCase(actions.getSubscriptionState.success, (state, { payload }) => ({
    ...state,
    state: { ...state.state, ...payload },
  }));
  on.addCase(actions.getSubscriptionState.failure, state => ({ ...state, state: undefined }));
  on.set(actions.getSubscriptionPlans.success, 'subscriptionPlans');

  const { subscribeToPlus, confirmAndLinkRecurringStripeCard } = actions;
  // These three bring a `linkedCard` with their success, which is stored further down. The other
  // two share only the handling of request and failure.
  const cardWrites = [
    actions.linkStripeCard,
    actions.linkRecurringStripeCard,
    actions.changeDefaultStripeCard,
  ];
  for (const { request, failure } of [subscribeToPlus, confirmAndLinkRecurringStripeCard, ...cardWrites]) {
    on.addCase<unknown>(request, state => ({ ...state, isLoading: true }));
    on.addCase<unknown>(failure, state => ({ ...state, isLoading: false }));
  }
  // These end the busy state and leave the stored card as it is.
  for (const type of [
    subscribeToPlus.success,
    confirmAndLinkRecurringStripeCard.success,
    actions.stripeCardLinkEnded,
  ]) {
    on.addCase<unknown>(type, state => ({ ...state, isLoading: false }));
  }
  for (const { success } of cardWrites) {
    on.addCase<{ linkedCard: StripeLinkedCard }>(success, (state, { payload }) => ({
      ...state,
      isLoading: false,
      stripeLinkedCard: payload.linkedCard,
    }));
  }
});

export const selectActiveSubscriptionData = (state: RootState) => state.subscription.activeState;
export const selectActiveSubscriptionState = (state: RootState) => state.subscription.activeState?.state;
/** The subscription that still runs, or else the last one. */
export const selectSubscriptionData = (state: RootState) => state.subscription.state;
export const selectSubscriptionState = (state: RootState) => state.subscription.state?.state;
export const selectSubscriptionPlans = (state: RootState) => state.subscription.subscriptionPlans;
/**
 * Undefined until a plan is stored under 'monthly'; MissingPrice tells by this whether there is a
 * price to show.
 */
export const selectSubscriptionMonthlyAmount = (state: RootState) =>
  selectSubscriptionPlans(state)[SubscriptionPlanName.PLUS_MONTHLY]?.amount;
/**
 * 'subscription' is the name that plusPayment goes by. The slice's own flag is not persisted and
 * starts as false, so the payment's state is asked for as well.
 */
export const selectIsSubscriptionsLoading = (state: RootState) =>
  state.subscription.isLoading || selectIsPaying(state, 'subscription');
export const selectStripeLinkedCard = (state: RootState) => state.subscription.stripeLinkedCard;

/**
 * `isLoading` stays out of the whitelist because a restored true would have no running worker to
 * lower it. `activeState` is left out too and has to be fetched anew.
 */
export const subscriptionSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['state', 'subscriptionPlans', 'stripeLinkedCard'] },
} satisfies SliceModule<SubscriptionSliceState>;
