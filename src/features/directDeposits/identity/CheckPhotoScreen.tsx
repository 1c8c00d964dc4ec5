/*
 * Shows the photo just taken inside its mask and lets the user send it or go back. The route
 * params carry the item, the progress data and the photo; the item is looked up in two mappings,
 * one for the mask and one for the input type that chooses the tips. Sending dispatches a request
 * with the file's path, and the button follows that request's state in the store. When the screen
 * unmounts, the photo's path is given to the photo slice.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { PageHeading } from '@/features/directDeposits/pages/PageHeading';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectDirectDepositsUploadKycVerificationItemRequest } from '@/features/directDeposits/state/directDepositSelectors';
import { uploadKycVerificationItem } from '@/features/directDeposits/state/directDepositsActions';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import {
  VerificationItemToMaskMapping,
  VerificationItemToRegistrationInputTypeMapping,
} from '@/features/directDeposits/state/kyc/identityDocuments';
import { calculateMaskDimensions } from '@/features/profile/kyc/documents/documentFrames';
import { leaveDocumentPhoto } from '@/features/profile/kyc/documents/documentPhotosSlice';
import { ImageMask } from '@/features/profile/kyc/documents/ImageMask';
import type { VerificationType } from '@/features/profile/verification/verificationStatus';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useSnackbarsOfPage } from '@/notices/useSnackbarsOfPage';
import type { Photo } from '@/platform/camera';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnUnmount } from '@/utils/hooks';
import { PictureTipsCard } from './PictureTipsCard';
import { ProgressIndicator, type ProgressIndicatorData } from './ProgressIndicator';
import { useAddressOnDocument } from './useAddressOnDocument';

/**
 * The item and the progress data are the ones that the camera screen received; only the picture is
 * added there.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    DirectDepositKYCCheckPhotoScreen: {
      verificationItem: VerificationType;
      progressIndicatorData?: ProgressIndicatorData;
      pictureData: Photo;
    };
  }
}

const copy = directDepositScreensCopy.DirectDepositKYCCheckPhotoScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositKYCCheckPhotoScreen);

/** Can everything on the photo be read? Then it is sent. */
export default function CheckPhotoScreen({
  navigation,
  route: { params },
}: ScreenProps<'DirectDepositKYCCheckPhotoScreen'>) {
  const dispatch = useAppDispatch();
  const leave = useFinishDrawer();
  const { width } = useWindowDimensions();
  const { verificationItem, progressIndicatorData, pictureData } = params ?? {};
  const maskType = verificationItem && VerificationItemToMaskMapping[verificationItem];
  // Needed beside the item itself: the tips and the address are looked up by this type, the mask
  // by the item.
  const type = verificationItem && VerificationItemToRegistrationInputTypeMapping[verificationItem];
  const path = pictureData?.path;
  // Called before the guard below, so the type may still be undefined here.
  const address = useAddressOnDocument(type);
  // Read from the store and not kept in local state, so the button stays busy exactly as long as
  // the request is marked as processing.
  const isSending =
    useAppSelector(selectDirectDepositsUploadKycVerificationItemRequest) === RequestState.PROCESSING;
  const dismissSnackbars = useSnackbarsOfPage();
  // Tied to unmounting and not to a button, so it covers each way by which the screen is removed.
  // A screen pushed on top does not unmount this one, and the photo is kept meanwhile. Without a
  // path there is nothing to dispatch.
  useOnUnmount(() => path && dispatch(leaveDocumentPhoto({ path })));
  // Path, mask and type are all required: one missing value makes the whole condition falsy.
  useLeaveUnless(path && maskType && type);
  // Repeats the condition for the render itself, and narrows the three values so that the code
  // below can use them without further checks.
  if (!path || !maskType || !type) return null;

  // Goes to the checklist by name, whereas the back button and the secondary button both go
  // through `leave` and differ only in what they log.
  const close = () => {
    logTap('close_btn');
    navigation.navigate(Routes.DirectDepositConfirmIdentityChecklistScreen);
  };
  // Clears the page's snackbars before the new request starts, so that a notice from before does
  // not stand beside the loading button. It does not navigate: after the dispatch, only the
  // request state changes what is shown here.
  const upload = () => {
    logTap('primary_btn');
    dismissSnackbars();
    // The action's `type` field takes the verification item, not the local `type`, which is the
    // registration input.
    dispatch(uploadKycVerificationItem.request({ photoFilePath: path, type: verificationItem }));
  };
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onBack={() => leave(() => logTap('back_btn'))}
      onClose={close}
      TitleComponent={progressIndicatorData && <ProgressIndicator {...progressIndicatorData} />}
      contentContainerStyle={styles.content}
      fixedFooterShadow
      FixedFooter={
        <Snackbars>
          <View style={styles.buttons}>
            <Button label={copy.PRIMARY_CTA} isLoading={isSending} onPress={upload} />
            <SecondaryButton
              label={copy.SECONDARY_CTA}
              onPress={() => leave(() => logTap('secondary_btn'))}
            />
          </View>
        </Snackbars>
      }
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUB_HEADER} />
      <sessionRecorder.SensitiveView>
        <View style={[styles.photo, calculateMaskDimensions(maskType, width)]}>
          <Image source={{ uri: path }} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <ImageMask maskType={maskType} borderColor={rebrandColors.blue} />
        </View>
      </sessionRecorder.SensitiveView>
      <View style={styles.tips}>
        <PictureTipsCard
          title={copy.TIPS_TITLE}
          tips={directDepositsCopy.PICTURE_TIPS[type]}
          footer={address}
          route={Routes.DirectDepositKYCPictureTipsScreen}
        />
      </View>
    </ScreenTemplate>
  );
}

/**
 * The photo fills its box absolutely, so the box needs the mask's dimensions for its size, and the
 * hidden overflow to cut the corners round.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.XS, paddingBottom: Spacing.L },
  photo: { alignSelf: 'center', borderRadius: 16, overflow: 'hidden' },
  tips: { paddingHorizontal: Spacing.S },
  buttons: { gap: Spacing.XS },
});
