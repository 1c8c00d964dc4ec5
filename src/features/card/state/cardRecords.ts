/*
 * Turns the backend's raw answers about the card into typed records. Each transform first unwraps
 * the parts it can't do without, where a missing one throws, and then reads single values through
 * small readers, so that a missing value becomes undefined or a stated default. Most record types
 * are derived from what their transform returns, which keeps the two in step. Units differ from
 * field to field: balances and fees are in dollars, while names ending in InCents or holding Cents
 * are in cents.
 */
import {
  dateOf,
  decimalOf,
  fieldsOf,
  flagOf,
  listOf,
  needed,
  numberOf,
  recordOf,
  textOf,
} from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';
import { trimmedCentsToDollarsString } from '@/utils/money';
import type {
  CreditBuilderCardAdvanceModifierOperator,
  CreditBuilderCardAdvanceModifierType,
  CreditBuilderCardCardState,
  CreditBuilderCardCurrentStatementState,
  CreditBuilderCardShippingState,
  CreditBuilderCardTopupSource,
  TopUpFrequency,
} from './cardEnums';

/** The parts of an answer without which it makes no sense; single values may be missing. */
function need<Name extends string>(record: Raw, ...names: Name[]): Record<Name, Raw> {
  // The names are checked in the order given, so the error tells of the first part that is
  // missing. An empty record is enough to pass: `card: {}` is accepted, `card: null` throws.
  return Object.fromEntries(names.map(name => [name, needed(recordOf(record[name]), name)])) as Record<
    Name,
    Raw
  >;
}

/** A step of the higher advance that adding money brings. */
export type CreditBuilderCardAdvanceModifier = {
  active?: boolean;
  /** 1.2 makes the advance a fifth higher. */
  value?: number;
  /** In dollars, as are the other amounts: the advance without it, and with it. */
  unmodifiedAmount?: number;
  /**
   * Read from the answer and not worked out here. With 100 as the unmodified amount and a factor
   * of 1.2 one would expect 120.
   */
  modifiedAmount?: number;
  /**
   * Absent when the step sets no condition. That differs from requirements whose amount could not
   * be read.
   */
  requirements?: { minTotalTopUpAmount?: number } | null;
  type?: CreditBuilderCardAdvanceModifierType;
  operator?: CreditBuilderCardAdvanceModifierOperator;
};

function transformRawAdvanceModifier(step: Raw): CreditBuilderCardAdvanceModifier {
  // After toRecord the keys are in camel case, in nested records too: min_total_top_up_amount is
  // read as minTotalTopUpAmount. The other transforms of documents in this file skip that step and
  // use the keys as they were sent.
  const raw = toRecord(step);
  // Optional, hence recordOf without `needed`. The && below then leaves the field empty instead of
  // building an object around an undefined amount.
  const requirements = recordOf(raw.requirements);
  return {
    active: flagOf(raw.active),
    value: numberOf(raw.value),
    unmodifiedAmount: numberOf(raw.unmodifiedAmount),
    modifiedAmount: numberOf(raw.modifiedAmount),
    requirements: requirements && { minTotalTopUpAmount: numberOf(requirements.minTotalTopUpAmount) },
    type: textOf<CreditBuilderCardAdvanceModifierType>(raw.type),
    operator: textOf<CreditBuilderCardAdvanceModifierOperator>(raw.operator),
  };
}

/** What is given back of the period's spending. Decimal numbers in dollars, as texts. */
export type CreditBuilderCardCashback = {
  cashbackValue?: string;
  cashbackCap?: string;
  totalSpent?: string;
  periodStartDate?: string;
  periodEndDate?: string;
};

/**
 * One missing part refuses the whole answer, while a missing value costs just its own field:
 * `account: {}` gives an undefined balance and accountId, `account: null` throws. Keys are read
 * exactly as sent, with hyphens among the attributes ('logo-url') and underscores inside the parts
 * (external_id).
 */
