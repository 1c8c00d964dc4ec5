/*
 * Sends the photo of an identity document for verification and then moves the user on according to
 * the status that comes back. Each sendDocumentPhoto action runs submit inside
 * sendingDocumentPhoto; on success submit hands over to goOn, otherwise it shows a toast and gives
 * a haptic signal.
 */
import { call, put } from 'typed-redux-saga';
import { sendingDocumentPhoto } from '@/features/profile/kyc/documents/documentPhotoWorkers';
import { verificationApi } from '@/features/profile/verification/verificationApi';
import { VerificationType } from '@/features/profile/verification/verificationStatus';
import { navigateFrom, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { send } from '@/notices/toasts';
import { openWebviewURL } from '@/notices/webview';
import type { Photo } from '@/platform/camera';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { on } from '@/state/workers';
import { walletApi } from '../walletApi';
import { walletCopy } from '../walletCopy';
import { DwollaVerificationStatus } from '../walletEnums';
import { getDwollaVerificationStatus, sendDocumentPhoto, setDwollaVerificationStatus } from '../walletSlice';

/** Leads on to where the payments company wants the user next. */
function* goOn(page: string | undefined) {
  // A missing status is not DOCUMENT either, so a reply without one asks the store to fetch it
  // again and still leads to SaveScreen.
  const { data: status } = yield* call(walletApi.getDwollaVerificationStatus);
  yield* put(status ? setDwollaVerificationStatus(status) : getDwollaVerificationStatus.request());
  if (status !== DwollaVerificationStatus.DOCUMENT) return navigateFrom(page, Routes.SaveScreen);
  // Read before navigateFrom, which can itself change the page in front. The web page opens only
  // for a user who was still on the page the photo was sent from.
  const isInFront = pageInFront() === page;
  navigateFrom(page, Routes.WalletSetupKYCScreen);
  if (isInFront) yield* put(openWebviewURL({ url: externalLinks(externalURL.DWOLLA_KYC) }));
}

function* submit(photo: Photo) {
  // Taken before the upload, as the user may move to another page while it runs.
  const page = pageInFront();
  const { success } = yield* call(
    verificationApi.submitDocumentImageForVerification,
    photo.path,
    VerificationType.ID_FRONT,
  );
  if (success) {
    yield* goOn(page);
    return;
  }
  // No navigation happens here, so the user stays where they are and can try again.
  yield* put(send({ text: walletCopy.SUBMIT_DETAILS_ERRORS }));
  yield* put(triggerHapticFeedback('notificationError'));
}

export function* documentSaga() {
  yield* on(sendDocumentPhoto, ({ payload: photo }) => sendingDocumentPhoto(photo, () => submit(photo)));
}
