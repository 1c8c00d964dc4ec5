/*
 * Holds the texts of the subscription pages, keyed by route where a page has one, so that a screen
 * finds its copy with the same constant it uses for navigation. Some pieces are joined by the
 * screens without any space added, which is why several begin or end with one: the requirements
 * follow their bullet directly, and the stars sit between provider and digits. Line breaks inside
 * headings are deliberate parts of the text. The three failure variants must keep the same two
 * keys, because the failure themes spread them. Being constant, the lists are readonly, so a
 * screen that needs a mutable one copies it.
 */
import { currencySymbol } from '@/config/currencySymbol';
import { cardExpiry } from '@/features/advances/payments/cardExpiry';
import { Routes } from '@/navigation/routes';

/** The pages on which the card's plan is paid for. */
export const subscriptionCopy = {
  [Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen]: {
    HEADER: 'Add payment\nmethod',
    /** On one side of an experiment. */
    HEADER_TEST: 'Pay for Zaduzaz',
    SUBHEADER: "The debit card you'll pay your\nsubscription with",
    CTA: 'Add Card',
    LEARN_ABOUT: 'Learn about your',
    SECURITY_PRIVACY: ' security and privacy',
    CARD_REQUIREMENTS_TITLE: 'Check it:',
    BULLET_POINT: '•',
    CARD_REQUIREMENTS: [
      ' Draws from your primary checking account',
      ' Is a Visa/Mastercard debit card',
      ' Is not an Amex, credit card, or prepaid card',
    ],
    SUCCESS: 'Card confirmed',
  },
  [Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen]: {
    HEADER: 'Primary Card',
    SUBHEADER:
      "The debit card you'll pay your subscription with\nand use to add funds to your credit builder",
    CTA: 'Update',
    MAKE_PAYMENT: 'Make payment with',
    ADD_CARD: 'Add subscription card',
    ASTERISK: ' **** ',
    CARD_EXPIRY: cardExpiry,
  },
  [Routes.CreditBuilderCardOnboardingSubscriptionCardSuccessScreen]: {
    HEADER: "You've\nchanged\ncards",
    CTA: 'Thanks me 💕',
    CHAT_BUBBLES: ['You did a thing and it was done gloriously', 'Thank you from your future self'],
  },
  [Routes.CreditBuilderCardOnboardingSubscribeScreen]: {
    HEADER: 'Your Subscription',
    SUBHEADER: 'Fenu Zaduzaz',
    CANCEL_ANYTIME: 'Cancel anytime',
    CTA: 'Continue',
  },
  CREDIT_BUILDER_CARD_CONFIRMATION_CONTENT: {
    HEADER: 'Your Plan & Benefits',
    BENEFITS:
      '👉 Cash advance\n👉 Cashback\n👉 Credit Zaduzaz Card\n👉 VIP Support\n👉 Credit History & Coaching',
    PAID_WITH: 'Paid with',
    CONNECTED_ACCOUNT: 'Connected Account',
    // Puts the symbol straight before the amount, which is shown as it comes, without rounding or
    // grouping. With no currency code it uses the symbol for USD, so a missing code and "5" give
    // that symbol followed by 5. A missing amount leaves the symbol alone.
    AMOUNT: (currencyCode?: string, amount = '') => `${currencySymbol(currencyCode ?? 'USD')}${amount}`,
    MONTHLY: ' / month',
    UPDATE: 'Update',
  },
  TERMS_CONDITIONS_PRIVACY: {
    READ_AGREED: "I have read and agreed to Fenu's ",
    TERMS_CONDITIONS: 'terms and conditions',
    AND: ' and ',
    PRIVACY_POLICY: 'privacy policy',
  },
  [Routes.CreditBuilderCardOnboardingPaymentFailureScreen]: {
    CTA: 'Try another card',
    CTA_SECONDARY: 'Come back later',
    DEFAULT: {
      HEADER: "That\ndidn't\nwork",
      LAST_CHAT_BUBBLE: 'Do you have another card you could try?',
    },
    TWO: {
      HEADER: "That\ndidn't go\nthrough",
      LAST_CHAT_BUBBLE: 'Got another card you could try?',
    },
    THREE: { HEADER: 'Sorry\nabout\nthis', LAST_CHAT_BUBBLE: 'Wanna try a different payment method?' },
    CHAT_BUBBLE_ERRORS: {
      GENERIC_ERROR: 'Yeah, something went wrong here.',
      INSUFFICIENT_FUNDS: "Looks like you're a bit short (of money) right now.",
      CARD_RESTRICTED: "Seems like that card's out of action right now.",
      PENDING_PAYMENTS:
        "I see you've got some payments pending rn. Wait for these to be completed and try again.",
      FRAUD: "Something went wrong there. We can't accept that card rn.",
      INSUFFICIENT_TRANSACTIONS_ON_LOGINS:
        "Hmm, that didn't work. Make sure you've connected your main bank account, or if you've just signed up, wait a few moments and try again.",
    },
  },
} as const;
