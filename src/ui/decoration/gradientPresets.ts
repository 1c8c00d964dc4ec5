/*
 * Keeps the named gradients as lists of colours that a linear gradient can draw. `GRADIENT` gives
 * callers the names, and its values are the keys of `gradientPresets`, where `Gradient` looks the
 * colours up. A new gradient therefore needs an entry in both, under the same string.
 */
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { hexToRgba } from '@/ui/tokens/colorUtils';

/** The app's recurring gradients, and the colours of each from its start to its end. */
export const GRADIENT = {
  BACKGROUND: 'background',
  BACKGROUND_REVERSED: 'background_reversed',
  DARK_TRANSPARENT: 'dark_transparent',
  DARK_TRANSPARENT_REVERSED: 'dark_transparent_reversed',
  TRANSPARENT: 'transparent',
  GOAL_IMAGE: 'goal_image',
  BLUE_BACKGROUND: 'blue_transparent',
  DARK_BLUE_BACKGROUND: 'dark_blue',
  SHORT_BLUE_GRADIENT: 'shorterBlueGradient',
  LONG_BLUE_GRADIENT: 'longerBlueGradient',
  BLUE_TO_GREY: 'blueToGrey',
  LONG_BLUE_TO_GREY: 'longBlueToGrey',
  DARK_TO_LIGHT_BLUE: 'darkToLightBlue',
  LIGHT_BLUE_TO_BACKGROUND: 'lightBlueToBackground',
  WHITE_TO_GREEN: 'whiteToGreen',
  WHITE_TO_BACKGROUND: 'whiteToBackground',
  WHITE_TO_TRANSPARENT: 'whiteToTransparent',
  WHITE_TO_WHITE: 'whiteToWhite',
  DARK_BLUE_TO_GREY: 'darkBlueToGrey',
  DARK_BLUE_TO_LIGHT_BLUE: 'darkBlueToLightBlue',
  BUBBLE_GRADIENT: 'bubbleGradient',
  WAITLIST_PURPLE_PINK: 'waitlistPurplePink',
  TUTORIAL_RED: 'tutorialRed',
  TUTORIAL_RED_REVERSED: 'tutorialRedReversed',
  RED_TO_TRANSPARENT: 'redToTransparent',
  GREEN_TO_GREY: 'greenToGrey',
  CREDIT_SCORE_CTA_POOR_TO_EXCELLENT: 'creditScoreCtaPoorToExcellent',
  CREDIT_SCORE_CTA_POOR_TO_GOOD: 'creditScoreCtaPoorToGood',
  CREDIT_SCORE_POOR_TO_EXCELLENT: 'creditScorePoorToExcellent',
  CREDIT_SCORE_POOR_TO_VERY_GOOD: 'creditScorePoorToVeryGood',
  CREDIT_SCORE_POOR_TO_GOOD: 'creditScorePoorToGood',
  CREDIT_SCORE_POOR_TO_FAIR: 'creditScorePoorToFair',
  CREDIT_SCORE_POOR: 'creditScorePoor',
} as const;
/**
 * Shares its name with the constant, so one import serves as value and as type. It is the union of
 * the strings, not of the constant's keys: `GRADIENT.BLUE_BACKGROUND` stands for
 * 'blue_transparent', and that string finds the colours.
 */
export type GRADIENT = (typeof GRADIENT)[keyof typeof GRADIENT];

/**
 * The five score colours are opaque, and the score presets below list them from the best down to
 * `poor`. `creditScorePoorToGood`, for instance, starts with `good`, passes `fair` and ends with
 * `poor`, so the direction of the drawn line decides on which side the best one lies.
 */
const poor = 'rgba(255, 49, 107, 1)';
const fair = 'rgba(137, 96, 217, 1)';
const good = 'rgba(108, 124, 225, 1)';
const veryGood = 'rgba(76, 170, 239, 1)';
const excellent = 'rgba(33, 219, 176, 1)';

