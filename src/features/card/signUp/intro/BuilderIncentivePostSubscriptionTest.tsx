/*
 * Presents the card with its incentive: a badge slides in, sparkles follow, then chat bubbles
 * appear above or beside a button that leads to the card home. Nothing waits for the previous
 * animation to finish; the order rests on the delays alone, so changing one means checking the
 * others. Going back is left to the screen that renders this.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedSparkles, type Sparkle } from '@/features/card/onSpend/drawers/AnimatedSparkles';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { isSmallDevice, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useStepEvents } from '../useStepEvents';
import { IncentiveBadge } from './IncentiveBadge';
import { IntroButtons } from './IntroButtons';
import { introCopy } from './introCopy';

const copy = introCopy.BOOST_INCENTIVE_TEST;
const { second, tiny, short, standard, normal, long } = AnimationDurations;
/** Before the first bubble, in milliseconds. */
const BUBBLES_DELAY = 1900;

/**
 * Every sparkle has two sizes and two positions, and scaleSmallDevice picks by device. The delays
 * grow from second to second + tiny and second + short, so they do not all start at once. A
 * negative offset is intended: with width 137 and right -30, the blue one hangs 30 past its
 * container's edge and 107 stay inside.
 */
const sparkles: Sparkle[] = [
  {
    name: ImageName.SPARKLE_YELLOW,
    ...scaleSmallDevice({ width: 44, height: 58 }, { width: 97, height: 127 }),
    delay: second,
    style: scaleSmallDevice({ top: 56, right: 4 }, { top: 40, right: 80 }),
  },
  {
    name: ImageName.SPARKLE_BLUE,
    ...scaleSmallDevice({ width: 50, height: 66 }, { width: 137, height: 180 }),
    delay: second + tiny,
    style: scaleSmallDevice({ top: 176, right: 12 }, { top: 140, right: -30 }),
  },
  {
    name: ImageName.SPARKLE,
    ...scaleSmallDevice({ width: 26, height: 33 }, { width: 70, height: 90 }),
    delay: second + short,
    style: scaleSmallDevice({ top: 25, right: 80 }, { top: 300, right: 60 }),
  },
];

type Props = { incentiveValue: number; onBack: () => void };

/** The card as what makes all future advances larger. */
export function BuilderIncentivePostSubscriptionTest({ incentiveValue, onBack }: Props) {
  const navigation = useStackNavigation();
  const track = useStepEvents();
  // The stamp behind the page is a square as tall as the window. In an area 390 wide and a window
  // 844 high it is 844 wide, so about 227 overhang on each side before rotation, which the
  // clipping in styles.behind cuts off.
  const { height } = useWindowDimensions();
  // Only reported to performanceMeasure; the button can be pressed before this turns true.
  const [isInteractive, setIsInteractive] = useState(false);
  useEffect(() => {
    // Allows one long per bubble after the initial delay. With three bubbles and a long of 500
    // that would be 1900 + 1500 = 3400. The count is read from the copy, so an added bubble moves
    // the moment by itself.
    const timer = setTimeout(() => setIsInteractive(true), BUBBLES_DELAY + copy.CHAT_BUBBLES.length * long);
    // Leaving early cancels the timer, so no state is set after unmounting.
    return () => clearTimeout(timer);
  }, []);
  const goOn = () => {
    track(OnboardingEvent.CBC_SETUP_CARD_INTRO_CONTINUE);
    navigation.navigate(Routes.CreditBuilderCardOnboardingCardHomeScreen, sideways);
  };
  // Built once, placed once: in the scrolling content on small devices, in the fixed footer on
  // others.
  const bubbles = (
    <ChatBubbles animateBubbles initialDelay={BUBBLES_DELAY} messages={[...copy.CHAT_BUBBLES]} />
  );
  return (
    <ScreenTemplate
      hasBackButton
      onBack={onBack}
      backButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      isTransparentNavbar
      style={styles.page}
      contentContainerStyle={styles.content}
      performanceMeasure={{
        screenName: Routes.CreditBuilderCardOnboardingSetupCardIntroScreen,
        interactive: isInteractive,
      }}
      FixedFooter={
        <View style={styles.footer}>
          {!isSmallDevice && bubbles}
          <IntroButtons copy={copy} onPress={goOn} isOnBlue />
        </View>
      }
    >
      <View aria-hidden style={styles.behind}>
        <SVGComponent
          name={SVGName.BADGE_STAMP}
          width={height}
          height={height}
          rotate="30deg"
          fillColor={rebrandColors.blueTint1}
        />
      </View>
      <Moving motion="slideInRight" delay={standard} duration={normal} style={styles.badge}>
        <IncentiveBadge incentiveValue={incentiveValue} />
      </Moving>
      <AnimatedSparkles sparkles={sparkles} style={styles.sparkles} />
      {isSmallDevice && <View style={styles.bubbles}>{bubbles}</View>}
    </ScreenTemplate>
  );
}

/**
 * The backdrop is absolutely positioned, so it takes no room in the layout, and it ignores touches
 * so that they reach what lies around it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.blue },
  content: { flexGrow: 1, alignItems: 'center' },
  behind: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden', pointerEvents: 'none' },
  badge: { flexGrow: 1, justifyContent: 'center' },
  sparkles: { position: 'absolute', top: 0 },
  bubbles: { alignSelf: 'stretch', padding: Spacing.S },
  footer: { gap: Spacing.S },
});
