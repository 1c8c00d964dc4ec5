import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';

export type PawGateState = { isLoggedIn: boolean; showDevQuickLinks: boolean; lastVisitedRoute?: RouteName };

declare module '@/state/rootState' {
  interface RootState {
    pawGate: PawGateState;
  }
}

export const setPawGateisLoggedIn = action<boolean>()('SET_PAW_GATE_IS_LOGGED_IN');
export const setLastVisitedRoute = action<RouteName>()('SET_LAST_VISITED_ROUTE');

const initialState: PawGateState = { isLoggedIn: false, showDevQuickLinks: false };

const reducer = createReducer(
  initialState,
  on => {
    on.addCase(setPawGateisLoggedIn, (state, { payload }) => ({ ...state, isLoggedIn: payload }));
    on.addCase(setLastVisitedRoute, (state, { payload }) => ({ ...state, lastVisitedRoute: payload }));
  },
  { onLogOut: 'keep', onUserChange: 'keep' },
);

export const pawGateSlice = {
  actions: { setPawGateisLoggedIn, setLastVisitedRoute },
  reducer,
  initialState,
  persist: { key: 'pawGate', whitelist: ['isLoggedIn', 'showDevQuickLinks', 'lastVisitedRoute'] },
} satisfies SliceModule<PawGateState>;
