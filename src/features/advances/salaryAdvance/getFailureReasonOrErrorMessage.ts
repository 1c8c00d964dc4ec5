import { AsyncJobFailureReason } from '@/api/jobEnumerations';
import type { JobFailure } from '@/api/serverJobs';
import { getAsyncJobErrorMessage } from './getAsyncJobErrorMessage';

/** Reasons why a card was not linked that have a text of their own. */
const texts: Partial<Record<string, string>> = {
  [AsyncJobFailureReason.CARD_BIN_BANNED_BY_FENU]:
    "Unfortunately we don't accept cards from this bank/organization. Please try with another card",
  [AsyncJobFailureReason.AVS_FAILED]:
    "Looks like this card doesn't match your registered address - update your address and try again.",
  [AsyncJobFailureReason.CARD_IS_PREPAID]: "Prepaid cards won't work - add a debit card instead",
};

/** `showPrepaidText`: the text for prepaid cards is being tried out. */
export function getFailureReasonMessage(message: string, failureReason?: string, showPrepaidText = false) {
  if (failureReason === AsyncJobFailureReason.CARD_IS_PREPAID && !showPrepaidText) return message;
  return texts[failureReason ?? ''] ?? message;
}

/** The fallback is for when nothing came back; a job that has failed says why, or that it doesn't know. */
export const getFailureReasonOrErrorMessage = (
  errors: JobFailure['errors'],
  failureReason: string | undefined,
  fallback: string,
  showPrepaidText?: boolean,
) =>
  getFailureReasonMessage(
    errors ? getAsyncJobErrorMessage(errors) : fallback,
    failureReason,
    showPrepaidText,
  );
