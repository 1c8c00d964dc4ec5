import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import {
  type Document,
  deserializeJsonList,
  deserializeJsonObject,
  hyphenatedObjectPropsToCamelCase,
} from '@/api/records';
import type { AdFeature, UserCurrencyCode } from '@/config/enumerations';

export type UserData = {
  id: string;
  intercomUserId: string | number | null;
  chosenName?: string;
  firstName: string;
  lastName: string;
  facebookPhotoUrl?: string;
  enabledFeatures: string[];
  email: string;
  timeZone: string;
  currencyCode: UserCurrencyCode;
  inviteCode: string;
  autoSaveEnabled: boolean | null;
  phoneNumber: string;
  bestPhoneNumber: string;
  address: { line1: string; line2: string; city: string; state: string; zip: string };
  dateOfBirth: string;
  ssn: string;
  kycValidationMessages: Record<string, string>;
  trackingStatus: string | null;
  isLoading: boolean;
};

export type Attribution = { adFeature?: AdFeature; [attribute: string]: unknown };
export type MatchedEmailDetails = { maskedEmail: string; lastUsed: string };

const url = {
  me: 'api/v1/users/me',
  attribution: 'api/v1/apps_flyer_attribution_records',
  notificationTemplate: 'api/v1/notification_acceptance_screen_template',
  findUser: 'api/v1/users/check',
};

const buildUser = (document: Document): UserData => {
  const user = hyphenatedObjectPropsToCamelCase(deserializeJsonObject(document));
  return {
    id: user.id,
    intercomUserId: user.intercomUserId,
    chosenName: user.chosenName || undefined,
    firstName: user.firstName || '',
    lastName: user.lastName || '',
    facebookPhotoUrl: user.facebookPhotoUrl,
    enabledFeatures: user.enabledFeatures,
    email: user.email,
    timeZone: user.timeZone,
    currencyCode: user.currencyCode,
    inviteCode: user.inviteCode,
    autoSaveEnabled: user.autoSaveEnabled,
    phoneNumber: user.phoneNumber || '',
    bestPhoneNumber: user.bestPhoneNumber || '',
    address: {
      line1: user.line1 || '',
      line2: user.line2 || '',
      city: user.city || '',
      state: user.usState || '',
      zip: user.postcode || '',
    },
    dateOfBirth: user.dateOfBirth || '',
    ssn: user.ssn || '',
    kycValidationMessages: user.kycValidationMessages,
    trackingStatus: user.trackingStatus,
    isLoading: false,
  };
};

export const userApi = {
  me: () => endpoint(http.get<Document>(url.me), buildUser),
  attributions: () =>
    endpoint(http.get<Document>(url.attribution), list => deserializeJsonList<Attribution>(list, true)),
  notificationTemplate: () =>
    endpoint(http.get<object>(url.notificationTemplate, { givesUp: true }), hyphenatedObjectPropsToCamelCase),
  getUserByPhoneNumber: (phoneNumber: string) =>
    endpoint(
      http.get<{ masked_email: string; last_interaction_at: string }>(url.findUser, {
        params: { phone_number: phoneNumber },
      }),
      (found): MatchedEmailDetails => ({
        maskedEmail: found.masked_email,
        lastUsed: found.last_interaction_at,
      }),
      error => {
        logError(ErrorCodes.FIND_USER_WITH_PHONE_NUMBER, ErrorMessage.FIND_USER_WITH_PHONE_NUMBER, error);
      },
    ),
};
