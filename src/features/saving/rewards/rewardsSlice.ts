/*
 * Holds the points, offers, transactions and redeemable rewards, with the actions that change them
 * and the selectors that read them. Offers of all categories share one list, in which `offerId` is
 * the key and a claimed offer is only flagged; the selectors cut this list up for the pages. A
 * press marks its offer as loading on the request, and success or failure takes the mark off
 * again. Offers, transactions and balance outlive the app, the rest starts afresh.
 */
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import {
  OfferCategory,
  type RedeemableRewardRecord,
  type RewardOfferRecord,
  type RewardStreaks,
  type RewardTransactionRecord,
} from './rewardRecords';

type Offers = readonly RewardOfferRecord[];

type RewardsState = {
  /** In points. */
  balance: number;
  /** Of all categories, claimed or not. */
  offers: Offers;
  transactions: readonly RewardTransactionRecord[];
  /**
   * Not stored between runs: fetched when the offers screen is entered.
   */
  redeemableRewards: readonly RedeemableRewardRecord[];
  waitingForButtonConfirmation: boolean;
  /** The transactions are on their way. */
  loading: boolean;
  streaks: RewardStreaks;
};

/**
 * Adds this slice to the type of the whole state, which `state.rewards` in the selectors relies
 * on.
 */
declare module '@/state/rootState' {
  interface RootState {
    rewards: RewardsState;
  }
}

export const getRewardsWallet = asyncAction<undefined, number>()(
  'GET_REWARDS_WALLET_REQUEST',
  'GET_REWARDS_WALLET_SUCCESS',
  'GET_REWARDS_WALLET_FAILURE',
);
export const getRedeemableRewards = asyncAction<undefined, RedeemableRewardRecord[]>()(
  'GET_REDEEMABLE_REWARDS_REQUEST',
  'GET_REDEEMABLE_REWARDS_SUCCESS',
  'GET_REDEEMABLE_REWARDS_FAILURE',
);
/**
 * Offers and streaks come in one answer and are replaced together.
 */
export const getRewardsOffers = asyncAction<undefined, Pick<RewardsState, 'offers' | 'streaks'>>()(
  'GET_REWARDS_OFFERS_REQUEST',
  'GET_REWARDS_OFFERS_SUCCESS',
  'GET_REWARDS_OFFERS_FAILURE',
);
export const redeemReward = asyncAction<RedeemableRewardRecord>()(
  'REDEEM_REWARD_REQUEST',
  'REDEEM_REWARD_SUCCESS',
  'REDEEM_REWARD_FAILURE',
);
/**
 * The failure carries the offer too, since the reducer needs its `offerId` to find the record
 * whose mark has to go.
 */
export const claimMerchantOffer = asyncAction<RewardOfferRecord, RewardOfferRecord, RewardOfferRecord>()(
  'CLAIM_MERCHANT_OFFER_REQUEST',
  'CLAIM_MERCHANT_OFFER_SUCCESS',
  'CLAIM_MERCHANT_OFFER_FAILURE',
);
export const claimButtonOffer = asyncAction<RewardOfferRecord>()(
  'CLAIM_BUTTON_OFFER_REQUEST',
  'CLAIM_BUTTON_OFFER_SUCCESS',
  'CLAIM_BUTTON_OFFER_FAILURE',
);
export const unClaimMerchantOffer = asyncAction<RewardOfferRecord, RewardOfferRecord, RewardOfferRecord>()(
  'UNCLAIM_MERCHANT_OFFER_REQUEST',
  'UNCLAIM_MERCHANT_OFFER_SUCCESS',
  'UNCLAIM_MERCHANT_OFFER_FAILURE',
);
export const getRewardsActivity = asyncAction<undefined, RewardTransactionRecord[]>()(
  'GET_REWARDS_ACTIVITY_REQUEST',
  'GET_REWARDS_ACTIVITY_SUCCESS',
  'GET_REWARDS_ACTIVITY_FAILURE',
);

const initialState: RewardsState = {
  balance: 0,
  offers: [],
  transactions: [],
  redeemableRewards: [],
  waitingForButtonConfirmation: false,
  loading: false,
  streaks: {},
};

/**
 * What changes goes to the end of the list. A page may hold an older record than the store, and the backend a newer one.
 */
const updateOffer =
  (extra: Partial<RewardOfferRecord>, isNewer = false) =>
  (state: RewardsState, { payload: offer }: { payload: RewardOfferRecord }): RewardsState => {
    // Say the store holds claim 7 of an offer and a page still passes claim 5. On a request, the
    // stored record with id 7 is kept and only `extra` is laid over it. When `isNewer` is set, the
    // payload replaces it. An offer that the store lacks is added from the payload.
    const stored = state.offers.find(({ offerId }) => offerId === offer.offerId);
    const others = state.offers.filter(({ offerId }) => offerId !== offer.offerId);
    // `extra` is spread last so that it wins over the flags of either record.
    return { ...state, offers: [...others, { ...((!isNewer && stored) || offer), ...extra }] };
  };