export const transformRawCreditBuilderCardDetails = (document: Raw) => {
  const { data } = need(document, 'data');
  const { attributes } = need(data, 'attributes');
  const { account, card, settings } = need(attributes, 'account', 'card', 'settings');
  const parts = need(
    attributes,
    'top-up-limits-check',
    'top-up-schedule',
    'salary-advance-multiplier',
    'spend-based-discount',
  );
  // canTopup is true for the exact text 'success' and nothing else. An empty or missing result
  // closes topping up, so the field is a definite yes or no.
  const limits = parts['top-up-limits-check'];
  const schedule = parts['top-up-schedule'];
  // Its list of steps becomes null when the answer has none, and an unreadable step is left out
  // while the others stay.
  const multiplier = parts['salary-advance-multiplier'];
  const discount = parts['spend-based-discount'];
  // Not among the needed parts, so it may be missing.
  // selectCreditBuilderCardAdvanceIncentiveTotalTopup then counts 0.
  const topUps = recordOf(multiplier.total_top_ups);
  return {
    accountId: textOf(account.id),
    accountName: textOf(account.name),
    /** In dollars. */
    balance: numberOf(account.balance),
    loginId: textOf(data.id),
    bankName: textOf(attributes.name),
    /** The card's name at its processor. */
    externalId: textOf(card.external_id),
    logoUrl: textOf(attributes['logo-url']),
    hasAutomaticStatementPayments: flagOf(settings.enabled_automated_statement_payments),
    cardState: textOf<CreditBuilderCardCardState>(card.state),
    shippingState: textOf<CreditBuilderCardShippingState>(card.shipping_state),
    estimatedArrivalDate: dateOf(card.estimated_arrival_datetime),
    hasPinSet: flagOf(card.pin_set),
    /** False as long as there is only the card's number. */
    isPhysical: flagOf(card.physical),
    replacementFees: {
      isApplicable: flagOf(attributes['replace-card-fee-applicable']),
      /** In dollars. */
      amount: decimalOf(attributes['replace-card-fee-amount']),
    },
    topupLimits: {
      canTopup: limits.can_top_up_result === 'success',
      maximumInCents: numberOf(limits.maximum_top_up_cents),
    },
    topupSchedule: {
      maxDate: dateOf(schedule.max_date),
      minDate: dateOf(schedule.min_date),
      suggestedDate: dateOf(schedule.suggested_date),
    },
    salaryAdvanceMultiplier: {
      enabled: flagOf(multiplier.enabled),
      multiplierUuid: textOf(multiplier.multiplier_uuid),
      totalTopUps: topUps && { sum: numberOf(topUps.sum) },
      multipliers: listOf(multiplier.multipliers, transformRawAdvanceModifier) ?? null,
    },
    cashback: {
      cashbackValue: decimalOf(discount.discount_value),
      cashbackCap: decimalOf(discount.discount_cap),
      totalSpent: decimalOf(discount.total_spent),
      periodStartDate: dateOf(discount.period_start_date),
      periodEndDate: dateOf(discount.period_end_date),
    } satisfies CreditBuilderCardCashback,
  };
};
/**
 * Derived from the transform, so a field added or renamed there changes this type and shows up
 * wherever it is used.
 */
export type CreditBuilderCardDetails = ReturnType<typeof transformRawCreditBuilderCardDetails>;

/** Where the plastic card is on its way. Dates are texts. */
export type CreditBuilderCardShippingDetails = {
  workOrderGeneratedDate?: string | null;
  producedDate?: string | null;
  dueOutDate?: string | null;
  shippedDate?: string | null;
  /** "creating", "created", "shipped" or "activated". */
  shippingState?: string;
  arriveByDateMax?: string | null;
  arriveByDateMin?: string | null;
  address1?: string | null;
  address2?: string | null;
  address3?: string | null;
  city?: string | null;
  /**
   * The US state of the address, not a status. selectCreditBuilderCardAddress renames it to keep
   * it apart from the store's state.
   */
  state?: string | null;
  zipcode?: string | null;
};

export const transformRawCreditBuilderCardShippingDetails = (
  document: Raw,
): CreditBuilderCardShippingDetails => {
  // Only the two wrappers are required; any date or line of the address may be missing. The
  // shipping-state read here has a vocabulary of its own ("creating", "created") and must not be
  // compared with CreditBuilderCardShippingState.
  const { attributes } = need(need(document, 'data').data, 'attributes');
  return {
    workOrderGeneratedDate: dateOf(attributes['work-order-generated-date']),
    producedDate: dateOf(attributes['produced-date']),
    dueOutDate: dateOf(attributes['due-out-date']),
    shippedDate: dateOf(attributes['shipped-date']),
    shippingState: textOf(attributes['shipping-state']),
    arriveByDateMax: dateOf(attributes['arrive-by-date-max']),
    arriveByDateMin: dateOf(attributes['arrive-by-date-min']),
    address1: textOf(attributes['address-1']),
    address2: textOf(attributes['address-2']),
    address3: textOf(attributes['address-3']),
    city: textOf(attributes.city),
    state: textOf(attributes.state),
    zipcode: textOf(attributes.zipcode),
  };
};

