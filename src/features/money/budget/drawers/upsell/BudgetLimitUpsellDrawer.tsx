/*
 * Offers the limit step in the first design, with the limit set-up on the main button. The second
 * button leads to the income intro and is left out once the checklist has an income.
 */
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ChecklistSteps } from '../../budgetEnums';
import { selectChecklistHasIncome } from '../../budgetSelectors';
import { UpsellDrawer, useLimitSetUp } from './UpsellDrawer';

export default function BudgetLimitUpsellDrawer() {
  const hasIncome = useAppSelector(selectChecklistHasIncome);
  const setLimit = useLimitSetUp();
  return (
    <UpsellDrawer
      checklistStep={ChecklistSteps.LIMIT}
      onPress={setLimit}
      onSecondaryPress={hasIncome ? undefined : () => navigatorNavigate(Routes.IncomeIntroScreenNew)}
    />
  );
}
