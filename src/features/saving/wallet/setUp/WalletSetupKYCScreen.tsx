/*
 * Asks the user to prove who they are with a document and sends them to one of two places for it:
 * the native document screens or a web page, as a feature flag decides. The result does not come
 * back through either call. Instead the page requests the verification status by itself when it
 * gains focus and when it goes away, and the answer reaches the rest of the set-up through the
 * store.
 */
import { FeatureFlag } from '@/config/features';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnUnmount } from '@/utils/hooks';
import { useVerificationPage } from '../identity/useVerificationPage';
import { walletCopy } from '../walletCopy';
import { WalletLogAction, WalletSetupStage } from '../walletEnums';
import { getDwollaVerificationStatus } from '../walletSlice';
import { useWalletLog } from './useWalletLog';

const copy = walletCopy[WalletSetupStage.KYC];
const places = [
  { x: -50, y: 0 },
  { x: -80, y: 380 },
  { x: 270, y: 480 },
  { x: 240, y: 30 },
  { x: 125, y: 630 },
  { x: 240, y: 310 },
];

/** The details alone don't tell who somebody is: their identity document does. */
export default function WalletSetupKYCScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { log } = useWalletLog(WalletSetupStage.KYC);
  const openVerificationPage = useVerificationPage();
  const useNativeKyc = useAppSelector(state =>
    selectHasFeatureFlag(state, FeatureFlag.WALLET_ONBOARDING_NATIVE_KYC),
  );
  // The web page tells nobody what has come of it.
  const askForStatus = () => {
    dispatch(getDwollaVerificationStatus.request());
  };
  // Coming back from the verification page brings this one into focus again, which is the moment
  // when a new status may be waiting.
  useOnFocus(askForStatus);
  // Leaving for good gives no further focus, so the status is requested once more on the way out.
  useOnUnmount(askForStatus);
  const start = () => {
    log(WalletLogAction.OPEN_KYC_PAGE, { useNativeKyc });
    // The log entry above is written before this branch and carries the flag, so both ways are
    // counted under the same action and can still be told apart.
    if (!useNativeKyc) return openVerificationPage();
    navigation.navigate(Routes.WalletKYCSelectDocumentScreen, sideways);
  };
  return (
    <SplashPage
      hasHaptics
      backgroundColor={rebrandColors.blueTint3}
      heading={copy.HEADER}
      size={128}
      lineHeight={108}
      weight={HeaderWeight.BLACK}
      text={copy.SUBHEADER}
      picture={{ name: ImageName.SKULL_PURPLE, width: 140, height: 140 }}
      places={places}
    >
      <PrimaryInvertedButton label={copy.BUTTON} onPress={start} textStyle={{ color: rebrandColors.black }} />
    </SplashPage>
  );
}
