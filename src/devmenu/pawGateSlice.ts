/*
 * Keeps the developer menu's state: test personas, experiments, notifications, launchpad settings
 * and who is signed in to it. Actions reach the reducer, and selectors read the result. One saga
 * fetches the sign-in link for a staging user and answers with success or failure. Outside
 * production the link and the American-user override are effective; in production the selectors
 * withhold both, whatever the state holds. Part of the state is persisted, and all of it outlives
 * a logout or a change of user.
 */
import { call, put } from 'typed-redux-saga';
import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { takeEvery } from '@/state/workers';
import * as actions from './pawGateActions';
import { pawGateApi } from './pawGateApi';
import type { Persona, PersonaAbTest, TestingNotification, TestingUser } from './pawGateRecords';

type PawGateState = {
  /** A link that signs in the address for which an e-mail was last asked. */
  authDeeplink: string | null;
  /** Null until they have been fetched. */
  abTests: PersonaAbTest[] | null;
  /** The menu is at work: its buttons take no press meanwhile. */
  isLoading: boolean;
  /** Whoever signs up on this installation becomes an American user. */
  usUserOverride: boolean;
  /**
   * Concerns the menu's own sign-in and is set by setPawGateisLoggedIn alone; the app user's
   * logout leaves it as it is.
   */
  isLoggedIn: boolean;
  /** Whose device this is. */
  adminUserEmail: string;
  testingUsers: TestingUser[];
  jobRole?: string;
  /** The latest first, each once. */
  recentlyUsedPersonas: Persona[];
  localServerSubdomain: string;
  notificationsForTesting: TestingNotification[];
  /**
   * Starts as true and is persisted, so a choice to switch it off lasts across restarts.
   */
  shouldGetNotificationsForTesting: boolean;
  showDevQuickLinks: boolean;
  lastVisitedRoute?: RouteName;
  persistLaunchpadFilterTerm: boolean;
  launchpadFilterTerm: string;
};

/**
 * Adds this slice to the app-wide RootState type, without which the selectors below would not
 * compile.
 */
declare module '@/state/rootState' {
  interface RootState {
    pawGate: PawGateState;
  }
}

/**
 * A function, so that the environment is asked for at each use and not fixed when the module
 * loads.
 */
const isProduction = () => getCurrentEnvironment() === ENVIRONMENT.PRODUCTION;

/**
 * usUserOverride is worked out once, as the module loads: true outside production, false in it.
 */
const initialState: PawGateState = {
  authDeeplink: null,
  abTests: null,
  isLoading: false,
  usUserOverride: !isProduction(),
  isLoggedIn: false,
  adminUserEmail: '',
  testingUsers: [],
  recentlyUsedPersonas: [],
  localServerSubdomain: '',
  notificationsForTesting: [],
  shouldGetNotificationsForTesting: true,
  showDevQuickLinks: false,
  persistLaunchpadFilterTerm: false,
  launchpadFilterTerm: '',
};

/**
 * Both 'keep' options matter to testers, who change users constantly and would otherwise lose
 * their personas and settings each time.
 */
const reducer = createReducer(
  initialState,
  on => {
    // Only the link is stored; the token that comes with it is dropped here.
    on.addCase(actions.authenticateStagingUser.success, (state, { payload }) => ({
      ...state,
      authDeeplink: payload.authDeeplink,
    }));
    on.set(actions.getAbTests.success, 'abTests');
    // Replaces both fields together. A result without a jobRole therefore clears the earlier one
    // instead of leaving it beside a new list.
    on.addCase(actions.getTestingUsers.success, (state, { payload: { testingUsers, jobRole } }) => ({
      ...state,
      testingUsers,
      jobRole,
    }));
    on.addCase(actions.getNotificationsForTesting.success, (state, { payload }) => ({
      ...state,
      notificationsForTesting: payload.notificationsForTesting,
    }));

    // Filtering by slug before putting the persona in front keeps the list free of duplicates.
    // With a, b, c stored, creating b gives b, a, c; the new record replaces the old one, so
    // changed details are taken over. The list has no upper limit.
    on.addCase(actions.createPersona, (state, { payload: persona }) => ({
      ...state,
      isLoading: true,
      recentlyUsedPersonas: [
        persona,
        ...state.recentlyUsedPersonas.filter(({ slug }) => slug !== persona.slug),
      ],
    }));
    on.addCase(actions.registerAdminDevice.request, state => ({ ...state, isLoading: true }));
    on.addCase(actions.registerAdminDevice.success, state => ({ ...state, isLoading: false }));
    // Failure must lower the flag as well, or the menu's buttons would stay blocked.
    on.addCase(actions.registerAdminDevice.failure, state => ({ ...state, isLoading: false }));
    on.set(actions.setLoadingPersona, 'isLoading');

    on.set(actions.setPawGateUSUserOverride, 'usUserOverride');
    on.set(actions.setPawGateisLoggedIn, 'isLoggedIn');
    on.set(actions.setAdminUserEmail, 'adminUserEmail');
    on.set(actions.setLocalServerSubdomain, 'localServerSubdomain');
    on.set(actions.toggleGetNotificationsForTesting, 'shouldGetNotificationsForTesting');
    on.set(actions.setShowDevQuickLinks, 'showDevQuickLinks');
    on.set(actions.setLastVisitedRoute, 'lastVisitedRoute');
    on.set(actions.setLaunchpadFilterTerm, 'launchpadFilterTerm');
    // Turning persistence off also discards the current term, while turning it on keeps what has
    // been typed. The term is always in the persisted list, so this reset is what stops an
    // unwanted one from coming back after a restart.
    on.addCase(actions.setPersistLaunchpadFilterTerm, (state, { payload: isKept }) => ({
      ...state,
      persistLaunchpadFilterTerm: isKept,
      launchpadFilterTerm: isKept ? state.launchpadFilterTerm : '',
    }));
  },
  { onLogOut: 'keep', onUserChange: 'keep' },
);

