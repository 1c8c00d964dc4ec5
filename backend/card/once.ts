import type { Backend } from '../backend';
import { isJobRunning, jobDocument, type startJob } from '../jobs';

type Job = ReturnType<typeof startJob>;

/** Whoever asks for the same again, while it runs, is told of the same work. */
export function startOnce(backend: Backend, key: string, start: () => Job) {
  const running = backend.keep('builderCardJobs', () => ({}) as Record<string, string>);
  const id = running[key];
  if (id && isJobRunning(backend, id)) return jobDocument(id);
  const job = start();
  running[key] = job.data.id;
  return job;
}
