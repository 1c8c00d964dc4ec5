/**
 * Lists the experiments the app knows by name, together with the sides that a user can be put on.
 * Tests fall into two separate groups, AbTests and MultivariateTests, each with a type that admits
 * only its own names. The buckets are shared vocabulary and are tied to no particular test, so the
 * compiler cannot tell which sides a given experiment really has.
 */
export const AbTests = {
  APP_ATTENTION_ADVANCE_REPAYMENT: 'app_attention_advance_repayment',
  APP_ATTENTION_SUB_PAYMENT: 'app_attention_sub_payment',
  APP_ATTENTION_BANK_RECONNECT: 'app_attention_bank_reconnect',
  NOTIFICATIONS_DESIGN_UPDATES: 'notifications_design_updates',
} as const;
/**
 * Admits these four names and none from MultivariateTests, so a function that takes one group
 * rejects the other.
 */
export type AbTests = (typeof AbTests)[keyof typeof AbTests];

/** The side of an experiment that a user is on; "a_side" is the control. */
export const MultivariateTestBucket = {
  A_SIDE: 'a_side',
  B_SIDE: 'b_side',
  C_SIDE: 'c_side',
  D_SIDE: 'd_side',
  E_SIDE: 'e_side',
  F_SIDE: 'f_side',
} as const;
/**
 * Six sides at most. PersonaAbTest.validSides and ChosenAbTest.selectedBucket are plain strings,
 * so a side that comes from there is not checked against this union and has to be compared at run
 * time.
 */
export type MultivariateTestBucket = (typeof MultivariateTestBucket)[keyof typeof MultivariateTestBucket];

/**
 * The strings identify the experiments, and a key is no sure guide to its string: NO_TOP_UP_TEST
 * is 'cbc_onboarding_linear_flow', and AUTO_DEFINE_MAIN_ACCOUNT keeps its capitals. Renaming a key
 * is harmless to stored or transmitted names, but changing a string makes it a different
 * experiment. Compare whole strings, since one name can begin another:
 * 'repayment_date_restriction' is the start of 'repayment_date_restriction_mixed_variant'.
 */
