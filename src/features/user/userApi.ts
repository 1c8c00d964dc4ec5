/*
 * Wraps the user endpoints and translates between the backend's records and the app's own shapes.
 * Reading and updating both end in buildUser, so callers get the same UserData from either. On the
 * way out, toAttributes does the reverse and turns the changes into the backend's field names.
 * When an update fails, toFieldErrors yields messages that a form can show beside its fields, or
 * logs the failure and yields none.
 */
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { buildApiPayload, endpoint } from '@/api/endpoint';
import type { HttpError } from '@/api/exchange';
import { http } from '@/api/http';
import {
  type Document,
  deserializeJsonList,
  deserializeJsonObject,
  hyphenatedObjectPropsToCamelCase,
} from '@/api/records';
import type { AdFeature } from '@/config/enumerations';
import { toCamelCase } from '@/utils/text';
import type { UserData } from './userData';
import { type FieldError, onlyTyped } from './userDetailsUpdate';

/**
 * Open to further attributes, which are typed unknown and need a check before use.
 */
export type Attribution = { adFeature?: AdFeature; [attribute: string]: unknown };
export type MatchedEmailDetails = { maskedEmail: string; lastUsed: string };

const url = {
  me: 'api/v1/users/me',
  attribution: 'api/v1/apps_flyer_attribution_records',
  notificationTemplate: 'api/v1/notification_acceptance_screen_template',
  findUser: 'api/v1/users/check',
};

/**
 * Missing names, phone numbers and address parts become empty text, while an empty chosenName
 * becomes undefined. Other fields, such as email, pass through as they came. The flat address
 * fields are gathered into one object, with usState as state and postcode as zip.
 */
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

type Changes = Partial<UserData> & {
  /** On which way the details were asked for. */
  source?: string;
};

/**
 * Flattens the address again: a change of address.zip goes out as postcode. The list decides what
 * can be updated, so a field that is not named here, such as inviteCode, is never sent. Without an
 * address its five parts are undefined.
 */
const toAttributes = ({ address, ...user }: Changes) =>
  onlyTyped({
    chosen_name: user.chosenName,
    first_name: user.firstName,
    last_name: user.lastName,
    date_of_birth: user.dateOfBirth,
    email: user.email,
    phone_number: user.phoneNumber,
    line_1: address?.line1,
    line_2: address?.line2,
    city: address?.city,
    us_state: address?.state,
    postcode: address?.zip,
    ssn: user.ssn,
    native_app_tracking_status: user.trackingStatus,
    source: user.source,
  });

/** What is wrong with single fields. Anything else is reported, without what was sent or answered. */
function toFieldErrors({ answer }: HttpError): FieldError[] {
  // Both steps are optional, because a request may fail without any answer.
  const errors = (answer?.data as { errors?: { field: string; detail: string; code?: string }[] })?.errors;
  // Only a 422 with a list counts as field errors, and it is not logged. An empty list gives no
  // messages.
  if (answer?.status === 422 && Array.isArray(errors)) {
    return errors.map(({ field, detail }) => ({ fieldName: toCamelCase(field), errorMessage: detail }));
  }
  // For a 500 without a list, codes is empty and the log entry holds just the path and the status.
  const codes = Array.isArray(errors) ? errors.map(({ code }) => code) : [];
  const meta = { url: 'api/v1/users', status: answer?.status, codes };
  // Logs a new error with a fixed text, because the HttpError carries the answer.
  logError(ErrorCodes.API_ERROR, ErrorMessage.API_ERROR, new Error(ErrorMessage.API_ERROR), meta);
  return [];
}

export const userApi = {
  me: () => endpoint(http.get<Document>(url.me), buildUser),
  // The answer is the whole user, not just what was changed.
  update: (userData: Changes) =>
    endpoint(http.patch<Document>(url.me, buildApiPayload(toAttributes(userData))), buildUser, toFieldErrors),
  attributions: () =>
    endpoint(http.get<Document>(url.attribution), list => deserializeJsonList<Attribution>(list, true)),
  notificationTemplate: () =>
    endpoint(http.get<object>(url.notificationTemplate), hyphenatedObjectPropsToCamelCase),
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
        // Returns nothing, unlike toFieldErrors: a failed lookup has no fields to mark.
        logError(ErrorCodes.FIND_USER_WITH_PHONE_NUMBER, ErrorMessage.FIND_USER_WITH_PHONE_NUMBER, error);
      },
    ),
};
