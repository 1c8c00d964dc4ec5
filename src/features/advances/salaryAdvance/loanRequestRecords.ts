import { dateOf, decimalOf, needed, recordOf, textOf, textsOf } from '@/api/fields';
import { type Raw, readEach, toRecord } from '@/api/records';
import type { EligibilityData } from './eligibilityRecords';
import type {
  IncomeDetectionConfidenceLevels,
  PayoutType,
  PayoutTypePayload,
  RepaymentMethods,
} from './salaryAdvanceEnums';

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

/** A payout that can't be read is not on offer. */
export function transformRawPayoutOptions(answer: unknown): PayoutOptions {
  const options = needed(recordOf(toRecord(answer).loanRepaymentOptions), 'options');
  const offered = readEach(Object.entries(options), ([payout, option]) => {
    const { amount, thresholdAmounts, repaymentWindow } = recordOf(option) ?? {};
    const window = recordOf(repaymentWindow);
    const steps = Object.entries(recordOf(thresholdAmounts) ?? {}).flatMap(([step, fee]) => {
      const read = decimalOf(fee);
      return read === undefined ? [] : [[step, read]];
    });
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

export type LoanAgreement = {
  /** Goes along with the loan: the same one never makes a second loan. */
  idempotencyRecordId: string;
  loanAgreementUrl: string;
  totalAmountRepayable: string;
};
/** Without its id a second try could make a second loan. */
export function toLoanAgreement(extra: Raw): LoanAgreement | undefined {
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
