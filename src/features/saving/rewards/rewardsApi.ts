/*
 * Sends the requests for rewards and passes each answer through its transform. The balance and the
 * redeemable rewards come as plain values, with 0 or an empty list when a request fails. The other
 * calls hand over the whole answer, so that the workers can tell a failure from an empty result
 * and choose what to say.
 */
import { type ApiResponse, endpoint } from '@/api/endpoint';
import type { HttpError } from '@/api/exchange';
import { http } from '@/api/http';
import type { Document } from '@/api/records';
import type { RedeemableRewardRecord, RewardOfferRecord } from './rewardRecords';
import {
  transformClaimedOffer,
  transformRawRedeemableRewards,
  transformRawRewardOffers,
  transformRawRewardOffersMeta,
  transformRawRewardTransactions,
  transformRawRewardWallet,
} from './rewardTransforms';

const root = 'api/v1/fenu_rewards';
/**
 * Ends in a slash because the id of a claim is appended to it.
 */
const offers = `${root}/claimed_offers/`;

/** The offer is to be had somewhere else. */
type Redirect = { redirect_url?: string };
type Refusal = { errors?: string[] } | undefined;
/**
 * Stands in for the record when the body only points elsewhere. Being a string, it can't be
 * confused with a claimed offer.
 */
const REDIRECTED = 'redirected';

export const rewardsApi = {
  /** In points: none without an answer. */
  async getRewardsWallet(): Promise<number> {
    const answer = http.get<Document>(`${root}/reward_wallets/current`);
    return (await endpoint(answer, transformRawRewardWallet)).data ?? 0;
  },
  /** None without an answer. */
  async getRedeemableRewards(): Promise<RedeemableRewardRecord[]> {
    const answer = http.get<Document>(`${root}/rewards`);
    return (await endpoint(answer, transformRawRedeemableRewards)).data ?? [];
  },
  // `include` asks for the linked offer and reward in the same answer, where the transform looks
  // for them.
  getRewardsActivity: () =>
    endpoint(
      http.get<Document>(`${root}/reward_transactions`, {
        params: { include: 'selected_transaction,claimed_reward.reward,claimed_offer' },
      }),
      transformRawRewardTransactions,
    ),
  getRewardsOffers: () =>
    endpoint(http.get<Document>(offers), document => ({
      offers: transformRawRewardOffers(document),
      streaks: transformRawRewardOffersMeta(document),
    })),
  /** A refusal comes with its first code. */
  async claimMerchantOffer({ offerId }: RewardOfferRecord): Promise<ApiResponse<RewardOfferRecord>> {
    // The last argument digs the code out of a failed request; each step is optional, as a failure
    // may come without a body.
    const answer = await endpoint(
      http.post<Document & Redirect>(offers, { offer_id: offerId }),
      body => (body.redirect_url ? REDIRECTED : transformClaimedOffer(body)),
      ({ answer }: HttpError) => ({ errorCode: (answer?.data as Refusal)?.errors?.[0] }),
    );
    // The request went through but nothing was claimed, so it is turned into a failure that the
    // worker can recognise.
    if (answer.data === REDIRECTED) return { success: false, errors: { isRedirected: true } };
    // The check above has ruled out the string, which the type of `answer` does not show.
    return answer as ApiResponse<RewardOfferRecord>;
  },
  // Goes by the id of the claim, not by `offerId`.
  unClaimMerchantOffer: ({ id }: RewardOfferRecord) => endpoint(http.delete(`${offers}${id}`)),
  redeemReward: ({ id }: RedeemableRewardRecord) =>
    endpoint(http.post(`${root}/claimed_rewards`, { reward_id: id })),
};
