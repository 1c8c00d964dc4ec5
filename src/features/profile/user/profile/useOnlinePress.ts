import { onNoNetworkPress } from '@/navigation/navigationService';
import { useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';

/** Gives press handlers that say so when there is no connection, and do nothing else then. */
export function useOnlinePress() {
  const isConnected = useAppSelector(selectNetworkConnected);
  return (act: () => void) => () => (isConnected ? act() : onNoNetworkPress());
}
