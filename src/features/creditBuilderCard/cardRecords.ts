/*
 * Turns the backend's answers about the card into the records that the app works with. Where an
 * answer is nested, `need` goes down level by level and throws UnfitAnswer if a required part is
 * missing, so the code after it can read fields without checks. Single values are mostly just
 * renamed and cast: the types say what is expected, not what was verified. Some record types are
 * derived from their functions, so a change to the returned object changes the type too.
 */
import { hyphenatedObjectPropsToCamelCase, readEach, UnfitAnswer, withoutNulls } from '@/api/records';
import type {
  CreditBuilderCardAdvanceModifierOperator,
  CreditBuilderCardAdvanceModifierType,
  CreditBuilderCardCardState,
  CreditBuilderCardCurrentStatementState,
  CreditBuilderCardShippingState,
  CreditBuilderCardTopupSource,
  TopUpFrequency,
} from './cardEnums';

type Raw = Record<string, any>;

/** The parts of an answer without which it makes no sense; single values may be missing. */
function need<Name extends string>(record: Raw | null | undefined, ...names: Name[]): Record<Name, Raw> {
  // The first part that is missing, null or a plain value stops the reading, and the error names
  // it. A missing record fails in the same way. Lists pass, as they are objects, too.
  for (const name of names) {
    if (!(record?.[name] instanceof Object)) throw new UnfitAnswer(`The card’s answer has no ${name}`);
  }
  // The loop has thrown by now if there was no record, which is why the `!` holds as long as at
  // least one name is given.
  return Object.fromEntries(names.map(name => [name, withoutNulls(record![name])])) as Record<Name, Raw>;
}

/** A step of the higher advance that adding money brings. */
export type CreditBuilderCardAdvanceModifier = {
  active?: boolean;
  /** 1.2 makes the advance a fifth higher. */
  value?: number;
  /** In dollars, as are the other amounts: the advance without it, and with it. */
  unmodifiedAmount?: number;
  modifiedAmount?: number;
  /**
   * May be null as well as missing, unlike the fields around it.
   */
  requirements?: { minTotalTopUpAmount?: number } | null;
  type?: CreditBuilderCardAdvanceModifierType;
  operator?: CreditBuilderCardAdvanceModifierOperator;
};

const transformRawAdvanceModifier = (raw: Raw): CreditBuilderCardAdvanceModifier => {
  // Only the entry itself is checked; its fields are taken over under their new names, whatever
  // they hold.
  if (!(raw instanceof Object)) throw new UnfitAnswer('That is no step of a higher advance');
  return hyphenatedObjectPropsToCamelCase(raw);
};

/** What is given back of the period's spending. Decimal numbers in dollars, as texts. */
export type CreditBuilderCardCashback = {
  /**
   * These stay texts, so they have to be parsed before anyone calculates with them.
   */
  cashbackValue?: string;
  cashbackCap?: string;
  totalSpent?: string;
  periodStartDate?: string;
  periodEndDate?: string;
};

/**
 * The attributes have names with hyphens, the parts inside them names with underscores:
 * `top-up-schedule` holds `min_date`. Both have to be spelled exactly so, because a misspelt value
 * comes out as undefined without an error, whereas a misspelt part makes the whole answer fail.
 */
