/*
 * Drives flow tracking and flow logs through an opened app and a fake backend, then reads what
 * that backend logged. Most tests dispatch a request action, wait for the work to finish, and
 * check both the dispatched result action and the stored record. The last one calls the logging
 * functions directly and looks at their answers, while createPayload is tested as a plain function
 * without an app.
 */
import { logOf } from '@backend/shell/logs';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { takeFaults } from '@/state/testing/faults';
import { finishFlowLog, recordFlowLog } from './analyticsLogging';
import { flowLogsActions } from './flowLogs';
import { createPayload, flowTrackingEvent } from './flowTrackingEvents';

const logged = (app: TestApp, kind: string) =>
  logOf(app.backend)
    .filter(entry => entry.kind === kind)
    .map(({ record }) => record);

/**
 * Every test that dispatches this step expects it under another form: prefix, event and type are
 * joined with underscores into the stage "kyc_verify_email_submit_success". The ssn and the uxType
 * "web" are there to be changed on the way.
 */
const submitted = flowTrackingEvent.request({
  prefix: 'kyc',
  intent: 'credit_builder_card',
  event: 'verify_email_submit',
  type: 'success',
  data: { flowId: 7, ssn: '123-45-6789', uxType: 'web' },
});

it('tells both logs of a step, without its secrets', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(submitted);
  await app.wait(10);

  // The eleven characters of the ssn become eleven asterisks, dashes included, and "web" has been
  // replaced by "native". As toEqual compares the whole list, a second record for the same step
  // would fail too.
  expect(logged(app, 'flow_tracking_event')).toEqual([
    {
      stage: 'kyc_verify_email_submit_success',
      intent: 'credit_builder_card',
      flow: 'subscription_flow_tracking',
      extra: { data: { flowId: 7, ssn: '***********', uxType: 'native' } },
    },
  ]);
  // Taking the newest interaction leaves aside whatever was logged before the step. Here the
  // step's data lies directly in extra, among the device details such as OS, and not under a data
  // key as in the other log.
  const { category, extra } = logged(app, 'interaction').at(-1);
  expect(category).toBe('app_verify_email_submit');
  expect(extra).toMatchObject({ flowId: 7, ssn: '***********', OS: 'ios' });
  expect(app.actions.map(({ type }) => type)).toContain('FLOW_TRACKING_EVENT_SUCCESS');
});

it('tells the interaction log even when the other one fails', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // Only the flow tracking address is made to fail. The interaction goes to an address of its own,
  // so it must still arrive although the step ends in FAILURE.
  app.backend.force('api/v1/flow_tracking_events', 'error');
  app.dispatch(submitted);
  await app.wait(10);
  expect(app.actions.map(({ type }) => type)).toContain('FLOW_TRACKING_EVENT_FAILURE');
  expect(app.events().at(-1)).toBe('verify_email_submit');
});

it('names a step without a family by itself, and leaves out what there is not', () => {
  expect(createPayload('', undefined, 'top_up', 'event').data.attributes).toEqual({
    stage: 'top_up_event',
    flow: 'subscription_flow_tracking',
  });
});

it('creates and finishes flow logs, and says how it went', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const finishedAt = new Date('2027-03-10T12:00:00+02:00');
  const { createFlowLog, finishFlowLog: finish } = flowLogsActions;

  app.dispatch(createFlowLog.request({ name: 'no_income_source', finishedAt }));
  await app.wait(10);
  expect(app.actions.map(({ type }) => type)).toContain('CREATE_FLOW_LOG_SUCCESS');
  app.dispatch(finish.request({ name: 'bank_reconnect_push_notification', finishedAt }));
  await app.wait(10);

  // Noon at an offset of +02:00 is 10:00 in UTC, which is how the backend gets it.
  const finished_at = '2027-03-10T10:00:00.000Z';
  expect(logged(app, 'flow_log')).toEqual([{ name: 'no_income_source', finished_at }]);
  expect(logged(app, 'flow_log_finished')).toEqual([
    { name: 'bank_reconnect_push_notification', finished_at },
  ]);
});

it('goes on after a flow log only once the backend has it', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const onSuccess = jest.fn();
  await recordFlowLog({ name: 'no_income_source', onSuccess });
  expect(onSuccess).toHaveBeenCalledTimes(1);

  app.backend.force('api/v1/flow_logs', 'error');
  await recordFlowLog({ name: 'no_income_source', onSuccess });
  // The mock still counts the call from the successful write, so a count of 1 here means that the
  // refused write did not call onSuccess.
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(await finishFlowLog('no_income_source')).toMatchObject({ success: false });
  // An invalid date can't be written as an ISO text, since toISOString throws for it. The caller
  // must get a failed answer here as well, not a rejected promise.
  expect(await finishFlowLog('no_income_source', new Date(Number.NaN))).toMatchObject({ success: false });
  takeFaults();
});
