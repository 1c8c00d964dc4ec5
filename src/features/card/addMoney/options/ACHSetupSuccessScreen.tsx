/*
 * Confirms that the setup is done and sends the user on. One fact from the store, whether the card
 * is active, steers both the footer and the button: an active card leads on to adding money by
 * bank transfer, and any other state leads to the chat without the footer text.
 */
import { CreditBuilderCardCardState } from '@/features/card/state/cardEnums';
import { selectCreditBuilderCardCardState } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { optionsCopy as copy } from './optionsCopy';

/**
 * Kept outside the component, so that renders share one array.
 */
const places = [
  { x: 160, y: 10 },
  { x: -60, y: 70 },
  { x: 320, y: 150 },
  { x: -40, y: 300 },
  { x: 210, y: 340 },
  { x: 350, y: 540 },
  { x: -20, y: 540 },
];

/** Money can come from the bank, as soon as the card lives. */
export default function ACHSetupSuccessScreen() {
  const navigation = useStackNavigation();
  const cardState = useAppSelector(selectCreditBuilderCardCardState);
  const isActive = cardState === CreditBuilderCardCardState.ACTIVE;
  // Replacing takes this page out of the stack, so going back from the money page does not lead
  // here again; for the chat no such swap is made.
  const goOn = () => {
    if (isActive) navigation.replace(Routes.CreditBuilderCardAddMoneyScreen, { isBankTransfer: true });
    else navigation.navigate(Routes.ChatScreen);
  };
  return (
    <SplashPage
      backgroundColor={rebrandColors.trustyBlue}
      heading={copy.ACH_SETUP_TITLE}
      size={128}
      lineHeight={107}
      picture={{ name: ImageName.THUMBS_UP, width: 106, height: 99 }}
      places={places}
      footerText={isActive ? copy.ACH_SETUP_DESC : undefined}
    >
      <Button label={copy.ACH_SETUP_CTA} onPress={goOn} />
    </SplashPage>
  );
}
