import { type Backend, type BackendModule, open, refuse } from './backend';

type Job = {
  endsAt: number;
  status: 'success' | 'failed';
  extra: object;
  errors?: object[];
  /** What is still to be done as it ends. */
  ending?: { name: string; details: unknown };
};

const keptJobs = (backend: Backend) => backend.keep('jobs', () => ({}) as Record<string, Job>);

const endings = new WeakMap<Backend, Map<string, (details: any, reached: Date) => void>>();

/**
 * Names what a job does as it ends, whether or not anybody still asks for it: `atEnd: repaid({ userId })`. It outlives a
 * restart of the server, so the details must be JSON. Where nobody has asked for long, the clock has reached a later
 * moment than that at which it ended.
 */
export function whenJobEnds<Details>(
  backend: Backend,
  name: string,
  act: (details: Details, reached: Date) => void,
) {
  if (!endings.has(backend)) endings.set(backend, new Map());
  endings.get(backend)!.set(name, act);
  return (details: Details) => ({ name, details });
}

type Options = {
  takes?: number;
  /** Its reason and its errors stand among what the job adds to its end, as do further fields. */
  failure?: { reason: string; errors?: object[]; [field: string]: unknown };
  /** Of the job itself: some failures tell theirs here. */
  errors?: object[];
  extra?: object;
  atEnd?: Job['ending'];
};

/** Set by hand: how long a job takes that has no time of its own, in milliseconds. */
const pace = (backend: Backend) => backend.keep('jobPace', () => ({}) as { takes?: number });

/** Work that takes time: answers the document that the app follows the job by. */
export function startJob(
  backend: Backend,
  { takes = pace(backend).takes ?? 4000, failure, errors, extra, atEnd }: Options = {},
) {
  const jobs = keptJobs(backend);
  const id = `job-${Object.keys(jobs).length + 1}`;
  const { reason, ...fields } = failure ?? {};
  jobs[id] = {
    endsAt: backend.now().getTime() + takes,
    status: failure ? 'failed' : 'success',
    extra: failure ? { 'failure-reason': reason, ...(!errors && { errors: [] }), ...fields } : (extra ?? {}),
    errors,
    ending: atEnd,
  };
  return jobDocument(id);
}

export const jobDocument = (id: string) => ({
  data: { id, type: 'async-submission-log', attributes: { status: 'pending', extra: {} } },
});

export const isJobRunning = (backend: Backend, id?: string) =>
  id !== undefined && backend.now().getTime() < (keptJobs(backend)[id]?.endsAt ?? 0);

export const jobs: BackendModule = backend => {
  // What fell due while nobody asked happened in its own moment: it may have led to more since.
  backend.catchUp = () => {
    const { now } = backend;
    const today = now().getTime();
    const nextDue = () =>
      Object.values(keptJobs(backend))
        .filter(({ ending, endsAt }) => ending && endsAt <= today)
        .sort((a, b) => a.endsAt - b.endsAt)[0];
    try {
      for (let job = nextDue(); job; job = nextDue()) {
        const { endsAt, ending } = job;
        backend.now = () => new Date(endsAt);
        job.ending = undefined;
        endings.get(backend)?.get(ending!.name)?.(ending!.details, new Date(today));
      }
    } finally {
      backend.now = now;
    }
  };

  return {
    'GET api/v1/async_submission_logs/:id': ({ params: { id = '' } }) => {
      const job = keptJobs(backend)[id];
      if (!job) throw refuse(404, { error: 'not_found' });
      if (isJobRunning(backend, id)) return jobDocument(id);
      const { status, extra, errors } = job;
      return { data: { id, type: 'async-submission-log', attributes: { status, extra, errors } } };
    },

    /** How long jobs take from now on: `{"takes": 40000}`; with `{}`, as long as usual. */
    'POST _backend/jobs': open(({ body: { takes } }) => {
      if (takes !== undefined && !(takes >= 0)) throw refuse(422, { error: 'It takes milliseconds' });
      return Object.assign(pace(backend), { takes });
    }),
  };
};
