/**
 * Keeps the wording of the onboarding screens in one object, keyed by route name, so that a screen
 * can look up its part with the route it already holds. Most entries are plain strings, but the
 * checklist steps are made by a helper and hold functions that need to know whether the step is
 * complete. `as const` keeps the keys and literal texts exact for the type checker and makes the
 * lists read-only. The confirmation drawer builds its boxes from the list of statements here, so
 * the length of that list also sets how many ticks are needed.
 */
const NEXT = 'Next 👉';
/** A step of the checklist. Once it is done there is nothing more to say. */
const step = (done: string, title: string, subtitle: string) => ({
  // The main account step, for instance, reads 'See if you’re eligible' until it is complete, then
  // 'Ooo look who’s eligible'. Callers must call it with the state, unlike the plain TITLE strings
  // elsewhere.
  TITLE: (isComplete: boolean) => (isComplete ? done : title),
  // Gives undefined rather than an empty string once the step is complete, so callers have to
  // allow for a step without a subtitle.
  SUBTITLE: (isComplete: boolean) => (isComplete ? undefined : subtitle),
});

/** What the steps to the paid tier say, by their routes. */
export const plusOnboardingCopy = {
  PlusOnboardingVerifyIncomeScreen: {
    HEADER: 'You get paid',
    BUTTON_CHECK_ELIGIBILITY: 'Check my eligibility',
    BUTTON_ADD_ACCOUNT: 'Add another income account',
    INCOME_HINT: 'Increase your chances of a higher advance by connecting all your income accounts',
    NO_INCOME_FOUND: 'No income found',
  },
  PlusOnboardingVerifyIncomeContinueWithoutIncomeModal: {
    HEADER: 'Want more?',
    TEXT: 'For a chance at a higher cash advance, add another account that receives at least <user_currency>200+ income',
    ADD_ANOTHER_ACCOUNT: 'Add another account',
    CONTINUE_ANYWAY: 'Continue anyway',
  },
  PlusOnboardingChecklistScreen: {
    MAIN_ACCOUNT_TITLE: 'Four steps\nto cash advance',
    SUBTITLE: 'Tick these off to hurry it up',
    TITLE_TEST: 'Unlock\nPlus Features',
    SUBTITLE_TEST: "Tick these off and you're in",
    SUBHEADER: 'Fenu Plus',
    PER_MONTH: ' / month',
    BACKGROUND_TEXT: Array(7).fill('PLUS PLUS PLUS PLUS PLUS PLUS').join('\n'),
    CHECKLIST_STEPS: {
      MAIN_ACCOUNT: step('Ooo look who’s eligible', 'See if you’re eligible', 'By linking your main account'),
      PLUS: step('Welcome to the Plus club', 'Sign up to Fenu Plus', 'This step is a must'),
      KYC: step('You know yourself so well', 'Confirm your details', 'Is this info all correct?'),
      TAKE_LOAN: step(
        'The moment you nailed life ',
        'Get your cash advance',
        'Find out how much you can borrow',
      ),
    },
  },
  PlusOnboardingAboutYouScreen: {
    HEADER: 'About you',
    SUBHEADER: 'Add your full legal details',
    BUTTON: NEXT,
    UNDER_18: 'You must be 18 or over to get Plus',
    SSN_ERROR: 'This looks wrong',
    LOADING: 'Digging out your details',
    SSN_SAFETY_MESSAGE: '🔒 Your SSN will only be securely used to verify your identity',
  },
  PlusOnboardingAddressScreen: {
    HEADER: 'Your address',
    SUBHEADER: 'Where your bank thinks you live',
    BUTTON: NEXT,
  },
  PlusOnboardingSelectMainAccountScreen: {
    HEADER: 'Add your income',
    SUBTITLE: 'Fenu needs to see your income to figure out\n if you can get an advance',
    INFO_MESSAGE: 'A visible income boosts your chances of a higher cash advance',
    BUTTON: {
      SUBMIT: 'Link this account',
      CONNECT_ANOTHER_BANK: 'Connect another bank',
      CONNECT_A_BANK: 'Connect a bank',
      GO_TO_ELIGIBILITY_CHECK: 'Check my eligibility',
    },
  },
  FindingYourIncomeModal: {
    HEADER: 'Finding your income',
    TEXT: 'This can take up to 3 minutes. You can continue while Fenu searches, or hang tight until your income is found.',
    BUTTON_WAIT: 'I’ll wait',
    BUTTON_CHECK_ELIGIBILITY: 'Check my eligibility anyway ',
  },
  PlusOnboardingSelectMainAccountConfirmationDrawer: {
    HEADER: 'Make sure these are ticked off',
    CHECKLIST_ITEMS: ['All (or most) of your income goes here', 'The account is in your name'],
    BUTTON: NEXT,
  },
} as const;
