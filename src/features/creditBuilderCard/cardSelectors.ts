import { FeatureAccess } from '@/config/features';
import type { CardShippingDetails, CardTip } from '@/navigation/tabSections';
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
export const selectCanSeeGrocerySpendChallenge = (_: RootState): boolean => false;
export const selectCreditBuilderTip = (_: RootState): CardTip | undefined => undefined;
export const selectHasSeenCreditBuilderTip = (_: RootState): boolean => false;
/** The tip for whoever enters the test of tips. */
export const getCreditBuilderTip = (_: RootState): CardTip | undefined => undefined;
