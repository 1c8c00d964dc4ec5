import { asyncAction } from '@/state/actions';
import type { UserData } from './userData';

/** On which way somebody changes their details: the features behind these ways go on when it is done. */
export const UserDetailsUpdateFlow = {
  PROFILE_PAGE: 'PROFILE_PAGE',
  WALLET_SETUP: 'WALLET_SETUP',
  PLUS_ONBOARDING: 'PLUS_ONBOARDING',
  PLUS_ONBOARDING_ADDRESS: 'PLUS_ONBOARDING_ADDRESS',
  CBC_ONBOARDING: 'CBC_ONBOARDING',
  AVS_SELF_RESOLVE_ADDRESS_ONLY: 'AVS_SELF_RESOLVE_ADDRESS_ONLY',
  AVS_SELF_RESOLVE_CARD_AND_ADDRESS: 'AVS_SELF_RESOLVE_CARD_AND_ADDRESS',
} as const;
export type UserDetailsUpdateFlow = (typeof UserDetailsUpdateFlow)[keyof typeof UserDetailsUpdateFlow];

export type FieldError = { fieldName: string; errorMessage: string };

type Update = {
  userData: UserData & { source?: string };
  flow?: UserDetailsUpdateFlow;
  onSuccessGoToRoute?: string;
  intent?: string;
};

export const updateUserDetails = asyncAction<
  Update,
  Update,
  { errors: FieldError[]; flow?: UserDetailsUpdateFlow }
>()('UPDATE_USER_DETAILS_REQUEST', 'UPDATE_USER_DETAILS_SUCCESS', 'UPDATE_USER_DETAILS_FAILURE');

/**
 * Phones put a blank after what they fill in. An emptied field is left out, and the backend keeps what it had: a page
 * may have known nothing yet. Of those that people can do without, `stored` tells that there was something to take away.
 */
export const onlyTyped = (
  fields: Record<string, string | null | undefined>,
  stored: Record<string, string | undefined>,
) =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([name, value]) => {
      const text = value?.trim();
      return text || (text === '' && stored[name]) ? [[name, text]] : [];
    }),
  );
