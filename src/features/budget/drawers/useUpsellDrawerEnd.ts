import { useEffect, useRef } from 'react';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { setUpsellDrawer } from '../budgetActions';

/**
 * For the drawers that the backend chooses. However one goes, also by the phone's own back, the tab opens no other until
 * the backend names one again. A log-out is no answer.
 */
export function useUpsellDrawerEnd(onEnd?: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const newest = useRef(onEnd);
  newest.current = onEnd;
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (!isAuthenticatedUser(getState())) return;
        dispatch(setUpsellDrawer());
        newest.current?.();
      }),
    [navigation, dispatch],
  );
}
