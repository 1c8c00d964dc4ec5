/*
 * Holds the wording of the advance feature: fixed texts, functions that fill in a plan, a number
 * or a date, and label maps keyed by loan or repayment status. Two small helpers put day counts
 * and dates into one form for all the templates. Some templates take a finished count of days,
 * while others take a date and measure it against the present moment, so their result depends on
 * when they are called.
 */
import { differenceInDays } from 'date-fns';
import { AMERICAN_DATE_FORMAT, type DateArgument, formatDate, readDate } from '@/utils/dates';
import { pluralise } from '@/utils/text';
import {
  InstallmentLoanRepaymentStatus,
  SalaryAdvanceDirectDepositIneligibleReason,
  SalaryAdvanceLoanState,
} from './salaryAdvanceEnums';

/**
 * Puts the number in front of the word that pluralise picks for it. The number is printed as it
 * comes, zero and negatives included.
 */
const days = (count: number) => `${count} ${pluralise(count, 'day')}`;
const toAmericanDate = (date: DateArgument) => formatDate(date, AMERICAN_DATE_FORMAT);

const locked = 'Advances are locked';
/**
 * Title and message must use the same flag: without an advance, the message's "unlock them" refers
 * to the advances named in the title.
 */
const paymentFailed = (plan: string, hasAdvance: boolean) => ({
  title: hasAdvance ? 'Subscription payment failed' : locked,
  message: `Pay your ${plan} subscription fee to ${hasAdvance ? 'keep using cash advance' : 'unlock them'}`,
});

/** The texts of the advance's page, its cards and its history. */
export const tabCopy = {
  CURRENCY: '<user_currency>',
  ACTIVE_LOAN_HEADER: 'Your advance',
  REPAY_NOW: 'Repay now',
  REPAY_NOW_DISABLED: 'Auto payment is being processed today',
  SETTLE_UP: '💸 Pay now',
  WHY_THE_WAIT: '⏰ Why the wait?',
  COOLING_OFF: 'You’ve got to pause between advances. Nothing personal, just a standard cool off period.',
  PAYMENT_FAILED: 'Repayment failed, ',
  TRY_AGAIN: 'try again',
  MANAGE: 'Manage advance',
  MANAGE_LOAN: 'Manage',
  UNLOCK_ADVANCE_CHALLENGE: 'Unlock cash advance challenge',
  FINISH_CHALLENGE: 'Finish challenge to unlock a $30 advance',
  SA_CARD_TITLE: 'Manage advance',
  SA_CARD_SUBTITLE: 'Access, manage, and review your advances',
  STOPPING_ADVANCE: 'Something’s stopping you getting an advance.  Tap to find out more 💪',
  HISTORY: 'Advance timeline',
  NO_HISTORY: 'No advances yet',
  SHOW_ALL: 'Show all',
  REPAYMENTS: 'Repayments',

  LABELS: {
    PROCESSING_DISBURSEMENT: 'Processing advance',
    ACTIVE: 'Active',
    DUE: 'Due',
    PROCESSING_REPAYMENT: 'Processing repayment',
    OVERDUE: 'Overdue',
  },

  DIRECT_DEPOSIT_ADVANCE_REPAYMENT: {
    TITLE: 'Repayment details',
    INFO: 'This will come out of your next direct deposit, but you can always repay early',
  },

  ADVANCES_LOCKED: {
    // Entries of this group come in two shapes: the pending states are functions of plan and
    // advance, while CANCELLED and LAPSED are plain objects. A caller has to know which one it
    // holds before reading a title.
    ACTIVE_PENDING_CANCELLATION: (plan: string, hasAdvance: boolean) =>
      hasAdvance
        ? {
            title: `You've just cancelled ${plan}`,
            message:
              'Once you repay your current advance, you’ll need to resume your subscription to get more',
          }
        : {
            title: locked,
            message: `You've cancelled ${plan}, resume your subscription to unlock advances`,
          },
    ACTIVE_PENDING_LAPSE: paymentFailed,
    PENDING_LAPSE: paymentFailed,
    CANCELLED: {
      title: 'You still need to repay',
      message: 'Your subscription is cancelled, but you’ll still need to repay your advance',
    },
    LAPSED: {
      title: 'Resubscribe for more cash',
      message: 'Once you repay your current advance, you’ll need to resubscribe to get more',
    },
  },

  [SalaryAdvanceDirectDepositIneligibleReason.NOT_ENOUGH_MONEY_DEPOSITED]: {
    TITLE: 'Deposit is missing or too low',
    MESSAGE:
      'Either sit tight and wait for your deposit to land, or increase your deposit amount to speed things up',
  },
  [SalaryAdvanceDirectDepositIneligibleReason.OVERDUE]: {
    TITLE: 'Direct deposit not received',
    MESSAGE: 'Edit your direct deposit to get access to higher advances again',
  },
  [SalaryAdvanceDirectDepositIneligibleReason.NEXT_DIRECT_DEPOSIT_TOO_SOON]: {
    TITLE: 'Waiting for next direct deposit',
    MESSAGE: 'Boosted advances coming soon, why not get paid early in the meantime?',
  },
  DEFAULT_DIRECT_DEPOSIT_ADVANCE_UNAVAILABLE: {
    TITLE: 'Something went wrong',
    MESSAGE: 'Your direct deposit failed to boost your advances - speak to a human to fix this',
    INTERCOM_MESSAGE: 'I’m having trouble getting direct deposit-backed advances',
  },

  templates: {
    CHECK_BACK: (endAt: DateArgument) => {
      // Only full days count: 36 hours ahead gives 1, while 10 hours ahead gives 0 and so "less
      // than a day." A time already past ends up there too.
      const left = differenceInDays(readDate(endAt), new Date());
      // The full stop belongs to each branch, so none may be added after the template.
      return `Check back in ${left > 0 ? `${days(left)}.` : 'less than a day.'}`;
    },
    ARRIVES: (isExpress?: boolean) => `Will arrive within ${isExpress ? '24 hours' : '3-4 working days'}`,
    // A missing, zero or negative count reads "Due today"; 3 reads "Due within 3 days".
    DUE: (daysLeft = 0) => (daysLeft > 0 ? `Due within ${days(daysLeft)}` : 'Due today'),
    // Takes a finished count and has no special text for zero, so the caller decides whether
    // anything is overdue at all.
    OVERDUE: (daysOverdue = 0) => `${days(daysOverdue)} overdue`,
    // The amount arrives already formatted: "$30" becomes "$30 advance", and a missing one gives
    // the general name.
    ADVANCE: (amount?: string | null) => (amount ? `${amount} advance` : 'Cash advance'),
    /** A state that this version doesn't know has no label: the date stands alone. */
    STATUS: (label: string | undefined, date: DateArgument) =>
      [label, toAmericanDate(date)].filter(Boolean).join(' • '),
    // Despite its key, the text speaks of the day the advance was taken, not of a repayment.
    PAID_ON: (date: DateArgument) => `Taken ${toAmericanDate(date)}`,
    DUE_ON: (date: DateArgument) => `Due on ${toAmericanDate(date)}`,
    // The present comes first here, the other way round than in CHECK_BACK, so that a past date
    // gives a positive number: 5 days and 3 hours late counts as 5. A date still ahead would give
    // zero or less.
    OVERDUE_BY: (dueOn: DateArgument) => `${days(differenceInDays(new Date(), readDate(dueOn)))} overdue`,
  },
} as const;

