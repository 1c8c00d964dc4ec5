/*
 * Sends experiment requests through a running app with a simulated backend, and checks which
 * callback ran, what side the shared state holds and that loading has ended. The cases cover a
 * named side, an answer that names none, and a backend that fails or answers too late.
 */
import { experimentSides } from '@backend/shell/environment';
import { MultivariateTests } from '@/config/experiments';
import {
  enterMultivariateTestWithCallback,
  getMultivariateTest,
  getMultivariateTestWithCallback,
  setMultivariateTest,
} from '@/state/shared/actions';
import { takeFaults } from '@/state/testing/faults';
import { openApp } from './testing/openApp';

const multivariateTest = MultivariateTests.REFERRAL_PAGE;

it.each([
  ['b_side', 'b'],
  ['c_side', undefined],
])('enters an experiment on its %s, and then calls what belongs to it', async (side, called) => {
  const app = await openApp({ signedInAs: 'saver' });
  experimentSides(app.backend)[multivariateTest] = side;
  const calls: string[] = [];
  const callbacks = {
    a_side: () => void calls.push('a'),
    // Notes the latest action at the moment of the call, which proves that the success was told
    // before the callback ran.
    b_side: () => void calls.push(`b after ${app.actions.at(-1)?.type}`),
  };
  app.dispatch(enterMultivariateTestWithCallback.request({ multivariateTest, callbacks }));
  expect(app.state().shared.isLoading).toBe(true);
  await app.wait();

  // There is no callback for c_side: the experiment is entered all the same, and nothing is
  // called.
  expect(calls).toEqual(called ? ['b after ENTER_MULTIVARIATE_TEST_WITH_CALLBACK_SUCCESS'] : []);
  const { environment, enteredMultivariateTests, isLoading } = app.state().shared;
  expect(environment.multivariateTests).toMatchObject({ [multivariateTest]: side });
  expect(enteredMultivariateTests).toEqual({ [multivariateTest]: true });
  expect(isLoading).toBe(false);
});

it.each(['error', 'empty', 'nonsense'] as const)(
  'takes no side when the backend answers: %s',
  async behaviour => {
    const app = await openApp({
      signedInAs: 'saver',
      given: backend => backend.force('api/v1/ab_tests', behaviour),
    });
    app.dispatch(getMultivariateTest.request(multivariateTest));
    await app.wait();
    expect(app.actions.map(({ type }) => type)).toContain('GET_MULTIVARIATE_TEST_FAILED');
    expect(app.state().shared).toMatchObject({ isLoading: false, environment: { multivariateTests: {} } });
    takeFaults();
  },
);

it.each([
  ['error', undefined, 'a'],
  ['silent', undefined, 'a'],
  ['silent', 'b_side', 'b'],
  ['slow', 'b_side', 'b'],
] as const)(
  'holds nobody up when the backend is: %s, and takes the stored side: %s',
  async (behaviour, stored, called) => {
    const app = await openApp({ signedInAs: 'saver' });
    // The backend's side has no callback here, so a call of a or b must come from the stored side
    // or from the control side.
    experimentSides(app.backend)[multivariateTest] = 'c_side';
    // 7000 lies beyond the 5000 that the worker waits. At 6000 the callback must have run without
    // the answer; 30 seconds later a late answer must neither have called a second one nor
    // replaced the stored side.
    app.backend.force('api/v1/ab_tests', behaviour, { delayMs: 7000 });
    if (stored) app.dispatch(setMultivariateTest({ [multivariateTest]: stored }));
    const calls: string[] = [];
    const callbacks = { a_side: () => void calls.push('a'), b_side: () => void calls.push('b') };

    app.dispatch(getMultivariateTestWithCallback.request({ multivariateTest, callbacks }));
    await app.wait(6000);
    expect(calls).toEqual([called]);
    await app.wait(30_000);
    expect(calls).toEqual([called]);
    expect(app.state().shared).toMatchObject({
      isLoading: false,
      environment: { multivariateTests: stored ? { [multivariateTest]: stored } : {} },
    });
  },
);
