/*
 * Plays the identity check through the whole app, with a test backend as the bank and a test
 * device as the camera. Most tests first bring the backend into a state with control, then walk
 * through checklist, tips, camera and photo check with the helpers below. They look at two things
 * above all: the page that follows an upload, and the moment at which a photo is deleted from the
 * device. A photo has to outlive its upload, but not a retake, a logout or a restart.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { selectDirectDepositKycStage } from '@/features/directDeposits/state/directDepositSelectors';
import { getDirectDepositsDetails } from '@/features/directDeposits/state/directDepositsActions';
import { navigatorGoBack } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { getEnvironmentVariables, logOut } from '@/state/shared/actions';

const CHECKLIST = Routes.DirectDepositConfirmIdentityChecklistScreen;
const CHECK = Routes.DirectDepositKYCCheckPhotoScreen;
const CAMERA = Routes.DirectDepositKYCCameraScreen;

/**
 * The body is spread after the default, so a test can name another user, as the one with the
 * builder does.
 */
const control = ({ backend }: TestApp, body: object) =>
  backend.handle({
    method: 'post',
    path: '_backend/direct_deposits',
    query: {},
    headers: {},
    body: { who: 'saver', ...body },
  });

/**
 * Runs on through all tests, so that each photo has a path of its own and a deletion can be
 * matched to exactly one of them.
 */
let photos = 0;
/**
 * The press alone yields no picture here: the camera's taken event is fired by hand with a made-up
 * path. The photo is returned so that the test can look for it among the deleted ones.
 */
async function takePhoto(app: TestApp) {
  fireEvent.press(screen.getByTestId('capture_photo_button'));
  const photo = { path: `file:///photo${++photos}.jpg` };
  fireEvent(screen.getByTestId('back-camera'), 'taken', photo);
  await app.wait(500);
  return photo;
}
async function upload(app: TestApp) {
  await app.press('Confirm and upload');
  await app.wait(1000);
}
const deleted = ({ device }: TestApp) => device.calls.camera.deletePhoto.map(([photo]) => photo);
const openChecklist = () => openApp({ signedInAs: 'saver', at: CHECKLIST });

it('shows the bank three documents, waits for its verdict, and leaves no photo behind', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'DirectDepositReviewYourDetailsScreen' });
  // Has to come before the consent, as it decides how the set-up ends: here with the demand for
  // documents.
  await control(app, { ends: 'kyc_requires_verification' });
  await app.wait(1000);
  fireEvent.press(screen.getByTestId('consent_checkbox'));
  await app.press('Looks good to me');
  await app.wait(10_000);
  expect(app.route()?.name).toBe(CHECKLIST);

  await app.press('Verify your address');
  await app.press('Paystub');
  expect(screen.getByText(/^• Your address is clearly stated:/)).toBeOnTheScreen();
  await app.press('Get the shot 📸');
  await app.wait(500);
  const taken = [await takePhoto(app)];
  await upload(app);
  // The SSN and the ID are still unverified, so the accepted address leads back to the checklist
  // and not to the wait.
  expect(app.route()?.name).toBe(CHECKLIST);

  await app.press(/^Verify your social security/);
  await app.press('Get the shot 📸');
  await app.wait(500);
  taken.push(await takePhoto(app));
  await upload(app);

  await app.press('Verify your ID');
  await app.press("Driver's license");
  await app.press('Get the shot 📸');
  await app.wait(500);
  // The ID alone takes two photos. The front leads straight to the camera again for step 2, and
  // until the back is sent too the document still counts as unverified.
  expect(screen.getByLabelText('Step 1 of 2')).toBeOnTheScreen();
  taken.push(await takePhoto(app));
  await upload(app);
  expect(screen.getByLabelText('Step 2 of 2')).toBeOnTheScreen();
  expect(selectDirectDepositKycStage(app.state())?.inputs.unitIdDocument).toBe('unverified');
  taken.push(await takePhoto(app));
  await upload(app);

  expect(app.route()?.name).toBe(Routes.DirectDepositKYCVerifyingIdentityScreen);
  // The phone's back is no way to a photo that has been sent.
  act(() => navigatorGoBack());
  await app.wait(1000);
  expect(app.route()?.name).toBe('SpendScreen');
  expect(deleted(app)).toEqual(expect.arrayContaining(taken));
  // Two lists have to be empty at the end: no photo is held for a page any more, and none is still
  // being uploaded.
  expect(app.state().documentPhotos).toMatchObject({ held: [], onTheirWay: [] });

  await app.wait(20_000);
  // The verdict is looked up after the environment has been asked for once more, not straight
  // after the wait.
  app.dispatch(getEnvironmentVariables.request());
  await app.wait(2000);
  expect(selectDirectDepositKycStage(app.state())).toMatchObject({ completed: true });
});

