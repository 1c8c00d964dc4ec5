import {
  addBusinessDays,
  addDays,
  addMilliseconds,
  differenceInCalendarDays,
  getHours,
  parseISO,
  set,
  subDays,
} from 'date-fns';
import type { Backend } from '../backend';
import { enter, openBookOf } from '../card/book';
import { startJob } from '../jobs';
import { sum } from '../money/ledger/amounts';
import type { Movement } from '../money/ledger/history';
import { toDay } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { sendPush } from '../shell/pushes';

export type Payout = 'standard' | 'express' | 'credit_builder_card_express';

type Part = { cents: number; at: string; isFromPay?: boolean };

/** An advance. Its state follows from what has happened to it, and from the clock. */
export type Loan = {
  id: string;
  userId: string;
  cents: number;
  /** What it costs to have the money at once. */
  feeCents: number;
  payout: Payout;
  askedAt: string;
  /** "YYYY-MM-DD" */
  dueOn: string;
  paidOutAt?: string;
  /** The money never came: nothing is owed. */
  hasPayoutFailed?: boolean;
  /** The last day on which it was to be collected, and wasn't. */
  missedOn?: string;
  repaid: Part[];
  /** What the repayment was taken from. */
  card?: string;
  cameByItself?: boolean;
  isFromPay?: boolean;
  /** It goes back in parts, whatever there is to take it from. */
  isInParts?: boolean;
  /** It may, where all at once fails. */
  mayBeInParts?: boolean;
};

/** The hour at which an advance is collected on its day; it takes an hour. */
const COLLECTED_AT = 18;
/** How long somebody waits between two advances, in days. */
const COOL_OFF = 2;
const ASKING_TIME = 10_000;
export const PARTS = 3;
export const DAYS_BETWEEN_PARTS = 14;

/** When the money comes that is asked for at a moment. */
export const arrivalOf: Record<Payout, (asked: Date) => Date> = {
  standard: asked => addBusinessDays(asked, 3),
  express: asked => addMilliseconds(asked, 45_000),
  credit_builder_card_express: asked => addMilliseconds(asked, 15_000),
};

/** What the seeded people have borrowed: how many days ago, for how long, and how it went. */
const pasts: Record<string, [daysAgo: number, days: number, cents: number, change?: Partial<Loan>][]> = {
  saver: [
    [190, 14, 5_000],
    [150, 14, 7_500, { payout: 'express', feeCents: 499 }],
    [118, 10, 7_500, { hasPayoutFailed: true }],
    [96, 14, 10_000, { payout: 'express', feeCents: 599, cameByItself: true }],
  ],
  juggler: [
    [130, 14, 3_000],
    [95, 14, 5_000, { payout: 'express', feeCents: 399 }],
    [15, 14, 7_500, { missedOn: 'yesterday' }],
  ],
};

const pastLoans = (now: Date, userId: string, who: string) =>
  (pasts[who] ?? []).map(([daysAgo, days, cents, change], index): Loan => {
    const asked = set(subDays(now, daysAgo), { hours: 9, minutes: 20, seconds: 0, milliseconds: 0 });
    const due = addDays(asked, days);
    const owed = cents + (change?.feeCents ?? 0);
    return {
      id: `${userId}-${index + 1}`,
      userId,
      cents,
      feeCents: 0,
      payout: 'standard',
      askedAt: asked.toISOString(),
      dueOn: toDay(due),
      ...(!change?.hasPayoutFailed && { paidOutAt: addDays(asked, 1).toISOString() }),
      ...change,
      ...(change?.missedOn && { missedOn: toDay(due) }),
      repaid:
        change?.missedOn || change?.hasPayoutFailed
          ? []
          : [{ cents: owed, at: set(due, { hours: COLLECTED_AT }).toISOString() }],
      card: '4242',
    };
  });

