/*
 * Serves a user's wallet to the app and as web pages: balance, transfers, cancelling, identity
 * check, deposits and receipts. The handlers keep no state of their own. They read and change the
 * person's book through the helpers of `./book`, and work out balance and transfer states anew
 * from it. A deposit goes through only once the wallet is open and its source holds enough. The
 * table of states near the end builds whole or partial books, with which a POST to
 * `_backend/savings` replaces somebody's standing.
 */
import { addDays, format, parseISO } from 'date-fns';
import { walletOf } from '../advances/cards';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { decimal, formatMoney } from '../money/ledger/amounts';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { appButton, escaped, page, rows, withUser } from '../pages';
import { type Person, people } from '../people';
import {
  bookOf,
  hasMoved,
  heldIn,
  isOpen,
  move,
  planCollection,
  receiveDocument,
  resetBook,
  stateOf,
  statusOf,
  submit,
  tell,
} from './book';
import { offerResource } from './earning/records';
import { halfAYearOf } from './pasts';
import type { Book, Transfer, Verification } from './records';

/** What becomes of somebody, by their last four digits, or by the first three of the whole number. */
const fates: Record<string, Verification> = {
  '0001': 'retry',
  '0002': 'document',
  '0003': 'submitted',
  '0004': 'suspended',
  '902': 'document',
  '903': 'submitted',
  '904': 'suspended',
};

/**
 * The type demands a name for each kind, so a new kind of transfer doesn't compile until it has
 * one here.
 */
const humanNames: Record<Transfer['kind'], string> = {
  deposit: 'Deposit',
  withdraw: 'Withdrawal',
  payment: 'Payment',
};

