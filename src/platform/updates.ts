import type { SyncStatus } from '@/config/syncStatus';

export type InstallMode = 'IMMEDIATE' | 'ON_NEXT_RESTART';
/** Where only the received share is known, the whole counts as 100. */
export type DownloadProgress = { totalBytes: number; receivedBytes: number };

/** Replaces the app's scripts over the air. Only packages with a valid signature are ever run. */
export type Updates = {
  runningPackage(): Promise<{ label: string } | null>;
  check(): Promise<{ isMandatory: boolean } | null>;
  sync(
    mode: InstallMode,
    onStatus: (status: SyncStatus) => void,
    onProgress: (progress: DownloadProgress) => void,
  ): Promise<void>;
};

export declare const updates: Updates;
