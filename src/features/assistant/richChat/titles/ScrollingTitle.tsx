/*
 * Shows a repeated headline and a column of repeated pictures through a window of fixed height.
 * RepeatedHeader reports its laid-out height, and that number starts everything: until it is above
 * zero no Clip has a motion. Then words and pictures scroll together, and the wrapper around both
 * pops afterwards.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { easeInOut } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { FlowFields } from '../flow/richChatFlow';
import { RepeatedHeader } from './RepeatedHeader';
import { RepeatedImage } from './RepeatedImage';

const HEIGHT = 300;
const { second, short } = AnimationDurations;

const scroll = (distance: number) =>
  timeline(
    progress => ({ transform: [{ translateY: -distance * progress }] }),
    [0, { to: 1, over: second }, { to: 0, over: second }],
    { easing: easeInOut },
  );
/**
 * The delay is as long as the scroll there and back, so the pop begins when both columns are home;
 * change the two together.
 */
const pop = timeline(
  progress => ({ transform: [{ rotate: `${10 * progress}deg` }, { scale: 1 + 0.4 * progress }] }),
  [0, { to: 1, over: short }, { to: 0, over: short }],
  { easing: easeInOut, delay: 2 * second },
);
const scrollPictures = scroll(HEIGHT);

/** Words and pictures that race past a window, come back, and pop. */
export function ScrollingTitle({ image, ...look }: FlowFields['scrolling_title']) {
  const [height, setHeight] = useState(0);
  // The words stop with their last 300 in the window: measured at 1200, they travel 900 up and
  // return.
  const scrollWords = useMemo(() => (height ? scroll(height - HEIGHT) : undefined), [height]);
  return (
    <View style={[styles.window, { backgroundColor: look.backgroundColor ?? undefined }]}>
      <Clip motion={height ? pop : undefined}>
        <Clip motion={scrollWords}>
          <RepeatedHeader {...look} height={HEIGHT} onLayout={setHeight} />
        </Clip>
        <Clip motion={height ? scrollPictures : undefined} style={styles.pictures}>
          <RepeatedImage
            image={image ?? ImageName.POOP}
            height={HEIGHT}
            imageWidth={150}
            imageHeight={HEIGHT}
          />
        </Clip>
      </Clip>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { height: HEIGHT, overflow: 'hidden' },
  pictures: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
