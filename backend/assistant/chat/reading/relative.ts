/*
 * Turns phrases that count from today, from a payday or from the period asked about before into
 * days. Each key of the table is the source of a regular expression, and its rule makes a time of
 * the captured groups and the moment; the past and the ahead of that time may each be absent. The
 * shared patterns for counts, units and "last" or "next" bring capturing groups of their own, so
 * one more group in them shifts what the rules take apart. Names matter as much as dates, because
 * "the one before" looks at the name of the former period.
 */
import { addDays, differenceInCalendarDays, getDay, parseISO, subDays, subMonths, subYears } from 'date-fns';
import { COUNT, countOf, DAY, dayNames, indexIn, offsetOf, UNIT, WHICH } from './names';
import {
  ALWAYS,
  ago,
  before,
  both,
  days,
  inMonth,
  type Period,
  type Rules,
  rolling,
  type Time,
  type Unit,
  whole,
} from './periods';
import { capital } from './words';

/** "Fortnights" are pairs of weeks, and nights are days. */
const measure = (count: string | undefined, unit = ''): [Unit, number] =>
  unit === 'fortnight'
    ? ['week', 2 * countOf(count)]
    : [unit === 'night' ? 'day' : (unit as Unit), countOf(count)];

const day =
  (offset: number, name: string): Rules[string] =>
  (_, { now }) =>
    both(whole('day', offset, now, name));

/** The last Saturday and Sunday are the ones of now, if it is one of them. */
function weekend(now: Date, which?: string): Time {
  // Goes back to the latest Saturday, today included: 0 days on a Saturday, 1 on a Sunday, 4 on a
  // Wednesday. From Wednesday 17 June 2026 that is 13 June.
  const saturday = subDays(now, (getDay(now) + 1) % 7);
  const isOn = getDay(now) % 6 === 0;
  const at = (name: string, weeks: number) =>
    days(name, addDays(saturday, 7 * weeks), addDays(saturday, 7 * weeks + 1));
  const present = at('this weekend', 0);
  // During a weekend the latest Saturday belongs to the present one, so "last" goes 7 days further
  // back; on a weekday it is last weekend's already.
  if (offsetOf(which) < 0) return { past: at('last weekend', isOn ? -1 : 0) };
  if (offsetOf(which) > 0) return { ahead: at('next weekend', 1) };
  return { past: isOn ? present : at('last weekend', 0), ahead: isOn ? present : at('at the weekend', 1) };
}

/** Seven days before, for what comes back every week: "and the Friday before?" */
const weekBefore = ({ from, to, name }: Period) =>
  days(
    /weekend/.test(name) ? 'the weekend before' : `${name.replace(/ the week before$/, '')} the week before`,
    subDays(parseISO(from), 7),
    subDays(parseISO(to), 7),
  );

