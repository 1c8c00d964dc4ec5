/*
 * Reads the ways people name days, weeks, months, seasons and feasts, as a table of pattern
 * sources, each with a reader. A reader gets the captured groups and the moment of asking, and
 * returns the period that has been, the one to come, or both, since the same words can mean
 * either. What recurs every year goes through one helper that picks the year, and follow-up
 * questions are counted from the period of the question before. The patterns are put together from
 * shared pieces with one capturing group each, so a group added to a piece shifts what the readers
 * receive.
 */
import {
  addDays,
  differenceInCalendarDays,
  getDay,
  getDaysInMonth,
  parseISO,
  subDays,
  subMonths,
  subYears,
} from 'date-fns';
import { toDay } from '../../money/schedule';
import { ago, before, days, type Period, rolling, type Unit, whole } from './periods';
import { capital } from './words';

/** What times are counted from. */
export type Moment = {
  now: Date;
  /**
   * Both paydays are optional ISO days; without one, the payday readers leave that side of the
   * answer out.
   */
  lastPayday?: string;
  nextPayday?: string;
  /** The first day of which anything is known. */
  firstDay?: string;
  /** What the question before was about: "and the month before?" */
  former?: Period;
  /** And what it asked to come: "and after that?" */
  formerAhead?: Period;
};

/** The same words may speak of what was and of what comes: "on Friday", "this month". */
export type Time = { past?: Period; ahead?: Period };

/**
 * Positions are Date's month numbers. The first three letters have to stay unique, because indexIn
 * looks at no more than those.
 */
export const monthNames =
  'january february march april may june july august september october november december'.split(' ');
const dayNames = 'sunday monday tuesday wednesday thursday friday saturday'.split(' ');

// "May I" asks for leave, and nobody sat on a Saturday.
const MONTH = `(${monthNames.join('|').replace('|may', '')}|may(?! (?:i|we|you|it|they|be|have|need|not|also|as)\\b)|jan|feb|mar|apr|jun|jul|aug|sept|sep|oct|nov|dec)s?`;
/**
 * The short "sat" and "sun" count just after words such as "on" or "last"; elsewhere they are left
 * as ordinary words.
 */
const DAY = `(${dayNames.join('|')}|mon|tues|tue|weds|wed|thurs|thur|thu|fri|(?<=(?:on|last|this|next|since|until|by|and|or|to|fri) )(?:sat|sun))`;
/**
 * Covers the years 2010 to 2029, and years named from the present one.
 */
const YEAR = '(?:of )?(20[12]\\d|last year|this year|next year)';
const COUNT = '(\\d+|an?|couple|few|several)(?: of)?';
const UNIT = '(day|night|week|fortnight|month|quarter|year)s?';
const WHICH = '(last|past|previous|this|current|next|coming|following)';
const DATE = '(\\d{1,2})(?:st|nd|rd|th)?';
/**
 * Here the ending is required, so that a bare number is not taken for a day of the month.
 */
const NTH = '(\\d{1,2})(?:st|nd|rd|th)';

const counts: Record<string, number> = { a: 1, an: 1, couple: 2, few: 3, several: 4 };
/**
 * Missing text and "0" both count as 1. Other words have to be in the table, or the result is NaN.
 */
const countOf = (text = '') => counts[text] ?? Math.max(1, Number(text));
const offsets: Record<string, number> = {
  last: -1,
  past: -1,
  previous: -1,
  next: 1,
  coming: 1,
  following: 1,
};
/**
 * The first word decides, so "last month" gives -1; "this", "the" and no word at all give 0.
 */
const offsetOf = (text = '') => offsets[text.split(' ')[0]!] ?? 0;

/**
 * Three letters are enough for "sept" or "tues". Empty text fits the first name, so pass a word
 * that has matched.
 */
const indexIn = (names: string[], text = '') => names.findIndex(name => name.startsWith(text.slice(0, 3)));
/**
 * For words that mean the same days whichever way the question looks.
 */
