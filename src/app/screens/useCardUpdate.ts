import { useEffect } from 'react';
import { useRepairPage } from '@/features/shell/notifications/attention/useRepairPage';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { usePrevious } from '@/utils/hooks';

type CardUpdate = Parameters<typeof useRepairPage>[0] & {
  /** A payment is missing, as far as is known. */
  isOwed: boolean;
};

/**
 * Leads to the page of the web app where a card is changed. Once what was owed is paid, wherever that was, there is
 * nothing more to do here. A page that was opened by its name alone stays.
 */
export function useCardUpdate({ isOwed, ...repairPage }: CardUpdate) {
  const finish = useFinishDrawer();
  const wasOwed = usePrevious(isOwed);
  useEffect(() => {
    if (wasOwed && !isOwed) finish();
  }, [wasOwed, isOwed, finish]);
  return useRepairPage(repairPage);
}
