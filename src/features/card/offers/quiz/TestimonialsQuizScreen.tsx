/*
 * Stages the quiz in steps: the chat bubbles play, then the quiz fades in, and the footer with the
 * skip button follows a little later. A pick starts the confetti, and its end leads to the
 * checklist screen; skipping leads there at once. The end of the confetti is reported by the
 * player and also by a timer, and a focus check keeps the later of the two from navigating again.
 * The outer component just counts visits, and a new count remounts the whole quiz.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { type ScreenProps, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Animated } from '@/ui/animation/css';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottiePlayerHandle } from '@/ui/animation/player';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { isSmallDevice, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import confetti from '../../../../../assets/animations/confetti.json';
import { CreditBuilderCardTestimonialsQuiz } from './CreditBuilderCardTestimonialsQuiz';
import { quizCopy as copy } from './quizCopy';
import { Trowels } from './Trowels';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardTestimonialsScreen: {
      /** Where the cross of the sign-up is to lead. */
      onClose?: () => void;
    };
  }
}

const { long, normal, standard, second } = AnimationDurations;
const SPEED = 1.5;
/**
 * A Lottie file gives its last frame, first frame and frame rate, so the division yields seconds,
 * which speed shortens. For instance, 180 frames at 60 a second last 3 seconds, or 2 at a speed of
 * 1.5. The player must use the same SPEED, or the timer below would no longer fit the animation.
 */
const CELEBRATION = ((confetti.op - confetti.ip) / confetti.fr / SPEED) * second;
/**
 * On a small device just the last bubble remains, the one that invites to the game and mentions
 * skipping it.
 */
const messages = isSmallDevice ? copy.CHAT_BUBBLES.slice(-1) : copy.CHAT_BUBBLES;

/** A game on the way from the offer to the sign-up. It stays beneath, and whoever comes back to it starts over. */
export default function TestimonialsQuizScreen({
  route: { params },
}: ScreenProps<'CreditBuilderCardTestimonialsScreen'>) {
  const isFocused = useIsFocused();
  // A ref, because noting that the screen was left needs no render. It starts as false, so that
  // the first focus doesn't count as a return.
  const wasLeft = useRef(false);
  const [visit, setVisit] = useState(0);
  useEffect(() => {
    // Has to read the ref before the next line overwrites it. First focus: the ref is false and
    // visit stays 0. Leaving sets it to true, and coming back then raises visit to 1.
    if (isFocused && wasLeft.current) setVisit(count => count + 1);
    wasLeft.current = !isFocused;
  }, [isFocused]);
  // A changed key makes React drop the old Quiz along with its state, its running timer and the
  // answer picked inside it, and mount a new one.
  return <Quiz key={visit} onClose={params?.onClose} />;
}

/**
 * Holds the state of a single visit. It never calls onClose itself but hands it on to the
 * checklist screen.
 */
