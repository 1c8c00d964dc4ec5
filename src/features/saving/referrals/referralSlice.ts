/*
 * Keeps the referral part of the app state: the code by which the user came, what each side of an
 * invitation is paid, the text and link to share, and the rewards she already has. The reducer
 * ignores the request and failure actions and takes in only the success ones, so until an answer
 * comes the selectors read the initial values. The code to be shared is not held here but read
 * from the user's profile.
 */
import { createSelector } from 'reselect';
import { buildConfig } from '@/config/buildConfig';
import { selectUserData } from '@/features/profile/user/userSlice';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { Allocation, InvitationReward } from './referralRecords';

type ReferralState = Allocation & {
  /** By which the user came. */
  code?: string;
  sentReferral: boolean;
  existingRewards: InvitationReward[];
};

declare module '@/state/rootState' {
  interface RootState {
    referral: ReferralState;
  }
}

export const copyMyReferralCode = action()('REFERRAL_COPY_MY_CODE');
export const setReferralCode = action<string>()('SET_REFERRAL_CODE');
export const validateReferralCode = asyncAction()(
  'VALIDATE_REFERRAL_CODE_REQUEST',
  'VALIDATE_REFERRAL_CODE_SUCCESS',
  'VALIDATE_REFERRAL_CODE_FAILURE',
);
export const getRewardsAllocation = asyncAction<undefined, Allocation>()(
  'GET_REWARDS_ALLOCATION_REQUEST',
  'GET_REWARDS_ALLOCATION_SUCCESS',
  'GET_REWARDS_ALLOCATION_FAILURE',
);
export const getExistingRewards = asyncAction<undefined, InvitationReward[]>()(
  'GET_EXISTING_REWARDS_REQUEST',
  'GET_EXISTING_REWARDS_SUCCESS',
  'GET_EXISTING_REWARDS_FAILURE',
);

const initialState: ReferralState = {
  code: undefined,
  sentReferral: false,
  ownRewards: [],
  inviteeRewards: [],
  existingRewards: [],
  shareText: '',
  shareLink: buildConfig.DEEPLINK_URL,
};

const reducer = createReducer(initialState, on => {
  on.set(setReferralCode, 'code');
  // The payload is not read: success alone sets the flag, and no case here sets it back.
  on.addCase(validateReferralCode.success, state => ({ ...state, sentReferral: true }));
  // The allocation is spread over the state, so its rewards, text and link are replaced together,
  // while `code`, `sentReferral` and `existingRewards` stay as they were.
  on.addCase(getRewardsAllocation.success, (state, { payload }) => ({ ...state, ...payload }));
  on.set(getExistingRewards.success, 'existingRewards');
});

/**
 * Only the two whitelisted fields are persisted; rewards and share texts have to be fetched again.
 */
export const referralSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['code', 'sentReferral'] },
} satisfies SliceModule<ReferralState>;

export const selectMyReferralCode = (state: RootState) => selectUserData(state).inviteCode;
export const selectOwnRewards = (state: RootState) => state.referral.ownRewards;
export const selectInviteeRewards = (state: RootState) => state.referral.inviteeRewards;
export const selectShareText = (state: RootState) => state.referral.shareText;
export const selectShareLink = (state: RootState) => state.referral.shareLink;
export const selectExistingRewards = (state: RootState) => state.referral.existingRewards;
/**
 * `filter` builds a new array on each run, so the result is memoised: the same list of rewards
 * gives the same array, and components that read it don't redraw for nothing.
 */
export const selectPendingRewards = createSelector([selectExistingRewards], rewards =>
  rewards.filter(({ used }) => !used),
);
export const selectClaimedRewards = createSelector([selectExistingRewards], rewards =>
  rewards.filter(({ used }) => used),
);
