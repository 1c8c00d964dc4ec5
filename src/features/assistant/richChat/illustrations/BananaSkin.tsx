/*
 * Slides a picture in from beyond the left edge once, and starts over when a change of `animateIn`
 * gives the `Clip` a new key.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { easeOut } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { IllustrationProps } from './illustration';

/** Shoots in from the left, and creeps on. */
export function BananaSkin({ animateIn, delay = 0 }: IllustrationProps) {
  const { width } = useWindowDimensions();
  // Progress runs from 0 to 1, which moves the picture from -500 to 100 points: at 0.5 it is at
  // -200. It is remembered by `delay`, so other renders hand the same motion to the `Clip`.
  const slide = useMemo(
    () =>
      timeline(
        progress => ({ transform: [{ translateX: -500 + 600 * progress }] }),
        [0, { to: 1, over: AnimationDurations.shakerBreak }],
        { delay, easing: easeOut(10) },
      ),
    [delay],
  );
  return (
    <Clip key={String(animateIn)} aria-hidden motion={slide} style={[styles.row, { width: 2 * width }]}>
      <Image name={ImageName.BANANA_SKIN} width={width} height={width / 2} />
    </Clip>
  );
}

/**
 * The negative margin draws the picture 50 points up, over what stands before it.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', marginTop: -50 } });
