import {
  loanCreationFailureReasonCause as Cause,
  IneligibleReason,
  LoanFailureReason,
} from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { SubscriptionStatesUnterminated } from '@/features/plus/subscription/subscriptionEnums';

type Amount = string | number;

/** What a page says that tells somebody of a failure: its heading by lines, then the assistant's bubbles. */
export type FailureCopy = {
  HEADING: readonly string[];
  MESSAGES: readonly string[];
  PRIMARY_BUTTON: string;
  SECONDARY_BUTTON?: string;
};

const OK = 'Ok, got it 👌';
const MANAGE_ACCOUNTS = 'Manage my accounts 👉';
const ANOTHER_BANK = 'Connect another bank 🏦';
const WHY_NOT = 'Why aren’t I eligible?';
const tryAgain = (MESSAGES: readonly string[], PRIMARY_BUTTON: string): FailureCopy => ({
  HEADING: ["Let's try", 'that again'],
  MESSAGES,
  PRIMARY_BUTTON,
});

const isCancelling = tryAgain(
  [
    'Looks like you’ve cancelled your subscription (miss you already 💔)',
    'If you want to access cash advance again, you’ll need to resume your subscription',
  ],
  'Resume subscription 👉',
);
const SETTLE_UP = 'I can’t get you an advance until we settle up (dw, I know you’re good for it 💙)';
const PAY = 'Pay subscription fee 👉';
const missesPayment = tryAgain(['I’m missing your subscription payment, friend', SETTLE_UP], PAY);
const hasNoAccess = tryAgain(
  [
    'You don’t have access to this feature right now (sorry 💙)',
    "If trying again doesn’t work, type 'help' into chat to speak to my humans",
  ],
  OK,
);
const hasNoSubscription = tryAgain(
  [
    '*Checks notes* looks like you’re... no longer subscribed',
    'If you want to access cash advance again, you’ll need to subscribe to one of my premium services',
  ],
  'Show me my options 👉',
);

const fits = (amount: Amount) => `<user_currency>${amount} works for me`;
const takeNow = (amount: Amount) => `I’ll take that <user_currency>${amount} now`;

