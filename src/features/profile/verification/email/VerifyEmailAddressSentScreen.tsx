/*
 * Waits for the user to follow the mailed link, and asks for the verification status whenever an
 * answer may have become possible. The question goes out as an action and its answer comes back
 * through the store, where a second effect sees VERIFIED and opens the success page. The button
 * leads back to the address page for another mail. The target route is only carried through to
 * whichever page comes next.
 */
import { FlowType } from '@/config/enumerations';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { navigateFrom } from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectAppState, selectNetworkConnected } from '@/state/shared/selectors';
import { SecondaryButton } from '@/ui/buttons/Button';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { checkForEmailVerificationStatus, verificationFlowTrackingEvent } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { VerificationEvent } from '../verificationEvents';
import { selectEmailVerificationStatus, selectIsVerificationLoading } from '../verificationSlice';
import { VerificationStatus } from '../verificationStatus';
import { EmailPoster } from './EmailPoster';

declare module '@/navigation/routes' {
  interface RouteParams {
    VerifyEmailAddressSentScreen: { onSuccessGoToRoute?: RouteName };
  }
}

const copy = verificationCopy.VerifyEmailAddressSentScreen;
/** On a low phone they are smaller, and stand beside the words. */
const SCALE = scaleHeight(0.8, 1);
/**
 * Each pair is x, then y, and goes through `scaledValue` after the choice by height. With the
 * lower factor of 0.8 the picture measures 114.4 by 109.6 before that scaling, against 143 by 137
 * with the factor 1. The zeros in the destructuring serve the types, as both numbers are given in
 * every pair.
 */
const pictures = {
  source: screenPictures.paleMouth,
  width: scaledValue(143 * SCALE),
  height: scaledValue(137 * SCALE),
  emojis: [
    [scaleHeight(-70, -100), 20],
    [220, scaleHeight(538, 475)],
    [scaleHeight(-80, -120), 408],
    [scaleHeight(320, 300), scaleHeight(285, 270)],
  ].map(([x = 0, y = 0]) => ({ x: scaledValue(x), y: scaledValue(y) })),
};

/** Waits until the link in the e-mail has been followed. */
export default function VerifyEmailAddressSentScreen({
  navigation,
  route,
}: ScreenProps<'VerifyEmailAddressSentScreen'>) {
  const dispatch = useAppDispatch();
  const onSuccessGoToRoute = route.params?.onSuccessGoToRoute;
  const status = useAppSelector(selectEmailVerificationStatus);
  const isSubmitting = useAppSelector(selectIsVerificationLoading);
  const isConnected = useAppSelector(selectNetworkConnected);
  const appState = useAppSelector(selectAppState);

  useOnOpen(() => {
    const event = VerificationEvent.VERIFY_EMAIL_SENT_PAGE_LOAD;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.SUCCESS }));
  });
  // Whoever comes back from their mailbox, or into a network, has broken off the question: it is asked anew.
  useOnChange(() => {
    // All three must hold: the app in front, a network, and no verification request loading. Each
    // is also a dependency, so when the last obstacle goes, the question held back until then is
    // asked. A change that leaves one of them unmet asks nothing.
    if (appState === 'active' && isConnected && !isSubmitting) {
      dispatch(checkForEmailVerificationStatus.request());
    }
  }, [appState, isConnected, isSubmitting]);

  useOnChange(() => {
    // Other statuses keep the page waiting; there is no time limit here.
    if (status !== VerificationStatus.VERIFIED) return;
    const params = { ...sideways, onSuccessGoToRoute } as const;
    // The status may turn while another page is in front, so the move is tied to this page by its
    // key.
    navigateFrom(route.key, Routes.VerifyEmailAddressSuccessScreen, params);
  }, [status]);

  // Sends no mail itself: the address page does that, after the user has been able to correct the
  // address and has consented again.
  const askAgain = () => {
    const event = VerificationEvent.VERIFY_EMAIL_RESEND_EMAIL;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.EVENT }));
    const params = { ...sideways, onSuccessGoToRoute } as const;
    navigation.navigate(Routes.VerifyEmailAddressScreen, params);
  };
  return (
    <EmailPoster
      title={copy.TITLE}
      description={copy.DESCRIPTION}
      pictures={pictures}
      button={
        <SecondaryButton label={copy.CTA} textStyle={{ color: rebrandColors.white }} onPress={askAgain} />
      }
    />
  );
}
