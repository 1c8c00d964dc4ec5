/*
 * Converts the rewards answers of the backend into the records the app works with: offers,
 * redeemable rewards, transactions, the wallet's balance and the streak counts. Functions for a
 * single item do the mapping, and the exported document functions unpack the answer first and then
 * hand each item to them. Names the app doesn't know are replaced by a fallback rather than passed
 * on, so what reads the records meets known categories and statuses.
 */
import {
  type Document,
  deserializeJsonList,
  deserializeJsonObject,
  hyphenatedObjectPropsToCamelCase,
  readEach,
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

type RawOffer = Pick<
  RewardOfferRecord,
  | 'id'
  | 'offerId'
  | 'points'
  | 'description'
  | 'merchantName'
  | 'createdAt'
  | 'buttonUrl'
  | 'cashbackPercentage'
  | 'amountFormatted'
> & {
  category?: string | null;
  fenuOfferCategory?: string | null;
  claimed?: boolean | null;
  merchantLogoUrlFullSize?: string | null;
  bannerImageUrl?: string | null;
};
type RawReward = Omit<RedeemableRewardRecord, 'brand' | 'isLoading'> & { brandName?: string | null };
export type RawRewardTransaction = Pick<RewardTransactionRecord, 'id' | 'amountFormatted' | 'points'> & {
  category?: string | null;
  status?: string | null;
  totalAmountFormatted?: string | null;
  createdAt?: string | null;
  claimedOffer?: RawOffer | null;
  claimedReward?: { reward?: RawReward | null } | null;
};

const offerCategories: Record<string, OfferCategory> = {
  button_offer: OfferCategory.BUTTON_OFFER,
  fenu_offer: OfferCategory.FENU_OFFER,
  fenu_offer_recurring: OfferCategory.FENU_OFFER,
};
const statuses: Record<string, RewardActivityStatus> = {
  settled: RewardActivityStatus.SETTLED,
  pending: RewardActivityStatus.PENDING,
};
/**
 * Widened to string[] so that includes accepts whatever name the backend sends, not just the known
 * ones.
 */
const activityCategories: string[] = Object.values(FENU_ACTIVITY_CATEGORIES);
/**
 * Narrows the type for the caller: transformRawRewardOffer keeps a name that passes and turns the
 * others, null among them, into undefined.
 */
const isActivityCategory = (name?: string | null): name is FenuActivityCategory =>
  activityCategories.includes(name ?? '');

export const transformRawRewardOffer = (raw: RawOffer): RewardOfferRecord => ({
  id: raw.id,
  offerId: raw.offerId,
  points: raw.points,
  category: offerCategories[raw.category ?? ''] ?? OfferCategory.MERCHANT_OFFER,
  fenuCategory: isActivityCategory(raw.fenuOfferCategory) ? raw.fenuOfferCategory : undefined,
  isClaimed: raw.claimed,
  description: raw.description,
  merchantName: raw.merchantName,
  merchantLogo: raw.merchantLogoUrlFullSize,
  createdAt: raw.createdAt,
  buttonUrl: raw.buttonUrl,
  bannerImage: raw.bannerImageUrl,
  cashbackPercentage: raw.cashbackPercentage,
  amountFormatted: raw.amountFormatted,
});

/** One that stands by itself: the store finds it by its `offerId`. */
function toOffer(raw: RawOffer) {
  // Only offers that come as a list or as a fresh claim pass through here. The offer inside a
  // transaction goes straight to transformRawRewardOffer, so it may lack an offerId without
  // spoiling the transaction.
  if (!raw.offerId) throw new UnfitAnswer(`The claim ${raw.id} names no offer`);
  return transformRawRewardOffer(raw);
}

const toReward = ({ id, name, brandName, imageUrl, points, amount, amountFormatted }: RawReward) => ({
  id,
  name,
  brand: brandName,
  imageUrl,
  points,
  amount,
  amountFormatted,
});

/**
 * Whatever isn't 'withdraw' counts as a deposit, and a status other than 'settled' or 'pending', a
 * missing one included, shows as FAILED. So a new status from the backend needs an entry in the
 * table above, or its transactions will look failed.
 */
export const transformRawRewardTransaction = (raw: RawRewardTransaction): RewardTransactionRecord => ({
  id: raw.id,
  category: raw.category === 'withdraw' ? RewardActivityCategory.WITHDRAW : RewardActivityCategory.DEPOSIT,
  amountFormatted: raw.amountFormatted,
  originalTransactionAmountFormatted: raw.totalAmountFormatted,
  points: raw.points,
  date: raw.createdAt,
  status: statuses[raw.status ?? ''] ?? RewardActivityStatus.FAILED,
  claimedOffer: raw.claimedOffer ? transformRawRewardOffer(raw.claimedOffer) : undefined,
  claimedReward: raw.claimedReward?.reward ? toReward(raw.claimedReward.reward) : undefined,
});

/**
 * Builds a document function from an item function, so the three lists below differ only in their
 * mapping. An item function may throw, as toOffer does; readEach is what deals with it.
 */
const listOf =
  <Raw, Item>(toItem: (raw: Raw) => Item) =>
  (document: Document) =>
    readEach(deserializeJsonList<Raw>(document, true), toItem);

export const transformRawRewardTransactions = listOf(transformRawRewardTransaction);
export const transformRawRedeemableRewards = listOf(toReward);
export const transformRawRewardOffers = listOf(toOffer);
/**
 * With a single claim there is no readEach in between: an UnfitAnswer goes straight to the caller.
 */
export const transformClaimedOffer = (document: Document) => toOffer(deserializeJsonObject(document, true));

/**
 * An answer without a balance counts as 0.
 */
export const transformRawRewardWallet = (document: Document): number =>
  deserializeJsonObject(document, true)?.balance ?? 0;

/**
 * Reads the counts from the document's meta, beside the offers. Without meta the conversion still
 * gets an object to work on.
 */
export const transformRawRewardOffersMeta = ({ meta }: Document): RewardStreaks => {
  const { userWeekInteractionCount, userMonthInteractionCount } = hyphenatedObjectPropsToCamelCase(
    meta ?? {},
  );
  return { userWeekInteractionCount, userMonthInteractionCount };
};
