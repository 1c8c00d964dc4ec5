/*
 * Remembers whether the user is being onboarded and whether an upsell is under way. Each flag has
 * an action that replaces it and leaves the other alone. Both are on the persist list, and the
 * reducer is told to keep them when the user changes.
 */
import type { SliceModule } from '@/navigation/feature';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';

export type RegistrationState = { isOnboarding: boolean; isUpselling: boolean };

declare module '@/state/rootState' {
  interface RootState {
    registration: RegistrationState;
  }
}

/**
 * Called twice: the first call fixes the payload's type, the second gives the action its name.
 */
export const setIsOnboarding = action<boolean>()('SET_IS_ONBOARDING');
export const setIsUpselling = action<boolean>()('SET_IS_UPSELLING');

const initialState: RegistrationState = { isOnboarding: false, isUpselling: false };

const reducer = createReducer(
  initialState,
  on => {
    on.addCase(setIsOnboarding, (state, { payload }) => ({ ...state, isOnboarding: payload }));
    on.addCase(setIsUpselling, (state, { payload }) => ({ ...state, isUpselling: payload }));
  },
  // A sign-in is part of the registration that led to it.
  { onUserChange: 'keep' },
);

export const selectisOnboarding = (state: RootState) => state.registration.isOnboarding;

/**
 * A new field of the state is persisted only if it's named in the whitelist too.
 */
export const registrationSlice = {
  actions: { setIsOnboarding, setIsUpselling },
  reducer,
  initialState,
  persist: { key: 'registration', whitelist: ['isOnboarding', 'isUpselling'] },
} satisfies SliceModule<RegistrationState>;
