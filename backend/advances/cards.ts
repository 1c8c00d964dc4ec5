import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { addMonths, endOfMonth } from 'date-fns';
import type { Backend } from '../backend';
import { type Person, people } from '../people';

type Fate = {
  /** Shown by `_backend/cards`. */
  number: string;
  what: string;
  isPrepaid?: boolean;
  /** Why it can't be linked for advances: the reason, how the pages sort it, and what the bank says. */
  advanceRefusal?: { reason: string; category: string; text?: string };
  /** It can't be linked for anything. */
  isDead?: boolean;
  /** Why no money comes from it, once it is linked. */
  paymentRefusal?: string;
};

/** What becomes of a card, by its last four digits, wherever it is typed. All others do what they should. */
const fates: Record<string, Fate> = {
  '4242': { number: '4242 4242 4242 4242', what: 'works' },
  '1001': {
    number: '4000 0000 0009 1001',
    what: 'is a prepaid card: it pays for subscriptions only',
    isPrepaid: true,
    advanceRefusal: { reason: 'card_is_prepaid', category: 'card_not_supported' },
  },
  '1002': {
    number: '4000 0000 0008 1002',
    what: 'belongs to another address',
    advanceRefusal: { reason: 'avs_failed', category: 'other_permanent' },
  },
  '1003': {
    number: '4000 0000 0007 1003',
    what: 'comes from a bank that is not accepted',
    advanceRefusal: { reason: 'card_bin_banned_by_fenu', category: 'card_not_supported' },
  },
  '1004': {
    number: '4000 0000 0006 1004',
    what: 'is refused',
    isDead: true,
    advanceRefusal: {
      reason: 'card_restricted',
      category: 'card_blocked',
      text: 'Your bank has blocked this card. Try another one',
    },
  },
  '2001': { number: '4000 0000 0007 2001', what: 'has no money on it', paymentRefusal: 'insufficient_funds' },
  '2002': { number: '4000 0000 0006 2002', what: 'is stopped by its bank', paymentRefusal: 'do_not_honor' },
  '2003': { number: '4000 0000 0005 2003', what: 'is locked', paymentRefusal: 'transaction_not_allowed' },
  '2004': {
    number: '4000 0000 0004 2004',
    what: 'pays at the second try',
    paymentRefusal: 'try_again_later',
  },
  '2005': { number: '4000 0000 0003 2005', what: 'was reported lost', paymentRefusal: 'card_restricted' },
  '2006': { number: '4000 0000 0002 2006', what: 'looks like a stolen one', paymentRefusal: 'fraud' },
};

/** Where the app sends one fixed card whatever was typed, the security code leads to the same ends. */
const endsByCode: Record<string, string> = { '901': '1001', '902': '1002', '903': '1003', '904': '1004' };

export const practiceCards = () => ({
  cards: Object.values(fates).map(({ number, what }) => ({ number, what })),
  security_codes: {
    '000': 'is wrong',
    ...Object.fromEntries(Object.entries(endsByCode).map(([code, last4]) => [code, fates[last4]!.what])),
  },
});

export const fateOf = (last4: string, code = ''): Partial<Fate> => fates[endsByCode[code] ?? last4] ?? {};

/** What is known of a card. Its number and its code are read once, and kept nowhere. */
export type CardFacts = { last4: string; month: number; year: number; brand: string };
export type Card = CardFacts & {
  id: string;
  /** An encrypted copy is kept, by which it can be linked once more. */
  isCopied: boolean;
  hasFailed?: boolean;
};
export type Purpose = 'subscription' | 'advance';
type Wallet = {
  cards: Card[];
  /** Ids of the cards that pay for the subscription, and that advances come to. */
  subscription?: string;
  advance?: string;
  /** The bank account that stands in when a card fails. */
  account?: string;
};

/** Whoever has the paid tier has linked a card on the way. */
const startingWallet = (person: Person, now: Date): Wallet => {
  if (person.plan !== 'subscribed') return { cards: [] };
  const id = `card-${person.id}-1`;
  const year = now.getFullYear() + 3;
  return {
    cards: [{ id, last4: '4242', month: 8, year, brand: 'visa', isCopied: true }],
    subscription: id,
    advance: id,
  };
};

export function walletOf(backend: Backend, userId: string): Wallet {
  const wallets = backend.keep('wallets', () => ({}) as Record<string, Wallet>);
  wallets[userId] ??= startingWallet(people(backend).find(userId)!, backend.now());
  return wallets[userId];
}

export const cardOf = (backend: Backend, userId: string, purpose: Purpose) => {
  const wallet = walletOf(backend, userId);
  return wallet.cards.find(({ id }) => id === wallet[purpose]);
};

/** The card of some facts, as it is known or would be: the same card typed twice is one card. */
export function toCard(backend: Backend, userId: string, { last4, month, year, brand }: CardFacts): Card {
  const { cards } = walletOf(backend, userId);
  const known = cards.find(card => card.last4 === last4 && card.month === month && card.year === year);
  return known ?? { id: `card-${userId}-${cards.length + 1}`, last4, month, year, brand, isCopied: false };
}