/**
 * Checks the environment at reading time, so that a link left in the state is still not handed out
 * in production.
 */
export const selectPersonaAuthDeeplink = (state: RootState) =>
  isProduction() ? null : state.pawGate.authDeeplink;
/**
 * In production this is false even if setPawGateUSUserOverride has set the field to true.
 */
export const selectPawGateUSUserOverride = (state: RootState) =>
  !isProduction() && state.pawGate.usUserOverride;
export const selectAbTests = (state: RootState) => state.pawGate.abTests;
export const selectIsLoadingPersona = (state: RootState) => state.pawGate.isLoading;
export const selectAdminUserEmail = (state: RootState) => state.pawGate.adminUserEmail;
export const selectTestingUsers = (state: RootState) => state.pawGate.testingUsers;
export const selectAdminJobRole = (state: RootState) => state.pawGate.jobRole;
export const selectRecentlyUsedPersonas = (state: RootState) => state.pawGate.recentlyUsedPersonas;
export const selectLocalServerSubdomain = (state: RootState) => state.pawGate.localServerSubdomain;
export const selectNotificationsForTesting = (state: RootState) => state.pawGate.notificationsForTesting;
export const selectShouldGetNotificationsForTesting = (state: RootState) =>
  state.pawGate.shouldGetNotificationsForTesting;
export const selectShowDevQuickLinks = (state: RootState) => state.pawGate.showDevQuickLinks;
export const selectLastVisitedRoute = (state: RootState) => state.pawGate.lastVisitedRoute;
export const selectPersistLaunchpadFilterTerm = (state: RootState) =>
  state.pawGate.persistLaunchpadFilterTerm;
export const selectLaunchpadFilterTerm = (state: RootState) => state.pawGate.launchpadFilterTerm;

/**
 * Turns one request into one answer: the link goes to the reducer through the success action, and
 * an outcome without data becomes a failure.
 */
function* triggerAuthenticateStagingUser({
  payload,
}: ReturnType<typeof actions.authenticateStagingUser.request>) {
  // In production the backend is not called at all. The empty object leaves `data` undefined,
  // which sends the flow down the failure branch below.
  const { data } = isProduction() ? {} : yield* call(pawGateApi.authenticateStagingUser, payload);
  yield* put(
    data ? actions.authenticateStagingUser.success(data) : actions.authenticateStagingUser.failure(),
  );
}

/**
 * What the whitelist omits starts afresh with each launch: the sign-in link, the fetched lists,
 * isLoading and usUserOverride. Leaving isLoading out means that an app closed in the middle of
 * its work does not reopen with blocked buttons. A new field is not persisted until it is named
 * there.
 */
export const pawGateSlice = {
  reducer,
  // Only the staging sign-in is carried out here; the other requests merely have their outcomes
  // reduced.
  *sagas() {
    yield* takeEvery(actions.authenticateStagingUser.request, triggerAuthenticateStagingUser);
  },
  initialState,
  persist: {
    whitelist: [
      'isLoggedIn',
      'adminUserEmail',
      'recentlyUsedPersonas',
      'localServerSubdomain',
      'shouldGetNotificationsForTesting',
      'showDevQuickLinks',
      'lastVisitedRoute',
      'persistLaunchpadFilterTerm',
      'launchpadFilterTerm',
    ],
  },
} satisfies SliceModule<PawGateState>;
