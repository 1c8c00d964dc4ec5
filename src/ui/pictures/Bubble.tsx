/*
 * Draws a round, optionally coloured view that centres its children; half the size as radius makes
 * the circle, and the caller's style comes last and can override any of it.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ size: number; color?: string; style?: StyleProp<ViewStyle> }>;

/** A coloured circle that holds an icon. */
export const Bubble = ({ size, color, style, children }: Props) => (
  <View
    style={[
      styles.bubble,
      { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
      style,
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  bubble: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
});
