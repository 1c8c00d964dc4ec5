import type { AnyAction } from './reducer';
import type { RootState } from './rootState';

type Store = { getState(): RootState; dispatch(action: AnyAction): unknown };

let store: Store | undefined;

/** The app hands its store over here once it exists: what stands below the app can't import it. */
export const bindStore = (bound: Store | undefined) => {
  store = bound;
};

export const hasStore = () => store !== undefined;

/** For code outside screens and workers, such as request headers. */
export const getState = (): RootState => {
  if (!store) throw new Error('The store does not exist yet');
  return store.getState();
};

export const dispatch = (action: AnyAction) => store?.dispatch(action);
