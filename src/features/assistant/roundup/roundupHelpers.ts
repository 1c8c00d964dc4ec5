import type { BudgetRoundupSection } from '@/features/assistant/richChat/flow/flowTransforms';
import { AnimationDurations } from '@/ui/tokens/durations';
import { BackgroundTransitionTypes } from './roundupEnums';

const { second, normal } = AnimationDurations;

/** When the bar of a merchant begins to grow, in milliseconds, by its place in the chart. */
export const getTopMerchantsTimings = (index: number) => 2 * second + index * normal;

/** The sections that something sweeps over, with their places in the story. */
export const getCoverBackgroundItems = (sections: readonly BudgetRoundupSection[]) =>
  sections
    .map((section, index) => ({ ...section, index }))
    .filter(({ presentation }) => presentation?.transition === BackgroundTransitionTypes.COVER);
