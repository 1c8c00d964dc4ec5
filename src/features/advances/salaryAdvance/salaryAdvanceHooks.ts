/*
 * Boils store data, feature access and a test bucket down to the answers that advance screens
 * show: locked or not, which card incentive, which quick cover status. The hooks only read,
 * through selectors, and dispatch nothing. The incentive hooks build on each other, while the
 * quick cover hook leaves its decision to a plain function that needs no React.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess } from '@/config/features';
import { seesAdvanceTab } from '@/features/advances/borrow/borrowRules';
import { useBorrowFacts } from '@/features/advances/borrow/useBorrowFacts';
import {
  selectBuilderIncentivePostSubscription,
  selectCanBeOfferedCard,
  selectHasBuilderSubscription,
} from '@/features/card/state/cardSelectors';
import { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionData } from '@/features/plus/subscription/subscriptionSlice';
import { useCanUseFeature, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import {
  BuilderIncentive,
  QuickCoverInfoCardStates,
  QuickCoverInvalidReasons,
  SalaryAdvanceState,
} from './salaryAdvanceEnums';
import type { QuickCoverSettings } from './salaryAdvanceRecords';
import {
  selectCbcLoanModifierValue,
  selectQuickCoverSettings,
  selectSalaryAdvanceData,
} from './salaryAdvanceSelectors';

export const useIsOnBetterBorrowSide = () =>
  useIsInMultivariateTest(MultivariateTests.BETTER_BORROW_TAB_STATES, MultivariateTestBucket.B_SIDE);

/** Whether there is a page about advances for this user. */
export const useShouldSeeAdvanceTab = () => seesAdvanceTab(useBorrowFacts());

/**
 * Typed to admit undefined so that `includes` takes the optional state of a missing subscription,
 * which matches nothing here and so locks nothing.
 */
const lockingStates: (string | undefined)[] = [
  SubscriptionState.ACTIVE_PENDING_CANCELLATION,
  SubscriptionState.ACTIVE_PENDING_LAPSE,
  SubscriptionState.PENDING_LAPSE,
  SubscriptionState.CANCELLED,
  SubscriptionState.LAPSED,
];

/** Whether the subscription keeps the user from advances that they could have otherwise. */
export function useShouldAdvancesBeLocked() {
  const isOnSide = useIsOnBetterBorrowSide();
  const { state } = useAppSelector(selectSalaryAdvanceData);
  const subscription = useAppSelector(selectSubscriptionData);
  const couldHaveOne =
    state === SalaryAdvanceState.STICKY_ELIGIBILITY || state === SalaryAdvanceState.ACTIVE_LOAN;
  // On the B side, an active loan with a lapsed subscription is locked. With the same
  // subscription, somebody in cool-off is not, since there is no advance to withhold.
  return isOnSide && couldHaveOne && lockingStates.includes(subscription?.state);
}

/** How much more somebody would be offered who had the credit-builder card. */
export function useHasBuilderIncentivePreSubscription() {
  const canUseAdvance = useCanUseFeature(FeatureAccess.SALARY_ADVANCE);
  const hasBuilder = useAppSelector(selectHasBuilderSubscription);
  const canHaveCard = useAppSelector(selectCanBeOfferedCard);
  // An unknown modifier counts as 0, which fails the `value !== 0` test below. The value is
  // returned even when the flag is false, so callers must look at the flag first.
  const value = useAppSelector(selectCbcLoanModifierValue) ?? 0;
  return {
    hasIncentivePreSubscription: canUseAdvance && !hasBuilder && canHaveCard && value !== 0,
    incentiveValuePreSubscription: value,
  };
}

/** What the credit-builder card would add to an advance, if anything. */
export function useGetBuilderIncentive(): { incentive: BuilderIncentive; incentiveValue: number } {
  const postSubscription = useAppSelector(selectBuilderIncentivePostSubscription);
  const { hasIncentivePreSubscription, incentiveValuePreSubscription } =
    useHasBuilderIncentivePreSubscription();
  // An amount from an existing subscription wins. Zero or nothing falls through to the offer for
  // those without the card. Both sources are read before this return because hooks have to run in
  // the same order on each render.
  if (postSubscription) {
    return { incentive: BuilderIncentive.POST_SUBSCRIPTION, incentiveValue: postSubscription };
  }
  return hasIncentivePreSubscription
    ? { incentive: BuilderIncentive.PRE_SUBSCRIPTION, incentiveValue: incentiveValuePreSubscription }
    : { incentive: BuilderIncentive.NONE, incentiveValue: 0 };
}

const { OPTED_OUT, CASH_ADVANCE_CARD_ACCOUNT_LINK_PENDING, CASH_ADVANCE_CARD_NOT_LINKED_TO_ACCOUNT } =
  QuickCoverInvalidReasons;

/**
 * The order of the tests decides: opting out comes before `valid`, so settings with that reason
 * give UPSELL whatever `valid` says. Unknown settings also give UPSELL.
 */
export function getQuickCoverStatus(settings: QuickCoverSettings | null): QuickCoverInfoCardStates {
  if (!settings || settings.invalidReason === OPTED_OUT) return QuickCoverInfoCardStates.UPSELL;
  if (settings.valid) return QuickCoverInfoCardStates.ACTIVE;
  switch (settings.invalidReason) {
    case CASH_ADVANCE_CARD_ACCOUNT_LINK_PENDING:
      return QuickCoverInfoCardStates.PENDING;
    case CASH_ADVANCE_CARD_NOT_LINKED_TO_ACCOUNT:
    case QuickCoverInvalidReasons.MISSING_CASH_ADVANCE_CARD:
      return QuickCoverInfoCardStates.DISCONNECTED;
    // Takes other reasons and also none at all: settings of just `{ optedIn: true }` end up here.
    default:
      return QuickCoverInfoCardStates.INACTIVE;
  }
}

/** How the cover that steps in by itself stands, for whoever can have it. */
export function useQuickCoverInfoCardStatus() {
  const canUse = useCanUseFeature(FeatureAccess.QUICK_COVER);
  const settings = useAppSelector(selectQuickCoverSettings);
  // Undefined means that the user can't have the feature, which differs from UPSELL, where they
  // could but haven't got it.
  return canUse ? getQuickCoverStatus(settings) : undefined;
}
