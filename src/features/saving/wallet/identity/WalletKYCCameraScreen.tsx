/*
 * Sets up the shared document camera for the wallet's identity check and hands the photo to the
 * check screen as a route parameter. As another way, the user can open the verification page
 * instead.
 */
import { DocumentCameraPage } from '@/features/profile/kyc/documents/DocumentCameraPage';
import { MaskType } from '@/features/profile/kyc/documents/documentFrames';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { walletCopy } from '../walletCopy';
import { selectSelectedDwollaKycDocumentType } from '../walletSlice';
import { useVerificationPage } from './useVerificationPage';

const copy = walletCopy.WalletKYCCameraScreen;

/** Takes the photo of the user's identity document. */
export default function WalletKYCCameraScreen() {
  const navigation = useStackNavigation();
  // Comes from the store, not from the route, so the subtitle still fits the document when the
  // check screen navigates back here for a retake without parameters.
  const type = useAppSelector(selectSelectedDwollaKycDocumentType);
  const openVerificationPage = useVerificationPage();
  return (
    <DocumentCameraPage
      heading={copy.HEADER}
      text={copy.SUBTITLE(type)}
      maskType={MaskType.US_GOVERNMENT_ID}
      waitsForPermission
      otherWay={{ label: copy.UPLOAD, onPress: openVerificationPage }}
      onTaken={pictureData =>
        navigation.navigate(Routes.WalletKYCCheckPhotoScreen, { pictureData, ...sideways })
      }
    />
  );
}
