/*
 * Keeps one savings book per user in the backend's store, creating it from the person's past on
 * first access. Reads go through bookOf, and new transfers are appended by move, which refuses a
 * repeated order and then sends the pushes. Balances and transfer states are not stored but worked
 * out from the transfer list and the clock. Verification also advances by the clock, when statusOf
 * is called.
 */
import { getHours, parseISO } from 'date-fns';
import type { Backend } from '../backend';
import { startJob } from '../jobs';
import { sum } from '../money/ledger/amounts';
import type { Movement } from '../money/ledger/history';
import { toDay } from '../money/ledger/schedule';
import { people } from '../people';
import { sendPush } from '../shell/pushes';
import { pastOf } from './pasts';
import type { Book, Transfer, Verification } from './records';
import { type Collection, nextCollection, stashtipNames } from './stashtips';

/**
 * Built anew on each call, so that no two books share the same arrays.
 */
const untouched = (): Book => ({ status: 'none', transfers: [], stashtips: [], goals: [] });

export function bookOf(backend: Backend, userId: string): Book {
  const books = backend.keep('savings', () => ({}) as Record<string, Book>);
  if (!books[userId]) {
    // The past is spread last, so it overrides the defaults and whatever it leaves out keeps them.
    // The user must be known to people.
    books[userId] = { ...untouched(), ...pastOf(people(backend).find(userId)!, backend.now()) };
    // Only after the book is stored: planCollection calls bookOf itself and would otherwise
    // recurse without end.
    if (books[userId].stashtips.length) planCollection(backend, userId);
  }
  return books[userId];
}

export function resetBook(backend: Backend, userId: string, change: Partial<Book>) {
  const { transfers, goals, stashtips } = bookOf(backend, userId);
  const books = backend.keep('savings', () => ({}) as Record<string, Book>);
  // Status, account, lock and timestamps fall back to nothing unless the change brings them. The
  // book becomes a new object, so one fetched earlier no longer follows it.
  books[userId] = { ...untouched(), transfers, goals, stashtips, ...change };
  tell(backend, userId);
}

export const WALLET_OPENED = 'walletOpened';

/** What has been waiting for a wallet comes at once. */
const noteOpening = (backend: Backend, userId: string) =>
  startJob(backend, { takes: 0, atEnd: { name: WALLET_OPENED, details: { userId } } });

const SETTLING_TIME = 120_000;
const CHECKING_TIME = 15_000;

/** Something about the wallet has changed, and with it what is in the bank. */
export function tell(backend: Backend, userId: string, afterMs = 0) {
  sendPush(backend, userId, 'wallet_updated', afterMs);
  sendPush(backend, userId, 'refresh_transactions', afterMs);
}

export function statusOf(backend: Backend, userId: string): Verification {
  const book = bookOf(backend, userId);
  // Reading moves the status on, as no job does it here: submitted at 10:00:00, it turns verified
  // on the first read from 10:00:15. Without checkedAt it stays submitted.
  if (book.status === 'submitted' && backend.now().getTime() >= (book.checkedAt ?? Infinity)) {
    book.status = 'verified';
  }
  return book.status;
}

/** The details are being looked at by people. */
export function submit(backend: Backend, userId: string) {
  Object.assign(bookOf(backend, userId), {
    status: 'submitted',
    checkedAt: backend.now().getTime() + CHECKING_TIME,
  });
  sendPush(backend, userId, 'wallet_updated');
  // The second push comes when the check is over, so that the app asks again and statusOf can
  // answer with verified.
  sendPush(backend, userId, 'wallet_updated', CHECKING_TIME);
}

/** The wallet's identity document has arrived, from whichever page. */
export function receiveDocument(backend: Backend, userId: string) {
  // A second document changes nothing, because the status is then submitted and the waiting time
  // must not start again.
  if (statusOf(backend, userId) === 'document') submit(backend, userId);
}

/** Links an account to the wallet, which opens it. Whoever has none may link one for other purposes. */
export function linkWallet(backend: Backend, userId: string, account: string) {
  const status = statusOf(backend, userId);
  if (status === 'verified') {
    // The account has to be set before the opening is noted, since isOpen, which payouts depend
    // on, looks for it.
    bookOf(backend, userId).account = account;
    tell(backend, userId);
    noteOpening(backend, userId);
  }
  return status;
}

