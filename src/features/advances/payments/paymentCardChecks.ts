/*
 * Judges a card by the checks the backend reports: whether it can receive advances, how it is
 * stored and whether it has expired. The tables of required checks name what must be true or
 * false, and fulfils runs a card against one pair of them. The functions are pure and accept
 * missing checks.
 */
import { PaymentMethodError, SubscriptionPaymentMethodCompatibilityStorageMethod } from './paymentEnums';

/** What the backend has found out about a card, by name. A check that it does not send never counts against the card. */
export type CardChecks = Partial<
  Record<
    | 'cardTypeDebit'
    | 'cardTypePrepaid'
    | 'activeEncryptedCardFound'
    | 'binAccepted'
    | 'matchesSubscriptionCard'
    | 'cardIsExpired'
    | 'cardExpiresSoon',
    boolean | null
  >
>;
export type CardErrors = PaymentMethodError;
type Check = keyof CardChecks;

/**
 * Only the values matter: they are the names looked up in the checks. An entry added to one of
 * these tables takes part in the verdict at once.
 */
export const SalaryAdvanceCardRequiredTrueChecks = { CARD_TYPE_DEBIT: 'cardTypeDebit' } as const;
export const SalaryAdvanceCardRequiredFalseChecks = { CARD_TYPE_PREPAID: 'cardTypePrepaid' } as const;
/**
 * Stricter than for an advances card: the subscription card must also be stored, match and have
 * its bank accepted.
 */
export const SubscriptionCardRequiredTrueChecks = {
  ACTIVE_ENCRYPTED_CARD_FOUND: 'activeEncryptedCardFound',
  BIN_ACCEPTED: 'binAccepted',
  CARD_TYPE_DEBIT: 'cardTypeDebit',
  MATCHES_SUBSCRIPTION_CARD: 'matchesSubscriptionCard',
} as const;
export const SubscriptionCardRequiredFalseChecks = { CARD_TYPE_PREPAID: 'cardTypePrepaid' } as const;

/**
 * A null or absent check takes the expected value and so passes: with true expected, null passes
 * and false fails. The comparison is strict, so a string fails either way.
 */
export const checkAllValues = (checks: CardChecks, names: readonly Check[], expected: boolean) =>
  names.every(name => (checks[name] ?? expected) === expected);

/**
 * No checks object at all fails, whereas an empty one passes. The assertions hold because && stops
 * at the first false.
 */
const fulfils = (checks: CardChecks | undefined, yes: Record<string, Check>, no: Record<string, Check>) =>
  Boolean(checks) &&
  checkAllValues(checks!, Object.values(no), false) &&
  checkAllValues(checks!, Object.values(yes), true);

/** Whether an advance can be paid to the card. */
export const checkSalaryAdvanceCardUsability = (checks?: CardChecks) =>
  fulfils(checks, SalaryAdvanceCardRequiredTrueChecks, SalaryAdvanceCardRequiredFalseChecks);

/** Whether the card that pays for the subscription can serve advances, too. */
export const checkSubscriptionCardForSalaryAdvanceCompatibility = (checks?: CardChecks) =>
  fulfils(checks, SubscriptionCardRequiredTrueChecks, SubscriptionCardRequiredFalseChecks);

/**
 * Here a missing check counts as not met, unlike in checkAllValues: an empty object gives STRIPE.
 * Undefined is returned only if there are no checks at all.
 */
export function checkSubscriptionCardStorageMethod(checks?: CardChecks) {
  if (!checks) return undefined;
  const { ENCRYPTED, STRIPE } = SubscriptionPaymentMethodCompatibilityStorageMethod;
  return checks.activeEncryptedCardFound && checks.matchesSubscriptionCard ? ENCRYPTED : STRIPE;
}

export function checkCardErrors(checks?: CardChecks): CardErrors | undefined {
  // Tested first because a card may carry both flags, and expired is to win.
  if (checks?.cardIsExpired) return PaymentMethodError.EXPIRED;
  return checks?.cardExpiresSoon ? PaymentMethodError.EXPIRES_SOON : undefined;
}
