/*
 * Builds sample payment data, from single cards and bank transfers up to the whole payment-methods
 * state and the backend's flat response. Larger builders call the smaller ones inside their
 * functions, so each call makes new nested objects and a default changed in a small builder
 * reaches all that use it. Overrides replace a field whole and are not merged into it.
 */
import { PaymentCardProvider } from '@/config/enumerations';
import type { AdvanceRepaymentParams } from '@/features/advances/payments/advanceRepaymentParams';
import { SubscriptionPaymentMethodCompatibilityStorageMethod } from '@/features/advances/payments/paymentEnums';
import { LoanType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { build } from './samples';

/**
 * All sample transfers share this id unless it is overridden, so it can't tell the subscription's
 * transfer from the advance's.
 */
const TRANSFER_ID = '5d0e0f5a-3b0c-4c55-9f7a-2f7f6c1d8e01';
const ENCRYPTED_CARD_ID = '8a1c7c0e-64d2-4a6b-8d2b-0d9c5a7e4f02';

/** The backend's amounts are texts here, which the page shows as they are. */
export const buildAdvanceRepaymentData = build(
  () =>
    ({
      amount: '$50.00',
      amountWithoutCents: '$50',
      repaymentDate: '2023-02-25',
      daysOverdue: 8,
      type: LoanType.SALARY_ADVANCE,
      isDirectDepositRepaymentMethod: true,
      totalOutstanding: '53.99',
      totalOutstandingFormatted: '$53.99',
      totalDisbursedWithFees: '53.99',
      totalDisbursedWithFeesFormatted: '$53.99',
      partialRepaymentDetails: [],
      express: true,
      isLoanInPartialRepayment: true,
    }) as unknown as AdvanceRepaymentParams,
);

export const buildBankTransfer = build(() => ({
  id: TRANSFER_ID,
  bank: 'Chase',
  account: 'Plaid Checking',
  status: 'active',
  platform: 'synapse_fi',
  bankLogoUrl: 'https://assets.fenu.app/banks/chase.png',
}));

/**
 * The part that both kinds of card checks spread in first.
 */
export const buildCardChecks = build(() => ({ cardExpiresSoon: false, cardIsExpired: false }));

/**
 * The provider is widened to string so that an override isn't tied to the enum.
 */
export const buildPaymentMethodCard = build(() => ({
  last4Digits: '5556',
  expiryMonth: 12,
  expiryYear: 2022,
  provider: PaymentCardProvider.VISA as string,
  type: 'debit',
  status: 'active',
  platform: 'stripe',
}));

/**
 * Differs from the subscription's checks in three flags: no encrypted card found, BIN not
 * accepted, and no match with the subscription card.
 */
export const buildSalaryAdvanceCardChecks = build(() => ({
  ...buildCardChecks(),
  activeEncryptedCardFound: false,
  binAccepted: false,
  cardTypeDebit: true,
  cardTypePrepaid: false,
  matchesSubscriptionCard: false,
}));

/**
 * Here the type is upper case and the platform isn't the base card's stripe. The id is typed to
 * allow a string, though it starts as null.
 */
export const buildSalaryAdvanceCard = build(() => ({
  ...buildPaymentMethodCard({ platform: 'synapse_fi', provider: PaymentCardProvider.VISA, type: 'DEBIT' }),
  encryptedCardId: null as string | null,
}));

export const buildSalaryAdvancePaymentMethod = build(() => ({
  activeCard: {
    details: buildSalaryAdvanceCard(),
    checks: buildSalaryAdvanceCardChecks(),
    usability: { usable: true },
  },
  bankTransfer: buildBankTransfer(),
}));

export const buildSubscriptionCardChecks = build(() => ({
  ...buildCardChecks(),
  activeEncryptedCardFound: true,
  binAccepted: true,
  cardTypeDebit: true,
  cardTypePrepaid: false,
  matchesSubscriptionCard: true,
}));

/**
 * The checks are optional because they sit in two places: inside a card of allCards, but beside
 * the details of the active card.
 */
type SubscriptionCard = ReturnType<typeof buildPaymentMethodCard> & {
  cardType: string;
  id: number;
  encryptedCardId: string;
  checks?: ReturnType<typeof buildSubscriptionCardChecks>;
};
export const buildSubscriptionCard = build(
  (): SubscriptionCard => ({
    ...buildPaymentMethodCard({ type: 'card' }),
    cardType: 'debit',
    id: 2719,
    encryptedCardId: ENCRYPTED_CARD_ID,
  }),
);

/**
 * Typed as a plain object so that a test can pass {} for compatibility, which then leaves no
 * salaryAdvance entry at all.
 */
export const buildActiveSubscriptionCard = build(() => ({
  details: buildSubscriptionCard(),
  checks: buildSubscriptionCardChecks(),
  compatibility: {
    salaryAdvance: {
      compatible: true,
      storageMethod: SubscriptionPaymentMethodCompatibilityStorageMethod.ENCRYPTED,
    },
  } as object,
}));

/**
 * The active card and the one in allCards are separate objects with the same id, 2719.
 */
export const buildSubscriptionPaymentMethod = build(() => ({
  activeCard: buildActiveSubscriptionCard(),
  allCards: [buildSubscriptionCard({ checks: buildSubscriptionCardChecks() })],
  bankTransfer: buildBankTransfer({ platform: 'dwolla' }),
  bankUserStatus: 'ok',
}));

export const buildPaymentMethods = build(() => ({
  salaryAdvance: buildSalaryAdvancePaymentMethod(),
  subscription: buildSubscriptionPaymentMethod(),
}));

/**
 * The spread puts salaryAdvance and subscription side by side with the two flags, with nothing
 * loading or being repaid.
 */
export const buildPaymentMethodsState = build(() => ({
  ...buildPaymentMethods(),
  isLoading: false,
  processingRepayment: false,
}));

/**
 * The same data laid flat, but not equal to the state above: both transfers keep the default
 * platform, where the state's subscription has dwolla, and the cards carry no checks.
 */
export const buildPaymentMethodsResponse = build(() => ({
  subscriptionCard: buildSubscriptionCard(),
  salaryAdvanceCard: buildSalaryAdvanceCard(),
  subscriptionBankTransfer: buildBankTransfer(),
  salaryAdvanceBankTransfer: buildBankTransfer(),
  subscriptionBankUserStatus: 'ok',
  allSubscriptionCards: [buildSubscriptionCard()],
}));
