/*
 * Checks the texts that are worked out from discounts, prices and dates, by calling their builders
 * directly without rendering anything. One thread runs through it: a missing amount must leave a
 * readable sentence or an empty one, not a stray "undefined".
 */
import {
  buildCancelBeforeDate,
  buildDiscountText,
  buildFreePeriods,
  buildNextPaymentDate,
} from '@/features/plus/billing/discountTexts';
import { plusBillingCopy } from '@/features/plus/billing/plusBillingCopy';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { planFAQs } from './planData';
import { planUpsellCopy, reductionOf } from './planUpsellCopy';
import { upsellPagesCopy } from './upsellPagesCopy';

const discount = {
  selectedSubscriptionPlan: SubscriptionPlanName.PLUS_MONTHLY,
  freeAmount: 3,
  paidAmount: 1,
};
const monthly = { name: 'monthly' };

it('names the periods that cost nothing, and the days around the next payment', () => {
  expect(buildDiscountText(discount, 'monthly')).toBe('3 months of plus for the price of 1');
  // `freeAmount` counts the paid month as well: with 3 for the price of 1, month 1 is paid and
  // months 2 and 3 are free.
  expect([2, 3, 4].map(freeAmount => buildFreePeriods({ ...discount, freeAmount }, monthly))).toEqual([
    'Month 2',
    'Months 2 and 3',
    'Months 2 and 3 and 4',
  ]);
  // Without the billing period there is no word for it, so the text is empty.
  expect(buildFreePeriods(discount)).toBe('');

  // Months count from 0, so this is March 31, late in the evening. Three months on there is no
  // June 31, and the date must settle on June 30 and not run over into July.
  jest.useFakeTimers({ now: new Date(2025, 2, 31, 23, 30) });
  expect([buildNextPaymentDate(discount), buildCancelBeforeDate(discount)]).toEqual([
    'Jun 30, 2025',
    'Jun 29, 2025',
  ]);
  jest.useRealTimers();
});

it('reckons prices to the cent, and writes them short', () => {
  const { SAVINGS } = upsellPagesCopy.DiscountedPlusScreen;
  // 5.99 becomes 599 cents, times 3 is 1797, written "17.97"; a whole sum loses its decimals.
  expect([SAVINGS('5.99', 3), SAVINGS(5, 3)]).toEqual(['<user_currency>17.97', '<user_currency>15']);
  expect(reductionOf({ amount: '14.99', previousPrice: '19.99' })).toBe('5');
  expect(reductionOf({ amount: '14.99' })).toBe('0');
});

it('says nothing of amounts and names that are not known', () => {
  const { OnboardingSplitUpsellScreen } = upsellPagesCopy;
  const { PlusResubscribeUpsell } = plusBillingCopy;
  const { PLANS_CLOSER_LOOK, PIGGY_HEADER } = planUpsellCopy.BORROW_TAB_REDESIGN;
  // An empty plans record stands for prices that haven't loaded, which the builder's answer on
  // fees has to bear.
  const texts = [
    PlusResubscribeUpsell.SUBTITLE(undefined),
    OnboardingSplitUpsellScreen.FEATURES.SALARY.TEXT(undefined),
    PLANS_CLOSER_LOOK.FEATURES.SALARY_ADVANCE.text(),
    PLANS_CLOSER_LOOK.CTA('Plus'),
    ...PIGGY_HEADER.MESSAGES.LAPSED(),
    ...Object.values(planFAQs({})).flatMap(questions => questions.map(({ answer }) => answer)),
  ];
  expect(texts.join()).not.toMatch(/undefined|null|NaN/);
});
