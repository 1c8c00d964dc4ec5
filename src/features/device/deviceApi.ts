import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { type Document, deserializeJsonList } from '@/api/records';
import type { AdFeature } from '@/config/enumerations';

/** An advertising campaign that led to this installation. */
export type DeviceAttribution = { adFeature?: AdFeature; [attribute: string]: unknown };

export const deviceApi = {
  /** The headers say which device it is. A visitor's configuration is asked for afterwards. */
  post: () => endpoint(http.post('api/v1/devices'), () => undefined),
  attributions: () =>
    endpoint(
      http.get<Document>('api/v1/apps_flyer_attribution_records/device_records'),
      list => deserializeJsonList(list, true) as DeviceAttribution[],
    ),
};
