/*
 * Checks where an accepted photo leads, and which document the waiting page is told of, for a
 * given item and the statuses of the inputs.
 */
import type { VerificationType } from '@/features/profile/verification/verificationStatus';
import { getKycVerificationSuccessGoToRoute } from './identityDocuments';

const camera = 'DirectDepositKYCCameraScreen';
const wait = 'DirectDepositKYCVerifyingIdentityScreen';
const checklist = 'DirectDepositConfirmIdentityChecklistScreen';
const [address, ssn, id] = ['unitAddressDocument', 'unitSsnDocument', 'unitIdDocument'] as const;

// With the address processing and the SSN verified, not all are verified, so the first one
// processing is named: the address. With ID and SSN verified, the first in asking order is named:
// the SSN. With a failed ID, none is processing, so there is no type.
it.each<[VerificationType, Record<string, string> | undefined, string, string | undefined]>([
  ['unit_id_document_front', { [address]: 'verified' }, camera, undefined],
  ['unit_id_document_back', undefined, wait, undefined],
  ['unit_address_document', { [address]: 'processing', [ssn]: 'unverified' }, checklist, undefined],
  ['unit_ssn_document', { [address]: 'processing', [ssn]: 'verified' }, wait, address],
  ['unit_ssn_document', { [id]: 'verified', [ssn]: 'verified' }, wait, ssn],
  ['unit_ssn_document', { [id]: 'failed', [ssn]: 'verified' }, wait, undefined],
])('leads on from %s with %j to %s', (item, inputs, route, type) => {
  const next = getKycVerificationSuccessGoToRoute(item, inputs && { inputs });
  expect([next.route, (next.params as { type?: string })?.type]).toEqual([route, type]);
});
