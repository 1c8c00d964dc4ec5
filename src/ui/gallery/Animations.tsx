import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { animations } from '@/ui/animation/animations';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottiePlayerHandle } from '@/ui/animation/player';
import { Text } from '@/ui/text/Text';

const names = Object.keys(animations) as (keyof typeof animations)[];
const recoloured = [
  { keypath: 'green ring 1', color: '#E1DFFC' },
  { keypath: 'flamingo ring 1', color: '#341CFF' },
  { keypath: 'flamingo ring 2', color: '#8A9EFB' },
  { keypath: 'flamingo ring 3', color: '#C279FB' },
];

export default function Animations() {
  return (
    <View style={styles.grid}>
      {names
        .filter(name => name !== 'confetti' && name !== 'wordmark')
        .map(name => (
          <View key={name} style={styles.tile}>
            <LottiePlayer source={animations[name]} autoPlay loop style={styles.player} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      <View style={styles.tile}>
        <LottiePlayer
          source={animations.spinner}
          autoPlay
          loop
          speed={2}
          colorFilters={recoloured}
          style={styles.player}
        />
        <Text style={styles.name}>spinner, recoloured, twice as fast</Text>
      </View>
      <OnDemand name="wordmark" />
      <OnDemand name="confetti" />
    </View>
  );
}

function OnDemand({ name }: { name: keyof typeof animations }) {
  const player = useRef<LottiePlayerHandle>(null);
  const [plays, setPlays] = useState(0);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Play ${name}`}
      onPress={() => player.current?.play()}
      style={[styles.tile, name === 'confetti' && styles.tall]}
    >
      <LottiePlayer
        ref={player}
        source={animations[name]}
        resizeMode={name === 'confetti' ? 'cover' : 'contain'}
        onFinish={() => setPlays(count => count + 1)}
        style={name === 'confetti' ? styles.tallPlayer : styles.player}
      />
      <Text style={styles.name}>
        {name}: press to play, played {plays} times
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { width: 116, padding: 8, borderRadius: 12, backgroundColor: '#A9B6FC', alignItems: 'center' },
  tall: { width: 364 },
  player: { width: 100, height: 80 },
  tallPlayer: { width: 348, height: 420 },
  name: { fontSize: 11, textAlign: 'center' },
});
