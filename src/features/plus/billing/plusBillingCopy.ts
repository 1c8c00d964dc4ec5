/*
 * Holds the wording for the pages on which a user pays for the paid tier or comes back to it. A
 * page's block is keyed by the name of its route, so the resubscribe pages can read theirs as
 * plusBillingCopy[route], and renaming a route means renaming its key. Texts that depend on the
 * user are functions: the caller passes the values in, and nothing is read from the store here.
 * Prices get their symbol at once through withSymbol, while advance amounts carry a marker that is
 * left for the text component. The closing `as const` makes the lists readonly, which whoever
 * takes them as props has to allow for.
 */
import { currencySymbol } from '@/config/currencySymbol';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import type { SubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import {
  buildCancelBeforeDate,
  buildDiscountText,
  buildFreePeriods,
  buildNextPaymentDate,
  type PlanDiscount,
} from './discountTexts';

/**
 * Goes into the texts as it stands, without rounding or padding: the string '5.50' reads 5.50, but
 * the number 5.5 reads 5.5.
 */
type Amount = string | number;
/** Of the largest advance: nothing until it is known. */
type Maximum = Amount | null | undefined;

const NEXT = 'Next 👉';
/**
 * Puts a user_currency tag before the amount instead of a symbol, so the result isn't ready to be
 * shown as plain text. ResubscribeUpsell prints it in a Text with hasRichText.
 */
const inUserCurrency = (amount: Amount) => `<user_currency>${amount}`;
/**
 * A missing or empty currency code falls back to USD. The amount is tested with ?? and not ||, so
 * 0 is still printed, while a missing amount leaves the symbol alone.
 */
const withSymbol = (currencyCode?: string, amount?: Amount) =>
  `${currencySymbol(currencyCode || 'USD')}${amount ?? ''}`;

/** What the pages about paying for the paid tier say, by their routes. */
export const plusBillingCopy = {
  READ_FENU: "Read Fenu's ",
  TERMS: 'Terms & Conditions',
  AND: ' and ',
  PRIVACY: 'Privacy Policy.',
  AGREE: 'In continuing you agree to these.',
  FOOTER_NOTE: '* eligibility requirements apply',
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
    // Every plan name but PLUS_MONTHLY reads as yearly, so a plan with another period needs a case
    // of its own here. The trim takes away the leading space that is left when the plan has no
    // friendly name. Unlike withSymbol, this passes the currency code on without falling back to
    // USD.
    PLAN_DESCRIPTION: ({
      userFriendlyName,
      currencyCode,
      amount,
      name,
    }: Pick<SubscriptionPlan, 'userFriendlyName' | 'currencyCode' | 'amount' | 'name'>) =>
      `${userFriendlyName ?? ''} ${currencySymbol(currencyCode)}${amount}/${name === SubscriptionPlanName.PLUS_MONTHLY ? 'month' : 'year'}`.trim(),
    BUTTON: { MISSING_INFORMATION: 'Missing information', NEXT },
  },
  PlusOnboardingAddRecurringSubCardFailureScreen: {
    TITLE: 'Fenu’s going through some stuff',
    MESSAGES: ['Looks like my wires got crossed', 'This is annoying, but I’m gonna need you to start over'],
    BUTTON: 'Take me back',
  },
  PlusOnboardingConfirmSubscriptionScreen: {
    TITLE: 'Review your details',
    DISCOUNT_TITLE: 'what’s in your\nbag?',
    SUBTITLE: 'Fenu plus payment',
    YOUR_PLAN: 'Your Plan & Benefits',
    BULLET_ICON: '•',
    // Spreading `false` adds nothing, so without the warning the first entry has no warningLabel
    // key at all. The warning starts with a space because it is meant to follow the label
    // directly.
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
    CARD_ENDING: (last4Digits: string) => `Card Ending ${last4Digits}`,
    UPDATE_CARD: 'Update',
    MONTHLY: ' / month',
    ANNUAL: ' / year',
    // Without an amount the sentence ends in the bare symbol, so the plan should be known before
    // this is shown.
    SUBSCRIBE_FOR: (currencyCode?: string, amount?: Amount) =>
      `Subscribe for ${withSymbol(currencyCode, amount)}`,
    AMOUNT: withSymbol,
    DISCOUNT: buildDiscountText,
    FREE_PERIODS: buildFreePeriods,
    FREE: 'Free',
    YOUR_NEXT_PAYMENT: 'Your Next Payment',
    NEXT_PAYMENT_DATE: buildNextPaymentDate,
    // The price and the date come from different arguments: `amount` has to be the full price that
    // is charged on renewal, not the discounted one, while the last day to cancel is worked out
    // from `discount`.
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
    // The first letter of the sentence moves with the name: 'Sam' gives "Sam, you're all signed
    // up", and a missing or empty name gives "You're all signed up".
    CHAT: (firstName?: string) => [
      `${firstName ? `${firstName}, y` : 'Y'}ou're all signed up`,
      "Now let's get you your advance",
    ],
    // Switches between r and R in the same way as CHAT. The date has to arrive already formatted,
    // and the asterisks around it are markup for bold.
    CHANGE_BILLING_NEXT_DATE_CHAT: (firstName: string | undefined, date: string) => [
      `${firstName ? `${firstName}, r` : 'R'}ight now your next billing day is on **${date}**`,
      'If that doesn’t work you can line up your billing day with the day you get paid, so you’ll never miss a payment',
    ],
    CHANGE_BILLING_CTA: 'Change my billing day',
    CHANGE_BILLING_SECONDARY_CTA: 'Not now',
  },
  PlusResubscribeUpsell: {
    HEADER: 'Jump\nback\nin',
    // With 250 the sentence ends in "a cash advance of up to" and the tagged 250. Null, undefined,
    // an empty string and the number 0 all drop that tail, but the string '0' counts as an amount
    // and would be printed.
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
    // The article sits inside both branches so that the sentence reads well either way: "up to a
    // (tagged 250) cash advance", or plainly "a cash advance".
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
    // The default steps in for undefined alone, and gives "paid until its last day"; an empty
    // string would be printed as it is.
    PAID_UNTIL: (day = 'its last day') =>
      `Your plan is paid until ${day}, and ends then. There’s no next bill to move.`,
    PAYMENT_PENDING:
      'Your payment is on its way. Once it has come through, you can change your billing day here.',
    GOT_IT: 'Ok, got it 👍',
    NEW_SETUP_DESCRIPTION: 'You’ll be charged on whatever is the earliest:',
    OR: ' or ',
    SUGGESTED_TITLE: 'suggested setup',
    SUGGESTED_SUBTITLE: 'This is based on when you receive income',
    SAVE_BILLING_CYCLE_FAILURE: 'That didn’t work — try updating your billing date later',
  },
  PlusEditBillingCalendarDrawer: { TITLE: 'select a date', SUBTITLE: 'Select your new billing day' },
  PlusEditBillingDateSuccessScreen: {
    TITLE: 'boom.\ndone.',
    // `cycle` has to read on from "you will be billed", as 'monthly' would.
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
  CALENDAR_WITH_INCOME: { CTA: 'Choose this day', PREDICTED_KEY: 'Predicted income' },
} as const;
