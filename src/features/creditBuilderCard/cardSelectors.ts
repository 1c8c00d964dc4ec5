import { FeatureAccess } from '@/config/features';
import { filterByAchieved, selectCbcSpendBetterBadges } from '@/features/awards/awardSelectors';
import { RegistrationFlowId } from '@/features/registrationFlow/registrationFlowIds';
import type { CardShippingDetails, CardTip } from '@/navigation/tabSections';
import { action } from '@/state/actions';
import type { RootState } from '@/state/rootState';
import { selectCanUseFeature } from '@/state/shared/selectors';

/** The subscription that the card comes with. */
export const selectHasBuilderSubscription = (state: RootState) =>
  selectCanUseFeature(state, FeatureAccess.CREDIT_BUILDER_CARD);

// Nobody has a card as long as the app offers none.

export const selectHasCreditBuilderCard = (_: RootState): boolean => false;
/** Whether the Spend tab shows the card, and not one of the user's bank accounts. */
export const selectIsViewingCreditBuilderCard = (_: RootState): boolean => false;
export const selectCreditBuilderCardCancellationState = (_: RootState): string | undefined => undefined;
export const selectCreditBuilderCardShippingDetails = (_: RootState): CardShippingDetails | undefined =>
  undefined;
export const selectCreditBuilderCardReadyForPin = (_: RootState): boolean => false;
/** How much more an advance would be for somebody who has the subscription, and not the card yet. */
export const selectBuilderIncentivePostSubscription = (_: RootState): number => 0;
/** Whether somebody has been shown already that the card brings a higher advance. */
export const selectSalaryAdvnaceIncentiveAlreadySeen = (_: RootState): boolean => false;
export const setCreditBuilderCardSalaryAdvanceIncentiveSeen = action()(
  'SET_CREDIT_BUILDER_CARD_SALARY_ADVANCE_INCENTIVE_SEEN',
);
export const selectCanSeeGrocerySpendChallenge = (_: RootState): boolean => false;
export const selectCreditBuilderTip = (_: RootState): CardTip | undefined => undefined;
export const selectHasSeenCreditBuilderTip = (_: RootState): boolean => false;
/** The tip for whoever enters the test of tips. */
export const getCreditBuilderTip = (_: RootState): CardTip | undefined => undefined;
/** Whether the card's own page has badges to show. */
export const selectCanSeeWallOfFame = (state: RootState) =>
  selectCanUseFeature(state, FeatureAccess.CBC_SPEND_BETTER_CHALLENGE) &&
  selectIsViewingCreditBuilderCard(state) &&
  selectCbcSpendBetterBadges(state).some(filterByAchieved);
export const setCreditBuilderCardRequestState = action<{ key: string; value: string }>()(
  'SET_CREDIT_BUILDER_CARD_REQUEST_STATE',
);
/** The sign-up for the card that the user is in. */
export const useCBCRegistrationFlowId = () => RegistrationFlowId.CREDIT_BUILDER_CARD;
