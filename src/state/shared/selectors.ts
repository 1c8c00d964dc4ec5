/*
 * Reads the shared slice for the rest of the app, so that callers need not know where a value
 * lives or what its absence means. Plain functions return stored fields or simple answers derived
 * from them, while lookups that search or combine go through `createDeepEqualSelector`. Feature
 * and experiment selectors build on a few base selectors that replace a missing map with an empty
 * one. Most parameterised selectors take the state first and the key second;
 * `selectMultivariateTest` takes the test first and returns a selector.
 */
import { buildConfig } from '@/config/buildConfig';
import type { MODALS } from '@/config/enumerations';
import { type AbTests, MultivariateTestBucket, type MultivariateTests } from '@/config/experiments';
import { type FeatureAccess, FeatureAccessValue, FeatureFlag, type Waitlist } from '@/config/features';
import { calculatePercentage } from '@/utils/money';
import { platformUtils } from '../deviceInformation';
import type { RootState } from '../rootState';
import { createDeepEqualSelector } from '../selectors';
import { type FeatureAccessEntry, FetchStatus } from './environment';
import type { DismissableAlerts, SharedRequest } from './sharedState';

/**
 * The selectors below reach the slice through these two functions, so a move of the slice or of
 * the environment within it starts here.
 */
const shared = (state: RootState) => state.shared;
const environment = (state: RootState) => state.shared.environment;
/** Hands a selector's second argument through to its result function. */
const argument = <T>(_: RootState, value: T) => value;

// Session, identity and device
export const apiAuthTokenSelector = (state: RootState) => shared(state).apiAuthToken;
export const authorisationBearerTokenSelector = (state: RootState) => shared(state).authorisationBearerToken;
/**
 * Needs both the token and the feature flag: a stored token has no effect on this answer while the
 * flag is off, and the flag alone is not enough.
 */
export const shouldUseAuthorisationBearerToken = (state: RootState) =>
  Boolean(authorisationBearerTokenSelector(state)) &&
  selectHasFeatureFlag(state, FeatureFlag.TOKEN_BASED_AUTH);
export const fcmTokenSelector = (state: RootState) => shared(state).fcmToken;
/**
 * Turns an unset value into false, so callers get a strict boolean.
 */
export const isAuthenticatedUser = (state: RootState) => Boolean(shared(state).authenticated);
/**
 * An unset id reads as an empty string, so callers test for emptiness and not for undefined.
 */
export const selectDeviceId = (state: RootState) => shared(state).deviceId || '';
export const selectPersistedDeviceId = (state: RootState) => shared(state).devicePersistedId || '';
export const selectAppsFlyerId = (state: RootState) => shared(state).appsFlyerId;
export const selectFirebaseAppInstanceId = (state: RootState) => shared(state).firebaseAppInstanceId;
export const selectSocureDeviceSessionId = (state: RootState) => shared(state).socureDeviceSessionId;
export const selectBaseURL = (state: RootState) => shared(state).baseURL;
export const selectDevicePlatform = (state: RootState) => shared(state).devicePlatform;
export const selectDeviceAccessibilityInfo = (state: RootState) => shared(state).deviceAccessibilityInfo;
/**
 * Undefined until the accessibility details are stored, so undefined means not known yet, while
 * false is an actual answer. The next two selectors behave the same way.
 */
export const selectIsBoldTextEnabled = (state: RootState) =>
  selectDeviceAccessibilityInfo(state)?.isBoldTextEnabled;
export const selectIsReducedMotionEnabled = (state: RootState) =>
  selectDeviceAccessibilityInfo(state)?.isReduceMotionEnabled;
export const selectIsScreenReaderEnabled = (state: RootState) =>
  selectDeviceAccessibilityInfo(state)?.isScreenReaderEnabled;

// App state, screens and small flags
export const selectNetworkConnected = (state: RootState) => shared(state).networkConnected;
export const selectAppState = (state: RootState) => shared(state).appState;
export const selectAppIsReady = (state: RootState) => shared(state).appIsReady;
export const selectActiveScreen = (state: RootState) => shared(state).activeScreen;
/**
 * The name has to match the one that the reducer compares when a chat theme arrives; renaming the
 * route means changing both.
 */
