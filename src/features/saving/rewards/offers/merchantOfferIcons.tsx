/*
 * Draws a row of round pictures that partly cover one another. The wrapper gets its width from the
 * number of circles, while each circle is placed absolutely by its own index, so the count and the
 * indexes that the caller passes must agree. A white plus on a blue ground can fill a circle in
 * place of a picture.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { Touchable, type TouchableProps } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';

export const LOGO_SIZE = 54;
/** How much each circle covers of the one before. */
export const LOGO_OVERLAP = 17;
/**
 * The distance between the left edges of two neighbours: 54 - 17 = 37. Three circles start at 0,
 * 37 and 74, and the row is 3 * 37 + 17 = 128 wide, which is where the last one ends (74 + 54).
 */
const STEP = LOGO_SIZE - LOGO_OVERLAP;

/** A row of overlapping circles. */
export const IconsWrapper = ({ itemCount, children }: { itemCount: number; children: ReactNode }) => (
  <View style={[styles.row, { width: itemCount * STEP + LOGO_OVERLAP }]}>{children}</View>
);

type Props = {
  /** Its place in the row, from 0. */
  i: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * `style` stands last in the list, so a caller can override the position as well as the look.
 */
export const TouchableIconWrapper = ({
  i,
  style,
  children,
  ...button
}: Props & Pick<TouchableProps, 'onPress' | 'disabled' | 'accessibilityLabel'>) => (
  <Touchable {...button} accessibilityRole="button" style={[styles.circle, { left: i * STEP }, style]}>
    <View style={styles.content}>{children}</View>
  </Touchable>
);

/** Adds another one. */
export const EmptyImage = () => (
  <View style={styles.empty}>
    <Animated.View entering={BounceIn}>
      <SVGComponent name={SVGName.PLUS_THICK} width={16} height={16} fillColor={rebrandColors.white} />
    </Animated.View>
  </View>
);

/**
 * The circles are out of the layout flow, so the row must bring its own height and width. Clipping
 * is left to `content`: on iOS, `overflow: 'hidden'` on the circle itself would cut off its
 * shadow.
 */
const styles = StyleSheet.create({
  row: { height: LOGO_SIZE, alignSelf: 'center', marginVertical: Spacing.M },
  circle: {
    position: 'absolute',
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    borderRadius: LOGO_SIZE / 2,
    backgroundColor: rebrandColors.white,
    ...sharedStyles.shadow.cardShadow,
  },
  content: { flex: 1, borderRadius: LOGO_SIZE / 2, overflow: 'hidden' },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.blue,
  },
});
