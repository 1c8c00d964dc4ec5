/*
 * Offers the income step in the second design. The second button declines the income set-up in
 * either case and, if there is no limit yet, goes on to the limit's intro.
 */
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ChecklistSteps } from '../../budgetEnums';
import { selectChecklistHasLimit } from '../../budgetSelectors';
import { UpsellDrawerV2 } from './UpsellDrawer';
import { useDeclinedIncome } from './useDeclinedIncome';

export default function BudgetIncomeUpsellDrawerV2() {
  const hasLimit = useAppSelector(selectChecklistHasLimit);
  const decline = useDeclinedIncome();
  return (
    <UpsellDrawerV2
      checklistStep={ChecklistSteps.INCOME}
      onPress={() => navigatorNavigate(Routes.RecentIncomeScreen)}
      onSecondaryPress={() => {
        decline();
        // hasLimit is the value from the render, so what decline has just dispatched can't change
        // this check.
        if (!hasLimit) navigatorNavigate(Routes.LimitIntroScreen);
      }}
    />
  );
}
