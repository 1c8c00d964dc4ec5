import { dateOf, numberOf, recordOf, textOf, textsOf } from '@/api/fields';
import { type Document, type RawResource, readList } from '@/api/records';

/** What the detector saw. It goes back unchanged when the candidate is confirmed. */
type OriginalBillCandidateData = {
  originalSchedule?: unknown;
  originalAmountMin?: unknown;
  originalAmountMax?: unknown;
  rank?: unknown;
  probability?: unknown;
};

/** A bill that the backend has found among the transactions, and that the user has not said yes or no to. */
export type BillCandidate = {
  id: string;
  type: string;
  description: string;
  displayAmount: string;
  schedule: string;
  icon?: string | null;
  /** "YYYY-MM-DD" */
  nextPaymentExpected: string;
  nextAmountExpected: number;
  originalBillCandidateData?: OriginalBillCandidateData | null;
  transactionIds: string[];
  merchantId?: string | null;
  amountRange?: unknown;
  averageBillProbability?: unknown;
  accountName?: string | null;
  /** The user has taken it off the list. */
  isRejected: boolean;
};

const transformRawBillCandidate = (raw: RawResource): BillCandidate => ({
  id: raw.id,
  type: raw.type,
  description: textOf(raw.description) ?? '',
  displayAmount: textOf(raw.displayAmount) ?? '',
  schedule: textOf(raw.schedule) ?? '',
  icon: textOf(raw.icon),
  nextPaymentExpected: dateOf(raw.nextPaymentExpected) ?? '',
  nextAmountExpected: numberOf(raw.nextAmountExpected) ?? 0,
  originalBillCandidateData: recordOf(raw.originalBillCandidateData),
  transactionIds: textsOf(raw.transactionIds) ?? [],
  merchantId: textOf(raw.merchantId),
  amountRange: raw.amountRange,
  averageBillProbability: raw.averageBillProbability,
  accountName: textOf(raw.accountName),
  isRejected: false,
});

export const transformRawBillCandidates = (document: Document) =>
  readList(document, transformRawBillCandidate);

const transformBillCandidateDataToPayload = (data?: OriginalBillCandidateData | null) => ({
  original_schedule: data?.originalSchedule,
  original_amount_min: data?.originalAmountMin,
  original_amount_max: data?.originalAmountMax,
  rank: data?.rank,
  probability: data?.probability,
});

export const transformBillCandidatesToPayload = (candidates: readonly BillCandidate[]) =>
  candidates.map(candidate => ({
    id: candidate.id,
    description: candidate.description || undefined,
    amount: candidate.nextAmountExpected,
    schedule: candidate.schedule || undefined,
    next_payment_expected: candidate.nextPaymentExpected || undefined,
    merchant_id: candidate.merchantId,
    ids: candidate.transactionIds,
    original_bill_candidate_data: transformBillCandidateDataToPayload(candidate.originalBillCandidateData),
  }));
