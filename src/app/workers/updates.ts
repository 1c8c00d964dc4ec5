import { type Channel, channel } from 'redux-saga';
import { call, put, spawn, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { isCodepushDisabled } from '@/config/buildConfig';
import { SyncStatus } from '@/config/syncStatus';
import { type DownloadProgress, updates } from '@/platform/updates';
import { reportFault } from '@/state/faults';
import {
  codePushComplete,
  navigationReady,
  setCodePushDowloadProgress,
  setCodePushSyncStatus,
  setCodePushVersion,
} from '@/state/shared/actions';
import { guarded, startAll, takeLatest } from '@/state/workers';

export const syncStatusNames = Object.fromEntries(
  Object.entries(SyncStatus).map(([name, status]) => [status, name.toLowerCase()]),
) as Record<SyncStatus, string>;

const logStatus = (status: SyncStatus) =>
  logEventDeprecated(AnalyticEvents.CODEPUSH_STATUS_CHANGE, {
    status: syncStatusNames[status],
    timestamp: Date.now(),
  });

function* getCodePushVersion() {
  const runningPackage = yield* call(updates.runningPackage);
  if (runningPackage) yield* put(setCodePushVersion(runningPackage.label));
}

/**
 * Decides whether the start waits for an update: only for one that is mandatory. Whatever happens to the check or
 * the sync, the start goes on.
 */
const codePushSync = (statuses: Channel<SyncStatus>, progress: Channel<DownloadProgress>) =>
  function* () {
    let isReleased = false;
    function* release() {
      if (isReleased) return;
      isReleased = true;
      yield* put(codePushComplete());
    }

    logEventDeprecated(AnalyticEvents.CODE_PUSH_SYNC_STARTED);
    if (isCodepushDisabled()) {
      yield* release();
      return;
    }
    try {
      const pending = yield* call(updates.check);
      logEventDeprecated(AnalyticEvents.CODE_PUSH_UPDATE_DOWNLOADED);
      if (!pending?.isMandatory) yield* release();
      if (!pending) return;
      const { isMandatory } = pending;
      yield* call(() =>
        updates.sync(
          isMandatory ? 'IMMEDIATE' : 'ON_NEXT_RESTART',
          isMandatory ? statuses.put : logStatus,
          progress.put,
        ),
      );
    } catch (error) {
      reportFault(error);
      yield* release();
    }
  };

const RELEASING = new Set<SyncStatus>([
  SyncStatus.UP_TO_DATE,
  SyncStatus.UNKNOWN_ERROR,
  // An update that was turned down, or that has no valid signature, never installs.
  SyncStatus.UPDATE_IGNORED,
]);

function* onCodePushSyncChange({ payload: status }: ReturnType<typeof setCodePushSyncStatus>) {
  logStatus(status);
  if (RELEASING.has(status)) yield* put(codePushComplete());
}

export function* updatesWorker() {
  const statuses = channel<SyncStatus>();
  const progress = channel<DownloadProgress>();

  yield* spawn(guarded(getCodePushVersion));
  yield* takeLatest(navigationReady, codePushSync(statuses, progress));
  yield* takeLatest(setCodePushSyncStatus, onCodePushSyncChange);
  yield* startAll([
    function* progressListener() {
      for (let isFirst = true; ; isFirst = false) {
        const received = yield* take(progress);
        if (isFirst) {
          logEventDeprecated(AnalyticEvents.CODEPUSH_STATUS_CHANGE, {
            downloadSizeBytes: received.totalBytes,
          });
        }
        yield* put(setCodePushDowloadProgress(received));
      }
    },
    function* statusListener() {
      for (;;) yield* put(setCodePushSyncStatus(yield* take(statuses)));
    },
  ]);
}
