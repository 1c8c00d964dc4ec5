// What the backend says of advances. A value that the app doesn't know is carried on as it is.

/** How an advance is repaid, where it is not from the bank account. */
export const RepaymentMethods = {
  DIRECT_DEPOSIT: 'direct_deposit',
} as const;
/**
 * The type has the same name as the object above, so one ordinary import brings both the values
 * and their union. It is derived from the object: a new entry there widens the type by itself.
 * There is no value for the bank account; a LoanRequest can leave specifiedRepaymentMethod out.
 */
export type RepaymentMethods = (typeof RepaymentMethods)[keyof typeof RepaymentMethods];

/** Paid out by itself, because an account ran low. */
export const DisbursementMethods = {
  QUICK_COVER: 'quick_cover',
} as const;
/**
 * With a single member, the compiler regards a comparison with it as settled. The backend may
 * still send another value, so keep the other branch.
 */
export type DisbursementMethods = (typeof DisbursementMethods)[keyof typeof DisbursementMethods];

/** How fast the money comes; also the keys of the payout options. */
export const PayoutType = {
  STANDARD: 'standard',
  EXPRESS: 'express',
  CREDIT_BUILDER_CARD_EXPRESS: 'creditBuilderCardExpress',
} as const;
/**
 * PayoutOptions is a partial record over these values, so looking one up can give undefined: that
 * payout is not on offer.
 */
export type PayoutType = (typeof PayoutType)[keyof typeof PayoutType];

/** The same as the backend wants it. */
export const PayoutTypePayload = {
  STANDARD: 'standard',
  EXPRESS: 'express',
  CREDIT_BUILDER_CARD_EXPRESS: 'credit_builder_card_express',
} as const;
/**
 * Has the same member names as PayoutType, so a value can be translated by its name. Only the card
 * differs, 'creditBuilderCardExpress' there and 'credit_builder_card_express' here; at run time a
 * mix-up would therefore go unnoticed for 'standard' and 'express'.
 */
export type PayoutTypePayload = (typeof PayoutTypePayload)[keyof typeof PayoutTypePayload];

/** How sure the backend is of the next pay day. */
export const IncomeDetectionConfidenceLevels = {
  MEDIUM: 'medium',
  HIGH: 'high',
} as const;
/**
 * The reader of the payout options names this type only as a type argument, which is gone at run
 * time, so a level that is not listed can come through under it. The field may also be missing.
 */
export type IncomeDetectionConfidenceLevels =
  (typeof IncomeDetectionConfidenceLevels)[keyof typeof IncomeDetectionConfidenceLevels];

/**
 * Having no advance is a value of its own, 'no_active_loan', and not a missing status.
 */
export const RepaymentStatus = {
  NO_ACTIVE_LOAN: 'no_active_loan',
  NOT_DUE: 'not_due',
  LAST_REPAYMENT_FAILED: 'last_repayment_failed',
  NOT_ATTEMPTED: 'not_attempted',
  PARTIALLY_REPAID: 'partially_repaid',
} as const;
/**
 * 'not_due' is also in InstallmentLoanRepaymentStatus. Both are unions of plain strings, so the
 * compiler lets that value pass from one to the other.
 */
export type RepaymentStatus = (typeof RepaymentStatus)[keyof typeof RepaymentStatus];

/** Where the user stands: an offer holds for a while, and between two advances there is a pause. */
export const SalaryAdvanceState = {
  CHECK_ELIGIBILITY: 'check-eligibility',
  STICKY_ELIGIBILITY: 'sticky-eligibility',
  ACTIVE_LOAN: 'active-loan',
  COOL_OFF: 'cool-off',
} as const;
/**
 * The loan payment relies on ACTIVE_LOAN: an advance has gone through when the state is
 * 'active-loan' now and was another before. If the string no longer matched the backend's, that
 * test would never succeed.
 */
export type SalaryAdvanceState = (typeof SalaryAdvanceState)[keyof typeof SalaryAdvanceState];

/**
 * Describes one loan, while SalaryAdvanceState describes the user. 'active' here and 'active-loan'
 * there are different strings, so the two can't be compared directly.
 */
export const SalaryAdvanceLoanState = {
  CREATED: 'created',
  DUE: 'due',
  PAID: 'paid',
  ACTIVE: 'active',
  DISPUTED: 'disputed',
  WRITTEN_OFF: 'written_off',
  CHARGED_OFF: 'charged_off',
  DISBURSEMENT_FAILED: 'disbursement_failed',
  REQUESTING_DISBURSEMENT: 'requesting_disbursement',
  PROCESSING_DISBURSEMENT: 'processing_disbursement',
  PROCESSING_REPAYMENT: 'processing_repayment',
} as const;
export type SalaryAdvanceLoanState = (typeof SalaryAdvanceLoanState)[keyof typeof SalaryAdvanceLoanState];

