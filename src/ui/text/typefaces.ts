import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

export const TextWeight = {
  REGULAR: 'Regular',
  MEDIUM: 'Medium',
  SEMIBOLD: 'SemiBold',
  BOLD: 'Bold',
} as const;
export type TextWeight = (typeof TextWeight)[keyof typeof TextWeight];

export const HeaderWeight = {
  REGULAR: 'Regular',
  MEDIUM: 'Medium',
  BOLD: 'Bold',
  BLACK: 'Black',
} as const;
export type HeaderWeight = (typeof HeaderWeight)[keyof typeof HeaderWeight];

/** The family of the body face: each of its cuts is a family of its own. */
export function getFontFamily(weight: TextWeight, italic = false): string {
  if (!italic) return `Archivo-${weight}`;
  return weight === TextWeight.REGULAR ? 'Archivo-Italic' : `Archivo-${weight}Italic`;
}

/** The same for the heading face, which Android knows by other names. */
export function getHeadingFontFamily(weight: HeaderWeight, italic = false): string {
  return Platform.OS === 'android'
    ? `GT-Flexa-Compressed-${weight}${italic ? '-Italic' : ''}`
    : `GTFlexa-Compressed${weight}${italic ? 'Italic' : ''}`;
}

const bodyCuts = [TextWeight.REGULAR, TextWeight.MEDIUM, TextWeight.SEMIBOLD, TextWeight.BOLD] as const;
const headingCuts = [
  HeaderWeight.REGULAR,
  HeaderWeight.MEDIUM,
  HeaderWeight.MEDIUM,
  HeaderWeight.BOLD,
  HeaderWeight.BOLD,
  HeaderWeight.BLACK,
] as const;

/** From 400 on, a cut for each hundred. */
const cutOf = <Cut>(cuts: readonly Cut[], weight: number): Cut =>
  cuts[Math.min(Math.max(Math.round(weight / 100) - 4, 0), cuts.length - 1)]!;

const weights: Record<string, number> = { normal: 400, bold: 700 };

/**
 * A style that asks for a weight gets the cut drawn for it. Only iOS finds that by itself; the others
 * would thicken the letters of the cut they have.
 */
export function withOwnCut(style: StyleProp<TextStyle>): TextStyle {
  const flat = StyleSheet.flatten(style) ?? {};
  const { fontFamily, fontWeight } = flat;
  if (!fontWeight || !fontFamily || Platform.OS === 'ios') return flat;

  const weight = weights[fontWeight] ?? Number(fontWeight);
  const italic = fontFamily.endsWith('Italic');
  if (Number.isNaN(weight)) return flat;
  if (fontFamily.startsWith('Archivo-')) {
    return { ...flat, fontFamily: getFontFamily(cutOf(bodyCuts, weight), italic), fontWeight: 'normal' };
  }
  if (/^GT-?Flexa/.test(fontFamily)) {
    const family = getHeadingFontFamily(cutOf(headingCuts, weight), italic);
    return { ...flat, fontFamily: family, fontWeight: 'normal' };
  }
  return flat;
}
