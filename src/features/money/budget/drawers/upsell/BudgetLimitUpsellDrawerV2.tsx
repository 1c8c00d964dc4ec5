/*
 * Offers the limit step in the second design, with the limit set-up as its one action.
 */
import { ChecklistSteps } from '../../budgetEnums';
import { UpsellDrawerV2, useLimitSetUp } from './UpsellDrawer';

export default function BudgetLimitUpsellDrawerV2() {
  return <UpsellDrawerV2 checklistStep={ChecklistSteps.LIMIT} onPress={useLimitSetUp()} />;
}
