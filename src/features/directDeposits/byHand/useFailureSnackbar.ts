/*
 * Ties a snackbar to a flag: the effect shows it while the flag is true, and its cleanup dismisses
 * the same id when the flag, id or text changes or the component unmounts.
 */
import { useEffect } from 'react';
import { SnackbarType, snackbarDismiss, snackbarShow } from '@/notices/snackbarsSlice';
import { useAppDispatch } from '@/state/hooks';

/** Says that something has failed, until it is tried again. */
export function useFailureSnackbar(hasFailed: boolean, { id, text }: { id: string; text: string }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!hasFailed) return;
    dispatch(snackbarShow({ id, text, type: SnackbarType.ERROR }));
    return () => void dispatch(snackbarDismiss({ id }));
  }, [hasFailed, id, text, dispatch]);
}
