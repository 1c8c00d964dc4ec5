/*
 * Gathers what the Borrow rules decide by, from the store, feature access, a feature flag and two
 * tests, into one plain object, which keeps the rules themselves free of hooks.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import { selectHasActiveLoan } from '@/features/advances/salaryAdvance/salaryAdvanceSlice';
import { selectSubscriptionData } from '@/features/plus/subscription/subscriptionSlice';
import { selectIsUSUser } from '@/features/profile/user/userSlice';
import { useCanUseFeature, useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import type { BorrowFacts } from './borrowRules';

/**
 * Each entry is a hook call, so none may become conditional, even where the rules ignore its
 * value. The object is new on each call and therefore unfit as a memo dependency.
 */
export const useBorrowFacts = (): BorrowFacts => ({
  isUSUser: useAppSelector(selectIsUSUser),
  hasSubscribedFlag: useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS),
  subscription: useAppSelector(selectSubscriptionData),
  canUseInstallmentLoan: useCanUseFeature(FeatureAccess.INSTALLMENT_LOAN),
  canUseAdvance: useCanUseFeature(FeatureAccess.SALARY_ADVANCE),
  hasActiveLoan: useAppSelector(selectHasActiveLoan),
  isInPremiumTest: useIsInMultivariateTest(
    MultivariateTests.PREMIUM_SUBSCRIPTION,
    MultivariateTestBucket.B_SIDE,
  ),
  isOnBetterBorrowSide: useIsInMultivariateTest(
    MultivariateTests.BETTER_BORROW_TAB_STATES,
    MultivariateTestBucket.B_SIDE,
  ),
});
