import { StyleSheet, View } from 'react-native';

/** A bar across the text in whose box it lies: what the text says holds no more. */
export const StrikeThrough = ({ color }: { color: string }) => (
  <View pointerEvents="none" style={[styles.bar, { backgroundColor: color }]} />
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: '50%',
    left: -3,
    right: -3,
    height: 2,
    borderRadius: 1,
    transform: [{ rotate: '-8deg' }],
  },
});
