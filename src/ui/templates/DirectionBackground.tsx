/*
 * Draws seven copies of one picture in a clipped layer that takes no touches, and drives them all
 * with one shared value. Opening the view sends that value from -1 through 0 to 1, and each copy
 * turns it into its own offset and opacity along the axis that the direction gives. With `loop`
 * the run repeats until the cleanup cancels it.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { AnimationDirection } from '@/config/enumerations';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnOpen } from '@/utils/hooks';
import { getDirectionDetails, reverseArray } from './directions';

type Props = { image: ImageName; direction?: AnimationDirection; loop?: boolean };

/** Copies of a picture that fly in from one side, pause, and leave by the other. */
export function DirectionBackground({ image, direction = AnimationDirection.RIGHT, loop = false }: Props) {
  /** −1 on the way in, 0 at rest, 1 on the way out. */
  const progress = useSharedValue(-1);

  // The flight starts once, with the view.
  useOnOpen(() => {
    // Both flights last `delayed`; the rest between them lasts `short`.
    const { delayed, short, buttonToggle, immediate } = AnimationDurations;
    const flight = [
      withTiming(0, { duration: delayed }),
      withDelay(short, withTiming(1, { duration: delayed })),
    ];
    // The looped run adds a step from 1 to 1, which only holds the copies out of sight for
    // `buttonToggle`. The count -1 repeats without end, and as reversing is left off, each round
    // starts again at -1. That jump can't be seen, because the opacity is 0 at both ends.
    progress.value = loop
      ? withRepeat(
          withSequence(...flight, withDelay(buttonToggle, withTiming(1, { duration: immediate }))),
          -1,
        )
      : withSequence(...flight);
    // An endless repeat never finishes by itself, so it has to be cancelled.
    return () => cancelAnimation(progress);
  });

  return (
    <View style={styles.layer} aria-hidden>
      {copies.map(({ size, ...place }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <Copy key={index} {...{ image, direction, progress, size, place }} />
      ))}
    </View>
  );
}

type CopyProps = {
  image: ImageName;
  direction: AnimationDirection;
  progress: SharedValue<number>;
  size: number;
  place: ViewStyle;
};

function Copy({ image, direction, progress, size, place }: CopyProps) {
  // A copy of size 150 gets the stops 1500, 0 and -1500 before any reversal, one of size 35 gets
  // 350, 0 and -350.
  const { translate, isArrayPositionReversed } = getDirectionDetails(direction);
  // Large copies travel further, and so faster: they seem nearer.
  const way = reverseArray([10 * size, 0, -10 * size], isArrayPositionReversed);

  // Halfway in, at progress -0.5, a copy of size 150 with unreversed stops is 750 off its place
  // and half opaque.
  const style = useAnimatedStyle(() => {
    const offset = interpolate(progress.value, [-1, 0, 1], way);
    return {
      opacity: interpolate(progress.value, [-1, 0, 1], [0, 1, 0]),
      transform: translate === 'translateX' ? [{ translateX: offset }] : [{ translateY: offset }],
    };
  });

  return (
    <Animated.View style={[styles.copy, place, { width: size, height: size }, style]}>
      <Image name={image} width="100%" height="100%" resizeMode="contain" />
    </Animated.View>
  );
}

/**
 * The larger a copy, the higher its `zIndex`, from 10 for 250 down to 7 for 75 and 35, so that the
 * seemingly nearer ones cover the others. Whatever stands beside `size` goes into the style as it
 * is.
 */
const copies = [
  { size: 150, bottom: 125, left: 0, zIndex: 9 },
  { size: 250, top: 300, left: 50, zIndex: 10 },
  { size: 100, top: 100, right: 50, zIndex: 8 },
  { size: 75, top: 200, right: 50, zIndex: 7 },
  { size: 75, top: 500, left: 50, zIndex: 7 },
  { size: 35, bottom: 50, right: 50, zIndex: 7 },
  { size: 35, top: 400, left: 100, zIndex: 7 },
];

/**
 * The clipping matters, as the largest copy starts and ends 2500 away from its place.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  copy: { position: 'absolute' },
});
