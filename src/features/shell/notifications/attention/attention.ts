import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import type { RepaymentStatusData } from '@/features/advances/salaryAdvance/salaryAdvanceRecords';
import type { BankLogin } from '@/features/money/accounts/bankRecords';
import { SubscriptionStatesUnterminated } from '@/features/plus/subscription/subscriptionEnums';

/** What needs the user's action before anything else. */
export const Attention = {
  NONE: 'none',
  ADVANCE_REPAYMENT: 'advance_repayment',
  SUBSCRIPTION_RETRY: 'subscription_retry',
  RECONNECT_BANK: 'reconnect_bank',
  CREDIT_BUILDER_CARD_UPSELL: 'credit_builder_card_upsell',
} as const;
export type Attention = (typeof Attention)[keyof typeof Attention];

export const seenModalEvents = {
  advance_repayment: AnalyticEvents.ADVANCE_REPAY_MODAL_SEEN,
  subscription_retry: AnalyticEvents.LAPSED_PAYMENT_MODAL_SEEN,
  reconnect_bank: AnalyticEvents.RECONNECT_MODAL_SEEN,
  credit_builder_card_upsell: AnalyticEvents.CREDIT_BUILDER_CARD_UPSELL_MODAL_SEEN,
} satisfies Partial<Record<Attention, AnalyticEvents>>;

export const seenBarEvents = {
  advance_repayment: AnalyticEvents.ADVANCE_REPAY_BAR_SEEN,
  subscription_retry: AnalyticEvents.LAPSED_PAYMENT_BAR_SEEN,
  reconnect_bank: AnalyticEvents.RECONNECT_BAR_SEEN,
} satisfies Partial<Record<Attention, AnalyticEvents>>;

const retryableSubscriptionStates: string[] = [
  SubscriptionStatesUnterminated.ACTIVE_PENDING_LAPSE,
  SubscriptionStatesUnterminated.PENDING_LAPSE,
];

export const hasAdvanceToRepay = (repayment?: Pick<RepaymentStatusData, 'status'> | null) =>
  repayment?.status === 'last_repayment_failed';

export const hasSubscriptionToPay = (subscriptionState?: string | null) =>
  Boolean(subscriptionState && retryableSubscriptionStates.includes(subscriptionState));

export const hasToReconnect = (connected: BankLogin[], disconnected: BankLogin[]) =>
  connected.length === 0 && disconnected.length > 0;

export const getAttentionByPriority = (
  repayment: Pick<RepaymentStatusData, 'status'> | null | undefined,
  subscriptionState: string | null | undefined,
  connected: BankLogin[],
  disconnected: BankLogin[],
): Attention => {
  if (hasAdvanceToRepay(repayment)) return Attention.ADVANCE_REPAYMENT;
  if (hasSubscriptionToPay(subscriptionState)) return Attention.SUBSCRIPTION_RETRY;
  if (hasToReconnect(connected, disconnected)) return Attention.RECONNECT_BANK;
  return Attention.NONE;
};
