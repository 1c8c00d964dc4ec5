import { randomness } from '@/platform/randomness';
import { reportFault } from '@/state/faults';
import { flushPersistedState } from '@/state/persistedState';
import { notePayment, paymentIsBeingChecked } from '@/state/shared/actions';
import { selectPayment } from '@/state/shared/selectors';
import type { PaymentUnderWay } from '@/state/shared/sharedState';
import { dispatch, getState } from '@/state/store';
import { currentVisit } from '@/state/visits';
import type { ApiCall, ApiResponse } from './endpoint';
import { type Answer, type Configuration, type FailureKind, HttpError, METHOD } from './exchange';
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

const POLL_PAUSE = 3000;
/** So many answers in a row may get lost on the way: they say nothing of the job. */
const MOST_LOST = 5;

export const timeout = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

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
async function untilItEnds(id: string, { mostLost = Infinity, longest = Infinity }: Patience = {}) {
  const visit = currentVisit();
  const end = Date.now() + longest;
  const poll: Configuration = { method: METHOD.GET, path: asyncJobsUrls.statusCheck(id) };
  for (let lost = 0; ; await timeout(POLL_PAUSE)) {
    if (visit !== currentVisit()) throw new HttpError('Whoever began the job has left', poll);
    if (Date.now() > end) throw new HttpError('The job takes too long', poll);
    try {
      const { data } = await http.request<{ data?: { attributes?: JobRecord } } | undefined>(poll);
      const job = data?.data?.attributes;
      if (!job?.status) throw new HttpError('The answer tells nothing of the job', poll);
      if (job.status !== AsyncJobStatus.PENDING) return job;
      lost = 0;
    } catch (error) {
      if (saysThatThereIsNone(error) || ++lost > mostLost) throw error;
    }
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

const toResponse = <Extra>(job: JobRecord): ApiResponse<Extra> => {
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

/** Remembers what the backend has said last, in this run of the app, to whoever uses it now. */
export function remembering<Data, Said = Data>(
  fetch: () => Promise<ApiResponse<Data>>,
  read: (answer: ApiResponse<Data>) => Said | undefined = ({ data }) => data as Said | undefined,
) {
  let last: { visit: number; said: Said } | undefined;
  let turn = 0;
  async function ask() {
    const visit = currentVisit();
    const asked = turn;
    const answer = await fetch();
    const said = read(answer);
    if (said !== undefined && visit === currentVisit() && asked === turn) last = { visit, said };
    return answer;
  }
  return {
    ask,
    /** Asks anew; undefined where the answer says nothing. */
    look: async () => read(await ask()),
    /** Undefined as long as it has said nothing. */
    last: () => (last?.visit === currentVisit() ? last.said : undefined),
    /** What has been said, or is on its way, holds no longer. */
    forget() {
      turn++;
      last = undefined;
    },
  };
}

/** How long nobody can say that a payment hasn't gone through: a card may take half a minute and more. */
const UNTIL_GIVEN_UP = 120_000;
/** The books often tell at once: nobody needs to read that they are being looked at. */
const UNTIL_TOLD = 1000;
/** The device notes a payment before it is sent; one that is slow to write doesn't hold it up for longer. */
const LONGEST_NOTE = 1000;

/** After any other failure the money may have moved all the same. */
export const isPlainNo = (kind?: FailureKind) => kind === 'refused' || kind === 'not_signed_in';

type PaymentKind<Params, Said, Noted> = {
  /** By which it is known on the device; only one of a name is under way. */
  name: string;
  send: (params: Params, key: string) => Promise<Answer<unknown>>;
  /** Two tries at the same thing have the same key, as long as the fate of the first isn't known. */
  purpose?: (params: Params) => string;
  /** What tells whether it has gone through. */
  books: { look(): Promise<Said | undefined>; last(): Said | undefined; forget(): void };
  /** What it takes to recognise the payment in the books, of how they were before. The device keeps it: no secrets. */
  note: (before: Said, params: Params) => Noted;
  hasGoneThrough: (now: Said, noted: Noted) => boolean;
  /** The backend makes one payment of the same request, so it is sent until somebody answers. */
  isKnownByKey?: boolean;
  /** The reason with which a second one is refused: after a first without an answer, that may be the one. */
  alreadyThere?: string;
};

/**
 * Whatever moves money, or links a card. Only a plain no is a failure. Without an answer the books decide: what stands
 * there now, and didn't when its page was opened, has gone through. That it doesn't stand there proves nothing until two
 * minutes have passed; then nobody knows (a failure of the kind "no_answer"), and the user may try again. Until then the
 * payment is under way (`selectIsPaying`), also in the next run of the app.
 */
export function payment<Params, Said, Noted, Extra = object>(kind: PaymentKind<Params, Said, Noted>) {
  type Outcome = ApiResponse<Extra | undefined>;
  const { name, books } = kind;
  const left = () => selectPayment(getState(), name);

  async function hasGoneThrough({ noted }: PaymentUnderWay) {
    const now = await books.look();
    return now !== undefined && noted !== undefined && kind.hasGoneThrough(now, noted as Noted);
  }

  /** Follows a payment to its end. With `params` it is sent first; otherwise an earlier run of the app has done so. */
  async function settle(under: PaymentUnderWay, params?: Params): Promise<Outcome> {
    const visit = currentVisit();
    const isOver = () => visit !== currentVisit();
    const note = (payment?: PaymentUnderWay) => !isOver() && dispatch(notePayment({ name, payment }));

    // Each gives nothing where the answer says nothing of the payment.
    async function follow(job: string, isRepeated?: boolean): Promise<Outcome | undefined> {
      const outcome = await untilItEnds(job).then(toResponse<Extra>, () => undefined);
      const reason = outcome?.errors?.failureReason;
      return isRepeated && reason && reason === kind.alreadyThere ? undefined : outcome;
    }
    async function send(isRepeated?: boolean): Promise<Outcome | undefined> {
      try {
        const { data }: { data: any } = await kind.send(params!, under.key);
        if (data?.errors) return { success: false, errors: data, kind: 'refused' };
        const job = data?.data?.id;
        if (typeof job !== 'string' || isOver()) return undefined;
        note({ ...under, job });
        return await follow(job, isRepeated);
      } catch (error) {
        if (!(error instanceof HttpError)) throw error;
        return isPlainNo(error.kind) ? { success: false, kind: error.kind } : undefined;
      }
    }

    let outcome = under.job ? await follow(under.job) : params && (await send(under.isRepeated));
    // Whoever sets the clock back doesn't wait for longer.
    const end = Math.min(under.since, Date.now()) + UNTIL_GIVEN_UP;
    const telling = setTimeout(() => !isOver() && dispatch(paymentIsBeingChecked(name)), UNTIL_TOLD);
    while (!outcome && !isOver()) {
      if (await hasGoneThrough(under)) outcome = { success: true, data: undefined };
      else if (Date.now() >= end) break;
      else {
        await timeout(POLL_PAUSE);
        if (params && kind.isKnownByKey && !isOver()) outcome = await send(true);
      }
    }
    clearTimeout(telling);
    // The next payment without an answer must not be proved by this one.
    if (outcome?.success) books.forget();
    note(outcome ? undefined : { ...under, job: undefined, isGivenUp: true });
    return outcome ?? { success: false, kind: 'no_answer' };
  }

  return {
    /** For one press. One that is still under way is followed instead: nobody pays twice. */
    async pay(params: Params): Promise<Outcome> {
      const former = left();
      if (former && !former.isGivenUp) return settle(former);
      const before = books.last();
      const purpose = kind.purpose?.(params);
      const under: PaymentUnderWay = {
        since: Date.now(),
        key: former && purpose && former.purpose === purpose ? former.key : randomness.uuid(),
        purpose,
        noted: before === undefined ? undefined : kind.note(before, params),
        isRepeated: Boolean(former),
      };
      dispatch(notePayment({ name, payment: under }));
      await Promise.race([flushPersistedState().catch(reportFault), timeout(LONGEST_NOTE)]);
      return settle(under, params);
    },
    /** Goes on with what an earlier run of the app has begun; undefined where there is nothing. */
    async resume(): Promise<Outcome | undefined> {
      const former = left();
      return former && !former.isGivenUp ? settle(former) : undefined;
    },
  };
}

export const asyncJobsApi = { waitForJob };
