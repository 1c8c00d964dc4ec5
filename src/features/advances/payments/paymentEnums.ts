/** What a card is linked for; one card may serve both. */
export const CardLinkPurpose = { SUBSCRIPTION: 'subscription', SALARY_ADVANCE: 'cash_advance' } as const;
export type CardLinkPurpose = (typeof CardLinkPurpose)[keyof typeof CardLinkPurpose];

export const CardLinkingIntent = { ADD_NEW: 'add_new', CONFIRM_EXISTING: 'confirm_existing' } as const;
export type CardLinkingIntent = (typeof CardLinkingIntent)[keyof typeof CardLinkingIntent];

export const PaymentMethodProvider = { STRIPE: 'stripe', SYNAPSE: 'synapse', TABAPAY: 'tabapay' } as const;
export type PaymentMethodProvider = (typeof PaymentMethodProvider)[keyof typeof PaymentMethodProvider];

export const PaymentMethodError = { EXPIRES_SOON: 'expires_soon', EXPIRED: 'expired' } as const;
export type PaymentMethodError = (typeof PaymentMethodError)[keyof typeof PaymentMethodError];

/** The error of the card kit that has a message of its own. */
export const StripeSetupIntentFailureReason = { INCORRECT_CVC: 'incorrect_cvc' } as const;

/** What somebody makes of the warning that their card is a prepaid one. */
export const CardTypeWarningUserResolution = {
  ATTEMPT_SUGGESTED_RESOLUTION: 'attempt_suggested_resolution',
  REJECT_SUGGESTED_RESOLUTION: 'reject_suggested_resolution',
  CANNOT_COMPLETE_SUGGESTED_RESOLUTION: 'cannot_complete_suggested_resolution',
} as const;
export type CardTypeWarningUserResolution =
  (typeof CardTypeWarningUserResolution)[keyof typeof CardTypeWarningUserResolution];

/** How the subscription's card can serve advances: by its encrypted copy, or not yet. */
export const SubscriptionPaymentMethodCompatibilityStorageMethod = {
  ENCRYPTED: 'encrypted',
  STRIPE: 'stripe',
} as const;
export type SubscriptionPaymentMethodCompatibilityStorageMethod =
  (typeof SubscriptionPaymentMethodCompatibilityStorageMethod)[keyof typeof SubscriptionPaymentMethodCompatibilityStorageMethod];
