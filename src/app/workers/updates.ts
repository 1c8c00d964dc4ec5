import { channel } from 'redux-saga';
import { call, delay, put, race, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { isCodepushDisabled } from '@/config/buildConfig';
import { SyncStatus } from '@/config/syncStatus';
import { navigationIsReadyRef } from '@/navigation/navigationRefs';
import { network } from '@/platform/network';
import { type DownloadProgress, updates } from '@/platform/updates';
import {
  codePushComplete,
  navigationReady,
  setCodePushDowloadProgress,
  setCodePushSyncStatus,
  setCodePushVersion,
} from '@/state/shared/actions';
import { guarded, startAll, takeLatest } from '@/state/workers';

const syncStatusNames = Object.fromEntries(
  Object.entries(SyncStatus).map(([name, status]) => [status, name.toLowerCase()]),
) as Record<SyncStatus, string>;

const LONGEST_SILENCE = 20_000;

/** Stands for the whole where only the share of it is known that has come. */
const UNKNOWN_SIZE = 100;

const logStatus = (status: SyncStatus) =>
  logEventDeprecated(AnalyticEvents.CODEPUSH_STATUS_CHANGE, {
    status: syncStatusNames[status],
    timestamp: Date.now(),
  });

function* getCodePushVersion() {
  const runningPackage = yield* call(updates.runningPackage);
  if (runningPackage) yield* put(setCodePushVersion(runningPackage.label));
}

const RELEASING = new Set<SyncStatus>([
  SyncStatus.UP_TO_DATE,
  SyncStatus.UNKNOWN_ERROR,
  // An update that was turned down, or that has no valid signature, never installs.
  SyncStatus.UPDATE_IGNORED,
]);

/** Without a connection there is nothing to find out, which is no fault. */
async function checkQuietly() {
  try {
    return { pending: await updates.check() };
  } catch (error) {
    if ((await network.current()).isConnected) throw error;
    return undefined;
  }
}

/** Ends when nothing has been heard of an update for long. */
function* longSilence() {
  const news = [setCodePushSyncStatus.type, setCodePushDowloadProgress.type];
  for (let isSilent = false; !isSilent; ) {
    const { heard } = yield* race({ heard: take(news), silence: delay(LONGEST_SILENCE) });
    isSilent = !heard;
  }
}

/**
 * Decides whether the start waits for an update: only for one that is mandatory. Whatever happens to the check or
 * the sync, the start goes on, once.
 */
export function* updatesWorker() {
  const statuses = channel<SyncStatus>();
  const progress = channel<DownloadProgress>();
  let isReleased = false;

  function* release() {
    if (isReleased) return;
    isReleased = true;
    yield* put(codePushComplete());
  }

  function* codePushSync() {
    isReleased = false;
    logEventDeprecated(AnalyticEvents.CODE_PUSH_SYNC_STARTED);
    if (!isCodepushDisabled()) yield* guarded(checkAndSync)();
    yield* release();
  }

  function* checkAndSync() {
    const { check } = yield* race({
      check: call(checkQuietly),
      silence: delay(LONGEST_SILENCE),
    });
    if (!check) return;
    logEventDeprecated(AnalyticEvents.CODE_PUSH_UPDATE_DOWNLOADED);
    if (!check.pending) return;
    const { isMandatory } = check.pending;
    if (!isMandatory) yield* release();
    const onStatus = isMandatory ? statuses.put : logStatus;
    updates
      .sync(isMandatory ? 'IMMEDIATE' : 'ON_NEXT_RESTART', onStatus, progress.put)
      .catch(() => onStatus(SyncStatus.UNKNOWN_ERROR));
    if (isMandatory) yield* longSilence();
  }

  function* onCodePushSyncChange({ payload: status }: ReturnType<typeof setCodePushSyncStatus>) {
    logStatus(status);
    if (RELEASING.has(status)) yield* release();
  }

  function* downloadProgressListener() {
    for (let isFirst = true; ; isFirst = false) {
      const received = yield* take(progress);
      if (isFirst && received.totalBytes !== UNKNOWN_SIZE) {
        logEventDeprecated(AnalyticEvents.CODEPUSH_STATUS_CHANGE, { downloadSizeBytes: received.totalBytes });
      }
      yield* put(setCodePushDowloadProgress(received));
    }
  }

  function* syncStatusListener() {
    for (;;) yield* put(setCodePushSyncStatus(yield* take(statuses)));
  }

  yield* startAll([getCodePushVersion]);
  yield* takeLatest(navigationReady, codePushSync);
  // The workers may have started later than the navigator.
  if (navigationIsReadyRef.current) yield* startAll([codePushSync]);
  yield* takeLatest(setCodePushSyncStatus, onCodePushSyncChange);
  yield* startAll([downloadProgressListener, syncStatusListener]);
}
