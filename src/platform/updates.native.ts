import { SyncStatus } from '@/config/syncStatus';
import { storage } from './storage';
import type { DownloadProgress, Updates } from './updates';

type Kit = typeof import('expo-updates');
const kit = (): Kit => require('expo-updates');

/** What the update was published with: the `extra` of its app.config.js. */
const extraOf = (manifest: Partial<Kit['manifest']> | undefined) =>
  manifest && 'extra' in manifest ? manifest.extra?.expoClient?.extra : undefined;

/** Only builds for staff declare this header, in app.config.js: the kit sends no other, whatever it was told before. */
const DEPLOYMENT = 'Deployment-Key';
const INSTALLED = 'fenu.deployment';

/** The kit keeps the answer for later starts, too. Without a key, it is what has been installed. */
async function askFor(deployment?: string) {
  if (process.env.EXPO_PUBLIC_ENV === 'production') return;
  const key = deployment ?? (await storage.getItem(INSTALLED));
  kit().setUpdateRequestHeadersOverride(key ? { [DEPLOYMENT]: key } : null);
}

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

  async check(deployment) {
    const { isEnabled, checkForUpdateAsync } = kit();
    if (!isEnabled) return null;
    await askFor(deployment);
    try {
      const { isAvailable, isRollBackToEmbedded, manifest } = await checkForUpdateAsync();
      if (!isAvailable && !isRollBackToEmbedded) return null;
      const { isMandatory, description, updateLabel } = extraOf(manifest) ?? {};
      return { isMandatory: isMandatory === true, description: description ?? updateLabel };
    } finally {
      // The next start must not install what was only looked at.
      if (deployment) await askFor();
    }
  },

  async sync(mode, onStatus, onProgress, deployment) {
    const { addUpdatesStateChangeListener, fetchUpdateAsync, reloadAsync } = kit();
    const listener = addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) onProgress(toProgress(context.downloadProgress));
    });
    try {
      onStatus(SyncStatus.DOWNLOADING_PACKAGE);
      await askFor(deployment);
      const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync();
      if (!isNew && !isRollBackToEmbedded) return onStatus(SyncStatus.UP_TO_DATE);
      onStatus(SyncStatus.INSTALLING_UPDATE);
      if (deployment) await storage.setItem(INSTALLED, deployment);
      onStatus(SyncStatus.UPDATE_INSTALLED);
      if (mode === 'IMMEDIATE') await reloadAsync();
    } catch {
      onStatus(SyncStatus.UNKNOWN_ERROR);
    } finally {
      listener.remove();
      if (deployment) await askFor();
    }
  },
};
