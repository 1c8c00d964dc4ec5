import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { colors } from '@/ui/tokens/colors';
import { drawerCopy } from './copy';

export const GRIP_HEIGHT = 33;

type Props = {
  pull: PanGesture;
  /** For keyboards and screen readers, which can't pull. */
  onActivate?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The strip by which a drawer is pulled down. */
export function DrawerGrip({ pull, onActivate, style }: Props) {
  // A browser reports a screen reader's click as one without presses of a mouse button.
  const browser = {
    onClick: ({ detail }: { detail?: number }) => !detail && onActivate?.(),
    onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onActivate?.(),
  } as object;

  return (
    <GestureDetector gesture={pull}>
      <View
        collapsable={false}
        accessible={Boolean(onActivate)}
        accessibilityRole="button"
        accessibilityLabel={drawerCopy.CLOSE}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={onActivate}
        {...browser}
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
