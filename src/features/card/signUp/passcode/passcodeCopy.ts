/** For the code itself, and for the same code once more. */
export const passcodeCopy = {
  HEADER: 'Set a passcode',
  HEADER_CONFIRM: 'Type that again',
  SUBHEADER: 'Make it memorable, but not too memorable',
  SUBHEADER_CONFIRM: 'To confirm how memorable it is',
  BUTTON: 'I choose this code',
  BUTTON_CONFIRM: 'This is 100% correct',
  ERROR_MESSAGE: "So those are great numbers, but they're not the right numbers, try again",
} as const;
