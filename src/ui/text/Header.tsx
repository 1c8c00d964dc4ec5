/*
 * Draws headings through `BaseText`, in a font family picked from weight and italic.
 */
import type { TextProps } from 'react-native';
import { BaseText, type TextLook } from './BaseText';
import { getHeadingFontFamily, HeaderWeight } from './typefaces';

export { getHeadingFontFamily, HeaderWeight };

export type HeaderProps = TextProps & TextLook & { weight?: HeaderWeight };

/** A heading, in the compressed face. */
export function Header({ weight = HeaderWeight.REGULAR, italic, ...props }: HeaderProps) {
  // The spread comes first, so callers can't replace the role or the font scaling.
  return (
    <BaseText
      {...props}
      fontFamily={getHeadingFontFamily(weight, italic)}
      accessibilityRole="header"
      allowFontScaling={false}
    />
  );
}
