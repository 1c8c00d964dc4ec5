import { randomness } from '@/platform/randomness';
import type { ChatJsonPayload } from './api/messagePayload';

export const IChatMessageUser = { USER: 'USER', FENU: 'FENU' } as const;
export type IChatMessageUser = (typeof IChatMessageUser)[keyof typeof IChatMessageUser];

export const ChatMessageType = {
  TEXT: 'TEXT',
  IMAGE: 'IMAGE',
  VIDEO: 'VIDEO',
  LIST: 'LIST',
  CAROUSEL: 'CAROUSEL',
  UNKNOWN: 'UNKNOWN',
  /** The assistant's typing row, made on the device. */
  TYPING: 'TYPING',
  SPINNER: 'SPINNER',
  /** Drawn by the component of its payload's class; one without a class, as a plain bubble. */
  INTERACTIVE: 'INTERACTIVE',
  /** Only on its way in: such a message becomes an image and a text. */
  IMAGE_AND_TEXT: 'IMAGE_AND_TEXT',
} as const;
export type ChatMessageType = (typeof ChatMessageType)[keyof typeof ChatMessageType];

export const IChatButtonType = { BUTTON: 'BUTTON', QUICK_REPLY: 'QUICK_REPLY' } as const;
export type IChatButtonType = (typeof IChatButtonType)[keyof typeof IChatButtonType];

export const IChatButtonActionType = {
  POSTBACK: 'postback',
  URL: 'url',
  DEEPLINK: 'deeplink',
  SHARE: 'share',
  NATIVE_SHARE: 'native_share',
  APP_ROUTE: 'app_navigation',
  CLIPBOARD: 'clipboard',
  INTERCOM: 'intercom',
  MISC: 'misc',
} as const;
export type IChatButtonActionType = (typeof IChatButtonActionType)[keyof typeof IChatButtonActionType];

/** What the backend can have a button do inside the app. */
export const ChatButtonActionPath = {
  CONNECT_BANK: 'registrations/select_provider',
  DASHBOARD_CATEGORIES: 'transactions/categories',
  DASHBOARD_MERCHANTS: 'transactions/merchants',
  HIDE_IN_APP: 'HIDE_IN_APP',
  TRIGGER_APP_STORE_REVIEW: 'app_trigger_app_store_review',
  REQUEST_ANDROID_VIDEO_PERMISSIONS: 'request_android_video_permissions',
  REWARDS: 'rewards',
  WALLET: '/wallet',
  WALLET_SETUP: '/wallet/setup',
  WALLET_SETTINGS: '/wallet/settings',
  WALLET_INAUGURATION: 'wallet_inauguration',
  AUTOSAVE: '/autosave',
  CREDIT_SCORE_REPORT: 'credit_score/report',
  PROMPT_ENABLE_PUSH_NOTIFICATIONS: 'prompt_enable_push_notifications',
  DASHBOARD: 'goto_dashboard_screen',
  DISCOVER: 'goto_discover_screen',
  CREDIT_SCORE_TAB: 'goto_credit_score_tab',
  SALARY_ADVANCE_TAB: 'goto_salary_advance_tab',
  CASHBACK_TAB: 'goto_cashback_tab',
  PLUS_UPSELL_TAB: 'goto_plus_upsell_tab',
  ACCOUNTS: '/accounts',
  CARD_WAITLIST: 'goto_card_waitlist_modal',
  SALARY_ADVANCE_ONBOARDING: 'salary_advance_onboarding',
  MENU_SET_GOAL: 'MENU_SET_GOAL',
  MENU_MANAGE_GOAL: 'MENU_MANAGE_GOAL',
} as const;
export type ChatButtonActionPath = (typeof ChatButtonActionPath)[keyof typeof ChatButtonActionPath];

export const ChatButtonSource = { CAROUSEL: 'carousel', CHAT_MESSAGE: 'chat_message' } as const;
export type ChatButtonSource = (typeof ChatButtonSource)[keyof typeof ChatButtonSource];

/** The side of a bubble, and a message's place in its cluster. */
export const ChatMessagePosition = {
  LEFT: 'left',
  RIGHT: 'right',
  TOP: 'top',
  BOTTOM: 'bottom',
  MIDDLE: 'middle',
  SINGLE: 'single',
} as const;
export type ChatMessagePosition = (typeof ChatMessagePosition)[keyof typeof ChatMessagePosition];

/** Payload classes that put an answer widget in the place of the input. */
export const CUSTOM_INPUT_MESSAGE_TYPES = {
  VERTICAL_QUICK_REPLIES: 'stacked',
  ONBOARDING_EMOJI_SLIDER: 'emoji_slider',
  ONBOARDING_SWIPABLE: 'swipeable',
  FIN_STRENGTH: 'strengthometer',
} as const;
export type CUSTOM_INPUT_MESSAGE_TYPES =
  (typeof CUSTOM_INPUT_MESSAGE_TYPES)[keyof typeof CUSTOM_INPUT_MESSAGE_TYPES];

