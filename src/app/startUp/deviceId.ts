/*
 * Settles the two ids of the device in the store. On iOS the keychain and the state are compared,
 * and whichever lacks an id gets it from the other; elsewhere the state alone decides. Failures of
 * the keychain come back as a result without success, so the store gets an id even then. The state
 * has to be restored before generateDeviceId runs, as an id that isn't there yet counts as
 * missing.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { buildResponseObject } from '@/api/endpoint';
import { randomness } from '@/platform/randomness';
import { secureStorage } from '@/platform/secureStorage';
import { platformUtils } from '@/state/deviceInformation';
import { setDeviceIds } from '@/state/shared/actions';
import { selectDeviceId } from '@/state/shared/selectors';
import { select } from '@/state/workers';

/**
 * Installed apps have their id under this name; with another one it would no longer be found.
 */
export const EncryptedDataKeys = { DEVICE_ID_KEY: 'fenu_app_device_id' } as const;

const storeData = (key: string, value: string) =>
  secureStorage.setItem(key, value).then(
    () => buildResponseObject(true),
    () => buildResponseObject(false),
  );

/**
 * A failed read carries no data and is treated further on like an empty keychain; only the logged
 * status differs.
 */
const retrieveData = (key: string) =>
  secureStorage.getItem(key).then(
    data => buildResponseObject<string | null>(true, data),
    () => buildResponseObject<string | null>(false),
  );

const { DEVICE_TOKEN_GENERATION, DEVICE_ENCRYPTED_TOKEN_RETRIEVED } = AnalyticEvents;
const { DEVICE_ENCRYPTED_TOKEN_STORED, DEVICE_EXISTING_TOKEN_DETECTED } = AnalyticEvents;

/**
 * A failed write is logged as stored: false and stops nothing.
 */
function* keepInKeychain(id: string) {
  const { success: stored } = yield* call(storeData, EncryptedDataKeys.DEVICE_ID_KEY, id);
  logEventDeprecated(DEVICE_ENCRYPTED_TOKEN_STORED, { stored, inState: false });
}

/** The keychain outlives the app on iOS: an id found there is this device's, however often it is reinstalled. */
function* generateOrRetrieveDeviceIdFromKeychain(newDeviceId: string) {
  const { success, data } = yield* call(retrieveData, EncryptedDataKeys.DEVICE_ID_KEY);
  const inKeychain = data || '';
  const inState = yield* select(selectDeviceId);
  logEventDeprecated(DEVICE_ENCRYPTED_TOKEN_RETRIEVED, { status: success ? 'success' : 'error' });

  // The two may differ, and neither replaces the other.
  if (inKeychain && inState) {
    yield* put(setDeviceIds({ deviceId: inState, devicePersistedId: inKeychain }));
    logEventDeprecated(DEVICE_EXISTING_TOKEN_DETECTED);
  } else if (inState) {
    yield* keepInKeychain(inState);
    yield* put(setDeviceIds({ deviceId: inState, devicePersistedId: inState }));
  } else {
    // The new id is used only when both places are empty.
    const id = inKeychain || newDeviceId;
    if (!inKeychain) {
      logEventDeprecated(DEVICE_TOKEN_GENERATION, { status: 'success', newDeviceId });
      yield* keepInKeychain(newDeviceId);
    }
    yield* put(setDeviceIds({ deviceId: id, devicePersistedId: id }));
    logEventDeprecated(DEVICE_ENCRYPTED_TOKEN_STORED, { inState: true });
  }
}

export function* generateDeviceId() {
  const newDeviceId = randomness.uuid();
  if (platformUtils.isIOS()) {
    yield* generateOrRetrieveDeviceIdFromKeychain(newDeviceId);
  } else if (!(yield* select(selectDeviceId))) {
    logEventDeprecated(DEVICE_TOKEN_GENERATION, { status: newDeviceId ? 'success' : 'error', newDeviceId });
    yield* put(setDeviceIds({ deviceId: newDeviceId, devicePersistedId: newDeviceId }));
  }
}