function Quiz({ onClose }: { onClose?: () => void }) {
  const navigation = useStackNavigation();
  const { top, bottom } = useSafeArea();
  // The measured height of the footer plus a gap, 0 until the first layout. It pads the scrolling
  // content, so that its end can be moved clear of the footer.
  const [footer, setFooter] = useState(0);
  const player = useRef<LottiePlayerHandle>(null);
  const [isTold, setIsTold] = useState(false);
  const [isPicked, setIsPicked] = useState(false);

  // Reached from the player, the timer and the skip button. The first to arrive takes the focus
  // away from this screen, and whatever comes after it finds the screen unfocused and does
  // nothing.
  const goOn = () => {
    if (navigation.isFocused()) {
      navigation.navigate(Routes.CreditBuilderCardOnboardingChecklistScreen, { onClose });
    }
  };
  // Gives the timer the latest goOn without making it a dependency. As a dependency it would
  // restart the countdown on each render, since goOn is a new function every time.
  const endCelebration = useEffectEvent(goOn);
  // A phone doesn't tell the end of an animation that was cut off, as when the app was left meanwhile.
  useEffect(() => {
    if (!isPicked) return;
    // The extra standard duration lets the player's own onFinish come first when the animation
    // runs undisturbed.
    const timer = setTimeout(() => endCelebration(), CELEBRATION + standard);
    // Also runs on unmount, so a timer from an earlier visit can't move the next one along.
    return () => clearTimeout(timer);
  }, [isPicked]);

  // Setting isPicked starts the timer and disables the skip button. If the player isn't mounted,
  // play is passed over and the timer alone leads on.
  const celebrate = () => {
    setIsPicked(true);
    player.current?.play();
  };
  // Checks the focus before logging, so that a tap on a screen that is already being left isn't
  // counted as a skip.
  const skip = () => {
    if (!navigation.isFocused()) return;
    logEventDeprecated(CardEvents.CBC_TESTIMONIALS_QUIZ_SKIPPED);
    goOn();
  };

  // The footer waits for normal, the length of the quiz's own fade, and then for standard, so it
  // appears after the quiz is fully visible. The confetti comes last in order to be drawn above
  // the rest.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      FixedFooter={
        <View onLayout={({ nativeEvent }) => setFooter(nativeEvent.layout.height + Spacing.S)}>
          <Revealed isShown={isTold} delay={normal + standard}>
            <Text size={scaleSmallDevice(10, TextSize.FOOTNOTE)} lineHeight={scaleSmallDevice(13, 16)}>
              {copy.DISCLAIMER}
            </Text>
            <Button label={copy.SECONDARY_CTA} disabled={isPicked} onPress={skip} style={styles.button} />
          </Revealed>
        </View>
      }
      footerStyle={styles.footer}
    >
      <ScrollView
        contentContainerStyle={[
          styles.page,
          { paddingTop: top + scaleSmallDevice(Spacing.XS, Spacing.L), paddingBottom: footer + bottom },
        ]}
      >
        <Header uppercase weight={HeaderWeight.BOLD} size={scaledValue(64)} lineHeight={scaledValue(60)}>
          {copy.HEADER}
        </Header>
        <ChatBubbles
          animateBubbles
          messages={messages}
          initialDelay={long}
          onAnimationEnd={() => setIsTold(true)}
          bubbleTextStyle={isSmallDevice && styles.smallWords}
        />
        <Revealed isShown={isTold}>
          <CreditBuilderCardTestimonialsQuiz fireConfetti={celebrate} />
        </Revealed>
        <Trowels />
      </ScrollView>
      <View aria-hidden style={styles.confetti}>
        <LottiePlayer
          ref={player}
          source={confetti}
          speed={SPEED}
          resizeMode="cover"
          onFinish={goOn}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </ScreenTemplate>
  );
}

/**
 * The children are mounted even while invisible, which is why they are also hidden from screen
 * readers and closed to touches until they are shown.
 */
type RevealedProps = { isShown: boolean; delay?: number; children: React.ReactNode };

/** Has its place from the beginning, and shows when its time has come. */
const Revealed = ({ isShown, delay = 0, children }: RevealedProps) => (
  <Animated.View
    aria-hidden={!isShown}
    style={[
      {
        opacity: isShown ? 1 : 0,
        transitionProperty: 'opacity',
        transitionDuration: normal,
        transitionDelay: delay,
      },
      !isShown && styles.untouchable,
    ]}
  >
    {children}
  </Animated.View>
);

/**
 * The confetti layer covers the whole screen, so without pointerEvents it would swallow the taps
 * and scrolling meant for the page below.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: scaleSmallDevice(Spacing.XXS, Spacing.S), paddingHorizontal: Spacing.S },
  // With larger text the answers scroll under it.
  footer: { backgroundColor: rebrandColors.white },
  smallWords: { fontSize: 14, lineHeight: 18 },
  button: { marginTop: Spacing.XXS, paddingVertical: scaleSmallDevice(Spacing.XS, 22) },
  untouchable: { pointerEvents: 'none' },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
