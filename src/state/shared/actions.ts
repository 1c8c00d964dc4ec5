/*
 * Declares the actions that the app's parts share, from the session and the device to experiments,
 * events and payments. Nothing runs here: a creator wraps its payload with a fixed type and
 * carries that type itself, so that reducers and workers can be given the creator or its `type`.
 * `asyncAction` groups three creators, one to ask and two to answer. Its generics give the
 * payloads of request, success and failure in that order, and one left out is undefined. The type
 * alone tells two actions apart, so each has to stay unique.
 */
import type {
  AVATAR_MODES,
  CopyToClipboardNotificationType,
  DeviceRiskContext,
  MODALS,
  RequestState,
} from '@/config/enumerations';
import type { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import type { SyncStatus } from '@/config/syncStatus';
import type { RouteName } from '@/navigation/routes';
import type { StatusBarStyle } from '@/platform/statusBar';
import { action, asyncAction } from '../actions';
import type { DevicePlatformInfo } from '../deviceInformation';
import { USER_CHANGED } from '../reducer';
import type { EnvironmentConfiguration } from './environment';
import type {
  ChatThemeRecord,
  DeviceAccessibilityInfo,
  DismissableAlerts,
  PaymentUnderWay,
  SharedRequest,
  UpcomingHolidays,
} from './sharedState';

/**
 * The keys are any strings, not only known tests, and a test may be listed with no bucket at all.
 */
type Buckets = Record<string, MultivariateTestBucket | null | undefined>;
/**
 * Only the error screen is certain. Whoever reads this needs a way to go on without a success
 * screen.
 */
type DocumentScreens = { errorScreen: RouteName; successScreen?: RouteName };

/** A test to enter or read, and what to do on each side once the answer is stored. */
export type TestWithCallbacks = {
  multivariateTest: MultivariateTests;
  /**
   * A side without an entry has nothing to run. JSON drops functions, so an action with callbacks
   * can't be written down and replayed.
   */
  callbacks: Partial<Record<MultivariateTestBucket, () => void>>;
};

// The app's common verbs. Types are written as the backend's logs and stored data know them, which is not always
// how the creators are named.

export const setAPIAuthToken = action<string | undefined>()('SET_API_AUTH_TOKEN');
/**
 * Null stands for no token here and in the next one, while `setAPIAuthToken` takes undefined or no
 * argument.
 */
export const setCSRFToken = action<string | null>()('SET_CSRF_TOKEN');
export const setAuthorisationBearerToken = action<string | null>()('SET_AUTHORISATION_BEARER_TOKEN');
export const setAuthenticated = action<boolean>()('SET_AUTHENTICATED');
/**
 * Either id can come without the other. A missing key and a null are different payloads.
 */
export const setDeviceIds = action<{ deviceId?: string | null; devicePersistedId?: string | null }>()(
  'SET_AUTH_SESSION_IDS',
);
export const setFCMToken = action<string>()('SET_FCM_TOKEN');
/**
 * Carries no token, unlike `setFCMToken`: its handler has to get the token from elsewhere.
 */
export const sendFCMToken = action()('SEND_FCM_TOKEN_REQUEST');
export const setUserAgent = action<string>()('SET_USER_AGENT');
export const setAppsFlyerId = action<string>()('SET_APPS_FLYER_ID');
export const setFirebaseAppInstanceId = action<string>()('SET_FIREBASE_APP_INSTANCE_ID');
/**
 * `getBaseURL` falls back to the build's own address when `shared.baseURL` is empty, and doesn't
 * look at it in a production build.
 */
export const setBaseURL = action<string>()('SET_BASE_URL');
/**
 * The request's type has to equal `LOG_OUT_REQUEST` in the reducer module: `createReducer` resets
 * slices on it. This happens at the request, not at the success, so a worker that handles it finds
 * those slices empty already, and a failure doesn't bring them back.
 */
export const logOut = asyncAction<{ restartApp: boolean } | undefined>()(
  'LOG_OUT_REQUEST',
  'LOG_OUT_SUCCESS',
  'LOG_OUT_FAILED',
);
/**
 * Shares its type with `createReducer`, which resets slices on it. It doesn't say who signed in.
 */
export const userChanged = action()(USER_CHANGED);
/**
 * Only the request names the checkpoint. The answers don't tell which one they belong to.
 */
export const resendTwoFACode = asyncAction<{ checkpointId: string }>()(
  'RESEND_TWO_FA_CODE_REQUEST',
  'RESEND_TWO_FA_CODE_SUCCESS',
  'RESEND_TWO_FA_CODE_FAILURE',
);
/**
 * The key says whose state it is, so one action serves several requests.
 */
export const setSharedRequestState = action<{ key: SharedRequest; value: RequestState }>()(
  'SET_SHARED_REQUEST_STATE',
);
export const changeConnectionStateAction = action<boolean>()('CONNECTION_CHANGE');
export const changeAppState = action<string | null>()('CHANGE_APP_STATE');
/**
 * Any part of what `getPlatformInfo` collects will do. A field left out is not known to be empty,
 * only not told.
 */
export const setDevicePlatform = action<Partial<DevicePlatformInfo>>()('SET_DEVICE_PLATFORM');
export const setDeviceAccessibilityInfo = action<Partial<DeviceAccessibilityInfo>>()(
  'SET_DEVICE_ACCESSIBILITY_INFO',
);
/**
 * None of the three has a payload: the outcome is in the type alone.
 */
export const notificationPermission = asyncAction()(
  'NOTIFICATION_PERMISSION_REQUEST',
  'NOTIFICATION_PERMISSION_SUCCESS',
  'NOTIFICATION_PERMISSION_FAILED',
);
export const setIsNotificationsEnabled = action<boolean>()('SET_IS_NOTIFICATIONS_ENABLED');
export const bumpNotificationModalCount = action()('BUMP_NOTIFICATION_COUNT');
export const setPendingDeletionDate = action<string | null>()('SET_PENDING_DELETION_DATE');
export const setIsCurrencyMasked = action<boolean>()('SET_IS_CURRENCY_MASKED');
export const openVirtualKeyboard = action<{ height: number }>()('OPEN_VIRTUAL_KEYBOARD');
export const closeVirtualKeyboard = action()('CLOSE_VIRTUAL_KEYBOARD');
export const dismissKeyboard = action()('DISMISS_KEYBOARD');
export const openEmailApp = action()('OPEN_EMAIL_APP');
export const quitApplication = action()('QUIT_APPLICATION');
export const rateApp = action()('RATE_APP');
/**
 * The type speaks of the chat, but nothing in the payload ties it to one. Only the value is
 * required.
 */
export const copyToClipboard = action<{
  value: string;
  notificationText?: string;
  notificationType?: CopyToClipboardNotificationType;
}>()('CHAT_COPY_TO_CLIPBOARD');
/**
 * The compiler accepts any text here, so a misspelt kind shows only at run time.
 */
export const triggerHapticFeedback = action<string>()('TRIGGER_HAPTIC_FEEDBACK');
export const openShareSheet = action<{ message: string; url?: string; msgUuid?: string; source?: string }>()(
  'OPEN_SHARE_SHEET',
);
export const openIntercom = action()('OPEN_INTERCOM');
export const openIntercomWithInitialMessage = action<{ initialMessage: string; popRoute?: boolean }>()(
  'OPEN_INTERCOM_WITH_INITIAL_MESSAGE',
);
/**
 * Even a success may bring undefined, so readers have to reckon with an answer that has no
 * holidays in it.
 */
export const getUpcomingHolidays = asyncAction<undefined, UpcomingHolidays | undefined, unknown>()(
  'GET_UPCOMING_HOLIDAYS_REQUEST',
  'GET_UPCOMING_HOLIDAYS_SUCCESS',
  'GET_UPCOMING_HOLIDAYS_FAILURE',
);
export const navigationReady = action()('NAVIGATION_READY');
export const navigatorRouteChange = action<{
  routeName: RouteName;
  previousRouteName?: RouteName;
  params?: object;
}>()('NAVIGATOR_ROUTE_CHANGE');
export const startSplashAnimation = action()('SPLASH_ANIMATION_FINISHED');
export const setCodePushVersion = action<string>()('SET_CODE_PUSH_VERSION');
/**
 * Takes the values that `updates.sync` hands to its `onStatus`.
 */
export const setCodePushSyncStatus = action<SyncStatus>()('SET_CODE_PUSH_SYNC_STATUS');
/**
 * The same shape as `DownloadProgress`, so it can be passed on as it comes. Show the received part
 * divided by the total, not as bytes: on a phone the total is a flat 100, and a quarter of the
 * download arrives as 25 of 100.
 */
export const setCodePushDowloadProgress = action<{ totalBytes: number; receivedBytes: number }>()(
  'SET_CODE_PUSH_DOWNLOAD_PROGRESS',
);
export const triggerCodePushSync = action()('TRIGGER_CODE_PUSH_SYNC');
export const codePushComplete = action()('CODE_PUSH_COMPLETE');
export const setStatusBarType = action<StatusBarStyle>()('SET_STATUS_BAR_TYPE');
export const setModalState = action<{ name: MODALS; state: { isVisible: boolean } }>()('MODAL_SET_STATE');
/**
 * Names no modal, unlike `setModalState`.
 */
export const closeModal = action()('CLOSE_MODAL');
/**
 * A tab may be listed with undefined. Spread over earlier badges, such an entry replaces the old
 * number, while a tab left out keeps it.
 */
export const setTabBadge = action<Record<string, number | undefined>>()('SET_TAB_BADGE');
export const setBorrowTabDetails = action<{ screen: string; height: number }>()('SET_BORROW_TAB_DETAILS');
export const setDeepLinkFollowed = action<string | undefined>()('SET_DEEP_LINK_FOLLOWED');
export const setUsedRouteDropDown = action()('SET_USED_ROUTE_DROPDOWN');
export const setShouldFireConfetti = action<boolean>()('SET_SHOULD_FIRE_CONFETTI');
export const setShowOnboarding = action<boolean>()('SHOW_ONBOARDING');
export const setChatNavigationActiveTab = action<RouteName>()('SET_CHAT_NAVIGATION_ACTIVE_TAB');
export const setAvatarMode = action<AVATAR_MODES>()('SET_AVATAR_MODE');
export const hideAvatar = action()('HIDE_AVATAR');
export const showAvatar = action()('SHOW_AVATAR');
export const getChatTheme = asyncAction<string, ChatThemeRecord, unknown>()(
  'GET_CHAT_THEME_REQUEST',
  'GET_CHAT_THEME_SUCCESS',
  'GET_CHAT_THEME_FAILURE',
);
export const clearChatTheme = action()('CLEAR_CHAT_THEME');
export const getEnvironmentVariables = asyncAction<undefined, EnvironmentConfiguration>()(
  'GET_ENVIRONMENT_VARS_REQUEST',
  'GET_ENVIRONMENT_VARS_SUCCESS',
  'GET_ENVIRONMENT_VARS_FAILURE',
);
/**
 * Success only says that the request is done. It has no payload, where the one above brings the
 * whole configuration.
 */
export const getUnauthenticatedEnvironmentVariables = asyncAction()(
  'GET_UNAUTHENTICATED_ENVIRONMENT_VARIABLES_REQUEST',
  'GET_UNAUTHENTICATED_ENVIRONMENT_VARIABLES_SUCCESS',
  'GET_UNAUTHENTICATED_ENVIRONMENT_VARIABLES_FAILURE',
);
export const updateEnvironmentVariables = action<Partial<EnvironmentConfiguration>>()(
  'UPDATE_ENVIRONMENT_VARIABLES',
);
/** Stands in until the new one comes. It is no answer: the status stays as it is. */
export const restoreEnvironmentVariables = action<Partial<EnvironmentConfiguration>>()(
  'RESTORE_ENVIRONMENT_VARIABLES',
);
export const setAbTest = action<Record<string, unknown>>()('SET_ABTEST');
export const setMultivariateTest = action<Buckets>()('SET_MULTIVARIATE_TEST');
/**
 * Differs from the type above by its last letter only. This one may also carry undefined in place
 * of the buckets.
 */
export const setDeviceMultivariateTests = action<Buckets | undefined>()('SET_MULTIVARIATE_TESTS');
export const setPartialFeaturePromoData = action<EnvironmentConfiguration['featurePromoData']>()(
  'SET_PARTIAL_FEATURE_PROMO_DATA',
);
/**
 * `enterTest` goes on after a success or a failure, so a worker has to answer with one of them
 * even when its request fails.
 */
export const enterMultivariateTest = asyncAction<MultivariateTests, MultivariateTests>()(
  'ENTER_MULTIVARIATE_TEST_REQUEST',
  'ENTER_MULTIVARIATE_TEST_SUCCESS',
  'ENTER_MULTIVARIATE_TEST_FAILED',
);
/**
 * The callbacks travel with the request alone. Success names just the test, so whatever runs them
 * must have kept the request.
 */
export const enterMultivariateTestWithCallback = asyncAction<TestWithCallbacks, MultivariateTests>()(
  'ENTER_MULTIVARIATE_TEST_WITH_CALLBACK_REQUEST',
  'ENTER_MULTIVARIATE_TEST_WITH_CALLBACK_SUCCESS',
  'ENTER_MULTIVARIATE_TEST_WITH_CALLBACK_FAILED',
);
/**
 * Success brings neither the test nor its bucket, so the bucket has to be read from elsewhere.
 */
export const getMultivariateTest = asyncAction<MultivariateTests>()(
  'GET_MULTIVARIATE_TEST_REQUEST',
  'GET_MULTIVARIATE_TEST_SUCCESS',
  'GET_MULTIVARIATE_TEST_FAILED',
);
export const getMultivariateTestWithCallback = asyncAction<TestWithCallbacks>()(
  'GET_MULTIVARIATE_TEST_WITH_CALLBACK_REQUEST',
  'GET_MULTIVARIATE_TEST_WITH_CALLBACK_SUCCESS',
  'GET_MULTIVARIATE_TEST_WITH_CALLBACK_FAILED',
);
export const setDismissableAlert = action<DismissableAlerts>()('SET_DISMISSABLE_ALERT');
export const setHasCheckedFinancialHealth = action<unknown>()('SET_HAS_CHECKED_FINANCIAL_HEALTH');
/**
 * The request's type doesn't end in `_REQUEST`, so requests can't be recognised by that ending.
 */
export const sendDeviceRiskData = asyncAction<
  { context: DeviceRiskContext },
  { deviceRiskSessionId: string }
>()('SEND_DEVICE_RISK_DATA', 'SEND_DEVICE_RISK_DATA_SUCCESS', 'SEND_DEVICE_RISK_DATA_FAILURE');
export const launchSocureDocVFlow = action<DocumentScreens>()('LAUNCH_SOCURE_DOC_V_FLOW');
/**
 * The screens given at the launch have a place here and in the success, so a handler can move on
 * without remembering the launch. The response is unknown and has to be checked before use.
 */
export const socureDocVexit = action<{ response: unknown; screens: DocumentScreens }>()('SOCURE_DOC_V_EXIT');
export const socureDocVSuccess = action<{ response: unknown; screens: DocumentScreens }>()(
  'SOCURE_DOC_V_SUCCESS',
);
/**
 * The success has no payload: the token and its expiry travel in `setEventsToken`.
 */
export const getEventsToken = asyncAction()(
  'GET_EVENTS_TOKEN_REQUEST',
  'GET_EVENTS_TOKEN_SUCCESS',
  'GET_EVENTS_TOKEN_FAILURE',
);
export const setEventsToken = action<{ token: string; expiresAt: number }>()('SET_EVENTS_TOKEN');
export const setEventId = action<string>()('SET_EVENT_ID');
/**
 * Only the request holds the attributes. A failure doesn't tell which event was lost.
 */
export const sendEvent = asyncAction<{
  fixedEventAttributes: Record<string, unknown>;
  customEventAttributes?: Record<string, unknown>;
}>()('SEND_EVENT_REQUEST', 'SEND_EVENT_SUCCESS', 'SEND_EVENT_FAILURE');
export const trackEventInCustomerIO = action<{ name: string; data?: Record<string, unknown> }>()(
  'TRACK_EVENT_IN_CUSTOMER_IO',
);

/** Keeps a payment until its end is known; without one, it is. */
export const notePayment = action<{ name: string; payment?: PaymentUnderWay }>()('PAYMENT_NOTED');
/** Nobody has said how a payment of this name ended: the books are being looked at. */
export const paymentIsBeingChecked = action<string>()('PAYMENT_BEING_CHECKED');
/** The books have told, or nobody asks them any longer. */
export const paymentIsChecked = action<{ name: string; isFound: boolean }>()('PAYMENT_CHECKED');
