import { differenceInCalendarDays, format, subDays } from 'date-fns';
import type { Backend, BackendModule } from './backend';
import { document, resource } from './jsonApi';
import { formatMoney } from './money/amounts';
import { type Person, people } from './people';
import { sendPush } from './pushes';

/** What somebody owes whose repayment has failed. */
export const ADVANCE_CENTS = 7_500;
/** The most that anybody can get. */
const MOST_CENTS = 25_000;

/** What somebody owes, in cents. */
export const owedBy = ({ advance }: Person) => (advance === 'repaymentFailed' ? ADVANCE_CENTS : 0);

/** The whole of it is repaid, from wherever. */
export function settleAdvance(backend: Backend, person: Person) {
  person.advance = 'none';
  sendPush(backend, person.id, 'loan_state_change');
}

/** Cash advances, as far as the app asks about them. */
export const salaryAdvance: BackendModule = backend => {
  const hasFailed = (userId: string) => people(backend).find(userId)?.advance === 'repaymentFailed';
  const yesterday = () => subDays(backend.now(), 1);

  function openLoan({ currency }: Person) {
    const amount = formatMoney(ADVANCE_CENTS, currency);
    return {
      state: 'due',
      type: 'cash_advance',
      amountFormatted: amount,
      amountFormattedWithoutCents: amount,
      repaymentDate: format(yesterday(), 'yyyy-MM-dd'),
      daysTillDue: 0,
      daysOverdue: differenceInCalendarDays(backend.now(), yesterday()),
      dueSoon: false,
      disbursementStatus: 'completed',
      express: false,
      totalOutstanding: ADVANCE_CENTS / 100,
      totalOutstandingFormatted: amount,
      totalDisbursedWithFees: ADVANCE_CENTS / 100,
      totalDisbursedWithFeesFormatted: amount,
      walletTransactions: [],
    };
  }

  return {
    'GET api/v1/odc_details': ({ userId }) => {
      const person = people(backend).find(userId)!;
      const details = hasFailed(userId)
        ? { state: 'active-loan', activeLoan: openLoan(person) }
        : { state: 'check-eligibility' };
      return document(resource('odc-detail', userId, { paidLoanNumber: 0, ...details }));
    },
    'GET api/v1/odc_ranges': () => ({ locale_max: MOST_CENTS / 100 }),
    'GET api/v2/fenu_plus/loans/past_loans': () => document([]),
    'GET api/v2/fenu_plus/loans/repayment_status': ({ userId }) => {
      const day = format(yesterday(), 'yyyy-MM-dd');
      return hasFailed(userId)
        ? {
            status: 'last_repayment_failed',
            repayment_date: day,
            last_repayment_attempt_date: day,
            last_repayment_failure_reason: 'insufficient_funds',
            manual_repayment_enabled: true,
          }
        : { status: 'no_active_loan', manual_repayment_enabled: false };
    },
  };
};
