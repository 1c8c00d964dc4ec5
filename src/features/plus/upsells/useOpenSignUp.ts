import { useStackNavigation } from '@/navigation/navigationHooks';
import type { RouteName } from '@/navigation/routes';

/** Opens the way to a plan, as its theme names it. */
export function useOpenSignUp() {
  const navigation = useStackNavigation();
  return ({ route, ...params }: { route: RouteName; entryPoint: unknown; onCloseRoute?: RouteName }) =>
    navigation.navigate(route, params);
}
