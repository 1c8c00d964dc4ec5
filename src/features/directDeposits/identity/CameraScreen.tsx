/*
 * Takes the picture of one verification item and hands it on. The item in the route params picks
 * the mask, the copy and the subject for the camera page. Once a picture is taken, it travels with
 * the same item and progress data as params of the check screen, which is pushed on top. Nothing
 * is sent from here.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { VerificationItemToMaskMapping } from '@/features/directDeposits/state/kyc/identityDocuments';
import { DocumentCameraPage } from '@/features/profile/kyc/documents/DocumentCameraPage';
import { VerificationType } from '@/features/profile/verification/verificationStatus';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import type { PhotographedDocument } from '@/platform/camera';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ProgressIndicator, type ProgressIndicatorData } from './ProgressIndicator';

const route = Routes.DirectDepositKYCCameraScreen;
const copy = directDepositScreensCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

declare module '@/navigation/routes' {
  interface RouteParams {
    DirectDepositKYCCameraScreen: {
      verificationItem: VerificationType;
      progressIndicatorData?: ProgressIndicatorData;
    };
  }
}

/**
 * An item that is not listed gives the camera page an undefined subject.
 */
const subjects: Partial<Record<VerificationType, PhotographedDocument>> = {
  [VerificationType.ADDRESS]: 'letter',
  [VerificationType.SSN]: 'socialSecurityCard',
};

/** Photographs one document, or one side of it. */
export default function CameraScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositKYCCameraScreen'>) {
  const leave = useFinishDrawer();
  // The params are treated as possibly absent, and the empty object keeps the destructuring from
  // throwing then.
  const { verificationItem, progressIndicatorData } = params ?? {};
  const maskType = verificationItem && VerificationItemToMaskMapping[verificationItem];
  // Stands above the early return because hooks must run in the same order on every render. An
  // absent item and an item without a mask both end up here as an undefined mask.
  useLeaveUnless(maskType);
  if (!maskType) return null;

  // The cast switches off the compiler's check, so an item that gets a mask also needs its own
  // entry in this screen's copy.
  const { HEADER, SUB_HEADER } = copy[verificationItem as keyof typeof copy];
  return (
    <DocumentCameraPage
      heading={HEADER}
      text={SUB_HEADER}
      maskType={maskType}
      subject={subjects[verificationItem]}
      TitleComponent={progressIndicatorData && <ProgressIndicator {...progressIndicatorData} />}
      backButtonTestID="back_button"
      onBack={() => leave(() => logTap('back_btn'))}
      onShutter={permission => logTap('capture_photo_btn', { permission })}
      onTaken={pictureData =>
        navigation.push(Routes.DirectDepositKYCCheckPhotoScreen, {
          verificationItem,
          progressIndicatorData,
          pictureData,
        })
      }
    />
  );
}
