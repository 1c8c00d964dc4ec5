/*
 * Holds the texts of the address and legal screens, keyed by route, with the payment errors beside
 * them under ERRORS. Fixed texts are plain strings, while those that depend on an amount, a date
 * or a bonus are functions which the screens call while rendering. The currency placeholder and
 * the double asterisks are left in the results, so a component that shows them must handle rich
 * text.
 */
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { Routes } from '@/navigation/routes';
import { formatDate, MONTH_DAY_FORMAT_ABBREVIATED } from '@/utils/dates';

/**
 * Both summaries take their date through here, so the two can't show it in different formats.
 */
const day = (date: string) => formatDate(date, MONTH_DAY_FORMAT_ABBREVIATED);

/** Where the card goes, and what whoever orders it agrees to. */
export const orderCopy = {
  [Routes.CreditBuilderCardOnboardingCardHomeScreen]: {
    HEADER: "Your card's\nnew home?",
    SUBHEADER: 'It shouldn’t be a post box, hip flask, or a mythical\nisland in the Atlantic',
    CTA: 'Onward 🏝',
    ADD_ADDRESS: 'Add a new address',
  },
  [Routes.CreditBuilderCardOnboardingAddShippingAddressScreen]: {
    HEADER: 'Add address',
    SUBHEADER: 'Your card needs to know its new home',
    CTA: 'To the next screen 👉',
  },
  [Routes.CreditBuilderCardOnboardingLegalsScreen]: {
    HEADER: 'The Legals',
    SUBHEADER: 'Sense check time',
    FEES: {
      HEADER: 'Payment information',
      DESCRIPTION:
        'All charges made on this card are due and payable when you receive your periodic statement',
      FEES: 'Fees',
      ANNUAL: 'Annual fee',
      PENALTY: 'Penalty fees',
      TRANSACTION: 'Transaction fees',
      CARD_ADVANCE: 'Card cash advance',
      CARD_ADVANCE_FEE: '<user_currency>2.50*',
      FOREIGN_TRANSACTION: 'Foreign Transaction',
      NONE: 'None',
      BILLING_RIGHTS: 'Billing rights: ',
      BILLING_RIGHTS_DESCRIPTION:
        'Information on your rights to dispute transactions and how to exercise those rights is provided in your ',
      CARD_AGREEMENT_LINK: 'Fenu Credit Zaduzaz Card Agreement',
      FOOTNOTE: '*The ATM provider may also charge their own fee',
    },
    TOPUP_SUMMARY: {
      ONE_OFF_TOPUP_HEADER: 'Scheduled cash amount',
      // The amount goes in as given, without rounding or separators: "25" becomes
      // "**<user_currency>25**". The date, by contrast, must be one that formatDate accepts.
      ONE_OFF_TOPUP_SUMMARY: (amount: string, date: string) =>
        `**<user_currency>${amount}** will move from your account to your credit builder card on **${day(date)}**`,
      RECURRING_TOPUP_HEADER: 'Recurring transfer',
      // Expects the frequency in words, not the enum value. TopupSummary looks it up in
      // FREQUENCIES first, so a monthly 25 reads "**<user_currency>25** will be moved to your
      // credit builder card **every month**", followed by the starting day. A new recurring
      // frequency needs an entry there.
      RECURRING_TOPUP_SUMMARY: (amount: string, frequency: string, date: string) =>
        `**<user_currency>${amount}** will be moved to your credit builder card **${frequency}**, starting on **${day(date)}**`,
      FREQUENCIES: {
        [TopUpFrequency.MONTHLY]: 'every month',
        [TopUpFrequency.BI_WEEKLY]: 'every two weeks',
      },
    },
    MONTHLY_STATEMENT: {
      HEADER: 'Monthly statement',
      DESCRIPTION: 'How do you want to pay your monthly statement?',
      YES_TO_CAREFREE: 'Yes to carefree credit building',
      EASIEST_WAY:
        'The easiest way to pay is with carefree credit building, where payments are made automatically each month with the money already added to your security deposit',
      TELL_ME_MORE: 'Tell me more',
    },
    READ_THIS: 'Read this',
    CARDHOLDER_AGREEMENT_PRIVACY: {
      READ: 'I have read and agree to the ',
      CARDHOLDER_AGREEMENT: 'cardholder agreement',
      AND: ' and ',
      PRIVACY_NOTICE: 'privacy notice',
    },
    AND_THIS: 'And this',
    BY_CONFIRMING: 'By confirming below, you agree to open an account with WebBank member FDIC',
    PAYMENTS_MADE:
      'Card payments will be made before your due date each month, using funds previously added to your Fenu card.',
    GENERIC_ERROR: 'Yeah, something went wrong here.\nHave another go or try a different card',
    // Used for one-off top-ups. "25" gives "Confirm and add <user_currency>25", which is why the
    // button that shows it has hasRichText set.
    CONFIRM_AND_ADD: (amount: string) => `Confirm and add <user_currency>${amount}`,
    // Takes the eligibility worked out by useOrder, so the word "boost" appears under the same
    // condition that is sent with the order.
    CONFIRM: (hasBoost: boolean) => (hasBoost ? 'Confirm and boost' : 'Confirm'),
  },
  ERRORS: {
    CARD_PAYMENT_ERROR_FRAUD:
      'Nope. Something went wrong. Ask your bank for more info, or try a different card',
    CARD_PAYMENT_ERROR_RESTRICTED: "Your card's been reported lost or stolen, so, yeah, add one that hasn't",
    CARD_PAYMENT_ERROR_ALREADY_SIGNED_UP:
      "So you can't get a card right now. This is probably because you're already signed up",
  },
} as const;
