/*
 * Gathers in one object what the Spend page needs to choose its pieces and colours. Facts of other
 * features are asked for by selector name through useFact, the rest through the store and feature
 * hooks. A missing yes-or-no fact counts as false, while ids, statuses and details may stay
 * undefined.
 */
import { FeatureAccess } from '@/config/features';
import { selectIsUSUser } from '@/features/user/userSlice';
import { useFact } from '@/navigation/joinedFeatures';
import { useIsUsingFeature } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { selectShouldPromoteFeature } from '@/state/shared/selectors';
import type { SpendFacts } from './spendRules';

/**
 * Every entry calls a hook, so none may become conditional. The promotion and the active loan both
 * concern SALARY_ADVANCE_ON_CBC: one asks whether to offer it, the other whether it is in use.
 */
export const useSpendFacts = (): SpendFacts => ({
  isUSUser: useAppSelector(selectIsUSUser),
  selectedAccountId: useFact('selectSelectedAccountId'),
  isViewingCard: useFact('selectIsViewingCreditBuilderCard') ?? false,
  cancellationState: useFact('selectCreditBuilderCardCancellationState'),
  shippingDetails: useFact('selectCreditBuilderCardShippingDetails'),
  isReadyForPin: useFact('selectCreditBuilderCardReadyForPin') ?? false,
  canSeeGroceryChallenge: useFact('selectCanSeeGrocerySpendChallenge') ?? false,
  canSeeWallOfFame: useFact('selectCanSeeWallOfFame') ?? false,
  shouldPromoteAdvanceOnCard: useAppSelector(state =>
    selectShouldPromoteFeature(state, FeatureAccess.SALARY_ADVANCE_ON_CBC),
  ),
  hasActiveLoanOnCard: useIsUsingFeature(FeatureAccess.SALARY_ADVANCE_ON_CBC),
  directDepositStatus: useFact('selectDirectDepositStatus'),
  kycStatus: useFact('selectDirectDepositKycStatus'),
  canGetPaidEarly: useFact('selectCanShowGetPaidEarlyBanner') ?? false,
  shouldResumeManualSetup: useFact('selectShouldResumeDirectDepositsManualSetup') ?? false,
  isDirectDepositPending: useFact('selectCanShowDirectDepositsPendingBanner') ?? false,
  canUpsellDirectDeposit: useFact('selectCanShowDirectDepositsUpsellBanner') ?? false,
});
