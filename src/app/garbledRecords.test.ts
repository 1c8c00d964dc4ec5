/*
 * Feeds the transforms of backend records with an object or a list where a plain value belongs,
 * and checks that no trace of it gets into the result. A proxy gives the same wrong value for
 * whatever field a transform reads, so a field that a transform starts to read later is covered
 * without a change here.
 */
import type { Raw } from '@/api/records';
import { transformRawPaymentMethodsData } from '@/features/advances/payments/paymentRecords';
import { extractEligibilityData } from '@/features/advances/salaryAdvance/eligibilityRecords';
import { extractRawSalaryAdvanceStateData } from '@/features/advances/salaryAdvance/salaryAdvanceRecords';
import { transformRawInsight } from '@/features/assistant/insights/insight';
import { transformSubscriptionCard } from '@/features/card/state/cardRecords';
import { transformRawDirectDepositDetails } from '@/features/directDeposits/state/directDepositsRecords';
import { transformRawLogin } from '@/features/money/accounts/bankRecords';
import { transformRawBill } from '@/features/money/bills/billRecord';
import { transformRawBudget, transformRawCategoryList } from '@/features/money/budget/budgetRecords';
import { transformRawIncome } from '@/features/money/income/incomeRecords';
import { transformRawTransaction } from '@/features/money/transactions/transactionRecords';
import { transformRawSubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import { transformRawRegistrationStage } from '@/features/profile/stages/registrationFlowApi';
import { transformRawRewardTransaction } from '@/features/saving/rewards/rewardTransforms';
import { takeFaults } from '@/state/testing/faults';

/** Every field of it holds the same. */
const recordOf = (value: unknown, fields: object = {}) =>
  new Proxy(fields, {
    // Fixed fields win over the wrong value. The test with in also finds what a plain object
    // inherits, so toString and the like stay the usual functions.
    get: (_, name) => (name in fields ? fields[name as never] : value),
    // The made-up name lets a transform that walks over the fields, rather than asking for them by
    // name, meet the wrong value too.
    ownKeys: () => ['anything', ...Object.keys(fields)],
    // Object.keys and spreading skip a name without an enumerable descriptor, and a proxy may
    // report a property that its target lacks only as configurable.
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  }) as Raw;

const day = '2027-01-05';
/**
 * Fields given here as real values are spared: an advance keeps its state active-loan, while its
 * other fields are garbled.
 */
const transforms: [string, (value: unknown) => unknown][] = [
  ['a bank', value => transformRawLogin({ accounts: [{ balance: value, accountName: value }], name: value })],
  ['a bill', value => transformRawBill(recordOf(value))],
  ['a budget', value => transformRawBudget(recordOf(value, { startDate: day, endDate: day }))],
  ['a category', value => transformRawCategoryList([recordOf(value)])],
  ['a card on file', value => transformSubscriptionCard(recordOf(value))],
  ['a direct deposit', value => transformRawDirectDepositDetails(recordOf(value))],
  ['an income', value => transformRawIncome(recordOf(value))],
  [
    'an insight',
    value => transformRawInsight(recordOf(value, { insightTypeData: null, tileTypeData: null })),
  ],
  ['a payment card', value => transformRawPaymentMethodsData({ subscriptionCard: recordOf(value) })],
  [
    'a step of a registration',
    value =>
      transformRawRegistrationStage({
        name: 'step',
        inputs: { top_up_schedule: { min_date: value }, provider: value },
      }),
  ],
  ['a reward', value => transformRawRewardTransaction(recordOf(value))],
  ['an advance', value => extractRawSalaryAdvanceStateData(recordOf(value, { state: 'active-loan' }))],
  ['an eligibility', value => extractEligibilityData({ eligible: true, loanAmountModifiers: value })],
  ['a plan', value => transformRawSubscriptionPlan(recordOf(value))],
  ['a payment', value => transformRawTransaction(recordOf(value, { transactionCategory: recordOf(value) }))],
];

it.each(transforms)('lets nothing into the record of %s that doesn’t belong there', (_, transform) => {
  // Turned into text, the object becomes [object Object] and the list becomes garbled; the pattern
  // below finds both, and also either value passed on whole.
  for (const value of [{ garbled: 'garbled' }, ['garbled']]) {
    // JSON writes NaN as null, which would look like an honestly empty field, so the replacer
    // gives it a name that the pattern finds.
    expect(
      JSON.stringify(transform(value), (_name, each) => (Number.isNaN(each) ? 'garbled' : each)),
    ).not.toMatch(/garbled|\[object/);
  }
  takeFaults();
});
