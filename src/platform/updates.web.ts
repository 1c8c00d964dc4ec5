import { SyncStatus } from '@/config/syncStatus';
import { timeout } from '@/utils/timeout';
import type { Updates } from './updates';

const PENDING = 'fenu.pendingUpdate';
const RUNNING = 'fenu.runningPackage';
const STEPS = 10;

/**
 * No update is ever pending, unless the address asks to play one: `?update=mandatory` or `?update=optional`, in a
 * build that has updates on.
 */
function findPending(deployment = '') {
  const asked = new URLSearchParams(window.location.search).get('update');
  // It installs once: the address keeps asking after the restart.
  if (asked && sessionStorage.getItem(PENDING + deployment) !== `installed ${asked}`) return asked;
  return undefined;
}

export const updates: Updates = {
  async runningPackage() {
    const label = localStorage.getItem(RUNNING);
    return label ? { label } : null;
  },

  async check(deployment) {
    const pending = findPending(deployment);
    return pending
      ? { isMandatory: pending === 'mandatory', description: 'An update to practise with' }
      : null;
  },

  async sync(mode, onStatus, onProgress, deployment = '') {
    const pending = findPending(deployment);
    onStatus(SyncStatus.CHECKING_FOR_UPDATE);
    if (!pending) return onStatus(SyncStatus.UP_TO_DATE);

    onStatus(SyncStatus.DOWNLOADING_PACKAGE);
    for (let step = 1; step <= STEPS; step++) {
      await timeout(200);
      onProgress({ totalBytes: 1_000_000, receivedBytes: (step * 1_000_000) / STEPS });
    }
    onStatus(SyncStatus.INSTALLING_UPDATE);
    sessionStorage.setItem(PENDING + deployment, `installed ${pending}`);
    localStorage.setItem(RUNNING, 'v2');
    onStatus(SyncStatus.UPDATE_INSTALLED);
    if (mode === 'IMMEDIATE') window.location.reload();
  },
};
