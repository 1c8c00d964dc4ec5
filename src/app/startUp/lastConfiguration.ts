import { call, put } from 'typed-redux-saga';
import { FeatureFlag } from '@/config/features';
import { storage } from '@/platform/storage';
import { LOG_OUT_REQUEST, USER_CHANGED } from '@/state/reducer';
import {
  getEnvironmentVariables,
  restoreEnvironmentVariables,
  setAbTest,
  setMultivariateTest,
  updateEnvironmentVariables,
} from '@/state/shared/actions';
import { type EnvironmentConfiguration, initialEnvironment } from '@/state/shared/environment';
import { isAuthenticatedUser, selectEnvironment, selectHasEnvironment } from '@/state/shared/selectors';
import { select, takeEvery } from '@/state/workers';
import { isSameKind } from '@/utils/isSameKind';

export const LAST_CONFIGURATION = 'lastConfiguration';

/** What is shown once is not among them: it would come again at each start. */
const keptFields = [
  'appFeatureFlags',
  'featureAccess',
  'featureWaitlists',
  'abTests',
  'multivariateTests',
  'plaid',
  'google',
  'stripe',
  'synapseFi',
] as const satisfies (keyof EnvironmentConfiguration)[];

function toKept(environment: EnvironmentConfiguration) {
  const kept = Object.fromEntries(keptFields.map(field => [field, environment[field]]));
  const {
    // With it, the session would be refreshed by token instead of by cookie.
    [FeatureFlag.TOKEN_BASED_AUTH]: _,
    // It needs the topics that come with each new configuration.
    [FeatureFlag.KAFKA_EVENTS]: __,
    ...appFeatureFlags
  } = environment.appFeatureFlags;
  return JSON.stringify({ ...kept, appFeatureFlags });
}

/** What another version of the app has written, or half of it, counts as far as it can be read. */
function toConfiguration(text: string | null): Partial<EnvironmentConfiguration> | undefined {
  try {
    const entry = JSON.parse(text ?? '{}');
    const fields = keptFields.filter(field => isSameKind(entry[field], initialEnvironment[field]));
    return fields.length ? Object.fromEntries(fields.map(field => [field, entry[field]])) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Brings back what the backend decided last, for whoever is still signed in: nobody with a plan is to start without it.
 */
export function* restoreConfiguration() {
  if (!(yield* select(isAuthenticatedUser))) return;
  const kept = toConfiguration(yield* call(storage.getItem, LAST_CONFIGURATION));
  if (kept) yield* put(restoreEnvironmentVariables(kept));
}

/** Keeps the configuration from one start to the next, for one user. */
export function* lastConfigurationWorker() {
  let written: string | undefined;
  const changes = [
    getEnvironmentVariables.success,
    updateEnvironmentVariables,
    setAbTest,
    setMultivariateTest,
  ];
  yield* takeEvery(
    changes.map(({ type }) => type),
    function* keep() {
      // A side that is entered before the first answer makes no configuration yet.
      if (!(yield* select(isAuthenticatedUser)) || !(yield* select(selectHasEnvironment))) return;
      const text = toKept(yield* select(selectEnvironment));
      if (text === written) return;
      written = text;
      yield* call(storage.setItem, LAST_CONFIGURATION, text);
    },
  );
  yield* takeEvery([LOG_OUT_REQUEST, USER_CHANGED], () => {
    written = undefined;
    return storage.removeItem(LAST_CONFIGURATION);
  });
}
