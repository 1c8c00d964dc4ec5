/*
 * Supplies the launch pad's groups for direct deposit and for its identity checks. All the buttons
 * here go through opens, directly or by way of camera, so each page takes the launch pad's place
 * and no store state is prepared. The identity pages are told by their params which document they
 * are for, which is why one route appears under several labels.
 */
import { DirectDepositKYCRegistrationFlowStageInputs as Documents } from '@/features/profile/stages/registrationFlowIds';
import type { VerificationType } from '@/features/profile/verification/verificationStatus';
import { Routes } from '@/navigation/routes';
import { type LaunchpadGroup, opens } from './launcher';
import { launchpadCopy as copy } from './launchpadCopy';

/**
 * Short names for the document kinds that the select and picture-tips pages take as their type.
 * The camera page doesn't use them: it takes a VerificationType, which tells the front of an ID
 * from its back.
 */
const { DIRECT_DEPOSITS_ID: ID, DIRECT_DEPOSITS_ADDRESS: ADDRESS, DIRECT_DEPOSITS_SSN: SSN } = Documents;

/**
 * Makes the launch function for the camera page. The progress data is spread in only when given,
 * so the address and SSN buttons pass params without that key instead of one set to undefined. The
 * front of the ID passes two steps and no active step, and the back passes step 2 of 2.
 */
const camera = (
  verificationItem: VerificationType,
  progressIndicatorData?: { totalSteps: number; activeStep?: number },
) =>
  opens(Routes.DirectDepositKYCCameraScreen, {
    verificationItem,
    ...(progressIndicatorData && { progressIndicatorData }),
  });

/**
 * A search looks at labels and not at group names, so the labels decide what is found: "KYC" gives
 * one button of the first group and all ten of the second. The test holds these numbers, so a new
 * or renamed label may need a change there.
 */
export const depositGroups: LaunchpadGroup[] = [
  [
    copy.DIRECT_DEPOSIT,
    [copy.DIRECT_DEPOSIT_PERKS, opens(Routes.DirectDepositPerksScreen)],
    [copy.DIRECT_DEPOSIT_HOW_IT_WORKS, opens(Routes.DirectDepositHowItWorksScreen)],
    [copy.DIRECT_DEPOSIT_REVIEW_YOUR_DETAILS, opens(Routes.DirectDepositReviewYourDetailsScreen)],
    [copy.DIRECT_DEPOSIT_SUCCESS, opens(Routes.DirectDepositSuccessScreen, { isManualSetup: true })],
    [copy.DIRECT_DEPOSIT_INFO_DRAWER, opens(Routes.DirectDepositsInfoDrawer)],
    [copy.DIRECT_DEPOSIT_ERROR_SCREEN, opens(Routes.DirectDepositErrorScreen)],
    [copy.DIRECT_DEPOSIT_KYC_FAILED_SCREEN, opens(Routes.DirectDepositKYCFailedScreen)],
    [copy.DIRECT_DEPOSIT_EDIT_SCREEN, opens(Routes.DirectDepositEditScreen)],
    [copy.DIRECT_DEPOSIT_MANAGE_OPTIONS_SCREEN, opens(Routes.DirectDepositManageOptionsScreen)],
    [copy.DIRECT_DEPOSIT_GET_PAID_EARLY_SCREEN, opens(Routes.DirectDepositGetPaidEarlyScreen)],
    [copy.DIRECT_DEPOSIT_STATEMENTS_SCREEN, opens(Routes.DirectDepositStatementsScreen)],
    [
      copy.DIRECT_DEPOSIT_COPY_PASTE_MANUAL_FALLBACK_SCREEN,
      opens(Routes.DirectDepositCopyPasteManualFallbackScreen, {}),
    ],
    [
      copy.DIRECT_DEPOSIT_COPY_PASTE_MANUAL_FALLBACK_CONFIRMATION_DRAWER,
      opens(Routes.DirectDepositCopyPasteManualFallbackConfirmationDrawer),
    ],
    [
      copy.DIRECT_DEPOSIT_AUTHORIZATION_FORM_MANUAL_FALLBACK_SCREEN,
      opens(Routes.DirectDepositAuthorizationFormManualFallbackScreen),
    ],
    [
      copy.DIRECT_DEPOSIT_SHARE_AUTHORIZATION_FORM_SCREEN,
      opens(Routes.DirectDepositShareAuthorizationFormScreen),
    ],
  ],
  [
    copy.DIRECT_DEPOSIT_KYC_VERIFICATION_FLOW,
    [copy.DIRECT_DEPOSIT_KYC_CHECKLIST_SCREEN, opens(Routes.DirectDepositConfirmIdentityChecklistScreen)],
    [
      copy.DIRECT_DEPOSIT_KYC_DOCUMENT_SELECT_SCREEN_ID,
      opens(Routes.DirectDepositKYCSelectDocumentScreen, { type: ID }),
    ],
    [
      copy.DIRECT_DEPOSIT_KYC_DOCUMENT_SELECT_SCREEN_ADDRESS,
      opens(Routes.DirectDepositKYCSelectDocumentScreen, { type: ADDRESS }),
    ],
    [
      copy.DIRECT_DEPOSIT_KYC_PICTURE_TIPS_SCREEN_ID,
      opens(Routes.DirectDepositKYCPictureTipsScreen, { type: ID }),
    ],
    [
      copy.DIRECT_DEPOSIT_KYC_PICTURE_TIPS_SCREEN_ADDRESS,
      opens(Routes.DirectDepositKYCPictureTipsScreen, { type: ADDRESS }),
    ],
    [
      copy.DIRECT_DEPOSIT_KYC_PICTURE_TIPS_SCREEN_SSN,
      opens(Routes.DirectDepositKYCPictureTipsScreen, { type: SSN }),
    ],
    [copy.DIRECT_DEPOSIT_KYC_CAMERA_SCREEN_ID_FRONT, camera('unit_id_document_front', { totalSteps: 2 })],
    [
      copy.DIRECT_DEPOSIT_KYC_CAMERA_SCREEN_ID_BACK,
      camera('unit_id_document_back', { totalSteps: 2, activeStep: 2 }),
    ],
    [copy.DIRECT_DEPOSIT_KYC_CAMERA_SCREEN_ADDRESS, camera('unit_address_document')],
    [copy.DIRECT_DEPOSIT_KYC_CAMERA_SCREEN_SSN, camera('unit_ssn_document')],
  ],
];
