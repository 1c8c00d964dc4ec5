/*
 * Turns a failed payment into what the failure page shows. The number of failed attempts chooses
 * one of three themes, and the list of request errors is reduced to a single sentence. Neither
 * part keeps any state.
 */
import { AsyncJobErrorType, AsyncJobFailureReason as Reason } from '@/api/jobEnumerations';
import type { RequestError } from '@/features/card/state/cardState';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { subscriptionCopy } from './subscriptionCopy';

const copy = subscriptionCopy.CreditBuilderCardOnboardingPaymentFailureScreen;
const texts = copy.CHAT_BUBBLE_ERRORS;

/** The looks of the page, which take turns as payments fail. */
export const FailureRound = { ONE: 'one', TWO: 'two', THREE: 'three' } as const;
export type FailureRound = (typeof FailureRound)[keyof typeof FailureRound];

/**
 * Each theme takes its heading and closing bubble from the copy and adds picture and background.
 * Sizes are unscaled here, as the page scales them.
 */
export const failureThemes = {
  [FailureRound.ONE]: {
    ...copy.DEFAULT,
    picture: { name: ImageName.BANANA, width: 250, height: 250 },
    backgroundColor: rebrandColors.softCream,
  },
  [FailureRound.TWO]: {
    ...copy.TWO,
    picture: { name: ImageName.ICE_CUBE, width: 305, height: 286 },
    backgroundColor: rebrandColors.blueTint3,
  },
  [FailureRound.THREE]: {
    ...copy.THREE,
    picture: { name: ImageName.PIGGY_BANK, width: 180, height: 220 },
    backgroundColor: rebrandColors.redTint3,
  },
};

/**
 * The third look stands first because the remainder picks the entry: 1 gives ONE, 2 gives TWO, 3
 * leaves 0 and gives THREE, 4 gives ONE again. A count of 0 also gives THREE.
 */
const rounds = [FailureRound.THREE, FailureRound.ONE, FailureRound.TWO];
/**
 * The assertion holds for whole counts from 0 up. A negative or broken number would find no entry.
 */
export const roundOf = (failedAttempts: number) => rounds[failedAttempts % rounds.length]!;

/**
 * Reasons without an entry are skipped, not answered: an unlisted reason followed by
 * INSUFFICIENT_FUNDS yields the text for the latter. The generic text is left for when nothing
 * matches or the list is empty.
 */
const bubbles: Partial<Record<string, string>> = {
  [Reason.INSUFFICIENT_FUNDS]: texts.INSUFFICIENT_FUNDS,
  [Reason.CARD_RESTRICTED]: texts.CARD_RESTRICTED,
  [Reason.PENDING_PAYMENTS]: texts.PENDING_PAYMENTS,
  [Reason.FRAUD]: texts.FRAUD,
  [Reason.FRAUD_SHARES_DEVICE_WITH_BLOCKED_CARD]: texts.FRAUD,
  [Reason.INSUFFICIENT_TRANSACTIONS_ON_LOGINS]: texts.INSUFFICIENT_TRANSACTIONS_ON_LOGINS,
};

/** Says why nothing was paid: the first reason that it knows counts. */
export const explainFailure = (errors: readonly RequestError[]): string =>
  errors
    .flatMap(error => (error.type === AsyncJobErrorType.NORMAL ? (bubbles[error.reason] ?? []) : []))
    .at(0) ?? texts.GENERIC_ERROR;
