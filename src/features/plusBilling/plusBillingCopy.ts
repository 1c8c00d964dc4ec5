/*
 * Holds the wording of the paid tier's pages as one constant object, grouped by screen, plus one
 * question for the assistant. Fixed texts are plain strings; those that depend on a price, a name,
 * a date or progress are functions the page calls with its values. Amounts take one of two ways:
 * inUserCurrency leaves a marker in the text, while withSymbol writes the symbol of a given
 * currency. Dates and periods of a discount come from the helpers in discountTexts.
 * eligibilityCopy is spread in last, so a top-level key it shares with this object would win.
 */
import { currencySymbol } from '@/config/currencySymbol';
import { eligibilityCopy } from '@/features/advanceRequest/eligibilityCopy';
import { buildStartChatFlowPostback } from '@/features/chat/postbacks';
import { multiplyPrice } from '@/features/plusUpsells/priceTexts';
import { SubscriptionPlanName } from '@/features/subscription/subscriptionEnums';
import type { SubscriptionPlan } from '@/features/subscription/subscriptionPlan';
import {
  buildCancelBeforeDate,
  buildDiscountText,
  buildFreePeriods,
  buildNextPaymentDate,
  type PlanDiscount,
} from './discountTexts';

/**
 * Goes into the text just as it comes, with no rounding or padding: the number 9.5 reads "9.5", so
 * whoever needs "9.50" has to pass it as a string.
 */
type Amount = string | number;
/** Of the largest advance: nothing until it is known. */
type Maximum = Amount | null | undefined;

/**
 * Shared by the buttons of four onboarding steps, so a change here shows on each of them.
 */
const NEXT = 'Next 👉';
/**
 * The way out on both upsell pages. The key FREE of the confirmation page is a separate text,
 * "Free", and does not follow this one.
 */
const FREE = 'Continue with Fenu Free';
/**
 * Seven equal lines of six words, joined by six line breaks with none at the end. It is built
 * once, when the module loads, and both the upsell and the checklist use the same string.
 */
const BACKGROUND_TEXT = Array(7).fill('PLUS PLUS PLUS PLUS PLUS PLUS').join('\n');
/**
 * Puts a literal marker before the amount and no symbol: 250 becomes "<user_currency>250". The
 * marker is still in the string when it leaves here, so a text built with it can't be shown as it
 * is.
 */
const inUserCurrency = (amount: Amount) => `<user_currency>${amount}`;
/**
 * An absent or empty currency code counts as USD, hence || and not ??. The amount uses ?? so that
 * 0 is still written; only null or undefined leaves the symbol standing alone. With USD and 9.99
 * this gives the dollar symbol followed by 9.99.
 */
const withSymbol = (currencyCode?: string, amount?: Amount) =>
  `${currencySymbol(currencyCode || 'USD')}${amount ?? ''}`;
/** A step of the checklist. Once it is done there is nothing more to say. */
const step = (done: string, title: string, subtitle: string) => ({
  // Title and subtitle are asked for separately, so the page must pass the same flag to both or
  // the two halves of a step will disagree.
  TITLE: (isComplete: boolean) => (isComplete ? done : title),
  // Gives undefined and not an empty string for a finished step, so the caller can tell that there
  // is no second line to draw.
  SUBTITLE: (isComplete: boolean) => (isComplete ? undefined : subtitle),
});

