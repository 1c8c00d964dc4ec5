/*
 * Answers questions that hold spending against other spending. comparison tries the special forms
 * first: weekends against other days, then several things within one period, then a subject that
 * is only partly known, which goes to spending. What is left becomes two periods from pair, and
 * the totals of both are told with a verdict and, when no subject was named, the categories that
 * changed most. Spending arrives as negative cents and is negated, so that larger means more
 * spent.
 */
import { groupBy, sum } from '../../../money/ledger/amounts';
import type { Transaction } from '../../../money/ledger/records';
import { recently, spent, unknownDays } from '../figures/moved';
import { pair } from '../reading/pairs';
import { lastDays, type Period } from '../reading/periods';
import type { Question } from '../reading/question';
import { type Subject, weekdays, weekends } from '../reading/subjects';
import { capital } from '../reading/words';
import type { Tale, Talk } from '../replies';
import { spending } from './spending';
import type { Topic } from './topic';

/** "More on groceries or on eating out?" */
const ofThings =
  /_(?:thing|bill) .*(?:or|versus|than|compared (?:to|with)) (?:(?:on|my|the|at) )*_(?:thing|bill)|_(?:thing|bill) (?:or|versus|than) |^compare _(?:thing|bill) (?:and|to|with) /;

/** Things against each other, in the same time. */
function contest(talk: Talk, period: Period, parts: Subject[]): Tale {
  // Positive amounts sorted downwards put the biggest first: 4200 on coffee and 31000 on groceries
  // are told as groceries against coffee.
  const sums = parts
    .map(part => ({ name: part.name, cents: -sum(spent(talk, period, part)) }))
    .sort((a, b) => b.cents - a.cents);
  const [first, ...others] = sums.map(({ name, cents }) => `${talk.cash(cents)} on ${name}`);
  // unknownDays may have nothing to say, and without the fallback the word "undefined" would end
  // up in the sentence.
  return `${first} ${period.name}, against ${others.join(', ')}.${unknownDays(talk, period) ?? ''}`;
}

/** "Do I spend more at the weekend?" asks about all of them, a day against a day. */
function atWeekends(talk: Talk): Tale {
  const daily = (days: Subject, count: number) => {
    // Recurring payments fall on whatever day they are due, and would make one kind of day look
    // dearer than it is.
    const list = spent(talk, lastDays(84, talk.now), days).filter(({ recurring }) => !recurring);
    return talk.cash(Math.round(-sum(list) / count));
  };
  // The divisors belong to the 84 days in daily: twelve weeks have 12 * 2 = 24 weekend days and 12
  // * 5 = 60 others. Change one and the others have to follow. With 48000 cents spent at weekends,
  // that's 2000 a day.
  return `About ${daily(weekends, 24)} a day at weekends, and ${daily(weekdays, 60)} on the other days, bills aside. I went by the last twelve weeks.`;
}

/** Which categories made the difference. */
function movers({ cash }: Talk, list: Transaction[], former: Transaction[]): string[] {
  // Only the newer period has its sign flipped, so a plain sum per category gives the change: 5000
  // spent now and 3000 before is 5000 - 3000 = +2000. A category found in just one of the periods
  // works the same way. The spread makes copies, which keeps the real transactions negative.
  const changes = [...list.map(each => ({ ...each, cents: -each.cents })), ...former];
  // Sorting goes by size whatever the direction, so a drop of 4000 comes before a rise of 2000.
  // The plus is added by hand, and unchanged categories are dropped before the cut to three.
  return groupBy(changes, ({ category }) => category.id)
    .map(group => ({ name: group[0]!.category.name, change: sum(group) }))
    .filter(({ change }) => change !== 0)
    .sort((a, b) => Math.abs(b.change) - Math.abs(a.change))
    .slice(0, 3)
    .map(({ name, change }) => `${name}: ${change > 0 ? '+' : ''}${cash(change)}`);
}

