import type { Person } from '../../people';

/** 1234.5 dollars as "$1,234.50". Whole amounts go without cents: "-$410". */
export function formatMoney(cents: number, currency: Person['currency']): string {
  const [whole = '', rest = ''] = (Math.abs(cents) / 100).toFixed(2).split('.');
  const symbol = currency === 'GBP' ? '£' : '$';
  const digits = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return `${cents < 0 ? '-' : ''}${symbol}${digits}${rest === '00' ? '' : `.${rest}`}`;
}

/** An amount as decimal text: "-12.50". */
export const decimal = (cents: number) => (cents / 100).toFixed(2);

export const sum = (list: { cents: number }[]) => list.reduce((total, { cents }) => total + cents, 0);

/** The groups come in the order of their first members. */
export function groupBy<T>(list: T[], keyOf: (item: T) => string): T[][] {
  const groups = new Map<string, T[]>();
  for (const item of list) {
    const key = keyOf(item);
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return [...groups.values()];
}
