/*
 * Describes the backend calls for payment methods: plain requests gathered in paymentMethodsApi,
 * and two payments, cardLink and repayment, whose outcome can also be read from the books. Such a
 * payment notes what the books said beforehand, sends its request, and has a test that compares
 * later books with that note. This lets a request whose answer was lost be judged by its effect.
 * Card links use the same reader of payment methods as the ordinary fetch.
 */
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
  type CardDetails,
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

/**
 * One instance serves both cardLink and getPaymentMethods, so keep them on it rather than building
 * a second reader.
 */
const methodsBooks = remembering(() =>
  endpoint(
    http.get<object>(paymentMethodsUrls.paymentMethods),
    body => transformRawPaymentMethodsData(toRecord(body)),
    error => error,
  ),
);

/**
 * Missing attributes are read as an empty record, so the lack of a pem is caught by `needed` and
 * not by a property access on undefined.
 */
function toPublicKey({ id, attributes }: Raw): PublicKey {
  const { provider, value } = recordOf(attributes) ?? {};
  const pem = needed(textOf(recordOf(value)?.pem), 'key');
  return {
    id: textOf(id) ?? '',
    attributes: { provider: provider as PaymentMethodProvider, value: { pem } },
  };
}

/**
 * Only the body is sent. The purposes and the card serve to find the result among the payment
 * methods afterwards.
 */
type CardLink = {
  body: object;
  purposes: { subscription: boolean; salaryAdvance: boolean };
  /** By which it is recognised. */
  card?: Pick<CardData, 'last4' | 'expiryMonth' | 'expiryYear'>;
};

/** The cards that serve what one is linked for. */
const cardsFor = (
  { subscription, salaryAdvance }: PaymentMethodsData,
  purposes: CardLink['purposes'],
): (CardDetails | undefined)[] => [
  ...(purposes.subscription ? [subscription.activeCard.details] : []),
  ...(purposes.salaryAdvance ? [salaryAdvance?.activeCard.details] : []),
];

/** Not every provider names both, and some write the year in full. */
const fits = (some?: number, other?: number) => !some || !other || some % 100 === other % 100;

/** A renewed card may differ from the one before in its expiry date only. */
const isCard = (known: CardDetails, card: NonNullable<CardLink['card']>) =>
  known.last4Digits === card.last4 &&
  fits(known.expiryMonth, card.expiryMonth) &&
  fits(known.expiryYear, card.expiryYear);

/**
 * The ids stand in the order of cardsFor, subscription first and then advance, with undefined
 * where there was no card. hasGoneThrough compares by index, so that order must stay the same.
 */
type CardsBefore = Pick<CardLink, 'purposes'> & { before: (string | undefined)[] };

export const cardLink = payment<CardLink, PaymentMethodsData, CardsBefore, { stripe?: StripeLinkedCard }>({
  name: 'card',
  // The text depends on key order as well as on values:
  // {"subscription":true,"salaryAdvance":false}.
  purpose: ({ purposes }) => JSON.stringify(purposes),
  send: ({ body }) => http.post(paymentMethodsUrls.linkCard, body),
  books: methodsBooks,
  // Nothing of a card stays on the device: the backend's names for those that were there before are enough.
  note: (before, { purposes }) => ({ purposes, before: cardsFor(before, purposes).map(card => card?.id) }),
  // Each wanted card must be there, and at least one id must be new. With ids a and b before, c
  // and b now count as linked, while a and b do not. If the link is at hand, the cards must also
  // match its digits and expiry; without it the ids alone decide. With no purpose set the answer
  // is no, since `some` finds nothing in an empty list.
  hasGoneThrough(now, { purposes, before }, link) {
    const cards = cardsFor(now, purposes);
    return (
      cards.every(card => card && (!link || (link.card && isCard(card, link.card)))) &&
      cards.some((card, index) => card?.id !== before[index])
    );
  },
});

const NOTHING_OWED = 'no_active_loan';

/** Takes what the user owes. */
export const repayment = payment({
  name: 'repayment',
  send: (params: { source: string }) =>
    http.post(paymentMethodsUrls.repayAdvance, buildApiPayload({ params })),
  books: repaymentBooks,
  note: ({ status }) => status,
  // Needs the change, not just the state: if nothing was owed before, the same status afterwards
  // proves nothing about this payment.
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

  // Only the outcome matters to the caller, so the body of the answer is dropped.
  postEncryptedCards: (body: object) =>
    endpoint(http.post(paymentMethodsUrls.encryptedCards, body), () => undefined),

  linkBank: (body: { account_uuid?: string }) =>
    endpointWithJob(http.post(paymentMethodsUrls.linkBank, body)),
};
