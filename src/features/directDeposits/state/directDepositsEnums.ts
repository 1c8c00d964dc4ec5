/** How it stands with pay that is to come to the card. */
export const DirectDepositsStatus = {
  ONBOARDING: 'onboarding',
  ACTIVE: 'active',
  PENDING: 'pending',
  PENDING_MANUALLY: 'pending_manually',
  CANCELLED: 'cancelled',
  PROCESSING: 'processing',
} as const;
export type DirectDepositsStatus = (typeof DirectDepositsStatus)[keyof typeof DirectDepositsStatus];

/** Which part of each pay comes. */
export const DirectDepositsDistributionType = {
  PERCENT: 'percent',
  FIXED: 'fixed',
  TOTAL: 'total',
} as const;
export type DirectDepositsDistributionType =
  (typeof DirectDepositsDistributionType)[keyof typeof DirectDepositsDistributionType];

export const DirectDepositsPayCycle = {
  WEEKLY: 'weekly',
  BIWEEKLY: 'biweekly',
  SEMIMONTHLY: 'semimonthly',
  MONTHLY: 'monthly',
} as const;
export type DirectDepositsPayCycle = (typeof DirectDepositsPayCycle)[keyof typeof DirectDepositsPayCycle];

/** How the set-up came to its end: by the payroll kit, or by what the user has given to the employer. */
export const DirectDepositCompletionMethod = {
  ATOMIC: 'atomic',
  MANUAL_COPY_PASTE: 'manual_copy_paste',
  MANUAL_AUTHORIZATION_FORM: 'manual_authorization_form',
} as const;
export type DirectDepositCompletionMethod =
  (typeof DirectDepositCompletionMethod)[keyof typeof DirectDepositCompletionMethod];

/** Where a received payment stands on its way. */
export const DirectDepositsPaymentStatus = {
  ADVANCING: 'advancing',
  ADVANCED: 'advanced',
  PENDING: 'pending',
  COMPLETED: 'completed',
  RETURNED: 'returned',
} as const;
export type DirectDepositsPaymentStatus =
  (typeof DirectDepositsPaymentStatus)[keyof typeof DirectDepositsPaymentStatus];
