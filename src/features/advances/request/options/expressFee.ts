/*
 * Works out what a payout costs from a flat fee and an optional table of steps keyed by amount.
 */
import type { PayoutOptions } from '@/features/advances/salaryAdvance/loanRequestRecords';
import type { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';

/** The fee of the highest step that the amount reaches, or else the flat one. */
export function calculateExpressFee(
  options: PayoutOptions['loanRepaymentOptions'] | undefined,
  payoutType: PayoutType,
  amount?: number | null,
): string | number | undefined {
  const { amount: flatFee, thresholdAmounts } = options?.[payoutType] ?? {};
  if (!thresholdAmounts || !amount) return flatFee;
  // Keys are compared as numbers, since as text '50' would sort after '150'. For 100 and steps 50,
  // 150 and 250, just 50 remains. A key that isn't numeric parses to NaN and drops out.
  const step = Object.keys(thresholdAmounts)
    .filter(from => Number.parseFloat(from) <= amount)
    .sort((a, b) => Number.parseFloat(a) - Number.parseFloat(b))
    .at(-1);
  return step === undefined ? flatFee : thresholdAmounts[step];
}

/**
 * A missing fee, zero, '0' and text that isn't a number all count as free.
 */
export const isFree = (fee: string | number | undefined) => !Number(fee);
