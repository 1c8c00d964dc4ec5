import { useCallback, useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { sound } from '@/platform/sound';
import { AnimationDurations } from '@/ui/tokens/durations';
import { quietly } from '@/utils/quietly';
import { ADJUSTED_HEIGHT, bubbleAnimationObject } from './finStrengthConstants';

/** Points of the last move from which on letting go is a fling, and how far a fling goes on, in last moves. */
const FLING = 10;
const FLING_REACH = 3.5;
const DEMO_STEPS = 5;

const demoStep = { ...bubbleAnimationObject, duration: AnimationDurations.standard };
const log = (details: object) => logEventDeprecated(AnalyticEvents.FIN_STRENGTH_INTERACTION, { ...details });

function withinTrack(place: number) {
  'worklet';
  return Math.min(Math.max(place, 0), ADJUSTED_HEIGHT);
}

/** The handle on its track, moved by a finger, by steps, and at first by itself to show how it is done. */
export function useStrengthSlider(isGuessing: boolean) {
  const isStill = useReducedMotion();
  const [isDemonstrating, setIsDemonstrating] = useState(!isStill);
  /** Points from the top of the track; a finger goes beyond its ends. Everything that is drawn follows it. */
  const position = useSharedValue(ADJUSTED_HEIGHT);
  /** Where the handle itself is on its way there. */
  const offset = useSharedValue(ADJUSTED_HEIGHT);
  const lastMove = useSharedValue(0);
  const isRinging = useSharedValue(false);
  /** The same as a value, for those who don't see it; a drag changes it at its end. */
  const [restingAt, setRestingAt] = useState(1);
  const value = useDerivedValue(() => Math.max(position.value / ADJUSTED_HEIGHT, 0));

  useEffect(() => {
    if (isStill) return;
    const moveTo = (place: number) =>
      withTiming(place, demoStep, isOver => {
        if (isOver) position.value = place;
      });
    const endDemonstration = () => setIsDemonstrating(false);
    // The last of them lets the handle rest at the top.
    const steps = Array.from({ length: DEMO_STEPS + 1 }, (_, step) =>
      moveTo(ADJUSTED_HEIGHT * (1 - (step + 1) / DEMO_STEPS)),
    );
    const back = withTiming(ADJUSTED_HEIGHT, demoStep, isOver => {
      if (!isOver) return;
      position.value = ADJUSTED_HEIGHT;
      scheduleOnRN(endDemonstration);
    });
    offset.value = withSequence(
      ...steps,
      withDelay(AnimationDurations.delayed - AnimationDurations.standard, back),
    );
  }, [isStill, offset, position]);

  const dongBell = () => {
    log({ dongBell: true });
    quietly(() =>
      sound.play(require('../../../../assets/finStrength/sound/ting.wav')).finally(() => {
        isRinging.value = false;
      }),
    );
  };
  /** Above the track hangs the bell. */
  function touchBell(place: number) {
    'worklet';
    if (place >= 0 || isRinging.value) return;
    isRinging.value = true;
    scheduleOnRN(dongBell);
  }
  function restAt(place: number) {
    'worklet';
    position.value = withinTrack(place);
    scheduleOnRN(setRestingAt, position.value / ADJUSTED_HEIGHT);
  }
  function glideTo(place: number) {
    'worklet';
    touchBell(place);
    restAt(place);
    offset.value = withTiming(place, bubbleAnimationObject);
  }

  const logStart = () => log({ movedFinStrength: true });
  const logRelease = (place: number) => log({ releaseValue: place / ADJUSTED_HEIGHT });
  const canMove = isGuessing && !isDemonstrating;
  const drag = Gesture.Pan()
    .withTestId('fin_strength_handle')
    .enabled(canMove)
    .minDistance(1)
    .onStart(() => {
      lastMove.value = 0;
      scheduleOnRN(logStart);
    })
    .onChange(({ changeY }) => {
      lastMove.value = changeY;
      position.value += changeY;
      offset.value = position.value;
      if (position.value >= 0) isRinging.value = false;
      touchBell(position.value);
    })
    .onEnd(() => {
      const place = position.value;
      scheduleOnRN(logRelease, place);
      if (Math.abs(lastMove.value) >= FLING) {
        glideTo(place + FLING_REACH * lastMove.value);
        return;
      }
      restAt(place);
      offset.value = position.value;
    });

  const showAt = useCallback(
    (place: number) => {
      position.value = place * ADJUSTED_HEIGHT;
    },
    [position],
  );

  return {
    value,
    offset,
    drag,
    isDemonstrating,
    canMove,
    restingAt,
    /** For those who don't drag: by a share of the track, upwards. */
    step: (share: number) => glideTo(position.value - share * ADJUSTED_HEIGHT),
    /** The display goes there at once, whatever the handle does. */
    showAt,
    glideTo,
  };
}
