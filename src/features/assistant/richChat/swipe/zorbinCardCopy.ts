/*
 * Holds the words and button faces of the cards for each type of data. The ratings serve as keys,
 * so buttons, their labels and the stamp all look up the same entry.
 */
import { ZorbinDataType, ZorbinRating } from './swipeCardEnums';

const { NEGATIVE, NEUTRAL, POSITIVE } = ZorbinRating;

type Copy = {
  /** Faces of the buttons, with their sizes. A rating without one can't be given. */
  emojis: Partial<Record<ZorbinRating, { emoji: string; size: number }>>;
  /**
   * Ratings may lack a word, as neutral does for bills, but the summary needs both of its texts.
   */
  text: Partial<Record<ZorbinRating, string>> & { prompt: string; done: string };
};

export const zorbinCardCopy: Record<ZorbinDataType, Copy> = {
  [ZorbinDataType.TRANSACTIONS]: {
    emojis: {
      [NEGATIVE]: { emoji: '👎', size: 16 },
      [NEUTRAL]: { emoji: '🤷‍♀️', size: 22 },
      [POSITIVE]: { emoji: '👍', size: 16 },
    },
    text: {
      [NEGATIVE]: 'Regret it',
      [NEUTRAL]: 'Unavoidable',
      [POSITIVE]: 'Worth it',
      prompt: "Say 'Zorbin' to play more",
      done: "You're done for today",
    },
  },
  [ZorbinDataType.BILLS]: {
    emojis: { [NEGATIVE]: { emoji: '👈', size: 22 }, [POSITIVE]: { emoji: '👉', size: 22 } },
    text: {
      [NEGATIVE]: 'Ditch',
      [POSITIVE]: 'Keep',
      prompt: 'Take a look 👉',
      done: "You're done swiping",
    },
  },
};
