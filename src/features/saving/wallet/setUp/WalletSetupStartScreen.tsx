/*
 * Opens the wallet set-up with a page of explanation and sends the user on to the page about
 * themselves. It asks for no details and changes nothing in the store. The worker's choice of page
 * ends here for each status without a page of its own, so people whose details are already
 * submitted or suspended may see it as well as newcomers.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { walletCopy } from '../walletCopy';
import { WalletSetupStage } from '../walletEnums';
import { selectIsWalletLoading } from '../walletSlice';
import { useWalletLog } from './useWalletLog';

const copy = walletCopy[WalletSetupStage.START];
const places = [
  { x: -5, y: 0 },
  { x: -55, y: 250 },
  { x: -60, y: 460 },
  { x: 250, y: 100 },
  { x: 290, y: 450 },
  { x: 300, y: -50 },
  { x: 35, y: 650 },
  { x: 360, y: 600 },
];

/** What a wallet is good for, before anything is asked. */
export default function WalletSetupStartScreen() {
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectIsWalletLoading);
  // Called for its effect alone: it logs the page's opening when the stored stage is START. The
  // press on the button leaves no log entry here.
  useWalletLog(WalletSetupStage.START);
  return (
    <SplashPage
      hasHaptics
      backgroundColor={rebrandColors.purpleTint2}
      heading={copy.HEADER}
      size={100}
      lineHeight={80}
      text={copy.SUBHEADER}
      picture={{ name: ImageName.CHILLI, width: 110, height: 110 }}
      places={places}
    >
      <PrimaryInvertedButton
        label={copy.BUTTON}
        isLoading={isLoading}
        onPress={() => navigation.navigate(Routes.WalletSetupAboutYouScreen, sideways)}
        textStyle={{ color: rebrandColors.black }}
      />
    </SplashPage>
  );
}
