import type { Feature } from '@/navigation/feature';
import { pawGateApi } from './pawGateApi';
import { pawGateSlice } from './pawGateSlice';

/** What every build has of the staff's menu; the menu itself is in `staff`, which a build for users leaves out. */
export const devmenu: Feature = {
  slices: { pawGate: pawGateSlice },
  api: { pawGate: pawGateApi },
  screens: { InterstitialDemoScreen: () => import('./interstitials/InterstitialDemoScreen') },
};
