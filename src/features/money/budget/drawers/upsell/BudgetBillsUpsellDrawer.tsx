/*
 * Offers the bills step in the first design: the main button leads to the bills intro and the
 * second one requests the limit set-up.
 */
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { ChecklistSteps } from '../../budgetEnums';
import { UpsellDrawer, useLimitSetUp } from './UpsellDrawer';

export default function BudgetBillsUpsellDrawer() {
  const setLimit = useLimitSetUp();
  return (
    <UpsellDrawer
      checklistStep={ChecklistSteps.BILLS}
      onPress={() => navigatorNavigate(Routes.BillsIntroScreen)}
      onSecondaryPress={setLimit}
    />
  );
}
