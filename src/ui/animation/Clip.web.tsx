import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { toFrames } from './browserMotion';
import type { Motion } from './Clip';
import { useReducedMotion } from './css';

/** The browser is told of the motion itself: keyframes in a style sheet would have it restyle the whole page for each. */
export function Clip({ motion, style, ...props }: ViewProps & { motion?: Motion }) {
  const { keyframes, duration, delay = 0, easing = 'ease-in-out', isLoop = false } = motion ?? {};
  const curve = String(easing);
  const isStill = useReducedMotion();
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    if (!keyframes || (isLoop && isStill)) return;
    const element = view.current as unknown as HTMLElement;
    const animation = element.animate(toFrames(keyframes, curve), {
      duration: isStill ? 1 : duration,
      delay,
      iterations: isLoop ? Number.POSITIVE_INFINITY : 1,
      fill: 'both',
    });
    return () => animation.cancel();
  }, [keyframes, duration, delay, curve, isLoop, isStill]);

  return <View {...props} ref={view} style={style} />;
}
