/*
 * Draws a ring of coloured arcs around a picture and animates both by page focus. The ranges give
 * the number of arcs and, with the score, the index of the active one: arcs above it are faint,
 * and a translucent veil is laid over those up to it. One flag steers the veil, the turning
 * polygon, the spinning pluses and the sliding picture, so they come and go together. The gauge is
 * hidden from assistive technology, so the component around it has to put the score into words.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { Easing } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Moving } from '@/ui/animation/Moving';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { DrawnPath } from '@/ui/progress/DrawnPath';
import { AnimationDurations } from '@/ui/tokens/durations';
import { getActiveSegment, type Range, SIZE, segmentAt, segmentPath, veilPath } from './speedoGeometry';

/**
 * At 0.76 alpha the arcs still show faintly through it. The veil's stroke is 11 wide against the
 * arcs' 10, so no coloured rim is left beside it.
 */
const VEIL = 'rgba(245, 246, 250, 0.76)';
/**
 * Shared by the box in the middle, the polygon and the picture, so the layers lie exactly on each
 * other. The pluses are placed in the same box, and a left of -7 puts one partly outside it.
 */
const PICTURE = { width: 120, height: 135 };
const DEFAULT_SEGMENTS = 5;

type Props = {
  score?: number;
  ranges?: readonly Range[];
  /** Draws itself once, when it is first shown; else each time the page is opened. */
  animateOnMount?: boolean;
  /** In place of the range's picture. */
  IconElement?: ComponentType<{ isAnimatingIn: boolean }>;
};

/** A score on a ring of coloured arcs, one for each range. */
export function Speedo({ score, ranges, animateOnMount = false, IconElement }: Props) {
  const isFocused = useIsFocused();
  // With animateOnMount this stays true when the page loses focus, so no exit is played. Otherwise
  // it follows focus and flips on each visit.
  const isAnimatingIn = animateOnMount || isFocused;
  // Only missing ranges give five arcs. An empty list keeps its length of 0, so no arc is drawn
  // and the veil is skipped.
  const count = ranges?.length ?? DEFAULT_SEGMENTS;
  // With five ranges and a score in the third, this is 2: arcs 0 to 2 are opaque and arcs 3 and 4
  // get 0.25. A score outside all ranges gives 0.
  const active = getActiveSegment(score, ranges);

  // The veil's key changes with the flag, which mounts it afresh and restarts its drawing. Under
  // animateOnMount the key is constant, so it is drawn a single time.
  return (
    <View style={styles.gauge} aria-hidden>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} style={styles.ring}>
        {Array.from({ length: count }, (_, index) => segmentPath(index, count)).map((path, index) => (
          <Path
            key={path}
            d={path}
            fill="none"
            stroke={segmentAt(index).color}
            strokeWidth={10}
            strokeLinecap="round"
            opacity={index > active ? 0.25 : 1}
          />
        ))}
        {count > 0 && (
          <DrawnPath
            key={animateOnMount ? 'once' : String(isAnimatingIn)}
            path={veilPath(active, count)}
            stroke={VEIL}
            strokeWidth={11}
            strokeLinecap="butt"
            delay={250}
            duration={AnimationDurations.second}
            easing={Easing.bounce}
            isReverse={isAnimatingIn}
          />
        )}
      </Svg>
      <View style={styles.picture}>
        {IconElement ? (
          <IconElement isAnimatingIn={isFocused} />
        ) : (
          <SpeedoIcon icon={segmentAt(active).picture()} isAnimatingIn={isAnimatingIn} />
        )}
      </View>
    </View>
  );
}

type IconProps = { icon: ImageSourcePropType; isAnimatingIn: boolean };

/**
 * Later layers cover earlier ones: the polygon lies at the back, the pluses above it and the
 * picture on top. The pluses start 250 ms apart.
 */
const SpeedoIcon = ({ icon, isAnimatingIn }: IconProps) => (
  <>
    <Animated.View style={[styles.filling, isAnimatingIn ? turnIn : turnOut]}>
      <Image source={screenPictures.scorePolygon} resizeMode="contain" {...PICTURE} />
    </Animated.View>
    <PlusIcon left={-7} top={40} delay={0} isAnimatingIn={isAnimatingIn} />
    <PlusIcon left={20} top={110} delay={250} isAnimatingIn={isAnimatingIn} />
    <PlusIcon left={110} top={50} delay={500} isAnimatingIn={isAnimatingIn} />
    <SpeedoIconGraphic icon={icon} isAnimatingIn={isAnimatingIn} />
  </>
);

/** Slides down into its place, or up and away. */
export const SpeedoIconGraphic = ({ icon, isAnimatingIn }: IconProps) => (
  <Moving motion={isAnimatingIn ? 'fadeInDown' : 'fadeOutUp'} style={styles.filling}>
    <Image source={icon} resizeMode="contain" {...PICTURE} />
  </Moving>
);

type PlusProps = { left: number; top: number; delay: number; isAnimatingIn: boolean };

const PlusIcon = ({ left, top, delay, isAnimatingIn }: PlusProps) => (
  <Animated.View
    style={[styles.plus, { left, top, animationDelay: delay }, isAnimatingIn ? spinIn : spinOut]}
  >
    <Image source={screenPictures.scoreSmallPlus} width={15} height={15} />
  </Animated.View>
);

/**
 * Filling both ways holds the first frame during the delay and the last one after the end. Without
 * it, a plus with a 500 ms delay would stand there in full before it spins in.
 */
const played = { animationDuration: AnimationDurations.second, animationFillMode: 'both' } as const;
const turned = { opacity: 0, transform: [{ rotate: '180deg' }] };
const upright = { opacity: 1, transform: [{ rotate: '0deg' }] };
/**
 * Both frames list scale and rotation in the same order, so each can be interpolated with its
 * counterpart. The plus makes two full turns.
 */
const spun = { opacity: 0, transform: [{ scale: 0 }, { rotate: '720deg' }] };
const still = { opacity: 1, transform: [{ scale: 1 }, { rotate: '0deg' }] };
const turnIn = { ...played, animationName: { from: turned, to: upright } };
/**
 * An exit is its entrance with the frames swapped, so a change to one frame alters both
 * directions.
 */
const turnOut = { ...played, animationName: { from: upright, to: turned } };
const spinIn = { ...played, animationName: { from: spun, to: still } };
const spinOut = { ...played, animationName: { from: still, to: spun } };

const styles = StyleSheet.create({
  gauge: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
  picture: PICTURE,
  filling: { position: 'absolute', inset: 0 },
  plus: { position: 'absolute', width: 15, height: 15 },
});
