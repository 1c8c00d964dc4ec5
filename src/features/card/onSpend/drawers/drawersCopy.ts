/*
 * Holds the drawers' wording as one constant tree, keyed by drawer and then by the place of the
 * text in it. Plain strings stand where the words are fixed, and small functions where a sentence
 * needs a value from its caller. `as const` makes the entries readonly literals for the type
 * checker, but freezes nothing at run time.
 */
import { number } from '@/utils/money';

/** What the drawers about money for the card say, by their routes. */
export const drawersCopy = {
  CreditBuilderCardAddLessCashDrawer: {
    HEADER: 'You could\njust add\nless\u00a0cash',
    DESCRIPTION:
      'If you haven’t got the cash right now, adding $1 is\u00a0fine. Also, if you quit, you’ll still have Zaduzaz but no card, which is really kind of pointless',
    EXIT: 'Not right now',
    BACK: 'Let’s set up the card 🏁',
  },
  CreditBuilderCardInsufficientFundsErrorDrawer: {
    HEADER: 'So that\ndidn’t work',
    DESCRIPTION:
      'It looks like you don’t have the cash to cover this right now. That’s totally fine, just choose a date when you think you will and the money will be moved to the card on that day',
    SCHEDULE_TOPUP: 'Choose a date 👉',
    TRY_SMALLER_AMOUNT: 'Move a smaller amount',
  },
  CreditBuilderCardFinishLineDrawer: {
    HEADER: 'You’re\nright\u00a0at the\nfinish line',
    DESCRIPTION:
      'The legals are just a formality. If you quit now, you’ll still have Zaduzaz but no credit builder card, which will do nothing for your credit score',
    EXIT: 'I’ll finish up later',
    BACK: 'Let’s set up the card 🏁',
    B_SIDE: {
      HEADER: 'DON’T WALK\nAWAY FROM\nYOUR CARD',
      SUBHEADER:
        "If you quit now, you'll still have Zaduzaz but no credit builder card, which will do nothing for your credit score",
      CTA_PRIMARY: 'Set up the card',
      CTA_SECONDARY: 'I’ll finish up later',
    },
  },
  CreditBuilderCardReissuanceFeeDrawer: {
    HEADER: 'There’s a fee',
    // The fee passes through `number` first, then follows the literal mark `<user_currency>`. No
    // currency symbol is put in here, so the mark is still in the string that the caller gets.
    DESCRIPTION: (fee: number) =>
      `So you get 1 free replacement card every 6 months. And you’ve hit your limit. A new one will cost <user_currency>${number(fee)} (cards don’t grow on trees)`,
    CONTINUE: 'Fine 🌳',
  },
  RECURRING_TOPUP_DRAWER: {
    TITLE: "You've got\noptions",
    DESCRIPTION: 'Card? Bank account? Carrier pigeon? Time to choose your payment method',
    CTA: "I've made my choice 👉",
    LINK: 'Link a bank account',
  },
  CHOOSE_PAYMENT_METHOD_DRAWER: {
    TITLE: 'Choose payment method',
    // Unlike the fee above, the amount goes in as JavaScript prints it: 25 gives
    // `<user_currency>25`. A caller that wants another format has to settle it beforehand.
    DESCRIPTION: (amount: number) => `You're moving <user_currency>${amount} to your credit builder card`,
    // Needs both parts: 4 and 2027 give "Expires 4 / 2027", with no zero before the month. If
    // either is missing or 0 the result is an empty string, never half a date.
    CARD_EXPIRY: (month?: number, year?: number) => (month && year ? `Expires ${month} / ${year}` : ''),
    ADD_NEW_PAYMENT_METHOD: 'Add new payment method',
    CTA: 'This is done',
    CARD_LINK_DRAWER_DESCRIPTION: "You're almost there; just gotta enter your payment details",
  },
} as const;
