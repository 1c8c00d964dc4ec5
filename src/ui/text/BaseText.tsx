import { type GestureResponderEvent, Platform, Text, type TextProps } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { withStraightEdge } from './flowingLines';
import { RichText } from './RichText';
import { withOwnCut } from './typefaces';

export type TextLook = {
  italic?: boolean;
  color?: string;
  /** Points, 14 unless given. */
  size?: number;
  centered?: boolean;
  lineHeight?: number;
  uppercase?: boolean;
  /** Resolves "**bold**" and "<user_currency>". */
  hasRichText?: boolean;
};

type Props = TextProps & Omit<TextLook, 'italic'> & { fontFamily: string };

/** What body text and headings have in common. */
export function BaseText({
  fontFamily,
  color = colors.black,
  size,
  centered,
  lineHeight,
  uppercase,
  hasRichText,
  style,
  children,
  ...props
}: Props) {
  const Element = hasRichText ? RichText : Text;
  return (
    <Element
      {...props}
      {...(props.accessibilityRole === 'link' && pressedByEnter(props.onPress))}
      style={withOwnCut([
        {
          fontFamily,
          color,
          fontSize: size || 14,
          textAlign: centered ? 'center' : 'auto',
          textTransform: uppercase ? 'uppercase' : 'none',
        },
        Boolean(lineHeight) && { lineHeight },
        style,
      ])}
    >
      {withStraightEdge(children)}
    </Element>
  );
}

/** For a text that is a link: browsers let Enter press only those of their own. */
export const pressedByEnter = (onPress: TextProps['onPress']) =>
  Platform.OS === 'web' && {
    onKeyDown: (event: GestureResponderEvent & { key: string }) => {
      if (event.key !== 'Enter') return;
      // It may lie in something that can be pressed as well.
      event.stopPropagation();
      onPress?.(event);
    },
  };
