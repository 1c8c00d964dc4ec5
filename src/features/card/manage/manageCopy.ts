/*
 * Holds the words of the card management menu, and two questions that each carry the postback of a
 * chat flow. All of it is built once, as the module loads, and `as const` keeps the words
 * read-only with their literal types.
 */
import { buildStartChatFlowPostback } from '@/features/assistant/chat/postbacks';

export const manageCopy = {
  MANAGE_CARD: 'Manage Fenu card',
  CHANGE_SETTINGS: 'Change settings, make a payment,\ntap things',
  QUESTIONS: "I'VE GOT QUESTIONS",
  ORDER_A_CARD_CHAT_TRIGGER: 'Order my credit builder card',
  MANAGE_ITEMS: {
    MANAGE_DIRECT_DEPOSIT: 'Manage your direct deposit',
    CHANGE_PAYMENT_METHOD: 'Change payment method',
    UPDATE_RECURRING_PAYMENT: 'Update recurring payment',
    ACTIVATE_CARD: 'Activate card',
    CHANGE_PIN: 'Change pin',
    SET_PIN: 'Set pin',
    HOT_TAKES: 'Credit builder card hot takes',
    ADD_TO_MOBILE_WALLET: 'Add to my mobile wallet',
    ORDER_A_CARD: 'Order a card',
    REPLACE_CARD: 'Replace your card',
    GET_HELP: 'Get help',
    CLOSE_ACCOUNT: 'Close my account',
  },
} as const;

/**
 * Each text belongs to the flow named beside it, so a question that is reworded or moved has to
 * take its postback along.
 */
export const manageQuestions = [
  {
    text: 'Tell me more about my credit limit',
    postback: buildStartChatFlowPostback('tab_chatflow_vorda_spend_tab_chatflow_walkthrough'),
  },
  {
    text: 'I want to close my card account',
    postback: buildStartChatFlowPostback('intent_to_cancel_builder'),
  },
];
