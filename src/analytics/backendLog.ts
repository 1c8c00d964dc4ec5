import { type ApiResponse, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { untilFirstPage } from '@/state/firstPage';

const LONGEST_HOLD = 3000;

/**
 * Writes one record to a log of the backend's. The record is made in here, at once: even one that can't be made
 * or written (a pressed button's event among the details, say) only gives an answer without success.
 */
export const writeLog = (
  method: 'post' | 'patch',
  path: string,
  toRecord: () => object,
): Promise<ApiResponse<unknown>> =>
  endpoint(
    (async () => {
      const record = toRecord();
      await untilFirstPage(LONGEST_HOLD);
      return http[method]<unknown>(path, record);
    })(),
  );
