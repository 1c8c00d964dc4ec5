import { buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';

export const AppOpenSource = { FROM_PUSH: 'from_push', ORGANIC: 'organic' } as const;
export type AppOpenSource = (typeof AppOpenSource)[keyof typeof AppOpenSource];

/** The device's push token and how the app was opened, for the backend. A failure is nobody's concern. */
export const firebaseApi = {
  setFcmToken: async ({ token, pushEnabled }: { token: string; pushEnabled: boolean }) =>
    (await endpoint(http.post('api/v1/fcm_tokens', { fcm_token: token, push_enabled: pushEnabled }))).data,
  logAppOpen: async (source: AppOpenSource) =>
    (await endpoint(http.post('api/v1/app_opens', buildApiPayload({ source })))).data,
};
