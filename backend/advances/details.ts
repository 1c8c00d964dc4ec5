/*
 * Tells the app how somebody's advance stands and how its repayment is going. Both answers start
 * from the open loan, on which something is still owed, and derive state, dates and amounts from
 * its record and the clock. Where nothing is owed, the details fall through to the wait after a
 * repayment, then to what the eligibility check would offer. Loans count in cents, the check in
 * whole dollars.
 */
import { addDays, differenceInCalendarDays, format, parseISO } from 'date-fns';
import type { Backend } from '../backend';
import { formatMoney } from '../money/ledger/amounts';
import { toDay } from '../money/ledger/schedule';
import { people } from '../people';
import { installmentsOf } from './collection';
import { checkEligibility } from './eligibility';
import { coolOffOf, daysOverdue, isBeingCollected, nextDueOn, openLoanOf, owedOn, stateOf } from './loans';

/** How it stands with somebody's advance, or with the next one. */
export function detailsOf(backend: Backend, userId: string) {
  const now = backend.now();
  const { currency } = people(backend).find(userId)!;
  const loan = openLoanOf(backend, userId);
  if (loan) {
    const owed = owedOn(loan);
    const due = nextDueOn(loan);
    const amount = formatMoney(loan.cents, currency);
    const toTransaction = (category: string, cents: number, at: string) => ({
      category,
      created_at: at,
      amount_formatted: formatMoney(cents, currency),
    });
    // Both day counts stop at zero: three days late gives days_till_due 0 and days_overdue 3, the
    // latter only once the money has been paid out. Days written YYYY-MM-DD compare correctly as
    // text, so due_soon also holds for a day already past.
    return {
      state: 'active-loan',
      activeLoan: {
        state: stateOf(loan, now),
        type: loan.isInParts ? 'installment_loan' : 'cash_advance',
        amount_formatted: amount,
        amount_formatted_without_cents: amount.replace(/\.\d\d$/, ''),
        repayment_date: due,
        days_till_due: Math.max(0, differenceInCalendarDays(parseISO(due), now)),
        days_overdue: daysOverdue(loan, now),
        due_soon: due <= toDay(addDays(now, 2)),
        disbursement_status: loan.paidOutAt ? 'completed' : 'processing_disbursement',
        express: loan.payout !== 'standard',
        total_outstanding: owed / 100,
        total_outstanding_formatted: formatMoney(owed, currency),
        total_disbursed_with_fees: (loan.cents + loan.feeCents) / 100,
        total_disbursed_with_fees_formatted: formatMoney(loan.cents + loan.feeCents, currency),
        // A fee that had been paid on its own would stand here: ours go back with the advance.
        wallet_transactions: [],
        ...(loan.repaid.length && {
          partial_repayment_details: {
            wallet_transaction_data: loan.repaid.map(({ cents, at }) =>
              toTransaction('repayment', cents, at),
            ),
          },
        }),
      },
    };
  }
  // Comes before the check, which refuses during this wait too and would not say when it ends.
  const end = coolOffOf(backend, userId);
  if (end) {
    return {
      state: 'cool-off',
      coolOff: { end_at: end.toISOString(), end_at_formatted: format(end, 'MMMM d') },
    };
  }
  // The last suggestion is the highest step allowed, with its boost if there is one, or the next
  // step after a level-up. A refusal leaves the list empty, so this is undefined.
  const highest = checkEligibility(backend, userId).classifier_suggested_amounts.at(-1);
  if (!highest) return { state: 'check-eligibility' };
  return {
    state: 'sticky-eligibility',
    stickyEligibility: {
      amount_formatted: formatMoney(highest * 100, currency),
      expires_at: addDays(now, 7).toISOString(),
    },
  };
}

export function repaymentStatusOf(backend: Backend, userId: string) {
  const now = backend.now();
  const loan = openLoanOf(backend, userId);
  if (!loan) return { status: 'no_active_loan', manual_repayment_enabled: false };
  // The order matters: a miss outranks earlier partial repayments, until the next repayment clears
  // missedOn.
  const status = loan.missedOn
    ? 'last_repayment_failed'
    : loan.repaid.length
      ? 'partially_repaid'
      : nextDueOn(loan) > toDay(now)
        ? 'not_due'
        : 'not_attempted';
  // Paying by hand is shut from 17:00 to 18:00 on the due day, unless that day is already noted as
  // missed.
  return {
    status,
    repayment_date: nextDueOn(loan),
    ...(loan.missedOn && {
      last_repayment_attempt_date: loan.missedOn,
      last_repayment_failure_reason: 'insufficient_funds',
    }),
    manual_repayment_enabled: !isBeingCollected(loan, now),
    ...(loan.isFromPay && { original_repayment_method: 'direct_deposit' }),
    ...(loan.cameByItself && { disbursement_method: 'quick_cover' }),
    ...(loan.isInParts && { installments: installmentsOf(loan, toDay(now)) }),
  };
}
