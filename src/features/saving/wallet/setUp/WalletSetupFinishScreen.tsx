/*
 * Shows the closing page of the wallet set-up and leads on to choosing a savings goal. One press
 * on the button logs the submit, asks for the wallets again and opens the goal modal, in that
 * order. Copy and log entries both hang on the FINISH stage, so they must be changed together.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { walletCopy } from '../walletCopy';
import { WalletLogAction, WalletSetupStage } from '../walletEnums';
import { getWallets } from '../walletSlice';
import { useWalletLog } from './useWalletLog';

const copy = walletCopy[WalletSetupStage.FINISH];
const places = [
  { x: 150, y: 0 },
  { x: -55, y: 250 },
  { x: -60, y: 90 },
  { x: 290, y: 450 },
  { x: 340, y: 120 },
  { x: 35, y: 650 },
  { x: 360, y: 600 },
];

/** The wallet is open. What is it for? */
export default function WalletSetupFinishScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { log } = useWalletLog(WalletSetupStage.FINISH);
  const pickGoal = () => {
    log(WalletLogAction.SUBMIT);
    // The request is merely sent off here. The modal opens without waiting for the answer, so what
    // it shows first may still rest on the wallets known before.
    dispatch(getWallets.request());
    navigation.navigate(Routes.SelectGoalModal);
  };
  return (
    <SplashPage
      backgroundColor={rebrandColors.greenTint2}
      heading={copy.HEADER}
      size={128}
      lineHeight={108}
      picture={{ name: ImageName.THUMBS_UP, width: 106, height: 99 }}
      places={places}
    >
      <PrimaryInvertedButton
        label={copy.BUTTON}
        onPress={pickGoal}
        textStyle={{ color: rebrandColors.black }}
      />
    </SplashPage>
  );
}
