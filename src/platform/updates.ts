import type { SyncStatus } from '@/config/syncStatus';

export type InstallMode = 'IMMEDIATE' | 'ON_NEXT_RESTART';
/** Where only the received share is known, the whole counts as 100. */
export type DownloadProgress = { totalBytes: number; receivedBytes: number };

export type PendingUpdate = { isMandatory: boolean; description?: string };

/**
 * Replaces the app's scripts over the air. Only packages with a valid signature are ever run. They come from the build's
 * own deployment, or from the one that staff have installed; a key names another one.
 */
export type Updates = {
  runningPackage(): Promise<{ label: string } | null>;
  check(deployment?: string): Promise<PendingUpdate | null>;
  sync(
    mode: InstallMode,
    onStatus: (status: SyncStatus) => void,
    onProgress: (progress: DownloadProgress) => void,
    deployment?: string,
  ): Promise<void>;
};

export declare const updates: Updates;
