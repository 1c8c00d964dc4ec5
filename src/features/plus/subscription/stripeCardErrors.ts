/*
 * Turns a failed card link into what the user is shown: a toast for the plain link, an error
 * snackbar for the confirmed one. Both get their words from one helper, and two predicates tell
 * whether a reason belongs to the enum of its kind of link.
 */
import type { JobFailure } from '@/api/serverJobs';
import { SnackbarType } from '@/notices/snackbarsSlice';
import { ToastVariant } from '@/notices/toasts';
import { LinkStripeCardFailureReason, SubscriptionCardNotDesirableReasons } from './subscriptionEnums';
import { subscriptionSnackbarCopy } from './subscriptionSnackbarCopy';

const { ERROR_ADDING_CARD, EXCEPTION } = subscriptionSnackbarCopy;

/**
 * The backend's own messages win. Without them EXCEPTION has a text of its own, and any other
 * reason, or none, gets the ERROR_ADDING_CARD one.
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

export const isAHandledConfirmAndLinkStripeCardError = (reason: unknown) =>
  Object.values<unknown>(SubscriptionCardNotDesirableReasons).includes(reason);