export const selectIsChatScreenActive = (state: RootState) => selectActiveScreen(state) === 'ChatScreen';
/**
 * Undefined for a modal whose state was never set.
 */
export const selectModalState = (state: RootState, name: MODALS) => shared(state).modals[name];
export const selectTabBadges = (state: RootState) => shared(state).tabBadges;
export const selectBorrowTabDetails = (state: RootState) => shared(state).borrowTabDetails;
export const selectDeepLinkFollowed = (state: RootState) => shared(state).deepLinkFollowed;
export const selectUsedRouteDropdown = (state: RootState) => shared(state).usedRouteDropdown;
export const selectShouldFireConfetti = (state: RootState) => shared(state).shouldFireConfetti;
export const selectVirtualKeyboardHeight = (state: RootState) => shared(state).virtualKeyboardHeight;
export const selectIsCurrencyMasked = (state: RootState) => shared(state).isCurrencyMasked;
export const selectToday = (state: RootState) => shared(state).today;
export const selectPendingDeletionDate = (state: RootState) => shared(state).pendingDeletionDate;
export const selectIsNotificationsEnabled = (state: RootState) => shared(state).isNotificationsEnabled;
export const selectLastNotificationReminder = (state: RootState) => shared(state).lastNotificationsReminder;
export const selectNotificationReminderCount = (state: RootState) => shared(state).notificationReminderCount;
/**
 * Each step may be missing: no holidays loaded, or none for this country. Both give undefined, not
 * an empty list.
 */
export const selectUSUpcomingHolidays = (state: RootState) =>
  shared(state).upcomingHolidays?.us?.upcomingDates;
export const selectUSHolidayInNextSevenDays = (state: RootState) =>
  shared(state).upcomingHolidays?.us?.holidayInNextSevenDays;
export const selectIsSharedLoading = (state: RootState) => shared(state).isLoading;
export const showOnboarding = (state: RootState) => shared(state).showOnboarding;
export const selectHasCheckedFinancialHealth = (state: RootState) => shared(state).hasCheckedFinancialHealth;

// The assistant's avatar and the conversation's themes
export const selectAvatarMode = (state: RootState) => shared(state).avatarMode;
export const selectHiddenAvatar = (state: RootState) => shared(state).isAvatarHidden;
export const selectCurrentChatThemeId = (state: RootState) => shared(state).currentChatThemeId;
export const selectChatThemes = (state: RootState) => shared(state).chatThemes;
/**
 * Undefined when no theme is chosen, or when the chosen id is not among the stored themes.
 */
export const selectCurrentChatTheme = createDeepEqualSelector(
  [selectChatThemes, selectCurrentChatThemeId],
  (themes, currentId) => themes.find(({ id }) => id === currentId),
);
/**
 * Falls back to the current theme only when no id is given, an empty string included. An id that
 * isn't stored gives undefined, so a caller asking for a certain theme is not handed another one.
 */
export const selectChatThemeByIdOrCurrent = (state: RootState, themeId?: string) =>
  themeId ? selectChatThemes(state).find(({ id }) => id === themeId) : selectCurrentChatTheme(state);

// What the backend decides
export const selectEnvironmentVariablesStatus = (state: RootState) => environment(state).status;
/** Whether there is one to go by, be it that of the last start. */
export const selectHasEnvironment = (state: RootState) =>
  environment(state).status === FetchStatus.SUCCESS || Boolean(environment(state).isLastKnown);
/**
 * The whole environment under a public name, for callers that need several parts of it.
 */
export const selectEnvironment = environment;
export const selectInitialModalToRender = (state: RootState) => environment(state).initialModalToRender;
/**
 * Reads into the group without a guard, as do the next two selectors. The environment that
 * replaces the initial one must therefore bring these groups, even if their keys are blank.
 */
export const selectStripePublicKey = (state: RootState) => environment(state).stripe.publicKey;
export const selectSynapsePublicKey = (state: RootState) => environment(state).synapseFi.publicKey;
export const selectGoogleCustomSearchKey = (state: RootState) => environment(state).google.customSearchApiKey;
/**
 * Uses `||`, so an empty URL from the backend falls back to the build's own as well as a missing
 * one. Every platform other than iOS gets the Play Store link.
 */
