/*
 * Sets the range a threshold must lie in, with both ends included, and the checks on it.
 */
import { readWholeAmount } from '@/utils/money';

export const minQuickCoverThreshold = 10;
export const maxQuickCoverThreshold = 150;

/** The empty one is for an amount of the user's own. */
export const topUpAmounts = ['10', '30', '50', '100', ''];

export const readThreshold = readWholeAmount;

export const isTooHigh = (threshold?: number) =>
  threshold !== undefined && threshold > maxQuickCoverThreshold;
export const isTooLow = (threshold?: number) => threshold !== undefined && threshold < minQuickCoverThreshold;
/**
 * No amount is neither too high nor too low, so it needs its own check here.
 */
export const isAcceptable = (threshold?: number): threshold is number =>
  threshold !== undefined && !isTooHigh(threshold) && !isTooLow(threshold);
