import { withoutNulls } from '@/api/records';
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
type RawCard = CardDetails & { checks?: CardChecks };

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
    allCards?: RawCard[];
  };
};

export type RawPaymentMethods = {
  salaryAdvanceCard?: RawCard | null;
  salaryAdvanceBankTransfer?: unknown;
  subscriptionCard?: RawCard | null;
  subscriptionBankTransfer?: unknown;
  subscriptionBankUserStatus?: string;
  allSubscriptionCards?: RawCard[];
};

function toPaymentCard(raw?: RawCard | null): PaymentCard {
  if (!raw) return {};
  const { checks, ...details } = withoutNulls(raw);
  return {
    details: {
      ...details,
      provider: String(details.provider ?? ''),
      last4Digits: String(details.last4Digits ?? ''),
    },
    checks,
  };
}

export const transformRawPaymentMethodsData = (raw: RawPaymentMethods): PaymentMethodsData => ({
  ...(raw.salaryAdvanceCard && {
    salaryAdvance: {
      activeCard: toPaymentCard(raw.salaryAdvanceCard),
      bankTransfer: raw.salaryAdvanceBankTransfer,
    },
  }),
  subscription: {
    activeCard: toPaymentCard(raw.subscriptionCard),
    bankTransfer: raw.subscriptionBankTransfer,
    bankUserStatus: raw.subscriptionBankUserStatus,
    allCards: raw.allSubscriptionCards,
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

export const transformRawStripeLinkedCard = (extra: StripeLinkedCard): StripeLinkedCard => ({
  last4Digits: extra.last4Digits,
  expiryMonth: extra.expiryMonth,
  expiryYear: extra.expiryYear,
  provider: extra.provider,
  type: extra.type,
  cardType: extra.cardType,
  status: extra.status,
  fingerprint: extra.fingerprint,
});
