/*
 * Raises a picture and brings it down twice onto a base, then leaves it at rest, as the course has
 * no loop. A new `animateIn` changes the key of the root and plays it again.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { easeOut } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { IllustrationProps } from './illustration';

const { tiny, standard } = AnimationDurations;
const lift = easeOut();

/** Is raised, and strikes twice. */
export function Gavel({ animateIn, delay = 0 }: IllustrationProps) {
  const width = useWindowDimensions().width / 1.5;
  // Progress 1 is 90 points up and turned by 30 degrees, and 0 is on the base. The two lifts name
  // their own easing, and the falls leave theirs to `timeline`. The shift stands before the turn,
  // so the picture goes straight up and not along its tilted axis.
  const strike = useMemo(
    () =>
      timeline(
        progress => ({ transform: [{ translateY: -90 * progress }, { rotate: `${30 * progress}deg` }] }),
        [
          0,
          { to: 1, over: 2000, easing: lift },
          { to: 0, over: tiny },
          { to: 1, over: standard, easing: lift },
          { to: 0, over: tiny },
        ],
        { delay },
      ),
    [delay],
  );
  return (
    <View key={String(animateIn)} aria-hidden style={[styles.block, { width }]}>
      <Clip motion={strike} style={styles.gavel}>
        <Image name={ImageName.GAVEL} width={width / 1.2} height={width / 2} />
      </Clip>
      <Image
        name={ImageName.GAVEL_BASE}
        width={width / 1.5}
        height={width / 10}
        resizeMode="stretch"
        style={styles.base}
      />
    </View>
  );
}

/**
 * The base comes later and overlaps by 10 points, so it would cover the gavel but for the
 * `zIndex`.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'flex-end', padding: 16 },
  gavel: { zIndex: 1, alignSelf: 'flex-end' },
  base: { marginTop: -10 },
});
