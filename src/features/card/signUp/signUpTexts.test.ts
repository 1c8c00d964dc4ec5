/*
 * Checks the helpers for payment failures and the checklist by calling them directly, with no app
 * or backend.
 */
import type { RequestError } from '@/features/card/state/cardState';
import type { RegistrationFlow } from '@/features/profile/stages/registrationFlowApi';
import { buildChecklistItems, sortByCompleteStatus } from './checklist/checklistItems';
import { explainFailure, FailureRound, roundOf } from './subscription/paymentFailure';

const refused = (...reasons: string[]) => reasons.map(reason => ({ type: 'normal', reason }) as RequestError);

// The expected texts come from explainFailure itself, so the wording may change freely. In the
// first row 'who_knows' is passed over and 'insufficient_funds' wins over 'fraud' because it comes
// earlier.
it.each([
  [refused('who_knows', 'insufficient_funds', 'fraud'), explainFailure(refused('insufficient_funds'))],
  [refused('who_knows'), explainFailure([])],
])('explains a refused payment by the first reason that it knows: %j', (errors, text) => {
  expect(explainFailure(errors)).toBe(text);
  // Without this, a function that gave one text for everything would pass.
  expect(explainFailure(refused('insufficient_funds'))).not.toBe(explainFailure([]));
});

it('looks different after each failed payment, in turns', () => {
  const { ONE, TWO, THREE } = FailureRound;
  // The rounds repeat after three: 4 failures look like 1, and 0 falls together with 3.
  expect([0, 1, 2, 3, 4].map(roundOf)).toEqual([THREE, ONE, TWO, THREE, ONE]);
});

it('lists what is done first, by the backend’s names, and leaves out what it hides', () => {
  const stage = (name: string, completed: boolean, more: object = {}) => ({
    ...{ name, completed, visible: true, title: '', subtitle: '', inputs: {} },
    ...more,
  });
  const flow = {
    stages: [
      stage('affordability_details', false),
      stage('passcode', true, { title: 'Four digits' }),
      stage('kyc_check', true, { visible: false }),
      stage('user_details_and_kyc', false, { inputs: { kyc: { phoneNumber: 'verified' } } }),
    ],
  } as unknown as RegistrationFlow;
  // Four stages give three items, as the invisible one is dropped, and the finished passcode moves
  // to the front. A title from the backend is used; an empty one gives way to the app's own.
  expect(sortByCompleteStatus(buildChecklistItems(flow, 0))).toMatchObject([
    { title: 'Four digits' },
    { title: 'Type some numbers' },
    { onPressGoToRoute: 'CreditBuilderCardOnboardingPersonalDetailsSSNScreen' },
  ]);
});
