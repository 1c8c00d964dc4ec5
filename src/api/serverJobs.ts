import { reportFault } from '@/state/faults';
import { currentVisit } from '@/state/visits';
import type { ApiResponse } from './endpoint';
import { type Answer, type Configuration, type FailureKind, HttpError, METHOD } from './exchange';
import { http } from './http';
import { AsyncJobErrorType, AsyncJobFormErrorField, AsyncJobStatus } from './jobEnumerations';
import { hyphenatedObjectPropsToCamelCase } from './records';

type ServerError = { field?: string; code: string };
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

/** An error as a form shows it: of the whole request, or of one field. */
type AsyncJobError =
  | { type: typeof AsyncJobErrorType.NORMAL; reason: string }
  | { type: typeof AsyncJobErrorType.FORM_ERROR; field: string; message: string };

const POLL_PAUSE = 3000;
/** So many answers in a row may get lost on the way: they say nothing of the job. */
const MOST_LOST = 5;

export const timeout = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

const asyncJobsUrls = {
  statusCheck: (id: string) => `/api/v1/async_submission_logs/${encodeURIComponent(id)}`,
};

/** How long a page waits for a job that moves no money, in milliseconds: one that never ends keeps no button busy. */
export const LONGEST_JOB = 60_000;

/** Asks until the job has ended, or whoever began it has left. A lost answer says nothing of the job. */
async function untilItEnds(
  id: string,
  mostLost: number,
  longest = Number.POSITIVE_INFINITY,
): Promise<JobRecord> {
  const visit = currentVisit();
  const end = Date.now() + longest;
  const poll: Configuration = { method: METHOD.GET, path: asyncJobsUrls.statusCheck(id) };
  for (let lost = 0; ; await timeout(POLL_PAUSE)) {
    if (visit !== currentVisit()) throw new HttpError('Whoever began the job has left', poll);
    if (Date.now() > end) throw new HttpError('The job takes too long', poll);
    try {
      const { attributes } = (await http.request<{ data: { attributes: JobRecord } }>(poll)).data.data;
      if (attributes.status !== AsyncJobStatus.PENDING) return attributes;
      lost = 0;
    } catch (error) {
      const isLost = error instanceof HttpError && error.kind === 'no_answer';
      if (!isLost || ++lost > mostLost) throw error;
    }
  }
}

/** Follows a job that the backend does in the background. */
async function waitForJob(id: string): Promise<AsyncJobResult> {
  const payload = await untilItEnds(id, MOST_LOST);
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

/**
 * A write that goes on as a job. Once its id is known, nothing but the job itself tells how it ended, however many
 * answers get lost on the way. What it adds to its end comes in camel case. What moves no money names a longest time.
 */
export async function endpointWithJob<Extra = object>(
  call: Promise<Answer<JobDocument>>,
  longest?: number,
): Promise<ApiResponse<Extra>> {
  try {
    const { data } = (await call).data;
    const job = await untilItEnds(data.id, Number.POSITIVE_INFINITY, longest);
    const { status, extra, errors } = hyphenatedObjectPropsToCamelCase(job);
    if (status === AsyncJobStatus.SUCCESS) return { success: true, data: extra };
    return { success: false, errors: { errors, ...extra } satisfies JobFailure, kind: 'refused' };
  } catch (error) {
    if (!(error instanceof HttpError)) reportFault(error);
    // A job that the backend knows no longer may have ended either way.
    const isUnknown = error instanceof HttpError && error.answer?.status === 404;
    return {
      success: false,
      kind: isUnknown ? 'no_answer' : error instanceof HttpError ? error.kind : 'nonsense',
    };
  }
}

const LOOKS = 3;
/** A plain no: nothing has been done. After anything else the work may have been done all the same. */
const plainNo: (FailureKind | undefined)[] = ['refused', 'not_signed_in'];

/**
 * For what pays: without an answer nobody knows whether the money has moved, so the books are looked at before the user
 * is told that it has not. They may be out of reach, too: then it stays a failure of the kind "no_answer".
 */
export async function payment<Extra = object>(
  call: Promise<Answer<JobDocument>>,
  hasGoneThrough: () => Promise<boolean | undefined>,
): Promise<ApiResponse<Extra | undefined>> {
  const visit = currentVisit();
  const answer = await endpointWithJob<Extra>(call);
  if (answer.success || plainNo.includes(answer.kind)) return answer;
  let isKnown = false;
  for (let look = 0; look < LOOKS && visit === currentVisit(); look++) {
    await timeout(POLL_PAUSE);
    const result = await hasGoneThrough();
    if (result) return { success: true, data: undefined };
    isKnown = result === false;
  }
  return { success: false, kind: isKnown ? 'refused' : 'no_answer' };
}

export const asyncJobsApi = { waitForJob };

const addressField = (part: string) => `${AsyncJobFormErrorField.ADDRESS}.${part}`;
const formFields: Record<string, string> = {
  phone_number: AsyncJobFormErrorField.PHONE_NUMBER,
  date_of_birth: AsyncJobFormErrorField.DATE_OF_BIRTH,
  email: AsyncJobFormErrorField.EMAIL,
  card_number: AsyncJobFormErrorField.CARD_NUMBER,
  exp_date: AsyncJobFormErrorField.EXPIRY_DATE,
  address: addressField(AsyncJobFormErrorField.LINE1),
  'address.line_1': addressField(AsyncJobFormErrorField.LINE1),
  'address.line_2': addressField(AsyncJobFormErrorField.LINE2),
  'address.us_state': addressField(AsyncJobFormErrorField.STATE),
};

/** The form field that the backend means by its own name for it. */
const getFieldType = (field: string) => (Object.hasOwn(formFields, field) ? formFields[field]! : field);

export const buildAsyncJobErrors = (errors: ServerError[], reason: string): AsyncJobError[] => {
  const normal = { type: AsyncJobErrorType.NORMAL, reason };
  if (!errors.length) return [normal];
  return errors.map(({ field, code }) =>
    !field || field === 'base' || field === 'no_field'
      ? normal
      : { type: AsyncJobErrorType.FORM_ERROR, field: getFieldType(field), message: code },
  );
};

export const buildAsyncJobNormalError = (details: Partial<AsyncJobError> = {}) => ({
  type: AsyncJobErrorType.NORMAL,
  reason: 'Something went wrong',
  ...details,
});
