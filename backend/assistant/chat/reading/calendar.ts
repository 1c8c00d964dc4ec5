/*
 * Reads the dates people write, such as "3 June", "Q3", "last Friday" or "over Christmas", into
 * days around `now`. Each rule pairs the source of a regular expression with a function that takes
 * its groups and gives a Time: the latest such days as `past`, the coming ones as `ahead`, or
 * undefined when the numbers make no date. What returns each year is described as a Span, a
 * function of the year, and goes through `yearly`, which picks the years; days of the month and
 * weekdays are counted from `now` directly. The order of the rules matters, as full dates have to
 * be tried before a bare month.
 */
import { addDays, getDay, getDaysInMonth, parseISO, subDays } from 'date-fns';
import { easterSunday, toDay } from '../../../money/ledger/schedule';
import { COUNT, countOf, DAY, dayNames, indexIn, MONTH, monthNames, offsetOf, WHICH } from './names';
import { both, days, type Rules, type Time, whole } from './periods';
import { relative } from './relative';
import { capital } from './words';

const YEAR = '(?:of )?(20[12]\\d|last year|this year|next year)';
const DATE = '(\\d{1,2})(?:st|nd|rd|th)?';
const NTH = '(\\d{1,2})(?:st|nd|rd|th)';

const ordinal = (day: number) => {
  // Remainders from 4 to 9 find no ending and get "th". So do 11, 12 and 13, which would otherwise
  // become "11st", "12nd" and "13rd".
  const ending = ['th', 'st', 'nd', 'rd'][day % 10];
  return `${day}${(day < 4 || day > 20) && ending ? ending : 'th'}`;
};

/** Keeps the one that "last" or "next" means. */
const pick = ({ past, ahead }: Time, which?: string): Time =>
  offsetOf(which) < 0 ? { past } : offsetOf(which) > 0 ? { ahead } : { past, ahead };

/**
 * Without a second date it lasts a single day.
 */
type Span = (year: number) => [first: Date, last?: Date];

/** What comes back every year: in the year that is named, or the latest and the next. */
function yearly(now: Date, name: string, span: Span, named?: string, which?: string): Time {
  const present = now.getFullYear();
  if (named) {
    // "last year" is no number, so NaN gives way to the offset from the present year.
    const year = Number(named) || present + offsetOf(named);
    return both(days(`${name} ${year}`, ...span(year)));
  }
  const [from, to = from] = span(present);
  // The end is compared by day, not by time, so that the last day still counts until midnight.
  const isOn = from <= now && toDay(to) >= toDay(now);
  // In June, "last June" is a year ago.
  if (isOn && offsetOf(which) < 0) return { past: days(`${name} ${present - 1}`, ...span(present - 1)) };
  // What has begun this year counts as past even while it goes on. On 10 June, "in June" is this
  // June both in the past and ahead; on 30 June, its last day, the one ahead is next year's.
  const past = days(name, ...span(from > now ? present - 1 : present));
  return pick({ past, ahead: days(name, ...span(toDay(to) <= toDay(now) ? present + 1 : present)) }, which);
}

/**
 * The end is the day before the month that follows. Months past December roll over: winter starts
 * at 11, so its end is 1 March of the next year less a day, the last of February.
 */
const months =
  (first: number, length = 1): Span =>
  year => [new Date(year, first, 1), subDays(new Date(year, first + length, 1), 1)];
const dateIn =
  (month: number, day: number): Span =>
  year => [new Date(year, month, day)];

/** The fourth Thursday of November. */
const thanksgiving = (year: number) => new Date(year, 10, 22 + ((11 - getDay(new Date(year, 10, 1))) % 7));
/**
 * If the 1st is a Monday, (8 - 1) % 7 adds nothing; if it is a Sunday, 8 % 7 adds one day.
 */
const firstMonday = (year: number, month: number) =>
  new Date(year, month, 1 + ((8 - getDay(new Date(year, month, 1))) % 7));
/** From Good Friday to the Monday */
const easter: Span = year => [subDays(easterSunday(year), 2), addDays(easterSunday(year), 1)];

/** By how their names begin, the longer ones first. */
const feasts: Record<string, [name: string, span: Span]> = {
  'christmas day': ['on Christmas Day', dateIn(11, 25)],
  'christmas eve': ['on Christmas Eve', dateIn(11, 24)],
  christmas: ['over Christmas', year => [new Date(year, 11, 24), new Date(year, 11, 26)]],
  xmas: ['over Christmas', year => [new Date(year, 11, 24), new Date(year, 11, 26)]],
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
  spring: ['in the spring', months(2, 3)],
  summer: ['in the summer', months(5, 3)],
  autumn: ['in the autumn', months(8, 3)],
  fall: ['in the fall', months(8, 3)],
  winter: ['in the winter', months(11, 3)],
};
/**
 * Seasons count only after a word such as "last" or "in", since "fall" and "spring" have other
 * meanings.
 */
const FEAST = `((?:${Object.keys(feasts).join('|')})(?:s|s? day| weekend)?|(?<=(?:last|this|next|the|in|since|by|until|over|during|before) )(?:${Object.keys(seasons).join('|')}))`;

/** "June 3rd 2026" */
function date(now: Date, word: string | undefined, day = '', year?: string): Time | undefined {
  // A day that the month lacks rolls over into the next one, which the check below notices: 31
  // June becomes 1 July and is refused.
  const month = indexIn(monthNames, word);
  // In a leap year
  if (new Date(2024, month, Number(day)).getMonth() !== month) return undefined;
  const name = `on ${capital(monthNames[month])} ${ordinal(Number(day))}`;
  return yearly(now, name, dateIn(month, Number(day)), year);
}

