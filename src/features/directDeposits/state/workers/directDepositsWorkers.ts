/*
 * Hands the feature's loading, set-up, account and identity sagas to `startAll` in one call.
 */
import { startAll } from '@/state/workers';
import { accountSaga } from './accountWorkers';
import { identitySaga } from './identityWorkers';
import { loadersSaga } from './loaders';
import { setUpSaga } from './setUpWorkers';

export function* rootSaga() {
  yield* startAll([loadersSaga, setUpSaga, accountSaga, identitySaga]);
}
