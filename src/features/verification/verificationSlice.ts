/*
 * Holds one verification status for each `VerificationType`. `setVerificationStatus` is the one
 * action that the reducer handles, and it replaces the entry of the type it names.
 */
import type { SliceModule } from '@/navigation/feature';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import { VerificationStatus, VerificationType } from './verificationStatus';

type VerificationState = Record<VerificationType, { status: VerificationStatus }>;

declare module '@/state/rootState' {
  interface RootState {
    verification: VerificationState;
  }
}

export const setVerificationStatus = action<{ type: VerificationType; status: VerificationStatus }>()(
  'SET_VERIFICATION_STATUS',
);

/**
 * One object shared by all four entries. That works because the reducer puts a new object in place
 * of an entry and doesn't change it.
 */
const unverified = { status: VerificationStatus.UNVERIFIED };

const initialState: VerificationState = {
  [VerificationType.PHONE]: unverified,
  [VerificationType.EMAIL]: unverified,
  [VerificationType.VORDA_KYC]: unverified,
  [VerificationType.PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION]: unverified,
};

const reducer = createReducer(initialState, on => {
  // With `{ type: 'email', status: 'verified' }` only `email` changes; the other entries keep
  // their identity.
  on.addCase(setVerificationStatus, (state, { payload }) => ({
    ...state,
    [payload.type]: { status: payload.status },
  }));
});

export const verificationSlice = {
  reducer,
  initialState,
} satisfies SliceModule<VerificationState>;
