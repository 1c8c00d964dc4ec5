/*
 * Lists the animated illustrations in the gallery, each in a Replay. The names come from
 * AnimationAssets, so a new entry there shows up by itself, while the pig has no such name and is
 * added by hand.
 */
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AnimationAssets } from '../flow/richChatFlow';
import { AnimationAssetSwitcher } from '../illustrations/AnimationAssetSwitcher';
import { DeadPig } from '../illustrations/DeadPig';
import { Replay } from './Replay';

const names = Object.values(AnimationAssets);

export default () => (
  <>
    {names.map(name => (
      <Replay key={name} name={name}>
        <AnimationAssetSwitcher name={name} />
      </Replay>
    ))}
    <Replay name="DeadPig">
      <Pig />
    </Replay>
  </>
);

/**
 * Its shared value is made in here, below Replay's key, so that each replay starts again from 0.
 */
function Pig() {
  const shadow = useSharedValue(0);
  return (
    <View style={styles.ground}>
      <DeadPig width={300} initialScaleValue={shadow} />
    </View>
  );
}

const styles = StyleSheet.create({ ground: { minHeight: 220, alignItems: 'center', overflow: 'hidden' } });