/** A press whose outcome is still to come goes on, whatever a list says in the meantime. */
const withPresses = (fresh: Offers, stored: Offers) =>
  fresh.map(offer =>
    stored.some(({ offerId, isLoading }) => isLoading && offerId === offer.offerId)
      ? { ...offer, isLoading: true }
      : offer,
  );

const reducer = createReducer(initialState, on => {
  on.set(getRewardsWallet.success, 'balance');
  on.set(getRedeemableRewards.success, 'redeemableRewards');
  // The fresh list replaces the old one: an offer that is no longer in it disappears, and only the
  // loading marks are carried over.
  on.addCase(getRewardsOffers.success, (state, { payload: { offers, streaks } }) => ({
    ...state,
    offers: withPresses(offers, state.offers),
    streaks,
  }));
  on.addCase(redeemReward.request, (state, { payload }) => ({
    ...state,
    redeemableRewards: state.redeemableRewards.map(reward =>
      reward.id === payload.id ? { ...reward, isLoading: true } : reward,
    ),
  }));

  // Both requests leave `isClaimed` as it is, so the offer keeps its place among the claimed or
  // unclaimed until the outcome is known.
  on.addCase(claimMerchantOffer.request, updateOffer({ isLoading: true }));
  on.addCase(unClaimMerchantOffer.request, updateOffer({ isLoading: true }));
  // Only here does the payload come from the backend. Its id must reach the store, because a later
  // removal is sent with it.
  on.addCase(claimMerchantOffer.success, updateOffer({ isClaimed: true, isLoading: false }, true));
  // A removal that failed leaves the offer claimed, and a claim that failed leaves it unclaimed.
  on.addCase(unClaimMerchantOffer.failure, updateOffer({ isClaimed: true, isLoading: false }));
  on.addCase(claimMerchantOffer.failure, updateOffer({ isClaimed: false, isLoading: false }));
  on.addCase(unClaimMerchantOffer.success, updateOffer({ isClaimed: false, isLoading: false }));

  const waiting = (waitingForButtonConfirmation: boolean) => (state: RewardsState) => ({
    ...state,
    waitingForButtonConfirmation,
  });
  on.addCase(claimButtonOffer.request, waiting(true));
  on.addCase(claimButtonOffer.success, waiting(false));
  on.addCase(claimButtonOffer.failure, waiting(false));

  on.addCase(getRewardsActivity.request, state => ({ ...state, loading: true }));
  on.addCase(getRewardsActivity.success, (state, { payload }) => ({
    ...state,
    transactions: payload,
    loading: false,
  }));
  // The transactions from before stay on show when new ones fail to come.
  on.addCase(getRewardsActivity.failure, state => ({ ...state, loading: false }));
});

/**
 * `serialize` drops the mark at any depth, as a JSON replacer is called for nested values too.
 */
export const rewardsSlice = {
  reducer,
  initialState,
  persist: {
    whitelist: ['offers', 'transactions', 'balance'],
    // Nobody waits for a press of an earlier run any more: its mark would lock the offer.
    serialize: value => JSON.stringify(value, (name, inner) => (name === 'isLoading' ? undefined : inner)),
    deserialize: text => JSON.parse(text),
  },
} satisfies SliceModule<RewardsState>;

export const selectRewardsOffers = (state: RootState) => state.rewards.offers;
export const selectRewardsStreaks = (state: RootState) => state.rewards.streaks;

/**
 * An offer without a merchant name is compared as an empty string and so comes first.
 */
const byMerchant = (a: RewardOfferRecord, b: RewardOfferRecord) =>
  (a.merchantName ?? '').localeCompare(b.merchantName ?? '');
/**
 * `filter` makes a new array. The selectors below depend on this, as `sort` works in place and
 * would otherwise reorder the state itself.
 */
const ofCategory = (offers: Offers, wanted: OfferCategory) =>
  offers.filter(({ category }) => category === wanted);

export const selectMerchantOffers = createDeepEqualSelector([selectRewardsOffers], offers =>
  ofCategory(offers, OfferCategory.MERCHANT_OFFER).sort(byMerchant),
);
/**
 * Filters the sorted list, so the claimed shops are in order of name as well. A null or missing
 * `isClaimed` counts as unclaimed.
 */
export const selectClaimedMerchantOffers = createDeepEqualSelector([selectMerchantOffers], offers =>
  offers.filter(({ isClaimed }) => isClaimed),
);
/**
 * Sorting also hides that a changed offer moves to the end of the stored list. The challenges
 * below are not sorted and keep the order of the store.
 */
export const selectButtonOffers = createDeepEqualSelector([selectRewardsOffers], offers =>
  ofCategory(offers, OfferCategory.BUTTON_OFFER).sort(byMerchant),
);
/** The assistant's challenges. */
export const selectFenuOffers = createDeepEqualSelector([selectRewardsOffers], offers =>
  ofCategory(offers, OfferCategory.FENU_OFFER),
);
