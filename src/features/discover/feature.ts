/*
 * Registers the discover slice, and with it the sagas, under `discover`.
 */
import type { Feature } from '@/navigation/feature';
import { discoverSlice } from './discoverSlice';

export const discover: Feature = { slices: { discover: discoverSlice } };
