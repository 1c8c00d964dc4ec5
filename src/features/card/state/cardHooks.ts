/*
 * Gathers what screens need to know about the card's experiments, borrowing incentives, tips and
 * sign-up, out of store selectors and the experiment and flag hooks. The experiments choose a
 * registration flow, and the stages of that flow then decide the screen on which the user goes on.
 * Nothing is remembered here: values are read from the store at each render, and the single write
 * is the dispatch of a tracking event. React needs the same hooks in the same order at each
 * render, so they are called before any branch or short circuit.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccessValue, FeatureFlag } from '@/config/features';
import { selectCbcLoanModifierValue } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { selectRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { getStageStatus } from '@/features/profile/stages/registrationFlowStageHelpers';
import { type RouteName, Routes } from '@/navigation/routes';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectMultivariateTests } from '@/state/shared/selectors';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import { cbcFlowTrackingEvent } from './cardActions';
import {
  selectBuilderIncentivePostSubscription,
  selectCanBeOfferedCard,
  selectCardPermissions,
  selectCreditBuilderTip,
  selectHasBuilderSubscription,
  selectHasSeenCreditBuilderTip,
  selectSalaryAdvanceOnCardFeatureAccess,
} from './cardSelectors';

const { B_SIDE, C_SIDE, D_SIDE } = MultivariateTestBucket;

export const useIsInAffordabilityPasscodeAfterSubscriptionTest = () =>
  useIsInMultivariateTest(MultivariateTests.CBC_AFFORDABILITY_PASSCODE_AFTER_SUBSCRIPTION, B_SIDE);
export const useIsInMergePaymentSubscriptionTest = () =>
  useIsInMultivariateTest(MultivariateTests.CBC_MERGE_PAYMENT_AND_SUBSCRIPTION, B_SIDE);
export const useIsInChecklistHeaderCopyTest = () =>
  useIsInMultivariateTest(MultivariateTests.CBC_CHECKLIST_HEADER_COPY, B_SIDE);
export const useIsInMergeUserDetailsKYCTest = () =>
  useIsInMultivariateTest(MultivariateTests.CBC_MERGE_USER_DETAILS_AND_KYC, B_SIDE);
export const useIsInPremiumSubscriptionTest = () =>
  useIsInMultivariateTest(MultivariateTests.PREMIUM_SUBSCRIPTION, B_SIDE);

/** How much more somebody could borrow who had the card. */
export function useHasBuilderIncentive() {
  // Read into constants first, because a hook inside the && chain below would be skipped whenever
  // an earlier condition is false.
  const isVisible = useIsInMultivariateTest(MultivariateTests.CBC_BOOST_VISIBILITY, B_SIDE);
  const hasSubscription = useAppSelector(selectHasBuilderSubscription);
  const canHaveCard = useAppSelector(selectCanBeOfferedCard);
  // A missing modifier counts as 0, and 0 means no incentive. On the B side, with no subscription
  // and a card on offer, 50 gives hasIncentive true. The value is returned even when hasIncentive
  // is false, so go by the flag before showing it.
  const incentiveValue = useAppSelector(selectCbcLoanModifierValue) ?? 0;
  return {
    hasIncentive: isVisible && !hasSubscription && canHaveCard && incentiveValue !== 0,
    incentiveValue,
  };
}

/** The same for whoever has its subscription already. */
export const useHasBuilderIncentivePostSubscription = () => ({
  hasIncentivePostSubscription: useAppSelector(selectBuilderIncentivePostSubscription) !== 0,
  incentiveValuePostSubscription: useAppSelector(selectCbcLoanModifierValue) ?? 0,
});

