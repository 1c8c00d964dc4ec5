import { useWindowDimensions } from 'react-native';

/** The longest line at its full size, and what stays free beside it, in points. */
const LONGEST = 402;
const MARGINS = 24;
/** On a low phone the words rise as high as the page's cross. */
const CROSS = 36;
const LOW = 600;

/** By how much huge words shrink, so that their lines break in the same places on every phone. */
export function useHeadlineScale() {
  const { width, height } = useWindowDimensions();
  return Math.min(1, (width - MARGINS - (height < LOW ? CROSS : 0)) / LONGEST);
}
