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
 * The newest value, for what is called at any time: a gesture, the end of an animation. It is noted as a drawing is
 * shown, and not while React may still throw that away. What only effects call is a `useEffectEvent`, but not in a
 * component that `memo` wraps: there React 19.2 keeps the first one for ever.
 */
export function useNewest<T>(value: T) {
  const newest = useRef(value);
  useInsertionEffect(() => {
    newest.current = value;
  });
  return newest;
}

/**
 * Runs once, as the component is first drawn, with what is known then. What it gives back runs as the component goes.
 * React may take effects down and up again: then only what was taken down is done once more, so whoever gives something
 * back logs and fetches in another call.
 */
export function useOnOpen(open: EffectCallback) {
  const run = useEffectEvent(open);
  const isDone = useRef(false);
  useEffect(() => {
    if (isDone.current) return;
    const close = run();
    isDone.current = !close;
    return close;
  }, []);
}

/**
 * Acts as the component is first drawn, and whenever one of the values has changed since. It is for what leaves a trace,
 * such as an event or a request: React may take effects down and up again, and that changes no value.
 */
export function useOnChange(act: () => void, values: DependencyList) {
  const newest = useNewest(act);
  const former = useRef<DependencyList | undefined>(undefined);
  useEffect(() => {
    const isChanged = values.some(
      (value, index) => !former.current || !Object.is(value, former.current[index]),
    );
    former.current = values;
    if (isChanged) newest.current();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what counts
  }, values);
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

/** Calls the function of the first draw when the component goes, and not when React puts its effects up again at once. */
export function useOnUnmount(callback: () => void) {
  const firstCallback = useRef(callback);
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
      queueMicrotask(() => {
        if (!isThere.current) firstCallback.current();
      });
    };
  }, []);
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