export const selectStoreUrl = (state: RootState) =>
  platformUtils.isIOS()
    ? environment(state).appStoreUrl || buildConfig.APP_STORE_URL
    : environment(state).playStoreUrl || buildConfig.PLAY_STORE_URL;
export const selectDisplayVordaSpendTabAwarenessPrompt = (state: RootState) =>
  environment(state).shouldDisplayVordaSpendTabAwarenessPrompt;
export const selectUkOffboardingBanner = (state: RootState) => environment(state).ukOffboardingBanner;
export const selectSelfReportedAttribution = (state: RootState) => environment(state).selfReportedAttribution;
export const selectEventPublishing = (state: RootState) => environment(state).eventPublishing;
export const selectEventsParameters = (state: RootState) => shared(state).events;

// Feature flags, access, waitlists and promotions
export const selectFeatureFlags = (state: RootState) => environment(state).appFeatureFlags ?? {};
/**
 * A flag that the backend didn't mention counts as off.
 */
export const selectHasFeatureFlag = (state: RootState, flag: FeatureFlag) =>
  Boolean(selectFeatureFlags(state)[flag]);
/**
 * The fallback matters because a successful fetch replaces the environment whole, and with it the
 * empty map of the initial state.
 */
export const selectFeatureAccessData = (state: RootState) => environment(state).featureAccess ?? {};
/**
 * Gives the full entry with its four values; undefined means that the backend said nothing about
 * this feature.
 */
export const selectFeatureAccess = createDeepEqualSelector(
  [selectFeatureAccessData, argument<FeatureAccess>],
  (access, feature): FeatureAccessEntry | undefined => access[feature],
);
/**
 * Builds one selector per field, so the four below share a single rule: only HAS_ACCESS counts as
 * yes. If an entry has HAS_ACCESS in `canBeSeen` and another value in `canBeUsed`,
 * `selectCanSeeFeature` gives true and `selectCanUseFeature` false. An unknown feature is false
 * for all four, as undefined never equals HAS_ACCESS.
 */
const accessSelector = (field: keyof FeatureAccessEntry) =>
  createDeepEqualSelector(
    [selectFeatureAccessData, argument<FeatureAccess>],
    (access, feature) => access[feature]?.[field] === FeatureAccessValue.HAS_ACCESS,
  );
/**
 * These calls run while the module loads, so `accessSelector` and the selectors it uses have to be
 * defined above them.
 */
export const selectCanSeeFeature = accessSelector('canBeSeen');
export const selectCanUseFeature = accessSelector('canBeUsed');
export const selectIsUsingFeature = accessSelector('beingUsed');
export const selectShouldPromoteFeature = accessSelector('shouldPromote');
export const selectFeatureWaitlists = (state: RootState) => environment(state).featureWaitlists ?? {};
export const selectFeatureWaitlist = (state: RootState, feature: Waitlist) =>
  selectFeatureWaitlists(state)[feature];
/**
 * Being on the list and having access are separate flags, so a user can have one, both or neither.
 * No entry at all reads as neither.
 */
export const selectIsOnFeatureWaitlist = (state: RootState, feature: Waitlist) =>
  Boolean(selectFeatureWaitlist(state, feature)?.onList);
export const selectHasAccessFeatureWaitlist = (state: RootState, feature: Waitlist) =>
  Boolean(selectFeatureWaitlist(state, feature)?.access);
export const selectFeaturePromoData = (state: RootState) => environment(state).featurePromoData ?? {};
/**
 * The key is a place in the app, so a place holds one promotion at most; undefined means there is
 * none.
 */
export const selectFeaturePromoForLocation = createDeepEqualSelector(
  [selectFeaturePromoData, argument<string>],
  (promos, location) => promos[location],
);

// Experiments. Only `selectMultivariateTest` takes a test without a bucket for one on the control side.
export const selectAbTests = (state: RootState): Partial<Record<AbTests, unknown>> =>
  environment(state).abTests ?? {};
