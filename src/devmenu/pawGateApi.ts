/*
 * Requests a staging sign-in for an address and a device, and translates between the backend's
 * snake_case and the app's camelCase, so that callers see only StagingAuthentication.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import type { StagingAuthentication } from './pawGateRecords';

export const pawGateApi = {
  authenticateStagingUser: ({ email, deviceToken }: { email: string; deviceToken: string }) =>
    endpoint(
      http.post<{ token: string; auth_deeplink: string }>('api/v1/personas/email_authentications', {
        email,
        device_token: deviceToken,
      }),
      ({ token, auth_deeplink }): StagingAuthentication => ({ token, authDeeplink: auth_deeplink }),
    ),
};
