/*
 * Keeps the texts of the intro in one constant object, with the plain version at the top level and
 * a nested group for each experiment. Wording shared between versions is held in constants above
 * the object, so a change there reaches each place that uses it. Texts that depend on data are
 * functions.
 */
import { BONUS_QUALIFYING_TOPUP_AMOUNT } from '@/features/card/state/creditBuilderCardConstants';

/**
 * The non-breaking space keeps "credit limit" together when the line wraps.
 */
const WHATEVER_YOU_MOVE =
  'Whatever you move to the card becomes your credit\u00a0limit and can be spent straight away';
/**
 * Spread into the top level and into ADVANCE_ON_CARD_TEST; BOOST_INCENTIVE_TEST has labels of its
 * own.
 */
const buttons = { CTA: "Let's do this 💳", CTA_SECONDARY: "I don't want the card" };

/** The card, just before it is ordered; two of the three ways to put it belong to experiments. */
export const introCopy = {
  HEADER: 'Move money,\nbuild credit',
  ...buttons,
  WHATEVER_YOU_MOVE,
  UNLIKE_REGULAR_CREDIT_CARDS: 'Unlike regular credit cards, utilization\u00a0isn’t\u00a0reported',
  WONT_AFFECT_SCORE: 'So spending all you move won’t affect your score (it might even help it)',
  BOOST_INCENTIVE_TEST: {
    GET: 'Get',
    // The currency stays a tag in the string, so 50 gives "<user_currency>50". Whoever shows it
    // has to render rich text, as IncentiveBadge does with hasRichText.
    AMOUNT: (value: number) => `<user_currency>${value}`,
    ON_FUTURE_ADVANCES: 'Extra on all\nfuture advances',
    CHAT_BUBBLES: [
      `Set up a transfer of at least <user_currency>${BONUS_QUALIFYING_TOPUP_AMOUNT} to unlock extra cash advance (if you’re eligible)`,
      WHATEVER_YOU_MOVE,
      'And unlike regular credit cards, utilization\u00a0isn’t\u00a0reported, so spending won’t hurt ✨',
    ],
    CTA: 'Get the card and boost 🚀',
    CTA_SECONDARY: 'I don’t want the card',
  },
  ADVANCE_ON_CARD_TEST: {
    HEADER: 'Order\nyour\nbuilder\ncard',
    // Gives three bubbles either way; the flag only changes the second.
    CHAT_BUBBLES: (hasDiscountedExpressFee: boolean) => [
      "🔑 Unlock higher cash advances (only if you're eligible)",
      hasDiscountedExpressFee
        ? '💸 Save money on express fess and get your cash advancees faster'
        : '💸 Get your cash advances faster',
      '💪 Work on that credit score',
    ],
    ...buttons,
  },
} as const;
