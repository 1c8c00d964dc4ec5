import { buildConfig } from '@/config/buildConfig';
import { AppStateEventTypes, AVATAR_MODES, type MODALS, RequestState } from '@/config/enumerations';
import type { MultivariateTestBucket } from '@/config/experiments';
import { SyncStatus } from '@/config/syncStatus';
import type { RouteName } from '@/navigation/routes';
import type { AccessibilitySettings } from '@/platform/accessibility';
import type { DevicePlatformInfo } from '../deviceInformation';
import { type EnvironmentConfiguration, initialEnvironment } from './environment';

export const SharedRequest = { TWO_FA_CODE: '2fa_code', TWO_FA_RESEND_CODE: '2fa_resend_code' } as const;
export type SharedRequest = (typeof SharedRequest)[keyof typeof SharedRequest];

export const DismissableAlerts = {
  /** The card upsell for a subscriber without a card. */
  BUILDER_NO_CARD_UPSELL: 'builder_no_card_upsell',
  /** The same upsell for a user without subscription or card. */
  BUILDER_NO_SUB_NO_CARD_UPSELL: 'builder_no_sub_no_card_upsell',
} as const;
export type DismissableAlerts = (typeof DismissableAlerts)[keyof typeof DismissableAlerts];

export type DeviceAccessibilityInfo = AccessibilitySettings;

/** A look that the conversation takes on for a while. Empty fields are left out. */
export type ChatThemeRecord = {
  id: string;
  name?: string;
  logoImageUrl?: string;
  logoLottieJson?: unknown;
  [field: string]: unknown;
};

export type UpcomingHolidays = Record<string, { upcomingDates: string[]; holidayInNextSevenDays: boolean }>;

/** A payment of which nobody knows yet how it ended. */
export type PaymentUnderWay = {
  /** When it was sent, in milliseconds. */
  since: number;
  /** The same for each try at the same thing. */
  key: string;
  purpose?: string;
  /** The button was pressed, and nothing has been sent yet. */
  isUnsent?: boolean;
  /** The backend's job, once it is known. */
  job?: string;
  /** By which it is recognised in the books; without it nothing there proves anything. */
  noted?: unknown;
  /** It has gone through, and the user hasn't been told yet. */
  isPaid?: boolean;
  /** The same was tried before, and nobody knows how that ended. */
  isRepeated?: boolean;
  /** What the page that tells of its end needs to know. */
  details?: unknown;
};

export type SharedState = {
  baseURL: string;
  deviceId?: string | null;
  devicePersistedId?: string | null;
  socureDeviceSessionId: string | null;
  apiAuthToken?: string;
  csrfToken: string | null;
  authorisationBearerToken: string | null;
  fcmToken: string | null;
  userAgent: string;
  appsFlyerId?: string;
  firebaseAppInstanceId?: string;
  codePushVersion?: string;
  authenticated: boolean;
  networkConnected: boolean;
  appState: AppStateEventTypes;
  appIsReady: boolean;
  devicePlatform: Partial<DevicePlatformInfo>;
  deviceAccessibilityInfo?: DeviceAccessibilityInfo;
  environment: EnvironmentConfiguration;
  deviceMultivariateTests: Record<string, MultivariateTestBucket | null | undefined>;
  enteredMultivariateTests: Record<string, true>;
  isLoading: boolean;
  events: { token?: string | null; expiresAt?: number | null; eventId?: string | null };
  codepush: { syncStatus: SyncStatus; downloadReceivedBytes: number; downloadTotalBytes: number };
  activeScreen?: RouteName;
  avatarMode: AVATAR_MODES;
  isAvatarHidden: boolean;
  currentChatThemeId?: string;
  chatThemes: ChatThemeRecord[];
  modals: Partial<Record<MODALS, { isVisible: boolean }>>;
  tabBadges: Record<string, number | undefined>;
  borrowTabDetails: Record<string, { height: number }>;
  deepLinkFollowed?: string;
  usedRouteDropdown: boolean;
  shouldFireConfetti: boolean;
  virtualKeyboardHeight?: number;
  isNotificationsEnabled: boolean;
  lastNotificationsReminder: string | null;
  notificationReminderCount: number;
  pendingDeletionDate: string | null;
  isCurrencyMasked?: boolean;
  dismissedAlerts: DismissableAlerts[];
  upcomingHolidays?: UpcomingHolidays;
  requests: Partial<Record<SharedRequest, RequestState>>;
  /** When this process started; it stays the same across midnight and log-out. */
  today: string;
  showOnboarding: boolean;
  hasCheckedFinancialHealth: boolean;
  chatNavigationActiveTab: RouteName;
  rehydrateFinished: boolean;
  plaidToken: string | null;
  isDiscoverFocused: boolean;
  /** Whose end nobody knows, by what is paid for; those that were given up also by their purpose. */
  unsettledPayments: Record<string, PaymentUnderWay | undefined>;
};