export function addCard(backend: Backend, userId: string, facts: CardFacts): Card {
  const { cards } = walletOf(backend, userId);
  const card = toCard(backend, userId, facts);
  if (!cards.includes(card)) cards.push(card);
  return card;
}

/** How the app's answers name a card, and what has been found out about it. */
export function cardAnswer(backend: Backend, card: Card) {
  const { isPrepaid = false, advanceRefusal } = fateOf(card.last4);
  const end = endOf(card);
  const isExpired = end < backend.now();
  return {
    id: card.id,
    last_4_digits: card.last4,
    expiry_month: card.month,
    expiry_year: card.year,
    provider: card.brand,
    type: 'card',
    card_type: isPrepaid ? 'prepaid' : 'debit',
    status: 'active',
    platform: 'stripe',
    fingerprint: `fingerprint-${card.id}`,
    encrypted_card_id: card.isCopied ? `copy-${card.id}` : null,
    checks: {
      card_type_debit: !isPrepaid,
      card_type_prepaid: isPrepaid,
      active_encrypted_card_found: card.isCopied,
      matches_subscription_card: card.isCopied,
      bin_accepted: advanceRefusal?.reason !== 'card_bin_banned_by_fenu',
      card_is_expired: isExpired,
      card_expires_soon: !isExpired && end < addMonths(backend.now(), 2),
    },
  };
}

type Payment = {
  user_id: string;
  for: 'subscription' | 'repayment' | 'card_top_up' | 'card_statement' | 'card_replacement';
  cents: number;
  currency: Person['currency'];
  card: string;
  at: string;
};

/** All the money that has moved: whoever doubts what the app says looks here. */
export const paymentsOf = (backend: Backend) => backend.keep('payments', () => [] as Payment[]);

const endOf = ({ year, month }: CardFacts) => endOfMonth(new Date(year, month - 1));

/** Why a card pays nothing, or undefined when it does. */
export function refusalOf(backend: Backend, card: Card) {
  if (endOf(card) < backend.now()) return 'card_expired';
  const refusal = fateOf(card.last4).paymentRefusal;
  const isOverIt = refusal === 'try_again_later' && card.hasFailed;
  if (refusal) card.hasFailed = true;
  return isOverIt ? undefined : refusal;
}

export function notePayment(backend: Backend, payment: Omit<Payment, 'at' | 'currency'>) {
  const { currency } = people(backend).find(payment.user_id)!;
  paymentsOf(backend).push({ ...payment, currency, at: backend.now().toISOString() });
}

type KeyPair = { publicKey: string; privateKey: string };
export const keyId = (provider: string) => `key-${provider}`;

/** Made at the first start. Short, because every test makes them anew. */
export const keysOf = (backend: Backend) =>
  backend.keep('cardKeys', () => {
    const makePair = () =>
      generateKeyPairSync('rsa', {
        modulusLength: 1024,
        publicKeyEncoding: { type: 'spki', format: 'pem' },
        privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
      });
    return { synapse: makePair(), tabapay: makePair() } satisfies Record<string, KeyPair>;
  });

export const brandOf = (number: string) =>
  number.startsWith('4') ? 'visa' : number.startsWith('5') ? 'mastercard' : 'other';

function toFacts(number: string, expiry: string): CardFacts {
  const digits = number.replace(/\s/g, '');
  if (!/^\d{12,19}$/.test(digits) || !/^20\d{4}$/.test(expiry)) throw new Error('That is no card');
  const [year, month] = [Number(expiry.slice(0, 4)), Number(expiry.slice(4))];
  return { last4: digits.slice(-4), month, year, brand: brandOf(digits) };
}

/** "4242424242424242|202703|123" */
export function readTabapayCard(backend: Backend, text: string): { card: CardFacts; code: string } {
  const key = keysOf(backend).tabapay.privateKey;
  const padding = constants.RSA_PKCS1_OAEP_PADDING;
  const plain = privateDecrypt({ key, padding, oaepHash: 'sha256' }, Buffer.from(text, 'base64url'));
  const [number = '', expiry = '', code = ''] = plain.toString().split('|');
  return { card: toFacts(number, expiry), code };
}

/** Encrypted in the older way, whose padding node itself doesn't undo any more. */
export function readSynapseCard(backend: Backend, number: string, expiry: string): CardFacts {
  const key = keysOf(backend).synapse.privateKey;
  const read = (text: string) => {
    const block = privateDecrypt({ key, padding: constants.RSA_NO_PADDING }, Buffer.from(text, 'base64'));
    const end = block.indexOf(0, 2);
    if (block[0] !== 0 || block[1] !== 2 || end < 10) throw new Error('That was encrypted in another way');
    return block.subarray(end + 1).toString();
  };
  return toFacts(read(number), read(expiry));
}
