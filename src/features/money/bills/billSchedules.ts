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
export type ScheduleType = (typeof ScheduleType)[keyof typeof ScheduleType];

/** What the set-up forms offer. */
export const BillSchedule = {
  ONE_OFF: 'one_off',
  WEEKLY: 'weekly',
  FORTNIGHTLY: 'fortnightly',
  MONTHLY: 'monthly',
  QUARTERLY: 'quarterly',
  YEARLY: 'yearly',
} as const satisfies Partial<typeof ScheduleType>;
export type BillSchedule = (typeof BillSchedule)[keyof typeof BillSchedule];

export const billScheduleMap: Record<string, string | undefined> = {
  one_off: 'One off',
  weekly: 'Weekly',
  fortnightly: 'Biweekly',
  monthly: 'Monthly',
  quarterly: 'Quarterly',
  yearly: 'Yearly',
} satisfies Record<BillSchedule, string>;

export const billSchedules = Object.values(BillSchedule).map(value => ({
  label: billScheduleMap[value]!,
  value: value as string,
}));

/** What the user can choose from. */
export const billFrequencies: readonly ScheduleType[] = [
  ScheduleType.WEEKLY,
  ScheduleType.FORTNIGHTLY,
  ScheduleType.MONTHLY,
  ScheduleType.QUARTERLY,
  ScheduleType.YEARLY,
  ScheduleType.ONE_OFF,
];

/** How often a bill is paid in a month and in a year, in round figures: a year holds more weeks than twelve months. */
const payments: Record<ScheduleType, { monthly: number; yearly: number }> = {
  one_off: { monthly: 0, yearly: 0 },
  weekly: { monthly: 4, yearly: 52 },
  fortnightly: { monthly: 2, yearly: 26 },
  four_weekly: { monthly: 1, yearly: 12 },
  semi_monthly: { monthly: 2, yearly: 26 },
  last_working_day_of_month: { monthly: 1, yearly: 12 },
  monthly: { monthly: 1, yearly: 12 },
  quarterly: { monthly: 1 / 3, yearly: 4 },
  yearly: { monthly: 1 / 12, yearly: 1 },
};

/** Nothing for a schedule that this version of the app does not know. */
const savingBy = (period: 'monthly' | 'yearly') => (amount: number, schedule?: string) =>
  schedule && Object.hasOwn(payments, schedule) ? amount * payments[schedule as ScheduleType][period] : 0;

export const calculateMonthlyBillSaving = savingBy('monthly');
export const calculateYearlyBillSaving = savingBy('yearly');
