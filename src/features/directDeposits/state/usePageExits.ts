import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';

/** Arrow and cross of a page that both lead back to where it was opened from, and are logged. */
export function usePageExits(logTap: (component: string) => void) {
  const leave = useFinishDrawer();
  return {
    hasBackButton: true,
    hasCloseButton: true,
    onBack: () => leave(() => logTap('back_btn')),
    onClose: () => leave(() => logTap('close_btn')),
  };
}
