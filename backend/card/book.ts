import { addBusinessDays, addDays, getHours, parseISO } from 'date-fns';
import type { Backend } from '../backend';
import { releaseWages, type Wage, waitingWages } from '../directDeposits/deposits';
import { sum } from '../money/ledger/amounts';
import type { CategoryKey } from '../money/ledger/categories';
import type { Movement } from '../money/ledger/history';
import { lives } from '../money/ledger/lives';
import { type MerchantKey, merchants } from '../money/ledger/merchants';
import { toDay } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { sendPush } from '../shell/pushes';

/** What moves on the card, and how the app’s lists name it. */
const kinds = {
  topUp: 'fenu_card_top_up',
  /** A statement that the deposit has paid, and one that a debit card has. */
  settled: 'fenu_card_statement_secured_card',
  paid: 'fenu_card_statement_card',
  cashback: 'fenu_card_cashback_top_up',
  pay: 'fenu_card_direct_deposit',
  advance: 'fenu_card_salary_advance',
  purchase: undefined,
  correction: undefined,
  closing: undefined,
} as const;
type Kind = keyof typeof kinds;

type Entry = {
  id: string;
  at: string;
  /** Banks take some days; the money counts from then on. */
  settlesAt?: string;
  kind: Kind;
  name: string;
  merchant?: MerchantKey;
  /** What it adds to the security deposit, and to what is owed. */
  deposit?: number;
  owed?: number;
  /** The other side: what it does to an account at the bank. */
  bank?: { account: string; cents: number };
  /** Pay that was sent here: the bank has so much less of it. */
  partOf?: Wage['partOf'];
  recurring?: string;
};

export type Statement = {
  id: string;
  cents: number;
  from: string;
  to: string;
  dueOn: string;
  paidAt?: string;
};

/** Money that is added again and again. */
export type Schedule = {
  id: string;
  cents: number;
  frequency: 'biweekly' | 'monthly';
  nextOn: string;
  /** Known once it has been added for the first time. */
  dayOfMonth?: number;
  source: 'card' | 'ach';
};

type Address = { line1: string; line2: string; city: string; state: string; zip: string };

export type CardBook = {
  id: string;
  /** The card’s name at its processor. Another card has another one. */
  externalId: string;
  state: 'active' | 'inactive' | 'lost' | 'stolen' | 'damaged' | 'negative_balance_blocked';
  isPhysical: boolean;
  hasPin: boolean;
  hasAutopay: boolean;
  /** The plastic card that was ordered last. */
  order?: { at: string; address: Address; isReplacement?: boolean; isActivated?: boolean };
  replacedAt?: string;
  entries: Entry[];
  statements: Statement[];
  schedule?: Schedule;
  /** Set by hand. */
  topUpRefusal?: 'limit_reached' | 'card_is_admin_blocked';
  closing?: { account?: string };
  closedAt?: string;
};

/** Why no money can be added. A card that is lost or being closed takes none; a broken one is used until the next comes. */
export const topUpRefusalOf = ({ topUpRefusal, state }: CardBook) =>
  topUpRefusal ?? (state === 'lost' || state === 'stolen' ? 'card_is_admin_blocked' : undefined);

export const books = (backend: Backend) =>
  backend.keep('builderCards', () => ({}) as Record<string, CardBook>);

/** Somebody’s card, also when it has been closed. */
export const bookOf = (backend: Backend, userId: string): CardBook | undefined => books(backend)[userId];
/** Whoever has given the card up can’t have it again. */
export const isClosedFor = (backend: Backend, userId: string) => Boolean(bookOf(backend, userId)?.closedAt);
export const openBookOf = (backend: Backend, userId: string) => {
  const book = bookOf(backend, userId);
  return book?.closedAt ? undefined : book;
};

export function openCard(backend: Backend, person: Person, change: Partial<CardBook> = {}) {
  const id = `card-${person.id}-${backend.now().getTime()}`;
  const book: CardBook = {
    id,
    externalId: id,
    state: 'active',
    isPhysical: false,
    hasPin: false,
    hasAutopay: true,
    entries: releaseWages(backend, person.id).map((wage, index) => ({
      id: `builder-${index + 1}`,
      at: backend.now().toISOString(),
      ...wage,
    })),
    statements: [],
    ...change,
  };
  books(backend)[person.id] = book;
  return book;
}

const settled = ({ entries }: CardBook, now: Date) =>
  entries.filter(({ settlesAt = '' }) => !settlesAt || Date.parse(settlesAt) <= now.getTime());
export const depositIn = (book: CardBook, now: Date) =>
  sum(settled(book, now).map(({ deposit = 0 }) => ({ cents: deposit })));
export const owedOn = ({ entries }: CardBook) => sum(entries.map(({ owed = 0 }) => ({ cents: owed })));
/** What can be spent: the deposit, less what is owed. */
export const balanceOf = (book: CardBook, now: Date) => depositIn(book, now) - owedOn(book);

export function tellOfCard(backend: Backend, userId: string) {
  sendPush(backend, userId, 'credit_builder_card_balance_update');
  sendPush(backend, userId, 'refresh_transactions');
  sendPush(backend, userId, 'budget_updated');
}

