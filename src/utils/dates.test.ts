/*
 * Runs the date helpers in three time zones against one set of expectations, written as local
 * times. Dates go in as texts and mostly come back as texts, which keeps the tables independent of
 * the zone; `day` reads a text through `readDate` where a `Date` is needed. Only the first test
 * starts from a fixed instant and so needs an answer for each zone.
 */
import * as dates from './dates';
import { describeInTimeZones } from './testing/timeZone';

// Texts without an offset are local times, so one table holds in every zone. Santiago has days that begin at
// 01:00; Auckland is ahead of UTC, Los Angeles behind.
const ZONES = {
  'America/Los_Angeles': '03-04 18:30',
  'America/Santiago': '03-04 23:30',
  'Pacific/Auckland': '03-05 15:30',
};

const day = (text: string) => dates.readDate(text);
const values = (options: dates.PickerOption[]) => options.map(({ value }) => value);

describeInTimeZones(Object.keys(ZONES), timeZone => {
  it('shows an instant in the local time of the zone', () => {
    expect(dates.formatDate('2024-03-05T02:30:00Z', 'MM-DD HH:mm')).toBe(
      ZONES[timeZone as keyof typeof ZONES],
    );
    expect(dates.formatDate(Date.UTC(2024, 2, 5, 2, 30), 'MM-DD HH:mm')).toBe(
      ZONES[timeZone as keyof typeof ZONES],
    );
  });

  // A slashed date is reordered to ISO form before it is read, and "Tue Mar 05 2024 14:07:00"
  // falls through to the platform's parser. 31 February must not get that far in either notation,
  // or it would print as a day in March.
  it.each([
    [
      '2024-03-05T14:07',
      'YYYY MM MMM MMMM D DD Do d ddd dddd HH:mm',
      '2024 03 Mar March 5 05 5th 2 Tue Tuesday 14:07',
    ],
    ['2024-03-10', 'd dddd HH:mm', '0 Sunday 00:00'],
    ['1990-02-28', dates.US_DOB_DATE_FORMAT, '02/28/1990'],
    ['02/28/1990', dates.API_DATE_FORMAT, '1990-02-28'],
    ['Tue Mar 05 2024 14:07:00', dates.SHORT_DAY_MONTH_DATE_YEAR_FORMAT, 'Tue Mar 05, 2024'],
    ['2024-03-05', undefined, 'Mar 5th'],
    ['2024-02-31', undefined, ''],
    ['02/31/2024', undefined, ''],
    ['soon', undefined, ''],
  ])('writes %s as %s: %s', (date, pattern, text) => {
    expect(dates.formatDate(date, pattern)).toBe(text);
  });

  it('gives each day of the month its ordinal', () => {
    const ordinals = Array.from({ length: 31 }, (_, index) =>
      dates.formatDate(new Date(2024, 0, index + 1), 'Do'),
    );
    const endings = { 1: 'st', 2: 'nd', 3: 'rd', 21: 'st', 22: 'nd', 23: 'rd', 31: 'st' } as Record<
      number,
      string
    >;
    expect(ordinals).toEqual(ordinals.map((_, index) => `${index + 1}${endings[index + 1] ?? 'th'}`));
  });

  it('sorts, groups and filters records by their dates', () => {
    const records = ['2024-03-31', '2024-03-01', '2024-04-01', '2024-02-29'].map(date => ({ date }));
    const march = ['2024-03-31', '2024-03-01'].map(date => ({ date }));
    expect(dates.isBetweenDates(records, '2024-03-01', '2024-03-31')).toEqual(march);
    expect(dates.isBeforeDate(records, '2024-03-01')).toEqual([{ date: '2024-02-29' }]);
    // The March records come in twice and still give four keys, in the order of the list. This has
    // to run before `getNewestItem`, which sorts `records` itself, as the check of `records[0]`
    // shows.
    expect(Object.keys(dates.groupItemsByDate([...records, ...march]))).toEqual(
      records.map(({ date }) => date),
    );
    expect(dates.getNewestItem(records)).toEqual({ date: '2024-04-01' });
    expect(records[0]).toEqual({ date: '2024-02-29' });
    expect(dates.sortByDate(records, 'date', 'descending')[0]).toEqual({ date: '2024-04-01' });
    expect(dates.getNewestItem([])).toBeNull();
  });

  // Both border days count in full, up to the last millisecond. With the borders swapped, only the
  // time from the end of 1 March to the start of 31 March would match, so noon on either border
  // day is outside.
  it.each([
    ['2024-03-01T00:00', '2024-03-01', '2024-03-31', true],
    ['2024-03-31T23:59:59.999', '2024-03-01', '2024-03-31', true],
    ['2024-04-01T00:00', '2024-03-01', '2024-03-31', false],
    ['2024-03-01T12:00', '2024-03-31', '2024-03-01', false],
    ['2024-03-31T12:00', '2024-03-31', '2024-03-01', false],
    ['never', '2024-03-01', '2024-03-31', false],
  ])('finds %s in the days from %s to %s: %s', (date, from, to, isInside) => {
    expect(dates.itemIsBetweenDates(date, from, to)).toBe(isInside);
  });

  it.each([
    [['2024-03-05'], true],
    [['2024-03-04T23:59:59', '2024-03-12T23:59:59'], true],
    [['2024-03-04', '2024-03-13'], false],
  ])('looks for %s in the week after 5 March: %s', (listed, isFound) => {
    expect(dates.containsDateWithinXDays(listed, day('2024-03-05T18:00'), 7)).toBe(isFound);
  });

  it.each([
    ['2024-03-05T23:59:59.999', '2024-03-05T08:00', false],
    ['2024-03-06T00:00', '2024-03-05T08:00', true],
  ])('at %s the day of %s is over: %s', (now, challengeEnd, isOver) => {
    expect(dates.isBeforeEndOfDayOnDate(now, challengeEnd)).toBe(isOver);
  });

  // Eighteen years before the given moment is 2006-03-05T00:00, and a birth at exactly that time
  // is old enough. An unreadable date compares as false, which the negation in `isUnderAge` turns
  // into true.
  it.each([
    ['2006-03-05', false],
    ['2006-03-06', true],
    ['2030-01-01', true],
    ['1990-02-31', true],
    ['', true],
    ['none of your business', true],
  ])('takes someone born on "%s" for under 18: %s', (dateOfBirth, isUnderAge) => {
    expect(dates.isUnderAge(18, '2024-03-05T00:00', dateOfBirth)).toBe(isUnderAge);
  });

  it('begins days where the clocks skip midnight, as Santiago did on 15 October 2006 and 8 September 2024', () => {
    expect(dates.isUnderAge(18, '2024-10-15T00:00', '2006-10-15')).toBe(false);
    // The week starts on Sunday 8 September, which begins at 01:00 in Santiago. Carrying that hour
    // over to Wednesday would give 01:00 on the 11th, later than 00:30, and so offer today;
    // `startOfDay` brings it back to midnight.
    expect(values(dates.getBiweeklyDates(3, '2024-09-11T00:30'))[0]).toBe('2024-09-18');
  });

  // Rows come in pairs around half a unit: 83 / 168 rounds to 0 weeks, so 3 days remain, while 84
  // / 168 is 0.5 and rounds up to 1 week. Hours are rounded down first, hence 11 for 11.9.
  it.each([
    [0.9, 'hour', 0],
    [11.9, 'hour', 11],
    [12, 'day', 1],
    [83, 'day', 3],
    [84, 'week', 1],
    [359, 'week', 2],
    [360, 'month', 1],
    [4382, 'month', 6],
    [4383, 'year', 1],
  ])('calls %s hours %s %s', (hours, unit, value) => {
    const date = day('2024-03-05');
    const later = new Date(date.getTime() + hours * 3_600_000);
    expect(dates.getNaturalTimeUnit(date, later)).toEqual({ unit, value });
    expect(dates.getNaturalTimeUnit(later, date)).toEqual({ unit, value });
  });

  it('offers the next eight Wednesdays, across a change of the clocks, but not today', () => {
    // 6 March is itself a Wednesday. Its midnight lies before 15:00 and drops out, which is why
    // nine candidates are made to leave eight.
    const options = dates.getBiweeklyDates(3, '2024-03-06T15:00');
    expect(options[0]).toEqual({ label: 'Wednesday, Mar 13', value: '2024-03-13' });
    expect(values(options).slice(1)).toEqual([
      '2024-03-20',
      '2024-03-27',
      '2024-04-03',
      '2024-04-10',
      '2024-04-17',
      '2024-04-24',
      '2024-05-01',
    ]);
    expect(values(dates.getBiweeklyDates(5, '2024-03-06T15:00'))[0]).toBe('2024-03-08');
    expect([dates.getBiweeklyDates(0), dates.getBiweeklyDates(6)]).toEqual([[], []]);
  });

  it('offers the weekdays of the first 28 days of next month', () => {
    const options = values(dates.getMonthlyDates('2024-01-31T23:00'));
    expect([options.length, options[0], options.at(-1)]).toEqual([20, '2024-02-01', '2024-02-28']);
  });

  it('offers the weekdays of a range, its last day included, or of a month', () => {
    expect(
      values(dates.getRangeOfWeekDays({ initialDate: '2024-09-05T18:00', endDate: '2024-09-10' })),
    ).toEqual(['2024-09-05', '2024-09-06', '2024-09-09', '2024-09-10']);
    // One month after 31 January is 29 February, the nearest day there is, and it is not included:
    // 29 days, from 31 January to 28 February.
    const month = dates.getRangeOfWeekDays({
      initialDate: '2024-01-31',
      omitDay: () => false,
      labelDateFormat: 'D',
      valueDateFormat: 'MM/DD',
    });
    expect([month.length, month[0], month.at(-1)]).toEqual([
      29,
      { label: '31', value: '01/31' },
      { label: '28', value: '02/28' },
    ]);
  });

  it('lists the days of an interval as dates print', () => {
    // Four calendar days are touched, but the steps keep the start's noon, and noon on 2 April is
    // past the end at 11:00.
    const days = dates.getDatesBetweenInterval(day('2024-03-30T12:00'), day('2024-04-02T11:00'));
    expect(days).toEqual(
      ['2024-03-30T12:00', '2024-03-31T12:00', '2024-04-01T12:00'].map(text => String(day(text))),
    );
  });

  it.each([
    ['2023-03-03', '2024-03-09', 'March 3 - 9'],
    ['2024-03-28', '2024-04-03', 'March 28 - April 3'],
  ])('writes the range from %s to %s as %s', (start, end, text) => {
    expect(dates.formatSimpleDateRange(start, end)).toBe(text);
  });

  it('finds its way around midnight, months and zones', () => {
    expect(dates.previousMonthAsWord(day('2024-03-31'))).toBe('February');
    expect(dates.previousMonthAsWord(day('2024-01-15'))).toBe('December');
    // Los Angeles moves its clocks on 10 March, so adding 48 hours in place of two calendar days
    // would miss midnight there.
    expect(dates.addDaysToTimestamp('2024-03-09T17:00', 2)).toBe(day('2024-03-11').getTime());
    expect(dates.addDaysToTimestamp('2024-03-01T17:00', -1)).toBe(day('2024-02-29').getTime());
    expect(dates.getUTCDate(new Date('2024-03-05T00:00:00Z'))).toEqual(day('2024-03-05'));
    expect(dates.getDay('2024-03-10')).toBe(0);
    expect(dates.getDayOfMonth('2024-03-31T23:59')).toBe(31);
    expect(dates.getDayNumberFromDate('2024-03-05')).toBe('05');
    expect(dates.getFirstCharacterOfMonth('2024-03-05')).toBe('M');
    expect(dates.getCurrentDayOfWeek('2024-03-05')).toBe('Tuesday');
    expect(
      ['T11:59', 'T12:00', 'T17:59', 'T18:00'].map(time => dates.getCurrentDayPeriod(`2024-03-05${time}`)),
    ).toEqual(['morning', 'afternoon', 'afternoon', 'evening']);
  });

  it('compares with the current month', () => {
    jest.useFakeTimers({ now: day('2024-02-10T12:00') });
    expect(['2019-02-01', '2024-03-01'].map(dates.isCurrentMonth)).toEqual([true, false]);
    expect(
      ['2024-02-29T23:00', '2024-02-28', '2023-02-28', '2024-03-31'].map(dates.isLastDayInMonth),
    ).toEqual([true, false, false, false]);
    jest.useRealTimers();
  });
});

it('adds an "s" unless there is exactly one', () => {
  expect([0, 1, 2].map(count => dates.singularOrPlural('day', count))).toEqual(['0 days', '1 day', '2 days']);
});
