/*
 * Declares what registration adds to the app: its slice of state with the sagas, its API and its
 * screens.
 */
import type { Feature } from '@/navigation/feature';
import { localChatApi } from './localChatApi';
import { registrationSlice } from './registrationSlice';
import { rootSaga } from './registrationWorkers';

/**
 * The sagas are joined to the slice here, in a copy, so the slice's own module need not import
 * them.
 */
export const registration: Feature = {
  slices: { registration: { ...registrationSlice, sagas: rootSaga } },
  api: { localChat: localChatApi },
  screens: {
    // Dynamic imports: a screen's module loads when its function is called, not with this file.
    SignInScreen: () => import('./screens/SignInScreen'),
    SignUpScreen: () => import('./screens/SignUpScreen'),
    CheckEmailScreen: () => import('./screens/CheckEmailScreen'),
    EnterCodeScreen: () => import('./screens/EnterCodeScreen'),
    ResendSignUpEmailDrawer: () => import('./screens/ResendSignUpEmailDrawer'),
    VerifyingEmailScreen: () => import('./screens/VerifyingEmailScreen'),
    EmailVerificationSucessScreen: () => import('./screens/EmailVerificationSucessScreen'),
    EmailVerificationFailureScreen: () => import('./screens/EmailVerificationFailureScreen'),
  },
};
