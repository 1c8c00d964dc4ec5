/*
 * Turns transactions into replies about what went out: totals, comparisons, the biggest payments
 * and the latest ones. spending, breakdown and biggest start from the list that spent selects,
 * while latest filters for itself because it also shows pending and incoming money. Outgoing
 * amounts are negative cents, so sums are negated before they are printed and an ascending sort
 * puts the largest spend first. Nothing is kept between calls: the data, the clock and the
 * formatting all come in through talk.
 */
import { differenceInCalendarDays, parseISO } from 'date-fns';
import { groupBy, sum } from '../money/amounts';
import { isExcluded, type Transaction } from '../money/money';
import { iconOf } from '../pictures';
import { before, type Period } from './periods';
import { ask, type Card, HERE, picture, plural, type QuickReply, type Reply, type Talk } from './replies';
import type { Subject } from './subjects';

/** What went out in a period, newest first. What the user excluded counts nowhere. */
export function spent({ money }: Talk, { from, to }: Period, subject?: Subject, list = money.transactions) {
  // Both ends of the period count. Days are compared as they stand, which works because ISO dates
  // sort in calendar order. The order of the given list is kept, and filter returns a new array,
  // so a caller may sort the result without disturbing talk.money.
  return list.filter(
    each =>
      each.cents < 0 &&
      each.day >= from &&
      each.day <= to &&
      !isExcluded(each) &&
      (subject?.includes(each) ?? true),
  );
}

/**
 * Answers in one of three ways: a single reply when nothing has posted, a total with the category
 * breakdown when there is no subject, or a total with a comparison and the places or payments
 * behind it.
 */
export function spending(talk: Talk, period: Period, subject?: Subject): Reply[] {
  const { cash, pick, money } = talk;
  const list = spent(talk, period, subject);
  const on = subject ? ` on ${subject.name}` : '';
  // Passing money.pending as the last argument applies the same period, subject and exclusions to
  // payments that have not posted. They are mentioned separately and never added to the total.
  const pending = -sum(spent(talk, period, subject, money.pending));
  const stillPending = pending > 0 ? ` Another ${cash(pending)} is still pending.` : '';

  if (list.length === 0) {
    // Pending money rules out the "not a penny" jokes, since something is on its way out.
    const text = stillPending
      ? `Nothing posted${on} ${period.name} yet.${stillPending}`
      : pick([
          `Not a penny${on} ${period.name}. I’m framing this.`,
          `Nothing${on} ${period.name}. Who are you and what have you done with ${talk.name}?`,
        ]);
    return [{ text, quick_replies: followUps(talk, period, subject) }];
  }

  const total = -sum(list);
  const often = !subject ? '' : list.length === 1 ? ', in one go' : `, over ${list.length} payments`;
  // True on the 1st and 2nd only, when a low total for the month says little.
  const isYoung = period.name === 'this month' && talk.now.getDate() < 3;
  const first = `${cash(total)}${on} ${period.name}${often}.`;
  if (!subject) {
    return [
      {
        text: `${first}${billsShare(talk, list, total)}${stillPending}${isYoung ? ' The month’s barely out of bed, though.' : ''}`,
      },
      breakdown(talk, period, list),
    ];
  }

  const places = groupBy(list, each => each.description);
  // With a single place a carousel would hold one card, so its first five payments are listed
  // instead.
  const details =
    places.length > 1 ? placesCarousel(talk, period, places) : { list: rows(talk, list.slice(0, 5)) };
  const comparison = compared(talk, period, total, subject);
  return [
    { text: `${first}${comparison}${stillPending}` },
    { ...details, quick_replies: followUps(talk, period, subject) },
  ];
}

function billsShare({ cash }: Talk, list: Transaction[], total: number): string {
  // For example, with a total of 100000 cents of which 60000 are in category '3', the text names
  // 600 for bills and 400 for the rest. If bills are nothing or everything, the split says nothing
  // new and the result is empty.
  const bills = -sum(list.filter(({ category }) => category.id === '3'));
  if (bills === 0 || bills === total) return '';
  return ` Bills took ${cash(bills)} of that. The other ${cash(total - bills)} was all you.`;
}

/**
 * Compares with the period before, or returns an empty string when that would mislead. With 20000
 * cents then, a total of 20900 differs by 900, under the 5% limit of 1000, and counts as about the
 * same. A total of 17000 is reported as 3000 less.
 */
function compared(talk: Talk, period: Period, total: number, subject: Subject): string {
  const earlier = before(period);
  // Without a bank start date this falls back to earlier.from, so the check on since below cannot
  // fail.
  const since = talk.money.person.bank?.since ?? earlier.from;
  const then = -sum(spent(talk, earlier, subject));
  const isLong = differenceInCalendarDays(parseISO(period.to), parseISO(period.from)) > 40;
  // An earlier period that began before since may be only partly recorded, and its total would
  // come out too low. The limit of 40 days lets weeks and months through but not longer stretches.
  if (isLong || earlier.from < since || then === 0) return '';
  const change = total - then;
  if (Math.abs(change) < then * 0.05) return ` About the same as ${earlier.name}.`;
  return change < 0
    ? ` That’s ${talk.cash(-change)} less than ${earlier.name} ${talk.pick(['👏', '💅', '🎉'])}`
    : ` That’s ${talk.cash(change)} more than ${earlier.name} ${talk.pick(['👀', '🫣', '🤨'])}`;
}

