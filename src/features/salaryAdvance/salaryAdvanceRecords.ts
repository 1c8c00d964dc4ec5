import { hyphenatedObjectPropsToCamelCase, toList } from '@/api/records';
import {
  type DisbursementMethods,
  type IncomeDetectionConfidenceLevels,
  type PayoutType,
  type PayoutTypePayload,
  type RepaymentMethods,
  SalaryAdvanceLoanState,
  SalaryAdvanceState,
} from './salaryAdvanceEnums';

/** Advances that are repaid from the user's pay, which comes to the app. */
export type DirectDepositsSetup = {
  valid?: boolean;
  reason?: string;
  payoutOptions?: { standard?: boolean };
};
export type WalletTransaction = { category?: string; createdAt: string; amountFormatted: string };

/** Texts that end in `Formatted` or `WithoutCents` are the backend's own; other amounts are numbers. */
type ActiveLoanDetails = {
  daysTillDue: number;
  daysOverdue: number;
  dueSoon: boolean;
  /** "YYYY-MM-DD" */
  repaymentDate: string;
  disbursementStatus: string;
  express: boolean;
  type: string;
  totalOutstanding: number;
  totalOutstandingFormatted: string;
  totalDisbursedWithFees: number;
  totalDisbursedWithFeesFormatted: string;
};
type RawActiveLoan = ActiveLoanDetails & {
  state: string;
  amountFormatted: string;
  amountFormattedWithoutCents: string;
  walletTransactions?: WalletTransaction[];
  partialRepaymentDetails?: { walletTransactionData?: WalletTransaction[] } | null;
};
export type RawSalaryAdvanceDetails = {
  state: string;
  paidLoanNumber?: number;
  potentialCbcLoanAmountModifier?: { value?: number };
  directDepositsSetup?: DirectDepositsSetup;
  stickyEligibility?: { amountFormatted: string; expiresAt: string };
  activeLoan?: RawActiveLoan;
  coolOff?: { endAt: string; endAtFormatted: string };
};

/** How the user's advance stands. Which fields there are hangs on the state. */
export type SalaryAdvanceData = Pick<
  RawSalaryAdvanceDetails,
  'state' | 'paidLoanNumber' | 'potentialCbcLoanAmountModifier' | 'directDepositsSetup'
