/*
 * Lets components ask about experiments, flags and features without knowing the state's shape.
 * Each hook hands its arguments to a selector, which holds the rule, and the component redraws
 * when the selector's answer changes.
 */
import type { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import type { FeatureAccess, FeatureFlag } from '@/config/features';
import { useAppSelector } from './hooks';
import {
  selectCanSeeFeature,
  selectCanUseFeature,
  selectHasFeatureFlag,
  selectIsInMultivariateTest,
  selectIsInSideOfMultivariateTest,
  selectIsUsingFeature,
} from './shared/selectors';

/** False as long as the user has no bucket, whichever is asked for. */
export const useIsInMultivariateTest = (test: MultivariateTests, bucket: MultivariateTestBucket) =>
  useAppSelector(state => selectIsInMultivariateTest(state, test, bucket));

/**
 * The list may be written inline: the function given to the store is new at each render anyway,
 * and only a changed result causes a redraw.
 */
export const useIsInSideOfMultivariateTest = (test: MultivariateTests, buckets: MultivariateTestBucket[]) =>
  useAppSelector(state => selectIsInSideOfMultivariateTest(state, test, buckets));

export const useIsInFeatureFlag = (flag: FeatureFlag) =>
  useAppSelector(state => selectHasFeatureFlag(state, flag));

/**
 * This hook and the two below ask three different selectors. Don't take the answer of one for that
 * of another.
 */
export const useCanSeeFeature = (feature: FeatureAccess) =>
  useAppSelector(state => selectCanSeeFeature(state, feature));

export const useCanUseFeature = (feature: FeatureAccess) =>
  useAppSelector(state => selectCanUseFeature(state, feature));

export const useIsUsingFeature = (feature: FeatureAccess) =>
  useAppSelector(state => selectIsUsingFeature(state, feature));
