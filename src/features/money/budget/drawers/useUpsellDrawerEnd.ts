import { useOnLeave } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { setUpsellDrawer } from '../budgetActions';

/** For the drawers that the backend chooses: once one has gone, the tab opens none until the backend names one again. */
export function useUpsellDrawerEnd(onEnd?: () => void) {
  const dispatch = useAppDispatch();
  useOnLeave(() => {
    dispatch(setUpsellDrawer());
    onEnd?.();
  });
}
