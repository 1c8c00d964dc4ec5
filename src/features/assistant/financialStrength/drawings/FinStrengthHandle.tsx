/*
 * Draws the handle and takes in the ways to move it: dragging, screen reader actions and arrow
 * keys. Dragging goes straight to the slider's gesture, while the other two pass through one
 * function that turns a direction into a step. The slider's offset comes back as the handle's
 * position, and its resting place is what screen readers are told.
 */
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Moving } from '@/ui/animation/Moving';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { ADJUSTED_HEIGHT, HANDLE_HEIGHT } from '../finStrengthConstants';
import { finStrengthCopy } from '../finStrengthCopy';
import { getLevel, getScore, isAtBottom } from '../levels';
import { useReading } from '../useReading';
import type { useStrengthSlider } from '../useStrengthSlider';

/** What one press of an arrow key, or one step of a screen reader, moves, as a share of the track. */
const STEP = 0.05;

/**
 * The directive lets Reanimated run this on the UI thread. Values below 0 count as the top too.
 */
function isAtTop(value: number) {
  'worklet';
  return value <= 0;
}

type Props = {
  slider: ReturnType<typeof useStrengthSlider>;
  /** It has done its work, and goes. */
  disabled: boolean;
};

export function FinStrengthHandle({ slider, disabled }: Props) {
  // offset is in points along the track, whereas value and restingAt are shares of it.
  const { value, offset, drag, step, restingAt, canMove } = slider;
  const isHighest = useReading(value, isAtTop);
  const isLowest = useReading(value, isAtBottom);
  // Clamped, so that an offset of -15 still draws the handle at 0 and it stays on the track.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(Math.max(offset.value, 0), ADJUSTED_HEIGHT) }],
  }));
  // A direction of 1 asks for a step of 0.05 and -1 for -0.05; nothing happens while the slider
  // can't move.
  const move = (direction: number) => canMove && step(direction * STEP);

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        accessible={!disabled}
        aria-hidden={disabled}
        role="slider"
        aria-label={finStrengthCopy.INSTRUCTION}
        aria-disabled={!canMove}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={getScore(restingAt)}
        aria-valuetext={`${getScore(restingAt)}%, ${finStrengthCopy.BUBBLE_STRINGS[getLevel(restingAt)]}`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...arrowKeys(move, disabled)}
        style={[styles.handle, place]}
      >
        <Moving
          motion={disabled ? 'fadeOut' : 'fadeIn'}
          duration={AnimationDurations.short}
          style={styles.disc}
        >
          {!disabled && (
            <>
              <Chevron rotate="-90deg" isDimmed={isHighest} />
              <Chevron rotate="90deg" isDimmed={isLowest} />
            </>
          )}
        </Moving>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * One drawing serves both arrows by rotation. It dims at the end of the track where there is no
 * further to go.
 */
const Chevron = ({ rotate, isDimmed }: { rotate: string; isDimmed: boolean }) => (
  <Animated.View style={[styles.chevron, isDimmed && styles.dimmed]}>
    <SVGComponent
      name={SVGName.CHEVRON}
      width={13}
      height={11}
      rotate={rotate}
      strokeColor={rebrandColors.white}
      strokeWidth={2}
    />
  </Animated.View>
);

/** For the browser; phones don't know these. */
const arrowKeys = (move: (direction: number) => void, disabled: boolean) => ({
  tabIndex: disabled ? (-1 as const) : (0 as const),
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    const direction = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }[event.key];
    // Other keys, such as Tab, find no direction and keep their normal effect in the browser.
    if (!direction) return;
    // Otherwise the arrow keys would scroll the page as well.
    event.preventDefault();
    move(direction);
  },
});

/**
 * Lifted by its own height, the handle has its centre at half the bell's height when the offset is
 * 0. At the full ADJUSTED_HEIGHT its lower edge meets the bottom of the slider.
 */
const styles = StyleSheet.create({
  handle: {
    position: 'absolute',
    top: -HANDLE_HEIGHT,
    alignSelf: 'center',
    width: HANDLE_HEIGHT,
    height: HANDLE_HEIGHT,
    borderRadius: HANDLE_HEIGHT / 2,
  },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: HANDLE_HEIGHT / 2,
    borderWidth: 2,
    borderColor: rebrandColors.white,
    backgroundColor: rebrandColors.blue,
  },
  chevron: {
    opacity: 1,
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.short,
  } as object,
  dimmed: { opacity: 0.2 },
});
