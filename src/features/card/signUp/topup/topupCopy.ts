/*
 * Holds the wording of the top-up screens and their parts in one constant object. Entries for
 * screens are keyed by route, those for shared parts by a name of their own. Texts that depend on
 * an amount are functions, which the components call while rendering. Screens look their entry up
 * through Routes or by the literal route name, so a route's value has to stay equal to that name.
 */
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { BONUS_QUALIFYING_TOPUP_AMOUNT } from '@/features/card/state/creditBuilderCardConstants';
import { Routes } from '@/navigation/routes';

/**
 * The recurring and scheduling screens read this from the first amount screen's entry, so a change
 * here shows on all three.
 */
const ABOVE_LIMIT_ERROR = 'You’ve reached our top up limit, try adding a smaller amount';
/**
 * Shared by both groups of tips, so an empty amount reads the same with or without a boost.
 */
const AMOUNT_TIP_EMPTY = 'Moving money makes your card happy';

/** The first money on a new card. */
export const topupCopy = {
  [Routes.CreditBuilderCardOnboardingTopupAmountScreen]: {
    HEADER: 'Move money',
    SUBHEADER: 'It’ll be moved to your card instantly, so you can\nstart spending straight away',
    OTHER: 'Other',
    SECURITY_DEPOSIT: 'Security deposit',
    CTA: 'Add cash',
    ABOVE_LIMIT_ERROR,
  },
  [Routes.CreditBuilderCardOnboardingScheduleTopupScreen]: {
    HEADER: 'Choose when to\nmove money',
    SUBHEADER:
      'Pick a date from the next 14 days when you know you’ll have cash (the date selected is when we think you get paid)',
    AMOUNT_HEADER: 'Choose amount',
    CTA: 'I’ve made my choice 👉',
  },
  [Routes.CreditBuilderCardOnboardingRecurringTopupAmountScreen]: {
    HEADER: 'Move money',
    SUBHEADER: 'Set up a regular transfer so you don’t need to move money every time your balance runs low',
    INPUT_HEADER: 'I want to add',
    FREQUENCY_HEADER: 'Every',
    FREQUENCY_OPTIONS: {
      [TopUpFrequency.BI_WEEKLY]: 'Two Weeks',
      [TopUpFrequency.MONTHLY]: 'Month',
      [TopUpFrequency.ONE_OFF]: 'As a one-off',
    },
    DATE_HEADER: 'Starting on',
    /** Where a day is suggested. */
    TOPUP_SUGGESTION_B_SIDE: {
      DATE_HEADER:
        'Choose when your first automatic transfer happens. Your recommended start date is highlighted',
      DATE_SUBHEADER: 'Scroll to change start date',
    },
    DATE_PLACEHOLDER: 'Select',
    FROM_HEADER: 'From',
    CTA: 'This looks right',
    CTA_BOOST: 'Confirm and boost',
    BANNER: {
      // The currency is left as the token <user_currency>, because the symbol isn't known here.
      // Whatever displays the text has to resolve the token.
      INCENTIVE_AMOUNT: (value: number) => `+<user_currency>${value}`,
      // Two different amounts meet here: the constant is the least that must be moved, value is
      // the boost it earns. Taking the threshold from the constant keeps the text in line when it
      // changes.
      TEXT: (value: number) =>
        `Move at least <user_currency>${BONUS_QUALIFYING_TOPUP_AMOUNT} to boost future\nadvances by <user_currency>${value} (if you’re eligible)`,
    },
  },
  [Routes.CreditBuilderCardOnboardingTopupFailureScreen]: {
    HEADER: ['That', "Didn't", 'Work'],
    CHAT_BUBBLES: [
      "It looks like you don't have the cash to cover this right now",
      'Pick a date that works better for you. Cash will be moved automatically on your chosen date',
    ],
    CTA: 'Choose a date 👉',
    CTA_SECONDARY: 'Move a smaller amount',
  },
  TOPUP_AMOUNT_TIP: {
    AMOUNT_TIP_EMPTY,
    AMOUNT_TIP_HIGH_AMOUNT: 'You’re not most people (good for you)',
    AMOUNT_TIP_NORMAL_AMOUNT: 'Most people add between $30 and $50',
    // Expects text that is already formatted, since it is inserted as it stands: 9.5 arrives as
    // '9.50'.
    AMOUNT_TIP_LOW_AMOUNT: (amount: string) =>
      `<user_currency>${amount} is totally fine, but it won’t build a lot of credit`,
  },
  TOPUP_AMOUNT_TIP_BONUS_INCENTIVE: {
    AMOUNT_TIP_EMPTY,
    // boost is the reward, not the amount entered; the threshold again comes from the constant.
    BONUS_BELOW_QUALIFYING_AMOUNT: (boost: number) =>
      `Transfer at least <user_currency>${BONUS_QUALIFYING_TOPUP_AMOUNT} to access your <user_currency>${boost} boost`,
    BONUS_QUALIFYING_AMOUNT: (boost: number) =>
      `Perfect, you’ve got access to that <user_currency>${boost} boost`,
  },
  FROM_AND_TO: { CREDIT_BUILDER_CARD: 'credit builder card', TO: 'to', CHANGE: 'Change' },
} as const;
