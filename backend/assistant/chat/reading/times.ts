import { addDays, differenceInCalendarDays, getDay, parseISO, subDays } from 'date-fns';
import { toDay } from '../../../money/ledger/schedule';
import { calendar } from './calendar';
import { days, type Moment, type Period, type Time } from './periods';

/** How a time may begin without meaning another one. */
const LEAD =
  '(?:(?:so far )?(?:in|on|for|during|over|throughout|across|of|at|from|within|as of|so far|just) )?(?:the |my |these )?(?:month of |year )?';
const rules = Object.entries(calendar).map(([pattern, read]) => ({
  pattern: new RegExp(`${LEAD}(?:${pattern})(?= |$)`, 'y'),
  read,
}));

const PAYDAY =
  /(?:my |the )?(?:last |next )?(?:pay ?day|(?:pay ?)?che(?:ck|que)|wages?|salary|(?:im|i (?:last |next )?(?:got|get|was|am)) (?:last |next )?paid)(?= |$)/y;

type Reading = { end: number; read(moment: Moment): Time | undefined };

/** One time of the calendar at a place in a text. */
function readOne(text: string, start: number, moment: Moment): Reading | undefined {
  for (const { pattern, read } of rules) {
    pattern.lastIndex = start;
    const found = pattern.exec(text);
    if (found && read(found, moment)) return { end: pattern.lastIndex, read: at => read(found, at) };
  }
  return undefined;
}

/** After "since" and "until", payday is a time like any other. */
function readAny(text: string, start: number, moment: Moment): Reading | undefined {
  PAYDAY.lastIndex = start;
  if (!PAYDAY.test(text)) return readPart(text, start, moment);
  const on = (day?: string) => (day ? { name: 'payday', from: day, to: day } : undefined);
  return { end: PAYDAY.lastIndex, read: at => ({ past: on(at.lastPayday), ahead: on(at.nextPayday) }) };
}

const bare = ({ name }: Period) => name.replace(/^(?:in|on|over|at) /, '');

/** Both ends included. In "from November to January" the first one depends on the second. */
function between(first: Reading, last: Reading, moment: Moment): Time {
  const [start, end] = [first.read(moment), last.read(moment)];
  const join = (from?: Period, to?: Period) =>
    from && to && from.from <= to.to
      ? { name: `from ${bare(from)} to ${bare(to)}`, from: from.from, to: to.to }
      : undefined;
  const at = (day?: string) => ({ ...moment, now: day ? parseISO(day) : moment.now });
  return {
    past: join(start?.past, end?.past) ?? join(first.read(at(end?.past?.to))?.past, end?.past),
    ahead: join(start?.ahead, end?.ahead) ?? join(start?.ahead, last.read(at(start?.ahead?.from))?.ahead),
  };
}

/** The first and the last day, counted from the period's own first day, which is a 0 on a Sunday. */
type Share = (length: number, weekday: number) => [first: number, last: number];

/** What lies at the beginning, in the middle or at the end of a month or a year, and the week around a day. */
const parts = Object.entries({
  'first week (?:of|in)': ['in the first week of', () => [0, 6]],
  'last week (?:of|in)': ['in the last week of', length => [length - 7, length - 1]],
  '(?:first|1st) half of': ['in the first half of', length => [0, Math.floor(length / 2) - 1]],
  '(?:second|2nd|other) half of': ['in the second half of', length => [Math.floor(length / 2), length - 1]],
  '(?:start|beginning) of|early(?: in)?': ['at the beginning of', length => [0, Math.round(length / 3) - 1]],
  'middle of|mid': ['in the middle of', length => [Math.round(length / 3), Math.round((2 * length) / 3) - 1]],
  'end of|late(?: in)?': ['at the end of', length => [Math.round((2 * length) / 3), length - 1]],
  'weekend of': ['on the weekend of', (_, weekday) => (weekday === 0 ? [-1, 0] : [6 - weekday, 7 - weekday])],
  'week (?:of|beginning|starting)': ['in the week of', (_, weekday) => [-weekday, 6 - weekday]],
} satisfies Record<string, [name: string, Share]>).map(([pattern, [name, share]]) => ({
  pattern: new RegExp(`(?:in |at |during |over |for )?(?:the )?(?:${pattern}) `, 'y'),
  name,
  share: share as Share,
}));

function partOf(period: Period | undefined, name: string, share: Share) {
  if (!period) return undefined;
  const first = parseISO(period.from);
  const [from, to] = share(differenceInCalendarDays(parseISO(period.to), first) + 1, getDay(first));
  const part = days(`${name} ${bare(period)}`, addDays(first, from), addDays(first, to));
  const day = name.endsWith('beginning of') ? part.from : name.endsWith('end of') ? part.to : undefined;
  return { ...part, day };
}

function readPart(text: string, start: number, moment: Moment): Reading | undefined {
  for (const { pattern, name, share } of parts) {
    pattern.lastIndex = start;
    const found = pattern.test(text) && readOne(text, pattern.lastIndex, moment);
    if (!found) continue;
    const read = (at: Moment) => {
      const { past, ahead } = found.read(at) ?? {};
      return { past: partOf(past, name, share), ahead: partOf(ahead, name, share) };
    };
    return { end: found.end, read };
  }
  return readOne(text, start, moment);
}

/** "June to May" are two times here, and no others from the one to the other. */
const comparing = /\b(?:compar(?:e|es|ed|ing)|versus|vs|difference)\b/;
const START = /(?<!difference )(?:between|from) /y;
const JOIN = / (?:and|to|until|till|through|thru|up to) /y;
const SINCE = /(?:ever )?(?:since|after|starting) /y;
const UNTIL = /(until|till|til|by|before|up to|between now and) (the end of (?=the|this|next))?/y;

