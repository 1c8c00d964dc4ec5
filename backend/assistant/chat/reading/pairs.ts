/*
 * Picks the two periods that a comparison needs, the later one first. `pair` takes them from the
 * question or derives what it doesn't name, and `asLong` shortens the earlier one when the later
 * is still running.
 */
import { addDays, parseISO } from 'date-fns';
import { toDay } from '../../../money/ledger/schedule';
import { before, days, lengthOf, type Period, thisMonth, whole } from './periods';
import type { Question } from './question';

/** What has only begun is held against as many days of the other time. */
function asLong(period: Period, earlier: Period): Period {
  const length = lengthOf(period);
  if (length >= lengthOf(earlier)) return earlier;
  // On the 10th, "this month" against "last month" gives the first ten days of that month, named
  // "by this time last month".
  if (/^(?:last|yesterday)/.test(earlier.name)) return before(period);
  const [first, last] = [parseISO(earlier.from), addDays(parseISO(earlier.from), length - 1)];
  const name = earlier.name.replace(/^(?:in|on|over) /, '');
  return days(
    length === 1 ? `on the first day of ${name}` : `in the first ${length} days of ${name}`,
    first,
    last,
  );
}

/** What is compared with what: "this month with March", "more than last week", or just "more?". */
export function pair({ gist, past, other }: Question, now: Date): [Period, Period] {
  const today = toDay(now);
  if (!past) return [thisMonth(now), before(thisMonth(now))];
  if (other) {
    const [later, earlier] = past.from >= other.from ? [past, other] : [other, past];
    return [later, later.to === today ? asLong(later, earlier) : earlier];
  }
  // Ending in "than _past", the gist makes the named time the yardstick for the present; otherwise
  // that time is itself held against what came before it.
  const isMeasure = /\b(?:than|to|with|since|versus|from|on) _\w+$/.test(gist);
  if (!isMeasure || past.to === today) return [past, before(past)];
  const unit = /\b(week|month|year)$/.exec(past.name)?.[1] as 'week' | 'month' | 'year' | undefined;
  const present =
    past.name === 'yesterday'
      ? days('today', now)
      : { ...whole(unit ?? 'month', 0, now, `this ${unit ?? 'month'}`), to: today };
  return [present, asLong(present, past)];
}
