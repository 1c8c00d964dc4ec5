/*
 * Draws a horizontal slider whose handle moves by dragging, by arrow keys or by the steps of a
 * screen reader. The handle's place is kept as a length in a shared value, so that a drag moves it
 * without rendering again. Outside, places are fractions from 0 to 1, and the measured width
 * converts between the two; until it is known, no handle is drawn. Gesture callbacks run on the UI
 * thread and reach the caller through `scheduleOnRN`.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';

type TrackLook = { height?: number; top?: number; borderRadius?: number; backgroundColor?: string };

type Props = {
  /** Where the handle stands, from 0 to 1. Followed while the handle is not held. */
  value?: number;
  /** At every step of a drag and at its end, with the place from 0 to 1. */
  onChange?: (value: number) => void;
  isDisabled?: boolean;
  /**
   * Comes with the first touch, before it counts as a drag. A mere tap thus brings `onPressIn` and
   * `onPressOut` without `onChange`.
   */
  onPressIn?: () => void;
  onPressOut?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  trackBackgroundStyles?: TrackLook;
  trackFillStyles?: TrackLook;
  /** Drawn inside the filled part, which clips it. */
  TrackComponent?: ReactNode;
  HandleComponent?: ReactNode;
  'aria-label'?: string;
};

export function Slider({
  value,
  onChange,
  isDisabled = false,
  onPressIn,
  onPressOut,
  containerStyle,
  trackBackgroundStyles,
  trackFillStyles,
  TrackComponent,
  HandleComponent,
  ...labels
}: Props) {
  const [width, setWidth] = useState(0);
  // A ref, because holding the handle changes nothing that is drawn.
  const isHeld = useRef(false);
  const position = useSharedValue(0);
  // Where the handle stood when the drag began.
  const origin = useSharedValue(0);

  // Runs for a new width too, so the handle keeps its share of the track: 0.5 stands at 150 of 300
  // and moves to 100 when the width shrinks to 200. While the handle is held the finger leads, and
  // a value coming back late can't pull it away.
  useEffect(() => {
    if (!isHeld.current && value !== undefined) position.value = clamp(value * width, width);
  }, [value, width, position]);

  const hold = (held: boolean) => {
    isHeld.current = held;
    (held ? onPressIn : onPressOut)?.();
  };
  // A place of 75 on a width of 300 is reported as 0.25. Without the check, a width of 0 would
  // give NaN.
  const report = (place: number) => onChange?.(width ? place / width : 0);
  // Starts from where the handle stands, not from `value`. On a width of 300 a step of 0.05 is 15
  // long; from 290 the handle stops at 300.
  const step = (fraction: number) => {
    if (isDisabled) return;
    position.value = clamp(position.value + fraction * width, width);
    report(position.value);
  };

  // A touch becomes a drag after 2 points sideways, which leaves upright scrolling to the page.
  // The slop of 10 matches the `reach` view.
  const drag = Gesture.Pan()
    .withTestId('slider')
    .activeOffsetX([-2, 2])
    .hitSlop(10)
    .onBegin(() => {
      scheduleOnRN(hold, true);
    })
    .onStart(() => {
      origin.value = position.value;
    })
    .onUpdate(({ translationX }) => {
      if (isDisabled) return;
      // `translationX` counts from the start of the drag, so it is added to `origin` and not to
      // the last place. A finger that overshot the end must come back to it before the handle
      // follows: on 300, from 280, a way of 70 and one of 40 both give 300, one of 10 gives 290.
      position.value = clamp(origin.value + translationX, width);
      scheduleOnRN(report, position.value);
    })
    .onEnd(() => {
      if (!isDisabled) scheduleOnRN(report, position.value);
    })
    .onFinalize(() => {
      // Also runs when a touch never became a drag or was cancelled. Otherwise the handle would
      // count as held for good and `value` would no longer be followed.
      scheduleOnRN(hold, false);
    });

  const fill = useAnimatedStyle(() => ({ width: position.value }));
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }));

  // `aria-valuenow` is taken from `value` and not from the handle, in percent: 0.25 is announced
  // as 25. The caller has to hand back what `onChange` reports for it to keep up.
  return (
    <View
      style={[sliderStyles.container, containerStyle]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={[sliderStyles.trackBackground, trackLook(trackBackgroundStyles)]} />
      <Animated.View style={[sliderStyles.trackFill, trackLook(trackFillStyles), fill]}>
        {TrackComponent}
      </Animated.View>
      {width > 0 && (
        <GestureDetector gesture={drag}>
          <Animated.View
            {...labels}
            role="slider"
            accessible
            aria-disabled={isDisabled}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={Math.round((value ?? 0) * 100)}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) =>
              step(nativeEvent.actionName === 'increment' ? STEP : -STEP)
            }
            {...arrowKeys(step)}
            style={[styles.handlePlace, place]}
          >
            {/* A finger needs more room than the handle has; browsers know it only as a view. */}
            <View style={styles.reach} />
            {HandleComponent ?? <View style={sliderStyles.handle} />}
          </Animated.View>
        </GestureDetector>
      )}
    </View>
  );
}

/** What one press of an arrow key, or one step of a screen reader, moves. */
const STEP = 0.05;

/** For the browser; phones don't know these. */
const arrowKeys = (step: (fraction: number) => void) => ({
  tabIndex: 0 as const,
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    // Other keys find no entry and stay with the browser, so that Tab still leaves the slider.
    const direction = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }[event.key];
    if (!direction) return;
    // Arrow keys would scroll the page as well.
    event.preventDefault();
    step(direction * STEP);
  },
});

/**
 * Called from gesture callbacks on the UI thread as well as from React code, hence the directive.
 * A width of 0 gives 0.
 */
function clamp(place: number, width: number) {
  'worklet';
  return Math.min(Math.max(place, 0), width);
}

/**
 * A 0 counts as missing for each field. A track without a `top` is centred: with a height of 8 it
 * starts at (24 - 8) / 2 = 8.
 */
function trackLook({ height, top, borderRadius, backgroundColor }: TrackLook = {}) {
  const actualHeight = height || HEIGHT;
  return {
    height: actualHeight,
    top: top || (HEIGHT - actualHeight) / 2,
    borderRadius: borderRadius || 20,
    backgroundColor: backgroundColor || rebrandColors.litLavendar,
  };
}

/**
 * Height of the container and of a track that names none. It must stand above `sliderStyles`,
 * which reads it while the module loads.
 */
const HEIGHT = 24;

/**
 * The fill's two right corners are set one by one, so they stay square against the radius from
 * `trackLook`, and the fill ends straight at the handle.
 */
export const sliderStyles = StyleSheet.create({
  container: { height: HEIGHT, width: '100%', justifyContent: 'center' },
  trackBackground: { position: 'absolute', width: '100%' },
  trackFill: {
    position: 'absolute',
    overflow: 'hidden',
    borderTopRightRadius: 0,
    borderBottomRightRadius: 0,
  },
  handle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.white,
    ...castShadow({ color: rebrandColors.black, x: 0, y: 2, blur: 4, opacity: 0.4 }, { elevation: 3 }),
  },
});

/**
 * Reaching out by 10 on each side makes the handle of 24 a target of 44.
 */
const styles = StyleSheet.create({
  handlePlace: { position: 'absolute', left: 0 },
  reach: { position: 'absolute', inset: -10 },
});
