/*
 * Describes the wallet to the app: its state, its api and its screens. The slice is imported
 * directly and loads together with this module, while the sagas, the api and the screens sit
 * behind functions that import them when called. Importing one of those at the top instead would
 * pull it into the first load.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';
import { walletSlice } from './walletSlice';

export const wallet: Feature = {
  slices: {
    wallet: {
      ...walletSlice,
      // Added to the slice's own fields by the spread above. The import gives a whole module, so
      // rootSaga is picked out of it, whereas screens hand over the module with the component as
      // its default export.
      lateSagas: () => import('./walletWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { wallet: () => import('./walletApi').then(({ walletApi }) => walletApi) },
  screens: {
    SaveScreen: withSections(() => import('./tab/SaveScreen'), ['CashbackUpsell', 'CashbackModule']),
    // The key has to match the route name, since the dashboard card navigates to
    // Routes.SavingsSummaryModal.
    SavingsSummaryModal: () => import('./history/SavingsSummaryModal'),
    WalletSettingsScreen: () => import('./settings/WalletSettingsScreen'),
    WalletInaugurationDepositScreen: () => import('./deposit/WalletInaugurationDepositScreen'),
    WalletInaugurationSuccessScreen: () => import('./deposit/WalletInaugurationSuccessScreen'),
    WalletSetupStartScreen: () => import('./setUp/WalletSetupStartScreen'),
    WalletSetupAboutYouScreen: () => import('./setUp/WalletSetupAboutYouScreen'),
    WalletSetupAddressScreen: () => import('./setUp/WalletSetupAddressScreen'),
    WalletSetupSSNLast4Screen: () => import('./setUp/WalletSetupSSNLast4Screen'),
    WalletSetupRetryScreen: () => import('./setUp/WalletSetupRetryScreen'),
    WalletSetupSSNFullScreen: () => import('./setUp/WalletSetupSSNFullScreen'),
    WalletSetupKYCScreen: () => import('./setUp/WalletSetupKYCScreen'),
    // Choosing a document leads to the tips, and the camera leads to the photo check, which can
    // send the user back to the camera.
    WalletKYCSelectDocumentScreen: () => import('./identity/WalletKYCSelectDocumentScreen'),
    WalletKYCTipsScreen: () => import('./identity/WalletKYCTipsScreen'),
    WalletKYCCameraScreen: () => import('./identity/WalletKYCCameraScreen'),
    WalletKYCCheckPhotoScreen: () => import('./identity/WalletKYCCheckPhotoScreen'),
    WalletSetupLinkBankScreen: () => import('./linkBank/WalletSetupLinkBankScreen'),
    WalletSetupFinishScreen: () => import('./setUp/WalletSetupFinishScreen'),
    WalletSetupUnsupportedBankScreen: () => import('./setUp/WalletSetupUnsupportedBankScreen'),
  },
};
