import { exitPlusFlow } from '@/features/plus/subscription/subscriptionActions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';

/** Leaves the way to the paid plan for the chat. A second tap, while the page slides away, starts nothing anew. */
export function useExitPlusFlow() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  return () => {
    if (navigation.isFocused()) dispatch(exitPlusFlow());
  };
}
