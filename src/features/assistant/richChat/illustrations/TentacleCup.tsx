/*
 * Slides a group of pictures in from the left, drops a straw behind the front one, and then rocks
 * the whole group for as long as it is shown. Each motion has its own nested `Clip`, so their
 * transforms add up. `animateIn` is a switch here and not a key: until it is true no motion is
 * given, and `swing(0)` and `drop(0)` hold the parts at their starting places.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { elastic } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { IllustrationProps } from './illustration';

const { second, normal, delayed } = AnimationDurations;
const OUTSIDE = 250;
const spring = elastic(1);

/**
 * 0 is 250 points to the left and 1 is in place. The sway goes back to 0.95, which is 12.5 points.
 */
const swing = (progress: number) => ({ transform: [{ translateX: -OUTSIDE * (1 - progress) }] });
const drop = (progress: number) => ({
  opacity: progress,
  transform: [{ translateX: -50 * (1 - progress) }, { translateY: -200 * (1 - progress) }],
});

/** A tentacle swings a cup in from the left, and a straw drops into it. */
export function TentacleCup({ animateIn, delay = 0 }: IllustrationProps) {
  const [sway, arrive, fall] = useMemo((): Motion[] => {
    // The sway starts when the arrival has ended. Its course begins and ends at 1, so neither the
    // start nor the loop makes a jump.
    const arrival = delay + second;
    return [
      timeline(swing, [1, { to: 0.95, over: delayed }, { to: 1, over: delayed }], {
        delay: arrival,
        isLoop: true,
      }),
      timeline(swing, [0, { to: 1, over: second }], { delay, easing: spring }),
      timeline(drop, [0, { to: 1, over: normal }], { delay: delay + normal, easing: spring }),
    ];
  }, [delay]);
  return (
    <Clip aria-hidden motion={animateIn ? sway : undefined} style={styles.group}>
      <Clip motion={animateIn ? arrive : undefined} style={!animateIn && swing(0)}>
        <View style={styles.shadow}>
          <Image source={screenPictures.tentacleShadow} width={250} height={50} resizeMode="contain" />
        </View>
        <View style={styles.window}>
          <Clip motion={animateIn ? fall : undefined} style={[styles.straw, !animateIn && drop(0)]}>
            <Image source={screenPictures.tentacleStraw} width={50} height={125} resizeMode="contain" />
          </Clip>
        </View>
        <Image source={screenPictures.tentacle} width={250} height={175} resizeMode="contain" />
      </Clip>
    </Clip>
  );
}

/**
 * The window ends at 71 in the group, and the straw lands at 240 of the window's 300 points, so 60
 * of its 125 points show. It starts 50 to the left and 200 higher, at 0 and 40, which is still
 * inside the window.
 */
const styles = StyleSheet.create({
  group: { marginLeft: -35 },
  shadow: { position: 'absolute', top: 140 },
  // The straw is seen only from above the cup.
  window: { position: 'absolute', left: 126, top: -229, width: 100, height: 300, overflow: 'hidden' },
  straw: { position: 'absolute', left: 50, top: 240 },
});