export const initialState: SharedState = {
  baseURL: buildConfig.BASE_API_URL,
  deviceId: null,
  devicePersistedId: null,
  socureDeviceSessionId: null,
  csrfToken: null,
  authorisationBearerToken: null,
  fcmToken: null,
  userAgent: 'unknown',
  authenticated: false,
  networkConnected: true,
  appState: AppStateEventTypes.UNKNOWN,
  appIsReady: false,
  devicePlatform: {},
  environment: initialEnvironment,
  deviceMultivariateTests: {},
  enteredMultivariateTests: {},
  isLoading: false,
  events: { token: null, expiresAt: null, eventId: null },
  codepush: { syncStatus: SyncStatus.UP_TO_DATE, downloadReceivedBytes: 0, downloadTotalBytes: 0 },
  avatarMode: AVATAR_MODES.NORMAL,
  isAvatarHidden: false,
  chatThemes: [],
  modals: { BillExpectedAmount: { isVisible: false }, BillFrequency: { isVisible: false } },
  tabBadges: {},
  borrowTabDetails: {},
  usedRouteDropdown: false,
  shouldFireConfetti: false,
  isNotificationsEnabled: false,
  lastNotificationsReminder: null,
  notificationReminderCount: 0,
  pendingDeletionDate: null,
  dismissedAlerts: [],
  requests: { '2fa_code': RequestState.NONE, '2fa_resend_code': RequestState.NONE },
  today: new Date().toISOString(),
  showOnboarding: true,
  hasCheckedFinancialHealth: false,
  chatNavigationActiveTab: 'ChatScreen',
  rehydrateFinished: false,
  plaidToken: null,
  isDiscoverFocused: false,
  unsettledPayments: {},
};

/** What is the device's or the running app's, whoever uses it, and the new user's session. */
export const keptOnUserChange = [
  'baseURL',
  'deviceId',
  'devicePersistedId',
  'fcmToken',
  'userAgent',
  'appsFlyerId',
  'firebaseAppInstanceId',
  'codePushVersion',
  'networkConnected',
  'appState',
  'appIsReady',
  'devicePlatform',
  'deviceAccessibilityInfo',
  'deviceMultivariateTests',
  'codepush',
  'activeScreen',
  'isNotificationsEnabled',
  'rehydrateFinished',
  'apiAuthToken',
  'csrfToken',
  'authenticated',
] as const satisfies (keyof SharedState)[];

/** What is found again at the next start. The session's secrets are kept apart, in the secure store. */
export const keptFields = [
  'baseURL',
  'deviceId',
  'socureDeviceSessionId',
  'devicePersistedId',
  'showOnboarding',
  'authenticated',
  'deviceMultivariateTests',
  'lastNotificationsReminder',
  'notificationReminderCount',
  'pendingDeletionDate',
  'hasCheckedFinancialHealth',
  'devicePlatform',
  'deviceAccessibilityInfo',
  'tabBadges',
  'enteredMultivariateTests',
  'dismissedAlerts',
  'isNotificationsEnabled',
  'firebaseAppInstanceId',
  'unsettledPayments',
] as const satisfies (keyof SharedState)[];

export const secretFields = [
  'apiAuthToken',
  'csrfToken',
  'authorisationBearerToken',
] as const satisfies (keyof SharedState)[];
