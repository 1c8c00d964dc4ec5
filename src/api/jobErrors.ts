/*
 * Translates the errors of a backend job into those a form can show. Errors that name a field are
 * moved to the form's own name for it, and the rest speak for the whole request with one common
 * reason.
 */
import { AsyncJobErrorType, AsyncJobFormErrorField } from './jobEnumerations';

export type ServerError = { field?: string; code: string };

/** An error as a form shows it: of the whole request, or of one field. */
type AsyncJobError =
  | { type: typeof AsyncJobErrorType.NORMAL; reason: string }
  | { type: typeof AsyncJobErrorType.FORM_ERROR; field: string; message: string };

/**
 * Joins the address field and one of its parts with a dot, as in the backend's "address.line_1".
 */
const addressField = (part: string) => `${AsyncJobFormErrorField.ADDRESS}.${part}`;
/**
 * An error on the address as a whole lands on its first line. Names missing here pass through
 * unchanged.
 */
const formFields: Record<string, string> = {
  phone_number: AsyncJobFormErrorField.PHONE_NUMBER,
  date_of_birth: AsyncJobFormErrorField.DATE_OF_BIRTH,
  email: AsyncJobFormErrorField.EMAIL,
  card_number: AsyncJobFormErrorField.CARD_NUMBER,
  exp_date: AsyncJobFormErrorField.EXPIRY_DATE,
  address: addressField(AsyncJobFormErrorField.LINE1),
  'address.line_1': addressField(AsyncJobFormErrorField.LINE1),
  'address.line_2': addressField(AsyncJobFormErrorField.LINE2),
  'address.us_state': addressField(AsyncJobFormErrorField.STATE),
};

/** The form field that the backend means by its own name for it. */
const getFieldType = (field: string) => (Object.hasOwn(formFields, field) ? formFields[field]! : field);

/**
 * An empty list still gives one error, so a failure is not shown as none. Otherwise the result has
 * one entry per error, in the same order.
 */
export const buildAsyncJobErrors = (errors: ServerError[], reason: string): AsyncJobError[] => {
  const normal = { type: AsyncJobErrorType.NORMAL, reason };
  if (!errors.length) return [normal];
  return errors.map(({ field, code }) =>
    !field || field === 'base' || field === 'no_field'
      ? normal
      : { type: AsyncJobErrorType.FORM_ERROR, field: getFieldType(field), message: code },
  );
};

/**
 * The details come last and so replace the defaults, the type included.
 */
export const buildAsyncJobNormalError = (details: Partial<AsyncJobError> = {}) => ({
  type: AsyncJobErrorType.NORMAL,
  reason: 'Something went wrong',
  ...details,
});
