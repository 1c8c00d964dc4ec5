/*
 * Runs the whole app against a test backend and a test device, from the page that asks for a
 * document up to the sent photo. The tests follow what becomes of the photo file by counting
 * deletePhoto calls, so each expectation depends on which calls came before it. The last cases
 * cover a camera that can't be used.
 */
import type { Backend } from '@backend/backend';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { logOut } from '@/state/shared/actions';
import { selectDwollaVerificationStatus } from '../walletSlice';

/**
 * Builds a step that posts a body straight to the test backend; void drops the result, so the step
 * returns nothing.
 */
const ask = (path: string, body: object) => (backend: Backend) =>
  void backend.handle({ method: 'post', path, query: {}, headers: {}, body });

/**
 * Puts the saver into the state where a document is wanted, and turns on the flag for the native
 * flow.
 */
const given = (backend: Backend) => {
  ask('_backend/savings', { who: 'saver', state: 'document' })(backend);
  ask('_backend/configuration', { app_feature_flags: { wallet_onboarding_native_kyc: true } })(backend);
};
/**
 * The same object goes into the camera event and is expected back in deletePhoto, which ties the
 * deletion to this very photo.
 */
const photo = { path: 'file:///id.jpg' };

/** From the page that asks for a document to the photo of it. */
async function takePhoto(app: TestApp) {
  await app.press('Got it 🤳');
  await app.press("Driver's license");
  await app.press('Get the shot 📸');
  await app.wait(500);
  expect(screen.getByText("Get that driver's license\nperfectly in the frame")).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Take the photo'));
  // Pressing the button only sets isTaking on the camera. The photo itself arrives with the taken
  // event, which the test has to fire by hand.
  expect(screen.getByTestId('back-camera').props.isTaking).toBe(true);
  fireEvent(screen.getByTestId('back-camera'), 'taken', photo);
  await app.wait(500);
}

it('proves who somebody is by a photo of their document, and keeps none of it', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'WalletSetupKYCScreen', given });
  await takePhoto(app);
  await app.press('Use this photo 👍');
  await app.wait(1000);
  expect(app.requests()).toContain('post api/v1/verification/items/unit_id_document_front');
  expect(selectDwollaVerificationStatus(app.state())).toBe('submitted');
  expect(app.route()?.name).toBe('SaveScreen');
  // Success must remove the file too, not just move the user on.
  expect(app.device.calls.camera.deletePhoto).toContainEqual([photo]);
});

it('keeps a photo that was refused for another try, until it is left', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'WalletSetupKYCScreen', given });
  // Set before the photo is sent, so that this upload is the one refused.
  app.device.photo = 'blurred';
  await takePhoto(app);
  await app.press('Use this photo 👍');
  await app.wait(1000);
  expect(screen.getByText('There was a problem saving those details')).toBeOnTheScreen();
  expect(app.route()?.name).toBe('WalletKYCCheckPhotoScreen');
  // The refusal alone must delete nothing, or the second try would have no file to send. Going
  // back to retake is what removes it, exactly once.
  expect(app.device.calls.camera.deletePhoto).toEqual([]);
  await app.press('Retake photo');
  await app.wait(1000);
  expect(app.route()?.name).toBe('WalletKYCCameraScreen');
  expect(app.device.calls.camera.deletePhoto).toEqual([[photo]]);
});

it('leaves no photo behind when the app is killed, or its user logs out', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'WalletSetupKYCScreen', given });
  await takePhoto(app);
  app.close();
  // Clears the record, so the deletion found after the restart can only come from starting up
  // again.
  app.device.forgetCalls();
  await app.start();
  expect(app.device.calls.camera.deletePhoto).toEqual([[photo]]);

  await app.open('WalletSetupKYCScreen');
  await takePhoto(app);
  app.dispatch(logOut.request({ restartApp: false }));
  // Two in all: one from the restart above, as the calls weren't forgotten since, and one from
  // logging out. Nothing is awaited after the dispatch, so the deletion has to be called at once.
  expect(app.device.calls.camera.deletePhoto).toHaveLength(2);
});

// The third column names the camera operation that the button should call. Where it is undefined,
// the button should open the web view instead.
it.each([
  ['denied', 'Open permissions', 'openSettings'],
  ['unavailable', 'Upload a photo', undefined],
] as const)('leaves a way on when the camera is %s', async (cameraPermission, button, operation) => {
  const app = await openApp({ signedInAs: 'saver', given });
  // Set before the camera screen opens, so the screen meets this permission from the start.
  app.device.cameraPermission = cameraPermission;
  await app.open('WalletKYCCameraScreen');
  await app.press(button);
  await app.wait(500);
  if (operation) expect(app.device.calls.camera[operation]).toHaveLength(1);
  else expect(app.route()?.name).toBe('WebViewModal');
});
