/*
 * Offers the income step in the first design, with a second button that depends on whether the
 * checklist already has a limit. With a limit, that button declines the income set-up; without
 * one, it requests a monthly limit setup and declines nothing.
 */
import { BudgetCycleType } from '@/features/money/income/incomeEnums';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getLimitSetup } from '../../budgetActions';
import { budgetCopy } from '../../budgetCopy';
import { ChecklistSteps, LimitCreationSource } from '../../budgetEnums';
import { selectChecklistHasLimit } from '../../budgetSelectors';
import { UpsellDrawer } from './UpsellDrawer';
import { useDeclinedIncome } from './useDeclinedIncome';

/** Whoever has no income needs a limit, if there is none yet. */
export default function BudgetIncomeUpsellDrawer() {
  const dispatch = useAppDispatch();
  const hasLimit = useAppSelector(selectChecklistHasLimit);
  const decline = useDeclinedIncome();
  // Monthly is fixed here, unlike in useLimitSetUp, which takes the cycle of the current budget.
  const setLimit = () =>
    dispatch(
      getLimitSetup.request({ frequency: BudgetCycleType.MONTHLY, source: LimitCreationSource.ONBOARDING }),
    );
  // An undefined secondaryLabel makes UpsellDrawer fall back to the second label in its own copy.
  return (
    <UpsellDrawer
      checklistStep={ChecklistSteps.INCOME}
      onPress={() => navigatorNavigate(Routes.IncomeIntroScreenNew)}
      onSecondaryPress={hasLimit ? decline : setLimit}
      secondaryLabel={hasLimit ? budgetCopy.NO_INCOME : undefined}
    />
  );
}
