/*
 * Turns raw backend answers into the typed records that the slice keeps. Each field goes through a
 * small converter, and the types of several records are derived from those converters, so that
 * both change together. The advance itself is read according to its state: the state picks which
 * nested object is unpacked, and the result is one flat record. Texts that a record requires fall
 * back to an empty string, while optional ones may stay undefined.
 */
import { dateOf, fieldsOf, flagOf, listOf, needed, numberOf, recordOf, textOf } from '@/api/fields';
import { type Raw, type RawResource, toRecord } from '@/api/records';
import {
  type DisbursementMethods,
  type RepaymentMethods,
  SalaryAdvanceLoanState,
  SalaryAdvanceState,
} from './salaryAdvanceEnums';

/** Advances that are repaid from the user's pay, which comes to the app. */
function toDirectDepositsSetup(value: unknown) {
  // Without an object here the result is empty rather than a record of blanks, so callers can tell
  // "no setup" from "a setup that isn't valid". The exported type strips the empty case with
  // `NonNullable`.
  const raw = recordOf(value);
  const options = recordOf(raw?.payoutOptions);
  return (
    raw && {
      valid: flagOf(raw.valid),
      reason: textOf(raw.reason),
      payoutOptions: options && { standard: flagOf(options.standard) },
    }
  );
}
export type DirectDepositsSetup = Partial<NonNullable<ReturnType<typeof toDirectDepositsSetup>>>;

export type WalletTransaction = { category?: string; createdAt: string; amountFormatted: string };
/**
 * Gives an empty list where there is none, so that `toActiveLoan` can call `find` on the result
 * without a check.
 */
const toWalletTransactions = (transactions: unknown) =>
  listOf(
    transactions,
    (raw): WalletTransaction => ({
      category: textOf(raw.category),
      createdAt: dateOf(raw.createdAt) ?? '',
      amountFormatted: textOf(raw.amountFormatted) ?? '',
    }),
  ) ?? [];

/** Texts that end in `Formatted` or `WithoutCents` are the backend's own; other amounts are numbers. */
const toLoanDetails = fieldsOf({
  daysTillDue: numberOf,
  daysOverdue: numberOf,
  dueSoon: flagOf,
  /** "YYYY-MM-DD" */
  repaymentDate: dateOf,
  disbursementStatus: textOf,
  express: flagOf,
  type: textOf,
  totalOutstanding: numberOf,
  totalOutstandingFormatted: textOf,
  totalDisbursedWithFees: numberOf,
  totalDisbursedWithFeesFormatted: textOf,
});

/** How the user's advance stands. Which fields there are hangs on the state. */
export type SalaryAdvanceData = Partial<ReturnType<typeof toLoanDetails>> & {
  /**
   * A plain string, not the enum: a state that the app doesn't know is kept and gets the common
   * fields only, plus the direct deposit setup.
   */
  state: string;
  paidLoanNumber?: number;
  potentialCbcLoanAmountModifier?: { value?: number };
  directDepositsSetup?: DirectDepositsSetup;
  amount?: string;
  expiresAt?: string;
  amountWithoutCents?: string;
  loanStatus?: string;
  /** What getting the money at once has cost. */
  expressFeeTransaction?: WalletTransaction;
  isLoanInPartialRepayment?: boolean;
  /** What has been repaid so far. */
  partialRepaymentDetails?: WalletTransaction[];
  endAt?: string;
  endAtFormatted?: string;
};

/**
 * The loan's own state is returned as `loanStatus`. Under the name `state` it would overwrite the
 * state of the advance when the caller spreads this result over the common fields. A loan that is
 * due thus gives `state` ACTIVE_LOAN and `loanStatus` DUE. Partial repayment needs both a due loan
 * and an object with the details.
 */
function toActiveLoan(raw: Raw): Partial<SalaryAdvanceData> {
  const partialRepayment = recordOf(raw.partialRepaymentDetails);
  return {
    ...toLoanDetails(raw),
    amount: textOf(raw.amountFormatted),
    amountWithoutCents: textOf(raw.amountFormattedWithoutCents),
    loanStatus: textOf(raw.state),
    expressFeeTransaction: toWalletTransactions(raw.walletTransactions).find(
      ({ category }) => category === 'odc_express_payment',
    ),
    isLoanInPartialRepayment: raw.state === SalaryAdvanceLoanState.DUE && Boolean(partialRepayment),
    partialRepaymentDetails: toWalletTransactions(partialRepayment?.walletTransactionData),
  };
}

