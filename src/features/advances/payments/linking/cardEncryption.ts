/*
 * Encrypts a typed card for two providers, each with its own public key and format. One function
 * returns an object with number and expiry encrypted separately, the other a single text with all
 * parts in it. Both log start, success and failure without card values, and answer undefined
 * instead of throwing, so callers must check the result.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { CardData, EncryptedSynapseCardData } from '../paymentRecords';
import { encryptOaep, encryptPlain } from './rsa';

/** "202703" */
const toExpiry = ({ expiryMonth = 0, expiryYear = 0 }: CardData) =>
  `${2000 + expiryYear}${String(expiryMonth).padStart(2, '0')}`;

/** The alphabet for addresses, without padding. */
export const base64EncodeUrl = (base64: string) =>
  base64.replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');

/** Nothing when there is no number, or where the key is none. */
export async function encryptSynapseCardData(
  key: string,
  card: CardData,
): Promise<EncryptedSynapseCardData | undefined> {
  const { number, last4, expiryMonth, expiryYear = 0, brand } = card;
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTING_SYNAPSE_CARD_START, {
    valuesAvailable: { number: Boolean(number) },
  });
  const logProblem = (problem: object) =>
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTING_SYNAPSE_CARD_ERROR, { ...problem });
  // Only the number is required here. Last digits, expiry and brand are passed on as they are,
  // even when undefined.
  if (!number) {
    logProblem({ type: 'Missing data', missingDetails: ['number'] });
    return undefined;
  }
  // Number and expiry are encrypted, the other fields stay readable. A year of 31 becomes 2031,
  // and with month 9 the expiry is encrypted as "203109".
  try {
    const encrypted = {
      last4,
      expiryMonth,
      expiryYear: 2000 + expiryYear,
      encryptedCardNumber: encryptPlain(key, number),
      encryptedExpiryDate: encryptPlain(key, toExpiry(card)),
      cardBin: number.replace(/\s/g, '').slice(0, 6),
      brand,
    };
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTING_SYNAPSE_CARD_SUCCESS);
    return encrypted;
  } catch {
    // What went wrong is not told: it might quote the card.
    logProblem({ type: 'Exception' });
    return undefined;
  }
}

/** "number|YYYYMM|code" in one piece, fit for an address. Nothing when a part is missing. */
export function encryptTabapayCardData(key: string, card: CardData): string | undefined {
  const { number, expiryMonth, expiryYear, cvc } = card;
  const available = { key, number, expiryMonth, expiryYear, cvc };
  // Collects the names of falsy values, so a month or year of 0 is missing too, and so is an empty
  // key. The events get these names and booleans, not the values.
  const missing = Object.entries(available).flatMap(([name, value]) => (value ? [] : [name]));
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTING_TABAPAY_CARD_START, {
    valuesAvailable: Object.fromEntries(
      Object.entries(available).map(([name, value]) => [name, Boolean(value)]),
    ),
  });
  const logProblem = (problem: object) =>
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTING_TABAPAY_CARD_ERROR, { ...problem });
  if (missing.length > 0) {
    logProblem({ type: 'Missing data', missingDetails: missing });
    return undefined;
  }
  try {
    // Joins first, then encrypts, then changes the alphabet: "4242 4242 4242 4242|203109|123" goes
    // in with the spaces of its number. OAEP adds randomness, so the same card gives another text
    // each time.
    const encrypted = base64EncodeUrl(encryptOaep(key, [number, toExpiry(card), cvc].join('|')));
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTING_TABAPAY_CARD_SUCCESS);
    return encrypted;
  } catch {
    logProblem({ type: 'Exception' });
    return undefined;
  }
}