const reasons = {
  [IneligibleReason.CAN_NOT_FIND_ACCOUNT_FOR_USER]: tryAgain(
    [
      "Your account is acting up (sorry, I'm not sure why 🙃)",
      "Try updating your payment methods, and if that doesn't work, type 'help' into chat to speak to my humans",
    ],
    "Let's fix it 👉",
  ),
  [LoanFailureReason.NO_ACCOUNT]: tryAgain(
    [
      'Looks like your main account is missing ACH permissions 👀',
      'Without ACH permissions, it’s hard for me to send advances and process repayments – to fix this, reconnect your main account, or try connecting a new one',
    ],
    "Let's fix it 👉",
  ),
  [LoanFailureReason.SUBSCRIPTION_PAYMENT_PENDING]: {
    HEADING: ['*hold music*'],
    MESSAGES: [
      'Sorry, I’m still waiting for your subscription payment to come through 🙄',
      'Once it does, you’ll be able to access cash advance',
    ],
    PRIMARY_BUTTON: OK,
  },
  [LoanFailureReason.USER_DOESNT_HAVE_ACCESS_TO_SALARY_ADVANCE]: {
    [Cause.LAPSED]: hasNoSubscription,
    [Cause.PENDING_LAPSE]: tryAgain(
      ['Your subscription payments haven’t gone through for a while now', SETTLE_UP],
      PAY,
    ),
    [Cause.ACTIVE_PENDING_LAPSE]: missesPayment,
    [Cause.CANCELLED]: hasNoSubscription,
    [Cause.GRACE_PERIOD_CANCELLED]: hasNoSubscription,
    [Cause.ACTIVE_PENDING_CANCELLATION]: isCancelling,
    [Cause.DEFAULT]: hasNoAccess,
  } satisfies Record<Cause, FailureCopy>,
  [IneligibleReason.INSUFFICIENT_TRANSACTIONS_ON_LOGINS]: tryAgain(
    [
      "To confirm you're not a robot (hi 👋) I need to see your income and spending patterns",
      'Can you add your primary bank account (like, the one you use every day)?',
    ],
    MANAGE_ACCOUNTS,
  ),
  [IneligibleReason.SELECTED_LOGIN_DISCONNECTED]: tryAgain(
    ['Say it with me now: banks👏 are👏 the 👏worst', 'Your account got disconnected—time for a refresh'],
    MANAGE_ACCOUNTS,
  ),
  [IneligibleReason.DELETED_USER_FUNDING_SOURCE_FINGERPRINT]: {
    HEADING: ['Have we', 'met before?'],
    MESSAGES: [
      'You look awfully familiar...',
      'Seems like you recently opened an account with the same bank details',
      "To protect myself against fraud ⚔\uFE0F I need to wait a few more days before I can let you create a new account (it's nothing personal)",
    ],
    PRIMARY_BUTTON: 'Got it',
  },
  [IneligibleReason.DUPLICATE_FUNDING_SOURCE_FINGERPRINT]: {
    HEADING: ['Have we', 'met before?'],
    MESSAGES: [
      "I'm sensing you've used Fenu in a past life 🔮",
      'Looks like you already have an existing account',
      'Try using your other account instead',
    ],
    PRIMARY_BUTTON: 'Chat to Fenu 👉',
  },
  [IneligibleReason.USER_HAS_LOAN_TOO_RECENTLY]: {
    HEADING: ['Slow your roll'],
    MESSAGES: [
      "Somebody's eager... you need to wait a few days before I can spot you again, bestie",
      'Nothing personal, just a standard cool off period',
    ],
    PRIMARY_BUTTON: OK,
  },
  [IneligibleReason.USER_IS_FRAUD_BLOCKED]: {
    HEADING: ['The vibe', 'is off'],
    MESSAGES: [
      "I can't spot you because your account has been flagged as suspicious 🚩",
      'Talk to my humans to sort this sh*t out',
    ],
    PRIMARY_BUTTON: 'Talk to a human 👉',
    /** What the user's message to support begins with. */
    INTERCOM_MESSAGE: "I can't get an advance because my account has been flagged",
  },
  [IneligibleReason.ELIGIBILITY_PROBABILITY_BELOW_THRESHOLD]: {
    HEADING: ["It didn't", 'work out'],
    MESSAGES: [
      'Sorry to be a bummer, but I can’t get you an advance today',
      'First off, check that your income account is connected',
      'If that’s already taken care of, you can learn more about your eligibility below 👇',
    ],
    PRIMARY_BUTTON: MANAGE_ACCOUNTS,
    SECONDARY_BUTTON: WHY_NOT,
  },
  [IneligibleReason.ELIGIBILITY_CLASSIFIER_NOT_AVAILABLE]: {
    HEADING: ['*hold music*'],
    MESSAGES: [
      'Still waiting for your bank 🙄',
      'I can let you know when they’re done—or you can check back in a few mins',
    ],
    PRIMARY_BUTTON: 'Turn on notifications 🔔',
    SECONDARY_BUTTON: 'Entertain me 💬',
  },
  [IneligibleReason.USER_HAS_LOAN_ACTIVE]: {
    HEADING: ['Deja vu', 'Deja vu', 'Deja vu'],
    MESSAGES: [
      "Looks like you've already got an advance out?",
      "You'll need to repay it before you can take out another one",
    ],
    PRIMARY_BUTTON: 'See my advance 👁',
  },
  GENERIC_DIRECT_DEPOSIT_INELIGIBLE_REASON: {
    HEADING: ['That', 'didn’t', 'work', 'out'],
    MESSAGES: (firstName?: string) => [
      `Sorry about that ${firstName ?? ''}`,
      'Looks like something’s wrong with your direct deposit setup',
    ],
    PRIMARY_BUTTON: 'Fix my setup 👉',
  },
  DEFAULT: {
    HEADING: ['No luck', 'this time'],
    MESSAGES: [
      'There could be a few reasons why I can’t get you an advance right now',
      'Let’s sort this one out together',
    ],
    PRIMARY_BUTTON: 'Chat to Fenu 👉',
  },
} as const;

