/*
 * Provides the two pages that end a failed setup: one for technical trouble, one for an identity
 * that couldn't be confirmed. Both hand their texts, picture size and buttons to `SetupFailure`,
 * which gives them the same look. Each binds its logger to its own route, so the same button names
 * can be told apart by page. Both offer a way back to the spend screen, and the second also offers
 * support.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { openIntercom } from '@/state/shared/actions';
import type { ButtonProps } from '@/ui/buttons/BaseButton';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  /**
   * Each entry of `HEADER` is one line of the heading, and each entry of `BUBBLES` is one message
   * in the chat.
   */
  texts: { HEADER: string[]; BUBBLES: string[] };
  /** Of the picture, in points. */
  side: number;
  /**
   * Built by the page itself, since labels, logging and targets differ; `SetupFailure` passes them
   * on untouched.
   */
  buttons: ButtonProps[];
};

/**
 * Keeps no state and picks no wording, so a change to colours, picture or heading size here shows
 * on both failure pages.
 */
const SetupFailure = ({ texts, side, buttons }: Props) => (
  <InterstitialSupertype
    backgroundColor={rebrandColors.redTint3}
    image={{
      name: ImageName.SKULL,
      width: side,
      height: side,
      animationDirection: AnimationDirection.RIGHT,
    }}
    headingLines={texts.HEADER}
    headingStyle={{ color: rebrandColors.black }}
    headingFontSize={84}
    uniformHeadingScale
    chatFlow={texts.BUBBLES}
    buttons={buttons}
  />
);

/** Something has gone wrong on the way to the payroll. */
export function DirectDepositErrorScreen({ navigation }: ScreenProps) {
  const texts = directDepositScreensCopy.DirectDepositErrorScreen;
  const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositErrorScreen);
  // Goes to the spend screen by name instead of one step back, so the user isn't returned to the
  // step that failed.
  const goBack = () => {
    logTap('primary_btn');
    navigation.navigate(Routes.SpendScreen);
  };
  return <SetupFailure texts={texts} side={200} buttons={[{ label: texts.CTA, onPress: goBack }]} />;
}

/** The bank doesn't believe that the user is who they say. */
export function DirectDepositKYCFailedScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const texts = directDepositScreensCopy.DirectDepositKYCFailedScreen;
  const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositKYCFailedScreen);
  const goBack = () => {
    logTap('primary_btn');
    navigation.navigate(Routes.SpendScreen);
  };
  // Dispatches the action that opens support but doesn't navigate, so this handler by itself
  // leaves the page where it is.
  const askForHelp = () => {
    logTap('secondary_btn');
    dispatch(openIntercom());
  };
  return (
    <SetupFailure
      texts={texts}
      side={240}
      buttons={[
        { label: texts.BACK_CTA, onPress: goBack },
        { label: texts.SUPPORT_CTA, onPress: askForHelp },
      ]}
    />
  );
}
