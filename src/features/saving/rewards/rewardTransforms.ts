/*
 * Turns the backend's documents into the records that the store and the pages use. Small readers
 * check one field at a time, the functions for single records put these together, and `documentOf`
 * lifts such a function to a whole list. Unknown categories and statuses fall back to a fixed
 * value instead of failing, but an offer that stands by itself must have an `offerId`.
 */
import { dateOf, fieldsOf, flagOf, numberOf, recordOf, textOf } from '@/api/fields';
import {
  type Document,
  deserializeJsonObject,
  type Raw,
  readList,
  toRecord,
  UnfitAnswer,
} from '@/api/records';
import {
  FENU_ACTIVITY_CATEGORIES,
  type FenuActivityCategory,
  OfferCategory,
  type RedeemableRewardRecord,
  RewardActivityCategory,
  RewardActivityStatus,
  type RewardOfferRecord,
  type RewardStreaks,
  type RewardTransactionRecord,
} from './rewardRecords';

/**
 * A recurring challenge is treated like any other. Names that are not listed here,
 * `merchant_offer` among them, become MERCHANT_OFFER.
 */
const offerCategories: Record<string, OfferCategory> = {
  button_offer: OfferCategory.BUTTON_OFFER,
  fenu_offer: OfferCategory.FENU_OFFER,
  fenu_offer_recurring: OfferCategory.FENU_OFFER,
};
/**
 * Any other status, or none, is read as FAILED.
 */
const statuses: Record<string, RewardActivityStatus> = {
  settled: RewardActivityStatus.SETTLED,
  pending: RewardActivityStatus.PENDING,
};
/**
 * Typed as plain strings, since `includes` on the narrower type would not accept an arbitrary
 * name.
 */
const activityCategories: string[] = Object.values(FENU_ACTIVITY_CATEGORIES);
const isActivityCategory = (name?: string): name is FenuActivityCategory =>
  activityCategories.includes(name ?? '');

/**
 * Also reads the offer inside a transaction, which needs no `offerId` because nothing is looked up
 * by it there. An unknown activity is dropped, so that `fenuCategory` is either a key of the text
 * table or undefined.
 */
export function transformRawRewardOffer(raw: Raw): RewardOfferRecord {
  const activity = textOf(raw.fenuOfferCategory);
  return {
    id: textOf(raw.id) ?? '',
    offerId: textOf(raw.offerId) ?? '',
    points: numberOf(raw.points),
    category: offerCategories[textOf(raw.category) ?? ''] ?? OfferCategory.MERCHANT_OFFER,
    fenuCategory: isActivityCategory(activity) ? activity : undefined,
    isClaimed: flagOf(raw.claimed),
    description: textOf(raw.description),
    merchantName: textOf(raw.merchantName),
    merchantLogo: textOf(raw.merchantLogoUrlFullSize),
    createdAt: dateOf(raw.createdAt),
    buttonUrl: textOf(raw.buttonUrl),
    bannerImage: textOf(raw.bannerImageUrl),
    cashbackPercentage: numberOf(raw.cashbackPercentage),
    amountFormatted: textOf(raw.amountFormatted),
  };
}

/** One that stands by itself: the store finds it by its `offerId`. */
function toOffer(raw: Raw) {
  const offer = transformRawRewardOffer(raw);
  // In a list, the throw costs only this item: it is reported as a fault and the others are kept.
  if (!offer.offerId) throw new UnfitAnswer(`The claim ${offer.id} names no offer`);
  return offer;
}

const toReward = (raw: Raw): RedeemableRewardRecord => ({
  id: textOf(raw.id) ?? '',
  name: textOf(raw.name) ?? '',
  brand: textOf(raw.brandName),
  imageUrl: textOf(raw.imageUrl),
  points: numberOf(raw.points),
  amount: numberOf(raw.amount),
  amountFormatted: textOf(raw.amountFormatted),
});

/**
 * Everything but `withdraw` counts as a deposit.
 */
export function transformRawRewardTransaction(raw: Raw): RewardTransactionRecord {
  const offer = recordOf(raw.claimedOffer);
  // The reward lies one level deeper than the offer, inside the claim that was made for it.
  const reward = recordOf(recordOf(raw.claimedReward)?.reward);
  return {
    id: textOf(raw.id) ?? '',
    category: raw.category === 'withdraw' ? RewardActivityCategory.WITHDRAW : RewardActivityCategory.DEPOSIT,
    amountFormatted: textOf(raw.amountFormatted),
    originalTransactionAmountFormatted: textOf(raw.totalAmountFormatted),
    points: numberOf(raw.points),
    date: dateOf(raw.createdAt),
    status: statuses[textOf(raw.status) ?? ''] ?? RewardActivityStatus.FAILED,
    claimedOffer: offer && transformRawRewardOffer(offer),
    claimedReward: reward && toReward(reward),
  };
}

const documentOf =
  <Item>(toItem: (raw: Raw) => Item) =>
  (document: Document) =>
    readList(document, toItem);

export const transformRawRewardTransactions = documentOf(transformRawRewardTransaction);
export const transformRawRedeemableRewards = documentOf(toReward);
export const transformRawRewardOffers = documentOf(toOffer);
/**
 * A fresh claim is a single object, not a list, but must name its offer just the same.
 */
export const transformClaimedOffer = (document: Document) => toOffer(deserializeJsonObject(document));

/**
 * A wallet without a readable balance counts as 0 points.
 */
export const transformRawRewardWallet = (document: Document) =>
  numberOf(deserializeJsonObject(document).balance) ?? 0;

const toStreaks = fieldsOf({ userWeekInteractionCount: numberOf, userMonthInteractionCount: numberOf });
/**
 * The streaks come in the `meta` of the same document as the offers, so one request serves both.
 */
export const transformRawRewardOffersMeta = ({ meta }: Document): RewardStreaks => toStreaks(toRecord(meta));
