/*
 * Holds the backend calls for payment methods, cards, bank links and repayments. Plain calls go
 * through `endpoint`, those that the server finishes as a job through `endpointWithJob`, and the
 * repayment through `payment`, which is also given a way to ask whether anything is still owed.
 * Answers with hyphenated keys are turned to camel case before other code reads them.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { hyphenatedObjectPropsToCamelCase, readEach } from '@/api/records';
import { endpointWithJob, type JobDocument, LONGEST_JOB, payment } from '@/api/serverJobs';
import {
  type PublicKey,
  type RawPaymentMethods,
  type StripeLinkedCard,
  transformRawPaymentMethodsData,
} from './paymentRecords';

export const paymentMethodsUrls = {
  paymentMethods: '/api/v1/payment_methods',
  publicKeys: 'api/v1/public_keys',
  createStripeSetupIntent: '/api/v2/payment_methods/create_stripe_setup_intent',
  linkCard: '/api/v2/payment_methods/link_card',
  encryptedCards: '/api/v1/encrypted_cards',
  linkBank: '/api/v2/payment_methods/link_bank',
  repayAdvance: '/api/v2/fenu_plus/loans/trigger_repayment',
};

const repaymentStatusUrl = '/api/v2/fenu_plus/loans/repayment_status';

/**
 * Handed to `payment` along with the repayment request. If the status cannot be read there is no
 * data and the result is falsy, so a failed lookup does not count as a settled debt.
 */
async function owesNothing() {
  const { data } = await endpoint(http.get<{ status: string }>(repaymentStatusUrl));
  return data && data.status === 'no_active_loan';
}

export const paymentMethodsApi = {
  // The keys must be converted first, since the transform reads names such as `subscriptionCard`.
  // The error is passed on as it came, and the worker puts it into the failure action.
  getPaymentMethods: () =>
    endpoint(
      http.get<object>(paymentMethodsUrls.paymentMethods),
      body => transformRawPaymentMethodsData(hyphenatedObjectPropsToCamelCase(body) as RawPaymentMethods),
      error => error,
    ),

  // The list sits under `data` in the answer, and its entries are converted one at a time.
  getPublicKeys: () =>
    endpoint(
      http.get<{ data: object[] }>(paymentMethodsUrls.publicKeys),
      ({ data }) => readEach(data, (key): PublicKey => hyphenatedObjectPropsToCamelCase(key)),
      error => error,
    ),

  // Passes `LONGEST_JOB`, as `linkBank` does, where `linkCard` leaves the job's limit to the
  // default.
  createStripeSetupIntent: () =>
    endpointWithJob<{ clientSecret: string }>(
      http.post(paymentMethodsUrls.createStripeSetupIntent),
      LONGEST_JOB,
    ),

  linkCard: (body: object) =>
    endpointWithJob<{ stripe?: StripeLinkedCard }>(http.post(paymentMethodsUrls.linkCard, body)),

  // The answer's body is dropped, so a caller learns just whether it succeeded.
  postEncryptedCards: (body: object) =>
    endpoint(http.post(paymentMethodsUrls.encryptedCards, body), () => undefined),

  // The body is sent as given, so its key is already in the backend's snake case.
  linkBank: (body: { account_uuid?: string }) =>
    endpointWithJob(http.post(paymentMethodsUrls.linkBank, body), LONGEST_JOB),

  /** Takes what the user owes. */
  repayAdvance: (params: { source: string }) =>
    payment(
      http.post<JobDocument>(paymentMethodsUrls.repayAdvance, buildApiPayload({ params }), { waits: true }),
      owesNothing,
    ),
};
