/*
 * Registers the reducer cases for the backend's configuration and for experiments on the shared
 * state. A successful fetch replaces the whole environment, while the other environment cases
 * merge into it through `withEnvironment`. Requests about experiments share `isLoading`, and
 * entering a test also records that it was entered.
 */
import type { Cases } from '../reducer';
import * as actions from './actions';
import { FetchStatus } from './environment';
import type { SharedState } from './sharedState';

/**
 * Merges one level deep: a nested map in `change` replaces the old one, so callers that add
 * entries spread the old map themselves.
 */
const withEnvironment = (state: SharedState, change: Partial<SharedState['environment']>): SharedState => ({
  ...state,
  environment: { ...state.environment, ...change },
});

/** What the backend decides about the app, and the experiments that it puts users in. */
export function environmentCases(on: Cases<SharedState>) {
  // Nothing of the old environment survives here, so the payload has to bring its own `status`.
  on.set(actions.getEnvironmentVariables.success, 'environment');
  // Only the status changes, so restored values and their `isLastKnown` mark outlive a failed
  // fetch.
  on.addCase(actions.getEnvironmentVariables.failure, state =>
    withEnvironment(state, { status: FetchStatus.ERROR }),
  );
  on.addCase(actions.updateEnvironmentVariables, (state, { payload }) => withEnvironment(state, payload));
  on.addCase(actions.restoreEnvironmentVariables, (state, { payload }) =>
    // The backend may have been faster.
    state.environment.status === FetchStatus.SUCCESS
      ? state
      : withEnvironment(state, { ...payload, isLastKnown: true }),
  );
  on.addCase(actions.setAbTest, (state, { payload }) =>
    withEnvironment(state, { abTests: { ...state.environment.abTests, ...payload } }),
  );
  on.addCase(actions.setMultivariateTest, (state, { payload }) =>
    withEnvironment(state, { multivariateTests: { ...state.environment.multivariateTests, ...payload } }),
  );
  on.addCase(actions.setPartialFeaturePromoData, (state, { payload }) =>
    withEnvironment(state, { featurePromoData: { ...state.environment.featurePromoData, ...payload } }),
  );
  // Replaces the map instead of merging; a missing payload empties it.
  on.addCase(actions.setDeviceMultivariateTests, (state, { payload }) => ({
    ...state,
    deviceMultivariateTests: payload ?? {},
  }));

  // One loading flag serves all requests about experiments: the first answer lowers it.
  const { enterMultivariateTest: enter, enterMultivariateTestWithCallback: enterAndCall } = actions;
  const { getMultivariateTest: get, getMultivariateTestWithCallback: getAndCall } = actions;
  for (const { request, failure } of [enter, enterAndCall, get, getAndCall]) {
    on.addCase<unknown>(request, state => ({ ...state, isLoading: true }));
    on.addCase(failure, state => ({ ...state, isLoading: false }));
  }
  for (const { success } of [get, getAndCall]) on.addCase(success, state => ({ ...state, isLoading: false }));
  // The payload is the test's name and becomes the key; the bucket is not stored here.
  for (const { success } of [enter, enterAndCall]) {
    on.addCase(success, (state, { payload }) => ({
      ...state,
      isLoading: false,
      enteredMultivariateTests: { ...state.enteredMultivariateTests, [payload]: true },
    }));
  }
}
