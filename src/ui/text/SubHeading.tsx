/*
 * Draws a heading in the heading typeface. Its own look, an optional line height and the caller's
 * `style` are merged in that order by `withOwnCut`, so the caller wins, and a weight given there
 * picks the matching cut outside iOS.
 */
import { Text, type TextProps } from 'react-native';
import type { TextLook } from './BaseText';
import { getHeadingFontFamily, HeaderWeight, withOwnCut } from './typefaces';

type Props = TextProps &
  Pick<TextLook, 'size' | 'centered' | 'lineHeight' | 'uppercase'> & { weight?: HeaderWeight };

export function SubHeading({
  weight = HeaderWeight.REGULAR,
  size = 22,
  centered,
  lineHeight,
  uppercase,
  style,
  ...props
}: Props) {
  return (
    <Text
      {...props}
      style={withOwnCut([
        {
          fontFamily: getHeadingFontFamily(weight),
          fontSize: size,
          textAlign: centered ? 'center' : 'auto',
          textTransform: uppercase ? 'uppercase' : 'none',
        },
        Boolean(lineHeight) && { lineHeight },
        style,
      ])}
    />
  );
}
