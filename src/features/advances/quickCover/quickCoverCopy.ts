/*
 * Holds the wording of the quick cover pages in one constant table, and a function that picks a
 * sentence for the reason the cover is inactive. The table is grouped by state for the info card,
 * by step for the set-up and by route for the manage page. Entries that depend on a threshold or
 * an expiry date are functions, which the pages call with their values. Amounts are written behind
 * a user_currency marker that still has to be replaced before display. 'as const' makes the table
 * read-only to the type checker and keeps its literal types.
 */
import { cardExpiry } from '@/features/advances/payments/cardExpiry';
import { HOW_TO_GET_MORE } from '@/features/advances/salaryAdvance/eligibilityTips';
import {
  QuickCoverInfoCardStates,
  QuickCoverInvalidReasons,
} from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { Routes } from '@/navigation/routes';

/**
 * Thresholds may arrive as typed text or as a parsed number; in a template, 50 and '50' give the
 * same sentence.
 */
type Amount = string | number;

/** The texts of the advance that comes by itself when an account runs low. */
export const quickCoverCopy = {
  INFO_CARD: {
    [QuickCoverInfoCardStates.UPSELL]: {
      TITLE: 'Get quick cover',
      SUBTITLE: 'Set up automatic advances when your balance dips below a chosen amount',
    },
    [QuickCoverInfoCardStates.ACTIVE]: { TITLE: 'Quick cover is set up', SUBTITLE: 'Manage your settings' },
    [QuickCoverInfoCardStates.PENDING]: {
      TITLE: 'Quick cover is pending',
      SUBTITLE: 'Your card is being verified',
    },
    [QuickCoverInfoCardStates.DISCONNECTED]: {
      TITLE: 'Quick cover is paused',
      SUBTITLE: 'Your account lost connection',
    },
    [QuickCoverInfoCardStates.INACTIVE]: { TITLE: 'Quick cover is paused', SUBTITLE: 'Manage your settings' },
    ACTIVE_LOAN_SUBTITLE: 'Repay your current advance to activate it',
  },

  SETUP: {
    INFO: {
      HEADER: 'Quick cover',
      SUBHEADER:
        'Fight fees and pay bills with cash advances of up to <user_currency>100, deposited automatically',
      BULLETS: [
        'Works just like the cash advance you know and love, but it’s automatic',
        'You’ll get an advance when your balance goes below a chosen amount',
        'You’ll get whatever your max. eligible amount is on that day (up to <user_currency>100)',
        'You’ll always pay an express fee, so that Fenu can cover you ASAP',
      ],
      CTA: 'Set it up 👉',
    },
    CARD: {
      HEADER: 'Your cash advance card',
      SUBHEADER: 'You’ll receive your automatic advance to the card you connected via Plaid',
      CTA: 'Next 👉',
      ASTERISK: ' **** ',
      CARD_EXPIRY: cardExpiry,
      PLAID_CONNECTION_LINK:
        'If your Plaid connection is lost, or you change your advance card, quick cover will stop working',
      NO_CASH_ADVANCE_CARD: {
        BODY: 'You don’t currently have a card linked to cash advances. You can add one now or after you’ve set up quick cover',
        CTA: 'Continue without card 👉',
      },
    },
    BALANCE_THRESHOLD: {
      HEADER: 'How low can your balance go?',
      SUBHEADER:
        'When your balance dips below this amount, you’ll automatically receive an advance of your max. eligible amount',
      CTA: 'Next 👉',
      UPDATE_CTA: 'Update 👍',
      THRESHOLD_TOO_HIGH: 'You can’t go higher than <user_currency>150',
      THRESHOLD_TOO_LOW: 'You can’t go lower than <user_currency>10',
    },
    OPT_IN_TERMS: {
      HEADER: 'Enable quick cover',
      SUBHEADER: 'Get automatic advances from Fenu, subject to eligibility',
      CTA: 'Confirm 👍',
      TOGGLE_TITLE: 'Quick cover',
      // Only the number is filled in by the call. For 50 the sentence ends in the currency marker
      // followed by 50, so the result must still go through whatever replaces the marker. An empty
      // threshold would leave the marker at the end with no amount.
      TOGGLE_SUBTITLE: (threshold: Amount) =>
        `I want an automatic cash advance when my balance dips below <user_currency>${threshold}`,
      AGREEMENT_TERMS: 'I agree to Fenu’s ',
      AGREEMENT_TERMS_CTA: 'full cash advance agreement terms',
    },
    SUCCESS: {
      HEADER: 'You’re covered!',
      // The whole list comes from one call, although only the first of its four bullets uses the
      // threshold. Each call builds a new array, and that first bullet still contains the currency
      // marker.
      BULLETS: (threshold: Amount) => [
        `💸 Fenu will send you a cash advance for your max. eligible amount when your balance falls below <user_currency>${threshold}`,
        '🚨 You’ll get a notification when your advance lands',
        '👆You can only take out one advance at a time, and it’ll be due within 14 days',
        '💙 You can manage quick cover from the borrow tab',
      ],
      CTA: 'Ok, got 👍',
    },
  },

  [Routes.ManageQuickCoverScreen]: {
    TITLE: 'Quick cover',
    SUBTITLE: 'Manage your automatic advances',
    OPT_IN: {
      HEADING: 'Quick cover',
      SUBHEADING: 'I want an automatic cash advance when my balance dips below my chosen amount*',
      DISCLAIMER: 'By enabling this option I agree to Fenu’s',
      DISCLAIMER_CTA: ' full salary advance agreement terms.',
    },
    BALANCE_THRESHOLD: {
      HEADING: 'How low can your balance go?',
      SUBHEADING: 'When your account dips below this amount, Fenu will automatically spot you*',
      DISCLAIMER: '*Advances and amounts are still subject to eligibility, so you may not always get covered',
      CTA: 'Update 👍',
    },
    ADVANCE_CARD: {
      HEADING: 'Your cash advance card',
      ASTERISK: ' **** ',
      CARD_EXPIRY: cardExpiry,
      EDIT: 'Edit',
      NO_CASH_ADVANCE_CARD: {
        SUBHEADING: 'Add a card to get your cash advance ',
        CTA: 'Add a cash advance card',
      },
    },
    FAQ_HEADING: 'I’ve got questions',
    FAQS: [
      {
        QUESTION: 'How does eligibility work with quick cover?',
        ANSWER: [
          'The usual rules still apply. Even with quick cover set up, you may not always be covered, or not for the amount you expect, because what you’re eligible for changes over time.',
          'And nobody is covered while they still have an advance, even if their balance drops below the chosen amount.',
        ].join('\n\n'),
      },
      {
        QUESTION: 'How is my advance amount determined?',
        ANSWER: [
          'Fenu looks at a few things together, to be sure that you can pay it back without getting into more debt.',
          'Things such as:',
          '👉 Your regular income and transactions',
          '👉 How you pay your bills and advances',
          '👉 How often you take out cash',
        ].join('\n\n'),
      },
      { QUESTION: 'How can I get more?', ANSWER: HOW_TO_GET_MORE },
    ],
  },
} as const;

