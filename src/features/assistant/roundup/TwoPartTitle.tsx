import { type ReactNode, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { elastic } from '@/ui/animation/curves';
import { AnimationDurations } from '@/ui/tokens/durations';

const { normal } = AnimationDurations;
const spring = elastic(1.1);

type Props = {
  /** Both parts wait outside until this is set. */
  animateIn: boolean;
  /** Milliseconds, to which half a second comes. */
  delay?: number;
  Top: ReactNode;
  Bottom: ReactNode;
};

/** Two headlines that meet: one comes from the left, the other from the right. */
export function TwoPartTitle({ animateIn, delay = 0, Top, Bottom }: Props) {
  const { width } = useWindowDimensions();
  return (
    <>
      <Part isShown={animateIn} delay={delay} start={-width}>
        {Top}
      </Part>
      <Part isShown={animateIn} delay={delay} start={width}>
        {Bottom}
      </Part>
    </>
  );
}

type PartProps = { isShown: boolean; delay: number; start: number; children: ReactNode };

function Part({ isShown, delay, start, children }: PartProps) {
  const outside = useMemo(() => ({ transform: [{ translateX: start }] }), [start]);
  const arrive = useMemo<Motion>(
    () => ({
      keyframes: { from: outside, to: { transform: [{ translateX: 0 }] } },
      duration: normal,
      delay: delay + normal,
      easing: spring,
    }),
    [outside, delay],
  );
  return (
    <Clip motion={isShown ? arrive : undefined} style={!isShown && outside}>
      {children}
    </Clip>
  );
}
