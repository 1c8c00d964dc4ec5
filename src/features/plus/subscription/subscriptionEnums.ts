/**
 * Names the strings that stand for subscription states, plans, failure reasons, periods and
 * discounts. Except for SubscriptionStatesUnterminated, each object has a union type of the same
 * name derived from its values, so a new entry widens the type by itself. The types check nothing
 * at run time: a string from outside has to be tested against the values first, as
 * isAHandledSubscriptionError does.
 */
export const SubscriptionState = {
  ACTIVE: 'active',
  ACTIVE_PENDING_INITIAL_PAYMENT: 'active_pending_initial_payment',
  ACTIVE_PENDING_LAPSE: 'active_pending_lapse',
  PENDING_LAPSE: 'pending_lapse',
  REACTIVATION_PAYMENT_PENDING: 'reactivation_payment_pending',
  ACTIVE_PENDING_CANCELLATION: 'active_pending_cancellation',
  GRACE_PERIOD_CANCELLED: 'grace_period_cancelled',
  CANCELLED: 'cancelled',
  DISPUTED_PAYMENT: 'disputed_payment',
  NOT_ACTIVE: 'not_active',
  NO_SUBSCRIPTION: 'no_subscription',
  LAPSED: 'lapsed',
} as const;
export type SubscriptionState = (typeof SubscriptionState)[keyof typeof SubscriptionState];

/**
 * Five of the states above, written out again and not taken from SubscriptionState, so a changed
 * string has to be changed in both objects.
 */
export const SubscriptionStatesUnterminated = {
  ACTIVE: 'active',
  ACTIVE_PENDING_INITIAL_PAYMENT: 'active_pending_initial_payment',
  ACTIVE_PENDING_LAPSE: 'active_pending_lapse',
  PENDING_LAPSE: 'pending_lapse',
  ACTIVE_PENDING_CANCELLATION: 'active_pending_cancellation',
} as const;

/** The keys of the plans on offer. */
export const SubscriptionPlanName = {
  PLUS_MONTHLY: 'monthly',
  PLUS_ANNUAL: 'annual',
  BLUE_MONTHLY: 'blueMonthly',
  BLUE_ANNUAL: 'blueAnnual',
  VORDA_MONTHLY: 'vordaMonthly',
  VORDA_ANNUAL: 'vordaAnnual',
  INSTALLMENT_LOAN_MONTHLY: 'installmentLoanMonthly',
} as const;
/**
 * The values are also the keys of the stored plans, which transformRawSubscriptionPlans passes
 * through toCamelCase: a plan sent as `blue_monthly` is looked up as `blueMonthly`.
 */
export type SubscriptionPlanName = (typeof SubscriptionPlanName)[keyof typeof SubscriptionPlanName];

export const SubscriptionFailureReason = {
  INSUFFICIENT_FUNDS: 'insufficient_funds',
  DO_NOT_HONOR: 'do_not_honor',
  TRANSACTION_NOT_ALLOWED: 'transaction_not_allowed',
  TRY_AGAIN_LATER: 'try_again_later',
} as const;
export type SubscriptionFailureReason =
  (typeof SubscriptionFailureReason)[keyof typeof SubscriptionFailureReason];

/** The reasons that have a page of their own. */
export const HandledSubscriptionFailureReason = { DEFAULT: 'default', ...SubscriptionFailureReason } as const;
/**
 * Because of the spread, a reason added to SubscriptionFailureReason is handled at once and
 * reaches the failure page under its own name. Reasons outside this list go there as 'default'.
 */
export type HandledSubscriptionFailureReason =
  (typeof HandledSubscriptionFailureReason)[keyof typeof HandledSubscriptionFailureReason];

export const LinkStripeCardFailureReason = {
  DEFAULT: 'default',
  EXCEPTION: 'exception',
  CANNOT_USE_PREPAID_CARD: 'cannot_use_prepaid_card',
} as const;
export type LinkStripeCardFailureReason =
  (typeof LinkStripeCardFailureReason)[keyof typeof LinkStripeCardFailureReason];

/**
 * A year is 'yearly' here but 'annual' among the plan names, so the two sets can't be swapped.
 */
export const SubscriptionPeriod = { MONTHLY: 'monthly', YEARLY: 'yearly' } as const;
export type SubscriptionPeriod = (typeof SubscriptionPeriod)[keyof typeof SubscriptionPeriod];

export const DiscountType = {
  INTRODUCTORY: 'introductory',
  STUDENT_DISCOUNT_ATTRIBUTION: 'student_discount_attribution',
} as const;
export type DiscountType = (typeof DiscountType)[keyof typeof DiscountType];

export const SubscriptionCardNotDesirableReasons = {
  DEFAULT: 'default',
  EXCEPTION: 'exception',
  DIFFERENT_FROM_CARDS_LINKED_TO_INCOME_ACCOUNTS: 'different_from_cards_linked_to_income_accounts',
  CANNOT_USE_PREPAID_CARD: 'cannot_use_prepaid_card',
} as const;
export type SubscriptionCardNotDesirableReasons =
  (typeof SubscriptionCardNotDesirableReasons)[keyof typeof SubscriptionCardNotDesirableReasons];
