/*
 * Holds the words for typing the passcode, for the reset link, and for choosing another code. The
 * lines under `PASSCODE_ACTIONS` are looked up by the action a screen was opened for, the others
 * by name. Line breaks in the headings are set by hand and belong to the layout.
 */
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';

/**
 * An action added to the enum needs its line in `PASSCODE_ACTIONS`, or its passcode page has no
 * subheading to show. The hour in `HEADS_UP` is text alone; none of these screens counts it down.
 */
export const passcodeCopy = {
  PASSCODE_ACTIONS: {
    [CreditBuilderCardAction.CARD_DETAILS]: 'To view your card details',
    [CreditBuilderCardAction.ACTIVATE_CARD]: 'To activate your card',
    [CreditBuilderCardAction.CHANGE_PIN]: 'To change your PIN',
    [CreditBuilderCardAction.SET_PIN]: 'To set your PIN',
    [CreditBuilderCardAction.SET_STATUS]: 'To confirm',
    [CreditBuilderCardAction.REPLACE]: 'To replace your card',
  },
  TRY_AGAIN: 'That didn’t work. Try again',
  TO_UNFREEZE_CARD: 'To unfreeze your card',

  // Another code, by e-mail
  RESET_CODE: 'Reset your\ncode',
  SEND_LINK: 'You’ll get emailed a link, click it to \nreset things',
  EMAIL: 'Email',
  HEADS_UP: 'Heads up, this link works for exactly 1 hour, and can only be used once',
  SEND_CTA: 'Send me the link',
  NO_ACCESS_CTA: 'I can’t access that email address',
  SENT_LINK: 'Eyeball\nyour\ninbox',
  TAP_LINK: 'Tap the link in the email to\nreset your code',
  SEND_AGAIN: 'I see no email, send it again?',
  RESET_YOUR_PASSCODE: 'Reset your\npasscode',
  MEMORABLE: 'Make it memorable, but not too memorable',
  CHOOSE_CTA: 'I choose this code',
  TYPE_AGAIN: 'Type that\nagain',
  CONFIRM_MEMORABLE: 'To confirm how memorable it is',
  CORRECT_CTA: 'This is 100% correct',
  YOUR_CODE_RESET: "Your\ncode's\nbeen\nreset",
  CONGRATS: 'Congratulations, you successfully\nremembered four numbers',
  TY_CTA: 'Thank you',
  DIDNT_WORK: "That\ndidn't\nwork,\nat all",
  DIDNT_WORK_DESCRIPTION:
    'Resetting your passcode was a complete\nfailure. It’s probably becaue your link is out of date',
  DIDNT_WORK_CTA: 'Fine, send me a new link ✈\uFE0F',
} as const;