/** A debit card on file. */
export const transformSubscriptionCard = (card: Raw) => ({
  id: textOf(card.id) ?? '',
  expiryMonth: numberOf(card.expiry_month),
  expiryYear: numberOf(card.expiry_year),
  last4Digits: textOf(card.last_4_digits),
  platform: textOf(card.platform),
  provider: textOf(card.provider),
  status: textOf(card.status),
  type: textOf(card.type),
});
/**
 * The id is '' when the answer has none, so it is a text in each record, but two such cards can't
 * be told apart by it. The other fields may be undefined.
 */
export type SubscriptionPaymentCard = ReturnType<typeof transformSubscriptionCard>;

/** The bank account from which transfers come. */
const toBankTransfer = fieldsOf({
  /** Its name, as is the next the bank's. */
  account: textOf,
  bank: textOf,
  id: textOf,
  platform: textOf,
  status: textOf,
  bankLogoUrl: textOf,
});
export type SubscriptionBankTransfer = Partial<ReturnType<typeof toBankTransfer>>;

/** What money can be added from. */
export type CreditBuilderCardTopupSources = {
  card?: SubscriptionPaymentCard;
  bank?: SubscriptionBankTransfer;
  allSubscriptionCards?: SubscriptionPaymentCard[];
};

/**
 * A card or bank that is null becomes undefined, which means there is none to add money from. In
 * the list a null entry is dropped and noted as a fault, so [null] ends as an empty list.
 */
export function transformRawCreditBuilderCardTopupSources(raw: Raw): CreditBuilderCardTopupSources {
  const card = recordOf(raw.subscription_card);
  const bank = recordOf(raw.subscription_bank_transfer);
  return {
    card: card && transformSubscriptionCard(card),
    bank: bank && toBankTransfer(bank),
    allSubscriptionCards: listOf(raw.all_subscription_cards, transformSubscriptionCard),
  };
}

/**
 * Amounts stay decimal texts and need converting before any sum. An empty 'paid-at' gives an
 * undefined paidAt, so an unpaid statement does not look as if it had a payment date.
 */
export const transformRawCreditBuilderCardCurrentStatement = (document: Raw) => {
  const { data } = need(document, 'data');
  const { attributes } = need(data, 'attributes');
  return {
    id: textOf(data.id) ?? '',
    amount: decimalOf(attributes.amount),
    /** In dollars. */
    amountDue: decimalOf(attributes['amount-due']),
    autoPaymentDate: dateOf(attributes['auto-payment-date']),
    date: dateOf(attributes.date),
    dateFrom: dateOf(attributes['date-from']),
    dateTo: dateOf(attributes['date-to']),
    dueDate: dateOf(attributes['due-date']),
    lastDateForManualPayment: dateOf(attributes['last-date-for-manual-payment']),
    paidAt: dateOf(attributes['paid-at']),
    state: textOf<CreditBuilderCardCurrentStatementState>(attributes.state),
  };
};
export type CreditBuilderCardStatement = ReturnType<typeof transformRawCreditBuilderCardCurrentStatement>;

/** Money that is added again and again. */
export const transformRawRecurringTopupSchedule = (raw: Raw) => ({
  id: textOf(raw.id) ?? '',
  /** Dollars, as they stand in a field: "250", "25.50". */
  amount: trimmedCentsToDollarsString(numberOf(raw.amount_in_cents) ?? 0),
  /** "YYYY-MM-DD" */
  nextTopupDate: dateOf(raw.next_top_up_date) ?? '',
  frequency: textOf<TopUpFrequency>(raw.frequency),
  topupSource: textOf<CreditBuilderCardTopupSource>(raw.payment_method),
});
/**
 * The amount is already text for an input field: 25,000 cents arrive as "250", and 2,550 as
 * "25.50". A missing amount counts as 0 cents and a missing date becomes '', so neither is
 * undefined, whereas frequency and topupSource may be.
 */
export type RecurringTopupSchedule = ReturnType<typeof transformRawRecurringTopupSchedule>;

/** How much may be added while signing up. */
export type CreditBuilderCardTopupLimits = { dailyRegularCentsLimit?: number; [field: string]: unknown };
export function transformRawTopupLimits(answer: unknown): CreditBuilderCardTopupLimits {
  // Accepts an answer of unknown shape and brings its keys into camel case, which is why the limit
  // is looked up as dailyRegularCentsLimit.
  const limits = toRecord(answer);
  // The spread comes first so that the number that was read replaces the raw value; the other way
  // round the raw one would win. Further fields are passed on unchecked and typed as unknown.
  return { ...limits, dailyRegularCentsLimit: numberOf(limits.dailyRegularCentsLimit) };
}
