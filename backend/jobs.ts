import { type Backend, type BackendModule, refuse } from './backend';

type Job = { endsAt: number; status: 'success' | 'failed'; extra: object };

const keptJobs = (backend: Backend) => backend.keep('jobs', () => ({}) as Record<string, Job>);

/** Work that takes time: answers the document that the app follows the job by. */
export function startJob(
  backend: Backend,
  {
    takes = 4000,
    failure,
    extra,
  }: { takes?: number; failure?: { reason: string; errors?: object[] }; extra?: object } = {},
) {
  const jobs = keptJobs(backend);
  const id = `job-${Object.keys(jobs).length + 1}`;
  jobs[id] = {
    endsAt: backend.now().getTime() + takes,
    status: failure ? 'failed' : 'success',
    extra: failure ? { 'failure-reason': failure.reason, errors: failure.errors ?? [] } : (extra ?? {}),
  };
  return { data: { id, type: 'async-submission-log', attributes: { status: 'pending', extra: {} } } };
}

export const jobs: BackendModule = backend => ({
  'GET api/v1/async_submission_logs/:id': ({ params: { id = '' } }) => {
    const job = keptJobs(backend)[id];
    if (!job) throw refuse(404, { error: 'not_found' });
    const isDone = backend.now().getTime() >= job.endsAt;
    const attributes = isDone ? { status: job.status, extra: job.extra } : { status: 'pending', extra: {} };
    return { data: { id, type: 'async-submission-log', attributes } };
  },
});
