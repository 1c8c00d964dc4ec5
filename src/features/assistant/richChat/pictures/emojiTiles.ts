import { randomness } from '@/platform/randomness';

/** Points. */
export const EMOJI_SIZE = 50;
/** Rows, and tiles in each. */
export const EMOJI_GRID = [4, 4] as const;

/** The number of a tile, counted row by row. */
export const getLinearValue = (row: number, column: number, rowLength: number) => row * rowLength + column;

/** The numbers of all tiles of one line. */
export const getRowOrColumnOfTiles = (isRow: boolean, count: number, index: number) =>
  Array.from({ length: count }, (_, step) => (isRow ? index * count + step : index + count * step));

export const getRandomBoolean = () => Math.round(randomness.number()) === 1;
