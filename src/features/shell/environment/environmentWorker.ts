import { call, put } from 'typed-redux-saga';
import { setNoHeaderUrls } from '@/notices/webview';
import { supportChat } from '@/platform/supportChat';
import { getUserAgent } from '@/state/deviceInformation';
import {
  getEnvironmentVariables as environmentVariables,
  getUnauthenticatedEnvironmentVariables,
  setDeviceMultivariateTests,
  setUserAgent,
} from '@/state/shared/actions';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { currentVisit } from '@/state/visits';
import { select, takeEvery } from '@/state/workers';
import { environmentApi } from './environmentApi';

/** Can also be called as a step, by workers that need the new configuration before they go on. */
export function* getEnvironmentVariables() {
  const visit = currentVisit();
  const { data } = yield* call(environmentApi.get);
  // What holds for a visitor does not hold for who has signed in since.
  if (visit !== currentVisit()) return;
  if (!data) {
    yield* put(environmentVariables.failure());
    return;
  }
  const { noHeaderUrls, ...configuration } = data;
  yield* put(environmentVariables.success(configuration));
  yield* put(setNoHeaderUrls(noHeaderUrls));
  if (configuration.intercom.userHash) yield* call(supportChat.setUserHash, configuration.intercom.userHash);
}

function* getDeviceUserAgent() {
  yield* put(setUserAgent(yield* call(getUserAgent)));
}

/** A device keeps the experiments it was put in before anybody signed in. */
function* storeDeviceMultivariateTests({ payload }: ReturnType<typeof environmentVariables.success>) {
  if (yield* select(isAuthenticatedUser)) return;
  yield* put(setDeviceMultivariateTests(payload.multivariateTests));
}

export function* environmentWorker() {
  yield* takeEvery(environmentVariables.request, getEnvironmentVariables);
  yield* takeEvery(environmentVariables.request, getDeviceUserAgent);
  yield* takeEvery(getUnauthenticatedEnvironmentVariables.request, getEnvironmentVariables);
  yield* takeEvery(environmentVariables.success, storeDeviceMultivariateTests);
}