export const MultivariateTests = {
  MOCK_MULTIVARIATE_TEST: 'mock_multivariate_test',
  CREDIT_BUILDER_CARD_TOP_UP_FOR_HIGHER_SALARY_ADVANCE:
    'credit_builder_card_top_up_for_higher_salary_advance',
  ROUNDUP_PROGRESS_TEST: 'roundup_progress_test',
  NO_TOP_UP_TEST: 'cbc_onboarding_linear_flow',
  CBC_SPEND_BASED_SUBSCRIPTION_DISCOUNT_AS_CASHBACK: 'cbc_spend_based_subscription_discount_as_cashback',
  CBC_TOP_UP_ERROR_HANDLING: 'cbc_top_up_error_handling',
  CBC_REMOVE_KYC_CHECK_STAGE: 'cbc_remove_kyc_check_stage',
  IMPROVED_SUBSCRIPTION_STATE_HANDLING: 'improved_subscription_state_handling',
  SYNAPSE_CARD_AND_ACH_ERROR_HANDLING: 'synapse_card_and_ach_error_handling',
  BETTER_LOGIN_UX: 'better_login_ux',
  REFERRAL_PAGE: 'referral_page',
  SPECIFIC_SUBSCRIPTION_STATE_ERRORS: 'specific_subscription_state_errors',
  TABAPAY_AVS_ERROR_SELF_RESOLVE_FLOW: 'tabapay_avs_error_self_resolve_flow',
  BETTER_BORROW_TAB_STATES: 'better_borrow_tab_states',
  SEND_ACTIVE_PENDING_LAPSE_SERVICE_NOTIFICATIONS: 'send_active_pending_lapse_service_notifications',
  MAKE_FONT_SIZE_RESPOND_TO_ACCESSIBILITY_SETTINGS: 'make_font_size_respond_to_accessibility_settings',
  CBC_INTERSTITIAL_ADVERT_MODAL_V2: 'cbc_interstitial_advert_modal_v2',
  CBC_TO_NATIVE_WALLET: 'cbc_to_native_wallet',
  RECURRING_TOP_UP_DATE_SUGGESTION: 'recurring_top_up_date_suggestion',
  CBC_TOP_UPS_UNHAPPY_PATH: 'cbc_top_ups_unhappy_path',
  TWO_FACTOR_MANDATORY_ONBOARDING_CHECKBOX: 'two_factor_mandatory_onboarding_checkbox',
  CBC_UPSELLS_REDESIGN: 'cbc_upsells_redesign',
  CBC_SIGNUP_BOOST_INCENTIVE: 'cbc_signup_boost_incentive',
  CBC_BOOST_VISIBILITY: 'cbc_boost_visibility',
  CBC_KYC_AFTER_SUBSCRIPTION: 'cbc_kyc_after_subscription',
  HIDDEN_CHAT_HISTORY: 'hidden_chat_history',
  PLUS_ONBOARDING_KYC_API_INTEGRATION: 'plus_onboarding_kyc_api_integration',
  CBC_AFFORDABILITY_PASSCODE_AFTER_SUBSCRIPTION: 'cbc_affordability_passcode_after_subscription',
  PAYMENT_METHODS_SUBSCRIPTION_PREPAID_CARD_WARNING: 'payment_methods_subscription_prepaid_card_warning',
  PAYMENT_METHODS_CASH_ADVANCE_PREPAID_CARD_WARNING: 'payment_methods_cash_advance_prepaid_card_warning',
  CBC_REMOVE_TESTIMONIALS_QUIZ: 'cbc_remove_testimonials_quiz',
  SAVINGS_INTEREST: 'savings_interest',
  REPAYMENT_DATE_RESTRICTION: 'repayment_date_restriction',
  BANK_CONNECT_SCREEN_REDESIGN: 'bank_connect_screen_redesign',
  CBC_MERGE_PAYMENT_AND_SUBSCRIPTION: 'cbc_merge_payment_and_subscription',
  CBC_CHECKLIST_HEADER_COPY: 'cbc_checklist_header_copy',
  PREMIUM_SUBSCRIPTION: 'premium_subscription',
  SALARY_ADVANCE_ON_CBC: 'salary_advance_on_cbc',
  CBC_MERGE_USER_DETAILS_AND_KYC: 'cbc_merge_user_details_and_kyc',
  BUDGET_ONBOARDING_ORDER: 'budget_onboarding_order',
  GROCERY_SPEND_CHALLENGE: 'grocery_spend_challenge',
  PLUS_ONBOARDING_CHECKLIST_REDESIGN: 'plus_onboarding_checklist_redesign',
  AUTO_DEFINE_MAIN_ACCOUNT: 'AUTO_DEFINE_MAIN_ACCOUNT',
  CBC_REMOVE_SPEND_TAB_TUTORIAL: 'cbc_remove_spend_tab_tutorial',
  SPEND_SCREEN_INITIAL_APP_ROUTE: 'spend_screen_initial_app_route',
  PAYMENT_METHODS_SUBSCRIPTION_FAILURE_DO_NOT_HONOR: 'payment_methods_subscription_failure_do_not_honor',
  PAYMENT_METHODS_SUBSCRIPTION_FAILURE_INSUFFICIENT_FUNDS:
    'payment_methods_subscription_failure_insufficient_funds',
  PAYMENT_METHODS_SUBSCRIPTION_FAILURE_TRANSACTIONS_NOT_ALLOWED:
    'payment_methods_subscription_failure_transactions_not_allowed',
  PAYMENT_METHODS_SUBSCRIPTION_FAILURE_TRY_AGAIN_LATER:
    'payment_methods_subscription_failure_try_again_later',
  CREDIT_BUILDER_TIPS: 'credit_builder_tips',
  PLUS_ONBOARDING_INCOME_VERIFICATION: 'plus_onboarding_income_verification',
  REGISTRATION_CHOOSE_INTENT: 'registration_choose_intent',
  REPAYMENT_DATE_RESTRICTION_MIXED_VARIANT: 'repayment_date_restriction_mixed_variant',
  TOP_UP_DATE_RESTRICTIONS: 'top_up_date_restrictions',
  BANK_CONNECT_STAGES_REDESIGN: 'bank_connect_stages_redesign',
  PAYMENT_METHODS_REVIEW_SUBSCRIPTION_SCREEN_CARD_UPDATE_BUTTON:
    'payment_methods_review_subscription_screen_card_update_button',
} as const;
/**
 * Some of these strings occur in other lists too: 'credit_builder_tips' is also a FeatureFlag, and
 * 'salary_advance_on_cbc' is also a FeatureAccess. The compiler accepts such a value in either
 * place, so importing from the intended list is what keeps an experiment apart from a flag.
 */
export type MultivariateTests = (typeof MultivariateTests)[keyof typeof MultivariateTests];
