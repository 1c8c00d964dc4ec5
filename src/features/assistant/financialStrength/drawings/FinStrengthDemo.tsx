/*
 * Plays a scripted run of level names beside the track. It takes no slider value: its pace comes
 * from the shared durations alone, so a change to the handle's demonstration has to be matched
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { easeOut } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { AnimationDurations } from '@/ui/tokens/durations';
import { ADJUSTED_HEIGHT, BELL_HEIGHT } from '../finStrengthConstants';
import { finStrengthCopy } from '../finStrengthCopy';
import { RightBubble } from './SideBubbles';

const { short, standard, delayed } = AnimationDurations;
const levels = finStrengthCopy.BUBBLE_STRINGS;

/**
 * A share of 0 is invisible and 150 points to the right, 0.5 is half faded at 75, and 1 is in
 * place.
 */
const slidIn = (share: number) => ({ opacity: share, transform: [{ translateX: 150 * (1 - share) }] });

/** From the bottom up, each as the handle gets there. The highest one waits until the handle returns. */
const motions = levels.map((_, index) =>
  timeline(
    slidIn,
    [
      0,
      { to: 1, over: standard },
      { to: 1, over: index === 0 ? delayed + standard : 0 },
      { to: 0, over: short },
    ],
    { delay: (levels.length - 1 - index) * standard, easing: easeOut() },
  ),
);

/** Names the levels while the handle shows how it is done. */
export const FinStrengthDemo = () => (
  <View style={styles.half} aria-hidden>
    {levels.map((text, index) => (
      <Clip key={text} motion={motions[index]} style={[styles.bubble, { top: topOf(index) }]}>
        <RightBubble text={text} />
      </Clip>
    ))}
  </View>
);

/**
 * With a bell of 120, a track of 400 and five names, index 2 lies at 60 + 160 - 50 = 170.
 */
const topOf = (index: number) => BELL_HEIGHT / 2 + (ADJUSTED_HEIGHT / levels.length) * index - 50;

const styles = StyleSheet.create({
  half: { position: 'absolute', top: 0, left: '50%', right: 0, pointerEvents: 'none' },
  bubble: { position: 'absolute', left: 10 },
});
