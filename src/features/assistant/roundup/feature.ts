import { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import type { Feature } from '@/navigation/feature';

/** The story of the budget that has ended last. */
export const roundup: Feature = {
  screens: { BudgetRoundupScreen: () => import('./BudgetRoundupScreen') },
  messages: {
    [INTERACTIVE_MESSAGE_TYPES.BUDGET_ROUNDUP]: () => import('./RoundupInteractiveMessage'),
    roundup_intro: () => import('./RoundupIntro'),
  },
};
