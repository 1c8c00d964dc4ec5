/** Below the buttons under the card. */
export const cardActionsCopy = {
  ADD_MONEY: 'Add\ncash',
  FREEZE_CARD: 'Freeze\ncard',
  REPLACE_CARD_BTN: 'Replace\n card',
  UNFREEZE_CARD: 'Unfreeze\ncard',
  CARD_DETAILS: 'Card\ndetails',
  MANAGE: 'Manage\ncard',
} as const;
