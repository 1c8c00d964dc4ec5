/** The steps of the income set-up, by which its texts are found. */
export const IncomeStage = {
  INTRO: 'intro',
  INTRO_NEW: 'introNew',
  INCOME_NOT_FOUND: 'incomeNotFound',
  RECENT_INCOME: 'recentIncome',
  CONFIRM_PAST_INCOME: 'confirmPastIncome',
  CONFIRM_PAYCHECK: 'confirmPaycheck',
  INCOME_SUCCESS: 'incomeSuccess',
  INCOME_UNSUCCESS: 'incomeUnsuccess',
  INCOME_DELETE: 'incomeDelete',
  INCOME_CONFIRM_EXISTING: 'incomeConfirmExisting',
  INCOME_DONE: 'incomeDone',
} as const;
export type IncomeStage = (typeof IncomeStage)[keyof typeof IncomeStage];

/** What the user can choose from. */
export const IncomeSchedule = { WEEKLY: 'weekly', FORTNIGHTLY: 'fortnightly', MONTHLY: 'monthly' } as const;
export type IncomeSchedule = (typeof IncomeSchedule)[keyof typeof IncomeSchedule];

/** How many incomes the backend has found. */
export const IncomeFlow = { SINGLE: 'single', MULTIPLE: 'multiple', NONE: 'none' } as const;
export type IncomeFlow = (typeof IncomeFlow)[keyof typeof IncomeFlow];

export const IncomeCreationSource = {
  NEW_INCOME_FLOW: 'new_income_flow',
  BUDGET_UPSELL_FLOW: 'budget_upsell_flow',
} as const;
export type IncomeCreationSource = (typeof IncomeCreationSource)[keyof typeof IncomeCreationSource];

export const IncomeFrequency = {
  WEEKLY: 'weekly',
  FORTNIGHTLY: 'fortnightly',
  SEMI_MONTHLY: 'semi_monthly',
  MONTHLY: 'monthly',
  FOUR_WEEKLY: 'four_weekly',
} as const;
export type IncomeFrequency = (typeof IncomeFrequency)[keyof typeof IncomeFrequency];

/** What a period follows: the pay, or the calendar. */
export const BudgetCycleType = { PAYCHECK: 'paycheck', MONTHLY: 'monthly', PREVIEW: 'preview' } as const;
export type BudgetCycleType = (typeof BudgetCycleType)[keyof typeof BudgetCycleType];
