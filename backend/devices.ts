/*
 * Remembers in the backend's store which system, user and push token belong to a device, and lists
 * the advert records kept for a device or a user. Registration and token requests merge into one
 * entry, so either may come first.
 */
import { type BackendModule, open } from './backend';

/** Devices, their push tokens, and the adverts that led to their installations. */
export const devices: BackendModule = backend => {
  const known = backend.keep(
    'devices',
    () => ({}) as Record<string, { os?: string; pushToken?: string; userId?: string }>,
  );
  // Looked up by device id in one route and by user id in the other; an unknown key gives an empty
  // list.
  const attributions = backend.keep('attributions', () => ({}) as Record<string, { 'ad-feature': string }[]>);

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
      // The spread keeps the system that was registered. Without push_enabled the old token is
      // cleared.
      known[deviceId] = {
        ...known[deviceId],
        userId,
        pushToken: body.push_enabled ? body.fcm_token : undefined,
      };
    },
    'GET api/v1/apps_flyer_attribution_records/device_records': open(({ deviceId }) =>
      toList(attributions[deviceId]),
    ),
    'GET api/v1/apps_flyer_attribution_records': ({ userId }) => toList(attributions[userId]),
  };
};
