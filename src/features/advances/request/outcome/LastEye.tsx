import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EyeBalls } from '@/ui/decoration/EyeBalls';
import { largeScreenEyeballPositions } from './eyeballPositions';

/** Peeps out below the last button, on phones that leave room there. */
export function LastEye({ delay }: { delay: number }) {
  const { bottom } = useSafeAreaInsets();
  if (!bottom) return null;
  return (
    <View style={styles.room}>
      <EyeBalls eyeballPositions={largeScreenEyeballPositions} delay={delay} />
    </View>
  );
}

const styles = StyleSheet.create({ room: { height: 40 } });
