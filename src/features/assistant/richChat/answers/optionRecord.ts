import type { QuizOption } from '../flow/richChatFlow';

/** How an option of a quiz stands. The value names its colour. */
export const OptionStatus = {
  SELECTED: 'selectedColor',
  UNSELECTED: 'unselectedColor',
  CORRECT: 'correctColor',
  INCORRECT: 'incorrectColor',
} as const;
export type OptionStatus = (typeof OptionStatus)[keyof typeof OptionStatus];

export type OptionRecord = QuizOption & {
  status: OptionStatus;
  /** Right, and chosen. */
  isAnsweredCorrectly?: boolean;
  /** Wrong, and left alone. */
  inactive?: boolean;
};
