/*
 * Shows the back camera with a frame in the shape of the document, and takes a photo of it. The
 * shutter sets `isTaking`, the camera answers with a photo or an error, and both answers clear it
 * again. A photo is first noted in the store and then given to the caller. The permission decides
 * what stands in the camera's place: the picture, a notice that leads to the settings, or a notice
 * that there is no camera, in which case the shutter goes too.
 */
import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useCameraAccess } from '@/features/shell/device/useCameraAccess';
import { send } from '@/notices/toasts';
import { BackCamera, type CameraPermission, type Photo, type PhotographedDocument } from '@/platform/camera';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppDispatch } from '@/state/hooks';
import { AccessoryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { heightOf } from '@/utils/heightOf';
import { documentCameraCopy as copy } from './documentCameraCopy';
import type { MaskType } from './documentFrames';
import { holdDocumentPhoto } from './documentPhotosSlice';
import { ImageMask } from './ImageMask';

const { white, bullishBlue } = rebrandColors;

type Props = {
  heading: string;
  text: string;
  /** The shape of the document. */
  maskType: MaskType;
  subject?: PhotographedDocument;
  onTaken: (photo: Photo) => void;
  /** Before the photo is taken, or the settings open for want of the permission. */
  onShutter?: (permission?: CameraPermission) => void;
  onBack?: () => void;
  backButtonTestID?: string;
  /** Stands in the middle of the bar. */
  TitleComponent?: ReactNode;
  /** The shutter rests until the system has said whether there may be photos; otherwise it opens the settings. */
  waitsForPermission?: boolean;
  /** What somebody without a camera can do. */
  otherWay?: { label: string; onPress: () => void };
};

/** Takes the photo of a document, which is held on the device until its page has gone. */
export function DocumentCameraPage({
  heading,
  text,
  maskType,
  waitsForPermission,
  otherWay,
  ...props
}: Props) {
  const dispatch = useAppDispatch();
  // `permission` is empty until the system has answered, which is what the shutter's
  // `waitsForPermission` test relies on.
  const { permission, isFocused, openSettings } = useCameraAccess('back');
  // The measured height left between the text and the shutter, 0 until the first layout. It sets
  // the height of the camera's view and limits that of the frame, so a tall letter fits as well.
  const [room, setRoom] = useState(0);
  // Tells the camera to take a photo and blocks the shutter meanwhile. It has to return to false
  // after each attempt, or the shutter would stay blocked.
  const [isTaking, setIsTaking] = useState(false);
  // The camera can turn out to be missing even though it is permitted. Nothing sets this back, so
  // the notice stays for as long as the page is mounted.
  const [isMissing, setIsMissing] = useState(false);
  const hasNone = isMissing || permission === 'unavailable';

  // The caller hears of each press, also of one that takes no photo. Any permission other than
  // "authorized", including none yet, leads to the settings.
  const press = () => {
    props.onShutter?.(permission);
    if (permission === 'authorized') setIsTaking(true);
    else openSettings();
  };
  // The photo is noted as held before the caller gets it, since the caller may navigate or send at
  // once. The workers delete only photos that are held, so one that was not noted would stay on
  // the device.
  const keep = (photo: Photo) => {
    setIsTaking(false);
    dispatch(holdDocumentPhoto(photo));
    props.onTaken(photo);
  };
  // There is no photo to hold here. Once `isTaking` is false, the user can press the shutter
  // again.
  const giveUp = () => {
    setIsTaking(false);
    dispatch(send({ text: sharedStrings.GENERIC_ERROR }));
  };

  // The camera is mounted only while the page has the focus, so it isn't kept running behind
  // another page. The frame stays in place either way.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasBackButton
      onBack={props.onBack}
      backButtonSvgStyle={{ fillColor: white }}
      backButtonTestID={props.backButtonTestID}
      TitleComponent={props.TitleComponent}
      style={styles.page}
    >
      <SafeArea style={styles.content}>
        <Header
          centered
          uppercase
          size={scaleSmallDevice(TextSize.LARGE_TITLE, TextSize.PAGE_TITLE)}
          weight={HeaderWeight.BOLD}
          color={white}
        >
          {heading}
        </Header>
        <Text centered color={white} lineHeight={20} style={styles.text}>
          {text}
        </Text>
        <View style={styles.room} onLayout={heightOf(setRoom)}>
          <sessionRecorder.SensitiveView>
            <View style={[styles.camera, { height: room }]}>
              {permission === 'authorized' && !isMissing && (
                <>
                  {isFocused && (
                    <BackCamera
                      subject={props.subject}
                      isTaking={isTaking}
                      onTaken={keep}
                      onError={giveUp}
                      onMissing={() => setIsMissing(true)}
                      style={StyleSheet.absoluteFill}
                    />
                  )}
                  <ImageMask maskType={maskType} maxHeight={room - 2 * Spacing.XS} />
                </>
              )}
              {permission === 'denied' && (
                <Notice text={copy.DENIED} button={{ label: copy.OPEN_SETTINGS, onPress: openSettings }} />
              )}
              {hasNone && <Notice text={copy.MISSING} button={otherWay} />}
            </View>
          </sessionRecorder.SensitiveView>
        </View>
        {!hasNone && (
          <Shutter isBusy={isTaking} isDisabled={waitsForPermission && !permission} onPress={press} />
        )}
      </SafeArea>
    </ScreenTemplate>
  );
}

/**
 * Without a button only the text shows. That is the case for a missing camera when the caller
 * gives no `otherWay`.
 */
const Notice = ({ text, button }: { text: string; button?: { label: string; onPress: () => void } }) => (
  <View style={styles.notice}>
    <Text centered color={white}>
      {text}
    </Text>
    {button && <AccessoryButton {...button} />}
  </View>
);

type ShutterProps = { isBusy: boolean; isDisabled?: boolean; onPress: () => void };

/**
 * While busy it shows a spinner and takes no presses, so a second photo can't be asked for before
 * the first has come or failed.
 */
const Shutter = ({ isBusy, isDisabled, onPress }: ShutterProps) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={copy.SHUTTER}
    testID="capture_photo_button"
    disabled={isBusy || isDisabled}
    onPress={onPress}
    style={styles.shutter}
  >
    <View style={styles.ring}>{isBusy && <ActivityIndicator color={bullishBlue} />}</View>
  </Touchable>
);

/**
 * A radius of half the size makes a circle. The shutter of 66 around the ring of 50 leaves 8 of
 * white on each side.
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

/**
 * `room` grows into the height that the other elements leave, and is measured; `camera` then gets
 * that height as a number.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: bullishBlue },
  content: { flex: 1, alignItems: 'center', gap: Spacing.XS, marginTop: NAV_BAR_HEIGHT },
  text: { paddingHorizontal: Spacing.S },
  room: { flex: 1, alignSelf: 'stretch' },
  camera: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  notice: { gap: Spacing.S, alignItems: 'center', padding: Spacing.M },
  shutter: { ...disc(66), marginBottom: scaleHeight(Spacing.XS, Spacing.L) },
  ring: { ...disc(50), borderWidth: 3, borderColor: bullishBlue },
});
