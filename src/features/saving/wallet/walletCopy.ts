/*
 * Holds the wording of the wallet, as plain strings or as functions where an amount, a name or a
 * choice goes into the text. The set-up texts use the members of `WalletSetupStage` as computed
 * keys, so a changed member moves its texts along, while the screens outside of it are keyed by
 * their route. `<user_currency>` is left in the strings as a mark and is not replaced here, so
 * whatever shows such a text has to put the symbol in. The function at the end joins a template
 * and the placeholder into what the chat's field starts with.
 */
import { sharedStrings } from '@/utils/copy';
import { DwollaKycDocumentTypeNames, WalletSetupStage } from './walletEnums';

/** By the stage of the set-up, or by the route, that shows them; the others belong to single components. */
export const walletCopy = {
  SUBMIT_DETAILS_ERRORS: 'There was a problem saving those details',
  PAYMENT_ACCOUNT_UPDATED: 'Payment account updated',
  CANCEL_SUCCESS: 'Transaction cancelled 👍',
  CANCEL_FAIL: 'Problem canceling transaction',
  HISTORY: { CANCEL: 'Cancel', RECEIPT: 'Receipt', EMPTY: sharedStrings.NOTHING_YET },
  PLACEHOLDER: '5.00',
  RECONNECT_BANNER: 'Reconnect your account to access funds in your Wallet',
  RECONNECT_BANNER_BUTTON: 'Reconnect',
  KYC_PHOTO_TIPS: [
    'it has a plain background',
    'the entire ID is in the picture',
    "it hasn't expired",
    "it's clear and easy to read",
  ],
  templates: {
    // `walletChatInputTemplate` passes the currency symbol alone as `amount`: '$' gives 'Deposit
    // $', and the digits typed in the chat follow it. A space at the end would therefore part the
    // symbol from the number.
    DEPOSIT: (amount: string) => `Deposit ${amount}`,
    WITHDRAW: (amount: string) => `Withdraw ${amount}`,
  },

  [WalletSetupStage.START]: {
    HEADER: 'HIDE\nYOUR\nSAVINGS\nIN A FENU\nWALLET',
    SUBHEADER: 'Need help putting money aside? \nGet set up in 2 mins to stash your cash\nwithout thinking',
    BUTTON: 'Get started 👉',
  },
  [WalletSetupStage.ABOUT_YOU]: {
    HEADER: 'ABOUT YOU',
    SUBHEADER: 'Add your full legal details',
    BUTTON: 'Next 👉',
    UNDER_18: 'You must be 18 or over to create a Fenu Wallet',
  },
  [WalletSetupStage.ADDRESS]: {
    HEADER: 'YOUR ADDRESS',
    SUBHEADER: 'We need your address for ID verification',
    BUTTON: 'Next 👉',
  },
  [WalletSetupStage.SSN_LAST_4]: {
    HEADER: 'SECURITY & TERMS',
    SUBHEADER: 'The boring, but necessary bits to keep you (and us) safe',
    LABEL: 'Last 4 digits of your social security number',
    PLACEHOLDER: '1234',
    SAFE: '🔒 This is kept safe with 256-bit encryption',
    FENU_TERMS: 'I agree to Fenu’s ',
    DWOLLA_TERMS: 'I agree to Dwolla’s ',
    TERMS: 'Terms and Conditions ',
    AND: ' and ',
    PRIVACY: 'Privacy Policy',
    BUTTON: 'Next 👉',
  },
  [WalletSetupStage.SSN_FULL]: {
    HEADER: 'SECURITY & TERMS',
    SUBHEADER: 'This again... we need your full SSN this time',
    LABEL: 'Full social security number',
    PLACEHOLDER: '*********',
    SAFE: '🔒 This is kept safe with 256-bit encryption',
    BUTTON: 'Next 👉',
  },
  [WalletSetupStage.RETRY]: {
    HEADER: 'CHECK YOUR DETAILS',
    SUBHEADER: 'Hold up, make sure this is right',
    ADDRESS: 'Address',
    EDIT: 'Edit',
    BUTTON: 'That’s me 👉',
  },
  [WalletSetupStage.LINK_BANK]: {
    // The caller says which journey it is. The same flag has to go to
    // `SUBHEADER_MULTIPLE_ACCOUNTS`, or the title would ask about income while the line below
    // speaks of the wallet.
    HEADER: (isSalaryAdvanceJourney: boolean) =>
      isSalaryAdvanceJourney ? 'Where does your\n income go?' : 'Link an account',
    SUBHEADER_MULTIPLE_ACCOUNTS: (isSalaryAdvanceJourney: boolean) =>
      isSalaryAdvanceJourney
        ? 'Fenu’s looking for an income account with\n ACH permissions'
        : 'Pick an account to transfer funds in and out of your Fenu Wallet',
    NO_ACCOUNTS: 'No accounts found, link your account to start saving',
    // Both values go in as they are, without rounding or formatting: a balance of 12.5 and an
    // `ago` of '2h' give 'Balance <user_currency>12.5 - Sync 2h'. Whoever wants two decimals has
    // to settle that before the call.
    BALANCE_SUBTITLE: (balance: number, ago: string) => `Balance <user_currency>${balance} - Sync ${ago}`,
    // The limit comes from the caller and is not kept here; a minimum of 50 reads 'below
    // <user_currency>50.', where the full stop ends the sentence.
    BALANCE_TOO_LOW: (minimum: number) =>
      `Fenu can't save for you if your balance is below <user_currency>${minimum}.`,
    TERMS_HEADER: 'TERMS AND CONDITIONS',
    TERMS_CONTENT:
      'We partner with providers Dwolla and Plaid to offer the Fenu wallet. When you link a bank account, we trigger an authorization request to our data provider Plaid, and share this bank account information with payments provider Dwolla to link your Fenu wallet. \n\nRead more about our Terms and Conditions and Privacy Policy',
    BUTTON: 'Next 👉',
  },
  [WalletSetupStage.KYC]: {
    HEADER: 'YOU\nMIGHT\nBE A\nGHOST',
    SUBHEADER: 'We’re struggling to find you. We’ll need a quick snap of your ID',
    BUTTON: 'Got it 🤳',
  },
  [WalletSetupStage.FINISH]: { HEADER: "YOU'RE\nALL SET\nUP", BUTTON: 'Pick your goal 🌍' },

  WalletSetupUnsupportedBankScreen: {
    HEADER: 'HOOK\nUP\nYOUR\nBANK',
    SUBTITLE: 'Pick a supported account to start saving',
    BUTTON: 'Connect my bank',
  },
  WalletInaugurationDepositScreen: {
    HEADER: 'KICKSTART YOUR\nSAVINGS',
    SUBHEADER: 'Pick a one-time deposit for Fenu to transfer\nfrom your bank — straight into savings',
    /** For whoever has left the page meanwhile. */
    DONE: 'Your deposit is on its way 🐷',
  },
  WalletInaugurationSuccessScreen: {
    // For an amount of 5 this reads 'YOU JUST SAVED <user_currency>5. LEGEND'; the full stop
    // belongs to the sentence and not to the number.
    HEADER: (amount: number) => `YOU JUST SAVED <user_currency>${amount}. LEGEND`,
    // One string for each bubble, in the order of the conversation. The default keeps the word
    // 'undefined' out of the first one when no name is known.
    CHAT_BUBBLE_STRINGS: (name = '') => [
      `Savings are savings, ${name} 🙌`,
      'You and your goal',
      'Are gonna be very happy together',
    ],
    BUTTON: 'Look at it 👉',
  },
  WalletSettingsScreen: {
    TITLE: 'WALLET SETTINGS',
    PAYMENT_ACCOUNT: 'PAYMENT ACCOUNT',
    RECONNECT_TO_SAVE: 'Reconnect this account to start saving',
    USED_FOR_AUTOSAVE: 'Fenu is using this account for autosavings',
    CHANGE: 'Change',
    ACCOUNT_DISCONNECTED: 'Account disconnected',
    NO_ACCOUNT: 'No bank account',
    CHOOSE_TO_WITHDRAW: 'Choose one to get at your savings',
  },
  WalletKYCSelectDocumentScreen: {
    HEADER: 'VERIFYING YOUR\nIDENTITY',
    SUBHEADER: "Checking you're you",
    SELECT: 'SELECT A DOCUMENT',
  },
  WalletKYCTipsScreen: {
    HEADER: 'PICTURE PERFECT',
    SUBHEADER: 'Things your photo needs',
    BUTTON: 'Get the shot 📸',
  },
  WalletKYCCameraScreen: {
    HEADER: 'PHOTO ID',
    // Accepts a missing type as well as one that is not in the list: `find` then returns undefined
    // and the text falls back to 'id'.
    SUBTITLE: (type?: string) => {
      const document = DwollaKycDocumentTypeNames.find(each => each.type === type);
      // The optional chaining skips `toLowerCase` too when there is no document, so nothing is
      // called on undefined. A document named 'Passport' would give 'Get that passport', and no
      // document gives 'Get that id'.
      return `Get that ${document?.name.toLowerCase() ?? 'id'}\nperfectly in the frame`;
    },
    UPLOAD: 'Upload a photo',
  },
  WalletKYCCheckPhotoScreen: {
    HEADER: 'CHECK YOUR PHOTO',
    SUBHEADER: 'Is this good to go?',
    BUTTON: 'Use this photo 👍',
    RETAKE: 'Retake photo',
  },
};

/** What the chat's field begins with for somebody who wants to move money; an empty field sends the 5.00. */
export const walletChatInputTemplate = (currencySymbol: string, kind: 'deposit' | 'withdraw') => ({
  prefix: walletCopy.templates[kind === 'deposit' ? 'DEPOSIT' : 'WITHDRAW'](currencySymbol),
  placeholder: walletCopy.PLACEHOLDER,
  keyboardType: 'numeric' as const,
});
