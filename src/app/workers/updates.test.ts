/*
 * Opens the app on a simulated device that has an update pending, and checks when the start is
 * released: the completion action is dispatched and the introduction screen appears. The given
 * callback sets up the device, with the statuses that a sync reports or the calls that fail. Only
 * a mandatory update may hold the start, and only for a limited time.
 */
import { buildConfig } from '@/config/buildConfig';
import { SyncStatus } from '@/config/syncStatus';
import { device } from '@/platform/testing/device';
import { takeFaults } from '@/state/testing/faults';
import { openApp, type TestApp } from '../testing/openApp';

const { CHECKING_FOR_UPDATE, DOWNLOADING_PACKAGE, UNKNOWN_ERROR, UP_TO_DATE, UPDATE_IGNORED } = SyncStatus;
const releases = ({ actions }: TestApp) => actions.filter(({ type }) => type === 'CODE_PUSH_COMPLETE').length;
const isOpen = (app: TestApp) => app.route()?.name === 'IntroductionScreen';

// With updates disabled the worker releases the start without any check, and these tests would
// prove nothing.
beforeEach(() => void jest.replaceProperty(buildConfig, 'DISABLE_CODEPUSH', false));

it.each([
  ['up to date after all', [CHECKING_FOR_UPDATE, UP_TO_DATE]],
  ['out of order', [DOWNLOADING_PACKAGE, UNKNOWN_ERROR]],
  ['not rightly signed', [DOWNLOADING_PACKAGE, UPDATE_IGNORED]],
])('starts without a mandatory update that is %s', async (_, updateStatuses) => {
  const app = await openApp({
    given: () => Object.assign(device, { pendingUpdate: { isMandatory: true }, updateStatuses }),
  });
  expect(isOpen(app)).toBe(true);
  // Both the final status and the end of the sync routine ask for the release, yet it must happen
  // once.
  expect(releases(app)).toBe(1);
  expect(app.state().shared.codepush).toMatchObject({
    syncStatus: updateStatuses.at(-1),
    downloadTotalBytes: expect.any(Number),
  });
});

it('waits for a mandatory update, but not for ever', async () => {
  const updateStatuses = [DOWNLOADING_PACKAGE];
  const app = await openApp({
    given: () => Object.assign(device, { pendingUpdate: { isMandatory: true }, updateStatuses }),
  });
  // The worker gives up after 20 seconds without news. The single downloading status releases
  // nothing, so the start is still held after 10 seconds and goes on by 21.
  await app.wait(10_000);
  expect(releases(app)).toBe(0);
  await app.wait(11_000);
  expect(isOpen(app)).toBe(true);
});

it('starts while an optional update comes, and leaves its progress out of the store', async () => {
  const app = await openApp({
    given: () => Object.assign(device, { pendingUpdate: { isMandatory: false } }),
  });
  expect(isOpen(app)).toBe(true);
  expect(device.calls.updates.sync[0]?.[0]).toBe('ON_NEXT_RESTART');
  // The statuses of an optional update go straight to the log, so the sync does not change this
  // value.
  expect(app.state().shared.codepush.syncStatus).toBe(UP_TO_DATE);
  expect(app.events().filter(name => name.startsWith('code'))).toEqual([
    'code_push_sync_started',
    'code_push_update_downloaded',
    ...Array(5).fill('codepush_status_change'),
  ]);
});

// A failed check leaves the routine early, and a failed sync is turned into UNKNOWN_ERROR. Both
// ways lead to the release.
it.each(['updates.check', 'updates.sync'] as const)('starts when %s fails', async operation => {
  const app = await openApp({
    given: () => {
      device.pendingUpdate = { isMandatory: true };
      device.fail(operation);
    },
  });
  expect(isOpen(app)).toBe(true);
  expect(releases(app)).toBe(1);
  takeFaults();
});

it('takes a start without a connection for no fault of the updates', async () => {
  const app = await openApp({
    given: () => {
      // A failed check is passed over only if the network also reports no connection. Without this
      // line the same failure would count as a fault.
      device.goOffline();
      device.fail('updates.check');
    },
  });
  expect(isOpen(app)).toBe(true);
  expect(takeFaults()).toEqual([]);
});
