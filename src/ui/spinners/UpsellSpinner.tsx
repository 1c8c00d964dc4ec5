/*
 * Turns a star badge behind children that stay still. Only the badge sits in the animated view;
 * the children lie in a layer of their own after it, and so above it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';

/**
 * Linear, so that one turn of five seconds runs into the next without slowing at the seam.
 */
const turning: CSSStyle<ViewStyle> = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 5000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

type Props = {
  color?: string;
  /**
   * Of the badge and its frame. The style comes later and can change the frame, but not the badge.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** Stands still at the centre. */
  children?: ReactNode;
};

/** A slowly turning badge, for a discount or a gain. */
export function UpsellSpinner({ color = rebrandColors.blueTint3, size = 73, style, children }: Props) {
  // With reduced motion the badge gets no animation and stands upright.
  return (
    <View style={[styles.frame, { width: size, height: size }, style]}>
      <Animated.View style={!useReducedMotion() && turning}>
        <SVGComponent
          name={SVGName.STAR_BADGE}
          width={size}
          height={size}
          fillColor={color}
          strokeColor={color}
        />
      </Animated.View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  content: { position: 'absolute', alignItems: 'center' },
});
