/*
 * Turns the backend's list of suspected bills into candidates for the app, and turns candidates
 * back into the payload that confirms them. On the way in the amount becomes a number and
 * isRejected starts as false; on the way out the names become snake case and the detector's data
 * is attached again. The rejection is not part of the payload, so which candidates to pass is up
 * to the caller.
 */
import { type Document, deserializeJsonList, readEach } from '@/api/records';

/** What the detector saw. It goes back unchanged when the candidate is confirmed. */
type OriginalBillCandidateData = {
  originalSchedule?: string | null;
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

type RawBillCandidate = Omit<BillCandidate, 'nextAmountExpected' | 'isRejected'> & {
  nextAmountExpected?: string | number | null;
};

/**
 * The amount may come as text, as a number or not at all: "12.50" becomes 12.5, while null turns
 * into the text "null", parses to NaN and ends as 0.
 */
const transformRawBillCandidate = (raw: RawBillCandidate): BillCandidate => ({
  id: raw.id,
  type: raw.type,
  description: raw.description,
  displayAmount: raw.displayAmount,
  schedule: raw.schedule,
  icon: raw.icon,
  nextPaymentExpected: raw.nextPaymentExpected,
  nextAmountExpected: Number.parseFloat(String(raw.nextAmountExpected)) || 0,
  originalBillCandidateData: raw.originalBillCandidateData,
  transactionIds: raw.transactionIds,
  merchantId: raw.merchantId,
  amountRange: raw.amountRange,
  averageBillProbability: raw.averageBillProbability,
  accountName: raw.accountName,
  isRejected: false,
});

export const transformRawBillCandidates = (document: Document) =>
  readEach(deserializeJsonList<RawBillCandidate>(document, true), transformRawBillCandidate);

/**
 * Without detector data the keys are all still there but undefined, and JSON leaves such keys out.
 */
const transformBillCandidateDataToPayload = (data?: OriginalBillCandidateData | null) => ({
  original_schedule: data?.originalSchedule,
  original_amount_min: data?.originalAmountMin,
  original_amount_max: data?.originalAmountMax,
  rank: data?.rank,
  probability: data?.probability,
});

/**
 * The amount sent is the parsed number, not displayAmount, so one that came as null goes back as
 * 0.
 */
export const transformBillCandidatesToPayload = (candidates: readonly BillCandidate[]) =>
  candidates.map(candidate => ({
    id: candidate.id,
    description: candidate.description,
    amount: candidate.nextAmountExpected,
    schedule: candidate.schedule,
    next_payment_expected: candidate.nextPaymentExpected,
    merchant_id: candidate.merchantId,
    ids: candidate.transactionIds,
    original_bill_candidate_data: transformBillCandidateDataToPayload(candidate.originalBillCandidateData),
  }));
