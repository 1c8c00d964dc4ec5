import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';

/** A way in for testers, who have no mailbox for the addresses that they make up. */
export type StagingAuthentication = { token: string; authDeeplink: string };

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
