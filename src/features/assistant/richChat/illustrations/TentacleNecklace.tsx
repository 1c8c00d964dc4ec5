/*
 * Swings a picture in from the right, then lets it drift a little way back and forth. The arrival
 * is on the inner `Clip` and the drift on the outer, so the drift is added to the place of rest.
 * Without `animateIn` neither motion is given, and `swing(0)` keeps the picture at its start.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeadlineScale } from '@/features/assistant/roundup/useHeadlineScale';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { elastic } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { IllustrationProps } from './illustration';

const { delayed, splashScreenAnimation, splashScreenRedirect } = AnimationDurations;
const spring = elastic(1);

/**
 * It goes from 200 right and 25 up to 25 right and 25 down, turning by 10 degrees on the way.
 */
const swing = (progress: number) => ({
  transform: [
    { translateX: 200 - 175 * progress },
    { translateY: -25 + 50 * progress },
    { rotate: `${10 * progress}deg` },
  ],
});
/** How far it is from where it has come to rest. */
const stray = (share: number) => ({
  transform: [{ translateX: 175 * share }, { translateY: -50 * share }, { rotate: `${-10 * share}deg` }],
});

/** A tentacle holds a necklace in from the right, over what stands there. */
export function TentacleNecklace({ animateIn, delay = splashScreenAnimation }: IllustrationProps) {
  // The drift begins as the arrival ends. A share of 0.1 is 17.5 points right, 5 up and 1 degree
  // back: a tenth of the way that it came.
  const [sway, arrive] = useMemo(
    (): Motion[] => [
      timeline(stray, [0, { to: 0.1, over: splashScreenRedirect }, { to: 0, over: splashScreenRedirect }], {
        delay: delay + delayed,
        isLoop: true,
      }),
      timeline(swing, [0, { to: 1, over: delayed }], { delay, easing: spring }),
    ],
    [delay],
  );
  const scale = useHeadlineScale();
  return (
    <View aria-hidden style={[styles.layer, { transform: [{ scale }] }]}>
      <Clip motion={animateIn ? sway : undefined} style={styles.place}>
        <Clip motion={animateIn ? arrive : undefined} style={!animateIn && swing(0)}>
          <Image source={screenPictures.tentacleNecklace} width={250} height={450} resizeMode="contain" />
        </Clip>
      </Clip>
    </View>
  );
}

/**
 * The layer takes no touches, so what lies beneath can still be pressed. Scaling from the top
 * right keeps the picture at that corner at any scale.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', width: '100%', pointerEvents: 'none', transformOrigin: 'top right' },
  place: { position: 'absolute', right: -30 },
});
