/*
 * Turns the backend's untyped answers about advances into typed records. Small readers take one
 * field at a time, and larger functions put their results together, so the rest of the feature
 * needn't look at raw data. A field that may be missing stays undefined or gets a default, while
 * `needed` marks those that a record can't do without. The eligibility, agreement and direct
 * deposit readers give nothing back when their key part is absent, so callers must expect that.
 */
import {
  dateOf,
  decimalOf,
  fieldsOf,
  flagOf,
  idOf,
  listOf,
  needed,
  numberOf,
  numbersOf,
  recordOf,
  textOf,
  textsOf,
} from '@/api/fields';
import { type Raw, type RawResource, readEach, toRecord } from '@/api/records';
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
function toDirectDepositsSetup(value: unknown) {
  // Stays without a value if there is no record, and `raw &&` below passes that on instead of
  // building an object of undefined fields.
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
/**
 * Derived from the reader above, so a field added there turns up here too. `Partial` lets other
 * code build one with some fields left out.
 */
export type DirectDepositsSetup = Partial<NonNullable<ReturnType<typeof toDirectDepositsSetup>>>;

export type WalletTransaction = { category?: string; createdAt: string; amountFormatted: string };
/**
 * A missing list becomes an empty one, so callers can use `find` on the result straight away. The
 * date and the amount fall back to a string, but the category stays undefined when unknown.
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
   * The state of the whole product for this user, which decides what else is filled in. The state
   * of the loan itself is in `loanStatus`.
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
 * Returns the loan's own state as `loanStatus`, not as `state`: the result is spread over the
 * common fields, where a `state` would overwrite that of the product.
 */
function toActiveLoan(raw: Raw): Partial<SalaryAdvanceData> {
  // Feeds two fields by different rules. The flag needs this record and a loan that is due; the
  // list needs the record alone. A loan in another state with two partial repayments thus has the
  // flag false but two entries in the list.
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

/**
 * Picks the fields by state. A branch is taken if the state matches and the record belonging to it
 * is there; otherwise control falls through to the last return. An active loan state without
 * `activeLoan`, for instance, yields the common fields and the direct deposit setup, with no
 * amounts.
 */
export function extractRawSalaryAdvanceStateData(raw: Raw): SalaryAdvanceData {
  const state = needed(textOf(raw.state), 'state');
  const modifier = recordOf(raw.potentialCbcLoanAmountModifier);
  const common = {
    state,
    paidLoanNumber: numberOf(raw.paidLoanNumber),
    potentialCbcLoanAmountModifier: modifier && { value: numberOf(modifier.value) },
  };
  // Read before the branches because all of them but the cool-off one hand it on.
  const directDepositsSetup = toDirectDepositsSetup(raw.directDepositsSetup);
  const offer = recordOf(raw.stickyEligibility);
  // In this state `amount` is what is on offer. With an active loan the same field holds the
  // amount of that loan, so readers must look at `state` first.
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
    return { ...common, endAt: dateOf(coolOff.endAt), endAtFormatted: textOf(coolOff.endAtFormatted) };
  }
  // Also the way out for states that have no branch above, so a new state from the backend still
  // gives a usable record.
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

/**
 * `eligible` is the one field that is sure to be there; a refusal is a full record with `eligible`
 * false, not a missing one.
 */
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
export function extractEligibilityData(rawExtra: unknown): EligibilityData | undefined {
  const extra = toRecord(rawExtra);
  const eligible = flagOf(extra.eligible);
  // Compares with undefined on purpose: a plain falsy check would also throw away the answer "not
  // eligible" and its reason.
  if (eligible === undefined) return undefined;
  return {
    eligible,
    possibleLoanAmounts: numbersOf(extra.possibleLoanAmounts),
    unlockableAmount: numberOf(extra.unlockableAmount),
    badgeUnlockableAmount: numberOf(extra.badgeUnlockableAmount),
    eligibleAmounts: numbersOf(extra.classifierSuggestedAmounts),
    ineligibleReason: textOf(extra.ineligibleReason),
    eligibleReason: textOf(extra.eligibleReason),
    classifierEligibleAmount: numberOf(extra.classifierEligibleAmount),
    loanAmountModifiers: listOf(extra.loanAmountModifiers, toModifier),
    odcEligibilityLogId: idOf(extra.odcEligibilityLogId),
  };
}

/**
 * Without `modifiedAmount` a modifier is of no use, so that number is required, while the
 * operator, the value and the unmodified amount may be missing.
 */
const toModifier = (raw: Raw): LoanAmountModifier => ({
  type: textOf(raw.type) ?? '',
  operator: textOf(raw.operator),
  value: numberOf(raw.value),
  modifiedAmount: needed(numberOf(raw.modifiedAmount), 'amount'),
  unmodifiedAmount: numberOf(raw.unmodifiedAmount),
});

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

export function toRepaymentStatus(answer: Raw): RepaymentStatusData {
  // The type argument is gone at run time, so `textOf` can't compare the text with the enum. Code
  // that switches on the method should have a default case.
  const disbursementMethod = textOf<DisbursementMethods>(answer.disbursement_method);
  const installments = listOf(answer.installments, toInstallment);
  // The last two keys are added only if they have something to say: an empty list of installments
  // has length 0, so the key is left out altogether. The fields above them are present as keys
  // even when undefined.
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

function toInstallment(raw: Raw): Installment {
  // Installments are read by camel-case keys from what `toRecord` returns, whereas the answer
  // around them is read by snake-case ones.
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
/**
 * Past loans tolerate gaps: state, amount and date fall back to a string, so one incomplete entry
 * can still be listed. The id comes from the resource itself.
 */
export const transformRawPastLoan = (raw: RawResource): PastLoan => ({
  id: raw.id,
  state: textOf(raw.state) ?? '',
  amountFormatted: textOf(raw.amountFormatted) ?? '',
  createdAt: dateOf(raw.createdAt) ?? '',
  disbursementMethod: textOf<DisbursementMethods>(raw.disbursementMethod),
});

export type RepaymentWindow = {
  /** "YYYY-MM-DD" */
  defaultRepaymentDate: string;
  availableRepaymentDates: string[];
  incomeDetectionConfidence?: IncomeDetectionConfidenceLevels;
};
export type PayoutOptions = {
  /**
   * Keyed by payout and partial, since a payout may not be on offer. Check that an entry exists
   * before reading its fee or dates.
   */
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

/** A payout that can't be read is not on offer. */
export function transformRawPayoutOptions(answer: unknown): PayoutOptions {
  // Without the options there is nothing to choose from, so they are required as a whole; a single
  // payout is dealt with further down.
  const options = needed(recordOf(toRecord(answer).loanRepaymentOptions), 'options');
  const offered = readEach(Object.entries(options), ([payout, option]) => {
    const { amount, thresholdAmounts, repaymentWindow } = recordOf(option) ?? {};
    const window = recordOf(repaymentWindow);
    // Drops thresholds whose fee can't be read and keeps the others: three steps with one
    // unreadable fee leave two. A fee read as 0 stays, because just undefined counts as
    // unreadable. If no step is left, `thresholdAmounts` becomes undefined below, not an empty
    // object.
    const steps = Object.entries(recordOf(thresholdAmounts) ?? {}).flatMap(([step, fee]) => {
      const read = decimalOf(fee);
      return read === undefined ? [] : [[step, read]];
    });
    // The pair goes back into an object under the same payout key. The default repayment date is
    // required here, while a missing list of dates becomes an empty one.
    return [
      payout,
      {
        amount: decimalOf(amount),
        thresholdAmounts: steps.length ? Object.fromEntries(steps) : undefined,
        repaymentWindow: {
          defaultRepaymentDate: needed(dateOf(window?.defaultRepaymentDate), 'day of repayment'),
          availableRepaymentDates: textsOf(window?.availableRepaymentDates) ?? [],
          incomeDetectionConfidence: textOf<IncomeDetectionConfidenceLevels>(
            window?.incomeDetectionConfidence,
          ),
        } satisfies RepaymentWindow,
      },
    ];
  });
  return { loanRepaymentOptions: Object.fromEntries(offered) };
}

/** The most that anybody can get where the user lives. */
export type OdcRanges = { localeMax?: string };

export type LoanAgreement = {
  /** Goes along with the loan: the same one never makes a second loan. */
  idempotencyRecordId: string;
  loanAgreementUrl: string;
  totalAmountRepayable: string;
};
/** Without its id a second try could make a second loan. */
export function toLoanAgreement(extra: Raw): LoanAgreement | undefined {
  // The id decides whether there is an agreement at all. The URL and the total have fallbacks, so
  // their absence doesn't discard it.
  const id = textOf(extra.idempotencyRecordId);
  return id
    ? {
        idempotencyRecordId: id,
        loanAgreementUrl: textOf(extra.loanAgreementUrl) ?? '',
        totalAmountRepayable: textOf(extra.totalAmountRepayable) ?? '',
      }
    : undefined;
}
export type LoanAgreementRequest = {
  /** "YYYY-MM-DD" */
  repaymentDate: string;
  coverAmount: number;
  payoutPriority: PayoutTypePayload;
  /** In parts, where all at once fails. */
  partialRepaymentsEnabled?: boolean;
};
/**
 * `idempotencyRecordId` is required here and has its counterpart in `LoanAgreement`, so the
 * agreement has to be fetched before the loan is asked for.
 */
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
/**
 * All fields are optional, as a failure may come with new eligibility data, with a reason, or with
 * neither.
 */
export type LoanFailureDetails = {
  /** The rules have said no: what they say now. */
  eligibilityData?: EligibilityData;
  failureReason?: string;
  /** The subscription that stands in the way. */
  failureReasonCause?: string;
};

/**
 * Builds the reader from a table of fields; `QuickCoverSettings` below takes its type from it, so
 * the two can't drift apart.
 */
export const toQuickCoverSettings = fieldsOf({
  optedIn: flagOf,
  balanceThreshold: numberOf,
  termsAndConditionsAccepted: flagOf,
  /** It would step in now. */
  valid: flagOf,
  invalidReason: textOf,
});
export type QuickCoverSettings = Partial<ReturnType<typeof toQuickCoverSettings>>;
