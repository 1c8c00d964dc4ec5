import type { SubscriptionTitle } from '../planEnums';

/** The plans that are cards, and fight for the user. */
export type PaidPlan = Exclude<SubscriptionTitle, 'free'>;

/** Of the card's body, and of the frame around it, in points. */
export const CARD_HEIGHT = 218;
export const BORDER_WIDTH = 5;

/** Of the texts on a card with the system's text size. The cards are of one height, by which they change places. */
export const growth = { maxFontSizeMultiplier: 1.1 };

const GAP = 16;
const OUTER_HEIGHT = CARD_HEIGHT + 2 * BORDER_WIDTH;

/** How far the lower card stands below the upper one, and the height of both. */
export const LOWER_PLACE = OUTER_HEIGHT + GAP;
export const CARDS_HEIGHT = LOWER_PLACE + OUTER_HEIGHT;
/** Of one that has nobody to fight. */
export const LONE_CARD_HEIGHT = OUTER_HEIGHT + GAP;
