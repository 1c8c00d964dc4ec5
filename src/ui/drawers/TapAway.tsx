import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Takes the taps beside what lies over a page. It never has the focus: keyboards have Escape, readers a button. */
export const TapAway = ({ onPress, style = StyleSheet.absoluteFill, children }: Props) => (
  <View style={style} onStartShouldSetResponder={() => true} onResponderRelease={onPress}>
    {children}
  </View>
);
