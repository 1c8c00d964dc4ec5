/*
 * Plays the camera and the microphone's permission to see whether the first video has sound.
 * mockAnswer settles the permission, and mockStart starts the camera, which fixes the sound by its
 * mute property at that moment.
 */
import { act, render } from '@testing-library/react-native';
import { FrontCamera } from './camera.native';

type Props = { mute: boolean; onCameraReady: () => void };
let mockAnswer: (answer: { granted: boolean }) => void;
let mockStart = () => {};

// As on an iPhone: a recording has the sound with which the camera was started, and none that joins later.
jest.mock('expo-camera', () => ({
  Camera: {
    requestMicrophonePermissionsAsync: () =>
      new Promise(resolve => {
        mockAnswer = resolve;
      }),
  },
  CameraView: class extends (require('react') as typeof import('react')).Component<Props> {
    hasSound = false;
    override componentDidMount() {
      // Set on mounting, so a camera that is mounted anew takes over and the test starts the
      // latest one.
      mockStart = () => {
        this.hasSound = !this.props.mute;
        this.props.onCameraReady();
      };
    }
    recordAsync = async () => ({ uri: this.hasSound ? 'with sound' : 'silent' });
    stopRecording() {}
    override render() {
      return null;
    }
  },
}));
jest.mock('react-native-blob-util', () => ({}));

it.each([
  [true, 'with sound'],
  [false, 'silent'],
])('makes the first video, where listening is allowed: %s, %s', async (granted, video) => {
  const onRecorded = jest.fn();
  const camera = (isRecording: boolean) => (
    <FrontCamera isActive isRecording={isRecording} onRecorded={onRecorded} onError={() => {}} />
  );
  const { rerender } = render(camera(false));
  // This start comes before the permission is answered and the next one after it: the video must
  // follow the answer.
  mockStart();
  await act(async () => mockAnswer?.({ granted }));
  await act(async () => mockStart());
  rerender(camera(true));
  // Answering a settled promise again does nothing; this matters only if the permission was asked
  // for once more.
  await act(async () => mockAnswer({ granted }));
  expect(onRecorded).toHaveBeenCalledWith(video);
});
