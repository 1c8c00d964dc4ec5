/*
 * Holds the zod schemas that check what a user types into the sign-up forms, built from shared
 * rules and shared groups of fields.
 */
import { z } from 'zod';
import { readAmount } from '@/utils/money';
import { validationRules } from '@/utils/validation';
import { IMPOSSIBLE_SSN, isSSN, SSN_TOTAL_LENGTH } from './socialSecurityNumber';

const { required, dob, phoneNumber } = validationRules;
const SSN_LENGTH = 'Your SSN will be a 9 digit number';

const address = z.object({
  line1: required,
  line2: z.string().optional(),
  city: required,
  zip: required,
  state: required,
});
/**
 * The email's format is checked only once `required` has let the text through.
 */
const person = { firstName: required, lastName: required, email: required.pipe(z.email()), dateOfBirth: dob };

export const addressSchema = z.object({ address });
const amount = required.refine(text => readAmount(text) !== undefined, 'Just the number, like 2500');
export const affordabilitySchema = z.object({ income: amount, debt: amount, isMilitary: required });
export const personalDetailsSchema = z.object({ ...person, phoneNumber, address });
/**
 * Eight digits fail on their length, while '000451001' has the right length and fails in `isSSN`.
 * The length counts characters, so the value must come without dashes.
 */
export const personalDetailsKYCSchema = z.object({
  ...person,
  address,
  ssn: required
    .min(SSN_TOTAL_LENGTH, SSN_LENGTH)
    .max(SSN_TOTAL_LENGTH, SSN_LENGTH)
    .refine(isSSN, IMPOSSIBLE_SSN),
});
