import { flagOf, idOf, listOf, needed, numberOf, numbersOf, textOf } from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';

/** A bonus on one of the amounts. */
export type LoanAmountModifier = {
  type: string;
  operator?: string;
  value?: number;
  modifiedAmount: number;
  unmodifiedAmount?: number;
};

export type EligibilityData = {
  eligible: boolean;
  /** Every amount that the product offers. */
  possibleLoanAmounts?: number[];
  unlockableAmount?: number;
  badgeUnlockableAmount?: number;
  /** What the user may take, the highest last. */
  eligibleAmounts?: number[];
  ineligibleReason?: string;
  eligibleReason?: string;
  classifierEligibleAmount?: number;
  loanAmountModifiers?: LoanAmountModifier[];
  odcEligibilityLogId?: string | number;
};

/** None where the check has told nothing of its result. Every field is named, so that none of an older result stays. */
export function extractEligibilityData(rawExtra: unknown): EligibilityData | undefined {
  const extra = toRecord(rawExtra);
  const eligible = flagOf(extra.eligible);
  if (eligible === undefined) return undefined;
  return {
    eligible,
    possibleLoanAmounts: numbersOf(extra.possibleLoanAmounts),
    unlockableAmount: numberOf(extra.unlockableAmount),
    badgeUnlockableAmount: numberOf(extra.badgeUnlockableAmount),
    eligibleAmounts: numbersOf(extra.classifierSuggestedAmounts),
    ineligibleReason: textOf(extra.ineligibleReason),
    eligibleReason: textOf(extra.eligibleReason),
    classifierEligibleAmount: numberOf(extra.classifierEligibleAmount),
    loanAmountModifiers: listOf(extra.loanAmountModifiers, toModifier),
    odcEligibilityLogId: idOf(extra.odcEligibilityLogId),
  };
}

const toModifier = (raw: Raw): LoanAmountModifier => ({
  type: textOf(raw.type) ?? '',
  operator: textOf(raw.operator),
  value: numberOf(raw.value),
  modifiedAmount: needed(numberOf(raw.modifiedAmount), 'amount'),
  unmodifiedAmount: numberOf(raw.unmodifiedAmount),
});
