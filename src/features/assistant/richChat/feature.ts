/*
 * Tells the app which screens and chat messages belong here, each with a function that imports its
 * module. Nothing is imported until such a function is called, so listing an entry doesn't load
 * its code.
 */
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/assistant/chat/messageClasses';
import type { Feature } from '@/navigation/feature';

export const richChat: Feature = {
  screens: {
    RichChatModal: () => import('./hosts/RichChatModal'),
    PitchMeScreen: () => import('./builtIn/PitchMeScreen'),
    PitchMeCameraScreen: () => import('./builtIn/PitchMeCameraScreen'),
  },
  messages: {
    // The keys are the values of the message types, not their names: were two types to share a
    // value, the later entry would replace the earlier one.
    [T.RICH_CHAT]: () => import('./hosts/RichChatMessage'),
    [T.ACCOUNTS]: () => import('./messages/InteractiveAccounts'),
    [T.ZORBIN]: () => import('./swipe/ZorbinSwipeMessage'),
    [T.MULTIPLE_CHOICE_GOALS]: () => import('./messages/OnboardingMultipleChoiceGoals'),
    [T.TOAST_MODE]: () => import('./messages/ToastMode'),
    [T.HYPE_BILLS_CAMPAIGN_IMAGE]: () => import('./messages/BillsCampaignInteractiveMessage'),
    [T.CREDIT_BUILDER_CARD_UPSELL_IMAGE]: () =>
      import('./messages/CreditBuilderCardAdvertInteractiveMessage'),
    [T.WALLET_DEPOSIT_SUCCESS_IMAGE]: () => import('./messages/WalletDepositSuccessImageInteractiveMessage'),
    [T.CREDIT_BUILDER_CARD_BALANCE]: () => import('./messages/CreditBuilderCardBalanceInteractiveMessage'),
    [T.INSIGHTS_TILES]: () => import('./messages/InsightsTilesInteractiveMessage'),
  },
};
