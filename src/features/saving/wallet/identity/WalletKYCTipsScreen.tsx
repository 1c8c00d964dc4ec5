/*
 * Puts the photo tips into the page frame shared with the wallet set-up, with a fixed footer
 * button that goes on to the camera screen. It holds no state and hands nothing to the next screen
 * but the sideways option.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { FormPage } from '../setUp/FormPage';
import { walletCopy } from '../walletCopy';
import { WalletKYCTips } from './WalletKYCTips';

const copy = walletCopy.WalletKYCTipsScreen;

/** What to look out for, before the camera opens. */
export default function WalletKYCTipsScreen() {
  const navigation = useStackNavigation();
  return (
    <FormPage
      hasBackButton
      heading={copy.HEADER}
      subheading={copy.SUBHEADER}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          onPress={() => navigation.navigate(Routes.WalletKYCCameraScreen, sideways)}
        />
      }
    >
      <WalletKYCTips />
    </FormPage>
  );
}
