/*
 * Deletes photos of documents from the device once they aren't needed. The `held` list in the
 * store says which there are, and each removal takes its path off that list. Leaving the page
 * removes a photo unless it is being sent, in which case the end of the sending does it.
 */
import { call, put, race, take } from 'typed-redux-saga';
import { findOpenRoute } from '@/navigation/navigationService';
import { camera, type Photo } from '@/platform/camera';
import { type AnyAction, LOG_OUT_REQUEST, USER_CHANGED } from '@/state/reducer';
import { select, takeEvery } from '@/state/workers';
import { quietly } from '@/utils/quietly';
import {
  forgetDocumentPhoto,
  holdDocumentPhoto,
  leaveDocumentPhoto,
  selectHeldDocumentPhotos,
  selectIsDocumentPhotoOnItsWay,
  setIsDocumentPhotoOnItsWay,
} from './documentPhotosSlice';

function* remove(photo: Photo) {
  quietly(() => camera.deletePhoto(photo));
  // Also ends the `onHold` that still waits for this photo.
  yield* put(forgetDocumentPhoto({ path: photo.path }));
}

const isLookedAt = (photo: Photo) =>
  Boolean(findOpenRoute(({ params }) => params?.pictureData?.path === photo.path));

/** Sends a photo. If its page is left meanwhile, it goes as soon as it isn't needed any more. */
export function* sendingDocumentPhoto<Result>(
  { path }: Photo,
  send: () => Generator<any, Result, any>,
): Generator<any, Result, any> {
  // Marked before the sending starts, so that `onLeave` keeps its hands off the file meanwhile.
  yield* put(setIsDocumentPhotoOnItsWay({ path, isOnItsWay: true }));
  try {
    return yield* call(send);
  } finally {
    // Runs after success, failure and cancellation alike. A photo that an open page still shows is
    // kept, for instance for another try.
    yield* put(setIsDocumentPhotoOnItsWay({ path, isOnItsWay: false }));
    const isHeld = (yield* select(selectHeldDocumentPhotos)).includes(path);
    if (isHeld && !isLookedAt({ path })) yield* remove({ path });
  }
}

function* onLeave({ payload: photo }: ReturnType<typeof leaveDocumentPhoto>) {
  const isHeld = (yield* select(selectHeldDocumentPhotos)).includes(photo.path);
  if (isHeld && !(yield* select(selectIsDocumentPhotoOnItsWay, photo.path))) yield* remove(photo);
}

/** A photo outlives neither its user nor the app, however they end. */
function* onHold({ payload: photo }: ReturnType<typeof holdDocumentPhoto>) {
  const { isUserGone } = yield* race({
    isGone: take(
      ({ type, payload }: AnyAction) => type === forgetDocumentPhoto.type && payload.path === photo.path,
    ),
    isUserGone: take([LOG_OUT_REQUEST, USER_CHANGED]),
  });
  if (isUserGone) yield* remove(photo);
}

export function* rootSaga() {
  // Clears what an earlier run of the app left behind before listening for new photos.
  for (const path of yield* select(selectHeldDocumentPhotos)) yield* remove({ path });
  yield* takeEvery(holdDocumentPhoto, onHold);
  yield* takeEvery(leaveDocumentPhoto, onLeave);
}
