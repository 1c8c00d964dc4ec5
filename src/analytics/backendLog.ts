import { type ApiResponse, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { timeout } from '@/api/serverJobs';

const LONGEST_HOLD = 3000;

let hold: Promise<unknown> | undefined;
let release = () => {};

/** While the app starts, its first screen goes before its logs: each would hold it up a little. */
export function holdLogs() {
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  hold = Promise.race([released, timeout(LONGEST_HOLD)]);
}

export const releaseLogs = () => release();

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
      await hold;
      return http[method]<unknown>(path, record);
    })(),
  );
