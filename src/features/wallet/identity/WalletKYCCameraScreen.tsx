/*
 * Lets the user photograph an identity document, with a notice in place of the camera when access
 * is denied or there is no camera. The shutter only raises `isTaking`; the camera component sees
 * the flag, takes the picture and answers through `onTaken`, `onError` or `onMissing`. A photo is
 * put in the store and then passed to the screen that checks it. Without a camera, the way on is
 * the verification page, where a document can be uploaded.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useCameraAccess } from '@/features/device/useCameraAccess';
import { ImageMask, MaskType } from '@/features/directDeposits/kyc/ImageMask';
import { send } from '@/features/notices/toasts';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { BackCamera, type Photo } from '@/platform/camera';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AccessoryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { walletSetupStyles } from '../setUp/walletSetupStyles';
import { walletCopy } from '../walletCopy';
import { holdDocumentPhoto, selectSelectedDwollaKycDocumentType } from '../walletSlice';
import { useVerificationPage } from './useVerificationPage';

const copy = walletCopy.WalletKYCCameraScreen;
const { white, bullishBlue } = rebrandColors;

/** Takes the photo of the user's identity document. */
export default function WalletKYCCameraScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const type = useAppSelector(selectSelectedDwollaKycDocumentType);
  const openVerificationPage = useVerificationPage();
  // `permission` has no value until access is known. Until then neither the camera nor a notice is
  // drawn, and the shutter is disabled.
  const { permission, isFocused, openSettings } = useCameraAccess('back');
  // Both the order to the camera to take a picture and the sign that it is busy. While it is true
  // the shutter is disabled, so a second press can't ask for another photo.
  const [isTaking, setIsTaking] = useState(false);
  // Set when the camera component reports that it has no device, which can happen although
  // permission is granted. Nothing sets it back, so it holds until the screen unmounts.
  const [isMissing, setIsMissing] = useState(false);
  // Either cause leads to the same upload notice and hides the shutter. With `permission` at
  // 'authorized' and `isMissing` true, the camera goes, the notice comes and no shutter is left.
  const hasNone = isMissing || permission === 'unavailable';

  // With access denied the shutter does the same as the notice's button, since there is no camera
  // on the page to answer `isTaking`.
  const press = () => {
    if (permission === 'denied') openSettings();
    else setIsTaking(true);
  };
  // Lowers the flag first: this screen may stay mounted under the next one, and a flag left up
  // would order another photo when the camera comes back with the focus.
  const keep = (pictureData: Photo) => {
    setIsTaking(false);
    // Hold before navigating, so that the workers already watch over the file when the next screen
    // opens.
    dispatch(holdDocumentPhoto(pictureData));
    // The photo travels in the params too. `documentWorkers` looks for its path there to tell
    // whether a screen still needs the file.
    const params = { pictureData, ...sideways } as const;
    navigation.navigate(Routes.WalletKYCCheckPhotoScreen, params);
  };
  // Frees the shutter again, so the user can simply retry after the toast.
  const giveUp = () => {
    setIsTaking(false);
    dispatch(send({ text: sharedStrings.GENERIC_ERROR }));
  };

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasBackButton
      backButtonSvgStyle={{ fillColor: white }}
      style={styles.page}
    >
      <SafeArea style={styles.content}>
        <Header centered size={TextSize.PAGE_TITLE} weight={HeaderWeight.BOLD} color={white}>
          {copy.HEADER}
        </Header>
        <Text centered color={white} lineHeight={20}>
          {copy.SUBTITLE(type)}
        </Text>
        <View style={styles.camera}>
          <sessionRecorder.SensitiveView>
            <View style={walletSetupStyles.kycCamera}>
              {permission === 'authorized' && !isMissing && (
                <>
                  {isFocused && (
                    <BackCamera
                      isTaking={isTaking}
                      onTaken={keep}
                      onError={giveUp}
                      onMissing={() => setIsMissing(true)}
                      style={StyleSheet.absoluteFill}
                    />
                  )}
                  <ImageMask maskType={MaskType.US_GOVERNMENT_ID} />
                </>
              )}
              {permission === 'denied' && (
                <Notice text={copy.DENIED} button={copy.OPEN_SETTINGS} onPress={openSettings} />
              )}
              {hasNone && <Notice text={copy.MISSING} button={copy.UPLOAD} onPress={openVerificationPage} />}
            </View>
          </sessionRecorder.SensitiveView>
        </View>
        <View style={styles.space} />
        {!hasNone && <Shutter isBusy={isTaking} isDisabled={!permission} onPress={press} />}
      </SafeArea>
    </ScreenTemplate>
  );
}

/**
 * Stands where the camera would be, inside the same frame, with one way out of the situation.
 */
const Notice = ({ text, button, onPress }: { text: string; button: string; onPress: () => void }) => (
  <View style={styles.notice}>
    <Text centered color={white}>
      {text}
    </Text>
    <AccessoryButton label={button} onPress={onPress} />
  </View>
);

const Shutter = ({
  isBusy,
  isDisabled,
  onPress,
}: {
  /**
   * Swaps the empty ring for a spinner and blocks presses.
   */
  isBusy: boolean;
  /**
   * Blocks presses without a spinner, for as long as the permission isn't known.
   */
  isDisabled: boolean;
  onPress: () => void;
}) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={copy.SHUTTER}
    disabled={isBusy || isDisabled}
    onPress={onPress}
    style={styles.shutter}
  >
    <View style={styles.ring}>{isBusy && <ActivityIndicator color={bullishBlue} />}</View>
  </Touchable>
);

/**
 * A circle is a square whose corner radius is half its side: 66 gives a radius of 33. The
 * shutter's 66 around the ring's 50 leaves a white rim of 8 points. `as const` keeps 'center' a
 * literal, as the style types demand.
 */
const disc = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white,
  }) as const;

const styles = StyleSheet.create({
  page: { backgroundColor: bullishBlue },
  content: { flex: 1, alignItems: 'center', gap: Spacing.XS, marginTop: NAV_BAR_HEIGHT },
  camera: { alignSelf: 'stretch', marginTop: scaleHeight(Spacing.S, 60) },
  notice: { gap: Spacing.S, alignItems: 'center', padding: Spacing.M },
  space: { flexGrow: 1 },
  shutter: { ...disc(66), marginBottom: scaleHeight(Spacing.XS, 40) },
  ring: { ...disc(50), borderWidth: 3, borderColor: bullishBlue },
});