/**
 * The payout of a loan on its own. Three of the values are spelled as in SalaryAdvanceLoanState,
 * but 'completed' is only here, so a finished payout can't be looked up among the loan states.
 */
export const SalaryAdvanceDisbursementStatus = {
  PROCESSING_DISBURSEMENT: 'processing_disbursement',
  COMPLETED: 'completed',
  REQUESTING_DISBURSEMENT: 'requesting_disbursement',
  DISBURSEMENT_FAILED: 'disbursement_failed',
} as const;
export type SalaryAdvanceDisbursementStatus =
  (typeof SalaryAdvanceDisbursementStatus)[keyof typeof SalaryAdvanceDisbursementStatus];

/**
 * The reasons cover the bank account, the payment and the member as well as the card, so a message
 * about cards doesn't fit all of them. 'disputed' is also a loan state; here it says why the
 * payout failed.
 */
export const SalaryAdvanceDisbursementFailureReason = {
  CARD_RESTRICTED: 'card_restricted',
  SUSPICIOUS_ACTIVITY: 'suspicious_activity',
  TRANSACTION_PROCESSING_ERROR: 'transaction_processing_error',
  CARD_NOT_ACTIVATED: 'card_not_activated',
  TRANSACTION_INVALID: 'transaction_invalid',
  CARD_DOES_NOT_EXIST: 'card_does_not_exist',
  CARD_ISSUER_INVALID: 'card_issuer_invalid',
  DISPUTED: 'disputed',
  CARD_LOST: 'card_lost',
  CARD_STOLEN: 'card_stolen',
  INSUFFICIENT_FUNDS: 'insufficient_funds',
  CARD_EXPIRED: 'card_expired',
  CARD_PIN_INCORRECT: 'card_pin_incorrect',
  CARD_LIMIT_BREACHED: 'card_limit_breached',
  CARD_FREQUENCY_LIMIT_BREACHED: 'card_frequency_limit_breached',
  PROCESSING_GATEWAY_FULL: 'processing_gateway_full',
  CARD_RESTRICTED_BY_PROVIDER: 'card_restricted_by_provider',
  CARD_INVALID_BY_PROVIDER: 'card_invalid_by_provider',
  BANK_ACCOUNT_CLOSED: 'bank_account_closed',
  CHECK_ACCOUNT_DETAILS: 'check_account_details',
  PAYMENT_CANCELLED: 'payment_cancelled',
  MEMBER_DEAUTHORIZED_PAYMENT: 'member_deauthorized_payment',
  ACCOUNT_RESTRICTED: 'account_restricted',
  BANK_DEAUTHORIZED_PAYMENT: 'bank_deauthorized_payment',
  KYC_REQUIRED: 'kyc_required',
} as const;
/**
 * Compare whole strings: 'card_restricted' and 'card_restricted_by_provider' are two reasons, and
 * the first is the beginning of the second.
 */
export type SalaryAdvanceDisbursementFailureReason =
  (typeof SalaryAdvanceDisbursementFailureReason)[keyof typeof SalaryAdvanceDisbursementFailureReason];

/**
 * The backend's word for an advance is 'cash_advance', so the string can't be made from the
 * member's name.
 */
export const LoanType = {
  SALARY_ADVANCE: 'cash_advance',
  INSTALLMENT_LOAN: 'installment_loan',
} as const;
export type LoanType = (typeof LoanType)[keyof typeof LoanType];

/**
 * Unlike RepaymentStatus, this list knows 'overdue' and 'paid', but has no value for a user
 * without a loan.
 */
export const InstallmentLoanRepaymentStatus = {
  DUE: 'due',
  NOT_DUE: 'not_due',
  OVERDUE: 'overdue',
  PAID: 'paid',
} as const;
export type InstallmentLoanRepaymentStatus =
  (typeof InstallmentLoanRepaymentStatus)[keyof typeof InstallmentLoanRepaymentStatus];

/** How a bonus changes an amount. */
export const ModifierOperator = {
  ADD: 'add',
  MULTIPY: 'multiply',
} as const;
/**
 * The operator matters as much as the number: 2 added to 100 makes 102, multiplied it makes 200.
 * An unknown operator must not be treated as either.
 */
export type ModifierOperator = (typeof ModifierOperator)[keyof typeof ModifierOperator];