/**
 * Taken out of the enumeration so that the cases below can use bare names. Reasons not listed here
 * end in the default; OPTED_OUT is one of them, and the manage page filters it out before it asks
 * for a hint.
 */
const {
  CASH_ADVANCE_CARD_ACCOUNT_LINK_PENDING,
  CASH_ADVANCE_CARD_NOT_LINKED_TO_ACCOUNT,
  MISSING_CASH_ADVANCE_CARD,
  ACTIVE_LOAN,
} = QuickCoverInvalidReasons;

/** Why the cover is paused. */
export function getQuickCoverInactiveHintString(reason?: string) {
  // The reason is typed as an optional string, so values outside the enumeration are accepted as
  // well. A sentence comes back for every input, undefined included. A caller that wants no hint
  // must therefore test the reason first, as the manage page does.
  switch (reason) {
    // A pending verification asks the user to wait, not to act, so it must not share the sentence
    // of the two cases below.
    case CASH_ADVANCE_CARD_ACCOUNT_LINK_PENDING:
      return 'You’ll need to wait until your card is verified before you can use quick cover';
    // Falls through to the next case: whether the card has no linked account or there is no card
    // at all, the advice is the same.
    case CASH_ADVANCE_CARD_NOT_LINKED_TO_ACCOUNT:
    case MISSING_CASH_ADVANCE_CARD:
      return 'Reconnect or add a new account to keep using quick cover';
    // Gives the cause only; the advice to repay stands in ACTIVE_LOAN_SUBTITLE of the info card.
    case ACTIVE_LOAN:
      return 'Quick cover is paused because you already have an active advance';
    // Catches undefined and each reason without a case of its own. A reason added to the
    // enumeration later lands here too, and its users are told about eligibility until it gets its
    // own case.
    default:
      return 'Quick cover is paused because you’re not currently eligible for an advance';
  }
}
