/**
 * Lists the schedules that a bill can carry and the shorter choice offered to the user.
 * Four-weekly, semi-monthly and last-working-day are valid values without being among the choices.
 */
export const ScheduleType = {
  ONE_OFF: 'one_off',
  WEEKLY: 'weekly',
  FORTNIGHTLY: 'fortnightly',
  FOUR_WEEKLY: 'four_weekly',
  SEMI_MONTHLY: 'semi_monthly',
  LAST_WORKING_DAY_OF_MONTH: 'last_working_day_of_month',
  MONTHLY: 'monthly',
  QUARTERLY: 'quarterly',
  YEARLY: 'yearly',
} as const;
/**
 * The union of the values above, so a schedule added there widens this type by itself.
 */
export type ScheduleType = (typeof ScheduleType)[keyof typeof ScheduleType];

/** What the user can choose from. */
export const billFrequencies: readonly ScheduleType[] = [
  ScheduleType.WEEKLY,
  ScheduleType.FORTNIGHTLY,
  ScheduleType.MONTHLY,
  ScheduleType.QUARTERLY,
  ScheduleType.YEARLY,
  ScheduleType.ONE_OFF,
];
