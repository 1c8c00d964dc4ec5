/*
 * Lets the user film themselves, look at the result and hand it in. `press` flips `isRecording`,
 * which the camera follows; when a file is ready the camera calls `keep`, which stores its path
 * both here for the preview and in the insights slice for other screens. Preview, praise and send
 * button appear together once there is a video and no recording is running. The user can record
 * again as often as they like, and the newest path replaces the one before.
 */
import { useState } from 'react';
import { Linking, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Video } from '@/features/assistant/chat/components/media/Video';
import { setTemporaryVideoUrl } from '@/features/assistant/insights/insightsSlice';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { useCameraAccess } from '@/features/shell/device/useCameraAccess';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { FrontCamera } from '@/platform/camera';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { AccessoryButton, Button } from '@/ui/buttons/Button';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { styleConstants } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';
import { quietly } from '@/utils/quietly';
import { pickOf } from '../chance';
import { RecordButton } from './RecordButton';

/**
 * Adds this route to the app-wide table of parameters, from which
 * `ScreenProps<'PitchMeCameraScreen'>` gets the type of `route.params`.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    PitchMeCameraScreen: {
      /** The pitch is made. Who opened this screen closes it. */
      onComplete: () => void;
    };
  }
}

/**
 * One of these is shown as a chat bubble after each recording.
 */
const encouragements = (name: string) => [
  `Looking fresh ${name}!`,
  `Good stuff ${name}.`,
  `Thanks ${name}, let's get this submitted!`,
  `Haha, you can say that again ${name}!`,
];

/**
 * Shared by the record button and by the button in the empty camera frame.
 */
const openSettings = () => quietly(() => Linking.openSettings());

/** Records a short video of the user, which never leaves the device. */
export default function PitchMeCameraScreen({ navigation, route }: ScreenProps<'PitchMeCameraScreen'>) {
  const window = useWindowDimensions();
  const dispatch = useAppDispatch();
  const firstName = useAppSelector(selectUserFirstName);
  // `permission` is empty until it is known. The frame then shows neither the camera nor the plea
  // for access, so the plea doesn't flash up for users who have already agreed. `isFocused`
  // switches the camera off while the screen is not in front.
  const { permission, isFocused } = useCameraAccess('front');
  const [isRecording, setIsRecording] = useState(false);
  const [video, setVideo] = useState<string>();
  // Kept as state because it is picked at random: picked during render, the sentence would change
  // with each new render.
  const [praise, setPraise] = useState<string[]>([]);

  // While the permission is unknown, or the camera is unavailable, a press does nothing.
  const press = () => {
    if (permission === 'denied' && !isRecording) openSettings();
    if (permission && permission !== 'unavailable') setIsRecording(!isRecording);
  };
  // Called by the camera with the path of the finished file, some time after the recording was
  // stopped. It resets `isRecording` as well, so the button is also right if the camera ended the
  // recording without a press.
  const keep = (path: string) => {
    setIsRecording(false);
    setVideo(path);
    setPraise([pickOf(encouragements(firstName))]);
    // The slice outlives this screen, so the flow can play the video after the screen is closed.
    // It is also how an older file gets deleted once a newer one takes its place.
    dispatch(setTemporaryVideoUrl(path));
  };
  // While a new take is running, the earlier video and its send button are hidden, so a pitch
  // can't be handed in halfway through the next. The check also makes `video!` hold below.
  const isDone = Boolean(video) && !isRecording;

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={() => navigation.pop()}
      style={styles.page}
    >
      <SafeArea style={styles.content}>
        <Header uppercase centered size={TextSize.LARGE_TITLE} weight={HeaderWeight.BOLD}>
          Pitch us your idea!
        </Header>
        <Text centered>Record your pitch and submit it to Fenu</Text>
        <View style={[styles.camera, { height: window.height / 2 }]}>
          {permission === 'authorized' ? (
            <FrontCamera
              isActive={isFocused}
              isRecording={isRecording}
              onRecorded={keep}
              onError={() => setIsRecording(false)}
              style={StyleSheet.absoluteFill}
            />
          ) : (
            permission && (
              <>
                <Text centered color={rebrandColors.white}>
                  For this to work, we need access to your camera
                </Text>
                <AccessoryButton label="Open permissions" onPress={openSettings} />
              </>
            )
          )}
          {isDone && (
            <View style={styles.corner}>
              <Video url={video!} style={styles.video} />
            </View>
          )}
        </View>
        <RecordButton isRecording={isRecording} onPress={press} />
        {isDone && <ChatBubbles animateBubbles messages={praise} />}
        <View style={styles.space} />
        {isDone && (
          <Button
            label="Send us your pitch!"
            onPress={() => route.params?.onComplete?.()}
            style={styles.send}
          />
        )}
      </SafeArea>
    </ScreenTemplate>
  );
}

/**
 * The camera frame is rounded like a chat bubble.
 */
const { bubbleRadius } = styleConstants;

/**
 * The frame asks for half the window's height but may shrink on small screens, so that the buttons
 * below keep their room. Its bottom right corner is left square because the preview sits right
 * there, a third of the frame in each direction, and would lose its own corner to the clipping.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.background },
  content: {
    flex: 1,
    marginTop: NAV_BAR_HEIGHT,
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.S,
  },
  camera: {
    flexShrink: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.S,
    padding: Spacing.S,
    borderRadius: bubbleRadius,
    borderBottomRightRadius: 0,
    backgroundColor: rebrandColors.naughtyNavy,
    overflow: 'hidden',
  },
  corner: { position: 'absolute', right: 0, bottom: 0, width: '33.3%', height: '33.3%' },
  video: { width: '100%', height: '100%' },
  space: { flexGrow: 1 },
  send: { alignSelf: 'stretch' },
});
