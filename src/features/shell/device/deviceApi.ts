import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import type { Document } from '@/api/records';
import { toAttributions } from '@/features/profile/user/userApi';

export const deviceApi = {
  /** The headers say which device it is. A visitor's configuration is asked for afterwards. */
  post: () => endpoint(http.post('api/v1/devices'), () => undefined),
  /** The advertising campaigns that led to this installation. */
  attributions: () =>
    endpoint(http.get<Document>('api/v1/apps_flyer_attribution_records/device_records'), toAttributions),
};
