/*
 * Sends photos of identity documents to be verified, records the status that comes back and moves
 * the user on. Uploads run inside `sendingDocumentPhoto`; on an answer the status goes into the
 * registration flow's stage, then into the success action, and last `leadOn` chooses a page from
 * that stage. Apart from uploads, the arrival of the environment variables leads to a fresh look
 * at the flow while a document is still being processed.
 */
import { call, delay, put, race } from 'typed-redux-saga';
import { sendingDocumentPhoto } from '@/features/profile/kyc/documents/documentPhotoWorkers';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import {
  getRegistrationFlow,
  updateRegistrationFlowStageInput,
} from '@/features/profile/stages/registrationFlowSlice';
import { verificationApi } from '@/features/profile/verification/verificationApi';
import { VerificationStatus, VerificationType } from '@/features/profile/verification/verificationStatus';
import { navigatorPush, routeInFront } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { on, onEach, select } from '@/state/workers';
import { selectDirectDepositKycStage } from '../directDepositSelectors';
import { uploadKycVerificationItem } from '../directDepositsActions';
import { directDepositsCopy } from '../directDepositsCopy';
import { DirectDepositsRequest } from '../directDepositsState';
import {
  getDocumentTypeByStatus,
  getKycVerificationSuccessGoToRoute,
  VerificationItemToRegistrationInputTypeMapping,
} from '../kyc/identityDocuments';
import { failureOf, logging } from './requests';

const registrationFlowId = RegistrationFlowId.DIRECT_DEPOSITS_KYC;
const stageName = RegistrationFlowStageName.DIRECT_DEPOSITS_KYC;

/** A photo may be large, and the network slow; in milliseconds. */
const LONGEST_UPLOAD = 300_000;

const CHECKLIST = Routes.DirectDepositConfirmIdentityChecklistScreen;
/** Whoever stands on one of these is still busy with their documents. */
const documentPages: (RouteName | undefined)[] = [
  CHECKLIST,
  Routes.DirectDepositKYCSelectDocumentScreen,
  Routes.DirectDepositKYCPictureTipsScreen,
  Routes.DirectDepositKYCCameraScreen,
  Routes.DirectDepositKYCCheckPhotoScreen,
];

/**
 * An upload can end long after its user went elsewhere, so a page is pushed only while one of the
 * document pages is in front. If the checklist is both the target and in front, nothing is pushed,
 * or it would lie on top of itself; from the camera page the same target is pushed.
 */
function* leadOn(type: VerificationType) {
  const stage = yield* select(selectDirectDepositKycStage);
  const { route, params } = getKycVerificationSuccessGoToRoute(type, stage);
  const inFront = routeInFront();
  const isThere = route === CHECKLIST && inFront === CHECKLIST;
  if (documentPages.includes(inFront) && !isThere) navigatorPush(route, params);
}

type Upload = ReturnType<typeof uploadKycVerificationItem.request>;

function* upload({ type, photoFilePath }: Upload['payload']) {
  const log = logging('upload_kyc_verification_item');
  log.request({ type });
  // Whichever ends first cancels the other. After 300,000 ms, which is five minutes, `answer` is
  // undefined, and an answer that comes later is ignored.
  const { answer } = yield* race({
    answer: call(verificationApi.submitDocumentImageForVerification, photoFilePath, type),
    tooLate: delay(LONGEST_UPLOAD),
  });
  // Running out of time and an answer without data both give a falsy value here, so they share one
  // failure path.
  const verificationStatus = answer?.data;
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
    // This has to come before `leadOn`, which picks the route from the stage. For the front of an
    // ID, or a type without an entry in the mapping, the stage keeps its input.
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
  yield* leadOn(type);
}

/** The verdict comes as a push, which may get lost: then somebody would wait for it for good. */
function* askForVerdict() {
  const stage = yield* select(selectDirectDepositKycStage);
  // With no document in PROCESSING no verdict is outstanding, and nothing is requested.
  if (getDocumentTypeByStatus(stage, VerificationStatus.PROCESSING)) {
    yield* put(getRegistrationFlow.request({ registrationFlowId }));
  }
}

export function* identitySaga() {
  // Photos of documents may be on their way side by side.
  yield* onEach(uploadKycVerificationItem.request, ({ payload }) =>
    sendingDocumentPhoto({ path: payload.photoFilePath }, () => upload(payload)),
  );
  yield* on(getEnvironmentVariables.success, askForVerdict);
}
