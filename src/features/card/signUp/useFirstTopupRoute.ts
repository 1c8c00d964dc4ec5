import { FeatureAccess } from '@/config/features';
import { Routes } from '@/navigation/routes';
import { useCanSeeFeature } from '@/state/featureHooks';

/** Where somebody chooses the first money on their card; some are offered to have it come again and again. */
export const useFirstTopupRoute = () =>
  useCanSeeFeature(FeatureAccess.SHOW_RECURRING_TOPUPS_IN_SETUP_CARD)
    ? Routes.CreditBuilderCardOnboardingRecurringTopupAmountScreen
    : Routes.CreditBuilderCardOnboardingTopupAmountScreen;