export const LoanAmountModifierType = {
  CBC_SUBCRIPTION_DISCOUNT_AND_HIGHER_SALARY_ADVANCE: 'cbc_subscription_discount_and_higher_salary_advance',
} as const;
export type LoanAmountModifierType = (typeof LoanAmountModifierType)[keyof typeof LoanAmountModifierType];

/**
 * Separate from IneligibleReason, which has direct deposit reasons too: none of these strings is
 * in that list, so a value from one can't be looked up in the other.
 */
export const SalaryAdvanceDirectDepositIneligibleReason = {
  DIRECT_DEPOSITS_CANCELLED: 'direct_deposits_cancelled',
  NOT_ENOUGH_MONEY_DEPOSITED: 'not_enough_money_deposited',
  WAITING_FOR_FIRST_DEPOSIT: 'waiting_for_first_deposit',
  NEXT_DIRECT_DEPOSIT_TOO_SOON: 'next_direct_deposit_too_soon',
  OVERDUE: 'overdue',
} as const;
/**
 * Near in wording is not equal: 'next_direct_deposit_too_soon' here,
 * 'direct_deposits_next_payment_too_soon' in IneligibleReason.
 */
export type SalaryAdvanceDirectDepositIneligibleReason =
  (typeof SalaryAdvanceDirectDepositIneligibleReason)[keyof typeof SalaryAdvanceDirectDepositIneligibleReason];

/** Why the check says no, where the reason has a page of its own. */
export const HandledIneligibleReasons = {
  ELIGIBILITY_CLASSIFIER_NOT_AVAILABLE: 'eligibility_classifier_not_available',
  ELIGIBILITY_PROBABILITY_BELOW_THRESHOLD: 'eligibility_probability_below_threshold',
  CAN_NOT_FIND_ACCOUNT_FOR_USER: 'can_not_find_account_for_user',
  SELECTED_LOGIN_DISCONNECTED: 'selected_login_disconnected',
  USER_HAS_LOAN_TOO_RECENTLY: 'user_has_loan_too_recently',
  USER_HAS_MULTIPLE_LOANS_TOO_RECENTLY: 'user_has_multiple_loans_too_recently',
  USER_HAS_REACHED_MAX_LOAN_LIMIT: 'user_has_reached_max_loan_limit',
  USER_HAS_LOAN_ACTIVE: 'user_has_loan_active',
  DUPLICATE_FUNDING_SOURCE_FINGERPRINT: 'duplicate_funding_source_fingerprint',
  DELETED_USER_FUNDING_SOURCE_FINGERPRINT: 'deleted_user_funding_source_fingerprint',
  DUPLICATE_SYNAPSE_FI_CARD_FINGERPRINT: 'duplicate_synapse_fi_card_fingerprint',
  INSUFFICIENT_TRANSACTIONS_ON_LOGINS: 'insufficient_transactions_on_logins',
  ACTIVE_LOAN_ON_USER_DEVICES: 'active_loan_on_user_devices',
  STILL_ENRICHING_TRANSACTIONS: 'still_enriching_transactions',
  USER_IS_FRAUD_BLOCKED: 'user_is_fraud_blocked',
} as const;
/**
 * Narrower than IneligibleReason, so a reason from the check has to be tested against this list
 * before it can be used to choose a page.
 */
export type HandledIneligibleReasons =
  (typeof HandledIneligibleReasons)[keyof typeof HandledIneligibleReasons];

/** Why the check says no. */
export const IneligibleReason = {
  ...HandledIneligibleReasons,
  USER_IS_SUSPENDED: 'user_is_suspended',
  USER_HAS_BITCOIN_WALLET_ENABLED: 'user_has_bitcoin_wallet_enabled',
  DUPLICATE_ACCOUNT_DETAILS: 'duplicate_account_details',
  DELETED_USER_DUPLICATE_ACCOUNTS: 'deleted_user_duplicate_accounts',
  DUPLICATE_MANGO_BANK: 'duplicate_mango_bank',
  DUPLICATE_MANGO_CARD: 'duplicate_mango_card',
  DELETED_USER_DUPLICATE_MANGO_BANK: 'deleted_user_duplicate_mango_bank',
  DELETED_USER_DUPLICATE_MANGO_CARD: 'deleted_user_duplicate_mango_card',
  DELETED_USER_SYNAPSE_FI_CARD_FINGERPRINT: 'deleted_user_synapse_fi_card_fingerprint',
  USER_HAS_WRITTEN_OFF_LOAN: 'user_has_written_off_loan',
  DIRECT_DEPOSITS_UNIT_STATUS_INVALID: 'direct_deposits_unit_status_invalid',
  DIRECT_DEPOSITS_FENU_CARD_STATUS_INVALID: 'direct_deposits_fenu_card_status_invalid',
  DIRECT_DEPOSITS_MONTHLY_PAYMENTS_BELOW_MINIMUM: 'direct_deposits_monthly_payments_below_minimum',
  DIRECT_DEPOSITS_LAST_PAYMENT_OVERDUE: 'direct_deposits_last_payment_overdue',
  DIRECT_DEPOSITS_NEXT_PAYMENT_TOO_SOON: 'direct_deposits_next_payment_too_soon',
  DIRECT_DEPOSITS_STATUS_INVALID: 'direct_deposits_status_invalid',
} as const;
/**
 * Takes in the handled reasons through the spread, so one added there is here as well, but not the
 * other way round. 'user_is_suspended', for example, is a known reason without a page. A reason
 * that gets a page belongs in the handled list, and its entry here is then no longer needed.
 */