const follow = (pattern: RegExp, text: string, start: number) => {
  pattern.lastIndex = start;
  return pattern.exec(text);
};

/** The longest time that begins at a place in a text. */
function timeAt(text: string, start: number, moment: Moment): (Time & { end: number }) | undefined {
  const { now } = moment;
  const [from, since, until] = [START, SINCE, UNTIL].map(pattern => follow(pattern, text, start));

  const first = from ? readAny(text, start + from[0].length, moment) : readPart(text, start, moment);
  const join = first && follow(JOIN, text, first.end);
  const isRange = join && (from || !(/and/.test(join[0]) || comparing.test(text)));
  const last = isRange && readPart(text, first.end + join[0].length, moment);
  const range = last && between(first, last, moment);
  if (range && (range.past || range.ahead)) return { ...range, end: last.end };
  // "Between 1 and 15 June" is one time already.
  const one = from && first && !join ? first.read(moment) : undefined;
  if (one?.past?.name.startsWith('from ')) return { ...one, end: first!.end };

  if (since) {
    const found = readAny(text, start + since[0].length, moment);
    const past = found?.read(moment)?.past;
    const isAfter = since[0].startsWith('after');
    if (found && past) {
      const begin = isAfter ? addDays(parseISO(past.to), 1) : parseISO(past.from);
      const { nextPayday } = moment;
      const next = isAfter && past.name === 'payday' && nextPayday ? parseISO(nextPayday) : undefined;
      return {
        ahead: next && days('after payday', addDays(next, 1), addDays(next, 14)),
        past: days(`${isAfter ? 'after' : 'since'} ${bare(past)}`, begin, now),
        end: found.end,
      };
    }
  }
  if (until) {
    const found = readAny(text, start + until[0].length, moment);
    const ahead = found?.read(moment)?.ahead;
    if (found && ahead) {
      const isBefore =
        until[1] === 'before' ||
        ahead.name === 'payday' ||
        /summer|autumn|fall|winter|spring/.test(ahead.name);
      const end = isBefore ? subDays(parseISO(ahead.from), 1) : parseISO(ahead.to);
      const name = `${isBefore ? 'before' : 'until'} ${until[2] ?? ''}${bare(ahead)}`;
      return { ahead: days(name, addDays(now, 1), end), end: found.end };
    }
  }
  const found = readPart(text, start, moment);
  return found && { ...found.read(moment), end: found.end };
}

/** What is over ends today at the latest, and what is ahead begins tomorrow: today's bills have been paid. */
function clip({ past, ahead }: Time, now: Date): Time {
  const [today, tomorrow] = [toDay(now), toDay(addDays(now, 1))];
  const rest = ahead && ahead.from < tomorrow && /^this (\w+)$/.exec(ahead.name);
  // On its eve no day is left before payday, which is still what was asked about.
  const isEmpty = ahead && ahead.to < ahead.from;
  return {
    past:
      past && past.from <= today
        ? { ...past, to: [past.to, today].sort()[0]!, day: past.day && [past.day, today].sort()[0] }
        : undefined,
    ahead:
      ahead && (ahead.to >= tomorrow || isEmpty)
        ? {
            name: rest ? `for the rest of the ${rest[1]}` : ahead.name,
            from: [ahead.from, tomorrow].sort()[1]!,
            to: ahead.to,
          }
        : undefined,
  };
}

/**
 * "Yesterday and today" are one time, "in May and in October" are two. Without an "and" only neighbours are one: "Jan Feb
 * Mar", but not "last weekend in July".
 */
export function together(times: Time[], isJoined = true): Time[] {
  const joined: Time[] = [];
  for (const time of times) {
    const before = joined.at(-1);
    const one = before && {
      past: union(before.past, time.past, isJoined),
      ahead: union(before.ahead, time.ahead, isJoined),
    };
    if (one?.past || one?.ahead) joined[joined.length - 1] = one;
    else joined.push(time);
  }
  return joined;
}

function union(one?: Period, other?: Period, mayOverlap = true): Period | undefined {
  if (!one || !other) return undefined;
  const [first, last] = one.from <= other.from ? [one, other] : [other, one];
  const next = toDay(addDays(parseISO(first.to), 1));
  if (last.from > next || (last.from < next && !mayOverlap)) return undefined;
  const to = [first.to, last.to].sort()[1]!;
  return { name: `${one.name.replace(' and ', ', ')} and ${bare(other)}`, from: first.from, to };
}

/** The times that a text speaks of, and the text with a mark in the place of each: _past, _ahead, or _time for either. */
export function findTimes(text: string, moment: Moment): { times: Time[]; rest: string } {
  const times: Time[] = [];
  let rest = '';
  for (let at = 0; at < text.length; ) {
    // "Last month and the month before"
    const former = times.at(-1)?.past ?? moment.former;
    const found = timeAt(text, at, { ...moment, former });
    const time = found && clip(found, moment.now);
    if (found && (time?.past || time?.ahead)) {
      times.push(time);
      rest += `${time.past && time.ahead ? '_time' : time.past ? '_past' : '_ahead'} `;
      at = found.end + 1;
    } else {
      const end = text.indexOf(' ', at);
      const next = end < 0 ? text.length : end + 1;
      rest += text.slice(at, next);
      at = next;
    }
  }
  return { times, rest: rest.trim() };
}
