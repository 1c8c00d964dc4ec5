/*
 * Shapes what the backend is sent when a card is linked, its encrypted copies are stored or a bank
 * account is linked, and finds a provider's public key in the list. The create functions wrap one
 * provider's data in an entry; generateLinkCardPayload then gathers the entries that exist and
 * derives the purposes from them. No state is kept here, though several functions log an analytics
 * event when called. Whether there is anything to send is for the caller to check first, since
 * these functions do not refuse incomplete input.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  CardLinkingIntent,
  CardLinkPurpose,
  PaymentMethodProvider,
  StripeSetupIntentFailureReason,
} from '../paymentEnums';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import type { EncryptedSynapseCardData, PublicKey, StripeLinkedCard } from '../paymentRecords';

/** What one provider is told of the card, in the backend's own names. */
export type ProviderPayload = { provider: PaymentMethodProvider; payload: Record<string, unknown> };

/**
 * The id may be null as well as undefined.
 */
type Stored = { encryptedCardId?: string | null };

/**
 * Both ids come from a confirmed setup intent; generateStripePayload makes sure that neither is
 * empty before calling this.
 */
export function createStripePayloadFormat(intent: { id: string; paymentMethodId: string }): ProviderPayload {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_CREATE_STRIPE_PAYLOAD_FORMAT);
  return {
    provider: PaymentMethodProvider.STRIPE,
    payload: { stripe_setup_intent_id: intent.id, stripe_payment_method_id: intent.paymentMethodId },
  };
}

/** The card as it was entered goes before the copy that the backend holds. */
export function createSynapsePayloadFormat({
  encryptedSynapseCardData: card,
  encryptedCardId,
}: Stored & { encryptedSynapseCardData?: EncryptedSynapseCardData }): ProviderPayload {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_CREATE_SYNAPSE_PAYLOAD_FORMAT);
  // Exactly one of the two shapes is sent. With neither a card nor an id, the entry would carry an
  // undefined encrypted_card_id, so generateSynapsePayload calls this only when it has one of
  // them.
  return {
    provider: PaymentMethodProvider.SYNAPSE,
    payload: card
      ? {
          card_number: card.encryptedCardNumber,
          exp_date: card.encryptedExpiryDate,
          expiry_year: card.expiryYear,
          expiry_month: card.expiryMonth,
          last_4_digits: card.last4,
          card_bin: card.cardBin,
        }
      : { encrypted_card_id: encryptedCardId },
  };
}

/**
 * The encrypted data counts only together with the id of the key it was encrypted with. If either
 * is missing, the entry falls back to the stored copy's id.
 */
export function createTabapayPayloadFormat({
  encryptedTabapayCardData,
  internalPublicKeyId,
  encryptedCardId,
}: Stored & { encryptedTabapayCardData?: string; internalPublicKeyId?: string }): ProviderPayload {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_CREATE_TABAPAY_PAYLOAD_FORMAT);
  return {
    provider: PaymentMethodProvider.TABAPAY,
    payload:
      encryptedTabapayCardData && internalPublicKeyId
        ? { encrypted_card_data: encryptedTabapayCardData, internal_public_key_id: internalPublicKeyId }
        : { encrypted_card_id: encryptedCardId },
  };
}

/** A provider whose key is empty has none. */
export function extractProviderPublicKey(provider: PaymentMethodProvider, keys: readonly PublicKey[]) {
  // The key text is part of the condition, so an entry with an empty key is passed over and a
  // later one for the same provider can still be found. The first match wins; without a match the
  // result is undefined.
  const found = keys.find(({ attributes }) => attributes.provider === provider && attributes.value?.pem);
  return found && { id: found.id, key: found.attributes.value.pem };
}

/**
 * The subscription comes first when both are wanted; with neither the list is empty.
 */
export const generateLinkCardPurposes = (wanted: { subscription: boolean; salaryAdvance: boolean }) => [
  ...(wanted.subscription ? [CardLinkPurpose.SUBSCRIPTION] : []),
  ...(wanted.salaryAdvance ? [CardLinkPurpose.SALARY_ADVANCE] : []),
];

