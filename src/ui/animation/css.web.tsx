import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { CSSAnimationKeyframes, CSSStyle } from 'react-native-reanimated';
import { writeTransform } from './browserMotion';

// A browser moves views by their styles without help. The animation library, which would be the largest part of what the
// start loads, comes with the first screen that needs the rest of it.

type Style = Record<string, unknown>;

const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');
export const useReducedMotion = () => stillness.matches;

export const cubicBezier = (...points: [number, number, number, number]) => `cubic-bezier(${points.join()})`;

const each = (write: (value: any) => unknown) => (value: unknown) => [value].flat().map(write).join();
const time = each(value => (typeof value === 'number' ? `${value}ms` : value));

/** Styles name these as in scripts, and count times in milliseconds. */
const writers: Record<string, (value: unknown) => string> = {
  animationDuration: time,
  animationDelay: time,
  animationTimingFunction: each(String),
  animationIterationCount: each(count => (count === Number.POSITIVE_INFINITY ? 'infinite' : count)),
  transitionProperty: each((name: string) => name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)),
  // Whoever asks for less motion sees where it ends.
  transitionDuration: value => (stillness.matches ? '0ms' : time(value)),
  transitionDelay: time,
  transitionTimingFunction: each(String),
};

const written = (style: Style) =>
  Object.fromEntries(Object.entries(style).map(([key, value]) => [key, writers[key]?.(value) ?? value]));

const rules = new WeakMap<CSSAnimationKeyframes, object>();

/** The toolkit writes keyframes into the page only for styles that are made once. */
function toRule(keyframes: CSSAnimationKeyframes) {
  if (!rules.has(keyframes)) {
    const animationKeyframes = Object.fromEntries(
      Object.entries(keyframes as Record<string, Style>).map(([place, { transform, ...style }]) => [
        place,
        { ...written(style), transform: Array.isArray(transform) ? writeTransform(transform) : transform },
      ]),
    );
    rules.set(keyframes, StyleSheet.create({ rule: { animationKeyframes } as ViewStyle }).rule);
  }
  return rules.get(keyframes);
}

/** Leaves what is known to the toolkit as it is. */
function write(style: unknown): unknown {
  if (Array.isArray(style)) return style.map(write);
  if (!style || typeof style !== 'object') return style;
  if (!Object.keys(style).some(key => key in writers)) return style;
  const { animationName, ...others } = style as Style;
  return [animationName ? toRule(animationName as CSSAnimationKeyframes) : undefined, written(others)];
}

const createAnimatedComponent = <Props extends { style?: any }>(Component: ComponentType<Props>) =>
  function Moved({ style, ...props }: Omit<Props, 'style'> & { style?: StyleProp<CSSStyle<ViewStyle>> }) {
    return <Component {...(props as unknown as Props)} style={write(style)} />;
  };

export const Animated = {
  View: createAnimatedComponent(View),
  Text: createAnimatedComponent(Text),
  createAnimatedComponent,
};