function seeded(backend: Backend) {
  const loans = people(backend).all.flatMap(({ id, name = '' }) => pastLoans(backend.now(), id, name));
  for (const loan of loans) if (loan.missedOn) planCollection(backend, loan, addDays(backend.now(), 1));
  return loans;
}

/** Every advance of everybody, the oldest first. */
export const loanBook = (backend: Backend) => backend.keep('loans', () => seeded(backend));
/** Gives somebody the advances of a seeded person. */
export const takeOverLoans = (backend: Backend, userId: string, who: string) =>
  loanBook(backend).push(...pastLoans(backend.now(), userId, who));
export const loansOf = (backend: Backend, userId: string) =>
  loanBook(backend).filter(loan => loan.userId === userId);

export const owedOn = ({ cents, feeCents, hasPayoutFailed, repaid }: Loan) =>
  hasPayoutFailed ? 0 : cents + feeCents - sum(repaid);

export const openLoanOf = (backend: Backend, userId: string) =>
  loansOf(backend, userId).find(loan => owedOn(loan) > 0);

/** What somebody owes, in cents. */
export function owedBy(backend: Backend, userId: string) {
  const loan = openLoanOf(backend, userId);
  return loan ? owedOn(loan) : 0;
}

/** In cents. The last part may be smaller. */
export const partOf = ({ cents, feeCents }: Loan) => Math.ceil((cents + feeCents) / PARTS);

/** "YYYY-MM-DD": when all of it falls due, or its next part. */
export function nextDueOn(loan: Loan) {
  if (!loan.isInParts) return loan.dueOn;
  const paidParts = Math.floor(sum(loan.repaid) / partOf(loan));
  return toDay(addDays(parseISO(loan.dueOn), paidParts * DAYS_BETWEEN_PARTS));
}

/** What is still to go back, and when: all at once, or part after part. */
export function duesOf(loan: Loan) {
  const owed = owedOn(loan);
  const part = loan.isInParts ? partOf(loan) : owed;
  const first = parseISO(nextDueOn(loan));
  return Array.from({ length: Math.ceil(owed / part) }, (_, i) => ({
    cents: Math.min(part, owed - i * part),
    day: toDay(addDays(first, i * DAYS_BETWEEN_PARTS)),
  }));
}

export const isBeingCollected = (loan: Loan, now: Date) =>
  nextDueOn(loan) === toDay(now) && loan.missedOn !== toDay(now) && getHours(now) === COLLECTED_AT - 1;

/** Money that hasn't come yet can't be overdue. */
export const daysOverdue = (loan: Loan, now: Date) =>
  loan.paidOutAt ? Math.max(0, differenceInCalendarDays(now, parseISO(nextDueOn(loan)))) : 0;

export function stateOf(loan: Loan, now: Date) {
  if (loan.hasPayoutFailed) return 'disbursement_failed';
  if (owedOn(loan) <= 0) return 'paid';
  if (!loan.paidOutAt) {
    const isNew = now.getTime() - Date.parse(loan.askedAt) < ASKING_TIME;
    return isNew ? 'requesting_disbursement' : 'processing_disbursement';
  }
  if (isBeingCollected(loan, now)) return 'processing_repayment';
  return nextDueOn(loan) > toDay(now) ? 'active' : 'due';
}

/** When the next advance can be had, if somebody has to wait for it. */
export function coolOffOf(backend: Backend, userId: string) {
  const last = loansOf(backend, userId)
    .flatMap(({ repaid }) => repaid.map(({ at }) => at))
    .sort()
    .at(-1);
  const end = last && addDays(parseISO(last), COOL_OFF);
  return end && end > backend.now() ? end : undefined;
}

/** What is to be paid back is a part of the budget, and nothing is covered while it is owed. */
export function tell(backend: Backend, userId: string) {
  sendPush(backend, userId, 'loan_state_change');
  sendPush(backend, userId, 'quick_cover_settings_validity_change');
  sendPush(backend, userId, 'budget_updated');
}

function tellOfMoney(backend: Backend, userId: string) {
  tell(backend, userId);
  sendPush(backend, userId, 'refresh_transactions');
}

