/*
 * Holds the texts of the replacement pages, grouped by page, with functions where an amount has to
 * be filled in. Fees come in as numbers and are formatted here, while balances arrive as strings
 * that the page has formatted already. Line breaks inside the texts are deliberate parts of the
 * layout.
 */
import { number } from '@/utils/money';

/**
 * Shared by the two confirm pages. The currency tag is left in the string and is for the text
 * component to resolve, so whatever shows it has to set hasRichText.
 */
const BALANCE = (balance: string) =>
  `You’ve got <user_currency>${balance} in available credit. This will appear on your new card as soon as you activate it`;
/**
 * The same promise on both confirm pages. The breakdown items above them spell out the 14 days on
 * their own, so a new limit has to be changed there too.
 */
const MAX_14_DAYS = 'It’ll take max 14 days for the new card\nto reach you';

export const replacementCopy = {
  ORDER_NEW_CARD: {
    TITLE: 'What happened\nto your card?',
    DESCRIPTION: 'If lost or stolen your current card will\nbe blocked, for security reasons',
    OPTION_STOLEN: 'My card was stolen',
    OPTION_STOLEN_INFO: 'Your card will be blocked',
    OPTION_LOST: 'I lost my card',
    OPTION_LOST_INFO: 'Your card will be blocked',
    OPTION_DAMAGED: "My card's damaged",
    OPTION_DAMAGED_INFO: 'Use your card until the new one arrives',
    SUBMIT: 'Onward 👉',
  },
  BLOCK_CARD: {
    TITLE: 'Let’s block\nyour card',
    DESCRIPTION: 'So no one else can use it',
    BREAKDOWN: 'Break it down for me',
    BREAKDOWN_ITEMS: [
      'Your card will be blocked and you can’t buy things until your new one arrives',
      'A replacement will arrive in max 14 days',
      'Your balance appears on your new card as soon as you activate it',
    ],
    CTA: 'Got it 🎯',
    SO_LONG_FRIEND: 'So Long,\nold\nfriend',
    CARD_BLOCKED_MESSAGE: 'Your card may be either lost or stolen but it is now 100% blocked',
    CTA_NEW_CARD: 'Give me a new one 💳',
  },
  REPLACE_CARD: {
    TITLE: 'Replace your\n card',
    DESCRIPTION: 'And keep using your current one',
    BREAKDOWN: 'Break it down for me',
    BREAKDOWN_ITEMS: [
      'You should get a replacement card in max 14 days',
      'But you can keep spending on your current one until it arrives',
      'Your balance appears on your new card as soon as you activate it',
    ],
    CTA: 'New card, please 💳',
  },
  CONFIRM_AND_PAY: {
    TITLE: 'Confirm and pay',
    DESCRIPTION: MAX_14_DAYS,
    FEES: 'Fees',
    FEE_DESCRIPTION: 'Card Reissuance Fee',
    // Carries the currency tag as well, and needs a Text with hasRichText.
    FEE_AMOUNT: (fee: number) => `<user_currency>${number(fee)}`,
    SHIPPING_ADDRESS: 'Shipping address',
    CHANGE_ADDRESS: 'Change',
    YOUR_BALANCE: 'Your balance',
    YOUR_BALANCE_DESCRIPTION: BALANCE,
    // Takes the same fee as the line in the fees section, so the button and the section agree.
    CTA: (fee: number) => `Confirm and pay <user_currency>${number(fee)}`,
  },
  CONFIRM_SHIPPING_ADDRESS: {
    TITLE: 'Confirm shipping\naddress',
    DESCRIPTION: MAX_14_DAYS,
    YOUR_BALANCE: 'Your balance',
    YOUR_BALANCE_DESCRIPTION: BALANCE,
    CTA: 'Birth my (new) card 🎂',
    CHANGE_ADDRESS: 'Change address',
  },
  NEW_CARD: {
    TITLE: 'Get a new card',
    DESCRIPTION: 'Treat it kindly',
    CHECK_THIS: 'Check this',
    YOUR_BALANCE: 'Your balance',
    // Writes a plain dollar sign instead of the tag, which is why NewCardScreen can show it
    // without rich text.
    BALANCE_TEXT: (balance: string) =>
      `You’ve got $${balance} on your credit builder card. This will appear on your new card as soon as you activate it`,
    CTA: 'Birth my card 🎂',
  },
  NEW_CARD_SUCCESS: {
    TITLE: 'Your new\ncard is on\nits way',
    DESCRIPTION_LINE_1:
      'Got bills or subscriptions due to be paid with your credit builder card in the next 5 days?',
    DESCRIPTION_LINE_2: 'Probably best to switch these to another card until your new one arrives',
    CTA: 'Got it 🎯',
  },
} as const;
