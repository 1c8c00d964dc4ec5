/*
 * Sets up one person's loan for a named state. The table turns a state's name into changes, and
 * lendTo first removes that person's recent loans, then spreads the changes over a default loan of
 * 7,500 cents. A state that gives undefined gets no new loan, so lendTo calls tell itself.
 */
import { addDays } from 'date-fns';
import type { Backend } from '../backend';
import { toDay } from '../money/ledger/schedule';
import { people } from '../people';
import { type Loan, lend, loanBook, tell } from './loans';

/**
 * Changes the date it is given, so pass it a fresh one, as addDays returns, and not the caller's
 * `now`.
 */
const noon = (day: Date) => new Date(day.setHours(12, 0, 0, 0)).toISOString();

/** How an advance can stand, as changes to one that came a week ago and is due in a week. */
export const advanceStates: Record<string, (now: Date) => Partial<Loan> | undefined> = {
  none: () => undefined,
  /** Has never borrowed. */
  never: () => undefined,
  // The explicit undefined matters: spread over the default loan, it wipes out its payout date.
  requested: now => ({ askedAt: now.toISOString(), paidOutAt: undefined }),
  active: () => ({}),
  express: () => ({ payout: 'express', feeCents: 499 }),
  due: now => ({ dueOn: toDay(now) }),
  overdue: now => ({ dueOn: toDay(addDays(now, -3)), missedOn: toDay(addDays(now, -3)) }),
  part_repaid: now => ({ dueOn: toDay(now), repaid: [{ cents: 2_500, at: noon(addDays(now, -1)) }] }),
  payout_failed: now => ({ askedAt: now.toISOString(), paidOutAt: undefined, hasPayoutFailed: true }),
  quick_cover: () => ({ payout: 'express', feeCents: 499, cameByItself: true }),
  from_pay: () => ({ isFromPay: true }),
  in_parts: () => ({ isInParts: true }),
  // Repays the whole 7,500 cents that lendTo lends by default, so the two numbers have to change
  // together.
  cool_off: now => ({ repaid: [{ cents: 7_500, at: now.toISOString() }] }),
};

/** Puts somebody into a state, whatever they have borrowed of late. */
export function lendTo(backend: Backend, who: string, state: string) {
  const userId = people(backend).find(who)!.id;
  const now = backend.now();
  const book = loanBook(backend);
  const since = state === 'never' ? '' : addDays(now, -30).toISOString();
  const goes = (loan: Loan) => loan.userId === userId && loan.askedAt > since;
  // Refilled in place, because assigning a new array would change nothing but this variable.
  book.splice(0, book.length, ...book.filter(loan => !goes(loan)));
  const change = advanceStates[state]!(now);
  if (change) {
    lend(backend, {
      userId,
      cents: 7_500,
      feeCents: 0,
      payout: 'standard',
      askedAt: noon(addDays(now, -7)),
      paidOutAt: noon(addDays(now, -6)),
      dueOn: toDay(addDays(now, 7)),
      ...change,
    });
  } else tell(backend, userId);
}
