/*
 * Brings an eye in from one window width to the right, while it rocks and turns its gaze to random
 * points. The interval calls `lookAt`, the hook answers with a new angle, and the render hands
 * that to the `EyeBall`.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { randomness } from '@/platform/randomness';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { useReducedMotion } from '@/ui/animation/css';
import { calculateEyeBallDimensions, EyeBall, useEyeBallPositions } from '@/ui/decoration/EyeBall';
import { Rotate } from '@/ui/decoration/Rotate';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useInterval } from '@/utils/hooks';
import type { IllustrationProps } from './illustration';

const WIDTH = 300;
/**
 * One object serves the hook, the `Rotate` and the `EyeBall`, so the place that the gaze is
 * reckoned from is the place where the eye is drawn.
 */
const eye = { left: 0, top: 0, ...calculateEyeBallDimensions(WIDTH) };
const somewhere = () => randomness.number() * WIDTH;

/** An eye that wanders in from the right, and looks about. */
export function EyeBallAnimation({ delay = 0 }: IllustrationProps) {
  const { width } = useWindowDimensions();
  // With reduced motion the interval gets no duration, and the gaze is not sent about.
  const isStill = useReducedMotion();
  // The hook takes a list of eyes and gives a list of angles, hence the nested pattern. The angle
  // is 0 if there is none yet.
  const [[angle = 0], lookAt] = useEyeBallPositions([eye]);
  useInterval(
    () => lookAt({ x: somewhere(), y: somewhere() }),
    isStill ? undefined : AnimationDurations.splashScreenRedirect,
  );
  const arrive = useMemo<Motion>(
    () => ({
      keyframes: { from: { transform: [{ translateX: width }] }, to: { transform: [{ translateX: 0 }] } },
      duration: AnimationDurations.delayed,
      delay,
    }),
    [width, delay],
  );
  return (
    <Clip aria-hidden motion={arrive} style={styles.block}>
      <Rotate distance={30} duration={AnimationDurations.ages} style={eye}>
        <EyeBall {...eye} rotateAngle={angle} />
      </Rotate>
    </Clip>
  );
}

const styles = StyleSheet.create({ block: { height: 150, marginTop: -37.5, alignItems: 'flex-end' } });
