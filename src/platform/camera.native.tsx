import { CameraView, Camera as Kit } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import type { Camera, FrontCameraProps } from './camera';

export const camera: Camera = {
  requestPermission: async () =>
    (await Kit.requestCameraPermissionsAsync()).granted ? 'authorized' : 'denied',
};

export function FrontCamera({ isActive, isRecording, onRecorded, onError, style }: FrontCameraProps) {
  const view = useRef<CameraView>(null);
  const [isReady, setIsReady] = useState(false);
  const [isSilent, setIsSilent] = useState<boolean>();
  const handlers = useRef({ onRecorded, onError });
  handlers.current = { onRecorded, onError };

  useEffect(() => {
    if (!isRecording) return;
    Kit.requestMicrophonePermissionsAsync().then(
      ({ granted }) => setIsSilent(!granted),
      () => setIsSilent(true),
    );
  }, [isRecording]);

  useEffect(() => {
    const recorder = view.current;
    if (!recorder || !isReady || !isRecording || isSilent === undefined) return;
    recorder.recordAsync().then(
      video => video && handlers.current.onRecorded(video.uri),
      error => handlers.current.onError(error),
    );
    return () => recorder.stopRecording();
  }, [isReady, isRecording, isSilent]);

  return (
    <CameraView
      ref={view}
      facing="front"
      mode="video"
      mirror
      active={isActive}
      mute={isSilent !== false}
      onCameraReady={() => setIsReady(true)}
      onMountError={onError}
      style={style}
    />
  );
}
