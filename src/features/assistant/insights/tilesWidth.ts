import { Dimensions } from 'react-native';
import { TextSize } from '@/ui/text/Text';

/** Of a row of two tiles, in points; fixed when the app starts. */
export const TILES_WIDTH = Math.max(300, Dimensions.get('window').width - 20);
export const TILE_HEIGHT = 200;
/** Kept for the heading of a group. */
export const TILES_TITLE_HEIGHT = 54;

/** A single tile takes half the row, none takes no fixed width. */
export const tilesWidth = (count: number) =>
  count > 1 ? TILES_WIDTH : count === 1 ? TILES_WIDTH / 2 : undefined;

export const getLineSizeHeight = (isSmall?: boolean | null) =>
  isSmall ? TextSize.MEDIUM_TITLE : TextSize.LARGE_TITLE;
