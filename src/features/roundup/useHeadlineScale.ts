import { useWindowDimensions } from 'react-native';

/** The longest line at its full size, and what stays free on both sides of it, in points. */
const LONGEST = 402;
const MARGINS = 24;

/** By how much huge words shrink, so that their lines break in the same places on every phone. */
export const useHeadlineScale = () => Math.min(1, (useWindowDimensions().width - MARGINS) / LONGEST);
