/*
 * Shows that a pin has been set or changed. Both pages share one layout and differ in the footer's
 * text alone.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { activationCopy as copy } from './activationCopy';
import { PartyPictures } from './PartyPictures';

/**
 * The button goes to the spending page and not back, so the holder doesn't return to the step that
 * has just been done.
 */
function PinSuccess({ text }: { text: string }) {
  const navigation = useStackNavigation();
  return (
    <SplashPage
      uppercase
      backgroundColor={rebrandColors.blueTint3}
      heading={copy.PIN_SET_TITLE}
      size={128}
      lineHeight={108}
      Pictures={<PartyPictures isCrowded={isSmallDevice} />}
      footerText={text}
    >
      <Button label={copy.PIN_SET_CTA} onPress={() => navigation.navigate(Routes.SpendScreen)} />
    </SplashPage>
  );
}

/**
 * Two components without props, so that each can be registered as a page of its own.
 */
export const SetPinSuccessScreen = () => <PinSuccess text={copy.PIN_SET_DESC} />;
export const ChangePinSuccessScreen = () => <PinSuccess text={copy.PIN_CHANGE_DESC} />;
