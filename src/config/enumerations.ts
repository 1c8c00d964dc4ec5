/**
 * Gives the app its fixed vocabularies as plain objects, which `as const` keeps as exact literals
 * instead of widening them to string or number. Most are paired with a type of the same name,
 * built from the object's values, so that one import serves both as value and as type. The types
 * exist only at compile time: a string that arrives from elsewhere is not checked against them.
 * The lists are independent, except that the ad campaign table takes its keys from AdFeature.
 */
export const UserCurrencyCode = {
  GBP: 'GBP',
  USD: 'USD',
  CAD: 'CAD',
  EUR: 'EUR',
  ILS: 'ILS',
  NONE: '',
} as const;
/**
 * The union of the values, not of the keys. A bare 'GBP' is therefore as acceptable to the
 * compiler as UserCurrencyCode.GBP.
 */
export type UserCurrencyCode = (typeof UserCurrencyCode)[keyof typeof UserCurrencyCode];

/**
 * Keyed like UserCurrencyCode. Where a code equals its own key it can index this table directly:
 * 'ILS' gives '₪'.
 */
export const UserCurrencySymbol = {
  GBP: '£',
  USD: '$',
  CAD: '$',
  EUR: '€',
  ILS: '₪',
  NONE: '',
} as const;
/**
 * USD and CAD share '$', so the union holds that sign once, and a symbol cannot be turned back
 * into a currency code.
 */
export type UserCurrencySymbol = (typeof UserCurrencySymbol)[keyof typeof UserCurrencySymbol];

export const AVATAR_MODES = {
  NORMAL: 'normal',
  INVERT: 'invert',
  THEME: 'theme',
} as const;
export type AVATAR_MODES = (typeof AVATAR_MODES)[keyof typeof AVATAR_MODES];

/**
 * The developer menu's slice tests for PRODUCTION alone and treats whatever else it is told as a
 * place for testing.
 */
export const ENVIRONMENT = {
  LOCAL: 'local',
  PRODUCTION: 'production',
  STAGING: 'staging',
} as const;
export type ENVIRONMENT = (typeof ENVIRONMENT)[keyof typeof ENVIRONMENT];

export const Tones = {
  LIGHT: 'light',
  DARK: 'dark',
} as const;
export type Tones = (typeof Tones)[keyof typeof Tones];

/**
 * The demo interstitials use these for the side of a picture's movement: RIGHT for single images,
 * LEFT for the looping thumbs.
 */
export const AnimationDirection = {
  UP: 'up',
  DOWN: 'down',
  LEFT: 'left',
  RIGHT: 'right',
} as const;
export type AnimationDirection = (typeof AnimationDirection)[keyof typeof AnimationDirection];

/**
 * Slash-separated names of places in the app. They cannot be derived from the keys:
 * SUBSCRIPTION_LAPSED_BAR is 'sub/lapse/bar', and CREDIT_BUILDER_CARD_ONBOARDING_FLOW is
 * 'cbc/onboarding/checklist'. Go through the constant rather than composing a path.
 */
