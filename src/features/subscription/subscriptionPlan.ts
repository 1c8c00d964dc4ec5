import type { DiscountType } from './subscriptionEnums';

/** A plan as the backend sends it, its names in camel case. Amounts are decimals. */
export type RawSubscriptionPlan = {
  id: string;
  duration: string;
  amount: string;
  currencyCode: string;
  visible: boolean;
  name: string;
  userFriendlyName: string;
  replacementSubscriptionPlanId?: string;
  payableAmount: string;
  previousPrice?: string;
  discount?: string | number;
  numberOfDiscountCharges?: number;
  discountType?: DiscountType;
};

/** One plan of the paid offering. */
export const transformRawSubscriptionPlan = (plan: RawSubscriptionPlan) => ({
  id: plan.id,
  duration: plan.duration,
  amount: String(plan.amount ?? plan.payableAmount ?? ''),
  currencyCode: plan.currencyCode,
  isVisible: plan.visible,
  name: plan.name,
  userFriendlyName: plan.userFriendlyName,
  replacementSubscriptionPlanId: plan.replacementSubscriptionPlanId,
  payableAmount: String(plan.payableAmount ?? plan.amount ?? ''),
  previousPrice: plan.previousPrice,
  discount: plan.discount,
  numberOfDiscountCharges: plan.numberOfDiscountCharges,
  discountType: plan.discountType,
});
export type SubscriptionPlan = ReturnType<typeof transformRawSubscriptionPlan>;

/** What is taken off may come as "0". */
export const isDiscounted = (plan?: Pick<SubscriptionPlan, 'discount'>) =>
  Boolean(plan?.discount) && Number(plan?.discount) !== 0;
