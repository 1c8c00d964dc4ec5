import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { secureStorage } from '@/platform/secureStorage';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { getState } from '@/state/store';

export const SESSIONS = 'mobile_sessions';
export const OWED_LOG_OUT = 'fenu_owed_log_out';

async function readOwed(): Promise<{ fcmToken?: string } | undefined> {
  try {
    return JSON.parse((await secureStorage.getItem(OWED_LOG_OUT)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * Until a log-out has reached the backend, the old session goes on there, and so do its pushes to this phone. Gives the
 * push token; an attempt that the end of the app has cut off may have known it, when this one doesn't.
 */
export async function oweLogOut(knownToken?: string | null) {
  const fcmToken = knownToken ?? (await readOwed())?.fcmToken;
  await secureStorage.setItem(OWED_LOG_OUT, JSON.stringify({ fcmToken })).catch(() => {});
  return fcmToken;
}

const forgetLogOut = () => secureStorage.removeItem(OWED_LOG_OUT).catch(() => {});

export async function endSession(fcmToken?: string) {
  const params = { fcm_token: fcmToken };
  const { success, data } = await endpoint(http.delete(SESSIONS, { params }));
  if (success) await forgetLogOut();
  return data;
}

/** Makes up for a log-out that has not got through. */
export async function payLogOut() {
  const owed = await readOwed();
  if (!owed) return;
  // The request names only the device: it would end the session of whoever has signed in since.
  if (isAuthenticatedUser(getState())) await forgetLogOut();
  else await endSession(owed.fcmToken);
}
