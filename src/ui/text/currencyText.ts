import { number, splitNumber } from '@/utils/money';

type Amount = number | null | undefined;
type AmountOptions = {
  symbol: string;
  /** Stands before the symbol, e.g. a sign. */
  prefix?: string;
  showNegative?: boolean;
  showZeros?: boolean;
};

/** "£1,234.50". A missing amount is "-", and so is none at all unless `showZeros` asks for "£0". */
export function formatCurrency(
  amount: Amount,
  { symbol, prefix = '', showNegative, showZeros, decimalDigits }: AmountOptions & { decimalDigits?: number },
): string {
  if (!amount) return prefix + (amount === 0 && showZeros ? `${symbol}0` : '-');
  const sign = showNegative && amount < 0 ? '-' : '';
  return sign + prefix + symbol + number(Math.abs(amount), decimalDigits);
}

/** The same in two parts, "£1,234." and "50", to be set in two sizes. */
export function splitCurrency(
  amount: Amount,
  { formatUnit = unit => number(unit, 0), ...options }: AmountOptions & SplitOptions,
): { unit: string; subUnit?: string } {
  if (!amount) return { unit: formatCurrency(amount, options) };
  const { symbol, prefix = '', showNegative } = options;
  const { unit, subUnit } = splitNumber(Math.abs(amount));
  const sign = showNegative && amount < 0 ? '-' : '';
  return { unit: `${sign}${prefix}${symbol}${formatUnit(unit)}.`, subUnit };
}

type SplitOptions = { formatUnit?: (unit: number) => string };

/** Marks income and spending alike with their sign. */
export const explicitPrefix = (amount: number): string => (amount > 0 ? '+' : '-');
