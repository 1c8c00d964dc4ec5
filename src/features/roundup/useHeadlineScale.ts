import { useWindowDimensions } from 'react-native';

/** The narrowest window, in points, that has room for the longest lines at their full size. */
const WIDE_ENOUGH = 405;

/** By how much huge words shrink, so that their lines break in the same places on every phone. */
export const useHeadlineScale = () => Math.min(1, useWindowDimensions().width / WIDE_ENOUGH);
