import { SCREEN_HEIGHT } from '@/ui/tokens/screenScaleUtils';

/** On the lowest phones everything is smaller, so that nothing has to scroll. */
export const SHRINK = SCREEN_HEIGHT < 640 ? 0.62 : SCREEN_HEIGHT < 740 ? 0.8 : 1;

/** Of the card that is dragged, and of the box that it belongs into. */
export const CARD = { width: 184 * SHRINK, height: 158 * SHRINK };

/** Where the box and the hand lie, below the top of the card at rest. */
export type DropArea = { y: number; height: number };

/** Whether a card that was moved down by so much lies over them. */
export const isInDropZone = (moved: number, { y, height }: DropArea, cardHeight = CARD.height) =>
  moved + cardHeight > y && moved < y + height;

const HEADING = 64;
/** After the congratulation comes the user's name: the longer it is, the smaller both are. */
export function successLineHeight(name = '') {
  if (name.length > 25) return 24;
  return name.length > 15 ? 44 : HEADING;
}
export const headingSize = HEADING;
