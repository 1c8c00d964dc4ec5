/*
 * Holds the words of the closing screens, one entry for each, keyed by the name of its route. A
 * screen looks up its entry once, when its module loads, and reads its texts from there. The
 * checklist's labels are keyed by step and not by position, so a label stays with its step however
 * the list is ordered. It is plain data: the review screen puts the balance and the bank's name
 * beside these titles itself.
 */
import { CreditBuilderCardOffboardingItem as Item } from '@/features/card/state/cardEnums';

/**
 * The const assertion makes the arrays readonly, which is why screens spread HEADER and BUBBLES
 * into fresh ones before passing them on. Keys have to equal the route values, or the lookup finds
 * nothing. The review screen uses each cancellation detail as its React key too, so no two may
 * read the same. The tests find buttons and steps by these words: rewording 'Close my account' or
 * 'Transfer balance' means changing them there as well. A \n inside a text is a line break on
 * screen.
 */
export const creditBuilderCardOffboardingCopy = {
  CreditBuilderCardOffboardingAreYouSureScreen: {
    HEADER: ['Are', 'you', 'sure?'],
    BUBBLES: [
      "If you close your Zaduzaz account today you can't reopen another one",
      "Your subscription will be cancelled, as will the card - you won't be able to reapply",
    ],
    CTA: 'Yep, got it 👉',
  },
  CreditBuilderCardOffboardingInfoDrawer: {
    HEADER: 'Before you go any further',
    SUBHEADER:
      "If you don't cancel your direct deposits, they'll bounce right back to your payroll provider or employer",
    CHECKLIST: {
      TITLE: 'Time to pinky promise:',
      DIRECT_DEPOSITS_CANCELLED: 'I confirm that I have canceled my direct deposits',
      TRANSACTIONS_CANCELLED: 'I confirm that I have canceled all pending transactions',
    },
    CTA: 'Proceed 👉',
  },
  CreditBuilderCardOffboardingChecklistScreen: {
    HEADER: 'Cancel your\nbuilder account',
    SUB_HEADER: 'Just a quick checklist',
    CHECKLIST_ITEMS: {
      [Item.VERIFY_IDENTITY]: { LABEL: 'Verify your identity', SUB_LABEL: 'A code will be sent via SMS' },
      [Item.TRANSFER_BALANCE]: { LABEL: 'Transfer balance', SUB_LABEL: 'Send any remaining money here' },
      [Item.ACKNOWLEDGE_TERMS]: {
        LABEL: 'Acknowledge the closure terms',
        SUB_LABEL: 'Finalize your card closure',
      },
    },
  },
  CreditBuilderCardOffboardingChooseAccountScreen: {
    HEADER: 'Choose account',
    SUBTITLE: 'Pick the bank account you want to move your money back to',
    NO_ACCOUNTS: 'No accounts found, connect one to continue',
    READ_FINE_PRINT: 'Read the fine print',
    FINE_PRINT:
      "We partner with Rezavo Dido and Plaid to enable refunds into your linked account. When you link a bank account, we trigger an authorization request to our data provider Plaid, and share this bank account's information with Rezavo Dido to initiate an ACH transfer",
    CTA: 'Next 👉',
  },
  CreditBuilderCardOffboardingReviewScreen: {
    HEADER: 'Review your details',
    SUB_HEADER: 'Final terms before your account gets closed',
    WHAT_HAPPENS_NOW: 'What happens now?',
    CANCELLATION_DETAILS: [
      'Once you acknowledge the account closure terms, your builder card will be blocked to prevent any future transactions or deposits from taking place',
      'If you have any funds left over on your builder card, these funds will be transferred from your security deposit to your linked bank acccount within 45 days',
      'After your funds have been successfully returned, we will close your credit builder card',
    ],
    REFUND_INFO_HEADER: 'Refund information',
    REFUND_INFO_LEDE:
      'Refund payouts are only applicable to users with any outstanding funds on their Zaduzaz cards',
    REFUND_INFO: {
      AMOUNT: { TITLE: 'You will receive' },
      BANK: { TITLE: 'Transferred to', EXTRA_INFO: 'Connected Account' },
      PAYMENT: {
        TITLE: 'Arriving within',
        VALUE: '45 days*',
        EXTRA_INFO: '*Any refunds will be made\n within 45 days max',
      },
    },
    CTA: 'Close my account',
  },
  CreditBuilderCardOffboardingClosureSuccessScreen: {
    HEADER: ["It's a", 'wrap'],
    BUBBLES: [
      'Your Zaduzaz account is being closed',
      'An email confirmation will follow, plus any remaining funds will be transferred out in the next 45 days',
    ],
    CTA: 'Got it 👌',
  },
} as const;
