/*
 * Answers questions that rank spending or income by a stretch of time, and questions about the
 * places that money goes to. The topic's answer is record, which picks one of three paths: a
 * month-by-month list, a ranking of days, weeks, months or weekdays, or a ranking of payees when
 * no such unit is named. Each path fetches payments for a period, gathers them with groupBy and
 * puts the groups into words. When nothing is left to show, all three hand over to spending with
 * the same period and subject.
 */
import { format, parseISO, startOfWeek } from 'date-fns';
import { groupBy, sum } from '../../../money/ledger/amounts';
import { toDay } from '../../../money/ledger/schedule';
import { received, spent } from '../figures/moved';
import { countIn } from '../reading/numbers';
import { rolling } from '../reading/periods';
import type { Question } from '../reading/question';
import { capital } from '../reading/words';
import { plural, type Tale, type Talk } from '../replies';
import { spending } from './spending';
import type { Topic } from './topic';

/**
 * keyOf and nameOf belong together: nameOf has to be able to read the keys that its own keyOf
 * makes.
 */
type Group = { keyOf(day: string): string; nameOf(talk: Talk, key: string): string };

const groups = {
  'day of week': { keyOf: day => format(parseISO(day), 'EEEE'), nameOf: (_, key) => `${key}s` },
  day: { keyOf: day => day, nameOf: ({ day }, key) => day(key) },
  week: {
    // The key is the first day of the week, so that nameOf can show it as a day. By date-fns
    // default that is a Sunday: a payment on Wednesday gets the key of the Sunday before it.
    keyOf: day => toDay(startOfWeek(parseISO(day))),
    nameOf: ({ day }, key) => `the week of ${day(key)}`,
  },
  month: { keyOf: day => day.slice(0, 7), nameOf: (_, key) => format(parseISO(key), 'MMMM yyyy') },
} satisfies Record<string, Group>;

/** "Which month did I spend the most in?" */
function record(talk: Talk, question: Question): Tale {
  // Without its times: "last month" names no group.
  const { gist, words, subject, past, rank } = question;
  const { cash, money, now } = talk;
  // This comes before the lookup of groups, since "each month" also contains "month" and would
  // otherwise be answered with one winning month.
  if (/\b(?:by|each|every|per) month\b|\bmonthly\b/.test(gist)) return monthByMonth(talk, question);
  // The first name found in the gist wins, so the order of groups matters: "day of week" contains
  // both "day" and "week" and has to be tried before them. Without a match both variables stay
  // undefined.
  const [unit, group] = Object.entries<Group>(groups).find(([name]) => gist.includes(name)) ?? [];
  if (!group) return favourites(talk, question);
  const { keyOf, nameOf } = group;
  const isIncome = /\b(?:earn\w*|income|wages|paid|make|made)\b/.test(words);
  // "Best" and "worst" turn around with the subject: the best month for spending is the cheapest
  // one, while the worst month for income is the one that brought in least.
  const isLeast = rank === 'least' || (isIncome ? /\bworst\b/ : /\bbest\b/).test(words);
  // Weekdays are compared over the rolling year, whatever time was found in the question. They
  // recur all through it, so none is left out as cut short.
  const isWeekday = unit === 'day of week';
  // Its words are none of a time that was asked about.
  const period = (!isWeekday && past) || rolling('year', -1, now);
  const list = isIncome ? received(talk, period) : spent(talk, period, subject);
  // What has only begun, and what lies half outside the time that was asked about, would always be the cheapest.
  const isCut = (key: string) => !isWeekday && [keyOf(money.today), keyOf(period.from)].includes(key);
  // Only days with a payment form a group, so the cheapest day is never one without spending.
  // Groups that are cut short go before the sort, and only when the least is wanted. With months
  // of 30000, 12000 and 45000 cents, "least" gives 12000 and then 30000, "most" gives 45000 and
  // then 30000.
  const [first, second] = groupBy(list, ({ day }) => keyOf(day))
    .map(group => ({ key: keyOf(group[0]!.day), cents: Math.abs(sum(group)) }))
    .filter(({ key }) => !isLeast || !isCut(key))
    .sort((a, b) => (isLeast ? a.cents - b.cents : b.cents - a.cents));
  if (!first) return spending(talk, period, subject);
  const on = subject ? ` on ${subject.name}` : '';
  const runnerUp = second ? ` Then ${nameOf(talk, second.key)}, with ${cash(second.cents)}.` : '';
  return `${capital(nameOf(talk, first.key))}, with ${cash(first.cents)}${on}.${runnerUp}`;
}

