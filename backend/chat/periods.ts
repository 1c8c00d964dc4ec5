/*
 * Turns the time words of a question into a period of calendar days, and finds the period to
 * compare it with. Looking back, an ordered table of patterns is tried until one yields a period,
 * which is then cut out of the text; looking ahead, a chain of checks does the same job without
 * touching the text. Both count from the `now` they are given and expect lower-case text. Periods
 * carry days as strings, which are parsed again when a comparison is worked out from them, and
 * their names decide some of its wording and length.
 */
import {
  addDays,
  addWeeks,
  differenceInCalendarDays,
  endOfMonth,
  endOfWeek,
  isAfter,
  nextDay,
  parseISO,
  previousDay,
  setDate,
  setMonth,
  startOfMonth,
  startOfWeek,
  startOfYear,
  subDays,
  subMonths,
  subWeeks,
  subYears,
} from 'date-fns';
import { toDay } from '../money/schedule';

/** Some days, both ends included, and how they are called in a sentence: "this month", "in March". */
export type Period = { name: string; from: string; to: string };

const days = (name: string, from: Date, to: Date): Period => ({ name, from: toDay(from), to: toDay(to) });

/**
 * The position in the list is the month number that Date uses, January being 0.
 */
const monthNames =
  'january february march april may june july august september october november december'.split(' ');
/**
 * Sunday comes first, so that positions agree with getDay().
 */
const dayNames = 'sunday monday tuesday wednesday thursday friday saturday'.split(' ');
const months = monthNames.join('|');
const weekdays = dayNames.join('|');
const counts: Record<string, number> = { couple: 2, few: 3, two: 2, three: 3, four: 4, six: 6 };

/** A day as people write it: "yesterday", "last friday", "3 june", "june 3rd", "the 3rd". */
const aDay = [
  'yesterday|today',
  `(?:last )?(?:${weekdays})`,
  `(?:the )?\\d{1,2}(?:st|nd|rd|th)? (?:of )?(?:${months})`,
  `(?:${months}) (?:the )?\\d{1,2}(?:st|nd|rd|th)?`,
  '(?:the )?\\d{1,2}(?:st|nd|rd|th)',
].join('|');

/** In the words of the one who asked, with the capitals that were lost. */
const named = (words: string) =>
  words.replace(new RegExp(`\\b(?:${weekdays}|${months})\\b`, 'g'), ([first = '', ...rest]) =>
    [first.toUpperCase(), ...rest].join(''),
  );

/** "12/25" as Americans write Christmas Day, "25/12" as the British do. */
export const withMonths = (text: string, country: string) =>
  text.replace(/\b(\d{1,2})\/(\d{1,2})(?:\/\d{2,4})?\b/g, (written, first, second) => {
    const [month, day] = country === 'US' ? [first, second] : [second, first];
    // The minus turns the digits into a number. A month such as 25 has no name, and the text then
    // stays as written.
    const name = monthNames[month - 1];
    return name ? (country === 'US' ? `${name} ${day}` : `${day} ${name}`) : written;
  });

/** The latest such day: not after `limit`, and for a day of the week before it. */
function dayOf(words: string, now: Date, limit = now): Date {
  if (words === 'today') return now;
  if (words === 'yesterday') return subDays(now, 1);
  const weekday = dayNames.findIndex(name => words.includes(name));
  // previousDay never returns `limit` itself: asked on a Wednesday, "wednesday" is a week ago.
  if (weekday >= 0) return previousDay(limit, weekday as 0);
  const month = monthNames.findIndex(name => words.includes(name));
  // Without a month name the day belongs to the month of `limit`. Going to the first before
  // changing the month keeps a late day of the month out of the sum.
  const start = month < 0 ? startOfMonth(limit) : setMonth(startOfMonth(limit), month);
  const date = setDate(start, Number(/\d+/.exec(words)));
  // The date is at midnight, so today's own date is not after a `now` later in the day.
  if (!isAfter(date, limit)) return date;
  // On 17 June "the 20th" would still be to come, so it becomes 20 May; "december 25" goes back a
  // whole year instead.
  return month < 0 ? setDate(subMonths(start, 1), date.getDate()) : subYears(date, 1);
}

/**
 * A rule may match and still return undefined, which lets the later rules have a try.
 */
type Rule = [RegExp, (found: RegExpExecArray, now: Date, lastPayday?: string) => Period | undefined];

/**
 * The order matters: "since last friday" has to be read before the rule for a single day, which
 * would find just that Friday in it.
 */
