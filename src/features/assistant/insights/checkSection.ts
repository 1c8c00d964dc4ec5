/*
 * Guards a roundup section before it is told: the table lists, by section name, the values it
 * can't do without, and checkSection throws UnfitAnswer when one of them is missing.
 */
import { UnfitAnswer } from '@/api/records';
import type { BudgetRoundupSection } from '@/features/assistant/richChat/flow/flowTransforms';
import { SectionNames } from '@/features/assistant/roundup/roundupEnums';

type Data = BudgetRoundupSection['data'];
const day = ({ amount, heading }: Data) => [amount, heading];
/**
 * With no bills the list may be absent, as the comparison gives true, which counts as present. A
 * count of 3 with an empty list fails, and so does a missing count.
 */
const bills = ({ numberOfBills, bills }: Data) => [numberOfBills, Number(numberOfBills) === 0 || bills];

/** Without which there is nothing to tell. */
const needs: Partial<Record<string, (data: Data) => unknown[]>> = {
  [SectionNames.OVERALL]: data => [
    data.spentAmount,
    data.spentTimePeriod,
    data.limitDifference,
    data.spendingLimit,
  ],
  [SectionNames.SPENDIEST_DAY]: day,
  [SectionNames.SPENDIEST_DAY_OF_WEEK]: day,
  [SectionNames.CHEAPEST_DAY]: day,
  [SectionNames.CHEAPEST_DAY_OF_WEEK]: day,
  [SectionNames.PAID_BILLS]: bills,
  [SectionNames.DUE_BILLS]: bills,
  [SectionNames.TOP_MERCHANTS]: ({ merchantSpend }) => [merchantSpend],
  [SectionNames.TRANSACTIONS_QUIZ]: ({ chatFlow }) => [chatFlow],
};

/**
 * Zero, false and an empty string count as present, so an amount of 0 passes.
 */
const isMissing = (value: unknown) => value == null || (Array.isArray(value) && value.length === 0);

/** Gives the section back, unless it lacks what it is to tell: one hole must not end the whole story. */
export function checkSection(section: BudgetRoundupSection): BudgetRoundupSection {
  const { name, data } = section;
  // A section whose name isn't in the table passes unchecked.
  if (Object.hasOwn(needs, name) && needs[name]!(data).some(isMissing)) {
    throw new UnfitAnswer(`The roundup's section "${name}" has nothing to tell`);
  }
  return section;
}