type Entries = { stripe?: ProviderPayload; synapse?: ProviderPayload; tabapay?: ProviderPayload };

/**
 * Keeps the order Stripe, Synapse, Tabapay and drops what is missing: Stripe and Tabapay alone
 * give a list of two.
 */
export const generateLinkCardCardDetails = ({ stripe, synapse, tabapay }: Entries) =>
  [stripe, synapse, tabapay].filter(entry => entry !== undefined);

/** The purposes follow from what could be built, not from what was asked for. */
export const generateLinkCardPayload = ({
  stripePayload: stripe,
  synapsePayload: synapse,
  tabapayPayload: tabapay,
}: {
  /**
   * One entry for advances is enough for that purpose: Stripe with Tabapay gives both purposes and
   * two card details, Tabapay alone gives SALARY_ADVANCE and one. With no entry both lists are
   * empty.
   */
  stripePayload?: ProviderPayload;
  synapsePayload?: ProviderPayload;
  tabapayPayload?: ProviderPayload;
}) => ({
  purposes: generateLinkCardPurposes({
    subscription: Boolean(stripe),
    salaryAdvance: Boolean(synapse ?? tabapay),
  }),
  card_details: generateLinkCardCardDetails({ stripe, synapse, tabapay }),
});

/**
 * The linked card is required because the plain fields of the stored record come from it; either
 * encrypted copy may be missing.
 */
export type CardCopies = {
  stripeLinkedCard: StripeLinkedCard;
  encryptedSynapseCardData?: EncryptedSynapseCardData;
  encryptedTabapayCardData?: string;
};

/**
 * Takes a partial record so that generateStripePayload can ask before there is a linked card.
 * Stripe itself is not listed.
 */
export const copiedProviders = ({
  encryptedSynapseCardData,
  encryptedTabapayCardData,
}: Partial<CardCopies>) => [
  ...(encryptedSynapseCardData ? [PaymentMethodProvider.SYNAPSE] : []),
  ...(encryptedTabapayCardData ? [PaymentMethodProvider.TABAPAY] : []),
];

export function generateEncryptedCardsPayload(copies: CardCopies) {
  const { stripeLinkedCard: linked, encryptedSynapseCardData: card, encryptedTabapayCardData } = copies;
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_GENERATE_ENCRYPTED_CARDS_PAYLOAD, {
    availableProviders: copiedProviders(copies),
  });
  // Spreading an undefined copy adds nothing, so its fields are left out altogether. The last
  // digits and expiry come from the linked card and not from the Synapse copy, so they are present
  // even if only Tabapay data exists.
  return {
    ...(encryptedTabapayCardData && { encrypted_tabapay_card_details: encryptedTabapayCardData }),
    ...(card && {
      encrypted_card_number: card.encryptedCardNumber,
      encrypted_expiry_date: card.encryptedExpiryDate,
      bin: card.cardBin,
    }),
    last_4_digits: linked.last4Digits,
    expiry_month: linked.expiryMonth,
    expiry_year: linked.expiryYear,
    stripe_fingerprint: linked.fingerprint,
    card_type: linked.cardType,
    provider: linked.provider,
  };
}

export const generateLinkBankPayload = ({ mainAccountId }: { mainAccountId?: string }) => ({
  account_uuid: mainAccountId,
});

/**
 * The texts are those for adding a new card, whatever the intent of the request.
 */
const { ERRORS } = paymentMethodsCopy.CardLinkDrawer[CardLinkingIntent.ADD_NEW];

/**
 * Only a wrong CVC has words of its own. Other codes get the general text, as does undefined,
 * which is passed when the confirmation brought no error but lacked an id.
 */
export const getStripeSetupIntentFailureReasonMessage = (code?: string) =>
  code === StripeSetupIntentFailureReason.INCORRECT_CVC
    ? ERRORS.STRIPE_CONFIRM_SETUP_INTENT_CVC_INCORRECT
    : ERRORS.STRIPE_CONFIRM_SETUP_INTENT_FAILURE;
