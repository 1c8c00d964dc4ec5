import type { StyleProp, TextStyle } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';

// The widest of the heading face's capitals side by side, measured against the type size.
const LETTER_WIDTH = 0.5;
const LINE_HEIGHT = 0.92;

type Props = {
  children: string;
  /** The room it has, in points. */
  width: number;
  height: number;
  largestSize: number;
  maxLines: number;
  color: string;
  weight?: HeaderWeight;
  style?: StyleProp<TextStyle>;
};

/** A heading as large as its room allows. Its lines break where the text says so. */
export function PosterHeading({ children, width, height, largestSize, maxLines, style, ...look }: Props) {
  const lines = children.split('\n');
  const longest = Math.max(...lines.map(line => line.length));
  const size = Math.floor(
    Math.min(largestSize, width / (longest * LETTER_WIDTH), height / (lines.length * LINE_HEIGHT)),
  );
  return (
    <Header
      weight={HeaderWeight.BLACK}
      {...look}
      uppercase
      size={size}
      lineHeight={Math.round(size * LINE_HEIGHT)}
      // Only phones shrink by themselves, should a letter be wider still.
      numberOfLines={maxLines}
      adjustsFontSizeToFit
      style={style}
    >
      {children}
    </Header>
  );
}
