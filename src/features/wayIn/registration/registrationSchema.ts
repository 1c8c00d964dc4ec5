/*
 * Checks the sign-up form and hands the outcome over in the shape react-hook-form takes from a
 * resolver: the parsed values with no errors, or no values and at most one error per field. The
 * schema holds the rules, and the validator flattens the issues it raises.
 */
import type { FieldErrors, ResolverResult } from 'react-hook-form';
import { z } from 'zod';
import { validationRules } from '@/utils/validation';
import { REBRANDED_INPUT_STRINGS as copy } from './copy/registrationCopy';
import type { SignUpDetails } from './registrationSlice';

const required = (label: string) => `${label} is a required field`;

/**
 * An empty name breaks both minimums and the required message comes first; a single letter breaks
 * only the second, so it gets the format message.
 */
const name = (label: string) =>
  z.string().min(1, required(label)).min(2, copy.NAME_FORMAT_ERROR).max(50, copy.NAME_FORMAT_ERROR);

/** A field shows the message of the first rule that it breaks. */
export const registrationSchema = z.object({
  firstName: name(copy.FIRST_NAME_LABEL),
  lastName: name(copy.LAST_NAME_LABEL),
  email: z.email(copy.EMAIL_FORMAT_ERROR).min(1, required(copy.EMAIL_LABEL)),
  dob: z.string().min(1, required(copy.DOB_LABEL)).pipe(validationRules.dob),
  attribution: z
    .string()
    .min(1, required(copy.ATTRIBUTIONLABEL))
    .refine(answer => answer !== 'unanswered', copy.REQUIRED),
});

/** "Tue Jan 02 1990 14:35:12 GMT+0100": the backend takes no zone's name in brackets. */
export const toDateOfBirthText = (date: Date) => date.toString().replace(/ \(.*/, '');

export function validateSignUp(details: SignUpDetails): ResolverResult<SignUpDetails> {
  const result = registrationSchema.safeParse(details);
  if (result.success) return { values: result.data, errors: {} };
  const errors: FieldErrors<SignUpDetails> = {};
  for (const { path, message } of result.error.issues) {
    // Issues keep rule order, so `??=` holds on to a field's first message and drops the later
    // ones.
    errors[path[0] as keyof SignUpDetails] ??= { type: 'validate', message };
  }
  return { values: {}, errors };
}
