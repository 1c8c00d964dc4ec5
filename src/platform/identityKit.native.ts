/*
 * Wraps the native module for document capture and device fingerprints, which a build may lack. A
 * failing module makes neither method reject: `captureDocuments` answers with a status code,
 * `fingerprint` with undefined.
 */
import { requireOptionalNativeModule } from 'expo';
import { SocureDocVErrorCodes } from '@/config/enumerations';
import type { CaptureOutcome, IdentityKit } from './identityKit';

type NativeKit = {
  captureDocuments(key: string): Promise<{ docUUID?: string; statusCode?: number }>;
  fingerprint?(key: string, context: string): Promise<{ deviceSessionId: string }>;
};

/** Built in only with its key. */
const kit = () => requireOptionalNativeModule<NativeKit>('IdentityKit');

export const identityKit: IdentityKit = {
  async captureDocuments(key): Promise<CaptureOutcome> {
    try {
      // Without the module this is an empty object, so the capture ends as `INVALID_KEY`. A
      // `docUUID` wins over a status code that comes with it.
      const { docUUID, statusCode } = (await kit()?.captureDocuments(key)) ?? {};
      if (docUUID) return { docUUID };
      return { statusCode: statusCode ?? SocureDocVErrorCodes.INVALID_KEY };
    } catch {
      return { statusCode: SocureDocVErrorCodes.UNKNOWN_ERROR };
    }
  },

  async fingerprint(key, context) {
    try {
      return (await kit()?.fingerprint?.(key, context))?.deviceSessionId;
    } catch {
      return undefined;
    }
  },
};
