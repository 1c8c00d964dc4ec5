import type { Feature } from '@/navigation/feature';
import { pawGateSlice } from './pawGateSlice';

export const devmenu: Feature = { slices: { pawGate: pawGateSlice } };
