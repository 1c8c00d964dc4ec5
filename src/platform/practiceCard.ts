/*
 * Shapes, checks and reports a card from its four typed texts, without keeping any state. inForm
 * gives the texts their form, and findFaults and toReport count on it, such as the ' / ' in the
 * expiry and its full length of 7.
 */
import type { CardReport } from './cardEntry';

export type TypedCard = { number: string; expiry: string; code: string; zip: string };

const digitsOf = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

/** Each part as it looks while it is typed. */
export const inForm: { [Part in keyof TypedCard]: (text: string) => string } = {
  // The lookahead adds a space only where another digit follows: '42424' becomes '4242 4', while
  // '4242' gets no trailing space.
  number: text => digitsOf(text, 16).replace(/\d{4}(?=\d)/g, '$& '),
  expiry: text => {
    // No month begins with 2 to 9, so '5' becomes '05'. '1230' becomes '12 / 30'.
    const digits = digitsOf(text.replace(/^([2-9])/, '0$1'), 4);
    return digits.length > 2 ? `${digits.slice(0, 2)} / ${digits.slice(2)}` : digits;
  },
  code: text => digitsOf(text, 4),
  zip: text => text.slice(0, 10).toUpperCase(),
};

/** The last digit of a card's number follows from the others. */
function hasCheckDigit(number: string) {
  // The Luhn sum: from the right, every second digit is doubled, less 9 if above 9. For 4242 4242
  // 4242 4242 each pair gives 2 + 8, so 80 in all, which 10 divides.
  const sum = [...number].reverse().reduce((total, character, place) => {
    const digit = Number(character) * (place % 2 ? 2 : 1);
    return total + (digit > 9 ? digit - 9 : digit);
  }, 0);
  return sum % 10 === 0;
}

/** What can't become right any more by typing on. */
export function findFaults({ number, expiry }: TypedCard, now: Date) {
  const digits = digitsOf(number, 16);
  const [month = 0, year = 0] = expiry.split(' / ').map(Number);
  // getMonth counts from 0, so in March it is 2: month 2 is past, and month 3 still holds.
  const isPast =
    year + 2000 < now.getFullYear() || (year + 2000 === now.getFullYear() && month <= now.getMonth());
  // A lone first digit isn't judged yet, nor is a year before its second digit.
  return {
    number: digits.length === 16 && !hasCheckDigit(digits),
    expiry: expiry.length > 1 && (month < 1 || month > 12 || (expiry.length === 7 && isPast)),
  };
}

const brands: Record<string, string> = { 4: 'Visa', 5: 'MasterCard' };

export function toReport(card: TypedCard, now: Date, withFullDetails = false): CardReport {
  const number = digitsOf(card.number, 16);
  const [month, year] = card.expiry.split(' / ');
  const faults = findFaults(card, now);
  return {
    complete:
      number.length === 16 &&
      card.expiry.length === 7 &&
      card.code.length >= 3 &&
      card.zip.trim().length >= 5 &&
      !faults.number &&
      !faults.expiry,
    brand: brands[number[0] ?? ''] ?? 'Unknown',
    last4: number.slice(-4),
    expiryMonth: Number(month) || undefined,
    expiryYear: Number(year) || undefined,
    postalCode: card.zip.trim(),
    ...(withFullDetails && { number, cvc: card.code }),
  };
}
