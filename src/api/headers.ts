/*
 * Builds request headers from the app's state. A base set describing app and device is extended
 * with either the session's cookie or a bearer token, and a selector decides which unless the
 * caller does. Both signed-in variants read the state when they are called, so a changed token
 * counts from the next call on.
 */
import { buildConfig } from '@/config/buildConfig';
import { getBaseURL } from '@/state/baseUrl';
import {
  type DevicePlatformInfo,
  getDeviceOs,
  getOsVersion,
  getUniqueId,
  getVersionNumber,
} from '@/state/deviceInformation';
import { shouldUseAuthorisationBearerToken } from '@/state/shared/selectors';
import { getState } from '@/state/store';

/**
 * All optional, so the base set can be built from {}. Some headers then fall back to "unknown" or
 * an empty text, others are left out.
 */
type Sources = {
  devicePlatform?: Partial<DevicePlatformInfo>;
  userAgent?: string;
  appsFlyerId?: string;
  codePushVersion?: string;
  devicePersistedId?: string | null;
  socureDeviceSessionId?: string | null;
  firebaseAppInstanceId?: string;
};

/** Tells the backend which app, on which device, is asking. */
export const requestHeaders = ({
  devicePlatform,
  userAgent,
  appsFlyerId,
  codePushVersion,
  devicePersistedId,
  socureDeviceSessionId,
  firebaseAppInstanceId,
}: Sources): Record<string, string> => ({
  'App-Version': getVersionNumber(),
  'CodePush-Version': codePushVersion || 'unknown',
  'Device-Id': getUniqueId(),
  'Device-Persisted-Id': devicePersistedId || '',
  'Device-Os': getDeviceOs(),
  'Device-Os-Version': String(getOsVersion()),
  'Device-User-Agent': userAgent || 'unknown',
  'AppsFlyer-Id': appsFlyerId || '',
  'Firebase-App-Instance-Id': firebaseAppInstanceId || '',
  Cookie: '',
  ...(devicePlatform?.deviceIsEmulator !== undefined && {
    'Is-Emulator': String(devicePlatform.deviceIsEmulator),
  }),
  ...(buildConfig.PAWGATE_AUTHENTICATION_TOKEN && {
    'PawGate-Authorisation': buildConfig.PAWGATE_AUTHENTICATION_TOKEN,
  }),
  ...(socureDeviceSessionId && { 'Socure-Device-Id': socureDeviceSessionId }),
});

/** The attributes travel inside the "Cookie" header as they stand: the backend expects them there. */
export const buildAuthCookie = (token: string) =>
  `_fenu_session=${token}; path=/; domain=${getBaseURL()}; Secure; HttpOnly;`;

/**
 * The cookie has to come after the spread, which brings an empty one of its own.
 */
const authenticatedRequestHeaders = (method = 'get') => {
  const { shared } = getState();
  // Compared exactly, in lower case: "post" adds the CSRF token if there is one, "get" doesn't.
  const isWrite = method !== 'get';
  return {
    ...requestHeaders(shared),
    Cookie: shared.apiAuthToken ? buildAuthCookie(shared.apiAuthToken) : '',
    ...(isWrite && shared.csrfToken && { 'X-CSRF-Token': shared.csrfToken }),
  };
};

/**
 * The Firebase header is still sent here, but empty, and so is the cookie.
 */
const authorisationBearerTokenHeaders = () => {
  const { shared } = getState();
  return {
    ...requestHeaders({ ...shared, firebaseAppInstanceId: undefined }),
    Authorisation: `Bearer ${shared.authorisationBearerToken}`,
  };
};

/**
 * The method matters only to the cookie variant, for the CSRF token.
 */
export const generateRequestHeaders = (
  method = 'get',
  isByToken = shouldUseAuthorisationBearerToken(getState()),
): { headers: Record<string, string> } => ({
  headers: isByToken ? authorisationBearerTokenHeaders() : authenticatedRequestHeaders(method),
});
