/** Where somebody was offered the credit-builder card. */
export const UpsellModalEntryPoints = {
  ONBOARDING: 'onboarding',
  SPEND_SCREEN_OVERVIEW: 'spend_screen_overview',
  SPEND_SCREEN_CARD_STACK_OVERVIEW: 'spend_screen_card_stack_overview',
  BORROW_SCREEN_OVERVIEW: 'borrow_screen_overview',
  CHAT_SCREEN: 'chat_screen',
  INTERACTIVE_MESSAGE_UPSELL: 'interactive_message_upsell',
  BORROW_TAB_SUBSCRIPTION_PLAN: 'borrow_tab_subscription_plan',
  BORROW_TAB_UPSELL_CARD: 'borrow_tab_upsell_card',
  BORROW_TAB_V2_CLOSER_LOOK_CTA: 'borrow_tab_v2_closer_look_cta',
  BORROW_TAB_V2_UPSELL_CARD_CTA: 'borrow_tab_v2_closer_look_cta',
  BORROW_TAB_CREDIT_SCORE_PRE_AUTH: 'borrow_tab_credit_score_pre_auth',
  BORROW_TAB_CREDIT_SCORE_POST_AUTH: 'borrow_tab_credit_score_post_auth',
  BORROW_TAB_CBC_SIGNUP_INCENTIVE_BANNER: 'borrow_tab_cbc_signup_incentive_banner',
  CASH_ADVANCE_FLOW_UPSELL: 'cash_advance_flow_upsell',
} as const;
/**
 * Shares its name with the object, so one import serves as value and as type. It is the union of
 * the values and not of the keys: 'chat_screen' fits, 'CHAT_SCREEN' doesn't. Without `as const`
 * above it would widen to any string. A new entry joins by itself.
 */
export type UpsellModalEntryPoints = (typeof UpsellModalEntryPoints)[keyof typeof UpsellModalEntryPoints];