/** "Show me my spending month by month": the last six. */
function monthByMonth(talk: Talk, { subject }: Question): Tale {
  const period = rolling('month', -6, talk.now);
  const { keyOf, nameOf } = groups.month;
  // The name is made from a full day here and not from the key. That works because parseISO reads
  // both, and only month and year are printed.
  const lines = groupBy(spent(talk, period, subject), ({ day }) => keyOf(day)).map(
    group => `${nameOf(talk, group[0]!.day)}: ${talk.cash(-sum(group))}`,
  );
  return lines.join('\n') || spending(talk, period, subject);
}

/** The places that somebody goes to most, or gives the most money. */
function favourites(talk: Talk, { words, subject, past = rolling('month', -3, talk.now) }: Question): Tale {
  const isAboutMoney = /\b(?:spend|spent|pay|paid|money|top)\b/.test(words) && !/\bgo to\b/.test(words);
  const isAboutPlaces = /\b(?:where|go|shops?|places?|visit)\b/.test(words);
  // Rent or a subscription is no place that somebody visits, so recurring payments drop out when
  // the question is about places.
  const list = spent(talk, past, subject).filter(({ recurring }) => !(isAboutPlaces && recurring));
  // Spending is held as negative cents, so the ascending sort puts the dearest payee first: -9000
  // comes before -2000. Otherwise the number of payments decides.
  const [first, ...others] = groupBy(list, ({ description }) => description)
    .sort((a, b) => (isAboutMoney ? sum(a) - sum(b) : b.length - a.length))
    .slice(0, countIn(words, 3))
    .map(group => `${group[0]!.description}: ${plural(group.length, 'payment')}, ${talk.cash(-sum(group))}`);
  if (!first) return spending(talk, past, subject);
  return [
    `${first} ${past.name}.${isAboutMoney ? '' : ' They must know your name.'}`,
    ...(others.length > 0 ? [others.join('\n')] : []),
  ];
}

export const records: Record<string, Topic> = {
  record: {
    about: 'things',
    next: ['biggest', 'average'],
    asked: [
      /\bmost\b.*\bin one (?:day|week|month)\b/,
      /\b(?:cheapest|dearest|priciest|most expensive|worst|best) (?:day|week|month)\b/,
    ],
    examples: `
      which month did i spend the most in / which month did i spend the least in / most expensive day
      what month did i spend the most / which week did i spend the most / which month cost me the most
      my cheapest month / cheapest week _time / which month was the most expensive / whats the dearest week i had
      my priciest month _time / what day do i usually spend the most / what day of the week do i spend most
      whats the most i ever spent in one day / whats the most i spent in a day _past / show me my _thing for each month
      how much did i spend on _thing each month this year / month by month spending / my spending per month as a list
      show me how much i spent on _thing each month / favourite shop / favourite place / where do i go most often
      where do i _thing most often / which place do i visit the most / the place i go to most / where am i a regular
      my favourite _thing / how much did i spend at the place i go to most / whats my favourite _thing
      which _thing did i spend the most at / which shop did i spend the most at / which _thing gets most of my money
      who gets most of my money / top _number _thing / my top _thing / top places / who do i pay the most
      where did i go most _past / top _number _thing _past / biggest spending day
    `,
    answer: record,
  },
};
