import { calculateTopupExpressFee } from '@/features/card/state/creditBuilderCardMath';

const isNumber = (text: string) => /^\d*\.?\d*$/.test(text);

/** Dollars as typed or pasted. Only digits with one point are a number; anything else counts as 0. */
export const readTopupAmount = (text: string): number => (isNumber(text) ? Number.parseFloat(text) || 0 : 0);

/** What stays in the entry of what was typed: no zeros in front, and nothing that is no amount. */
export const cleanTopupAmount = (text: string): string =>
  // Whoever has got as far as "." may be on the way to ".5".
  isNumber(text) && /[1-9.]/.test(text) ? text.replace(/^0+(?=\d)/, '') : '';

const toCents = (dollars: number) => Math.round(Number((dollars * 100).toFixed(4))) / 100;

type Topup = {
  /** In dollars, as is all that comes out. */
  entered: number;
  hasFee: boolean;
  /** To clear a debt, the whole of what was entered has to arrive: the fee comes on top. */
  isUnblocking: boolean;
};

/** What is taken, what of it is the fee, and what reaches the card. */
export function reckonTopup({ entered, hasFee, isUnblocking }: Topup) {
  const fee = hasFee && entered > 0 ? Number(calculateTopupExpressFee(entered).replaceAll(',', '')) : 0;
  return isUnblocking
    ? { fee, amount: toCents(entered + fee), arriving: entered }
    : { fee, amount: entered, arriving: toCents(entered - fee) };
}
