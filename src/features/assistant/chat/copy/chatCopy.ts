/**
 * Holds the fixed texts of the chat, from placeholders and buttons to the questions asked before a
 * flow is skipped. `as const` makes the strings literal types and the keys readonly, so
 * SKIP_CHAT_FLOW_MODAL is typed by the ids listed in it and not by arbitrary strings.
 */
export const chatCopy = {
  FENU_INPUT_PLACEHOLDER: 'Say something...',
  HOME: 'home',
  LOAD_EARLIER: 'Show earlier messages',
  SLIDER_SEND: 'Send',
  SLIDER_SKIP: 'Skip question',
  NO: 'no',
  SKIP_ALL: 'Skip all',
  /** By the id of the question that a message asks before its flow is skipped. */
  SKIP_CHAT_FLOW_MODAL: {
    transactions_pulling_modal: {
      TITLE: 'Fenu’s still reviewing your transactions',
      SUBTITLE: 'Are you sure you want to skip ahead? This will only take a minute.',
      CONFIRM_BUTTON: 'Yes, skip ahead',
      SECONDARY_BUTTON: 'No, go back to questions',
    },
  },
  FAILED_IMAGE_LOAD: '🚫',
  TEXT_BACKGROUND: 'CHAT FENU CHAT FENU CHAT',
  NEW_MESSAGES: 'New Messages',
  TOAST: { HEADING: 'Toast', SUBHEADING: 'Mode', CTA: 'Review your 2021 spends' },
  GENERIC_ERROR: 'Something went wrong, try again..',
  TONE_OF_VOICE_SHARING: {
    CAROUSEL: { SWIPE: 'Swipe to pick your favourite part' },
    GRAPHIC: { TAGLINE: "The money app\nthat doesn't suck" },
    SHARE_MODAL: { HEADING: 'SHARE' },
  },
} as const;
