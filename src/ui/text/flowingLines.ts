import { Dimensions } from 'react-native';

/** Points at the usual text size, between the narrowest phones and the others. */
const USUAL_WIDTH = 360;

/**
 * Line breaks within a sentence were set for the usual text on a usual phone. Where lines hold fewer words, each would
 * leave a scrap behind: there the sentence flows by itself.
 */
export function withFlowingLines<T>(text: T, isScaling = true): T | string {
  if (typeof text !== 'string' || !text.includes('\n')) return text;
  const { width, fontScale } = Dimensions.get('window');
  if (width / (isScaling ? fontScale : 1) >= USUAL_WIDTH) return text;
  return text.replace(/(?<=[\p{L}\d,;…]) ?\n ?(?=\p{Ll})/gu, ' ');
}

/** A blank that was left beside a line break would push its line out of the column. */
export const withStraightEdge = <T>(text: T): T | string =>
  typeof text === 'string' ? text.replace(/((?<! ) )?\n( (?! ))?/g, '\n') : text;
