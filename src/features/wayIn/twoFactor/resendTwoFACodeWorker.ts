/*
 * Handles requests to resend a two-factor code: it calls the verification API with the checkpoint
 * id, shows a toast, and then reports the outcome as a success or failure action.
 */
import { call, put } from 'typed-redux-saga';
import { verificationApi } from '@/features/profile/verification/verificationApi';
import { send, ToastType } from '@/notices/toasts';
import { resendTwoFACode } from '@/state/shared/actions';
import { takeEvery } from '@/state/workers';
import { sharedStrings } from '@/utils/copy';

const { SUCCESS_TOAST, ERROR_TOAST } = sharedStrings.TWOFA.RESEND_CODE;

function* onResendTwoFACode({ payload }: ReturnType<typeof resendTwoFACode.request>) {
  const { success } = yield* call(verificationApi.resendTwoFACode, payload.checkpointId);
  yield* put(
    success
      ? send({ type: ToastType.success, text: SUCCESS_TOAST })
      : send({ type: ToastType.error, text: ERROR_TOAST }),
  );
  // Either answer ends in an action, which is what lets ResendConfirmationDrawer stop showing
  // progress.
  yield* put(success ? resendTwoFACode.success() : resendTwoFACode.failure());
}

export function* resendTwoFACodeWorker() {
  yield* takeEvery(resendTwoFACode.request, onResendTwoFACode);
}
