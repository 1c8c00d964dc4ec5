import { z } from 'zod';
import { sharedStrings } from './copy';
import { isUnderAge } from './dates';

const { CURRENCY, DOB, PHONE_NUMBER } = sharedStrings.VALIDATION;

/** Rules for the fields of forms. A field that may stay empty adds `optional()`. */
export const validationRules = {
  currency: z.string(CURRENCY).regex(/^\d+(\.\d{1,2})?$/, CURRENCY),
  dob: z
    .string('This is a required field')
    .min(1, 'This is a required field')
    .refine(dateOfBirth => !isUnderAge(18, new Date(), dateOfBirth), DOB),
  phoneNumber: z.string(PHONE_NUMBER).regex(/^\d{10}$/, PHONE_NUMBER),
};
