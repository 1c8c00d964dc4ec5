import type { Feature } from '@/navigation/feature';
import { subscriptionApi, subscriptionSlice } from './subscriptionSlice';

export const subscription: Feature = {
  slices: { subscription: subscriptionSlice },
  api: { subscription: subscriptionApi },
};
