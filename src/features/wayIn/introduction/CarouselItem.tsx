import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { appear, DELAYS, DURATIONS, Entrance } from './motion';
import type { IntroductionSlide } from './slides';

type Props = {
  item: IntroductionSlide;
  isLeaving: boolean;
  /** Called once, when everything has been said and read; never by a slide that was left before. */
  animationCallback: () => void;
};

const SPEED = DURATIONS.INTRO_MESSAGE_SPEED;
const LIFT = 60;

/** The conversation of a slide: each line that comes lifts those before it. */
export function CarouselItem({ item: { messages }, isLeaving, animationCallback }: Props) {
  const { starts, end, rise } = useMemo(() => toTimeline(messages), [messages]);

  const onEnd = useEffectEvent(animationCallback);
  useEffect(() => {
    if (isLeaving) return;
    const timer = setTimeout(() => onEnd(), end + DELAYS.EXIT_MESSAGE);
    return () => clearTimeout(timer);
  }, [end, isLeaving]);

  return (
    <View style={styles.area}>
      <Entrance motion={rise} duration={end} easing="linear">
        {messages.map(({ component }, line) => (
          <Entrance key={component.key} motion={appear} delay={starts[line]} duration={SPEED}>
            {component}
          </Entrance>
        ))}
      </Entrance>
    </View>
  );
}

/** When each line begins to come, when the last has come, and how the lines rise meanwhile. */
function toTimeline(messages: IntroductionSlide['messages']) {
  let end: number = DELAYS.INITAL_MESSAGE;
  const starts = messages.map(({ animationDelay }) => {
    const start = end + animationDelay;
    end = start + SPEED;
    return start;
  });

  const lowest = messages.length * scaleHeight(50, 40);
  const at = (lines: number) => ({ transform: [{ translateY: lowest - LIFT * lines }] });
  const rise: CSSAnimationKeyframes = { '0%': at(0) };
  starts.forEach((start, line) => {
    rise[`${(start / end) * 100}%`] = { ...at(line), animationTimingFunction: 'ease-in-out' };
    rise[`${((start + SPEED) / end) * 100}%`] = at(line + 1);
  });
  return { starts, end, rise };
}

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    paddingHorizontal: Spacing.S,
  },
});
