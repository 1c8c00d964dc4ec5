import { addDays, parseISO, subDays } from 'date-fns';
import { advanceMovements, duesOf, nextDueOn, openLoanOf, owedOn } from '../../advances/loans';
import type { Backend } from '../../backend';
import {
  balanceOf,
  CARD_ACCOUNT,
  cardAccountId,
  cardMovements,
  depositIn,
  isOnlyMoved,
  openBookOf,
  owedOn as owedOnCard,
  withoutWages,
} from '../../card/book';
import { orderCard } from '../../card/ordering';
import { latestArrivalFrom, shippingOf } from '../../card/shipping';
import { isOnWaitlist, joinWaitlist } from '../../card/waitlist';
import { depositOf } from '../../directDeposits/deposits';
import { type Person, people } from '../../people';
import { bookOf, heldIn, isOpen, move, walletMovements } from '../../saving/book';
import { sum } from './amounts';
import { type Category, categories } from './categories';
import { nextPayment } from './expectations';
import { knownDayOf, type Movement, movementsUntil } from './history';
import { type Bank, lives, type Recurring } from './lives';
import { type MerchantKey, merchants } from './merchants';
import type { Account, BudgetChoices, Login, Place, Regular, Said, Transaction } from './records';
import { toDay } from './schedule';

/** What someone changed about their money. */
type Changes = {
  hiddenAccounts: string[];
  removedAccounts: string[];
  mainAccount?: string;
  /** The day on which another bank took the place of the former one: what we moved before went there. */
  changedBankOn?: string;
  /** When the user linked or repaired a bank, by its key. */
  linkedAt?: Record<string, number>;
  /** Banks that let nobody in any more, by their keys. */
  lostBanks?: string[];
  customCategories: Category[];
  essentialCategories: string[];
  categoryOfTransaction: Record<string, { categoryId: string; on: string }>;
  categoryOfDescription: Record<string, { categoryId: string; on: string }>;
  duplicates: string[];
  regulars: Record<string, Said>;
  /** Bills that the user made out of transactions. */
  addedBills: (Recurring & { nextDay: string })[];
  /** The income that the user has called the main one last. */
  mainIncome?: string;
  budget?: BudgetChoices;
};

/** How long it takes to read a bank that was just linked, in milliseconds. */
export const IMPORT_TIME = 6000;

/** What holds for single payments, and for the bills and the pay that they belong to. */
const nothingSaid = () => ({ categoryOfTransaction: {}, duplicates: [], regulars: {}, addedBills: [] });

const untouched = (): Changes => ({
  hiddenAccounts: [],
  removedAccounts: [],
  customCategories: [],
  essentialCategories: ['3', '9', '15', '18'],
  categoryOfDescription: {},
  ...nothingSaid(),
});

/** Somebody has other money from now on: what they said of the old doesn’t hold for it. */
export function beginAnew(changes: Changes, changedBankOn: string) {
  Object.assign(changes, nothingSaid(), { mainAccount: undefined, mainIncome: undefined, changedBankOn });
  Object.assign(changes.budget ?? {}, { hasNoIncome: undefined, hasCheckedBills: undefined });
}

export type Money = ReturnType<typeof moneyOf>;

