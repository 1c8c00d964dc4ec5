/*
 * Holds the signed-in user, the progress of the last change to their details, and what is known
 * about the campaign that brought them. Request actions start the workers and mark the state as
 * busy; the success or failure action that follows stores the result and clears the mark. A
 * fetched or updated user replaces the stored one as a whole, apart from the tracking status,
 * while `setUserData` changes single fields. Other code reads the state through the selectors,
 * several of which build on `selectUserData`.
 */
import { type AdFeature, UserCurrencySymbol } from '@/config/enumerations';
import { FeatureFlag } from '@/config/features';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import type { NotificationTemplate } from './notificationTemplate';
import type { Attribution } from './userApi';
import type { UserData } from './userData';
import { type FieldError, updateUserDetails } from './userDetailsUpdate';

type UserState = {
  userData: UserData;
  /** The last change of the details; `hasFailed` also when no field is to blame. */
  updatingUserState: { isUpdating: boolean; errors: FieldError[]; hasFailed?: boolean };
  /**
   * Campaigns as the backend lists them; what this installation was told itself is kept apart in
   * `localAttributionData`.
   */
  attributions: Attribution[];
  /** What the attribution service told of this installation; kept until it has been used. */
  localAttributionData: Record<string, any>;
  notificationTemplate: NotificationTemplate | null;
  /**
   * Set once the support chat has accepted the login, so that a later fetch of the user does not
   * log in again.
   */
  userIsIntercomLoggedIn: boolean;
};

/**
 * Adds the `user` key to the shared state type by declaration merging. The selectors below read
 * `state.user`, so the reducer has to be mounted under that same key.
 */
declare module '@/state/rootState' {
  interface RootState {
    user: UserState;
  }
}

export const getUserData = asyncAction<undefined, UserData>()(
  'GET_USER_DATA_REQUEST',
  'GET_USER_DATA_SUCCESS',
  'GET_USER_DATA_FAILURE',
);
export const getAttributions = asyncAction<undefined, Attribution[]>()(
  'GET_ATTRIBUTIONS_REQUEST',
  'GET_ATTRIBUTIONS_SUCCESS',
  'GET_ATTRIBUTIONS_FAILURE',
);
export const getNotificationTemplate = asyncAction<undefined, UserState['notificationTemplate']>()(
  'GET_NOTIFICATION_TEMPLATE_REQUEST',
  'GET_NOTIFICATION_TEMPLATE_SUCCESS',
  'GET_NOTIFICATION_TEMPLATE_FAILURE',
);
/**
 * No case in this reducer handles these: the worker puts the account it finds into the
 * authentication slice.
 */
export const getUserByPhoneNumber = asyncAction<{ phoneNumber: string }>()(
  'GET_USER_WITH_PHONE_NUMBER_REQUEST',
  'GET_USER_WITH_PHONE_NUMBER_SUCCESS',
  'GET_USER_WITH_PHONE_NUMBER_FAILURE',
);
/**
 * Takes any part of the user. The merge is shallow, so a new `address` has to be complete or the
 * parts left out are lost.
 */
export const setUserData = action<Partial<UserData>>()('SET_USER_DATA');
export const resetUserDetailsForm = action()('RESET_USER_DETAILS_FORM');
export const setTrackingStatus = action<string | null>()('SET_TRACKING_STATUS');
export const setUserLocalAttributionData = action<Record<string, unknown>>()(
  'SET_USER_LOCAL_ATTRIBUTION_DATA',
);
export const setUserIsIntercomLoggedIn = action<boolean>()('SET_USER_IS_INTERCOM_LOGGED_IN');

/**
 * Stands in until a user has been fetched. The empty currency code counts as not British and gives
 * an empty currency symbol, so no wrong sign shows in the meantime.
 */
const initialUserDataState: UserData = {
  id: '',
  intercomUserId: null,
  chosenName: '',
  firstName: '',
  lastName: '',
  facebookPhotoUrl: '',
  enabledFeatures: [],
  email: '',
  timeZone: '',
  currencyCode: '',
  inviteCode: '',
  autoSaveEnabled: null,
  phoneNumber: '',
  bestPhoneNumber: '',
  address: { line1: '', line2: '', city: '', state: '', zip: '' },
  dateOfBirth: '',
  ssn: '',
  kycValidationMessages: {},
  trackingStatus: null,
  isLoading: false,
};

const initialState: UserState = {
  userData: initialUserDataState,
  updatingUserState: { isUpdating: false, errors: [] },
  attributions: [],
  localAttributionData: {},
  notificationTemplate: null,
  userIsIntercomLoggedIn: false,
};

const withUserData = (state: UserState, change: Partial<UserData>) => ({
  ...state,
  userData: { ...state.userData, ...change },
});

/** The phone's answer about tracking may be newer than what the backend knows of it. */
const withFetchedUser = (state: UserState, userData: UserData): UserState => ({
  ...state,
  userData: { ...userData, trackingStatus: userData.trackingStatus ?? state.userData.trackingStatus },
});

/**
 * Starts from the initial update state and not from the current one, so each step forgets the one
 * before. After a failure with two field errors, a new request gives `isUpdating: true`, no errors
 * and no `hasFailed`. Called without a change, it resets the form.
 */
const withUpdate = (state: UserState, change: Partial<UserState['updatingUserState']> = {}): UserState => ({
  ...state,
  updatingUserState: { ...initialState.updatingUserState, ...change },
});

