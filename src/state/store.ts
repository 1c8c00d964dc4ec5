import type { AnyAction } from './reducer';
import type { RootState } from './rootState';
import { endVisit } from './visits';

type Store = { getState(): RootState; dispatch(action: AnyAction): unknown };

let store: Store | undefined;

/** The app hands its store over here once it exists: what stands below the app can't import it. */
export const bindStore = (bound: Store | undefined) => {
  store = bound;
  // What an earlier run was waiting for is nobody's business any more.
  endVisit();
};

export const hasStore = () => store !== undefined;

/** For code outside screens and workers, such as request headers. */
export const getState = (): RootState => {
  if (!store) throw new Error('The store does not exist yet');
  return store.getState();
};

export const dispatch = (action: AnyAction) => store?.dispatch(action);
