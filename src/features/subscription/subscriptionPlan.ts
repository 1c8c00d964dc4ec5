/** One plan of the paid offering. Amounts are decimals, as the backend sends them. */
export const transformRawSubscriptionPlan = (plan: Record<string, any>) => ({
  id: plan.id as string,
  duration: plan.duration,
  amount: plan.amount,
  currencyCode: plan.currencyCode as string,
  isVisible: plan.visible as boolean,
  name: plan.name as string,
  userFriendlyName: plan.userFriendlyName as string,
  replacementSubscriptionPlanId: plan.replacementSubscriptionPlanId as string | undefined,
  payableAmount: plan.payableAmount,
  previousPrice: plan.previousPrice,
  discount: plan.discount,
  numberOfDiscountCharges: plan.numberOfDiscountCharges as number | undefined,
  discountType: plan.discountType as string | undefined,
});
export type SubscriptionPlan = ReturnType<typeof transformRawSubscriptionPlan>;
