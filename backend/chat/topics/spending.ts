/*
 * Works out what the user spent in a period, on everything or on one subject, and puts it into
 * words. The filter in spent is the base of all of it: totals, counts, pending amounts and the
 * comparison with an earlier period go through it, so they agree on what counts as spending.
 * Payments go out as negative cents and are negated once summed. Sentence parts such as the
 * pending note or the comparison are either empty or begin with a space, so that they can be
 * joined without further checks.
 */
import { differenceInCalendarDays, parseISO } from 'date-fns';
import { groupBy, sum } from '../../money/amounts';
import { categories } from '../../money/categories';
import { isExcluded, type Transaction } from '../../money/money';
import { categoryCards, placeCards, rows } from '../cards';
import { before, type Period, thisMonth } from '../reading/periods';
import type { Subject } from '../reading/subjects';
import { ask, plural, type QuickReply, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

/** What went out in a period, newest first. What the user excluded counts nowhere. */
export function spent({ money }: Talk, { from, to }: Period, subject?: Subject, list = money.transactions) {
  // Days are ISO strings, so comparing them as text puts them in date order, and both ends of the
  // period count. The order of the list is kept. Without a subject every payment passes the last
  // test.
  return list.filter(
    each =>
      each.cents < 0 &&
      each.day >= from &&
      each.day <= to &&
      !isExcluded(each) &&
      (subject?.includes(each) ?? true),
  );
}

/** Of the days before the bank's history begins nothing is known, which isn't the same as nothing spent. */
function unknownDays({ money, day }: Talk, { from, to }: Period): string | undefined {
  const since = money.person.bank?.since;
  if (!since || from >= since) return undefined;
  // The leading space tells the two cases apart for spending. With a history that starts on the
  // 10th, a period ending on the 9th gets a sentence that stands alone, while one from the 1st to
  // the 31st gets a remark to append.
  return to < since
    ? `That’s before my time: I know your payments since ${day(since)}, ${since.slice(0, 4)}.`
    : ` (I only know your payments since ${day(since)}, ${since.slice(0, 4)}.)`;
}

export function spending(talk: Talk, period: Period, subject?: Subject): Reply[] {
  const { cash, pick, money } = talk;
  const list = spent(talk, period, subject);
  const on = subject ? ` on ${subject.name}` : '';
  const pending = -sum(spent(talk, period, subject, money.pending));
  const stillPending = pending > 0 ? ` Another ${cash(pending)} is still pending.` : '';
  const unknown = unknownDays(talk, period) ?? '';

  if (list.length === 0) {
    // Only the remark for a partly known period begins with a space, so its absence means that the
    // whole period lies before the history. Then "not a penny" would be a false claim.
    const isBefore = unknown && !unknown.startsWith(' ');
    const text = stillPending
      ? `Nothing posted${on} ${period.name} yet.${stillPending}`
      : isBefore
        ? unknown
        : pick([
            `Not a penny${on} ${period.name}. I’m framing this.`,
            `Nothing${on} ${period.name}. Who are you and what have you done with ${talk.name}?`,
          ]) + unknown;
    return [{ text, quick_replies: followUps(talk, period, subject) }];
  }

  const total = -sum(list);
  const often = !subject ? '' : list.length === 1 ? ', in one go' : `, over ${list.length} payments`;
  // True on the 1st and 2nd of the month only, when a low total says little.
  const isYoung = period.name === 'this month' && talk.now.getDate() < 3;
  const first = `${cash(total)}${on} ${period.name}${often}.${unknown}`;
  if (!subject) {
    return [
      {
        text: `${first}${billsShare(talk, list, total)}${stillPending}${isYoung ? ' The month’s barely out of bed, though.' : ''}`,
      },
      { carousel: categoryCards(talk, period, list), quick_replies: followUps(talk, period) },
    ];
  }

  const places = groupBy(list, each => each.description);
  const details =
    places.length > 1
      ? { carousel: placeCards(talk, period, places) }
      : { list: rows(talk, list.slice(0, 5)) };
  const comparison = compared(talk, period, total, subject);
  return [
    { text: `${first}${comparison}${stillPending}` },
    { ...details, quick_replies: followUps(talk, period, subject) },
  ];
}

function billsShare({ cash }: Talk, list: Transaction[], total: number): string {
  const bills = -sum(list.filter(({ category }) => category.id === categories.bills.id));
  // With no bills, or nothing but bills, there is no split worth telling. Otherwise a total of
  // 50000 with 30000 in bills leaves 20000 as the user's own doing.
  if (bills === 0 || bills === total) return '';
  return ` Bills took ${cash(bills)} of that. The other ${cash(total - bills)} was all you.`;
}

function compared(talk: Talk, period: Period, total: number, subject: Subject): string {
  const earlier = before(period);
  // Without a known start of history this falls back to the earlier period's own start, so the
  // check below doesn't block the comparison.
  const since = talk.money.person.bank?.since ?? earlier.from;
  const then = -sum(spent(talk, earlier, subject));
  const isLong = differenceInCalendarDays(parseISO(period.to), parseISO(period.from)) > 40;
  // A half-known earlier period would make the present one look expensive, and an earlier total of
  // zero gives nothing to measure against. The 40-day limit lets a full month through but not a
  // quarter.
  if (isLong || earlier.from < since || then === 0) return '';
  const change = total - then;
  // The margin is five percent of the earlier total, exclusive. From 10000, a rise to 10400 is
  // about the same, while 10500 is a change of exactly 500 and gets reported as more.
  if (Math.abs(change) < then * 0.05) return ` About the same as ${earlier.name}.`;
  return change < 0
    ? ` That’s ${talk.cash(-change)} less than ${earlier.name} ${talk.pick(['👏', '💅', '🎉'])}`
    : ` That’s ${talk.cash(change)} more than ${earlier.name} ${talk.pick(['👀', '🫣', '🤨'])}`;
}

export const followUps = ({ money }: Talk, period: Period, subject?: Subject): QuickReply[] => {
  const about = subject?.name ?? 'spending';
  const other = period.name === 'last month' ? 'this month' : 'last month';
  return [
    ask(`And ${other}?`, `${about} ${other}`),
    ask('Biggest spends', `biggest spends ${period.name}`),
    money.incomes.length > 0 ? ask('What’s left?', 'left until payday') : ask('My balance', 'balance'),
  ];
};

/** "How many times did I eat out?" */
function count(talk: Talk, period: Period, subject?: Subject): Reply[] {
  // Pending payments are counted in here, unlike in spending, which mentions them apart. They come
  // first, so they also head the five rows shown.
  const list = spent(talk, period, subject, [...talk.money.pending, ...talk.money.transactions]);
  const on = subject ? ` on ${subject.name}` : '';
  // No recursion can follow: spending filters by the same period and subject, finds nothing
  // either, and has the wording for that.
  if (list.length === 0) return spending(talk, period, subject);
  const often = list.length === 1 ? 'Just the once' : `${list.length} times`;
  const remark = list.length > 9 ? talk.pick([' They must know your name.', ' A regular!']) : '';
  return [
    {
      text: subject
        ? `${often}${on} ${period.name}, for ${talk.cash(-sum(list))} altogether.${remark}`
        : `${plural(list.length, 'payment')} ${period.name}, ${talk.cash(-sum(list))} altogether.`,
    },
    { list: rows(talk, list.slice(0, 5)), quick_replies: followUps(talk, period, subject) },
  ];
}

export const spendings: Record<string, Topic> = {
  count: {
    about: 'things',
    asked: [
      /\bhow (?:many|often|frequently|regularly)\b(?!.*(?:\bmoney\b|_ahead|\bsleeps\b))|\bnumber of\b|\bcount (?:my|the|up)\b/,
    ],
    answer: (talk, { past, subject }) => count(talk, past ?? thisMonth(talk.now), subject),
  },
  spending: {
    about: 'things',
    asked: [
      /\b(?:spen[dt]|spending|overspen\w+|cost|paid|pay|bought|payment|withdr\w+|damage|tally|total|breakdown|break ?down|summary|tot up|add up|drain\w*|overboard|over the top)\b/,
      /\b(?:money|it|everything|all|wages|much|what)\b.*\b(?:go|goes|went|gone|going|used|disappear\w*|vanish\w*|left my account|take out)\b|\bwhy am i (?:\w+ )?broke\b|\bwhy\b.*\b(?:empty|low|money)\b|\bhow (?:bad|expensive) (?:was|is|were)\b|\b(?:top|my) categor\w+|\bout of me\b|\bmoney out\b|\bhow much\b.*_thing\b/,
    ],
    answer: (talk, { past, subject }) => spending(talk, past ?? thisMonth(talk.now), subject),
  },
};
