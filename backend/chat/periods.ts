import {
  addDays,
  differenceInCalendarDays,
  endOfMonth,
  endOfWeek,
  format,
  getMonth,
  isAfter,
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

const monthNames =
  'january february march april may june july august september october november december'.split(' ');
const dayNames = 'sunday monday tuesday wednesday thursday friday saturday'.split(' ');
const counts: Record<string, number> = { couple: 2, few: 3, two: 2, three: 3, four: 4, six: 6 };

type Rule = [RegExp, (found: RegExpExecArray, now: Date, lastPayday?: string) => Period | undefined];

const rules: Rule[] = [
  [
    /\bsince (?:my |the )?(?:last )?(?:payday|pay ?check|pay|i (?:last )?got paid)\b/,
    (_, now, lastPayday) => (lastPayday ? days('since payday', parseISO(lastPayday), now) : undefined),
  ],
  [
    /\b(?:in the |over the )?(?:last|past|previous) (\d+|couple|few|two|three|four|six) ?(?:of )?(day|week|month)s?\b/,
    ([, count = '', unit], now) => {
      const amount = Math.max(1, Number(count) || counts[count] || 1);
      const from =
        unit === 'day'
          ? subDays(now, amount)
          : unit === 'week'
            ? subWeeks(now, amount)
            : subMonths(now, amount);
      return days(`in the last ${amount} ${unit}${amount === 1 ? '' : 's'}`, addDays(from, 1), now);
    },
  ],
  [/\byesterday\b/, (_, now) => days('yesterday', subDays(now, 1), subDays(now, 1))],
  [/\b(?:today|tonight|so far today)\b/, (_, now) => days('today', now, now)],
  [
    /\b(this|last|at the|over the|on the)? ?weekend\b/,
    ([, which], now) => {
      const saturday = startOfWeek(now, { weekStartsOn: 6 });
      const isOn = now.getDay() === 6 || now.getDay() === 0;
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
  [/\b(?:last|past) year\b/, (_, now) => days('in the last year', addDays(subYears(now, 1), 1), now)],
  [/\b(?:this|the) year\b/, (_, now) => days('this year', startOfYear(now), now)],
  [
    new RegExp(`\\b(?:on )?(?:the )?(\\d{1,2})(?:st|nd|rd|th)? (?:of )?(${monthNames.join('|')})\\b`),
    ([, day, name = ''], now) => oneDay(Number(day), name, now),
  ],
  [
    new RegExp(`\\b(?:on )?(${monthNames.join('|')}) (?:the )?(\\d{1,2})(?:st|nd|rd|th)?\\b`),
    ([, name = '', day], now) => oneDay(Number(day), name, now),
  ],
  [
    // "may" and "march" are words too: they need an "in" or a "since" before them.
    new RegExp(
      `\\b(?:(in|for|during|since) (${monthNames.join('|')})|(${monthNames.filter(isOnlyAMonth).join('|')}))\\b`,
    ),
    ([, how, named, alone], now) => {
      const name = (named ?? alone)!;
      const month = startOfMonth(setMonth(startOfMonth(now), monthNames.indexOf(name)));
      const start = isAfter(month, now) ? subYears(month, 1) : month;
      const isCurrent = getMonth(start) === getMonth(now);
      const title = format(start, 'MMMM');
      return how === 'since'
        ? days(`since ${title}`, start, now)
        : days(`in ${title}`, start, isCurrent ? now : endOfMonth(start));
    },
  ],
  [
    new RegExp(`\\bon (${dayNames.join('|')})\\b`),
    ([, name = ''], now) => {
      const date = previousDay(now, dayNames.indexOf(name) as 0);
      return days(`on ${format(date, 'EEEE')}`, date, date);
    },
  ],
];

function oneDay(day: number, name: string, now: Date): Period {
  const date = setDate(setMonth(startOfMonth(now), monthNames.indexOf(name)), day);
  const latest = isAfter(date, now) ? subYears(date, 1) : date;
  return days(`on ${format(latest, 'd MMMM')}`, latest, latest);
}

function isOnlyAMonth(name: string) {
  return name !== 'may' && name !== 'march';
}

/** The period a text speaks of, and the text without it. */
export function findPeriod(text: string, now: Date, lastPayday?: string): { period?: Period; rest: string } {
  for (const [pattern, toPeriod] of rules) {
    const found = pattern.exec(text);
    const period = found && toPeriod(found, now, lastPayday);
    if (period) return { period, rest: text.replace(pattern, ' ').trim() };
  }
  return { rest: text };
}

export const thisMonth = (now: Date) => findPeriod('this month', now).period!;

/** As many days just before, for comparison; a month so far is compared with the same days of the last one. */
export function before({ from, to, name }: Period): Period {
  const [start, end] = [parseISO(from), parseISO(to)];
  if (start.getDate() === 1 && start.getMonth() === end.getMonth()) {
    const isWhole = toDay(endOfMonth(end)) === to;
    const earlier = subMonths(end, 1);
    return name === 'this month' && !isWhole
      ? days('by this time last month', subMonths(start, 1), earlier)
      : days('the month before', subMonths(start, 1), endOfMonth(earlier));
  }
  const length = differenceInCalendarDays(end, start) + 1;
  const step = name === 'this week' ? 7 : length;
  const called: Record<string, string> = {
    today: 'yesterday',
    yesterday: 'the day before',
    'this week': 'by this time last week',
    'last week': 'the week before',
  };
  return days(called[name] ?? `the ${length} days before`, subDays(start, step), subDays(end, step));
}
