import type { Feature } from '@/navigation/feature';

/** Pay that has been announced, and can be had before its day. */
export const earlyPay: Feature = {
  screens: { DirectDepositGetPaidEarlyScreen: () => import('./GetPaidEarlyScreen') },
  sections: { GetPaidEarlyBanner: () => import('./GetPaidEarlyBanner') },
};