/** To the check of a photo of the social security card, the only document that is asked for. */
async function photographCard() {
  const app = await openApp({ signedInAs: 'saver' });
  // With the other two verified, the SSN is the last one open, so an accepted photo of it leads to
  // the page that waits for the bank.
  await control(app, { documents: { unit_address_document: 'verified', unit_id_document: 'verified' } });
  await app.open(CHECKLIST);
  await app.wait(1000);
  await app.press(/^Verify your social security/);
  await app.press('Get the shot 📸');
  await app.wait(500);
  return { app, photo: await takePhoto(app) };
}

it('keeps a photo that was refused for another try; what was said of it goes with its page', async () => {
  const { app, photo } = await photographCard();
  // What the device shows by default is kept aside, because the second try needs a picture that is
  // accepted.
  const { photo: sharp } = app.device;
  app.device.photo = 'blurred';
  await upload(app);
  expect(app.route()?.name).toBe(CHECK);
  expect(screen.getByText(/that didn’t work/)).toBeOnTheScreen();
  // A refusal by itself deletes nothing. The photo goes when Retake photo is pressed, which the
  // next check shows.
  expect(deleted(app)).toEqual([]);
  await app.press('Retake photo');
  await app.wait(500);
  expect(deleted(app)).toEqual([photo]);
  await takePhoto(app);
  expect(screen.queryByText(/that didn’t work/)).toBeNull();
  app.device.photo = sharp;
  await upload(app);
  expect(app.route()?.name).toBe(Routes.DirectDepositKYCVerifyingIdentityScreen);
});

// Each row names the button that is pressed during the upload, the page it leads to, and the page
// on which the user is once the answer has come. The row without a button opens the chat instead;
// there the answer must not pull the user away.
it.each([
  ['Retake photo', CAMERA, Routes.DirectDepositKYCVerifyingIdentityScreen],
  ['Close', CHECKLIST, Routes.DirectDepositKYCVerifyingIdentityScreen],
  ['', 'ChatScreen', 'ChatScreen'],
] as [string, RouteName, RouteName][])(
  'sends a photo to its end when “%s” leads to %s, and goes on to %s',
  async (button, left, next) => {
    const { app, photo } = await photographCard();
    // The answer takes 5000 ms. The first look, after 500, falls into the upload, when the photo
    // is still needed; the second, after 6000 more, comes when it is over and the photo may go.
    app.backend.force('api/v1/verification/items', 'slow', { delayMs: 5000, times: 1 });
    await app.press('Confirm and upload');
    if (button) fireEvent.press(screen.queryByText(button) ?? screen.getAllByLabelText(button).at(-1)!);
    else await app.open('ChatScreen');
    await app.wait(500);
    expect(app.route()?.name).toBe(left);
    expect(deleted(app)).toEqual([]);
    await app.wait(6000);
    expect(app.route()?.name).toBe(next);
    expect(deleted(app)).toEqual([photo]);
  },
);

it('gives up an upload that nobody answers', async () => {
  const { app } = await photographCard();
  app.backend.force('api/v1/verification/items', 'silent');
  await app.press('Confirm and upload');
  // Just over five minutes, 301 seconds, after which the silent request has to count as failed.
  await app.wait(301_000);
  expect(app.state().directDeposits.requests.upload_kyc_verification_item).toBe('failure');
});

it('deletes the photos of whoever logs out, or whose app was killed', async () => {
  const { app, photo } = await photographCard();
  app.close();
  // Forgets the calls made before the restart, so that a deletion found afterwards can come from
  // the new start alone.
  app.device.forgetCalls();
  await app.start();
  expect(deleted(app)).toEqual([photo]);

  await app.open(CAMERA, { verificationItem: 'unit_ssn_document' });
  const other = await takePhoto(app);
  app.dispatch(logOut.request({ restartApp: false }));
  // Nothing is awaited after the logout, so the deletion has to be asked for while that action is
  // being dispatched.
  expect(deleted(app)).toContainEqual(other);
});

it('asks for the documents where none are known', async () => {
  const app = await openChecklist();
  expect(await screen.findByText('Verify your ID')).toBeOnTheScreen();
  await app.press('Verify your ID');
  // The address comes first.
  expect(app.route()?.name).toBe(CHECKLIST);
});

it('says on the card’s pages what the bank thinks', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  // One document is verified, one failed and one in process: the failed one decides what the
  // card's page says.
  await control(app, {
    who: 'builder',
    state: 'onboarding',
    documents: {
      unit_address_document: 'verified',
      unit_ssn_document: 'failed',
      unit_id_document: 'processing',
    },
  });
  app.dispatch(getDirectDepositsDetails.request());
  await app.open(CHECKLIST);
  await app.wait(1000);
  await app.open('CreditBuilderCardManageScreen');
  await app.wait(1000);
  expect(
    screen.getByText("We've been unable to verify your SSN. You need to speak with one of my people"),
  ).toBeOnTheScreen();
});
