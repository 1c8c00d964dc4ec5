import type { Amount } from '../flow/richChatFlow';

/** The number that a text begins with; nothing where there is none. */
export const readAmount = (amount?: Amount | null): number => {
  const value = Number.parseFloat(String(amount));
  return Number.isFinite(value) ? value : 0;
};

export const largestOf = (amounts: readonly (Amount | null | undefined)[]) =>
  Math.max(0, ...amounts.map(readAmount));
