/*
 * Shows that the email address is verified and leads on from there. Mounting logs a page-load
 * event. The button logs a second event, then goes to the route named in the params or, without
 * one, back to the root of the stack.
 */
import { useEffect } from 'react';
import { FlowType } from '@/config/enumerations';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, sideways } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { scaledValue } from '@/utils/scaledValue';
import { verificationFlowTrackingEvent } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { VerificationEvent } from '../verificationEvents';
import { EmailPoster } from './EmailPoster';

/**
 * Merged into the shared `RouteParams`, so that `ScreenProps` and `navigate` know this screen's
 * params by its name.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    VerifyEmailAddressSuccessScreen: { onSuccessGoToRoute?: RouteName };
  }
}

const copy = verificationCopy.VerifyEmailAddressSuccessScreen;
/**
 * Built once, when the module loads. Each pair is x, then y, in design units: `[-40, 108]` becomes
 * `{ x: scaledValue(-40), y: scaledValue(108) }`, so a negative x starts left of the edge.
 */
const pictures = {
  source: screenPictures.paleThumb,
  width: scaledValue(100),
  height: scaledValue(99),
  emojis: [
    [150, 5],
    [-40, 108],
    [315, 180],
    [-70, 320],
    [-26, 530],
    // On a low phone the text stands there.
    [130, scaleHeight(520, 480)],
    [scaleHeight(360, 330), 420],
    [320, 570],
  ].map(([x = 0, y = 0]) => ({ x: scaledValue(x), y: scaledValue(y) })),
};

export default function VerifyEmailAddressSuccessScreen({
  navigation,
  route,
}: ScreenProps<'VerifyEmailAddressSuccessScreen'>) {
  const dispatch = useAppDispatch();
  const onSuccessGoToRoute = route.params?.onSuccessGoToRoute;
  useEffect(() => {
    const event = VerificationEvent.VERIFY_EMAIL_VERIFIED_PAGE_LOAD;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.SUCCESS }));
  }, [dispatch]);

  const goOn = () => {
    const event = VerificationEvent.VERIFY_EMAIL_REDIRECT_TO_CHECKLIST;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.EVENT }));
    // Leaves `onSuccessGoToRoute` to the caller, so one screen can end several flows.
    if (onSuccessGoToRoute) navigation.navigate(onSuccessGoToRoute, sideways);
    else navigation.popToTop();
  };
  return (
    <EmailPoster
      title={copy.TITLE}
      description={copy.DESCRIPTION}
      pictures={pictures}
      button={<Button label={copy.CTA} onPress={goOn} />}
    />
  );
}
