/*
 * Tests how registration flows are fetched, kept, stored and changed, mostly through an opened
 * app. These tests dispatch an action, wait for the answer and read the state through the
 * selectors. The last one needs no app and calls a helper with a flow made by hand.
 */
import { openApp } from '@/app/testing/openApp';
import { takeFaults } from '@/state/testing/faults';
import { RegistrationFlowId } from './registrationFlowIds';
import {
  getRegistrationFlow,
  selectRegistrationFlow,
  selectRegistrationFlowStage,
  updateRegistrationFlowStageInput,
} from './registrationFlowSlice';
import { checkAllRequiredStagesComplete, getStageStatus } from './registrationFlowStageHelpers';

const {
  SALARY_ADVANCE_ONBOARDING_V4: PAID_TIER,
  DIRECT_DEPOSITS_KYC,
  CREDIT_BUILDER_CARD,
} = RegistrationFlowId;
const fetchFlow = (registrationFlowId: RegistrationFlowId) =>
  getRegistrationFlow.request({ registrationFlowId });

// The second request must not end the first, since only a newer request for the same flow may do
// that.
it('fetches flows side by side, and still knows them after a restart without a backend', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  app.dispatch(fetchFlow(PAID_TIER));
  app.dispatch(fetchFlow(DIRECT_DEPOSITS_KYC));
  await app.wait(1000);

  expect(getStageStatus(selectRegistrationFlow(app.state(), PAID_TIER), 'subscription')).toBe('incomplete');
  expect(
    selectRegistrationFlowStage(app.state(), DIRECT_DEPOSITS_KYC, 'direct_deposits_kyc_check'),
  ).toMatchObject({ completed: false, inputs: { unitAddressDocument: 'unverified' } });
  // Nothing here asks for the experiment directly: fetching this flow enters it while the stage
  // that confirms the main account isn't complete.
  expect(app.requests()).toContain('post api/v1/ab_tests/enter/AUTO_DEFINE_MAIN_ACCOUNT');

  app.close();
  // With the backend failing after the restart, the six stages below can only come from the
  // device's storage. The failed fetch must leave them alone and still end the loading.
  app.backend.force('api/v1/registration_flows', 'error');
  await app.start();
  app.dispatch(fetchFlow(PAID_TIER));
  await app.wait(1000);
  expect(selectRegistrationFlow(app.state(), PAID_TIER)?.stages).toHaveLength(6);
  expect(app.state().registrationFlow.isLoading).toBe(false);
});

it('stores no second copy of the user’s details', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  app.dispatch(fetchFlow(PAID_TIER));
  await app.wait(3000);
  const details = selectRegistrationFlowStage(app.state(), PAID_TIER, 'user_details')!.inputs;
  const birthday = /\d{4}-\d\d-\d\d/;
  // Makes sure that the state in memory does hold a date; otherwise its absence from the storage
  // would prove nothing.
  expect(JSON.stringify(details)).toMatch(birthday);
  const stored = app.device.storage.get('registrationFlow')!;
  // The stage itself is still stored, and only its inputs are emptied.
  expect(stored).toContain('user_details');
  expect(stored).not.toMatch(birthday);
});

// An answer that can't be read must end the loading like any other failure and leave no half-read
// flow behind.
it('takes an answer that is no flow for a failure', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  app.backend.force('api/v1/registration_flows', 'nonsense');
  app.dispatch(fetchFlow(CREDIT_BUILDER_CARD));
  await app.wait(1000);
  expect(app.state().registrationFlow).toMatchObject({ isLoading: false, flows: {} });
  takeFaults();
});

it('notes a changed input on a new copy, also of a flow that it has not seen', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  const note = (registrationFlowId: RegistrationFlowId, stageName: string) =>
    app.dispatch(
      updateRegistrationFlowStageInput({
        registrationFlowId,
        stageName,
        input: 'status',
        inputValue: 'processing',
      }),
    );
  app.dispatch(fetchFlow(PAID_TIER));
  await app.wait(1000);
  // Held on to so that the old object can be compared after the change: it must not have been
  // altered in place.
  const before = selectRegistrationFlow(app.state(), PAID_TIER)!;
  note(PAID_TIER, 'subscription');
  // This flow was never fetched, so the reducer has to start one from nothing.
  note(CREDIT_BUILDER_CARD, 'passcode');

  const after = selectRegistrationFlow(app.state(), PAID_TIER)!;
  // The changed stage is looked for at the end, because a change moves it there; the number of
  // stages stays the same.
  expect(after.stages.at(-1)).toMatchObject({ name: 'subscription', inputs: { status: 'processing' } });
  expect(after.stages).toHaveLength(before.stages.length);
  expect(before.stages.at(-1)?.name).not.toBe('subscription');
  expect(selectRegistrationFlow(app.state(), CREDIT_BUILDER_CARD)).toEqual({
    stages: [{ inputs: { status: 'processing' } }],
  });
});

// In the last row every name is done, yet the answer is false: three names are required and only
// two stages are complete, so the count decides.
it.each([
  ['all are done', ['a', 'b'], true],
  ['nothing is required', [], true],
  ['one is open', ['a', 'c'], false],
  ['one is required twice', ['a', 'b', 'b'], false],
])('knows whether the required stages are complete: %s', (_, required, isComplete) => {
  const stage = (name: string, completed: boolean) => ({
    name,
    completed,
    title: '',
    subtitle: '',
    visible: true,
    inputs: {},
  });
  const flow = { completed: false, stages: [stage('a', true), stage('b', true), stage('c', false)] };
  expect(checkAllRequiredStagesComplete(flow, required)).toBe(isComplete);
});
