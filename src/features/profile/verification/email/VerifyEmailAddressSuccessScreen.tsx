/*
 * Tells the user that the address is verified and lets them go on. The page reads nothing from the
 * store; it tracks its opening and the press of the button, and takes its way out from the route
 * params.
 */
import { FlowType } from '@/config/enumerations';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, sideways } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { verificationFlowTrackingEvent } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { VerificationEvent } from '../verificationEvents';
import { EmailPoster } from './EmailPoster';

declare module '@/navigation/routes' {
  interface RouteParams {
    VerifyEmailAddressSuccessScreen: { onSuccessGoToRoute?: RouteName };
  }
}

const copy = verificationCopy.VerifyEmailAddressSuccessScreen;
/**
 * Each entry has `x` and either `y` or `yy`. The `&&` lets the missing one pass as undefined
 * instead of scaling it to NaN, so `{ x: -26, yy: 125 }` keeps no `y`. Just one `yy` depends on
 * the height of the phone, between 70 and 150.
 */
const pictures = {
  source: screenPictures.paleThumb,
  width: scaledValue(100),
  height: scaledValue(99),
  // The words stand in the middle, however high the phone is: most thumbs keep to the edges.
  emojis: [
    { x: 150, y: 5 },
    { x: -40, y: 108 },
    { x: 315, y: 150 },
    { x: -75, y: 320 },
    { x: 378, y: 420 },
    { x: -26, yy: 125 },
    { x: 130, yy: scaleHeight(70, 150) },
    { x: 320, yy: 110 },
  ].map(({ x, y, yy }) => ({ x: scaledValue(x), y: y && scaledValue(y), yy: yy && scaledValue(yy) })),
};

export default function VerifyEmailAddressSuccessScreen({
  navigation,
  route,
}: ScreenProps<'VerifyEmailAddressSuccessScreen'>) {
  const dispatch = useAppDispatch();
  // Optional along the whole e-mail path, so it may still be missing here.
  const onSuccessGoToRoute = route.params?.onSuccessGoToRoute;
  useOnOpen(() => {
    const event = VerificationEvent.VERIFY_EMAIL_VERIFIED_PAGE_LOAD;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.SUCCESS }));
  });

  // The same event is tracked whether or not there is a target, and before the move, while the
  // page is still in place.
  const goOn = () => {
    const event = VerificationEvent.VERIFY_EMAIL_REDIRECT_TO_CHECKLIST;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.EVENT }));
    // Without a target the stack is cleared down to its first page, which also removes the e-mail
    // pages passed on the way.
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
