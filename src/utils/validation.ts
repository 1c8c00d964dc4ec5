import { z } from 'zod';
import { sharedStrings } from './copy';
import { isUnderAge } from './dates';

const { CURRENCY, DOB, PHONE_NUMBER } = sharedStrings.VALIDATION;

const REQUIRED = 'This is a required field';
const required = z.string(REQUIRED).min(1, REQUIRED);

/** Rules for the fields of forms. A field that may stay empty adds `optional()`. */
export const validationRules = {
  required,
  currency: z.string(CURRENCY).regex(/^\d+(\.\d{1,2})?$/, CURRENCY),
  dob: required.refine(dateOfBirth => !isUnderAge(18, new Date(), dateOfBirth), DOB),
  phoneNumber: z.string(PHONE_NUMBER).regex(/^\d{10}$/, PHONE_NUMBER),
};
