/*
 * Asks Android for the camera or the microphone while the app runs, and boils the answer down to a
 * boolean.
 */
import { type Permission, PermissionsAndroid, type Rationale } from 'react-native';

const ask = async (permission: Permission, rationale: Rationale) => {
  try {
    const answer = await PermissionsAndroid.request(permission, rationale);
    // A plain refusal and "never ask again" both come out as false.
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  } catch {
    // A request that rejects counts as a refusal, so callers need no catch of their own.
    return false;
  }
};

const buttons = { buttonNegative: 'Cancel', buttonPositive: 'OK' };

/** Whether the user lets the app use the camera. */
export const requestCameraPermission = () =>
  ask('android.permission.CAMERA', {
    title: 'Fenu Would Like To Access Camera',
    message: 'This lets you upload photos of your ID for verification purposes.',
    ...buttons,
  });

export const requestRecordAudioPermission = () =>
  ask('android.permission.RECORD_AUDIO', {
    title: 'Fenu Would Like To Access Microphone',
    message: 'This lets you upload video for ID verification purposes.',
    ...buttons,
  });
