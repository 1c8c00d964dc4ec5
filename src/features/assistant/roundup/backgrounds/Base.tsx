/*
 * Gives the backgrounds a common layer over the window that lets touches through, and puts the
 * playing section's layer above the others.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';

type Props = {
  /** Its section plays: it lies in front. */
  animateIn: boolean;
  backgroundColor?: string;
  motion?: Motion;
  /**
   * Applied last, so it can override the window's size and position, as the blinds do to reach
   * beyond the edges.
   */
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
};

/** A layer as large as the window. */
export function Base({ animateIn, backgroundColor = 'transparent', motion, style, children }: Props) {
  const { width, height } = useWindowDimensions();
  return (
    <Clip
      motion={motion}
      style={[styles.layer, { width, height, backgroundColor, zIndex: animateIn ? 1 : 0 }, style]}
    >
      {children}
    </Clip>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
