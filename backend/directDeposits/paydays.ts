import { parseISO, set, subDays } from 'date-fns';
import { nextDueOn, openLoanOf, owedOn, settleAdvance } from '../advances/loans';
import type { Backend } from '../backend';
import { enter, openBookOf } from '../card/book';
import { startJob, whenJobEnds } from '../jobs';
import { knownDayOf, movementsUntil } from '../money/ledger/history';
import { lives } from '../money/ledger/lives';
import { merchants } from '../money/ledger/merchants';
import { nextDue, type Schedule } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { sendPush } from '../shell/pushes';
import { type Deposit, depositOf, holdWage, type Payment } from './deposits';

/** How long before its day pay is announced, and can be had. */
const DAYS_BEFORE = 2;
const ANNOUNCED_AT = 9;

const payOf = ({ bank }: Person) => (bank ? lives[bank.life].pay[0]! : undefined);

/** "YYYY-MM-DD": the first payday after a day; none for those whose pay nobody knows. */
export function paydayAfter(person: Person, day: Date) {
  const pay = payOf(person);
  return pay && nextDue(pay.schedule, knownDayOf(pay, person.bank!.since), day);
}

const payCycles: Partial<Record<Schedule, string>> = {
  weekly: 'weekly',
  fortnightly: 'biweekly',
  semi_monthly: 'semimonthly',
};
export const payCycleOf = (person: Person) => {
  const pay = payOf(person);
  return pay ? (payCycles[pay.schedule] ?? 'monthly') : null;
};
const paysAMonth: Record<string, number> = { weekly: 4, biweekly: 2, semimonthly: 2 };

/** The bank’s payment of a payday, which may be still to come. */
function payOn(person: Person, day: string) {
  const { bank, id } = person;
  const evening = set(parseISO(day), { hours: 23 });
  return movementsUntil({ id, ...bank! }, evening).findLast(
    each => each.day === day && each.recurring === payOf(person)!.key,
  );
}

/** In cents. */
const partOf = ({ type, amount = 0 }: Deposit['distribution'], pay: number) => {
  if (type === 'total') return pay;
  return Math.min(pay, type === 'fixed' ? amount : Math.round((pay * amount) / 100));
};

/** In cents: what comes in a usual month. */
export function depositedAMonth(person: Person, { distribution }: Deposit, now: Date) {
  const next = paydayAfter(person, now);
  const pay = next && payOn(person, next);
  return pay ? partOf(distribution, pay.cents) * (paysAMonth[payCycleOf(person)!] ?? 1) : 0;
}

/** What of it goes back for an advance that is repaid from pay. */
function owedFrom(backend: Backend, userId: string, day: string, cents: number) {
  const loan = openLoanOf(backend, userId);
  return loan?.isFromPay && nextDueOn(loan) <= day ? Math.min(owedOn(loan), cents) : 0;
}

/** Puts pay on offer at once, in the place of what the next payday would bring that is still to come. */
export function offer(backend: Backend, person: Person, topUpCents: number, repaidCents: number) {
  const { payments } = depositOf(backend, person.id);
  let day = paydayAfter(person, backend.now());
  while (day && payments.some(each => each.day === day && each.at)) day = paydayAfter(person, parseISO(day));
  if (!day) return false;
  const payment = {
    id: `pay-${person.id}-${day}`,
    day,
    cents: topUpCents + repaidCents,
    repaidCents,
    isFixed: true,
  };
  payments.splice(0, payments.length, ...payments.filter(each => each.day !== day), payment);
  sendPush(backend, person.id, 'direct_deposit_advanceable_payment_update');
  return true;
}

function announce(backend: Backend, person: Person, day: string): Payment | undefined {
  const deposit = depositOf(backend, person.id);
  const known = deposit.payments.find(each => each.day === day);
  const pay = known ?? payOn(person, day);
  if (known || !pay) return known;
  const cents = partOf(deposit.distribution, pay.cents);
  const repaidCents = owedFrom(backend, person.id, day, cents);
  const payment = { id: `pay-${person.id}-${day}`, day, cents, repaidCents };
  deposit.payments.push(payment);
  sendPush(backend, person.id, 'direct_deposit_advanceable_payment_update');
  return payment;
}

