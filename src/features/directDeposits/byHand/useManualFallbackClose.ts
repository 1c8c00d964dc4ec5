import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { logActionEvent, recordFlowLog } from '@/analytics/analyticsLogging';
import { getDirectDepositsDetails } from '@/features/directDeposits/state/directDepositsActions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';

/** The way out of a set-up by hand. The backend notes it, so that the tabs can offer to go on with it. */
export function useManualFallbackClose(route: RouteName) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  return () => {
    logActionEvent(AnalyticsEventAction.TAPPED, route)('close_btn');
    void recordFlowLog({
      name: FlowLogName.DIRECT_DEPOSIT_MANUAL_FALLBACK,
      onSuccess: () => dispatch(getDirectDepositsDetails.request()),
    });
    navigation.navigate(Routes.SpendScreen);
  };
}
