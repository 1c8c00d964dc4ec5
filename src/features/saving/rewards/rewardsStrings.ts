/*
 * Holds the wording for rewards, along with two tables that are looked up by the backend's codes:
 * one says what was done for a challenge, the other why a claim was refused. The transaction texts
 * draw on the first and the claim worker on the second.
 */
import type { FenuActivityCategory } from './rewardRecords';

/** The most shops that a user earns cashback at. */
export const MAX_MERCHANT_OFFERS = 5;

/**
 * The number 5 is written out in EMPTY_MERCHANT_OFFERS and MAX_OFFERS_MESSAGE, so both have to
 * change along with MAX_MERCHANT_OFFERS.
 */
export const rewardsStrings = {
  DAILY_CASH: 'Daily cashback',
  FENU_OFFER_HEADER: 'Challenges',
  EMPTY_MERCHANT_OFFERS:
    "Where do you shop regularly? Add up to 5 here, and you'll earn cashback without even trying.",
  MERCHANT_OFFER_DESCRIPTION: 'The places you shop every day. Fenu will tot up your cashback, no hassle.',
  MAX_OFFERS_MESSAGE:
    "You've already selected 5 offers. Unselect an existing one if you want to make changes.",
  BANK_ACCOUNT_ALREADY_USED_MESSAGE:
    'Your bank account is already receiving cashback payouts from another Fenu account',
  REDEEM_SUCCESS: 'Successfully redeemed a reward 💵',
  REDEEM_FAILURE: "We couldn't redeem that offer, try again later",
  EARNED_SO_FAR: 'Earned so far',
  SETUP_CASHBACK_CTA: '💰 Get started with daily cashback',
  SETUP_CASHBACK_COMMAND: 'Give me cashback',
  EDIT: 'Edit',
  DONE: 'Done',
  templates: {
    // One chosen shop gives "Everyday cashback - 1/5".
    MERCHANT_SUMMARY_HEADER: (count: number) => `Everyday cashback - ${count}/${MAX_MERCHANT_OFFERS}`,
    PERCENTAGE: (value?: number | null) => `${value ?? ''}%`,
  },
};

/** What has been done for a challenge. */
export const FENU_ACTIVITY_MAP: Record<FenuActivityCategory, string> = {
  budget: 'Set up your Fenu budget 📉',
  add_bills: 'Added a bill to Fenu 💸',
  add_second_login: 'Added a second account 👭',
  using_full_week: 'Chat every day for a week',
  using_full_month: 'Chat every day for a month',
};

/** Why the backend refuses to give an offer, where it says so. */
const ClaimMerchantOfferFailureReason = {
  MAX_OFFERS: 'too_many_active_offers',
  BANK_ACCOUNT_ALREADY_USED: 'bank_account_already_used_for_rewards',
} as const;

/**
 * The value type admits undefined, so that callers have to deal with a code that is not listed.
 */
const refusals: Record<string, string | undefined> = {
  [ClaimMerchantOfferFailureReason.MAX_OFFERS]: rewardsStrings.MAX_OFFERS_MESSAGE,
  [ClaimMerchantOfferFailureReason.BANK_ACCOUNT_ALREADY_USED]:
    rewardsStrings.BANK_ACCOUNT_ALREADY_USED_MESSAGE,
};
/**
 * Undefined for a missing or unknown code. The claim worker then looks the offer up in a new list
 * instead of taking the claim as refused.
 */
export const getClaimMerchantOfferErrorMessage = (code?: string) => refusals[code ?? ''];
