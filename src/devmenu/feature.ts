import type { Feature } from '@/navigation/feature';
import { pawGateApi } from './pawGateApi';
import { pawGateSlice } from './pawGateSlice';

export const devmenu: Feature = { slices: { pawGate: pawGateSlice }, api: { pawGate: pawGateApi } };
