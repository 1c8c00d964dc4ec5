/*
 * Builds a view style for each depth once, when the module loads. Colour, offset and blur count on
 * iOS and the web; Android gets `raised` alone, so all five depths look the same there.
 */
import type { ViewStyle } from 'react-native';
import { castShadow } from './castShadow';
import { colors, rebrandColors } from './colors';

/** How far a surface stands out from the page. */
export enum Shadows {
  /**
   * Numbering starts at 0, so this depth is falsy: test for undefined instead.
   */
  Depth01,
  Depth02,
  Depth03,
  Depth04,
  Depth05,
}

const raised = { borderWidth: 0, elevation: 1 };
const { black } = rebrandColors;

export const shadows: Record<Shadows, ViewStyle> = {
  [Shadows.Depth01]: castShadow({ color: colors.black, x: 0, y: 6, opacity: 0.07, blur: 3.62 }, raised),
  [Shadows.Depth02]: castShadow({ color: colors.black, x: 0, y: 0, opacity: 0.1, blur: 10 }, raised),
  [Shadows.Depth03]: castShadow({ color: black, x: 0, y: 2, opacity: 0.2, blur: 2 }, raised),
  [Shadows.Depth04]: castShadow({ color: black, x: 0, y: 2.5, opacity: 0.3, blur: 4 }, raised),
  [Shadows.Depth05]: castShadow({ color: black, x: 2, y: 2, opacity: 0.5, blur: 8 }, raised),
};
