/*
 * Describes the calls about the signed-in user and translates between the backend's fields and the
 * app's types. Each entry of `userApi` pairs a request with a function that reads its answer, and
 * some add one that deals with an error. Fetching and updating share `buildUser`, so both yield a
 * complete `UserData` that can replace the stored one. Changes go the other way through
 * `toAttributes`, which needs the stored user to decide which emptied fields are sent.
 */
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { buildApiPayload, endpoint } from '@/api/endpoint';
import type { HttpError } from '@/api/exchange';
import { dateOf, flagOf, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, deserializeJsonObject, type Raw, readList } from '@/api/records';
import type { AdFeature, UserCurrencyCode } from '@/config/enumerations';
import { toCamelCase } from '@/utils/text';
import { toNotificationTemplate } from './notificationTemplate';
import type { UserData } from './userData';
import { type FieldError, onlyTyped } from './userDetailsUpdate';

/** An advertising campaign that led somebody to the app. Most of its fields are only logged. */
export type Attribution = Raw & { adFeature?: AdFeature };
export type MatchedEmailDetails = { maskedEmail: string; lastUsed: string };

const url = {
  me: 'api/v1/users/me',
  attribution: 'api/v1/apps_flyer_attribution_records',
  notificationTemplate: 'api/v1/notification_acceptance_screen_template',
  findUser: 'api/v1/users/check',
};

/**
 * Fills in a value for what the backend leaves out, so that readers need not check each field.
 * Where a missing value has a meaning of its own it stays null or undefined: `trackingStatus` has
 * to be null here, because the reducer then keeps the status it already has. `isLoading: false`
 * matters too, since the result replaces the whole stored user and thereby ends the loading.
 */
const buildUser = (document: Document): UserData => {
  const user = deserializeJsonObject(document);
  const text = (name: string) => textOf(user[name]) ?? '';
  return {
    id: user.id,
    intercomUserId: textOf(user.intercomUserId) ?? null,
    chosenName: text('chosenName') || undefined,
    firstName: text('firstName'),
    lastName: text('lastName'),
    facebookPhotoUrl: textOf(user.facebookPhotoUrl),
    enabledFeatures: Array.isArray(user.enabledFeatures) ? user.enabledFeatures : [],
    email: text('email'),
    timeZone: text('timeZone'),
    currencyCode: textOf<UserCurrencyCode>(user.currencyCode) ?? '',
    inviteCode: text('inviteCode'),
    autoSaveEnabled: flagOf(user.autoSaveEnabled) ?? null,
    phoneNumber: text('phoneNumber'),
    bestPhoneNumber: text('bestPhoneNumber'),
    address: {
      line1: text('line1'),
      line2: text('line2'),
      city: text('city'),
      state: text('usState'),
      zip: text('postcode'),
    },
    dateOfBirth: text('dateOfBirth'),
    ssn: text('ssn'),
    kycValidationMessages: (recordOf(user.kycValidationMessages) ?? {}) as Record<string, string>,
    trackingStatus: textOf(user.trackingStatus) ?? null,
    isLoading: false,
  };
};

type Changes = Partial<UserData> & {
  /** On which way the details were asked for. */
  source?: string;
};

/**
 * Picks the fields that may be changed, so others in a full `UserData`, such as `id` or
 * `timeZone`, are not sent. With `firstName` 'Maya ' and `lastName` '', the result has
 * `first_name` 'Maya' and no `last_name`. An empty `line2` is sent only if the stored address has
 * one. A change without an address is fine, as its parts are then undefined and drop out.
 */
const toAttributes = ({ address, ...user }: Changes, stored: UserData) =>
  onlyTyped(
    {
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
    },
    { chosen_name: stored.chosenName, line_2: stored.address.line2 },
  );

/** What is wrong with single fields. Anything else is reported, without what was sent or answered. */
function toFieldErrors({ answer }: HttpError): FieldError[] {
  // The cast checks nothing at run time, hence the `Array.isArray` tests below. Without an answer,
  // as when the connection fails, both the errors and the status are undefined.
  const errors = (answer?.data as { errors?: { field: string; detail: string; code?: string }[] })?.errors;
  if (answer?.status === 422 && Array.isArray(errors)) {
    // Names are turned into the app's spelling, `first_name` into `firstName`, so that a form can
    // match an error to its field.
    return errors.map(({ field, detail }) => ({ fieldName: toCamelCase(field), errorMessage: detail }));
  }
  // Only the codes go into the log; `detail` and `field` are left out, as the wording may repeat
  // what the user typed.
  const codes = Array.isArray(errors) ? errors.map(({ code }) => code) : [];
  const meta = { url: 'api/v1/users', status: answer?.status, codes };
  logError(ErrorCodes.API_ERROR, ErrorMessage.API_ERROR, new Error(ErrorMessage.API_ERROR), meta);
  // An empty list still means failure: `onUpdate` finds no field to blame and shows a general
  // notice.
  return [];
}

/**
 * Keeps the raw fields as they came and settles only `adFeature`, the one that `userHasSeenAd`
 * compares.
 */
export const toAttributions = (document: Document) =>
  readList(document, (raw): Attribution => ({ ...raw, adFeature: textOf(raw.adFeature) }));

export const userApi = {
  me: () => endpoint(http.get<Document>(url.me), buildUser),
  // `stored` must be the user as it was before the change; otherwise a field that was just emptied
  // would look as if there had been nothing to remove.
  update: (userData: Changes, stored: UserData) =>
    endpoint(
      http.patch<Document>(url.me, buildApiPayload(toAttributes(userData, stored))),
      buildUser,
      toFieldErrors,
    ),
  attributions: () => endpoint(http.get<Document>(url.attribution), toAttributions),
  notificationTemplate: () => endpoint(http.get<object>(url.notificationTemplate), toNotificationTemplate),
  // Reads the raw answer, so the field names keep their underscores here, unlike in `buildUser`. A
  // missing email or date becomes an empty text.
  getUserByPhoneNumber: (phoneNumber: string) =>
    endpoint(
      http.get<Raw>(url.findUser, {
        params: { phone_number: phoneNumber },
      }),
      (found): MatchedEmailDetails => ({
        maskedEmail: textOf(found.masked_email) ?? '',
        lastUsed: dateOf(found.last_interaction_at) ?? '',
      }),
      error => {
        logError(ErrorCodes.FIND_USER_WITH_PHONE_NUMBER, ErrorMessage.FIND_USER_WITH_PHONE_NUMBER, error);
      },
    ),
};