/** The wallet, and the money that goes in and out of it. */
export const wallet: BackendModule = backend => {
  const { find } = people(backend);
  // A function, because the handlers outlive a single request and a transfer's state depends on
  // the time of asking.
  const now = () => backend.now();

  /** What has been taken out again since can't go back. */
  const canBeCancelled = (userId: string, transfer: Transfer) =>
    stateOf(transfer, now()) === 'pending' && heldIn(bookOf(backend, userId)) >= transfer.cents;

  // Only a transfer with a shop or a challenge has a reward; for others the relation is null. It
  // is derived from the transfer, so its id stays the same from one request to the next.
  const reward = (transfer: Transfer, host: string, currency: Person['currency']) => {
    const { id, at, cents, shop, challenge } = transfer;
    if (!shop && !challenge) return null;
    const claimedOffer = offerResource({ headers: { host } }, shop ?? challenge!, {
      claimed: true,
      currency,
    });
    const attributes = {
      category: 'deposit',
      status: 'settled',
      createdAt: at,
      amountFormatted: formatMoney(cents, currency),
    };
    return resource('reward-transaction', `reward-${id}`, attributes, { claimedOffer });
  };

  return {
    'GET api/v1/wallets': ({ userId }) => {
      const book = bookOf(backend, userId);
      const status = statusOf(backend, userId);
      // A bank that was linked for other purposes belongs to a wallet that isn't open yet.
      const linked = walletOf(backend, userId).account;
      // Without a status, a Mangopay book or a linked bank there is no wallet, which is an empty
      // list and not an error.
      if (status === 'none' && !book.isMangopay && !linked) return document([]);
      const { currency } = find(userId)!;
      const cents = heldIn(book);
      return document([
        resource('wallet', `wallet-${userId}`, {
          currency,
          balance: decimal(cents),
          formattedBalance: formatMoney(cents, currency),
          suspended: status === 'suspended',
          active: isOpen(backend, userId),
          walletClass: book.isMangopay ? 'Wallets::Mangopay' : 'Wallets::Dwolla',
          dwollaConnectedBankAccountUuid: book.isMangopay ? null : (book.account ?? linked ?? null),
        }),
      ]);
    },

    'GET api/v1/wallet_transactions': call => {
      const { currency } = find(call.userId)!;
      // Sorting works in place, so a copy keeps the book's own order as it is. ISO times of one
      // form sort rightly as text.
      const newestFirst = [...bookOf(backend, call.userId).transfers].sort((a, b) =>
        b.at.localeCompare(a.at),
      );
      return document(
        newestFirst.map(transfer => {
          const { id, at, cents, name, kind, isByHand } = transfer;
          const status = stateOf(transfer, now());
          const host = call.headers.host ?? 'localhost:8080';
          // The sign of the cents becomes the direction and is dropped from the amount: -2500 goes
          // out as `outgoing` with 2500 formatted. The two addresses are null where there is
          // nothing to cancel or no receipt to show.
          return resource(
            'wallet-transaction',
            id,
            {
              createdAt: at,
              formattedAmount: formatMoney(Math.abs(cents), currency),
              direction: cents < 0 ? 'outgoing' : 'incoming',
              description: isByHand ? '' : name,
              humanCategory: humanNames[kind],
              category: kind,
              type: 'ach',
              status,
              cancelUrl: canBeCancelled(call.userId, transfer) ? `api/v1/wallet_transactions/${id}` : null,
              receiptUrl: isByHand && status === 'succeeded' ? `http://${host}/wallet/receipts/${id}` : null,
            },
            { rewardTransaction: reward(transfer, host, currency) },
          );
        }),
      );
    },

    'DELETE api/v1/wallet_transactions/:id': ({ userId, params }) => {
      // Only the caller's own book is searched, so somebody else's transfer is as unknown as one
      // that doesn't exist.
      const transfer = bookOf(backend, userId).transfers.find(({ id }) => id === params.id);
      if (!transfer) throw refuse(404, { error: 'not_found' });
      // Asked again here, since the list that offered the cancelling may be old. A pending deposit
      // of 5000 cents can't go back when only 3000 are held.
      if (!canBeCancelled(userId, transfer)) throw refuse(422, { error: 'too_late' });
      // The transfer stays in the book and is only marked, so the list still shows it.
      transfer.cancelledAt = now().toISOString();
      tell(backend, userId);
    },

    'GET api/v1/payments/us/wallets/dwolla_verification_status': ({ userId }) => ({
      status: statusOf(backend, userId),
    }),

    'POST api/v1/payments/us/wallets': ({ userId, body }) => {
      const ssn = String(body.ssn ?? '');
      // Four or nine digits and nothing else: dashes are refused, and a missing number has become
      // an empty text, which fails too.
      if (!/^(\d{4}|\d{9})$/.test(ssn)) throw refuse(422, { errors: [{ field: 'ssn', detail: 'invalid' }] });
      // Whoever is known already stays what they are.
      if (['none', 'retry'].includes(statusOf(backend, userId))) {
        // Nine digits are looked up by their first three, four digits as a whole: 902123456 finds
        // `902` and gives `document`, while 1234 finds nothing and gives `verified`.
        const status = fates[ssn.length === 4 ? ssn : ssn.slice(0, 3)] ?? 'verified';
        // This one status has a step of its own; the others are simply written into the book.
        if (status === 'submitted') submit(backend, userId);
        else bookOf(backend, userId).status = status;
      }
      // Read again rather than taken from above, because somebody already known has skipped the
      // block.
      return { status: statusOf(backend, userId) };
    },

    'POST api/v1/wallets/current/deposit': ({ userId, body, headers }) => {
      const order = headers['idempotency-key'];
      // Browsers send again what has broken off, and so do people: the same key moves money once.
      if (order && hasMoved(backend, userId, order)) return {};
      // 19.99 * 100 is 1998.9999999999998, so it takes rounding to get 1999. A missing amount
      // becomes NaN, which `!(cents > 0)` below catches and `cents <= 0` would let through.
      const cents = Math.round(Number(body.data?.attributes?.amount) * 100);
      const book = bookOf(backend, userId);
      // A refusal that was set up counts for one deposit: it is read and removed before anything
      // else is checked, so the next try is judged on its own. A repeat of a key that has moved
      // money returns earlier and leaves it in place.
      const isRefused = book.refusesDeposit;
      delete book.refusesDeposit;
      const { source } = moneyOf(backend, userId).wallet;
      // The source may be emptied to the last cent: 5000 out of 5000 passes, 5001 doesn't.
      if (isRefused || !(cents > 0) || !isOpen(backend, userId) || !source || source.cents < cents) {
        return { errors: [{ detail: 'The bank said no' }] };
      }
      // The key goes along with the transfer, so that a repeat can be told by `hasMoved`. Without
      // a key, each request counts as a new deposit.
      move(backend, userId, { cents, name: 'Deposit', kind: 'deposit', isByHand: true, order });
      return {};
    },

    'GET wallet': open(call => withUser(backend, call, person => walletPage(backend, person))),

    'GET wallet/receipts/:id': open(call =>
      withUser(backend, call, person => {
        const transfer = bookOf(backend, person.id).transfers.find(({ id }) => id === call.params.id);
        if (!transfer) throw refuse(404);
        const { at, cents, name } = transfer;
        // The amount is shown without its sign, and the day is that of the server's own time zone.
        const facts: [string, string][] = [
          ['Amount', formatMoney(Math.abs(cents), person.currency)],
          ['Date', format(parseISO(at), 'MMMM d, yyyy')],
          ['Reference', `FENU-${transfer.id}`],
        ];
        return page({
          title: 'Receipt',
          emoji: '🧾',
          heading: name,
          content: rows(facts) + appButton('Done'),
        });
      }),
    ),

    'GET wallet/setup/verify': open(call =>
      withUser(backend, call, person =>
        page({
          title: 'Your ID',
          emoji: '🪪',
          heading: 'Show us your ID',
          content:
            statusOf(backend, person.id) === 'document'
              ? `<p>A passport, a driver’s license or an ID card. All four corners, please.</p>
<form method="post"><input type="file" accept="image/*" aria-label="Photo of your ID" required style="margin-top:24px;max-width:100%"><button>Send it</button></form>`
              : `<p>Nothing to do here right now.</p>${appButton('Back to Fenu', { appRoute: 'SaveScreen' })}`,
        }),
      ),
    ),
    'POST wallet/setup/verify': open(call =>
      withUser(backend, call, person => {
        // The photo isn't read here; sending the form is enough to move the check along.
        receiveDocument(backend, person.id);
        return page({
          title: 'Your ID',
          emoji: '📬',
          heading: 'Got it',
          content: `<p>We’re having a look. It won’t take long.</p>${appButton('Back to Fenu', { appRoute: 'SaveScreen', popRoute: true })}`,
        });
      }),
    ),

    /** Everybody's books, and the digits that lead somewhere else than to a wallet. */
    'GET _backend/savings': open(() => ({ fates, books: backend.keep('savings', () => ({})) })),
    /** Puts somebody into a state: `{"who": "saver", "state": "saving"}`. */
    'POST _backend/savings': open(({ body }) => {
      const person = find(String(body.who));
      // `hasOwn` keeps inherited names such as `toString` from passing for a state.
      const state = Object.hasOwn(states, String(body.state)) && states[body.state];
      if (!person || !state) throw refuse(422, { who: 'saver', states: Object.keys(states) });
      // The new book is built before the reset takes place, so states that start from the current
      // book still find it.
      resetBook(backend, person.id, state(backend, person));
      // The book is fetched anew after the reset, and a collection is planned only if the new one
      // has stashtips.
      if (bookOf(backend, person.id).stashtips.length) planCollection(backend, person.id);
      return bookOf(backend, person.id);
    }),
  };
};