export const transformRawCreditBuilderCardDetails = (document: Raw) => {
  const { data } = need(document, 'data');
  const { attributes } = need(data, 'attributes');
  const { account, card, settings } = need(attributes, 'account', 'card', 'settings');
  // All four are required: an answer that lacks just the discount is refused as a whole. The
  // result is keyed by the hyphenated names, hence the constants below.
  const parts = need(
    attributes,
    'top-up-limits-check',
    'top-up-schedule',
    'salary-advance-multiplier',
    'spend-based-discount',
  );
  const limits = parts['top-up-limits-check'];
  const schedule = parts['top-up-schedule'];
  const multiplier = parts['salary-advance-multiplier'];
  const discount = parts['spend-based-discount'];
  // Takes a text or a number: "25.50" becomes 25.5. A missing balance gives NaN, which is handed
  // on as undefined, so that 0 remains a real balance.
  const balance = Number.parseFloat(account.balance);
  // Mind the units: the balance is in dollars, the top-up maximum in cents. `canTopup` is true for
  // the result "success" alone, so a missing result counts as no. Without multipliers the field is
  // null, not an empty list.
  return {
    accountId: account.id as string | undefined,
    accountName: account.name as string | undefined,
    /** In dollars. */
    balance: Number.isNaN(balance) ? undefined : balance,
    loginId: data.id as string | undefined,
    bankName: attributes.name as string | undefined,
    /** The card's name at its processor. */
    externalId: card.external_id as string | undefined,
    logoUrl: attributes['logo-url'] as string | undefined,
    hasAutomaticStatementPayments: settings.enabled_automated_statement_payments as boolean | undefined,
    cardState: card.state as CreditBuilderCardCardState | undefined,
    shippingState: card.shipping_state as CreditBuilderCardShippingState | null | undefined,
    estimatedArrivalDate: card.estimated_arrival_datetime as string | null | undefined,
    hasPinSet: card.pin_set as boolean | undefined,
    /** False as long as there is only the card's number. */
    isPhysical: card.physical as boolean | undefined,
    replacementFees: {
      isApplicable: attributes['replace-card-fee-applicable'] as boolean | undefined,
      /** In dollars. */
      amount: attributes['replace-card-fee-amount'] as number | string | undefined,
    },
    topupLimits: {
      canTopup: limits.can_top_up_result === 'success',
      maximumInCents: limits.maximum_top_up_cents as number | undefined,
    },
    topupSchedule: {
      maxDate: schedule.max_date as string | undefined,
      minDate: schedule.min_date as string | undefined,
      suggestedDate: schedule.suggested_date as string | undefined,
    },
    salaryAdvanceMultiplier: {
      enabled: multiplier.enabled as boolean | undefined,
      multiplierUuid: multiplier.multiplier_uuid as string | undefined,
      totalTopUps: multiplier.total_top_ups as { sum?: number } | null | undefined,
      multipliers: multiplier.multipliers
        ? readEach(multiplier.multipliers as Raw[], transformRawAdvanceModifier)
        : null,
    },
    cashback: {
      cashbackValue: discount.discount_value,
      cashbackCap: discount.discount_cap,
      totalSpent: discount.total_spent,
      periodStartDate: discount.period_start_date,
      periodEndDate: discount.period_end_date,
    } as CreditBuilderCardCashback,
  };
};
/**
 * The casts in the function above decide these types, so a field is made optional there and not
 * here.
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
  state?: string | null;
  zipcode?: string | null;
};

/**
 * Just the frame of data and attributes is required. A card that has no dates yet still gives a
 * record, with those fields undefined.
 */
export const transformRawCreditBuilderCardShippingDetails = (
  document: Raw,
): CreditBuilderCardShippingDetails => {
  // The inner call runs first, so an answer without data fails there, before its attributes are
  // looked for.
  const { attributes } = need(need(document, 'data').data, 'attributes');
  return {
    workOrderGeneratedDate: attributes['work-order-generated-date'],
    producedDate: attributes['produced-date'],
    dueOutDate: attributes['due-out-date'],
    shippedDate: attributes['shipped-date'],
    shippingState: attributes['shipping-state'],
    arriveByDateMax: attributes['arrive-by-date-max'],
    arriveByDateMin: attributes['arrive-by-date-min'],
    address1: attributes['address-1'],
    address2: attributes['address-2'],
    address3: attributes['address-3'],
    city: attributes.city,
    state: attributes.state,
    zipcode: attributes.zipcode,
  };
};

/** A debit card on file. */
export const transformSubscriptionCard = (raw: Raw) => {
  // There is no check by `need` here: even the id is only cast, so a card without one passes.
  const card = withoutNulls(raw);
  return {
    id: card.id as string,
    expiryMonth: card.expiry_month as number | undefined,
    expiryYear: card.expiry_year as number | undefined,
    last4Digits: card.last_4_digits as string | undefined,
    platform: card.platform as string | undefined,
    provider: card.provider as string | undefined,
    status: card.status as string | undefined,
    type: card.type as string | undefined,
  };
};
export type SubscriptionPaymentCard = ReturnType<typeof transformSubscriptionCard>;

