/*
 * Holds the wording of the subscription notices and the label of each discount type. The Record
 * type makes a new DiscountType a compile error until it has a label here.
 */
import { DiscountType } from './subscriptionEnums';

export const subscriptionSnackbarCopy = {
  ERROR_ADDING_CARD: 'There was a problem adding that card. Please try a different one',
  EXCEPTION: 'Something went wrong with that request. Please try again',
  SUB_PAYMENT_FALED: "Your Fenu Plus subscription payment didn't go through",
  IGNORE: 'Ignore',
  FIX_IT: 'Fix it now',
} as const;

/** What each kind of discount is called. */
export const discountTypes: Record<DiscountType, string> = {
  [DiscountType.INTRODUCTORY]: 'Exclusive Offer',
  [DiscountType.STUDENT_DISCOUNT_ATTRIBUTION]: 'Exclusive Offer',
};