/** How people call days, weeks, months and years, counted from now or from what was asked about before. */
export const relative: Rules = {
  'same week last (month|year)': ([, unit], { now }) =>
    both(
      whole(
        'week',
        0,
        unit === 'year' ? subYears(now, 1) : subMonths(now, 1),
        `in the same week last ${unit}`,
      ),
    ),
  'day before yesterday': day(-2, 'the day before yesterday'),
  'yesterdays?(?: (?:morning|afternoon|evening|night))?|last nights?': day(-1, 'yesterday'),
  'todays?|tonights?|this (?:morning|afternoon|evening)|(?<=\\bbetween .* and |(?:to|until) )now': day(
    0,
    'today',
  ),
  'day after tomorrow': day(2, 'the day after tomorrow'),
  'tomorrow(?: (?:morning|afternoon|evening|night))?': day(1, 'tomorrow'),
  'other day|lately|recently|these days|of late': (_, { now }) => both(rolling('day', -30, now)),
  'all time|ever(?= |$)|since (?:i joined|forever|day 1|(?:very )?(?:start|beginning)|ive known you)': (
    _,
    { now, firstDay },
  ) => (firstDay ? both(days(ALWAYS, parseISO(firstDay), now)) : undefined),

  [`(?:same|this) (?:time|month|week) last ${UNIT}|${COUNT} ${UNIT} (?:ago|back|earlier)`]: (
    [, last, count, counted],
    { now },
  ) => {
    const [unit, amount] = measure(count ?? '1', last ?? counted);
    // A whole year would be too much for "this time last year", so it becomes one month: asked in
    // June 2026, it is June 2025.
    if (last === 'year')
      return both({ ...ago('month', 12, now, ''), name: inMonth(addDays(now, -365), now) });
    const period = ago(unit, amount, now, amount === 1 ? `a ${unit} ago` : `${amount} ${unit}s ago`);
    const first = parseISO(period.from);
    if (unit === 'month') return both({ ...period, name: inMonth(first, now) });
    return both(unit === 'year' ? { ...period, name: `in ${first.getFullYear()}` } : period);
  },
  '(day|week|month|year|weekend) (before|after) (?:last|next)(?: (?:one|week|month|year|weekend))?': (
    [, unit, side],
    { now },
  ) => {
    const isPast = side === 'before';
    const name = `the ${unit} ${side} ${isPast ? 'last' : 'next'}`;
    if (unit !== 'weekend') return both(whole(unit as Unit, isPast ? -2 : 2, now, name));
    // Moving now by a week and asking for "last" or "next" from there gives the weekend one
    // further away. From 17 June 2026 it asks on 10 June and gets 6 and 7 June. With either word
    // just one side is filled, hence the fallback below.
    const { past, ahead } = weekend(addDays(now, isPast ? -7 : 7), isPast ? 'last' : 'next');
    return both({ ...(past ?? ahead)!, name });
  },
  // After a question about March this is February.
  '(day|week|month|year) (?:before|prior)(?: (?:that|then))?(?= ?$)': ([, unit], { now, former }) => {
    const start = former ? parseISO(former.from) : now;
    const period = whole(unit as Unit, -1, start, `the ${unit} before`);
    return both(unit === 'month' ? { ...period, name: inMonth(parseISO(period.from), now) } : period);
  },
  'weekend (?:before|prior)(?: (?:that|then))?(?= ?$)': (_, { now, former }) => {
    const start = former ? parseISO(former.from) : now;
    // The Sunday strictly before the start: a start on a Sunday goes back 7 days and not 0, and
    // one on a Saturday goes back 6, so a former weekend never yields itself.
    const sunday = subDays(start, getDay(start) || 7);
    return { past: days('the weekend before', subDays(sunday, 1), sunday) };
  },
  [`${DAY} (?:before|prior)(?: (?:that|then))?(?= ?$)`]: ([, name], { now, former }) => {
    const start = former ? parseISO(former.from) : now;
    const index = indexIn(dayNames, name);
    // Between 1 and 7 days back, so the same weekday means a week earlier. From a Wednesday (3),
    // Monday (1) gives (3 - 1 + 6) % 7 + 1 = 2, and Wednesday gives 7. Adding 6 keeps the
    // remainder from going negative, and dayNames must follow getDay, with Sunday first.
    const back = ((getDay(start) - index + 6) % 7) + 1;
    return { past: days(`on ${capital(dayNames[index])} the week before`, subDays(start, back)) };
  },
  'one (?:before|prior)(?: that)?(?= ?$)': (_, { former }) => {
    if (!former) return {};
    // Only the name tells that a period was a weekday or a weekend. Those step back 7 days, while
    // before() would take the days next to them.
    const isWeekly = new RegExp(`weekend|${dayNames.join('|')}`, 'i').test(former.name);
    return { past: isWeekly ? weekBefore(former) : before(former) };
  },
  'after (?:that|then|those)(?= ?$)': (_, { formerAhead }) => {
    if (!formerAhead) return {};
    const [first, last] = [parseISO(formerAhead.from), parseISO(formerAhead.to)];
    const length = differenceInCalendarDays(last, first) + 1;
    // At least a week, or as long as the former period if that was longer: after 19 June alone
    // come 20 to 26 June, after the 31 days of July come 31 more.
    return { ahead: days('after that', addDays(last, 1), addDays(last, Math.max(7, length))) };
  },
  '(?:when|(?:the )?day) (?:i|we) (?:last )?got (?:paid|(?:my )?(?:last )?(?:pay|wages|salary|paycheck))|(?<=\\S )when (?:i|we) get paid|(?<=\\bon (?:my |the )?)(?:last )?pay ?day|(?<!\\b(?:is|was|my|the) )last pay ?day':
    (_, { lastPayday, nextPayday }) => ({
      past: lastPayday ? days('on payday', parseISO(lastPayday)) : undefined,
      ahead: nextPayday ? days('on payday', parseISO(nextPayday)) : undefined,
    }),
  'day (before|after) (?:my |the )?(?:last |next )?(?:pay ?day|i (?:got|get) paid)': (
    [, side],
    { lastPayday, nextPayday },
  ) => {
    const beside = (payday?: string) =>
      payday
        ? days(`the day ${side} payday`, addDays(parseISO(payday), side === 'before' ? -1 : 1))
        : undefined;
    return { past: beside(lastPayday), ahead: beside(nextPayday) };
  },

  // The weekends themselves are named by the word that follows.
  [`(?:last|past|previous) ${COUNT}(?= weekends)`]: ([, count], { now }) =>
    both(rolling('week', -countOf(count), now)),
  [`(?:last|past|previous|prior) ${COUNT} (?:hours?|${UNIT})`]: ([, count, counted], { now }) => {
    // Hours have no group of their own, so a missing unit means hours. They are rounded up to
    // days, with one more because they began partway through a day: 24 hours take in yesterday and
    // today, 48 take in three days.
    if (!counted) return both(rolling('day', -Math.ceil(countOf(count) / 24) - 1, now));
    const [unit, amount] = measure(count, counted);
    return both(rolling(unit, -amount, now));
  },
  [`(?:next|coming|following) ${COUNT} ${UNIT}|next (fortnight)`]: ([, count, counted, fortnight], { now }) =>
    both(rolling(...measure(count ?? '1', counted ?? fortnight), now)),
  [`(?:(?<=(?:in|over|during|within) the )last|past) ${UNIT}|this past ${UNIT}|last (fortnight)`]: (
    [, one, other, fortnight],
    { now },
  ) => {
    // These run up to today, unlike the calendar week or month of a plain "last week": on 17 June
    // "the past week" is 11 to 17 June.
    const [unit, amount] = measure('1', one ?? other ?? fortnight);
    return both(rolling(unit, -amount, now));
  },
  [`(?<=(?:in|within) )${COUNT} ${UNIT}(?: time)?`]: ([, count, counted], { now }) => {
    const [unit, amount] = measure(count, counted);
    return { past: rolling(unit, -amount, now), ahead: rolling(unit, amount, now) };
  },
  [`${WHICH} (?:whole |entire |calendar |full )?(week|month|quarter|year)s?(?: (?:so far|to date))?`]: (
    [, which, unit],
    { now },
  ) => {
    const offset = offsetOf(which);
    // The list holds three names, so the offset has to stay between -1 and 1.
    return both(whole(unit as Unit, offset, now, `${['last', 'this', 'next'][offset + 1]} ${unit}`));
  },
  '(?:rest of (?:the |this )?|later this |all |(?<=(?:the|my) )(?:whole |entire )?)(week|month|quarter|year)(?! (?:before|after|of))|(week|month|year) to date|(mtd|ytd)':
    ([, one, other, short], { now }) => {
      const unit = (one ?? other ?? (short === 'ytd' ? 'year' : 'month')) as Unit;
      return both(whole(unit, 0, now, `this ${unit}`));
    },
  [`(?:${WHICH} )?weekend`]: ([, which], { now }) => weekend(now, which),
};
