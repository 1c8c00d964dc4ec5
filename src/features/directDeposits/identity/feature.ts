import type { Feature } from '@/navigation/feature';

/** The documents with which somebody shows the bank who they are, before pay can come to the card. */
export const directDepositIdentity: Feature = {
  screens: {
    DirectDepositConfirmIdentityChecklistScreen: () => import('./ConfirmIdentityChecklistScreen'),
    DirectDepositKYCSelectDocumentScreen: () => import('./SelectDocumentScreen'),
    DirectDepositKYCPictureTipsScreen: () => import('./PictureTipsScreen'),
    DirectDepositKYCCameraScreen: () => import('./CameraScreen'),
    DirectDepositKYCCheckPhotoScreen: () => import('./CheckPhotoScreen'),
    DirectDepositKYCVerifyingIdentityScreen: () => import('./VerifyingIdentityScreen'),
  },
  sections: {
    DirectDepositKycBanner: () => import('./DirectDepositKycBanner'),
    DirectDepositKycBannerSmall: () => import('./DirectDepositKycBannerSmall'),
  },
};