/** What still happens to an advance by itself, by the names of the jobs. */
export const steps = { paidOut: 'advancePaidOut', collected: 'advanceCollected' } as const;

const startStep = (backend: Backend, name: string, { id }: Loan, at: Date) =>
  startJob(backend, {
    takes: at.getTime() - backend.now().getTime(),
    atEnd: { name, details: { id } },
  });

/** Has it collected in the evening of a day, unless that is over. */
export function planCollection(backend: Backend, loan: Loan, day: Date) {
  const evening = set(day, { hours: COLLECTED_AT, minutes: 0 });
  if (evening > backend.now()) startStep(backend, steps.collected, loan, evening);
}

/** No other advance ever has the same: steps that are still to come know theirs by it. */
function nextId(backend: Backend, userId: string) {
  const numbers = backend.keep('loanNumbers', () => ({ last: 100 }));
  numbers.last++;
  return `${userId}-${numbers.last}`;
}

type NewLoan = Pick<Loan, 'userId' | 'cents' | 'feeCents' | 'payout' | 'dueOn'> & Partial<Loan>;

/** Lends: the money is on its way, and the day of its return is set. */
export function lend(backend: Backend, loan: NewLoan): Loan {
  const now = backend.now();
  const id = nextId(backend, loan.userId);
  const made: Loan = { askedAt: now.toISOString(), repaid: [], ...loan, id };
  loanBook(backend).push(made);
  if (!made.paidOutAt) startStep(backend, steps.paidOut, made, arrivalOf[made.payout](now));
  planCollection(backend, made, made.missedOn ? addDays(now, 1) : parseISO(made.dueOn));
  tell(backend, made.userId);
  return made;
}

export const findLoan = (backend: Backend, id: string) => loanBook(backend).find(loan => loan.id === id);

export function payOut(backend: Backend, loan: Loan) {
  loan.paidOutAt = backend.now().toISOString();
  if (loan.payout === 'credit_builder_card_express' && openBookOf(backend, loan.userId)) {
    enter(backend, loan.userId, { kind: 'advance', name: 'Fenu cash advance', deposit: loan.cents });
  }
  tellOfMoney(backend, loan.userId);
}

/** Takes what is owed, or a part of it, from wherever. */
export function settleAdvance(
  backend: Backend,
  { id }: Pick<Person, 'id'>,
  cents = owedBy(backend, id),
  how: Pick<Part, 'isFromPay'> = {},
) {
  const loan = openLoanOf(backend, id);
  if (!loan) return;
  loan.repaid.push({ cents, at: backend.now().toISOString(), ...how });
  delete loan.missedOn;
  tellOfMoney(backend, id);
}

export function missRepayment(backend: Backend, loan: Loan) {
  loan.missedOn = toDay(backend.now());
  tell(backend, loan.userId);
}

/** An advance as the person's bank sees it: money that comes, and goes back. It is neither income nor spending. */
export function advanceMovements(backend: Backend, userId: string, account: string): Movement[] {
  return loansOf(backend, userId).flatMap((loan): Movement[] => {
    const toMovement = (name: string, cents: number, at: string, index = 0): Movement => {
      const day = toDay(parseISO(at));
      return {
        id: `advance-${loan.id}-${name}-${index}`,
        day,
        hour: getHours(parseISO(at)),
        settledOn: day,
        account,
        cents,
        description: name === 'out' ? 'Fenu cash advance' : 'Fenu advance repayment',
        category: 'excluded',
      };
    };
    return [
      ...(loan.paidOutAt && loan.payout !== 'credit_builder_card_express'
        ? [toMovement('out', loan.cents, loan.paidOutAt)]
        : []),
      // What was kept of somebody’s pay has never come to their bank.
      ...loan.repaid.flatMap(({ cents, at, isFromPay }, index) =>
        isFromPay ? [] : toMovement('back', -cents, at, index),
      ),
    ];
  });
}
