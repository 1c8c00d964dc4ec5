/*
 * Puts people into named card situations, mostly by calling the ordinary book functions and then
 * adjusting the result. Data and control go through putInto: it drops the old book, walks the
 * sign-up steps, sets the passcode, runs the builder chosen from the table, and plans the days if
 * a book exists. The builders share one mutable book per person, kept in books(backend), so the
 * order of these calls matters. The module gives one person a used card once, then offers a route
 * that lists everybody's card and another that changes one.
 */
import { addDays, endOfMonth, startOfMonth, subDays, subMonths } from 'date-fns';
import { walletOf } from '../advances/cards';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { takeOffCardPlan } from '../plus/subscription';
import { shippingAddressOf } from '../profile/addresses';
import {
  balanceOf,
  bookOf,
  books,
  type CardBook,
  enter,
  mainAccountOf,
  openCard,
  owedOn,
  topUp,
} from './book';
import { close, startClosing } from './closing';
import { catchUpFrom, planDays } from './days';
import { groceryStates } from './groceries';
import { choosePasscode } from './passcodes';
import { printedOn } from './processor';
import { lifetimePlans, putBefore, stepNames } from './steps';

const PASSCODE = '1234';
const MONTHS = 6;

type Order = Pick<NonNullable<CardBook['order']>, 'isReplacement' | 'isActivated'>;
/**
 * Gives an object with a single order key, to be spread into a card change. The days count back
 * from the backend's clock at the moment of the call, so 0 inside useForMonths, where the clock is
 * moved, means half a year ago.
 */
const orderedDaysAgo = (backend: Backend, person: Person, days: number, order: Order = {}) => ({
  order: {
    at: subDays(backend.now(), days).toISOString(),
    address: shippingAddressOf(backend, person),
    ...order,
  },
});

/** Half a year with the card: some money at first, more each month, and a statement for each. */
function useForMonths(backend: Backend, person: Person, change: Partial<CardBook> = {}) {
  // Keeps the clock function itself and not a time, so that the clock runs on normally once it is
  // put back.
  const { now } = backend;
  const start = subMonths(now(), MONTHS);
  backend.now = () => start;
  try {
    openCard(backend, person, {
      isPhysical: true,
      hasPin: true,
      ...orderedDaysAgo(backend, person, 0, { isActivated: true }),
      schedule: {
        id: `schedule-${person.id}`,
        cents: 7_500,
        frequency: 'monthly',
        nextOn: toDay(addDays(start, 5)),
        source: 'ach',
      },
    });
    topUp(backend, person.id, { cents: 20_000, source: 'card', hasFee: true });
  } finally {
    // Restored even if opening or topping up throws; otherwise the whole backend would stay six
    // months in the past.
    backend.now = now;
  }
  // Runs with the real clock back in place, so the months between start and the present are there
  // to catch up on.
  catchUpFrom(backend, person.id, start);
  // The change is applied only after the past has been worked through, so a state like 'lost'
  // can't affect those months. Object.assign changes the book in place and returns that same
  // object, which statement_due relies on when it pushes to it.
  return Object.assign(bookOf(backend, person.id)!, change);
}

/** A new card with the first money on it. */
function beginWith(backend: Backend, person: Person, change: Partial<CardBook> = {}) {
  openCard(backend, person, change);
  topUp(backend, person.id, { cents: 5_000, source: 'card', hasFee: false });
}

/**
 * Posts the gap between the present and the wanted balance as one correction: from 5,000 to -2,000
 * cents is a deposit of -7,000. If the balance already fits, nothing is entered.
 */
function bringTo(backend: Backend, userId: string, cents: number) {
  const deposit = cents - balanceOf(bookOf(backend, userId)!, backend.now());
  if (deposit) enter(backend, userId, { kind: 'correction', name: 'Correction', deposit });
}

/**
 * Makes a builder for a new card ordered that many days ago. The date is worked out when the
 * builder runs, not when the table is made.
 */
