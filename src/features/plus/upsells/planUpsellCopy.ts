/*
 * Holds the wording of the plan offers as one constant object, with fixed strings beside small
 * functions that set an amount into a sentence. Amounts are written behind the `<user_currency>`
 * mark, which is still in the strings when they leave here. `planData` reads the feature texts and
 * testimonials and picks between those with and without an amount, while the wording of the borrow
 * tab is brought in from `borrowTabCopy`. `reductionOf` works out the amount for the price pill.
 */
import type { DiscountType } from '@/features/plus/subscription/subscriptionEnums';
import { discountTypes } from '@/features/plus/subscription/subscriptionSnackbarCopy';
import { SVGName } from '@/ui/icons/SVGName';
import { borrowTabCopy } from './borrowTabCopy';
import { CreditBuilderCardFeature } from './creditBuilderCardFeatureData';
import { subtractPrices } from './priceTexts';

type Amount = string | number;
/**
 * Leaves a mark where the currency sign goes, so a text must have it replaced before it is shown.
 * The amount is written as given, with no rounding: "14.99" stays "14.99", and undefined would be
 * spelled out.
 */
const inUserCurrency = (amount: Amount) => `<user_currency>${amount}`;

/**
 * These are icon names, not booleans. In the comparison table, compare a cell with the icon name
 * rather than testing whether it is truthy.
 */
const { TICK_THIN_CIRCLE: YES, CROSS_THICK: NO } = SVGName;

