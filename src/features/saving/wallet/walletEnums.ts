/** What the payments company that keeps the wallet thinks of its owner. */
export const DwollaVerificationStatus = {
  NONE: 'none',
  VERIFIED: 'verified',
  RETRY: 'retry',
  DOCUMENT: 'document',
  SUBMITTED: 'submitted',
  SUSPENDED: 'suspended',
} as const;
/**
 * The union of the values above, under the constant's own name, so one import serves both uses: as
 * a type it admits 'retry' but not 'RETRY'.
 */
export type DwollaVerificationStatus =
  (typeof DwollaVerificationStatus)[keyof typeof DwollaVerificationStatus];

/** The steps of the wallet's set-up, each a screen of its own. */
export const WalletSetupStage = {
  START: 'start',
  ABOUT_YOU: 'about_you',
  ADDRESS: 'address',
  SSN_LAST_4: 'ssn_last_4',
  SSN_FULL: 'ssn_full',
  RETRY: 'retry',
  LINK_BANK: 'link_bank',
  KYC: 'kyc',
  FINISH: 'finish',
} as const;
export type WalletSetupStage = (typeof WalletSetupStage)[keyof typeof WalletSetupStage];

/**
 * Some keys differ from their values: ODC stands for 'overdraft_cover', P2P for 'payment'. Compare
 * through the keys, not by spelling out the text.
 */
export const WalletTransactionCategory = {
  FENU_PREMIUM: 'fenu_premium',
  DEPOSIT: 'deposit',
  WITHDRAW: 'withdraw',
  ODC: 'overdraft_cover',
  P2P: 'payment',
  WALLET_UPGRADE: 'wallet_upgrade',
  EXPRESS_FEE_PAYMENT: 'odc_express_payment',
} as const;
export type WalletTransactionCategory =
  (typeof WalletTransactionCategory)[keyof typeof WalletTransactionCategory];

/** As lists show it. */
export const WalletTransactionStatus = {
  PENDING: 'Pending',
  SUCCEEDED: 'Succeeded',
  FAILED: 'Failed',
  CANCELLED: 'Cancelled',
} as const;

/**
 * Compared letter for letter with a transaction's description when cashback is added up, so a
 * description of 'daily cash' would not be counted.
 */
export const WalletTransactionDescriptions = { DAILY_CASH: 'Daily Cash' } as const;

/**
 * Compared with a wallet's `type`, which comes from the answer's `walletClass`. The wallet slice
 * counts DWOLLA and MANGOPAY as usable, so an active SYNAPSE_FI wallet on its own leaves the user
 * with a balance of 0.
 */
export const WalletType = {
  DWOLLA: 'Wallets::Dwolla',
  SYNAPSE_FI: 'Wallets::SynapseFi',
  MANGOPAY: 'Wallets::Mangopay',
} as const;
export type WalletType = (typeof WalletType)[keyof typeof WalletType];

export const WalletLogAction = {
  PAGE_LOAD: 'page_load',
  SUBMIT: 'submit',
  OPEN_TERMS_PAGE: 'open_terms_page',
  OPEN_KYC_PAGE: 'open_kyc_page',
  CONNECT_BANK: 'connect_bank',
  RECONNECT_BANK: 'reconnect_bank',
} as const;
export type WalletLogAction = (typeof WalletLogAction)[keyof typeof WalletLogAction];

export const DwollaKycDocumentType = {
  PASSPORT: 'passport',
  DRIVING_LICENCE: 'licence',
  GOVT_ID: 'idCard',
} as const;
export type DwollaKycDocumentType = (typeof DwollaKycDocumentType)[keyof typeof DwollaKycDocumentType];

/**
 * A list and not a record, so the documents have a fixed order. `as const` keeps each `type` as
 * narrow as `DwollaKycDocumentType` needs.
 */
export const DwollaKycDocumentTypeNames = [
  { type: DwollaKycDocumentType.PASSPORT, name: 'Passport' },
  { type: DwollaKycDocumentType.DRIVING_LICENCE, name: "Driver's license" },
  { type: DwollaKycDocumentType.GOVT_ID, name: 'ID Card' },
] as const;
