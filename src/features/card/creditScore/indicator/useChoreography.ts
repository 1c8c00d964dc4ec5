/*
 * Runs the dial's entrance as a set of shared values, timed from the moment of focus. The first
 * effect resets the values and schedules everything except the swing; the second swings the handle
 * and runs again when the goal changes. They must stay in this order, since the second reads the
 * time that the first has just stored.
 */
import { useEffect, useRef } from 'react';
import { Easing, useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import { AnimationDurations } from '@/ui/tokens/durations';
import { START_ANGLE } from './dial';

const { tiny, short, standard, normal, long } = AnimationDurations;

/** When the handle sets out after the tab was opened, in milliseconds. */
const SWING_START = 600;
const SWING_END = SWING_START + long;
const quad = Easing.inOut(Easing.quad);
const SIZE = 20;

/**
 * The dial's entrance, anew at each focus: every part has its own time from there on, so that none waits for another.
 * A score that arrives meanwhile only gives the handle another goal.
 */
export function useChoreography(isFocused: boolean, goal: number) {
  const angle = useSharedValue(START_ANGLE);
  const handle = useSharedValue(0);
  const size = useSharedValue(SIZE);
  const drop = useSharedValue(1);
  const score = useSharedValue(0);
  const outOf = useSharedValue(0);
  const comment = useSharedValue(0);
  const panel = useSharedValue(0);
  const button = useSharedValue(0);
  // A ref, because storing the time must not cause a render.
  const focusedAt = useRef(0);

  useEffect(() => {
    const parts = [score, outOf, comment, panel, button];
    // The reset comes before the focus check, so it happens on leaving as well as on opening. A
    // plain assignment also cancels an animation still running on that value.
    for (const part of [handle, ...parts]) part.value = 0;
    angle.value = START_ANGLE;
    drop.value = 1;
    size.value = SIZE;
    if (!isFocused) return;
    focusedAt.current = Date.now();

    const appears = (after: number, duration: number = short) =>
      withDelay(after, withTiming(1, { duration }));
    handle.value = appears(normal, tiny);
    size.value = withDelay(
      1500,
      withSequence(
        withTiming(30, { duration: normal, easing: quad }),
        withDelay(short, withTiming(15, { duration: short, easing: quad })),
        withTiming(SIZE, { duration: short, easing: quad }),
      ),
    );
    drop.value = withDelay(1550, withTiming(0, { duration: standard, easing: quad }));
    score.value = appears(2400);
    outOf.value = appears(2600);
    comment.value = appears(2800);
    panel.value = appears(3000, standard);
    button.value = appears(3300, standard);
  }, [isFocused, angle, handle, size, drop, score, outOf, comment, panel, button]);

  // On opening, about 0 ms have passed, so the swing waits 600 ms and takes its full length. A new
  // goal at 800 ms starts at once and gets long - 200, so the handle still arrives at SWING_END.
  // After that, a new goal gets a full swing without delay.
  useEffect(() => {
    if (!isFocused) return;
    const elapsed = Date.now() - focusedAt.current;
    const isUnderWay = elapsed > SWING_START && elapsed < SWING_END;
    const swing = { duration: isUnderWay ? SWING_END - elapsed : long, easing: quad };
    angle.value = withDelay(Math.max(0, SWING_START - elapsed), withTiming(goal, swing));
  }, [isFocused, goal, angle]);

  return { angle, handle, size, drop, score, outOf, comment, panel, button };
}

export type Choreography = ReturnType<typeof useChoreography>;
