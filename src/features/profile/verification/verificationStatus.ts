/** What the backend checks of a user, by its own names. */
export const VerificationType = {
  PHONE: 'phone-number',
  EMAIL: 'email',
  VORDA_KYC: 'vorda-kyc',
  PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION: 'phone-number-two-factor-authentication',
  ID_FRONT: 'unit_id_document_front',
  ID_BACK: 'unit_id_document_back',
  ADDRESS: 'unit_address_document',
  SSN: 'unit_ssn_document',
  SOCURE_DOCUMENTS: 'socure_documents',
} as const;
export type VerificationType = (typeof VerificationType)[keyof typeof VerificationType];

export const VerificationStatus = {
  VERIFIED: 'verified',
  PROCESSING: 'processing',
  UNVERIFIED: 'unverified',
  FAILED: 'failed',
} as const;
export type VerificationStatus = (typeof VerificationStatus)[keyof typeof VerificationStatus];

/** The checks that a stage of the card's sign-up may ask for. */
export const VerificationStage = {
  EMAIL: 'email',
  PHONE: 'phone-number',
  VORDA: 'vorda-kyc',
  PHONE_NUMBER_MULTIPLE_PROVIDERS: 'phone-number-multiple-providers',
  SSN: 'ssn',
} as const;
export type VerificationStage = (typeof VerificationStage)[keyof typeof VerificationStage];
