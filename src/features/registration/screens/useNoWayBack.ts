import { useEffect } from 'react';
import { useStackNavigation } from '@/navigation/navigationHooks';

/** Below the outcome of a log-in lies a screen that waits for it: whoever went back would wait for ever. */
export function useNoWayBack(isClosed = true) {
  const navigation = useStackNavigation();
  useEffect(() => {
    if (!isClosed) return;
    navigation.setOptions({ gestureEnabled: false });
    return navigation.addListener('beforeRemove', event => {
      if (event.data.action.type === 'GO_BACK') event.preventDefault();
    });
  }, [navigation, isClosed]);
}
