/*
 * Gives a component the current answer of selectHasSeenAd for one feature.
 */
import type { AdFeature } from '@/config/enumerations';
import { useAppSelector } from '@/state/hooks';
import { selectHasSeenAd } from './deviceSlice';

export const useHasSeenAd = (adFeature: AdFeature) =>
  useAppSelector(state => selectHasSeenAd(state, adFeature));
