/*
 * Asks the backend to send a checkpoint's code again, escaping the id so that it stays one path
 * segment.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';

export const verificationApi = {
  resendTwoFACode: (checkpointId: string) =>
    endpoint(http.post(`/api/v1/checkpoints/${encodeURIComponent(checkpointId)}/resend_code`)),
};