/**
 * The second texts come back as new questions, so they must contain words that the topics and
 * findSubject understand. "groceries this month" offers "groceries last month", and a question
 * about last month offers this month.
 */
const followUps = ({ money }: Talk, period: Period, subject?: Subject): QuickReply[] => {
  const about = subject?.name ?? 'spending';
  const other = period.name === 'last month' ? 'this month' : 'last month';
  return [
    ask(`And ${other}?`, `${about} ${other}`),
    ask('Biggest spends', `biggest spends ${period.name}`),
    money.incomes.length > 0 ? ask('What’s left?', 'left until payday') : ask('My balance', 'balance'),
  ];
};

/** Where it went, by category: the five largest. */
export function breakdown(talk: Talk, period: Period, list = spent(talk, period)): Reply {
  // Sums are negative, so ascending order starts with the largest: -50000 comes before -2000.
  const largest = groupBy(list, ({ category }) => category.id)
    .sort((a, b) => sum(a) - sum(b))
    .slice(0, 5);
  return {
    carousel: largest.map((group): Card => {
      const { category } = group[0]!;
      const params = { from: period.from, to: period.to, categoryId: category.id };
      return {
        title: category.name,
        subtitle: `${talk.cash(-sum(group))} · ${plural(group.length, 'payment')}`,
        photo_url: picture(`pictures/category-${category.id}.svg`),
        buttons: [{ text: 'Take a look', type: 'misc', action: { path: 'transactions/categories', params } }],
      };
    }),
    quick_replies: followUps(talk, period),
  };
}

function placesCarousel(talk: Talk, period: Period, places: Transaction[][]): Reply {
  // This sorts the caller's array in place. spending does not use places again afterwards.
  const largest = places.sort((a, b) => sum(a) - sum(b)).slice(0, 5);
  return {
    carousel: largest.map((group): Card => {
      const { description, merchant, category } = group[0]!;
      // Spreading an undefined merchant adds nothing, so a place without one gets a link with
      // dates only.
      const params = { from: period.from, to: period.to, ...(merchant && { merchantId: merchant.id }) };
      return {
        title: description,
        subtitle: `${talk.cash(-sum(group))} · ${plural(group.length, 'payment')}`,
        photo_url: picture(
          merchant ? `pictures/place-${merchant.key}.svg` : `pictures/category-${category.id}.svg`,
        ),
        buttons: [{ text: 'Take a look', type: 'misc', action: { path: 'transactions/merchants', params } }],
      };
    }),
  };
}

/**
 * The cents keep their sign here, unlike in the carousels, because latest also lists money that
 * came in.
 */
export const rows = (talk: Talk, list: Transaction[]): Card[] =>
  list.map(({ description, merchant, category, cents, day }) => ({
    title: description,
    subtitle: `${talk.cash(cents)} · ${talk.day(day)}`,
    photo_url: iconOf(HERE, { merchant, category }),
  }));

export function biggest(talk: Talk, period: Period, subject?: Subject): Reply[] {
  // Sorting has to come before grouping, as the first payment of each group is taken for its
  // largest. Rent of -90000 twice and coffees of -400 and -350 become one rent and one coffee of
  // -400.
  const all = spent(talk, period, subject).sort((a, b) => a.cents - b.cents);
  // The same rent every month says it all the first time.
  const list = groupBy(all, ({ description }) => description).map(([largest]) => largest!);
  const [top] = list;
  // The same selection is empty in spending too, so this borrows its wording for an empty period.
  if (!top) return spending(talk, period, subject);
  const text = talk.pick([
    `The crown ${period.name} goes to ${top.description}: ${talk.cash(-top.cents)} in one go 👑`,
    `${top.description} wins ${period.name}, with ${talk.cash(-top.cents)}. Here’s the podium:`,
  ]);
  return [{ text }, { list: rows(talk, list.slice(0, 5)), quick_replies: followUps(talk, period, subject) }];
}

export function latest(talk: Talk, subject?: Subject, period?: Period): Reply[] {
  const { transactions, pending } = talk.money;
  // Pending payments go first, so they take up places among the six rows shown before posted ones
  // do. There is no test on the sign of cents.
  const list = [...pending, ...transactions].filter(
    each =>
      !isExcluded(each) &&
      (subject?.includes(each) ?? true) &&
      (!period || (each.day >= period.from && each.day <= period.to)),
  );
  if (list.length === 0)
    return [{ text: `Nothing to show${period ? ` ${period.name}` : ''}. Suspiciously tidy.` }];
  return [
    { text: subject ? `Your latest on ${subject.name}:` : 'Fresh off your accounts:' },
    {
      list: rows(talk, list.slice(0, 6)),
      quick_replies: [
        ask('This month’s total', 'spending this month'),
        ask('Biggest spends'),
        ask('My balance'),
      ],
    },
  ];
}