/** What offers the plans, wherever it stands. */
export const planUpsellCopy = {
  BUILDER: 'Fenu Zaduzaz',
  BACKGROUND_TEXT: 'Credit angel Credit angel\nCredit angel Credit angel',
  BACKGROUND_TEXT_NO_LINE_BREAK: 'Credit angel Credit angel Credit angel Credit angel',
  HEADER: 'BUILD CREDIT,\nDO ALMOST\nNOTHING',
  HEADER_REDESIGN: 'BUILD CREDIT,\nSIMPLE',
  // The line breaks are part of the layout. The value has to be known, as there is no wording here
  // for a missing one; `HEADER` and `HEADER_REDESIGN` do without it.
  HEADER_WITH_INCENTIVE: (value: Amount) => `BOOST YOUR NEXT\nADVANCE BY ${inUserCurrency(value)}`,
  HEADER_DISCLAIMER: "(If you're eligible)",

  CREDIT_BUILDER_TITLE: 'Credit Zaduzaz Card‡',
  CREDIT_BUILDER_DESCRIPTION: 'Our card is designed to help you bump\nup your credit score',
  ADVANCE_TITLE_REDESIGNED: 'Cash advance*',
  FEATURE_ITEM_LIST_TITLE: 'Everything you love from Free\n& Plus',
  // Needs a known amount. `getFeatureListItems` calls it when `Number(maxAmount)` isn't zero or
  // NaN, and otherwise takes `ADVANCE_DESCRIPTION_UPSELL`, which names no sum.
  ADVANCE_DESCRIPTION: (amount: Amount) =>
    `Ditch overdraft fees with up to ${inUserCurrency(amount)} interest free (if you’re eligible)`,
  // Stands in for `ADVANCE_TITLE_REDESIGNED` when there is an incentive. An incentive of 0 or null
  // keeps the plain title, a choice made by the caller and not here.
  ADVANCE_TITLE_UPSELL_WITH_INCENTIVE: (value: Amount) =>
    `Boost your cash advance by ${inUserCurrency(value)}`,
  ADVANCE_DESCRIPTION_UPSELL:
    'Ditch overdraft fees with an interest free\ncash advance, for when shit happens',
  CREDIT_HISTORY_TITLE: 'Credit History & Coaching',
  CREDIT_HISTORY_DESCRIPTION: "See how your score's changed and get\nhot takes on how to improve it",
  VIP_TITLE: 'VIP Support',
  VIP_DESCRIPTION: 'Jump the queue on any issue with a\n24/7 support team of dedicated humans',
  CASHBACK_TITLE: 'Cashback*',
  CASHBACK_DESCRIPTION: 'Spend in some of your favorite stores,\nget money back on what you buy',

  PRICE: inUserCurrency,
  LABEL: ' / month',
  CTA: 'Build me up, buttercup',
  CBC_DISCLAIMER: '‡Credit Zaduzaz Card is issued by WebBank, Member FDIC',
  ADVANCE_DISCLAIMER:
    '*Cash advance and cashback rewards are a feature of the Fenu Zaduzaz Subscription and not the Fenu Credit Zaduzaz Card',
  CREDIT_BUILDER_CARD_TITLE: 'Credit Zaduzaz Card',

  UP_SELL_DISCOUNT_FIXED: '<user_currency>5\noff',
  // Takes what `reductionOf` returns: from 19.99 down to 14.99 is "5", which gives
  // "<user_currency>5\nOFF". Without a previous price that function returns "0", and this one
  // would write it out just the same, so whether to show the pill is for the caller to decide.
  PRICE_PILL_REDUCTION: (amount: Amount) => `${inUserCurrency(amount)}\nOFF`,
  // A number of months wins over the type of discount: with 3 the text is "3 months", whatever the
  // type. With 0, null or undefined it looks the type up in `discountTypes`, and if that finds
  // nothing either the result is an empty string, so the caller can join it to other text without
  // a check.
  UPSELL_OFFER_DURATION: (months?: number | null, discountType?: DiscountType | null) => {
    if (months) return `${months} months`;
    return (discountType && discountTypes[discountType]) || '';
  },
  UPSELL_OFFER_DOLLARS: inUserCurrency,
  UPSELL_OFFER_FREQUENCY: ' / month',
  UPSELL_OFFER_WAS: 'was ',
  // For 19.99 it gives "<user_currency>19.99 per month". The word "was" is a separate string,
  // `UPSELL_OFFER_WAS`, so that the two can be placed and styled apart.
  UPSELL_OFFER_PREVIOUS_AMOUNT: (amount: Amount) => `${inUserCurrency(amount)} per month`,

  GOT_QUESTIONS_HEADER: 'Got Questions?',
  GOT_QUESTIONS_SUBTITLE: "Here's some stuff we get asked a lot",
  WHAT_OUR_USERS_SAY: 'What our users say',
  TESTIMONIALS: {
    HELPS:
      'I looked into it and thought, well Fenu helps me in other ways anyway, and I`m looking to rebuild my credit.',
    SCORE: 'My credit score has actually gone up since using the credit builder.‡',
    EASY: 'The card was easy to sign up for. The terms were clear and I like that the security deposit has <user_currency>1 minimum.',
    LOVE: 'I love Fenu and my credit score has\ngone up.‡',
    LIMIT:
      'Love knowing I can’t go over my spending limit and I can’t get any bad hits on my credit because I only spend what I add.',
    GREAT: 'Great card, great customer service,\ngreat concept, great company! ',
  },

  ORDER_CARD_UPSELL_EXPLAINER: {
    HEADER: 'You should\nreally order\nyour card',
    DESCRIPTION:
      'To make the most of Fenu Zaduzaz, finish setting up your credit builder card. Your credit score won’t overhaul itself',
    CTA: 'Order my card 💳',
    LABEL: 'Action Required',
    BOOST_INCENTIVE_TEST: { BOOST: 'Boost' },
  },

  PLANS_COMPARISON: {
    HEADING: 'We got you\ncovered',
    INSTRUCTION: "Let's break it down",
    PLAN_NAMES: ['Zaduzaz', 'Plus', 'Free'],
    BENEFITS: [
      { id: 'advance', TEXT: 'Cash advance for\nwhen you need it', builder: YES, plus: YES, free: NO },
      {
        id: 'improve',
        TEXT: 'Credit Zaduzaz Card to\nhelp boost your score',
        builder: YES,
        plus: NO,
        free: NO,
      },
      { id: 'vip', TEXT: "VIP support for when\nyou've got questions", builder: YES, plus: NO, free: NO },
      {
        id: 'credit',
        TEXT: 'Credit coaching to help\nyou reach your goals',
        builder: YES,
        plus: YES,
        free: NO,
      },
      {
        id: 'daily',
        TEXT: 'Cashback at some of\nyour favorite stores',
        builder: YES,
        plus: YES,
        free: NO,
      },
    ],
  },

  BORROW_TAB_REDESIGN: borrowTabCopy,

  CARD_NO_SUBSCRIPTION_UPSELL_EXPLAINER: {
    HEADER: 'Let the\nbuilder card\nwork for you',
    CARD_FEATURES: ['👉 No APR', '👉 Minimum deposit is whatever', '👉 No credit check to apply'],
    CTA_LABEL: "I'm interested",
    CTA_SECONDADRY_LABEL: 'Yeah, but how does it help me?',
  },
  UPSELL_BOOST: {
    // The break inside the brackets is fixed, wherever the amount ends. The value must be known
    // before this is called, since there is no fallback.
    TEXT: (value: Amount) =>
      `Level up and get an extra ${inUserCurrency(value)} (if\nyou're eligible) with Zaduzaz`,
    CTA: 'Check it out',
    CURRENCY: '+<user_currency>',
    CARD_UPSELL_CTA: 'Subscribe and boost',
    CARD_UPSELL_SECONDARY_CTA: 'Go back',
  },
  CBC_SIGNUP_INCENTIVE_BANNER: {
    HEADER: 'Level up with\nbuilder',
    SUBHEADER: 'Upgrade to Zaduzaz today',
    CTA: 'Tell me more',
  },
  CBC_UPSELL_CARD_TEMPLATE: { CTA: 'Tell me more' },
  CREDIT_BUILDER_ADVERT_MODAL_FEATURES: {
    TITLE: "What's included",
    HAS_BOOST: '+ Boost',
    // A value of 50 gives "+<user_currency>50". Unlike `FEATURE_LIST` below, which words the
    // advance without a sum while the maximum is missing, this has no text for an unknown value.
    INCENTIVE_VALUE: (value: Amount) => `+${inUserCurrency(value)}`,
    /** The largest advance isn't known at once. */
    FEATURE_LIST: (localeMax?: Amount | null) => [
      {
        NAME: CreditBuilderCardFeature.CASH_ADVANCE,
        CHARACTER: '💸 ',
        HEADER: 'Cash Advance*',
        SUBHEADER: localeMax
          ? `Up to ${inUserCurrency(localeMax)}* (if you're eligible)`
          : "If you're eligible",
      },
      {
        NAME: CreditBuilderCardFeature.CASHBACK,
        CHARACTER: '🎯 ',
        HEADER: 'Cashback*',
        SUBHEADER: 'On sh*t you buy',
      },
      {
        NAME: CreditBuilderCardFeature.CREDIT_BUILDER_CARD,
        CHARACTER: '💳 ',
        HEADER: 'Credit builder card‡',
        SUBHEADER: 'A unique type of secured card',
      },
      {
        NAME: CreditBuilderCardFeature.CREDIT_SCORE,
        CHARACTER: '📈 ',
        HEADER: 'Credit Score',
        SUBHEADER: 'Your credit score and history',
      },
    ],
  },
} as const;

/** What a discounted plan saves, for `PRICE_PILL_REDUCTION`. */
export const reductionOf = ({ amount, previousPrice }: { amount: Amount; previousPrice?: Amount | null }) =>
  previousPrice ? subtractPrices(previousPrice, amount) : '0';
