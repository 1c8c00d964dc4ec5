/*
 * Draws the bell at the top of the track as a stack of copies, one per colour, with only the
 * current level's copy visible. Changing level swaps two opacities, so the colours cross-fade.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { easeOut } from '@/ui/animation/curves';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { AnimationDurations } from '@/ui/tokens/durations';
import { BELL_HEIGHT, BELL_TOP, bellColors } from '../finStrengthConstants';
import { getLevel } from '../levels';
import { useReading } from '../useReading';

/** The higher the level, the deeper its colour. */
export function FinStrengthBell({ value }: { value: SharedValue<number> }) {
  // Indexes bellColors directly, so both must run from the strongest level to the weakest.
  const level = useReading(value, getLevel);
  return (
    <View style={styles.bell}>
      {bellColors.map((color, index) => (
        <Animated.View key={color} style={[styles.layer, index !== level && styles.hidden]}>
          <SVGComponent
            name={SVGName.FIN_STRENGTH_BELL}
            width={BELL_HEIGHT}
            height={BELL_HEIGHT}
            fillColor={color}
          />
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * The layer states its opacity of 1 so that the transition has a value to return to. The hidden
 * style must come after it to win.
 */
const styles = StyleSheet.create({
  bell: {
    position: 'absolute',
    top: BELL_TOP,
    alignSelf: 'center',
    width: BELL_HEIGHT,
    height: BELL_HEIGHT,
  },
  layer: {
    ...StyleSheet.absoluteFill,
    opacity: 1,
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.short,
    transitionTimingFunction: easeOut(),
  } as object,
  hidden: { opacity: 0 },
});
