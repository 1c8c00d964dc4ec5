/**
 * Holds the wording of the sign-up, sign-in and e-mail verification screens, as constants grouped
 * by screen or purpose. Most entries are plain text; a few are functions that take a flag or a
 * name and return the text. Line breaks and blanks at the edges are part of the layout, and the
 * tests find buttons and fields by these exact words.
 */
export const SUPPORT_EMAIL = 'support@fenu.app';

/**
 * The keys are names of screens. The line breaks within the texts fix where a heading wraps.
 */
export const registrationScreenStrings = {
  RegistrationIntentScreen: {
    HEADER: 'Where to\nfirst?',
    SUBHEADER: 'Welcome to Fenu.\nTime to unf*ck your money.',
  },
  NotificationsPromptScreen: {
    CTA_PRIMARY: 'Turn on notifications',
    CTA_SECONDARY: 'Not now',
  },
} as const;

/**
 * Pieces of a single sentence, split so that the two documents can be told apart from the words
 * around them. The blanks and the line break belong to the pieces, which otherwise would run
 * together.
 */
export const registrationComponentStrings = {
  TERMS_CONDITIONS_PRIVACY: {
    BY_CONTINUING: "By continuing you agree to Fenu's\n",
    TERMS_CONDITIONS: 'terms & conditions',
    AND: ' and ',
    PRIVACY_POLICY: 'privacy policy',
  },
} as const;

export const BUTTON_STRINGS = {
  REGISTER: 'Sign up',
  CONTINUE: 'Continue 👉',
  LOGIN: 'I already have an account',
  LOGIN_SMALL: 'Log in',
} as const;

export const INPUT_STRINGS = { SELECT: 'Select' } as const;

/**
 * The address is built in from SUPPORT_EMAIL, so it needs changing in one place only.
 */
export const VALIDATION_ERRORS = {
  FAILED_CREATE_USER: `Something went wrong. Try again or contact ${SUPPORT_EMAIL}.`,
} as const;

/**
 * Labels double as the names by which tests find the fields, such as 'Email address'.
 */
export const REBRANDED_INPUT_STRINGS = {
  EMAIL_LABEL: 'Email address',
  EMAIL_PLACEHOLDER: 'fab@email.com',
  // Two screens, two keys: the wording may part.
  EMAIL_FORMAT_ERROR: 'Something doesn’t look right. Try again',
  INVALID_EMAIL: 'Something doesn’t look right. Try again',
  FIRST_NAME_LABEL: 'First name',
  FIRST_NAME_PLACE_HOLDER: 'Your first name',
  LAST_NAME_LABEL: 'Last name',
  LAST_NAME_PLACEHOLDER: 'Not your first name',
  NAME_FORMAT_ERROR: 'This doesn’t look like a name to me. Try again',
  REQUIRED: 'This is a required field',
  DOB_LABEL: 'Date of birth',
  DOB_PLACEHOLDER: '1st Jan 1990',
  ATTRIBUTIONLABEL: 'Where did you hear about Fenu?',
} as const;

export const CHECK_EMAIL_STRINGS_NEW = {
  HEADER: 'eyeball\nyour\ninbox',
  EXPLANATION: 'You just need to confirm your email – don’t forget to check spam and promotions too',
  CHAT_BUBBLES: ['You just need to confirm your email', 'Don’t forget to check spam and promotions too'],
  OPEN_EMAIL: 'Let’s have a look',
  ENTER_CODE: 'I’ll put the code in',
  ENTER_CODE_V2: 'I’ve got the code',
  DID_NOT_ARRIVE: 'Didn’t get one 😑',
  DID_NOT_ARRIVE_v2: 'I can’t find it 😑',
} as const;

/**
 * INTRO begins with a blank because it continues a sentence whose start is put before it.
 */
export const RESEND_MODAL_STRINGS = {
  INTRO: ' flopped big time\nSend again?',
  RESEND: 'Once more with feeling',
  DIFFERENT_EMAIL: 'Try a different email',
} as const;

// The flag is true on the B side of "better_login_ux".
export const SIGN_UP_STRINGS = {
  // The flag changes the heading alone; the other texts of the form are the same on both sides.
  HEADER: (flag: boolean) => (flag ? 'CREATE A NEW ACCOUNT' : 'ABOUT YOU'),
  TEXT: 'Add your full legal details',
  BUTTON: 'Next 👉',
  AGE_WARNING: 'You must be 18 or over to use Fenu',
  DATA_EXPLAINED_LINK: 'Your data explained',
  templates: {
    // Called with 'Grace' it gives 'Grace invited me'.
    INVITED_BY: (name: string) => `${name} invited me`,
  },
} as const;

/**
 * All three texts depend on the flag and should get the same value, or the screen would mix two
 * wordings.
 */
export const SIGN_IN_STRINGS = {
  HEADER: (flag: boolean) => (flag ? 'Sign up or log in with email' : 'Welcome back'),
  // On the side where the flag is true, the same form serves new and returning users, so the text
  // mentions no registered address.
  TEXT: (flag: boolean) =>
    flag ? 'Either way your email’s needed' : 'Enter the email address registered with Fenu',
  // Tests press the button by this text: 'Send me the magic (link)' without the experiment, 'Send
  // the sign-up code 📧' with it.
  BUTTON: (flag: boolean) => (flag ? 'Send the sign-up code 📧' : 'Send me the magic (link)'),
} as const;

/**
 * The three cases have the same three keys, so a screen can pick a case and read it without
 * further checks.
 */
export const VERIFICATION_SUCCESS = {
  NEW_USER: {
    HEADER: 'yup.\nthat’s\ndefinitely\nyou',
    TEXT: 'You’re all signed\nup to Fenu',
    CONTINUE: 'Next 👉',
  },
  NEW_USER_PREVIOUSLY_VERIFIED: {
    HEADER: 'yup.\nyou’re\ngood to\ngo',
    TEXT: 'You’re all signed\nup to Fenu',
    CONTINUE: 'Next 👉',
  },
  EXISTING_USER: {
    HEADER: 'HEY...\nTHAT EMAIL\nLOOKS\nFAMILIAR',
    TEXT: 'Welcome back, stranger\nYou’re all signed up to Fenu...again',
    CONTINUE: 'Next 👉',
  },
} as const;

/**
 * TO_SIGN_UP is the button that leaves the failure page: to the first screen, or back into the app
 * for a user who is signed in.
 */
export const VERIFICATION_FAILURE = {
  HEADER: 'THAT EMAIL\nADDRESS\nWAS KINDA\nFUNKY',
  TEXT: 'Surely there’s gotta be a better one?',
  TO_SIGN_UP: 'K let’s go again',
} as const;

export const VERIFYING_EMAIL = { VERIFYING: 'VERIFYING' } as const;

/**
 * TEXT ends in a blank, ready for the address to follow.
 */
export const ENTER_CODE_STRINGS = {
  TITLE: 'enter code',
  TEXT: 'Find the code in the email we sent to ',
  PASTE_HINT: 'Paste your code',
} as const;
