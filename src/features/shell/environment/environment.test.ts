/*
 * Checks how the app copes with good, partly garbled and failing configurations from the backend.
 * Each test opens the app on a test backend and reads the outcome from the state, through
 * selectors or directly. Where a second answer matters, the backend is forced to misbehave, the
 * request is dispatched again, and app.wait has to come before the state is read.
 */
import { openApp } from '@/app/testing/openApp';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { selectCanSeeFeature, selectCanUseFeature, selectHasFeatureFlag } from '@/state/shared/selectors';

/**
 * Without signedInAs the app is opened for a visitor.
 */
const configured = (fields: object, signedInAs?: string) =>
  openApp({ signedInAs, given: backend => void backend.keep('configuration', () => fields) });

// For goals, null is not enough to be seen, while true is enough to be used. The empty rewards
// entry gives no access. A number as link and a list in place of a record are of the wrong kind,
// so the fallbacks stand in.
it('turns on only what the backend says is on, field by field', async () => {
  const app = await configured({
    feature_access_data: { goals: { can_be_seen: null, can_be_used: true }, rewards: {} },
    multivariate_tests: { referral_page: 'b_side' },
    referral_link: 7,
    self_reported_attribution_attributes: ['nonsense'],
    app_store_url: '',
    synapse_fi: null,
  });
  const state = app.state();
  const { environment, deviceMultivariateTests } = state.shared;

  expect(selectHasFeatureFlag(state, FeatureFlag.US_USER)).toBe(false);
  expect(selectCanSeeFeature(state, FeatureAccess.GOALS)).toBe(false);
  expect(selectCanUseFeature(state, FeatureAccess.GOALS)).toBe(true);
  expect(environment.featureAccess.rewards?.canBeSeen).toBe('does_not_have_access');
  expect(environment).toMatchObject({
    referralLink: '',
    selfReportedAttribution: { press: 'Press Article' },
    appStoreUrl: expect.stringContaining('http'),
    synapseFi: { publicKey: '' },
  });
  // A visitor's experiments stay with the device.
  expect(deviceMultivariateTests).toEqual({ referral_page: 'b_side' });
});

// Reading a field of the null entry throws, which costs the whole access map, the well-formed
// rewards included. The rest of the configuration is still taken, hence the status 'success'.
it('opens no feature when one entry is garbled, and keeps what it had when the backend fails', async () => {
  const app = await configured(
    { feature_access_data: { goals: null, rewards: { can_be_used: true } } },
    'saver',
  );
  expect(app.state().shared.environment).toMatchObject({ featureAccess: {}, status: 'success' });

  app.backend.force('api/v1/environment_configuration', 'error');
  app.dispatch(getEnvironmentVariables.request());
  await app.wait();
  expect(app.state().shared.environment).toMatchObject({
    appFeatureFlags: { us_user: true },
    status: 'error',
  });
  // Somebody is signed in, so the experiments are not stored for the device.
  expect(app.state().shared.deviceMultivariateTests).toEqual({});
});

it.each(['empty', 'nonsense'] as const)('keeps what it had when the answer is %s', async behaviour => {
  const app = await openApp({ signedInAs: 'saver' });
  const { featureAccess } = app.state().shared.environment;
  app.backend.force('api/v1/environment_configuration', behaviour);
  app.dispatch(getEnvironmentVariables.request());
  await app.wait();
  expect(selectHasFeatureFlag(app.state(), FeatureFlag.SUBSCRIBED_TO_FENU_PLUS)).toBe(true);
  expect(app.state().shared.environment).toMatchObject({ featureAccess, status: 'error' });
});
