import {
  addDays,
  addMonths,
  endOfMonth,
  format,
  min,
  set,
  setDate,
  startOfMonth,
  subDays,
  subMonths,
} from 'date-fns';
import { cardOf, refusalOf, walletOf } from '../advances/cards';
import type { Backend } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import { formatMoney } from '../money/ledger/amounts';
import { between, randomFrom } from '../money/ledger/history';
import { type MerchantKey, merchants } from '../money/ledger/merchants';
import { toDay } from '../money/ledger/schedule';
import { notify } from '../shell/notices';
import {
  balanceOf,
  bookOf,
  type CardBook,
  depositIn,
  enter,
  openBookOf,
  owedOn,
  spentSince,
  tellOfCard,
  topUp,
  topUpRefusalOf,
  unblock,
} from './book';

/** The hour at which everything happens on a card that happens by itself. */
const HOUR = 10;
/** Days of the month. */
const STATEMENT = 1;
const AUTOPAY = 20;
const DUE = 25;

export const CASHBACK_CAP = 500;
/** A dollar for each hundred that was spent in a month. */
export const cashbackFor = (spent: number) => Math.min(CASHBACK_CAP, Math.floor(spent / 10_000) * 100);

const shops: { merchants: MerchantKey[]; cents: [number, number] }[] = [
  { merchants: ['greenBarrow', 'cornerAndCo'], cents: [1_050, 2_900] },
  { merchants: ['fillAndGo'], cents: [1_800, 3_200] },
  { merchants: ['dripDrop', 'crumbs'], cents: [450, 920] },
];
/** What stays on the card. */
const RESERVE = 5_000;

/** The same card and day always bring the same purchase, as long as there is money for it. */
function shop(backend: Backend, userId: string, book: CardBook) {
  const now = backend.now();
  const random = randomFrom(`${userId} card ${toDay(now)}`);
  if (!['active', 'damaged'].includes(book.state) || random() > 0.3) return;
  const { merchants: places, cents: range } = shops[Math.floor(random() * shops.length)]!;
  const merchant = places[Math.floor(random() * places.length)]!;
  const cents = between(range, random());
  if (balanceOf(book, now) - cents < RESERVE) return;
  enter(backend, userId, { kind: 'purchase', name: merchants[merchant].name, merchant, owed: cents });
}

export function currentStatement({ statements }: CardBook) {
  return statements.at(-1);
}
function unpaidStatement(book: CardBook) {
  const statement = currentStatement(book);
  return statement?.paidAt ? undefined : statement;
}

/** All that is owed at the end of a month. What an earlier statement has asked for in vain stands on it again. */
function closeMonth(backend: Backend, userId: string, book: CardBook) {
  const now = backend.now();
  const last = subMonths(now, 1);
  const spent = spentSince(book, toDay(startOfMonth(last))) - spentSince(book, toDay(now));
  const cashback = cashbackFor(spent);
  if (cashback) enter(backend, userId, { kind: 'cashback', name: 'Cashback', deposit: cashback });
  const cents = owedOn(book);
  if (cents <= 0) return;
  book.statements.push({
    id: `${userId}-${format(last, 'yyyy-MM')}`,
    cents,
    from: unpaidStatement(book)?.from ?? toDay(startOfMonth(last)),
    to: toDay(endOfMonth(last)),
    dueOn: toDay(set(now, { date: DUE })),
  });
}

/** Takes what a statement asks for from the deposit, if it holds as much. */
export function payFromDeposit(backend: Backend, userId: string) {
  const book = bookOf(backend, userId)!;
  const statement = unpaidStatement(book);
  if (!statement || depositIn(book, backend.now()) < statement.cents) return false;
  const { cents } = statement;
  statement.paidAt = backend.now().toISOString();
  enter(backend, userId, { kind: 'settled', name: 'Statement payment', deposit: -cents, owed: -cents });
  return true;
}