/** What the pages of the paid tier say, by their routes. */
export const plusScreensCopy = {
  TITLE: 'Borrow',
  LINE_1: 'Unf**k',
  LINE_2: 'your credit',
  READ_FENU: "Read Fenu's ",
  TERMS: 'Terms & Conditions',
  AND: ' and ',
  PRIVACY: 'Privacy Policy.',
  AGREE: 'In continuing you agree to these.',
  SIGN_UP: 'Sign up to Fenu Plus',
  BADGES_CTA: 'Badge me',
  CARD_USER_NAME_PLACEHOLDER: '<YOUR NAME HERE>',
  QUALIFY: "You don't qualify for the full advance just yet, but we'll ",
  FOOTER_NOTE: '* eligibility requirements apply',
  templates: {
    // Starts in lower case because it reads on from QUALIFY, which ends in "but we'll " with its
    // own space. With 50 the sentence goes on as "spot you <user_currency>50".
    BADGES: (amount: Amount) => `spot you ${inUserCurrency(amount)}`,
    // The leading space joins this to the text of BADGES. The number of badges is written out, but
    // challenges only decides whether the second half appears: (3, 1) gives " if you collect 3
    // badges and complete a challenge", while 0 leaves that half out.
    IF_YOU: (badges: number, challenges: number) =>
      ` if you collect ${badges} badges ${challenges > 0 ? 'and complete a challenge' : ''}`,
  },
  ONBOARDING_UPSELL: {
    PLUS: 'FENU PLUS',
    COST: inUserCurrency,
    MONTH: ' / month',
    SECONDARY_CTA: FREE,
    BACKGROUND_TEXT,
  },
  OnboardingSplitUpsellScreen: {
    // Has no wording for an unknown maximum, unlike the SALARY text below, so the caller needs the
    // amount before it asks for this title.
    TITLE: (localeMax: Amount) => `Get covered up to ${inUserCurrency(localeMax)}`,
    MONTH: ' / month',
    FEATURES: {
      PLUS: 'Plus',
      BUILDER: 'Zaduzaz',
      LEARN_MORE: "Yeah, I don't get it",
      DISCLAIMER:
        '*Credit Zaduzaz Card is issued by WebBank, Member FDIC. Access to the Card is subject to approval',
      CTA: 'Build me up, buttercup',
      SECONDARY_CTA: FREE,
      CREDIT: {
        TITLE: 'Build credit safely',
        TEXT: 'The Fenu Credit Zaduzaz Card is specifically designed to help bump up your credit score*',
      },
      SALARY: {
        TITLE: 'Pick up a cash advance',
        // The whole sentence hangs on the amount, so null, undefined, 0 or an empty string gives
        // an empty text and not a sentence with a gap. With 250 it promises "up to
        // <user_currency>250 interest free".
        TEXT: (localeMax: Maximum) =>
          localeMax
            ? `Ditch overdraft fees with up to ${inUserCurrency(localeMax)} interest free, for when shit happens`
            : '',
      },
      COACH: {
        TITLE: 'Get your credit history and coaching',
        TEXT: 'See how your score’s changed and get hot takes on how to improve it',
      },
      SUPPORT: {
        TITLE: 'Recieve VIP support',
        TEXT: 'Jump the queue on any issue with a 24/7 support team of dedicated humans',
      },
      CASHBACK: {
        TITLE: 'Earn cashback',
        TEXT: 'Spend in some of your favourite stores, get money back on what you buy',
      },
    },
    TERMS: {
      READ_FENU: "Read Fenu's ",
      TERMS: 'Terms & Conditions',
      AND: ' & ',
      PRIVACY: 'Privacy Policy',
      DOT: '.',
      AGREE: 'In continuing you agree to these.',
    },
  },
  PlusOnboardingAddRecurringSubCardScreen: {
    HEADER: 'Fenu Plus payment',
    SUBTITLE: 'This card will be used to pay for\n your Fenu Plus subscription',
    HOW_OFTEN: 'How often do you want to pay?',
    SAVE_MORE: 'Save more with an annual subscription',
    PAYMENT_FREQUENCY_LABEL: 'Payment frequency',
    ADD_DEBIT_CARD: 'Add your debit card',
    /** `inTest`: the main account was found without the user. */
    ADD_DEBIT_CARD_EXPLANATION: (inTest: boolean, bankName?: string) =>
      inTest
        ? `We recommend using the card linked to your ${bankName || 'bank'}`
        : 'Add the card linked with your connected account',
    // Only PLUS_MONTHLY reads as a month; every other plan name falls through to "year", so a plan
    // with a third period would need its own case here. A monthly plan called "Plus" at 9.99 in
    // dollars reads "Plus $9.99/month". The currency code goes straight to currencySymbol, without
    // the USD default that withSymbol adds.
    PLAN_DESCRIPTION: ({
      userFriendlyName,
      currencyCode,
      amount,
      name,
    }: Pick<SubscriptionPlan, 'userFriendlyName' | 'currencyCode' | 'amount' | 'name'>) =>
      `${userFriendlyName} ${currencySymbol(currencyCode)}${amount}/${name === SubscriptionPlanName.PLUS_MONTHLY ? 'month' : 'year'}`,
    BUTTON: { MISSING_INFORMATION: 'Missing information', NEXT },
  },
  PlusOnboardingAddRecurringSubCardFailureScreen: {
    TITLE: 'Fenu’s going through some stuff',
    MESSAGES: ['Looks like my wires got crossed', 'This is annoying, but I’m gonna need you to start over'],
    BUTTON: 'Take me back',
  },
  PlusOnboardingVerifyIncomeScreen: {
    HEADER: 'You get paid',
    BUTTON_CHECK_ELIGIBILITY: 'Check my eligibility',
    BUTTON_ADD_ACCOUNT: 'Add another income account',
    INCOME_HINT: 'Increase your chances of a higher advance by connecting all your income accounts',
    NO_INCOME_FOUND: 'No income found',
  },
  PlusOnboardingVerifyIncomeContinueWithoutIncomeModal: {
    HEADER: 'Want more?',
    TEXT: 'For a chance at a higher cash advance, add another account that receives at least <user_currency>200+ income',
    ADD_ANOTHER_ACCOUNT: 'Add another account',
    CONTINUE_ANYWAY: 'Continue anyway',
  },
  PlusOnboardingChecklistScreen: {
    MAIN_ACCOUNT_TITLE: 'Four steps\nto cash advance',
    SUBTITLE: 'Tick these off to hurry it up',
    TITLE_TEST: 'Unlock\nPlus Features',
    SUBTITLE_TEST: "Tick these off and you're in",
    SUBHEADER: 'Fenu Plus',
    PER_MONTH: ' / month',
    BACKGROUND_TEXT,
    CHECKLIST_STEPS: {
      MAIN_ACCOUNT: step('Ooo look who’s eligible', 'See if you’re eligible', 'By linking your main account'),
      PLUS: step('Welcome to the Plus club', 'Sign up to Fenu Plus', 'This step is a must'),
      KYC: step('You know yourself so well', 'Confirm your details', 'Is this info all correct?'),
      TAKE_LOAN: step(
        'The moment you nailed life ',
        'Get your cash advance',
        'Find out how much you can borrow',
      ),
    },
  },
  PlusOnboardingConfirmSubscriptionScreen: {
    TITLE: 'Review your details',
    DISCOUNT_TITLE: 'what’s in your\nbag?',
    SUBTITLE: 'Fenu plus payment',
    YOUR_PLAN: 'Your Plan & Benefits',
    BULLET_ICON: '•',
    // Only the cash advance can carry a warning. Spreading false adds nothing, so without the
    // warning the key warningLabel is absent altogether, which its optional type allows. The label
    // starts with a space because it is meant to follow "Cash advance" on the same line. Each call
    // builds a new array.
    SA_BENEFITS: (showNonDebitCardWarning: boolean): { label: string; warningLabel?: string }[] => [
      {
        label: 'Cash advance',
        ...(showNonDebitCardWarning && { warningLabel: ' (Requires a debit card later)' }),
      },
      { label: 'Credit score coaching' },
      { label: 'Get cashback on selected stores' },
    ],
    YOUR_FIRST_PAYMENT: 'Your First Payment',
    PAY_NOW: 'Pay now',
    TODAY: 'Today',
    PAID_WITH: 'Paid with',
    // Takes the digits as a string because a number would lose its leading zeros: "0042" has to
    // read "Card Ending 0042".
    CARD_ENDING: (last4Digits: string) => `Card Ending ${last4Digits}`,
    UPDATE_CARD: 'Update',
    MONTHLY: ' / month',
    ANNUAL: ' / year',
    // Shares withSymbol with AMOUNT and DISCLAIMER, so the button, the price and the small print
    // write the same amount in the same way. While the amount is unknown the text ends at the
    // symbol.
    SUBSCRIBE_FOR: (currencyCode?: string, amount?: Amount) =>
      `Subscribe for ${withSymbol(currencyCode, amount)}`,
    AMOUNT: withSymbol,
    DISCOUNT: buildDiscountText,
    FREE_PERIODS: buildFreePeriods,
    FREE: 'Free',
    YOUR_NEXT_PAYMENT: 'Your Next Payment',
    NEXT_PAYMENT_DATE: buildNextPaymentDate,
    // Two sources meet here: the price comes from the currency and amount passed in, the last day
    // to cancel from the discount alone. The amount has to be the normal price, not the discounted
    // one, since the sentence names it as what the renewal will cost.
    DISCLAIMER: (discount: PlanDiscount, currencyCode?: string, amount?: Amount) =>
      `On this date your subscription will renew at the normal price of ${withSymbol(currencyCode, amount)}. Cancel anytime before ${buildCancelBeforeDate(discount)} and you will not be charged.`,
    GET_IT: 'Get it 👑',
    AGREEMENT_PRIVACY: {
      HEADER: 'Data privacy',
      READ: 'I have read and agree to the ',
      PRIVACY_NOTICE: 'Fenu’s Consumer Privacy Notice',
    },
    AGREEMENT_MASS_ACH:
      'If my primary card fails, I give Fenu permission to use any of my other linked accounts to pay for my subscription',
  },
  PlusOnboardingSubscriptionSuccessScreen: { TITLE: 'THAT WORKED' },
  PlusOnboardingSubscriptionWelcomeScreen: {
    TITLE: ['Welcome to', 'Fenu Plus!'],
    // The name takes over the capital letter, so the first letter of the sentence is part of the
    // choice: "Sam" gives "Sam, you're all signed up", and no name or an empty one gives "You're
    // all signed up". The array holds two separate messages in the order they are said.
    CHAT: (firstName?: string) => [
      `${firstName ? `${firstName}, y` : 'Y'}ou're all signed up`,
      "Now let's get you your advance",
    ],
    // Works like CHAT: with a name the sentence starts "Sam, right now", without one "Right now".
    // The date is put in as given, between double asterisks, so it must be formatted beforehand
    // and the asterisks are left for whoever draws the message.
    CHANGE_BILLING_NEXT_DATE_CHAT: (firstName: string | undefined, date: string) => [
      `${firstName ? `${firstName}, r` : 'R'}ight now your next billing day is on **${date}**`,
      'If that doesn’t work you can line up your billing day with the day you get paid, so you’ll never miss a payment',
    ],
    CHANGE_BILLING_CTA: 'Change my billing day',
    CHANGE_BILLING_SECONDARY_CTA: 'Not now',
  },
  PlusOnboardingAboutYouScreen: {
    HEADER: 'About you',
    SUBHEADER: 'Add your full legal details',
    BUTTON: NEXT,
    UNDER_18: 'You must be 18 or over to get Plus',
    SSN_ERROR: 'This looks wrong',
    LOADING: 'Digging out your details',
    SSN_SAFETY_MESSAGE: '🔒 Your SSN will only be securely used to verify your identity',
  },
  PlusOnboardingAddressScreen: {
    HEADER: 'Your address',
    SUBHEADER: 'Where your bank thinks you live',
    BUTTON: NEXT,
  },
  PlusOnboardingSelectMainAccountScreen: {
    HEADER: 'Add your income',
    SUBTITLE: 'Fenu needs to see your income to figure out\n if you can get an advance',
    INFO_MESSAGE: 'A visible income boosts your chances of a higher cash advance',
    BUTTON: {
      SUBMIT: 'Link this account',
      CONNECT_ANOTHER_BANK: 'Connect another bank',
      CONNECT_A_BANK: 'Connect a bank',
      GO_TO_ELIGIBILITY_CHECK: 'Check my eligibility',
    },
  },
  FindingYourIncomeModal: {
    HEADER: 'Finding your income',
    TEXT: 'This can take up to 3 minutes. You can continue while Fenu searches, or hang tight until your income is found.',
    BUTTON_WAIT: 'I’ll wait',
    BUTTON_CHECK_ELIGIBILITY: 'Check my eligibility anyway ',
  },
  PlusOnboardingSelectMainAccountConfirmationDrawer: {
    HEADER: 'Make sure these are ticked off',
    CHECKLIST_ITEMS: ['All (or most) of your income goes here', 'The account is in your name'],
    BUTTON: NEXT,
  },
  PlusResubscribeUpsell: {
    HEADER: 'Jump\nback\nin',
    // The space before "of" sits inside the optional part, so both forms close up properly: 250
    // gives "a cash advance of up to <user_currency>250", and an unknown or zero maximum ends at
    // "a cash advance".
    SUBTITLE: (localeMax: Maximum) =>
      `You nailed it. You’ll get a cash advance${localeMax ? ` of up to ${inUserCurrency(localeMax)}` : ''}`,
    LIST_TITLE: 'how to stay sh*t hot:',
    LIST_ITEMS: [
      'Keep your direct deposit account connected',
      'Always pick the one you use for bills and direct debits',
      'Have a backup payment method to cover your Plus membership ',
    ],
    BUTTON: 'Go go go 👉',
  },
  DisconnectedPlusResubscribeUpsell: {
    HEADER: 'Jump\nback\nin',
    // Here the article changes along with the amount: 250 gives "up to a <user_currency>250 cash
    // advance", and without a maximum it is "a cash advance". Both branches must therefore bring
    // their own "a".
    SUBTITLE: (localeMax: Maximum) =>
      `Return to Plus and you could get ${localeMax ? `up to a ${inUserCurrency(localeMax)}` : 'a'} cash advance`,
    LIST_TITLE: 'Boost your chances:',
    LIST_ITEMS: [
      'Connect to your direct deposit account ',
      'Pick the same one you use for bills and direct debits',
      'Choose backup payment methods to cover your Plus membership',
    ],
    BUTTON: 'Get started 👉',
  },
  DiscountedPlusScreen: {
    PLUS: 'fenu plus',
    COST: inUserCurrency,
    WAS: 'was ',
    // Multiplies before the marker is added, because the marked text is no longer a number. The
    // months are those the saving covers, so a monthly amount of 10 over 3 months stands for 30.
    SAVINGS: (monthlyAmount: Amount, months: number) => inUserCurrency(multiplyPrice(monthlyAmount, months)),
    LIMITED: 'Special\noffer',
    PRIMARY_CTA: 'I want Fenu Plus',
  },
  PlusEditBillingDateScreen: {
    TITLE: 'Change your\nbilling day',
    SUBTITLE: 'Get billed when you get paid,\nso you never miss a payment.',
    CURRENT_SETUP: 'current setup',
    SETUP_EXPLANATION_NEW: 'This is based on when you signed up',
    SETUP_EXPLANATION_OLD: 'This is based on the last billing day you chose',
    BILLING_DAY: 'Next billing day',
    BILLING_CYCLE: 'Billing cycle',
    BILLING_CYCLE_VALUE: ' of every month',
    NEW_SETUP: 'new setup',
    NEW_SETUP_SUBTITLE: 'Choose a billing date that works better for you',
    SELECT_DATE: 'Select a date',
    CHANGE: 'Change',
    CONFIRM: 'Confirm my new billing day',
    CHANGE_LATER: 'Change it later',
    NEW_SETUP_DESCRIPTION: 'You’ll be charged on whatever is the earliest:',
    OR: ' or ',
    SUGGESTED_TITLE: 'suggested setup',
    SUGGESTED_SUBTITLE: 'This is based on when you receive income',
    SAVE_BILLING_CYCLE_FAILURE: 'That didn’t work — try updating your billing date later',
  },
  PlusEditBillingCalendarDrawer: { TITLE: 'select a date', SUBTITLE: 'Select your new billing day' },
  PlusEditBillingDateSuccessScreen: {
    TITLE: 'boom.\ndone.',
    // Both values are dropped into the sentence unchanged. The cycle has to read on after "you
    // will be billed", as "on the 5th of every month" does, and the date has to be formatted
    // already.
    NEXT_BILLING_MESSAGE: (date: string, cycle: string) =>
      `Your next billing day is ${date}, and from now on you will be billed ${cycle}`,
    ADVANCE_MESSAGE: 'Now let’s sort out that advance',
    BUTTON: 'Cash advance 👉',
  },
  PlusMissingSubscriptionPaymentScreen: {
    TITLE: "Something's\nmissing...",
    CHAT_MESSAGES: [
      'Looks like your subscription payment is overdue',
      'You’ll need to sort that out before you can change your billing day',
    ],
    CTA: 'Retry payment 💸',
  },
  UPGRADE_BANNER: {
    PLUS: 'Plus',
    PLUS_TEXT: 'Check your credit score,\nget an advance',
    CTA: 'Upgrade to Plus',
    MESSAGE_TEXT: 'Sign up',
    POST_BACK: 'FENU_PLUS_MENU',
  },
  CALENDAR_WITH_INCOME: { CTA: 'Choose this day', PREDICTED_KEY: 'Predicted income' },
  ...eligibilityCopy,
} as const;

/** What somebody who is offered the paid tier may ask the assistant. */
export const askFenuItems = [
  { text: 'More details pls', postback: buildStartChatFlowPostback('ask_fenu_upsell_about_plus') },
];