const reducer = createReducer(initialState, on => {
  on.addCase(getUserData.request, state => withUserData(state, { isLoading: true }));
  // Only the mark is taken back; the user known before the failed fetch stays usable.
  on.addCase(getUserData.failure, state => withUserData(state, { isLoading: false }));
  on.addCase(getUserData.success, (state, { payload }) => withFetchedUser(state, payload));
  on.addCase(updateUserDetails.request, state => withUpdate(state, { isUpdating: true }));
  // One action both stores the user that the backend answered with and ends the update, so no
  // render sees the new details while `isUpdating` is still true.
  on.addCase(updateUserDetails.success, (state, { payload }) =>
    withUpdate(withFetchedUser(state, payload.userData)),
  );
  on.addCase(updateUserDetails.failure, (state, { payload }) =>
    withUpdate(state, { errors: payload.errors, hasFailed: true }),
  );
  on.addCase(resetUserDetailsForm, state => withUpdate(state));
  on.set(getAttributions.success, 'attributions');
  on.set(getNotificationTemplate.success, 'notificationTemplate');
  // `isLoading` comes after the payload and so overrides it: setting data by hand also ends the
  // loading state.
  on.addCase(setUserData, (state, { payload }) => withUserData(state, { ...payload, isLoading: false }));
  on.addCase(setTrackingStatus, (state, { payload }) => withUserData(state, { trackingStatus: payload }));
  // Merged key by key, with the later value winning: `campaign` from one call and `app_route` from
  // the next are both kept.
  on.addCase(setUserLocalAttributionData, (state, { payload }) => ({
    ...state,
    localAttributionData: { ...state.localAttributionData, ...payload },
  }));
  on.set(setUserIsIntercomLoggedIn, 'userIsIntercomLoggedIn');
});

export const selectUserData = (state: RootState) => state.user.userData;
export const selectIsGetUserDataLoading = (state: RootState) => selectUserData(state).isLoading === true;
export const selectUpdatingUserState = (state: RootState) => state.user.updatingUserState;
export const selectIsUpdatingUserDetails = (state: RootState) => selectUpdatingUserState(state).isUpdating;
export const selectUpdatingUserErrors = (state: RootState) => selectUpdatingUserState(state).errors;
export const selectNotificationTemplate = (state: RootState) => state.user.notificationTemplate;
export const selectUserCurrencyCode = (state: RootState) => selectUserData(state).currencyCode;
/**
 * Goes by currency, whereas the US check below goes by a feature flag. The two are not opposites:
 * both can be false, for example for a user who pays in euros and lacks the flag.
 */
export const selectIsUKUser = (state: RootState) => selectUserCurrencyCode(state) === 'GBP';
export const selectIsUSUser = (state: RootState) => selectHasFeatureFlag(state, FeatureFlag.US_USER);
export const selectUserIntercomId = (state: RootState) => selectUserData(state).intercomUserId;
export const selectUserFirstName = (state: RootState) => selectUserData(state).firstName;
/**
 * Gives null unless both names are there, so a lone first name never passes for a full name.
 */
export const selectUserFullName = (state: RootState) => {
  const { firstName, lastName } = selectUserData(state);
  return firstName && lastName ? `${firstName} ${lastName}` : null;
};
/**
 * An empty chosen name counts as none: '' with first name 'Maya' gives 'Maya', and two empty names
 * give undefined.
 */
export const selectUserChosenName = (state: RootState) => {
  const { chosenName, firstName } = selectUserData(state);
  return chosenName || firstName || undefined;
};
export const selectIsUserIntercomLoggedIn = (state: RootState) => state.user.userIsIntercomLoggedIn;
/**
 * This selector and the three after it read loosely typed data. The return type is a promise that
 * nothing checks at run time, and a key that was never set gives undefined.
 */
export const selectAdCampaignName = (state: RootState): string | undefined =>
  state.user.localAttributionData.campaign;
export const selectDeferredDeepLinkRoute = (state: RootState): string | undefined =>
  state.user.localAttributionData.app_route;
export const selectUserReferralCode = (state: RootState): string | undefined =>
  state.user.localAttributionData.referral_code;
export const selectUserReferralName = (state: RootState): string | undefined =>
  state.user.localAttributionData.referrer_name;
/**
 * False as long as the attributions have not been fetched, since the list starts out empty.
 */
export const userHasSeenAd = (state: RootState, adFeature: AdFeature) =>
  state.user.attributions.some(attribution => attribution.adFeature === adFeature);

const symbols: Record<string, string> = { GBP: '£', USD: '$', CAD: '$', EUR: '€', '': '' };
/**
 * `??` and not `||`, because the empty symbol of an unknown currency must survive. 'GBP' gives
 * '£', '' gives '', and a code missing from the table, such as 'AUD', falls back to the dollar.
 */
export const selectUserCurrencySymbol = (state: RootState) =>
  symbols[selectUserCurrencyCode(state) ?? ''] ?? UserCurrencySymbol.USD;

/**
 * The blacklisted keys describe the running app: a restored `isUpdating: true` would have no
 * request behind it to end it, and a restored chat login would make the worker skip the real one.
 * The secrets are paths into the state, so a field renamed in `UserData` has to be renamed here as
 * well.
 */
export const userSlice = {
  reducer,
  initialState,
  persist: {
    blacklist: ['userIsIntercomLoggedIn', 'updatingUserState'],
    secrets: ['userData.ssn', 'userData.dateOfBirth', 'userData.phoneNumber', 'userData.bestPhoneNumber'],
  },
} satisfies SliceModule<UserState>;
