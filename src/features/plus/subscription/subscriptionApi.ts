/*
 * Talks to the subscription and payment-method endpoints and hands back ApiResponse values, which
 * callers tell apart by `success`. Bodies pass through reader functions before they leave here.
 * Both reads of a subscription share one fetcher that keeps a definite "there is none" apart from
 * other failures. The remembered read of the active state serves twice, as getActiveState and as
 * the books of the payment, so a payment is judged by the same state that the app shows.
 */
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { type ApiResponse, endpoint } from '@/api/endpoint';
import { HttpError } from '@/api/exchange';
import { flagOf, needed, textOf, textsOf } from '@/api/fields';
import { http } from '@/api/http';
import { payment } from '@/api/payment';
import { type Document, deserializeJsonObject, type Raw, toRecord } from '@/api/records';
import { remembering } from '@/api/remembering';
import { endpointWithJob } from '@/api/serverJobs';
import {
  type StripeLinkedCard,
  transformRawStripeLinkedCard,
} from '@/features/advances/payments/paymentRecords';
import { type SubscriptionPlanName, SubscriptionState } from './subscriptionEnums';
import { type SubscriptionData, toSubscription, transformRawSubscriptionPlans } from './subscriptionRecords';

export const subscriptionUrls = {
  getActiveState: 'api/v2/fenu_plus/subscriptions/active',
  getState: 'api/v2/fenu_plus/subscriptions/unterminated_or_latest',
  getSubscriptionPlans: 'api/v1/subscription_plans',
  linkStripeCard: '/api/v2/payment_methods/link_stripe_card',
  subscribe: '/api/v2/fenu_plus/subscriptions',
  changeDefaultStripeCard: '/api/v1/payment_methods/change_default_stripe_card',
  subscriptionCardDesirability: '/api/v2/payment_methods/desirable_card/subscription',
};

/** Only the backend's own word says that there is no subscription; a lost answer says nothing. */
export type MissingSubscription = { isNone: boolean };
/**
 * For an answer that arrived without a subscription in it. Its errors have the shape that
 * toMissing gives a 404, so callers test `isNone` and need not know which of the two happened.
 */
const none: ApiResponse<never> = { success: false, errors: { isNone: true }, kind: 'refused' };
/**
 * Only an HttpError with status 404 proves that there is none. A 500, or an HttpError that holds
 * no answer, gives `isNone: false`, and the workers then leave the stored subscription alone.
 */
const toMissing = (error: unknown): MissingSubscription => ({
  isNone: error instanceof HttpError && error.answer?.status === 404,
});

async function fetchSubscription<Body>(path: string, read: (body: Body) => SubscriptionData | null) {
  const answer = await endpoint(http.get<Body>(path), read, toMissing);
  // A success whose reader gave null becomes the `none` failure. The cast rests on this check:
  // what is left as a success carries a subscription.
  return answer.success && !answer.data ? none : (answer as ApiResponse<SubscriptionData>);
}

/**
 * Reads the card out of a success only. A failure passes through untouched, with its errors and
 * its kind.
 */
const cardOf = (answer: ApiResponse<Raw>): ApiResponse<StripeLinkedCard> =>
  answer.success ? { success: true, data: transformRawStripeLinkedCard(answer.data) } : answer;

export type CardToCheck = { last4Digits: string; expiryMonth: number | string; expiryYear: number | string };
export type CardDesirability = {
  desirable: boolean;
  failureReason?: string;
  friendlyErrorMessages?: string[];
};

/**
 * The second function boils an answer down to one word: the state if there is one, 'none' if the
 * backend said so, and undefined if nothing was learned. A 404 gives 'none', while a 500 gives
 * undefined.
 */
const activeBooks = remembering(
  () =>
    fetchSubscription<Document>(subscriptionUrls.getActiveState, document =>
      // An answer without a record says nothing.
      document && needed(document.data, 'subscription')
        ? toSubscription(deserializeJsonObject(document))
        : null,
    ),
  ({ data, errors }) =>
    data?.state ?? ((errors as MissingSubscription | undefined)?.isNone ? 'none' : undefined),
);

type Agreement = {
  subscriptionPlanName: SubscriptionPlanName;
  userHasAgreedToMassACH: boolean;
  userHasAcceptedPrivacyNotice: boolean;
};

/** Takes the first payment, or one that is missing. */
export const plusPayment = payment({
  name: 'subscription',
  send: ({ subscriptionPlanName, userHasAgreedToMassACH, userHasAcceptedPrivacyNotice }: Agreement) =>
    http.post(subscriptionUrls.subscribe, {
      subscription_plan_name: subscriptionPlanName,
      user_has_agreed_to_mass_ach: userHasAgreedToMassACH,
      user_has_accepted_privacy_notice: userHasAcceptedPrivacyNotice,
    }),
  books: activeBooks,
  note: before => before,
  // Only a change into active counts. From 'none' to 'active' is true; 'active' before and after
  // is false, because that state says nothing about this payment; 'active_pending_initial_payment'
  // afterwards is false too.
  hasGoneThrough: (now, before) => now === SubscriptionState.ACTIVE && before !== SubscriptionState.ACTIVE,
});

export const subscriptionApi = {
  getActiveState: activeBooks.ask,

  /** The subscription that still runs, or else the last one. */
  getState: () =>
    fetchSubscription<object | null>(subscriptionUrls.getState, body =>
      body ? toSubscription(toRecord(body)) : null,
    ),

  getSubscriptionPlans: () =>
    endpoint(http.get<Raw>(subscriptionUrls.getSubscriptionPlans, {}), transformRawSubscriptionPlans),

  async linkStripeCard(stripe_payment_method_id: string, client_secret?: string, flow?: string) {
    const answer = await endpointWithJob<Raw>(
      http.post(subscriptionUrls.linkStripeCard, { stripe_payment_method_id, client_secret, flow }),
    );
    // A failure that brings errors explains itself to the caller and is not logged; only one
    // without them is.
    if (!answer.success && !answer.errors) {
      // Without what was sent or answered: that is about a card.
      const meta = { url: subscriptionUrls.linkStripeCard, kind: answer.kind };
      logError(ErrorCodes.API_ERROR, ErrorMessage.API_ERROR, new Error(ErrorMessage.API_ERROR), meta);
    }
    return cardOf(answer);
  },

  changeDefaultStripeCard: async (id: string) =>
    cardOf(await endpointWithJob<Raw>(http.post(subscriptionUrls.changeDefaultStripeCard, { id }))),

  /** Whether the card may pay for the subscription. One that may not is a failure that says why. */
  async subscriptionCardDesirability({
    last4Digits,
    expiryMonth,
    expiryYear,
  }: CardToCheck): Promise<ApiResponse<CardDesirability>> {
    const answer = await endpoint(
      http.post<object>(subscriptionUrls.subscriptionCardDesirability, {
        last_4_digits: last4Digits,
        expiry_month: expiryMonth,
        expiry_year: expiryYear,
      }),
      (body): CardDesirability => {
        const { desirable, failureReason, friendlyErrorMessages } = toRecord(body);
        // A `desirable` that can't be read counts as false, so an unclear answer does not approve
        // the card.
        return {
          desirable: flagOf(desirable) ?? false,
          failureReason: textOf(failureReason),
          friendlyErrorMessages: textsOf(friendlyErrorMessages),
        };
      },
    );
    // The request may succeed while the card is turned down. That becomes a refused failure with
    // the whole reading as its errors, so a caller finds `failureReason` and the friendly messages
    // there.
    return answer.success && !answer.data.desirable
      ? { success: false, errors: answer.data, kind: 'refused' }
      : answer;
  },
};
