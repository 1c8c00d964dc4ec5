import type { TrackingPermission } from './trackingPermission';

/** No advertising identifier exists here that anybody could allow or forbid. */
export const trackingPermission: TrackingPermission = { request: async () => 'unavailable' };
