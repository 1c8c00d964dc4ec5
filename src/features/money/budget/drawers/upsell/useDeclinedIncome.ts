/*
 * Gives a handler that first dispatches setLastCompletedChecklistItem without an item and then
 * requests that the income set-up be declined.
 */
import { useAppDispatch } from '@/state/hooks';
import { declineIncomeSetup, setLastCompletedChecklistItem } from '../../budgetActions';
import { LimitCreationSource } from '../../budgetEnums';

/** The user has no income to set up. */
export function useDeclinedIncome() {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(setLastCompletedChecklistItem());
    dispatch(declineIncomeSetup.request({ source: LimitCreationSource.UPSELL_DRAWER }));
  };
}
