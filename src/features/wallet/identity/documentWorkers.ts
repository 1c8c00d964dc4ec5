/*
 * Sends the photo of an identity document and sees to it that the file is deleted once nobody
 * needs it. A photo can go at four moments: when its sending ends, when its screen is left, when
 * the user logs out or changes, and when the saga starts with a path still in the state. The first
 * two defer to each other, so a file isn't removed while it is being sent or shown.
 */
import { call, put, take } from 'typed-redux-saga';
import { externalLinks, externalURL } from '@/features/notices/externalLinks';
import { send } from '@/features/notices/toasts';
import { openWebviewURL } from '@/features/notices/webview';
import { verificationApi } from '@/features/verification/verificationApi';
import { VerificationType } from '@/features/verification/verificationStatus';
import { findOpenRoute, navigatorNavigate, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { camera, type Photo } from '@/platform/camera';
import { LOG_OUT_REQUEST, USER_CHANGED } from '@/state/reducer';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { on, onEach, select, takeLatest } from '@/state/workers';
import { quietly } from '@/utils/quietly';
import { walletApi } from '../walletApi';
import { walletCopy } from '../walletCopy';
import { DwollaVerificationStatus } from '../walletEnums';
import {
  getDwollaVerificationStatus,
  holdDocumentPhoto,
  leaveDocumentPhoto,
  selectDocumentPhoto,
  selectDocumentPhotoOnItsWay,
  sendDocumentPhoto,
  setDwollaVerificationStatus,
} from '../walletSlice';

/**
 * Callers don't yield this, so no saga waits for the deletion.
 */
const remove = (photo: Photo) => quietly(() => camera.deletePhoto(photo));
/**
 * Compares paths, not objects, with the `pictureData` in the params of the open routes.
 */
const isLookedAt = ({ path }: Photo) =>
  Boolean(findOpenRoute(({ params }) => params?.pictureData?.path === path));

/** Leads on to where the payments company wants the user next. */
function* goOn(page: string | undefined) {
  const { data: status } = yield* call(walletApi.getDwollaVerificationStatus);
  // Without a status in the answer, asks for it again through the store instead of writing an
  // empty one.
  yield* put(status ? setDwollaVerificationStatus(status) : getDwollaVerificationStatus.request());
  // The user may have moved on during the requests. The status is stored all the same, but they
  // aren't pulled away from another page.
  if (pageInFront() !== page) return;
  if (status !== DwollaVerificationStatus.DOCUMENT) return navigatorNavigate(Routes.SaveScreen);
  navigatorNavigate(Routes.WalletSetupKYCScreen);
  yield* put(openWebviewURL({ url: externalLinks(externalURL.DWOLLA_KYC) }));
}

function* onSend({ payload: photo }: ReturnType<typeof sendDocumentPhoto.request>) {
  // Read before the upload, as `goOn` compares it with the page in front afterwards.
  const page = pageInFront();
  try {
    const { success } = yield* call(
      verificationApi.submitDocumentImageForVerification,
      photo.path,
      VerificationType.ID_FRONT,
    );
    if (success) {
      yield* goOn(page);
      yield* put(sendDocumentPhoto.success());
      return;
    }
    yield* put(sendDocumentPhoto.failure());
    yield* put(send({ text: walletCopy.SUBMIT_DETAILS_ERRORS }));
    yield* put(triggerHapticFeedback('notificationError'));
  } finally {
    // Runs on success, failure, a throw and cancellation. After a failure the photo stays while a
    // screen still shows it, so it can be sent again; `onLeave` removes it later.
    if (!isLookedAt(photo)) remove(photo);
  }
}

/** What is being sent is still needed. */
function* onLeave({ payload: photo }: ReturnType<typeof leaveDocumentPhoto>) {
  // If this photo is being sent, the `finally` in `onSend` takes over its removal.
  if ((yield* select(selectDocumentPhotoOnItsWay)) !== photo.path) remove(photo);
}

/** A photo outlives neither its user nor the app, however they end. */
function* onHold({ payload: photo }: ReturnType<typeof holdDocumentPhoto>) {
  yield* take([LOG_OUT_REQUEST, USER_CHANGED]);
  remove(photo);
}
function* removeLeftPhoto() {
  const path = yield* select(selectDocumentPhoto);
  if (path) remove({ path });
}

export function* documentSaga() {
  // Finishes before holds are listened for, so it can't delete a photo that this saga has yet to
  // hear of.
  yield* removeLeftPhoto();
  yield* takeLatest(holdDocumentPhoto, onHold);
  yield* on(sendDocumentPhoto.request, onSend);
  yield* onEach(leaveDocumentPhoto, onLeave);
}