/**
 * Partial, because a status can be any string: a lookup may give undefined, which STATUS above
 * copes with by leaving the label out. Several states share a text, such as the two "Terminated"
 * ones, so a label can't be traced back to its state.
 */
export const advanceHistoryStateLabels: Partial<Record<string, string>> = {
  [SalaryAdvanceLoanState.ACTIVE]: 'Active',
  [SalaryAdvanceLoanState.PAID]: 'Paid',
  [SalaryAdvanceLoanState.CHARGED_OFF]: 'Terminated',
  [SalaryAdvanceLoanState.WRITTEN_OFF]: 'Terminated',
  [SalaryAdvanceLoanState.DUE]: 'Due',
  [SalaryAdvanceLoanState.DISBURSEMENT_FAILED]: 'Failed',
  [SalaryAdvanceLoanState.DISPUTED]: 'Disputed',
  [SalaryAdvanceLoanState.PROCESSING_DISBURSEMENT]: 'Processing',
  [SalaryAdvanceLoanState.REQUESTING_DISBURSEMENT]: "On it's way",
  [SalaryAdvanceLoanState.PROCESSING_REPAYMENT]: 'Processing repayment',
  [SalaryAdvanceLoanState.CREATED]: 'Processing',
};

/**
 * DUE and OVERDUE both read as a call to pay; whoever needs to tell them apart must look at the
 * status itself.
 */
export const installmentLoanRepaymentLabels: Partial<Record<string, string>> = {
  [InstallmentLoanRepaymentStatus.DUE]: 'Pay now',
  [InstallmentLoanRepaymentStatus.NOT_DUE]: 'Not due',
  [InstallmentLoanRepaymentStatus.OVERDUE]: 'Pay now',
  [InstallmentLoanRepaymentStatus.PAID]: 'Paid',
};
