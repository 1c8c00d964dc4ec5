import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch } from '@/state/hooks';
import { snackbarsDismiss } from './snackbarsSlice';

/** What is said on a page goes with it, and doesn't show on the next one. Gives the way to take it away before. */
export function useSnackbarsOfPage() {
  const dispatch = useAppDispatch();
  const dismiss = useCallback(() => void dispatch(snackbarsDismiss()), [dispatch]);
  useFocusEffect(useCallback(() => dismiss, [dismiss]));
  return dismiss;
}
