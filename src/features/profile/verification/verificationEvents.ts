/** Stands before each of them in the record of flows. */
export const KYC_LOGGER_PREFIX = 'kyc';

/**
 * The values are what gets recorded, the keys exist only in code. A changed value therefore starts
 * a new event in the record, while a key can be renamed freely. as const keeps the values literal
 * for the type below.
 */
export const VerificationEvent = {
  CHECKLIST_PAGE_LOAD: 'verify_checklist_page_load',
  CHECKLIST_ITEMS_API_RESPONSE: 'verify_checklist_items_api_response',
  CHECKLIST_PAGE_HEADER_ACTION: 'checklist_page_header_action',
  VERIFY_EMAIL_PAGE_LOAD: 'verify_email_page_load',
  VERIFY_EMAIL_SENT_PAGE_LOAD: 'verify_email_sent_page_load',
  VERIFY_EMAIL_VERIFIED_PAGE_LOAD: 'verify_email_verified_page_load',
  VERIFY_EMAIL_SUBMIT: 'verify_email_submit',
  VERIFY_EMAIL_RESEND_EMAIL: 'verify_email_resend_email',
  VERIFY_EMAIL_REDIRECT_TO_CHECKLIST: 'verify_email_redirect_to_checklist',
  VERIFY_PHONE_PAGE_LOAD: 'verify_phone_page_load',
  VERIFY_SSN_PAGE_LOAD: 'verify_ssn_page_load',
  VERIFY_SSN_FOCUS: 'verify_ssn_focus',
  VERIFY_I2C_SUBMIT: 'verify_i2c_submit',
} as const;
/**
 * The union of the values above, so a new entry there widens it by itself.
 */
export type VerificationEvent = (typeof VerificationEvent)[keyof typeof VerificationEvent];