export const WebReferral = {
  PLUS_UPSELL_MODAL: 'plus/upsell/modal',
  PLUS_UPSELL_PROFILE_MENU: 'plus/upsell/profile-menu',
  PLUS_UPSELL_SAVING_GOAL: 'plus/upsell/saving-goal',
  PLUS_UPSELL_TAB: 'plus/upsell/tab',
  PLUS_NATIVE_INELIGIBLE: 'plus/native-onboarding/ineligible',
  ADVANCE_SPOT_LOCKED_DRAWER: 'advance/spot-locked-drawer',
  ADVANCE_BADGES_COMPLETE_DRAWER: 'advance/badges-complete-drawer',
  ADVANCE_SPOT_CAROUSEL: 'advance/spot-carousel',
  ADVANCE_CHECK_ELIGIBILITY_CARD: 'advance/check-eligibility-card',
  ADVANCE_REPAYMENT_MODAL: 'advance/repayment/modal',
  ADVANCE_REPAYMENT_BAR: 'advance/repayment/bar',
  ACCOUNTS_RECONNECT_MODAL: 'accounts/reconnect/modal',
  ACCOUNTS_RECONNECT_BAR: 'accounts/reconnect/bar',
  SUBSCRIPTION_LAPSED_MODAL: 'sub/lapse/modal',
  SUBSCRIPTION_LAPSED_BAR: 'sub/lapse/bar',
  CREDIT_BUILDER_CARD_UPSELL: 'cbc/upsell/modal',
  CREDIT_BUILDER_CARD_TOPUP: 'cbc/topup',
  BRAMBLEFIN_BORROW_TAB: 'bramblefin/borrow/tab',
  CREDIT_BUILDER_CARD_UPSELL_EXPLANATION: 'cbc/upsell/explanation',
  CREDIT_BUILDER_CARD_ADVERT: 'cbc/upsell/advert',
  CREDIT_BUILDER_CARD_ONBOARDING_FLOW: 'cbc/onboarding/checklist',
  PROFILE_SCREEN: 'profile-screen',
  ELIGIBILITY_CAN_NOT_FIND_ACCOUNT_FOR_USER: 'eligibility/can-not-find-account-for-user',
  ADVANCE_LOAN_CREATION_ERROR_NO_ACCOUNT: 'advance/loan-creation-error-no-aacount',
  QUICK_COVER_SETUP_DRAWER_ADD_CARD: 'advance/quick-cover-setup-drawer-add-card',
} as const;
export type WebReferral = (typeof WebReferral)[keyof typeof WebReferral];

/**
 * One value for the whole request, so that contradictory states, such as processing and successful
 * at once, cannot be expressed.
 */
export const RequestState = {
  NONE: 'none',
  PROCESSING: 'processing',
  SUCCESSFUL: 'successful',
  FAILURE: 'failure',
} as const;
export type RequestState = (typeof RequestState)[keyof typeof RequestState];

/**
 * These values are also the keys of FEATURE_AD_CAMPAIGN_IDENTIFIERS, whose `satisfies` clause
 * stops compiling when a feature is added or renamed here but not there. For example,
 * 'salary_advance' leads to 'odc'.
 */
export const AdFeature = {
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  SALARY_ADVANCE: 'salary_advance',
} as const;
export type AdFeature = (typeof AdFeature)[keyof typeof AdFeature];

export const MODALS = {
  BillExpectedAmount: 'BillExpectedAmount',
  BillFrequency: 'BillFrequency',
} as const;
export type MODALS = (typeof MODALS)[keyof typeof MODALS];

export const AppStateEventTypes = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  BACKGROUND: 'background',
  UNKNOWN: 'unknown',
} as const;
export type AppStateEventTypes = (typeof AppStateEventTypes)[keyof typeof AppStateEventTypes];

/**
 * SYNAPSE stands for 'synapse_fi', so lower-casing a key does not yield its value.
 */
export const PaymentPlatform = {
  DWOLLA: 'dwolla',
  SYNAPSE: 'synapse_fi',
  STRIPE: 'stripe',
  MANGOPAY: 'mangopay',
} as const;
export type PaymentPlatform = (typeof PaymentPlatform)[keyof typeof PaymentPlatform];

export const PaymentStatus = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];

export const PaymentCardType = {
  CREDIT: 'credit',
  DEBIT: 'debit',
  PREPAID: 'prepaid',
} as const;
export type PaymentCardType = (typeof PaymentCardType)[keyof typeof PaymentCardType];

export const PaymentCardProvider = {
  VISA: 'visa',
  MASTERCARD: 'mastercard',
  OTHER: 'other',
  CREDIT_BUILDER: 'credit_builder',
} as const;
export type PaymentCardProvider = (typeof PaymentCardProvider)[keyof typeof PaymentCardProvider];

export const AppOpenType = {
  SOFT: 'soft',
  HARD: 'hard',
} as const;
export type AppOpenType = (typeof AppOpenType)[keyof typeof AppOpenType];

