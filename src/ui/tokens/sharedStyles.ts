/*
 * Holds shared sizes and ready-made styles, built once when the module loads. The shadows come
 * from `castShadow`, whose second argument is all that Android gets.
 */
import type { TextStyle } from 'react-native';
import { castShadow } from './castShadow';
import { colors } from './colors';

/**
 * `default` is 14, yet `sharedStyles.fonts.default` takes `normal`, which is 16.
 */
export const fontSizes = {
  xsmall: 10,
  small: 12,
  default: 14,
  defaultLarge: 15,
  normal: 16,
  medium: 20,
  mediumLarge: 24,
  large: 28,
  currencyLarge: 32,
  xlarge: 40,
  xxlarge: 60,
} as const;

export const styleConstants = {
  bubbleRadius: 20,
  quickReplyRadius: 21,
  barChartOpacity: 0.12,
  barChartRadius: 10,
} as const;

const raised = { borderWidth: 0, elevation: 1 };
/**
 * An explicit 0 also takes away an elevation from a style merged before it, which leaving the key
 * out would not.
 */
const flat = { elevation: 0 };

/**
 * Shadows without a second argument, such as `badgeDropShadow`, add nothing on Android. Where
 * `opacity` is left out it counts as 1. `satisfies` keeps values like 'bold' literal, as a plain
 * string would not fit `TextStyle`.
 */
export const sharedStyles = {
  bubbles: {
    border: { borderRadius: styleConstants.bubbleRadius },
    shadow: castShadow({ color: colors.black, x: 3, y: 0, opacity: 0.05, blur: 8 }),
  },
  shadow: {
    none: castShadow({ color: 'transparent', x: 0, y: 0, blur: 0 }, flat),
    dropShadow: castShadow({ color: colors.shadowLight, x: 13, y: 13, blur: 30 }, raised),
    iconDropShadow: castShadow({ color: colors.shadowLight, x: 3, y: 3, blur: 1 }, raised),
    badgeDropShadow: castShadow({ color: colors.black, x: 0, y: 6, opacity: 0.07, blur: 3.62 }),
    spotCarouselCardShadow: castShadow({ color: colors.black, x: 5, y: 8, opacity: 0.07, blur: 3.62 }),
    light: castShadow({ color: colors.white, x: 0, y: -15, blur: 15 }, raised),
    billShadow: castShadow({ color: colors.black, x: 0, y: 1, opacity: 0.3, blur: 2 }, raised),
    amountCardDropShadow: castShadow({ color: colors.black, x: 0, y: 8, opacity: 0.2, blur: 10 }, flat),
    cardShadow: castShadow({ color: colors.black, x: 0, y: 0, opacity: 0.1, blur: 10 }, flat),
    chatInputShadow: castShadow({ color: colors.black, x: 0, y: 2, opacity: 0.1, blur: 4 }, { elevation: 3 }),
  },
  fonts: {
    default: { fontSize: fontSizes.normal, fontWeight: 'normal', fontStyle: 'normal' } satisfies TextStyle,
    chatMessage: { color: colors.black },
    title: { fontWeight: 'bold', color: colors.black } satisfies TextStyle,
    emphasis: { fontWeight: 'bold', color: colors.blue } satisfies TextStyle,
    heading: { fontSize: fontSizes.medium },
  },
};