/** Whoever hasn't paid in time hears of it on the next day. */
function tellOfMissed(backend: Backend, userId: string, book: CardBook) {
  const yesterday = subDays(backend.now(), 1);
  const missed = unpaidStatement(book);
  if (missed?.dueOn !== toDay(yesterday)) return;
  notify(backend, userId, {
    text: `You’ve missed a card payment: ${formatMoney(missed.cents, 'USD')} was due on ${format(yesterday, 'MMMM d')}.`,
    button: 'Show me',
    route: 'CreditBuilderCardCurrentStatementScreen',
  });
}

function addRegularly(backend: Backend, userId: string, book: CardBook) {
  const { schedule } = book;
  const now = backend.now();
  if (!schedule || schedule.nextOn > toDay(now)) return;
  const { source, cents, frequency } = schedule;
  const card = cardOf(backend, userId, 'subscription');
  const canPay = source === 'ach' || (card && !refusalOf(backend, card));
  // The bank account that was linked, and not any other of theirs.
  const account = source === 'ach' ? walletOf(backend, userId).account?.slice(userId.length + 1) : undefined;
  if (canPay && !topUpRefusalOf(book)) {
    topUp(backend, userId, { cents, source, hasFee: source === 'card', account });
  }
  // After a short month it is the chosen day again.
  schedule.dayOfMonth ??= now.getDate();
  const nextMonth = addMonths(now, 1);
  const sameDay = min([setDate(nextMonth, schedule.dayOfMonth), endOfMonth(nextMonth)]);
  schedule.nextOn = toDay(frequency === 'monthly' ? sameDay : addDays(now, 14));
}

/** Transfers that have arrived since yesterday count from now on, and may clear a debt. */
function receive(backend: Backend, userId: string, book: CardBook) {
  const now = backend.now();
  const yesterday = addDays(now, -1);
  const hasArrived = book.entries.some(({ settlesAt }) => {
    const moment = settlesAt && new Date(settlesAt);
    return moment && moment > yesterday && moment <= now;
  });
  if (!hasArrived) return;
  unblock(book, now);
  tellOfCard(backend, userId);
}

/** What a day brings to a card. */
function live(backend: Backend, userId: string) {
  const book = openBookOf(backend, userId);
  if (!book || book.closing) return;
  receive(backend, userId, book);
  const day = backend.now().getDate();
  if (day === STATEMENT) closeMonth(backend, userId, book);
  addRegularly(backend, userId, book);
  if (day === AUTOPAY && book.hasAutopay) payFromDeposit(backend, userId);
  tellOfMissed(backend, userId, book);
  shop(backend, userId, book);
}

const nextMorning = (now: Date) => {
  const today = set(now, { hours: HOUR, minutes: 0, seconds: 0, milliseconds: 0 });
  return today > now ? today : addDays(today, 1);
};

/** Lives through the days from the past until now, each in its own moment. */
export function catchUpFrom(backend: Backend, userId: string, past: Date) {
  const { now } = backend;
  const end = now();
  try {
    for (let moment = nextMorning(past); moment <= end; moment = nextMorning(moment)) {
      backend.now = () => moment;
      live(backend, userId);
    }
  } finally {
    backend.now = now;
  }
}

const NEXT_DAY = 'builderCardDay';

/** From now on each morning brings what it brings, as long as there is this card. */
export function planDays(backend: Backend, userId: string) {
  const now = backend.now();
  const { id } = bookOf(backend, userId)!;
  startJob(backend, {
    takes: nextMorning(now).getTime() - now.getTime(),
    atEnd: { name: NEXT_DAY, details: { userId, id } },
  });
}

export const startDays = (backend: Backend) =>
  whenJobEnds(backend, NEXT_DAY, ({ userId, id }: { userId: string; id: string }) => {
    if (openBookOf(backend, userId)?.id !== id) return;
    live(backend, userId);
    planDays(backend, userId);
  });
