/*
 * Carries out the requests for rewards: each worker calls the API and puts the outcome for the
 * reducer, with a toast where the user should know. Changes to an offer and fetches of the list
 * run side by side, so a change that settles makes a running fetch start over. When a claim or a
 * removal gets no clear answer, the list is asked what really happened before anything is reported
 * as failed.
 */
import { all, call, put, race, take } from 'typed-redux-saga';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { Routes } from '@/navigation/routes';
import { sayThatItFailed, send, ToastType } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import { navigatorRouteChange } from '@/state/shared/actions';
import { onEach, select } from '@/state/workers';
import { sharedStrings } from '@/utils/copy';
import type { RewardOfferRecord } from './rewardRecords';
import { rewardsApi } from './rewardsApi';
import {
  claimButtonOffer,
  claimMerchantOffer,
  getRedeemableRewards,
  getRewardsOffers,
  getRewardsWallet,
  redeemReward,
  selectRewardsOffers,
  unClaimMerchantOffer,
} from './rewardsSlice';
import { getClaimMerchantOfferErrorMessage, rewardsStrings } from './rewardsStrings';

function* onGetWallet() {
  yield* put(getRewardsWallet.success(yield* call(rewardsApi.getRewardsWallet)));
}

function* onGetRedeemableRewards() {
  yield* put(getRedeemableRewards.success(yield* call(rewardsApi.getRedeemableRewards)));
}

/**
 * The end of any claim or removal, successful or not, as action types to wait for.
 */
const outcomes = [claimMerchantOffer, unClaimMerchantOffer].flatMap(({ success, failure }) => [
  success.type,
  failure.type,
]);

/**
 * A list that was asked for before an offer changed, and comes after it, would undo the change: it is asked for again.
 */
function* onGetOffers() {
  for (;;) {
    // The race cancels whichever side loses, so a list that is out of date never reaches the
    // store.
    const { answer } = yield* race({ answer: call(rewardsApi.getRewardsOffers), outdated: take(outcomes) });
    if (!answer) continue;
    if (answer.success) yield* put(getRewardsOffers.success(answer.data));
    else yield* put(getRewardsOffers.failure());
    // Tells `untilFetched` whether a list has come.
    return answer.success;
  }
}

/** What has become of an offer whose change was answered with no clear yes or no. */
function* findChanged({ offerId }: RewardOfferRecord, isWanted: boolean) {
  // This list is only searched, not put into the store.
  const { data } = yield* call(rewardsApi.getRewardsOffers);
  const found = data?.offers.find(offer => offer.offerId === offerId);
  // `Boolean` lets a null or missing flag pass as unclaimed when that is what is wanted. Without a
  // list, or without the offer in it, the change counts as not confirmed.
  return found && Boolean(found.isClaimed) === isWanted ? found : undefined;
}

function* onClaim({ payload: offer }: ReturnType<typeof claimMerchantOffer.request>) {
  const { data, errors } = yield* call(rewardsApi.claimMerchantOffer, offer);
  const refusal = getClaimMerchantOfferErrorMessage(errors?.errorCode);
  // A known refusal is final. Anything else may hide a claim that went through, as when only the
  // answer was lost, so the list decides.
  const claimed = data ?? (refusal ? undefined : yield* findChanged(offer, true));
  if (claimed) {
    yield* put(claimMerchantOffer.success(claimed));
    return;
  }
  yield* put(claimMerchantOffer.failure(offer));
  // A redirect takes the mark off without a message.
  if (!errors?.isRedirected) yield* put(send({ text: refusal ?? sharedStrings.GENERIC_ERROR }));
}

function* onUnclaim({ payload: offer }: ReturnType<typeof unClaimMerchantOffer.request>) {
  // A claim gives an offer another id: the one on the page may be older.
  const stored = (yield* select(selectRewardsOffers)).find(({ offerId }) => offerId === offer.offerId);
  const { success } = yield* call(rewardsApi.unClaimMerchantOffer, stored ?? offer);
  // The list is fetched only if the removal was not confirmed.
  if (success || (yield* findChanged(offer, false))) {
    // The offer from the page may be out of date here, as the reducer keeps the stored record and
    // takes only the `offerId` from this one.
    yield* put(unClaimMerchantOffer.success(offer));
    return;
  }
  yield* put(unClaimMerchantOffer.failure(offer));
  yield* sayThatItFailed();
}

function* onRedeem({ payload: reward }: ReturnType<typeof redeemReward.request>) {
  const { success } = yield* call(rewardsApi.redeemReward, reward);
  if (!success) {
    yield* put(send({ text: rewardsStrings.REDEEM_FAILURE }));
    return;
  }
  // The new balance is in the store before the success is announced. The fresh list of rewards
  // then replaces the one in which the redeemed reward is marked as loading.
  yield* call(onGetWallet);
  yield* all([
    put(getRewardsOffers.request()),
    call(onGetRedeemableRewards),
    put(send({ text: rewardsStrings.REDEEM_SUCCESS, type: ToastType.success })),
  ]);
}

function* onClaimButtonOffer({ payload: offer }: ReturnType<typeof claimButtonOffer.request>) {
  yield* put(claimMerchantOffer.request(offer));
  if (!offer.buttonUrl) return;
  const message = ErrorMessage.BUTTON_OFFER;
  logError(ErrorCodes.BUTTON_OFFER, message, new Error(message));
}

export function* rootSaga() {
  yield* onEach(getRewardsWallet.request, onGetWallet);
  yield* onEach(getRewardsOffers.request, untilFetched(onGetOffers));
  yield* onEach(getRedeemableRewards.request, onGetRedeemableRewards);
  // These rewards are fetched anew on each change of route to the offers screen.
  yield* onEach(navigatorRouteChange, function* ({ payload }) {
    if (payload.routeName === Routes.OffersScreen) yield* put(getRedeemableRewards.request());
  });
  yield* onEach(claimMerchantOffer.request, onClaim);
  yield* onEach(unClaimMerchantOffer.request, onUnclaim);
  yield* onEach(redeemReward.request, onRedeem);
  yield* onEach(claimButtonOffer.request, onClaimButtonOffer);
}
