/*
 * Runs `waitForJob` inside an opened app against a backend whose jobs take a set time. The cases
 * cover a job that fails, answers that get lost, and a session that ends meanwhile. Time moves
 * only through `app.wait`, so the number of polls follows from the pause between them.
 */
import { startJob } from '@backend/jobs';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { logOut } from '@/state/shared/actions';
import { asyncJobsApi } from './serverJobs';

const polls = (app: TestApp, id: string) =>
  app.requests().filter(request => request.endsWith(`async_submission_logs/${id}`)).length;

it('follows a job to its end, and tells why it failed', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const errors = [{ field: 'ssn', code: 'invalid' }];
  const { data } = startJob(app.backend, { takes: 4000, failure: { reason: 'validation_error', errors } });
  const done = jest.fn();
  asyncJobsApi.waitForJob(data.id).then(done);

  await app.wait(3500);
  expect(done).not.toHaveBeenCalled();
  await app.wait(3000);
  expect(done).toHaveBeenCalledWith(
    expect.objectContaining({ status: 'failed', errors, failureReason: 'validation_error' }),
  );
  // Looks come at about 0, 3000 and 6000 ms. The job takes 4000, so the third is the first to find
  // it ended.
  expect(polls(app, data.id)).toBe(3);
});

it('goes on when an answer gets lost, but not for ever', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { data } = startJob(app.backend, { takes: 1000 });
  // Two lost answers stay within the five in a row that `waitForJob` puts up with.
  app.backend.force('api/v1/async_submission_logs', 'silent', { times: 2 });
  const done = jest.fn();
  asyncJobsApi.waitForJob(data.id).then(done);
  await app.wait(60_000);
  expect(done).toHaveBeenCalledWith(expect.objectContaining({ status: 'success' }));

  // Without `times` no answer gets through any more, and the sixth loss in a row rejects.
  app.backend.force('api/v1/async_submission_logs', 'offline');
  const failed = jest.fn();
  asyncJobsApi.waitForJob(data.id).catch(failed);
  await app.wait(60_000);
  expect(failed).toHaveBeenCalled();
});

it('stops with the session that the job was begun in', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { data } = startJob(app.backend, { takes: 60_000 });
  const failed = jest.fn();
  asyncJobsApi.waitForJob(data.id).catch(failed);
  await app.wait(1000);
  app.dispatch(logOut.request({ restartApp: false }));
  // The loop compares visits before each request, so leaving during a pause rejects after it
  // without another poll.
  const before = polls(app, data.id);
  await app.wait(10_000);
  expect(failed).toHaveBeenCalled();
  expect(polls(app, data.id)).toBe(before);
});
