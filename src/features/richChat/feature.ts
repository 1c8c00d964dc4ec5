/*
 * Registers the screens and chat messages of this feature by name, each with a function that
 * imports its module. Because the import sits inside a function, a module is requested when its
 * entry is called, not when this table is read.
 */
import type { Feature } from '@/navigation/feature';
import { INTERACTIVE_MESSAGE_TYPES as T } from './messageClasses';

export const richChat: Feature = {
  screens: {
    RichChatModal: () => import('./hosts/RichChatModal'),
    // The key is the route's name and needn't match the module's: this one opens
    // PitchMeRichChatModal.
    PitchMeScreen: () => import('./builtIn/PitchMeRichChatModal'),
    PitchMeCameraScreen: () => import('./builtIn/PitchMeCameraScreen'),
  },
  messages: {
    // Keys come from the shared table of message types, so a renamed type value is followed here
    // without an edit.
    [T.RICH_CHAT]: () => import('./hosts/RichChatMessage'),
    [T.ACCOUNTS]: () => import('./messages/InteractiveAccounts'),
    [T.ZORBIN]: () => import('./swipe/ZorbinSwipeMessage'),
    [T.BUDGET_PROGRESS]: () => import('./messages/BudgetProgressInteractiveMessage'),
    [T.WEEKEND_SPENDING_CATEGORY_SETUP]: () =>
      import('./messages/WeekendSpendingCategorySetupInteractiveMessage'),
    [T.WEEKEND_SPENDING_SUMMARY]: () => import('./messages/WeekendSpendingSummaryInteractiveMessage'),
    [T.MULTIPLE_CHOICE_GOALS]: () => import('./messages/OnboardingMultipleChoiceGoals'),
    [T.TOAST_MODE]: () => import('./messages/ToastMode'),
    [T.HYPE_BILLS_CAMPAIGN_IMAGE]: () => import('./messages/BillsCampaignInteractiveMessage'),
    [T.CREDIT_BUILDER_CARD_UPSELL_IMAGE]: () =>
      import('./messages/CreditBuilderCardAdvertInteractiveMessage'),
    [T.WALLET_DEPOSIT_SUCCESS_IMAGE]: () => import('./messages/WalletDepositSuccessImageInteractiveMessage'),
    [T.CREDIT_BUILDER_CARD_BALANCE]: () => import('./messages/CreditBuilderCardBalanceInteractiveMessage'),
    [T.BUDGET_ROUNDUP]: () => import('./messages/RoundupInteractiveMessage'),
    [T.INSIGHTS_TILES]: () => import('./messages/InsightsTilesInteractiveMessage'),
  },
};
