/*
 * Checks that the two built-in flows have no dead ends, and plays the camera screen through in a
 * whole app with a fake device. The fake camera records nothing by itself, so the tests fire its
 * events by hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openApp } from '@/app/testing/openApp';
import { logOut } from '@/state/shared/actions';
import { findNode, type RichChatFlow } from '../flow/richChatFlow';
import { billRichChatFlow } from './billRichChatFlow';
import { pitchMeRichChatFlow } from './pitchMeRichChatFlow';

// Only phones have the player.
jest.mock('@/features/assistant/chat/components/media/Video', () => ({ Video: () => null }));

it.each([
  ['pitch', pitchMeRichChatFlow],
  ['bills', billRichChatFlow],
])('leads on from everything that is said about %s', (_, flow: RichChatFlow) => {
  // Turning the flow into JSON finds targets at any depth, in quick replies, buttons and bills
  // alike. The list compared below holds the names without a node, so a failure shows which ones
  // are missing.
  const ways = [...JSON.stringify(flow).matchAll(/"(?:toNode|onCompleteToNode)":"(\w+)"/g)];
  expect(ways.map(([, node]) => node).filter(node => !findNode(flow, node))).toEqual([]);
});

const camera = () => screen.getByTestId('front-camera');
/**
 * Matches both labels of the button, so the same helper starts and stops a recording.
 */
const record = /^(Record|Stop recording)$/;

it('records a pitch, and hands it in once', async () => {
  const onComplete = jest.fn();
  const app = await openApp({
    signedInAs: 'saver',
    at: 'PitchMeCameraScreen',
    params: { onComplete },
  });
  const press = async () => {
    fireEvent.press(screen.getByLabelText(record));
    await app.wait();
  };
  await press();
  // An error has to end the recording; otherwise the next press would stop instead of starting a
  // new take.
  fireEvent(camera(), 'error', new Error('The camera is in use'));
  expect(camera().props.isRecording).toBe(false);
  await press();
  await press();
  fireEvent(camera(), 'recorded', 'file:///pitch.mp4');
  await app.press('Send us your pitch!');
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(app.state().insights.temporaryVideoUrl).toBe('file:///pitch.mp4');
});

// Three things must delete a file: a newer video, a fresh start of the app, and logging out.
// Comparing the whole list each time also shows that no file is deleted twice or too early.
it('keeps no video of a face longer than it is needed', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'PitchMeCameraScreen' });
  const deleted = () => app.device.calls.camera.deletePhoto.map(([{ path }]) => path);
  const make = async (path: string) => {
    fireEvent(camera(), 'recorded', path);
    await app.wait(1000);
  };
  await make('first.mp4');
  await make('second.mp4');
  expect(deleted()).toEqual(['first.mp4']);
  // The second video is still the current one when the app closes, so the next start has to clear
  // it away.
  app.close();
  await app.start();
  expect(deleted()).toEqual(['first.mp4', 'second.mp4']);

  await app.open('PitchMeCameraScreen');
  await make('third.mp4');
  app.dispatch(logOut.request({ restartApp: false }));
  await app.wait(1000);
  expect(deleted()).toEqual(['first.mp4', 'second.mp4', 'third.mp4']);
});

it('asks for the camera until it is allowed', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const app = await openApp({ signedInAs: 'saver' });
  app.device.cameraPermission = 'denied';
  await app.open('PitchMeCameraScreen');
  fireEvent.press(screen.getByLabelText(record));
  await app.press('Open permissions');
  // Once for the record button, which leads to the settings while access is denied, and once for
  // the button in the frame.
  expect(openSettings).toHaveBeenCalledTimes(2);
  app.device.cameraPermission = 'authorized';
  // Plays the return from the settings: the screen has to notice the new permission when the app
  // becomes active, without being opened again.
  for (const state of ['background', 'active'] as const) {
    act(() => app.device.moveTo(state));
    await app.wait(100);
  }
  expect(camera()).toBeTruthy();
});