export function extractRawSalaryAdvanceStateData(raw: Raw): SalaryAdvanceData {
  // The one field here that goes through `needed`: the branches below and the readers of the
  // record depend on it.
  const state = needed(textOf(raw.state), 'state');
  const modifier = recordOf(raw.potentialCbcLoanAmountModifier);
  const common = {
    state,
    paidLoanNumber: numberOf(raw.paidLoanNumber),
    potentialCbcLoanAmountModifier: modifier && { value: numberOf(modifier.value) },
  };
  const directDepositsSetup = toDirectDepositsSetup(raw.directDepositsSetup);
  const offer = recordOf(raw.stickyEligibility);
  // Both the state and its object have to be there. Sticky eligibility without an offer drops
  // through to the last return and keeps its state, but has no amount or expiry.
  if (state === SalaryAdvanceState.STICKY_ELIGIBILITY && offer) {
    const { amountFormatted, expiresAt } = offer;
    return { ...common, amount: textOf(amountFormatted), expiresAt: dateOf(expiresAt), directDepositsSetup };
  }
  const loan = recordOf(raw.activeLoan);
  if (state === SalaryAdvanceState.ACTIVE_LOAN && loan) {
    return { ...common, ...toActiveLoan(loan), directDepositsSetup };
  }
  const coolOff = recordOf(raw.coolOff);
  if (state === SalaryAdvanceState.COOL_OFF && coolOff) {
    // Leaves out the direct deposit setup, unlike the other returns, so selectors that read it
    // give undefined during a cool-off.
    return { ...common, endAt: dateOf(coolOff.endAt), endAtFormatted: textOf(coolOff.endAtFormatted) };
  }
  return { ...common, directDepositsSetup };
}

export type Installment = { amount: string; state: string; dueOn: string; paidOn?: string };

/**
 * The nulls come from the slice's initial state, before any answer has been stored.
 */
export type RepaymentStatusData = {
  status: string;
  repaymentDate?: string | null;
  lastRepaymentAttemptDate?: string | null;
  lastRepaymentFailureReason?: string | null;
  originalRepaymentMethod?: RepaymentMethods;
  disbursementMethod?: DisbursementMethods;
  /** False while it is being collected by itself. */
  manualRepaymentEnabled?: boolean;
  installments?: Installment[];
};

export function toRepaymentStatus(answer: Raw): RepaymentStatusData {
  // The type argument exists only for the compiler: `textOf` gets no list of methods to compare
  // the text with.
  const disbursementMethod = textOf<DisbursementMethods>(answer.disbursement_method);
  const installments = listOf(answer.installments, toInstallment);
  // The two spreads at the end leave a key out altogether when there is nothing to say. An empty
  // list of installments has length 0, and spreading 0 adds nothing, so readers find either a
  // filled list or no key.
  return {
    lastRepaymentAttemptDate: dateOf(answer.last_repayment_attempt_date),
    lastRepaymentFailureReason: textOf(answer.last_repayment_failure_reason),
    originalRepaymentMethod: textOf<RepaymentMethods>(answer.original_repayment_method),
    manualRepaymentEnabled: flagOf(answer.manual_repayment_enabled),
    repaymentDate: dateOf(answer.repayment_date),
    status: needed(textOf(answer.status), 'status'),
    ...(disbursementMethod && { disbursementMethod }),
    ...(installments?.length && { installments }),
  };
}

/**
 * `paidOn` stays undefined for an installment without a payment date, while the required fields
 * become empty strings.
 */
function toInstallment(raw: Raw): Installment {
  const { amount, state, dueOn, paidOn } = toRecord(raw);
  return {
    amount: textOf(amount) ?? '',
    state: textOf(state) ?? '',
    dueOn: dateOf(dueOn) ?? '',
    paidOn: dateOf(paidOn),
  };
}

export type PastLoan = {
  id: string;
  state: string;
  amountFormatted: string;
  createdAt: string;
  disbursementMethod?: DisbursementMethods;
};
export const transformRawPastLoan = (raw: RawResource): PastLoan => ({
  id: raw.id,
  state: textOf(raw.state) ?? '',
  amountFormatted: textOf(raw.amountFormatted) ?? '',
  createdAt: dateOf(raw.createdAt) ?? '',
  disbursementMethod: textOf<DisbursementMethods>(raw.disbursementMethod),
});

/** The most that anybody can get where the user lives. */
export type OdcRanges = { localeMax?: string };

export const toQuickCoverSettings = fieldsOf({
  optedIn: flagOf,
  balanceThreshold: numberOf,
  termsAndConditionsAccepted: flagOf,
  /** It would step in now. */
  valid: flagOf,
  invalidReason: textOf,
});
/**
 * Partial, so that the slice can start from a few changed fields when no settings are stored yet.
 */
export type QuickCoverSettings = Partial<ReturnType<typeof toQuickCoverSettings>>;
