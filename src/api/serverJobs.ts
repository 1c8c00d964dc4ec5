import { reportFault } from '@/state/faults';
import { currentVisit } from '@/state/visits';
import { timeout } from '@/utils/timeout';
import type { ApiCall, ApiResponse } from './endpoint';
import { type Configuration, HttpError, METHOD } from './exchange';
import { http } from './http';
import { AsyncJobStatus } from './jobEnumerations';
import type { ServerError } from './jobErrors';
import { toRecord } from './records';

type JobRecord = {
  status: string;
  extra?: { 'failure-reason'?: string; errors?: ServerError[]; [field: string]: unknown };
};

type AsyncJobResult = {
  payload: JobRecord;
  status: string;
  errors?: ServerError[];
  failureReason?: string;
};

/** Between two looks, in milliseconds. */
export const POLL_PAUSE = 3000;
/** So many answers in a row may get lost on the way: they say nothing of the job. */
const MOST_LOST = 5;

const asyncJobsUrls = {
  statusCheck: (id: string) => `/api/v1/async_submission_logs/${encodeURIComponent(id)}`,
};

/** How long a page waits for a job that moves no money, in milliseconds: one that never ends keeps no button busy. */
export const LONGEST_JOB = 60_000;

/** One answer on the way says nothing of the job, unless it is that there is none. */
const saysThatThereIsNone = (error: unknown) => error instanceof HttpError && error.answer?.status === 404;

type Patience = {
  /** So many answers in a row may get lost. */
  mostLost?: number;
  /** Milliseconds. */
  longest?: number;
};

/** Asks until the job has ended, or whoever began it has left. */
export async function untilItEnds(id: string, { mostLost = Infinity, longest = Infinity }: Patience = {}) {
  const visit = currentVisit();
  const begun = Date.now();
  const poll: Configuration = { method: METHOD.GET, path: asyncJobsUrls.statusCheck(id) };
  for (let lost = 0, asked = 1; ; asked++, await timeout(POLL_PAUSE)) {
    if (visit !== currentVisit()) throw new HttpError('Whoever began the job has left', poll);
    try {
      const { data } = await http.request<{ data?: { attributes?: JobRecord } } | undefined>(poll);
      const job = data?.data?.attributes;
      if (!job?.status) throw new HttpError('The answer tells nothing of the job', poll);
      if (job.status !== AsyncJobStatus.PENDING) return job;
      lost = 0;
    } catch (error) {
      if (saysThatThereIsNone(error) || ++lost > mostLost) throw error;
    }
    // A phone that has slept for long asks once more. Whoever sets the clock back doesn't wait for longer.
    if (Math.max(Date.now() - begun, asked * POLL_PAUSE) > longest)
      throw new HttpError('The job takes too long', poll);
  }
}

/** Follows a job that the backend does in the background. */
async function waitForJob(id: string): Promise<AsyncJobResult> {
  const payload = await untilItEnds(id, { mostLost: MOST_LOST });
  const { status, extra } = payload;
  if (status === AsyncJobStatus.SUCCESS) return { payload, status };
  if (!extra) throw new Error('A failed job says nothing of its failure');
  return { payload, errors: extra.errors ?? [], status, failureReason: extra['failure-reason'] ?? '' };
}

export type JobDocument = { data: { id: string } };
export type JobFailure = {
  failureReason?: string;
  friendlyErrorMessages?: string[];
  errors?: { reason?: string; detail?: string; message?: string }[];
};

/** What an ended job says, as any other answer. */
export const toResponse = <Extra>(job: JobRecord): ApiResponse<Extra> => {
  const { status, extra, errors } = toRecord(job);
  if (status === AsyncJobStatus.SUCCESS) return { success: true, data: extra as Extra };
  return { success: false, errors: { errors, ...(extra as object) }, kind: 'refused' };
};

/**
 * A write that goes on as a job and moves no money. However many answers get lost on the way, only the job itself tells
 * how it ended, unless that takes too long. What it adds to its end comes in camel case.
 */
export async function endpointWithJob<Extra = object>(
  call: ApiCall<JobDocument>,
  longest = LONGEST_JOB,
): Promise<ApiResponse<Extra>> {
  try {
    const { data } = (await (typeof call === 'function' ? call() : call)).data;
    return toResponse(await untilItEnds(data.id, { longest }));
  } catch (error) {
    if (!(error instanceof HttpError)) reportFault(error);
    if (saysThatThereIsNone(error)) return { success: false, kind: 'no_answer' };
    return { success: false, kind: error instanceof HttpError ? error.kind : 'nonsense' };
  }
}

export const asyncJobsApi = { waitForJob };
