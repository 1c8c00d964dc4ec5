/*
 * Holds the texts for refused details and picks one for an error that concerns the form as a
 * whole.
 */
import { AsyncJobErrorType, AsyncJobFailureReason as Reason } from '@/api/jobEnumerations';
import type { RequestError } from './cardState';

/** What the sign-up says of details that were refused. */
export const signUpErrors = {
  DEFAULT_ERROR: 'Invalid value',
  GENERAL_ERROR: "Your details don't match, Pls check you've entered them correctly and try again",
  DOB_ERROR: "Something's not right here",
  CELL_ERROR: 'This is a no go, got another?',
  ADDRESS_ERROR: "Are you sure that's right?",
  INVALID_SSN: "Your SSN doesn't match, please try again",
} as const;

/**
 * `Partial` makes a lookup possibly undefined, so the compiler insists on a fallback.
 */
const textsByReason: Partial<Record<string, string>> = {
  invalid_ssn: signUpErrors.INVALID_SSN,
  [Reason.ADDRESS_VERIFICATION_ERROR]: signUpErrors.ADDRESS_ERROR,
  [Reason.PHONE_NUMBER_VERIFICATION_ERROR]: signUpErrors.CELL_ERROR,
  [Reason.DATE_OF_BIRTH_VERIFICATION_ERROR]: signUpErrors.DOB_ERROR,
};

/**
 * A form error, a missing error and a reason without a text all end in GENERAL_ERROR. A NORMAL
 * error with the reason `invalid_ssn` gets INVALID_SSN.
 */
export const mapAsyncJobNormalErrorToMessage = (error?: RequestError): string =>
  (error?.type === AsyncJobErrorType.NORMAL && textsByReason[error.reason]) || signUpErrors.GENERAL_ERROR;
