import { AnimationDurations } from '@/ui/tokens/durations';

/** When the bar of a merchant begins to grow, in milliseconds, by its place in the chart. */
export const getTopMerchantsTimings = (index: number) =>
  2 * AnimationDurations.second + index * AnimationDurations.normal;
