/*
 * Sends the user to the inbox after a link was asked for, opening the mail app without a press.
 * The button sends nothing itself; it leads to the reset screen, where the link is asked for
 * again.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { openEmailApp } from '@/state/shared/actions';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { passcodeCopy as copy } from './passcodeCopy';

const places = [
  { x: 290, y: 60 },
  { x: -30, y: 110 },
  { x: 320, y: 500 },
  { x: -20, y: 610 },
  { x: 200, y: 660 },
];

/** The link is on its way, and the inbox opens by itself. */
export default function PasscodeResetSentScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Kept out of the render itself, where each redraw would open the mail app once more and pull
  // the user away again.
  useOnOpen(() => {
    dispatch(openEmailApp());
  });
  return (
    <SplashPage
      uppercase
      backgroundColor={rebrandColors.blueTint3}
      heading={copy.SENT_LINK}
      size={128}
      lineHeight={108}
      picture={{ name: ImageName.FLAMINGI_RING, width: 106, height: 122 }}
      places={places}
      footerText={copy.TAP_LINK}
    >
      <SecondaryButton
        label={copy.SEND_AGAIN}
        onPress={() => navigation.navigate(Routes.CreditBuilderCardPasscodeResetScreen)}
      />
    </SplashPage>
  );
}
