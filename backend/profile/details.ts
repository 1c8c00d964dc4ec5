import { attributesOf, type Backend, type Call } from '../backend';
import { startJob } from '../jobs';
import { people } from '../people';
import { completeStage } from './stages';
import { checkDetails, saveDetails } from './user';

/** Practice numbers, by their last four digits, with which the details are refused as a whole. */
export const refusedNumbers: Record<string, string> = {
  '9994': 'invalid_ssn',
  '9995': 'address_verification_error',
  '9996': 'phone_number_verification_error',
  '9997': 'date_of_birth_verification_error',
};

/** Who somebody is and where they live, as a paid product asks for it: checked as a job. */
export function takeDetails(backend: Backend, call: Call) {
  const person = people(backend).find(call.userId)!;
  const sent = attributesOf(call);
  const errors = checkDetails(backend, person, sent).map(({ field }) => ({
    field: /^(line_|city|us_state|postcode)/.test(field) ? `address.${field}` : field,
    code: 'invalid',
  }));
  if (errors.length)
    return startJob(backend, { takes: 1000, failure: { reason: 'validation_error', errors } });
  const reason = refusedNumbers[String(sent.ssn).slice(-4)];
  if (reason) return startJob(backend, { takes: 1000, failure: { reason } });
  saveDetails(person, sent);
  completeStage(backend, call.userId, 'user_details');
  return startJob(backend, { takes: 1000 });
}
