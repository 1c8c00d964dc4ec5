import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { RepeatedHeader } from '@/features/assistant/richChat/titles/RepeatedHeader';
import { RepeatedImage } from '@/features/assistant/richChat/titles/RepeatedImage';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { AnimationDurations } from '@/ui/tokens/durations';
import { BACKGROUND_COVER_TRANSITION_TIME } from '../roundupConstants';
import { Base } from './Base';

const { normal, long } = AnimationDurations;

export type CoverParams = {
  backgroundColor?: string;
  text?: string;
  textColor?: string;
  strokeColor?: string;
  /** How many windows the words fill. */
  multiplier?: number;
  image: ImageName;
};
type Props = {
  /** Its section plays: it sweeps over once. */
  animateIn: boolean;
  transitionParams: CoverParams;
};

/** Over the whole time, and on both sides of what passes, so slowly that it can be read. */
const drift = (distance: number): Motion => ({
  keyframes: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: distance }] } },
  duration: BACKGROUND_COVER_TRANSITION_TIME,
  easing: 'linear',
});
const rise = drift(-200);
const sink = drift(300);

/** Huge words and pictures that pass from right to left, behind which the story changes its section. */
export const Cover = memo(function Cover({ animateIn, transitionParams }: Props) {
  const { width, height } = useWindowDimensions();
  const { image, ...words } = transitionParams;
  const [outside, sweep] = useMemo(() => {
    const look = (place: number) => ({ transform: [{ translateX: place * width }] });
    return [
      look(1),
      timeline(look, [1, { to: 0, over: normal }, { to: 0, over: long }, { to: -1, over: normal }]),
    ];
  }, [width]);
  return (
    <Base
      animateIn={false}
      backgroundColor={words.backgroundColor}
      motion={animateIn ? sweep : undefined}
      style={[styles.panel, !animateIn && outside]}
    >
      <Clip motion={animateIn ? rise : undefined}>
        <RepeatedHeader {...words} height={height} />
      </Clip>
      <Clip motion={animateIn ? sink : undefined} style={styles.pictures}>
        <RepeatedImage image={image} height={height} />
      </Clip>
    </Base>
  );
});

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  pictures: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
});
