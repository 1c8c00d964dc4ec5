/*
 * Turns calls about income into HTTP requests and passes each answer through a transform from the
 * records module, so callers get typed records and not raw JSON. Reads and writes go through
 * `endpoint`, which takes the request and the transform; the delete goes through `removal`.
 * Creating and updating an income give back undefined, so a caller that needs the stored income
 * has to read it again.
 */
import { buildApiPayload, endpoint, removal } from '@/api/endpoint';
import { listOf, needed, recordOf, textsOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, type Raw, readList } from '@/api/records';
import { transformRawTransactions } from '@/features/money/transactions/transactionRecords';
import type { NewIncome } from './incomeActions';
import { BudgetCycleType } from './incomeEnums';
import {
  type BillingCyclePredictions,
  type Income,
  type MainIncomeCandidate,
  transformRawBillingCycle,
  transformRawIncome,
  transformRawIncomeCandidate,
  transformRawLast30DaysIncome,
  transformRawMetaIncomeCandidate,
  transformRawSelectedBillingCycle,
} from './incomeRecords';

const recurringIncomes = 'api/v1/recurring_incomes';
/**
 * Encoding keeps the id within one path segment: "a/b" becomes "a%2Fb" and can't reach a different
 * path.
 */
const oneIncome = (id: string) => `${recurringIncomes}/${encodeURIComponent(id)}`;

export const incomeUrls = {
  transactions: 'api/v1/recurring_income_candidates/candidates_transactions',
  similarCreditTransactions: (id: string) =>
    `api/v1/transactions/${encodeURIComponent(id)}/similar_credit_transactions`,
  getCandidate: 'api/v1/recurring_income_candidates/candidate_for_transactions',
  recurringIncomes,
  updateIncome: oneIncome,
  getIncome: 'api/v2/recurring/in',
  recurringIncomeCandidate: 'api/v1/recurring_income_candidates/main_recurring_income_candidate',
  getBillingCyclePredictions: 'api/v1/incomes/billing_cycle_predictions',
  dateToBillingCycle: (date: string) => `api/v1/date_sequences/find?date=${date}`,
  saveBillingCycle: 'api/v1/billing_cycle',
  getLast30DaysIncomeByAccount: 'api/v1/overdraft_protection/income',
};

/**
 * Describes the answer to the compiler only; whether `data` really has that shape is left to the
 * transforms.
 */
type One = { data: Raw };

export const incomeApi = {
  /** Credits from which the user can pick the latest paycheck. */
  getIncomes: () => endpoint(http.get<Document>(incomeUrls.transactions), transformRawTransactions),

  // The whole body goes to the transform, without a `data` wrapper. A missing `incomeDetected`
  // counts as false.
  getLast30DaysIncomeByAccount: () =>
    endpoint(http.get<object>(incomeUrls.getLast30DaysIncomeByAccount), transformRawLast30DaysIncome),

  /** The chosen credit, and earlier ones that look like it. */
  getSimilarCreditTransactions: (id: string) =>
    endpoint(http.get<Document>(incomeUrls.similarCreditTransactions(id)), transformRawTransactions),

  /** What the transactions make together; nothing where the backend sees no pay in them. */
  getCandidate: (transactionIds: readonly string[]) =>
    endpoint(
      http.post<{ data?: unknown }>(incomeUrls.getCandidate, { transaction_ids: transactionIds }),
      ({ data }) => transformRawIncomeCandidate(data),
    ),

  // `amountMax` is sent as the amount, and as text if the user typed it: "1234.5" stays "1234.5".
  // The whole candidate also travels under `params`. `isTestSide` is not sent.
  createIncome: ({ transactionIds, incomeCandidate, source }: NewIncome) =>
    endpoint(
      http.post(recurringIncomes, {
        ids: transactionIds,
        frequency: incomeCandidate.frequency,
        source,
        scheduleClassification: incomeCandidate.scheduleClassification,
        nextTransactionDate: incomeCandidate.nextTransactionDate,
        amount: incomeCandidate.amountMax,
        params: { incomeCandidate },
      }),
      () => undefined,
    ),

  // `schedule` goes out as `frequency`, the reverse of what `transformRawIncome` does when
  // reading. The id is only in the path.
  updateIncome: ({ id, amount, nextPaymentExpected, schedule }: Income) =>
    endpoint(
      http.patch(oneIncome(id), {
        recurring_income: { amount, next_payment_expected: nextPaymentExpected, frequency: schedule },
        budget_type: BudgetCycleType.PAYCHECK,
      }),
      () => undefined,
    ),

  // Hands over a function, not a started request, so the delete is sent only when `removal` calls
  // it.
  deleteIncome: (id: string) => removal(() => http.delete(oneIncome(id))),

  getIncome: () =>
    endpoint(http.get<Document>(incomeUrls.getIncome), document => readList(document, transformRawIncome)),

  // Without a candidate the first transform gives undefined, and spreading that adds no fields, so
  // the result holds `meta` alone.
  getRecurringIncomeCandidate: () =>
    endpoint(
      http.get<{ data?: unknown; meta?: unknown }>(incomeUrls.recurringIncomeCandidate, {}),
      ({ data, meta }): MainIncomeCandidate => ({
        ...transformRawIncomeCandidate(data),
        meta: transformRawMetaIncomeCandidate(meta),
      }),
    ),

  // Missing dates become an empty list, but the list of cycles has to be there. A cycle without a
  // day or words makes its transform throw.
  getBillingCyclePredictions: () =>
    endpoint(
      http.get<{ data?: unknown; meta?: { dates?: unknown } }>(incomeUrls.getBillingCyclePredictions, {}),
      ({ data, meta }): BillingCyclePredictions => ({
        predictedBillingCycles: needed(listOf(data, transformRawBillingCycle), 'billing cycles'),
        availableDates: textsOf(meta?.dates) ?? [],
      }),
    ),

  /** The cycle that a day belongs to, "YYYY-MM-DD". */
  dateToBillingCycle: (date: string) =>
    endpoint(http.get<One>(incomeUrls.dateToBillingCycle(date)), ({ data }) =>
      transformRawBillingCycle(data),
    ),

  // `data` is checked first because the transform itself would settle for an empty id.
  saveBillingCycle: (id: string) =>
    endpoint(
      http.post<One>(incomeUrls.saveBillingCycle, buildApiPayload({ date_sequence_id: id })),
      ({ data }) => transformRawSelectedBillingCycle(needed(recordOf(data), 'billing cycle')),
    ),
};
