/*
 * Shows a number as a row of windows, each one digit high, over a column of the digits 0 to 9. A
 * change of number slides each column to its new digit. The number must be whole and not negative,
 * since each character is turned into a digit.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { AnimationDurations } from '@/ui/tokens/durations';

/**
 * For NumberTicker the whole number, for DigitTicker a single digit.
 */
type Look = { number: number; size: number; style?: StyleProp<TextStyle> };

/**
 * Must stay in this order, because a digit's value is also its place in the column.
 */
const digits = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
const rolling = { duration: AnimationDurations.second, easing: Easing.out(Easing.cubic) };

/** A whole number whose digits roll to their places. */
export const NumberTicker = ({ number, ...look }: Look) => (
  <View style={styles.row}>
    {[...String(number)].map((digit, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
      <DigitTicker key={place} number={Number(digit)} {...look} />
    ))}
  </View>
);

function DigitTicker({ number, size, style }: Look) {
  const rise = useSharedValue(0);
  useEffect(() => {
    // Each line is exactly size points high, so digit 5 at size 52 needs a shift of -260. A new
    // column starts at 0 and rolls from there.
    rise.value = withTiming(-number * size, rolling);
  }, [number, size, rise]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: rise.value }] }));

  return (
    <View testID="digit" style={[styles.digit, { height: size }]}>
      <Animated.View style={place}>
        {digits.map(digit => (
          <Header key={digit} weight={HeaderWeight.BOLD} size={size} lineHeight={size} style={style}>
            {digit}
          </Header>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  digit: { overflow: 'hidden' },
});
