/*
 * Draws an emoji centred in a coloured round bubble, with the size step used as an index into two
 * parallel arrays.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Bubble } from '@/ui/pictures/Bubble';
import { Text } from '@/ui/text/Text';

export const EmojiIconSize = { SMALL: 0, MEDIUM: 1, LARGE: 2 } as const;
export type EmojiIconSize = (typeof EmojiIconSize)[keyof typeof EmojiIconSize];

/**
 * Both arrays must keep the order of EmojiIconSize: MEDIUM is 1, so it gives a bubble of 60, a
 * font of 36 and a line height of 45.
 */
const diameters = [40, 60, 80] as const;
const fontSizes = [24, 36, 48] as const;

type Props = {
  emoji: string;
  size: EmojiIconSize;
  backgroundColor: string;
  style?: StyleProp<ViewStyle>;
};

export const EmojiIcon = ({ emoji, size, backgroundColor, style }: Props) => (
  <Bubble size={diameters[size]} color={backgroundColor} style={style}>
    <Text centered size={fontSizes[size]} lineHeight={fontSizes[size] * 1.25} allowFontScaling={false}>
      {emoji}
    </Text>
  </Bubble>
);
