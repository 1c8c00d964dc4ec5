/*
 * Turns a failure to link a card into what the user reads: a toast for linking alone, an error
 * snackbar for confirming and linking. Both share textFor, and two checks tell whether a reason is
 * a listed one.
 */
import type { JobFailure } from '@/api/serverJobs';
import { SnackbarType } from '@/features/notifications/snackbars';
import { ToastVariant } from '@/features/notifications/toasts';
import { subscriptionSnackbarCopy } from './copy/subscriptionSnackbarCopy';
import { LinkStripeCardFailureReason, SubscriptionCardNotDesirableReasons } from './subscriptionEnums';

const { ERROR_ADDING_CARD, EXCEPTION } = subscriptionSnackbarCopy;

/**
 * Messages that came with the failure win over the fixed copy. A list would be joined by commas,
 * ['A', 'B'] to 'A,B', and an empty one counts as no message.
 */
const textFor = (reason?: string, messages?: JobFailure['friendlyErrorMessages']) =>
  String(messages ?? '') ||
  (reason === LinkStripeCardFailureReason.EXCEPTION ? EXCEPTION : ERROR_ADDING_CARD);

export const handleLinkStripeCardError = (
  reason?: string,
  friendlyErrorMessages?: JobFailure['friendlyErrorMessages'],
) => ({
  toastVariant:
    reason === LinkStripeCardFailureReason.CANNOT_USE_PREPAID_CARD ? ToastVariant.V2 : ToastVariant.DEFAULT,
  text: textFor(reason, friendlyErrorMessages),
});

export const isAHandledLinkStripeCardError = (reason: unknown) =>
  Object.values<unknown>(LinkStripeCardFailureReason).includes(reason);

export const handleConfirmAndLinkStripeCardError = (
  reason?: string,
  friendlyErrorMessages?: JobFailure['friendlyErrorMessages'],
) => ({ snackbarType: SnackbarType.ERROR, text: textFor(reason, friendlyErrorMessages) });

/**
 * Compares with a different enum from the check for plain linking.
 */
export const isAHandledConfirmAndLinkStripeCardError = (reason: unknown) =>
  Object.values<unknown>(SubscriptionCardNotDesirableReasons).includes(reason);
