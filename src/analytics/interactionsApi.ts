import { type ApiResponse, buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { buildConfig } from '@/config/buildConfig';
import type { SharedState } from '@/state/shared/sharedState';
import { getState } from '@/state/store';
import { INTERACTIONS_PREFIX } from './analyticsEventNames';

type Details = Record<string, unknown>;

export const deviceDetails = ({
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

/** The backend's logs of what users do. A record that can't be sent is lost: nothing waits for it or is told. */
export const interactionsApi = {
  async logInteraction(name: string, extra: object): Promise<unknown> {
    const { shared, user, pawGate } = getState();
    const interaction = {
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
    return (await endpoint(http.post('api/v1/interactions', buildApiPayload(interaction)))).data;
  },

  logFenuAction: (category: string, extra: Details = {}): Promise<ApiResponse> =>
    endpoint(
      http.post('api/v1/fenu_actions', {
        category: INTERACTIONS_PREFIX + category,
        extra: { ...extra, ...deviceDetails(getState().shared) },
      }),
      () => undefined,
    ),
};