/** Advances that come to the card. */
export function useSalaryAdvanceOnCardTest() {
  const access = useAppSelector(selectSalaryAdvanceOnCardFeatureAccess);
  // C and D are asked separately since D has both advantages: it sets hasDiscountedExpressFee and
  // hasLowestExpressFee, while C sets the first alone.
  const isOnCSide = useIsInMultivariateTest(MultivariateTests.SALARY_ADVANCE_ON_CBC, C_SIDE);
  const isOnDSide = useIsInMultivariateTest(MultivariateTests.SALARY_ADVANCE_ON_CBC, D_SIDE);
  // With no access record, or another value in it, the answer is false and never undefined.
  const has = (value?: string) => value === FeatureAccessValue.HAS_ACCESS;
  return {
    canSeeSalaryAdvanceOnCardFeature: has(access?.canBeSeen),
    hasActiveLoanOnCard: has(access?.beingUsed),
    hasDiscountedExpressFee: isOnCSide || isOnDSide,
    hasLowestExpressFee: isOnDSide,
    shouldPromote: has(access?.shouldPromote),
  };
}

export function useCreditBuilderTip() {
  // Undefined for somebody outside the experiment. Any side counts as entered, but only B shows
  // tips, and only while the card's state lets money be added. The feature flag and whether the
  // tip was seen are not part of canSeeCreditBuilderTips; they are returned beside it.
  const side = useAppSelector(selectMultivariateTests)[MultivariateTests.CREDIT_BUILDER_TIPS];
  const { topUp: canTopUp } = useAppSelector(selectCardPermissions);
  return {
    creditBuilderTip: useAppSelector(selectCreditBuilderTip),
    hasSeenCreditBuilderTip: useAppSelector(selectHasSeenCreditBuilderTip),
    // It is about adding money.
    canSeeCreditBuilderTips: side === B_SIDE && canTopUp,
    isEnteredIntoTipsTest: Boolean(side),
    isCreditBuilderTipsEnabled: useIsInFeatureFlag(FeatureFlag.CREDIT_BUILDER_TIPS),
  };
}

/** The sign-up for the card that the user is in. */
export function useCBCRegistrationFlowId(): RegistrationFlowId {
  // All three are asked before the first return to keep the order of hooks. Somebody may be in
  // several experiments, and then the order of the checks decides: merged details and KYC win over
  // merged payment and subscription, and that over the later passcode.
  const hasDetailsWithKYC = useIsInMergeUserDetailsKYCTest();
  const hasPaymentWithSubscription = useIsInMergePaymentSubscriptionTest();
  const hasPasscodeLater = useIsInAffordabilityPasscodeAfterSubscriptionTest();
  if (hasDetailsWithKYC) return RegistrationFlowId.CREDIT_BUILDER_CARD_MERGE_USER_DETAILS_AND_KYC;
  if (hasPaymentWithSubscription)
    return RegistrationFlowId.CREDIT_BUILDER_CARD_MERGE_PAYMENT_AND_SUBSCRIPTION;
  return hasPasscodeLater
    ? RegistrationFlowId.CREDIT_BUILDER_CARD_AFFORDABILITY_PASSCODE_AFTER_SUBSCRIPTION
    : RegistrationFlowId.CREDIT_BUILDER_CARD;
}

/** Where whoever has subscribed goes on towards their card. */
export function useCardSetupNavigationRoute(): RouteName {
  const id = useCBCRegistrationFlowId();
  // The stages have to come from the flow that the user is in, so the id is worked out first.
  const flow = useAppSelector(state => selectRegistrationFlow(state, id));
  const isDone = (stage: RegistrationFlowStageName) =>
    getStageStatus(flow, stage) === ChecklistItemStatus.COMPLETE;
  // Affordability comes before the passcode, whichever was done first. With the passcode set and
  // affordability open, the route is still the affordability screen; with both complete it is the
  // card's home.
  if (!isDone(RegistrationFlowStageName.AFFORDABILITY_DETAILS)) {
    return Routes.CreditBuilderCardOnboardingAffordabilityScreen;
  }
  return isDone(RegistrationFlowStageName.PASSCODE)
    ? Routes.CreditBuilderCardOnboardingCardHomeScreen
    : Routes.CreditBuilderCardOnboardingPasscodeScreen;
}

/** Gives a function that notes a step of the sign-up. */
export function useCBCFlowTrackingEvent(type: string) {
  const dispatch = useAppDispatch();
  // A new function at each render, so it is no stable entry for a dependency list. The type is
  // fixed by the hook, the event and its data are given at each call.
  return (event: string, data?: object) => dispatch(cbcFlowTrackingEvent({ event, type, data }));
}
