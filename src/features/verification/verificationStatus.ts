/** What the backend checks of a user, by its own names. */
export const VerificationType = {
  PHONE: 'phone-number',
  EMAIL: 'email',
  VORDA_KYC: 'vorda-kyc',
  PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION: 'phone-number-two-factor-authentication',
} as const;
export type VerificationType = (typeof VerificationType)[keyof typeof VerificationType];

export const VerificationStatus = {
  VERIFIED: 'verified',
  PROCESSING: 'processing',
  UNVERIFIED: 'unverified',
  FAILED: 'failed',
} as const;
export type VerificationStatus = (typeof VerificationStatus)[keyof typeof VerificationStatus];
