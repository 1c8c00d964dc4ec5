/*
 * Tests whether a section of the budget roundup has the data that its kind calls for, and throws
 * if it doesn't. `needs` gives, by section name, a check for each required field, and
 * `checkSection` runs these on the section's `data`. A section whose name has no entry passes
 * untested.
 */
import type { BudgetRoundupSection } from '@/features/richChat/flow/flowTransforms';
import { findNode } from '@/features/richChat/flow/richChatFlow';
import { SectionNames } from '@/features/roundup/roundupEnums';

type Check = (value: any) => boolean;

/**
 * Zero and the empty string pass; null and undefined don't.
 */
const isSaid: Check = value => typeof value === 'string' || typeof value === 'number';
/**
 * A missing list passes, but in one that is there each item must be an object, so a single null
 * fails it.
 */
const isList: Check = value =>
  value == null || (Array.isArray(value) && value.every(each => each instanceof Object));
/**
 * No flow at all passes. Otherwise the flow must have nodes, and looking up its entry node must
 * yield an array; without `nodes` the `&&` gives undefined, which fails.
 */
const isFlow: Check = flow => flow == null || Array.isArray(flow.nodes && findNode(flow, flow.entryNode));

const day = { amount: isSaid, heading: isSaid };
const bills = { numberOfBills: isSaid, bills: isList };

const needs: Partial<Record<string, Record<string, Check>>> = {
  [SectionNames.OVERALL]: {
    spentAmount: isSaid,
    spentTimePeriod: isSaid,
    limitDifference: isSaid,
    spendingLimit: isSaid,
  },
  [SectionNames.SPENDIEST_DAY]: day,
  [SectionNames.SPENDIEST_DAY_OF_WEEK]: day,
  [SectionNames.CHEAPEST_DAY]: day,
  [SectionNames.CHEAPEST_DAY_OF_WEEK]: day,
  [SectionNames.PAID_BILLS]: bills,
  [SectionNames.DUE_BILLS]: bills,
  [SectionNames.TOP_MERCHANTS]: { merchantSpend: isList },
  [SectionNames.TRANSACTIONS_QUIZ]: { chatFlow: isFlow },
};

/** Gives the section back, unless it lacks what it is to tell: one hole must not end the whole story. */
export function checkSection(section: BudgetRoundupSection): BudgetRoundupSection {
  // Asking for an own key keeps a name like "constructor" from finding what every object inherits.
  const checks = Object.hasOwn(needs, section.name) ? needs[section.name]! : {};
  const hole = Object.keys(checks).find(key => !checks[key]!(section.data[key]));
  if (hole) throw new Error(`The roundup's section "${section.name}" has no proper ${hole}`);
  return section;
}
