/*
 * Hands the loading, set-up and account sagas to `startAll` in one call.
 */
import { startAll } from '@/state/workers';
import { accountSaga } from './accountWorkers';
import { loadersSaga } from './loaders';
import { setUpSaga } from './setUpWorkers';

export function* rootSaga() {
  yield* startAll([loadersSaga, setUpSaga, accountSaga]);
}
