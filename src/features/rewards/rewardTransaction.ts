/*
 * Turns the backend's record of a reward payment into the shape the app keeps, and derives from
 * that shape a line of text and the pictures of a wallet movement. The transform runs first: it
 * settles the offer's category and turns absent or null parts into undefined, so the two readers
 * need only test whether an offer or a reward is there. Nothing is shared between calls but
 * constant lookup tables.
 */
import type { ImageSourcePropType } from 'react-native';
import { ImageName, Images } from '@/ui/pictures/generated/pictureTable';

export const OfferCategory = {
  MERCHANT_OFFER: 'MERCHANT_OFFER',
  FENU_OFFER: 'FENU_OFFER',
  BUTTON_OFFER: 'BUTTON_OFFER',
} as const;
export type OfferCategory = (typeof OfferCategory)[keyof typeof OfferCategory];

/** The kinds of challenges, and what has been done for each. */
const FENU_ACTIVITY_MAP: Record<string, string> = {
  budget: 'Set up your Fenu budget 📉',
  add_bills: 'Added a bill to Fenu 💸',
  add_second_login: 'Added a second account 👭',
  using_full_week: 'Chat every day for a week',
  using_full_month: 'Chat every day for a month',
};

/** The reward behind a payment into the wallet. */
export type RewardTransactionRecord = {
  id: string;
  claimedOffer?: {
    category: OfferCategory;
    fenuCategory?: string;
    description: string;
    merchantName?: string;
    merchantLogo?: string;
    cashbackPercentage: number;
  };
  claimedReward?: { name: string };
};

type RawRewardTransaction = {
  id: string;
  claimedOffer?: {
    category: string;
    fenuOfferCategory?: string;
    description: string;
    merchantName?: string;
    merchantLogoUrlFullSize?: string;
    cashbackPercentage: number;
  } | null;
  claimedReward?: { reward?: { name: string } | null } | null;
};

/**
 * A recurring Fenu offer counts as a plain one here. A name without an entry becomes
 * MERCHANT_OFFER in the transform.
 */
const categories: Record<string, OfferCategory> = {
  button_offer: OfferCategory.BUTTON_OFFER,
  fenu_offer: OfferCategory.FENU_OFFER,
  fenu_offer_recurring: OfferCategory.FENU_OFFER,
};

export const transformRawRewardTransaction = (raw: RawRewardTransaction): RewardTransactionRecord => ({
  id: raw.id,
  claimedOffer: raw.claimedOffer
    ? {
        category: categories[raw.claimedOffer.category] ?? OfferCategory.MERCHANT_OFFER,
        fenuCategory: raw.claimedOffer.fenuOfferCategory,
        description: raw.claimedOffer.description,
        merchantName: raw.claimedOffer.merchantName,
        merchantLogo: raw.claimedOffer.merchantLogoUrlFullSize,
        cashbackPercentage: raw.claimedOffer.cashbackPercentage,
      }
    : undefined,
  claimedReward: raw.claimedReward?.reward ? { name: raw.claimedReward.reward.name } : undefined,
});

/**
 * An offer takes precedence over a reward, and with neither the result is undefined. A Fenu offer
 * with fenuCategory 'budget' reads 'Set up your Fenu budget 📉', while an unlisted category falls
 * back to the offer's own description. Other offers, button offers included, join shop and rate:
 * 'Corner Shop' with 5 gives 'Corner Shop 5%'.
 */
export function getRewardTransactionDescription({ claimedOffer, claimedReward }: RewardTransactionRecord) {
  if (!claimedOffer) return claimedReward?.name;
  const { category, fenuCategory = '', description, merchantName = '', cashbackPercentage } = claimedOffer;
  if (category === OfferCategory.FENU_OFFER) return FENU_ACTIVITY_MAP[fenuCategory] ?? description;
  return `${merchantName} ${cashbackPercentage}%`;
}

const pictures: Record<string, ImageName> = {
  deposit: ImageName.PIGGY,
  overdraft_cover: ImageName.MONEY_BAG_WINGS,
  fenu_premium: ImageName.COIN_GOLD,
};

type Icons = { primarySrc: ImageSourcePropType; secondarySrc?: string };

/** The avatar of a movement on the wallet, by its category. Cashback carries the shop's logo. */
export function getWalletTransactionIcons({
  category,
  rewardTransaction,
}: {
  category: string;
  rewardTransaction?: RewardTransactionRecord;
}): Icons {
  const offer = rewardTransaction?.claimedOffer;
  // Any claimed offer wins over the category; a claimed reward alone does not, so its movement
  // gets the category's picture, or the piggy for an unlisted one.
  if (offer) return { primarySrc: Images[ImageName.DOLLAR_BILL], secondarySrc: offer.merchantLogo };
  return { primarySrc: Images[pictures[category] ?? ImageName.PIGGY] };
}
