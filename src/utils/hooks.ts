import {
  type DependencyList,
  type EffectCallback,
  useEffect,
  useEffectEvent,
  useInsertionEffect,
  useRef,
} from 'react';
import { Animated } from 'react-native';

/** The value of the draw before; on the first draw the value itself. */
export function usePrevious<T>(value: T): T {
  const previous = useRef(value);
  useEffect(() => {
    previous.current = value;
  }, [value]);
  return previous.current;
}

/**
 * The newest value, for what is called at any time: a gesture, the end of an animation. It is noted as a drawing is shown,
 * and not while React may still throw that away. What only effects call is a `useEffectEvent`, but not in a component that
 * `memo` wraps: there React 19.2 keeps the first one for ever.
 */
export function useNewest<T>(value: T) {
  const newest = useRef(value);
  useInsertionEffect(() => {
    newest.current = value;
  });
  return newest;
}

/** Runs once, as the component is first drawn, with what is known then. What it gives back runs as the component goes. */
export function useOnOpen(open: EffectCallback) {
  const run = useEffectEvent(open);
  useEffect(() => run(), []);
}

/** Calls the newest callback every `delay` milliseconds; without a delay it rests. */
export function useInterval(callback: () => void, delay: number | null | undefined) {
  const call = useEffectEvent(callback);
  useEffect(() => {
    if (!delay) return;
    const timer = setInterval(() => call(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}

/** Calls the function of the first draw when the component goes. */
export function useOnUnmount(callback: () => void) {
  const firstCallback = useRef(callback);
  useEffect(() => () => firstCallback.current(), []);
}

/** Runs the animation after the first draw and whenever a dependency has changed. */
export function useAnimation(
  value: Animated.Value | Animated.ValueXY,
  settings: Animated.TimingAnimationConfig,
  dependencies?: DependencyList,
  onEnd?: Animated.EndCallback,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what restarts the animation
  useEffect(() => Animated.timing(value, settings).start(onEnd), dependencies);
}

/** As `useAnimation`, over and over. */
export function useAnimationLoop(
  value: Animated.Value | Animated.ValueXY,
  settings: Animated.TimingAnimationConfig,
  dependencies?: DependencyList,
  onEnd?: Animated.EndCallback,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what restarts the animation
  useEffect(() => Animated.loop(Animated.timing(value, settings)).start(onEnd), dependencies);
}
