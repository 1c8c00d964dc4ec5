/*
 * Shows and records the webcam as the front camera, and leaves the back one to a practice module
 * that is loaded on demand. In FrontCamera, isActive opens the stream, which is kept in state;
 * from there one effect puts it on the screen, and another records it while isRecording is set.
 * Each cleanup ends what its effect began, and a finished video goes to the parent as an object
 * URL.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import type { BackCameraProps, Camera, FrontCameraProps } from './camera';

const practiceCamera = () => import('./practiceCamera.web');

const FRAMES_PER_SECOND = 30;

const ask = (wish: MediaStreamConstraints) => navigator.mediaDevices.getUserMedia(wish);
const watch = () => ask({ video: { facingMode: 'user', frameRate: FRAMES_PER_SECOND } });
/**
 * Ending the tracks is what frees the device. No stream is fine too, as when there is no sound.
 */
function stop(stream?: MediaStream) {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

export const camera: Camera = {
  async requestPermission(side) {
    if (side === 'back') return (await practiceCamera()).requestPermission();
    try {
      // The browser asks the user only when a stream is wanted, so one is opened for the answer
      // and closed at once.
      stop(await watch());
      return 'authorized';
    } catch (error) {
      // Only a refusal has this name. Other errors, such as NotFoundError on a machine without a
      // camera, count as unavailable.
      return (error as DOMException).name === 'NotAllowedError' ? 'denied' : 'unavailable';
    }
  },
  openSettings: async () => (await practiceCamera()).openSettings(),
  // Takes the path for an object URL: the browser keeps the data behind it until it is revoked or
  // the page goes.
  deletePhoto: async ({ path }) => URL.revokeObjectURL(path),
};

export function FrontCamera({ isActive, isRecording, onRecorded, onError, style }: FrontCameraProps) {
  const [picture, setPicture] = useState<MediaStream>();
  const screen = useRef<HTMLVideoElement>(null);
  const tellRecorded = useEffectEvent(onRecorded);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    if (!isActive) return;
    let isOver = false;
    // The promise is kept, not the stream: a camera that is granted only after the cleanup is
    // still stopped, while isOver keeps its stream out of the state.
    const watching = watch();
    watching.then(
      stream => !isOver && setPicture(stream),
      error => !isOver && tellError(error),
    );
    return () => {
      isOver = true;
      setPicture(undefined);
      watching.then(stop, () => {});
    };
  }, [isActive]);

  useEffect(() => {
    // A stream is an object and has no address for src, so it is set on the element by hand; null
    // empties the screen.
    if (screen.current) screen.current.srcObject = picture ?? null;
  }, [picture]);

  useEffect(() => {
    if (!picture || !isRecording) return;
    const recording = record(picture);
    recording.video.then(
      video => tellRecorded(URL.createObjectURL(video)),
      error => tellError(error),
    );
    // This only asks for the end. The video is put together afterwards, and the promise above
    // still hands it over.
    return recording.finish;
  }, [picture, isRecording]);

  return (
    <View style={style}>
      <video
        ref={screen}
        autoPlay
        muted
        playsInline
        // One sees oneself as in a mirror.
        style={{ width: '100%', height: '100%', objectFit: 'cover', transform: 'scaleX(-1)' }}
      />
    </View>
  );
}

/** A laptop has nothing on its back: it is played. */
export function BackCamera({ subject, isTaking, onTaken, onError, style }: BackCameraProps) {
  const [view, setView] = useState<string>();
  const tellTaken = useEffectEvent(onTaken);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    practiceCamera().then(({ drawDocument }) => setView(drawDocument(subject).toDataURL('image/jpeg')));
  }, [subject]);

  useEffect(() => {
    if (!isTaking) return;
    practiceCamera()
      .then(({ takePhoto }) => takePhoto(subject))
      .then(
        photo => tellTaken(photo),
        error => tellError(error),
      );
  }, [isTaking, subject]);

  return (
    <View style={style}>
      {view && <img src={view} alt="" style={{ width: '100%', height: '100%', objectFit: 'cover' }} />}
    </View>
  );
}

/**
 * finish may be called while the user is still being asked for the microphone, before there is a
 * recorder. The resolved promise remembers that, and the recorder then stops right after its
 * start.
 */
function record(picture: MediaStream) {
  let finish = () => {};
  const isFinished = new Promise<void>(resolve => {
    finish = resolve;
  });
  const video = (async () => {
    // Without a microphone, or with a refusal, the video is recorded silently.
    const sound = await ask({ audio: true }).catch(() => undefined);
    try {
      const recorder = new MediaRecorder(
        new MediaStream([...picture.getVideoTracks(), ...(sound?.getTracks() ?? [])]),
      );
      const parts: Blob[] = [];
      // The handlers are set before the start, so that no event is missed. The last data comes
      // before the stop event, so the parts are complete once this resolves.
      const end = new Promise((resolve, reject) => {
        recorder.ondataavailable = ({ data }) => parts.push(data);
        recorder.onstop = resolve;
        recorder.onerror = reject;
      });
      recorder.start();
      // A recorder also ends by itself when its tracks do, for instance because the camera was
      // turned off; then there is nothing left to stop.
      isFinished.then(() => recorder.state !== 'inactive' && recorder.stop());
      await end;
      return new Blob(parts, { type: recorder.mimeType });
    } finally {
      // Only the sound was opened here. The picture belongs to FrontCamera, which goes on showing
      // it.
      stop(sound);
    }
  })();
  return { video, finish };
}