/** The bank account from which transfers come. */
export type SubscriptionBankTransfer = {
  /** Its name, as is the next the bank's. */
  account?: string;
  bank?: string;
  id?: string;
  platform?: string;
  status?: string;
  bankLogoUrl?: string;
};

/** What money can be added from. */
export type CreditBuilderCardTopupSources = {
  /**
   * A source that the user doesn't have is undefined, so each has to be checked by itself.
   */
  card?: SubscriptionPaymentCard;
  bank?: SubscriptionBankTransfer;
  allSubscriptionCards?: SubscriptionPaymentCard[];
};

/**
 * Picks the six fields by name, so whatever else the backend sends is dropped. They already have
 * the app's spelling and need no renaming.
 */
const toBankTransfer = ({
  account,
  bank,
  id,
  platform,
  status,
  bankLogoUrl,
}: Raw): SubscriptionBankTransfer => ({ account, bank, id, platform, status, bankLogoUrl });

/**
 * This answer has no frame of data and attributes; its parts lie at the top. None is required: a
 * missing or null one becomes undefined. An empty list of cards is still read as a list, so
 * undefined there means that the backend sent none.
 */
export const transformRawCreditBuilderCardTopupSources = ({
  subscription_card: card,
  subscription_bank_transfer: bank,
  all_subscription_cards: all,
}: Raw): CreditBuilderCardTopupSources => ({
  card: card ? transformSubscriptionCard(card) : undefined,
  bank: bank ? toBankTransfer(withoutNulls(bank)) : undefined,
  allSubscriptionCards: all ? readEach(all as Raw[], transformSubscriptionCard) : undefined,
});

/**
 * Amounts may be numbers or texts, as the backend sends them, and need converting before they are
 * added up: "10" + 5 would give "105". An empty `paid-at` becomes undefined, so one check tells
 * whether there is a date of payment.
 */
export const transformRawCreditBuilderCardCurrentStatement = (document: Raw) => {
  const { data } = need(document, 'data');
  const { attributes } = need(data, 'attributes');
  return {
    id: data.id as string,
    amount: attributes.amount as number | string | undefined,
    /** In dollars. */
    amountDue: attributes['amount-due'] as number | string | undefined,
    autoPaymentDate: attributes['auto-payment-date'] as string | undefined,
    date: attributes.date as string | undefined,
    dateFrom: attributes['date-from'] as string | undefined,
    dateTo: attributes['date-to'] as string | undefined,
    dueDate: attributes['due-date'] as string | undefined,
    lastDateForManualPayment: attributes['last-date-for-manual-payment'] as string | undefined,
    paidAt: (attributes['paid-at'] || undefined) as string | undefined,
    state: attributes.state as CreditBuilderCardCurrentStatementState | undefined,
  };
};
export type CreditBuilderCardStatement = ReturnType<typeof transformRawCreditBuilderCardCurrentStatement>;

/** Money that is added again and again. */
export const transformRawRecurringTopupSchedule = (raw: Raw) => ({
  id: raw.id as string,
  /** Dollars, written as short as can be: "250", "25.5". */
  amount: String(Number(raw.amount_in_cents) / 100),
  /** "YYYY-MM-DD" */
  nextTopupDate: raw.next_top_up_date as string,
  frequency: raw.frequency as TopUpFrequency,
  topupSource: raw.payment_method as CreditBuilderCardTopupSource,
});
/**
 * `amount` has been converted from cents, 2550 to "25.5", so it must not be divided again, and it
 * lacks the second decimal that a price would show.
 */
export type RecurringTopupSchedule = ReturnType<typeof transformRawRecurringTopupSchedule>;

/** How much may be added while signing up. */
export type CreditBuilderCardTopupLimits = { dailyRegularCentsLimit?: number; [field: string]: unknown };
/**
 * Renames the fields and leaves their values alone, so the daily limit stays in cents. Other
 * fields come along as unknown and need a check before use.
 */
export const transformRawTopupLimits = (answer: Raw): CreditBuilderCardTopupLimits =>
  hyphenatedObjectPropsToCamelCase(answer);
