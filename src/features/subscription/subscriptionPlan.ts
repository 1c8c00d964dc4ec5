/** What one tier of the paid offering costs, in camel case as the backend sent it. */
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
  numberOfDiscountCharges: toWholeNumber(plan.numberOfDiscountCharges),
  discountType: plan.discountType as string | undefined,
});
export type SubscriptionPlan = ReturnType<typeof transformRawSubscriptionPlan>;

function toWholeNumber(value: unknown) {
  const number = Number.parseInt(String(value), 10);
  return Number.isNaN(number) ? undefined : number;
}