export const ChatMessageVerticalPositionOverride = { TOP_HALF: 'top_half' } as const;
export type ChatMessageVerticalPositionOverride =
  (typeof ChatMessageVerticalPositionOverride)[keyof typeof ChatMessageVerticalPositionOverride];

/** What the assistant's newest message asks of the tab bar. */
export const ChatMessageNavigationType = {
  VISIBLE: 'visible',
  DISABLED: 'disabled',
  HIDDEN: 'hidden',
} as const;
export type ChatMessageNavigationType =
  (typeof ChatMessageNavigationType)[keyof typeof ChatMessageNavigationType];

/** What the assistant's newest message asks of the keyboard. */
export const ChatMessageKeyboardType = {
  DEFAULT: 'default',
  NUMERIC: 'numeric',
  DISABLED: 'disabled',
} as const;
export type ChatMessageKeyboardType = (typeof ChatMessageKeyboardType)[keyof typeof ChatMessageKeyboardType];

export const SkipChatFlowConfirmModalId = { TRANSACTIONS_PULLING: 'transactions_pulling_modal' } as const;
export type SkipChatFlowConfirmModalId =
  (typeof SkipChatFlowConfirmModalId)[keyof typeof SkipChatFlowConfirmModalId];

export const MessageReaction = { THUMBS_UP: 'thumbs_up', THUMBS_DOWN: 'thumbs_down' } as const;
export type MessageReaction = (typeof MessageReaction)[keyof typeof MessageReaction];

export type ChatButtonRecord = {
  text: string;
  type?: IChatButtonActionType | null;
  buttonType?: IChatButtonType | null;
  postback?: string | null;
  appRoute?: string | null;
  routeParams?: Record<string, unknown> | null;
  url?: string | null;
  action?: { path: ChatButtonActionPath; params?: Record<string, unknown> | null } | null;
  referralTextWithLink?: string | null;
  clipboardText?: string | null;
  shareText?: string | null;
  shareUrl?: string | null;
  intercomMessage?: string | null;
};

/** Held exactly as the backend sent it. */
export type ChatQuickReply = { text: string; postback?: string | null };

export type ChatCarouselItem = {
  buttons: ChatButtonRecord[];
  photoUrl?: string | null;
  title?: string | null;
  subtitle?: string | null;
};

/** One message of the conversation, whoever wrote it. Times are ISO texts. */
export type ChatMessageRecord = {
  uuid: string;
  user: IChatMessageUser;
  type: ChatMessageType;
  text?: string | null;
  createdAt: string;
  receivedAt: string;
  jsonPayload: ChatJsonPayload;
  buttons: ChatButtonRecord[];
  quickReplies?: ChatQuickReply[] | null;
  carousel: ChatCarouselItem[];
  list: ChatCarouselItem[];
  chatThemeId?: string | null;
  keyboardType: ChatMessageKeyboardType;
  navigationType: ChatMessageNavigationType;
  photoUrl?: string | null;
  videoUrl?: string | null;
  /** Says what the picture shows. */
  descriptiveText?: string | null;
  /** Held, but not drawn in the list. */
  hidden?: boolean;
  hideFenuTyping?: boolean;
  isUnread: boolean;
  /** The backend's conversation that the message belongs to. */
  flowRootId?: string | number | null;
  /** What was sent with the user's own message. */
  postback?: string | null;
  /** The user's own message has not reached the backend. */
  error?: boolean;
  /** The user's own message, as long as the backend has not answered it. Its time is the device's. */
  isUnconfirmed?: boolean;
  /**
   * It was said here or came as an answer, and no page of history has reached it since: something that the backend said
   * in between may be missing before it.
   */
  isAheadOfHistory?: boolean;
};

/** A message made on the device: the user's own, unless the fields say otherwise. */
export function generateMessage(fields: Partial<ChatMessageRecord> = {}): ChatMessageRecord {
  const now = new Date().toISOString();
  return {
    uuid: randomness.uuid(),
    user: IChatMessageUser.USER,
    type: ChatMessageType.TEXT,
    text: '',
    createdAt: now,
    receivedAt: now,
    jsonPayload: {},
    buttons: [],
    quickReplies: [],
    carousel: [],
    list: [],
    keyboardType: ChatMessageKeyboardType.DEFAULT,
    navigationType: ChatMessageNavigationType.VISIBLE,
    isUnread: false,
    ...fields,
  };
}

/** The row that shows while the assistant types. Each call makes a new one. */
export const generateTypingMessage = () =>
  generateMessage({ type: ChatMessageType.TYPING, user: IChatMessageUser.FENU });
