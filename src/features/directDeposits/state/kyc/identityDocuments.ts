import { MaskType } from '@/features/profile/kyc/documents/documentFrames';
import type { RegistrationFlowStage } from '@/features/profile/stages/registrationFlowApi';
import {
  DirectDepositKYCRegistrationFlowStageInputs,
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
} from '@/features/profile/stages/registrationFlowIds';
import { VerificationStatus, VerificationType } from '@/features/profile/verification/verificationStatus';
import { type RouteName, Routes } from '@/navigation/routes';

const { DIRECT_DEPOSITS_ID, DIRECT_DEPOSITS_ADDRESS, DIRECT_DEPOSITS_SSN } =
  DirectDepositKYCRegistrationFlowStageInputs;

/** What is photographed of a document, or at least first. */
export const KycDocumentTypeToVerficationItemMapping: Record<DocumentType, VerificationType> = {
  [DIRECT_DEPOSITS_ID]: VerificationType.ID_FRONT,
  [DIRECT_DEPOSITS_ADDRESS]: VerificationType.ADDRESS,
  [DIRECT_DEPOSITS_SSN]: VerificationType.SSN,
};

/** The frame over the camera's picture. */
export const VerificationItemToMaskMapping: Partial<Record<VerificationType, MaskType>> = {
  [VerificationType.ID_FRONT]: MaskType.US_GOVERNMENT_ID,
  [VerificationType.ID_BACK]: MaskType.US_GOVERNMENT_ID,
  [VerificationType.SSN]: MaskType.US_GOVERNMENT_ID,
  [VerificationType.ADDRESS]: MaskType.LETTER,
};

/** Which document a photo belongs to. */
export const VerificationItemToRegistrationInputTypeMapping: Partial<Record<VerificationType, DocumentType>> =
  {
    [VerificationType.ID_FRONT]: DIRECT_DEPOSITS_ID,
    [VerificationType.ID_BACK]: DIRECT_DEPOSITS_ID,
    [VerificationType.ADDRESS]: DIRECT_DEPOSITS_ADDRESS,
    [VerificationType.SSN]: DIRECT_DEPOSITS_SSN,
  };

export type Stage = Pick<RegistrationFlowStage, 'inputs'>;

/** In the order in which they are asked for. */
export const kycDocumentTypes = [DIRECT_DEPOSITS_ADDRESS, DIRECT_DEPOSITS_SSN, DIRECT_DEPOSITS_ID];

/** The first document that stands so. */
export const getDocumentTypeByStatus = (stage: Stage | undefined, status: VerificationStatus) =>
  kycDocumentTypes.find(document => stage?.inputs?.[document] === status);

/** Where an accepted photo leads: to the ID's other side, to the next document, or to the wait for the bank. */
export function getKycVerificationSuccessGoToRoute(
  verificationItem: VerificationType,
  stage?: Stage,
): { route: RouteName; params?: object } {
  const { VERIFIED, PROCESSING, UNVERIFIED } = VerificationStatus;
  if (verificationItem === VerificationType.ID_FRONT) {
    return {
      route: Routes.DirectDepositKYCCameraScreen,
      params: {
        verificationItem: VerificationType.ID_BACK,
        progressIndicatorData: { totalSteps: 2, activeStep: 2 },
      },
    };
  }
  const route = Routes.DirectDepositKYCVerifyingIdentityScreen;
  if (!stage) return { route };
  const statuses = Object.values(stage.inputs ?? {});
  if (statuses.includes(UNVERIFIED)) return { route: Routes.DirectDepositConfirmIdentityChecklistScreen };
  const isDone = statuses.every(status => status === VERIFIED);
  return { route, params: { type: getDocumentTypeByStatus(stage, isDone ? VERIFIED : PROCESSING) } };
}
