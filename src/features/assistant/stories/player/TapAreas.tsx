import { Pressable, StyleSheet, View } from 'react-native';

/** The left quarter of the screen leads back, the rest leads on. */
export const TapAreas = ({ onBack, onNext }: { onBack: () => void; onNext: () => void }) => (
  <View style={[StyleSheet.absoluteFill, styles.row]}>
    <Pressable accessibilityRole="button" accessibilityLabel="Back" onPress={onBack} style={styles.back} />
    <Pressable accessibilityRole="button" accessibilityLabel="Next" onPress={onNext} style={styles.next} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // The ring around what has the keyboard's focus stays on the screen.
  back: { flex: 1, outlineOffset: -4 },
  next: { flex: 3, outlineOffset: -4 },
});
