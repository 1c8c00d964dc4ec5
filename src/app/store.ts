import { applyMiddleware, combineReducers, legacy_createStore, type Reducer } from 'redux';
import { persistStore } from 'redux-persist';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { call, fork } from 'typed-redux-saga';
import { AppStateEventTypes } from '@/config/enumerations';
import { pushWorker } from '@/features/shell/notifications/pushWorkers';
import { lifecycle } from '@/platform/lifecycle';
import { pushMessaging } from '@/platform/pushMessaging';
import { platformUtils } from '@/state/deviceInformation';
import { reportFault } from '@/state/faults';
import { bindPersistor } from '@/state/persistedState';
import type { AnyAction } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { storageKeys } from '@/state/storageKeys';
import { bindStore } from '@/state/store';
import { startAll } from '@/state/workers';
import { timeout } from '@/utils/timeout';
import { bindLowerLayers } from './bindings';
import { lateSagas, sagas, slices } from './composition';
import { lateWorkers } from './lateWorkers';
import { persisted } from './persistence';
import { startUpWorker } from './startUp/startUpWorker';
import { appStateWorker } from './workers/appState';
import { networkWorker } from './workers/network';

const channels = [networkWorker, pushWorker, appStateWorker];

/** The workers that listen to the device, then those of every slice, and last the start-up, which uses them all. */
function* rootSaga() {
  yield* startAll(channels);
  yield* startAll(sagas);
  yield* fork(lateWorkers, lateSagas);
  yield* call(startUpWorker);
}

/** A service that does not answer must not keep the app from starting. */
const LONGEST_CHECK = 3000;

function onceOpened(start: () => void) {
  const stop = lifecycle.subscribe(state => {
    if (state !== AppStateEventTypes.ACTIVE) return;
    stop();
    start();
  });
}

/**
 * Builds the one store of the process, starts its workers, and starts to restore what the device kept. Whoever watches
 * sees every action.
 */
export function createAppStore(watch?: (action: AnyAction) => void) {
  const effects = createSagaMiddleware({ onError: reportFault });
  const reducers = Object.fromEntries(
    slices.map(([key, slice]) => [key, persisted(storageKeys[key], slice)]),
  );
  const reducer = combineReducers(reducers) as unknown as Reducer<RootState>;
  const watched: Reducer<RootState> = (state, action) => {
    watch?.(action);
    return reducer(state, action);
  };
  const store = legacy_createStore(watch ? watched : reducer, applyMiddleware(effects));
  bindStore(store);
  bindLowerLayers();
  // Before the workers: some wait for what it brings back.
  const persistor = persistStore(store);
  bindPersistor(persistor);

  let workers: Task | undefined;
  const startWorkers = () => {
    workers = effects.run(rootSaga);
  };
  if (platformUtils.isAndroid()) {
    startWorkers();
  } else {
    // A launch in the background, for a push message, gets a store but no workers until somebody opens the app.
    Promise.race([pushMessaging.isHeadlessLaunch(), timeout(LONGEST_CHECK).then(() => false)])
      .catch(() => false)
      .then(isHeadless => (isHeadless ? onceOpened(startWorkers) : startWorkers()));
  }

  return {
    store,
    persistor,
    stop() {
      workers?.cancel();
      persistor.pause();
    },
  };
}
