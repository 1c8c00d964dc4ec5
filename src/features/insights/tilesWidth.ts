import { Dimensions } from 'react-native';

/** Of a grid of findings, in points. */
const TILES_WIDTH = Math.max(300, Dimensions.get('window').width - 20);

/** A single one takes half the grid, none takes no fixed width. */
export const tilesWidth = (count: number) =>
  count > 1 ? TILES_WIDTH : count === 1 ? TILES_WIDTH / 2 : undefined;
