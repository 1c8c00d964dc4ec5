import { currentVisit } from '@/state/visits';
import { type Configuration, HttpError, METHOD } from './exchange';
import { http } from './http';
import { AsyncJobErrorType, AsyncJobFormErrorField, AsyncJobStatus } from './jobEnumerations';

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

/** Follows a job that the backend does in the background until it ends, or until whoever began it has left. */
async function waitForJob(id: string): Promise<AsyncJobResult> {
  const visit = currentVisit();
  const poll: Configuration = { method: METHOD.GET, path: asyncJobsUrls.statusCheck(id), givesUp: true };
  for (let lost = 0; ; await timeout(POLL_PAUSE)) {
    if (visit !== currentVisit()) throw new HttpError('Whoever began the job has left', poll);
    let payload: JobRecord;
    try {
      payload = (await http.request<{ data: { attributes: JobRecord } }>(poll)).data.data.attributes;
      lost = 0;
    } catch (error) {
      const isLost = error instanceof HttpError && error.kind === 'no_answer';
      if (!isLost || ++lost > MOST_LOST) throw error;
      continue;
    }
    const { status, extra } = payload;
    if (status === AsyncJobStatus.SUCCESS) return { payload, status };
    if (status !== AsyncJobStatus.PENDING) {
      if (!extra) throw new Error('A failed job says nothing of its failure');
      return { payload, errors: extra.errors ?? [], status, failureReason: extra['failure-reason'] ?? '' };
    }
  }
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