const both = (period: Period): Time => ({ past: period, ahead: period });

const ordinal = (day: number) => {
  // Digits from 4 to 9 find nothing in the list and get "th" below.
  const ending = ['th', 'st', 'nd', 'rd'][day % 10];
  // The days from 4 to 20 take "th", which covers 11, 12 and 13; 21 and 22 go back to "st" and
  // "nd".
  return `${day}${(day < 4 || day > 20) && ending ? ending : 'th'}`;
};

/** "Fortnights" are pairs of weeks, and nights are days. */
const measure = (count: string | undefined, unit = ''): [Unit, number] =>
  unit === 'fortnight'
    ? ['week', 2 * countOf(count)]
    : [unit === 'night' ? 'day' : (unit as Unit), countOf(count)];

/** Keeps the one that "last" or "next" means. */
const pick = ({ past, ahead }: Time, which?: string): Time =>
  offsetOf(which) < 0 ? { past } : offsetOf(which) > 0 ? { ahead } : { past, ahead };

/** What comes back every year: in the year that is named, or the latest and the next. */
function yearly(
  now: Date,
  { which, year: named }: { which?: string; year?: string },
  name: string,
  spanIn: (year: number) => [Date, Date?],
): Time {
  const present = now.getFullYear();
  if (named) {
    // Number("last year") is NaN, so the words fall through to an offset from the present year.
    const year = Number(named) || present + offsetOf(named);
    return both(days(`${name} ${year}`, ...spanIn(year)));
  }
  // A feast of one day gives no end, and its start serves as both.
  const [from, to = from] = spanIn(present);
  const at = (year: number) => days(name, ...spanIn(year));
  // The end is at midnight, so it is compared by day; otherwise the last day would be over as soon
  // as it began.
  const isOn = from <= now && toDay(to) >= toDay(now);
  // In June, "last June" is a year ago.
  if (isOn && offsetOf(which) < 0) return { past: days(`${name} ${present - 1}`, ...spanIn(present - 1)) };
  // What has begun this year counts as past even while it lasts. In June 2026, "december" is that
  // of 2025 and "june" the current month.
  const past = at(from > now ? present - 1 : present);
  // On its last day a period is no longer ahead: asked on Christmas Day, the next one is a year
  // away. A month still running is both past and ahead.
  return pick({ past, ahead: at(toDay(to) <= toDay(now) ? present + 1 : present) }, which);
}

/**
 * Ends on the day before the month that follows. Date carries months above 11 into the next year,
 * so winter, month 11 with a length of 3, ends on the last day of February.
 */
const monthSpan =
  (month: number, length = 1) =>
  (year: number): [Date, Date] => [new Date(year, month, 1), subDays(new Date(year, month + length, 1), 1)];
const dateIn =
  (month: number, day: number) =>
  (year: number): [Date] => [new Date(year, month, day)];
/**
 * The year is named just when it differs from the present one.
 */
const inMonth = (date: Date, now: Date) =>
  `in ${capital(monthNames[date.getMonth()])}${date.getFullYear() === now.getFullYear() ? '' : ` ${date.getFullYear()}`}`;

const christmas = (year: number): [Date, Date] => [new Date(year, 11, 24), new Date(year, 11, 26)];
/** The fourth Thursday of November. */
const thanksgiving = (year: number) => new Date(year, 10, 22 + ((11 - getDay(new Date(year, 10, 1))) % 7));
/**
 * 1 September 2026 is a Tuesday, so (8 - 2) % 7 adds 6 and gives the 7th; if the first is a
 * Monday, nothing is added.
 */
const firstMonday = (year: number, month: number) =>
  new Date(year, month, 1 + ((8 - getDay(new Date(year, month, 1))) % 7));
