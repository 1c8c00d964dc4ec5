import { fieldsOf, flagOf, listOf, numberOf, recordOf, textOf } from '@/api/fields';
import type { Raw } from '@/api/records';
import type { CardReport } from '@/platform/cardEntry';
import type { CardChecks, CardErrors } from './paymentCardChecks';
import type {
  PaymentMethodProvider,
  SubscriptionPaymentMethodCompatibilityStorageMethod,
} from './paymentEnums';

/** A card as the backend knows it: never its number. */
export type CardDetails = {
  id: string;
  last4Digits: string;
  expiryMonth?: number;
  expiryYear?: number;
  /** The scheme, in any case. */
  provider: string;
  cardType: string;
  status?: string;
  platform?: string;
  /** Names the encrypted copy that the backend holds, by which the card can be linked once more. */
  encryptedCardId?: string | null;
};

export type PaymentCard = { details?: CardDetails; checks?: CardChecks };
export type SalaryAdvanceCard = PaymentCard & { usability?: { usable: boolean; error?: CardErrors } };
export type SubscriptionCard = PaymentCard & {
  compatibility?: {
    salaryAdvance: {
      compatible: boolean;
      storageMethod?: SubscriptionPaymentMethodCompatibilityStorageMethod;
      error?: CardErrors;
    };
  };
};

export type PaymentMethodsData = {
  /** Only for whoever has a card for advances. */
  salaryAdvance?: { activeCard: SalaryAdvanceCard; bankTransfer?: unknown };
  subscription: {
    activeCard: SubscriptionCard;
    bankTransfer?: unknown;
    bankUserStatus?: string;
    allCards?: (CardDetails & { checks?: CardChecks })[];
  };
};

/** A check that was not sent is absent. One whose result is neither yes nor no counts against the card. */
const mustBe = (wanted: boolean) => (value: unknown) =>
  value === undefined || value === null ? undefined : (value === wanted) === wanted;

const toChecks = fieldsOf({
  cardTypeDebit: mustBe(true),
  cardTypePrepaid: mustBe(false),
  activeEncryptedCardFound: mustBe(true),
  binAccepted: mustBe(true),
  matchesSubscriptionCard: mustBe(true),
  cardIsExpired: flagOf,
  cardExpiresSoon: flagOf,
} satisfies Record<keyof CardChecks, unknown>);

const toDetails = (raw: Raw): CardDetails => ({
  id: textOf(raw.id) ?? '',
  last4Digits: textOf(raw.last4Digits) ?? '',
  expiryMonth: numberOf(raw.expiryMonth),
  expiryYear: numberOf(raw.expiryYear),
  provider: textOf(raw.provider) ?? '',
  cardType: textOf(raw.cardType) ?? '',
  status: textOf(raw.status),
  platform: textOf(raw.platform),
  encryptedCardId: textOf(raw.encryptedCardId),
});

function toPaymentCard(value: unknown): PaymentCard {
  const raw = recordOf(value);
  if (!raw) return {};
  const checks = recordOf(raw.checks);
  return { details: toDetails(raw), checks: checks && toChecks(checks) };
}

export const transformRawPaymentMethodsData = (raw: Raw): PaymentMethodsData => ({
  ...(recordOf(raw.salaryAdvanceCard) && {
    salaryAdvance: {
      activeCard: toPaymentCard(raw.salaryAdvanceCard),
      bankTransfer: raw.salaryAdvanceBankTransfer,
    },
  }),
  subscription: {
    activeCard: toPaymentCard(raw.subscriptionCard),
    bankTransfer: raw.subscriptionBankTransfer,
    bankUserStatus: textOf(raw.subscriptionBankUserStatus),
    allCards: listOf(raw.allSubscriptionCards, card => ({
      ...toDetails(card),
      checks: toPaymentCard(card).checks,
    })),
  },
});

/** A key of a provider's, with which card data is encrypted on the device. */
export type PublicKey = {
  id: string;
  attributes: { provider: PaymentMethodProvider; value: { pem: string } };
};

/** A card as it was typed: it lives on its page and in one request, and leaves the device only encrypted. */
export type CardData = CardReport;

/** A card's number and expiry, each encrypted for the provider; its first digits tell the bank. */
export type EncryptedSynapseCardData = {
  last4?: string;
  expiryMonth?: number;
  /** Four digits. */
  expiryYear: number;
  encryptedCardNumber: string;
  encryptedExpiryDate: string;
  cardBin: string;
  brand?: string;
};

/** The card that pays for the subscription. */
export type StripeLinkedCard = {
  last4Digits: string;
  expiryMonth: number | string;
  expiryYear: number | string;
  /** The card's brand. */
  provider: string;
  type?: string;
  cardType?: string;
  status?: string;
  fingerprint?: string;
};

export const transformRawStripeLinkedCard = (extra: Raw): StripeLinkedCard => ({
  last4Digits: textOf(extra.last4Digits) ?? '',
  expiryMonth: textOf(extra.expiryMonth) ?? '',
  expiryYear: textOf(extra.expiryYear) ?? '',
  provider: textOf(extra.provider) ?? '',
  type: textOf(extra.type),
  cardType: textOf(extra.cardType),
  status: textOf(extra.status),
  fingerprint: textOf(extra.fingerprint),
});
