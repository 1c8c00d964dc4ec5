/** The way to the card, step by step. */
export const checklistCopy = {
  HEADER: 'Credit Zaduzaz is\nalmost yours',
  /** On one side of an experiment. */
  UNLOCK_BUILDER_HEADER: 'Unlock\nBuilder features',
  SUBHEADER: "Tick these off and you're in",
  CHECKLIST_STEPS: {
    AFFORDABILITY: { TITLE: 'Type some numbers', SUBTITLE: 'Includes questions' },
    USER_DETAILS: {
      TITLE: 'Add your details',
      SUBTITLE: 'Name, cell number, the song you cry to in the shower',
    },
    KYC: { TITLE: "Confirm you're you", SUBTITLE: "You probably are, so don't worry" },
    PAYMENT: { TITLE: 'Add a payment method', SUBTITLE: 'To pay for Fenu Zaduzaz' },
    PAYMENT_DETAILS_AND_SUBSCRIPTION: {
      TITLE: 'Sign up to Fenu Zaduzaz',
      SUBTITLE: 'This step is a must',
    },
    PASSCODE: { TITLE: 'Set a passcode', SUBTITLE: "Ideally one you'll remember" },
    SUBSCRIPTION: {
      TITLE: 'Your subscription',
      SUBTITLE: 'An overview of your plan and benefits',
      ERROR: "Card didn't work, try again?",
    },
    CBC: { TITLE: 'Add cash and order your card', SUBTITLE: 'Or you could just never use it' },
  },
} as const;