/**
 * 'credit_builder_card' is also an AdFeature. Since these types are mere unions of strings, the
 * compiler lets that value pass from one to the other.
 */
export const FlowIntent = {
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  CREDIT_BUILDER_CARD_EMAIL_PHONE: 'credit_builder_card_email_and_phone',
  NONE: 'none',
} as const;
export type FlowIntent = (typeof FlowIntent)[keyof typeof FlowIntent];

export const FlowType = {
  SUCCESS: 'success',
  FAIL: 'fail',
  EVENT: 'event',
} as const;
export type FlowType = (typeof FlowType)[keyof typeof FlowType];

/**
 * With a single member the type is just the literal 'signup'; another context added here widens it
 * wherever it is used.
 */
export const DeviceRiskContext = {
  SIGNUP: 'signup',
} as const;
export type DeviceRiskContext = (typeof DeviceRiskContext)[keyof typeof DeviceRiskContext];

/**
 * The numbers have gaps, 7105 among them, so compare with the members and do not test for a range.
 */
export const SocureDocVErrorCodes = {
  INVALID_KEY: 7011,
  SESSION_EXPIRED: 7014,
  FAILED_TO_INITIATE_SESSION: 7021,
  FAILED_DOCUMENTS_UPLOAD: 7022,
  EMPTY_KEY: 7101,
  MISSING_CAMERA_PERMISSIONS: 7102,
  NO_INTERNET_CONNECTION: 7103,
  CANCELED_BY_USER: 7104,
  CAMERA_ERROR: 7106,
  UNKNOWN_ERROR: 7107,
  CAMERA_RESOLUTION: 7108,
  INVALID_CONFIG: 7109,
  CONSENT_DECLINED: 7110,
} as const;
export type SocureDocVErrorCodes = (typeof SocureDocVErrorCodes)[keyof typeof SocureDocVErrorCodes];

/**
 * Snackbar is 0 and thus falsy. Code that asks whether a type was given must compare with
 * undefined, or it will take Snackbar for none.
 */
export const CopyToClipboardNotificationType = {
  Snackbar: 0,
  Toast: 1,
} as const;
export type CopyToClipboardNotificationType =
  (typeof CopyToClipboardNotificationType)[keyof typeof CopyToClipboardNotificationType];

/** What an ad campaign's name contains when the campaign advertised the feature. */
export const FEATURE_AD_CAMPAIGN_IDENTIFIERS = {
  credit_builder_card: 'CreditBuilder',
  salary_advance: 'odc',
} satisfies Record<AdFeature, string>;

/** How the card stands in the phone's wallet. */
export const I2CCardStatus = {
  NOT_ADDED: 'NOT_ADDED',
  REQUIRES_ACTIVATION: 'REQUIRES_ACTIVATION',
  ACTIVATING: 'ACTIVATING',
  ACTIVATED: 'ACTIVATED',
} as const;
export type I2CCardStatus = (typeof I2CCardStatus)[keyof typeof I2CCardStatus];

export const I2CPushCardOtpChannel = { EMAIL: 'EMAIL', SMS: 'SMS' } as const;
export type I2CPushCardOtpChannel = (typeof I2CPushCardOtpChannel)[keyof typeof I2CPushCardOtpChannel];

/** The user has put the wallet's own sheet away. */
export const I2CPushCardResponseErrorCode = { CANCELED: 'CANCELED' } as const;

export const I2CPushCardEventType = {
  INVALID_OTP: 'INVALID_OTP',
  DISABLE_RESEND_OTP_BUTTON: 'DISABLE_RESEND_OTP_BUTTON',
  TIME_LEFT_TO_RESEND_OTP: 'TIME_LEFT_TO_RESEND_OTP',
  ENABLE_RESEND_OTP_BUTTON: 'ENABLE_RESEND_OTP_BUTTON',
} as const;
export type I2CPushCardEventType = (typeof I2CPushCardEventType)[keyof typeof I2CPushCardEventType];
