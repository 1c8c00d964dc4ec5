/**
 * Holds the game's fixed texts; the length of BUBBLE_STRINGS also sets how many levels the track
 * is divided into.
 */
export const finStrengthCopy = {
  /** The levels, the strongest first. */
  BUBBLE_STRINGS: ['💪 thriving', '👌 pretty good', '👍 doing ok', '👉 getting by', '🤞 surviving'],
  INSTRUCTION: 'Slide to guess',
  GUESS: 'Your guess',
  GUESS_BUTTON: 'Done guessing',
  REVEAL_BUTTON: 'Hit it!',
  BACK_TO_CHAT_BUTTON: 'Back to chat',
};