export function isOpen(backend: Backend, userId: string) {
  const { isMangopay, account } = bookOf(backend, userId);
  const status = statusOf(backend, userId);
  // The isMangopay flag is enough by itself, whatever the status. Otherwise an account is needed
  // too, and a suspended wallet still counts as open.
  return isMangopay || (Boolean(account) && (status === 'verified' || status === 'suspended'));
}

const counts = ({ cancelledAt, hasFailed }: Transfer) => !cancelledAt && !hasFailed;

/** What the wallet holds, in cents. Money counts as soon as it is on its way. */
export const heldIn = ({ transfers }: Pick<Book, 'transfers'>) => sum(transfers.filter(counts));

export function stateOf(transfer: Transfer, now: Date) {
  if (transfer.cancelledAt) return 'cancelled';
  if (transfer.hasFailed) return 'failed';
  // Only transfers by hand are ever pending: one made at 10:00:00 succeeds from 10:02:00 on.
  const isOnItsWay = transfer.isByHand && now.getTime() < Date.parse(transfer.at) + SETTLING_TIME;
  return isOnItsWay ? 'pending' : 'succeeded';
}

type Order = Pick<Transfer, 'cents' | 'name' | 'kind'> & Partial<Transfer>;

/** Moves money, and says whether it did: an order that was carried out before moves nothing. */
export const hasMoved = (backend: Backend, userId: string, order: string) =>
  bookOf(backend, userId).transfers.some(each => each.order === order);

export function move(backend: Backend, userId: string, { order, ...transfer }: Order) {
  const book = bookOf(backend, userId);
  // Transfers without an order skip this check, so each such call adds another one.
  if (order && hasMoved(backend, userId, order)) return false;
  // The given fields come last and may replace the time and account. Even an undefined account
  // does so, which is how rewards stay out of walletMovements.
  book.transfers.push({
    id: `${userId}-${book.transfers.length + 1}`,
    at: backend.now().toISOString(),
    account: book.account,
    order,
    ...transfer,
  });
  tell(backend, userId);
  // Tells the app again once stateOf has gone from pending to succeeded.
  if (transfer.isByHand) tell(backend, userId, SETTLING_TIME);
  return true;
}

export function addCollections(backend: Backend, userId: string, at: Date, collections: Collection[]) {
  for (const { kind, cents } of collections) {
    move(backend, userId, { at: at.toISOString(), cents, name: stashtipNames[kind], kind: 'deposit' });
  }
}

export const COLLECTION = 'stashtipsCollected';

/** From the first stashtip on, every Thursday. */
export function planCollection(backend: Backend, userId: string) {
  const now = backend.now();
  bookOf(backend, userId).collectedAt = now.toISOString();
  // Starts a single job, lasting the milliseconds until the next collection.
  const takes = nextCollection(now).getTime() - now.getTime();
  startJob(backend, { takes, atEnd: { name: COLLECTION, details: { userId } } });
}

/** The wallet's transfers as the person's bank sees them: neither income nor spending. */
export function walletMovements(backend: Backend, userId: string, now: Date): Movement[] {
  return bookOf(backend, userId).transfers.flatMap(({ id, account, cents, at, cancelledAt, hasFailed }) => {
    // Rewards have no bank account at their other end, and a failed transfer never reached the
    // bank.
    if (!account || hasFailed) return [];
    const toMovement = (name: string, moment: string, amount: number): Movement => {
      const day = toDay(parseISO(moment));
      return {
        id: `wallet-${id}${name && '-back'}`,
        day,
        hour: getHours(parseISO(moment)),
        settledOn: day,
        account: account.slice(userId.length + 1),
        cents: amount,
        description: `Fenu savings${name}`,
        category: 'excluded',
      };
    };
    // Signs turn round at the bank: a deposit of 2000 leaves it as -2000, and cancelling adds a
    // second movement of +2000. Moments still to come are dropped.
    const moments: [string, string, number][] = [['', at, -cents]];
    if (cancelledAt) moments.push([' returned', cancelledAt, cents]);
    return moments
      .filter(([, moment]) => Date.parse(moment) <= now.getTime())
      .map(each => toMovement(...each));
  });
}
