/*
 * Defines the sign-up for the card as an ordered table of steps that can each be finished or
 * reopened, and answers what somebody has proved, paid or can choose on the way. putBefore drives
 * the table, so its key order is the order of the sign-up. The steps keep no state of their own:
 * they write to the stages, proofs, wallet, plan, passcode and books of the backend, where the
 * questions about identity and payment read it back.
 */
import { addDays, isWeekend, parseISO } from 'date-fns';
import { addCard, cardOf, walletOf } from '../advances/cards';
import type { Backend } from '../backend';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import type { Person } from '../people';
import { endSubscription, hasCardPlan, putOnCardPlan, takeOffCardPlan } from '../plus/subscription';
import { proofStates, proofsOf } from '../profile/proofs';
import { completeStage, stagesOf } from '../profile/stages';
import { books, openBookOf } from './book';
import { choosePasscode, forgetPasscode, hasPasscode } from './passcodes';

/**
 * Each value has to be exactly 'verified'. An object without values passes too.
 */
const areProved = (states: object) => Object.values(states).every(state => state === 'verified');

/** What somebody must have proved before the card is theirs. */
export const isIdentified = (person: Person, backend: Backend) =>
  Boolean(stagesOf(backend, person.id).kyc_check?.completed) || areProved(proofStates(backend, person));

/** At first a number is only written down. */
export const softProofs = (person: Person, backend: Backend) => ({
  ...proofStates(backend, person, true),
  ssn: person.ssn ? 'verified' : 'unverified',
});
/**
 * Goes by proofs alone: unlike isIdentified, it doesn't accept a completed kyc_check stage in
 * their place.
 */
export const isSoftlyIdentified = (person: Person, backend: Backend) =>
  areProved(softProofs(person, backend));

export const paymentInputs = ({ id }: Person, backend: Backend) => ({
  status: cardOf(backend, id, 'subscription') ? 'active' : null,
  has_lifetime_builder_subscription: lifetimePlans(backend)[id] ?? false,
});
/** Whose plan needs no more payments. */
export const lifetimePlans = (backend: Backend) =>
  backend.keep('lifetimeCardPlans', () => ({}) as Record<string, boolean>);

/** Days on which the first money can come; the next payday, if it is one of them. */
export function firstTopUpDays({ id }: Person, backend: Backend) {
  const now = backend.now();
  const [min_date, max_date] = [toDay(addDays(now, 1)), toDay(addDays(now, 14))];
  const payday = moneyOf(backend, id).mainIncome?.nextDay ?? '';
  // Days are compared as text, which needs the year-first form that parseISO reads. A payday three
  // days off is taken as it is; one 20 days off is beyond the window and gives way to a week from
  // now.
  let suggested = payday >= min_date && payday <= max_date ? parseISO(payday) : addDays(now, 7);
  while (isWeekend(suggested)) suggested = addDays(suggested, -1);
  return { top_up_schedule: { min_date, max_date, suggested_date: toDay(suggested) } };
}

/**
 * putBefore calls these without looking at where the person stands, so both must cope with a step
 * that is already done or was never begun.
 */
type Step = {
  finish: (backend: Backend, person: Person) => void;
  reopen: (backend: Backend, person: Person) => void;
};

/**
 * A step whose only trace is its entry among the stages. Deleting an entry that isn't there does
 * no harm.
 */
const deed = (stage: string): Step => ({
  finish: (backend, { id }) => completeStage(backend, id, stage),
  reopen: (backend, { id }) => {
    delete stagesOf(backend, id)[stage];
  },
});

/** The way to the card, step by step, to be gone by hand in either direction. */
const steps: Record<string, Step> = {
  affordability_details: deed('affordability_details'),
  user_details: deed('user_details'),
  kyc_check: {
    finish: deed('kyc_check').finish,
    // The proofs must go along with the stage, because isIdentified is content with either.
    reopen: (backend, person) => {
      deed('kyc_check').reopen(backend, person);
      proofsOf(backend, person.id).states = {};
    },
  },
  payment_details: {
    // With ??= a card is added only if none pays for the subscription yet. The year is counted
    // from the backend's clock, so the card stays valid when that clock is moved.
    finish: (backend, { id }) => {
      const year = backend.now().getFullYear() + 3;
      walletOf(backend, id).subscription ??= addCard(backend, id, {
        last4: '4242',
        month: 8,
        year,
        brand: 'visa',
      }).id;
    },
    reopen: (backend, { id }) => {
      walletOf(backend, id).subscription = undefined;
    },
  },
  subscription: {
    finish: (backend, person) => {
      if (!hasCardPlan(backend, person)) putOnCardPlan(backend, person);
    },
    // Whoever is still 'subscribed' after leaving the card plan has that ended too, so the step is
    // fully undone.
    reopen: (backend, person) => {
      takeOffCardPlan(backend, person);
      if (person.plan === 'subscribed') endSubscription(backend, person);
    },
  },
  passcode: {
    // A passcode that somebody has already chosen is kept.
    finish: (backend, { id }) => {
      if (!hasPasscode(backend, id)) choosePasscode(backend, id, '1234');
    },
    reopen: (backend, { id }) => forgetPasscode(backend, id),
  },
  credit_builder_card: {
    // Never reached through putBefore, which finishes only steps before the named one, and this is
    // the last.
    finish: () => {},
    reopen: (backend, { id }) => {
      if (openBookOf(backend, id)) delete books(backend)[id];
    },
  },
};
export const stepNames = Object.keys(steps);

/** Somebody has done all that comes before a step, and nothing that comes after it. */
export function putBefore(backend: Backend, person: Person, name: string) {
  const position = stepNames.indexOf(name);
  for (const step of Object.values(steps).slice(position)) step.reopen(backend, person);
  for (const step of Object.values(steps).slice(0, position)) step.finish(backend, person);
}
