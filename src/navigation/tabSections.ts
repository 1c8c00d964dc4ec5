import type { ComponentType } from 'react';

type Press = { onPress: () => void };

/**
 * What features draw on pages of the tabs that belong to several of them: the names of the components, and what they
 * are given. Each page decides which of them show, and in what order; one that no feature has yet is left out.
 */
export type TabSections = {
  // Above the tabs
  NotificationWrapper: object;

  // Chat
  /** Over the conversation, for staff. */
  DevQuickLinks: object;

  // Spend
  Accounts: { onConnectedAccountDragStart: () => void; onConnectedAccountDragEnd: () => void };
  CreditBuilderCardUpsellExplainer: { variant: 'no_subscription' | 'order_card' };
  SalaryAdvanceOnCardUpsellBanner: object;
  DirectDepositKycBannerSmall: object;
  GetPaidEarlyBanner: Press;
  DirectDepositResumeManualSetupBanner: Press;
  DirectDepositPendingBanner: Press;
  DirectDepositUpsellBanner: Press;
  /** On the card's pages, outside the tabs. */
  DirectDepositKycBanner: object;
  CardShippingStatus: {
    shippingDetails: CardShippingDetails;
    onActivateCardPress: () => void;
    onGetHelpPress: () => void;
  };
  SetPin: Press;
  GrocerySpendStreakCard: {
    onRulesCtaPress: (endTime: string) => void;
    onRewardCtaPress: (reward?: 'badge' | 'boost_and_badge') => void;
    onCloseCtaPress: () => void;
  };
  TransactionsWindow: { onLinkPress: () => void; onAddToWalletPress: () => void };
  SpendScreenActiveLoan: object;
  WallOfFame: object;
  CreditBuilderTipInfoPanel: CardTip & { onHeightChange: (height: number) => void };

  // Save
  CashbackUpsell: object;
  CashbackModule: object;

  // Borrow
  BorrowTabUnsubscribed: object;
  CreditScoreCBCSlimUpsellCard: { entryPoint: string };
  CreditScoreCBCSlimUpsellCardV2: { entryPoint: string };
  /** Takes the place of the advance's page for those who try out the premium plan without having it. */
  BorrowTabUnsubscribedV2: object;
  AdvanceCBCSignupIncentiveBanner: Press & { incentiveValue: number };
  CBCSignupIncentiveBanner: object;
};

export type CardShippingDetails = { shippingState?: string; [field: string]: unknown };
export type CardTip = { type: string; title?: string; body?: string; actionButton?: unknown };

export type SectionLoaders = {
  [Name in keyof TabSections]?: () => Promise<{ default: ComponentType<TabSections[Name]> }>;
};
