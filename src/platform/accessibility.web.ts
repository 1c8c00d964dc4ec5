import type { Accessibility } from './accessibility';

const prefers = (query: string) => window.matchMedia(`(${query})`).matches;

/** A browser tells no page of a screen reader, nor of bold or grey text. */
export const accessibility: Accessibility = {
  settings: async () => ({
    isBoldTextEnabled: false,
    isGrayscaleEnabled: false,
    isInvertColorsEnabled: prefers('inverted-colors: inverted'),
    isReduceMotionEnabled: prefers('prefers-reduced-motion: reduce'),
    isReduceTransparencyEnabled: prefers('prefers-reduced-transparency: reduce'),
    isScreenReaderEnabled: false,
  }),
};
