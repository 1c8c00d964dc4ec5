/** The families of plans that are offered. */
export const SubscriptionTitle = { BUILDER: 'builder', PLUS: 'plus', FREE: 'free' } as const;
export type SubscriptionTitle = (typeof SubscriptionTitle)[keyof typeof SubscriptionTitle];

/** What is paid for. */
export const FeatureKey = {
  SALARY_ADVANCE: 'salary_advance',
  CASHBACK: 'cashback',
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  VIP_SUPPORT: 'vip_support',
  CREDIT_HISTORY_AND_COACHING: 'credit_history_and_coaching',
} as const;
export type FeatureKey = (typeof FeatureKey)[keyof typeof FeatureKey];
