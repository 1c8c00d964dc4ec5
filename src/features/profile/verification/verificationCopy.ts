/**
 * Gathers the wording of the phone, email, social security number and document checks in one
 * object, with a block of texts for each screen. Two sentences that appear on more than one screen
 * stand apart as constants, so that their copies can't drift. The values differ in shape: mostly
 * plain strings, lists where a header or a row of chat bubbles comes in pieces, and one function
 * that takes a number. The workers read PHONE_FAILED, CODE_FAILED and EMAIL_FAILED from here for
 * their toasts, so a renamed key has to be followed there too.
 */
const FREE_FEATURES = "In the meantime, try out Fenu's free features";
/**
 * Shown both where the social security number is typed and on the checklist before it, so an edit
 * here changes both screens. The \n is a fixed line break within the sentence.
 */
const SAFETY_MESSAGE =
  'FYI 🔒 Your SSN is kept 100% safe with 256-bit\nencryption. It’s also only ever used to verify your identity';

/** The texts of the screens on which somebody proves who they are, by route. */
export const verificationCopy = {
  VerifyPhoneNumberScreen: {
    LOADING: 'Digging out your details',
    TITLE: 'Verify your cell',
    TITLE_UPDATING: 'Update your cell',
    TITLE_SIGN_IN_FLOW: 'Enter your cell',
    TITLE_CODE_ENTRY: 'Enter code',
    SUBTITLE: 'Easy, as long as you know your number',
    // Expects a number that is masked already, as nothing is hidden here: '*** 7890' gives 'It was
    // sent to *** 7890'. Left out, the number becomes an empty string, so that the sentence ends
    // after 'to ' instead of showing 'undefined'.
    IT_WAS_SENT_TO: (maskedNumber = '') => `It was sent to ${maskedNumber}`,
    CELL_NUMBER: 'Cell number',
    CELL_NUMBER_PLACEHOLDER: '(123) 456 - 7890',
    IDENTITY_VERIFICATION_CHECKBOX:
      'Fenu may use my mobile carrier and other third-party sources to verify my identity',
    TWO_FA_CHECKBOX: 'To keep my account secure, use this cell number for 2-step verification ',
    AUTH_NOTE: '2-step verification: this number will be used to help keep your account secure',
    CTA: 'Send me the code',
    CTA_SIGN_IN_FLOW: 'Onward 👉',
    NEW_CODE: 'I need a new code',
    PHONE_FAILED: "That number didn't work",
    CODE_FAILED: "That code didn't work, try again",
  },
  VerifyEmailAddressScreen: {
    TITLE: 'Confirm email',
    SUBTITLE: 'Your main one, not the one you set up just for spam',
    EMAIL: 'Email',
    EMAIL_PLACEHOLDER: 'me@example.com',
    CONSENT: 'Fenu may use my email address and other third-party sources to verify my identity',
    CTA: "Yeah, that's my email",
    EMAIL_FAILED: "That email didn't work",
    MISSING: 'Your email, please',
    INVALID: 'That doesn’t look like an email address',
  },
  VerifyEmailAddressSentScreen: {
    TITLE: 'Eyeball your email',
    DESCRIPTION: 'Check your inbox for a confirmation email. Although maybe give it 2 minutes?',
    CTA: 'Can you send it again?',
  },
  VerifyEmailAddressSuccessScreen: {
    TITLE: 'This\nwas a success',
    DESCRIPTION: 'You own your own email, congratulations',
    CTA: 'Next 👉',
  },
  VerifySSNScreen: {
    HEADER: 'Social security\nnumber',
    SUBHEADER: 'All the numbers, please',
    INPUT_LABEL: 'Enter your full social security number',
    SAFETY_MESSAGE,
    BUTTON: 'Next 👉',
    INCORRECT_SSN: "Your social security number doesn't look right.\nTry again?",
  },
  VerifyDocumentsIntroScreen: {
    HEADER: ['Verify your', 'identity'],
    CHAT_BUBBLES: [
      "Just one more step to let us know you're you",
      "Continue through to our partner Socure, and they'll get you verified",
    ],
    CONTINUE: 'Continue',
    GIVE_UP: 'Give up',
  },
  VerifyDocumentsFailureScreen: {
    HEADER: ["That didn't", 'work'],
    CHAT_BUBBLES: [
      "You can't make any more attempts rn",
      "The information you provided doesn't match, so I can't give you a credit builder card or access to any other Zaduzaz features atm",
      FREE_FEATURES,
    ],
    CONTINUE: 'Continue',
  },
  VerificationFailureScreen: {
    HEADER: ['Try again later'],
    CHAT_BUBBLES: [
      "You can't make any more attempts rn",
      "The information you provided doesn't match, so you can’t get access to a credit builder card or any other Zaduzaz features atm",
    ],
    PLUS_LAST_CHAT_BUBBLE: "In the meantime, you've still got access to Fenu Plus",
    FREE_LAST_CHAT_BUBBLE: FREE_FEATURES,
    BACK_TO_PLUS: 'Back to Fenu Plus',
    BACK_TO_FREE: 'Back to Fenu Free',
  },
  KYCVerificationChecklistScreen: {
    HEADER: "Confirm\nyou're you",
    SUBHEADER: "Unless you're not?",
    CHECKLIST_TITLE: "To do this you'll need...",
    SAFETY_MESSAGE,
    ERROR: "Hmm, that's still not working. Pls contact our Help Center to try again",
    ITEMS: { CELL_NUMBER: 'Cell number', EMAIL: 'Email address', SSN: 'Social security number' },
  },
};
