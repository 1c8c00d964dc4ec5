import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { colors } from '@/ui/tokens/colors';
import { drawerCopy } from './copy';

export const GRIP_HEIGHT = 33;

type Props = {
  pull: PanGesture;
  /** What a screen reader's double tap does, which can't pull. */
  onActivate?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The strip by which a drawer is pulled down. */
export function DrawerGrip({ pull, onActivate, style }: Props) {
  return (
    <GestureDetector gesture={pull}>
      <View
        collapsable={false}
        accessible={Boolean(onActivate)}
        accessibilityRole="button"
        accessibilityLabel={drawerCopy.CLOSE}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={onActivate}
      >
        <View style={[styles.bar, style]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: 80,
    height: 5,
    marginVertical: 14,
    borderRadius: 2.5,
    backgroundColor: colors.borderDark,
  },
});
