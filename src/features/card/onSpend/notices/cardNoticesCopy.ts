/**
 * Titles and descriptions of the card notices; each entry needs both, because `Notice` shows both.
 */
export const cardNoticesCopy = {
  ACTIVATE_CARD: { TITLE: 'Got your plastic?', DESCRIPTION: "Then let's bring it to life" },
  SHIPPED_CARD: { TITLE: 'Your new card is on the way', DESCRIPTION: 'It should arrive in max 14 days' },
  SET_PIN: { TITLE: "Now let's make it secure", DESCRIPTION: 'Choose a PIN for your card' },
} as const;
