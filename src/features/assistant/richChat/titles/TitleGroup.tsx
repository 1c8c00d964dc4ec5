/*
 * Slides a list of headlines into place over a Blob. One shared progress value drives the rows, so
 * they move in step however many there are; each Row differs only in the side that it starts from.
 * The effect moves progress to 1 or back to 0, and the rows follow without a new render.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { AnimationDirection, type FlowTitle } from '../flow/richChatFlow';
import { Blob } from './Blob';
import { RoundupHeaderWrapper } from './RoundupHeaderWrapper';

type Props = {
  animateIn: boolean;
  /** Milliseconds, to which half a second comes. */
  delay?: number;
  /**
   * With null or nothing here, the Blob is still drawn, alone.
   */
  titles?: readonly FlowTitle[] | null;
  additionalParams: { contentWidth: number };
};

/** Headlines that slide in from the sides, all together. */
export function TitleGroup({ animateIn, delay = 0, titles, additionalParams: { contentWidth } }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const { normal, immediate } = AnimationDurations;
    // The elastic curve runs a little past 1 before it settles, so the rows overshoot their place
    // slightly and swing back.
    const arrival = { duration: normal, easing: Easing.elastic(1.1) };
    progress.value = withDelay(
      delay + normal,
      animateIn ? withTiming(1, arrival) : withTiming(0, { duration: immediate }),
    );
  }, [animateIn, delay, progress]);

  return (
    <View>
      <Blob />
      {titles?.map((title, index) => (
        <Row
          // biome-ignore lint/suspicious/noArrayIndexKey: two titles may read the same
          key={index}
          progress={progress}
          start={title.direction === AnimationDirection.LEFT ? -contentWidth : contentWidth}
        >
          <RoundupHeaderWrapper
            isSecondary={index > 0}
            color={title.color ?? rebrandColors.white}
            width={contentWidth}
            isScrolling={title.isScrolling}
            align={title.align}
          >
            {title.text}
          </RoundupHeaderWrapper>
        </Row>
      ))}
    </View>
  );
}

type RowProps = { progress: SharedValue<number>; start: number; children: React.ReactNode };

function Row({ progress, start, children }: RowProps) {
  // At progress 0 a row stands a full content width aside, at 1 in its place: with a start of
  // -300, a progress of 0.5 gives -150. A direction other than LEFT starts on the right.
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: start * (1 - progress.value) }] }));
  return <Animated.View style={place}>{children}</Animated.View>;
}
