/*
 * Shows the photo that was just taken, so that the user can send it or take another. The path of
 * the photo ties everything together: the image is drawn from it, the upload is requested and
 * followed by it, and leaving the screen reports it. Sending only dispatches a request; nothing
 * here navigates when it is done.
 */
import { Image, StyleSheet, View } from 'react-native';
import { MaskType } from '@/features/profile/kyc/documents/documentFrames';
import {
  leaveDocumentPhoto,
  selectIsDocumentPhotoOnItsWay,
} from '@/features/profile/kyc/documents/documentPhotosSlice';
import { ImageMask } from '@/features/profile/kyc/documents/ImageMask';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import type { Photo } from '@/platform/camera';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnUnmount } from '@/utils/hooks';
import { FormPage } from '../setUp/FormPage';
import { walletSetupStyles } from '../setUp/walletSetupStyles';
import { walletCopy } from '../walletCopy';
import { sendDocumentPhoto } from '../walletSlice';
import { WalletKYCTips } from './WalletKYCTips';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * The camera screen passes the whole photo, of which only the path is used here.
     */
    WalletKYCCheckPhotoScreen: { pictureData: Photo };
  }
}

const copy = walletCopy.WalletKYCCheckPhotoScreen;

/** Can everything on the photo be read? Then it is sent. */
export default function WalletKYCCheckPhotoScreen({
  navigation,
  route,
}: ScreenProps<'WalletKYCCheckPhotoScreen'>) {
  const dispatch = useAppDispatch();
  // Both steps are optional, as the screen may be opened without parameters; a missing path makes
  // it leave.
  const path = route.params?.pictureData?.path;
  useLeaveUnless(path);
  // Looked up by path, so the upload of another photo doesn't affect these buttons. While it is
  // true, the send button shows that it is loading and a retake is disabled.
  const isSending = useAppSelector(state => selectIsDocumentPhotoOnItsWay(state, path));
  // Dispatched however the screen is left, and skipped when there was no photo to leave.
  useOnUnmount(() => path && dispatch(leaveDocumentPhoto({ path })));
  // Placed after the hooks so that their order stays the same, and it also makes path a plain
  // string for the code below.
  if (!path) return null;

  // The sensitive view of the session recorder has to stay around the image, because the photo
  // shows an identity document.
  return (
    <FormPage
      hasBackButton
      heading={copy.HEADER}
      subheading={copy.SUBHEADER}
      Picture={
        <sessionRecorder.SensitiveView>
          <View style={walletSetupStyles.kycCamera}>
            <Image source={{ uri: path }} resizeMode="cover" style={StyleSheet.absoluteFill} />
            <ImageMask maskType={MaskType.US_GOVERNMENT_ID} />
          </View>
        </sessionRecorder.SensitiveView>
      }
      FixedFooter={
        <View style={styles.buttons}>
          <Button
            label={copy.BUTTON}
            isLoading={isSending}
            onPress={() => dispatch(sendDocumentPhoto({ path }))}
          />
          <SecondaryButton
            label={copy.RETAKE}
            disabled={isSending}
            onPress={() => navigation.navigate(Routes.WalletKYCCameraScreen)}
          />
        </View>
      }
    >
      <WalletKYCTips />
    </FormPage>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacing.XS } });
