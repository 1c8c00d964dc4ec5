import { onNoNetworkPress } from '@/navigation/navigationService';
import { sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { openWebviewURL } from './webview';

/** Gives press handlers that open a page inside the app, or say that there is no connection. */
export function useOnWebviewLinkPress() {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectNetworkConnected);

  return (url: string, title?: string, onClose?: () => void) => () => {
    if (isConnected) dispatch(openWebviewURL({ url, title, onClose, ...sideways }));
    else onNoNetworkPress();
  };
}
