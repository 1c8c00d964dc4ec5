/*
 * Works out from the statuses in the registration flow which page follows an accepted photo. The
 * front of the ID is settled without them; for other photos the statuses decide between the
 * checklist and the wait. getDocumentTypeByStatus supplies the document that the waiting page
 * speaks of, searching in the order address, SSN, ID.
 */
import type { RegistrationFlowStage } from '@/features/registrationFlow/registrationFlowApi';
import {
  DirectDepositKYCRegistrationFlowStageInputs,
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
} from '@/features/registrationFlow/registrationFlowIds';
import { VerificationStatus, VerificationType } from '@/features/verification/verificationStatus';
import { type RouteName, Routes } from '@/navigation/routes';

const { DIRECT_DEPOSITS_ID, DIRECT_DEPOSITS_ADDRESS, DIRECT_DEPOSITS_SSN } =
  DirectDepositKYCRegistrationFlowStageInputs;

/** Which document a photo belongs to. */
export const VerificationItemToRegistrationInputTypeMapping: Partial<Record<VerificationType, DocumentType>> =
  {
    [VerificationType.ID_FRONT]: DIRECT_DEPOSITS_ID,
    [VerificationType.ID_BACK]: DIRECT_DEPOSITS_ID,
    [VerificationType.ADDRESS]: DIRECT_DEPOSITS_ADDRESS,
    [VerificationType.SSN]: DIRECT_DEPOSITS_SSN,
  };

type Stage = Pick<RegistrationFlowStage, 'inputs'>;

/** The first document that stands so. */
export const getDocumentTypeByStatus = (stage: Stage | undefined, status: VerificationStatus) =>
  [DIRECT_DEPOSITS_ADDRESS, DIRECT_DEPOSITS_SSN, DIRECT_DEPOSITS_ID].find(
    document => stage?.inputs?.[document] === status,
  );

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
  // Without a stage no type is passed on, and the waiting page speaks of all documents.
  if (!stage) return { route };
  const statuses = Object.values(stage.inputs ?? {});
  // A single unverified document outweighs all other statuses, because the user still has
  // something to send.
  if (statuses.includes(UNVERIFIED)) return { route: Routes.DirectDepositConfirmIdentityChecklistScreen };
  // With address and ID verified and the SSN processing this is false, so the SSN is named. With
  // all three verified it is the address, the first in the search. Empty inputs count as done, but
  // then no type is found.
  const isDone = statuses.every(status => status === VERIFIED);
  return { route, params: { type: getDocumentTypeByStatus(stage, isDone ? VERIFIED : PROCESSING) } };
}
