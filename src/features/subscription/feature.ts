import type { Feature } from '@/navigation/feature';
import { subscriptionSlice } from './subscriptionSlice';

export const subscription: Feature = { slices: { subscription: subscriptionSlice } };
