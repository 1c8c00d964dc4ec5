/*
 * Hands a backend prompt over to the interstitial layout: picture, heading lines, chat messages,
 * colours and one or two buttons. usePrompt supplies the configuration and the press handlers. If
 * confetti is wanted, an effect sets the shared confetti flag and, a little later, starts the
 * animation that this page lays over itself. The close button appears only when the configuration
 * describes one, and it logs a dismissal before leaving.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import type { AnimationDirection } from '@/config/enumerations';
import { selectPaidLoanNumber } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottiePlayerHandle } from '@/ui/animation/player';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { DirectionBackground } from '@/ui/templates/DirectionBackground';
import { AnimationDurations } from '@/ui/tokens/durations';
import confetti from '../../../../../assets/animations/confetti.json';
import { ctaLook } from './CtaItemButton';
import type { CtaItem } from './screenTemplates';
import { usePrompt } from './usePrompt';

/**
 * Heading lines, illustration and first button are required for the page to be drawn. The rest has
 * a fallback: missing messages become an empty list, and missing colours are passed on as
 * undefined.
 */
type Configuration = {
  headingLines: string[];
  headingColor?: string | null;
  backgroundColor?: string | null;
  illustration: {
    name: ImageName;
    width: number;
    height: number;
    animationDirection?: AnimationDirection | null;
    backgroundAnimation?: boolean | null;
  };
  chatMessages: string[];
  primaryCta: CtaItem;
  secondaryCta?: CtaItem | null;
  confetti?: boolean | null;
  /**
   * Its presence is the switch: without it the layout gets no close handler at all.
   */
  closeButton?: { fontColor: string; backgroundColor: string } | null;
};

const SET_UP_QUICK_COVER = 'set_up_quick_cover';
/**
 * Action and screen are fixed here once; the component and its details follow with each tap.
 */
const logOldTap = logActionEvent(
  AnalyticsEventAction.TAPPED,
  Routes.SalaryAdvanceSuccessQuickCoverUpsellScreen,
);

/** A picture, huge words and what the assistant says, with the backend's colours. */
export default function ScreenTemplatesInterstitialChatMessagesAnimated({ navigation, route }: ScreenProps) {
  const dispatch = useAppDispatch();
  // Stays null unless the prompt wants confetti, as only then is the player mounted; hence the
  // question mark where it is played.
  const player = useRef<LottiePlayerHandle>(null);
  const prompt = usePrompt<Configuration>(route, {
    isComplete: ({ headingLines, illustration, primaryCta }) => headingLines && illustration && primaryCta,
  });
  const userNumberOfLoans = useAppSelector(selectPaidLoanNumber);
  const { name, configuration } = prompt;
  // Turns null, undefined and false into one value, so the effect below runs again only when the
  // answer really changes.
  const hasConfetti = Boolean(configuration?.confetti);
  // The flag is set at once, but the player waits for the timer. Leaving the page earlier clears
  // the timer, and the animation is then not started.
  useEffect(() => {
    if (!hasConfetti) return;
    dispatch(setShouldFireConfetti(true));
    const timer = setTimeout(() => player.current?.play(), AnimationDurations.buttonToggle);
    return () => clearTimeout(timer);
  }, [hasConfetti, dispatch]);
  if (!configuration) return null;

  const { illustration, headingLines, headingColor, chatMessages } = configuration;
  const backgroundColor = configuration.backgroundColor ?? undefined;
  const { primaryCta, secondaryCta, closeButton } = configuration;
  // Called while rendering with the button's name, and gives back the handler for the tap. Only
  // the 'set_up_quick_cover' prompt is logged this way, together with the number of paid loans.
  const logOld = (component: string) => () => {
    if (name === SET_UP_QUICK_COVER) logOldTap(component, { userNumberOfLoans });
  };
  // A tap after the page has lost focus is dropped. Otherwise a quick second tap could log another
  // dismissal and pop the page underneath.
  const close = () => {
    if (!navigation.isFocused()) return;
    prompt.logDismissEvent();
    navigation.pop();
  };
  // The second button is spread in from a list of one or none, so the layout never meets an empty
  // place among its buttons.
  return (
    <InterstitialSupertype
      backgroundColor={backgroundColor}
      buttonBackgroundColor={backgroundColor}
      image={illustration}
      headingLines={headingLines}
      headingStyle={{ color: headingColor ?? undefined }}
      headingFontSize={72}
      uniformHeadingScale
      chatFlow={chatMessages ?? []}
      onClosePress={closeButton ? close : undefined}
      closeButtonStyle={
        closeButton
          ? { strokeColor: closeButton.fontColor, backgroundColor: closeButton.backgroundColor }
          : undefined
      }
      buttons={[
        {
          label: primaryCta.text,
          ...ctaLook(primaryCta),
          onPress: prompt.pressPrimary(primaryCta, logOld('primary_cta')),
        },
        ...(secondaryCta
          ? [
              {
                label: secondaryCta.text,
                ...ctaLook(secondaryCta),
                onPress: prompt.pressSecondary(secondaryCta, logOld('secondary_cta')),
              },
            ]
          : []),
      ]}
    >
      {illustration.backgroundAnimation && (
        <DirectionBackground
          image={illustration.name}
          direction={illustration.animationDirection ?? undefined}
        />
      )}
      {hasConfetti && (
        <LottiePlayer
          ref={player}
          source={confetti}
          speed={1.5}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      )}
    </InterstitialSupertype>
  );
}
