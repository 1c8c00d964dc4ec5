/*
 * Tells the user that their bank can't be used for a wallet and offers to connect another. The
 * press starts the bank connection with the wallet intent and names the start page of the set-up
 * as the place to go on success. Its log entries go into the same onboarding event as those of the
 * other set-up pages.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { PlaidIntent } from '@/features/money/bankConnect/plaidApi';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { walletCopy } from '../walletCopy';
import { WalletLogAction } from '../walletEnums';

const copy = walletCopy.WalletSetupUnsupportedBankScreen;
const places = [
  { x: -55, y: 250 },
  { x: -60, y: -20 },
  { x: 250, y: 100 },
  { x: 290, y: 450 },
  { x: 300, y: -50 },
  { x: 0, y: 650 },
  { x: 360, y: 600 },
];

/**
 * Names its stage with a plain string and doesn't go through useWalletLog, which logs an opening
 * only when the stored stage matches the page's.
 */
const log = (action: WalletLogAction) =>
  logEventDeprecated(AnalyticEvents.WALLET_ONBOARDING, { stage: 'unsupported_bank', action });

/** The user's bank can't fill a wallet. Another one may. */
export default function WalletSetupUnsupportedBankScreen() {
  const dispatch = useAppDispatch();
  // For that reason the opening is logged here whatever stage the store holds.
  useOnOpen(() => log(WalletLogAction.PAGE_LOAD));
  const connect = () => {
    log(WalletLogAction.SUBMIT);
    dispatch(
      connectBank({
        plaidIntent: PlaidIntent.DWOLLA_WALLET,
        onSuccessGoToRoute: Routes.WalletSetupStartScreen,
      }),
    );
  };
  return (
    <SplashPage
      backgroundColor={rebrandColors.blueTint3}
      heading={copy.HEADER}
      size={145}
      lineHeight={120}
      text={copy.SUBTITLE}
      picture={{ name: ImageName.PHONE, width: 110, height: 130 }}
      places={places}
    >
      <PrimaryInvertedButton
        label={copy.BUTTON}
        onPress={connect}
        textStyle={{ color: rebrandColors.black }}
      />
    </SplashPage>
  );
}
