/*
 * On request, fetches the coming holidays of each region and turns them into what the store keeps:
 * the dates, and whether one of them is near. The answer is first brought into a known shape, then
 * regions without dates are dropped, and the saga ends in either the success or the failure
 * action.
 */
import { call, put } from 'typed-redux-saga';
import { endpoint } from '@/api/endpoint';
import { textsOf } from '@/api/fields';
import { http } from '@/api/http';
import { toRecord } from '@/api/records';
import { getUpcomingHolidays } from '@/state/shared/actions';
import type { UpcomingHolidays } from '@/state/shared/sharedState';
import { takeEvery } from '@/state/workers';
import { containsDateWithinXDays } from '@/utils/dates';

type HolidaysByRegion = Record<string, string[]>;

export const holidaysApi = {
  // The answer is taken as unknown. A region whose dates can't be read gets an empty list, so it
  // costs only itself and not the whole answer.
  getUpcomingHolidays: () =>
    endpoint(
      http.get<unknown>('/api/v1/upcoming_holidays'),
      (answer): HolidaysByRegion =>
        Object.fromEntries(
          Object.entries(toRecord(answer)).map(([region, dates]) => [region, textsOf(dates) ?? []]),
        ),
      error => error,
    ),
};

/** The regions that have holidays ahead. The window counts the day itself and the last day in. */
export const extractHolidaysData = (holidays: HolidaysByRegion, day: Date, days: number): UpcomingHolidays =>
  Object.fromEntries(
    Object.entries(holidays)
      .filter(([, dates]) => dates.length > 0)
      .map(([region, dates]) => [
        region,
        { upcomingDates: dates, holidayInNextSevenDays: containsDateWithinXDays(dates, day, days) },
      ]),
  );

function* getUpcomingHolidaysRequest() {
  const { data, errors } = yield* call(holidaysApi.getUpcomingHolidays);
  // An answer without regions is still an object, so it counts as success with nothing in it.
  yield* put(
    data
      ? getUpcomingHolidays.success(extractHolidaysData(data, new Date(), 7))
      : getUpcomingHolidays.failure(errors),
  );
}

export function* holidaysWorker() {
  yield* takeEvery(getUpcomingHolidays.request, getUpcomingHolidaysRequest);
}
