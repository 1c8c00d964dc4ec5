/*
 * Declares the actions by which the developer menu asks for work and records its settings. Those
 * made with asyncAction come as a request with its success and failure, typed by what is sent and
 * then by what is returned; the others are single actions with one payload. pawGateSlice reduces
 * many of them and itself carries out authenticateStagingUser.
 */
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import type {
  AdminDeviceRegistration,
  AppConfiguration,
  CustomPersonaFormValues,
  Persona,
  PersonaAbTest,
  StagingAuthentication,
  TestingNotification,
  TestingUsersResult,
} from './pawGateRecords';

export const authenticateStagingUser = asyncAction<
  { email: string; deviceToken: string },
  StagingAuthentication
>()(
  'AUTHENTICATE_STAGING_USER_REQUEST',
  'AUTHENTICATE_STAGING_USER_SUCCESS',
  'AUTHENTICATE_STAGING_USER_ERROR',
);
/**
 * The slice raises isLoading on the request and lowers it on either outcome, so each request needs
 * one of the two to follow.
 */
export const registerAdminDevice = asyncAction<AdminDeviceRegistration>()(
  'REGISTER_ADMIN_DEVICE_REQUEST',
  'REGISTER_ADMIN_DEVICE_SUCCESS',
  'REGISTER_ADMIN_DEVICE_ERROR',
);
export const getAbTests = asyncAction<undefined, PersonaAbTest[]>()(
  'GET_AB_TESTS_REQUEST',
  'GET_AB_TESTS_SUCCESS',
  'GET_AB_TESTS_ERROR',
);
export const getTestingUsers = asyncAction<{ email: string }, TestingUsersResult>()(
  'GET_TESTING_USERS_REQUEST',
  'GET_TESTING_USERS_SUCCESS',
  'GET_TESTING_USERS_ERROR',
);
export const getNotificationsForTesting = asyncAction<
  { autoApplyNotifications: boolean; timeAgoInSeconds?: number },
  { notificationsForTesting: TestingNotification[] }
>()(
  'GET_NOTIFICATIONS_FOR_TESTING_REQUEST',
  'GET_NOTIFICATIONS_FOR_TESTING_SUCCESS',
  'GET_NOTIFICATIONS_FOR_TESTING_ERROR',
);

/**
 * Reducing this sets isLoading and moves the persona to the front of the recent ones. Nothing in
 * it ends the loading: setLoadingPersona(false) has to follow.
 */
export const createPersona = action<Persona>()('CREATE_PERSONA');
/**
 * Unlike createPersona, it leaves the slice's state alone, so neither isLoading nor the recent
 * personas change.
 */
export const createCustomPersona = action<CustomPersonaFormValues>()('CREATE_CUSTOM_PERSONA');
export const signInAsTestingUser = action<{ email: string; userId: string }>()('SIGN_IN_AS_TESTING_USER');
export const applyNotificationForTesting = action<{ selectedNotification: TestingNotification }>()(
  'APPLY_NOTIFICATION_FOR_TESTING',
);
export const setPawgateAppConfiguration = action<AppConfiguration>()('SET_PAWGATE_APP_CONFIGURATION');

export const setLoadingPersona = action<boolean>()('SET_LOADING_PERSONA');
export const setPawGateisLoggedIn = action<boolean>()('SET_PAW_GATE_IS_LOGGED_IN');
export const setPawGateUSUserOverride = action<boolean>()('SET_PAW_GATE_US_USER_OVERRIDE');
export const setAdminUserEmail = action<string>()('SET_ADMIN_USER_EMAIL');
export const setLocalServerSubdomain = action<string>()('SET_LOCAL_SERVER_SUBDOMAIN');
export const setLastVisitedRoute = action<RouteName>()('SET_LAST_VISITED_ROUTE');
/** Sets what it is given, and flips nothing. */
export const toggleGetNotificationsForTesting = action<boolean>()('TOGGLE_GET_NOTIFICATIONS_FOR_TESTING');
export const setShowDevQuickLinks = action<boolean>()('SET_SHOW_DEV_QUICK_LINKS');
/**
 * The type string says SEARCH_TERM where the function says FilterTerm; look for both when tracing
 * it in a log.
 */
export const setPersistLaunchpadFilterTerm = action<boolean>()('SET_PERSIST_LAUNCHPAD_SEARCH_TERM');
export const setLaunchpadFilterTerm = action<string>()('SET_LAUNCHPAD_SEARCH_TERM');
