import { HandledSubscriptionFailureReason as Reason } from '@/features/plus/subscription/subscriptionEnums';

export type SubscriptionFailureCopy = {
  /** Two lines. */
  HEADER: readonly string[];
  CHAT_BUBBLES: readonly string[];
  CTA: { PRIMARY: string; SECONDARY: string };
};

const somethingWrong: SubscriptionFailureCopy = {
  HEADER: ['Something', 'went wrong'],
  CHAT_BUBBLES: ["This sucks but that didn't work", 'Please try another card'],
  CTA: { PRIMARY: 'Try again', SECONDARY: 'Not now' },
};
const RETRY = 'Retry this card 🔄';
const RETRY_WITH = 'Retry with this card 🔄';
const OTHER_CARD = 'Try a different card 💳';
const bankIssue = (steps: string, PRIMARY: string, SECONDARY: string): SubscriptionFailureCopy => ({
  HEADER: ["There's", 'a bank issue'],
  CHAT_BUBBLES: ["Your bank hasn't let that payment go through", `Try one of these:\n${steps}`],
  CTA: { PRIMARY, SECONDARY },
});

/** By the reason; each but the default one by the side of its experiment, too. */
export const subscriptionFailureCopy = {
  [Reason.DEFAULT]: somethingWrong,
  [Reason.INSUFFICIENT_FUNDS]: {
    a_side: {
      HEADER: ['Payment', 'Failed'],
      CHAT_BUBBLES: [
        'This sucks, but we have to try again',
        "Looks like there weren't enough funds. Can you try another card?",
      ],
      CTA: { PRIMARY: 'Try another card', SECONDARY: 'Not now' },
    },
    b_side: {
      HEADER: ['Funds are', 'Low'],
      CHAT_BUBBLES: [
        "Looks like your payment didn't work\nbecause your funds were too low",
        'You may need to:\n💰 Check your balance and add cash\n💳 Switch to a different card',
      ],
      CTA: { PRIMARY: RETRY, SECONDARY: OTHER_CARD },
    },
  },
  [Reason.DO_NOT_HONOR]: {
    a_side: somethingWrong,
    b_side: bankIssue(
      '👉 Use a different card\n👉 Contact your bank\n👉 Approve in your banking app',
      OTHER_CARD,
      RETRY_WITH,
    ),
    c_side: bankIssue(
      '👉 Contact your bank\n👉 Use a different card\n👉 Approve in your banking app',
      RETRY_WITH,
      OTHER_CARD,
    ),
    d_side: bankIssue(
      '👉 Approve in your banking app\n👉 Contact your bank\n👉 Use a different card',
      RETRY_WITH,
      OTHER_CARD,
    ),
  },
  [Reason.TRY_AGAIN_LATER]: {
    a_side: somethingWrong,
    b_side: {
      HEADER: ['Waiting on', 'your bank'],
      CHAT_BUBBLES: [
        "Something went wrong, but your bank has flagged that it's temporary",
        'Retry in a few seconds - or come back later',
      ],
      CTA: { PRIMARY: RETRY, SECONDARY: OTHER_CARD },
    },
  },
  [Reason.TRANSACTION_NOT_ALLOWED]: {
    a_side: somethingWrong,
    b_side: {
      HEADER: ["Your card's", 'locked'],
      CHAT_BUBBLES: [
        'You blocked your card - your bank might call this freezing, locking or disabling',
        'To fix this, you need to either:\n👉 Unlock or unfreeze your card\n👉 Contact your bank ',
      ],
      CTA: { PRIMARY: RETRY, SECONDARY: OTHER_CARD },
    },
  },
} satisfies Record<Reason, SubscriptionFailureCopy | Record<string, SubscriptionFailureCopy>>;
