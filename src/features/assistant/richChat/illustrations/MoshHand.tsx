/*
 * Lifts a picture into place as it fades in, then turns and swells it five times. The two motions
 * sit on nested `Clip`s, since both set `transform` and one view can hold only one.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { easeOut } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { IllustrationProps } from './illustration';

const { normal, short } = AnimationDurations;
const slowing = easeOut();
/**
 * Ten steps, up and down five times. Without `flat` they would be pairs, which `timeline` could
 * not take as steps.
 */
const wiggles = Array.from({ length: 5 }, () => [
  { to: 1, over: short },
  { to: 0, over: short },
]).flat();

type Props = IllustrationProps & { cardWidth?: number; cardHeight?: number };

/** Pops up from below, and wiggles. */
export function MoshHand({ animateIn = true, delay = 0, cardWidth, cardHeight }: Props) {
  const side = useWindowDimensions().width / 1.5;
  // The wiggle waits for `delay + normal`, which is when the rise ends. It swings between 0 and 30
  // degrees and between 0.8 and 1.2 in scale, and it ends at 0.8.
  const [rise, wiggle] = useMemo(
    (): Motion[] => [
      timeline(
        progress => ({ opacity: progress, transform: [{ translateY: 300 * (1 - progress) }] }),
        [0, { to: 1, over: normal }],
        { delay, easing: slowing },
      ),
      timeline(
        progress => ({ transform: [{ rotate: `${30 * progress}deg` }, { scale: 0.8 + 0.4 * progress }] }),
        [0, ...wiggles],
        { delay: delay + normal, easing: slowing },
      ),
    ],
    [delay],
  );
  return (
    <Clip key={String(animateIn)} aria-hidden motion={rise} style={styles.centred}>
      <Clip motion={wiggle}>
        <Image name={ImageName.MOSH} width={cardWidth ?? side} height={cardHeight ?? side} />
      </Clip>
    </Clip>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