export type IneligibleReason = (typeof IneligibleReason)[keyof typeof IneligibleReason];

/**
 * Why the check says yes. 'sticky_eligibility_record' is such a reason and not the user's state,
 * which is 'sticky-eligibility'.
 */
export const EligibleReason = {
  BADGES: 'badges',
  ADMIN_USER: 'admin_user',
  STICKY_ELIGIBILITY_RECORD: 'sticky_eligibility_record',
  CLASSIFIER_PROBABILITY: 'classifier_probability',
  LEVEL_UP_CHALLENGE: 'level_up_challenge',
} as const;
export type EligibleReason = (typeof EligibleReason)[keyof typeof EligibleReason];

/** Why an advance was refused. */
export const LoanFailureReason = {
  NO_ACCOUNT: 'no_account',
  PAYMENT_FAILED: 'payment_failed',
  AMOUNT_NOT_ALLOWED: 'amount_not_allowed',
  SYNAPSE_FUNDING_SOURCE_API_ERROR: 'synapse_funding_source_api_error',
  INACTIVE_ACH_NODE_ON_SYNAPSE: 'inactive_ach_node_on_synapse',
  SYNAPSE_FUNDING_SOURCE_API_SERVER_ERROR: 'synapse_funding_source_api_server_error',
  PLAID_API_ERROR: 'plaid_api_error',
  USER_DOESNT_HAVE_ACCESS_TO_SALARY_ADVANCE: 'user_doesnt_have_access_to_salary_advance',
  SYNAPSE_CREATE_LOAN_API_ERROR: 'synapse_create_loan_api_error',
  COULDNT_GET_PLAID_AUTH: 'couldnt_get_plaid_auth',
  USER_HAS_ACTIVE_LOAN: 'user_has_active_loan',
  USER_IS_NOT_ELIGIBLE: 'user_is_not_eligible',
  SUBSCRIPTION_PAYMENT_PENDING: 'subscription_payment_pending',
  LOAN_IN_WRONG_STATE: 'loan_in_wrong_state',
  DISBURSEMENT_FAILED: 'disbursement_failed',
  CREDIT_BUILDER_CARD_NOT_ACTIVE: 'credit_builder_card_not_active',
  NO_CREDIT_BUILDER_CARD: 'no_credit_builder_card',
  UNSUPPORTED_CATEGORY: 'unsupported_category',
  HANDLE_STATE_FAILURE: 'handle_state_failure',
} as const;
/**
 * A refused loan says 'user_has_active_loan', while the check says 'user_has_loan_active' for its
 * own reason. The failure details hold the reason as plain text, so it may lie outside this union.
 */
export type LoanFailureReason = (typeof LoanFailureReason)[keyof typeof LoanFailureReason];

/**
 * Written out again and not spread into LoanFailureReason, as the handled reasons of the check
 * are. A string that changes has to be changed in both lists, or the same refusal stops matching
 * in one of them.
 */
export const HandledLoanFailureReasons = {
  USER_HAS_ACTIVE_LOAN: 'user_has_active_loan',
  NO_ACCOUNT: 'no_account',
} as const;
export type HandledLoanFailureReasons =
  (typeof HandledLoanFailureReasons)[keyof typeof HandledLoanFailureReasons];

