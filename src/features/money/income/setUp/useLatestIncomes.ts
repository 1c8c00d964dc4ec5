import { useOnFocus } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { getIncomes } from '../incomeActions';

/** Looks for pay each time the page is shown: the set-up begins with what was found. */
export function useLatestIncomes() {
  const dispatch = useAppDispatch();
  useOnFocus(() => void dispatch(getIncomes.request()));
}
