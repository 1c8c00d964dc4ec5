import isDeepEqual from 'fast-deep-equal';
import { useState } from 'react';
import { selectRecurringPaymentSchedule } from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { type ScheduleForm, toForm, withFittingDate } from './scheduleForm';

/** What the user enters, over the schedule that there is. Only a schedule that has changed takes its place. */
export function useScheduleForm() {
  const schedule = useAppSelector(selectRecurringPaymentSchedule, isDeepEqual);
  const [followed, setFollowed] = useState(schedule);
  const [form, setForm] = useState(() => toForm(schedule));
  if (schedule !== followed) {
    setFollowed(schedule);
    if (schedule) setForm(toForm(schedule));
  }
  const change = (changes: Partial<ScheduleForm>) => setForm(current => ({ ...current, ...changes }));
  return { schedule, form: withFittingDate(form), change };
}
