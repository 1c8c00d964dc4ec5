/*
 * Offers the bills step in the second design with a single button, since no second handler is
 * passed. A press logs its own event after the general one of UpsellDrawer, then opens the bills.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { openBills } from '@/features/money/bills/billsSlice';
import { useAppDispatch } from '@/state/hooks';
import { ChecklistSteps } from '../../budgetEnums';
import { UpsellDrawerV2 } from './UpsellDrawer';

export default function BudgetBillsUpsellDrawerV2() {
  const dispatch = useAppDispatch();
  const open = () => {
    logEventDeprecated(AnalyticEvents.BILLS_DRAWER_ADD_BILLS_BUTTON);
    dispatch(openBills());
  };
  return <UpsellDrawerV2 checklistStep={ChecklistSteps.BILLS} onPress={open} />;
}
