import { startJob } from '@backend/jobs';
import { openApp } from '@/app/testing/openApp';
import { asyncJobsApi } from './serverJobs';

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
  expect(app.requests().filter(request => request.includes('async_submission_logs'))).toHaveLength(3);
});