const ordered = (days: number) => (backend: Backend, person: Person) =>
  beginWith(backend, person, orderedDaysAgo(backend, person, days));
const used = (change: Partial<CardBook>) => (backend: Backend, person: Person) => {
  useForMonths(backend, person, change);
};

/** How somebody can stand with their card. */
const states: Record<string, (backend: Backend, person: Person) => void> = {
  none: takeOffCardPlan,
  // Nothing is left to do: putInto has already finished every step before the card, the plan among
  // them.
  subscribed: () => {},
  virtual: beginWith,
  creating: ordered(0),
  created: ordered(2),
  shipped: ordered(4),
  arrived: ordered(15),
  // The plastic card is activated, but hasPin is left unset, which is the one thing useForMonths
  // would add to such a card at its opening.
  no_pin: (backend, person) =>
    beginWith(backend, person, {
      isPhysical: true,
      ...orderedDaysAgo(backend, person, 12, { isActivated: true }),
    }),
  active: used({}),
  frozen: used({ state: 'inactive' }),
  lost: used({ state: 'lost' }),
  stolen: used({ state: 'stolen' }),
  damaged: used({ state: 'damaged' }),
  replaced: (backend, person) => {
    const replacedAt = subMonths(backend.now(), 1).toISOString();
    useForMonths(backend, person, { replacedAt });
  },
  // The new order replaces the whole order object from the opening, so its isActivated goes too
  // and the replacement counts as not yet activated, while the old card is lost.
  reissued: (backend, person) => {
    useForMonths(backend, person, {
      state: 'lost',
      replacedAt: subDays(backend.now(), 1).toISOString(),
      ...orderedDaysAgo(backend, person, 1, { isReplacement: true }),
    });
  },
  negative: (backend, person) => {
    useForMonths(backend, person);
    bringTo(backend, person.id, -2_000);
  },
  limit_reached: used({ topUpRefusal: 'limit_reached' }),
  admin_blocked: used({ topUpRefusal: 'card_is_admin_blocked' }),
  // Corrects the debt to exactly 6,000 cents, so 1,500 already owed would add 4,500, and adds a
  // matching statement for the previous calendar month, due in ten days. The balance is set last,
  // so it ends at 9,000 whatever the other entries did. Autopay is off.
  statement_due: (backend, person) => {
    const book = useForMonths(backend, person, { hasAutopay: false });
    const now = backend.now();
    const last = subMonths(now, 1);
    const cents = 6_000;
    enter(backend, person.id, { kind: 'correction', name: 'Correction', owed: cents - owedOn(book) });
    book.statements.push({
      id: `${person.id}-due`,
      cents,
      from: toDay(startOfMonth(last)),
      to: toDay(endOfMonth(last)),
      dueOn: toDay(addDays(now, 10)),
    });
    bringTo(backend, person.id, 9_000);
  },
  closing: (backend, person) => {
    useForMonths(backend, person);
    startClosing(backend, person.id);
  },
  closed: (backend, person) => {
    useForMonths(backend, person);
    close(backend, person.id);
  },
};

/**
 * The wallet refers to an account by person and account name joined with a dash. Somebody without
 * a main account loses any earlier link.
 */
function linkBank(backend: Backend, person: Person) {
  const account = mainAccountOf(person);
  walletOf(backend, person.id).account = account ? `${person.id}-${account}` : undefined;
}

const banks: Record<string, (backend: Backend, person: Person) => void> = {
  linked: (backend, person) => {
    moneyOf(backend, person.id).changes.lostBanks = [];
    linkBank(backend, person);
  },
  // The link stays in place while the bank of the first account is marked as lost. With no
  // accounts the list is simply empty.
  lost: (backend, person) => {
    linkBank(backend, person);
    const { accounts, changes } = moneyOf(backend, person.id);
    changes.lostBanks = accounts.slice(0, 1).map(({ bank }) => bank);
  },
  none: (backend, { id }) => {
    walletOf(backend, id).account = undefined;
  },
};

