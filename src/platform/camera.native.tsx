/*
 * Records video with the front camera and takes photos with the back one, both through
 * expo-camera. In either component a prop starts the work only once the camera has reported itself
 * ready, and the cleanup of the same effect ends the recording or disowns the photo. Results and
 * errors pass through effect events, so a new callback from the parent is heard without starting
 * the work again.
 */
import { CameraView, Camera as Kit } from 'expo-camera';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking } from 'react-native';
import files from 'react-native-blob-util';
import { quietly } from '@/utils/quietly';
import type { BackCameraProps, Camera, FrontCameraProps } from './camera';

export const camera: Camera = {
  requestPermission: async () =>
    (await Kit.requestCameraPermissionsAsync()).granted ? 'authorized' : 'denied',
  openSettings: () => Linking.openSettings(),
  deletePhoto: ({ path }) => files.fs.unlink(decodeURIComponent(path.replace('file://', ''))),
};

export function FrontCamera({ isActive, isRecording, onRecorded, onError, style }: FrontCameraProps) {
  const view = useRef<CameraView>(null);
  const [isReady, setIsReady] = useState(false);
  const isSilent = useSilence();
  const tellRecorded = useEffectEvent(onRecorded);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    // Held in a constant, since the ref may be empty by the time the cleanup runs.
    const recorder = view.current;
    if (!recorder || !isReady || !isRecording) return;
    // This settles when the recording ends, so clearing isRecording leads through the cleanup to
    // onRecorded.
    recorder.recordAsync().then(
      video => video && tellRecorded(video.uri),
      error => tellError(error),
    );
    return () => recorder.stopRecording();
  }, [isReady, isRecording]);

  // iOS adds the sound on the side: joining a camera that already runs, it would miss a recording or break it off.
  if (isSilent === undefined) return null;
  return (
    <CameraView
      ref={view}
      facing="front"
      mode="video"
      mirror
      active={isActive}
      mute={isSilent}
      onCameraReady={() => setIsReady(true)}
      onMountError={onError}
      style={style}
    />
  );
}

/** Whether videos have no sound; not known while the user is asked. */
function useSilence() {
  const [isSilent, setIsSilent] = useState<boolean>();
  useEffect(() => {
    // A request that fails counts as a refusal: the video is made without sound rather than not at
    // all.
    Kit.requestMicrophonePermissionsAsync().then(
      ({ granted }) => setIsSilent(!granted),
      () => setIsSilent(true),
    );
  }, []);
  return isSilent;
}

/** Of a photo, between 0 and 1: small print stays legible, and the file small enough to send. */
const QUALITY = 0.8;

export function BackCamera({ isTaking, onTaken, onError, onMissing, style }: BackCameraProps) {
  const view = useRef<CameraView>(null);
  const [isReady, setIsReady] = useState(false);
  const tellTaken = useEffectEvent(onTaken);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    if (!isReady || !isTaking) return;
    // A photo can't be called back once it is asked for. If isTaking is cleared or the component
    // goes first, the photo that still arrives is deleted, as nobody else would know its path, and
    // a late error is dropped.
    let isLeft = false;
    view.current!.takePictureAsync({ quality: QUALITY }).then(
      ({ uri: path }) => {
        if (isLeft) quietly(() => camera.deletePhoto({ path }));
        else tellTaken({ path });
      },
      error => !isLeft && tellError(error),
    );
    return () => {
      isLeft = true;
    };
  }, [isReady, isTaking]);

  return (
    <CameraView
      ref={view}
      facing="back"
      mode="picture"
      onCameraReady={() => setIsReady(true)}
      onMountError={onMissing}
      style={style}
    />
  );
}
