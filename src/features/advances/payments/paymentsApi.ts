import { buildApiPayload, endpoint } from '@/api/endpoint';
import { listOf, needed, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { payment } from '@/api/payment';
import { type Raw, toRecord } from '@/api/records';
import { remembering } from '@/api/remembering';
import { endpointWithJob } from '@/api/serverJobs';
import { repaymentBooks } from '@/features/advances/salaryAdvance/salaryAdvanceApi';
import type { PaymentMethodProvider } from './paymentEnums';
import {
  type CardData,
  type PaymentCard,
  type PaymentMethodsData,
  type PublicKey,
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

const methodsBooks = remembering(() =>
  endpoint(
    http.get<object>(paymentMethodsUrls.paymentMethods),
    body => transformRawPaymentMethodsData(toRecord(body)),
    error => error,
  ),
);

function toPublicKey({ id, attributes }: Raw): PublicKey {
  const { provider, value } = recordOf(attributes) ?? {};
  const pem = needed(textOf(recordOf(value)?.pem), 'key');
  return {
    id: textOf(id) ?? '',
    attributes: { provider: provider as PaymentMethodProvider, value: { pem } },
  };
}

type KnownCard = {
  /** By which the card is recognised; a copy that the backend holds has nothing of it here. */
  card: Pick<CardData, 'last4' | 'expiryMonth' | 'expiryYear'>;
  purposes: { subscription: boolean; salaryAdvance: boolean };
};
type CardLink = KnownCard & { body: object };

/** Whether the card serves all that it was linked for. A renewed one may differ in its expiry date only. */
function isLinked({ subscription, salaryAdvance }: PaymentMethodsData, { card, purposes }: KnownCard) {
  const isIt = ({ details }: PaymentCard = {}) =>
    card.last4 !== undefined &&
    details?.last4Digits === card.last4 &&
    // Not every provider names it, and some write the year in full.
    (!details.expiryMonth || details.expiryMonth === card.expiryMonth) &&
    (!details.expiryYear || details.expiryYear % 100 === card.expiryYear);
  return (
    (!purposes.subscription || isIt(subscription.activeCard)) &&
    (!purposes.salaryAdvance || isIt(salaryAdvance?.activeCard))
  );
}

export const cardLink = payment<
  CardLink,
  PaymentMethodsData,
  KnownCard | undefined,
  { stripe?: StripeLinkedCard }
>({
  name: 'card',
  purpose: ({ card, purposes }) => JSON.stringify([card, purposes]),
  send: ({ body }) => http.post(paymentMethodsUrls.linkCard, body),
  books: methodsBooks,
  // A card that was there before proves nothing.
  note: (before, { card, purposes }) =>
    isLinked(before, { card, purposes }) ? undefined : { card, purposes },
  hasGoneThrough: (now, known) => known !== undefined && isLinked(now, known),
});

const NOTHING_OWED = 'no_active_loan';

/** Takes what the user owes. */
export const repayment = payment({
  name: 'repayment',
  send: (params: { source: string }) =>
    http.post(paymentMethodsUrls.repayAdvance, buildApiPayload({ params })),
  books: repaymentBooks,
  note: ({ status }) => status,
  hasGoneThrough: ({ status }, before) => status === NOTHING_OWED && before !== NOTHING_OWED,
});

export const paymentMethodsApi = {
  getPaymentMethods: methodsBooks.ask,

  getPublicKeys: () =>
    endpoint(
      http.get<{ data?: unknown }>(paymentMethodsUrls.publicKeys),
      ({ data }) => needed(listOf(data, toPublicKey), 'keys'),
      error => error,
    ),

  createStripeSetupIntent: () =>
    endpointWithJob<{ clientSecret: string }>(http.post(paymentMethodsUrls.createStripeSetupIntent)),

  postEncryptedCards: (body: object) =>
    endpoint(http.post(paymentMethodsUrls.encryptedCards, body), () => undefined),

  linkBank: (body: { account_uuid?: string }) =>
    endpointWithJob(http.post(paymentMethodsUrls.linkBank, body)),
};
