/** The flows that the app knows, by the backend's ids. */
export const RegistrationFlowId = {
  VORDA: 'vorda',
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  CREDIT_BUILDER_CARD_KYC_AFTER_SUBSCRIPTION: 'credit_builder_card_kyc_after_subscription',
  CREDIT_BUILDER_CARD_AFFORDABILITY_PASSCODE_AFTER_SUBSCRIPTION:
    'credit_builder_card_affordability_passcode_after_subscription',
  CREDIT_BUILDER_CARD_MERGE_PAYMENT_AND_SUBSCRIPTION: 'credit_builder_card_merge_payment_and_subscription',
  CREDIT_BUILDER_CARD_MERGE_USER_DETAILS_AND_KYC: 'credit_builder_card_merge_user_details_and_kyc',
  SALARY_ADVANCE_ONBOARDING_V2: 'salary_advance_onboarding_v2',
  SALARY_ADVANCE_ONBOARDING_V2_MAIN_ACCOUNT: 'salary_advance_onboarding_v2_main_account',
  SALARY_ADVANCE_ONBOARDING_V3: 'salary_advance_onboarding_v3',
  SALARY_ADVANCE_HIGHER_ELIGIBILITY: 'salary_advance_higher_eligibility',
  SALARY_ADVANCE_ONBOARDING_V4: 'salary_advance_onboarding_v4',
  DIRECT_DEPOSITS_KYC: 'direct_deposits_kyc',
} as const;
/**
 * The type shares its name with the constant, so one import serves for both the values and their
 * union. The values do more than name things: they go into the request's address and are the keys
 * of the flows stored on the device. If a value changed, a copy stored under the old one would no
 * longer be found.
 */
export type RegistrationFlowId = (typeof RegistrationFlowId)[keyof typeof RegistrationFlowId];

/** The stages that the app acts on; a flow may have others. */
export const RegistrationFlowStageName = {
  AFFORDABILITY_DETAILS: 'affordability_details',
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  KYC_CHECK: 'kyc_check',
  KYC_SOFT_CHECK: 'soft_kyc_check',
  LOAN_AGREEMENT: 'loan_agreement',
  MAIN_ACCOUNT_CONFIRMATION: 'main_account_confirmation',
  ELIGIBILITY_AND_MAIN_ACCOUNT_CONFIRMATION: 'eligibility_and_main_account_confirmation',
  PASSCODE: 'passcode',
  PAYMENT_DETAILS: 'payment_details',
  SUBSCRIPTION: 'subscription',
  TAKE_LOAN: 'take_loan',
  USER_DETAILS: 'user_details',
  STRIPE_AND_SYNAPSE_CARD: 'stripe_and_synapse_card',
  USER_DETAILS_AND_KYC: 'user_details_and_kyc',
  INCOME_DETECTED: 'income_detected',
  INCOME_ACCOUNT_ACH_LINKED: 'income_account_ach_linked',
  INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED: 'income_account_subscription_card_linked',
  PHONE_VERIFICATION: 'phone_verification',
  DIRECT_DEPOSITS_KYC: 'direct_deposits_kyc_check',
  PAYMENT_DETAILS_AND_SUBSCRIPTION: 'payment_details_and_subscription',
} as const;
/**
 * The union of the values above. A fetched stage has a plain string as its name, since the backend
 * may send others, so a name must not be taken for this type unchecked. `DIRECT_DEPOSITS_KYC` is
 * 'direct_deposits_kyc_check' here but 'direct_deposits_kyc' among the flows, so the two constants
 * can't stand in for each other.
 */
export type RegistrationFlowStageName =
  (typeof RegistrationFlowStageName)[keyof typeof RegistrationFlowStageName];

/** The documents of the identity check for direct deposits; each input holds how far its check has come. */
export const DirectDepositKYCRegistrationFlowStageInputs = {
  DIRECT_DEPOSITS_ADDRESS: 'unitAddressDocument',
  DIRECT_DEPOSITS_SSN: 'unitSsnDocument',
  DIRECT_DEPOSITS_ID: 'unitIdDocument',
} as const;
/**
 * These are keys within a stage's `inputs`, not names of stages: `inputs.unitAddressDocument` may
 * be 'unverified', for instance.
 */
export type DirectDepositKYCRegistrationFlowStageInputs =
  (typeof DirectDepositKYCRegistrationFlowStageInputs)[keyof typeof DirectDepositKYCRegistrationFlowStageInputs];
