/*
 * Animates a picture and a coloured line from the first milestone to the active one, and ticks off
 * each labelled notch as the line gets there. Nothing reports the progress of the movement:
 * transitions and timers run side by side, and they agree because both count the same speed per
 * milestone. One index, that of the first active milestone, sets the distance, the duration and
 * which notches are ticked. With reduced motion every time becomes 0, so the end state appears at
 * once.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { TimelineMilestone } from './cardShipping';

const NOTCH = 26;
const LABEL = 68;
const PICTURE = { width: 34, height: 36 };

type Props = {
  /**
   * Labelled milestones are keyed by their names, so those names must differ. If several are
   * active, the first counts.
   */
  data: TimelineMilestone[];
  /** Once every milestone has had its turn. */
  onAnimationEndReached?: () => void;
  iconName?: ImageName;
  /** From one milestone to the next, in milliseconds. */
  animationSpeed?: number;
  inActiveColor?: string;
  activeColor?: string;
};

/** True once so many milliseconds have passed since the first drawing; never without a time. */
function useHasPassed(time: number | undefined, onPassed?: () => void) {
  // Once true it stays true, even if the time changes later.
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    if (time === undefined) return;
    const timer = setTimeout(() => {
      setHasPassed(true);
      onPassed?.();
    }, time);
    // Clears the timer on unmount, and also when the time or the callback changes. A callback made
    // anew on each render would therefore start the wait again each time; pass a stable one.
    return () => clearTimeout(timer);
  }, [time, onPassed]);
  return hasPassed;
}

/** A picture travels along a line, up to the active milestone. Milestones without a label are stops on the way. */
export function Timeline({
  data,
  onAnimationEndReached,
  iconName = ImageName.FLOATING_CARD,
  animationSpeed = AnimationDurations.normal,
  inActiveColor = rebrandColors.blueTint3,
  activeColor = rebrandColors.green,
}: Props) {
  const isStill = useReducedMotion();
  const speed = isStill ? 0 : animationSpeed;
  // Is -1 when nothing is active. Then no notch counts as reached, and the steps below are held at
  // 0 to keep the picture at the start.
  const active = data.findIndex(({ isActive }) => isActive);
  const steps = Math.max(active, 0);
  // Of five milestones, the one at index 2 stands at 2 / 4, or 50%. The lower bound of 1 avoids
  // dividing by zero when there is a single milestone.
  const toPercent = (index: number) => (index / Math.max(data.length - 1, 1)) * 100;

  // The first drawing has to show the start: a transition needs a change of value to animate.
  const isOnItsWay = useHasPassed(0);
  const hasArrived = useHasPassed(speed * steps);
  // Waits for the whole line, however far the picture goes. With five milestones at 300 ms and the
  // third active, the picture arrives after 600 ms and the callback runs after 1200.
  useHasPassed(speed * (data.length - 1), onAnimationEndReached);
  // At 50 the fill, as wide as the line, is moved by -50%, so its right half is seen over the
  // line's left half. The picture's row is moved by +50%.
  const place = isOnItsWay ? toPercent(steps) : 0;
  // It must be linear: only at an even pace does the picture pass notch n after n times the speed,
  // which is when that notch's timer fires.
  const travel = {
    transitionProperty: 'transform' as const,
    transitionDuration: speed * steps,
    transitionTimingFunction: 'linear' as const,
  };

  // All of it is measured by the same row: the line ends, and the picture stops, in the middle of a notch.
  return (
    <View style={styles.timeline}>
      <View style={[styles.line, { backgroundColor: inActiveColor }]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: activeColor, transform: [{ translateX: `${place - 100}%` }] },
            travel,
          ]}
        />
      </View>
      {data.map(
        ({ milestoneName, isLabelVisible }, index) =>
          isLabelVisible && (
            <NotchWithLabelText
              key={milestoneName}
              label={milestoneName}
              left={`${toPercent(index)}%`}
              tickID={`tick-icon-${index}`}
              reachedAfter={index <= active ? speed * index : undefined}
              isCovered={hasArrived && index === active}
              colors={{ inactive: inActiveColor, active: activeColor }}
            />
          ),
      )}
      <Animated.View
        testID="timeline-image"
        style={[styles.traveller, { transform: [{ translateX: `${place}%` }] }, travel]}
      >
        <View style={styles.picture}>
          <Image name={iconName} {...PICTURE} />
        </View>
      </Animated.View>
    </View>
  );
}

type NotchProps = {
  label: string;
  left: `${number}%`;
  tickID: string;
  /** Milliseconds until the line gets there. */
  reachedAfter?: number;
  /** The picture stands in the circle's place. */
  isCovered: boolean;
  colors: { inactive: string; active: string };
};

function NotchWithLabelText({ label, left, tickID, reachedAfter, isCovered, colors }: NotchProps) {
  const hasPassed = useHasPassed(reachedAfter);
  // The second test matters if the active milestone moves back: the timer's flag remains true, but
  // a notch without a time is no longer reached.
  const isReached = hasPassed && reachedAfter !== undefined;
  const backgroundColor = isReached ? colors.active : colors.inactive;
  return (
    <View testID="notch-with-label-text-rendered" style={[styles.notch, { left }]}>
      <View style={[styles.circle, !isCovered && { backgroundColor }]}>
        {isReached && (
          <View testID={tickID}>
            <SVGComponent name={SVGName.TICK} width={14} height={10} strokeColor={rebrandColors.black} />
          </View>
        )}
      </View>
      <Text
        centered
        size={TextSize.FOOTNOTE}
        weight={TextWeight.BOLD}
        color={isReached ? rebrandColors.black : colors.inactive}
        style={styles.label}
      >
        {label}
      </Text>
    </View>
  );
}

/**
 * Line, circle and picture share a centre 13 points down: 9 + 8 / 2, 26 / 2, and -5 + 36 / 2. The
 * traveller is as wide as the row because a percentage in translateX refers to the element's own
 * width.
 */
const styles = StyleSheet.create({
  timeline: { height: 66, marginHorizontal: NOTCH },
  line: { position: 'absolute', top: 9, left: 0, right: 0, height: 8, borderRadius: 4, overflow: 'hidden' },
  notch: { position: 'absolute', width: LABEL, marginLeft: -LABEL / 2, alignItems: 'center' },
  circle: {
    width: NOTCH,
    height: NOTCH,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: NOTCH / 2,
  },
  label: { marginTop: 14 },
  traveller: { position: 'absolute', width: '100%', pointerEvents: 'none' },
  picture: { width: PICTURE.width, marginLeft: -PICTURE.width / 2, marginTop: (NOTCH - PICTURE.height) / 2 },
});
