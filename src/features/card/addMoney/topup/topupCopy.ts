/*
 * Holds the texts of the top-up pages, with functions for those that contain an amount, and the
 * error code that TopupError looks for. The user_currency mark in a text is no currency sign yet:
 * components get such texts with hasRichText set.
 */
import { number } from '@/utils/money';

/** With it, nothing that the user can do lets them add money. */
export const ADMIN_IS_BLOCKED_ERROR_CODE = 'card_is_admin_blocked';

export const topupCopy = {
  HOW_MUCH: 'How much are we adding?',
  UNBLOCK_CARD: 'Unblock card',
  UNLESS: "Unless you're happy with your\ncredit limit?",
  AMOUNT_LIMIT_REACHED: 'Right now there are limits on what can\nbe added, so try a smaller amount',
  N_LIMIT_REACHED: 'So you’ve hit the limit on what you can add.\nTry again in a few days',
  ADMIN_IS_BLOCKED_ERROR: 'Something went wrong. Please reach out to our customer service team',
  TOPUP_ERROR: 'Did you accidently type your car reg? Try that card number again',
  templates: {
    /** What reaches the card. */
    ADD: (amount: number) => `Add <user_currency>${number(amount)} to card`,
    /** What is taken to clear a debt. */
    ADD_AMOUNT: (amount: number) => `Add <user_currency>${number(amount)} ⚡`,
    // Takes text and not a number, because the caller passes an empty string when there is no debt
    // to name.
    ADD_BALANCE: (debt: string) =>
      `Add at least <user_currency>${debt} (+ express fee) to bring your card back to life`,
  },
  YOUVE_GOT_MONEY: 'YOU’VE\nGOT\nMONEY',
  SAME_AMOUNT:
    'The exact same amount as before, but some of it is now on your builder card. Your credit score thanks you',
  PLEASES: 'This pleases me',
  ADVANCE_INCENTIVE_UNLOCK_SUCCESS: {
    TITLE: 'That was\na big\nsuccess',
    AFTERNOON_OFF: 'Maybe just take the afternoon off?',
    CTA_PRIMARY: 'My feet are up 🏝',
    CTA_SECONDARY: 'Get my advance',
    templates: {
      // An unlocked amount of 125 is named in the sentence. False, undefined and 0 all give the
      // word larger instead, so the sentence stays whole without a figure.
      SUCCESS: (amount?: number, unlockedAmount?: number | false) =>
        `You did that beautifully. <user_currency>${number(amount)} is on its way to your security deposit. And you unlocked a ${
          unlockedAmount ? `<user_currency>${number(unlockedAmount)}` : 'larger'
        } cash advance. `,
    },
  },
} as const;
