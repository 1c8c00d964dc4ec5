import { signUpErrors } from '@/features/card/state/signUpErrors';
import { Routes } from '@/navigation/routes';

/** The forms of the sign-up, by route. */
export const detailsCopy = {
  [Routes.CreditBuilderCardOnboardingAffordabilityScreen]: {
    HEADER: 'TYPE SOME\nNUMBERS',
    /** On one side of an experiment. */
    HEADER_TEST: 'Ingoings\noutgoings',
    SUBHEADER: 'Sorry to make you stare your gross\nmonthly income in the face (eww gross)',
    CTA: 'Verify',
    INCOME: 'Average monthly income',
    INCOME_PLACEHOLDER: "Whatever you are (or aren't) getting paid",
    DEBT: 'Monthly debt repayments',
    DEBT_PLACEHOLDER: 'The average amount you pay each month',
    MILITARY_TITLE:
      'Are you eligible for Military Lending Act or Servicemembers Civil Relief Act (SCRA) benefits at this time?',
    MILITARY_DESCRIPTION: 'If you are, this might need to be confirmed after you’ve signed up',
    NOPE: 'Nope',
    YES: 'Yes, yes I am',
  },
  [Routes.CreditBuilderCardOnboardingPersonalDetailsScreen]: {
    HEADER: 'ADD PERSONAL\nDETAILS',
    SUBHEADER: 'They should match\nyour social security info',
    CTA: "I'm good here",
  },
  [Routes.CreditBuilderCardOnboardingPersonalDetailsSSNScreen]: {
    HEADER: 'ABOUT YOU',
    SUBHEADER: 'Add your full legal details',
    CTA: "I'm good here",
    SAFETY_SSN_MESSAGE: '🔒 Your SSN will only be securely used to verify your identity',
    ERRORS: {
      invalid_ssn: 'Please enter your SSN again',
      incorrect_ssn: 'Incorrect SSN',
      unverified: 'Unverified email, please check your inbox.',
    },
    DEFAULT_ERROR: signUpErrors.DEFAULT_ERROR,
  },
  [Routes.CreditBuilderCardOnboardingPersonalDetailsVerifyingModal]: {
    HEADER: 'Just a sec',
    SUBHEADER: 'Plz wait while we verify your info',
  },
} as const;
