import { decimalOf, flagOf, numberOf, textOf } from '@/api/fields';
import type { Raw } from '@/api/records';
import type { DiscountType } from './subscriptionEnums';

/** One plan of the paid offering. It comes with its names in camel case, and amounts are decimals. */
export const transformRawSubscriptionPlan = (plan: Raw) => {
  const amount = decimalOf(plan.amount);
  const payableAmount = decimalOf(plan.payableAmount);
  return {
    id: textOf(plan.id) ?? '',
    duration: textOf(plan.duration) ?? '',
    amount: amount ?? payableAmount ?? '',
    currencyCode: textOf(plan.currencyCode),
    isVisible: flagOf(plan.visible),
    name: textOf(plan.name) ?? '',
    userFriendlyName: textOf(plan.userFriendlyName) ?? '',
    replacementSubscriptionPlanId: textOf(plan.replacementSubscriptionPlanId),
    payableAmount: payableAmount ?? amount ?? '',
    previousPrice: decimalOf(plan.previousPrice),
    discount: decimalOf(plan.discount),
    numberOfDiscountCharges: numberOf(plan.numberOfDiscountCharges),
    discountType: textOf<DiscountType>(plan.discountType),
  };
};
export type SubscriptionPlan = ReturnType<typeof transformRawSubscriptionPlan>;

/** What is taken off may come as "0". */
export const isDiscounted = (plan?: Pick<SubscriptionPlan, 'discount'>) =>
  Boolean(plan?.discount) && Number(plan?.discount) !== 0;