/**
 * No positions are given, so colours spread evenly: the four of `goal_image` stand at 0, 1/3, 2/3
 * and 1, and its shade is gone after the first third. A list needs at least two colours, which is
 * why `creditScorePoor` repeats its only one. Fades such as `background` keep the same red, green
 * and blue at zero opacity, so no darker tone appears halfway. `Gradient` falls back on
 * `transparent` for a name it doesn't find, so that entry must stay. `satisfies` makes a missing
 * preset a type error and still keeps the length of each list in its type.
 */
export const gradientPresets = {
  background: ['rgba(245, 246, 250, 0)', 'rgba(245, 246, 250, 1)'],
  background_reversed: ['rgba(245, 246, 250, 1)', 'rgba(245, 246, 250, 0)'],
  dark_transparent: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.3)'],
  dark_transparent_reversed: ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0)'],
  transparent: ['transparent', 'transparent'],
  goal_image: ['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)'],
  blue_transparent: ['rgba(8, 21, 255, 1)', 'rgba(245, 246, 250, 1)'],
  dark_blue: ['rgba(7, 18, 229, 1)', 'rgba(7, 18, 229, 0.7)'],
  shorterBlueGradient: ['rgba(0, 21, 209, 1)', 'rgba(8, 21, 255, 1)'],
  longerBlueGradient: ['rgba(0, 19, 188, 1)', 'rgba(8, 21, 255, 1)'],
  blueToGrey: ['rgba(0, 21, 209, 1)', 'rgba(245, 246, 250, 1)'],
  longBlueToGrey: ['rgba(0, 19, 188, 1)', 'rgba(245, 246, 250, 1)'],
  darkToLightBlue: ['#0400aa', '#0f00fd'],
  lightBlueToBackground: ['#0f00fd', colors.background],
  whiteToGreen: [colors.white, 'rgba(218, 255, 228, 0.6)'],
  whiteToBackground: [colors.white, colors.background],
  whiteToTransparent: [colors.white, 'rgba(255, 255, 255, 0)'],
  whiteToWhite: ['rgba(255, 255, 255, 0.15)', 'rgba(255, 255, 255, 0.15)', 'rgba(255, 255, 255, 0.08)'],
  darkBlueToGrey: ['rgba(8, 21, 159, 1)', 'rgba(245, 246, 250, 1)'],
  darkBlueToLightBlue: ['rgba(8, 21, 159, 1)', 'rgba(8, 21, 255, 1)'],
  bubbleGradient: ['rgba(230, 232, 255, 0.51)', 'rgba(244, 245, 255, 0.51)'],
  waitlistPurplePink: ['rgba(151,150,240,0.3)', 'rgba(251,199,212,0.3)'],
  tutorialRed: ['rgba(255, 122, 123, .6)', 'rgba(255, 122, 123, 1)'],
  tutorialRedReversed: ['rgba(255, 122, 123, 1)', 'rgba(255, 122, 123, .6)'],
  redToTransparent: ['rgba(255, 122, 132, 0.5)', 'rgba(255, 122, 132, 1)'],
  greenToGrey: ['rgba(200, 255, 227, 1)', 'rgba(239, 237, 255, 1)'],
  creditScoreCtaPoorToExcellent: [
    hexToRgba(rebrandColors.greenTint1, 1),
    hexToRgba(rebrandColors.skyBlue, 1),
    hexToRgba(rebrandColors.strawberry, 1),
  ],
  creditScoreCtaPoorToGood: [hexToRgba(rebrandColors.skyBlue, 1), hexToRgba(rebrandColors.strawberry, 1)],
  creditScorePoorToExcellent: [excellent, veryGood, good, fair, poor],
  creditScorePoorToVeryGood: [veryGood, good, fair, poor],
  creditScorePoorToGood: [good, fair, poor],
  creditScorePoorToFair: [fair, poor],
  creditScorePoor: [poor, poor],
} satisfies Record<GRADIENT, readonly [string, string, ...string[]]>;
