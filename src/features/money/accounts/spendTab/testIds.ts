/**
 * Shared id strings for two button groups, kept as literal types.
 */
export const testIds = {
  CONNECTED_ACCOUNT_CARD_ACTION_BUTTONS: 'connected_account_action_buttons',
  CBC_CARD_ACTION_BUTTONS: 'cbc_card_action_buttons',
} as const;
