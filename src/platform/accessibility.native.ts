/*
 * Asks the phone for six accessibility settings at once and answers with one object of booleans. A
 * question that rejects counts as off, so one unknown setting does not spoil the other five.
 */
import { AccessibilityInfo } from 'react-native';
import type { Accessibility } from './accessibility';

/** Android does not know every setting: what can't be asked is off. */
const ask = (setting: () => Promise<boolean>) => setting().catch(() => false);

export const accessibility: Accessibility = {
  async settings() {
    // These names are matched to the questions by position alone. All are booleans, so a changed
    // order would swap flags without a type error.
    const [bold, grey, inverted, still, opaque, spoken] = await Promise.all([
      ask(AccessibilityInfo.isBoldTextEnabled),
      ask(AccessibilityInfo.isGrayscaleEnabled),
      ask(AccessibilityInfo.isInvertColorsEnabled),
      ask(AccessibilityInfo.isReduceMotionEnabled),
      ask(AccessibilityInfo.isReduceTransparencyEnabled),
      ask(AccessibilityInfo.isScreenReaderEnabled),
    ]);
    return {
      isBoldTextEnabled: bold,
      isGrayscaleEnabled: grey,
      isInvertColorsEnabled: inverted,
      isReduceMotionEnabled: still,
      isReduceTransparencyEnabled: opaque,
      isScreenReaderEnabled: spoken,
    };
  },
};
