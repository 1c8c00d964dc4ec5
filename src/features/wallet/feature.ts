import type { Feature } from '@/navigation/feature';
import { walletSlice } from './walletSlice';

export const wallet: Feature = { slices: { wallet: walletSlice } };
