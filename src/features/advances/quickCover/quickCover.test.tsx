/*
 * Drives quick cover through the running app against a test backend: a set-up left half-way, a
 * change made on another phone, an outcome that cannot be learnt, and changes that succeed or
 * fail. The helpers walk through the drawer and flip the switch; the assertions look at the store,
 * the requests and the screen. setUp stops before the cover is switched on, so tests that want it
 * call flip before pressing Confirm.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';

const URL = 'api/v1/quick_cover/settings';
const settings = (app: TestApp) => app.state().salaryAdvance.quickCoverSettings;
/**
 * Keeps only the PUTs of the settings; reads of the same path do not count.
 */
const sent = (app: TestApp) => app.requests().filter(request => request === `put ${URL}`);

/**
 * getByRole throws unless exactly one switch is on screen. The event carries no value, so the
 * handler has to work out the new state by itself.
 */
async function flip(app: TestApp) {
  fireEvent(screen.getByRole('switch'), 'valueChange');
  await app.wait(3000);
}

async function setUp(app: TestApp) {
  await app.open('QuickCoverSetupDrawer');
  await app.wait(3000);
  await app.press('Set it up 👉');
  await app.press('Next 👉');
  await app.press('$50');
  await app.press('Next 👉');
  await app.press(/^I agree to Fenu’s/);
}

it('covers nobody who left the set-up half-way', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BorrowScreen' });
  const before = settings(app);
  await setUp(app);
  // The terms are agreed to but the switch has not been flipped, so this press must send nothing.
  await app.press('Confirm 👍');
  expect(sent(app)).toEqual([]);
  await app.open('BorrowScreen');
  await app.open('ManageQuickCoverScreen');
  await app.wait(3000);
  expect(settings(app)).toEqual(before);
});

it('is not switched on again by its page, where somebody has switched it off on another phone', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BorrowScreen' });
  await setUp(app);
  await flip(app);
  await app.press('Confirm 👍');
  await app.wait(3000);
  // The other phone is played by repeating the app's own last PUT with only the body changed.
  const ours = app.sent.findLast(({ method, url }) => method === 'put' && url.endsWith(URL))!;
  await app.device.answer({ ...ours, body: JSON.stringify({ opted_in: false }) });
  // Counted after the other phone's change, so that any PUT caused by opening the page shows up as
  // a difference.
  const before = sent(app);

  await app.open('ManageQuickCoverScreen');
  await app.wait(3000);
  expect(sent(app)).toEqual(before);
  expect(settings(app)).toMatchObject({ optedIn: false });
  expect(screen.getByRole('switch')).not.toBeChecked();
});

it('is not said to have failed while nobody can know', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BorrowScreen' });
  await setUp(app);
  await flip(app);
  // The PUT is lost and the GET that could tell its outcome is offline, so neither success nor
  // failure may be claimed.
  app.backend.force(URL, 'lost', { method: 'put' });
  app.backend.force(URL, 'offline', { method: 'get' });
  await app.press('Confirm 👍');
  // 700 seconds, long enough for a later, contradicting message to appear in the list below.
  await app.wait(700_000);
  const told = app.actions.filter(({ type }) => type === 'SNACKBAR_SHOW').map(({ payload }) => payload.text);
  expect(told).toEqual([expect.stringMatching(/Check whether your request went through/)]);
});

it('is set up, changed and switched off; a change that fails is taken back', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BorrowScreen' });
  await setUp(app);
  await flip(app);
  await app.press('Confirm 👍');
  await app.wait(3000);
  expect(screen.getByText('You’re covered!')).toBeTruthy();
  await app.press('Ok, got 👍');
  await app.wait(1000);
  expect(settings(app)).toMatchObject({ optedIn: true, balanceThreshold: 50 });

  await app.open('ManageQuickCoverScreen');
  await app.wait(3000);
  // The flip would switch the cover off; once refused, both the switch and the threshold of 50
  // must be back.
  app.backend.force(URL, 'refuse');
  await flip(app);
  expect(screen.getByRole('switch')).toBeChecked();
  expect(settings(app)).toMatchObject({ optedIn: true, balanceThreshold: 50 });

  app.backend.switches.length = 0;
  // The settings tell that it has been switched off.
  app.backend.force(URL, 'lost', { method: 'put', times: 2 });
  // Unlike the refusal above, lost answers must not bring the old state back here.
  await flip(app);
  expect(settings(app)).toMatchObject({ optedIn: false });
  expect(screen.getByRole('switch')).not.toBeChecked();
});
