import type { Feature } from '@/navigation/feature';

/** For whoever's employer the payroll kit doesn't know: a form to hand in, or numbers to copy. */
export const directDepositByHand: Feature = {
  screens: {
    DirectDepositManualFallbackOptionsScreen: () => import('./ManualFallbackOptionsScreen'),
    DirectDepositAuthorizationFormManualFallbackScreen: () => import('./form/AuthorizationFormScreen'),
    DirectDepositShareAuthorizationFormScreen: () => import('./form/ShareAuthorizationFormScreen'),
    DirectDepositCopyPasteManualFallbackScreen: () => import('./numbers/CopyPasteScreen'),
    DirectDepositCopyPasteManualFallbackConfirmationDrawer: () =>
      import('./numbers/CopyPasteConfirmationDrawer'),
  },
};
