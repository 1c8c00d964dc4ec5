/*
 * Keeps whether an update of the user's details is under way and which field errors the last one
 * left. A request clears the old errors and starts the loading, a failure stores its errors, and a
 * success goes back to the initial state. The reducer makes no use of what a success carries.
 */
import type { UserData } from '@/features/profile/user/userData';
import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { FieldError, UserDetailsUpdateFlow } from '../user/userDetailsUpdate';
import type { UpdateUserProduct, UpdateUserStage } from './kycApi';

type KYCState = { isLoading: boolean; errors: FieldError[] };

/**
 * Adds `kyc` to the shared state type for the selectors below. This is typing only: the reducer
 * has to be mounted under the same key.
 */
declare module '@/state/rootState' {
  interface RootState {
    kyc: KYCState;
  }
}

/**
 * Request and success share this shape, so whoever listens for the success learns the details, the
 * flow and the route without asking the state.
 */
type Update = {
  userData: UserData;
  onSuccessGoToRoute?: RouteName;
  /** Lie over the direction in which the route comes. */
  onSuccessParams?: object;
  flow?: UserDetailsUpdateFlow;
};

/** Sends the details for a product's sign-up, where they are checked, and not only stored. */
export const updateUser = asyncAction<
  Update & { product: UpdateUserProduct; stage: UpdateUserStage },
  Update,
  FieldError[]
>()('UPDATE_USER_REQUEST', 'UPDATE_USER_SUCCESS', 'UPDATE_USER_FAILURE');
export const resetUpdateUserErrors = action()('RESET_UPDATE_USER_ERRORS');

const initialState: KYCState = { isLoading: false, errors: [] };

const reducer = createReducer(initialState, on => {
  on.addCase(updateUser.request, () => ({ isLoading: true, errors: [] }));
  on.addCase(updateUser.success, () => initialState);
  on.addCase(updateUser.failure, (_, { payload }) => ({ isLoading: false, errors: payload }));
  // Leaves `isLoading` as it is: clearing the errors while a request runs must not make it look
  // finished.
  on.addCase(resetUpdateUserErrors, state => ({ ...state, errors: [] }));
});

export const selectKYCLoading = (state: RootState) => state.kyc.isLoading;
export const selectKYCUpdateUserErrors = (state: RootState) => state.kyc.errors;

export const kycSlice = { reducer, initialState } satisfies SliceModule<KYCState>;
