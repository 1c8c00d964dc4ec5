import type { SliceModule } from '@/navigation/feature';
import type { Photo } from '@/platform/camera';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';

type DocumentPhotosState = {
  /** Where photos of documents lie on the device. */
  held: string[];
  /** Those of them that are being sent. */
  onTheirWay: string[];
};

declare module '@/state/rootState' {
  interface RootState {
    documentPhotos: DocumentPhotosState;
  }
}

/** There is a photo of the user's document on the device. */
export const holdDocumentPhoto = action<Photo>()('HOLD_DOCUMENT_PHOTO');
/** Nobody looks at it any more. */
export const leaveDocumentPhoto = action<Photo>()('LEAVE_DOCUMENT_PHOTO');
/** It is gone. */
export const forgetDocumentPhoto = action<Photo>()('FORGET_DOCUMENT_PHOTO');
export const setIsDocumentPhotoOnItsWay = action<Photo & { isOnItsWay: boolean }>()(
  'SET_IS_DOCUMENT_PHOTO_ON_ITS_WAY',
);

const initialState: DocumentPhotosState = { held: [], onTheirWay: [] };

const without = (paths: string[], path: string) => paths.filter(each => each !== path);

const reducer = createReducer(initialState, on => {
  on.addCase(holdDocumentPhoto, (state, { payload: { path } }) => ({
    ...state,
    held: [...without(state.held, path), path],
  }));
  on.addCase(forgetDocumentPhoto, (state, { payload: { path } }) => ({
    ...state,
    held: without(state.held, path),
  }));
  on.addCase(setIsDocumentPhotoOnItsWay, (state, { payload: { path, isOnItsWay } }) => {
    const others = without(state.onTheirWay, path);
    return { ...state, onTheirWay: isOnItsWay ? [...others, path] : others };
  });
});

export const selectHeldDocumentPhotos = (state: RootState) => state.documentPhotos.held;
export const selectIsDocumentPhotoOnItsWay = (state: RootState, path?: string) =>
  state.documentPhotos.onTheirWay.some(each => each === path);

export const documentPhotosSlice = {
  reducer,
  initialState,
  // A killed app finds here what it has to delete.
  persist: { whitelist: ['held'] },
} satisfies SliceModule<DocumentPhotosState>;
