/*
 * Moves a picture in from below and to the left, and tells the store to fire confetti at the
 * moment it arrives. Motion and timer are separate, and agree because both are reckoned from
 * `delay` and `DURATION`.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useAppDispatch } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { Clip } from '@/ui/animation/Clip';
import { elastic } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import type { IllustrationProps } from './illustration';

/**
 * Milliseconds, for both the motion and the timer: change it here, or the confetti comes too early
 * or too late.
 */
const DURATION = 750;
const spring = elastic(1.2);

/** Comes up from the corner, and fires the app's confetti. */
export function PartyPopper({ animateIn, delay = 0 }: IllustrationProps) {
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const arrive = useMemo(
    () =>
      timeline(
        progress => ({
          transform: [{ translateX: -100 * (1 - progress) }, { translateY: 200 * (1 - progress) }],
        }),
        [0, { to: 1, over: DURATION }],
        { delay, easing: spring },
      ),
    [delay],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `animateIn` plays it again
  useEffect(() => {
    // With a delay of 500 it fires after 1250 ms. The key mounts only the `Clip` anew, not this
    // component, so the effect has to depend on `animateIn` itself. Clearing the timer keeps an
    // unmounted or restarted popper from firing.
    const fire = setTimeout(() => dispatch(setShouldFireConfetti(true)), delay + DURATION);
    return () => clearTimeout(fire);
  }, [animateIn, delay, dispatch]);
  return (
    <Clip key={String(animateIn)} aria-hidden motion={arrive} style={[styles.row, { width: 2 * width }]}>
      <Image name={ImageName.PARTY_POPPER} width={width} height={width / 2} />
    </Clip>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
