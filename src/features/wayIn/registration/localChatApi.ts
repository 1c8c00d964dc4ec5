/*
 * Builds the requests that create a user or have a sign-in e-mail sent. Form values are turned
 * into the backend's field names here, with small clean-ups on the way. Nothing from an answer is
 * handed on.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import type { SignUpDetails } from './registrationSlice';

export const localChatApiUrls = {
  users: 'api/v1/users',
  emailAuth: '/api/v1/email_authentications',
};

/**
 * What the form holds comes in details; the rest is known to the app and not typed by the user.
 */
type NewUser = {
  details: SignUpDetails;
  deviceId: string;
  isUSUser: boolean;
  hasSeenCardAd: boolean;
  referralCode?: string;
  /** The token of the link that led to the sign-up. */
  authToken?: string;
};

const nothing = () => undefined;

/** Creates users, and has links and codes e-mailed to them. What is undefined is left out of a body. */
export const localChatApi = {
  // Blanks around names are cut off, while the address goes out as it was typed. An empty referral
  // code or token turns into undefined and thus stays out of the JSON.
  createUser: ({ details, deviceId, isUSUser, hasSeenCardAd, referralCode, authToken }: NewUser) =>
    endpoint(
      http.post(localChatApiUrls.users, {
        email: details.email,
        date_of_birth: details.dob,
        self_reported_attribution: details.attribution,
        device_token: deviceId,
        source: 'app',
        first_name: details.firstName.trim(),
        last_name: details.lastName.trim(),
        country_alpha_2: isUSUser ? 'US' : undefined,
        grant_credit_builder_access: hasSeenCardAd,
        referral_code: referralCode || undefined,
        auth_token: authToken || undefined,
      }),
      nothing,
    ),
  verifyEmailUser: ({ email, deviceId }: { email: string; deviceId: string }) =>
    endpoint(
      http.post(localChatApiUrls.emailAuth, { email: email.toLowerCase(), device_token: deviceId }),
      nothing,
    ),
  // Posts to the same URL as verifyEmailUser; the field in the body tells the two apart.
  verifyPhoneUser: ({ phoneNumber, deviceId }: { phoneNumber: string; deviceId: string }) =>
    endpoint(
      http.post(localChatApiUrls.emailAuth, { phone_number: phoneNumber, device_token: deviceId }),
      nothing,
    ),
};