/** "The 15th", "the first of next month" */
function dayOfMonth(now: Date, day: number, which?: string): Time | undefined {
  if (day < 1 || day > 31) return undefined;
  const offset = offsetOf(which);
  const at = (months: number) => {
    const first = parseISO(whole('month', months, now, '').from);
    // The 31st becomes the last day of a shorter month, which is also how "last of the month"
    // works: it asks for 31.
    const date = addDays(first, Math.min(day, getDaysInMonth(first)) - 1);
    return days(`on the ${ordinal(day)}${offset ? ` of ${which}` : ''}`, date);
  };
  if (offset) return both(at(offset));
  // Today counts as past, so on the 15th "the 15th" is today or a month ahead.
  const isPast = at(0).from <= toDay(now);
  return { past: at(isPast ? 0 : -1), ahead: at(isPast ? 1 : 0) };
}

/** How people call dates. The first rule that fits at a word reads it. */
export const calendar: Rules = {
  ...relative,
  [`(?:q([1-4])|(?:${NTH}|(first|second|third|fourth)) quarter)(?: ${YEAR})?`]: (
    [, short, long, word = '', year],
    { now },
  ) => {
    // Just one of the three forms is filled in. "Third" has index 2 and gives 3, whose first month
    // is 3 * 3 - 3 = 6, July.
    const quarter = Number(short ?? long ?? ['first', 'second', 'third', 'fourth'].indexOf(word) + 1);
    return yearly(now, `in Q${quarter}`, months(3 * quarter - 3, 3), year);
  },
  // "1-15 June", "June 1 to 15", "24th and 25th of December", and "between 1 and 15 June"
  [`(?:(?<=(between) )|)${DATE} (to|and) ${DATE}(?: of)? ${MONTH}|${MONTH} ${DATE} (to|and) ${DATE}`]: (
    [, between, first, join, last, month, otherMonth, otherFirst, otherJoin, otherLast],
    { now },
  ) => {
    // The groups of only one word order are filled, day first or month first.
    const [begin, end] = [first ?? otherFirst, last ?? otherLast];
    const [from, to] = [begin, end].map(day => date(now, month ?? otherMonth, day)?.past);
    const isPair = !between && (join ?? otherJoin) === 'and';
    // Joined by "and", two days make a range only as neighbours: 24 and 25 do, 3 and 10 don't.
    // After "between" that doesn't matter.
    if (!from || !to || from.from > to.to || (isPair && Number(end) - Number(begin) !== 1)) return undefined;
    // Takes the "on " off both names.
    const name = `from ${from.name.slice(3)} to ${to.name.slice(3)}`;
    return { past: { name, from: from.from, to: to.to } };
  },
  [`(\\d{1,2})(?:st|nd|rd|th)?(?: of)? ${MONTH}(?: ${YEAR})?`]: ([, day, month, year], { now }) =>
    date(now, month, day, year),
  // The lookahead keeps "June 2026" from being read as June 20.
  [`${MONTH} (?:the )?(\\d{1,2})(?:st|nd|rd|th)?(?!\\d)(?: ${YEAR})?`]: ([, month, day, year], { now }) =>
    date(now, month, day, year),
  [`(?:(last|past|previous|this|next|coming) )?${MONTH}(?: ${YEAR})?`]: ([, which, word, year], { now }) => {
    const month = indexIn(monthNames, word);
    return yearly(now, `in ${capital(monthNames[month])}`, months(month), year, which);
  },
  '(?:last|first) of (the|last month|this month|next month)(?: month)?': ([found, which], { now }) =>
    dayOfMonth(now, found!.startsWith('last') ? 31 : 1, which),
  [`${NTH}(?: of (the|last month|this month|next month)(?: month)?)?`]: ([, day, which], { now }) =>
    dayOfMonth(now, Number(day), which),
  [`${COUNT} (${dayNames.join('|')})s? ago`]: ([, count, word], { now }) => {
    // Today's own weekday is a week back, never zero days. On a Wednesday, Friday is (3 - 5 + 7) %
    // 7 = 5 days back, and two Fridays ago is 5 + 7 = 12.
    const back = (getDay(now) - indexIn(dayNames, word) + 7) % 7 || 7;
    const weeks = countOf(count);
    return { past: days(`${weeks} ${capital(word)}s ago`, subDays(now, back + 7 * (weeks - 1))) };
  },
  // The time of day is matched but not used, as periods here are whole days.
  [`(?:${WHICH} )?${DAY}(?: (?:morning|afternoon|evening|night))?`]: ([, which, word], { now }) => {
    const weekday = indexIn(dayNames, word);
    const [back, forth] = [(getDay(now) - weekday + 7) % 7 || 7, (weekday - getDay(now) + 7) % 7 || 7];
    const name = `on ${capital(dayNames[weekday])}`;
    return pick({ past: days(name, subDays(now, back)), ahead: days(name, addDays(now, forth)) }, which);
  },
  [`(?:(last|this|next) )?${FEAST}(?: ${YEAR})?`]: ([, which, word = '', year], { now }) => {
    // Finds the first key that the word begins with, so "christmas day" has to stand before
    // "christmas". There is always one, because FEAST is built from the same keys.
    const [, feast] = Object.entries({ ...feasts, ...seasons }).find(([name]) => word.startsWith(name))!;
    return yearly(now, ...feast, year, which);
  },
  '(20[12]\\d)': ([, year], { now }) =>
    both(whole('year', Number(year) - now.getFullYear(), now, `in ${year}`)),
};
