/*
 * Obtains the provider keys and turns a card into the entry that Stripe, Synapse or Tabapay needs.
 * The keys come first, since encryption for Synapse and Tabapay depends on them; Stripe instead
 * goes through a setup intent that is created and then confirmed. The steps log their progress and
 * throw a LinkFailure with words for the user when they cannot deliver, so a caller that gets a
 * result can use it without further checks. The entries themselves are shaped by linkPayloads.
 */
import { call } from 'typed-redux-saga';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { buildStagingCardData } from '@/features/advances/salaryAdvance/stagingTestCards';
import { cardEntry } from '@/platform/cardEntry';
import { CardLinkingIntent } from '../paymentEnums';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import type { CardData } from '../paymentRecords';
import { paymentMethodsApi } from '../paymentsApi';
import { encryptSynapseCardData, encryptTabapayCardData } from './cardEncryption';
import {
  copiedProviders,
  createStripePayloadFormat,
  createSynapsePayloadFormat,
  createTabapayPayloadFormat,
  getStripeSetupIntentFailureReasonMessage,
} from './linkPayloads';

/**
 * Taken once when the module loads, from the texts for adding a new card.
 */
export const { ERRORS } = paymentMethodsCopy.CardLinkDrawer[CardLinkingIntent.ADD_NEW];

/** Why a card was not linked, in the words for the user. */
export class LinkFailure extends Error {}

/** A provider's key, and the backend's name for it. */
export type ProviderKey = { id: string; key: string };
/** What was entered, or else the copy that the backend holds. */
type Source = { cardData?: CardData; encryptedCardId?: string | null };

/**
 * Throws when the request fails, but an empty list is a valid result: what a missing key means is
 * decided by the caller.
 */
export function* getPublicKeys() {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GET_PUBLIC_KEYS_REQUEST, { reason: 'API request' });
  const { success, data } = yield* call(paymentMethodsApi.getPublicKeys);
  if (!success) {
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GET_PUBLIC_KEYS_FAILURE, { reason: 'API failure' });
    throw new LinkFailure(ERRORS.PUBLIC_KEY_REQUEST_FAILURE);
  }
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GET_PUBLIC_KEYS_SUCCESS, {
    reason: 'API success',
    availableKeys: data.map(({ attributes }) => attributes.provider),
  });
  return data;
}

/** The card's processor takes the card from its own field; encrypted copies may follow once it is linked. */
export function* generateStripePayload(card: CardData, synapse?: ProviderKey, tabapay?: ProviderKey) {
  // Serves the log events only; the keys themselves decide what is encrypted.
  const availableKeys = [...(synapse ? ['synapse'] : []), ...(tabapay ? ['tabapay'] : [])];
  const logFailure = (details: object) =>
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_STRIPE_PAYLOAD_FAILURE, { ...details });
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_STRIPE_PAYLOAD_START, { availableKeys });

  // Without a postal code no setup intent is requested, and the undefined data leads into the
  // failure below. Past that check the postal code is therefore known to be there, which the
  // non-null assertion further down relies on.
  const { data } = card.postalCode
    ? yield* call(paymentMethodsApi.createStripeSetupIntent)
    : { data: undefined };
  if (!data?.clientSecret) {
    logFailure({ reason: 'Create setup intent failed' });
    throw new LinkFailure(ERRORS.STRIPE_CREATE_SETUP_INTENT_FAILURE);
  }

  const answer = yield* call(cardEntry.confirmSetupIntent, data.clientSecret, card.postalCode!);
  // An error is turned into an empty object, so that one check covers both a refused confirmation
  // and an answer without one of the ids.
  const { id, paymentMethodId } = answer.error ? {} : answer.setupIntent;
  if (!id || !paymentMethodId) {
    const { stripeErrorCode, declineCode } = answer.error ?? {};
    logFailure({
      reason: 'Confirm setup intent failed',
      errorCode: stripeErrorCode,
      declineCode,
      availableKeys,
    });
    throw new LinkFailure(getStripeSetupIntentFailureReasonMessage(stripeErrorCode));
  }

  // Made only after the card was confirmed, so nothing is encrypted for a card that was refused. A
  // provider without a key gets undefined, and its copy is not stored later.
  const copies = {
    encryptedSynapseCardData: synapse && (yield* call(encryptSynapseCardData, synapse.key, card)),
    encryptedTabapayCardData: tabapay && encryptTabapayCardData(tabapay.key, card),
  };
  const formattedStripePayload = createStripePayloadFormat({ id, paymentMethodId });
  // Widened to plain strings so that the names below can be looked up; the type checker would
  // reject them against the enum.
  const copied: string[] = copiedProviders(copies);
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_STRIPE_PAYLOAD_SUCCESS, {
    availableKeys,
    providerData: { stripe: true, synapse: copied.includes('synapse'), tabapay: copied.includes('tabapay') },
  });
  // The worker takes formattedStripePayload out and passes all other fields on to
  // postEncryptedCards, so a field added here would travel there too.
  return { formattedStripePayload, ...copies };
}

export function* generateSynapsePayload({ key }: ProviderKey, { cardData, encryptedCardId }: Source) {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_SYNAPSE_PAYLOAD);
  // An entered card goes through buildStagingCardData before it is encrypted. Without one this is
  // undefined, and the stored id is tried below.
  const encryptedSynapseCardData =
    cardData && (yield* call(encryptSynapseCardData, key, buildStagingCardData(cardData)));
  if (encryptedSynapseCardData) {
    const entry = createSynapsePayloadFormat({ encryptedSynapseCardData });
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_SYNAPSE_PAYLOAD_SUCCESS);
    return entry;
  }
  // The stored id stands in only when no card was entered. If a card was entered but its
  // encryption gave nothing, this throws, even with an id at hand, because the id may belong to
  // another card.
  if (!cardData && encryptedCardId) return createSynapsePayloadFormat({ encryptedCardId });
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_SYNAPSE_PAYLOAD_FAILURE);
  throw new LinkFailure(ERRORS.GENERATE_SYNAPSE_PAYLOAD_FAILURE);
}

/**
 * Encryption for Tabapay needs no waiting, so this is a plain function and is called without
 * yield*.
 */
export function generateTabapayPayload({ id, key }: ProviderKey, { cardData, encryptedCardId }: Source) {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_TABAPAY_PAYLOAD);
  const encryptedTabapayCardData = cardData && encryptTabapayCardData(key, cardData);
  if (encryptedTabapayCardData) {
    // The key's id must go along: without it createTabapayPayloadFormat would choose the
    // stored-copy shape, with no id to put into it.
    const entry = createTabapayPayloadFormat({ encryptedTabapayCardData, internalPublicKeyId: id });
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_TABAPAY_PAYLOAD_SUCCESS);
    return entry;
  }
  // The same rule as for Synapse: an entered card that could not be encrypted is not replaced by
  // the stored one.
  if (!cardData && encryptedCardId) return createTabapayPayloadFormat({ encryptedCardId });
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_TABAPAY_PAYLOAD_FAILURE);
  throw new LinkFailure(ERRORS.GENERATE_TABAPAY_PAYLOAD_FAILURE);
}
