import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import hypeBackground from '../../../../assets/animations/hypeBackground.json';
import roastBackground from '../../../../assets/animations/roastBackground.json';
import type { SlideBackground } from './slides';

const animations = { hypeBackground, roastBackground };

type Props = {
  name: NonNullable<SlideBackground['scenery']>;
  /** How far above the bottom it stands, in points. */
  rise: number;
};

/** What moves behind a slide. */
export default function Scenery({ name, rise }: Props) {
  // The slide has colours of its own in place of the animation's page.
  const [source] = useState(() => {
    const { layers, ...animation } = animations[name];
    return { ...animation, layers: layers.filter(layer => (layer as { nm?: string }).nm !== 'page') };
  });
  return (
    <LottiePlayer
      source={source}
      autoPlay
      loop
      resizeMode="cover"
      style={[StyleSheet.absoluteFill, { top: -rise, bottom: rise }]}
    />
  );
}
