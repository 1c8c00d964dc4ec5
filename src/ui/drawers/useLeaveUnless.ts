import { useEffect } from 'react';
import { useFinishDrawer } from './useFinishDrawer';

/** Links and pushes open any route by its name alone: a page or drawer without what it needs leaves by itself. */
export function useLeaveUnless(hasWhatItNeeds: unknown) {
  const finish = useFinishDrawer();
  const isEmpty = !hasWhatItNeeds;
  useEffect(() => {
    if (isEmpty) finish();
  }, [isEmpty, finish]);
}
