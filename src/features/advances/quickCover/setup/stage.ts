export const QuickCoverSetupDrawerStage = {
  INFO: 'INFO',
  CARD: 'CARD',
  BALANCE_THRESHOLD: 'BALANCE_THRESHOLD',
  OPT_IN_TERMS: 'OPT_IN_TERMS',
  SUCCESS: 'SUCCESS',
} as const;
export type QuickCoverSetupDrawerStage =
  (typeof QuickCoverSetupDrawerStage)[keyof typeof QuickCoverSetupDrawerStage];

/** What the user has chosen so far. The threshold is as typed. */
export const emptyChoice = { balanceThreshold: '', optedIn: false, termsAndConditionsAccepted: false };
export type Choice = typeof emptyChoice;

export type StageProps = { choice: Choice; onChange: (changes: Partial<Choice>) => void };
