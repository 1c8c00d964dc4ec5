/*
 * Holds the wording of the bank connection: labels, toasts, errors, the security page and the
 * texts of each stage. Where the words depend on what the user came for, they are keyed by
 * RegistrationIntent, and where they may contain a first name they are functions. The line breaks
 * inside headings are part of their layout. The tests find buttons and titles by this exact
 * wording, so a change here usually needs one in bankConnect.test.tsx.
 */
import { RegistrationIntent } from '@/features/wayIn/registration/signInEnums';

/**
 * In characters, with the limit itself allowed: a name of ten fits, one of eleven is left out.
 */
const LONGEST_NAME_IN_HEADING = 10;
/**
 * Shared by BANK_CONNECT_TITLE, LINK_ACCOUNT and the header of BANK_CONNECT_INTRO, so these change
 * together.
 */
const LINK_ACCOUNT = 'Link your\naccount';

/**
 * ERRORS and BankConnect.BANK_CONNECT_ERROR.ERRORS describe the same four cases under the same
 * keys, once as a title with text and once as heading pieces with chat messages. A case added to
 * one needs its counterpart in the other. The <user_currency> mark in the cash advance bubbles is
 * plain text at this point; nothing in this object fills it in.
 */
export const bankConnectCopy = {
  BANK_CONNECT_TITLE: LINK_ACCOUNT,
  LINK_ACCOUNT,
  CHAT_BUBBLES: [
    "Plaid connects Fenu securely and you're in good company with millions of users",
    "Fenu can't move your money, she's just an AI with bad attitude",
    'She also never stores your bank login details, bit creepy if she did',
  ],
  BUTTON_LABEL: 'Connect me ⚡️',
  BUTTON_LABEL_RETRY: 'Give it another go',
  BUTTON_LABEL_CONNECTING: 'Connecting to Plaid',
  SECURITY_MORE_INFORMATION: 'I need more info on security',
  PLAID: 'Login powered by Plaid',
  SUCCESS_TOAST: 'Connected! Updating your bank details now...',
  ERROR_TOAST: 'Unable to connect to your bank right now, try again later',

  ERRORS: {
    REQUIRES_QUESTIONS: {
      TITLE: 'Contact your bank',
      TEXT: 'Your bank has additional requirements for connecting to Fenu. Contact them to connect your account, or use a different bank',
    },
    REQUIRES_CREDENTIALS: {
      TITLE: 'Uh oh, that didn’t work',
      SUBTITLE: 'Don’t lose hope:',
      BULLET: '⬤',
      HINTS: [
        'Try again, we all make typos',
        'Log into your bank account and check details ',
        'Use an alternative bank account',
      ],
    },
    REQUIRES_SELECTIONS: {
      TITLE: 'Looking for your bank?',
      TEXT: "It looks like your bank doesn't work with Fenu yet. Check back soon or connect another bank",
    },
    GENERIC: { TITLE: 'Something went wrong', TEXT: 'Try connecting again' },
  },

  TITLE: 'More about security',
  PLAID_TEST: 'Powered by Plaid',
  PRIVACY_LOGIN_TITLE: 'Fenu never stores bank login details',
  PRIVACY_LOGIN:
    'We have partnered with Plaid to securely link your bank account. A leading provider in the UK, Europe, and North America, Plaid works with apps like Venmo, American Express, and more. Fenu never stores your credentials on our servers, and we use 256-bit encryption and security practices that match those of your bank.',
  PRIVACY_READ_ONLY_TITLE: 'Manage money in read-only mode',
  PRIVACY_READ_ONLY:
    'Fenu can only view your encrypted historical transaction data. At no time can Fenu move money in or out of your account. Transaction history is encrypted with all personally identifiable information removed.',
  PRIVACY_PROTECTION_TITLE: "You're covered by a $250k pledge",
  PRIVACY_PROTECTION_TITLE_UK: "You're covered by a £85k pledge",
  PRIVACY_PROTECTION:
    'We provide protection for up to $250,000 in losses to US bank accounts and credit cards where the losses are attributable to sign-up and use of Fenu. Payments are subject to certain conditions, limitations, and exclusions.',
  PRIVACY_PROTECTION_UK:
    'We provide protection for up to £85,000 in losses to UK bank accounts and credit cards where the losses are attributable to sign-up and use of Fenu. Payments are subject to certain conditions, limitations, and exclusions. ',
  PRIVACY_DATA_TITLE: "And we don't sell your data",
  PRIVACY_DATA: 'We respect your privacy and believe your information should be just that - private.',

  BankConnect: {
    BANK_CONNECT_INTRO: {
      HEADER: LINK_ACCOUNT,
      CTA_PRIMARY: 'Link account ⚡️',
      CTA_SECONDARY: 'I need more info on security',
      CHAT_BUBBLES: {
        [RegistrationIntent.BUDGET]: [
          'Plaid connects millions of accounts to Fenu safely every day 🔐',
          'Link your account to get these\n✅ Free personalized coaching\n✅ Free budget insights\n✅ Free spend and bill tracking',
        ],
        [RegistrationIntent.CASH_ADVANCE]: [
          'To get the best advance possible, connect an account that…',
          '💳 Is a checking account\n📅 Is at least 2 months old\n💸 Receives regular deposits of <user_currency>200+',
        ],
      },
    },
    BANK_CONNECT_CONNECTING: { HEADER: "Fenu's\njust\ngetting\nready" },
    BANK_CONNECT_ERROR: {
      CTA_PRIMARY: 'Try another bank',
      CTA_SECONDARY: 'Not now',
      ERRORS: {
        REQUIRES_QUESTIONS: {
          HEADING: ['Contact', 'your bank'],
          CHAT: [
            'Your bank has additional requirements for connecting to Fenu',
            'Contact them to connect your account',
            'Or use a different bank',
          ],
        },
        REQUIRES_SELECTIONS: {
          HEADING: ['Looking for', 'your bank?'],
          CHAT: [
            "It looks like your bank doesn't work with Fenu yet",
            'Check back soon or connect another bank',
          ],
        },
        REQUIRES_CREDENTIALS: {
          HEADING: ['Uh oh, that', "didn't work"],
          CHAT: [
            'Try again, we all make typos',
            'Log into your bank account and check details',
            'Or use an alternative bank account',
          ],
        },
        GENERIC: { HEADING: ['Something', 'went', 'wrong'], CHAT: ['Try to connect again'] },
      },
    },
  },

  BankConnectSuccessScreen: {
    [RegistrationIntent.BUDGET]: {
      // 'Josephine' has nine characters and gives 'Josephine,\nare you\nready?'. 'Christopher' has
      // eleven and gives 'Are you\nready?', as do an empty and a missing name.
      HEADER: (firstName?: string) =>
        firstName && firstName.length <= LONGEST_NAME_IN_HEADING
          ? `${firstName},\nare you\nready?`
          : 'Are you\nready?',
      CTA_PRIMARY: 'Unleash Fenu 👀',
    },
    [RegistrationIntent.CASH_ADVANCE]: {
      // Needs no name but is a function all the same, so a screen can call HEADER with the first
      // name whatever the intent is.
      HEADER: () => 'That\ntotally\nworked',
      CTA_PRIMARY: 'Get my advance 👉',
    },
  },

  BankReconnectSuccessScreen: {
    TITLE: 'That worked',
    // The comma comes with the name: 'Ana' gives 'All sorted, Ana', while an empty or missing name
    // gives 'All sorted'. No limit on length applies here, unlike in HEADER above.
    CHAT_1: (firstName?: string) => `All sorted${firstName ? `, ${firstName}` : ''}`,
    // A function like CHAT_1, though it takes nothing: callers must call it, or they pass the
    // function on instead of the text.
    CHAT_2: () => 'Your account is back and connected',
    CTA: 'What else is new?',
  },
};
