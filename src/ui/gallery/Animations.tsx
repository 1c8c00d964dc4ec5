/*
 * Shows the app's animations in three groups: small tiles that loop, wide backgrounds that loop,
 * and scenes that play when a button is pressed. The tiles are whatever the animation table holds
 * minus the names in the two lists above the page, while the other two groups are written out by
 * name. A name added to one of those lists therefore leaves the tiles and needs an example of its
 * own to be seen.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottiePlayerHandle } from '@/ui/animation/player';
import { SecondaryRoundedSmallButton } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { getKeys } from '@/utils/lists';
import { animations } from './allAnimations';
import { Example } from './Example';

/** They cover a whole screen. */
const backgrounds = ['roastBackground', 'hypeBackground'];
/** They play once, when something is worth it. */
const onDemand = ['wordmark', 'confetti'];

/**
 * An animation added to the table turns up among the looping tiles by itself, with its key as the
 * caption.
 */
export default function Animations() {
  return (
    <>
      <Example name="LottiePlayer" note="Animations that loop. The white ones are made for dark grounds.">
        <View style={styles.grid}>
          {getKeys(animations)
            .filter(name => ![...backgrounds, ...onDemand].includes(name))
            .map(name => (
              <Tile key={name} name={name}>
                <LottiePlayer source={animations[name]} autoPlay loop style={styles.player} />
              </Tile>
            ))}
        </View>
      </Example>
      <Example name="Backgrounds">
        <View style={styles.grid}>
          <LottiePlayer
            source={animations.roastBackground}
            autoPlay
            loop
            resizeMode="cover"
            style={styles.background}
          />
          <LottiePlayer
            source={animations.hypeBackground}
            autoPlay
            loop
            resizeMode="cover"
            style={styles.background}
          />
        </View>
      </Example>
      <OnDemand name="wordmark" />
      <OnDemand name="confetti" />
    </>
  );
}

/**
 * The caption is the key in the animation table, which is the name to use in code.
 */
const Tile = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.tile}>
    {children}
    <Text size={11} color={rebrandColors.bullishBlue}>
      {name}
    </Text>
  </View>
);

/**
 * Nothing plays until the button asks the player to through its ref, since neither autoPlay nor
 * loop is set. When a run ends, onFinish raises the count in the note, so the note tells finished
 * runs, not presses.
 */
function OnDemand({ name }: { name: keyof typeof animations }) {
  // Null until the player has mounted, which is why the press handler calls it with a question
  // mark.
  const player = useRef<LottiePlayerHandle>(null);
  const [plays, setPlays] = useState(0);
  // Confetti fills its scene and may be cropped, in a box 420 high; the other is fitted whole into
  // one 120 high.
  const isConfetti = name === 'confetti';
  return (
    <Example name={name} note={`Played ${plays} times`}>
      <View style={[styles.scene, isConfetti && styles.highScene]}>
        <LottiePlayer
          ref={player}
          source={animations[name]}
          resizeMode={isConfetti ? 'cover' : 'contain'}
          onFinish={() => setPlays(count => count + 1)}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.row}>
        <SecondaryRoundedSmallButton label="Play" onPress={() => player.current?.play()} />
      </View>
    </Example>
  );
}

/**
 * Spread into both the tile and the scene, so that they keep the same colour and corners.
 */
const ground = { borderRadius: Radii.L, backgroundColor: rebrandColors.blueTint3 };

/**
 * A tile starts from 104 points and grows to fill its row, so the number of columns follows the
 * page's width. The two backgrounds share one row equally through flex. The high scene has to come
 * after the scene in the style list, as its height replaces the 120.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XXS },
  tile: { ...ground, flexGrow: 1, flexBasis: 104, padding: Spacing.XXS, alignItems: 'center' },
  player: { width: 88, height: 80 },
  background: { flex: 1, height: 300, borderRadius: Radii.L, overflow: 'hidden' },
  scene: { ...ground, height: 120, overflow: 'hidden' },
  highScene: { height: 420 },
  row: { flexDirection: 'row' },
});
