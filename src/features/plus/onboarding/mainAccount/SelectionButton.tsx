/*
 * A single button that either submits the chosen account or connects a bank. Label, readiness and
 * action are worked out separately from the same facts: the purpose of the page, the supported
 * accounts and the banks still connecting. A change to one has to be checked against the other
 * two.
 */
import {
  selectAccount,
  selectConnectingBanks,
  selectWalletSupportedAccounts,
} from '@/features/money/accounts/accountSelectors';
import { selectIsWalletLoading } from '@/features/saving/wallet/walletSlice';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { plusOnboardingCopy } from '../plusOnboardingCopy';

const copy = plusOnboardingCopy.PlusOnboardingSelectMainAccountScreen.BUTTON;

type Props = {
  selectedAccountId: string;
  isLinkNewAccountPurpose: boolean;
  onConnect: () => void;
  onSubmit: () => void;
};

/** Takes the chosen account. As long as none can be chosen, it brings more of them. */
export function SelectionButton({ selectedAccountId, isLinkNewAccountPurpose, onConnect, onSubmit }: Props) {
  const supported = useAppSelector(selectWalletSupportedAccounts);
  const hasLinkable = supported.some(({ isWalletLinkable }) => isWalletLinkable);
  const hasConnecting = useAppSelector(selectConnectingBanks).length > 0;
  const isSelectedLinkable = useAppSelector(state =>
    Boolean(selectAccount(state, selectedAccountId)?.isWalletLinkable),
  );
  const isWalletLoading = useAppSelector(selectIsWalletLoading);

  const getLabel = () => {
    if (isLinkNewAccountPurpose) return copy.CONNECT_ANOTHER_BANK;
    // A bank on its way already gets the submit label, though the button stays disabled until a
    // linkable account is there.
    if (hasLinkable || hasConnecting) return copy.SUBMIT;
    return supported.length ? copy.CONNECT_ANOTHER_BANK : copy.CONNECT_A_BANK;
  };
  // With linkable accounts the selected one must be linkable. With none, the button is ready to
  // connect a bank, unless one is connecting already.
  const isReady = hasLinkable ? isSelectedLinkable : !hasConnecting;
  const isConnecting = isLinkNewAccountPurpose || !hasLinkable || !selectedAccountId;
  // Linking another bank is never disabled, not even while the wallet loads.
  return (
    <Button
      trackEvent
      label={getLabel()}
      disabled={!isLinkNewAccountPurpose && (isWalletLoading || !isReady)}
      isLoading={isWalletLoading}
      onPress={isConnecting ? onConnect : onSubmit}
    />
  );
}
