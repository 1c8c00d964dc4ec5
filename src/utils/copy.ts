/** Texts that belong to no single feature. */
export const sharedStrings = {
  LOADING: 'Loading...',
  NOT_FETCHED: 'That didn’t load. Tap to try again',
  PARTLY_FETCHED: 'Some of this didn’t load. Tap to try again',
  NOTHING_YET: 'Nothing here yet',
  NO_INTERNET: 'You have no internet connection, messages will remain as pending until you reconnect',
  NO_INTERNET_DISCOVER: 'Wait until you have an internet connection, and try again',
  NO_INTERNET_CHECK: '🤖\nWaiting for a connection',
  SEND_CHAT_MESSAGE_FAILURE: 'Unable to send your chat message, please try again later.',
  PLUS: 'Plus.',
  NAV_BAR_SPEND: 'Spend',
  NAV_BAR_BUDGET: 'Budget',
  NAV_BAR_CHAT: 'Chat',
  NAV_BAR_SAVE: 'Save',
  NAV_BAR_BORROW: 'Borrow',
  PENDING: 'Pending',
  REFUNDED: 'Refunded',
  templates: {
    // A function, since the reason is known only at run time. It goes in unchanged:
    // `DECLINED('Card expired')` gives "Declined - Card expired". An empty reason would leave the
    // dash with nothing after it, so callers need a text to pass.
    DECLINED: (reason: string) => `Declined - ${reason}`,
  },
  VALIDATION: {
    CURRENCY: 'Invalid currency code',
    DOB: 'You must be 18 or over to use Fenu',
    PHONE_NUMBER: 'Please use a valid phone number',
  },
  MASK_CURRENCY: 'Mask currency values',
  ARE_YOU_SURE: 'Are you sure?',
  DELETE: 'Delete',
  CANCEL: 'Cancel',
  PDF_ERROR: 'Unable to load PDF',
  GENERIC_ERROR: 'Something went wrong, try again..',
  COPY_TO_CLIPBOARD_NOTIFICATION: 'Copied!',
  LOADING_COIN_ANIMATION_MODAL: {
    HEADER: 'Just a sec',
    SUBHEADER: 'Hold on while we verify your info',
  },
  SHARE_OPTIONS: {
    MORE_BUTTON: 'More',
    INSTAGRAM_BUTTON: 'Instagram',
    FACEBOOK_BUTTON: 'Facebook',
    MAIL_BUTTON: 'Mail',
    GMAIL_BUTTON: 'Gmail',
  },
  /** Two-step verification, by the route that shows the texts. */
  TWOFA: {
    SecurityScreen: {
      TITLE: 'Security',
      TWO_STEP_TITLE: '2-Step Verification',
      TWO_STEP_DESCRIPTION:
        'Keep intruders out of your account with an extra layer of security. Register your cell number and an SMS code will be sent any time you sign in from a new device.',
      IN_USE: 'Cell number in use',
      CHANGE_CTA: 'Change',
      TURN_ON_CTA: 'Turn on ✅',
    },
    TwoFAEnterCodeScreen: {
      TITLE: 'Enter code',
      RESEND_CTA: 'Resend code 👋',
      HELP_CTA: 'Get help',
      templates: {
        // The ten asterisks are fixed and don't follow the length of the number. `lastDigits` is
        // printed whole, neither cut nor checked, so the caller has to shorten the number first:
        // "1234" ends the line as "**********1234", while a full number would appear in full.
        SENT_CODE: (lastDigits: string) =>
          `We sent a 4-digit code to **********${lastDigits}\n to verify your identity`,
        // Both arguments are plain strings, so swapping them still compiles and puts the digits
        // where the address belongs. The line breaks split the message into three: the complaint,
        // the login email and the number's ending, which is printed just as it is passed.
        INTERCOM_MESSAGE: (email: string, lastDigits: string) =>
          `I'm having trouble completing 2FA on my device.\nAttempted login email: ${email}\nCode sent to phone number ending: ${lastDigits}`,
      },
    },
    ResendConfirmationDrawer: {
      TITLE: "Let's try that again, shall we?",
      RESEND_CTA: 'Resend code',
      CANCEL: 'Cancel',
    },
    RESEND_CODE: {
      SUCCESS_TOAST: 'Your code has been resent',
      ERROR_TOAST: "That didn't work... try again",
    },
  },
} as const;
