import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';

/**
 * Gives a function that leaves the page: one back, or for the Spend tab where nothing lies beneath. It does and logs
 * nothing more once the page is leaving.
 */
export function useGoBackOnce() {
  const navigation = useStackNavigation();
  return (log?: () => void) => {
    if (!navigation.isFocused()) return;
    log?.();
    if (navigation.canGoBack()) navigation.pop();
    else navigation.navigate(Routes.SpendScreen);
  };
}
