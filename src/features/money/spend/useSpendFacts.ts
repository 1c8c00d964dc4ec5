/*
 * Collects everything the Spend tab decides by from the card, direct deposit, transaction and
 * profile state into one plain object. The rules that read it can thus stay pure functions, free
 * of hooks and testable with literal facts. It only reads: which banner wins and which piece shows
 * is settled in `choosePieces` and `chooseBanner`.
 */
import { FeatureAccess } from '@/config/features';
import {
  selectCanSeeGrocerySpendChallenge,
  selectCanSeeWallOfFame,
  selectCreditBuilderCardCancellationState,
  selectCreditBuilderCardReadyForPin,
  selectCreditBuilderCardShippingDetails,
  selectIsViewingCreditBuilderCard,
} from '@/features/card/state/cardSelectors';
import {
  selectCanShowDirectDepositsPendingBanner,
  selectCanShowDirectDepositsUpsellBanner,
  selectCanShowGetPaidEarlyBanner,
  selectDirectDepositKycStatus,
  selectDirectDepositStatus,
  selectShouldResumeDirectDepositsManualSetup,
} from '@/features/directDeposits/state/directDepositSelectors';
import { selectSelectedAccountId } from '@/features/money/transactions/state/selectors';
import { selectIsUSUser } from '@/features/profile/user/userSlice';
import { useIsUsingFeature } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { selectShouldPromoteFeature } from '@/state/shared/selectors';
import type { SpendFacts } from './spendRules';

/**
 * Each field calls a hook, so none may be made conditional: React relies on the same calls in the
 * same order. The object is new on every render and is no use as an effect dependency. Two fields
 * ask about the same feature, salary advance on the card: one whether to promote it, which ranks
 * first among the banners, the other whether it is in use, which shows the active loan.
 */
export const useSpendFacts = (): SpendFacts => ({
  isUSUser: useAppSelector(selectIsUSUser),
  selectedAccountId: useAppSelector(selectSelectedAccountId),
  isViewingCard: useAppSelector(selectIsViewingCreditBuilderCard),
  cancellationState: useAppSelector(selectCreditBuilderCardCancellationState),
  shippingDetails: useAppSelector(selectCreditBuilderCardShippingDetails),
  isReadyForPin: useAppSelector(selectCreditBuilderCardReadyForPin),
  canSeeGroceryChallenge: useAppSelector(selectCanSeeGrocerySpendChallenge),
  canSeeWallOfFame: useAppSelector(selectCanSeeWallOfFame),
  shouldPromoteAdvanceOnCard: useAppSelector(state =>
    selectShouldPromoteFeature(state, FeatureAccess.SALARY_ADVANCE_ON_CBC),
  ),
  hasActiveLoanOnCard: useIsUsingFeature(FeatureAccess.SALARY_ADVANCE_ON_CBC),
  directDepositStatus: useAppSelector(selectDirectDepositStatus),
  kycStatus: useAppSelector(selectDirectDepositKycStatus),
  canGetPaidEarly: useAppSelector(selectCanShowGetPaidEarlyBanner),
  shouldResumeManualSetup: useAppSelector(selectShouldResumeDirectDepositsManualSetup),
  isDirectDepositPending: useAppSelector(selectCanShowDirectDepositsPendingBanner),
  canUpsellDirectDeposit: useAppSelector(selectCanShowDirectDepositsUpsellBanner),
});
