import { type Backend, type BackendModule, open } from '../backend';

/** It has a token for what the app is told in silence, also where the user wants to see no notifications. */
type Device = {
  os?: string;
  pushToken?: string;
  userId?: string;
  /** Its user lets the app notify them. */
  isAllowed?: boolean;
};
const keptDevices = (backend: Backend) => backend.keep('devices', () => ({}) as Record<string, Device>);

/** By its id. */
export const knownDevice = (backend: Backend, deviceId: string) => keptDevices(backend)[deviceId];

export const deviceOf = (backend: Backend, pushToken?: string) =>
  Object.values(keptDevices(backend)).find(device => pushToken && device.pushToken === pushToken);

export const pushTokensOf = (backend: Backend, userId: string, exceptDeviceId?: string) =>
  Object.entries(keptDevices(backend)).flatMap(([id, { pushToken, ...device }]) =>
    device.userId === userId && pushToken && id !== exceptDeviceId ? [pushToken] : [],
  );

/** Whether notifications reach somebody on any of their devices. */
export const isAllowedToNotify = (backend: Backend, userId: string) =>
  Object.values(keptDevices(backend)).some(
    device => device.userId === userId && device.pushToken && device.isAllowed,
  );

/** A device that has logged out gets no pushes for whoever used it. */
export function forgetPushToken(backend: Backend, token?: string) {
  for (const device of Object.values(keptDevices(backend))) {
    if (token && device.pushToken === token) delete device.pushToken;
  }
}

/** The adverts that somebody has come by: by device, and by person. */
export const attributionsOf = (backend: Backend) =>
  backend.keep('attributions', () => ({}) as Record<string, Record<string, string | undefined>[]>);

/** Devices, their push tokens, and the adverts that led to their installations. */
export const devices: BackendModule = backend => {
  const known = keptDevices(backend);
  const attributions = attributionsOf(backend);

  const toList = (records: object[] = []) => ({
    data: records.map((attributes, i) => ({
      id: String(i + 1),
      type: 'apps-flyer-attribution-record',
      attributes,
    })),
  });

  return {
    'POST api/v1/devices': open(({ deviceId, headers }) => {
      known[deviceId] = { ...known[deviceId], os: headers['device-os'] };
    }),
    'POST api/v1/fcm_tokens': ({ deviceId, userId, body }) => {
      known[deviceId] = {
        ...known[deviceId],
        userId,
        pushToken: body.fcm_token,
        isAllowed: body.push_enabled,
      };
    },
    'GET api/v1/apps_flyer_attribution_records/device_records': open(({ deviceId }) =>
      toList(attributions[deviceId]),
    ),
    'GET api/v1/apps_flyer_attribution_records': ({ userId }) => toList(attributions[userId]),
  };
};
