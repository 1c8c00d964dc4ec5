/**
 * The contract for asking permission to track: a promise of a plain text, such as 'authorized' or
 * 'unavailable'.
 */
export type TrackingPermission = { request(): Promise<string> };

export declare const trackingPermission: TrackingPermission;