/** From Good Friday to the Monday: the Sunday follows the first full moon of spring, as the church reckons it. */
function easter(year: number): [Date, Date] {
  const century = Math.floor(year / 100);
  // The correction that century years and the moon's drift need; it comes to 24 for every year
  // from 1900 to 2199.
  const shift = (15 + century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25)) % 30;
  // For 2026, the year's remainder is 12 and (19 * 12 + 24) % 30 is 12: a full moon twelve days
  // after 21 March, on 2 April.
  const age = (19 * (year % 19) + shift) % 30;
  // Keeps the full moon from falling later than 18 April, and keeps two years of the same 19-year
  // cycle from sharing its last dates.
  const moon = age - (age === 29 || (age === 28 && year % 19 > 10) ? 1 : 0);
  const full = new Date(year, 2, 21 + moon);
  // Strictly after the full moon: one on a Sunday moves Easter a week on. Thursday 2 April 2026
  // leads to Sunday 5 April.
  const sunday = addDays(full, 7 - getDay(full));
  return [subDays(sunday, 2), addDays(sunday, 1)];
}
/**
 * Longer names have to stand before the shorter ones they begin with, since both the pattern and
 * the lookup take the first that fits: "christmas" placed first would hide "christmas day".
 */
const feasts: Record<string, [name: string, spanIn: (year: number) => [Date, Date?]]> = {
  'christmas day': ['on Christmas Day', dateIn(11, 25)],
  'christmas eve': ['on Christmas Eve', dateIn(11, 24)],
  christmas: ['over Christmas', christmas],
  xmas: ['over Christmas', christmas],
  'easter weekend': ['over Easter', easter],
  easter: ['over Easter', easter],
  'boxing day': ['on Boxing Day', dateIn(11, 26)],
  'new years eve': ['on New Year’s Eve', dateIn(11, 31)],
  'new year eve': ['on New Year’s Eve', dateIn(11, 31)],
  'new year': ['on New Year’s Day', dateIn(0, 1)],
  valentine: ['on Valentine’s Day', dateIn(1, 14)],
  halloween: ['on Halloween', dateIn(9, 31)],
  thanksgiving: ['on Thanksgiving', year => [thanksgiving(year)]],
  'independence day': ['on Independence Day', dateIn(6, 4)],
  'labor day': ['on Labor Day', year => [firstMonday(year, 8)]],
  'memorial day': ['on Memorial Day', year => [subDays(firstMonday(year, 5), 7)]],
  'black friday': ['on Black Friday', year => [addDays(thanksgiving(year), 1)]],
};
const seasons: typeof feasts = {
  spring: ['in the spring', monthSpan(2, 3)],
  summer: ['in the summer', monthSpan(5, 3)],
  autumn: ['in the autumn', monthSpan(8, 3)],
  fall: ['in the fall', monthSpan(8, 3)],
  winter: ['in the winter', monthSpan(11, 3)],
};
/**
 * Seasons need a word such as "in" or "last" before them, because "fall" and "spring" are also
 * ordinary words.
 */
const FEAST = `((?:${Object.keys(feasts).join('|')})(?:s|s? day)?|(?<=(?:last|this|next|the|in|since|by|until|over|during|before) )(?:${Object.keys(seasons).join('|')}))`;

/** The last Saturday and Sunday are the ones of now, if it is one of them. */
function weekend({ now }: Moment, which?: string): Time {
  // Saturday goes back 0 days, Sunday 1 and Wednesday 4.
  const saturday = subDays(now, (getDay(now) + 1) % 7);
  // Sunday is 0 and Saturday 6, the two days that 6 divides.
  const isOn = getDay(now) % 6 === 0;
  const at = (name: string, weeks: number) =>
    days(name, addDays(saturday, 7 * weeks), addDays(saturday, 7 * weeks + 1));
  const present = at('this weekend', 0);
  if (offsetOf(which) < 0) return { past: at('last weekend', isOn ? -1 : 0) };
  if (offsetOf(which) > 0) return { ahead: at('next weekend', 1) };
  // During a weekend both sides are the current one; on other days they are the one just gone and
  // the one coming.
  return { past: isOn ? present : at('last weekend', 0), ahead: isOn ? present : at('at the weekend', 1) };
}

