import type { JobFailure } from '@/api/serverJobs';

export const DEFAULT_ASYNC_JOB_ERROR = 'Something went wrong. Please try again.';

/** What the first error says: the others add nothing that helps. */
export function getAsyncJobErrorMessage(errors?: JobFailure['errors'], fallback = DEFAULT_ASYNC_JOB_ERROR) {
  const [first] = errors ?? [];
  return first?.reason || first?.detail || first?.message || fallback;
}
