/*
 * Asks the backend which side of an experiment the user is on, either entering the experiment or
 * just reading the side. Four request actions lead into settleTest, which races the call against a
 * time limit, logs the outcome, puts a success or a failure and then runs the callback of the side
 * that the state holds. The requests differ in the endpoint, the event names and the actions they
 * bring along.
 */
import { call, delay, put, race } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { type ApiResponse, buildResponseObject, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import type { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import * as actions from '@/state/shared/actions';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { onEach, select } from '@/state/workers';

/** An experiment holds nobody up for longer. */
const LONGEST_WAIT = 5000;

/**
 * Encoding keeps a name with a slash or a question mark within its one part of the path.
 */
const multivariateTestUrls = {
  enterTest: (test: string) => `api/v1/ab_tests/enter/${encodeURIComponent(test)}`,
  getTest: (test: string) => `api/v1/ab_tests/${encodeURIComponent(test)}`,
};

/** The side's name, or nothing where the backend named none. */
const toBucket = (answer: unknown) =>
  typeof answer === 'string' && answer ? (answer as MultivariateTestBucket) : undefined;

/**
 * When entering, an answer without a side passes through with no data; settleTest then takes the
 * failure branch for it as well.
 */
export const multivariateTestApi = {
  enter: (test: MultivariateTests) => endpoint(http.post(multivariateTestUrls.enterTest(test)), toBucket),
  /** Here an answer that names no side is a failure. */
  getTest: async (test: MultivariateTests) => {
    const answer = await endpoint(http.get(multivariateTestUrls.getTest(test)), toBucket);
    return answer.data ? answer : buildResponseObject<undefined>(false);
  },
};

/**
 * What differs between the requests. The success gets the test's name, which some of them have no
 * use for.
 */
type Settled = {
  ask: (test: MultivariateTests) => Promise<ApiResponse<MultivariateTestBucket | undefined>>;
  events: { request: string; success: string; failure: string };
  success: (test: MultivariateTests) => { type: string; payload: unknown };
  failure: () => { type: string; payload: unknown };
};

/**
 * The bucket is stored before the success is told, and the caller's own function runs after both. Without an answer the
 * user counts as on the side that is stored, or else on the control side.
 */
function* settleTest(
  { ask, events, success, failure }: Settled,
  test: MultivariateTests,
  callbacks: actions.TestWithCallbacks['callbacks'] = {},
) {
  logEventDeprecated(events.request, { multivariateTest: test });
  // If the delay wins, answer is undefined and the call is cancelled: a reply after 7 seconds is
  // dropped and can no longer change the stored side.
  const { answer } = yield* race({ answer: call(ask, test), tooLate: delay(LONGEST_WAIT) });
  const bucket = answer?.data;
  if (bucket) {
    logEventDeprecated(events.success, { multivariateTest: test, enteredSide: bucket });
    yield* put(actions.setMultivariateTest({ [test]: bucket }));
    yield* put(success(test));
  } else {
    logEventDeprecated(events.failure, { multivariateTest: test });
    yield* put(failure());
  }
  // The side is read from the state, not from the answer, so that this line serves both branches.
  // With b_side stored and no reply within 5 seconds, the failure is put and then b_side's
  // callback runs. A side without a callback calls nothing.
  callbacks[yield* select(selectMultivariateTest(test))]?.();
}

const entering = {
  ask: multivariateTestApi.enter,
  events: {
    request: AnalyticEvents.ENTER_TEST_REQUEST,
    success: AnalyticEvents.ENTER_TEST_SUCCESS,
    failure: AnalyticEvents.ENTER_TEST_FAILURE,
  },
};

const getting = {
  ask: multivariateTestApi.getTest,
  events: {
    request: AnalyticEvents.GET_MULTIVARIATE_TEST_REQUEST,
    success: AnalyticEvents.GET_MULTIVARIATE_TEST_SUCCESS,
    failure: AnalyticEvents.GET_MULTIVARIATE_TEST_FAILURE,
  },
};

export function* experimentsWorker() {
  const { enterMultivariateTest, enterMultivariateTestWithCallback } = actions;
  const { getMultivariateTest, getMultivariateTestWithCallback } = actions;

  // The spread action group supplies success and failure; entering supplies the call and the event
  // names.
  yield* onEach(enterMultivariateTest.request, ({ payload }) =>
    settleTest({ ...entering, ...enterMultivariateTest }, payload),
  );
  yield* onEach(enterMultivariateTestWithCallback.request, ({ payload }) =>
    settleTest(
      { ...entering, ...enterMultivariateTestWithCallback },
      payload.multivariateTest,
      payload.callbacks,
    ),
  );
  // The success of a reading carries no payload, so this wrapper drops the test's name that
  // settleTest passes. It has to stand after the spread, which would otherwise put the plain
  // creator back.
  yield* onEach(getMultivariateTest.request, ({ payload }) =>
    settleTest({ ...getting, ...getMultivariateTest, success: () => getMultivariateTest.success() }, payload),
  );
  yield* onEach(getMultivariateTestWithCallback.request, ({ payload }) =>
    settleTest(
      {
        ...getting,
        ...getMultivariateTestWithCallback,
        success: () => getMultivariateTestWithCallback.success(),
      },
      payload.multivariateTest,
      payload.callbacks,
    ),
  );
}