const rules: Rule[] = [
  [
    /\bsince (?:my |the )?(?:last )?(?:payday|pay ?check|pay|i (?:last )?got paid)\b/,
    (_, now, lastPayday) => (lastPayday ? days('since payday', parseISO(lastPayday), now) : undefined),
  ],
  [
    /\b(?:last|past|previous) (\d+|couple|few|two|three|four|six) ?(?:of )?(day|week|month)s?\b|\b(?:(?:in|over|during) the last|past) (fortnight|week|month|year)\b/,
    ([, count = '', counted, single], now) => {
      // Number("two") is NaN and Number("") is 0, so both fall through to the words and then to 1;
      // a written 0 becomes 1 as well.
      const amount = single === 'fortnight' ? 2 : Math.max(1, Number(count) || counts[count] || 1);
      const unit = single === 'fortnight' ? 'week' : (counted ?? single);
      const from =
        unit === 'day'
          ? subDays(now, amount)
          : unit === 'week'
            ? subWeeks(now, amount)
            : subMonths(now, unit === 'year' ? 12 : amount);
      const name = amount === 1 ? `in the last ${unit}` : `in the last ${amount} ${unit}s`;
      // Today is one of the days, hence the added day: 30 days back from 17 June is 18 May, and
      // the period starts on 19 May.
      return days(name, addDays(from, 1), now);
    },
  ],
  [
    new RegExp(`\\b(?:between|from) (${aDay}) (?:and|to|until|till) (${aDay})(?= |$)`),
    ([, first = '', last = ''], now) => {
      // The end is read first because the start is looked for backwards from it.
      const to = dayOf(last, now);
      // The day after the end is the limit, so that both may be the same day. On Wednesday 17
      // June, "from tuesday to monday" ends on the 15th and starts on the 9th; counted from now,
      // Tuesday would be the 16th, after the end.
      return days(`from ${named(first)} to ${named(last)}`, dayOf(first, now, addDays(to, 1)), to);
    },
  ],
  [
    new RegExp(`\\bsince (${aDay})(?= |$)`),
    ([, day = ''], now) => days(`since ${named(day)}`, dayOf(day, now), now),
  ],
  [/\b(?:yesterday|last night)\b/, (_, now) => days('yesterday', subDays(now, 1), subDays(now, 1))],
  [/\b(?:today|tonight|so far today|this morning)\b/, (_, now) => days('today', now, now)],
  [
    /\b(this|last|at the|over the|on the)? ?weekend\b/,
    ([, which], now) => {
      // With weeks starting on Saturday this is the latest Saturday, today included.
      const saturday = startOfWeek(now, { weekStartsOn: 6 });
      const isOn = now.getDay() === 6 || now.getDay() === 0;
      // On a Sunday the 14th the latest Saturday is the 13th, part of the current weekend, so
      // "last" has to go back to the 6th. On a Wednesday the latest Saturday is already last
      // weekend's.
      const from = which === 'last' && isOn ? subWeeks(saturday, 1) : saturday;
      return days(isOn && which !== 'last' ? 'this weekend' : 'last weekend', from, addDays(from, 1));
    },
  ],
  [
    /\blast week\b/,
    (_, now) => days('last week', startOfWeek(subWeeks(now, 1)), endOfWeek(subWeeks(now, 1))),
  ],
  [/\b(?:this|the) week\b/, (_, now) => days('this week', startOfWeek(now), now)],
  [
    /\blast month\b/,
    (_, now) => days('last month', startOfMonth(subMonths(now, 1)), endOfMonth(subMonths(now, 1))),
  ],
  [/\b(?:this|the) month\b/, (_, now) => days('this month', startOfMonth(now), now)],
  [
    /\blast year\b/,
    (_, now) => days('last year', startOfYear(subYears(now, 1)), subDays(startOfYear(now), 1)),
  ],
  [/\b(?:this|the) year\b/, (_, now) => days('this year', startOfYear(now), now)],
  [
    new RegExp(`\\b(?:on )?(${aDay})(?= |$)`),
    ([, day = ''], now) => {
      const date = dayOf(day, now);
      return days(day.startsWith('last') ? named(day) : `on ${named(day)}`, date, date);
    },
  ],
  [
    // "may" and "march" are words too: they need an "in" or a "since" before them.
    new RegExp(`\\b(?:(in|for|during|since) (${months})|(${monthNames.filter(isOnlyAMonth).join('|')}))\\b`),
    ([, how, word, alone], now) => {
      const name = (word ?? alone)!;
      const month = setMonth(startOfMonth(now), monthNames.indexOf(name));
      // In June, "december" is the one of the year before.
      const start = isAfter(month, now) ? subYears(month, 1) : month;
      // The current month stops at today, so that no days to come are counted in it.
      const end = isAfter(endOfMonth(start), now) ? now : endOfMonth(start);
      return how === 'since'
        ? days(`since ${named(name)}`, start, now)
        : days(`in ${named(name)}`, start, end);
    },
  ],
];

