/**
 * Holds the placeholder and the two thumbs for rating an answer.
 */
export const messageRatingCopy = {
  SAY_SOMETHING: 'Say something...',
  EMOJIS: { THUMBS_UP: '👍', THUMBS_DOWN: '👎' },
} as const;
