/*
 * Gives a movement on the wallet its words and its pictures, taken from the reward behind it. Both
 * functions look for a claimed offer first and fall back when there is none: the text to the name
 * of the redeemed reward, the picture to a table by category.
 */
import type { ImageSourcePropType } from 'react-native';
import { ImageName, Images } from '@/ui/pictures/generated/pictureTable';
import { OfferCategory, type RewardTransactionRecord } from './rewardRecords';
import { FENU_ACTIVITY_MAP } from './rewardsStrings';

export function getRewardTransactionDescription({ claimedOffer, claimedReward }: RewardTransactionRecord) {
  if (!claimedOffer) return claimedReward?.name;
  const { category, fenuCategory, description, merchantName, cashbackPercentage } = claimedOffer;
  if (category === OfferCategory.FENU_OFFER) {
    // A known challenge has its own text; otherwise the backend's description is used, with null
    // turned into undefined.
    return (fenuCategory && FENU_ACTIVITY_MAP[fenuCategory]) ?? description ?? undefined;
  }
  // Only null and undefined leave the percentage out: a 0 is shown as "0%". Without one, "Lumen "
  // is trimmed to "Lumen".
  const percentage = cashbackPercentage == null ? '' : `${cashbackPercentage}%`;
  return `${merchantName ?? ''} ${percentage}`.trimEnd();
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
  category?: string;
  rewardTransaction?: RewardTransactionRecord;
}): Icons {
  const offer = rewardTransaction?.claimedOffer;
  if (offer)
    return { primarySrc: Images[ImageName.DOLLAR_BILL], secondarySrc: offer.merchantLogo ?? undefined };
  // A missing category and one that the table lacks both end at the piggy.
  return { primarySrc: Images[pictures[category ?? ''] ?? ImageName.PIGGY] };
}
