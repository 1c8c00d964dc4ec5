/*
 * Registers the verification state, its sagas, screens and API with the app. The slice is imported
 * at once, while the rest sits behind functions with dynamic imports and is loaded when they are
 * called.
 */
import type { Feature } from '@/navigation/feature';
import { verificationSlice } from './verificationSlice';

/** How the app makes sure that somebody is who they say. */
export const verification: Feature = {
  slices: {
    verification: {
      ...verificationSlice,
      // Spread first, the slice keeps its own fields and gains the loader, which resolves to the
      // root saga itself and not to its module.
      lateSagas: () => import('./verificationWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    // The keys are the route names used for navigation, so both must change together. These
    // loaders resolve to whole modules, with the screen as default export.
    VerifyPhoneNumberScreen: () => import('./phone/VerifyPhoneNumberScreen'),
    VerifyEmailAddressScreen: () => import('./email/VerifyEmailAddressScreen'),
    VerifyEmailAddressSentScreen: () => import('./email/VerifyEmailAddressSentScreen'),
    VerifyEmailAddressSuccessScreen: () => import('./email/VerifyEmailAddressSuccessScreen'),
    VerifySSNScreen: () => import('./identity/VerifySSNScreen'),
    VerifyDocumentsIntroScreen: () => import('./identity/VerifyDocumentsIntroScreen'),
    VerifyDocumentsFailureScreen: () => import('./identity/VerifyDocumentsFailureScreen'),
    VerificationFailureScreen: () => import('./identity/VerificationFailureScreen'),
    KYCVerificationChecklistScreen: () => import('./checklist/KYCVerificationChecklistScreen'),
  },
  api: { verification: () => import('./verificationApi').then(({ verificationApi }) => verificationApi) },
};
