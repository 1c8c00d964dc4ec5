/** App feature flags, by the names under which the backend sends them. */
export const FeatureFlag = {
  SUBSCRIBED_TO_FENU_PLUS: 'subscribed_to_fenu_premium',
  TOKEN_BASED_AUTH: 'token_based_auth_override',
  US_USER: 'us_user',
  DASHBOARD_ALTERNATE_BUDGET: 'dashboard_alternative_budget_module',
  WALLET_ONBOARDING_NATIVE_KYC: 'wallet_onboarding_native_kyc',
  CBC_ACH_TOPUPS: 'cbc_ach_topups',
  CREDIT_BUILDER_CARD_PHYSICAL_CARD: 'credit_builder_card_physical_card',
  MASK_CURRENCY: 'mask_currency',
  BUDGET_REPEAT_VISIT_DRAWERS: 'budget_repeat_visit_drawers',
  HAS_VORDA_SUBSCRIPTION: 'has_vorda_subscription',
  HAS_PLUS_SUBSCRIPTION: 'has_plus_subscription',
  ELIGIBLE_FOR_SUBSCRIPTION_DISCOUNT_OR_SALARY_ADVANCE_INCENTIVE:
    'eligible_for_subscription_discount_or_salary_advance_incentive',
  HAS_VORDA_LIFETIME_SUBSCRIPTION: 'has_vorda_lifetime_subscription',
  CBC_SPEND_BASED_SUBSCRIPTION_DISCOUNT_AS_CASHBACK: 'cbc_spend_based_subscription_discount_as_cashback',
  CBC_REISSUANCE_FLOW_WITH_CHANGEABLE_ADDRESS_AND_FEE: 'cbc_reissuance_flow_with_changeable_address_and_fee',
  CBC_LINK_TABAPAY_CARD: 'cbc_link_tabapay_card',
  DIRECT_DEPOSIT_SET_UP: 'direct_deposit_set_up',
  UK_OFFBOARDING: 'uk_offboarding',
  PLUS_TRIGGER_CHAT_FLOW: 'plus_trigger_chat_flow',
  INSIGHTS_HOME_UNREAD_COUNT: 'insights_home_unread_count',
  INSIGHS_HOME_UNREAD_COLOR: 'insights_home_unread_color',
  CHAT_QUICK_REPLY_HAPTIC_FEEDBACK: 'chat_quick_reply_haptic_feedback',
  CHAT_BUTTON_HAPTIC_FEEDBACK: 'chat_button_haptic_feedback',
  RICH_CHAT_THINKING_BUBBLE: 'rich_chat_thinking_bubble',
  RICH_CHAT_MODAL: 'rich_chat_modal',
  VORDA_DETAILS_UPDATE: 'vorda_details_update',
  CREDIT_SCORE_TIMELINE_CTA: 'credit_score_timeline_cta',
  MAKE_FONT_SIZE_RESPOND_TO_ACCESSIBILITY_SETTINGS: 'make_font_size_respond_to_accessibility_settings',
  PAYMENTS_SA_PARTIAL_REPAY_OPT_IN: 'payments_sa_partial_repay_opt_in',
  NATIVE_RECEIPTS_REPAYMENT_ACCESS: 'native_receipts_repayment_access',
  IN_APP_REVIEW: 'in_app_review',
  KAFKA_EVENTS: 'kafka_events',
  DD_KYC_UNHAPPY_PATH: 'dd_kyc_unhappy_path',
  CREDIT_BUILDER_TIPS: 'credit_builder_tips',
  NATIVE_ADVANCE_REPAYMENTS: 'native_advance_repayments',
} as const;
/**
 * The union of the names as sent, not of the keys. The two can differ by more than case:
 * SUBSCRIBED_TO_FENU_PLUS is 'subscribed_to_fenu_premium', and TOKEN_BASED_AUTH is
 * 'token_based_auth_override'. Look a flag up through its constant, because a string built from
 * the key would find nothing.
 */
export type FeatureFlag = (typeof FeatureFlag)[keyof typeof FeatureFlag];

/** Features that the backend opens, closes and promotes user by user. */
export const FeatureAccess = {
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  CREDIT_BUILDER_CARD_SALARY_ADVANCE_BOOST: 'credit_builder_card_salary_advance_boost',
  CREDIT_BUILDER_SUBSCRIPTION_DISCOUNT: 'credit_builder_subscription_discount',
  DIRECT_DEPOSITS: 'direct_deposits',
  TWO_FACTOR_AUTHENTICATION_SMS_OTP: 'two_factor_authentication_sms_otp',
  WALLET: 'wallet',
  RECEIVED_INVITE: 'received_invite',
  SEND_INVITE: 'send_invite',
  SHOW_RECURRING_TOPUPS_IN_SETUP_CARD: 'show_recurring_topups_in_setup_card',
  SALARY_ADVANCE: 'salary_advance',
  REWARDS: 'rewards',
  CREDIT_SCORE: 'credit_score',
  GOALS: 'goals',
  AI_AUTOSAVE_SETTING: 'ai_auto_save_setting',
  OTHER_AUTOSAVE_SETTING: 'other_auto_save_settings',
  INSTALLMENT_LOAN: 'installment_loan',
  QUICK_COVER: 'quick_cover',
  NATIVE_CARD_WALLET: 'native_card_wallet',
  SALARY_ADVANCE_ON_CBC: 'salary_advance_on_cbc',
  CBC_SPEND_BETTER_CHALLENGE: 'credit_builder_card_spend_better_challenge',
} as const;
/**
 * Separate from FeatureFlag, although the two read alike. 'credit_builder_card' and
 * 'salary_advance' are AdFeature values as well, so an AdFeature can be passed where a
 * FeatureAccess is expected without a cast. The reverse fails, since most features here have no
 * advert.
 */
export type FeatureAccess = (typeof FeatureAccess)[keyof typeof FeatureAccess];

/**
 * Three answers, not two. Each is a non-empty string and so truthy, 'does_not_have_access'
 * included; test for equality, never for truth. The choice of comparison also decides where
 * UNSPECIFIED falls: `!== HAS_ACCESS` counts it with the refusals, while `===
 * DOES_NOT_HAVE_ACCESS` leaves it out.
 */
export const FeatureAccessValue = {
  HAS_ACCESS: 'has_access',
  DOES_NOT_HAVE_ACCESS: 'does_not_have_access',
  UNSPECIFIED: 'unspecified',
} as const;
/**
 * Use this in place of a boolean wherever the undecided case has to survive; turning it into true
 * or false loses UNSPECIFIED.
 */
export type FeatureAccessValue = (typeof FeatureAccessValue)[keyof typeof FeatureAccessValue];

/** What people can wait for in line. */
export const Waitlist = { VORDA: 'vorda' } as const;
/**
 * Just the literal 'vorda' as long as the list has one member.
 */
export type Waitlist = (typeof Waitlist)[keyof typeof Waitlist];
