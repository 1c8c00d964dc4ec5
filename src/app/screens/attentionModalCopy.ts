/**
 * Holds the texts of the attention modals, one entry for each. Every entry has the four texts that
 * the attention page requires; the two about payments add WEB_VIEW_TITLE, the title for the web
 * page where the card is updated.
 */
export const attentionModalCopy = {
  RECONNECT: {
    TITLE: 'Reconnect bank account',
    HEADING: 'Reconnect your bank account',
    SUBHEADING: "Or we could just guess what you're doing with your money?",
    ACTION_TEXT: 'Get reconnected',
  },
  ADVANCE_REPAY: {
    TITLE: 'Repayment failed',
    HEADING: 'Your repayment failed',
    SUBHEADING: "We couldn't take your cash advance repayment. Add funds or update your card.",
    ACTION_TEXT: 'Update card details',
    WEB_VIEW_TITLE: 'Update card',
  },
  SUBSCRIPTION_PAYMENT: {
    TITLE: 'Payment failed',
    HEADING: 'Your payment failed',
    SUBHEADING: "We couldn't take your Fenu Plus subscription. Add funds or update your card.",
    ACTION_TEXT: 'Update card details',
    WEB_VIEW_TITLE: 'Update card',
  },
};
