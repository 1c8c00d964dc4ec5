/*
 * Plays the processor that the phone speaks with directly about a card. A token from `issueToken`
 * stands for a user, and `find` turns it, together with the card's reference, into that user's
 * open book before a route does anything. Number, expiry and code are not stored but worked out
 * anew from the reference whenever they are needed.
 */
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { between, randomFrom } from '../money/ledger/history';
import type { Incoming } from '../transport';
import { balanceOf, type CardBook, openBookOf, tellOfCard } from './book';

const tokens = (backend: Backend) => backend.keep('cardTokens', () => ({}) as Record<string, string>);

/** What lets the kit on the phone speak with the processor about somebody’s card. */
export function issueToken(backend: Backend, userId: string) {
  const token = `card-token-${Math.floor(backend.random() * 1e12).toString(36)}`;
  tokens(backend)[token] = userId;
  return token;
}

/** The number stays; the plastic card has an expiry date and a code of its own. */
export function printedOn({ externalId }: CardBook, isPlastic: boolean) {
  const digits = (text: string, length: number) => {
    // Activation works out the code again to compare it, so the same reference and word must keep
    // giving the same digits. Changing these words would change the cards people hold already.
    const random = randomFrom(`${externalId} ${text}`);
    return Array.from({ length }, () => Math.floor(random() * 10)).join('');
  };
  const look = isPlastic ? 'plastic' : 'virtual';
  const month = between([1, 12], randomFrom(`${externalId} ${look}`)());
  return {
    number: `5212${digits('number', 12)}`,
    expiry: `${String(month).padStart(2, '0')}/${isPlastic ? 32 : 31}`,
    cvv: digits(look, 3),
  };
}

/** The company behind the card, which the app’s backend hears nothing secret from. */
export const processorRoutes: BackendModule = backend => {
  const find = ({ body }: Incoming) => {
    const userId = tokens(backend)[String(body?.authToken)];
    const book = userId && openBookOf(backend, userId);
    // A replacement gives the book another `externalId`, so a reference from before it is refused
    // even with a token that is still known.
    if (!book || book.externalId !== body.cardRefNumber) throw refuse(401, { error: 'invalid_token' });
    return { userId, book };
  };
  const wallets = () => backend.keep('phoneWallets', () => ({}) as Record<string, string>);

  return {
    'POST _backend/card-processor/details': open(call => {
      const { book } = find(call);
      return printedOn(book, book.isPhysical);
    }),

    'POST _backend/card-processor/activate': open(call => {
      const { userId, book } = find(call);
      const { order } = book;
      if (!order || order.isActivated || book.closing) return { success: false, errorCode: '97' };
      const { expiry, cvv } = printedOn(book, true);
      // The phone sends the date without its slash: "07/32" on the card is compared as "0732".
      if (call.body.expiry !== expiry.replace('/', '')) return { success: false, errorCode: 'E6' };
      if (call.body.cvv !== cvv) return { success: false, errorCode: 'E7' };
      // Activation overwrites whatever state the book had, such as "lost" from a replacement, so a
      // balance below zero has to be looked at again here.
      const isBlocked = balanceOf(book, backend.now()) < 0;
      Object.assign(book, {
        isPhysical: true,
        hasPin: false,
        state: isBlocked ? 'negative_balance_blocked' : 'active',
      } satisfies Partial<CardBook>);
      order.isActivated = true;
      tellOfCard(backend, userId);
      return { success: true };
    }),

    'POST _backend/card-processor/pin': open(call => {
      const { userId, book } = find(call);
      // The digits are checked but not kept; the book remembers just that there is a PIN.
      if (!/^\d{4}$/.test(call.body.pin)) throw refuse(422, { error: 'invalid_pin' });
      book.hasPin = true;
      tellOfCard(backend, userId);
      return {};
    }),

    'POST _backend/card-processor/wallet': open(call => {
      const { book } = find(call);
      // Without a status the call only reads. The key is the card's reference, so a replaced card
      // starts again at "NOT_ADDED".
      if (call.body.status) wallets()[book.externalId] = call.body.status;
      return { status: wallets()[book.externalId] ?? 'NOT_ADDED' };
    }),
  };
};
