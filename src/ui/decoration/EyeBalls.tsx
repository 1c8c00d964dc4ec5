import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { randomness } from '@/platform/randomness';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useInterval } from '@/utils/hooks';
import { EyeBall, type EyeBox } from './EyeBall';

type Props = {
  /** The first two are drawn. */
  eyeballPositions: readonly EyeBox[];
  /** Milliseconds from the entrance of the first eye to that of the second. */
  delay?: number;
};

/** Eyes that bounce in, then look about above them. */
export function EyeBalls({ eyeballPositions, delay }: Props) {
  const [angles, setAngles] = useState(() => eyeballPositions.map(() => 45));
  useInterval(
    () => setAngles(eyeballPositions.map(() => randomness.number() * 180)),
    AnimationDurations.splashScreenRedirect,
  );

  return (
    <View style={styles.room}>
      {eyeballPositions.slice(0, 2).map((eye, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: an eye is known by its place only
          key={index}
          entering={BounceIn.delay(delay ? delay * index : AnimationDurations.long * 4 + 250 * index)}
        >
          <EyeBall {...eye} rotateAngle={angles[index] ?? 45} />
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ room: { width: '100%' } });
