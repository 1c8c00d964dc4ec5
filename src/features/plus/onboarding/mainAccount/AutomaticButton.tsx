/*
 * Offers the eligibility check without having the user pick an account. A press notes the entry
 * point and logs the tap, then either hands over to the parent, because a bank is still
 * connecting, or starts the search through useIdentifyMainAccount. That hook also moves on to the
 * next screen once the account is found.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import {
  selectConnectingBanks,
  selectMainAccountId,
  selectWalletSupportedAccounts,
} from '@/features/money/accounts/accountSelectors';
import { AccountConnectionStatus } from '@/features/money/accounts/bankRecords';
import { selectIsWalletLoading } from '@/features/saving/wallet/walletSlice';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { noteEntryPoint } from '../eligibilityCheck';
import { plusOnboardingCopy } from '../plusOnboardingCopy';
import { useIdentifyMainAccount } from './useIdentifyMainAccount';

const route = Routes.PlusOnboardingSelectMainAccountScreen;
const copy = plusOnboardingCopy[route].BUTTON;

/** Has the backend find the account. */
export function AutomaticButton({ onStillReading }: { onStillReading: () => void }) {
  const dispatch = useAppDispatch();
  // One and the same account must be both linkable and connected. A linkable account that is
  // disconnected, beside a connected one that is not linkable, leaves the button disabled.
  const isConnected = useAppSelector(selectWalletSupportedAccounts).some(
    ({ isWalletLinkable, loginDisplayStatus }) =>
      isWalletLinkable && loginDisplayStatus === AccountConnectionStatus.CONNECTED,
  );
  const hasConnectingBanks = useAppSelector(selectConnectingBanks).length > 0;
  const mainAccountId = useAppSelector(selectMainAccountId);
  const isWalletLoading = useAppSelector(selectIsWalletLoading);
  const { identify, isIdentifying } = useIdentifyMainAccount();

  const check = () => {
    dispatch(noteEntryPoint());
    logEvent({
      route,
      component: 'button_check_my_eligibility',
      action: AnalyticsEventAction.TAPPED,
      extra: { mainAccountId, hasConnectingBanks },
    });
    // No search starts on this path. The parent opens the modal, which can start it later.
    if (hasConnectingBanks) onStillReading();
    else identify();
  };
  return (
    <Button
      trackEvent
      label={copy.GO_TO_ELIGIBILITY_CHECK}
      disabled={!isConnected || isWalletLoading}
      isLoading={isWalletLoading || isIdentifying}
      onPress={check}
    />
  );
}
