/**
 * Names the values that the swipe cards share. Each constant has a type of the same name made from
 * its values, so one import serves both.
 */
export const StackThreshold = { NONE: 'none', LEFT: 'left', RIGHT: 'right', BOTTOM: 'bottom' } as const;
export type StackThreshold = (typeof StackThreshold)[keyof typeof StackThreshold];

export const ZorbinDataType = { TRANSACTIONS: 'transactions', BILLS: 'bills' } as const;
export type ZorbinDataType = (typeof ZorbinDataType)[keyof typeof ZorbinDataType];

export const ZorbinRating = { POSITIVE: 'positive', NEUTRAL: 'neutral', NEGATIVE: 'negative' } as const;
export type ZorbinRating = (typeof ZorbinRating)[keyof typeof ZorbinRating];

export const ZorbinInteractionType = { SWIPE: 'swipe', PRESS: 'press' } as const;
export type ZorbinInteractionType = (typeof ZorbinInteractionType)[keyof typeof ZorbinInteractionType];

/**
 * Any part may be missing: without an icon the cards show a grey area instead.
 */
export type ZorbinItem = {
  id?: string;
  icon?: string;
  description?: string;
  formattedAmount?: string;
  displayAmount?: string;
};
