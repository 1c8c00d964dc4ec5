/**
 * The shape that each platform's implementation fills in: plain booleans behind a promise, with no
 * value for "unknown".
 */
export type AccessibilitySettings = {
  isBoldTextEnabled: boolean;
  isGrayscaleEnabled: boolean;
  isInvertColorsEnabled: boolean;
  isReduceMotionEnabled: boolean;
  isReduceTransparencyEnabled: boolean;
  isScreenReaderEnabled: boolean;
};

export type Accessibility = { settings(): Promise<AccessibilitySettings> };

export declare const accessibility: Accessibility;
