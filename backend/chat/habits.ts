/*
 * Looks at spending over time: one period against the one before, a monthly average, a saving tip
 * and a check on a category. Each answer fetches transactions through spent, whose amounts are
 * negative, and flips the sign to talk about them. The tip and the category check both leave out
 * the needed categories.
 */
import { endOfMonth, startOfMonth, subMonths } from 'date-fns';
import { groupBy, sum } from '../money/amounts';
import { toDay } from '../money/schedule';
import { before, findPeriod } from './periods';
import { ask, type Reply, say, type Talk } from './replies';
import { spending, spent } from './spending';
import type { Subject } from './subjects';

/** Bills, groceries and getting to work: nobody skips those. */
const needed = ['3', '9', '15'];

/**
 * An empty string stays empty, thanks to the default for the first character.
 */
const capital = ([first = '', ...rest]: string) => [first.toUpperCase(), ...rest].join('');

/** A period against the one before it, and which categories made the difference. */
export function comparison(talk: Talk, question: string, subject?: Subject): Reply[] {
  const { cash } = talk;
  // "More this week than last week" is about this week; "more than last week", too.
  const [first = '', other = ''] = question.split(/\b(?:than|with|to|vs|versus|and)\b/);
  // The unit is read only from the part after the comparing word. "More than last week" names no
  // period before "than", finds "week" after it and so assumes this week. The word boundaries in
  // the split keep "today" from breaking at its "to".
  const unit = /\b(day|yesterday|week)\b/.exec(other)?.[1];
  const assumed = unit === 'week' ? 'this week' : unit ? 'today' : 'this month';
  // The assumed phrases are fixed ones that findPeriod has to know, which is what the assertion
  // relies on.
  const period = findPeriod(first, talk.now).period ?? findPeriod(assumed, talk.now).period!;
  const earlier = before(period);
  const list = spent(talk, period, subject);
  const former = spent(talk, earlier, subject);
  const [now, then] = [-sum(list), -sum(former)];
  // With nothing spent in either period there is nothing to compare, so the plain spending answer
  // takes over.
  if (now === 0 && then === 0) return spending(talk, period, subject);

  const change = now - then;
  const on = subject ? ` on ${subject.name}` : '';
  const verdict =
    change === 0
      ? 'exactly the same. Spooky.'
      : change > 0
        ? `${cash(change)} more. Hm.`
        : `${cash(-change)} less. Who’s a clever human?`;
  const text = `${cash(now)}${on} ${period.name}. ${capital(earlier.name)} it was ${cash(then)}, so: ${verdict}`;
  const quick_replies = [ask('Biggest spends'), ask('What’s left?', 'left until payday')];
  // The breakdown by category is only for questions about spending as a whole.
  if (subject) return [{ text, quick_replies }];

  // Both periods are grouped together, so a category found in just one of them still shows up.
  // Groceries at -3_000 before and nothing now give -3_000 - 0, a drop of 3_000; a new category at
  // -4_000 gives 0 + 4_000, a rise.
  const byCategory = groupBy([...list, ...former], ({ category }) => category.id).map(group => {
    const { category } = group[0]!;
    const isIt = (each: { category: { id: string } }) => each.category.id === category.id;
    return { category, change: sum(former.filter(isIt)) - sum(list.filter(isIt)) };
  });
  // Ranks by size whatever the direction, so a big drop can come before a smaller rise.
  const largest = byCategory.sort((a, b) => Math.abs(b.change) - Math.abs(a.change)).slice(0, 3);
  const lines = largest.map(
    each => `${each.category.name}: ${each.change > 0 ? '+' : ''}${cash(each.change)}`,
  );
  return [{ text }, { text: `The big movers:\n${lines.join('\n')}`, quick_replies }];
}

/** Over the last three whole months. */
export function average(talk: Talk, subject?: Subject): Reply[] {
  // Starts on the first day of the month three months back and ends with last month: in mid-May
  // that is 1 February to 30 April. The current month would pull the average down, being
  // unfinished.
  const from = toDay(startOfMonth(subMonths(talk.now, 3)));
  const to = toDay(endOfMonth(subMonths(talk.now, 1)));
  // Rounded before it is multiplied, so the yearly figure is exactly twelve times the monthly one
  // shown: 10_000 in total gives 3_333 a month and 39_996 a year.
  const monthly = Math.round(-sum(spent(talk, { name: '', from, to }, subject)) / 3);
  const on = subject ? ` on ${subject.name}` : '';
  return [
    {
      text: `About ${talk.cash(monthly)} a month${on}, going by the last three. That’s ${talk.cash(monthly * 12)} a year. Sorry, I can’t stop multiplying.`,
      quick_replies: [
        ask('And this month?', `${subject?.name ?? 'spending'} this month`),
        ask('Tips to save', 'tips to save money'),
      ],
    },
  ];
}

/** The place that takes the most without being a bill, and what a little less of it would bring. */
export function advice(talk: Talk): Reply[] {
  const { cash } = talk;
  const month = findPeriod('last 30 days', talk.now).period!;
  const free = spent(talk, month).filter(({ category }) => !needed.includes(category.id));
  // Skipping every third visit takes at least three, so smaller groups are dropped. The ascending
  // sort then puts the most negative sum, the biggest spend, first.
  const top = groupBy(free, ({ description }) => description)
    .filter(group => group.length > 2)
    .sort((a, b) => sum(a) - sum(b))[0];
  if (!top) return [{ text: 'You barely spend on anything but bills. I should be taking tips from you.' }];
  // Assumes visits of about equal cost: 4_500 spent over ten visits promises 1_500 a month and
  // 18_000 a year.
  const third = Math.round(-sum(top) / 3);
  return [
    {
      text: `${top[0]!.description} got ${cash(-sum(top))} out of you in 30 days, over ${top.length} visits.`,
    },
    {
      text: `Skip every third one and you keep ${cash(third)} a month. That’s ${cash(third * 12)} by this time next year, for doing nothing. My kind of sport.`,
      quick_replies: [
        ask('Another idea', 'what are my subscriptions'),
        say('Judge my spends', 'PLAY_SPENDS'),
      ],
    },
  ];
}

/** Asks whether a recent purchase is in the right category; the answer "no" opens the category drawer. */
export function checkCategory(talk: Talk): Reply[] {
  const recent = spent(talk, findPeriod('last 30 days', talk.now).period!);
  const doubtful = recent.filter(({ category }) => !needed.includes(category.id));
  // Takes the first purchase in the order that spent returns them. Its id travels in the second
  // quick reply, so that the drawer opens for this very transaction.
  const [purchase] = doubtful;
  if (!purchase) return [{ text: 'Everything looks tidy to me.' }];
  const { id, description, cents, day, category } = purchase;
  return [
    {
      text: `${description}, ${talk.cash(-cents)}, ${talk.day(day)}. I filed it under ${category.name.toLowerCase()}. Right?`,
      quick_replies: [
        ask('Spot on', 'thanks'),
        say('It’s something else', `USER_CATEGORY_RECATEGORISATION_DRAWER#transaction_uuid=${id}`),
      ],
    },
  ];
}
