/*
 * Builds the records of what a user does and posts them to the backend through writeLog, with
 * INTERACTIONS_PREFIX before each category. Both methods hand over a function that builds the
 * record, so the store is read when that function runs. Both add the same device details, but only
 * interactions carry tracking status, time and the ids of the device.
 */
import { buildApiPayload } from '@/api/endpoint';
import { buildConfig } from '@/config/buildConfig';
import type { SharedState } from '@/state/shared/sharedState';
import { getState } from '@/state/store';
import { INTERACTIONS_PREFIX } from './analyticsEventNames';
import { writeLog } from './backendLog';
import { ErrorCodes, ErrorMessage } from './errorCodes';
import { devLog } from './errorLogger';

const deviceDetails = ({
  codePushVersion,
  devicePlatform,
}: Pick<SharedState, 'codePushVersion' | 'devicePlatform'>) => ({
  appVersion: devicePlatform.versionNumber,
  OS: devicePlatform.deviceOS,
  OSVersion: devicePlatform.osVersion,
  deviceModel: devicePlatform.deviceModel,
  deviceBrand: devicePlatform.deviceBrand,
  isEmulator: devicePlatform.deviceIsEmulator,
  codePushVersion,
});

const toInteraction = (name: string, extra: object) => {
  const { shared, user, pawGate } = getState();
  // The order of the spreads decides who wins. A caller's extra may replace a device detail such
  // as OS, but not the tracking status or the timeStamp, which come after it. In logFenuAction the
  // device details come last and win.
  return {
    category: INTERACTIONS_PREFIX + name,
    appsflyer_id: shared.appsFlyerId,
    device_id: shared.devicePlatform.uniqueId,
    extra: {
      ...deviceDetails(shared),
      ...extra,
      nativeAppTrackingStatus: user?.userData.trackingStatus ?? null,
      ...(buildConfig.PAW_GATE && {
        pawGateEnabledDevice: true,
        pawGateLoggedIn: Boolean(pawGate?.isLoggedIn),
      }),
      timeStamp: Date.now(),
    },
  };
};

/** The backend's logs of what users do. A record that can't be sent is lost, unless the caller looks at the answer. */
export const interactionsApi = {
  async logInteraction(name: string, extra: object) {
    const toRecord = () => buildApiPayload(toInteraction(name, extra));
    const answer = await writeLog('post', 'api/v1/interactions', toRecord);
    // The failure is noted with the interaction's name alone, without its extra, and the answer
    // still goes back to the caller.
    if (!answer.success) {
      devLog(ErrorCodes.INTERACTION, ErrorMessage.INTERACTION, new Error(`interaction failed (${name})`));
    }
    return answer;
  },

  logFenuAction: (category: string, extra: object = {}) =>
    writeLog('post', 'api/v1/fenu_actions', () => ({
      category: INTERACTIONS_PREFIX + category,
      extra: { ...extra, ...deviceDetails(getState().shared) },
    })),
};
