import { calculateTopupExpressFee } from '@/features/card/state/creditBuilderCardMath';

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

/** In dollars, where the backend names no limit: more is a slip. */
export const MOST = 9_999.99;

type Limits = {
  /** Undefined until the card's details have come. */
  canTopup?: boolean;
  /** The most that can be added now. The backend names none where it is absent or 0. */
  maximumInCents?: number;
};

/** Whether so many dollars are more than the card takes, and whether they can be added. */
export function judgeTopup(dollars: number, { canTopup, maximumInCents }: Limits) {
  const isOverMaximum = Math.round(dollars * 100) > (maximumInCents || MOST * 100);
  return { isOverMaximum, isAllowed: canTopup === true && !isOverMaximum };
}