/** What the pages on the way to a cash advance say, by their routes. */
export const eligibilityCopy = {
  CheckingEligibilityScreen: {
    HEADING: 'CHECKING YOUR ELIGIBILITY',
    CHAT_BUBBLES: [
      'Just crunching some numbers to make sure you’re in a good spot to pay me back',
      '(because debt is hell 🔥🔥🔥)',
      'I’m checking for regular deposits in your account, and having a peep at your spending habits 👀',
      'And remember, timely subscription payments and repayments will help your eligibility in the long term',
      ' '.repeat(8),
    ],
  },
  EligibilitySuccessScreen: {
    HEADING: 'LOOKS GOOD',
    BUTTON: 'Next 👉',
    CHAT_BUBBLE_STRINGS: ["You're eligible for an advance", "Now let's get your money sorted"],
  },
  SubscriptionNotActiveCatchEarlyScreen: {
    REASON: {
      [SubscriptionStatesUnterminated.ACTIVE_PENDING_CANCELLATION]: isCancelling,
      [SubscriptionStatesUnterminated.ACTIVE_PENDING_LAPSE]: missesPayment,
    },
    DEFAULT: hasNoAccess,
  },
  EligibilityFailureScreen: { REASON: reasons },
  ACHLinkFailureScreen: {
    HEADING: ['Something', 'went', 'wrong'],
    MESSAGES: [],
    PRIMARY_BUTTON: 'Retry',
    SECONDARY_BUTTON: 'Add new bank account',
  },
  NoIncomeFoundFailure: {
    HEADING: ['No', 'income', 'found'],
    MESSAGES: [
      'Well, this is awkward',
      'It’s tough to spot you without an understanding of your income',
      'Maybe try a different account?',
    ],
    PRIMARY_BUTTON: 'Add new bank account',
  },
  ShowYourIncomeScreen: {
    HEADER: 'Show your income',
    SUBTITLE: 'These are the bank accounts you’ve\n connected',
    ERROR_MESSAGE: 'Fenu looks for enough income in the last 30 days to ensure you can repay',
    PRIMARY_BUTTON: ANOTHER_BANK,
    SECONDARY_BUTTON: 'I don’t have another account',
  },
  EligibilityChecklistScreen: {
    TITLE: (isEligible: boolean) => (isEligible ? 'Keep yourself covered' : 'It didn’t work out this time'),
    SUBTITLE: (isEligible: boolean, amount: Amount, isIncomeDetected: boolean) => {
      if (!isEligible)
        return 'Evil forces are keeping you from getting an advance... or it could be one of these things👇';
      return isIncomeDetected
        ? `Fenu can spot you <user_currency>${amount} today, but try sorting this stuff out for higher amounts in the future 👇`
        : `You can get <user_currency>${amount} today, but most people receive $170/month in advances when they’ve sorted this stuff out 👇`;
    },
    PRIMARY_BUTTON: (isEligible: boolean) => (isEligible ? 'Let’s give it a go 🤘' : 'Fix it now 🛠'),
    SECONDARY_BUTTON: fits,
    CHECKLIST_ITEM_INCOME_TITLE: (isComplete: boolean) =>
      isComplete ? 'Income detected' : 'Show your income',
    CHECKLIST_ITEM_INCOME_SUBTITLE: (isComplete: boolean) =>
      isComplete ? 'Looks like you get paid into this account' : 'There’s no visible income in this account',
    CHECKLIST_ITEM_ACH_TITLE: (isComplete: boolean) =>
      isComplete ? 'Bank connected' : 'Try reconnecting your bank',
    CHECKLIST_ITEM_ACH_SUBTITLE: (isComplete: boolean) =>
      isComplete ? 'Your income account has ACH permissions' : 'This account needs ACH permissions',
    CHECKLIST_ITEM_CARD_LINKED_TITLE: (isComplete: boolean) =>
      isComplete ? 'Subscription card linked' : 'Use the right subscription card',
    CHECKLIST_ITEM_CARD_LINKED_SUBTITLE: (isComplete: boolean) =>
      isComplete
        ? 'Your card is linked to your income account'
        : 'Try the card related to your income account',
  },
  IDontHaveAnotherAccountFailure: {
    TITLE: (isEligible: boolean, firstName?: string) => {
      if (isEligible) return `No luck this time around${firstName ? `, ${firstName}` : ''}`;
      return firstName
        ? `Sorry ${firstName}, I can't help you this time`
        : "Sorry, I can't help you this time";
    },
    SUBTITLE: (isEligible: boolean, amount: Amount) =>
      isEligible
        ? `You’ve still got access to <user_currency>${amount}, but keep trying to sort these things out to stay eligible 👇`
        : 'We can’t spot you without a proper setup 🥀 but your eligibility can always change in the future',
    PRIMARY_BUTTON: (isEligible: boolean, amount: Amount) => (isEligible ? takeNow(amount) : 'Try again 💫'),
    SECONDARY_BUTTON: WHY_NOT,
  },
  LockedAmountPressScreen: {
    TITLE: 'Need more cash?',
    SUBTITLE_1: (amount: Amount) =>
      `Based on your current accounts, I can only spot you <user_currency>${amount} at the moment`,
    SUBTITLE_2: 'If you have other accounts where you receive income, connect them now to try for more',
    PRIMARY_BUTTON: ANOTHER_BANK,
    SECONDARY_BUTTON: fits,
  },
  EligibilityChecklistJourneySuccessScreen: {
    TITLE: (firstName?: string) => `Way to put\nin work${firstName ? `,\n ${firstName}` : ''}`,
    SUBTITLE: (hasGrown: boolean) =>
      hasGrown
        ? 'Go buy yourself something nice 🍭 you’re now eligible for a $50 advance'
        : 'You’ve done all you can to secure higher amounts in the future 🔮 your eligible amount just needs time to reach its full potential',
    PRIMARY_BUTTON: takeNow,
  },
} as const;
