/*
 * Lays out a sign-up page whose words come first and whose picture gets the room left over. The
 * picture slides in at once, the header fades in soon after, and bubbles and buttons follow at the
 * delays the caller gives. Fitting measures both the room and the picture and shrinks the picture
 * to suit. A timer tells the performance measure when the buttons can be used.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { RouteName } from '@/navigation/routes';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { heightOf } from '@/utils/heightOf';

/** In milliseconds. */
const TEXT_DELAY = 200;
const { normal, long } = AnimationDurations;
/** A picture that would be smaller than this part of its size is left out. */
const SMALLEST = 0.3;

type Props = {
  /**
   * Names the page in the performance measure; it doesn't navigate.
   */
  route: RouteName;
  /** Comes in from the right. */
  picture: ReactNode;
  header: string;
  /**
   * Where fittingSize starts from; the line height follows the size it returns, at 0.94 of it.
   */
  size?: number;
  bubbles: string[];
  /** Before the first bubble, and before the buttons, in milliseconds. */
  bubblesDelay: number;
  buttonsDelay: number;
  buttons: ReactNode;
  /**
   * Also decides on the layout: without it there is no back button, and the stamp behind moves up
   * by Spacing.L.
   */
  onBack?: () => void;
  /** Behind it all. */
  children?: ReactNode;
};

/** A page that makes much of the card: a picture, huge words, what the assistant says to them, and the way on. */
export function CardStage({
  route,
  picture,
  header,
  size = scaleSmallDevice(44, 64),
  bubbles,
  bubblesDelay,
  buttonsDelay,
  buttons,
  onBack,
  children,
}: Props) {
  const { width } = useWindowDimensions();
  const [isInteractive, setIsInteractive] = useState(false);
  useEffect(() => {
    // The buttons start to fade in at buttonsDelay and take normal to do so, hence the sum. The
    // flag goes to the measure alone and holds back no press.
    const timer = setTimeout(() => setIsInteractive(true), buttonsDelay + normal);
    return () => clearTimeout(timer);
  }, [buttonsDelay]);
  // The content has a padding of Spacing.S at both sides, so this is the width the words really
  // have. Change the two together.
  const fitting = fittingSize(header, size, width - 2 * Spacing.S);

  return (
    <ScreenTemplate
      hasBackButton={Boolean(onBack)}
      onBack={onBack}
      isTransparentNavbar
      style={styles.page}
      contentContainerStyle={styles.content}
      performanceMeasure={{ screenName: route, interactive: isInteractive }}
      FixedFooter={
        <Moving motion="fadeIn" delay={buttonsDelay} duration={normal}>
          {buttons}
        </Moving>
      }
    >
      <View aria-hidden style={styles.behind}>
        <SVGComponent
          name={SVGName.BADGE_STAMP}
          width={width}
          height={width}
          fillColor={rebrandColors.blueTint3}
          style={[styles.stamp, !onBack && styles.cut]}
        />
        {children}
      </View>
      <Moving motion="slideInRight" duration={long} style={styles.room}>
        <Fitting>{picture}</Fitting>
      </Moving>
      <Moving motion="fadeIn" delay={TEXT_DELAY} duration={normal} style={styles.texts}>
        <Header
          uppercase
          size={fitting}
          lineHeight={fitting * 0.94}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.bullishBlue}
        >
          {header}
        </Header>
        <ChatBubbles animateBubbles messages={bubbles} initialDelay={bubblesDelay} />
      </Moving>
    </ScreenTemplate>
  );
}

/** Takes what the words leave of the page, up to its own size. Low phones may have no room for it. */
function Fitting({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(0);
  // The picture's own height. A transform doesn't alter layout, so scaling the picture doesn't
  // change this and can't set off another round of measuring.
  const [height, setHeight] = useState(0);
  // Until the picture is measured the scale is 0, which also avoids dividing by zero. A picture
  // 400 high gets 0.75 in a room of 300 and stays at 1 in a room of 600. In a room of 100 it would
  // get 0.25, less than SMALLEST, and is made invisible.
  const scale = height ? Math.min(1, room / height) : 0;
  return (
    <View style={styles.room} onLayout={heightOf(setRoom)}>
      <View
        style={[styles.picture, { opacity: scale < SMALLEST ? 0 : 1, transform: [{ scale }] }]}
        onLayout={heightOf(setHeight)}
      >
        {children}
      </View>
    </View>
  );
}

/**
 * The picture is absolute so that its height can't stretch the room it is measured against. With
 * its origin at the bottom it shrinks towards the words and leaves the gap above. Both nested
 * views use room: the outer one takes the free height, and the inner one passes it on to be
 * measured.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.trustyBlue },
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: Spacing.S, padding: Spacing.S },
  behind: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  stamp: { position: 'absolute', top: 0, right: -Spacing.XL },
  cut: { top: -Spacing.L },
  room: { flexGrow: 1 },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    transformOrigin: 'bottom',
  },
  texts: { gap: Spacing.S },
});
