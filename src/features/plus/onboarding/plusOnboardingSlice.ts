import type { UserData } from '@/features/profile/user/userData';
import type { SliceModule } from '@/navigation/feature';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';

type Address = UserData['address'];
type PlusOnboardingState = {
  /** What has been typed and not been sent: neither a fetch nor going back a page takes it away. */
  typedAddress?: Address;
};

declare module '@/state/rootState' {
  interface RootState {
    plusOnboarding: PlusOnboardingState;
  }
}

export const setTypedAddress = action<Address | undefined>()('SET_PLUS_ONBOARDING_ADDRESS');

const initialState: PlusOnboardingState = {};

export const selectTypedAddress = (state: RootState) => state.plusOnboarding.typedAddress;

export const plusOnboardingSlice = {
  reducer: createReducer(initialState, on => on.set(setTypedAddress, 'typedAddress')),
  initialState,
} satisfies SliceModule<PlusOnboardingState>;
