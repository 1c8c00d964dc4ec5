/*
 * Draws the backgrounds of the introduction slides as stacked full-size layers and cross-fades
 * them when the active index changes. Each layer has a gradient, and some add a scenery and a
 * shade at the bottom. The scenery is loaded lazily and mounted only for the active slide and the
 * one being covered.
 */
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { DURATIONS } from './motion';
import type { IntroductionSlide, SlideBackground } from './slides';
import { useLagging } from './useLagging';

// The first slide does without, and does not wait for the animation player.
export const loadScenery = () => import('./Scenery');
const Scenery = lazy(loadScenery);

type Props = { features: IntroductionSlide[]; activeIndex: number };

/** What lies behind the slides. A new background covers the last one, which stays until it is covered. */
export function Backgrounds({ features, activeIndex }: Props) {
  // Follows activeIndex with a delay, which keeps the old slide's scenery mounted while the new
  // one fades in over it.
  const coveredIndex = useLagging(activeIndex, DURATIONS.BACKGROUND);
  return (
    <View style={StyleSheet.absoluteFill}>
      {features.map(({ id, background }, index) => (
        <Animated.View
          key={id}
          style={[StyleSheet.absoluteFill, index === activeIndex ? styles.coming : styles.leaving]}
        >
          <Background {...background} isSeen={index === activeIndex || index === coveredIndex} />
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * With a shade, the scenery gets a rise of 240 / 2 = 120. The shade's gradient starts from the
 * same colour with 00 appended as alpha, so the colour must be in six-digit hex form.
 */
const Background = ({ colours, scenery, shade, isSeen }: SlideBackground & { isSeen: boolean }) => (
  <>
    <CustomGradient gradient={colours} start={top} end={bottom} style={StyleSheet.absoluteFill} />
    {scenery && isSeen && (
      <Suspense fallback={null}>
        <Scenery name={scenery} rise={shade ? SHADE_HEIGHT / 2 : 0} />
      </Suspense>
    )}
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

/** In points; full from its middle down. */
const SHADE_HEIGHT = 240;

/**
 * The coming layer fades in on top, while the leaving one stays opaque beneath it for that same
 * time and then vanishes within a millisecond. Fading both at once would let what lies behind
 * shine through.
 */
const styles = {
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: SHADE_HEIGHT },
  coming: { opacity: 1, zIndex: 1, transitionProperty: 'opacity', transitionDuration: DURATIONS.BACKGROUND },
  leaving: {
    opacity: 0,
    zIndex: 0,
    transitionProperty: 'opacity',
    transitionDuration: 1,
    transitionDelay: DURATIONS.BACKGROUND,
  },
} as const;
