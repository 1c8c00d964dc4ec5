/**
 * Holds the wording of the three stages of the login drawer, one object for each. Some of these
 * texts do more than show: the stages also log labels as details of a tap.
 */
export const isThisYouStrings = {
  HEADER: 'Is this you?',
  TEXT: "There's already an account with this email",
  LAST_USED: (days: number) => `Last used ${days} days ago`,
  YES: 'Yep, it’s me 🖐',
  NO: 'Nope, talk to a human',
} as const;

/**
 * CTA is logged along with the tap, so new wording changes the logged value too. INTERCOM_MESSAGE
 * is the message that the support chat opens with.
 */
export const getHelpStrings = {
  HEADER: 'Help is (almost) here',
  TEXT: 'Our support gems will do everything they can to help (within reason)',
  HEADS_UP_HEADER: 'Just a heads up...',
  HEADS_UP_TEXT:
    'You might need to take a selfie with your driver’s license or state ID to confirm you’re  you',
  CTA: 'To the humans 👉',
  INTERCOM_MESSAGE: 'I need help logging in to my account 🙏',
} as const;

/**
 * SENT_TO ends in a blank because the address follows directly. The headers of the tips serve as
 * React keys and must differ from one another.
 */
export const troubleShootingStrings = {
  HEADER: "Can't find the code?",
  SENT_TO: 'It was sent to ',
  TIPS: [
    {
      header: 'Wait 10 minutes',
      text: 'Good emails come to those who wait (but not forever, because, well... life)',
    },
    { header: 'Check spam and promotions', text: 'Sometimes emails hide in weird places' },
    {
      header: 'Resend the thing',
      text: 'Still can’t find it? Probably time to hit the resend button',
    },
  ],
  RESEND: 'Re-send the code 🎬',
  WRONG_EMAIL: 'I entered the wrong email',
} as const;