export const selectMultivariateTests = (state: RootState) => environment(state).multivariateTests ?? {};
/**
 * Takes the test first and returns a selector, so it can be handed to `useSelector` directly. Both
 * null and a missing entry become A_SIDE.
 */
export const selectMultivariateTest = (test: MultivariateTests) => (state: RootState) =>
  selectMultivariateTests(state)[test] ?? MultivariateTestBucket.A_SIDE;
/**
 * Compares the stored bucket as it is. For a test stored as null, asking for A_SIDE gives false
 * here, although `selectMultivariateTest` returns A_SIDE for it.
 */
export const selectIsInMultivariateTest = (
  state: RootState,
  test: MultivariateTests,
  bucket: MultivariateTestBucket,
) => selectMultivariateTests(state)[test] === bucket;
/**
 * True if the stored bucket is any of those listed; an empty list gives false.
 */
export const selectIsInSideOfMultivariateTest = (
  state: RootState,
  test: MultivariateTests,
  buckets: MultivariateTestBucket[],
) => buckets.some(bucket => selectIsInMultivariateTest(state, test, bucket));
/**
 * Tells whether entering the test succeeded, from the record that the reducer keeps; undefined,
 * not false, before that.
 */
export const selectIsEnteredInToTest = (state: RootState, test: MultivariateTests) =>
  shared(state).enteredMultivariateTests[test];
/**
 * Tells whether the environment holds a bucket for the test, which is a different source from the
 * selector above. A successful entry sets only that record, so the two can disagree until a bucket
 * is stored as well.
 */
export const selectIsEnteredInToMultivariateTest = (state: RootState, test: MultivariateTests) =>
  Boolean(selectMultivariateTests(state)[test]);
/**
 * Device tests are kept beside the environment, not in it, so a new environment leaves them
 * untouched.
 */
export const selectDeviceMultivariateTests = (state: RootState) =>
  shared(state).deviceMultivariateTests ?? {};
/**
 * Looks only at the device's buckets; the same test in the environment has no influence on the
 * answer.
 */
export const selectIsInDeviceMultivariateTest = (
  state: RootState,
  test: MultivariateTests,
  bucket: MultivariateTestBucket,
) => selectDeviceMultivariateTests(state)[test] === bucket;

// Over-the-air updates, alerts and request states
export const selectCodePushStatus = (state: RootState) => shared(state).codepush.syncStatus;
export const selectDownloadReceivedBytes = (state: RootState) => shared(state).codepush.downloadReceivedBytes;
export const selectDownloadTotalBytes = (state: RootState) => shared(state).codepush.downloadTotalBytes;
/**
 * Recomputed from the raw byte counts, so no percentage is stored that could drift from them.
 */
export const selectCodePushDownloadPercentage = createDeepEqualSelector(
  [selectDownloadReceivedBytes, selectDownloadTotalBytes],
  (received, total) => calculatePercentage(received, total, 100),
);
export const selectDismissedAlerts = (state: RootState) => shared(state).dismissedAlerts;
/**
 * Only membership counts, so an alert that was dismissed twice reads the same as one dismissed
 * once.
 */
export const selectHasDismissedAlert = createDeepEqualSelector(
  [selectDismissedAlerts, argument<DismissableAlerts>],
  (dismissed, alert) => dismissed.includes(alert),
);
/**
 * Undefined for a request whose state was never stored, unless the initial state has an entry for
 * it.
 */
export const selectSharedRequestState = (state: RootState, key: SharedRequest) => shared(state).requests[key];
export const selectTwoFASharedRequestState = (state: RootState) => shared(state).requests['2fa_code'];
/**
 * Reads the key that the reducer sets when resending a code succeeds or fails; the key has to stay
 * the same in both places.
 */
export const selectTwoFAResendCodeSharedRequestState = (state: RootState) =>
  shared(state).requests['2fa_resend_code'];

export const selectPayments = (state: RootState) => shared(state).unsettledPayments;
/**
 * Takes the name under which `notePayment` stored the payment.
 */
export const selectPayment = (state: RootState, name: string) => selectPayments(state)[name];
/** Its button is busy, wherever it stands. */
export const selectIsPaying = (state: RootState, name: string) => Boolean(selectPayment(state, name));
