/** The stages of the budget's pages, by which its texts are found. */
export const BudgetStage = {
  INTRO: 'intro',
  BREAKDOWN: 'breakdown',
  NO_INCOME: 'noIncome',
  SMART_BUDGET_UPSELL: 'smartBudgetUpsell',
  FEEDBACK: 'feedback',
  WEEKLY_BUDGET_SPENDING: 'weeklyBudgetSpending',
  SPENDING_OVERVIEW: 'spendingOverview',
  SURVEY: 'survey',
  TARGET_SETTING: 'targetSetting',
  SET_MONTHLY_TARGET: 'setMonthlyTarget',
  SETTINGS: 'settings',
  CUSTOMIZE_UPSELL: 'customize_upsell',
  CUSTOMIZE_UPSELL_V2: 'customize_upsell_v2',
  LIMIT_SETTING: 'limitSetting',
  PREVIEW: 'preview',
  SUCCESS: 'success',
  UPSELL: 'upsell',
  ALL_SET: 'all_set',
  WRONG: 'wrong',
} as const;
export type BudgetStage = (typeof BudgetStage)[keyof typeof BudgetStage];

export const BudgetStatus = { SUCCESS: 'success', NO_INCOME: 'no_income_setup' } as const;
export type BudgetStatus = (typeof BudgetStatus)[keyof typeof BudgetStatus];

/** The repayment of a cash advance stands among the bills. */
export const BillDescription = { FENU_ADVANCE: 'Fenu Advance' } as const;

/** The groups that spending is broken down into. */
export const BreakdownTitle = {
  ESSENTIAL: 'Essential spending',
  OTHER: 'Other spending',
  SAVING: 'Savings',
} as const;
export type BreakdownTitle = (typeof BreakdownTitle)[keyof typeof BreakdownTitle];

/** How a period is going, or went. */
export const BannerStatus = {
  DAY_ONE: 'day_one',
  NO_SPENDING: 'no_spending',
  UNDER_BUDGET: 'under_budget',
  OVER_BUDGET: 'over_budget',
} as const;
export type BannerStatus = (typeof BannerStatus)[keyof typeof BannerStatus];

export const BudgetKind = { CURRENT: 'current', PREVIOUS: 'previous', FUTURE: 'future' } as const;
export type BudgetKind = (typeof BudgetKind)[keyof typeof BudgetKind];

/** The kinds of money that a period is made of: the segments of its two stacks of coins. */
export const BudgetSections = {
  INCOME: 'Income',
  OTHER: 'Other',
  DUE: 'Due',
  SAVED: 'Saved',
  SPENT: 'Spent',
  TARGET: 'Limit',
  PENDING_SALARY_ADVANCE: 'PendingSalaryAdvance',
  MATCHED_SALARY_ADVANCE: 'MatchedSalaryAdvance',
  NEWLY_MATCHED_SALARY_ADVANCE: 'NewlyMatchedSalaryAdvance',
  NON_MATCHED_SALARY_ADVANCE: 'NonMatchedSalaryAdvance',
  NEWLY_NON_MATCHED_SALARY_ADVANCE: 'NewlyNonMatchedSalaryAdvance',
} as const;
export type BudgetSections = (typeof BudgetSections)[keyof typeof BudgetSections];

export const BudgetBreakdownThemes = {
  UNDER_BUDGET: 'under_budget',
  OVER_BUDGET: 'over_budget',
  PREVIOUS: 'previous',
  PREVIOUS_UNSUCCESSFUL: 'previous_unsuccessful',
  PREVIOUS_SUCCESSFUL: 'previous_successful',
  FUTURE: 'future',
  CURRENT: 'current',
} as const;
export type BudgetBreakdownThemes = (typeof BudgetBreakdownThemes)[keyof typeof BudgetBreakdownThemes];

export const BudgetTileName = { INCOME: 'income', SAVINGS: 'savings' } as const;
export type BudgetTileName = (typeof BudgetTileName)[keyof typeof BudgetTileName];

/** Where the user began to set a limit. Changes to one that is set have no source. */
export const LimitCreationSource = {
  ONBOARDING: 'onboarding',
  UPSELL_DRAWER: 'upsell_drawer',
  ROUNDUP: 'roundup',
} as const;
export type LimitCreationSource = (typeof LimitCreationSource)[keyof typeof LimitCreationSource];

export const ChecklistSteps = { INCOME: 'income', BILLS: 'bills', LIMIT: 'limit' } as const;
export type ChecklistSteps = (typeof ChecklistSteps)[keyof typeof ChecklistSteps];

/** The drawer that the backend says is due. */
export const UpsellDrawer = {
  PREVIEW: 'preview',
  PREVIEW_REDUCED_FRICTION: 'preview_reduced_friction',
  LIMIT: 'limit',
  INCOME: 'income',
  BILLS: 'bills',
  LIMIT_V2: 'limit_v2',
  INCOME_V2: 'income_v2',
  BILLS_V2: 'bills_v2',
} as const;
export type UpsellDrawer = (typeof UpsellDrawer)[keyof typeof UpsellDrawer];

/** The stages inside those drawers. */
export const DrawerStage = {
  LOADING: 'loading',
  INTRO: 'intro',
  CONFIRM_INCOME: 'confirmIncome',
  CONFIRM_INCOME_TEST: 'confirmIncomeTest',
  CONFIRM_INCOME_V2: 'confirmIncomeV2',
  MULTIPLE_INCOME: 'multipleIncome',
  MULTIPLE_INCOME_V2: 'multipleIncomeV2',
  LIMIT: 'limit',
  LIMIT_V2: 'limitV2',
  SETUP_PAYCHECK: 'setupPaycheck',
  SETUP_PAYCHECK_V2: 'setupPaycheckV2',
  REGULAR_PAYCHECK: 'regularPaycheck',
} as const;
export type DrawerStage = (typeof DrawerStage)[keyof typeof DrawerStage];

export const WeekendSpendingCategorySetupMessageMode = { NEW: 'new', EDIT: 'edit' } as const;
export type WeekendSpendingCategorySetupMessageMode =
  (typeof WeekendSpendingCategorySetupMessageMode)[keyof typeof WeekendSpendingCategorySetupMessageMode];
