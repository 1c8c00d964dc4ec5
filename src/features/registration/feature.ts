import type { Feature } from '@/navigation/feature';
import { registrationSlice } from './registrationSlice';

export const registration: Feature = { slices: { registration: registrationSlice } };