/** It comes once, on its day or before. */
export function receive(backend: Backend, person: Person, payment: Payment) {
  if (payment.at) return;
  const { id: userId } = person;
  payment.at = backend.now().toISOString();
  if (!payment.isFixed) payment.repaidCents = owedFrom(backend, userId, payment.day, payment.cents);
  if (payment.repaidCents) settleAdvance(backend, person, payment.repaidCents, { isFromPay: true });
  const pay = payOn(person, payment.day)!;
  const wage = {
    kind: 'pay' as const,
    name: merchants[pay.merchant!].name,
    merchant: pay.merchant!,
    deposit: payment.cents - payment.repaidCents,
    partOf: { id: pay.id, cents: payment.cents },
    recurring: payment.cents === pay.cents ? pay.recurring : undefined,
  };
  if (openBookOf(backend, userId)) enter(backend, userId, wage);
  else holdWage(backend, userId, wage);
  sendPush(backend, userId, 'direct_deposit_advanceable_payment_update');
}

const isGoing = ({ state }: Deposit) => state !== 'onboarding' && state !== 'cancelled';

/** The first pay makes it active. */
export function payday(backend: Backend, person: Person, day: string) {
  const deposit = depositOf(backend, person.id);
  if (deposit.skipsNext) {
    deposit.skipsNext = false;
    deposit.missedOn = day;
    deposit.payments = deposit.payments.filter(each => each.day !== day || each.at);
    return;
  }
  const payment = announce(backend, person, day);
  if (!payment) return;
  receive(backend, person, payment);
  Object.assign(deposit, { state: 'active', window: undefined, missedOn: undefined });
  sendPush(backend, person.id, 'direct_deposit_settings_state_change');
}

type Step = { userId: string; run: number; day: string };
const steps = { announced: 'payAnnounced', paid: 'payday' } as const;

/** From now on each payday brings its part, as long as nothing else is agreed. */
export function planPayday(backend: Backend, person: Person, after = backend.now()) {
  const day = paydayAfter(person, after);
  if (!day) return;
  const { run } = depositOf(backend, person.id);
  const plan = (name: string, at: Date) =>
    startJob(backend, {
      takes: Math.max(0, at.getTime() - backend.now().getTime()),
      atEnd: { name, details: { userId: person.id, run, day } satisfies Step },
    });
  plan(steps.announced, set(subDays(parseISO(day), DAYS_BEFORE), { hours: ANNOUNCED_AT }));
  // Before anybody looks at the bank.
  plan(steps.paid, set(parseISO(day), { seconds: 1 }));
}

export function startPaydays(backend: Backend) {
  const step = (act: (person: Person, day: string) => void) => (details: Step) => {
    const { userId, run, day } = details;
    const deposit = depositOf(backend, userId);
    if (deposit.run === run && isGoing(deposit)) act(people(backend).find(userId)!, day);
  };
  whenJobEnds(
    backend,
    steps.announced,
    step((person, day) => {
      if (!depositOf(backend, person.id).skipsNext) announce(backend, person, day);
    }),
  );
  whenJobEnds(
    backend,
    steps.paid,
    step((person, day) => {
      payday(backend, person, day);
      planPayday(backend, person);
    }),
  );
}

/** Lives through the paydays from a moment in the past until now. */
export function catchUpPaydays(backend: Backend, person: Person, past: Date) {
  const { now } = backend;
  const end = now();
  // What people have borrowed is reckoned back from the moment at which somebody first asks.
  openLoanOf(backend, person.id);
  try {
    for (
      let day = paydayAfter(person, past);
      day && parseISO(day) <= end;
      day = paydayAfter(person, parseISO(day))
    ) {
      const moment = set(parseISO(day), { seconds: 1 });
      backend.now = () => moment;
      payday(backend, person, day);
    }
  } finally {
    backend.now = now;
  }
}

/** Between the next payday and the one after. */
export function windowFrom(person: Person, now: Date) {
  const from = paydayAfter(person, now);
  return from && { from, to: paydayAfter(person, parseISO(from))! };
}
