import { useBlockedBack, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';

/** Below the outcome of a log-in lies a screen that waits for it: whoever went back would wait for ever. */
export function useNoWayBack(isClosed = true) {
  const navigation = useStackNavigation();
  // Whoever a link has led here by the page's name has no log-in to wait for.
  const isLoggingIn = navigation.getState().routes.some(({ name }) => name === Routes.VerifyingEmailScreen);
  useBlockedBack(isClosed && isLoggingIn);
}
