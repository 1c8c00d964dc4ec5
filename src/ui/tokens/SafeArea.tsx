import { type PropsWithChildren, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformUtils } from '@/state/deviceInformation';
import { Spacing } from './spacing';

/** How far content has to stay away from the upper and lower edge of the screen, in points. */
export function useSafeArea(): { top: number; bottom: number } {
  const { top, bottom } = useSafeAreaInsets();
  return useMemo(
    () => ({
      top: platformUtils.isAndroid() ? top + Spacing.S : top,
      bottom: Math.max(bottom, Spacing.S),
    }),
    [top, bottom],
  );
}

type Edge = 'top' | 'bottom';
type Props = PropsWithChildren<{ edges?: readonly Edge[]; testID?: string; style?: StyleProp<ViewStyle> }>;

/** Keeps its children clear of the system's areas: at the given edges, or at both. */
export function SafeArea({ edges = [], testID, style, children }: Props) {
  const insets = useSafeArea();
  const inset = (edge: Edge) => (edges.length === 0 || edges.includes(edge) ? insets[edge] : 0);

  return (
    <View testID={testID} style={[{ paddingTop: inset('top'), paddingBottom: inset('bottom') }, style]}>
      {children}
    </View>
  );
}
