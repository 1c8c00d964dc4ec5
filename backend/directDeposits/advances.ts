import { differenceInCalendarDays, parseISO } from 'date-fns';
import type { Backend } from '../backend';
import { people } from '../people';
import { type Deposit, depositOf } from './deposits';
import { depositedAMonth, paydayAfter } from './paydays';

/** In cents: what must come in a month, and the highest advance that it brings. */
const steps = [
  [75_000, 25_000],
  [50_000, 20_000],
  [25_000, 15_000],
] as const;

/** An advance has to be there for some days before it goes back. */
const TOO_SOON = 4;

function reasonOf(backend: Backend, userId: string, deposit: Deposit) {
  const person = people(backend).find(userId)!;
  const now = backend.now();
  if (deposit.state === 'cancelled') return 'direct_deposits_cancelled';
  if (deposit.state !== 'active') return 'waiting_for_first_deposit';
  if (deposit.missedOn) return 'overdue';
  if (depositedAMonth(person, deposit, now) < steps.at(-1)![0]) return 'not_enough_money_deposited';
  const next = paydayAfter(person, now);
  const isTooSoon = next && differenceInCalendarDays(parseISO(next), now) < TOO_SOON;
  return isTooSoon ? 'next_direct_deposit_too_soon' : undefined;
}

/** Whether somebody’s pay can bring, and repay, an advance. */
export function advanceSetupOf(backend: Backend, userId: string) {
  const deposit = depositOf(backend, userId);
  if (deposit.state === 'onboarding') return { valid: false };
  const reason = reasonOf(backend, userId, deposit);
  return reason ? { valid: false, reason } : { valid: true, payoutOptions: { standard: true } };
}

/** In cents: the highest advance that somebody’s pay brings. */
export function advanceFromPay(backend: Backend, userId: string) {
  if (!advanceSetupOf(backend, userId).valid) return 0;
  const monthly = depositedAMonth(people(backend).find(userId)!, depositOf(backend, userId), backend.now());
  return steps.find(([least]) => monthly >= least)![1];
}
