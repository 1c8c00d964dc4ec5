import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { RegistrationIntent, type SignInType } from './signInEnums';

/** The sign-up form, as typed. */
export type SignUpDetails = {
  firstName: string;
  lastName: string;
  email: string;
  /** As `toDateOfBirthText` writes it. */
  dob: string;
  /** The key of the answer to where the user heard of the app. */
  attribution: string;
};

export type RegistrationState = {
  /** A sign-in or sign-up is under way. */
  loading: boolean;
  isOnboarding: boolean;
  /** The onboarding shows an advert for a paid offer. */
  isUpselling: boolean;
  /** Shown on the form's first field. */
  error?: string;
  /** Where the link and the code went; masked when the backend found it by phone number. */
  registrationEmail: string;
  /** Whether the last attempt was a sign-up. */
  isNewUser: boolean;
  signUpDetails: SignUpDetails;
  registrationIntent: RegistrationIntent;
  /** The assistant has been asked to begin the first conversation. */
  hasBegunToChat: boolean;
};

declare module '@/state/rootState' {
  interface RootState {
    registration: RegistrationState;
  }
}

type ByEmail = { type: typeof SignInType.EMAIL; email: string };
type ByPhone = { type: typeof SignInType.PHONE; phoneNumber: string; maskedEmail: string };

export const registrationLoading = action<boolean>()('REGISTRATION_LOADING');
export const setIsOnboarding = action<boolean>()('SET_IS_ONBOARDING');
export const setIsUpselling = action<boolean>()('SET_IS_UPSELLING');
export const setRegistrationError = action<string | undefined>()('SET_REGISTRATION_ERROR');
export const setRegistrationEmail = action<string>()('SET_REGISTRATION_EMAIL');
export const resendRegistrationEmail = asyncAction<ByEmail | ByPhone>()(
  'RESEND_REGISTRATION_EMAIL',
  'RESEND_REGISTRATION_EMAIL_SUCCESS',
  'RESEND_REGISTRATION_EMAIL_FAILED',
);
/** Its outcome names the route to go to, which is the same either way: strangers must not learn who is a customer. */
export const signIn = asyncAction<(ByEmail | ByPhone) & { goToRoute: RouteName }, RouteName, RouteName>()(
  'SIGN_IN',
  'SIGN_IN_SUCCESS',
  'SIGN_IN_FAILED',
);
export const updateSignUpDetails = action<Partial<SignUpDetails>>()('UPDATE_SIGN_UP_DETAILS');
export const signUp = asyncAction<{ authToken?: string }, RouteName>()(
  'SIGN_UP',
  'SIGN_UP_SUCCESS',
  'SIGN_UP_FAILED',
);
export const submitFallbackCode = action<{ fallbackCode: string; isNewUser: boolean }>()(
  'SUBMIT_FALL_BACKCODE',
);
export const setIsNewUser = action<boolean>()('SET_IS_NEW_USER');
export const setRegistrationIntent = action<RegistrationIntent>()('SET_REGISTRATION_INTENT');
export const setHasBegunToChat = action<boolean>()('SET_HAS_BEGUN_TO_CHAT');

export const initialSignUpDetails: SignUpDetails = {
  firstName: '',
  lastName: '',
  email: '',
  dob: '',
  attribution: '',
};

const initialState: RegistrationState = {
  loading: false,
  isOnboarding: false,
  isUpselling: false,
  error: undefined,
  registrationEmail: '',
  isNewUser: false,
  signUpDetails: initialSignUpDetails,
  registrationIntent: RegistrationIntent.BUDGET,
  hasBegunToChat: false,
};

const reducer = createReducer(initialState, on => {
  for (const { request } of [signIn, signUp]) {
    on.addCase(request, state => ({ ...state, error: undefined, loading: true }));
  }
  for (const end of [signIn.success, signIn.failure, signUp.success, signUp.failure]) {
    on.addCase(end, state => ({ ...state, loading: false }));
  }
  on.set(registrationLoading, 'loading');
  on.set(setIsOnboarding, 'isOnboarding');
  on.set(setIsUpselling, 'isUpselling');
  on.set(setRegistrationError, 'error');
  on.set(setRegistrationEmail, 'registrationEmail');
  on.set(setIsNewUser, 'isNewUser');
  on.set(setRegistrationIntent, 'registrationIntent');
  on.set(setHasBegunToChat, 'hasBegunToChat');
  on.addCase(updateSignUpDetails, (state, { payload }) => ({
    ...state,
    signUpDetails: { ...state.signUpDetails, ...payload },
  }));
});

export const selectRegistrationLoading = (state: RootState) => state.registration.loading;
export const selectisOnboarding = (state: RootState) => state.registration.isOnboarding;
export const selectIsUpselling = (state: RootState) => state.registration.isUpselling;
export const selectRegistrationError = (state: RootState) => state.registration.error;
export const selectRegistrationEmail = (state: RootState) => state.registration.registrationEmail;
export const selectSignUpDetails = (state: RootState) => state.registration.signUpDetails;
export const selectIsNewUser = (state: RootState) => state.registration.isNewUser;
export const selectHasBegunToChat = (state: RootState) => state.registration.hasBegunToChat;
export const selectRegistrationIntent = (state: RootState) => state.registration.registrationIntent;

export const registrationSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['isOnboarding', 'isUpselling', 'registrationIntent', 'hasBegunToChat'] },
} satisfies SliceModule<RegistrationState>;
