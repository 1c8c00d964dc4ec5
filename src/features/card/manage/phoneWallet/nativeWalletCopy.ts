/*
 * Holds the texts of the wallet pages in one object keyed by route, so a screen finds its copy
 * with the same constant that it navigates and logs by. Most entries are plain strings or lists;
 * those that depend on a value at run time are functions. The manual instructions have an object
 * of their own, outside the route table.
 */
import { Routes } from '@/navigation/routes';

/** What the pages say that put the card into the phone's wallet. A heading in parts has a line for each. */
export const nativeWalletCopy = {
  [Routes.CreditBuilderCardChooseOtpMethodScreen]: {
    HEADER: 'Cardholder\nVerification',
    DESCRIPTION: 'Select how you want to receive\nyour verfication code ',
    RADIO_OPTIONS: { EMAIL: 'Email', SMS: 'SMS' },
    COMMON_ERROR: "Uh-oh, that method didn't work, select another",
    CTA: 'Next 👉',
  },
  [Routes.CreditBuilderCardVerifyOtpCodeScreen]: {
    HEADER: 'Enter code',
    // The channel text gets a line of its own, after the break.
    DESCRIPTION: (channel: string) => `We sent the code\n ${channel}`,
    OTP_ERROR: 'Double check: that wasn’t the correct code',
    // Expects a time that is already formatted: 61 seconds come in as "01:01" and end the second
    // line.
    RESEND_TEXT: (time: string) => `Didn't receive code?\n Request another code in ${time}`,
    RESEND_CTA: 'Send me a new code',
  },
  [Routes.CreditBuilderCardAddCardToWalletSuccessScreen]: {
    HEADER: 'All\ndone',
    BUBBLES: [
      "Your Fenu Card is now successfully in this phone's wallet, nice",
      "Unlike other credit cards we don't report your utilization, so spend as much as you like with no negative impact on your score",
    ],
    CTA: 'Great 👌',
  },
  [Routes.CreditBuilderCardAddCardToWalletErrorScreen]: {
    HEADER_STRINGS: ["That didn't", 'work at all'],
    CHAT_STRINGS: [
      "Something went wrong... maybe your internet's on fire...",
      'Whatever. Give it a minute and try again',
    ],
    CTA: "Let's do this (again) 👉",
  },
  [Routes.CreditBuilderCardAddCardToWalletAlreadyAddedScreen]: {
    HEADER: ['Past you is one', 'step ahead'],
    BUBBLES: [
      'It looks like you already have\nyour card set up on this device.',
      'You can start using it to pay for sh*t like... right now',
    ],
    CTA: 'Sorted 👌',
  },
  [Routes.CreditBuilderCardAddCardToWalletScreen]: {
    HEADER: ['Wow,', 'Technology'],
    BUBBLES: ['Add your card to your mobile\nwallet to start shopping in apps\nand online'],
    DISMISS_CTA: 'Maybe later',
  },
  [Routes.CreditBuilderCardAddCardToWalletRequiresActivationScreen]: {
    HEADER: ['So,', 'close...'],
    BUBBLES: ['To start spending wherever you\nlike, verify and add your card to\nyour wallet'],
    DISMISS_CTA: 'Maybe later',
  },
};

/**
 * The order of STEPS is the order on the page, and their numbers come from their position, so a
 * step can be added or moved without renumbering the others.
 */
export const WALLET_INSTRUCTIONS = {
  TITLE: 'Grow your wallet',
  MONEY_IN_WALLET: "Putting the card in your mobile wallet is easy. Here's how...",
  STEPS: [
    'Grab your card details from the Spend tab',
    'Go to the relevant wallet app, probably Wallet or Google Pay',
    'Hit “+” or “add to wallet” ',
    'Let the instructions guide you',
  ],
  // Counts from 1, not 0: the caller adds one to the index, so the second step begins with "2 Go
  // to".
  STEP: (number: number, step: string) => `${number} ${step}`,
  BUY_THINGS: 'Then go buy things? Or don’t, it’s your money',
  FYI: 'FYI, remember to write down your card details before heading to your wallet!',
  CTA: 'Show me the card details 👉',
};