/**
 * The state must be a key of the table, as an unknown one throws only after the old book is gone.
 * The route checks this first.
 */
export function putInto(backend: Backend, person: Person, state: string) {
  // Removes any book, whereas reopening the card step does so only when openBookOf finds one.
  delete books(backend)[person.id];
  // Skipped for 'none', which would otherwise be given a card plan just to have it taken away
  // again.
  if (state !== 'none') putBefore(backend, person, 'credit_builder_card');
  choosePasscode(backend, person.id, PASSCODE);
  states[state]!(backend, person);
  // Without a card there are no days to plan and no groceries to begin.
  if (!bookOf(backend, person.id)) return;
  planDays(backend, person.id);
  groceryStates.ongoing!(backend, person.id);
}

/** Half a year with the card. */
export function beginWithCard(backend: Backend, person: Person) {
  putInto(backend, person, 'active');
  linkBank(backend, person);
}

export const cardControls: BackendModule = backend => {
  const { all, find } = people(backend);
  const rosa = find('builder');
  // She has had her card for half a year when the backend first starts.
  const begun = backend.keep('builderCardsBegun', () => ({ isDone: false }));
  if (rosa && !begun.isDone) {
    begun.isDone = true;
    beginWithCard(backend, rosa);
  }

  return {
    /** Everybody’s card: its books, and what is printed on the plastic one. */
    'GET _backend/builder': open(() => ({
      states: Object.keys(states),
      stages: stepNames,
      banks: Object.keys(banks),
      challenges: Object.keys(groceryStates),
      cards: Object.fromEntries(
        all.flatMap(({ id, name, email }) => {
          const book = bookOf(backend, id);
          // An empty array makes flatMap leave out people without a card.
          if (!book) return [];
          const balance = balanceOf(book, backend.now()) / 100;
          return [[name ?? email, { balance, printed: printedOn(book, true), ...book }]];
        }),
      ),
    })),

    /**
     * Puts somebody into any state: `{"who": "saver", "state": "active", "balance": 80, "bank": "lost"}`, or before a
     * step of the sign-up: `{"who": "spender", "stage": "passcode"}`. `{"who": "builder", "challenge": "won"}` is about
     * groceries.
     */
    'POST _backend/builder': open(({ body: { who, state, stage, balance, bank, lifetime, challenge } }) => {
      const person = find(String(who));
      // Object.hasOwn keeps inherited names such as 'constructor' from passing as states.
      const isState = state === undefined || Object.hasOwn(states, state);
      const isBank = bank === undefined || Object.hasOwn(banks, bank);
      const isStage = stage === undefined || stepNames.includes(stage);
      const isChallenge = challenge === undefined || Object.hasOwn(groceryStates, challenge);
      // Somebody who isn't found has no country and is refused here as well. All checks come
      // before the first change, so a refused request alters nothing.
      if (person?.country !== 'US' || !isState || !isStage || !isBank || !isChallenge) {
        throw refuse(422, {
          who: 'saver',
          states: Object.keys(states),
          stages: stepNames,
          banks: Object.keys(banks),
          challenges: Object.keys(groceryStates),
        });
      }
      // The stage comes before the state, so a state given along with it is built on top and
      // decides where the person ends up.
      if (stage) putBefore(backend, person, stage);
      if (lifetime !== undefined) lifetimePlans(backend)[person.id] = lifetime === true;
      if (state) putInto(backend, person, state);
      if (bank) banks[bank]!(backend, person);
      // Read only now, because putInto replaces the book. The challenge follows for a similar
      // reason: putInto sets the groceries to ongoing.
      const book = bookOf(backend, person.id);
      if (book && challenge) groceryStates[challenge]!(backend, person.id);
      // The balance comes in whole units and last, so no earlier change can shift it. Rounding
      // matters: 19.99 * 100 is slightly below 1,999. Without a book, balance and challenge are
      // passed over.
      if (book && balance !== undefined) bringTo(backend, person.id, Math.round(balance * 100));
      return book ?? {};
    }),
  };
};
