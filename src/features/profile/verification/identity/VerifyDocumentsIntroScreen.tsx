/*
 * Introduces the capture of document photos and starts it. The first button dispatches
 * launchSocureDocVFlow with the screens that follow, and shows as loading for as long as the
 * verification slice says so; the page itself waits for no result. The second button gives up and
 * pops the stack to its first screen.
 */
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { launchSocureDocVFlow } from '@/state/shared/actions';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { colorRoles } from '@/ui/tokens/colors';
import { verificationCopy } from '../verificationCopy';
import { selectIsVerificationLoading } from '../verificationSlice';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * Merged into the app-wide RouteParams, which lets ScreenProps type the params of this route
     * by its name.
     */
    VerifyDocumentsIntroScreen: { onSuccessGoToRoute?: RouteName };
  }
}

const copy = verificationCopy.VerifyDocumentsIntroScreen;

/** The number alone was not enough: photos of a document may be. */
export default function VerifyDocumentsIntroScreen({
  navigation,
  route,
}: ScreenProps<'VerifyDocumentsIntroScreen'>) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsVerificationLoading);
  // A failure has a fixed page, whereas success leads to wherever the opener asked. Opened without
  // params, the page passes undefined as successScreen.
  const capture = () =>
    dispatch(
      launchSocureDocVFlow({
        errorScreen: Routes.VerifyDocumentsFailureScreen,
        successScreen: route.params?.onSuccessGoToRoute,
      }),
    );
  return (
    <InterstitialSupertype
      backgroundColor={colorRoles.background.lightAccent}
      image={{
        name: ImageName.EYE,
        width: 216,
        height: 148,
        animationDirection: AnimationDirection.RIGHT,
      }}
      headingLines={copy.HEADER}
      headingStyle={{ color: colorRoles.background.inversePrimary }}
      headingFontSize={82}
      uniformHeadingScale
      chatFlow={copy.CHAT_BUBBLES}
      buttons={[
        { label: copy.CONTINUE, isLoading, onPress: capture },
        { label: copy.GIVE_UP, onPress: () => navigation.popToTop() },
      ]}
    />
  );
}
