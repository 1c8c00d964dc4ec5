/*
 * Holds the English wording for payment methods, card linking and advance repayment in one
 * constant tree, grouped by the modal, screen or drawer that shows it. Texts that depend on a
 * card, a date or an amount are functions returning the finished sentence; the rest are plain
 * literals, which `as const` keeps as exact, read-only types. The drawer's part is keyed by the
 * values of CardLinkingIntent, so a caller picks its texts by the intent at hand. The two intents
 * differ in shape: their ERRORS have no key in common, and only ADD_NEW has a variant for
 * confirming an address.
 */
import { CardLinkingIntent } from './paymentEnums';

/**
 * Shared by many keys of ERRORS under ADD_NEW. The keys stay apart so that the code can name the
 * step that failed, although the user reads the same sentence; a change here changes it for that
 * whole group.
 */
const NOT_LINKED = 'Card could not be linked. Try again';
/**
 * Spread into both intents of CardLinkDrawer, so both show the same list. A key added here must
 * not be repeated below the spread there, or the later one wins.
 */
const tips = {
  TIPS_HEADER: 'Check that your card:',
  TIP_ICON: '•',
  TIPS: [
    { id: 'income_account', label: 'is attached to your primary income account' },
    { id: 'debit_card', label: 'is a Visa/Mastercard debit card' },
    { id: 'prepaid_card', label: 'is not a credit or prepaid card' },
  ],
} as const;

