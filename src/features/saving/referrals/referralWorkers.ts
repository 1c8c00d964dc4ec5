/*
 * Ties the referral actions to their effects: the two requests fetch from the API and settle into
 * their success or failure actions, and the copy action writes to the clipboard.
 */
import { call, put } from 'typed-redux-saga';
import { settle } from '@/api/settle';
import { send, ToastType } from '@/notices/toasts';
import { clipboard } from '@/platform/clipboard';
import { untilFetched } from '@/state/fetches';
import { onEach, select } from '@/state/workers';
import {
  copyMyReferralCode,
  getExistingRewards,
  getRewardsAllocation,
  selectMyReferralCode,
} from './referralSlice';
import { referralsApi } from './referralsApi';

/**
 * The code is read from the store at the moment of the press. The toast comes after the write, so
 * a write that throws announces nothing.
 */
function* onCopyCode() {
  yield* call(clipboard.write, yield* select(selectMyReferralCode));
  yield* put(
    send({
      id: 'referral-code-copy',
      text: 'Copied referral code to clipboard!',
      autoDismissAfter: 3000,
      type: ToastType.success,
    }),
  );
}

export function* rootSaga() {
  yield* onEach(
    getRewardsAllocation.request,
    untilFetched(settle(getRewardsAllocation, referralsApi.viewAllocation)),
  );
  yield* onEach(
    getExistingRewards.request,
    untilFetched(settle(getExistingRewards, referralsApi.getExistingRewards)),
  );
  yield* onEach(copyMyReferralCode, onCopyCode);
}
