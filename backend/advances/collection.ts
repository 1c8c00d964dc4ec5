import { addDays, parseISO } from 'date-fns';
import type { Backend } from '../backend';
import { decimal, sum } from '../money/ledger/amounts';
import { type Money, moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { cardOf, notePayment, refusalOf } from './cards';
import {
  DAYS_BETWEEN_PARTS,
  type Loan,
  missRepayment,
  nextDueOn,
  owedOn,
  PARTS,
  partOf,
  planCollection,
  settleAdvance,
} from './loans';

/** Takes so much of what somebody owes from their card. */
export function repay(backend: Backend, person: Person, cents: number) {
  const card = cardOf(backend, person.id, 'advance')?.last4 ?? 'bank account';
  notePayment(backend, { user_id: person.id, for: 'repayment', cents, card });
  settleAdvance(backend, person, cents);
}

const WEEK = 7;

/** When there will be something to take it from. Whoever has no pay is tried every week. */
function nextPayday({ incomes, today }: Money): Date {
  const pay = incomes.find(({ state, nextDay }) => state !== 'rejected' && nextDay > today);
  return pay ? parseISO(pay.nextDay) : addDays(parseISO(today), WEEK);
}

/** When it is tried again. What goes back in parts has its days, as long as none has been missed. */
function nextTry(loan: Loan, money: Money, now: Date): Date {
  if (loan.missedOn) return nextPayday(money);
  if (!loan.isInParts) return addDays(now, DAYS_BETWEEN_PARTS);
  const due = parseISO(nextDueOn(loan));
  return due > now ? due : nextPayday(money);
}

/**
 * On its day an advance is taken from the card, if there is enough behind it; a part of it, where that was agreed. One
 * that is overdue is tried again each time that pay has come.
 */
export function collect(backend: Backend, loan: Loan) {
  const person = people(backend).find(loan.userId)!;
  const money = moneyOf(backend, person.id);
  const { incomes, today } = money;
  const isPayAwaited = incomes.length > 0 && !incomes.some(({ payments }) => payments[0]?.day === today);
  if (loan.missedOn && isPayAwaited) {
    planCollection(backend, loan, nextPayday(money));
    return;
  }
  const owed = owedOn(loan);
  const part = Math.min(owed, partOf(loan));
  const main = money.accounts.find(account => account.main);
  const card = cardOf(backend, person.id, 'advance');
  const held = main && card && !refusalOf(backend, card) ? main.cents : 0;
  const amounts = loan.isInParts ? [part] : loan.mayBeInParts ? [owed, part] : [owed];
  const cents = amounts.find(amount => amount <= held);
  if (cents) repay(backend, person, cents);
  else missRepayment(backend, loan);
  if (owedOn(loan) > 0) planCollection(backend, loan, nextTry(loan, money, backend.now()));
}

/** The parts in which an advance goes back, a fortnight apart; the last one makes up for the odd cents. */
export function installmentsOf(loan: Loan, today: string) {
  const part = partOf(loan);
  const last = loan.cents + loan.feeCents - part * (PARTS - 1);
  let repaid = sum(loan.repaid);
  return Array.from({ length: PARTS }, (_, index) => {
    const cents = index === PARTS - 1 ? last : part;
    const due = toDay(addDays(parseISO(loan.dueOn), index * DAYS_BETWEEN_PARTS));
    const isPaid = repaid >= cents;
    repaid -= cents;
    const state = due < today ? 'overdue' : due === today ? 'due' : 'not_due';
    return {
      amount: decimal(cents),
      due_on: due,
      state: isPaid ? 'paid' : state,
      ...(isPaid && { paid_on: toDay(parseISO((loan.repaid[index] ?? loan.repaid.at(-1)!).at)) }),
    };
  });
}