export function enter(backend: Backend, userId: string, entry: Omit<Entry, 'id' | 'at'>) {
  const book = bookOf(backend, userId)!;
  const now = backend.now();
  const made = { id: `builder-${book.entries.length + 1}`, at: now.toISOString(), ...entry };
  book.entries.push(made);
  unblock(book, now);
  tellOfCard(backend, userId);
  return made;
}

/** Whoever owes more than there is can’t pay with the card until the debt is gone. */
export function unblock(book: CardBook, now: Date) {
  const isBelow = balanceOf(book, now) < 0;
  if (isBelow && book.state === 'active') book.state = 'negative_balance_blocked';
  if (!isBelow && book.state === 'negative_balance_blocked') book.state = 'active';
}

/** One per cent and thirty cents, in cents, for money that comes from a debit card at once. */
export const expressFee = (cents: number) => Math.round(Number((cents / 10_000 + 0.3).toFixed(2)) * 100);

/** What arrives of an amount. What was proposed to clear a debt clears it, though the fee is rounded. */
export function lessFee(cents: number, debt: number) {
  const rest = cents - expressFee(cents);
  return debt > 0 && cents >= debt + expressFee(debt) ? Math.max(rest, debt) : rest;
}

export const mainAccountOf = ({ bank }: Person) => bank && lives[bank.life].accounts[0]!.key;

type TopUp = { cents: number; source: 'card' | 'ach'; hasFee: boolean; account?: string };

export function topUp(backend: Backend, userId: string, { cents, source, hasFee, account }: TopUp) {
  const now = backend.now();
  const from = account ?? mainAccountOf(people(backend).find(userId)!);
  enter(backend, userId, {
    kind: 'topUp',
    name: 'Money added',
    deposit: hasFee ? lessFee(cents, -balanceOf(bookOf(backend, userId)!, now)) : cents,
    ...(source === 'ach' && { settlesAt: addBusinessDays(now, 4).toISOString() }),
    ...(from && { bank: { account: from, cents: -cents } }),
  });
}

/** What has been added in the last days, in cents; with 0, today. */
export function addedWithin(book: CardBook, days: number, now: Date) {
  const since = toDay(addDays(now, -days));
  const added = book.entries.filter(({ kind, at }) => kind === 'topUp' && toDay(parseISO(at)) >= since);
  return sum(added.map(({ deposit = 0 }) => ({ cents: deposit })));
}

/** What has been bought from a day on, in cents. */
export function spentSince(book: CardBook, day: string) {
  const bought = book.entries.filter(({ kind, at }) => kind === 'purchase' && toDay(parseISO(at)) >= day);
  return sum(bought.map(({ owed = 0 }) => ({ cents: owed })));
}

export const CARD_ACCOUNT = 'builder';
export const cardAccountId = (userId: string) => `${userId}-${CARD_ACCOUNT}`;

/** No ordinary list has excluded payments in it: what the app has words for is to be seen. */
function categoryOf({ kind, merchant }: Entry): CategoryKey {
  if (merchant) return merchants[merchant].category;
  if (kind === 'pay') return 'salary';
  if (kind === 'cashback') return 'income';
  return kinds[kind] ? 'transferOut' : 'excluded';
}

/** Money that was only moved to the card or on it. Whatever its category, it is neither earned nor spent. */
export const isOnlyMoved = (internalCategory?: string) =>
  internalCategory !== undefined && internalCategory !== kinds.pay;

/** What the bank gets of somebody’s pay, where a part of it goes to the card. */
export function withoutWages(backend: Backend, userId: string, movements: Movement[]): Movement[] {
  const sent = [...(bookOf(backend, userId)?.entries ?? []), ...waitingWages(backend, userId)].flatMap(
    ({ partOf }) => partOf ?? [],
  );
  if (!sent.length) return movements;
  const missing = new Map(sent.map(({ id, cents }) => [id, cents]));
  return movements
    .map(each => (missing.has(each.id) ? { ...each, cents: each.cents - missing.get(each.id)! } : each))
    .filter(({ cents }) => cents !== 0);
}

/** The card’s transactions, and what they did at the bank. */
export function cardMovements(backend: Backend, userId: string, now: Date): Movement[] {
  const book = bookOf(backend, userId);
  return (book?.entries ?? []).flatMap(entry => {
    const { id, at, settlesAt, kind, name, merchant, deposit = 0, owed = 0, bank, recurring } = entry;
    const moment = parseISO(at);
    if (moment > now) return [];
    const common = {
      day: toDay(moment),
      hour: getHours(moment),
      settledOn: toDay(parseISO(settlesAt ?? at)),
    };
    const onCard: Movement = {
      ...common,
      id: `${userId}-${id}`,
      account: CARD_ACCOUNT,
      // A statement paid from the deposit changes nothing, but its row names the amount.
      cents: kind === 'settled' ? -owed : deposit - owed,
      description: name,
      merchant,
      category: categoryOf(entry),
      internalCategory: kinds[kind],
      recurring,
    };
    if (!bank) return [onCard];
    return [
      onCard,
      {
        ...common,
        id: `${userId}-${id}-bank`,
        account: bank.account,
        cents: bank.cents,
        description: 'Fenu Credit Zaduzaz',
        category: 'excluded',
      },
    ];
  });
}
