/*
 * Picks at most one direct-deposit banner for the borrow tab. The order of the checks is their
 * priority: KYC during onboarding, then a manual setup to resume, then a pending deposit, and last
 * the upsell. The latter three take their press handler from one helper, which logs the tap and
 * then navigates.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { redactSensitiveParams } from '@/analytics/redaction';
import {
  selectCanShowDirectDepositsUpsellBanner,
  selectDirectDepositDetails,
  selectDirectDepositKycStatus,
  selectShouldResumeDirectDepositsManualSetup,
} from '@/features/directDeposits/state/directDepositSelectors';
import { Section } from '@/navigation/joinedFeatures';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectSalaryAdvanceData } from '../salaryAdvanceSelectors';

/** The next step towards pay that comes to the app. */
export function BorrowTabDepositBanner() {
  const navigation = useStackNavigation();
  const directDepositDetails = useAppSelector(selectDirectDepositDetails);
  const kycStatus = useAppSelector(selectDirectDepositKycStatus);
  const shouldResume = useAppSelector(selectShouldResumeDirectDepositsManualSetup);
  const canUpsell = useAppSelector(selectCanShowDirectDepositsUpsellBanner);
  const { state: stickyEligibilityState } = useAppSelector(selectSalaryAdvanceData);
  const status = directDepositDetails.status;
  const isPending = status === 'pending';

  // Returns the handler instead of running it, so calling this during render only prepares the
  // tap. The deposit details pass through the redaction before they are logged; a field added to
  // the event outside that call would skip it.
  const opening = (route: RouteName, params?: object) => () => {
    logEvent({
      route: Routes.PlusSalaryAdvanceScreen,
      component: 'DirectDepositBannerSmall',
      action: AnalyticsEventAction.TAPPED,
      extra: redactSensitiveParams({
        isDirectDepositsPending: isPending,
        directDepositDetails,
        stickyEligibilityState,
      }),
    });
    navigation.navigate(route, params);
  };

  // Onboarding alone isn't enough: without a KYC status the later checks still get their turn.
  if (status === 'onboarding' && kycStatus) return <Section name="DirectDepositKycBannerSmall" />;
  if (shouldResume) {
    const onPress = opening(Routes.DirectDepositManualFallbackOptionsScreen, { hasAccessToAtomic: true });
    return <Section name="DirectDepositResumeManualSetupBanner" onPress={onPress} />;
  }
  if (isPending) {
    return <Section name="DirectDepositPendingBanner" onPress={opening(Routes.DirectDepositsInfoDrawer)} />;
  }
  if (canUpsell) {
    return <Section name="DirectDepositUpsellBanner" onPress={opening(Routes.DirectDepositPerksScreen)} />;
  }
  return null;
}
