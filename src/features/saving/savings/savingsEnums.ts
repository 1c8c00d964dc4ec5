/** The kinds of stashtips, in the order in which they are offered. */
export const AutoSaveCategory = {
  AUTO: 'AUTO',
  ROUND_UP: 'ROUNDUP',
  MERCHANT_SAVE: 'MERCHANT_SAVE',
  SET_AND_FORGET: 'SET_AND_FORGET',
} as const;
export type AutoSaveCategory = (typeof AutoSaveCategory)[keyof typeof AutoSaveCategory];

export const AutoSaveState = { ACTIVE: 'ACTIVE', PAUSED: 'PAUSED' } as const;
export type AutoSaveState = (typeof AutoSaveState)[keyof typeof AutoSaveState];

/** The one that is known; a template carries whatever the backend sends. */
export const SavingsGoalTemplateCategory = { DEFAULT: 'default' } as const;
