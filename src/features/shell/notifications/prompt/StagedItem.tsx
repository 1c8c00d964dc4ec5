import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { registrationTimings } from '@/features/wayIn/registration/registrationTimings';
import { type Motion, Moving } from '@/ui/animation/Moving';

const { START_TIME, OFFSET_TIME } = registrationTimings;

type Stage = { active: boolean; index: number; noDelay?: boolean };
type Motions = { active: boolean; animationIn?: Motion; animationOut?: Motion };

/** Milliseconds until an item of a page that builds up comes in. */
export function calculateDelay({ active, noDelay, index }: Stage): number {
  if (!active) return 0;
  return (noDelay ? 0 : START_TIME) + index * OFFSET_TIME;
}

export const selectAnimation = ({
  active,
  animationIn = 'fadeInUp',
  animationOut = 'fadeOutDown',
}: Motions): Motion => (active ? animationIn : animationOut);

type Props = Stage &
  Motions & {
    duration?: number;
    iterationCount?: number;
    styles?: StyleProp<ViewStyle>;
    onAnimationEnd?: () => void;
    children?: ReactNode;
  };

/** Comes in when it is its turn, one item of a page after the other. */
export const StagedItem = ({
  duration,
  iterationCount,
  styles,
  onAnimationEnd,
  children,
  ...stage
}: Props) => (
  <Moving
    motion={selectAnimation(stage)}
    delay={calculateDelay(stage)}
    duration={duration}
    iterationCount={iterationCount}
    onMotionEnd={onAnimationEnd}
    style={styles}
  >
    {children}
  </Moving>
);
