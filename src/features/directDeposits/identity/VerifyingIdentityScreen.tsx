/*
 * Tells the user that their documents are being looked at, on one interstitial with an image, a
 * heading and chat bubbles. The button and the phone's back share one handler: it asks anew for
 * the deposit details and the registration flow, moves on to the spend page and logs the tap. The
 * optional type in the route's params does nothing but choose the words in the bubbles.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { getDirectDepositsDetails } from '@/features/directDeposits/state/directDepositsActions';
import {
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
  RegistrationFlowId,
} from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Without a type it speaks of all documents. */
    DirectDepositKYCVerifyingIdentityScreen: { type?: DocumentType };
  }
}

const route = Routes.DirectDepositKYCVerifyingIdentityScreen;
const copy = directDepositScreensCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/**
 * One factor for both sides of the image, so that its proportion of 200 to 160 holds on small
 * devices too.
 */
const SHRINK = scaleSmallDevice(0.7, 1);

/** The bank looks at the documents now, which takes its time. */
export default function VerifyingIdentityScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositKYCVerifyingIdentityScreen'>) {
  const dispatch = useAppDispatch();
  // Nothing here waits for the two answers: the move follows at once, and what they bring reaches
  // the state later.
  const goOn = () => {
    dispatch(getDirectDepositsDetails.request());
    dispatch(getRegistrationFlow.request({ registrationFlowId: RegistrationFlowId.DIRECT_DEPOSITS_KYC }));
    navigation.navigate(Routes.SpendScreen);
    logTap('primary_btn');
  };
  // Going back does what the button does, since the pages beneath belong to a photo that is
  // already sent. It is therefore logged as a tap on primary_btn as well.
  useBackAs(goOn);
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.bullishBlue}
      image={{ name: ImageName.EYE, width: 200 * SHRINK, height: 160 * SHRINK }}
      headingLines={copy.HEADER}
      headingStyle={{ color: rebrandColors.white }}
      headingFontSize={110}
      uniformHeadingScale
      chatFlow={copy.BUBBLES(params?.type)}
      buttons={[{ label: copy.CTA, onPress: goOn }]}
    />
  );
}
