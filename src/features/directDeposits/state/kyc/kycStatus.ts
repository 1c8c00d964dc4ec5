/*
 * Sums up the statuses of the identity documents as one standing. It is decided in a fixed order:
 * something still to be sent, then all verified, then one failed, and pending for whatever is
 * left.
 */
import type { DirectDepositKYCRegistrationFlowStageInputs as DocumentType } from '@/features/profile/stages/registrationFlowIds';
import { VerificationStatus } from '@/features/profile/verification/verificationStatus';
import { getDocumentTypeByStatus, kycDocumentTypes, type Stage } from './identityDocuments';

export const DirectDepositKycStatus = {
  SUCCESS: 'DirectDepositKycSuccess',
  FAILED: 'DirectDepositKycFailed',
  PENDING: 'DirectDepositKycPending',
} as const;
export type DirectDepositKycStatus = (typeof DirectDepositKycStatus)[keyof typeof DirectDepositKycStatus];

type KycStatus = {
  status?: DirectDepositKycStatus;
  /** Only where a single document decides. */
  documentType?: DocumentType;
};

const { VERIFIED, PROCESSING, UNVERIFIED, FAILED } = VerificationStatus;

/** How it stands with the identity documents in all; none while one of them is still to be sent. */
export function getDirectDepositKycStatus(stage?: Stage): KycStatus {
  const asked = kycDocumentTypes.filter(type => stage?.inputs?.[type]);
  // `stage!` holds because without a stage `asked` is empty and the callback never runs.
  const standing = (status: VerificationStatus) => asked.filter(type => stage!.inputs[type] === status);
  const theOnly = (types: DocumentType[]) => (types.length === 1 ? types[0] : undefined);

  // Without the first check, nothing asked for would count as all verified, as 0 equals 0.
  if (!asked.length || standing(UNVERIFIED).length) return {};
  if (standing(VERIFIED).length === asked.length) {
    return { status: DirectDepositKycStatus.SUCCESS, documentType: theOnly(asked) };
  }
  const failed = getDocumentTypeByStatus(stage, FAILED);
  if (failed) return { status: DirectDepositKycStatus.FAILED, documentType: failed };
  // Also reached by statuses not known here. Two documents processing name neither.
  return { status: DirectDepositKycStatus.PENDING, documentType: theOnly(standing(PROCESSING)) };
}
