/*
 * Draws a horizontal strip of labels that snaps one item to the middle and reports which one it
 * is. A single width, `step`, ties everything together: item `i` is in the middle when the scroll
 * offset is `i * step`, and the snapping, the padding, the fading and the reported index all
 * follow from that. A swipe and a press both end in `settle`, which remembers the current item and
 * drops repeats. The offset is a shared value, so the items fade and shrink without a React
 * render.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSettledPage } from '@/features/assistant/richChat/pictures/useSettledPage';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

/**
 * Matches the height of one label: a line of 20 with 15 of padding above and below makes 50.
 * Change them together.
 */
export const MONTH_SWIPER_HEIGHT = 50;
/** Of the window. */
const ITEM_SHARE = 0.45;

type Props = {
  items: readonly { label: string }[];
  /** Told on which item the strip has settled, when it is another one. */
  onSnap?: (index: number) => void;
  /** Told which item comes to the middle. */
  onBeforeSnap?: (index: number) => void;
  /**
   * Fades the strip out and stops it from taking touches, but it keeps its height, so what is
   * below does not jump.
   */
  disabled?: boolean;
};

/** Names side by side, to be swiped or pressed. It starts on the last one. */
export function MonthSwiper({ items, onSnap, onBeforeSnap, disabled = false }: Props) {
  const { width } = useWindowDimensions();
  // Rounded so that the offsets are whole numbers. A window 400 wide gives a step of 180 and a
  // side padding of 110, which lets the first and the last item reach the middle too.
  const step = Math.round(width * ITEM_SHARE);
  const last = items.length - 1;
  const scroller = useAnimatedRef<Animated.ScrollView>();
  // Starts at the last item's offset and not at 0, so that the first drawing already has the last
  // item at full size.
  const offset = useScrollOffset(scroller, useSharedValue(last * step));
  // A ref, because a new current item needs no render here, while the callbacks must read the
  // latest one.
  const current = useRef(last);

  // Runs before the screen is painted, so the strip is not seen jumping from its start. It runs
  // again when the window's width changes the step, and puts the same item back in the middle.
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ x: current.current * step, animated: false });
  }, [scroller, step]);

  const settle = (index: number) => {
    // After a press the end of the scroll may report the same index once more, and this drops it.
    // An index outside the list is dropped as well.
    if (index === current.current || !items[index]) return;
    current.current = index;
    onSnap?.(index);
  };
  const settled = useSettledPage(step, settle);

  const tellNext = (index: number) => onBeforeSnap?.(index);
  // Fires as soon as another item is nearest, before the strip rests. With a step of 180, going
  // from 4140 to 4040 changes the rounded index from 23 to 22. The first run has no former value
  // and tells nothing. The callback belongs to the React Native thread, so it has to be scheduled
  // there from the worklet.
  useAnimatedReaction(
    () => Math.round(offset.value / step),
    (index, former) => {
      if (former !== null && index !== former) scheduleOnRN(tellNext, index);
    },
  );

  // Waits for the next frame, so that the press handler returns before the scroll and the parent's
  // update begin.
  const choose = (index: number) =>
    requestAnimationFrame(() => {
      scroller.current?.scrollTo({ x: index * step, animated: true });
      // Not every phone tells of the end of a scroll that no finger has begun.
      settle(index);
    });

  return (
    <Animated.View style={[styles.strip, disabled && styles.disabled]}>
      <Animated.ScrollView
        {...settled}
        ref={scroller}
        testID="month_swiper"
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={step}
        style={styles.snapping}
        contentContainerStyle={{ paddingHorizontal: (width - step) / 2 }}
      >
        {items.map(({ label }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two years have the same names
          <Place key={index} place={index * step} step={step} offset={offset}>
            <MonthSwiperItem label={label} onPress={() => choose(index)} />
          </Place>
        ))}
      </Animated.ScrollView>
    </Animated.View>
  );
}

/**
 * `place` is the scroll offset at which this item is exactly in the middle.
 */
type PlaceProps = { place: number; step: number; offset: SharedValue<number>; children: React.ReactNode };

/** Steps back when another one is in the middle. */
function Place({ place, step, offset, children }: PlaceProps) {
  const look = useAnimatedStyle(() => {
    // Measured in steps and capped at 1, so items further away look no fainter than a direct
    // neighbour. Halfway between two items it is 0.5, which gives an opacity of 0.75 and a scale
    // of 0.9.
    const distance = Math.min(Math.abs(place - offset.value) / step, 1);
    return {
      opacity: interpolate(distance, [0, 1], [1, 0.5]),
      transform: [{ scale: interpolate(distance, [0, 1], [1, 0.8]) }],
    };
  });
  return <Animated.View style={[styles.item, { width: step }, look]}>{children}</Animated.View>;
}

export const MonthSwiperItem = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress}>
    <Text
      centered
      size={20}
      lineHeight={20}
      weight={TextWeight.BOLD}
      color={colors.blue}
      style={styles.label}
    >
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  strip: {
    height: MONTH_SWIPER_HEIGHT,
    backgroundColor: colors.background,
    opacity: 1,
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.normal,
  } as object,
  disabled: { opacity: 0, pointerEvents: 'none' },
  // The snapping that `snapToInterval` gives phones, for browsers
  snapping: { scrollSnapType: 'x mandatory' } as object,
  item: { scrollSnapAlign: 'center' } as object,
  label: { paddingVertical: 15 },
});