/** Everything about a person's money at a moment. The endpoints and the assistant read the same. */
export function moneyOf(backend: Backend, personId: string, now = backend.now()) {
  const person: Person | undefined = people(backend).find(personId);
  if (!person) throw new Error(`No person ${personId}`);
  const all = backend.keep<Record<string, Changes>>('money', () => ({}));
  all[personId] ??= untouched();
  const changes = all[personId];
  const today = toDay(now);

  const plan = person.bank && lives[person.bank.life];
  const lived = person.bank
    ? withoutWages(backend, personId, movementsUntil({ id: personId, ...person.bank }, now))
    : [];
  const ours = [
    ...(plan ? advanceMovements(backend, personId, plan.accounts[0]!.key) : []),
    ...(plan ? walletMovements(backend, personId, now) : []),
    ...cardMovements(backend, personId, now),
  ];
  const { changedBankOn = '' } = changes;
  const movements = withOurs(
    lived,
    ours.filter(({ account, day }) => account === CARD_ACCOUNT || day >= changedBankOn),
  );
  const advance = openLoanOf(backend, personId);
  const card = openBookOf(backend, personId);
  const accountId = (key: string) => `${personId}-${key}`;
  const isLinked = (key: string) => !changes.removedAccounts.includes(accountId(key));
  const linked = movements.filter(({ account }) => isLinked(account));
  const isImporting = (bank?: string) => now.getTime() < (changes.linkedAt?.[bank ?? ''] ?? 0) + IMPORT_TIME;
  const beingRead = (plan?.accounts ?? []).filter(({ bank }) => isImporting(bank)).map(({ key }) => key);

  const allCategories: Category[] = [...Object.values(categories), ...changes.customCategories];
  const categoryById = new Map(allCategories.map(each => [each.id, each]));

  const regulars: (Recurring & { nextDay?: string })[] = plan
    ? [...plan.pay, ...plan.bills, ...changes.addedBills]
    : [];
  const stateOf = ({ key, unconfirmed }: Recurring) =>
    changes.regulars[accountId(key)]?.state ??
    (unconfirmed || person.bank?.isNew ? 'candidate' : 'confirmed');
  const confirmed = new Set(regulars.filter(each => stateOf(each) === 'confirmed').map(({ key }) => key));

  function toTransaction(movement: Movement): Transaction {
    const { id, day, hour, settledOn, cents, description, merchant } = movement;
    const choice = changes.categoryOfTransaction[id] ?? changes.categoryOfDescription[description];
    const recurring = movement.recurring ?? changes.addedBills.find(bill => bill.merchant === merchant)?.key;
    const regularId = recurring && confirmed.has(recurring) ? accountId(recurring) : undefined;
    // Written out field by field: a year holds a thousand of them, and copying with "..." takes ten times as long.
    return {
      id,
      day,
      hour,
      settledOn,
      cents,
      description,
      recurring,
      internalCategory: movement.internalCategory,
      accountId: accountId(movement.account),
      category: (choice && categoryById.get(choice.categoryId)) ?? categories[movement.category],
      merchant: merchant && places[merchant],
      updatedOn: choice && choice.on > settledOn ? choice.on : settledOn,
      billId: cents < 0 ? regularId : undefined,
      incomeId: cents > 0 ? regularId : undefined,
    };
  }

  const newestFirst = linked
    .filter(({ id, account }) => !changes.duplicates.includes(id) && !beingRead.includes(account))
    .map(toTransaction)
    .reverse();
  const transactions = newestFirst.filter(({ settledOn }) => settledOn <= today);
  const pending = newestFirst.filter(({ settledOn }) => settledOn > today);

  const accounts: Account[] = (plan?.accounts ?? [])
    .filter(({ key }) => isLinked(key))
    .map(account => {
      const posted = linked.filter(each => each.account === account.key && each.settledOn <= today);
      const id = accountId(account.key);
      return {
        ...account,
        id,
        cents: account.openingCents + sum(posted),
        count: beingRead.includes(account.key) ? 0 : posted.length,
        hidden: changes.hiddenAccounts.includes(id),
        main: false,
      };
    });
  const main = accounts.find(({ id }) => id === changes.mainAccount) ?? accounts[0];
  if (main) main.main = true;
  const visible = accounts.filter(({ hidden }) => !hidden);

  const statusOf = ({ key, status }: Bank): Login['status'] => {
    if (isImporting(key)) return 'importing';
    if (changes.lostBanks?.includes(key)) return 'needs_reconnect';
    return changes.linkedAt?.[key] ? 'active' : status;
  };
  const logins: Login[] = (plan?.banks ?? [])
    .map(bank => ({
      ...bank,
      id: accountId(bank.key),
      status: statusOf(bank),
      accounts: accounts.filter(account => account.bank === bank.key),
    }))
    .filter(login => login.accounts.length > 0);

  function toRegular(each: Recurring & { nextDay?: string }): Regular {
    const id = accountId(each.key);
    const payments = transactions.filter(({ recurring }) => recurring === each.key);
    const seen = { schedule: each.schedule, known: each.nextDay ?? knownDayOf(each, person!.bank!.since) };
    const days = payments.map(({ day }) => day);
    let said: Said = changes.regulars[id] ?? {};
    let next = nextPayment(seen, said, days, now);
    if (said.later && next.nextDay >= said.later.from) {
      said = { ...said, ...said.later, later: undefined };
      next = nextPayment(seen, said, days, now);
    }
    return {
      id,
      key: each.key,
      name: merchants[each.merchant].name,
      cents: said.cents ?? Math.abs(payments[0]?.cents ?? each.cents[0]),
      schedule: said.schedule ?? each.schedule,
      ...next,
      later: said.later,
      said,
      merchant: places[each.merchant],
      payments,
      state: stateOf(each),
    };
  }

  // Without the account that pays them, nothing is known of bills and pay.
  const knowsRegulars =
    plan?.accounts[0] && isLinked(plan.accounts[0].key) && !beingRead.includes(plan.accounts[0].key);
  const byNextDay = (a: Regular, b: Regular) => a.nextDay.localeCompare(b.nextDay);
  const known = (knowsRegulars ? regulars : []).map(toRegular).sort(byNextDay);
  const incomes = known.filter(({ key }) => plan!.pay.some(pay => pay.key === key));
  const bills = known.filter(each => !incomes.includes(each));
  const confirmedIncomes = incomes.filter(({ state }) => state === 'confirmed');

  return {
    person,
    changes,
    today,
    logins,
    accounts,
    /** All that the visible accounts hold together. */
    totalCents: sum(visible),
    categories: allCategories,
    /** Posted ones, newest first. */
    transactions,
    pending,
    bills,
    incomes,
    /** What is still to be paid back of a cash advance, and when. */
    advance: advance && {
      id: advance.id,
      cents: owedOn(advance),
      day: nextDueOn(advance),
      hasFailed: Boolean(advance.missedOn),
      hasFailedToday: advance.missedOn === today,
      dues: duesOf(advance),
    },
    /** What the card that builds credit still lets them spend. */
    builderCard: card && {
      accountId: cardAccountId(personId),
      cents: balanceOf(card, now),
      depositCents: depositIn(card, now),
      owedCents: owedOnCard(card),
      statement: card.statements.at(-1),
      shipping: shippingOf(card, now),
      /** Of a card that would be ordered now. */
      latestArrival: latestArrivalFrom(now),
      order: () => orderCard(backend, personId),
      canBeClosedInApp: Boolean(depositOf(backend, personId).account),
    },
    /** For those who can’t have the card yet. */
    cardWaitlist: {
      isOn: isOnWaitlist(backend, personId),
      join: () => joinWaitlist(backend, personId),
    },
    /** How it stands with pay that is to go to the card. */
    directDeposit: depositOf(backend, personId).state,
    canGetPaidEarly: depositOf(backend, personId).payments.some(({ at }) => !at),
    /** What is put aside with us. */
    wallet: {
      isOpen: isOpen(backend, personId),
      cents: heldIn(bookOf(backend, personId)),
      goals: bookOf(backend, personId).goals,
      /** The bank account that it is filled from, as long as its bank lets anybody in. */
      source: logins
        .filter(({ status }) => status !== 'needs_reconnect')
        .flatMap(login => login.accounts)
        .find(({ id }) => id === bookOf(backend, personId).account),
      move: (order: Parameters<typeof move>[2]) => move(backend, personId, order),
    },
    /** The pay that a budget follows. */
    mainIncome:
      confirmedIncomes.find(({ id }) => id === changes.mainIncome) ??
      confirmedIncomes.find(({ key }) => key === plan!.pay[0]!.key) ??
      confirmedIncomes[0],

    /** What these accounts held at the end of each day, from the one before the first transaction. */
    balances(from: string, to: string, of = visible): Record<string, number> {
      const keys = of.map(({ key }) => key);
      const posted = linked
        .filter(({ account, settledOn }) => keys.includes(account) && settledOn <= today)
        .sort((a, b) => a.settledOn.localeCompare(b.settledOn));
      let cents = of.reduce((total, { openingCents }) => total + openingCents, 0);
      const balances: Record<string, number> = {};
      if (!person.bank) return balances;
      const opening = toDay(subDays(parseISO(person.bank.since), 1));
      let next = 0;
      for (
        let day = from < opening ? opening : from;
        day <= to && day <= today;
        day = toDay(addDays(parseISO(day), 1))
      ) {
        while (next < posted.length && posted[next]!.settledOn <= day) cents += posted[next++]!.cents;
        balances[day] = cents;
      }
      return balances;
    },
  };
}

/** What we move ourselves, in its place among the rest. */
function withOurs(lived: Movement[], ours: Movement[]) {
  if (!ours.length) return lived;
  const toMoment = ({ day, hour }: Movement) => `${day} ${String(hour).padStart(2, '0')}`;
  return [...lived, ...ours].sort((a, b) => toMoment(a).localeCompare(toMoment(b)));
}

const places = Object.fromEntries(
  Object.entries(merchants).map(([key, merchant]) => [key, { ...merchant, id: `merchant-${key}`, key }]),
) as Record<MerchantKey, Place>;

/** What counts neither as earned nor as spent. */
export const isExcluded = ({ category, internalCategory }: Transaction) =>
  category.id === categories.excluded.id || isOnlyMoved(internalCategory);

/** Income of the last 30 days on some accounts. */
export function recentIncome({ transactions, today }: Money, accountIds: string[]): number {
  const since = toDay(subDays(parseISO(today), 30));
  return sum(
    transactions.filter(
      each => each.cents > 0 && each.day > since && !isExcluded(each) && accountIds.includes(each.accountId),
    ),
  );
}
