/*
 * Uploads a photo of an identity document and deals with the result. A status is written into the
 * registration flow's stage, then put with the success action, and the stage is read again to find
 * the next page. Without a status the user gets a failure action and a snackbar, and stays where
 * they are.
 */
import { call, put } from 'typed-redux-saga';
import { SnackbarType, snackbarShow } from '@/features/notices/snackbarsSlice';
import {
  RegistrationFlowId,
  RegistrationFlowStageName,
} from '@/features/registrationFlow/registrationFlowIds';
import {
  selectRegistrationFlowStage,
  updateRegistrationFlowStageInput,
} from '@/features/registrationFlow/registrationFlowSlice';
import { verificationApi } from '@/features/verification/verificationApi';
import { VerificationType } from '@/features/verification/verificationStatus';
import { navigatorPush, pageInFront } from '@/navigation/navigationService';
import { onEach, select } from '@/state/workers';
import { uploadKycVerificationItem } from '../directDepositsActions';
import { directDepositsCopy } from '../directDepositsCopy';
import { DirectDepositsRequest } from '../directDepositsState';
import {
  getKycVerificationSuccessGoToRoute,
  VerificationItemToRegistrationInputTypeMapping,
} from '../kyc/identityDocuments';
import { failureOf, logging } from './requests';

const registrationFlowId = RegistrationFlowId.DIRECT_DEPOSITS_KYC;
const stageName = RegistrationFlowStageName.DIRECT_DEPOSITS_KYC;

function* onUpload({
  payload: { type, photoFilePath },
}: ReturnType<typeof uploadKycVerificationItem.request>) {
  // Remembered before the upload, to be compared at the end with the page then in front.
  const page = pageInFront();
  const log = logging('upload_kyc_verification_item');
  log.request({ type });
  const { data: verificationStatus } = yield* call(
    verificationApi.submitDocumentImageForVerification,
    photoFilePath,
    type,
  );
  // Without a status nothing is written to the registration flow, so its stage stays as it was
  // before the upload.
  if (!verificationStatus) {
    const { UPLOAD_KYC_VERIFICATION_ITEM } = DirectDepositsRequest;
    const error = failureOf(UPLOAD_KYC_VERIFICATION_ITEM, 'Failed to upload verification item');
    log.failed({ type });
    yield* put(uploadKycVerificationItem.failure({ error, type }));
    const text = directDepositsCopy.THAT_DIDNT_WORK_FAILURE;
    yield* put(snackbarShow({ text, type: SnackbarType.ERROR }));
    return;
  }
  const input = VerificationItemToRegistrationInputTypeMapping[type];
  // An ID is checked once both of its sides are there.
  if (input && type !== VerificationType.ID_FRONT) {
    // Written before the stage is selected below, so that the next route takes the new status into
    // account. The front of an ID skips this and leaves the stage input alone.
    yield* put(
      updateRegistrationFlowStageInput({
        registrationFlowId,
        stageName,
        input,
        inputValue: verificationStatus,
      }),
    );
  }
  yield* put(uploadKycVerificationItem.success({ verificationStatus, type }));
  log.success({ verificationStatus, type });
  // Selected only now: a stage read before the upload would lack the status just written.
  const stage = yield* select(selectRegistrationFlowStage, registrationFlowId, stageName);
  const { route, params } = getKycVerificationSuccessGoToRoute(type, stage);
  // If another page has come to the front during the upload, the user isn't pulled away from it.
  // The result is stored in either case.
  if (pageInFront() === page) navigatorPush(route, params);
}

/** Photos of documents may be on their way side by side. */
export function* identitySaga() {
  yield* onEach(uploadKycVerificationItem.request, onUpload);
}
