import { SyncStatus } from '@/config/syncStatus';
import type { DownloadProgress, Updates } from './updates';

type Kit = typeof import('expo-updates');
const kit = (): Kit => require('expo-updates');

/** What the update was published with: the `extra` of its app.config.js. */
const extraOf = (manifest: Partial<Kit['manifest']> | undefined) =>
  manifest && 'extra' in manifest ? manifest.extra?.expoClient?.extra : undefined;

/** The kit tells only how much of the whole has come. */
const toProgress = (share: number): DownloadProgress => ({ totalBytes: 100, receivedBytes: share * 100 });

/**
 * The kit refuses whatever is not signed for the certificate in the installed app. An app that was built without a
 * certificate has no updates: see app.config.js.
 */
export const updates: Updates = {
  async runningPackage() {
    const { isEnabled, isEmbeddedLaunch, manifest, updateId } = kit();
    if (!isEnabled || isEmbeddedLaunch || !updateId) return null;
    return { label: extraOf(manifest)?.updateLabel ?? updateId };
  },

  async check() {
    const { isEnabled, checkForUpdateAsync } = kit();
    if (!isEnabled) return null;
    const { isAvailable, isRollBackToEmbedded, manifest } = await checkForUpdateAsync();
    if (!isAvailable && !isRollBackToEmbedded) return null;
    return { isMandatory: extraOf(manifest)?.isMandatory === true };
  },

  async sync(mode, onStatus, onProgress) {
    const { addUpdatesStateChangeListener, fetchUpdateAsync, reloadAsync } = kit();
    const listener = addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) onProgress(toProgress(context.downloadProgress));
    });
    try {
      onStatus(SyncStatus.DOWNLOADING_PACKAGE);
      const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync();
      if (!isNew && !isRollBackToEmbedded) return onStatus(SyncStatus.UP_TO_DATE);
      onStatus(SyncStatus.INSTALLING_UPDATE);
      onStatus(SyncStatus.UPDATE_INSTALLED);
      if (mode === 'IMMEDIATE') await reloadAsync();
    } catch {
      onStatus(SyncStatus.UNKNOWN_ERROR);
    } finally {
      listener.remove();
    }
  },
};
