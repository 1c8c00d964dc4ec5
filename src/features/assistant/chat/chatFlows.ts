/** Conversations that the app's features have the backend start, by what they are about. */
export const ChatFlowMessageTypes = {
  INITIAL_CHAT: 'initial_chat_flow',
  PLUS_SUCCESSFUL_SUBSCRIPTION: 'successfully_subscribed',
  SETUP: 'setup',
  BILL_ZWIDDLE_INTRO: 'bill_zwiddle_intro',
  BILL_ZWIDDLE_ROUNDUP: 'bill_zwiddle_roundup',
  BETA_BUDGET_OVERBUDGET: 'beta_budget_overbudget_ui_chat_module',
  BUDGET_ROUNDUP_FINISH: 'budget_roundup_finish',
  NEW_USER_INCOME_ALIGNMENT_SUCCESS: 'new_user_income_alignment_success',
  RETRY_SUBSCRIPTION_PAYMENT_TO_CHANGE_BILLING_DAY: 'retry_subscription_payment_to_change_billing_day',
  WHY_NOT_ELIGIBLE: 'why_not_eligible',
  ELIGIBLE: 'eligible_no_loan_journey',
  INELIGIBLE: 'plus_intent_no_eligibility_check',
  NO_ADVANCE_ELIGIBLE_FOR_LOAN: 'no_advance_eligible_for_loan',
  SMART_INSIGHT_FEEDBACK: 'smart_insight_feedback',
  TRANSITION_TO_ACTIVE_PENDING_LAPSE: 'transition_to_active_pending_lapse',
  TRANSITION_TO_PENDING_LAPSE: 'transition_to_pending_lapse',
  TRANSITION_TO_LAPSED: 'transition_to_lapsed',
  REQUEST_TO_RESUME_CANCELLED_SUBSCRIPTION: 'request_to_resume_cancelled_subscription',
  DUPLICATE_ACCOUNTS_NOT_SUBSCRIBED: 'duplicate_accounts_not_subscribed',
  NO_RECENT_TRANSACTIONS: 'no_recent_transactions',
} as const;
/**
 * The union of the texts above, under the same name as the constant, so one import serves as value
 * and as type. It is derived from the constant, so a new entry joins it without a second edit.
 * Without `as const` the union would widen to plain `string`.
 */
export type ChatFlowMessageTypes = (typeof ChatFlowMessageTypes)[keyof typeof ChatFlowMessageTypes];

/** The features that conversations belong to. */
export const ChatFlowFeatures = {
  POST_BANK_CONNECT: 'PostBankConnect',
  BETA_BUDGET: 'BetaBudget',
  BILL_ZWIDDLE: 'BillZwiddle',
  QUASZEL_ORGANIC_OPEN: 'QuaszelOrganicOpen',
  SUBSCRIPTION: 'Subscription',
  ONBOARDING: 'Onboarding',
  HELP: 'Help',
  SMART_INSIGHTS: 'SmartInsights',
} as const;
/**
 * Built like the type above: `keyof typeof` gives the names, and indexing with them gives the
 * values. A variable of this type therefore takes 'Help', the value, and not 'HELP', the key.
 */
export type ChatFlowFeatures = (typeof ChatFlowFeatures)[keyof typeof ChatFlowFeatures];
