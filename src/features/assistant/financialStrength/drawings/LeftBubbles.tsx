/*
 * Places the user's bubbles to the left of the track: the guess at a fixed height, and the
 * instruction near the bottom. Hiding changes only style and accessibility, leaving the bubble
 * mounted so that it can slide and fade. A guess of 0.25 on a track of 400 points puts the top at
 * 100 - 50 = 50.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { easeOut } from '@/ui/animation/curves';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { ADJUSTED_HEIGHT, HANDLE_HEIGHT } from '../finStrengthConstants';
import { finStrengthCopy } from '../finStrengthCopy';
import { isAtBottom } from '../levels';
import { useReading } from '../useReading';
import { LeftBubble } from './SideBubbles';

/** Where the user's guess lies, once there is one. */
export const FinStrengthGuess = ({ guess = 0, isHidden }: { guess?: number; isHidden: boolean }) => (
  <View style={[styles.half, { top: guess * ADJUSTED_HEIGHT - 50 }]}>
    <Animated.View aria-hidden={isHidden} style={[styles.bubble, isHidden && styles.hidden]}>
      <LeftBubble text={finStrengthCopy.GUESS} style={styles.guess} />
    </Animated.View>
  </View>
);

/** Beside the handle while it rests at the bottom. */
export function FinStrengthInstructions({ value }: { value: SharedValue<number> }) {
  // Turns with the slider value, so the instruction comes back if the handle returns to the
  // bottom.
  const isHidden = !useReading(value, isAtBottom);
  return (
    <View style={[styles.half, styles.atBottom]}>
      <Animated.View aria-hidden={isHidden} style={[styles.bubble, isHidden && styles.hidden]}>
        <LeftBubble text={finStrengthCopy.INSTRUCTION} />
      </Animated.View>
    </View>
  );
}

/**
 * Each half ends at the centre line, and the padding of half a handle keeps the bubbles clear of
 * the disc. The visible style spells out its opacity and position to give the transition an end
 * point.
 */
const styles = StyleSheet.create({
  half: {
    position: 'absolute',
    left: 0,
    right: '50%',
    alignItems: 'flex-end',
    paddingRight: HANDLE_HEIGHT / 2,
    pointerEvents: 'none',
  },
  atBottom: { bottom: 10 },
  bubble: {
    opacity: 1,
    transform: [{ translateX: 0 }],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: AnimationDurations.short,
    transitionTimingFunction: easeOut(),
  } as object,
  hidden: { opacity: 0, transform: [{ translateX: -150 }] },
  guess: { backgroundColor: rebrandColors.blueTint2 },
});
