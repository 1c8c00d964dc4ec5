/**
 * Amounts are in dollars or pounds unless a name says cents. Texts look the same in every locale. `toFixed`
 * rounds the exact value that the number holds: 1.005 is a little less than it looks, and gives "1.00".
 */

/** "1,234.50". What is no number counts as 0. */
export function number(value: unknown, decimals = 2): string {
  return (typeof value === 'number' ? value : 0).toFixed(decimals).replace(/\B(?=(\d{3})+(?!\d))/g, ',');
}

/** "1,234.50", but "1,234": as amounts stand in a sentence. */
export const trimmedNumber = (value: number) => number(value).replace(/\.00$/, '');

/** "-$1,234.50". What is no number counts as 0. */
export function money(symbol: string, amount: number | null | undefined, decimals = 2): string {
  const sign = typeof amount === 'number' && amount < 0 ? '-' : '';
  return sign + symbol + number(Number.isNaN(amount) ? 0 : amount, decimals).replace('-', '');
}

/**
 * An amount as people type or paste it, on keypads with a decimal comma, too: "1,234.50", "59,99", "$5". Nothing for any
 * other text, for more than `most`, nor for "1.250", which may be a slip.
 *
 * Fields refuse no key: without its last digit, "12,500" would be 12.50.
 */
export function readAmount(text: string, most = Number.POSITIVE_INFINITY): number | undefined {
  const amount = /^[$£]? ?(?!.*\.\d{3}$)(\d*|[1-9]\d{0,2}(?:[.,]\d{3})+)(?:[.,](\d{0,2}))?$/.exec(
    text.trim(),
  );
  const [, whole = '', fraction = ''] = amount ?? [];
  const value = whole || fraction ? Number(`${whole.replace(/\D/g, '')}.${fraction}`) : undefined;
  return value !== undefined && value <= most ? value : undefined;
}

/**
 * "1234.50", but "1234": as an amount stands in a field. With a comma, "1,234" would become 1.23 when its last digit is
 * deleted.
 */
export const writeAmount = (amount: number) => amount.toFixed(2).replace(/\.00$/, '');

/** Where only whole amounts are taken: nothing for "2.50". */
export function readWholeAmount(text: string): number | undefined {
  const amount = readAmount(text);
  return Number.isInteger(amount) ? amount : undefined;
}

/** "1,250" as "1250". What is no amount stays, to be complained of. */
export const plainAmount = (typed: string) => String(readAmount(typed) ?? typed);

/** `part` of `whole` in percent, never above `maximum`. Nothing of nothing is 0. */
export function calculatePercentage(part: number, whole: number, maximum?: number): number {
  const percentage = whole === 0 ? 0 : (part / whole) * 100;
  return maximum ? Math.min(percentage, maximum) : percentage;
}

export function calculatePercentageValue(value: number, percent: number): number {
  return (value * percent) / 100;
}

/** 25 gives 0.25, inverse 0.75. */
export function percentageDecimal(percent: number, inverse = false): number {
  return (inverse ? 100 - percent : percent) / 100;
}

/** Whole numbers from 1 on, two decimals below. */
export function percentageFormatter(value: number, isZeroAllowed?: boolean): string {
  if (value === 0 && isZeroAllowed) return '0';
  return value >= 1 ? String(Math.round(value)) : value.toFixed(2);
}

export function decimalIfLessThanOne(value: number): string {
  return value !== 0 && value < 1 ? number(value) : String(Math.round(value));
}

/** 123456 gives "1234.56". */
export function centsToDollarsString(cents: number, decimals = 2): string {
  return (cents / 100).toFixed(decimals);
}

/** 1000 gives "10", 1050 "10.50". */
export const trimmedCentsToDollarsString = (cents: number) => writeAmount(cents / 100);

/** The whole units with their sign, and the hundredths as a text: -2.25 gives -2 and "25". */
export function splitNumber(value: number): { unit: number; subUnit: string } {
  const [whole, subUnit = '00'] = Math.abs(value).toFixed(2).split('.');
  const unit = Number(whole);
  return { unit: value < 0 && unit !== 0 ? -unit : unit, subUnit };
}
