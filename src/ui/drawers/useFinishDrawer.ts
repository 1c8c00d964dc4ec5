import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useRef } from 'react';
import { popRoute } from '@/ui/navigationActions';

/**
 * For a drawer that is a route of its own. The function it gives runs an action and takes the drawer away, once:
 * later presses come too late, and what the action opened stays open.
 */
export function useFinishDrawer() {
  const key = useContext(NavigationRouteContext)?.key;
  const isFinished = useRef(false);

  return useCallback(
    (action?: () => void) => {
      if (isFinished.current) return;
      isFinished.current = true;
      try {
        action?.();
      } finally {
        if (key) popRoute(key);
      }
    },
    [key],
  );
}