/**
 * A function declaration, since `rules` already calls it while the module loads, before this point
 * is reached.
 */
function isOnlyAMonth(name: string) {
  return name !== 'may' && name !== 'march';
}

/** The period a text speaks of, and the text without it. */
export function findPeriod(text: string, now: Date, lastPayday?: string): { period?: Period; rest: string } {
  for (const [pattern, toPeriod] of rules) {
    const found = pattern.exec(text);
    const period = found && toPeriod(found, now, lastPayday);
    // The space keeps the words on either side apart where the period is cut out; doubled spaces
    // are then joined.
    if (period) return { period, rest: text.replace(pattern, ' ').replace(/\s+/g, ' ').trim() };
  }
  return { rest: text };
}

export const thisMonth = (now: Date) => findPeriod('this month', now).period!;

/** The coming days that a question about bills speaks of. Today's have been paid. */
export function findAhead(text: string, now: Date, payday?: string): Period | undefined {
  const tomorrow = addDays(now, 1);
  const weekday = new RegExp(`\\b(on|by|until|till|before)? ?(?:next )?(${weekdays})\\b`).exec(text);
  // Without a known payday the word is passed over and the checks below still apply.
  if (payday && /\bpayday\b|\bget paid\b/.test(text)) {
    return days('before payday', tomorrow, subDays(parseISO(payday), 1));
  }
  if (/\btomorrow\b/.test(text)) return days('tomorrow', tomorrow, tomorrow);
  if (/\bnext week\b/.test(text)) {
    return days('next week', startOfWeek(addWeeks(now, 1)), endOfWeek(addWeeks(now, 1)));
  }
  if (/\bnext month\b/.test(text)) {
    // The day after the month's end is the first of the next, whatever the length of either.
    const first = addDays(endOfMonth(now), 1);
    return days('next month', first, endOfMonth(first));
  }
  if (/\b(this|the) week\b/.test(text)) return days('for the rest of the week', tomorrow, endOfWeek(now));
  if (/\b(this|the) month\b/.test(text)) return days('for the rest of the month', tomorrow, endOfMonth(now));
  // "Last friday" and "since friday" look back, so they have no coming days.
  if (!weekday || /\b(last|since)\b/.test(text)) return undefined;
  const [, how, name = ''] = weekday;
  // nextDay is strictly later: on a Wednesday, "wednesday" is in seven days.
  const date = nextDay(now, dayNames.indexOf(name) as 0);
  if (how === 'before') return days(`before ${named(name)}`, tomorrow, subDays(date, 1));
  // On Wednesday 17 June, "by friday" covers the 18th and 19th, "before friday" the 18th, and "on
  // friday" or a bare "friday" the 19th.
  return how && how !== 'on'
    ? days(`until ${named(name)}`, tomorrow, date)
    : days(`on ${named(name)}`, date, date);
}

/**
 * Keyed by the exact names that the rules give; a name changed there silently gets the general
 * wording instead.
 */
const formerNames: Record<string, string> = {
  today: 'yesterday',
  yesterday: 'the day before',
  'this week': 'by this time last week',
  'last week': 'the week before',
  'this month': 'by this time last month',
};

/** As many days just before, for comparison; a month so far is compared with the same days of the last one. */
export function before({ from, to, name }: Period): Period {
  const [start, end] = [parseISO(from), parseISO(to)];
  const length = differenceInCalendarDays(end, start) + 1;
  // A single day on the first of a month is left out here and compared with the day before.
  if (length > 1 && start.getDate() === 1 && start.getMonth() === end.getMonth()) {
    const isWhole = toDay(endOfMonth(end)) === to;
    const earlier = subMonths(end, 1);
    // A whole month needs endOfMonth: 30 April less a month is 30 March, which would drop the
    // 31st. For a month so far, 1 to 17 June is set against 1 to 17 May, and subMonths stops at
    // the last day of a shorter month.
    return isWhole
      ? days('the month before', subMonths(start, 1), endOfMonth(earlier))
      : days(formerNames[name] ?? 'in the same days of the month before', subMonths(start, 1), earlier);
  }
  // A week so far goes back seven days, to the same weekdays: 14 to 17 June against 7 to 10 June.
  // Its own length of four would give 10 to 13 June.
  const step = name === 'this week' ? 7 : length;
  const former = length === 1 ? 'the day before' : `the ${length} days before`;
  return days(formerNames[name] ?? former, subDays(start, step), subDays(end, step));
}
