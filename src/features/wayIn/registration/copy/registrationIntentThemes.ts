/*
 * Maps a registration intent to the texts and picture of its card, and to those of the prompt for
 * notifications. Both tables are keyed by the same type, so a screen can look up its theme by the
 * intent without a fallback.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import type { RegistrationIntent } from '../signInEnums';

type CardTheme = { header: string; subheader: string; image: ImageName };
type PromptTheme = { header: string; features: readonly string[]; image: ImageName };

/**
 * Record demands an entry for every intent: a new one does not compile until it has a card here.
 */
export const registrationIntentCardTheme: Record<RegistrationIntent, CardTheme> = {
  budget: {
    header: 'Budget Coaching',
    subheader: 'I want Fenu to coach me on\ncrushing my money goals',
    image: ImageName.MOUTH_WITH_HEARTS,
  },
  cash_advance: {
    header: 'Get a cash advance',
    subheader: 'I want to avoid overdraft fees\nand stay on top of bills',
    image: ImageName.WINGED_MONEY_STANDARD,
  },
};

/**
 * The same holds for the prompts. The features are separate strings, in the order of the list.
 */
export const notificationsPromptTheme: Record<RegistrationIntent, PromptTheme> = {
  budget: {
    header: 'Don’t miss a damn thing',
    features: [
      'Budget updates with tailored coaching',
      'Bill alerts and planning tips',
      'Reminders that you’re only human 💙',
    ],
    image: ImageName.NOTIFICATIONS_EXAMPLE_BUDGET,
  },
  cash_advance: {
    header: 'Never miss an advance',
    features: [
      'Find out when your advance has landed',
      'Get notified when you’re eligible for more cash',
      'Stay out of overdraft with low balance predictions',
    ],
    image: ImageName.NOTIFICATIONS_EXAMPLE_CASH_ADVANCE,
  },
};
