/** What stands on the picture of the card. */
export const cardFaceCopy = {
  LEFT_TO_SPEND: 'Available credit',
  VIRTUAL: 'Virtual',
  FROZEN: 'Frozen',
  CANCELLED: 'Canceled',
  BLOCKED: 'Blocked',
  TRANSFERRING: 'Transferring',
  ADD_TO_UNBLOCK: 'Add cash to unblock',
  FENU_CARD: {
    BACKGROUND_TEXT: 'Credit angel Credit angel\nCredit angel Credit angel',
    HEADER_UNFINISHED: 'Finish setup',
    ACTION_STEPS_LEFT: '1 step left',
  },
  CASHBACK_BAR: {
    TITLE: 'Cashback',
    CURRENCY: '<user_currency>',
    // Neither rounds nor groups digits, so the caller passes finished text: '12' simply ends up
    // behind the currency mark.
    AMOUNT: (wholeUnits: string) => `<user_currency>${wholeUnits}`,
  },
} as const;
