/*
 * Congratulates the user once direct deposit setup is done, with separate wording for an automatic
 * and a manual setup. The route parameter `isManualSetup` picks heading, heading size and chat
 * bubbles. Closing, the main button and going back all end at the spend screen, but only the first
 * two log a tap.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';

/**
 * Declaration merging adds this route's parameters to the shared `RouteParams`. It exists for the
 * type checker only, so the page still has to cope with parameters that are absent at runtime.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** By hand, the employer still has to do something. */
    DirectDepositSuccessScreen: { isManualSetup: boolean };
  }
}

export const TEST_IDS = { primaryButton: 'direct-deposit-success-screen-primary-button' } as const;

const { HEADER, CHAT_BUBBLES, CTA } = directDepositScreensCopy.DirectDepositSuccessScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositSuccessScreen);
/**
 * Heading size for the single word of the automatic setup. The manual heading runs to two or three
 * lines and passes this through `scaleSmallDevice` together with 76.
 */
const SIZE = 87;

export default function DirectDepositSuccessScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositSuccessScreen'>) {
  const isManualSetup = params?.isManualSetup;
  const firstName = useAppSelector(selectUserFirstName);
  const goOn = () => navigation.navigate(Routes.SpendScreen);
  // Compared with undefined because false is a proper answer: it means an automatic setup. A plain
  // truth test would treat that as a missing parameter.
  useLeaveUnless(isManualSetup !== undefined);
  useBackAs(goOn);
  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render.
  if (isManualSetup === undefined) return null;

  const side = scaleSmallDevice(150, 225);
  // Returns a handler instead of acting at once, so `pressing('close_btn')` can be called while
  // rendering and logs nothing until the press.
  const pressing = (component: string) => () => {
    logTap(component);
    goOn();
  };
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.greenTint3}
      image={{ name: ImageName.BLUE_HAND_WITH_DOLLARS, width: side, height: side }}
      headingLines={isManualSetup ? HEADER.MANUAL(firstName ?? undefined) : HEADER.ATOMIC}
      headingFontSize={isManualSetup ? scaleSmallDevice(76, SIZE) : SIZE}
      chatFlow={isManualSetup ? CHAT_BUBBLES.MANUAL : CHAT_BUBBLES.ATOMIC}
      onClosePress={pressing('close_btn')}
      buttons={[{ label: CTA, testID: TEST_IDS.primaryButton, onPress: pressing('primary_btn') }]}
    />
  );
}