/** A period against another one. */
function comparison(talk: Talk, question: Question): Tale {
  const { cash } = talk;
  const { subject, past, other, gist, words } = question;
  // This one reads the plain words, while ofThings below reads the gist, where things and bills
  // are replaced by placeholders. It comes first because atWeekends uses its own twelve weeks and
  // needs no pair of periods.
  if (/\bdo (?:i|we)\b.*\bweekends?\b/.test(words)) return atWeekends(talk);
  // A second period rules this out: then the parts are taken together as one subject and compared
  // over time.
  if (subject?.parts && !other && ofThings.test(gist))
    return contest(talk, past ?? lastDays(30, talk.now), subject.parts);
  // Of "coffee or tea" only one may be known.
  if (question.missing?.length && !other) return spending(talk, past ?? recently(talk, subject), subject);
  const [period, earlier] = pair(question, talk.now);
  const [list, former] = [spent(talk, period, subject), spent(talk, earlier, subject)];
  const [now, then] = [-sum(list), -sum(former)];
  const text = `${cash(now)}${subject ? ` on ${subject.name}` : ''} ${period.name}.`;
  // Has to come before any difference is worked out, or days without known payments would look
  // like days without spending. The newer total is still told.
  if (unknownDays(talk, earlier))
    return `${text} I can’t hold that against ${earlier.name.replace(/^by /, '')}, though: I only know your payments since ${talk.day(talk.money.person.bank!.since)}.`;
  // Only when both are zero. If just one is, the comparison still says something, such as 3000
  // against 0.
  if (now === 0 && then === 0) return spending(talk, period, subject);

  const verdict =
    now === then
      ? 'exactly the same. Spooky.'
      : now > then
        ? `${cash(now - then)} more. Hm.`
        : `${cash(then - now)} less. Who’s a clever human?`;
  // With a subject the question is already narrowed down, so the breakdown is left out.
  const lines = subject ? [] : movers(talk, list, former);
  return [
    `${text} ${capital(earlier.name)} it was ${cash(then)}, so: ${verdict}`,
    ...(lines.length > 0 ? [`The big movers:\n${lines.join('\n')}`] : []),
  ];
}

/**
 * The lookahead in the last pattern keeps out questions about income and savings: "was it more
 * than _past" matches, "did i earn more than _past" doesn't. The second pattern is anchored to the
 * start, so it takes only questions that open with a thing or bill before "versus".
 */
export const comparisons: Record<string, Topic> = {
  comparison: {
    heeds: ['pairs'],
    called: 'my spending',
    about: 'things',
    next: ['biggest', 'left'],
    examples: `
      do i spend more on _thing / why more / is everything getting more expensive / what was different _past
      why was _past so expensive / did i spend more than usual _past / how much more than usual did i spend _past
      why did i spend so much _past / compare _past / compare _time with _time / compare my spending / _time vs _past
      did i spend less on _thing / did i spend more on _thing / am i spending less / have i spent less _time than last
      was _past better / is my spending going down / is my _thing spending up / how does it compare
      how much more did i spend _time / how much less did i spend on _thing
      whats the difference between _time and _time / what changed _past / spending trend / has my spending increased
      has my _thing gone up / did my spending go up / did i do worse _time / am i improving / is it getting better
      how am i doing compared to _past / did i spend less _past / do i _thing more than i used to
      did _thing get more expensive / have my costs gone down / has my spending dropped / has _thing got more expensive
      was _time a bad month compared to _time / _time against _past / whats changed / whats different _time
      is _time looking expensive / am i up _past / am i down _past / am i doing better with money
      how does _time look against _time / which was cheaper / which month did i spend more in / which week was worse
      did _past cost more / am i spending more on _thing than before / less than _past / have i improved
      did i improve _past / have i got better or worse _past / did i cut down on _thing / is my _thing spending rising
      was i thriftier _time / did i save more _time than last / is my _bill cheaper than my _bill
      is my _bill more expensive than my _bill / whats cheaper _bill or _bill / _thing or _thing
      how much lower was my spending _past / how much more is _bill than everything else / what went up the most
      why is my budget lower than _past / which is bigger _thing or _bill / do i spend more at _thing
      what costs went up / how much more do i spend on _thing
    `,
    asked: [
      /\b(?:more|less|bigger|smaller|cheaper|most|biggest|spend|spent|spending)\b.*_(?:thing|bill)\b.*\b(?:or|than|versus|compared (?:to|with)) (?:(?:on|my|the|at) )*_(?:thing|bill)/,
      /^_(?:thing|bill) versus /,
      /_(?:past|time) (?:versus|against|compared (?:to|with)) (?:\w+ )?_(?:past|time)/,
      /^(?!.*\b(?:earn\w*|income|wages|paid|sav\w+|have)\b).*\b(?:bigger|smaller|cheaper|more|less|worse|better) than (?:in |the )?_(?:past|time)/,
    ],
    answer: comparison,
  },
};
