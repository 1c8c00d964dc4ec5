import { addDays, addMonths } from 'date-fns';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import type { SubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import { getCurrentDate } from '@/utils/clock';
import { AMERICAN_DATE_FORMAT, formatDate } from '@/utils/dates';
import { pluralise } from '@/utils/text';

/** So many periods for the price of fewer. */
export type PlanDiscount = {
  selectedSubscriptionPlan: SubscriptionPlanName;
  freeAmount: number;
  paidAmount: number;
};

export const threeMonthsForOne: PlanDiscount = {
  selectedSubscriptionPlan: SubscriptionPlanName.PLUS_MONTHLY,
  freeAmount: 3,
  paidAmount: 1,
};

const isMonthly = (planName?: string) => planName === SubscriptionPlanName.PLUS_MONTHLY;

export const buildDiscountText = ({ freeAmount, paidAmount }: PlanDiscount, planName?: string) =>
  `${freeAmount} ${isMonthly(planName) ? 'months' : 'years'} of plus for the price of ${paidAmount}`;

/** "Months 2 and 3": the first one is paid. */
export function buildFreePeriods(
  { freeAmount, paidAmount }: PlanDiscount,
  plan?: Pick<SubscriptionPlan, 'name'>,
) {
  if (!plan) return '';
  const count = freeAmount - paidAmount;
  const numbers = Array.from({ length: count }, (_, i) => i + 2);
  return `${pluralise(count, isMonthly(plan.name) ? 'Month' : 'Year')} ${numbers.join(' and ')}`;
}

const nextPayment = ({ freeAmount }: PlanDiscount) => addMonths(getCurrentDate(), freeAmount);

export const buildNextPaymentDate = (discount: PlanDiscount) =>
  formatDate(nextPayment(discount), AMERICAN_DATE_FORMAT);
export const buildCancelBeforeDate = (discount: PlanDiscount) =>
  formatDate(addDays(nextPayment(discount), -1), AMERICAN_DATE_FORMAT);
