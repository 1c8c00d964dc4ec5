/*
 * Holds the wording of the pages that sell the paid tier, grouped in part under their route names
 * so that a screen finds its texts by its own name. Sums are written behind the `<user_currency>`
 * mark, to be replaced when shown. The functions differ in what they accept: some need a known
 * amount, while the advance text of the split page also takes a missing one.
 */
import { buildStartChatFlowPostback } from '@/features/assistant/chat/postbacks';
import { multiplyPrice } from './priceTexts';

type Amount = string | number;
/** Of the largest advance: nothing until it is known. */
type Maximum = Amount | null | undefined;

/**
 * Shared by two pages, so a change shows on both.
 */
const FREE = 'Continue with Fenu Free';
const inUserCurrency = (amount: Amount) => `<user_currency>${amount}`;

/** What the offers of the paid tier say, by their routes. */
export const upsellPagesCopy = {
  TITLE: 'Borrow',
  LINE_1: 'Unf**k',
  LINE_2: 'your credit',
  SIGN_UP: 'Sign up to Fenu Plus',
  BADGES_CTA: 'Badge me',
  QUALIFY: "You don't qualify for the full advance just yet, but we'll ",
  templates: {
    // Follows `QUALIFY`, which ends in a space, and is followed by `IF_YOU`, which begins with
    // one. Joined, they read as one sentence.
    BADGES: (amount: Amount) => `spot you ${inUserCurrency(amount)}`,
    // The number of challenges decides whether they are mentioned, but isn't written out: 3 and 2
    // give " if you collect 3 badges and complete a challenge", while 3 and 0 stop after "badges
    // ".
    IF_YOU: (badges: number, challenges: number) =>
      ` if you collect ${badges} badges ${challenges > 0 ? 'and complete a challenge' : ''}`,
  },
  ONBOARDING_UPSELL: {
    PLUS: 'FENU PLUS',
    COST: inUserCurrency,
    MONTH: ' / month',
    SECONDARY_CTA: FREE,
    BACKGROUND_TEXT: Array(7).fill('PLUS PLUS PLUS PLUS PLUS PLUS').join('\n'),
  },
  OnboardingSplitUpsellScreen: {
    // Has no wording for a missing amount, so wait until the maximum is known before calling it.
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
        // Safe to call while the amount is still loading: null, undefined and 0 give an empty
        // string in place of the sentence.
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
  DiscountedPlusScreen: {
    PLUS: 'fenu plus',
    COST: inUserCurrency,
    WAS: 'was ',
    // The product is reckoned in whole cents, so no floating-point tail can show: 5.99 over 3
    // months is "<user_currency>17.97", and 5 over 3 is "<user_currency>15".
    SAVINGS: (monthlyAmount: Amount, months: number) => inUserCurrency(multiplyPrice(monthlyAmount, months)),
    LIMITED: 'Special\noffer',
    PRIMARY_CTA: 'I want Fenu Plus',
  },
} as const;

/** What somebody who is offered the paid tier may ask the assistant. */
export const askFenuItems = [
  { text: 'More details pls', postback: buildStartChatFlowPostback('ask_fenu_upsell_about_plus') },
];
