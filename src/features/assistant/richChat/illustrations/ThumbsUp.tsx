/*
 * Carries a picture across from right to left in a loop, with a pause in the middle, while a
 * `Rotate` around it rocks it. The root is keyed by `animateIn`, so a change of it restarts both.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { elastic } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { Rotate } from '@/ui/decoration/Rotate';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { IllustrationProps } from './illustration';

const { normal, shakerBreak, buttonToggle } = AnimationDurations;
const spring = elastic(1.1);

/** Thumbs that fly in from the right, stay a while, and fly on. */
export function ThumbsUp({ animateIn, delay = 0 }: IllustrationProps) {
  const { width } = useWindowDimensions();
  // `place` counts in units of 500 points: 1 is to the right, 0 is in place and -1 is to the left.
  // The step from 0 to 0 is the pause. The loop then jumps from -500 to 500, so the picture has to
  // be out of sight at both ends.
  const fly = useMemo(
    () =>
      timeline(
        place => ({ transform: [{ translateX: 500 * place }] }),
        [1, { to: 0, over: normal }, { to: 0, over: shakerBreak }, { to: -1, over: normal }],
        { delay, easing: spring, isLoop: true },
      ),
    [delay],
  );
  return (
    <View key={String(animateIn)} aria-hidden style={styles.raised}>
      <Rotate distance={5} duration={buttonToggle}>
        <Clip motion={fly} style={[styles.row, { width: 2 * width }]}>
          <Image name={ImageName.THUMBS_UP_SHAPES} width={width} height={width / 2} />
        </Clip>
      </Rotate>
    </View>
  );
}

const styles = StyleSheet.create({ raised: { marginTop: -50 }, row: { flexDirection: 'row' } });
