/*
 * Draws a ring with a red disc in it, or a small black square while recording. It holds no state:
 * the parent passes in `isRecording`, and the label for screen readers changes along with the
 * shape.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = { isRecording: boolean; onPress: () => void };

export const RecordButton = ({ isRecording, onPress }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={isRecording ? 'Stop recording' : 'Record'}
    onPress={onPress}
    style={styles.ring}
  >
    <View style={isRecording ? styles.square : styles.disc} />
  </Touchable>
);

/**
 * Half of it as radius makes the ring a circle. Inside the border 57 points remain, which leaves a
 * gap of 4 around the disc.
 */
const SIZE = 65;

const styles = StyleSheet.create({
  ring: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 4,
    borderColor: rebrandColors.blue,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 49, height: 49, borderRadius: 25, backgroundColor: rebrandColors.red },
  square: { width: 24, height: 24, borderRadius: 4, backgroundColor: rebrandColors.black },
});