export const paymentMethodsCopy = {
  PrepaidCardWarningModal: {
    HEADER: 'Try a\ndebit card',
    // The piece about the digits brings its own trailing space, so the sentence stays evenly
    // spaced with or without it: '4242' gives "The prepaid card ending in 4242 you've entered",
    // while undefined or an empty string gives "The prepaid card you've entered".
    DESCRIPTION_WITH_LAST4: (last4Digits?: string) =>
      `The prepaid card ${last4Digits ? `ending in ${last4Digits} ` : ''}you've entered can't be used to receive or repay advances`,
    CTA: {
      PRIMARY: 'Switch to a debit card',
      SECONDARY: 'Continue with my prepaid card',
      TERTIARY: "I don't have a debit card",
    },
  },
  PaymentErrorConfirmationModal: {
    HEADER: 'You sure?',
    DESCRIPTION: "If you stop now, you'll lose the progress you've made so far",
    CTA: { PRIMARY: 'Yep, stop now', SECONDARY: 'Resume pls' },
  },
  PaymentMethodsSubscriptionCardTypeWarningScreen: {
    HEADER: ['Try a debit', 'card'],
    // An empty last4Digits drops the phrase, because `'' && …` yields the empty string itself. The
    // parameter has to be a string for that reason: undefined would be printed as a word. With
    // '4242' and 'prepaid' the first bubble reads "Looks like the card you entered ending in 4242
    // is a prepaid card".
    CHAT_BUBBLES: (last4Digits: string, cardType: string) => [
      `Looks like the card you entered ${last4Digits && `ending in ${last4Digits} `}is a ${cardType} card`,
      "While this is totally fine to pay for your subscription, it can't be used to receive a cash advance",
      'Switch to a debit card now if you want to receive a cash advance',
    ],
    CTA: {
      PRIMARY: 'Switch to a debit card',
      // The type goes into the sentence as it comes, so its case is up to the caller.
      SECONDARY: (cardType: string) => `Continue with my ${cardType} card`,
      TERTIARY: "I don't have a debit card",
    },
  },
  PaymentMethodsScreen: {
    HEADER: 'Payment methods',
    CARDS: { HEADER: 'Payment cards', DESCRIPTION: 'These cards are used for subscriptions' },
    ACCOUNTS: {
      HEADER: 'ACH bank accounts',
      DESCRIPTION:
        'These accounts are used as alternative subscription payment methods, and for your savings',
    },
  },
  PaymentMethodsCardDetailsScreen: { HEADER: 'Card details' },
  PaymentMethodsAccountDetailsScreen: { HEADER: 'Account details' },

  CardLinkDrawer: {
    [CardLinkingIntent.ADD_NEW]: {
      HEADER: 'Update your card details',
      DESCRIPTION: 'The way you spend money, you probably have these memorised 🔥',
      CTA: 'Add card',
      ...tips,
      SUCCESS: 'Card added',
      ERRORS: {
        PUBLIC_KEY_REQUEST_FAILURE: NOT_LINKED,
        STRIPE_CREATE_SETUP_INTENT_FAILURE: NOT_LINKED,
        STRIPE_CONFIRM_SETUP_INTENT_FAILURE: NOT_LINKED,
        STRIPE_CONFIRM_SETUP_INTENT_CVC_INCORRECT: "Your card's security code is incorrect",
        GENERATE_SYNAPSE_PAYLOAD_FAILURE: NOT_LINKED,
        GENERATE_TABAPAY_PAYLOAD_FAILURE: NOT_LINKED,
        MISSING_SALARY_ADVANCE_KEY: NOT_LINKED,
        PAYMENT_METHODS_REQUEST_FAILURE: NOT_LINKED,
        CARD_LINK_CALLBACK_FAILURE: NOT_LINKED,
        CARD_LINKING_FAILURE: NOT_LINKED,
        PROVIDER_PAYLOADS_MISMATCH: NOT_LINKED,
        MISSING_CARD_LINK_PURPOSE: NOT_LINKED,
        /** The connection went before anybody could say how it ended. */
        LINK_UNKNOWN: 'We lost the connection. Check whether your card is there before you try again',
        LINK_BANK_FAILURE: 'Something went wrong. Please try again',
        DEFAULT: NOT_LINKED,
      },
      CONFIRM_ADDRESS_VARIANT: {
        HEADER: { ADD_CARD: 'Add new card', CONFIRM_ADDRESS: 'Confirm card address' },
        DESCRIPTION: {
          ADD_CARD: 'Enter your debit card details and associated address',
          CONFIRM_ADDRESS: 'Select the address your card belongs to',
        },
        CTA: { NEXT: 'Next', CONFIRM: 'Confirm' },
        CALLOUT: 'If you‘ve recently moved, you may need to notify your bank before getting a cash advance',
        CHANGE_ADDRESS: 'Change my address',
      },
    },
    [CardLinkingIntent.CONFIRM_EXISTING]: {
      HEADER: 'Confirm your card',
      DESCRIPTION: 'Let’s review those card details again 👀',
      CTA: 'Link card',
      ...tips,
      SUCCESS: 'Card confirmed',
      ERRORS: { CARD_DID_NOT_MATCH: 'This doesn’t look like the right card' },
    },
  },

  PaymentMethodsAdvanceRepaymentScreen: {
    HEADER: 'Manage Cash Advance',
    LOAN_HEADER: 'Manage Loan',
    /** Around the date. */
    DATE_CAPTION: ['Your advance will be automatically paid on ', ', but you can always repay early'],
    PAYMENT_METHOD: 'Payment method',
    ADD_CARD: 'Add a card',
    TO_REPAY: 'to repay cash advance',
    REPAYMENT_BREAKDOWN: 'Repayment breakdown',
    TOTAL: 'Cash advance total',
    TOTAL_EXPRESS: 'Cash advance + Express fee',
    // Expects a date that is already formatted for reading; it is inserted unchanged.
    DUE_ON: (date: string) => `Due on ${date}`,
    OVERDUE: (days: number) => `Overdue by ${days} days`,
    EXPRESS_FEE: 'Express fee',
    PARTIAL_REPAYMENT: 'Partial Repayment',
    PAID_ON: (date: string) => `Paid on ${date}`,
    LEFT_TO_PAY: 'Left to pay',
    CTA: {
      SECONDARY_ADD: 'Add',
      SECONDARY_UPDATE: 'Update',
      // The amount is finished text, currency sign included. A missing or empty one gives 'Repay
      // now', whereas '0' is still a non-empty string and gives 'Repay 0'.
      PRIMARY: (amount?: string) => `Repay ${amount || 'now'}`,
    },
    /** For whoever comes by the page's name alone. */
    NOTHING_KNOWN: 'Open this page from your advance to see what’s left to repay',
    PAYMENT_COMPLETE: 'Payment complete',
    PAYMENT_FAILED: 'Payment failed',
    /** The connection went before anybody could say how it ended. */
    PAYMENT_UNKNOWN: 'We lost the connection. Check whether your payment went through before you try again',
  },
} as const;