> &
  Partial<ActiveLoanDetails> & {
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

const toActiveLoan = ({
  state,
  amountFormatted,
  amountFormattedWithoutCents,
  walletTransactions,
  partialRepaymentDetails,
  ...details
}: RawActiveLoan): Partial<SalaryAdvanceData> => ({
  ...details,
  amount: amountFormatted,
  amountWithoutCents: amountFormattedWithoutCents,
  loanStatus: state,
  expressFeeTransaction: walletTransactions?.find(({ category }) => category === 'odc_express_payment'),
  isLoanInPartialRepayment: state === SalaryAdvanceLoanState.DUE && Boolean(partialRepaymentDetails),
  partialRepaymentDetails: partialRepaymentDetails?.walletTransactionData ?? [],
});

export function extractRawSalaryAdvanceStateData(raw: RawSalaryAdvanceDetails): SalaryAdvanceData {
  const { state, paidLoanNumber, potentialCbcLoanAmountModifier, directDepositsSetup } = raw;
  const common = { state, paidLoanNumber, potentialCbcLoanAmountModifier };
  if (state === SalaryAdvanceState.STICKY_ELIGIBILITY && raw.stickyEligibility) {
    const { amountFormatted, expiresAt } = raw.stickyEligibility;
    return { ...common, amount: amountFormatted, expiresAt, directDepositsSetup };
  }
  if (state === SalaryAdvanceState.ACTIVE_LOAN && raw.activeLoan) {
    return { ...common, ...toActiveLoan(raw.activeLoan), directDepositsSetup };
  }
  if (state === SalaryAdvanceState.COOL_OFF && raw.coolOff) {
    const { endAt, endAtFormatted } = raw.coolOff;
    return { ...common, endAt, endAtFormatted };
  }
  return { ...common, directDepositsSetup };
}

/** A bonus on one of the amounts. */
export type LoanAmountModifier = {
  type: string;
  operator?: string;
  value?: number;
  modifiedAmount: number;
  unmodifiedAmount?: number;
};

export type EligibilityData = {
  eligible: boolean;
  /** Every amount that the product offers. */
  possibleLoanAmounts?: number[];
  unlockableAmount?: number;
  badgeUnlockableAmount?: number;
  /** What the user may take, the highest last. */
  eligibleAmounts?: number[];
  ineligibleReason?: string;
  eligibleReason?: string;
  classifierEligibleAmount?: number;
  loanAmountModifiers?: LoanAmountModifier[];
  odcEligibilityLogId?: string | number;
};

/** None where the check has told nothing of its result. Every field is named, so that none of an older result stays. */
export function extractEligibilityData(rawExtra?: object): EligibilityData | undefined {
  const extra = hyphenatedObjectPropsToCamelCase(rawExtra ?? {});
  if (!Object.hasOwn(extra, 'eligible')) return undefined;
  return {
    eligible: extra.eligible,
    possibleLoanAmounts: toList(extra.possibleLoanAmounts),
    unlockableAmount: extra.unlockableAmount,
    badgeUnlockableAmount: extra.badgeUnlockableAmount,
    eligibleAmounts: toList(extra.classifierSuggestedAmounts),
    ineligibleReason: extra.ineligibleReason,
    eligibleReason: extra.eligibleReason,
    classifierEligibleAmount: extra.classifierEligibleAmount,
    loanAmountModifiers: toList(extra.loanAmountModifiers),
    odcEligibilityLogId: extra.odcEligibilityLogId,
  };
}

export type Installment = { amount: string; state: string; dueOn: string; paidOn?: string };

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

export type RawRepaymentStatus = {
  status: string;
  repayment_date?: string;
  last_repayment_attempt_date?: string;
  last_repayment_failure_reason?: string;
  original_repayment_method?: RepaymentMethods;
  disbursement_method?: DisbursementMethods;
  manual_repayment_enabled: boolean;
  installments?: object[];
};

export const toRepaymentStatus = (answer: RawRepaymentStatus): RepaymentStatusData => ({
  lastRepaymentAttemptDate: answer.last_repayment_attempt_date,
  lastRepaymentFailureReason: answer.last_repayment_failure_reason,
  originalRepaymentMethod: answer.original_repayment_method,
  manualRepaymentEnabled: answer.manual_repayment_enabled,
  repaymentDate: answer.repayment_date,
  status: answer.status,
  ...(answer.disbursement_method && { disbursementMethod: answer.disbursement_method }),
  ...(answer.installments?.length && {
    installments: answer.installments.map((each): Installment => hyphenatedObjectPropsToCamelCase(each)),
  }),
});

export type PastLoan = {
  id: string;
  state: string;
  amountFormatted: string;
  createdAt: string;
  disbursementMethod?: DisbursementMethods;
};

export type RepaymentWindow = {
  /** "YYYY-MM-DD" */
  defaultRepaymentDate: string;
  availableRepaymentDates: string[];
  incomeDetectionConfidence?: IncomeDetectionConfidenceLevels;
};
export type PayoutOptions = {
  loanRepaymentOptions: Partial<
    Record<
      PayoutType,
      {
        /** The fee. */
        amount?: string | number;
        /** From which advance on which fee holds. */
        thresholdAmounts?: Record<string, string | number>;
        repaymentWindow: RepaymentWindow;
      }
    >
  >;
};

/** The most that anybody can get where the user lives. */
export type OdcRanges = { localeMax: string | number };

export type LoanAgreement = {
  /** Goes along with the loan: the same one never makes a second loan. */
  idempotencyRecordId: string;
  loanAgreementUrl: string;
  totalAmountRepayable: string;
};
export type LoanAgreementRequest = {
  /** "YYYY-MM-DD" */
  repaymentDate: string;
  coverAmount: number;
  payoutPriority: PayoutTypePayload;
  /** In parts, where all at once fails. */
  partialRepaymentsEnabled?: boolean;
};
export type LoanRequest = {
  loanAmount: number;
  idempotencyRecordId: string;
  selectedPayoutType: PayoutTypePayload;
  selectedRepaymentDate: string;
  smsReminder: boolean;
  /** That the bank account may be charged. */
  userHasAgreedToMassACH: boolean;
  specifiedRepaymentMethod?: RepaymentMethods;
};
export type LoanFailureDetails = {
  /** The rules have said no: what they say now. */
  eligibilityData?: EligibilityData;
  failureReason?: string;
  /** The subscription that stands in the way. */
  failureReasonCause?: string;
};

export type QuickCoverSettings = {
  optedIn?: boolean;
  balanceThreshold?: number;
  termsAndConditionsAccepted?: boolean;
  /** It would step in now. */
  valid?: boolean;
  invalidReason?: string;
};
