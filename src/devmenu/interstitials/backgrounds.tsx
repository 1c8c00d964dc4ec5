/*
 * Provides the decorations that lie behind the demo interstitials. Most fill their parent
 * absolutely and cut off what overflows, which lets them be drawn larger than the screen. Three of
 * them take no state at all; Party alone holds a player and a timer.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimationDirection } from '@/config/enumerations';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottiePlayerHandle } from '@/ui/animation/player';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { DirectionBackground } from '@/ui/templates/DirectionBackground';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import confetti from '../../../assets/animations/confetti.json';

/**
 * Larger than what shows: with offsets of -200 and -130, at most 280 of the height and 350 of the
 * width stay inside the page.
 */
const BADGE = 480;
/**
 * At a line height of 60, twenty lines make a column 1200 high; what does not fit is clipped.
 */
const LINES = 20;
/** Milliseconds. */
const UNTIL_PARTY = 3000;

const Badge = ({ color, position }: { color: string; position: ViewStyle }) => (
  <SVGComponent
    name={SVGName.STAR_BADGE}
    width={BADGE}
    height={BADGE}
    fillColor={color}
    strokeColor="transparent"
    style={[styles.badge, position]}
  />
);

export const Badges = () => (
  <View style={styles.fill}>
    <Badge color={rebrandColors.purple} position={{ top: -200, right: -130 }} />
    <Badge color={rebrandColors.blueTint2} position={{ bottom: -200, left: -130 }} />
  </View>
);

/**
 * Hidden from screen readers, which would otherwise read the same word twenty times.
 */
export const Inboxes = () => (
  <View style={[styles.fill, styles.column]} aria-hidden>
    {Array.from({ length: LINES }, (_, line) => (
      <Header
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        key={line}
        uppercase
        weight={HeaderWeight.BLACK}
        size={64}
        lineHeight={60}
        color={rebrandColors.purpleTint2}
      >
        Inbox
      </Header>
    ))}
  </View>
);

export const Thumbs = () => (
  <DirectionBackground image={ImageName.THUMBS_UP} direction={AnimationDirection.LEFT} loop />
);

export function Party() {
  const player = useRef<LottiePlayerHandle>(null);
  useEffect(() => {
    // Looks the player up when the time is over, not when the timer is set, and does nothing if
    // there is none.
    const timer = setTimeout(() => player.current?.play(), UNTIL_PARTY);
    // Stops a page that is left within three seconds from starting its animation afterwards.
    return () => clearTimeout(timer);
  }, []);
  return <LottiePlayer ref={player} source={confetti} speed={1.5} resizeMode="cover" style={styles.fill} />;
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  badge: { position: 'absolute' },
  column: { alignItems: 'flex-end', opacity: 0.6 },
});
