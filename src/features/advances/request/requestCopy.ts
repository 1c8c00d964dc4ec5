/*
 * Holds the wording of the request pages in one constant, keyed by route, so that a screen finds
 * its section with its own route name. Fixed texts are plain strings; those that depend on data
 * are pure functions which the screen calls with values it has already read. Amounts follow the
 * literal mark `<user_currency>`, which passes through this table unresolved, so it must reach the
 * reader of these texts intact. Some sections are keyed by enum values instead, which lets a
 * payout type or error reason serve directly as the lookup key.
 */
import { cardExpiry } from '@/features/advances/payments/cardExpiry';
import { HOW_TO_GET_MORE } from '@/features/advances/salaryAdvance/eligibilityTips';
import {
  BankLinkingErrorReason,
  CardLinkingErrorReason,
  PayoutType,
} from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { Routes } from '@/navigation/routes';

/**
 * Put into the texts as it comes, without rounding or padding: the number 12.5 reads "12.5", so a
 * caller that wants "12.50" passes a string.
 */
type Amount = string | number;

/** The texts on the way to an advance, by the page that shows them. */
export const requestCopy = {
  [Routes.SalaryAdvanceAmountScreen]: {
    HEADER: 'How much\ndo you need?',
    SUBHEADER: 'Choose from a range\nof advance amounts',
    CURRENCY: '<user_currency>',
    // Carries no currency mark, because CURRENCY above is a separate text.
    AMOUNT: (amount: Amount) => String(amount),
    BUTTON: 'Continue 👉',
    CARD_LOCKED_COPY: (isLocked: boolean) => (isLocked ? 'locked' : 'available'),
  },

  [Routes.LinkDebitCardScreen]: {
    HEADER: 'Link debit card',
    SUBHEADER:
      'Link this card so Fenu can check your balance before taking payments, to keep you out of your overdraft',
    INCOME_ACCOUNT: 'Connected income account',
    LINKED_CARD: '🔗 Linked debit card',
    LINKED_CARD_HINT: 'Cards must be linked to your income account',
    LINKED_CARD_MISSING_HINT: 'No cards linked to your income account',
    // Without a card, the same button asks for one instead of going on.
    BUTTON: (hasCard: boolean) => (hasCard ? 'Next' : 'Add debit card 💳'),
    ASTERISK: ' **** ',
    CARD_EXPIRY: cardExpiry,
  },

  [Routes.SalaryAdvanceConfirmRepaymentScreen]: {
    HEADER: 'Review your details',
    PAYOUT_DESTINATION: {
      LABEL: 'Sending to',
      ACCOUNT: 'Connected account',
      CARD: 'Connected Card',
      // All three parts are required and joined by single spaces; an empty one would leave two
      // spaces in a row.
      STANDARD_SUMMARY: (bank: string, nature: string, type: string) => `${bank} ${nature} ${type}`,
      // "1234" gives "Card ending (1234)"; undefined and an empty string both give the general
      // wording.
      EXPRESS_SUMMARY: (last4?: string) => (last4 ? `Card ending (${last4})` : 'Your linked card'),
      CREDIT_BUILDER_CARD_EXPRESS_SUMMARY: 'Credit Zaduzaz Card security deposit',
    },
    PAYOUT_ARRIVAL_TIME: {
      LABEL: 'Should arrive',
      [PayoutType.STANDARD]: 'in 3 - 4 working days',
      [PayoutType.EXPRESS]: 'in minutes*',
      [PayoutType.CREDIT_BUILDER_CARD_EXPRESS]: 'instantly*',
      // A fee of 5 adds a second line, "(<user_currency>5 fee repaid with advance)". Undefined,
      // the number 0 and an empty string leave it out, but the string "0" is truthy and would show
      // it.
      EXPRESS_DISCLAIMER: (fee?: Amount) =>
        `*up to 24 hours max${fee ? `\n(<user_currency>${fee} fee repaid with advance)` : ''}`,
    },
    REPAYMENT_LABEL: (isByDirectDeposit: boolean) => (isByDirectDeposit ? 'Auto pay' : 'Pay it back'),
    // Takes the same flag as REPAYMENT_LABEL, PART_4 and PART_6. One value must go to all of them,
    // or the page would describe two ways of repaying.
    AUTOPAY_DISCLAIMER: (isByDirectDeposit: boolean) =>
      isByDirectDeposit
        ? '*unless your next direct deposit\nreaches your Zaduzaz account sooner'
        : '*this date will change if you\ndecide to get paid early',
    APR: { LABEL: 'Annual Percentage Rate', VALUE: '0%' },
    REPAYMENT_TOTAL: { LABEL: 'Total to repay', VALUE: (total: Amount) => `<user_currency>${total}` },
    REPAYMENT_TERMS_HEADER: 'Your repayment terms',
    /** One paragraph, with the day between the third and the fourth part. */
    TERMS: {
      PART_1: 'By continuing, you’re authorizing a repayment of ',
      // The trailing space matters, as the parts are set one after another: with a total of 100
      // they read "<user_currency>100 on ", then the day.
      PART_2: (total: Amount) => `<user_currency>${total} `,
      PART_3: 'on ',
      // Both variants start with a space, to follow the day, and end in "from your ", so that the
      // card from PART_5 completes either sentence.
      PART_4: (isByDirectDeposit: boolean) =>
        isByDirectDeposit
          ? ' from your Dudira direct deposit account as your primary repayment method. You can opt out of this payment method by contacting Fenu customer service. If the available direct deposit amount is insufficient on the due date, repayment will be taken from your '
          : ' from your ',
      // Missing parts are dropped before joining, so no stray spaces or "undefined" appear:
      // without a brand, "1234" gives "card ending 1234".
      PART_5: (brand?: string, last4?: string) => [brand, 'card ending', last4].filter(Boolean).join(' '),
      // Finishes the sentence left open by PART_5. With direct deposit it goes on with a comma and
      // names the other accounts; otherwise it is just the full stop. The note on timing follows
      // in both cases.
      PART_6: (isByDirectDeposit: boolean) =>
        `${isByDirectDeposit ? ', or from any of your accounts connected to Fenu with ACH permissions.' : '.'} \n\nPlease note that transactions can take 2-5 business days to show on your bank statement.`,
    },
    AGREEMENT_TERMS: 'I agree to Fenu’s ',
    AGREEMENT_TERMS_CTA: 'full cash advance agreement terms',
    // Fees are mentioned only for an express payout, so the consent the user reads depends on this
    // flag.
    AGREEMENT_ACH: (isExpress: boolean) =>
      `If my primary card fails, Fenu can use my other linked accounts to repay my cash advance${isExpress ? ', or fees' : ''}`,
    AGREEMENT_SMS: 'I agree to receive SMS payment reminders and calls (optional)',
    BUTTON: 'Get your cash',
  },

  [Routes.SalaryAdvancePaymentOptionsScreen]: {
    LOADING: 'Digging out the details',
    HEADER: 'Your advance',
    // Ends in a line break, so that the link text placed after it starts on a line of its own.
    SUBHEADER: (amount: Amount) => `Wondering why you got <user_currency>${amount}?\n`,
    SUBHEADER_CTA: 'Learn more 👉',
    QUESTION_1: 'When do you want it?',
    QUESTION_1_SUBTITLE: 'Select how quickly you want your advance',
    STANDARD_PAYOUT: {
      // "(Free)" appears only when `showPrice` is true; leaving it out counts as false. The
      // argument itself is required, even if it is an empty object.
      LABEL: ({ showPrice }: { showPrice?: boolean }) => `3 - 4 working days${showPrice ? ' (Free)' : ''}`,
      // `||` rather than `??`, so an empty account name also becomes "linked".
      SUB_LABEL: (account?: string) => `Paid into your ${account || 'linked'} account (Free)`,
      ALERT_LABEL: 'Due to the upcoming US bank holiday, this could take 4-7 working days',
      ALERT_LABEL_DIRECT_DEPOSIT:
        'This won’t work, as your next direct deposit is scheduled to arrive within 7 working days',
    },
    EXPRESS_PAYOUT: {
      // Two flags shape the label: whether the fee varies, and whether the money leaves later in
      // the day. With a fixed fee of 5 it reads "Today* with express (<user_currency>5)", or
      // "Later today with express (<user_currency>5*)" when `isDisbursedLater` is set.
      LABEL: (fee: { hasVariableExpressFees: boolean; amount: Amount; isDisbursedLater?: boolean }) => {
        // The star points to a footnote such as EXPRESS_DISCLAIMER. With variable fees there is
        // none, since SUB_LABEL then states the arrival time itself.
        const star = fee.hasVariableExpressFees ? '' : '*';
        return fee.isDisbursedLater
          ? `Later today with express (<user_currency>${fee.amount}${star})`
          : `Today${star} with express (<user_currency>${fee.amount})`;
      },
      // `last4` counts only with variable fees, where a missing one becomes "connected card". With
      // fixed fees it is ignored, and the line speaks of when the fee is paid.
      SUB_LABEL: (hasVariableFees: boolean, last4?: string) =>
        hasVariableFees
          ? `Most arrive within minutes. Up to 24 hours max \nPaid onto your ${last4 ? `card ending ${last4}` : 'connected card'}`
          : 'Pay this fee later with your repayment',
      REPAYMENT_HINT: 'Express fees are taken with your repayment',
      WHY_THIS_FEE_CTA: 'Why this fee?',
    },
    CREDIT_BUILDER_CARD_EXPRESS_PAYOUT: {
      // Unlike the express label, this one has its star whatever the kind of fee.
      LABEL: (fee: Amount) => `Now with builder express (<user_currency>${fee}*)`,
      SUB_LABEL: 'Paid into your **Fenu Credit Zaduzaz Card**',
      ALERT_TITLE: {
        DEFAULT: 'For an even faster transfer',
        DISCOUNTED: 'Save on express fees',
        LOWEST: 'Save 50% on express fees',
      },
      ALERT_DESCRIPTION: {
        DEFAULT: "Add your cash advance to your\nbuilder card's security deposit",
        DISCOUNTED: "When you add your cash advance to\nyour builder card's security deposit",
      },
    },
    EXPRESS_DISCLAIMER: '*Most arrive in minutes. Up to 24 hours max',
    QUESTION_2: 'When will you pay it back?',
    // An unknown payday changes the promise: the repayment is then tied to the date shown, not to
    // the next payday.
    QUESTION_2_SUBTITLE: (isPaydayKnown: boolean) =>
      isPaydayKnown
        ? 'Your advance will be repaid automatically on your next payday'
        : 'Fenu couldn’t detect your payday, so your advance will be automatically repaid on this date',
    QUESTION_2_DD_ENABLED: 'When you’ll pay it back',
    QUESTION_2_DD_ENABLED_SUBTITLE:
      'It’s automatically paid off when the next direct deposit reaches your Zaduzaz account (you won’t be able to extend repayment beyond this date) ',
    DATE_INPUT: 'Pick a date',
    PAYDAY_HINT: 'Want to repay on payday?',
    PAYDAY_HINT_LINK: 'Add another income account',
    PICK_ANOTHER_DATE_HINT: 'Not your payday?',
    PICK_ANOTHER_DATE_HINT_LINK: 'Change date',
    ESTIMATED_PAYDAY: '(estimated payday)',
    QUESTION_3: (isBuilderExpress: boolean) => (isBuilderExpress ? 'Repayment method' : 'Payment method'),
    // Shares its flag with QUESTION_3 above; the builder variant speaks of repayment alone,
    // because the advance itself goes to the builder card.
    QUESTION_3_SUBTITLE: (isBuilderExpress: boolean) =>
      isBuilderExpress ? 'This must be a debit card' : 'Enter your debit card to receive and repay advances',
    CARD_ENTRY: {
      TITLE: (name: string) => `Please add the card details of your ${name}, again.`,
      SUB_TITLE: 'This card will be used to receive funds and repayment.',
      FOR_SECURITY: 'Been here before? Sorry about that, it’s for security.',
      LEARN: { ABOUT: 'Learn about your ', SECURITY_PRIVACY: 'security and privacy' },
    },
    LINKED_CARD: {
      LABEL: 'Your payment method',
      // Both values are required and there is no fallback, unlike PART_5 of the terms, so this is
      // for a card whose details are known.
      CARD_DETAILS: (brand: string, last4: string) => `${brand} **** ${last4}`,
    },
    CHANGE_CARD: 'Change card',
    EXISTING_PAYMENT_METHOD_ERRORS: {
      EXPIRES_SOON: 'This card will expire soon',
      EXPIRED: 'This card has expired',
    },
    BUTTON: { REVIEW_DETAILS: 'Review details', MISSING_INFORMATION: 'Missing information' },
    CALENDAR_DRAWER_BUTTON: 'Confirm repayment date',
    // An estimate asks the user for their payday, not for a repayment date, so the two titles put
    // different questions.
    CALENDAR_TITLE: (isEstimate: boolean) =>
      isEstimate ? 'Select your next payday' : 'Select a date to repay your cash advance',
    TOASTS: {
      LOAN_AGREEMENT_FAILURE: 'Loan agreement failure',
      CARD_LINKING_FAILURE: 'Card linking failure',
      CARD_DETAILS_FAILURE: 'Card details failure',
      LOAN_FAILURE: 'Loan failure',
      ANOTHER_DAY: 'Pick another day to pay it back',
    },
    QUESTION_4: 'Need a backup plan?',
    QUESTION_4_SUBTITLE: 'Let Fenu collect your repayment in installments',
    PARTIAL_REPAY: "If I can't repay in full, allow Fenu to take my repayment in ",
    PARTIAL_REPAY_CTA: 'installments',
  },

  [Routes.SalaryAdvanceWhyThisAmountDrawer]: {
    HEADER: 'Why this amount?',
    SUBHEADER: 'The amount you’re eligible for is based on a few factors:',
    REGULAR_INCOME: {
      TITLE: 'Regular income',
      CONTENT: 'Deposits into your account show Fenu that you’re able to repay',
    },
    REPAYMENTS_AND_BILLS: {
      TITLE: 'Advance repayments and bills',
      CONTENT: 'Paying consistently and on time is key',
    },
    SPENDING_PATTERNS: {
      TITLE: 'Spending patterns',
      CONTENT: 'Not enough transactions or too many cash withdrawals are both red flags',
    },
    CTA: 'Ok, got it 👍',
    FAQ: { QUESTION: 'How can I get more?', ANSWER: HOW_TO_GET_MORE },
  },

  [Routes.SalaryAdvanceWhyThisExpressFeeDrawer]: {
    HEADER: 'Why this fee?',
    CONTENT:
      'Fenu uses existing banking systems to send your advance at lightning speed \n\nHigher advances mean higher cost from the bank, so your express fee will go up when you’re eligible for more',
    CTA: 'Got it 👍',
  },

  [Routes.SalaryAdvanceSuccessScreen]: {
    // Needs a name: there is no fallback here, so SalaryAdvanceSuccessScreen shows an empty header
    // instead of calling this without one.
    HEADER: (name: string) => `Party on, ${name}!`,
    // An array of one, as the bubbles take a list. The mark comes first and the amount right after
    // it, and SalaryAdvanceSuccessScreen relies on that order when it replaces the mark for a
    // missing amount.
    CONFIRMATION_CHAT_BUBBLES: (amount: Amount) => [
      `<user_currency>${amount} will be with you soon 💙 keep an eye on your inbox for a confirmation email`,
    ],
    DEFAULT: {
      TITLE: 'Get the lowdown',
      // An undefined or empty name becomes "pal", so callers can pass on what the store holds.
      CHAT_BUBBLES: (name?: string) => [
        'Your income, your bills, your impulse buys',
        `It's all here ${name || 'pal'}`,
        'To help you keep on top of it',
      ],
      CTA: 'My Overview',
    },
    BUILDER_EXPRESS: {
      TITLE: 'Hot tip...',
      // A function although nothing varies, so that it can be called just like the one in DEFAULT;
      // the name passed to it is ignored.
      CHAT_BUBBLES: () => [
        'The best ways to use the Zaduzaz card to reach your credit goals:',
        '🛍 for everyday essentials like groceries',
        '📆 for monthly subscription payments',
        '💳 for those pesky regular bills',
      ],
      CTA: 'To the spend tab 👉',
    },
  },

  [Routes.SalaryAdvanceSuccessQuickCoverUpsellScreen]: {
    // One entry for each heading line: "Sam" gives "Party on," and "Sam!", while no name gives the
    // single line "Party on!" without the comma.
    HEADER: (name?: string) => (name ? ['Party on,', `${name}!`] : ['Party on!']),
    // The fallback is built in here, so null, undefined, 0 and an empty string all read "Your
    // money will be with you soon", with no currency mark left over. Only the first bubble depends
    // on the amount.
    CHAT_BUBBLES: (amount?: Amount | null) => [
      `${amount ? `<user_currency>${amount}` : 'Your money'} will be with you soon 💙 keep an eye on your inbox for a confirmation email`,
      'There’s more good news: you can now set up automatic advances with ✨ quick cover ✨',
      'If you’re eligible, you’ll get an advance when your balance dips below a chosen amount',
    ],
    PRIMARY_BUTTON: 'Set up quick cover 👉',
    SECONDARY_BUTTON: 'Not right now',
  },

  [Routes.SalaryAdvanceCardLinkingFailureScreen]: {
    REASON: {
      [CardLinkingErrorReason.CARD_BLOCKED]: {
        HEADING: ["It didn't", 'work out'],
        MESSAGES: [
          'Sorry, I can’t send the advance because your card is blocked',
          'You’ll have to chat with your bank to sort this out',
        ],
        PRIMARY_BUTTON: 'Add a new card 💳',
        SECONDARY_BUTTON: 'I’ll contact my bank 🤙',
      },
      [CardLinkingErrorReason.CARD_INACTIVE]: {
        HEADING: ["It didn't", 'work out'],
        MESSAGES: [
          'Sorry, I can’t send the advance because your card is deactivated',
          'Contact your bank, and they’ll let you know how to activate your card',
        ],
        PRIMARY_BUTTON: 'Add a new card 💳',
        SECONDARY_BUTTON: 'I’ll contact my bank 🤙',
      },
      [CardLinkingErrorReason.FRAUD_BLOCKED]: {
        HEADING: ['The vibe', 'is off'],
        MESSAGES: [
          'I can’t spot you because your account has been flagged as suspicious 🚩',
          'Don’t stress - try again in a few days and you should be back in business',
        ],
        PRIMARY_BUTTON: 'Chat to Fenu 👉',
      },
      [CardLinkingErrorReason.OTHER_PERMANENT]: {
        HEADING: ["It didn't", 'work out'],
        MESSAGES: [
          'Hate to do this, but I’m having trouble sending your advance',
          'Looks like that card isn’t working for me - try adding a different one',
        ],
        PRIMARY_BUTTON: 'Add a new card 💳',
      },
      [BankLinkingErrorReason.ACH_LINK_ERROR]: {
        HEADING: ["That didn't work"],
        MESSAGES: [
          'There’s an issue with your connected accounts',
          'Here’s what you can do about it:',
          '⏰ Try again in a few seconds\n\n🏦 Connect another bank account\n\n🔄 Remove your main account and reconnect it',
        ],
        PRIMARY_BUTTON: 'Retry',
        SECONDARY_BUTTON: 'Manage my accounts 👉',
      },
      [CardLinkingErrorReason.OTHER_TEMPORARY]: { ERROR: "That card didn't work, try again" },
    },
  },

  [Routes.SalaryAdvanceUpdateAddressDrawer]: {
    HEADER: 'Update your address',
    SUBHEADER: 'Please enter the address associated with this card to get a cash advance',
    PRIMARY_BUTTON: 'Confirm address',
  },

  [Routes.AddressMismatchDrawer]: {
    HEADER: 'Your address doesn’t match your card',
    MESSAGES: [
      'Update your address or change your payment card to get a cash advance',
      "If you've moved recently, you may need to update your address with your bank",
    ],
    PRIMARY_BUTTON: 'Update address',
    SECONDARY_BUTTON: 'Change card',
  },

  [Routes.SalaryAdvanceRetriableFailureScreen]: {
    HEADER: ["Let's try", 'that again'],
    BUBBLES: [
      "Yikes, an error's occurred so\nI can't get you an advance right now",
      "Why don't you try again?",
    ],
    CTA: 'Try again',
  },

  CBC_SETUP_REMINDER_CARD: {
    // Takes the same figure as SUBHEADER, which repeats it; neither has a wording for a missing
    // amount.
    HEADER: (extra: Amount) => `Get an extra <user_currency>${extra} with Zaduzaz`,
    SUBHEADER: (extra: Amount) =>
      `Finish setting up your card to get an extra <user_currency>${extra} (if you’re eligible) on your next advance`,
  },
} as const;
