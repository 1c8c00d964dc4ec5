/*
 * Holds the names by which the backend picks a design, the prompt's fixed strings, and the copy of
 * the app's own design, part of it worked out when it is called.
 */
import { subMonths } from 'date-fns';

export const NotificationTemplateNames = {
  OLD_TEMPLATE: 'old_template',
  KNOCK_KNOCK_TEMPLATE: 'knock_knock_template',
  CHAT_MESSAGES_TEMPLATE: 'chat_messages_template',
} as const;

export const NOTIFICATION_STRINGS = {
  NOT_NOW: 'Not now',
  ALLOW: 'Allow notifications 💌',
  NOTIFICATION_CENTRE_BUTTON_ACCESSIBILITY_LABEL: 'Notifications',
};

/**
 * Months of unequal length are no trouble: on 31 March, subMonths goes back to the last day of
 * February.
 */
const lastMonth = () => subMonths(new Date(), 1).toLocaleString('en', { month: 'long' });

/** What the app's own design says. */
export const promptCopy = {
  /** The avatar plays the phases of the moon. */
  emojis: ['🌑', '🌒', '🌓', '🌔', '🌕', '🌖', '🌗', '🌘'].map((emoji, index, { length }) => ({
    emoji,
    delay: 50,
    ...(index < length - 1 && { duration: 0 }),
  })),
  items: [
    ['🍰', 'Spending trends'],
    ['✂️', 'Daily budget'],
    ['😱', 'Bills incoming'],
  ],
  templates: {
    // A name that is null or empty takes its comma with it.
    BUBBLE: (firstName?: string | null) => `Get those notifications on${firstName ? `, ${firstName}` : ''}`,
    msg: () => `Your roast is ready. Let's see how on fire ${lastMonth()} was 🔥`,
  },
};