/** The subscription that stood in the way of an advance. */
export const loanCreationFailureReasonCause = {
  CANCELLED: 'cancelled',
  LAPSED: 'lapsed',
  PENDING_LAPSE: 'pending_lapse',
  ACTIVE_PENDING_LAPSE: 'active_pending_lapse',
  ACTIVE_PENDING_CANCELLATION: 'active_pending_cancellation',
  GRACE_PERIOD_CANCELLED: 'grace_period_cancelled',
  DEFAULT: 'default',
} as const;
/**
 * toLoanFailure copies the subscription's state unchecked, so a cause may be missing or not
 * listed. Compare whole strings: 'pending_lapse' and 'active_pending_lapse' are two states.
 */
export type loanCreationFailureReasonCause =
  (typeof loanCreationFailureReasonCause)[keyof typeof loanCreationFailureReasonCause];

/** Whether an advance failed, or was refused by the rules. */
export const SalaryAdvanceLoanErrorCause = {
  LOAN_CREATION_ERROR: 'LOAN_CREATION_ERROR',
  RUBY_RULE_FAILURE: 'RUBY_RULE_FAILURE',
} as const;
/**
 * These values are in capitals, like their names, so a comparison must not lower the case first.
 */
export type SalaryAdvanceLoanErrorCause =
  (typeof SalaryAdvanceLoanErrorCause)[keyof typeof SalaryAdvanceLoanErrorCause];

/**
 * Two values gather the remaining failures, split into permanent and temporary ones, so a failure
 * without a closer reason can still be told apart by whether it lasts.
 */
export const CardLinkingErrorReason = {
  CARD_BLOCKED: 'card_blocked',
  FRAUD_BLOCKED: 'fraud_blocked',
  CARD_INACTIVE: 'card_inactive',
  OTHER_PERMANENT: 'other_permanent',
  OTHER_TEMPORARY: 'other_temporary',
  CARD_NOT_SUPPORTED: 'card_not_supported',
} as const;
export type CardLinkingErrorReason = (typeof CardLinkingErrorReason)[keyof typeof CardLinkingErrorReason];

export const BankLinkingErrorReason = {
  ACH_LINK_ERROR: 'ach_link_error',
} as const;
export type BankLinkingErrorReason = (typeof BankLinkingErrorReason)[keyof typeof BankLinkingErrorReason];

/** Why the cover that steps in by itself would not. */
export const QuickCoverInvalidReasons = {
  OPTED_OUT: 'opted_out',
  INELIGIBLE: 'ineligible',
  CASH_ADVANCE_CARD_NOT_LINKED_TO_ACCOUNT: 'missing_cash_advance_card_account_link',
  ACTIVE_LOAN: 'active_loan',
  CASH_ADVANCE_CARD_ACCOUNT_LINK_PENDING: 'waiting_for_cash_advance_card_account_link',
  MISSING_CASH_ADVANCE_CARD: 'missing_cash_advance_card',
} as const;
/**
 * For two members the name and the value differ: CASH_ADVANCE_CARD_NOT_LINKED_TO_ACCOUNT is
 * 'missing_cash_advance_card_account_link', and CASH_ADVANCE_CARD_ACCOUNT_LINK_PENDING begins with
 * 'waiting_for'. 'active_loan' has an underscore, unlike the user's state 'active-loan'.
 */
export type QuickCoverInvalidReasons =
  (typeof QuickCoverInvalidReasons)[keyof typeof QuickCoverInvalidReasons];

/**
 * Not a copy of the invalid reasons: five states stand against six reasons, so several reasons
 * have to share a state or go without one.
 */
export const QuickCoverInfoCardStates = {
  UPSELL: 'upsell',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  PENDING: 'pending',
  DISCONNECTED: 'disconnected',
} as const;
export type QuickCoverInfoCardStates =
  (typeof QuickCoverInfoCardStates)[keyof typeof QuickCoverInfoCardStates];

/** When more is offered to whoever gets the credit-builder card. */
export const BuilderIncentive = {
  POST_SUBSCRIPTION: 'post_subscription',
  PRE_SUBSCRIPTION: 'pre_subscription',
  NONE: 'none',
} as const;
/**
 * 'none' is a string like the others and therefore truthy, so compare with BuilderIncentive.NONE
 * instead of testing whether there is a value.
 */
export type BuilderIncentive = (typeof BuilderIncentive)[keyof typeof BuilderIncentive];

export const EligibilityFailureScreenButtonType = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  CLOSE: 'close',
} as const;
/**
 * Closing is a kind of button beside primary and secondary, so code that chooses by this type has
 * three cases to cover.
 */
export type EligibilityFailureScreenButtonType =
  (typeof EligibilityFailureScreenButtonType)[keyof typeof EligibilityFailureScreenButtonType];
