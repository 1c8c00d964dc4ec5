import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 414;

/** A length in the design, in points of the present window. */
export function scaledValue(value: number, designWidth = DESIGN_WIDTH): number {
  return Math.round((value * Dimensions.get('window').width) / (designWidth || DESIGN_WIDTH));
}