/** "The 15th", "the first of next month" */
function dayOfMonth({ now }: Moment, day: number, which?: string): Time | undefined {
  if (day < 1 || day > 31) return undefined;
  const at = (offset: number) => {
    const first = parseISO(whole('month', offset, now, '').from);
    // Capped at the length of the month, so that asking for day 31 finds the last day of any
    // month.
    const date = addDays(first, Math.min(day, getDaysInMonth(first)) - 1);
    return days(`on the ${ordinal(day)}${offsetOf(which) ? ` of ${which}` : ''}`, date);
  };
  if (offsetOf(which)) return both(at(offsetOf(which)));
  // ISO days sort as text. Today counts as past: on 17 June, "the 17th" is today or 17 July, and
  // "the 20th" is 20 May or 20 June.
  const isPast = at(0).from <= toDay(now);
  return { past: at(isPast ? 0 : -1), ahead: at(isPast ? 1 : 0) };
}

/**
 * The whole match comes first, then the groups, undefined where a group took no part.
 */
type Found = (string | undefined)[];
type Rule = [pattern: string, read: (found: Found, moment: Moment) => Time | undefined];

/** How people call days, weeks, months and years. The first one that fits at a word reads it. */
export const calendar: Rule[] = [
  [
    'same week last (month|year)',
    ([, unit], { now }) =>
      both(
        whole(
          'week',
          0,
          unit === 'year' ? subYears(now, 1) : subMonths(now, 1),
          `in the same week last ${unit}`,
        ),
      ),
  ],
  ['day before yesterday', (_, { now }) => both(whole('day', -2, now, 'the day before yesterday'))],
  [
    'yesterdays?(?: (?:morning|afternoon|evening|night))?|last nights?',
    (_, { now }) => both(whole('day', -1, now, 'yesterday')),
  ],
  [
    'todays?|tonights?|this (?:morning|afternoon|evening)|(?<=(?:to|until) )now',
    (_, { now }) => both(whole('day', 0, now, 'today')),
  ],
  ['day after tomorrow', (_, { now }) => both(whole('day', 2, now, 'the day after tomorrow'))],
  [
    'tomorrow(?: (?:morning|afternoon|evening|night))?',
    (_, { now }) => both(whole('day', 1, now, 'tomorrow')),
  ],
  ['other day|lately|recently|these days|of late', (_, { now }) => both(rolling('day', -30, now))],
  [
    'all time|ever(?= |$)|since (?:i joined|forever|day 1|(?:very )?(?:start|beginning)|ive known you)',
    (_, { now, firstDay }) =>
      firstDay ? both(days('since I’ve known you', parseISO(firstDay), now)) : undefined,
  ],
  [
    `(?:same|this) (?:time|month|week) last ${UNIT}|${COUNT} ${UNIT} (?:ago|back|earlier)`,
    ([, last, count, counted], { now }) => {
      // The "last" form has no count and stands for one unit back.
      const [unit, amount] = measure(count ?? '1', last ?? counted);
      if (last === 'year')
        return both({ ...ago('month', 12, now, ''), name: inMonth(addDays(now, -365), now) });
      const period = ago(unit, amount, now, amount === 1 ? `a ${unit} ago` : `${amount} ${unit}s ago`);
      const first = parseISO(period.from);
      if (unit === 'month') return both({ ...period, name: inMonth(first, now) });
      return both(unit === 'year' ? { ...period, name: `in ${first.getFullYear()}` } : period);
    },
  ],
  [
    '(day|week|month|year|weekend) (before|after) (?:last|next)(?: (?:one|week|month|year|weekend))?',
    ([, unit, side], moment) => {
      const isPast = side === 'before';
      const name = `the ${unit} ${side} ${isPast ? 'last' : 'next'}`;
      if (unit !== 'weekend') return both(whole(unit as Unit, isPast ? -2 : 2, moment.now, name));
      // Moves the present by a week and asks again: from Wednesday 17 June, the weekend before
      // last is that of 6 June.
      const { past, ahead } = weekend(
        { now: addDays(moment.now, isPast ? -7 : 7) },
        isPast ? 'last' : 'next',
      );
      // Asked with "last" or "next", weekend() fills one side only, so one of the two is there.
      return both({ ...(past ?? ahead)!, name });
    },
  ],
  [
    // After a question about March this is February.
    '(day|week|month|year) (?:before|prior)(?: (?:that|then))?(?= ?$)',
    ([, unit], { now, former }) => {
      const start = former ? parseISO(former.from) : now;
      const period = whole(unit as Unit, -1, start, `the ${unit} before`);
      return both(unit === 'month' ? { ...period, name: inMonth(parseISO(period.from), now) } : period);
    },
  ],
  [
    'weekend (?:before|prior)(?: (?:that|then))?(?= ?$)',
    (_, { now, former }) => {
      const start = former ? parseISO(former.from) : now;
      // A Sunday counts as 7 to reach the one before. From Saturday 13 June, six days back is
      // Sunday the 7th, so the weekend starts on the 6th.
      const sunday = subDays(start, getDay(start) || 7);
      return { past: days('the weekend before', subDays(sunday, 1), sunday) };
    },
  ],
  [
    // "What was my balance last Friday? And the Friday before?"
    `${DAY} (?:before|prior)(?: (?:that|then))?(?= ?$)`,
    ([, name], { now, former }) => {
      const start = former ? parseISO(former.from) : now;
      // Always 1 to 7 days back: from a Friday, "the Friday before" is 7 and "the Thursday before"
      // is 1.
      const back = ((getDay(start) - indexIn(dayNames, name) + 6) % 7) + 1;
      return {
        past: days(`on ${capital(dayNames[indexIn(dayNames, name)])} the week before`, subDays(start, back)),
      };
    },
  ],
  [
    'one (?:before|prior)(?: that)?(?= ?$)',
    (_, { former }) => {
      if (!former) return {};
      // Before a weekend or a Friday comes another one.
      if (!new RegExp(`weekend|${dayNames.join('|')}`, 'i').test(former.name))
        return { past: before(former) };
      // Seven days keep the weekday. Stepping back by the period's own length would turn a Friday
      // into a Thursday.
      const [first, last] = [former.from, former.to].map(day => subDays(parseISO(day), 7));
      // An earlier "the week before" is removed first, so that asking again and again does not
      // pile it up.
      const name = /weekend/.test(former.name)
        ? 'the weekend before'
        : `${former.name.replace(/ the week before$/, '')} the week before`;
      return { past: days(name, first!, last) };
    },
  ],
  [
    'after (?:that|then|those)(?= ?$)',
    (_, { formerAhead }) => {
      if (!formerAhead) return {};
      const [first, last] = [parseISO(formerAhead.from), parseISO(formerAhead.to)];
      const length = differenceInCalendarDays(last, first) + 1;
      // At least a week: after a single day, 18 June, come 19 to 25 June; a longer period is
      // followed by one as long.
      return { ahead: days('after that', addDays(last, 1), addDays(last, Math.max(7, length))) };
    },
  ],
  [
    '(?:when|(?:the )?day) (?:i|we) (?:last )?got (?:paid|(?:my )?(?:last )?(?:pay|wages|salary|paycheck))|(?<=\\S )when (?:i|we) get paid|(?<=\\bon (?:my |the )?)(?:last )?pay ?day',
    (_, { lastPayday, nextPayday }) => ({
      past: lastPayday ? days('on payday', parseISO(lastPayday)) : undefined,
      ahead: nextPayday ? days('on payday', parseISO(nextPayday)) : undefined,
    }),
  ],
  [
    'day (before|after) (?:my |the )?(?:last |next )?(?:pay ?day|i (?:got|get) paid)',
    ([, side], { lastPayday, nextPayday }) => {
      const beside = (day?: string) =>
        day ? days(`the day ${side} payday`, addDays(parseISO(day), side === 'before' ? -1 : 1)) : undefined;
      return { past: beside(lastPayday), ahead: beside(nextPayday) };
    },
  ],
  [
    // The weekends themselves are named by the word that follows.
    `(?:last|past|previous) ${COUNT}(?= weekends)`,
    ([, count], { now }) => both(rolling('week', -countOf(count), now)),
  ],
  [
    `(?:last|past|previous|prior) ${COUNT} (?:hours?|${UNIT})`,
    ([, count, unit], { now }) => {
      // Hours reach into a day more than they fill: 24 hours asked at noon touch today and
      // yesterday, so they count as 2 days, and 48 hours as 3.
      const [counted, amount] = unit
        ? measure(count, unit)
        : (['day', Math.ceil(countOf(count) / 24) + 1] as const);
      return both(rolling(counted, -amount, now));
    },
  ],
  [
    `(?:next|coming|following) ${COUNT} ${UNIT}|next (fortnight)`,
    ([, count, counted, fortnight], { now }) => {
      const [unit, amount] = measure(count ?? '1', counted ?? fortnight);
      return both(rolling(unit, amount, now));
    },
  ],
  [
    `(?:(?<=(?:in|over|during|within) the )last|past) ${UNIT}|this past ${UNIT}|last (fortnight)`,
    ([, one, other, fortnight], { now }) => {
      const [unit, amount] = measure('1', one ?? other ?? fortnight);
      return both(rolling(unit, -amount, now));
    },
  ],
  [
    `(?<=(?:in|within) )${COUNT} ${UNIT}(?: time)?`,
    ([, count, counted], { now }) => {
      const [unit, amount] = measure(count, counted);
      // "In two weeks" may look back or ahead, so both are given.
      return { past: rolling(unit, -amount, now), ahead: rolling(unit, amount, now) };
    },
  ],
  [
    `${WHICH} (?:whole |entire |calendar |full )?(week|month|quarter|year)s?(?: (?:so far|to date))?`,
    ([, which, unit], { now }) => {
      const offset = offsetOf(which);
      // The offset picks the word, so "past week" and "previous week" are both called "last week".
      return both(whole(unit as Unit, offset, now, `${['last', 'this', 'next'][offset + 1]} ${unit}`));
    },
  ],
  [
    '(?:rest of (?:the |this )?|later this |all |(?<=the )(?:whole |entire )?)(week|month|quarter|year)(?! (?:before|after|of))|(week|month|year) to date|(mtd|ytd)',
    ([, one, other, short], { now }) => {
      const unit = (one ?? other ?? (short === 'ytd' ? 'year' : 'month')) as Unit;
      return both(whole(unit, 0, now, `this ${unit}`));
    },
  ],
  [`(?:${WHICH} )?weekend`, ([, which], moment) => weekend(moment, which)],
  [
    `(?:q([1-4])|(?:${NTH}|(first|second|third|fourth)) quarter)(?: ${YEAR})?`,
    ([, short, long, word = '', year], { now }) => {
      // A spelled-out quarter counts from its place in the list; "third" is at 2 and gives 3.
      const quarter = Number(short ?? long ?? ['first', 'second', 'third', 'fourth'].indexOf(word) + 1);
      // The third quarter starts at month 6, which is July.
      return yearly(now, { year }, `in Q${quarter}`, monthSpan(3 * quarter - 3, 3));
    },
  ],
  [
    // "1-15 June", "June 1 to 15", "24th and 25th of December"
    `${DATE} (to|and) ${DATE}(?: of)? ${MONTH}|${MONTH} ${DATE} (to|and) ${DATE}`,
    ([, first, join, last, month, otherMonth, otherFirst, otherJoin, otherLast], { now }) => {
      const word = month ?? otherMonth;
      const [begin, end] = [first ?? otherFirst, last ?? otherLast];
      // Each end is looked up as its latest occurrence, on its own.
      const [from, to] = [begin, end].map(day => date(now, word, day)?.past);
      // On 17 June, "10 to 20 june" finds its end in the year before, ahead of its start, and is
      // not read as a range.
      if (!from || !to || from.from > to.to) return undefined;
      // "And" makes a range of neighbouring days only: the 24th and 25th, but not the 1st and
      // 15th.
      if ((join ?? otherJoin) === 'and' && Number(end) - Number(begin) !== 1) return undefined;
      // slice(3) takes the "on " off the names that date() gives.
      return {
        past: { name: `from ${from.name.slice(3)} to ${to.name.slice(3)}`, from: from.from, to: to.to },
      };
    },
  ],
  [
    `(\\d{1,2})(?:st|nd|rd|th)?(?: of)? ${MONTH}(?: ${YEAR})?`,
    ([, day, month, year], { now }) => date(now, month, day, year),
  ],
  [
    `${MONTH} (?:the )?(\\d{1,2})(?:st|nd|rd|th)?(?!\\d)(?: ${YEAR})?`,
    ([, month, day, year], { now }) => date(now, month, day, year),
  ],
  [
    `(?:(last|past|previous|this|next|coming) )?${MONTH}(?: ${YEAR})?`,
    ([, which, word, year], { now }) => {
      const month = indexIn(monthNames, word);
      return yearly(now, { which, year }, `in ${capital(monthNames[month])}`, monthSpan(month));
    },
  ],
  [
    `(?:last|first) of (the|last month|this month|next month)(?: month)?`,
    ([found, which], moment) => dayOfMonth(moment, found!.startsWith('last') ? 31 : 1, which),
  ],
  [
    `${NTH}(?: of (the|last month|this month|next month)(?: month)?)?`,
    ([, day, which], moment) => dayOfMonth(moment, Number(day), which),
  ],
  [
    `${COUNT} (${dayNames.join('|')})s? ago`,
    ([, count, word], { now }) => {
      // Today's weekday counts as a week ago. On Wednesday 17 June, "2 fridays ago" goes 5 days
      // back to the 12th and one more week to the 5th.
      const back = (getDay(now) - indexIn(dayNames, word) + 7) % 7 || 7;
      const name = `${countOf(count)} ${capital(word)}s ago`;
      return { past: days(name, subDays(now, back + 7 * (countOf(count) - 1))) };
    },
  ],
  [
    `(?:${WHICH} )?${DAY}(?: (?:morning|afternoon|evening|night))?`,
    ([, which, word], { now }) => {
      const weekday = indexIn(dayNames, word);
      // Both run from 1 to 7, so a weekday never means today: on a Wednesday, Friday is 5 days
      // back or 2 ahead, and Wednesday 7 either way.
      const [back, forth] = [(getDay(now) - weekday + 7) % 7 || 7, (weekday - getDay(now) + 7) % 7 || 7];
      const name = `on ${capital(dayNames[weekday])}`;
      return pick({ past: days(name, subDays(now, back)), ahead: days(name, addDays(now, forth)) }, which);
    },
  ],
  [
    `(?:(last|this|next) )?${FEAST}(?: ${YEAR})?`,
    ([, which, word = '', year], { now }) => {
      // Endings are ignored by comparing the start: "new years day" is found under "new year". An
      // entry is there because the pattern is built from the same keys.
      const [, feast] = Object.entries({ ...feasts, ...seasons }).find(([name]) => word.startsWith(name))!;
      return yearly(now, { which, year }, ...feast);
    },
  ],
  [
    '(20[12]\\d)',
    ([, year], { now }) => both(whole('year', Number(year) - now.getFullYear(), now, `in ${year}`)),
  ],
];

/**
 * Gives the day in the year named, or else its latest and its next occurrence: on 17 June 2026, "3
 * june" is that of 2026 or of 2027.
 */
function date(now: Date, word: string | undefined, day = '', year?: string): Time | undefined {
  const month = indexIn(monthNames, word);
  if (Number(day) < 1 || Number(day) > 31) return undefined;
  return yearly(
    now,
    { year },
    `on ${capital(monthNames[month])} ${ordinal(Number(day))}`,
    dateIn(month, Number(day)),
  );
}
