import { ScheduleType } from './billSchedules';

export const billDrilldownCopy = {
  DRILLDOWN_HEADER: 'Recurring payment',
  DRILLDOWN_SUBHEADER: 'Switch on if this is a bill or subscription',
  DRILLDOWN_SCHEDULE: 'Repeats',
  DRILLDOWN_NEXT_EXPECTED_DATE: 'Next expected',
  DRILLDOWN_NEXT_EXPECTED_AMOUNT: 'Next expected amount',
  DRILLDOWN_TRANSACTIONS: 'Bill transactions',
  DRILLDOWN_PAST_TRANSACTIONS: 'Past transactions',
  DRILLDOWN_EXPECTED_AMOUNT: 'Expected amount',
  UPDATE_EXPECTED_AMOUNT: 'Update',
  NO_AMOUNT: 'Only digits make an amount',
  UPDATE_FREQUENCY_TITLE: 'How often do you pay this bill?',
  UPDATE_FREQUENCY_CANCEL: 'Cancel',
};

const schedules: Record<ScheduleType, string> = {
  [ScheduleType.ONE_OFF]: 'One off',
  [ScheduleType.FORTNIGHTLY]: 'Biweekly',
  [ScheduleType.WEEKLY]: 'Weekly',
  [ScheduleType.QUARTERLY]: 'Quarterly',
  [ScheduleType.YEARLY]: 'Yearly',
  [ScheduleType.FOUR_WEEKLY]: 'Every 4 weeks',
  [ScheduleType.SEMI_MONTHLY]: 'Twice a month',
  [ScheduleType.MONTHLY]: 'Monthly',
  [ScheduleType.LAST_WORKING_DAY_OF_MONTH]: 'Last working day of month',
};

export const humanizeSchedule = (schedule = '') =>
  Object.hasOwn(schedules, schedule) ? schedules[schedule as ScheduleType] : 'Unknown';