/**
 * A function, so that each book gets lists of its own; shared ones would carry one person's
 * transfers into another's book.
 */
const nothing = () => ({ transfers: [], goals: [], stashtips: [] });
const mainAccount = (backend: Backend, { id }: Person) =>
  moneyOf(backend, id).accounts.find(({ main }) => main)?.id;
/**
 * The book itself, not a copy. States that spread it copy its top level only and keep the same
 * lists.
 */
const current = (backend: Backend, { id }: Person) => bookOf(backend, id);

/** How somebody can stand with their wallet. */
const states: Record<string, (backend: Backend, person: Person) => Partial<Book>> = {
  none: nothing,
  verified: () => ({ ...nothing(), status: 'verified' }),
  retry: () => ({ ...nothing(), status: 'retry' }),
  document: () => ({ ...nothing(), status: 'document' }),
  submitted: () => ({ ...nothing(), status: 'submitted' }),
  // Money, transfers and goals stay; only the status changes.
  suspended: (backend, person) => ({ ...current(backend, person), status: 'suspended' }),
  open: (backend, person) => ({ ...nothing(), status: 'verified', account: mainAccount(backend, person) }),
  saving: (backend, person) => halfAYearOf(person, backend.now()),
  // Half a year of saving, but with its goals cut down to the first, which now ends three days
  // from the backend's today.
  goal_reached: (backend, person) => {
    const past = halfAYearOf(person, backend.now());
    const [goal] = past.goals!;
    return { ...past, goals: [{ ...goal!, amount: '20.0', endAt: toDay(addDays(backend.now(), 3)) }] };
  },
  // Points the book at the first account of a login that needs reconnecting. Without such a login
  // the account is undefined.
  bank_lost: (backend, person) => ({
    ...current(backend, person),
    account: moneyOf(backend, person.id).logins.find(({ status }) => status === 'needs_reconnect')
      ?.accounts[0]?.id,
  }),
  // The account's id is made up from the person's, such as `1001-gone`.
  bank_removed: (backend, person) => ({ ...current(backend, person), account: `${person.id}-gone` }),
  // Lasts until the next deposit, which uses it up.
  deposit_refused: (backend, person) => ({ ...current(backend, person), refusesDeposit: true }),
};

/** Where people outside the United States see what they have put aside. */
function walletPage(backend: Backend, person: Person) {
  const cents = heldIn(bookOf(backend, person.id));
  // The first name goes into markup, so it is escaped, and `friend` stands in for an empty one.
  return page({
    title: 'Wallet',
    emoji: '👛',
    heading: isOpen(backend, person.id) ? formatMoney(cents, person.currency) : 'No wallet yet',
    content: `<p>${
      isOpen(backend, person.id)
        ? 'That’s what you’ve put aside with us. Ask Fenu in the chat to send it back to your bank.'
        : `Wallets aren’t to be had where you live, ${escaped(person.firstName || 'friend')}. Yet.`
    }</p>${appButton('Back to Fenu')}`,
  });
}
