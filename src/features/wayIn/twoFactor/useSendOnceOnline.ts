import { useEffect, useEffectEvent, useRef } from 'react';
import { sendNoInternet } from '@/notices/toasts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';

/**
 * Sends a code at once or, without a connection, as soon as there is one: it is as good then as before. Called with
 * nothing, it forgets the code that waits.
 */
export function useSendOnceOnline(send: (code: string) => void) {
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(selectNetworkConnected);
  const waiting = useRef<string>(undefined);

  const sendWaiting = useEffectEvent(() => {
    const code = waiting.current;
    waiting.current = undefined;
    if (code) send(code);
  });
  useEffect(() => {
    if (isOnline) sendWaiting();
  }, [isOnline]);

  return (code?: string) => {
    waiting.current = isOnline ? undefined : code;
    if (!code) return;
    if (isOnline) send(code);
    else dispatch(sendNoInternet());
  };
}
