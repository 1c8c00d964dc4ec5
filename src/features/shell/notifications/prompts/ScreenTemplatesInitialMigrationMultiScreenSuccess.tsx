/*
 * Celebrates in two stages: a headline with chat bubbles and perhaps a picture, then a second
 * headline with the buttons for what comes next. Once a configuration is there, an effect asks for
 * confetti through the store and starts a timer, and the timer's end switches the stage. Both
 * stages share the colours of the configuration and the same header component. Buttons exist only
 * in the second stage and act through usePrompt's press handlers.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft, FadeOutRight } from 'react-native-reanimated';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  bottomEyeballPositions,
  topEyeballPositions,
} from '@/features/advances/request/outcome/eyeballPositions';
import { LastEye } from '@/features/advances/request/outcome/LastEye';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { EyeBalls } from '@/ui/decoration/EyeBalls';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { colorRoles } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { CtaItemButton } from './CtaItemButton';
import type { CtaItem } from './screenTemplates';
import { usePrompt } from './usePrompt';

/**
 * What both stages have in common; the picture belongs to the first alone, the buttons to the
 * second.
 */
type Stage = { header: string; chatMessages: string[] };
type Configuration = {
  backgroundColor: string;
  headerColor?: string | null;
  /**
   * Width and height are design measures: they go through scaledValue before the picture is drawn.
   */
  startScreen: Stage & { illustration?: { name: ImageName; width: number; height: number } };
  endScreen: Stage & { primaryCta: CtaItem; secondaryCta?: CtaItem };
};

/**
 * shakerBreak is how long the first stage stays before the second takes its place.
 */
const { shakerBreak, long } = AnimationDurations;
/** The prompts that have taken the place of the app's own success pages, as the logs know those. */
const LEGACY_NAMES = ['view_budget', 'view_spend'];

/** Good news first; after a while, what to do next. */
export default function ScreenTemplatesInitialMigrationMultiScreenSuccess({ route }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeArea();
  const { name, configuration, pressPrimary, pressSecondary } = usePrompt<Configuration>(route, {
    // The question mark is needed although the type promises an endScreen: the backend may send
    // startScreen alone, and then this must come out falsy and not throw.
    isComplete: ({ startScreen, endScreen }) => startScreen && endScreen?.primaryCta,
  });
  // Goes from true to false once and never back, so the first stage is not shown again while the
  // page lives.
  const [isFirstStage, setIsFirstStage] = useState(true);
  // The effect depends on this boolean and not on the configuration object. A new object with the
  // same content would otherwise fire the confetti again and restart the wait.
  const isShown = Boolean(configuration);
  // Without a configuration neither confetti nor timer starts. The cleanup stops the timer when
  // the page goes before the wait is over, so that no state is set on a page that is gone.
  useEffect(() => {
    if (!isShown) return;
    dispatch(setShouldFireConfetti(true));
    const timer = setTimeout(() => setIsFirstStage(false), shakerBreak);
    return () => clearTimeout(timer);
  }, [isShown, dispatch]);
  // Comes after the last hook, since React must meet the same hooks on each render.
  if (!configuration) return null;

  const { backgroundColor, headerColor, startScreen, endScreen } = configuration;
  const { primaryCta, secondaryCta } = endScreen;
  // Given to the second button only, and silent unless the prompt's name is in LEGACY_NAMES.
  const logOldEvent = () => {
    if (name && LEGACY_NAMES.includes(name))
      logEventDeprecated(AnalyticEvents.SA_SUCCESS_BUDGET_SETUP_PRESSED);
  };
  return (
    <ScreenTemplate
      noScrollView
      templateType={TemplateTypes.FULLSCREEN}
      performanceMeasure={{ screenName: name ?? undefined, interactive: true }}
      style={{ backgroundColor }}
    >
      <View style={[styles.page, { paddingTop: top + scaledValue(60), paddingBottom: bottom + Spacing.S }]}>
        {isFirstStage ? (
          <Animated.View exiting={FadeOutRight.duration(long)} style={styles.stage}>
            <InterstitialMultiScreenHeader header={startScreen.header} color={headerColor ?? undefined} />
            <ChatBubbles animateBubbles messages={startScreen.chatMessages ?? []} />
            {startScreen.illustration && (
              <View style={styles.picture}>
                <Image
                  name={startScreen.illustration.name}
                  width={scaledValue(startScreen.illustration.width)}
                  height={scaledValue(startScreen.illustration.height)}
                />
              </View>
            )}
          </Animated.View>
        ) : (
          <Animated.View entering={FadeInLeft.duration(long)} style={styles.stage}>
            <View style={styles.middle}>
              <EyeBalls eyeballPositions={topEyeballPositions} delay={1} />
              <InterstitialMultiScreenHeader header={endScreen.header} color={headerColor ?? undefined} />
              <ChatBubbles animateBubbles messages={endScreen.chatMessages ?? []} />
              <EyeBalls eyeballPositions={bottomEyeballPositions} delay={1} />
            </View>
            <View style={styles.buttons}>
              <CtaItemButton trackEvent ctaItem={primaryCta} onPress={pressPrimary(primaryCta)} />
              {secondaryCta && (
                <CtaItemButton
                  trackEvent
                  ctaItem={secondaryCta}
                  onPress={pressSecondary(secondaryCta, logOldEvent)}
                />
              )}
            </View>
            <LastEye delay={1} />
          </Animated.View>
        )}
      </View>
    </ScreenTemplate>
  );
}

type HeaderProps = { header: string; color?: string };

/**
 * The default colour steps in for undefined but not for null, which is why the callers turn a null
 * headerColor into undefined first.
 */
const InterstitialMultiScreenHeader = ({
  header,
  color = colorRoles.content.inversePrimary,
}: HeaderProps) => (
  <Header
    hasRichText
    uppercase
    weight={HeaderWeight.BLACK}
    size={scaledValue(72)}
    lineHeight={scaledValue(58)}
    color={color}
    style={styles.header}
  >
    {header}
  </Header>
);

/**
 * In the second stage the middle takes all the height that is left and so pushes the buttons to
 * the bottom. The picture reaches 35 past the stage's right side, and whatever passes the page's
 * edge is cut by its hidden overflow.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Spacing.S, overflow: 'hidden' },
  stage: { flex: 1, gap: Spacing.M },
  middle: { flex: 1, justifyContent: 'center', gap: Spacing.M },
  header: { opacity: 0.8, marginTop: scaledValue(14) },
  picture: { alignSelf: 'flex-end', marginRight: -35 },
  buttons: { gap: Spacing.XXS },
});
