/*
 * Draws the backgrounds of all introduction slides as one stack of full-size layers, of which
 * activeIndex picks the one to show. Each layer stays mounted and holds a gradient, then an
 * optional animation, then an optional shade over it. A change of index swaps the styles of two
 * layers, and their opacity transitions do the rest. Animations are mounted just for the active
 * slide and its neighbours.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { animations } from '@/ui/animation/animations';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { DURATIONS } from './motion';
import type { IntroductionSlide, SlideBackground } from './slides';

type Props = { features: IntroductionSlide[]; activeIndex: number };

/** What lies behind the slides. A new background covers the last one, which stays until it is covered. */
export const Backgrounds = ({ features, activeIndex }: Props) => (
  <View style={StyleSheet.absoluteFill}>
    {features.map(({ id, background }, index) => {
      // Neighbours wrap round: of four slides with the last one active, the first has distance 3,
      // which equals length - 1, so its scenery is mounted as well.
      const distance = Math.abs(index - activeIndex);
      return (
        <Animated.View
          key={id}
          style={[StyleSheet.absoluteFill, distance === 0 ? styles.coming : styles.leaving]}
        >
          <Background {...background} isNear={distance <= 1 || distance === features.length - 1} />
        </Animated.View>
      );
    })}
  </View>
);

const Background = ({ colours, scenery, shade, isNear }: SlideBackground & { isNear: boolean }) => (
  <>
    <CustomGradient gradient={colours} start={top} end={bottom} style={StyleSheet.absoluteFill} />
    {scenery && isNear && <Scenery name={scenery} isRaised={Boolean(shade)} />}
    {shade && (
      <CustomGradient
        gradient={[`${shade}00`, shade, shade]}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={styles.shade}
      />
    )}
  </>
);

const top = { x: 0.2, y: 0 };
const bottom = { x: 0.5, y: 1 };

type SceneryProps = {
  name: NonNullable<SlideBackground['scenery']>;
  /** Stands on the shade behind the buttons. */
  isRaised: boolean;
};

function Scenery({ name, isRaised }: SceneryProps) {
  // The slide has colours of its own in place of the animation's page.
  const [source] = useState(() => {
    // Taking the layers out into a copy leaves the shared animation as it is. The initialiser runs
    // once per mount, so the player gets the same source object at each draw.
    const { layers, ...animation } = animations[name];
    return { ...animation, layers: layers.filter(layer => (layer as { nm?: string }).nm !== 'page') };
  });
  return (
    <LottiePlayer
      source={source}
      autoPlay
      loop
      resizeMode="cover"
      style={[StyleSheet.absoluteFill, isRaised && { top: -RISE, bottom: RISE }]}
    />
  );
}

/** In points, to where the shade is full. */
const RISE = 120;

/**
 * The coming layer fades in on top, while the leaving one keeps its full opacity for just as long
 * and then drops to 0 almost at once. If both faded together, what is behind the stack would shine
 * through halfway.
 */
const styles = {
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2 * RISE },
  coming: { opacity: 1, zIndex: 1, transitionProperty: 'opacity', transitionDuration: DURATIONS.BACKGROUND },
  leaving: {
    opacity: 0,
    zIndex: 0,
    transitionProperty: 'opacity',
    transitionDuration: 1,
    transitionDelay: DURATIONS.BACKGROUND,
  },
} as const;
